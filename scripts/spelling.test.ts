import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";

const root = fileURLToPath(new URL("../", import.meta.url));
const folders = ["backend", "lore", "src/locales/en", "src/content"];

/** Comments and texts; names of fields and files don't count. */
const token = /\/\/.*|\/\*[\s\S]*?\*\/|"(?:[^"\\\n]|\\.)*"(?!:)|'(?:[^'\\\n]|\\.)*'|`(?:[^`\\]|\\.)*`/g;
const stringsIn = (file: string, text: string) => {
  if (!file.endsWith(".json")) return text.match(token) ?? [];
  const found: string[] = [];
  JSON.parse(text, (_, value) => {
    if (typeof value === "string" && !/[一-鿿]/.test(value)) found.push(value);
    return value;
  });
  return found;
};
const textsOf = (file: string) =>
  stringsIn(file, readFileSync(root + file, "utf8")).filter(
    (text) => !/^(\/|.[#.]?\/)/.test(text) && !given.test(text),
  );

/** One example stands for each kind of British spelling. */
const kinds = {
  colour: /\b[a-z]+our(s|ed|ing|ful|able|ites?|hood|ly|maids?)?\b/gi,
  organise: /\b[a-z]+[iy]s(e|ed|ers?|es|ing|ations?)\b/gi,
  centre: /\b[a-z]*(cent|met|lit|theat|fib|lust|somb|calib)re[ds]?\b/gi,
  travelled: /\b[a-z]*[aeiou][a-z]*[^aeiou][aei]ll(ed|ing|ers?)\b/gi,
  licence:
    /\b([a-z]*(lic|def|off|pret)ence[ds]?|practis[a-z]+|(cata|ana)logues?|(skil|wil|fulfil|enrol)(ful)?)\b/gi,
  learnt: /\b((learn|spoil|spel|lean|dream)t|(to|after|for|back|up|down|in|out)wards|(whil|among)st)\b/gi,
  grey: /\b(grey|cos(y|ier)|plough|mould|chilli|encyclopaedi|anaemi|palaeo|sulph|fuelled|woollen|cheque|tyre|programme|sceptic|per cent)[a-z]*\b/gi,
};

/** What words begin with that look like one of these kinds and are written so in America. */
const american = `
  your four hour pour tour detour sour flour devour contour scour glamour downpour
  ris aris sunris moonris wis otherwis likewis rais prais nois pois guis disguis promis compromis premis surpris compris
  enterpris exercis precis concis excis advis devis revis supervis improvis advertis merchandis franchis paradis treatis
  cruis bruis geys mantis bois tortois turquois mayonnais
  painkill retell misspell appall bestsell storytell booksell recall refill unfill fulfill befall compell excell expell propell install distill programmer
`
  .trim()
  .split(/\s+/);

/** Texts that the product's owner has given, and names: they stand as they are. */
const given = /No favoured activities|a favourite theme|we practise to deceive|Oat Grey|(Art|Abbey) Theatre/;

const files = folders.flatMap((folder) =>
  readdirSync(root + folder, { recursive: true, encoding: "utf8" })
    .filter((name) => /\.(ts|json)$/.test(name) && !/zh|test|bench|understanding.*json/.test(name))
    .map((name) => `${folder}/${name}`),
);

test.each(Object.entries(kinds))("no English text is spelled like “%s”", (_, kind) => {
  const found = files.flatMap((file) =>
    textsOf(file)
      // In a pattern \\b stands before a word.
      .flatMap((text) => text.replace(/\\+b/g, " ").match(kind) ?? [])
      // withHour is a name in the code.
      .filter((word) => !/[a-z][A-Z]/.test(word))
      // The lives of people are full of names and titles.
      .filter((word) => !(file.startsWith("backend/people/") && /^[A-Z]|^oise$/.test(word)))
      .filter((word) => !american.some((begin) => word.toLowerCase().startsWith(begin)))
      .map((word) => `${word} in ${file}`),
  );
  expect(found).toEqual([]);
});
