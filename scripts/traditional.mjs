// Writes the traditional Chinese texts anew from the simplified ones: `node scripts/traditional.mjs`.
// Texts are written in simplified Chinese and English only; never edit a zh-Hant folder by hand.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { Converter } from "opencc-js/cn2t";
import { characterTable } from "./characters.mjs";

const toTaiwan = Converter({ from: "cn", to: "twp" });
/** Character by character, without the words that only Taiwan uses. */
const toTraditional = Converter({ from: "cn", to: "tw" });

// What the library doesn't know or gets wrong; the longest word wins. A value says how its key is written.
const words = {
  云篆观星: "云篆观星",
  契宿: "契宿",
  退出登录: "登出",
  账: "帳",
  邮箱: "信箱",
  反馈: "回饋",
  推送: "推播",
  发送: "傳送",
  占卜: "問卦",
  占: "占",
  粘贴: "貼",
  通过: "透過",
  冲: "沖",
  冲突: "衝突",
  冲劲: "衝勁",
  冲在: "衝在",
  藏干: "藏干",
  万象: "萬象",
  手就松: "手就鬆",
  卡里: "卡裡",
  太阳升: "太陽升",
  折飞机: "摺飛機",
  折一只: "摺一隻",
  折一条: "摺一條",
  折一折: "摺一摺",
  折起: "摺起",
  折个角: "摺個角",
  宫位图谱: "宮位圖譜",
  生发: "生發",
  酒店前台: "飯店櫃檯",
  一签: "一籤",
  一签入册: "一簽入冊",
  连签: "連簽",
  补签: "補簽",
  漏签: "漏簽",
  未签: "未簽",
  再签: "再簽",
  已签: "已簽",
  缺签: "缺簽",
  不签: "不簽",
  百签录: "百簽錄",
  签册: "簽冊",
  注销: "註銷",
  手机号: "手機號碼",
  多攒点: "多存點",
  攒积分: "存積分",
  攒够: "存夠",
  怎么攒: "怎麼存",
  先攒着: "先存著",
  个里约有: "個裡約有",
  复合: "復合",
  天后: "天後",
  神煞历: "神煞曆",
  网络地址: "網路位址",
  命历: "命曆",
  "日/周/月": "日/週/月",
  分成四周: "分成四週",
  海里: "海裡",
  对象: "對象",
  权限: "權限",
  字库: "字庫",
  彩线: "彩線",
  合同: "合約",
  运营: "營運",
  尽快: "儘快",
  尽量: "儘量",
  好消息: "好消息",
  该来的消息: "該來的消息",
  法布尔: "法布爾",
  达·芬奇: "達文西",
  毕加索: "畢卡索",
  修改窗口: "修改期",
  演示会话: "示範連線",
  后台地址: "後臺網址",
  访问相册: "使用相簿",
  边打印边: "邊打字邊",
  审核: "審核",
  通过审核: "通過審核",
  声明: "聲明",
  运行: "運作",
  保存多久: "保存多久",
  批量访问: "大量存取",
  崩溃日志: "當機紀錄",
  钟还没敲: "鐘還沒敲",
  钟要敲: "鐘要敲",
  鞋带自己系: "鞋帶自己繫",
  丑: "丑",
  干净: "乾淨",
  一出门: "一出門",
  "“": "「",
  "”": "」",
  "简体中文版，另有繁体中文版": "繁體中文版，另有簡體中文版",
  夏令时: "日光節約時間",
  带二维码的: "帶 QR Code 的",
  // Of the calendar, the pillars and the six lines.
  历法: "曆法",
  历书: "曆書",
  历志: "曆志",
  历日里: "曆日裡",
  历元: "曆元",
  历谱: "曆譜",
  历成之: "曆成之",
  律历: "律曆",
  改历: "改曆",
  修历: "修曆",
  造历: "造曆",
  编历: "編曆",
  排历: "排曆",
  入历: "入曆",
  六历: "六曆",
  殷历: "殷曆",
  周历: "周曆",
  颛顼历: "顓頊曆",
  麟德历: "麟德曆",
  戊寅历: "戊寅曆",
  物候历: "物候曆",
  历代: "歷代",
  来历: "來歷",
  年干: "年干",
  月干: "月干",
  时干: "時干",
  阳干: "陽干",
  阴干: "陰干",
  邻干: "鄰干",
  个干: "個干",
  干配: "干配",
  干脆: "乾脆",
  春清谷: "春清穀",
  斗指: "斗指",
  征鸟: "征鳥",
  两只钟: "兩隻鐘",
  船只遮: "船只遮",
  大多只: "大多只",
  多半只: "多半只",
  别只: "別只",
  是只改: "是只改",
  宜签: "宜簽",
  要签: "要簽",
  签长约: "簽長約",
  签份: "簽份",
  睡觉里: "睡覺裡",
  挂历: "掛曆",
  松一点: "鬆一點",
  忽松忽紧: "忽鬆忽緊",
  不松: "不鬆",
  老表: "老錶",
  借资料: "借資料",
  游戏: "遊戲",
  系红: "繫紅",
  绳系: "繩繫",
  "一系，终": "一繫，終",
  系卦辞: "繫卦辭",
  自己系的结: "自己繫的結",
  // Of the books.
  "云：": "云：",
  冲着你: "衝著你",
  花冲过来: "花衝過來",
  你干的: "你幹的",
  里干的: "裡幹的",
  也干得快: "也乾得快",
  又热又干: "又熱又乾",
  地不干: "地不乾",
  是只有: "是只有",
  大家什么: "大家什麼",
  松肩: "鬆肩",
  先紧后松: "先緊後鬆",
  先松后紧: "先鬆後緊",
  有松有紧: "有鬆有緊",
  松不下来: "鬆不下來",
  对别人松: "對別人鬆",
  还是不会系: "還是不會繫",
  藤萝系甲: "藤蘿繫甲",
  别签: "別簽",
  修表: "修錶",
  看懂钟: "看懂鐘",
  东西里: "東西裡",
  一样里: "一樣裡",
  洋相里: "洋相裡",
  夸人: "誇人",
  一卷就好: "一捲就好",
  发卷子: "發卷子",
  犯困: "犯睏",
  "，困了": "，睏了",
  // From the old book of changes.
  征吉: "征吉",
  征凶: "征凶",
  征邑国: "征邑國",
  夫征: "夫征",
  出征: "出征",
  克征: "克征",
  山咸: "山咸",
  咸其: "咸其",
  咸临: "咸臨",
  发蒙: "發蒙",
  以其汇: "以其彙",
  系小子: "係小子",
  系丈夫: "係丈夫",
  系遁: "係遁",
  系用徽纆: "係用徽纆",
  反复其道: "反復其道",
  见斗: "見斗",
  其丑: "其醜",
  赍咨: "齎咨",
  闲舆卫: "閑輿衛",
  闲有家: "閑有家",
  渐于干: "漸于干",
  干胏: "乾胏",
  // Of famous people.
  晚年干脆: "晚年乾脆",
  一干三十年: "一幹三十年",
  各干各爱干: "各幹各愛幹",
  莫希干: "莫希干",
  一只只: "一隻隻",
  一首只有: "一首只有",
  十几分钟: "十幾分鐘",
  沉钟: "沉鐘",
  钟表: "鐘錶",
  爱拆表: "愛拆錶",
  卷笔刀: "捲筆刀",
  一支烟斗: "一支菸斗",
  丑陋: "醜陋",
  丑小鸭: "醜小鴨",
  冲进: "衝進",
  俯冲: "俯衝",
  冲破: "衝破",
  冲下来: "衝下來",
  冲出来: "衝出來",
  冲向: "衝向",
  舰直冲: "艦直衝",
  冲上沙滩: "衝上沙灘",
  签婚约: "簽婚約",
  证上签: "證上簽",
  李郁荣: "李郁榮",
  范寿康: "范壽康",
  范馨香: "范馨香",
  范妮: "范妮",
  发间别着: "髮間別著",
  胡同: "胡同",
  夸西莫多: "夸西莫多",
  葆朴: "葆朴",
  管弦: "管弦",
  和弦: "和弦",
  琴弦: "琴弦",
  弦断: "弦斷",
  弦乐: "弦樂",
  卖过面: "賣過麵",
  显影后: "顯影後",
  广西后: "廣西後",
  比划着: "比劃著",
  自制的: "自製的",
  制碱: "製鹼",
  化学制得: "化學製得",
  吉尔布雷思: "吉爾布雷思",
  布雷斯劳: "布雷斯勞",
  当周围: "當周圍",
  沃采克: "沃采克",
  沃伊采克: "沃伊采克",
  夫采娃: "夫采娃",
  贝采利: "貝采利",
  古堡里: "古堡裡",
  废墟里: "廢墟裡",
  教堂里: "教堂裡",
  书堆里: "書堆裡",
  乐队里: "樂隊裡",
  玉米里: "玉米裡",
  的米里: "的米裡",
  知道里面: "知道裡面",
  神话里: "神話裡",
  习本里: "習本裡",
  眷村里: "眷村裡",
  译本里: "譯本裡",
  课本里: "課本裡",
  道观里: "道觀裡",
  重奏里: "重奏裡",
  音乐里: "音樂裡",
  画里: "畫裡",
};
// Names and miles, where 里 is no inside.
for (const name of (
  "佩里 弗里施 沙里宁 ·科里 雅里 马里恩 默里 弗里达 高里 加布里埃 埃里希 埃里克 弗里德 的里雅斯特 施皮里 席里柯 弗洛里 " +
  "弗里茨 里韦拉 杜穆里埃 格思里 海因里希 ·里德 费里诺 瓦莱里 努里耶 致里奇 ·里奇 苏佩里 ·里恩 的里克 里夏德 里姆斯基 " +
  "雷戈里 ·里特 里米尼 上千里 两万里"
).split(" "))
  words[name] = toTraditional(name).replaceAll("裡", "里");
const known = new RegExp(
  `(${Object.keys(words)
    .sort((a, b) => b.length - a.length)
    .join("|")})`,
);

export const traditional = (text, convert = toTaiwan) =>
  text
    .split(known)
    .map((part, place) => (place % 2 ? words[part] : convert(part)))
    .join("");

/** Long texts keep two words that the app's labels write otherwise. */
const inWriting = (text) =>
  text
    .split(/(占卜|征凶|凶)/)
    .map((part, place) => (place % 2 ? part : traditional(part, toTraditional)))
    .join("");

/** Texts that are worded differently for Taiwan. */
const exceptions = {
  "signWall.totalSigns": "累計 {{count}} 簽",
  "signWall.emptyHint": "每日簽，積攢屬於你的百簽錄",
  "guardian.preceptSub": "溫和的行為指引 · 向上向善，非趨吉避凶",
  "gamification.badges.timing_24jieqi.desc": "集齊 24 個節氣日占卜",
};

/** A text, or a list or tree of texts, with the key it stands under. */
export function traditionalTexts(value, key) {
  if (typeof value === "string") return exceptions[key] ?? traditional(value);
  if (typeof value !== "object") return value;
  if (Array.isArray(value)) return value.map((item) => traditionalTexts(item, key));
  const converted = Object.entries(value).map(([name, item]) => [
    name,
    traditionalTexts(item, `${key}.${name}`),
  ]);
  return Object.fromEntries(converted);
}

// Places that Taiwan calls by another name than the converter knows.
const places = {
  台北: "台北",
  台中: "台中",
  悉尼: "雪梨",
  澳大利亚: "澳洲",
  印度尼西亚: "印尼",
  迪拜: "杜拜",
  阿联酋: "阿聯",
  多哈: "杜哈",
  卡塔尔: "卡達",
  沙特阿拉伯: "沙烏地阿拉伯",
  蒙特利尔: "蒙特婁",
  休斯顿: "休士頓",
  内罗毕: "奈洛比",
  里约热内卢: "里約熱內盧",
  巴塞罗那: "巴塞隆納",
};

/** Countries and cities whose name changes, read from the list of birth places. */
export function traditionalPlaces(source) {
  const names = Array.from(source.matchAll(/(?:\["|zh: ")([^"]+)"/g), ([, name]) => name);
  const pairs = names.map((name) => [name, places[name] ?? traditional(name)]);
  return Object.fromEntries(pairs.filter(([name, changed]) => name !== changed));
}

/** Each holds a folder for every language. */
export const textFolders = ["src/locales", "src/content/legal", "src/content/guide"];

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const characters = fileURLToPath(new URL("../src/locales/characters.json", import.meta.url));
  const birthPlaces = fileURLToPath(new URL("../src/components/birthPlace/", import.meta.url));
  const names = traditionalPlaces(readFileSync(`${birthPlaces}countries.ts`, "utf8"));
  writeFileSync(`${birthPlaces}traditionalNames.json`, `${JSON.stringify(names, null, 2)}\n`);
  for (const name of textFolders) {
    const folder = fileURLToPath(new URL(`../${name}/`, import.meta.url));
    mkdirSync(`${folder}zh-Hant`, { recursive: true });
    for (const file of readdirSync(`${folder}zh`)) {
      const texts = JSON.parse(readFileSync(`${folder}zh/${file}`, "utf8"));
      const converted = traditionalTexts(texts, file.replace(".json", ""));
      writeFileSync(`${folder}zh-Hant/${file}`, `${JSON.stringify(converted, null, 2)}\n`);
    }
  }
  writeFileSync(characters, `${JSON.stringify({ pairs: characterTable(inWriting) }, null, 2)}\n`);
}
