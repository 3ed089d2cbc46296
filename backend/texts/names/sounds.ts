/*
 * Rates how a full name sounds when it is spoken, surname first. Hard refusals come before any
 * counting: unlucky words, a syllable said twice in a row, and three last syllables that are too
 * much alike. What passes starts from 6 or 3 by its last tone and loses points for each likeness
 * between neighbors. Zero is an ordinary score, so callers must compare the result with undefined
 * instead of testing whether it is truthy.
 */
import type { Syllable } from "./surnames";

/** Words that nobody wants to hear when a child is called, whatever their tones. */
const unlucky = [
  "yang wei,fan tong,si wang,shi ti,zi sha,shang wang,bai chi,ben dan,hun dan,huai dan,sha zi,feng zi,pian zi,liu mang",
  "tu fei,qin shou,chu sheng,yao jing,bian tai,dao mei,fei wu,fei pin,gou shi,gou xiong,gou pi,zhu tou,wang ba,fan jian",
  "xia jian,jian huo,shi bai,shi wang,shi lian,shi zong,shi ming,shi xin,sang shi,sang ming,bing fu,shen jing,nao can",
  "you bing,mei qian,wei suo,e xin,hui qi,ma fan,wu liao,wu chi,wu neng,du zi,ku qi,yin hun,yin xian,bao li,bao jun",
  "qiu jin,mai yin,gui zi,jiang shi,wei sheng,cai bi,xie shi,lan huo,yu mei,yu chun,hu tu,hu shuo,bu liang,bu xing",
  "xiao ren,xiao san,er nai,zhong du,zhong feng,tan xin,tan lan,yan wang,lai pi,sun zi,shu ru,kong ju,du si,e gui",
].flatMap((row) => row.split(","));

/** The same for words that only these tones give. */
const unluckyTones = [
  "jiao1 jing3,wu3 jing3,gong1 jing3,shi1 ming2,ling2 mu4,gu3 mu4,guan1 mu4,jiao1 pei4,xu3 pei4,shi2 yu4,xia4 yu4,yi4 yu4",
  "you2 yu4,ruan3 ruo4,xue1 ruo4,cui1 ruo4,wen1 yi4,yi4 qing2,shi2 zhi3,zhong1 zhi3,yin1 chen2,xia4 chen2,fan4 zi3,du4 zi3",
  "wen2 zi3,chang2 zi3,luo2 zi3,xue1 zi3,deng4 zi3,bao1 zi3,wu2 zhi1,wu2 xin1,wu2 qing2,wu2 ming2,wu2 sheng1,mo4 sheng1",
  "shi1 sheng1,tao2 sheng1,gan1 shi1,jiang1 shi1,gu3 shi1,liu2 shi1,xiao1 shi1,shi1 zong1,lin2 zhong1,yao2 yan2,liu2 yan2",
  "gan1 yan2,yan2 xing2,xing2 xing2,ni2 qiu1,kong3 he4,fu4 he4,tan2 he2,gan1 he2,guan1 si1,yin3 si1,zou1 si1,li2 jia1",
  "xiao1 hao4,jiang1 ying4,tao2 yi4,jia3 mao4,fu4 ru2,cui1 qing1,wei1 xian2",
].flatMap((row) => row.split(","));

/**
 * Takes off one leading consonant, or zh, ch or sh as a whole: "zhang" gives "ang", and "an" stays
 * as it is. The letters y and w count as consonants here, so "yang" gives "ang" too. The pair has
 * to be tried first, or "zhang" would keep its h.
 */
const finalOf = ({ sound }: Syllable) => sound.replace(/^([zcs]h|[^aeiouü])/, "");
/**
 * Whatever finalOf took off: "zhang" is 5 letters and "ang" 3, which leaves "zh". The tone is
 * there only for the type, as finalOf doesn't read it. Syllables that open with a vowel leave
 * nothing here and so count as starting alike.
 */
const firstOf = ({ sound }: Syllable) => sound.slice(0, sound.length - finalOf({ sound, tone: 0 }).length);

/** What a name sounds like, from about -10 to 6; nothing when it can't be given. */
export function soundOf(syllables: readonly Syllable[]): number | undefined {
  // The spaces at both ends let a word match whole syllables only: "shi ti" is not found in "shi
  // tian". Surname and given name stand in one string, so a word that forms across the two is
  // caught as well.
  const spoken = ` ${syllables.map(({ sound }) => sound).join(" ")} `;
  if (unlucky.some((word) => spoken.includes(` ${word} `))) return undefined;
  // With the tone behind each sound, 吴明 becomes "wu2 ming2" and is refused, while "wu2 ming4"
  // would pass this list.
  const toned = ` ${syllables.map(({ sound, tone }) => sound + tone).join(" ")} `;
  if (unluckyTones.some((word) => toned.includes(` ${word} `))) return undefined;
  // Each syllable with the one before it. The index counts from the sliced list, so syllables[i]
  // is the left neighbor.
  const next = syllables.slice(1).map((syllable, i) => [syllables[i] as Syllable, syllable] as const);
  // The tone doesn't matter here, so doubled given names are refused as well.
  if (next.some(([one, other]) => one.sound === other.sound)) return undefined;
  // With four syllables, as when surname and given name have two each, only the last three are
  // held against each other.
  const tail = syllables.slice(-3);
  // Two syllables that share a tone or a final would also leave a set of one, so short names skip
  // this and just lose points below.
  if (tail.length > 2) {
    if (new Set(tail.map(({ tone }) => tone)).size === 1) return undefined;
    if (new Set(tail.map(finalOf)).size === 1 || new Set(tail.map(firstOf)).size === 1) return undefined;
  }
  // A pair can't share both final and start, since equal sounds are gone by now, so it costs at
  // most 4 + 2 = 6. For zhang1 fang1 that is 4 for the rhyme and 2 for the tone; the name ends on
  // tone 1, so its score is 6 - 6 = 0.
  const likeness = next.reduce((sum, [one, other]) => {
    const rhyme = finalOf(one) === finalOf(other) ? 4 : 0;
    const start = firstOf(one) === firstOf(other) ? 2 : 0;
    return sum + rhyme + start + (one.tone === other.tone ? 2 : 0);
  }, 0);
  // A name that ends high carries further when it is called.
  return ((syllables.at(-1)?.tone ?? 4) < 3 ? 6 : 3) - likeness;
}
