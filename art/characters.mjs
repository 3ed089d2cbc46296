// Which characters the app's own fonts need: those of titles and of the names of things, and the pictographs.
import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { Converter } from "opencc-js/cn2t";

const root = fileURLToPath(new URL("../", import.meta.url));

/**
 * Nearly all that the titles of the pages are written with. It comes in one file, everything else in small ones,
 * each loaded where a page first needs it: what is missing here costs some readers time, but no title its face.
 */
const frequent =
  "一丁七三上下不与丑专丙业东个中为主么之乙九习书予事二于云互五亥享京人今介从他代令们价任份伍传伤伴位佑何佛作你使俗" +
  "信修候值偏健儿元兄充先光免兔入全八六共关具典养内册农冬冲决凡凯凶击函分刑则初别到前功加动劫势化北匹区十千卅升午华" +
  "协单南卜占卡卦卯印危卷历去叁参友双反发取台史号合吉同名后启告周命和哪哲商喜器四回图圈土在地圳型基塔境墙增壬壹处夏" +
  "外夜大天奇契女好如始子字存季学宁守安完宗官定宜客宫害宿寄寅密富寒察对寿射将小尔尘尚局属岁州工巨己已巳师幕平年广庆" +
  "序库应底庚度座康延建廿开式引张弥弱强当录形征径待律得德徽心必忌态怎性总息悲情惊想感愿慈慢慧懂戊戌成我或户所手执投" +
  "护择持指按据排推摇摩撑播支收政故数文料新方无日时旺明易星春智暂暑曜曲月有期木未本术条来杭松析架查柱核格案档梭模次" +
  "正步武每比气水求汉沈没法洞津流测济海深添清港满漂演火灵点炼煞照爻片版牌牛物特狗独狮猎猪猴玄环现球理瓶生用由甲申电" +
  "界癸登白百的皆盈盘目相看着知码破础硬确碑礼神禁福离私秋种秤积程空窥立章竿符第筑策签简算管箴篆篇籍类精系素约级纲线" +
  "细终经络统维缘罗置羊群羯考者联肆肖肩能腊自至色节芒苏菩萨藏虎蛇蛰蝎融蟹行补表衰西要见观览觉解言订认议讯记设证识诉" +
  "词试诗诚话详语请读课调谚谱谷象财账质贰贵费贺资赋赐赚走起趋跑路轮轴轻辉辛辰达过运近还这连追送选通遇道避邀都酉配醒" +
  "里重量金鉴钮锁键长门闭问闰间阁阅阳阴阵阶阿陀附际降除陪隐集雨雪零雷霜露静音题风食馆馈首香马驿鱼鸡鸣鸾黄鼠龙" +
  "、。，：；！？（）《》「」『』【】“”‘’…—～＋－　";

/** Whatever is drawn in Song stands in one of these; texts of the backend and of people are drawn in Verse. */
const sources = ["locales/zh", "app", "components", "content/guardian", "pages", "share", "shell"];

const signsOfFirst = "☯☽☾♀♂⚧♈♉♊♋♌♍♎♏♐♑♒♓";
const signsOfSecond = "☰☱☲☳☴☵☶☷★☆✦✽✓✎♡❤◆⚊⚋";

// These name pictographs that are never drawn: avatars and the kit's samples.
const undrawn = /avatars.catalogue\.ts$|src.kit./;

const textIn = (folder, recursive = true) =>
  readdirSync(root + folder, { withFileTypes: true, recursive })
    .filter((entry) => entry.isFile() && /(?<!\.test)\.(json|tsx?)$/.test(entry.name))
    .map((entry) => `${entry.parentPath}/${entry.name}`)
    .filter((file) => !undrawn.test(file))
    .map((file) => readFileSync(file, "utf8").replace(/^ *(\/\/|\/?\*).*$/gm, ""))
    .join("\n");

const letters = (text) => new Set(text.match(/[\p{Script=Han}\u2010-\u2027\u3000-\u303f\uff00-\uff5e]/gu));

/** The Chinese characters and marks of Song, by file. */
export function songParts() {
  const traditional = Converter({ from: "cn", to: "tw" });
  // Characters with several traditional forms are written with all of them.
  const forms = `${traditional([...frequent].join(" "))}簽曆鬆係週帳兇鑑叄沖云观丑占里后`;
  const [simple, other] = [letters(frequent), letters(forms)];
  const parts = {
    han: [...simple].filter((char) => other.has(char)),
    simplified: [...simple].filter((char) => !other.has(char)),
    traditional: [...other].filter((char) => !simple.has(char)),
  };
  // Of the library only the titles on its shelf are drawn in Song.
  const shelf = textIn("src/content/library", false);
  const own = [shelf, ...sources.map((folder) => textIn(`src/${folder}`))].join("\n");
  for (const char of letters(own + traditional(own) + textIn("src/locales/zh-Hant"))) {
    if (simple.has(char) || other.has(char)) continue;
    // By place in Unicode, so that a new character changes one file alone.
    const part = `more-${(char.codePointAt(0) >> 9).toString(16)}`;
    parts[part] ??= [];
    parts[part].push(char);
  }
  return parts;
}

/** The pictographs in the app's code and texts, by file. */
export function signParts() {
  const written = ["src", "lore", "contract", "backend"].map((folder) => textIn(folder)).join("\n");
  const found = [...new Set(written.match(/\p{Extended_Pictographic}/gu))];
  const ink = found.filter((char) => char > "\u2300" && !(signsOfFirst + signsOfSecond).includes(char));
  return { ink, "signs-1": [...signsOfFirst], "signs-2": [...signsOfSecond] };
}
