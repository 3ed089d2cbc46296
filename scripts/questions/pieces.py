"""What a sentence is made of; backend/understanding/pieces.ts takes it apart in the same way."""
import base64, itertools, re, unicodedata, zlib
from collections import Counter
from pathlib import Path
import scipy.sparse as sp

here = Path(__file__).parent
traditional, simplified = (here / "letters.txt").read_text().split()
letters = dict(zip(traditional, simplified))
concepts = [[part.strip() for part in re.fullmatch(r"(\w+) \| (.*) \| (.*)", line).groups()]
            for line in (here / "concepts.txt").read_text().splitlines()]
patterns = [(name, re.compile(zh), re.compile(rf"\b(?:{en})\b")) for name, zh, en in concepts]

def plain(text):
    text = unicodedata.normalize("NFKC", text).lower().replace("’", "'").replace("‘", "'")
    text = "".join(letters.get(letter, letter) for letter in text)
    text = re.sub(r"'ll\b", " will", text).replace("'", "")
    text = re.sub(r"\d+", lambda digits: "00" if len(digits[0]) > 1 else "0", text)
    return re.sub(r"(.)\1{2,}", r"\1\1", text)

# What somebody does who asks.
asking = ["may", "choose", "how", "why", "will", "know", "you", "request"]

is_chinese = lambda text: re.search(r"[\u3400-\u9fff]", text) is not None

def runs(parts, sizes, glue=""):
    return {glue.join(parts[i:i + n]) for n in sizes for i in range(len(parts) - n + 1)}

def pieces(text):
    if is_chinese(text):
        clauses = re.sub(r"[^\w?]+", "，", text).strip("，")
        return runs(["^", *clauses, "$"], (1, 2, 3, 4))
    words = re.findall(r"[a-z0]+|\?", text)
    phrases = {phrase + " " for phrase in runs(["^", *words, "$"], (1, 2, 3), " ")}
    return phrases.union(*(runs([*f"<{word}>"], (4, 5)) for word in words))

def pairs(text):
    """Words that stand near each other with others between them: "gave" and "need" say more together than each alone."""
    if is_chinese(text):
        parts = [[clause[at:at + 2] for at in range(len(clause) - 1)] for clause in re.split(r"[^\w]+", text)]
    else:
        parts = [re.findall(r"[a-z0]+", text)]
    reach = 8 if is_chinese(text) else 5
    found = {f"{one}~{other}" for words in parts for at, one in enumerate(words) for other in words[at + 2:at + reach + 1]}
    return {pair: 0.6 * len(found) ** -0.5 for pair in found}

def features(text):
    """Every piece of a text with its weight: letters share a weight of 1, words with a meaning stand for themselves."""
    found = pieces(text)
    meant = [name for name, zh, en in patterns if (zh if is_chinese(text) else en).search(text)]
    return {**{piece: len(found) ** -0.5 for piece in found},
            **{"#" + name: 0.5 for name in meant},
            **{f"#{one}&{other}": 0.25 for one, other in itertools.combinations(meant, 2)}}

def packed(lines):
    """Weights take a third of the room this way, and the service opens them when they are first needed."""
    return base64.b64encode(zlib.compress("\n".join(lines).encode(), 9)).decode()

def matrix_of(made, least):
    """The names of all pieces that occur often enough, and a row of weights for each text."""
    count = Counter(feature for each in made for feature in each)
    names = [name for name, n in count.items() if n >= least(name)]
    index = {name: at for at, name in enumerate(names)}
    cells = [(row, index[name], weight) for row, each in enumerate(made) for name, weight in each.items() if name in index]
    row_of, column_of, weight_of = zip(*cells)
    return names, sp.csr_matrix((weight_of, (row_of, column_of)), shape=(len(made), len(names)))

def lines_of(file):
    """The lines of whole conversations: language, text, name of the moment ("" for none), what it does; None between two."""
    language = ""
    for line in file.read_text().splitlines():
        if line.startswith("# "):
            language = line[2:4]
            yield None
        elif found := re.fullmatch(r"(\S+) (\w+) (.+)", line):
            yield language, found[3], found[1].strip("-"), found[2]

def moments():
    """The sentences of moments/*.txt and talks/*.txt: language, text, name of the moment, whether it asks for help, act."""
    for file in sorted((here / "moments").glob("*.txt")):
        name = ""
        for line in file.read_text().splitlines():
            if line.startswith("# "):
                name = line[2:].strip()
            elif found := re.fullmatch(r"(zh|en)(\??) (.+)", line):
                act = name[6:] if file.name == "other.txt" else ""
                yield found[1], found[3], name, found[2] == "?" or act in asking, act
    for file in sorted((here / "talks").glob("*.txt")):
        for language, text, name, act in filter(None, lines_of(file)):
            yield language, text, name or f"other-{act}", act in asking, act
