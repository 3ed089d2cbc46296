// Which characters the app's own fonts need: those of titles and of the names of things, and the pictographs.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { Converter } from "opencc-js/cn2t";
import { root } from "./files.mjs";
import { hasGlyph } from "./glyphs.mjs";

// Song is for titles and the names of things. These say which texts of the dictionaries that means.
const songNamespaces = ["navBar", "terminology", "brand", "jieqi"];
const songKeys = [
  /(?<!sub)title$|^share\.title|\.(sect|section)[A-Z]\w+$|\.group(Basic|Birth|Account)$|List$|Compendium$|Trend$/i,
  /\.(names?|titles|realms|era|domain)\.|\.name$|brandName$|\.tabBar|^themeAvatars\.[a-z]+$/i,
  /^(compendium\.userGuide|insight\.spread|talisman\.theme|fusion\.theme\.)\w+(?<!Desc)$/,
];
// So are those that the code hands on as a title, whatever their keys are called.
const headings =
  /\btitle=\{(.*?)\}|<SectionTitle.*?>\{(.*?)\}<\/|=\{styles\.(?:title|name)\}>\{(.*?)\}<\/|\bconfirm\(\{\s*title: (.*?),\n/gs;
const always =
  "甲乙丙丁戊己庚辛壬癸子丑寅卯辰巳午未申酉戌亥木火土金水阴阳年月日时分正腊闰初廿卅一二三四五六七八九十百千零" +
  "比肩劫财食神伤官偏正印宜忌冲吉凶签福缘静印云篆观星政策款" +
  "命理共鸣点五维契合度大师解读高较为一般需要更多磨" +
  "乾坤屯蒙需讼师比小畜履泰否同人大有谦豫随蛊临观噬嗑贲剥复无妄颐过坎离咸恒遁壮晋明夷家睽蹇解损益夬姤萃升困井革鼎震艮渐归妹丰旅巽兑涣节中孚既济未" +
  "立春雨水惊蛰春分清明谷雨立夏小满芒种夏至小暑大暑立秋处暑白露秋分寒露霜降立冬小雪大雪冬至小寒大寒" +
  "鼠牛虎兔龙蛇马羊猴鸡狗猪、。，：！？（）《》“”‘’…—";

export const signsOfFirst = "☯☽☾♀♂⚧♈♉♊♋♌♍♎♏♐♑♒♓";
export const signsOfSecond = "☰☱☲☳☴☵☶☷★☆✦✽✓✎♡❤◆⚊⚋";

// These name pictographs that are never drawn: avatars and the kit's samples.
const undrawn = /avatars.catalogue\.ts$|src.kit./;

const filesBelow = (folder, kind) =>
  readdirSync(join(root, folder), { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile() && kind.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name));

function* leaves(value, path) {
  if (typeof value === "string") yield [path, value];
  else for (const [key, inner] of Object.entries(value)) yield* leaves(inner, `${path}.${key}`);
}

function titlesInCode() {
  const keys = new Set();
  for (const file of filesBelow("src", /\.tsx?$/))
    for (const [, ...titles] of readFileSync(file, "utf8").matchAll(headings))
      for (const [, key] of titles.join().matchAll(/\bt\("([\w.]+)"/g)) keys.add(key);
  return keys;
}

/** The Han characters and punctuation that one language's titles and names need. */
export function songCharacters(language) {
  let text = language === "zh" ? always : Converter({ from: "cn", to: "tw" })(always);
  const titles = titlesInCode();
  for (const file of filesBelow(`src/locales/${language}`, /\.json$/)) {
    const namespace = file.match(/([^/\\]+)\.json$/)[1];
    for (const [path, value] of leaves(JSON.parse(readFileSync(file, "utf8")), namespace))
      if (songNamespaces.includes(namespace) || songKeys.some((keys) => keys.test(path)) || titles.has(path))
        text += value;
  }
  const library = readFileSync(join(root, "src/content/library/meta.ts"), "utf8");
  for (const [, title] of library.matchAll(/(?:short|title|east|west|rational|appendix): \{ zh: "(.*?)"/g))
    text += language === "zh" ? title : Converter({ from: "cn", to: "tw" })(title);
  return new Set(text.match(/[\p{Script=Han}\u2010-\u2027\u3000-\u303f\uff00-\uff5e]/gu));
}

/** The emoji in the app's code and texts. */
export function pictographs() {
  const found = new Set();
  for (const folder of ["src", "contract", "backend"])
    for (const file of filesBelow(folder, /(?<!\.test)\.(json|tsx?)$/))
      if (!undrawn.test(file))
        for (const [char] of readFileSync(file, "utf8").matchAll(/\p{Extended_Pictographic}/gu))
          found.add(char);
  for (const char of signsOfFirst + signsOfSecond) found.delete(char);
  return [...found].filter((char) => char > "\u2300" && hasGlyph("emoji", char));
}
