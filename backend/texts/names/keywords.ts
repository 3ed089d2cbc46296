/*
 * Turns the keywords for a company into Chinese characters for its name, and tells afterwards
 * which of them were taken up. The table of patterns is built once, on loading. readKeywords
 * splits the text, drops repeats and tries each word as it stands, then against the table, then
 * against the English meanings of the characters. keywordsTold takes the same keywords again with
 * the finished names, so a keyword counts as used only when a name shows it.
 */
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import { characters } from "./characters";
import { inLatin, lettersOf } from "./letters";

/** What people want their company to stand for, and the character that says it: words, character, sense. */
const rows = `
茶|饮品|\\bteas?\\b|boba | 茗 | 茶的意思/tea
年轻|青春|活力|孩子|儿童|宝宝|young|youth|\\bkids?\\b|child|baby | 芽 | 刚长出来的芽/a sprout
面包|蛋糕|米|粮|谷|农|bread|baker|cake|rice|grain|farm | 禾 | 田里的庄稼/young grain
健康|养生|健身|运动|health|wellness|fitness|sport | 健 | 身体强健/strong
安全|放心|平安|安心|safe|secur|peace | 安 | 平安/peace
诚信|信任|可靠|信用|trust|honest|reliab | 信 | 说话算数/trust
匠心|手工|手作|工艺|专业|craft|handmade|skill | 匠 | 手艺人/a craftsman
传统|老字号|源头|traditional|tradition|heritage|origin | 源 | 源头/the source
教育|学习|知识|培训|learn|educat|knowledge|school | 知 | 明白道理/to know
书|阅读|book|read | 书 | 书/a book
音乐|声音|music|sound | 音 | 乐音/music
设计|创意|创造|design|creati | 创 | 开创/to create
创新|时尚|新鲜|innovati|fashion|fresh|\\bnew\\b | 新 | 新/new
科技|智能|人工智能|智慧|聪明|\\bai\\b|tech|smart|wisdom|clever | 智 | 智慧/wisdom
数据|网络|互联网|连接|data|network|internet|connect | 联 | 连在一起/to link
环保|绿色|自然|有机|植物|green|nature|organic|\\beco | 青 | 草木的颜色/green
阳光|太阳|sun | 阳 | 太阳/the sun
温暖|温馨|warm|cozy | 暖 | 温暖/warm
火锅|辣|热情|spicy|passion | 焰 | 火苗/a flame
快乐|开心|高兴|happy|joy|\\bfun\\b | 悦 | 心里高兴/joy
梦想|理想|dream|ambition | 志 | 志向/aspiration
未来|开始|future|start | 启 | 打开/to open
大气|宏大|grand|\\bbig\\b | 宏 | 宏大/grand
国际|全球|世界|global|world|international | 域 | 辽阔的疆域/a wide realm
旅行|旅游|出行|travel|trip | 行 | 上路/to set out
财富|赚钱|发财|有钱|wealth|money|rich | 裕 | 富足/plenty
吉祥|好运|幸运|luck | 瑞 | 好兆头/a good omen
和谐|合作|共赢|团结|harmon|together|team | 和 | 和气/harmony
简单|简约|极简|simple|minimal | 简 | 简洁/simple
自由|自在|freedom|free | 逸 | 洒脱/free
用心|爱心|爱|love|heart | 心 | 心/the heart
朋友|社交|friend | 友 | 朋友/a friend
海鲜|鱼|fish|seafood | 潮 | 潮水/the tide
东方|中国|中式|eastern|chinese | 东 | 东方/the east
勇敢|坚强|坚持|brave|strong | 毅 | 坚持得住/resolute
纯净|干净|清洁|clean|pure|clear | 清 | 清澈/clear
幸福|blessing|happiness | 福 | 福气/happiness
艺术|art\\b|artist | 艺 | 才艺/art
美容|美丽|漂亮|beaut | 美 | 美好/beauty
`;

/**
 * Without the trim, the blank first and last rows would become empty patterns, which match any
 * word, and the first of them would swallow every keyword.
 */
const concepts = rows
  .trim()
  .split("\n")
  .map((row) => {
    // A | with spaces parts the columns, while a bare | stays inside the pattern as an
    // alternative.
    const [words = "", letter = "", sense = ""] = row.split(" | ");
    const [zh = "", en = ""] = sense.split("/");
    return { words: new RegExp(words, "i"), letter, sense: [zh, en] as Pair };
  });

/** One keyword and the characters that take it up, if there are any. */
export type Keyword = { word: string; letters: string; sense?: Pair };

const isHan = (word: string) => /^\p{Script=Han}+$/u.test(word);
const singular = (word: string) => word.toLowerCase().replace(/s$/, "");

function readKeyword(word: string): Keyword {
  // 山海 can stand in a name as it is.
  if (isHan(word) && word.length < 3 && [...word].every((letter) => characters.has(letter)))
    return { word, letters: word };
  // The first row that matches wins, and a part of the word is enough: 智能健身 holds both 智能 and 健身,
  // but the row of 健身 stands higher, so it gives 健.
  const concept = concepts.find(({ words }) => words.test(word));
  if (concept) return { word, letters: concept.letter, sense: concept.sense };
  // Meanings are compared as whole phrases, with the article or “to”, capitals and a last s taken
  // off: “a cloud” would answer to “Clouds”, but not to “cloudy.”
  const meant = [...characters].find(([, { meaning }]) =>
    meaning[1].split("; ").some((own) => singular(own.replace(/^(an?|to) /, "")) === singular(word)),
  );
  return meant ? { word, letters: meant[0], sense: meant[1].meaning } : { word, letters: "" };
}

/** At most six, in the order in which they were written. */
export const readKeywords = (keywords: string): Keyword[] =>
  [...new Set(keywords.split(/[\s、，,;；。./|]+/).filter(Boolean))].slice(0, 6).map(readKeyword);

/** What became of each keyword, by the names that came out. */
export function keywordsTold(keywords: readonly Keyword[], names: readonly string[], lang: Lang) {
  // One character is enough: 山海 counts as used if only 山 stands in a name.
  const isUsed = ({ letters }: Keyword) =>
    [...letters].some((letter) => names.some((name) => name.includes(letter)));
  const used = keywords.filter((keyword) => keyword.letters && isUsed(keyword));
  const unused = keywords.filter((keyword) => !used.includes(keyword)).map(({ word }) => word);
  if (lang === "en") {
    const told = used.map(({ word, letters, sense }, i) => {
      // “boba” is told as (茗, tea), but “tea” as (茗), since the meaning would repeat the word.
      const meaning = sense && singular(sense[1]) !== singular(word) ? `, ${sense[1]}` : "";
      const letter = `${inLatin(lettersOf(letters))} (${letters}${meaning})`;
      return i ? `for “${word}” ${letter}` : `For “${word}” I used ${letter}`;
    });
    const nothing =
      unused.length && `I found nothing good for ${unused.map((word) => `“${word}”`).join(" or ")}.`;
    // Either part is 0 when it has nothing to tell, and the filter drops it. The told part ends in
    // “).”, so the replacement is there for the quote that closes the second sentence.
    return [told.length && `${told.join(", ")}.`, nothing].filter(Boolean).join(" ").replace("”.", ".”");
  }
  const told = used.map(({ word, letters, sense }) =>
    sense ? `“${word}”用了“${letters}”，${inLang(sense, lang)}` : `“${word}”直接用了`,
  );
  const words = unused.map((word) => `“${word}”`).join("、");
  return `${told.length ? `${told.join("；")}。` : ""}${unused.length ? `${words}没有合适的字，没用上。` : ""}`;
}
