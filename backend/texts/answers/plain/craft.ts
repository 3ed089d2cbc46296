/*
 * Recognises questions that only need looking up, and holds the two-language replies for questions
 * that get plain words instead of a draw. asksOfCraft works from the text and matter of a Meaning
 * and returns a boolean from pattern tests alone. The replies are constant data in one shape: cues
 * where there are any, the Chinese pattern before the English one, then an opening pair and a list
 * of follow-up pairs. None of the patterns has an i flag, so their English words match in lower
 * case only, and none has a g flag, so repeated tests carry no state from one question to the
 * next.
 */
import type { Pair } from "#/backend/texts/choose";
import { withoutTerms } from "#/backend/understanding/craft";
import type { Meaning } from "#/backend/understanding/meaning";
import type { PlainText } from "./plainText";

/**
 * Weakest of the three signs asksOfCraft looks for: it counts only when matter is "craft",
 * withoutTerms has left the text unchanged, and ownStory doesn't match. That last check is needed
 * because a bare "what" or "when" is enough here. With matter "craft", "i was born in may. what
 * sign am i?" matches on "what", and ownStory fails because "born" follows "i was", so the answer
 * is true. "what should i do" matches on "what" too, but ownStory catches it, so without a term in
 * it the answer is false. The Chinese alternatives match anywhere in the text, the English ones
 * only as whole words.
 */
const known =
  /什么是|是什么|什么意思|啥意思|什么叫|代表|怎么(看|算|解|化|理解|排)|区别|是哪天|哪天是|几号|几月初几|方位|几点|缺什么|缺[金木水火土]|[是属]什么|[宜忌冲]什么|八字|命盘|日主|五行|大运|用神|生肖|星座|\b(what|which|when|how|mean(s|ing)?|zodiac|day master|element|chart|horoscope)\b/;
/**
 * Tested first and without regard to matter, so a match here settles the answer as true, and
 * neither withoutTerms nor ownStory gets a say. For that reason a word added here must be
 * unmistakable by itself: an everyday one would pull in questions about work or love as well. The
 * gap in the first alternative allows up to four characters, so 偏财今年很旺, with three between 财 and
 * 旺, matches, while five in between would not. The English phrases need a word boundary at both
 * ends, so "wealth star" matches and "wealth stars" doesn't.
 */
const ownChart = /(正|偏)财.{0,4}旺|财库|桃花煞|贵人运|\b(wealth star|useful god|ten gods)\b/;

/** "I lost my job. What now?" asks for no term. */
const ownStory =
  /怎么办|接下来|往后|以后|\b(what (now|next)|what('s| is) next|what (do|should|can) i do|where do i go from here)\b|\bi('ve| have|'m| am| was| got| just| lost| can't)\b(?!.*\b(born|chart|zodiac|element|sign|year|day master|horoscope|pillars?|hexagram|card|tarot)\b)/;

/** A term, a date or a question about the chart: these are known, and nothing needs drawing. */
export const asksOfCraft = ({ text, matter }: Meaning) =>
  ownChart.test(text) ||
  (matter === "craft" && (withoutTerms(text) !== text || (known.test(text) && !ownStory.test(text))));

/**
 * Closing paragraph shared by craft and ownFacts, which both put this same array into their rest,
 * so a change of wording shows up in both replies. It has to stay above them: their initializers
 * read it while the module loads, and a const read before its declaration throws. As in every Pair
 * here, Chinese comes first and English second, and both halves should carry the same advice. The
 * doubts reply has its own closing instead, which suggests a smaller question, so editing this one
 * leaves that untouched.
 */
export const tryAsking: Pair = [
  "想{摇一卦}，就问一件你正拿不定主意的事，比如“该不该换工作”。",
  "If you'd like to {throw the coins}, ask about something you're trying to decide, as in “Should I change jobs?”",
];

/**
 * Unlike the other replies below, this one has no cues: questions of this kind are recognised by
 * asksOfCraft, which needs matter and withoutTerms as well as patterns and so can't be written as
 * a pair of regular expressions. first is a single pair, while rest is a list of pairs, so another
 * paragraph goes in as a new two-element array and not as loose strings. The name of the chat is
 * written out in both languages, so if it's ever renamed, both halves of first have to change with
 * it.
 */
export const craft: PlainText = {
  first: ["这个不用{摇卦}，去“智慧对话”里问就行。", "You don't need {coins} for that. Ask in the AI Chat."],
  rest: [
    ["术语、日子、你自己的命盘，那边都查得到。", "It can look up terms, dates and your own chart."],
    tryAsking,
  ],
};

/** A riddle for the coins, to which whoever asks has the answer. */
export const ownFacts: PlainText = {
  cues: [
    /我.{0,8}(吃了(什么|啥|几)|穿(的是|着|了)(什么|啥)|在想(的是)?(什么数|哪个|几)|想的(是)?(什么|哪个|几)|(手里|口袋里|包里)(拿|有|是|装)|(伸|举|竖)(了|着)?几根)|我(家|的)?(狗|猫|妈|爸|老公|老婆)?(叫什么|姓什么|今年几岁)|猜(一?猜|一下)?我/,
    /\bwhat (did|have) i (just )?(eat|eaten|have|had|wear|drink|dream|buy|bought|watch|order)\b|\b(what|which) (number|colou?r|word|card|letter|song|hand|shirt)\b(?!.*\b(lucky|should)\b).{0,24}\b(am i|i'm|im|is my|are my|did i|do i have)\b|\bhow many (fingers|coins|brothers|sisters|siblings|cats|dogs|teeth|kids)\b.{0,12}\b(am i|do i have|i have)\b|\bwhat('s| is| was) my (\w+'s |middle |last |first |full )?(name|birthday|phone number|address|password|favou?rite \w+)\b|\bwhat('s| is) in my (left |right |back )?(pocket|hand|bag|purse|fridge)\b|\bwhat i (did|ate|had|wore|said) (yesterday|today|last night|this morning|for (breakfast|lunch|dinner))\b|\bwhat am i (thinking|wearing|holding|eating)\b|\bguess (what (i|number)|my|which|how many)\b/,
  ],
  first: ["你赢了，这个只有你自己知道。", "You win. Only you know that."],
  rest: [
    [
      "{牌}看不见你，也猜不到你心里的事，我就没有{摇}。它只会给你一个没想过的角度，照不照做，你说了算。",
      "No {card} can see you or read your mind, so I haven't {thrown any}. It only hands you a thought you didn't have, and what you do with it is up to you.",
    ],
    tryAsking,
  ],
};

/** For whoever doubts it: the plain truth. */
export const doubts: PlainText = {
  cues: [
    /(问|抽|摇|算)了?[两三四五]次.{0,6}[两三四五]个(答案|结果|样)|^.{0,8}(这|你们?|抽牌|算卦|摇卦|占卜|塔罗|算命|卦|牌)[^,，。]{0,8}(准不准|准吗|准嘛|准么|灵不灵|灵吗|骗钱|骗人|骗子|真的假的|靠谱吗|瞎编|随便编|每次都不一样|蒙的|糊弄|忽悠|迷信|有(什么|个)?用)|(塔罗|六爻|八字|抽牌|摇卦|星座|紫微).{0,8}哪个?(更|最)?(准|灵)|(凭什么|为(什么|啥)(要|该)?)(信|相信)(你|这个?|它)|^.{0,12}(随机|瞎编|乱(编|抽|说)|程序(编|写))(出|生成|选|定|编)?(出来)?的/,
    /\b(is|are|does|do) (this|these|it|the|your|tarot|you)( \w+)? (even |really |actually |just |all )*(rigged|real|legit|fake|a scam|a joke|random|accurate|bs|bullshit|made up|work|works)\b(?! (on|for|with|out))|\b(deck|cards?|app|coins?|thing) (is|are) (such )?(garbage|trash|crap|useless|stupid|dumb)\b|\b(different|another) answer (every|each) time\b|\bwhat's the point of (tarot|cards|coins|this)\b|\brandom (number|generator|chance|words|answers)\b|\b(is|are) (this|it|that|these|you|the answers?) (all |just |only )*(random|luck|chance|an algorithm|a coin flip)\b|\b(admit|say) (that )?(it's|it is|this is|you're) (all )?(made up|fake|random)\b|\b(reason|why) (to|should i|would i|should anybody) (believe|trust) (in )?(any of )?(this|it|you)\b|\bprove (it|me wrong|you're real|yourself|that you)\b|\b(this|it|tarot)('s| is) (so |all )?fake\b|^(\w+ ){0,2}(this|it|tarot)('s| is)( all| just| total(ly)?| a load of| such)* (bs|bullshit|nonsense|fake|random|made up|crap|garbage|a scam)( right| lol| isn't it)?[.?! ]*$/,
  ],
  first: [
    "出来什么全凭运气，没人动手脚，我也不收你钱。",
    "It's pure chance. Nobody has rigged it, and I don't charge.",
  ],
  rest: [
    [
      "以后的事，{牌}看不见。它给你一个没想过的角度，照不照做，你说了算。谁拿这个吓你掏钱，一分都别给。",
      "No {card} can see the future. It hands you a thought you didn't have, and what you do with it is up to you. If anybody uses it to scare money out of you, don't pay.",
    ],
    [
      "想试试，就问一件你正拿不定主意的小事，比如“周末要不要出门”。",
      "To try it, ask about something small, as in “Should I go out this weekend?”",
    ],
  ],
};

/** For whoever has lost something over an earlier answer. */
export const blamed: PlainText = {
  cues: [
    /(上次|上回|上一?卦|上个月|你们?|上周).{0,6}(说|抽|摇|算|叫我|让我).{0,24}(结果|害我|害得|黄了|没成)/,
    /\b(your app|the cards|the coins|you|this (app|thing)) (told|said)\b.{0,60}\b(lost|wrong|and now|ruined|never happened|thanks a lot)\b/,
  ],
  first: [
    "对不起。那么大的事，不该由{牌}来定。",
    "I'm sorry. Nothing that big should ever hang on a {card}.",
  ],
  rest: [
    [
      "出来什么全凭运气，上次没看见以后的事，这次也看不见，所以我没有{摇}。",
      "It's chance. It didn't see what was coming then, and it can't now, so I haven't {thrown any}.",
    ],
    [
      "眼下最急的是哪一件，今天就去问懂行的人：工作问老同事，钱和房子问银行和法律援助。{legal}",
      "Whatever is most urgent now, ask somebody who knows: an old coworker about work, your bank and legal aid about money or a home. {legal}",
    ],
  ],
};

/** What another tool of the same page does better. */
export const otherTools: readonly PlainText[] = [
  {
    cues: [
      /(就|只要|你)说(一)?句(会好|没事)|告诉我(会好|没事|一切)/,
      /\b(tell me|say) (that )?(it's|it'll|it is|it will|everything|everything's|things|i'll)\b.{0,24}\b(ok|okay|fine|all right|alright)\b/,
    ],
    first: [
      "我没法打包票。不过难熬的日子，大多会过去。",
      "I can't promise it. Most bad stretches do end, though.",
    ],
    rest: [
      [
        "现在先喝口水，吃点东西，再给一个人发一句：“今天有点难，能陪我说会儿话吗？”",
        "For now, drink some water and eat something. Then text one person: “Today's a bit hard. Can you talk for a minute?”",
      ],
    ],
  },
  {
    cues: [
      /(门|窗|火|煤气|灶|炉子|熨斗|水龙头).{0,4}(关|锁|拔)(了)?(没|吗)|有没有(关|锁|拔).{0,6}(门|窗|火|煤气|灶|熨斗)/,
      /\bdid i (leave|turn off|lock|unplug|close)\b.{0,12}\b(stove|oven|iron|door|heater|candle|window|garage|faucet)\b/,
    ],
    first: ["回去看一眼，或者请离得近的人去看。", "Go and look, or ask somebody who's near."],
    rest: [
      [
        "{牌}看不见你家的灶台，我没有{摇}。火和熨斗不等人，现在就打电话。",
        "No {card} can see your kitchen, so I haven't {thrown any}. A stove or an iron can't wait, so call now.",
      ],
      [
        "下次出门，对着关好的灶台和门锁拍张照。想起来，翻一下就放心。",
        "Next time, take a picture of the stove and the lock as you leave. Then one look is enough.",
      ],
    ],
  },
  {
    cues: [
      /(会不会|会|要)(下[雨雪]|刮台风|降温|放晴)(吗|$|\?)|会不会下[雨雪]|天气(好不好|怎么样|会好)/,
      /\b(will|going to|gonna) (it )?(rain|snow|be sunny)\b|\b(what's|how's|how will) the weather\b/,
    ],
    first: ["天气问预报，比问{牌}准。", "The weather forecast knows that better than {coins}."],
    rest: [
      [
        "提前三天看，才看得准。要在户外办事，先找好一处有屋顶的地方，下不下都办得成。",
        "It's good for about three days ahead. If you're planning something outdoors, find a place with a roof as well, and it can rain all it likes.",
      ],
    ],
  },
  {
    cues: [
      /(世界杯|欧洲杯|决赛|球赛|比赛|总决赛|大选).{0,8}(谁|哪[个队]).{0,4}赢|谁(会|能)?(赢|夺冠|当选)/,
      /\bwill (?!i\b|we\b|you\b|my\b|our\b)(the )?\w+( \w+)? win\b|\bwho(('s| is) going to|'ll| will)? wins?\b.{0,30}\b(game|match|cup|bowl|finals?|election|league|series)\b/,
    ],
    first: ["谁赢，{牌}不知道。", "No {card} knows who wins."],
    rest: [
      [
        "别拿它去下注。叫上两个朋友一起看，输赢都热闹。",
        "So don't bet on it. Ask two friends over and watch it together. That's good either way.",
      ],
    ],
  },
  {
    cues: [
      /(宝宝|孩子|女儿|儿子|娃|公司|店).{0,6}(叫什么|起.{0,4}名|取.{0,4}名)|(起|取)(个)?(什么)?(好)?名.{0,6}(宝宝|孩子|公司|店)|店名|起名/,
      /\bname (my|our|the) (?!\w+ after\b)(baby|son|daughter|child|company|business|shop|store|cafe)\b|^(?!.*\bafter\b).*\b(good )?name for (my|our|a) (baby|son|daughter|company|business|shop|store|cafe|flower shop)\b|\b(call|name) my (cafe|company|shop|store)\b/,
    ],
    first: [
      "起名字不用{摇卦}，上面的“起名”一次给你八个。",
      "For names, use “Naming” above. It gives you eight at a time.",
    ],
    rest: [
      [
        "给孩子起名，填上姓和生日。给公司、店铺起名，写两三个你最想让人记住的词。",
        "For a child, fill in the family name and the birthday. For a business, write two or three words that you'd like people to remember.",
      ],
    ],
  },
  {
    cues: [
      /合不合|配不配|般配|合得来吗|属.的?(和|跟|配)属.|(座|女|男)(和|跟|配).{1,4}(座|配吗|合吗)|我?[和跟].{0,3}(座|属.).{0,4}合适吗/,
      /\b(are we|is (he|she)|are they) compatible\b|\bcompatib\w+\b/,
    ],
    first: ["合不合，用上面的“合盘”看。", "For two people, use “Synastry” above."],
    rest: [
      [
        "填上两个人的生日，它会说你们各自什么脾气，会在哪儿磨，先试哪一件。{牌}只说你这一边，所以我没有{摇}。",
        "With both birthdays, it tells what each of you tends to do, where that rubs, and what to try first. {Coins} only speak to your side of it, so I haven't {thrown any}.",
      ],
    ],
  },
  {
    cues: [
      /(哪天|几号|哪个日子|黄道吉日|吉日).{0,12}(搬|开业|开张|结婚|领证|办|动工|动土|出发|出门|提车|下葬|安葬|扫墓|立碑|签|好|合适|适合)|(搬家|开业|开张|结婚|领证|婚礼|动土|下葬|装修|出发).{0,6}(哪天|几号|选哪天)|宜嫁娶|宜搬家/,
      /\b(best|good|lucky|which|what) (day|date)\b.{0,20}\b(to|for)\b/,
    ],
    first: ["挑日子，用上面的“择日”。", "For a date, use “Timing” above."],
    rest: [
      [
        "写上要办什么、大概什么时候，它会照黄历挑一天，再备两天。{牌}说不出日子，所以我没有{摇}。",
        "Say what it's for and roughly when, and it picks a day from the almanac, with two more to fall back on. {Coins} don't know dates, so I haven't {thrown any}.",
      ],
    ],
  },
];
