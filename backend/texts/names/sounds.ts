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

const finalOf = ({ sound }: Syllable) => sound.replace(/^([zcs]h|[^aeiouü])/, "");
const firstOf = ({ sound }: Syllable) => sound.slice(0, sound.length - finalOf({ sound, tone: 0 }).length);

/** What a name sounds like, from about -10 to 6; nothing when it can't be given. */
export function soundOf(syllables: readonly Syllable[]): number | undefined {
  const spoken = ` ${syllables.map(({ sound }) => sound).join(" ")} `;
  if (unlucky.some((word) => spoken.includes(` ${word} `))) return undefined;
  const next = syllables.slice(1).map((syllable, i) => [syllables[i] as Syllable, syllable] as const);
  if (next.some(([one, other]) => one.sound === other.sound)) return undefined;
  const tail = syllables.slice(-3);
  if (tail.length > 2) {
    if (new Set(tail.map(({ tone }) => tone)).size === 1) return undefined;
    if (new Set(tail.map(finalOf)).size === 1 || new Set(tail.map(firstOf)).size === 1) return undefined;
  }
  const likeness = next.reduce((sum, [one, other]) => {
    const rhyme = finalOf(one) === finalOf(other) ? 4 : 0;
    const start = firstOf(one) === firstOf(other) ? 2 : 0;
    return sum + rhyme + start + (one.tone === other.tone ? 2 : 0);
  }, 0);
  // A name that ends high carries further when it is called.
  return ((syllables.at(-1)?.tone ?? 4) < 3 ? 6 : 3) - likeness;
}
