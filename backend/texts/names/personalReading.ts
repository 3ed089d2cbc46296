/*
 * Writes the paragraph that goes with the names: why these elements were chosen, how many names
 * there are, and how to decide. It works out the choice of elements again through missingIn and
 * wantedBy, as judge does, and picks one of four reasons, in English or in Chinese.
 */
import { inLang } from "#/backend/texts/choose";
import { elementWord, numberWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { missingIn, type Recommendation, type Wish, wantedBy } from "./personal";

/** What all the names have in common, and how to settle on one. */
export function personalReading({ gender, chart }: Wish, names: readonly Recommendation[], lang: Lang) {
  const words = (elements: readonly number[], or: string) =>
    elements.map((element) => elementWord(element, lang)).join(or);
  const [missing, wanted] = [missingIn(chart), wantedBy(chart)];
  // wantedBy returns either only missing elements or none that are missing, and likewise only good
  // ones or none, so one element speaks for the whole list.
  const isLacking = wanted.some((element) => missing.includes(element));
  const isHelping = wanted.some((element) => chart.favor.good.includes(element));
  const count = numberWord(names.length, lang);
  if (lang === "en") {
    const [their, them] = gender === "female" ? ["Her", "her"] : ["His", "him"];
    const brings = words(wanted, " or ");
    const [lack, is] = [words(missing, " or "), wanted.length > 1 ? "are" : "is"];
    const why = isLacking
      ? isHelping
        ? `${their} chart has no ${brings}, and ${words(wanted, " and ")} ${is} just what would help ${them}`
        : `${their} chart has no ${brings}`
      : missing.length
        ? `${their} chart has no ${lack}, but what helps ${them} most ${is} ${words(wanted, " and ")}`
        : `${their} chart has all five elements, and ${words(wanted, " and ")} help${wanted.length > 1 ? "" : "s"} ${them} most`;
    // Each pillar has two characters, so three pillars give six.
    const hour =
      chart.pillars.hour === null ? " (You gave no hour of birth, so I read six characters, not eight.)" : "";
    // That each name brings some is judge's doing: it refuses a name without a wanted element.
    return `${why}, so each of the ${count} names brings some.${hour} Before you decide, call it across the room, and ask whether an elder of the family already has it.`;
  }
  const who = gender === "female" ? "她" : "他";
  const chartWord = chart.pillars.hour === null ? "没填时辰，看的是六个字。六个字里" : `${who}的八字里`;
  const brings = words(wanted, "或");
  const why = isLacking
    ? isHelping
      ? `${chartWord}没有${words(wanted, "和")}，${words(wanted, "和")}又正好能帮${who}`
      : `${chartWord}没有${words(wanted, "和")}`
    : missing.length
      ? `${chartWord}没有${words(missing, "和")}，不过最能帮${who}的是${words(wanted, "和")}`
      : `${chartWord}五行都有，最能帮${who}的是${words(wanted, "和")}`;
  // count is already in Chinese here, so both halves of the pair are the same.
  return `${why}，所以${inLang([count, count], lang)}个名字里都有带${brings}的字。定之前，隔着屋子喊一声，用家乡话念一遍，再问问长辈有没有人用过。`;
}
