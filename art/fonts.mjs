// Cuts the app's own fonts down to the characters it shows, and writes the rules that load them.
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import subset from "subset-font";
import { root, write } from "./files.mjs";
import { fontFile, hasGlyph } from "./glyphs.mjs";

// Song is for titles and the names of things. These say which texts of the dictionaries that means.
const songNamespaces = ["navBar", "terminology", "brand", "jieqi"];
const songKeys =
  /^themeAvatars\.[a-z]+$|\.(name|titles|realms)\.|\.tabBar|(?<!sub)title$|brandName$|\.group(basic|birth|account)$/i;
// So are the titles that the code hands to these pieces, whatever their keys are called.
const headings =
  /<(?:BottomSheet|FeatureRow|Fold|HourSheet|NavBar|PageHeader|Rows)\b(?:(?!<[A-Z]).)*?\btitle=\{(.*?)\}|<SectionTitle.*?>\{(.*?)\}<\/|\bconfirm\(\{\s*title: (.*?),\n/gs;
const always =
  "甲乙丙丁戊己庚辛壬癸子丑寅卯辰巳午未申酉戌亥木火土金水阴阳年月日时分正腊闰初廿卅一二三四五六七八九十百千零" +
  "比肩劫财食神伤官偏正印宜忌冲吉凶签福缘静印云篆观星乾坤震巽坎离艮兑政策款" +
  "立春雨水惊蛰春分清明谷雨立夏小满芒种夏至小暑大暑立秋处暑白露秋分寒露霜降立冬小雪大雪冬至小寒大寒" +
  "鼠牛虎兔龙蛇马羊猴鸡狗猪、。，：！？（）《》“”‘’…—";

const starSigns = "♈♉♊♋♌♍♎♏♐♑♒♓";
const signsOfFirst = `☯☽☾♀♂⚧${starSigns}`;
const signsOfSecond = "☰☱☲☳☴☵☶☷★✦✽✓❤◆⚊⚋";

const filesBelow = (folder) =>
  !existsSync(join(root, folder))
    ? []
    : readdirSync(join(root, folder), { withFileTypes: true, recursive: true })
        .filter((entry) => entry.isFile())
        .map((entry) => join(entry.parentPath, entry.name));

function* leaves(value, path) {
  if (typeof value === "string") yield [path, value];
  else for (const [key, inner] of Object.entries(value)) yield* leaves(inner, `${path}.${key}`);
}

function titlesInCode() {
  const keys = new Set();
  for (const file of filesBelow("src").filter((path) => /\.tsx?$/.test(path)))
    for (const [, ...titles] of readFileSync(file, "utf8").matchAll(headings))
      for (const [, key] of titles.join().matchAll(/\bt\("([\w.]+)"/g)) keys.add(key);
  return keys;
}

/** The Han characters and punctuation that one language's titles and names need. */
function songCharacters(language) {
  let text = always;
  const titles = titlesInCode();
  for (const file of filesBelow(`src/locales/${language}`).filter((path) => path.endsWith(".json"))) {
    const namespace = file.match(/([^/\\]+)\.json$/)[1];
    for (const [path, value] of leaves(JSON.parse(readFileSync(file, "utf8")), namespace))
      if (songNamespaces.includes(namespace) || songKeys.test(path) || titles.has(path)) text += value;
  }
  return new Set(
    [...text].filter((char) => /[\p{Script=Han}\u2010-\u2027\u3000-\u303f\uff00-\uff5e]/u.test(char)),
  );
}

/** Every emoji in the app's code and texts. */
function pictographs() {
  const found = new Set();
  for (const folder of ["src", "contract", "backend"])
    for (const file of filesBelow(folder).filter((path) => /(?<!\.test)\.(json|tsx?)$/.test(path)))
      for (const [char] of readFileSync(file, "utf8").matchAll(/\p{Extended_Pictographic}/gu))
        found.add(char);
  for (const char of signsOfFirst + signsOfSecond) found.delete(char);
  return [...found].filter((char) => char > "\u2300" && hasGlyph("emoji", char));
}

/** U+41-5A,U+61 … */
function unicodeRange(chars) {
  const runs = [];
  for (const code of chars.map((char) => char.codePointAt(0)).sort((a, b) => a - b)) {
    const last = runs.at(-1);
    if (last && code === last[1] + 1) last[1] = code;
    else runs.push([code, code]);
  }
  const hex = (code) => code.toString(16);
  return runs.map(([from, to]) => `U+${hex(from)}${to > from ? `-${hex(to)}` : ""}`).join(", ");
}

export async function fonts() {
  const simplified = songCharacters("zh");
  const traditional = songCharacters("zh-Hant");
  const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));
  // What both scripts share is a file of its own, so that each language loads only what it shows.
  const cuts = [
    ["LV Song", "song", "lv-song-latin", [...latin, "·", "×", "›"]],
    ["LV Song", "song", "lv-song-han", [...simplified].filter((char) => traditional.has(char))],
    ["LV Song", "song", "lv-song-simplified", [...simplified].filter((char) => !traditional.has(char))],
    ["LV Song", "song", "lv-song-traditional", [...traditional].filter((char) => !simplified.has(char))],
    ["LV Ink", "emoji", "lv-ink", pictographs()],
    ["LV Signs", "lightSigns", "lv-signs-1", [...signsOfFirst]],
    ["LV Signs", "moreSigns", "lv-signs-2", [...signsOfSecond]],
  ];
  const rules = [];
  for (const [family, source, name, chars] of cuts) {
    if (!chars.length) continue;
    const file = await subset(fontFile(source), chars.join(""), {
      targetFormat: "woff2",
      noLayoutClosure: true,
      noHinting: true,
    });
    await write(`public/static/fonts/${name}.woff2`, file);
    console.log(`  ${name}: ${chars.length} characters, ${(file.length / 1024).toFixed(1)} KB`);
    const range = unicodeRange(chars);
    rules.push(`@font-face {
  font-family: "${family}";
  src: url("/static/fonts/${name}.woff2") format("woff2");
  font-weight: 100 900;
  font-display: swap;
  unicode-range:${range.length > 92 ? "\n    " : " "}${range};
}`);
  }
  rules.push(`/* Chinese fonts draw this dot three spaces wide. */
@font-face {
  font-family: "LV Dot";
  src: local("Helvetica Neue"), local("Roboto"), local("Arial"), local("Liberation Sans");
  unicode-range: U+b7;
}`);
  await write(
    "src/components/fonts.css",
    `/* Written by \`npm run art -- fonts\`. */\n${rules.join("\n\n")}\n`,
  );
}
