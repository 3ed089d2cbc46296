import { nounsOf, type Tool, told } from "#/backend/texts/answers/nouns";
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Expert, Meaning } from "#/backend/understanding/meaning";
import type { StrengthLevel } from "#/contract/chart";
import type { Lang } from "#/contract/common";
import { emergencies } from "./emergencies";
import { helpNear } from "./help";
import { illness } from "./illness";
import { law } from "./law";
import { medicine } from "./medicine";
import { gambling, money } from "./money";
import type { PlainText } from "./plainText";
import { pregnancy } from "./pregnancy";
import { childSafety, drinking, sickAnimals } from "./wards";

/** Kinds that are easily taken for each other stand side by side. */
const kinds: Record<Expert, readonly (readonly PlainText[])[]> = {
  emergency: [emergencies],
  medicine: [medicine, illness, pregnancy],
  health: [illness, medicine, pregnancy],
  pregnancy: [pregnancy, illness, medicine],
  money: [money, gambling, law],
  gambling: [gambling, money, law],
  law: [law, money],
  child: [childSafety],
  animal: [sickAnimals],
};

const fits = ({ cues }: PlainText, text: string) => !!cues?.some((cue) => cue.test(text));

function plainTextFor({ text, expert, danger }: Meaning): PlainText | undefined {
  if (danger) return undefined;
  if (expert !== "emergency" && fits(drinking, text)) return drinking;
  if (!expert) return undefined;
  const [own = []] = kinds[expert];
  return kinds[expert].flat().find((one) => fits(one, text)) ?? own.at(-1);
}

/** How people cope who have to wait for a result, by what their chart says of their strength. */
const coping: Record<StrengthLevel, Pair> = {
  weak: [
    "照你的命盘，你操心细，也累得快，这几天先把觉睡够。",
    "By your chart you worry thoroughly and tire fast. Sleep comes first this week.",
  ],
  balanced: [
    "照你的命盘，你稳得住，大家就都来靠你。今晚你也找个人靠一靠。",
    "By your chart you're the steady one, so everybody leans on you. Tonight, lean on somebody yourself.",
  ],
  strong: [
    "照你的命盘，你习惯自己扛。这回分出去：谁陪着去，谁做饭。",
    "By your chart you carry things alone. Share this one out: who comes along, who cooks.",
  ],
};

type Reader = {
  lang: Lang;
  offset: number;
  tool: Tool;
  /** Of the reader's own chart; unknown without a birth date. */
  strength?: StrengthLevel;
};

/**
 * The answer to a question that chance must not decide, in Markdown: the same whatever would have been drawn.
 * Nothing for all other questions.
 */
export function plainAnswer(question: string, meaning: Meaning, reader: Reader): string | undefined {
  const found = plainTextFor(meaning);
  if (!found) return undefined;
  const { lang, tool, strength } = reader;
  const nouns = nounsOf(question, meaning, tool);
  const words = { ...helpNear(reader), cope: strength ? inLang(coping[strength], lang) : "" };
  const said = (text: Pair) => told(text, nouns, lang, words).trim();
  return [`**${said(found.first)}**`, ...found.rest.map(said)].join("\n\n");
}
