import type { Lines } from "#/backend/texts/chat/lines";
import type { Pair } from "#/backend/texts/choose";
import { annoyed } from "./annoyed";
import { choose } from "./choose";
import { did } from "./did";
import { either } from "./either";
import { fact } from "./fact";
import { fond } from "./fond";
import { funny } from "./funny";
import { glad } from "./glad";
import { how } from "./how";
import { know } from "./know";
import { lost } from "./lost";
import { low } from "./low";
import { may } from "./may";
import { odd } from "./odd";
import { plan } from "./plan";
import { request } from "./request";
import { sad } from "./sad";
import { say } from "./say";
import { scold } from "./scold";
import { why } from "./why";
import { will } from "./will";
import { worried } from "./worried";
import { you } from "./you";

/** By what somebody does with their words. The names are those of scripts/questions/moments/other.txt. */
export const acts = {
  ...{ glad, funny, sad, annoyed, worried, low, plan, did, fond, fact },
  ...{ may, choose, how, why, will, know, you, request, lost, scold },
  // Asked how to say something, which people ask more than anything else.
  say,
  odd,
  // Thanks and greetings have their own lines; what only sounds like them is as good as a nod.
  social: fact,
  // Where it stays open whether somebody tells good news or bad, a joke or a detail.
  either,
} satisfies Record<string, Lines>;
export type Act = keyof typeof acts;

/** Before the answer to what was meant after all. */
export const sorry: readonly Pair[] = [
  ["听岔了，怪我。", "Sorry, I mixed that up."],
  ["哦，是我搞错了。", "Oh, my mistake."],
  ["这回听清了。", "Now I've got it."],
  ["啊，明白了。", "Ah, now I see."],
];

/** To "Not her dad. MY dad": {it} is "your dad". */
export const putRight: Lines = {
  says: [
    ["哦，是{it}。我听岔了。", "Right, {it}. Sorry."],
    ["啊，{it}！怪我。", "Oh, {it}! My mistake."],
    ["明白了，是{it}。", "Got it, {it}. I was way off."],
  ],
  heavy: [["对不起，是{it}。", "I'm sorry. Of course, {it}."]],
};

/** To "I'm not hungry": {it} is "not hungry". */
export const takenBack: Lines = {
  says: [
    ["{it}，知道了。", "{it}. Got it."],
    ["{it}。那是我听岔了。", "{it}. Then I had that wrong."],
    ["好，{it}。怪我。", "Okay, {it}. My mistake."],
  ],
  heavy: [["{it}。对不起，是我听错了。", "{it}. I'm sorry, I got that wrong."]],
};

/** Before a line that fits any mood. */
export const sounds: Partial<Record<Act, Pair>> = {
  glad: ["真好！", "Oh, nice!"],
  funny: ["哈哈！", "Ha!"],
  sad: ["唉。", "Oh no."],
  annoyed: ["哎哟。", "Ugh."],
  fond: ["真好。", "Aw."],
};
