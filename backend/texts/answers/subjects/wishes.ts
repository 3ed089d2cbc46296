/*
 * Turns the opening words of somebody's wish into a ready-made piece of advice in Chinese and
 * English. Control enters through wishNamed, which tidies the wish, looks at the story only to
 * settle what a bare "do it" refers to, and then walks the table from the top until a pattern
 * fits. What comes out is a whole entry: words for and mostly also against the thing, the reason,
 * a warning, and a next step. The table is fixed data and nothing is remembered between calls, so
 * the result depends on the three arguments and on the order of the entries.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/understanding/meaning";
import type { Lang } from "#/contract/common";
import type { Side, Step } from "./subject";

/**
 * What somebody would do, found by the first words of their own wish: ask him why, let her stop. It is said back to
 * them with one condition, whatever else their story is about.
 */
export type Wish = {
  /**
   * Sets one entry apart from the others; no two entries in the table share a name. The lookup
   * below doesn't read it. A wish is found by its `does` patterns and by its place in the list, so
   * a new name changes nothing about which wishes land here, while a changed pattern or position
   * does. An entry called "ask" therefore doesn't catch everything with asking in it, only what
   * its patterns let through and no earlier entry has taken.
   */
  name: string;
  /**
   * Belongs to the entry and not to the story, so it is the same for everybody whose wish lands
   * here. Three values occur in the table: "people" where the wish mostly touches somebody else,
   * "doing" for things like switching, buying or trying, and "rest" for letting it be, staying put
   * and giving things away. The patterns don't decide it. Quitting something stands under
   * "people", since its advice is about whoever counts on you. Choose it by what the advice speaks
   * about, and not by the verb.
   */
  side: Side;
  /**
   * Both patterns are tied to the start of the wish, so a word further in counts only as part of
   * an opening. The English ones are in small letters without the i flag and rely on a lowered
   * wish. `your \w+` takes exactly one word: "give your brother another chance" fits, "give your
   * older brother another chance" doesn't. Chinese has no word breaks for \b to find, so short
   * gaps such as .{1,4} leave room for a name. The lookaheads hand an opening on: 提(?!醒) passes
   * over 提醒, which the "say" entry then takes.
   */
  does: readonly [zh: RegExp, en: RegExp];
  /** Follows a yes. */
  how: Pair;
  /** Follows "not yet". Without it no draw speaks against the thing. */
  wait?: Pair;
  /** Only there may a draw speak against it. */
  waitsIn?: Matter;
  /**
   * The reason behind the advice. `how` and `wait` come as two, and so do `yes` and `no`, but
   * there is one `means` for the wish, so its wording has to hold whether the answer leans toward
   * the thing or away from it. "A message promises nothing" fits both sending today and sleeping
   * on it. Braces such as {him|them} or {he dreads|they dread} may stand here and in `how`, `wait`
   * and `watch`. They leave this code unfilled, and the verb goes inside them where it has to
   * agree. The two languages needn't both have them.
   */
  means: Pair;
  /** In English it begins small, after a colon. */
  watch: Pair;
  /**
   * The next thing to do when the answer is for it, and required, so that no wish ends without
   * one. The table writes a step in two ways and never mixes them. With `when`, which is "today"
   * or "week" here, the English text begins small, as the rest of a sentence: "write down what
   * it's about". With `label`, the text opens with words in quotation marks that somebody can say
   * as they stand. Keep to the matching form when you change one into the other, or the capital
   * letter will be wrong.
   */
  yes: Step;
  /**
   * The step for holding back, usually smaller and easier to undo than `yes`: write the message in
   * your notes instead of sending it. In the table it stands only beside a `wait`, because without
   * one nothing speaks against the thing and there is no answer for this step to follow. The
   * reverse isn't required: "press" and "see-less" have a `wait` and no `no`, so code that reads
   * an entry must be ready to find this one absent even when `wait` is there.
   */
  no?: Step;
};

/**
 * The order is part of the meaning, because the first entry that fits wins and several openings
 * fit more than one. "Call him out" belongs to "complain" and would be taken for a phone call if
 * "reach-out" stood above it. "Let it be" has to meet "let-it-be" before "allow", which also takes
 * "let it". "Stop selling cakes" is a change to the business only because "run-differently" comes
 * before "stop-doing", and 去找老板 is a complaint only because "complain" comes before "visit".
 * Before you add or move an entry, try its openings against the patterns above it, and those below
 * against its own.
 */
const wishes: readonly Wish[] = [
  {
    name: "second-chance",
    side: "people",
    does: [
      /^(再)?(给.{1,4}(一次)?机会|相信.|信[他她])/,
      /^(give (him|her|them|it|us|your \w+) (another|a second|one more|a) (chance|try|shot|go)|take (him|her) back|trust)\b/,
    ],
    how: ["只有这一次，条件先当面说清。", "This once, and with a condition that you've both said out loud."],
    wait: [
      "先看一个月，看做的，不看说的。",
      "Watch for a month first, and go by what's done, not by what's said.",
    ],
    means: [
      "没有条件的机会，过两个月就忘了。说得出哪一样要变，才看得出变没变。",
      "A chance without a condition is forgotten in two months. If you can name what has to change, you'll see whether it does.",
    ],
    watch: [
      "动过手、吓过你的，不用给机会。先顾自己的安全。",
      "nobody who has hit or frightened you needs another chance. Your safety comes first.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我愿意再试一次。我需要看到一样变化：……。一个月后我们再谈。”",
        "“I'd like to try again. There's one thing I need to see change. Let's talk about it in a month.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下最近三次说到的事，做到的打个勾。勾有几个，心里就有数了。",
        "write down the last three promises, and tick the ones that were kept.",
      ],
    },
  },
  {
    name: "complain",
    side: "people",
    does: [
      /^(去|直接|也)?(举报|投诉|告状|越级|找(领导|老板|主管|经理|人事|物业|学校)|反映|当面对质|质问|维权)/,
      /^(confront|report|complain|go (over|to (hr|the (boss|manager|owner|principal|school|landlord|union)))|call (him|her|them) out|stand up|file)\b/,
    ],
    how: [
      "先跟本人说一次，再带上日期和事情去。",
      "But talk to {him|them} once before that, and bring dates instead of anger.",
    ],
    wait: [
      "先跟本人说你看见的，给一个星期。",
      "First tell {him|them} what you've noticed, and give it a week.",
    ],
    means: [
      "听你说的人多半会问两句：到底出了什么事？跟本人说过没有？两句都答得上，就没那么容易把你打发走。",
      "Whoever you turn to will ask what happened, and whether you've talked about it. With both answered, you're hard to wave away.",
    ],
    watch: [
      "只说自己看见的。“大家都这么说”，谁也帮不上。",
      "stay with what you saw yourself. “Everybody says so” convinces nobody.",
    ],
    yes: {
      when: "today",
      text: [
        "写下最近三次：哪天，什么事，你为它多花了什么。再约十分钟。",
        "write down the last three times: the day, what happened, and what it cost you. Then ask for ten minutes.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“最近三次都是这样，我想知道是怎么定的。”说完停下来听。",
        "“It's gone this way three times now. How is that decided?” Then listen.",
      ],
    },
  },
  {
    name: "reach-out",
    side: "people",
    waitsIn: "love",
    does: [
      /^(主动|先|再)?(联系|回[信他她复消]|发(消息|信息|微信|短信)|给.{1,6}(打电话|发|写信|回)|打(个)?电话|写信|加.{0,4}微信)/,
      /^(text|call(?! (the )?(police|cops|city|911|landlord))|write (back|to|him|her|them)|message|email|reach out|reply|answer|respond|contact|dm|follow up|check in|nudge|send (him|her|them|a) (\w+ )?(text|message|card|letter|email|note))\b/,
    ],
    how: [
      "三句话就够，别的今天都不用定。",
      "Three sentences are enough, and you needn't decide anything else today.",
    ],
    wait: [
      "今天写好，明天再看一遍，还像你说的话，就发。",
      "Write it today, and send it tomorrow if it still sounds like you.",
    ],
    means: [
      "发一条消息，不等于答应后面的事。想走多近，可以一步一步来。",
      "A message promises nothing. How close you want to be, you can find out one step at a time.",
    ],
    watch: [
      "别半夜发。没有回，也别接着发第二条。",
      "not late at night, and no second one before there's an answer.",
    ],
    yes: {
      when: "today",
      text: [
        "写三句：出了什么事，你想要什么，再问一句。多的都删掉。",
        "write down what it's about, what you'd like, and one question. Cut the rest.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先写在备忘录里，收件人空着，免得手滑。",
        "write it in your notes, where it can't be sent by accident.",
      ],
    },
  },
  {
    name: "ask",
    side: "people",
    does: [
      /^(去|也|直接|主动|先|再|当面)?(问|约[他她]|邀请|请(?!假|客).|(把.{1,8})?要回|表白)/,
      /^(ask|invite|make the first move)\b/,
    ],
    how: ["一句话问完，就问一次。", "One plain sentence is enough."],
    means: [
      "最坏也就是听到一个“不”，一分钟就过去了。自己猜，要猜好几个星期。",
      "The worst you can hear is no, and that's over in a minute. Guessing takes weeks.",
    ],
    watch: [
      "别摆一串理由。问完就停，等对方答。",
      "don't pile reasons on top. Ask, and then leave room for the answer.",
    ],
    yes: {
      when: "today",
      text: [
        "把那句话写下来，越短越好。下次见到就问，一时见不到，就发过去。",
        "write your question down, as short as you can. Ask it when you next meet, or send it if that's a long way off.",
      ],
    },
  },
  {
    name: "bring-up",
    side: "people",
    does: [
      /^(提(?!醒|分手|离职|前)|(当面|直接|主动)?(说破|点破|说穿|戳穿|拆穿)|说(出来|一声|一句|清楚|两句)|开口(说|提)?|(跟|和|对|向).{1,8}提)/,
      /^(say (some ?thin[g']?|anything)|mention|bring (it|this|that) up|push (it|back)|speak up|address|ask (him|her|them) to (stop|leave))/,
    ],
    how: [
      "一句说你看见的，一句说你想要的。",
      "One sentence about what happened, and one about what you'd like.",
    ],
    means: [
      "不说，你会一天比一天烦，对方却一点也不知道。说早了，只是小事。",
      "If you keep quiet, you'll be more annoyed every day, and nobody else will know. Said early, it's a small thing.",
    ],
    watch: [
      "单独说，别当着别人，也别翻旧账。",
      "do it alone and in a calm moment, and leave out everything that happened before.",
    ],
    yes: {
      label: ["可以这样开头", "You could begin with"],
      text: [
        "“有件小事想跟你商量，我们以后换个做法行不行？”",
        "“Could I bring up something small? I'd like us to find a way that works for both of us.”",
      ],
    },
  },
  {
    name: "let-it-be",
    side: "rest",
    does: [
      /^(算了|放下|不计较|不追究|就这么过去|当没发生)/,
      /^(let (it|this|that) (go|slide|be)|forget (it|about it|about this)|drop it|move on|get over it)\b/,
    ],
    how: [
      "不过先说一次。没说过就算了的，多半没真的过去。",
      "But say it once before you do. What was never said is rarely over.",
    ],
    means: [
      "放下是以后不再提、也不再算。做得到，你就轻了。做不到，那还是得谈。",
      "Letting go means not bringing it up again, and not keeping count. If you can do that, you'll feel lighter. If you can't, it needs a talk.",
    ],
    watch: [
      "是钱的话，先要一次，说个日子。要不回来，就当学费，以后不再借。",
      "if it's money, ask for it once, with a date. If it doesn't come, call it lost, and don't lend again.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这件事我心里一直搁着，今天说完就算了：……”",
        "“This has been on my mind, and I'd like to say it once and then be done with it.”",
      ],
    },
  },
  {
    name: "say",
    side: "people",
    does: [
      /^(去|也|直接|主动|先|再|当面|去学校|去公司|去单位|上门|把.{1,12})?(告诉|说(?!服)|讲|坦白|承认|道歉|提醒|挑明|开口|(跟|和|对|向).{1,8}(说|讲|谈|提|坦白|道歉))/,
      /^(tell|say (it|sorry|that)|admit|confess|talk|come clean|own up|apologi[sz]e|warn|let (him|her|them) know)\b/,
    ],
    how: [
      "挑个安静的时候，先说最要紧的那一句。",
      "Pick a quiet moment, and begin with the sentence that matters.",
    ],
    means: [
      "多数人受得了那件事，受不了的是最后才知道，或者从别人那里听来。",
      "Most people can take the news. What hurts is to hear it late, or from somebody else.",
    ],
    watch: [
      "别绕弯，也别发长消息。说完一句，就听对方说。",
      "no hints and no long messages. Say it, and then listen.",
    ],
    yes: {
      label: ["可以这样开头", "You could begin with"],
      text: ["“有件事我想自己告诉你，说完你再问我。”", "“There's something I'd like you to hear from me.”"],
    },
  },
  {
    name: "press",
    side: "people",
    does: [/^(逼|强迫|硬让|非让|催)/, /^(make (him|her|them|my \w+|your \w+)|force|push (him|her|them))\b/],
    how: [
      "先问清楚{他|对方}怕的是哪一样，把那一样去掉。",
      "But first find out what {he dreads|they dread} about it, and take that part away.",
    ],
    wait: ["先问清楚{他|对方}怕的是哪一样。", "First find out what {he dreads|they dread} about it."],
    means: [
      "说出来的理由，常常不是真的那一个。真的那一个，多半是一个人、一句话，或者觉得丢脸。",
      "The reason people give is often not the real one. Behind it there's mostly a person, a remark, or being ashamed of something.",
    ],
    watch: [
      "有人欺负、有人说身材难听，先管那个人，别管坚持不坚持。",
      "if somebody's picking on {him|them}, or making remarks about looks, deal with that first. It has nothing to do with staying power.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我不催你。要是只能改一样，改哪一样你就愿意去？”",
        "“I'm not going to push. If one thing could be different, what would make it all right?”",
      ],
    },
  },
  {
    name: "talk-out",
    side: "people",
    does: [/^(劝|说服)/, /^(talk (him|her|them|my \w+|your \w+) (out|into)|convince|persuade)\b/],
    how: ["不过用问的，别用劝的。", "But do it with questions, and not with reasons."],
    means: [
      "越劝，{他|对方}越得替自己的主意说话，说着说着就更信了。被问住的时候，人才会自己再想一遍。",
      "Every reason you give makes {him|them} defend the plan, and believe in it a little more. A good question makes people think again by themselves.",
    ],
    watch: [
      "最后定的是{他|对方}。话说绝了，以后出了事，就不会来找你。",
      "in the end it's {his|their} decision. If you burn the bridge now, nobody will come to you when it gets hard.",
    ],
    yes: {
      label: ["可以这样问", "You could ask"],
      text: [
        "“一年以后，平常的星期二你是怎么过的？哪一样最难？到时候我能帮上什么？”",
        "“What would an ordinary Tuesday look like in a year? What's the hardest part of it? And how could I help?”",
      ],
    },
  },
  {
    name: "stay-put",
    side: "rest",
    does: [
      /^(再?等|留|待|保持|继续|先不)/,
      /^(wait|stay|keep (going|on|at|waiting|trying|it as it is|my job|the job|your job)|hold (on|off|out)|hang on|stick|leave it|ride it out)\b/,
    ],
    how: ["今天就定好，到哪天再看一次。", "But decide today on what day you'll look at it again."],
    means: [
      "等也是一种决定，只要有个头。没有头的等，最后是别人替你定。",
      "Waiting is a decision, too, as long as it has an end. Without one, somebody else will decide for you.",
    ],
    watch: [
      "等的时候别闲着：把另一条路问清楚，真要走，一个星期就走得了。",
      "use the time. Find out what the other way would take, so that you could go within a week.",
    ],
    yes: {
      when: "today",
      text: [
        "写一句：“要是到……还没有……，我就……”，贴在看得见的地方。",
        "write one sentence, “If … hasn't happened by …, I'll …,” and put it where you see it.",
      ],
    },
  },
  {
    name: "allow",
    side: "people",
    does: [
      /^(让.{1,4}|同意|允许|支持|由着)/,
      /^(send (him|her|them|my \w+|your \w+)( to .*)?$|let (him|her|them|it|my|your|our|the)(?! (go|know|down)\b)|allow|support|agree|give in)\b/,
    ],
    how: [
      "一起说好一个条件，再定一个日子回头看。",
      "Agree on one condition, and on a day when you'll look at it again.",
    ],
    wait: ["先听{他|对方}说完，再说你担心哪一样。", "First hear {him|them} out, and say what worries you."],
    means: [
      "什么都不说就答应，以后很难收回；一口回绝，话就断了。有一个条件，两边心里都有底。",
      "A yes without conditions is hard to take back, and a plain no ends the talk. With one condition, you both know where you stand.",
    ],
    watch: [
      "家里或店里还有谁管这件事，先跟那个人说好，别一人一个说法。",
      "settle it first with whoever else has a say, so that nobody hears two different answers.",
    ],
    yes: {
      when: "week",
      text: [
        "坐下来十分钟，说好两样：这个月怎么过，月底看什么。",
        "sit down for ten minutes and agree on two things: how it goes for the next month, and what you'll look at then.",
      ],
    },
    no: {
      when: "today",
      text: [
        "问：“我要是答应了，对你来说会有什么不一样？”有时候要的是别的，那个更好办。",
        "ask, “What would be different for you if I said yes?” Sometimes there's an easier way to that.",
      ],
    },
  },
  {
    name: "run-differently",
    side: "doing",
    does: [
      /^(把.{1,6})?(涨价|提价|降价|打折|歇业|延长营业|(周|星期).{1,4}(关门|休息|不开))/,
      /^(close (?!friends|my eyes)|open (?!up\b)|raise (?!a |it |this )|lower|charge|offer|extend|expand|start (charging|selling|offering|closing|opening)|stop (selling|offering|taking))/,
    ],
    how: [
      "先试六个星期，提前两个星期告诉客人。",
      "Try it for six weeks, and let people know two weeks ahead.",
    ],
    wait: [
      "先把账算出来：这一块进多少，花多少。",
      "Add it up first: what does this part bring in, and what does it cost you?",
    ],
    means: [
      "试一阵的事，改得回来，客人也不会怪你。六个星期的账，比猜一年都准。",
      "What you're only trying out can be undone. Six weeks of figures tell you more than a year of guessing.",
    ],
    watch: [
      "有人靠这几个钟头拿工钱的，先跟他们说。",
      "if anybody's pay depends on it, tell them before you tell the customers.",
    ],
    yes: {
      when: "today",
      text: [
        "把最近四个星期的进账按天写成一列，留着六个星期后比。",
        "write down what each of the last four weeks brought in, day by day. You'll compare with it later.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问五个老客人：“要是改了，你会怎么办？”",
        "ask five regulars, “What would you do if I changed that?”",
      ],
    },
  },
  {
    name: "see-less",
    side: "people",
    does: [
      /^(少(来往|见|联系)|疏远|不(理|见|请|约)(他|她)|远离)/,
      /^(stop (inviting|seeing|talking|calling|texting|visiting|answering|hanging|helping)|avoid|see less of|distance myself|distance yourself)\b/,
    ],
    how: ["先换个见法，别一下子断。", "But change how you meet before you stop meeting."],
    wait: [
      "先换个见法：一起做点事，少坐着聊。",
      "First meet for something you can do together, with less time to talk.",
    ],
    means: [
      "合不来的常常是一个话题、一张饭桌，不是整个人。打球、看电影、散步的时候，你们也许还是老样子。",
      "Often it's one subject, or one dinner table, and not the whole person. On a walk or at a game, you may get along as you always did.",
    ],
    watch: [
      "每次见完都难受好几天的，不用给理由，慢慢少见就是。",
      "if you feel bad for days each time, you need no reason. See them less, and let it be.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个话题我们今天不聊，我想好好跟你待一会儿。”",
        "“Let's leave that subject at the door tonight. I'd like to have you here without it.”",
      ],
    },
  },
  {
    name: "stop-doing",
    side: "people",
    does: [
      /^(退出|不(干|做|去|管|参加)了?$|推掉|取消|放弃|辞掉|停掉|别(干|做)了)/,
      /^(quit|stop (?!(inviting|seeing|talking|calling|texting|visiting|answering|hanging|helping))|drop|give up|get out of|cancel|end|step down|back out|walk away)\b/,
    ],
    how: [
      "先定好哪天停，再告诉靠着你的人。",
      "Set the day, and tell whoever counts on you before anybody else.",
    ],
    wait: [
      "先把最累的那一块拿掉，过一个月再看。",
      "Take the hardest part out of it for a month, and then look again.",
    ],
    means: [
      "说得早，别人来得及安排，你也走得干净。拖到撑不住那天，两边都难看。",
      "If you say it early, others can plan, and you part as friends. The day you can't go on is the worst day to leave.",
    ],
    watch: [
      "先看清楚退了要赔什么、丢什么，再开口。",
      "find out what it costs you to stop before you say so.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我做到这个月底。交接的事我来写清楚。”理由不用说。",
        "“I'll do it until the end of next month, and I'll write down how everything works.” You needn't give a reason.",
      ],
    },
    no: {
      when: "week",
      text: [
        "挑出最累人的那一样，问问谁能接手一个月。",
        "pick the part that wears you out most, and ask who could take it for a month.",
      ],
    },
  },
  {
    name: "visit",
    side: "people",
    does: [
      /^(去(看|找|见)|(去)?(参加|赴约)|回去看|上门)/,
      /^(go\b(?! (back|over|for it|for the|ahead|through|gr[ae]y|vegan|to (college|school|hr|the (boss|manager|owner|police))))|drive (over|up|down|there|to)|visit|attend|stop by|come along|fly (out|over|there|home))/,
    ],
    how: [
      "先说一声几点到，也想好几点走。",
      "Let them know when you're coming, and decide beforehand when you'll leave.",
    ],
    means: [
      "最难的是进门前那一会儿。有个走的钟点，待一个钟头也算来过了。",
      "The worst part is before the door. With a time to leave, an hour is enough, and you were there.",
    ],
    watch: [
      "那里有让你害怕的人，就别去，也用不着解释。",
      "if anybody there frightens you, stay away. You owe no explanation.",
    ],
    yes: {
      when: "today",
      text: [
        "发一句：“我那天来，坐一个钟头。”告诉一个也在场的人，再想好怎么回来。",
        "tell one person who'll be there that you're coming, and until when. And know how you'll get home.",
      ],
    },
  },
  {
    name: "take-on",
    side: "people",
    does: [
      /^(接(受|下|手|这个)?|答应|签|当(?!真)|加入)/,
      /^(say yes|take (it(?! (away|back|off|out|down|apart))|on|the|this|that|over)|accept|sign(?! up)|run (the|his|her|their)|join|agree to)\b/,
    ],
    how: [
      "先说定要你做多少，给你什么。",
      "First settle how much they want from you, and what you get for it.",
    ],
    wait: [
      "先说清楚你要什么才答应，看对方怎么回。",
      "Say what you'd need for a yes, and see what they answer.",
    ],
    means: [
      "没点头以前，钟点、钱、到哪天为止，样样都好谈。点了头，就难了。",
      "Hours, money, an end date: all that is easy to talk about before your yes, and hard after it.",
    ],
    watch: [
      "“以后再说”就是没有。要一个日子，写下来。",
      "“we'll see about that later” means no. Ask for a date, and have it in writing.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我愿意。这样的话，我需要……。我们写下来，好吗？”",
        "“I'd like to. Let's write down the hours, the money, and when we'll look at it again.”",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢你想到我。照现在这样我做不了，条件变了再找我。”",
        "“Thank you for thinking of me. As it stands, I can't. If that changes, ask me again.”",
      ],
    },
  },
  {
    name: "help-out",
    side: "people",
    does: [
      /^(帮(?!我)|借(给|钱)|给.{1,6}(钱|出)|替.{1,6}(还|付|出)|资助)/,
      /^(help|lend|loan|pay for|pay (his|her|their)|cover|give (him|her|them|my \w+|your \w+) (money|the money|a loan|cash|\$?\d)|take (him|her|them) in|bail)\b/,
    ],
    how: ["给到哪一步、到哪天为止，先说清。", "Say beforehand how far your help goes, and until when."],
    wait: ["先问清楚这次要多少，下个月怎么办。", "First ask what it's for, and what happens next month."],
    means: [
      "说清楚的帮忙，帮完了还是一家人、还是朋友。没说清的，两边都在心里记账。",
      "Help with an end to it leaves you friends. Without one, you'll both keep a secret account.",
    ],
    watch: [
      "钱只给拿不回来也过得去的数。",
      "if it's money, give only what you could do without if it never comes back.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这一回我来，就到月底。以后的我们一起想办法。”",
        "“I can do this much, until the end of the month. After that, let's find another way together.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "换一样不花钱的：陪着跑一趟，一起把账理一遍。",
        "offer something else: an afternoon, a ride, or going through the bills together.",
      ],
    },
  },
  {
    name: "let-go-of",
    side: "rest",
    does: [
      /^(把.{1,10})?(卖|扔|丢|送人|处理掉)/,
      /^(sell(?! (\w+ )?(house|home|apartment|condo|business|farm|shop|land)\b)|throw (away|out)|toss|donate|get rid of|give away|give it (back|away))\b/,
    ],
    how: [
      "先拍张照，再问问家里有没有人想要。",
      "Take a picture first, and ask whether anybody close to you would like to have it.",
    ],
    wait: ["先放三个月，写上日期。", "Give it three months, and write the date down."],
    means: [
      "出了手就要不回来。三个月里一次也没想起，那就真用不着了。",
      "Once it's gone, it's gone. If you don't miss it for three months, you don't need it.",
    ],
    watch: ["值钱的，先问两家的价。", "if it's worth something, ask two people what they'd pay."],
    yes: {
      when: "week",
      text: ["定一个日子，那天以前办完，别在门口再堆一个月。", "set a day by which it's out of the house."],
    },
    no: {
      when: "today",
      text: [
        "挑最舍不得的一样留在手边，其余的先收好。",
        "keep what you love most within reach, and put the rest away.",
      ],
    },
  },
  {
    name: "change-over",
    side: "doing",
    does: [
      /^(换(?!运)|转(?!运|账)|搬)/,
      /^(switch|change (?!my mind)|transfer|move(?! (in|on)\b)|replace (?!(him|her|them)\b)|go back to)/,
    ],
    how: [
      "先弄清楚：最受不了的那一样，换了还在不在？",
      "But find out first whether what bothers you most would be gone.",
    ],
    wait: [
      "先问问现在这边，那一样能不能改。",
      "Ask first whether the one thing that bothers you could be changed where you are.",
    ],
    means: [
      "换一个地方，毛病有一半会跟着走。那一样真会消失，才值得折腾。",
      "Half of our troubles move along with us. If that one stays behind, it's worth the effort.",
    ],
    watch: ["新的没定下来，旧的先别退。", "don't give up the old one before you have the new."],
    yes: {
      when: "week",
      text: [
        "去新的那边待上半天，别的不看，就看那一样。",
        "spend half a day with the new one, and look at nothing but that.",
      ],
    },
    no: {
      when: "week",
      text: ["开口问一次，给一个月，到日子再看。", "ask for it once, give it a month, and then look again."],
    },
  },
  {
    name: "get-one",
    side: "doing",
    does: [
      /^(再)?(买|订|装|租|入手|办)/,
      /^(buy|order|install|rent|book|get (a|an|the|another|new|some|one)|upgrade|subscribe)\b/,
    ],
    how: [
      "先借一个用两天，或者问问用过一年的人。",
      "Borrow one for a weekend first, or ask somebody who's had one for a year.",
    ],
    wait: [
      "记在日历上，一个月后还想要，再买。",
      "Put it in your calendar. If you still want it in a month, go ahead.",
    ],
    means: [
      "过了一个月还想要的，多半用得上。别的，高兴的是挑的那几天。",
      "What you still want after a month, you'll use. With the rest, the fun is mostly in choosing.",
    ],
    watch: [
      "算每个月的，别只算头一天的：保养，地方，时间。",
      "count what it takes every month, and not just on the first day: money, room, and time.",
    ],
    yes: {
      when: "week",
      text: [
        "找一个有的人问：“早知道哪一样就好了？”",
        "find somebody who has one, and ask, “What do you wish you'd known?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下它要解决的那一件事，看手边有没有别的办法。",
        "write down what it's meant to solve, and see whether something you have would do.",
      ],
    },
  },
  {
    name: "have-a-try",
    side: "doing",
    does: [
      /^(去)?(试|学(?![校生院])|报名|报(?!警|复|仇)|开始|参加|考(?!虑)|竞选|写|做)/,
      /^(try|start|begin|learn|apply|sign up|enroll|audition|run for|take up|become|enter|host|organize|build|make (a|my|our|some)|go (back )?to (school|college|\w+ school)|go for it)\b/,
    ],
    how: ["先做最小的一回。", "Begin with the smallest piece of it."],
    wait: [
      "先看别人做一回，问问最烦的是哪一样。",
      "Watch somebody else do it first, and ask what the hardest part is.",
    ],
    means: [
      "没做过，难处和好处都是猜的。做过一回，就清楚多了。",
      "Until you've done it, both the good and the bad are guesses. After one try you'll know a lot more.",
    ],
    watch: [
      "一上来就要交一大笔、签一年的，先放一放。",
      "leave anything that wants a lot of money or a year's contract on the first day.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一个晚上，做一个钟头。做完记一句：想不想再来？",
        "take one evening and give it an hour. Afterward, note whether you'd like another.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个做过一年的人，问平常的一天是怎么过的。",
        "find somebody who's been at it for a year, and ask what an ordinary day is like.",
      ],
    },
  },
];

/** "Do it" is said of what others want, and of what somebody dreams of. */
const offered = /\b(wants?|asked|offer(ed|s|ing)?|needs?|begging) (me|us)\b/;

/** Wants the wish, and the story in which it stands. */
export function wishNamed(wish: string, text: string, lang: Lang) {
  const own = wish.toLowerCase().replace(/^do (it|this|that)\b/, offered.test(text) ? "accept" : "try");
  // Any language but "zh" is read with the English pattern. "Let her stop" passes "let-it-be",
  // which wants it, this or that, and "say", which wants "let her know", and is caught by "allow".
  // "Let her go" is barred there by the lookahead and fits nothing further down, so the result is
  // undefined, as it is for an empty wish. Callers have to handle that case. What they get
  // otherwise is the table's own entry and not a copy: writing to it would change the advice for
  // everybody after. The patterns carry no g flag, so testing them again and again gives the same
  // answer.
  return wishes.find(({ does }) => does[lang === "zh" ? 0 : 1].test(own));
}
