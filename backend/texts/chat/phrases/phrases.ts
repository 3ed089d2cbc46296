import type { Lines } from "#/backend/texts/chat/lines";
import { inBoth } from "#/backend/texts/choose";
import { capital } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { tables as en } from "./en";
import { tables as zh } from "./zh";

const split = (text: string, by: string | RegExp) =>
  text
    .split(by)
    .map((each) => each.trim())
    .filter(Boolean);

const asPair = (line: string) => inBoth(() => line);

const people = {
  zh: "(?<who>他们|她们|人家|[他她](?:妈妈?|爸爸?|儿子|女儿|闺女|老婆|老公|媳妇|婆婆|[哥姐弟妹]|对象|朋友|俩)|(?<![其吉])他|她|它|(?:我们?家?|咱)?(?:爸妈|爹|(?<![新姑大婆板])娘(?!家|娘)|老?妈妈?|老?爸爸?|爷爷|奶奶|外公|外婆|姥姥|姥爷|老公|老婆|媳妇|老伴|老头子?|儿媳妇?|女婿|儿子|女儿|闺女|孙子|孙女|外孙女?|婆婆|公公|岳父|岳母|丈母娘|哥哥|姐姐|弟弟|妹妹|(?<=我|[表堂])[哥姐弟妹]|(?:前?[男女]朋?友|前任)|[老小][李王张刘陈杨赵周吴徐孙朱胡郭何林罗郑梁谢宋唐许邓冯韩曹彭蔡潘董袁余蒋杜魏程吕丁沈姚卢钟姜崔谭廖范汪陆戴贾邱侯邹孟秦薛尹雷贺顾邵]|对象|室友|同桌|同事|闺蜜|发小|朋友|老师(?!傅)|评委|面试官|考官|裁判|司机|店员|服务员|班主任|医生|大夫|护士|教练|老板娘?|领导|经理|主管|客户|客人|房东|邻居|班长|师傅|大爷|大妈|大姐|大哥|阿姨|叔叔|小伙子|小?姑娘|小?[男女]孩|[男女]生|小朋友|老太太|孩子|小孩|宝宝|同学|[大二三四小](?:姑(?!娘)|舅|姨|婶|叔|伯)|(?<=我)(?:姑姑?(?!娘)|舅[舅妈]?|姨妈?|婶婶?|叔|伯[伯父]?)|嫂子|姐夫|妹夫|侄子|侄女|外甥女?|亲家母?|徒弟|师父|师[兄姐弟妹]|学[长姐弟妹生]|[校组队站店厂村]长|主任|保安|民警|警察|导游|中介|客服|前台|快递员|外卖员|空姐|顾客|游客|销售|包工头|护工|保姆|舍友|网友|队友|乘客|病人|家长(?!群|会)|宿管|小哥|大叔|大婶|嘉宾))",
  en: "\\b(?<who>he|she|they|everybody|everyone|somebody|someone|people|(?:the|our|this|some) (?:[a-z]+ )?(?:lady|ladies|guys?|man|men|woman|women|girls?|boys?|kids?|children|grandkids|baby|twins|couple|fella|fellow|neighbors?|neighborhood|teacher|professor|ta|principal|coach|counselor|librarian|students?|class|team|crew|staff|choir|band|crowd|boss|manager|supervisor|owner|landlord|super|recruiter|interviewer|clerk|cashier|waiter|waitress|bartender|barista|chef|cook|customers?|bride|groom|pastor|priest|judge|cop|officer|driver|mailman|pilot|plumber|mechanic|electrician|contractor|tech|dentist|barber|goose|goat|horse|dog|cat|puppy|kitten|bird|family|grandmas|ref|director|buyers?|seller|dude|host|hostess|florist|babysitter|sitter|nanny|editor|lawyer)\\b|(?:ms|mrs?|miss|dr|coach|aunt|uncle|auntie) [a-z]+|mom|dad|mommy|daddy|grandma|grandpa|my (?:(?:little|big|older|younger|best|ex|step|grand) ?)?(?:mom|dad|mother|father|parents|husband|wife|boyfriend|girlfriend|son|daughter|kids?|brother|sister|friend|boss|manager|coworker|roommate|teacher|neighbor|grandma|grandpa|aunt|uncle|cousin|ex))\\b",
};
/** Whoever tells it, who is often left out: "i just sent it", "ok sent it". */
const teller =
  "(?:\\b(?:i|we|i've|we've)(?: (?:just|also|already|even|finally|both|all))* |^(?:(?:ok|okay|so|and|but|then|well|yeah|yes|no|oh|omg|lol|just|also|now|finally|already|today|yesterday)[ ,.]+)*)";
/** Nobody else may come between somebody and what they did. */
const between = { zh: "[^我说，。！？,.!? ]{0,8}?", en: "(?: (?!i\\b|my\\b)[a-z']+){0,3}? ?" };

/** 三十, 15. */
const number = "(?:\\d+|[一二两三四五六七八九十百千万几半]+)";

const oneOf = /\[[^\]]*\]/g;
const innermost = /\((\?<?[!=]|\?:|\?<who>)?([^()]*)\)([?*])?/g;

/** How much a pattern asks for: of words that may stand for each other the first counts, and what may be missing not at
 * all. */
function sizeOf(pattern: string): number {
  const plain = pattern.replace(innermost, (_, kind: string | undefined, words: string, isOptional) =>
    isOptional || /[!=]$/.test(kind ?? "") ? "" : (words.split("|")[0] ?? ""),
  );
  return plain === pattern
    ? pattern.replace(oneOf, "x").replace(/\\b|[^\p{L}@]/gu, "").length
    : sizeOf(plain);
}

/** Each line of a table has patterns, in which @ stands for somebody, … for a few words, # for whoever tells it and, in
 * Chinese, % for a number, and remarks; after two bars those for hard times, or none where it isn't said then. */
function read(table: string, lang: Lang) {
  return split(table, "\n")
    .flatMap((line) => {
      const [light = "", hard] = line.split("||");
      const [words = "", ...remarks] = split(light, " | ");
      const lines: Lines = {
        says: remarks.map(asPair),
        heavy: hard === undefined ? undefined : split(hard, "|").map(asPair),
      };
      return split(words, ", ").map((each) => ({
        words: new RegExp(
          (lang === "en" ? `\\b${each}\\b` : each)
            .replace("\\b@", "@")
            .replace("\\b#", "#")
            .replaceAll("#", teller)
            .replaceAll("…", between[lang])
            .replaceAll("%", number)
            .replace("@", people[lang])
            .replaceAll("@", people[lang].replace("?<who>", "?:")),
        ),
        size: sizeOf(each),
        lines,
      }));
    })
    .sort((one, other) => other.size - one.size);
}

export type PhraseKind = "happenings" | "signs" | "questions";
type Table = Partial<Record<PhraseKind, string>>;
const tables: Readonly<Record<Lang, readonly Table[]>> = { zh, en };
const known = new Map<string, ReturnType<typeof read>>();

/** 我妈 is 你妈妈 for whoever answers. */
const kin =
  /^(爸妈|爹|娘|老?[妈爸]{1,2}|爷爷|奶奶|外[公婆]|姥[姥爷]|老[公婆伴头]子?|媳妇|儿媳妇?|女婿|儿子|女儿|闺女|孙[子女]|外孙女?|婆婆|公公|岳[父母]|丈母娘|[表堂]?[哥姐弟妹]{1,2}|前?[男女]朋?友|前任|对象|室友|同桌|同事|闺蜜|发小|朋友|姑姑?|舅[舅妈]?|姨妈?|婶婶?|叔|伯[伯父]?|嫂子|姐夫|妹夫|侄[子女]|外甥女?|亲家母?|徒弟|舍友)$/;
const title = /^(ms|mrs?|miss|dr|coach|aunt|uncle|auntie) /;
/** He is him for whoever answers. */
const objects: Readonly<Record<string, string>> = { he: "him", she: "her", they: "them" };
const addressed = (who: string, lang: Lang) => {
  if (lang === "en")
    return title.test(who)
      ? who.split(" ").map(capital).join(" ")
      : who.replace(/^((my|our) |(?=(mom|dad|grandma|grandpa)$))/, "your ");
  const own = who.replace(/^(我们?家?|咱)/, "");
  const full = own
    .replace(/^([妈爸弟妹])$/, "$1$1")
    .replace("爹", "爸爸")
    .replace(/^娘$/, "妈妈")
    .replace(/^老头子?$/, "家老头");
  return own !== who || kin.test(own) ? `你${full}` : full;
};

/** Whoever listens answers the end of what was said: it counts as much as so many letters more. */
const freshest = 4;
const lastSentence = /[^.!?;…。！？；\n]+[.!?;…。！？；\s]*$/;

/** What is said about what somebody did, the most particular first. */
export function phrasesIn(text: string, lang: Lang, kind: PhraseKind): readonly Lines[] {
  const key = `${lang} ${kind}`;
  const rows = known.get(key) ?? read(tables[lang].map((table) => table[kind] ?? "").join("\n"), lang);
  known.set(key, rows);
  const lastFrom = text.search(lastSentence);
  return rows
    .flatMap(({ words, size, lines }) => {
      const found = words.exec(text);
      if (!found) return [];
      const name = found.groups?.who && addressed(found.groups.who, lang);
      const values = name && { values: { who: name, whom: objects[name] ?? name } };
      return [{ size: size + (found.index >= lastFrom ? freshest : 0), lines: { ...lines, ...values } }];
    })
    .sort((one, other) => other.size - one.size)
    .map(({ lines }) => lines);
}
