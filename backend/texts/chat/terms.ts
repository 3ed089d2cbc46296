/*
 * Explains a term when somebody asks what it means, and stays silent when it is merely mentioned.
 * A table holds the names as pieces of patterns, with a meaning in both languages, and one
 * expression per row is built from it on loading. explain swaps the names it finds for §, then
 * judges by the words left around the marks whether a meaning is asked for. What passes goes to a
 * Speaker that has the earlier answers, so as not to repeat a meaning. The order of rows matters,
 * since an earlier row takes its words out before later rows look.
 */
import { joined, type Pair } from "#/backend/texts/choose";
import { capital } from "#/backend/texts/words";
import { asMeant } from "#/backend/understanding/shorthand";
import type { Talk, Told } from "./mascot";
import { Speaker } from "./speaker";

/** Names in Chinese and in English, and what is meant; a longer name comes before one that it contains. */
const terms: readonly (readonly [zhNames: string, enNames: string, ...meaning: Pair])[] = [
  [
    "刑冲合害|刑冲",
    "clash(es)?, harmon(y|ies),? (and )?harms?",
    "地支之间的四种关系：合是亲近，冲是面对面顶着，刑是自己较劲，害是暗里别扭。说的是哪里顺、哪里要多留心，不是吉凶。",
    "Four ways the lower characters of a chart get along. Some are drawn to each other, some face off, some chafe, and some quietly get in the way. It tells you where to take care, not what will happen.",
  ],
  [
    "六合|三合|相合",
    "(six |three )?(combinations?|harmon(y|ies))",
    "两三个地支彼此亲近，叫合。落在哪件事上，哪件事就容易商量。",
    "Two or three of the twelve branches that are drawn to each other. Where that happens, things are easily agreed on.",
  ],
  [
    "六冲|相冲",
    "(six )?clash(es)?",
    "两个地支正好面对面，像钟面上的十二点和六点。意思是容易有变动，变动不一定是坏事。",
    "Two branches that face each other, like twelve and six on a clock. It stands for change, and change needn't be bad.",
  ],
  [
    "三刑|相刑|自刑",
    "(three )?punishments?",
    "几个地支互相较劲，叫刑。名字吓人，说的多半是跟自己过不去，放松一点就好。",
    "Branches that chafe against each other. The name is harsh, but it mostly means being hard on oneself.",
  ],
  [
    "六害|相害|六破|相破",
    "(six )?harms?|six breaks",
    "两个地支处得有点别扭，叫害，也叫破。都是小磕碰，把话说开就过去了。",
    "Two branches that get in each other's way a little. Small frictions, and mostly gone once they're talked over.",
  ],
  [
    "四柱八字|八字|四柱",
    "ba ?zi|four pillars|eight characters|pillars?",
    "出生的年、月、日、时，每样用两个字来记，一共八个字。排成四列，就叫四柱。",
    "Your birth year, month, day and hour, written with two characters each. That makes eight of them, in four columns: the Four Pillars.",
  ],
  [
    "日主强|日主弱|身强|身弱|身旺",
    "(strong|weak) (day master|chart)",
    "说的是日主得到的帮助多不多：多就叫强，少就叫弱。和身体没有关系，也没有哪样更好。",
    "How much help your Day Master gets from the rest of the chart. It has nothing to do with your health, and neither one is better.",
  ],
  [
    "日主|日元",
    "day masters?",
    "你出生那天的两个字里，上面的那个。它代表你自己，别的字都看跟它处得怎么样。",
    "The upper character of the day you were born. It stands for you, and the rest of the chart is read by how it gets on with it.",
  ],
  [
    "地支藏干|藏干",
    "hidden stems?",
    "每个地支里还收着一到三个天干，像抽屉里的东西。平常看不见，算的时候也要数进去。",
    "Each of the twelve branches holds one to three of the ten stems, like things in a drawer. They count, though you don't see them.",
  ],
  [
    "天干",
    "(heavenly )?stems?",
    "甲乙丙丁戊己庚辛壬癸，一共十个字，木火土金水各两个。每一柱上面的字就是天干。",
    "Ten signs, two for each of the five elements. The upper character of every pillar is one of them.",
  ],
  [
    "地支",
    "(earthly )?branch(es)?",
    "子丑寅卯一直到戌亥，一共十二个字，配着十二生肖。每一柱下面的字就是地支。",
    "Twelve signs, the same ones that the zodiac animals go with. The lower character of every pillar is one of them.",
  ],
  [
    "十神",
    "ten gods?",
    "别的字和日主的十种关系，像家里人的称呼：谁帮你，谁管你，谁要你照顾。它们不是神仙。",
    "Ten ways the other characters relate to your Day Master, a bit like names for relatives: who helps you, who keeps you in line, whom you look after. No actual gods.",
  ],
  [
    "比肩",
    "peers?",
    "说的是朋友和同辈，还有自己站得稳的那股劲。它是十神之一，和日主同一种五行，阴阳也相同。",
    "Friends and equals. It's one of the Ten Gods: your Day Master's own element, with the same yin or yang.",
  ],
  [
    "劫财",
    "rob wealth",
    "说的是跟你分同一份东西的人，有竞争，也有义气。名字难听，不是说钱会被抢。它是十神之一，和日主同一种五行，阴阳相反。",
    "Rivals you share things with. Nobody's going to rob you. It's one of the Ten Gods: your Day Master's own element, with the opposite yin or yang.",
  ],
  [
    "食神",
    "eating gods?",
    "说的是口福和从容。它是十神之一，由日主生出来，阴阳相同。",
    "Ease, and enjoying things. It's one of the Ten Gods: what your Day Master brings forth, with the same yin or yang.",
  ],
  [
    "伤官",
    "hurting officers?",
    "说的是才气，和不太服管的脾气，它不会伤到谁。它是十神之一，由日主生出来，阴阳相反。",
    "Talent that talks back. Nobody gets hurt. It's one of the Ten Gods: what your Day Master brings forth, with the opposite yin or yang.",
  ],
  [
    "偏财",
    "indirect wealth",
    "说的是来得快、去得也快的钱。它是十神之一，归日主管，阴阳相同。",
    "Money that comes and goes quickly. It's one of the Ten Gods: what your Day Master keeps in check, with the same yin or yang.",
  ],
  [
    "正财",
    "direct wealth",
    "说的是稳定的收入，一分一分挣来的。它是十神之一，归日主管，阴阳相反。",
    "A steady income. It's one of the Ten Gods: what your Day Master keeps in check, with the opposite yin or yang.",
  ],
  [
    "偏官|七杀",
    "seven killings",
    "说的是压力，和顶着压力拿主意的胆量。名字凶，人不凶。偏官又叫七杀，是十神之一，它管着日主，阴阳相同。",
    "Pressure, and the nerve to decide under it. The name is much worse than the thing. It's one of the Ten Gods: what keeps your Day Master in check, with the same yin or yang.",
  ],
  [
    "正官",
    "direct officers?",
    "说的是规矩和职位，也说肯担责任。它是十神之一，管着日主，阴阳相反。",
    "Rules, and being given responsibility. It's one of the Ten Gods: what keeps your Day Master in check, with the opposite yin or yang.",
  ],
  [
    "偏印|枭神",
    "indirect resources?",
    "说的是冷门的学问，和自己琢磨的本事。它是十神之一，养着日主，阴阳相同。",
    "Unusual learning. It's one of the Ten Gods: what nourishes your Day Master, with the same yin or yang.",
  ],
  [
    "正印",
    "direct resources?",
    "说的是照顾你的人，也说读书。它是十神之一，养着日主，阴阳相反。",
    "Being cared for, and study. It's one of the Ten Gods: what nourishes your Day Master, with the opposite yin or yang.",
  ],
  [
    "喜用神|用神|喜用",
    "useful (god|element)s?",
    "你的命盘最需要的那一种五行，好比冷天里的一盆火。",
    "The element your chart needs most, like a fire on a cold day.",
  ],
  [
    "喜神",
    "favorable (god|element)s?",
    "帮着用神的那一种五行。用神是火，能生火的木就是喜神。",
    "The element that helps the useful one along. If a chart needs Fire, that would be Wood, which feeds it.",
  ],
  [
    "忌神",
    "unfavorable (god|element)s?",
    "妨碍用神的那一种五行。不用躲它，碰上它多的日子，慢一点就好。",
    "The element that gets in the way of the useful one. You needn't avoid it. Just go a little slower when there's a lot of it.",
  ],
  [
    "格局(?!太?[小大]|打开)",
    "(\\w+ )?patterns?",
    "命盘的类型，多半由出生的月份来定，用一种十神取名。说的是做事的路数，没有高低。",
    "The type of a chart, mostly set by the month of birth and named after one of the Ten Gods. It's a way of going about things, and none ranks above another.",
  ],
  [
    "大运(?!会)",
    "major luck|luck (periods?|steps?|pillars?)|life phases?",
    "十年一段的大背景，像换季节。每一段有自己的两个字，拿来和你的命盘对着看。",
    "Stretches of ten years, a little like seasons. Each has two characters of its own, which are read beside your chart.",
  ],
  [
    "流年",
    "annual (fortune|luck)",
    "就是某一年。每年有自己的两个字，看它们和你的命盘处得怎么样。",
    "Simply a given year. Each has two characters of its own, and they're read by how they go with your chart.",
  ],
  [
    "流月|流日",
    "monthly (fortune|luck)",
    "就是某个月、某一天。各有自己的两个字，看它们和你的命盘处得怎么样。",
    "Simply a given month. Each has two characters of its own, and they're read by how they go with your chart.",
  ],
  [
    "太岁|本命年",
    "tai sui",
    "太岁指当年的那个生肖。它正好是你的属相，就是你的本命年，老话叫犯太岁。平常过就好，不用花钱去化解。",
    "The zodiac animal of the current year. When it's your own, old custom calls for some care. There's no need to pay anybody to ward it off.",
  ],
  [
    "神煞",
    "(auxiliary|spirit) stars?",
    "从出生的八个字里查出来的老名目。叫星，天上并没有，当一句提醒就好。",
    "Old names that are looked up from the characters of a chart. They're called stars, but you won't find them in the sky. Take each as a small reminder.",
  ],
  [
    "桃花运?|咸池",
    "peach blossoms?",
    "神煞之一，说的是人缘和心动。有它，招人喜欢；没有，也照样有人喜欢。",
    "One of the old stars. It speaks of charm and romance. People without it are loved just as much.",
  ],
  [
    "驿马",
    "post horses?",
    "神煞之一，说的是走动、出门和搬家。",
    "One of the old stars. It speaks of travel, and of changing places.",
  ],
  [
    "华盖",
    "canopy( star)?",
    "神煞之一，说的是才艺，和喜欢一个人待着。",
    "One of the old stars. It speaks of talent, and of liking to be alone.",
  ],
  [
    "将星",
    "general star",
    "神煞之一，说的是带头做事，让人愿意跟着。",
    "One of the old stars. It speaks of taking the lead, and of people who gladly follow.",
  ],
  [
    "天乙贵人|贵人",
    "heavenly yi( noble)?",
    "神煞之一，说的是紧要的时候，有人肯伸手帮你。",
    "One of the old stars. It speaks of somebody lending you a hand when it matters.",
  ],
  [
    "文昌",
    "wen ?chang( star)?",
    "神煞之一，说的是读书、写字和考试。",
    "One of the old stars. It speaks of study, writing and exams.",
  ],
  [
    "禄神",
    "prosperity star",
    "神煞之一，说的是靠自己的本事吃饭。",
    "One of the old stars. It speaks of living by what you do well.",
  ],
  [
    "红鸾|天喜",
    "red phoenix|heavenly joy",
    "神煞里的一对，说的是喜事：相识、成家、添人口。",
    "Two old stars that go together. They speak of glad occasions, such as meeting someone, a wedding or a birth.",
  ],
  [
    "羊刃|阳刃",
    "yang blade",
    "说的是刚烈和果断。有劲是好事，记得给别人留点余地。",
    "It speaks of a fierce and decisive streak. That's a strength, as long as others get some room.",
  ],
  [
    "纳音(五行)?",
    "melodic elements?",
    "六十对干支，每两对合用一个名字，像海中金、炉中火。当一句诗来读就好。",
    "The sixty pairs of signs share thirty names between them, such as Fire in the Furnace. Read yours like a line of a poem.",
  ],
  [
    "五行",
    "five elements|elements",
    "木、火、土、金、水，五种气质。前一个养着后一个，又管着再后面的那个。",
    "Wood, Fire, Earth, Metal and Water. Each feeds the next one and keeps the one after that in check.",
  ],
  [
    "十二长生|十二宫|长生|沐浴|冠带|临官|帝旺|墓库|入墓",
    "twelve stages?|life stages?",
    "老历法把一股劲比作人的一生，从出生、长大、最旺，到歇下来，再重新开始，一共十二站。里头的「病」「死」「墓」，都只是说在歇着。",
    "A way of telling how strong something is, as if it were a life: birth, growing up, its height, rest, and a new beginning. There are twelve steps, and the gloomy names only mean rest.",
  ],
  [
    "旬空|空亡",
    "void|empty branch(es)?",
    "十个天干配十二个地支，每一轮总有两个轮不上，就叫空。落在那里的事劲小一点，不是没有。",
    "Ten stems are paired with twelve branches, so two are left over in each round. What falls there has a little less force. It isn't gone.",
  ],
  [
    "命宫",
    "life palace",
    "由出生的月份和时辰推出来的一个地支，给命盘作补充。",
    "One of the twelve branches, worked out from the month and hour of your birth. It adds to what the chart says.",
  ],
  [
    "胎元",
    "prenatal palace",
    "推算出来的受胎那个月的干支，给命盘作补充。",
    "The two characters of the month you were conceived in, as near as it can be reckoned.",
  ],
  [
    "夫妻宫",
    "spouse palace",
    "你出生那天的两个字里，下面的那个。看的是你和伴侣怎么相处。",
    "The lower character of the day you were born. It's read for how you get along with a partner.",
  ],
  [
    "月令",
    "month command",
    "你出生那个月的地支。它定季节，所以最能看出哪种五行正当时。",
    "The lower character of the month you were born in. It sets the season, so it shows which element is at its best.",
  ],
  [
    "通根",
    "rooted(ness)?",
    "上面的字在下面的字里找得到同类，像树扎了根，站得稳。",
    "An upper character that finds its own element among the lower ones, like a tree with roots.",
  ],
  [
    "真太阳时",
    "true solar time",
    "按出生地的太阳算的时间，和钟表会差一些。时辰要用它来定。",
    "Time by the sun over your birthplace. Clocks differ from it a little, and your birth hour goes by the sun.",
  ],
  [
    "节气",
    "solar terms?",
    "太阳走一圈，分成二十四段。命盘按它换月，所以月份不从一号开始。",
    "Twenty-four parts of the sun's yearly path. A chart changes months by them, so its months don't begin on the first.",
  ],
  [
    "六爻",
    "six lines",
    "三枚铜钱掷六次，每次得一条线，叠起来就是一卦，拿来想一件事。",
    "Three coins, thrown six times. Each throw gives a line, and the six lines make a hexagram to think a question over with.",
  ],
  [
    "动爻",
    "(moving|changing) lines?",
    "三枚铜钱同一面朝上，掷出的那条线会变，就叫动爻。它指着事情正在变的地方。",
    "When all three coins show the same side, that line turns into its opposite. It points to where things are changing.",
  ],
  [
    "上升星座",
    "ascendant|rising signs?",
    "你出生那一刻，东边地平线上升起的星座。说的是你给人的第一印象。",
    "The sign that was rising in the east at the moment you were born. It speaks of the first impression you make.",
  ],
  [
    "月亮星座",
    "moon signs?",
    "你出生时，月亮所在的星座。说的是你的心情，和什么让你安心。",
    "The sign the moon was in when you were born. It speaks of your moods, and of what makes you feel safe.",
  ],
  [
    "太阳星座",
    "sun signs?",
    "你出生时，太阳所在的星座，就是平常说的「你是什么座」。",
    "The sign the sun was in when you were born. It's the one people mean when they ask for your sign.",
  ],
  [
    "契宿",
    "same stars",
    "和你同一天过生日的人。有的在历史书里，有的今天也在用这个应用。",
    "People who share your birthday. Some are in history books, and some use this app today.",
  ],
  [
    "玄鉴",
    "the mirror",
    "这里对命书的叫法。鉴就是镜子，拿来照照自己。",
    "What this app calls its books about you, since they're for looking at yourself.",
  ],
];

/**
 * The brackets around the English names make the word boundaries and the (?! of) hold for every
 * alternative: “peers” counts, but “peers of mine” doesn't. The Chinese names stand outside,
 * because \b takes only Latin letters, digits and the underscore for word characters and would
 * find no boundary between two Chinese ones. Both sets are tried, whatever the language of the
 * talk. With the g flag, replace reaches every occurrence. match and replace start from the
 * beginning each time, so these shared expressions carry nothing over between calls, as they would
 * with test or exec.
 */
const known = terms.map(([zhNames, enNames, ...meaning]) => ({
  names: new RegExp(`${zhNames}|\\b(${enNames})\\b(?! of)`, "g"),
  meaning,
}));

/** Where § stands for the terms: what they mean, and not what they are in somebody's own chart. */
const asksMeaning = new RegExp(
  [
    /^[\s"'“”「」《》]*(§[\s"'“”「」?？!！。.,，、和与跟呢吗啊]*)+$/,
    /§.{0,10}((什么|哪个)意思|怎么(理解|讲|解释)|(代表|指|说明|表示)(的是)?什么|说的是什么|有什么(用|区别|不同|不一样)|的(意思|区别))/,
    /(什么是|什么叫|解释|说说|讲讲|科普|不懂|不明白|没听(说)?过|不知道)[^我]{0,6}§/,
    /(?<!我的?)§[」”"]?(到底|究竟)?(是|指)(个)?(什么|干什么)/,
    /\bwhat('s| is| are) (an? |the |this |these )?["“]?§/,
    /\bwhat (does|do) .{0,30}§.{0,30}\bmean\b(?! by)|§["”]? means?\b(?! by)/,
    /\b(meaning|definition) of .{0,10}§|\b(explain|define) (to me )?(what )?(an? |the |this |these )?["“]?§|\bmean(s|t)? by .{0,10}§/,
    /\b(don't|do not) (really )?(understand|get|know) (what )?(an? |the |this |these )?["“]?§|\bnever heard of .{0,10}§/,
    /\bdifference between .{0,10}§|\btell me about (the )?§/,
  ]
    .map(({ source }) => source)
    .join("|"),
);

/** What the terms mean that somebody asks about, two at most, unless they have been told already. */
export function explain({ lang, seed, turns, text }: Talk): Told | undefined {
  // The patterns are case-sensitive, in small letters and simplified characters, so they run on
  // what asMeant returns and not on the raw text; the test with 傷官 counts on the row of 伤官. This
  // string stays unchanged while rest is rewritten, because the sort looks up positions in it: for
  // “正财和偏财有什么区别” the table yields 偏财 first, but 正财 stands at 0 and 偏财 at 3, so 正财 is explained
  // first.
  const asked = asMeant(text);
  let rest = asked;
  const found = known
    .flatMap(({ names, meaning }) => {
      // match gives null when nothing fits, hence the empty list. Only the first match is kept, so
      // a row yields one entry at most, however many of its names occur: “偏官和七杀” gives 偏官 alone,
      // and a single meaning. No name can contain a §, so each one is also found in asked. The cut
      // to two comes after sorting by position, so of three terms the two that stand first in the
      // text are explained, wherever their rows are.
      const [name] = rest.match(names) ?? [];
      // Replacing right away keeps a shorter name from matching inside one already found.
      // “地支藏干是什么意思” becomes “§是什么意思” at the row of 藏干, so the later row of 地支 finds nothing. Names
      // beyond the two that get explained are replaced as well, so the question is judged with all
      // of them marked.
      rest = rest.replace(names, "§");
      return name ? [{ name, meaning }] : [];
    })
    .sort((one, other) => asked.indexOf(one.name) - asked.indexOf(other.name))
    .slice(0, 2);
  // The words around the marks decide. “偏官是什么意思” reads “§是什么意思” and passes; “我的日主是什么” reads
  // “我的§是什么” and fails, because the lookbehind refuses 我的 before the mark. A bare “「日主」” counts as
  // a question too. The first check is needed because a § typed by the user could fit the pattern
  // with no term found. “他说我格局小是什么意思” already ends there, as 格局 doesn't match before 小. The
  // pattern has no g flag, so test starts afresh on each call.
  if (!found.length || !asksMeaning.test(rest)) return undefined;
  const answered = turns.map((turn) => turn.answered);
  // One speaker serves both terms and gets all earlier answers, which is how a used meaning is
  // recognized. An answer that held two explanations counts for both: when “正财和偏财有什么区别” is asked
  // again after its reply, the test expects nothing.
  const speaker = new Speaker(lang, seed, answered);
  const told = found.flatMap(({ name, meaning }) => {
    // The list holds a single candidate, the pair of both languages, so there is no other wording
    // to fall back on once this one has been used.
    const said = speaker.say([meaning]);
    // An empty result becomes an empty list, which flatMap drops, while a string stays one
    // element. The count is that of the terms found, not of those left to tell: if 正财 and 偏财 are
    // asked about and 正财 has been explained before, 偏财 still gets its name in front, so its
    // meaning isn't taken for the other's.
    if (!said || found.length === 1) return said || [];
    // The name is the wording found in the text, not the first one of its row: whoever asks about
    // 七杀 and 正官 reads “七杀：” and not “偏官：”. English names were matched in small letters, so they go
    // through capital to open the line.
    return lang === "en" ? `${capital(name)}: ${said}` : `${name}：${said}`;
  });
  // When everything asked about has been told before, the result is undefined, the same as for a
  // text that asks for no explanation.
  return told.length ? { content: joined(told, lang) } : undefined;
}
