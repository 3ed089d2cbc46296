/*
 * Writes the mascot's answer to a bottle by reading its text once and then trying the cases from
 * the gravest to the lightest. Signs of danger come first, then a death, then a wish, and only
 * what remains is sorted by topic. The first case that fits returns, so the order of the checks
 * decides who gets which tone. Only the last case puts an opening line before the reply; the
 * others stand alone. Texts are kept as pairs of Chinese and English, and the reader's language is
 * applied after a pair has been chosen.
 */
import { isCertain } from "#/backend/texts/care/care";
import type { Reader } from "#/backend/texts/care/places";
import { fill } from "#/backend/texts/care/words";
import { choose, inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import type { DriftTemplate } from "#/contract/drift";

/**
 * These stand before the topic replies and before toTheTroubled alike, so each has to stay neutral
 * enough to lead into bad news.
 */
const openings: readonly Pair[] = [
  ["你的瓶子，师兄在岸边读了两遍。", "I read your bottle twice, down by the water."],
  ["捡到你瓶子的是我。", "I'm the one who found your bottle."],
  [
    "灯塔下漂来一只瓶子，师兄替海接住了。",
    "A bottle came in below the lighthouse, and I caught it for the sea.",
  ],
];

/**
 * Coarser than Matter, with "choice" added, which comes from the form of the text and not from its
 * matter. Since replies is a Record over this type, a new topic won't compile until it has texts
 * of its own.
 */
type Topic =
  | "love"
  | "work"
  | "money"
  | "study"
  | "health"
  | "family"
  | "travel"
  | "friends"
  | "choice"
  | "self"
  | "other";

/** What has no replies of its own goes with its neighbor. */
const topics: Record<Matter, Topic> = {
  love: "love",
  work: "work",
  business: "work",
  money: "money",
  study: "study",
  health: "health",
  care: "health",
  habits: "health",
  family: "family",
  children: "family",
  friends: "friends",
  home: "travel",
  travel: "travel",
  self: "self",
  grief: "other",
  lost: "other",
  animals: "other",
  law: "other",
  craft: "other",
  other: "other",
};

/** Fit for good news and bad. */
const replies: Record<Topic, readonly Pair[]> = {
  love: [
    [
      "感情的事，师兄不抢着写结局。今天跟那个人说一句真话吧，短的就行。",
      "I don't write the endings of love stories. Say one true thing to that person today. A short one will do.",
    ],
    [
      "心里装着人，走路会慢一点，这很正常。先把晚饭吃了，想念也要力气。",
      "With somebody on your mind, you walk a little slower. That's normal. Have dinner first. Missing people takes strength.",
    ],
  ],
  work: [
    [
      "工作的事，师兄替你看着潮水，你先下班。明早第一件，挑桌上最小的那件做。",
      "I'll watch the tide for you, so go home. Tomorrow morning, begin with the smallest thing on your desk.",
    ],
    [
      "活是干不完的，海也舀不干。今天做成的那一件，哪怕很小，记在本子上，它算数。",
      "Nobody empties an inbox, or the sea. Write down the one thing you got done today. It counts.",
    ],
  ],
  money: [
    [
      "钱的事越想越大，写到纸上就小了。今晚列一行进、一行出，列完就合上本子。",
      "Money grows while you think about it and shrinks on paper. One line in, one line out, then close the notebook.",
    ],
    [
      "潮水有进有出，钱包也一样。这周先把最近的一笔算清楚，大的决定不赶。",
      "Tides come in and go out, and so do wallets. Settle the nearest sum this week. The big decision can wait.",
    ],
  ],
  study: [
    [
      "先把书翻到你会的那一页，从那儿往下读。海龟就是这么游过去的。",
      "Open the book at a page you know, and read on from there. That's how turtles cross the sea.",
    ],
    [
      "这个师兄懂，星图我背了好多年，现在还会认错两颗。今天啃一小块，啃完就去睡。",
      "I know how it is. I studied star maps for years and still mix up two of them. One small bite today, then off to bed.",
    ],
  ],
  health: [
    [
      "身体的事别等星星，哪里不对劲就去问医生。今晚师兄把浪声调小，你早点睡。",
      "Don't wait for the stars with this one. If something feels wrong, ask a doctor. I'll turn the waves down so you can sleep.",
    ],
    [
      "人是船，别的都是货。今天少装一点，早点靠岸；要看医生的话，就别拖。",
      "You're the ship, and the rest is cargo. Load less today and come in early. If you need a doctor, go soon.",
    ],
  ],
  family: [
    [
      "家里的事，常常就差一个先开口的人。打个电话，问一句吃了没，就算开过口了。",
      "In a family, somebody has to speak first. Call and ask what they had for dinner. That counts.",
    ],
    [
      "家人这条船不好划，因为人人手里都有桨。今天你歇一桨，看看它往哪儿漂。",
      "A family is a hard boat to row, since everybody holds an oar. Rest yours today and see where it drifts.",
    ],
  ],
  travel: [
    [
      "那边师兄替你看过了，也有月亮。箱子留一角空着，好带点什么回来。",
      "I looked ahead for you. They have a moon there too. Leave a corner of your suitcase empty for the way back.",
    ],
    [
      "先在地图上走一遍，再到楼下走一圈。两样都舒服，就可以定日子了。",
      "Walk it once on the map, then once around the block. If both feel good, you can set a date.",
    ],
  ],
  friends: [
    [
      "朋友的事，师兄只有一条经验：先发消息的那个人不吃亏。",
      "I've learned one thing about friends: whoever writes first loses nothing.",
    ],
    [
      "人和人隔着海，一只瓶子就过去了。今天给好久没联系的人发张照片吧，不用配字。",
      "There's a sea between people, and a bottle gets across. Send a photo to somebody you haven't written to in ages. No words needed.",
    ],
  ],
  choice: [
    [
      "两条路师兄都走过，都有蚊子。抛个硬币吧，别看结果，看你盼着哪一面。",
      "I've walked both roads. Both have mosquitoes. Toss a coin, and notice which side you're hoping for.",
    ],
    [
      "选不出来的时候，先选今晚吃什么，手感会回来的。大的那个，明早再选。",
      "When you can't choose, start with dinner. You'll get the knack back. Leave the big one for the morning.",
    ],
  ],
  self: [
    [
      "你写给大海，大海没空，派师兄来了。这句话我收好了，今晚你可以少背一点。",
      "You wrote to the sea. The sea was busy and sent me. I'll keep this safe, so you can carry a little less tonight.",
    ],
    [
      "话说出来就轻了三两，师兄拿秤称过。剩下的，出去走十分钟，回来再称。",
      "Things weigh less once they're said. I've checked on the scales. Take the rest for a ten-minute walk and weigh it again.",
    ],
  ],
  other: [
    [
      "这件事师兄头一回听说，翻了半本星图也没找到。那第一页就由你来写。",
      "That's new to me. I went through half the star map and didn't find it. So the first page is yours to write.",
    ],
    [
      "海上什么瓶子都有，你这只我看得最久。先摆在灯塔的窗台上，谁路过都能看见光。",
      "All kinds of bottles come by, and I looked at yours the longest. It's on the lighthouse sill now, where it catches the light.",
    ],
  ],
};

/**
 * The second pattern wants someone who can be lost, then at most six characters without
 * punctuation, then 死了 or 走了. "我的猫昨天死了" matches, but "爸爸笑死了" doesn't, because the lookbehind rules
 * out 笑 and other words that make 死了 mere emphasis. 走了 counts only at the end of a clause: "妈妈走了。"
 * matches, "朋友走了很远" doesn't. Leave out the g flag here and in hardship, or test would remember its
 * position from one bottle to the next.
 */
const loss = [
  /去世|过世|离世|病逝|走了以后|不在了|葬礼|忌日|扫墓|流产|没保住/,
  /(爷爷|奶奶|外公|外婆|姥爷|姥姥|爸|妈|父亲|母亲|老伴|朋友|同学|猫|狗|兔子?|鸟|鱼|仓鼠|鹦鹉|乌龟)[^,.!?，。！？]{0,6}((?<![笑累烦忙急气吓饿困热冷])死了|走了(?=$|[,.!?，。！？]))/,
  /\b(died|passed away|funeral|miscarriage|lost (the|our|my) baby|late (mother|father|husband|wife|friend)|grie(f|ve|ving))\b/,
];
/**
 * The signs of loss cover pets as well as relatives and friends, so these texts name no kind of
 * bond.
 */
const toMourners: readonly Pair[] = [
  [
    "这句话师兄没有念出声，只在岸上多点了一盏灯。想念的时候就想念，不用急着好起来。",
    "I didn't read this one aloud. I lit one more lamp on the shore. Miss them whenever you do. There's no hurry to feel better.",
  ],
  [
    "走远的，海都替你记着。今天不用做什么，师兄陪你坐一会儿，坐多久都行。",
    "The sea remembers those who have gone far. There's nothing you have to do today. I'll sit with you for as long as you like.",
  ],
];

const hardship = [
  /裁员|被裁|失业|丢了工作|分手|离婚|失恋|出轨|住院|肿瘤|癌|确诊|没考上|落榜|挂科|破产|被骗|欠了/,
  /\b(laid off|lost my job|got fired|broke up|breakup|divorced?|dumped me|cheated on me|in (the )?hospital|tumou?r|(has|have|had|breast|lung) cancer|diagnosed|failed|bankrupt|in debt|scammed)\b/,
];
/** A joke or a piece of advice would hurt. */
const toTheTroubled: readonly Pair[] = [
  [
    "师兄不劝你想开。先喝口热的，别的明天再说，灯塔今晚给你留着光。",
    "I won't tell you to look on the bright side. Have something warm. The rest can wait, and I'm leaving the lighthouse on tonight.",
  ],
  [
    "这种时候，师兄没有道理可讲，只在礁石上给你留了个位置。这几天谁说要帮忙，就让他帮一样。",
    "I have no wise words for this, only a place beside me on the rocks. If somebody offers to help this week, let them do one thing.",
  ],
];

/**
 * Sent without an opening, so each text has to make sense as the whole reply.
 */
const toWellWishers: readonly Pair[] = [
  [
    "这份祝福师兄先偷偷沾了一点，剩下的原样放回海里。你自己也留一口。",
    "I took a tiny sip of this wish and put the rest back as it was. Keep some for yourself.",
  ],
  [
    "潮水说，今天就数你这只瓶子最暖手。谢谢你想着一个不认识的人。",
    "The tide says yours was the warmest bottle today. Thank you for thinking of somebody you don't know.",
  ],
  [
    "还没捞到它的那位，师兄先替他说声谢谢。好话会绕一圈回来，记得留着窗。",
    "Thank you, on behalf of whoever finds it. Kind words come back around, so leave a window open.",
  ],
];

type Bottle = { id: number; template: DriftTemplate; content: string };

/** To whom something may be wrong; a stranger's wit would hurt. */
const toTheWorn: Pair = [
  "你的瓶子，师兄读了两遍，有点放心不下。要是你有时候会想到死，现在就打 {line}，或者叫一个信得过的人过来。要是没到那一步，也别一个人熬，先跟一个人说。",
  "I read your bottle twice, and it worries me a little. If you sometimes think about dying, call {line} now, or ask somebody you trust to come over. If it's not that, don't sit it out alone either. Tell one person.",
];

/** What the mascot writes to somebody whose bottle was left in the sea. */
export function mascotReply({ id, template, content }: Bottle, reader: Reader) {
  const { lang } = reader;
  // Every list gets the same key, built from the bottle's id alone. The language has no part in
  // it, because inLang is applied only to the pair already chosen.
  const say = (list: readonly Pair[]) => inLang(choose(list, `mascot ${id}`), lang);
  const said = understand(content, lang);
  const tellsOf = (signs: readonly RegExp[]) => signs.some((sign) => sign.test(said.text));
  // This has to stay first: a text that speaks of both a death and danger must get the line to
  // call, not the mourners' reply. A danger that is neither sure nor certain falls through to the
  // cases below. toTheWorn is the one text with a {line} placeholder, which is why it goes through
  // fill and not say.
  if (said.danger && (said.isSure || isCertain(said.danger))) return fill(toTheWorn, said, reader);
  // Either sign is enough, the patterns or the matter that understand found. It comes before the
  // check for wishes, so a wish written to someone who died is answered as grief and not with
  // cheerful thanks.
  if (tellsOf(loss) || said.matter === "grief") return say(toMourners);
  if (template === "wish") return say(toWellWishers);
  // The form outranks the matter: a question between two jobs gets the replies for "choice", not
  // those for "work". No matter maps to "choice", so this is the only way to reach them.
  const topic = said.form === "choice" ? "choice" : topics[said.matter];
  return joined([say(openings), say(tellsOf(hardship) ? toTheTroubled : replies[topic])], lang);
}
