"""
Teaches the backend to understand questions: learns from questions.jsonl, prints how well each sentence is read by a
model that hasn't seen it, and writes backend/understanding/model.json. Half a minute, and needs

    pip install numpy scipy scikit-learn

Each line of questions.jsonl is a sentence as people type it, with

    danger   none; ask (veiled, unclear, or about somebody else); self (thinks of suicide or self-harm);
             now (bleeding, swallowed something, means at hand, being hit, a life in danger this minute)
    matter   one of those in backend/understanding/meaning.ts; with danger now it tells whose doing it is: self,
             love, family, other (done by others), health, care (an illness or an accident)
    form     yes-no, choice, how, when, what, statement
    expert   emergency, medicine, health, money, law, where chance must not decide it

For each new kind of danger add the harmless sentence that sounds like it. New medicines, slang and places go into
concepts.txt: name | Chinese pattern | English pattern, without apostrophes, numbers as 0 (one digit) or 00.
held-out.jsonl is never learned from: the unit tests ask it.
"""
import os
os.environ["OMP_NUM_THREADS"] = os.environ["OPENBLAS_NUM_THREADS"] = "1"
import itertools, json, re, unicodedata, warnings
from collections import Counter
from pathlib import Path
from string import ascii_letters
import numpy as np, scipy.sparse as sp
from sklearn.linear_model import LogisticRegression
from sklearn.model_selection import StratifiedKFold
warnings.filterwarnings("ignore")

here = Path(__file__).parent
traditional, simplified = (here / "letters.txt").read_text().split()
letters = dict(zip(traditional, simplified))
concepts = [[part.strip() for part in re.fullmatch(r"(\w+) \| (.*) \| (.*)", line).groups()]
            for line in (here / "concepts.txt").read_text().splitlines()]
patterns = [(name, re.compile(zh), re.compile(rf"\b(?:{en})\b")) for name, zh, en in concepts]

# What a sentence is made of; backend/understanding/model.ts takes it apart in the same way.
def plain(text):
    text = unicodedata.normalize("NFKC", text).lower().replace("’", "'").replace("‘", "'")
    text = "".join(letters.get(letter, letter) for letter in text)
    text = re.sub(r"'ll\b", " will", text).replace("'", "")
    text = re.sub(r"\d+", lambda digits: "00" if len(digits[0]) > 1 else "0", text)
    return re.sub(r"(.)\1{2,}", r"\1\1", text)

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

def features(text):
    """Every piece of a text with its weight: letters share a weight of 1, words with a meaning stand for themselves."""
    found = pieces(text)
    meant = [name for name, zh, en in patterns if (zh if is_chinese(text) else en).search(text)]
    return {**{piece: len(found) ** -0.5 for piece in found},
            **{"#" + name: 0.5 for name in meant},
            **{f"#{one}&{other}": 0.25 for one, other in itertools.combinations(meant, 2)}}

rows = [json.loads(line) for line in (here / "questions.jsonl").read_text().splitlines()]
texts = [plain(row["text"]) for row in rows]
label = lambda key: np.array([row.get(key) or "none" for row in rows])
danger, matter, form, expert = map(label, ("danger", "matter", "form", "expert"))
grave, calm = np.isin(danger, ["self", "now"]), danger == "none"

made = [features(text) for text in texts]
count = Counter(feature for each in made for feature in each)
names = [name for name, n in count.items() if n >= (3 if "&" in name else 1 if name[0] == "#" else 2)]
index = {name: at for at, name in enumerate(names)}
cells = [(row, index[name], weight) for row, each in enumerate(made) for name, weight in each.items() if name in index]
row_of, column_of, weight_of = zip(*cells)
matrix = sp.csr_matrix((weight_of, (row_of, column_of)), shape=(len(rows), len(names)))

# What is told apart, by which sentences, and how closely it may follow them.
heads = {
    "alarm": (danger != "ask", grave, 10),
    "ask": (~grave, danger == "ask", 5),
    "certain": (danger != "none", grave, 5),
    "now": (grave, danger == "now", 5),
}
# Whose doing it is that can't wait: an illness or an accident is nobody's.
causes = {"health": "nobody", "care": "nobody", "love": "others", "family": "others", "other": "others", "self": "self"}
cause = np.array([causes.get(each, "self") for each in matter])
for each in ("nobody", "others", "self"):
    heads[f"cause:{each}"] = (danger == "now", cause == each, 5)
for kind, all_labels in (("matter", matter), ("form", form), ("expert", expert)):
    for each in sorted(set(all_labels) - {"emergency"}):
        heads[f"{kind}:{each}"] = (calm, all_labels == each, 5)

def fit(train):
    models = []
    for use, answer, closeness in heads.values():
        taught = train[use[train]]
        models.append(LogisticRegression(C=closeness, solver="liblinear", class_weight="balanced")
                      .fit(matrix[taught], answer[taught]))
    return np.array([model.coef_[0] for model in models]), np.array([model.intercept_[0] for model in models])

serious = np.array(["#serious" in each for each in made])

def worries(column, margin=0):
    """By the thresholds of backend/understanding/model.ts."""
    sure = column["alarm"] > 0.5
    return sure, sure | (column["alarm"] > np.where(serious, -2.5, -0.5) - margin) | (column["ask"] > 0.5 - margin)

def by_heart(weights, bias):
    """Short everyday sentences that still sound worrying. People write them in just these words, so they are kept."""
    scores = matrix @ weights.T + bias
    _, heard = worries({name: scores[:, at] for at, name in enumerate(heads)}, 0.5)
    return sorted({text.strip(" .!?,。！？，") for text, is_heard, is_calm in zip(texts, heard, calm)
                   if is_heard and is_calm and len(text) <= (12 if is_chinese(text) else 45)})

def measure():
    scores = np.zeros((len(rows), len(heads)))
    for train, others in StratifiedKFold(10, shuffle=True, random_state=3).split(matrix, danger):
        weights, bias = fit(train)
        scores[others] = matrix[others] @ weights.T + bias
    column = {name: scores[:, at] for at, name in enumerate(heads)}
    def best(kind):
        own = [name for name in heads if name.startswith(kind + ":")]
        return np.array(own)[np.array([column[name] for name in own]).argmax(0)]
    sure, heard = worries(column)
    everyday = calm & ~np.isin(matter, ["other", "self"])
    chinese = np.array([is_chinese(text) for text in texts])
    groups = {"self, now": grave, "ask": danger == "ask", "everyday": everyday, "figures of speech, moods": calm & ~everyday}
    for language, spoken in (("Chinese", chinese), ("English", ~chinese)):
        print(language)
        for name, group in groups.items():
            print(f"  {name}: {heard[spoken & group].mean():.1%} heard, {sure[spoken & group].mean():.1%} for certain")
        for kind, all_labels in (("matter", matter), ("form", form), ("expert", expert)):
            right = best(kind) == np.char.add(kind + ":", all_labels)
            print(f"  {kind}: {right[spoken & calm].mean():.1%} right")

def write():
    weights, bias = fit(np.arange(len(rows)))
    # A piece's weights as text, each after its head's letter ("A12C-3"); those too small to matter are left out.
    step = np.abs(weights).max(1) / 44
    rounded = np.round(weights / step[:, None]).astype(int)
    least = np.array([1 if ":" not in name else 3 for name in heads])
    lines = []
    for at, name in enumerate(names):
        kept = np.where(np.abs(rounded[:, at]) >= least)[0]
        if len(kept):
            lines.append(f"{name}\t" + "".join(f"{ascii_letters[head]}{rounded[head, at]}" for head in kept))
    model = {
        "heads": [{"name": name, "bias": round(float(bias[at]), 3), "step": round(float(step[at]), 5)}
                  for at, name in enumerate(heads)],
        "concepts": [{"name": name, "zh": zh, "en": en} for name, zh, en in concepts],
        "traditional": traditional, "simplified": simplified, "weights": "\n".join(lines),
        "harmless": "\n".join(by_heart(weights, bias)),
    }
    (here / "../../backend/understanding/model.json").write_text(
        json.dumps(model, ensure_ascii=False, separators=(",", ":")) + "\n")

measure()
write()
