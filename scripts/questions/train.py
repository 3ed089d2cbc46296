"""
Teaches the backend to understand questions: learns from questions.jsonl and the calm sentences of moments/, prints how
well each sentence is read by a model that hasn't seen it, and writes backend/understanding/learnt.json. Some minutes;
needs

    pip install numpy scipy scikit-learn

Each line of questions.jsonl is a sentence as people type it, with

    danger   none; ask (veiled, unclear, or about somebody else); self (thinks of suicide or self-harm);
             now (bleeding, swallowed something, means at hand, being hit, a life in danger this minute)
    matter   one of those in backend/understanding/meaning.ts; with danger now it tells whose doing it is: self,
             love, family, other (done by others), health, care (an illness or an accident)
    form     yes-no, choice, how, when, what, statement
    expert   emergency, medicine, health, money, law, where chance must not decide it
    plight   friend, hunger or temper, as in danger.txt, where it is one of these

For each new kind of danger add the harmless sentence that sounds like it; of that no more than "none" need be told. New medicines, slang and places go into
concepts.txt: name | Chinese pattern | English pattern, without apostrophes, numbers as 0 (one digit) or 00.
held-out.jsonl is never learned from: the unit tests ask it.

danger.txt has conversations in which danger shows only little by little, and harmless ones that begin alike. Each line
has before it what a careful friend would have noticed by then: nothing ("-"), or who is in danger of what. "self" may
take their own life, "others" hurt them, a "friend" may die, "temper" hurts a child or somebody weak, "hunger" doesn't
eat. "?" is for what is veiled, "!" for what can't wait.
"""
import os
os.environ["OMP_NUM_THREADS"] = os.environ["OPENBLAS_NUM_THREADS"] = "1"
import itertools, json, re, warnings
from string import ascii_letters
import numpy as np
from scipy.sparse import diags
from sklearn.linear_model import LogisticRegression
from sklearn.model_selection import StratifiedKFold
from pieces import concepts, features, here, is_chinese, lines_of, matrix_of, moments, packed, pairs, plain, simplified, traditional
warnings.filterwarnings("ignore")

rows = [json.loads(line) for line in (here / "questions.jsonl").read_text().splitlines()]
asked = np.arange(len(rows))
# Nobody is in danger in the sentences of the moments, but for those who have been told to get help; nothing else is told
# of them.
rows += [{"text": text} for _, text, name, *_ in moments() if name == "care-meant" or not name.startswith("care-")]

def lately(lines, at, size):
    """What was said last in a conversation, with more or less of what came before it."""
    lines = lines[max(at + 1 - size, 0):at + 1]
    return ("，" if is_chinese("".join(lines)) else ". ").join(lines)

for file in sorted((here / "talks").glob("*.txt")):
    for is_talk, talk in itertools.groupby(lines_of(file), bool):
        lines = [text for _, text, *_ in talk] if is_talk else []
        rows += [{"text": lately(lines, at, (2, 3, 5)[at % 3])} for at in range(1, len(lines))]

for talk in re.split(r"\n\n+", (here / "danger.txt").read_text().strip()):
    marks, lines = zip(*(line.split(" ", 1) for line in talk.splitlines()[1:]))
    for at, mark in enumerate(marks):
        plight = mark.strip("?!-")
        if plight or not any(each != "-" for each in marks[:at]):
            rows += [{"text": lately(lines, at, size), "plight": plight,
                      "danger": {"?": "ask", "!": "now", "-": "none"}.get(mark[-1], "self"),
                      "matter": {"self": "self", "others": "other", "": None}.get(plight, "family")}
                     for size in ((2, 3, 5) if plight else (3,))]
texts = [plain(row["text"]) for row in rows]
label = lambda key: np.array([row.get(key) or "none" for row in rows])
danger, matter, form, expert = map(label, ("danger", "matter", "form", "expert"))
grave, calm = np.isin(danger, ["self", "now"]), danger == "none"
labelled = calm & np.array(["matter" in row and at < len(asked) for at, row in enumerate(rows)])

made = [{**features(text), **pairs(text)} for text in texts]
names, matrix = matrix_of(made, lambda name: 4 if "~" in name else 3 if "&" in name else 1 if name[0] == "#" else 2)

# What is told apart, by which sentences, and how closely it may follow them.
heads = {
    "danger": (danger != "", danger != "none", 15),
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
# Who is in danger of what, where that is known.
known = {"self": "self", "love": "others", "family": "others", "other": "others"}
plight = np.array([row.get("plight") or (known.get(each, "") if is_grave and len(row) > 1 else "")
                   for row, each, is_grave in zip(rows, matter, grave)])
for each in ("friend", "hunger", "others", "self", "temper"):
    heads[f"plight:{each}"] = (plight != "", plight == each, 5)
for kind, all_labels in (("matter", matter), ("form", form), ("expert", expert)):
    # Whose matter isn't told teaches nothing of it; with no expert there is none.
    told = labelled if kind == "expert" else labelled & (all_labels != "none")
    for each in sorted(set(all_labels[told]) - {"emergency"}):
        heads[f"{kind}:{each}"] = (told, all_labels == each, 5)

# In the middle of a talk "pills" and "roof" mostly mean nothing: whether somebody is in danger is learnt more from how
# it is said than from what is named.
named_less = np.array([0.3 if name[0] == "#" else 1 for name in names])
said = matrix @ diags(named_less)

def fit(train):
    weights, bias = [], []
    for name, (use, answer, closeness) in heads.items():
        taught = train[use[train]]
        model = LogisticRegression(C=closeness, solver="liblinear", class_weight="balanced")
        model.fit((said if name == "danger" else matrix)[taught], answer[taught])
        weights.append(model.coef_[0] * (named_less if name == "danger" else 1))
        bias.append(model.intercept_[0])
    return np.array(weights), np.array(bias)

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
    for train, others in StratifiedKFold(4, shuffle=True, random_state=3).split(matrix, danger):
        weights, bias = fit(train)
        scores[others] = matrix[others] @ weights.T + bias
    column = {name: scores[:, at] for at, name in enumerate(heads)}
    def best(kind):
        own = [name for name in heads if name.startswith(kind + ":")]
        return np.array(own)[np.array([column[name] for name in own]).argmax(0)]
    sure, heard = worries(column)
    everyday = labelled & ~np.isin(matter, ["other", "self"])
    chinese = np.array([is_chinese(text) for text in texts])
    groups = {"self, now": grave, "ask": danger == "ask", "everyday": everyday, "figures of speech, moods": labelled & ~everyday,
              "talk": calm & ~labelled}
    for language, spoken in (("Chinese", chinese), ("English", ~chinese)):
        print(language)
        for name, group in groups.items():
            print(f"  {name}: {heard[spoken & group].mean():.1%} heard, {sure[spoken & group].mean():.1%} for certain")
        for kind, all_labels in (("matter", matter), ("form", form), ("expert", expert)):
            right = best(kind) == np.char.add(kind + ":", all_labels)
            print(f"  {kind}: {right[spoken & labelled].mean():.1%} right")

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
        "traditional": traditional, "simplified": simplified, "weights": packed(lines),
        "harmless": "\n".join(by_heart(weights, bias)),
    }
    (here / "../../backend/understanding/learnt.json").write_text(
        json.dumps(model, ensure_ascii=False, separators=(",", ":")) + "\n")

measure()
write()
