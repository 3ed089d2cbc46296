/*
 * Works out what somebody wants a day for, and holds what can be said about it. occasionMeant
 * tests the question against a table of occasions, in order, and returns the first whose words
 * match. The returned object is plain data: doings tells what to look for in the almanac, needs
 * and the optional fields narrow the days or change the answer, and the Pairs hold Chinese first
 * and English second. burial, buying and anything are also compared by identity, so they must be
 * passed on as they are and not copied.
 */
import type { Doing } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";

/** Which days people can use for it. */
export type Needs = "office" | "workday" | "guests" | "leisure";

/**
 * Only words, doings, name and tip are required; a missing option is simply false wherever it's
 * tested. Empty doings are a real value: the answers then say that the almanac has no entry, and
 * never read matched[0]. An empty tip is fine, too, since it adds nothing to either language. The
 * English name comes without an article, because the sentences put "a" or "no" before it, and the
 * Chinese one follows 宜, as in 宜嫁娶. tip may contain {month} once. If onHoliday and set both exist,
 * onHoliday wins when a named day is a holiday.
 */
export type Occasion = {
  /** How people write of it, simplified and in small letters. */
  words: RegExp;
  /** What the almanac calls it; a day that lists any of them will do. It has no entry for some things. */
  doings: readonly Doing[];
  /** What it must not advise against, where that is more. */
  against?: readonly Doing[];
  /** Follows "a day that is good for": 搬家, moving day. */
  name: Pair;
  /** 搬, as in 搬就是了; 去 where it is missing. */
  verb?: string;
  /** Days until it can be ready, where no time was named. */
  ready?: number;
  /** Guests need all of that notice, unless the day itself is set. */
  isInvited?: boolean;
  /** How long people would wait for a good day, where no time was named. */
  patience?: number;
  /** The earliest day is the best. */
  isSoon?: boolean;
  /**
   * The answers branch on this when the best day can't be used. office and workday say which days
   * were kept to, and guests and leisure speak of taking time off. When a named day isn't usable,
   * guests and workday get a question to ask first, leisure gets none, and a missing value is
   * treated like leisure. Every entry with office here also fills in the office field below, which
   * the type doesn't enforce; without it the sentences fall back to weekdays in general.
   */
  needs?: Needs;
  /** Nobody does it in the first month of the lunar year. */
  isNotInFirstMonth?: true;
  /** Somebody has to listen, and between Christmas and the first days of January hardly anybody does. */
  isNotOverChristmas?: true;
  /** What to say to whoever would begin on a holiday. */
  onHoliday?: Pair;
  /** Which office: 登记处, the registry office. */
  office?: Pair;
  /** Somebody else sets the time: what to do then. */
  set?: Pair;
  /** The branches of the hours at which it can begin. */
  hours?: readonly [first: number, last: number];
  /** It has a date of its own, or needs none: the answer where no time was named. */
  ask?: Pair;
  /** So it is on whatever day somebody names. */
  isAnyDay?: true;
  /** What helps on any day. */
  tip: Pair;
};

/**
 * Its words are broad: 骨灰 or "ashes" alone is enough. The entries for collecting ashes and for
 * scattering them therefore have to stand before it in the table, or they'd never be reached by
 * 领骨灰 or 撒骨灰. For a listed day both languages compare with this very object and answer with
 * farewell, which is gentler and names the animals that stand apart. farewell reads tip directly
 * and doesn't fill in {month}, so none may be used here. The later entry for graves has the same
 * doings but is another object, and gets the ordinary answer.
 */
export const burial: Occasion = {
  words:
    /安葬|下葬|落葬|葬礼|入土|骨灰|出殡|追悼会|告别式|送(他|她|爸|妈|爷爷|奶奶|老人)最后一程|\b(burial|bury|burying|funeral|ashes|cremation|memorial service)\b/,
  doings: ["安葬"],
  name: ["安葬", "burial day"],
  isSoon: true,
  tip: [
    "墓园哪天有空、家里人哪天到得齐，比黄历要紧，为这个另挑一天，没有什么不对。",
    "What matters more is when the cemetery has time and the family can be there. Choosing another day for that is not wrong.",
  ],
};

/**
 * Has to stand before burial in the table, because 撒骨灰 matches both and the first one wins; 海葬 is
 * matched only here. A day that lists either of the two doings will do, and the answer names
 * whichever comes first in matched. Since this isn't the burial object, a listed day is worded by
 * best and not by farewell, so no animals are mentioned. needs is leisure, so a better day that
 * was missed is offered with the remark about taking time off. Because patience is set, a named
 * day that's fine gets the tip and not another date.
 */
export const scattering: Occasion = {
  words: /撒.{0,6}骨灰|骨灰.{0,8}撒|海葬|\b(scatter|spread|sprinkl)\w*\b.{0,24}\bashes\b/,
  doings: ["祭祀", "安葬"],
  name: ["送别", "day to say goodbye"],
  needs: "leisure",
  patience: 60,
  tip: [
    "先问清那个地方准不准，站在上风口。最想来的那个人哪天有空，比黄历要紧。",
    "Ask first whether it's allowed there, and stand with the wind at your back. If those who loved them can't come that day, take the one on which they can.",
  ],
};

/** The doctor sets the day; of several that are offered the almanac may choose. */
export const operation: Occasion = {
  words:
    /产检|拆(石膏|线|钢板|钢钉)|剖腹|剖宫|分娩|催产|预产期|(?<!不(想|要|打算)?)生(孩子|宝宝|娃|二胎)|手术|开刀|双眼皮|隆鼻|抽脂|整容|整形|化疗|放疗|\b(c-section|cesarean|caesarean|give birth|giving birth|(have|having) (the|our|my|a) baby(?! (shower|baptized|christened|blessed|vaccinated|pictures|photos))|baby is due|induc\w+|due date|chemo(therapy)?|ivf|(hip|knee|valve|joint) replacement|colonoscopy|endoscopy|radiation|surgery|operation|operate[ds]?)\b/,
  doings: ["求医"],
  name: ["求医", "day for the doctor"],
  needs: "workday",
  ask: [
    "**医生定的那天就是好日子。**要是医生给了几天让你们挑，把日子都写上，我再看黄历更喜欢哪一天。",
    "**The day your doctor sets is the right one.** If you're offered several, write them all down here, and I'll see which of them the almanac likes best.",
  ],
  tip: [
    "那天和后面两天，都要有人能陪。医生要是改了主意，听医生的。",
    "Make sure that somebody is free on that day and the two after it. If the doctor has a change of mind, go with the doctor.",
  ],
};

/** Nobody looks up a day for it, and nobody needs one. */
const everyday: Occasion = {
  words:
    /打耳洞|穿耳洞|\b(ears?|nose) pierc\w*|pierc\w* (my|her|his) (ears?|nose)\b|躺平|什么(都|也)不(干|做)|睡懒觉|\bdo nothing\b|(给|帮|带)?(猫|狗|宠物|兔子?).{0,4}(洗澡|剪毛|剪指甲|驱虫)|遛狗|剪(手|脚)?指甲|洗(澡|头|车|衣服?|被子?|床单|碗|鞋)|刷.{0,6}(墙|漆)|贴墙纸|倒垃圾|(装|摆|挂|贴).{0,2}(圣诞树|灯笼|春联)|买菜|晒被子|充(话费|电)|\b(wash|bath\w*|groom\w*) (the|my|our) (dog|cat|car|sheets|windows)\b|\bgiv(e|ing) (the|my|our) \w+ a bath\b|\b(re)?paint(ing)? (the|my|our|a)\b|\b(christmas|xmas) (tree|lights)\b|\b(laundry|groceries|walk the dog|bak(e|ing) (\w+ )?(cookies|bread|cakes?|pies?|muffins))\b/,
  doings: [],
  name: ["这件小事", "day for it"],
  patience: 7,
  verb: "做",
  ask: [
    "**哪天都行，挑你不赶时间的那天。**这种小事，黄历从来不管。",
    "**Any day will do. Take one when you're not in a hurry.** The almanac has never cared about things like that.",
  ],
  isAnyDay: true,
  tip: ["", ""],
};

/**
 * A single 买 is enough to match, so this stands last in the table and lets the more exact entries
 * go first: 买车 finds the car, 买床 the bed and 买菜 the everyday chores. An entry added after it would
 * lose each question that mentions buying. occasionMeant also treats this object as a weak answer:
 * if the clause with the question gives only buying, the whole text is searched for the thing
 * itself. verb makes the Chinese answer 买就是了 instead of 去就是了.
 */
export const buying: Occasion = {
  words: /买|下单|换(手机|电脑|沙发)|\b(buy|buying|order|purchase|sell|selling)\b/,
  doings: ["交易"],
  name: ["买卖", "day for buying"],
  patience: 14,
  verb: "买",
  tip: ["先写下最多花多少，再进店。", "Write down the most you'll spend before you go in."],
};

/**
 * Stands first in the table, because other entries would take the same questions: 新车什么时候买车险 also
 * has the words for a new car, and "buy car insurance" those for buying. The first match wins, so
 * here the deadline is answered and not the shopping. There are no doings, since the advice
 * depends on when the old policy ends and not on the almanac. With an ask and isAnyDay the same
 * advice serves whether or not a day was named, which is why both tips can stay empty.
 */
const insurance: Occasion = {
  words:
    /(车险|保险).{0,6}(到期|快到|续)|续(车险|保)|(买|上|交|续)(车险|交强险)|\b(renew\w*|buy\w*) (my |the |our )?(car |auto |home )?insurance\b/,
  doings: [],
  name: ["续保", "day to renew"],
  ask: [
    "**到期前两个星期就买，别等最后一天。**断了一天，出了事全得自己赔。先要三家的报价，比完再下单。",
    "**Buy it two weeks before the old one runs out.** If there's a single day between them, you pay for whatever happens on it. Get three quotes first.",
  ],
  isAnyDay: true,
  tip: ["", ""],
};

/**
 * The lookbehind rejects a 不 up to four characters before 要, so 不打算要孩子 and 不要孩子 don't count as a
 * wish for a child, while 什么时候要二胎 does. 要 must be followed directly by the child, or by 个 and the
 * child. 生孩子 belongs to operation, which stands earlier in the table, so a birth isn't answered
 * with advice on trying for one. Unlike insurance, this has no isAnyDay: the ask is meant for a
 * question without a day.
 */
const child: Occasion = {
  words:
    /(?<!不.{0,4})要(个)?(孩子|宝宝|二胎|娃)|备孕|\b(try(ing)? for a baby|conceiv\w*|get(ting)? pregnant)\b/,
  doings: [],
  name: ["要孩子", "day for it"],
  ask: [
    "**两个人都想要的时候，就是好时候。**黄历不管这个。先一起做一次孕前检查，她提前三个月开始吃叶酸，烟酒两个人都停。",
    "**When you both want one, it's a good time.** The almanac has no say in it. See a doctor together first. She should take folic acid three months ahead, and you both leave out smoking and alcohol.",
  ],
  tip: ["", ""],
};

/** Earlier ones win where several are meant. */
const occasions: readonly Occasion[] = [
  insurance,
  {
    words:
      /安乐死|送.{0,3}(猫|狗|它)走|\b(put(ting)?|have|having) (my|our|the) (\w+ )?(dog|cat|pet|horse) (down|to sleep|put down)\b|\b(dog|cat|pet|horse|puppy|kitten)\b.{0,16}\b(put down|put to sleep)\b|\beuthan\w+/,
    doings: [],
    name: ["送别", "day to say goodbye"],
    ask: [
      "**兽医和你都觉得它不该再疼的那天，就是对的日子。**这个不用查黄历。那天留出一整个下午，带上它睡惯的毯子，想陪到最后，就跟医生说。",
      "**The right day is the one on which you and the vet agree that it shouldn't hurt any longer.** No almanac is needed for that. Keep the afternoon free, take the blanket it sleeps on, and tell the vet if you'd like to stay until the end.",
    ],
    tip: ["带上它睡惯的毯子。", "Take the blanket it sleeps on."],
  },
  {
    words: /(领|取|接).{0,6}骨灰|\b(pick(ing)? up|collect(ing)?) .{0,16}\bashes\b/,
    doings: [],
    name: ["接骨灰", "day for it"],
    ask: [
      "**哪天都行，等你准备好。**先打电话问要带什么证件。叫个人陪你去，来回都别自己开车。",
      "**Any day will do, when you're ready.** Call first and ask which papers they need. Take somebody along, and let them drive.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  scattering,
  burial,
  {
    words:
      /(剃|剪).{0,12}化疗|化疗.{0,16}(剃|剪)|^(?=.*\bchemo).*\b(shav\w+|cut\w*|buzz\w*)\b.{0,12}\b(head|hair)\b/,
    doings: [],
    name: ["剃头", "day for it"],
    ask: [
      "**掉得你心里难受的那天，就剃。**这个不用查黄历。叫一个你喜欢的人来拿推子，放上你们的歌。帽子和头巾先备好，头皮会冷。",
      "**The day it bothers you more to find it on the pillow than to see it gone.** No almanac is needed for that. Have somebody you love hold the clippers, and play your music. Get a soft hat first, because your head will be cold.",
    ],
    tip: ["", ""],
  },
  operation,
  {
    words:
      /^(?!.*(老板|领导|经理|主管|客户|合作方|供应商|投资人|甲方)).*约.{0,12}(吃(个|顿)?饭|喝(杯|个)?(咖啡|茶|酒)|见(个|一)?面|聊聊)|^(?!.*\b(wedding|engage\w*|birthday|anniversary|propos\w*|reunion)\b).*\b(breakfast|lunch|dinner|coffee|drinks) with\b/,
    doings: ["会友"],
    name: ["见面", "day to meet"],
    patience: 14,
    needs: "leisure",
    tip: ["找个说话不用喊的地方。", "Pick a place where you needn't shout."],
  },
  {
    words:
      /(给|跟)?(他|她|对方|前任)?.{0,2}(发|回)(个|条)?(消息|微信|短信)|\b(text|message|dm|call|email|write) (him|her|them|back|my (ex|crush|date))\b/,
    doings: [],
    name: ["发消息", "day to write"],
    ask: [
      "**今天或者明天，不用挑日子。**一句就够，说一件你们俩都知道的小事。",
      "**Today or tomorrow. It needs no special day.** One line about something you both know is enough.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(告诉|跟|和).{0,8}(爸|妈|家里|老公|男友|男朋友|婆婆|朋友|老板|公司).{0,6}(怀孕|有了)|\btell\w* .{0,30}\b(pregnant|expecting)\b/,
    doings: [],
    name: ["说这件事", "day to say it"],
    ask: [
      "**哪天都行，你想说的那天就对。**很多人等到三个月的产检以后，也有人当天就说。先告诉会站在你这边的人。",
      "**Any day will do: it's right when you want to say it.** Many wait for the scan at three months, and some can't wait a day. Begin with the one who'll be on your side.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /出柜|(告诉|跟|和).{0,12}(同性恋|喜欢(男生|女生|同性)|跨性别)|\b(com(e|ing) out( to\b|$|[?.!])|(i'?m|i am) (gay|lesbian|bi|bisexual|trans|queer|non-?binary))\b/,
    doings: [],
    name: ["说这件事", "day to say it"],
    ask: [
      "**没有吉日，你觉得安全、也想说的那天，就是对的。**先告诉最会站在你这边的人。要是怕被赶出去、被打，就先等等，找好能住的地方再说。不用一次说完，也不用替他们的反应负责。",
      "**There's no lucky day for that. It's right when you feel safe and want to say it.** Begin with the one who'll be on your side. If you're afraid of being thrown out or hurt, wait until you have a place to stay. You needn't explain everything, and their first reaction is seldom their last.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /^(?!.*(加薪|涨工资|升职|调岗|求婚|结婚|吃饭|领证)).*(告诉|(跟|和|找|约|问|向)(?=[^,。签]{1,10}(说(?!好)|谈|讲|聊|开口|坦白|摊牌|退租|续租)))[^,。]{0,3}(爸|妈|家里|父母|老公|老婆|男朋?友|女朋?友|孩子|儿子|女儿|房东|导师|老师|教授|室友|婆婆|岳母)|^(?!.*\b(marry|marriage|propos\w*|raise|dinner|lunch|coffee|hand|money|ask(ing)? \w+ \w+ out)\b).*\b(tell(ing)?|ask(ing)?|talk(ing)? to|(the|a) talk with) (my|our|the) (parents?|mom|mum|mother|dad|father|family|husband|wife|boyfriend|girlfriend|partner|kids?|son|daughter|landlord|roommates?|professor|advisor|teacher|sister|brother|in-laws)\b/,
    doings: [],
    name: ["说这件事", "day to say it"],
    ask: [
      "**不用挑日子，想好了就这几天说。**挑对方不赶时间的时候，先说是什么事，再说为什么，然后听。以后要凭据的，再补一条文字。",
      "**It needs no special day. Once you know what to say, say it soon.** Pick a moment when nobody's in a hurry. Begin with the thing itself, then say why, and then listen. If you may need proof later, put it in writing, too.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(辞退|开除|辞掉|裁).{0,6}(保姆|阿姨|员工|司机|助理|他|她)|\b(fir(e|ing)|let(ting)? go of|lay(ing)? off) (my|our|the|an?|him|her|some(one|body)) ?\w*/,
    doings: [],
    name: ["说这件事", "day to say it"],
    ask: [
      "**这件事没有吉日，定了就早点说。**当面说，话短一点，工资当天结清。别挑周五傍晚，也别挑节日前一天。",
      "**There's no lucky day for that. Once it's decided, say it soon.** Do it in person, keep it short, and have the last pay ready. Not on a Friday evening, and not right before a holiday.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(孩子|儿子|女儿|宝宝|娃|孙子|孙女).{0,8}(幼儿园|托班|托儿所|上学|开学|入学)|(上|入|去)(幼儿园|托班|托儿所)|\b(day ?care|preschool|nursery school|kindergarten|first day (of|at) (\w+ )?school)\b/,
    doings: ["入学"],
    name: ["入学", "day to begin learning"],
    needs: "workday",
    set: ["日子要是园里或者学校定的，照去就好。", "If they set the day, just go."],
    tip: [
      "告别只说一句，说清几点来接，然后真的走。",
      "Keep the goodbye to one sentence, say when you'll be back, and then really go.",
    ],
  },
  {
    words:
      /探监|(监狱|牢里|看守所).{0,6}(看|探)|(看|探).{0,8}(监狱|坐牢|服刑)|\bvisit\w*\b.{0,24}\b(prison|jail|inmate)\b/,
    doings: [],
    name: ["探监", "day for a visit"],
    ask: [
      "**哪个探视日都行。**先打电话问三样：要不要预约，带什么证件，能带什么进去。见了面不用找话，说说家里的平常事就很好。",
      "**Any visiting day will do.** Call first and ask three things: do you have to be on a list, which ID do they want, and what may you bring? Once you're there, ordinary news from home is the best thing to talk about.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(猫|狗|兔|宠物).{0,6}(绝育|结扎|疫苗|体检|看病)|\b(spay\w*|neuter\w*|vet|(dog|cat|puppy|kitten)('?s)? .{0,16}(shots?|vaccin\w*))\b/,
    doings: ["求医"],
    name: ["看兽医", "day for the vet"],
    patience: 14,
    needs: "workday",
    tip: ["先打电话问要不要空腹。", "Call first and ask whether it should come on an empty stomach."],
  },
  {
    words: /离婚|\b(divorce|divorced|divorcing)\b/,
    doings: [],
    name: ["办离婚", "day for it"],
    ask: [
      "**这件事不用挑日子，先看期限。**冷静期满了，三十天里要两个人一起去领，过期就得从头来。先约号，证件前一晚放进包里，办完请一个朋友陪你吃饭。",
      "**There's no lucky day for that, only a deadline.** Find out by when the papers have to be in, and whether both of you must be there. Ask a friend to have dinner with you afterward.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(花|盆栽|绿植|多肉|兰花).{0,4}(搬|收)(进|到|回)|搬.{0,3}(花盆|盆栽|绿植)|\b(bring|move) (my |the )?(plants?|pots)\b/,
    doings: [],
    name: ["搬花", "day for the plants"],
    ask: [
      "**今天就搬，花怕冻，不等日子。**放在亮的地方，离暖气远一点，头一个星期少浇水。",
      "**Today. Plants can't wait when it's cold.** Give them a bright spot away from the heater, and little water in the first week.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /初几.{0,10}(娘家|丈母娘|岳父|岳母|拜年|走亲戚)|(娘家|丈母娘|岳父|岳母).{0,8}初几/,
    doings: [],
    name: ["回娘家", "day for the visit"],
    ask: [
      "**老规矩是初二回娘家。**有的地方是初三，先打电话问一声那边哪天开席。两家都远，今年去一家，明年换过来。",
      "**By custom it's the second day of the Chinese New Year.** In some places it's the third, so call and ask when they're expecting you.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /疫苗|接种|打(流感|hpv|加强)针|\b(vaccin\w*|(flu|covid|tetanus|shingles|booster|allergy) shots?|get(ting)? (my|the|a|his|her) shots?|booster|jab)\b/,
    doings: [],
    name: ["打疫苗", "day for it"],
    ask: [
      "**哪天都行，约得到就去。**要是发烧，就等退了再打。挑第二天不忙的日子，胳膊可能会酸。",
      "**Any day will do, so take the first appointment.** If you have a fever, wait until it's gone. Your arm may be sore the next day, so keep that one light.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /分手|\b(break(ing)? up with|dump(ing)?) \w+|\bbreak(ing)? up\b/,
    doings: [],
    name: ["说这件事", "day to say it"],
    ask: [
      "**这件事没有吉日。想好了，就这几天说。**当面说，话短一点，别挑对方生日或者考试前一晚。要是怕对方发火，就在外面说，或者打电话，先告诉一个朋友。",
      "**There's no lucky day for that. If you're sure, say it soon.** Do it in person and keep it short, and not on a birthday or the night before something important. If you're afraid of the reaction, do it by phone, and tell a friend first.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /^(?!.*(银行|\bbank\b)).*((跟|和|问|找|向).{1,6}(借钱|要钱|借点钱)|\bask(ing)? (my |the |for )?(\w+ ){0,2}for (some |a little )?(money|a loan|cash)\b)/,
    doings: [],
    name: ["开口", "day to ask"],
    ask: [
      "**哪天都行，挑对方不忙、吃过饭的时候。**先说要多少、做什么用、哪天还，再听。对方说不，也别追着问。",
      "**Any day will do. Pick a quiet hour after a meal.** Say how much, what for, and when you'll pay it back. Then listen, and take a no for a no.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  everyday,
  child,
  {
    words:
      /开始.{0,4}(准备|复习|备考|背|练|写)|\b(start|begin) (studying|preparing|practicing|training|writing)\b/,
    doings: [],
    name: ["开始", "day to begin"],
    ask: [
      "**今天就开始，不用挑日子。**先写下考试或者交稿那天，倒着排：每星期做哪一块，留最后一星期查漏。",
      "**Start today. It needs no special day.** Write down the date it's due and plan backward, a piece for each week. Keep the last week for what's still shaky.",
    ],
    tip: ["今天先做半个钟头。", "Do half an hour today."],
  },
  {
    words: /转让|盘(出去?|掉|给)|\bsell (my|the|our) (business|shop|store|restaurant|cafe)\b/,
    doings: ["交易"],
    name: ["转让", "day to offer a business"],
    patience: 14,
    verb: "贴",
    tip: [
      "先把最近半年的流水打出来，再想好最低卖多少。先告诉房东和员工，别让他们从门上看见。",
      "Have the last six months of figures ready, and know your lowest price. Tell the landlord and your staff before they read it on the door.",
    ],
  },
  {
    words: /断奶|戒(夜)?奶|\b(wean\w*|stop breastfeeding)\b/,
    doings: [],
    name: ["断奶", "day to begin"],
    ask: [
      "**挑你和宝宝都没生病、家里没有大变化的两个星期。**这个不用查黄历。几天减一顿，先减白天的，最后减睡前那顿。要出差，就提前三个星期开始，别走的那天一下子断。胀得疼、发烧，去看医生。",
      "**Take two or three weeks in which you're both well and nothing else changes.** No almanac is needed. Drop one feed every few days, the bedtime one last. Before a trip, begin three weeks ahead and not on the day you leave. If it hurts or you get a fever, see a doctor.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /送货|收货|送(来|到家)|上门安装|\b(deliver(y|ed|ing)?|being delivered)\b/,
    doings: ["交易", "移徙"],
    name: ["收货", "day for a delivery"],
    patience: 14,
    verb: "送",
    tip: [
      "先量门和电梯，再拆开当面看一遍，没磕碰才签字。",
      "Measure the door and the elevator first, and look it over before you sign for it.",
    ],
  },
  {
    words: /年审|年检|验车|\b(car|vehicle|safety) inspection\b|\bemissions test\b/,
    doings: [],
    name: ["年审", "day for the inspection"],
    isSoon: true,
    needs: "workday",
    tip: [
      "别拖到最后一天：没过的话，还要留两天修。先处理违章，在网上约号，灯和轮胎自己看一遍。",
      "Don't leave it to the last day: if it fails, you'll need time for repairs. Check lights and tires yourself first.",
    ],
  },
  {
    words: /官宣|公开恋情|发朋友圈|\b(announce|post) (it|us|our|the)\b/,
    doings: [],
    name: ["官宣", "day to announce it"],
    ask: [
      "**两个人都想发的那天，就是好日子。**发之前把照片和那句话给对方看一眼，再亲口告诉爸妈和最好的朋友，别让他们从手机上看见。",
      "**The day you both want to is the right one.** Show each other picture and words first. And tell your parents and best friends yourselves before they read it.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /拍(一?张)?(个)?全家福|\bfamily (photo|picture|portrait)s?\b/,
    doings: [],
    name: ["拍全家福", "day for a family picture"],
    patience: 21,
    needs: "leisure",
    tip: [
      "先问最难请假的那个人。约在上午，老人孩子精神好，衣服定一个颜色就够。",
      "Ask the busiest one first. Go in the morning, when the old and the young are awake, and agree on one color.",
    ],
  },
  {
    words: /招牌|牌匾|挂匾|门头|\b(shop|store|new) sign\b/,
    doings: ["开市"],
    name: ["挂招牌", "day to put up a sign"],
    verb: "挂",
    ready: 3,
    tip: [
      "白天挂，挂好了走到马路对面看一眼，正不正，认不认得出。",
      "Do it in daylight, and then cross the street to see whether it's straight and easy to read.",
    ],
  },
  {
    words: /直播|首播|\b(live ?stream|go(ing)? live on)\b/,
    doings: ["开市", "交易"],
    name: ["开播", "day to go live"],
    patience: 14,
    verb: "播",
    ready: 2,
    tip: [
      "先给三个熟人播十分钟，声音、光线、下单都试一遍。",
      "Do ten minutes for three friends first, and test sound, light and checkout.",
    ],
  },
  {
    words:
      /(约|请|见|陪|拜访|跟)[^，。,]{0,3}(客户|合作方|供应商|投资人|甲方)|\b(dinner|lunch|coffee|meet(ing)?|drinks) with (a |the |my |our )?(clients?|customers?|investors?|suppliers?)\b/,
    doings: ["会友", "交易"],
    name: ["见客户", "day to meet a client"],
    patience: 14,
    verb: "约",
    needs: "workday",
    tip: [
      "先问忌口，再问几点要走。要谈的事，上热菜以前说完。",
      "Ask what they don't eat and when they have to leave. Talk business before the main course.",
    ],
  },
  {
    words:
      /^(?!.*(贷|借)).*(存(个)?(定期|钱|款)|去银行|银行卡|开户)|\b(open(ing)? (a|an) (bank|savings) account|go(ing)? to the bank)\b/,
    doings: ["纳财"],
    name: ["纳财", "day for the bank"],
    patience: 14,
    needs: "office",
    office: ["银行", "the bank"],
    tip: [
      "带身份证，当场问清：提前取，利息怎么算？柜台推荐别的，先不买。",
      "Take your ID, and ask what it costs to take the money out early. If they offer you something else, don't buy it that day.",
    ],
  },
  {
    words: /胎发|胎毛|满月头|\b(baby|baby's|his|her) first haircut\b/,
    doings: ["沐浴"],
    name: ["剃胎发", "day for a first haircut"],
    patience: 30,
    verb: "剪",
    tip: [
      "挑宝宝睡着的时候，留一小撮做纪念。头皮上有疙瘩就过几天再剪。",
      "Do it while the baby sleeps, and keep one lock. If there's a rash, wait a few days.",
    ],
  },
  {
    words:
      /(告诉|跟|和).{0,4}(孩子|儿子|女儿|娃).{0,10}(离婚|分开)|\btell\w* (the|our|my) (kids|children|son|daughter)\b.{0,24}\b(divorc\w*|separat\w*|split\w*)\b/,
    doings: [],
    name: ["说这件事", "day to say it"],
    ask: [
      "**哪天都行，挑你们俩都在、后面没有安排的下午。**两个人一起说，话短一点：“我们不做夫妻了，还是你的爸爸妈妈。这不是你的错。”别挑生日、节日和考试前。",
      "**Any day will do. Take an afternoon when you're both there and nothing comes after.** Tell them together, and keep it short: “We won't be married anymore. We're still your parents, and it isn't your fault.” Not on a birthday, a holiday or the night before a test.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /(?<!起诉.{0,3})离婚|\bdivorc\w*/,
    doings: [],
    name: ["离婚", "day for a divorce"],
    patience: 14,
    needs: "office",
    office: ["登记处", "the office"],
    tip: [
      "先问清楚要带哪些证件、分几次办。去的那天，叫个朋友陪你吃顿饭。",
      "Ask first which papers you need and how many visits it takes. Have a friend take you to lunch that day.",
    ],
  },
  {
    words:
      /(寄|发|送).{0,6}(请帖|请柬|喜帖|邀请函)|\b(send\w*|mail\w*) (out )?(the |our |my )?(\w+ )?(invitations?|invites|save.the.dates?)\b/,
    doings: [],
    name: ["发请帖", "day for the invitations"],
    ask: [
      "**提前六到八个星期发。**要坐飞机来的，提前三个月先说一声日子。发出去以前，让另一个人把时间和地址再念一遍。",
      "**Six to eight weeks ahead.** Tell those who have to fly three months before. And have somebody else read out the time and the address before they go out.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /婚纱照|婚照|\b(wedding|engagement) (photos?|shoot|pictures)\b/,
    doings: [],
    name: ["拍婚纱照", "day for wedding photos"],
    ready: 7,
    needs: "workday",
    tip: ["工作日人少，不用排队等背景。", "On weekdays you won't have to wait in line for the view."],
  },
  {
    words:
      /领证|结婚证|扯证|登记结婚|结婚登记|民政局|\b(marriage (licen[cs]e|certificate)|regist\w+ (our|my|the|a|their) marriage|(courthouse|city hall|civil) (wedding|ceremony)|elop\w+|(married|marry|wed)\b.{0,16}\b(courthouse|city hall|town hall|registry office))\b/,
    doings: ["嫁娶"],
    name: ["嫁娶", "wedding day"],
    verb: "办",
    ready: 3,
    needs: "office",
    office: ["登记处", "the office"],
    tip: ["先看看要不要预约，身份证都带上。", "Check whether you need an appointment."],
  },
  {
    words: /订婚|定亲|订亲|提亲|下聘|过礼|纳彩|彩礼|\b(engagement( party| dinner)?|betroth\w*)\b/,
    doings: ["订盟"],
    name: ["订婚", "day for an engagement"],
    verb: "办",
    ready: 7,
    needs: "guests",
    tip: [
      "两家坐下来之前，你们俩先把想法对一遍。",
      "Before the families sit down together, agree between the two of you.",
    ],
  },
  {
    words:
      /(去|回去?)?(看|探望|陪)(望)?.{0,10}(生病|病了|病重|住院|身体不好|不舒服)|(生病|病了|病重|住院|身体不好).{0,12}(去|回去?)(看|探望|陪)|^(?=.*\b(not (doing )?well|ill|sick|in the hospital|dying|cancer|hospice|getting worse|weak)\b).*\b(visit|go (and )?see|fly to|drive to|be with) (my|our|her|him)\b/,
    doings: [],
    name: ["探望", "day to visit"],
    ask: [
      "**走得开的第一天就去。**人病着，早一天比好日子要紧。先打个电话，问几点精神最好；待短一点，走的时候说下次哪天来。",
      "**The first day you can get away.** When somebody's ill, soon is better than lucky. Call first, ask which time of day is best, keep it short, and say when you'll be back.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(开始|什么时候).{0,6}(复习|备考|准备考试)|\b(start|begin) (studying|preparing|reviewing|revising|cramming|prepping)\b/,
    doings: [],
    name: ["复习", "day to begin"],
    ask: [
      "**考前六个星期开始，每天半个钟头。**不到六个星期了，就从今晚开始，先做一套旧题，看看丢分在哪儿。",
      "**Six weeks before the first exam, half an hour a day.** If it's sooner than that, start tonight with an old exam, and see where you lose points.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /(戒|脱)(尿布|尿不湿|纸尿裤)|如厕训练|\bpotty[- ]?train\w*|\bout of diapers\b/,
    doings: [],
    name: ["戒尿布", "day to begin"],
    ask: [
      "**孩子会说“要尿尿”、尿布能干两个钟头了，就可以。**挑三天都在家的日子，长周末最好。弄湿了不说什么，换条裤子接着玩。",
      "**When your child can tell you and stays dry for two hours.** Then take three days at home, such as a long weekend. Accidents are part of it: change the pants, and go on playing.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(给|跟)(银行|保险公司|医保|税务局|物业|客服).{0,4}打电话|\bcall (the|my|our) (bank|insurance|utility|cable|phone|credit card|irs|mortgage)\b/,
    doings: [],
    name: ["打电话", "day to call"],
    ask: [
      "**明天上午就打，星期一除外，那天人最多。**手边放好账号、最近一张单子和一支笔，记下对方的名字。",
      "**The next weekday morning, except Monday, when everybody calls.** Have your account number, the latest letter and a pen ready, and write down whom you spoke to.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words: /(加|吃|添)(第一口)?(辅食|米糊|米粉)|\b(solid foods?|solids|baby food|first foods?)\b/,
    doings: [],
    name: ["加辅食", "day to begin"],
    ask: [
      "**满半岁左右，坐得稳、会盯着你的碗看，就可以。**一次只加一样，过三天再加下一样。早产的先问医生。",
      "**At about six months, when your baby sits up and watches your spoon.** Give one new thing at a time, and wait three days before the next. If your baby came early, ask the doctor first.",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /(请|约|邀).{0,8}(当|做)?.{0,4}舞伴|(请|约|邀).{0,10}(去|参加).{0,4}(舞会|毕业晚会)|\bask(ing)? (\w+ ){1,4}to (the )?(\w+ )?(prom|formal|dance|homecoming|ball)\b/,
    doings: [],
    name: ["开口", "day for it"],
    ask: [
      "**明天就问，别等日子，好舞伴先被约走。**找个只有你们俩的时候，一句就够：“舞会你愿意跟我一起去吗？”答不去，就笑一笑，说“那到时候见”。",
      "**The next time you see each other. Don't wait for a day, or somebody else will ask.** Do it when you're alone: “Would you go to the dance with me?” If it's a no, smile and say, “See you there, then.”",
    ],
    isAnyDay: true,
    tip: ["", ""],
  },
  {
    words:
      /求婚|表白|告白|\b(propos(e|al|ing)|pop(ping)? the question|ask(ing)? [^,.]{1,24} to marry (me|us)|ask(ing)? (her|him|them|\w+ \w+) out|ask(ing)? (her|him|them) to be my (girlfriend|boyfriend|partner)|tell (him|her|them) (that )?i (like|love))\b/,
    doings: [],
    name: ["表白", "day for it"],
    patience: 14,
    needs: "leisure",
    tip: [
      "挑两个人都不赶时间的傍晚，话越短越好。",
      "Pick an evening when neither of you has to be anywhere, and keep it short.",
    ],
  },
  {
    words:
      /结婚|婚礼|婚宴|(?<!(岁|满月|百天|生日|升学|大寿).{0,6})办酒|喜酒|完婚|大婚|出嫁|嫁|娶|接亲|迎亲|\b(wedding|marry|married|marrying|marriage|bride|groom)\b/,
    doings: ["嫁娶"],
    name: ["嫁娶", "wedding day"],
    verb: "办",
    ready: 28,
    isInvited: true,
    needs: "guests",
    tip: ["{month}的周末订得早，今天就先问场地。", "Weekends in {month} go early, so ask the venue today."],
  },
  {
    words:
      /带(男|女)?(朋友|对象).{0,4}(回家|见)|见(双方)?(家长|父母|公婆|岳父|岳母)|双方家长|\bmeet(ing)? (the|his|her|my|each other's) (parents|family|in-laws)\b/,
    doings: ["会友"],
    name: ["见面", "day to meet"],
    patience: 14,
    ready: 3,
    needs: "guests",
    tip: ["先问清楚两边的长辈不吃什么。", "Find out beforehand what the elders don't eat."],
  },
  {
    words:
      /(正月|年后|节后|过完年|初[一二三四五六七八九十])[^，。,]{0,8}(开门|开张|开市|营业|做生意)|(店里?|铺子|馆子)[^，。,]{0,8}(开工|开门)/,
    doings: ["开市"],
    name: ["开市", "day to open"],
    verb: "开",
    isSoon: true,
    tip: [
      "头一天货备少一点，红包和零钱备多一点。",
      "Stock a little less than usual for the first day, and have plenty of change.",
    ],
  },
  {
    words:
      /(年后|节后|过完年|初[一二三四五六七八九十]|公司|工厂|店里?)[^，。,]{0,8}(开工|复工|开门)|^(?!.*\b(maternity|leave|vacation|sick|surgery)\b).*\bback to work\b/,
    doings: ["开市"],
    name: ["开市", "day to open"],
    verb: "开",
    isSoon: true,
    needs: "workday",
    tip: [
      "头一天先打扫、对账，大单子第二天再接。",
      "Use the first day to tidy up, and take big orders on the second.",
    ],
  },
  {
    words:
      /^(?!.*(开业|开张|重新开门|坟|墓|\b(re-?)?open(ing)?\b)).*(装修|翻新|改造|开工|施工|动工|动土|上梁|盖房|封顶|装.{0,3}(空调|热水器|地暖|门|窗)|修(房|屋顶|厨房|浴室)|\b(renovat\w*|remodel\w*|construction|build(ing)? (a|the|our|my)|repairs?)\b)/,
    doings: ["修造", "动土"],
    name: ["动工", "day to begin building"],
    verb: "动工",
    ready: 7,
    needs: "workday",
    tip: [
      "开工前给邻居打声招呼，把水管和电线的位置拍下来。",
      "Tell the neighbors first, and take pictures of where pipes and wires run.",
    ],
  },
  {
    words: /收房|交房|验房|拿钥匙|\b(get|pick up|collect) the keys\b/,
    doings: ["入宅", "交易"],
    name: ["收房", "day for the keys"],
    needs: "workday",
    tip: [
      "白天去，水龙头全打开，每个插座都试一下，再签字。",
      "Go in daylight, turn on every tap and try every socket before you sign.",
    ],
  },
  {
    words:
      /搬|乔迁(?!宴|酒|饭|聚)|入住|入宅|入伙|新家|新房|\b(movers|mov(ed?|ing)( (house|home|in|out|to|into))?|(?<!\b(sign\w*|papers|closing)\b.{0,24})new (home|house|flat|apartment))\b/,
    doings: ["移徙", "入宅"],
    against: ["移徙", "入宅", "出行"],
    name: ["搬家", "moving day"],
    verb: "搬",
    ready: 3,
    hours: [4, 8],
    tip: [
      "第一晚要用的东西单独装一箱，最后上车，最先打开。",
      "Pack one box for the first night. Load it last and open it first.",
    ],
  },
  {
    words: /上线|发布|发售|首发|上架|开播|\b(launch\w*|releas\w+|go(ing)? live|publish\w*)\b/,
    doings: ["开市"],
    name: ["发布", "day for a launch"],
    verb: "发",
    ready: 3,
    needs: "workday",
    tip: [
      "上午发，出了问题当天就有人修。",
      "Do it in the morning, so that whatever breaks gets mended the same day.",
    ],
  },
  {
    words:
      /开业|开张|开市|创业|剪彩|新店|注册公司|开[^，。,]{0,8}(店|馆|铺|公司|工作室|餐厅|诊所)|\b((re-?)?opening|(re-?)?open (a|the|my|our)|start (a|my|our) (business|company|shop|restaurant))\b/,
    doings: ["开市"],
    name: ["开市", "day to open a business"],
    verb: "开",
    ready: 28,
    tip: [
      "先请熟人试一天，正式开门时就不慌了。",
      "Let friends try it out for a day first, and the real opening will be calm.",
    ],
  },
  {
    words:
      /买房|卖房|房子?[^，。,]{0,4}卖|过户|房产证|购房|房贷面签|\b(clos(e|ing) on (a|the|our|my) (house|home|condo)|buy(ing)? (a|the|our) (house|home|apartment|condo)|sell(ing)? (a|the|our|my) (house|home|apartment|condo))\b/,
    doings: ["立券", "交易"],
    name: ["签约", "day for signing"],
    verb: "签",
    needs: "office",
    office: ["办手续的地方", "the office"],
    tip: ["合同先带回家读一晚，再签。", "Take the contract home and read it for an evening before you sign."],
  },
  {
    words: /提车|买车|取车|新车|\b(new|buy(ing)? a|pick(ing)? up (the|my|our)( new)?) car\b/,
    doings: ["交易", "出行"],
    name: ["提车", "day to pick up a car"],
    tip: ["白天去，绕着车看一圈，再签字。", "Go in daylight, and walk around the car once before you sign."],
  },
  {
    words:
      /护照|签证|身份证|(转学|入学|入职|离职)手续|驾照|户口|居住证|社保|公积金|公证|\b(passport|visa|dmv|driver'?s licen[cs]e|id card|notary)\b/,
    doings: [],
    name: ["办证件", "day for the papers"],
    patience: 14,
    needs: "office",
    office: ["办证窗口", "the office"],
    tip: [
      "先在网上约号，再照着清单把材料对一遍。",
      "Book a slot online, and check what the photo has to look like.",
    ],
  },
  {
    words: /签约|签合同|合同|签字|签(?!证)|租房|成交|交易|\b(sign(ing)?|contract|agreement|lease|deal)\b/,
    doings: ["立券", "交易"],
    name: ["签约", "day for signing"],
    verb: "签",
    needs: "workday",
    tip: [
      "条款自己读一遍，不懂的当场问。",
      "Read the terms yourself, and ask about what you don't understand.",
    ],
  },
  {
    words: /面试|复试|求职|应聘|\b(job )?interview\w*\b/,
    doings: ["求职"],
    name: ["面试", "day for an interview"],
    needs: "workday",
    hours: [5, 8],
    set: [
      "时间要是对方定的，照去就好，哪天都不影响你答得好不好。",
      "If they set the time, just go: the day won't change how well you answer.",
    ],
    tip: [
      "今晚写下最想让他们记住的三句话。",
      "Tonight, write down the three things you want them to remember.",
    ],
  },
  {
    words:
      /辞职|离职|裸辞|跳槽|不干了|\b(resign\w*|quit(ting)?( my job)?(?! (smoking|drinking|sugar))|(give|hand in|put in) (my )?notice)\b/,
    doings: [],
    name: ["提离职", "day to give notice"],
    patience: 14,
    needs: "workday",
    tip: ["新工作的书面通知到手了，再开口。", "Say nothing until you have the new offer in writing."],
  },
  {
    words:
      /加薪|涨工资|升职|(老板|领导|经理|主管)(谈|聊)|调岗|\b(raise|promotion|talk to my (boss|manager))\b/,
    doings: [],
    name: ["谈这件事", "day for that talk"],
    patience: 14,
    needs: "workday",
    isNotOverChristmas: true,
    tip: [
      "先约二十分钟，带上今年做成的三件事，每件一个数字。",
      "Ask for twenty minutes, and bring three things you got done this year, each with a number in it.",
    ],
  },
  {
    words:
      /入职|上任|报到|上班|新工作|\b((back|return(ing)?) (to|at) work|back from (maternity )?leave|first day|start(ing)? (my|the|a) (new )?job|new job)\b/,
    doings: ["上任"],
    name: ["上任", "day to start a job"],
    needs: "workday",
    set: ["日子要是公司定的，照去就好。", "If the company sets the day, just go."],
    tip: ["头一天只记三个人的名字就够了。", "On the first day, three names are enough to remember."],
  },
  {
    words:
      /考试|考研|高考|中考|考公|考级|考证|考驾照|路考|科目[一二三四]|雅思|托福|答辩|\b(exams?|driving test|road test|tests?|thesis defen[cs]e)\b/,
    doings: ["入学"],
    name: ["考试", "day for an exam"],
    needs: "workday",
    set: [
      "日子要是已经定了，照去就好，考的还是你会的那些。",
      "If the date is fixed, just go: they'll ask what you've learned either way.",
    ],
    tip: [
      "前一晚把证件和笔放进包里，早点睡。",
      "Put your ID and pens in the bag the night before, and go to bed early.",
    ],
  },
  {
    words:
      /入学|开学(?!(以|之)?前)|上学|报名|报班|拜师|学(车|琴|画|游泳|习)|读书|培训|幼儿园|\b(school|kindergarten|enroll\w*|course|class|lessons?|start(ing)? to learn)\b/,
    doings: ["入学"],
    name: ["入学", "day to begin learning"],
    needs: "workday",
    tip: ["头一周只求坐得住，不求学得快。", "For the first week, just show up. Being quick can wait."],
  },
  {
    words: /理发|剪发|剪.{0,3}(短|长|新)发|换.{0,2}发型|剪头|头发|刘海|烫发|染发|\b(hair\w*|barber|bangs)\b/,
    doings: ["沐浴"],
    name: ["理发", "day for a haircut"],
    patience: 14,
    verb: "剪",
    tip: [
      "理发在老黄历里归沐浴管。带一张照片去，比说十句都清楚。",
      "To the almanac, that's part of bathing. Bring a picture. It says more than ten sentences.",
    ],
  },
  {
    words:
      /(接|买|领|抱)[^，。,]{0,5}(宠物|猫|狗|兔)|养一?[条只个]?(宠物|猫|狗|鸟|兔)|接(它|狗狗?|猫猫?|毛孩子)回|\b(kitten|puppy|(adopt\w*|get(ting)?|bring(ing)? home) (a|an|our|my|the)( new)? (pet|cat|dog|rabbit))\b/,
    doings: ["纳畜"],
    name: ["接它回家", "day to bring a pet home"],
    verb: "接",
    needs: "leisure",
    tip: [
      "头三天留一个安静角落，让它自己走出来。",
      "Give it a quiet corner for three days, and let it come out by itself.",
    ],
  },
  {
    words: /安床|换床|新床|婴儿床|买床|床|\b(beds?|crib|cot)\b/,
    doings: ["安床"],
    name: ["安床", "day to place a bed"],
    verb: "安",
    tip: [
      "床头靠实墙，躺下试试光从哪边来。",
      "Set the headboard against a solid wall, and lie down once to see where the light falls.",
    ],
  },
  {
    words:
      /(种|栽).{0,6}(大蒜|蒜|郁金香|水仙|风信子|球根)|\b(plant\w*|put in)\b.{0,16}\b(garlic|tulips?|daffodils?|crocus(es)?|hyacinths?|bulbs?)\b|\b(garlic|tulips?|daffodils?|bulbs?)\b.{0,16}\b(planted|in the ground)\b/,
    doings: ["栽种"],
    name: ["栽种", "day for planting"],
    patience: 14,
    isSoon: true,
    verb: "种",
    tip: [
      "球根要先冷一冬才长得好，赶在土冻硬以前种下。已经冻硬了，就先种在盆里，放在外面。",
      "They need the cold, so get them in before the ground freezes. If it's frozen already, start them in a pot outdoors.",
    ],
  },
  {
    words:
      /栽|(?<![这那哪各多几一两某何物品])种(?![类种人事地植子])|种地|播种|植树|移盆|换盆|\b(plant(ing)?|sow(ing)?|seeds?|garden\w*|repot\w*)\b/,
    doings: ["栽种"],
    name: ["栽种", "day for planting"],
    patience: 14,
    isSoon: true,
    verb: "种",
    ask: [
      "**先看种子袋背面写的月份，它比黄历准。**菜和花多半等夜里不结冰了再种，屋里的盆哪天都行。说个月份，我来挑日子。",
      "**Go by the month on the seed packet first.** Most things wait until the nights are free of frost, and pots indoors can be done on any day. Name a month, and I'll find the day.",
    ],
    tip: ["种下后先浇透一次，再让它自己缓两天。", "Water it well once, then leave it alone for two days."],
  },
  {
    words: /迁.{0,4}坟|坟.{0,3}迁|修坟|立碑|捡骨|拾骨|起骨|进塔|晋塔|\b(headstone|tombstone)\b/,
    doings: ["安葬"],
    name: ["安葬", "day for a grave"],
    verb: "办",
    ready: 7,
    patience: 120,
    isNotInFirstMonth: true,
    tip: [
      "先问墓园要办什么手续。家里的长辈要是只认清明或者冬至前后，就听长辈的。",
      "Ask the cemetery first what papers it takes, and the elders of the family whether they'd rather wait for Qingming.",
    ],
  },
  {
    words: /洗礼|受洗|\b(baptism|baptized?|christening|communion|bar mitzvah|bat mitzvah)\b/,
    doings: [],
    name: ["这件事", "day for it"],
    needs: "leisure",
    tip: ["先问教堂哪个星期天有空。", "Ask which weekends are free there."],
  },
  {
    words: /扫墓|上坟|烧纸|\b(visit(ing)? (the|his|her|my) \w*( )?grave|tomb.?sweeping)\b/,
    doings: [],
    name: ["扫墓", "day to visit a grave"],
    patience: 14,
    needs: "leisure",
    tip: ["早一点出门，带一块抹布和一瓶水。", "Go early, and bring a cloth and some water."],
  },
  {
    words:
      /开光|供奉|祭|祈福|拜(神|佛|祖|山)|哪天拜|求(姻缘|平安|签)|月老|烧香|上香|还愿|寺|庙|教堂|\b(pray\w*|temple|ancestors?|offering|worship|church)\b/,
    doings: ["祭祀", "祈福"],
    name: ["祭祀祈福", "day for prayers"],
    tip: ["心意到了就好，香烛一份便够。", "What you mean is what counts. One stick of incense will do."],
  },
  {
    words: /看望|探望|探病|去(医院|病房)看(?!病|医生|牙)|\bvisit(ing)? .{0,20}\b(hospital|sick)\b/,
    doings: [],
    name: ["探病", "day for a visit"],
    ask: [
      "**能去就去，不用挑日子。**先问清楚探视时间，再问一句想吃什么。坐半个小时就够，病人容易累。",
      "**Go when you can. No day needs choosing for that.** Ask about visiting hours, and what they'd like you to bring. Half an hour is enough; sick people tire quickly.",
    ],
    tip: ["先问清楚探视时间，坐半个小时就够。", "Ask about visiting hours first. Half an hour is enough."],
  },
  {
    words:
      /体检|牙|智齿|疫苗|复查|看病|看医生|就诊|挂号|检查|\b(checkup|check-up|dentist|root canal|braces|tooth|teeth|doctor|vaccin\w*|shot|physical)\b/,
    doings: ["求医"],
    name: ["看医生", "day for the doctor"],
    patience: 14,
    needs: "workday",
    set: [
      "约得到哪天就是哪天。要是疼，或者越来越重，今天就去。",
      "Take the first day you can get. If it hurts or gets worse, go today.",
    ],
    tip: ["想问的先写下来，带一张纸去。", "Write down what you want to ask, and take the paper along."],
  },
  {
    words: /吵架|吵一架|打架|\b(argue|arguing|pick a fight|have a fight|fight with)\b/,
    doings: [],
    name: ["吵架", "day for a fight"],
    ask: [
      "**哪天都不适合。**要说的话，等两个人都吃饱睡够了再说。",
      "**No day is good for a fight.** Say what you have to say when you've both eaten and slept.",
    ],
    tip: ["先吃饭，再开口。", "Eat first, and talk afterward."],
  },
  {
    words:
      /戒(烟|酒|糖|奶茶|手机|熬夜)|减肥|减重|健身|跑步|早起|早睡|锻炼|\b((start|begin|go on) (a|my|the) diet|diet|work(ing)? out|(start|begin) (running|exercising)|(quit|quitting|stop|stopping) (smoking|drinking|sugar|vaping)|gym|jogging|couch to 5k)\b/,
    doings: [],
    name: ["开始", "day to begin"],
    onHoliday: [
      "**过节那天别开始。**好好吃，好好玩，节后第一个平常的日子再动手。",
      "**Not on a holiday.** Enjoy it, have the pie, and start on the first ordinary day after it.",
    ],
    ask: [
      "**今天就开始，不用挑日子。**头一周定得小一点，做得到最要紧。",
      "**Start today. It needs no special day.** Keep the first week small enough to manage.",
    ],
    tip: ["头一周定得小一点。", "Keep the first week small."],
  },
  {
    words:
      /道歉|和好|谈心|谈(一)?谈|说清楚|\b(apologi[sz]\w*|make up with|(have a|talk) (talk|to)|reconcil\w*)\b/,
    doings: ["会友"],
    name: ["谈心", "day for a talk"],
    patience: 14,
    tip: ["先说自己的那一半，说完就听。", "Begin with your own half of it, and then listen."],
  },
  {
    words:
      /生日|[金银]婚|钻石婚|满.{1,3}岁|满月|百日|百天|周岁|抓周|寿宴|寿辰|大寿|过寿|\b(birthday|anniversary|surprise (party|\d0th)|(18|21|[3-9]0)(th|st) (party|bash))\b/,
    doings: ["会友"],
    name: ["请客", "day for a party"],
    verb: "请",
    needs: "guests",
    ask: [
      "**正日子是几号？**把日期写上，我看那天行不行。老规矩是可以早过，不晚过，所以多半选前面最近的周末。",
      "**What's the date itself?** Write it down, and I'll tell you about that day. By custom a birthday is celebrated early rather than late, so it's mostly the weekend before.",
    ],
    tip: ["先问最想请的三个人有没有空。", "Ask the three people you want most whether they're free."],
  },
  {
    words: /年会|团建|公司聚餐|尾牙|\b(office party|team building|company (party|dinner|retreat))\b/,
    doings: ["会友"],
    name: ["会友", "day for company"],
    verb: "办",
    ready: 7,
    needs: "workday",
    tip: [
      "定在上班的日子，想早走的人也好走。",
      "Keep it on a working day, so that whoever wants to can leave early.",
    ],
  },
  {
    words: /摆摊|摆地摊|跳蚤市场|卖旧货|\b((yard|garage|rummage|bake) sale|flea market)\b/,
    doings: ["交易"],
    name: ["买卖", "day for a sale"],
    patience: 28,
    verb: "摆",
    needs: "leisure",
    tip: ["零钱和袋子多备一些，先看天气。", "Have change and bags ready, and look at the weather first."],
  },
  {
    words: /纹身|刺青|\btattoos?\b/,
    doings: [],
    name: ["纹身", "day for a tattoo"],
    patience: 14,
    tip: [
      "去之前吃饱，别喝酒。后面两个星期不能泡水，也别晒。",
      "Eat before you go, and no alcohol. For two weeks after it, stay out of the pool and the sun.",
    ],
  },
  {
    words:
      /聚会|聚餐|请客|酒席|摆酒|设宴|乔迁|暖房|派对|同学会|\b(party|housewarming|reunion|baby shower|barbecue|bbq)\b/,
    doings: ["会友"],
    name: ["请客", "day for a party"],
    verb: "办",
    ready: 7,
    needs: "guests",
    tip: [
      "先问最想请的三个人有没有空，再告诉大家。",
      "Ask the three people you want most before you tell the rest.",
    ],
  },
  {
    words:
      /约会|相亲|见面|会友|吃饭|看(电影|展|演出|话剧)|逛街|唱歌|泡温泉|(?<!借.{0,4})朋友(?!圈)|见网友|\b((first|blind|second) date|date (night|with)|dinner|lunch|meet(ing)? (up|a|my|him|her)|friends?)\b/,
    doings: ["会友"],
    name: ["见面", "day to meet"],
    patience: 14,
    needs: "leisure",
    tip: ["找个说话不用喊的地方。", "Pick a place where you needn't shout."],
  },
  {
    words:
      /爬山|徒步|钓鱼|露营|野餐|滑雪|划船|赶海|骑行|\b(hik\w+|picnic|camping|fishing|ski\w*|sail\w*|bike ride)\b/,
    doings: ["出行"],
    name: ["出门", "day for an outing"],
    patience: 14,
    needs: "leisure",
    tip: ["先看天气，再看黄历。", "Look at the weather first, and at the almanac second."],
  },
  {
    words:
      /出行|旅行|旅游|出差|出国|出发|动身|(哪天|几号|什么时候)走|远行|自驾|(?<!接.{0,3})回(家|老家|国|去)|去(三亚|海南|云南|北京|上海|西藏|新疆|成都|日本|泰国|香港|欧洲|海边)|出门|去[^，。,]{1,6}玩|\b(travel\w*|trip|journey|flight|fly(ing)?|vacation|holiday|leave for|go home|(take \w+( \w+)?|drive|go) to (the (beach|coast|mountains|lake)|italy|france|paris|london|spain|japan|china|mexico|hawaii|florida|california|europe|disney\w*))\b/,
    doings: ["出行"],
    name: ["出行", "day for travel"],
    verb: "走",
    ready: 3,
    tip: ["证件和充电器前一晚放在门口。", "Put your papers and charger by the door the night before."],
  },
  {
    words: /扫除|打扫|清洁|收拾|断舍离|整理|扔东西|\b(clean\w*|declutter\w*|tidy\w*)\b/,
    doings: ["扫舍"],
    name: ["打扫", "day for cleaning"],
    patience: 14,
    verb: "扫",
    needs: "leisure",
    tip: ["从一个抽屉开始，做完就算赢。", "Begin with one drawer. Once it's done, you've won."],
  },
  {
    words: /拍照|全家福|证件照|写真|\b(photos?|pictures?|photo shoot)\b/,
    doings: [],
    name: ["拍照", "day for photos"],
    patience: 14,
    needs: "leisure",
    tip: [
      "上午的光最柔，衣服前一晚先试。",
      "The light is softest in the morning. Try on the clothes the night before.",
    ],
  },
  buying,
];

/** What the almanac has no word for, or what wasn't said. */
export const anything: Occasion = {
  words: /^/,
  doings: [],
  name: ["办事", "good day"],
  patience: 14,
  tip: ["", ""],
};

/** Whatever it is, somebody has to be at work for it. */
const atAnOffice: Occasion = {
  words:
    /人事|老板|领导|经理|主管|客服|物业|居委会|街道办|事务所|\b(hr|human resources|(?<!home )office|boss|manager|supervisor|principal|accountant|agency|bank|city hall|council)\b/,
  doings: [],
  name: ["办事", "day for it"],
  patience: 14,
  needs: "workday",
  tip: ["先打个电话，问清谁在、几点有空。", "Call first, and ask who'll be there."],
};

/** 我哥结婚，我哪天请假回去: what a day is wanted for stands beside the question for it. */
const asking = /[^,，。.!！?？;；]*(哪天|哪一天|几号|啥时候|什么时候)[^,，。.!！?？;；]*/;

/**
 * Looks in three places, from the narrowest to the widest: the clause that holds the question, the
 * whole text, and at last the words for somebody at work. In 我哥结婚，我哪天请假回去 the clause is 我哪天请假回去,
 * and its 回去 finds travel; the whole text would have found the wedding, which stands earlier in
 * the table. The result is undefined when nothing matches, and never anything, so a caller can
 * still tell an unknown purpose from a known one. The text has to be in small letters already,
 * because the patterns don't ignore case: HR wouldn't be recognized, but hr is.
 */
export function occasionMeant(text: string) {
  // Working hours mentioned in passing would otherwise be taken for starting a job, since 上班 is
  // among the words of that entry. 工作日都得上班，什么时候有空 becomes ，什么时候有空 and matches nothing, which is
  // right, as no purpose was told. Only 上班 straight after such a word, with at most 都, 得 or 要
  // between them, is removed, so 哪天去上班 still means the job. Everything below has to use plan and
  // not text, or the removed words would come back.
  const plan = text.replace(/(平时|平常|白天|工作日)(都|得|要)*上班/g, "");
  // The order of the table is the priority. 领证结婚 matches both the registry office and the wedding;
  // the office stands first, so the day has to be one on which it's open, and no four weeks of
  // notice for guests are asked. When adding an entry, put it before any broader one that shares
  // its words. None of the patterns has the g flag, and none should get it: test would then
  // remember its position between calls, and the same question could match once and fail the next
  // time.
  const find = (part: string) => occasions.find(({ words }) => words.test(part));
  // 动土 beside a grave is nobody's kitchen.
  const [clause] = (!/坟|墓|离婚|花.{0,4}搬/.test(plan) && asking.exec(plan)) || [];
  // clause is undefined if the text has no question word, or if it mentions a grave, a divorce or
  // plants to be moved; then meant is undefined, too, and the whole text decides. Otherwise the
  // clause goes first, and only a bare buying is doubted. In 我们看中一张床，哪天买好 the clause 哪天买好 gives
  // buying, so the whole text is searched and finds the bed. If that search finds nothing better,
  // it comes back to buying, because the clause is part of the text, so the doubt never loses a
  // match.
  const meant = clause && find(clause);
  // "When do I buy it?": what it is stands before.
  const found = meant && meant !== buying ? meant : find(plan);
  // atAnOffice isn't in the table, because its words, such as 老板 or bank, say who is involved and
  // not what is planned. Tried only now, it can't hide a raise, a loan or a contract that names
  // the same people. 哪天找物业 matches no entry, so it ends here and gets a workday, while 哪天好 matches
  // nothing at all and gives undefined. It's tested against plan like the others, not against the
  // clause alone, so a boss mentioned in another part of the text still counts.
  return found ?? (atAnOffice.words.test(plan) ? atAnOffice : undefined);
}
