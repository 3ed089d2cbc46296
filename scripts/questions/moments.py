"""
Teaches the backend to tell moments apart: learns from moments/ and talks/, prints how many sentences are known by a model
that hasn't seen them, and writes backend/understanding/moments.json. Three minutes; needs what train.py needs.

moments/ has the moments of backend/texts/moments/ by name, each with sentences as people type them: "zh" or "en" before
those that tell something, "zh?" or "en?" before those that ask for help. Under "other-hard", "other-bright",
"other-even" and "other-asks" stand sentences that belong to no moment. talks/ has whole conversations, each line with
the name of its moment, or "-hard", "-bright", "-even", "-asks". held-out-talks.txt is never learned from.
"""
import os
os.environ["OMP_NUM_THREADS"] = os.environ["OPENBLAS_NUM_THREADS"] = "1"
import json, re, warnings
import numpy as np
from sklearn.svm import LinearSVC
from pieces import features, here, matrix_of, moments, packed, plain
warnings.filterwarnings("ignore")

backend = here / "../../backend"
sounds = dict(found for file in (backend / "texts/moments").glob("*.ts")
              for found in re.findall(r'name: "([\w-]+)",\s+sound: "(\w+)"', file.read_text()))
# Two letters stand for a class, one for its weight.
digits = "".join(chr(code) for code in range(35, 127) if chr(code) != "\\")
middle = len(digits) // 2

def learn(language):
    rows = [row[1:] for row in moments() if row[0] == language]
    names, matrix = matrix_of([features(plain(text)) for text, _, _ in rows], lambda name: 3)
    kind = np.array([name for _, name, _ in rows])
    sound = np.array([name[6:] if name.startswith("other-") else sounds.get(name, "even") for name in kind])
    asking = np.array([asks or name == "other-asks" for _, name, asks in rows])

    def fit(train):
        """A column for each moment, then those for how it sounds and whether it asks."""
        known = LinearSVC(C=1, class_weight="balanced").fit(matrix[train], kind[train])
        told = train[~asking[train]]
        others = [LinearSVC(C=0.3, class_weight="balanced").fit(matrix[rows], answer[rows])
                  for rows, answer in ((told, sound == "hard"), (told, sound == "bright"), (train, asking))]
        heads = [*known.classes_, "=hard", "=bright", "=asks"]
        return (heads, np.vstack([known.coef_, *(other.coef_ for other in others)]),
                np.concatenate([known.intercept_, *(other.intercept_ for other in others)]))

    order = np.random.RandomState(1).permutation(len(rows))
    tested, taught = order[:len(rows) // 10], order[len(rows) // 10:]
    heads, weights, bias = fit(taught)
    best = np.array(heads)[(matrix[tested] @ weights[:-3].T + bias[:-3]).argmax(1)]
    own = np.array([not name.startswith("other") for name in kind[tested]])
    print(f"{language}: {len(rows)} sentences, {len(heads) - 3} moments, {(best == kind[tested])[own].mean():.1%} of new sentences known")

    heads, weights, bias = fit(np.arange(len(rows)))
    # Most weights are too small to matter.
    weights[np.abs(weights) < 4 * weights.std()] = 0
    step = np.abs(weights).max(1) / middle
    rounded = np.round(weights / step[:, None]).astype(int)
    lines = []
    for at, name in enumerate(names):
        kept = np.flatnonzero(rounded[:, at])
        if len(kept):
            lines.append(f"{name}\t" + "".join(
                digits[head // len(digits)] + digits[head % len(digits)] + digits[min(rounded[head, at] + middle, len(digits) - 1)]
                for head in kept))
    return {"heads": heads, "bias": [round(float(each), 3) for each in bias],
            "step": [round(float(each), 4) for each in step], "weights": packed(lines)}

learnt = {"digits": digits, **{language: learn(language) for language in ("zh", "en")}}
(backend / "understanding/moments.json").write_text(json.dumps(learnt, ensure_ascii=False, separators=(",", ":")) + "\n")
