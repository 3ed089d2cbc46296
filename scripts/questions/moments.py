"""
Teaches the backend to tell what people speak of and what they do with it: learns from moments/ and talks/, prints how
much is known by a model that hasn't seen it, and writes backend/understanding/moments.json. Some minutes; needs what
train.py needs.

moments/ has the moments of backend/texts/moments/ by name, each with sentences as people type them: "zh" or "en" before
those that tell something, "zh?" or "en?" before those that ask for help. In other.txt stand those that belong to no
moment, by what they do: "other-glad", "other-how". talks/ has whole conversations; before each line stand the name of
its moment, or "-", and what it does. held-out-talks.txt is never learned from.
"""
import os
os.environ["OMP_NUM_THREADS"] = os.environ["OPENBLAS_NUM_THREADS"] = "1"
import json, re, warnings
from collections import Counter, defaultdict
import numpy as np
from sklearn.svm import LinearSVC
from pieces import features, here, lines_of, matrix_of, moments, packed, plain
warnings.filterwarnings("ignore")

backend = here / "../../backend"
sounds = dict(found for file in (backend / "texts/moments").glob("*.ts")
              for found in re.findall(r'name: "([\w-]+)",\s+sound: "(\w+)"', file.read_text()))
sounds |= {f"other-{act}": sound for sound, acts in {"hard": "sad annoyed worried low", "bright": "glad funny fond"}.items()
           for act in acts.split()}
# Two letters stand for a class, one for its weight.
digits = "".join(chr(code) for code in range(35, 127) if chr(code) != "\\")
middle = len(digits) // 2

def lent(rows):
    """What is done with a moment's single sentences: what its lines in conversations nearly always do."""
    done = defaultdict(Counter)
    for _, name, _, act in rows:
        if act:
            done[name][act] += 1
    most = {name: acts.most_common(1)[0] for name, acts in done.items()}
    return {name: act for name, (act, times) in most.items() if times >= max(3, 0.6 * done[name].total())}

def learn(language):
    rows = [row[1:] for row in moments() if row[0] == language]
    held_out = [(text, name or f"other-{act}", False, act)
                for own, text, name, act in filter(None, lines_of(here / "held-out-talks.txt")) if own == language]
    names, matrix = matrix_of([features(plain(text)) for text, *_ in rows + held_out], lambda name: 3)
    unseen, matrix = matrix[len(rows):], matrix[:len(rows)]
    kind = np.array([name for _, name, *_ in rows])
    sound = np.array([sounds.get(name, "even") for name in kind])
    asks = np.array([asking for _, _, asking, _ in rows])
    lends = lent(rows)
    acts = np.array([act or ("" if asking else lends.get(name, "")) for _, name, asking, act in rows])
    shown = np.array([act != "" for *_, act in rows])

    # Whoever has been told to get help is heard by classes of their own, among which all other talk is details.
    of_care = np.char.startswith(kind, "care-")
    some = of_care | (np.random.RandomState(1).rand(len(rows)) < 0.03)

    # A column for each moment, then those for how it sounds, whether it asks, and what it does.
    known = LinearSVC(C=1, class_weight="balanced").fit(matrix[~of_care], kind[~of_care])
    needed = LinearSVC(C=1, class_weight="balanced").fit(matrix[some], np.where(of_care, kind, "care-details")[some])
    told = np.flatnonzero(~asks)
    others = [LinearSVC(C=0.3, class_weight="balanced").fit(matrix[rows], answer[rows])
              for rows, answer in ((told, sound == "hard"), (told, sound == "bright"), (np.arange(len(rows)), asks))]
    clear = np.flatnonzero(acts != "")
    doing = LinearSVC(C=0.3, class_weight="balanced").fit(matrix[clear], acts[clear], np.where(shown[clear], 1, 0.3))
    heads = [*known.classes_, *needed.classes_, "=hard", "=bright", "=asks", *(f"~{act}" for act in doing.classes_)]
    weights = np.vstack([known.coef_, needed.coef_, *(other.coef_ for other in others), doing.coef_])
    bias = np.concatenate([known.intercept_, needed.intercept_, *(other.intercept_ for other in others), doing.intercept_])

    kind, acts = np.array([name for _, name, *_ in held_out]), np.array([act for *_, act in held_out])
    own = np.array([not name.startswith("other") for name in kind])
    right = (known.predict(unseen) == kind)[own].mean(), (doing.predict(unseen) == acts).mean()
    print(f"{language}: {len(rows)} sentences, {len(known.classes_)} moments; in new talks {right[0]:.1%} of moments known, "
          f"{right[1]:.1%} of what people do")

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
