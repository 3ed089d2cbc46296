/*
 * Recognizes what somebody is telling in a conversation by Chinese and English patterns, and
 * supplies the wording to talk about it. `ownSubjects` carries both halves, the patterns and the
 * texts: sympathy first where there is some, then one question, then advice once the reply has
 * come. `alsoAbout` carries only patterns and points by name at a subject whose texts are kept
 * elsewhere, so its names have to agree with those exactly. Both tables are constant data with no
 * state. Their patterns overlap, so the order of the entries matters to a reader that stops at the
 * first match.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/understanding/meaning";

/**
 * One subject with its patterns and its half of the exchange. All fields but `warm` are required,
 * so an entry that lacks a question or advice doesn't compile. `wedding-money`, `gift` and
 * `say-no` are among those without `warm`, and whoever reads it has to cope with undefined and go
 * straight to the question. The texts are fixed sentences without slots to fill in, so each must
 * fit whoever is writing: they speak of "they" or 对方 where the other person's sex isn't known.
 * Chinese stands first and English second in the pairs, as in `cues`.
 */
type OwnSubject = {
  /**
   * Tells the entries apart, and no two in `ownSubjects` share one. Close names mean different
   * speakers: `homework` is a parent talking about a child, `own-homework` is the pupil, and
   * `child-picked-on` and `picked-on` divide the same way. It's a plain string, so the compiler
   * doesn't notice a misspelling or a rename. `bring-up` also stands as a subject in `alsoAbout`,
   * and changing it in one place alone would part the two. In `alsoAbout` a name may come twice,
   * as `heartbreak` and `confess` do, so a lookup keyed by it must keep both sets of patterns.
   */
  name: string;
  /**
   * The wider area the subject falls under, limited to the values of `Matter`. Several subjects
   * share one, so it can't stand in for `name`: `rent` and `repair` are both `home`. It follows
   * who is speaking and what is at stake more than the words used, which is why `homework` is
   * under `children` and `own-homework` under `study`. `hacked` uses `other`, and `googling`,
   * `bad-sleep` and `waking` use `health`. `matterTalk` has no entry for either of these, so
   * looking one up there gives undefined.
   */
  matter: Matter;
  cues: readonly [zh: RegExp, en: RegExp];
  /** As the conversation speaks of it later. */
  noun: Pair;
  /** Met with, when somebody tells it. */
  warm?: Pair;
  /**
   * One question, put before any advice. The reply doesn't choose between texts, since there is a
   * single `how`, so the advice has to hold whatever is answered. Where the question offers two
   * ways, `how` often covers both: `ticket` asks whether the fine was fair or is to be contested,
   * and its advice says to pay this week in the one case, and to take pictures and contest it
   * before the date on the ticket in the other. Changing a question therefore means reading `how`
   * again, and also `warm`, which may come just before it.
   */
  ask: Pair;
  /** The answer to "how", and what follows on the reply. In English it may follow "Then". */
  how: Pair;
};

/** What people bring up in a conversation and seldom ask of cards or coins. */
export const ownSubjects: readonly OwnSubject[] = [
  {
    name: "child-picked-on",
    matter: "children",
    cues: [
      /(儿子|女儿|孩子|娃).{0,8}(被|受).{0,6}(欺负|霸凌|孤立|嘲笑|打)/,
      /\bmy (\w+ )?(son|daughter|kid|child|grandson|granddaughter|boy|girl)\b.{0,16}\b(bullied|picked on|left out|teased|made fun of)\b/,
    ],
    noun: ["孩子被欺负的事", "the bullying"],
    warm: ["看着孩子受这个，比自己受还难。", "It hurts to watch."],
    ask: ["老师知道了吗？", "Does the school know?"],
    how: [
      "把日期和原话记下来，明天一早去见老师，只问两句：从哪天起，谁看着他们？我们哪天再谈？",
      "write down dates and words, see the teacher tomorrow morning, and ask two things: From which day on will somebody watch them? When do we talk again?",
    ],
  },
  {
    name: "hacked",
    matter: "other",
    cues: [
      /(号|账号|微信|qq|微博|邮箱).{0,4}(被盗|被黑)|盗(了)?我的?.{0,3}(号|账号)/,
      /\b(hacked|got into|took over) my (\w+ )?(account|facebook|instagram|insta|email|gmail|snap\w*|bank)\b|\bmy (\w+ )?(account|facebook|instagram|insta|email|gmail|snap\w*) (was|got|has been|is) hacked\b/,
    ],
    noun: ["被盗的账号", "the account"],
    warm: ["像家里进过人一样。", "It feels like somebody has been in your house."],
    ask: ["你自己还登得进去吗？", "Can you still get in yourself?"],
    how: [
      "先改邮箱的密码，再改这个号的，打开两步验证，把别的设备都退出去。再跟朋友说一声：收到借钱的消息别信。",
      "change the password of your email first, then this one, turn on two-step sign-in, and log out all other devices. Then tell your friends not to send money to anybody who writes in your name.",
    ],
  },
  {
    name: "own-hand",
    matter: "family",
    cues: [
      /(?<![被让给他她])我(昨天|昨晚|今天|刚才?|没忍住|忍不住|一(生)?气|又|就|也)*(动手)?(打|扇)(了)?(他|她|孩子|娃|儿子|女儿|老公|男朋友)|(没忍住|忍不住).{0,4}(打|扇)了/,
      /\bi (just )?(hit|slapped|spanked) (my|him|her)\b/,
    ],
    noun: ["动手那件事", "what happened with your hand"],
    warm: ["你不好受，因为你知道那样不对。", "It hurts because you know it was wrong."],
    ask: ["现在两个人都静下来了吗？", "Have you both calmed down by now?"],
    how: [
      "去说这一句，别加“但是”：“我动手不对，对不起。”再上火，先走出那间屋子。要是常常忍不住，就去找心理医生学着停。",
      "go and say this, without a “but”: “Hitting you was wrong. I'm sorry.” Next time, leave the room first. If it keeps happening, a counselor can teach you to stop.",
    ],
  },
  {
    name: "shoplifting",
    matter: "children",
    cues: [
      /(儿子|女儿|孩子|娃|弟弟|妹妹).{0,12}偷(了(?!我)|东西|拿(?!我)|钱)/,
      /\b(son|daughter|kid|child|teenager|brother|sister)\b.{0,24}\b(shoplift\w*|caught steal\w*|stole|steals|stealing)\b(?! (my|our)\b)/,
    ],
    noun: ["拿别人东西的事", "the stealing"],
    warm: ["接到这种消息，又气又慌。", "That's a call no parent wants."],
    ask: ["警察来了吗，还是店里自己处理？", "Were the police there, or just the store?"],
    how: [
      "先听孩子说完，再一起去还、去道歉。警察或者法院有信来，先问律师，再让孩子开口。",
      "hear the whole story first, and then go back together to return it and apologize. If there's anything from the police or a court, see a lawyer before your child answers.",
    ],
  },
  {
    name: "ticket",
    matter: "money",
    cues: [
      /罚单|贴(了)?条|被(拖车|拖走|拖吊)|超速.{0,4}(罚|拍)/,
      /\b(parking|speeding|traffic) (ticket|fine)\b|\bgot (a|another) ticket\b|\bgot towed\b|\btowed my car\b/,
    ],
    noun: ["那张罚单", "the ticket"],
    warm: ["偏偏是今天。", "Today of all days."],
    ask: ["罚得对，还是想申诉？", "Did they have a point, or do you want to contest it?"],
    how: [
      "罚得对，就这几天交掉，拖着多半会涨。罚得不对，拍下路牌和车停的地方，在单子上那个日子以前申诉。",
      "if they had a point, pay it this week, since it mostly gets dearer. If they hadn't, take pictures of the sign and the spot, and contest it before the date on the ticket.",
    ],
  },
  {
    name: "seen-by-boss",
    matter: "work",
    cues: [
      /(老板|领导|老师|同事|我妈|我爸).{0,6}(看到|看见|发现|听到)了?我(的)?.{0,6}(朋友圈|表情包|消息|吐槽|微博|聊天)|发错(群|人)了?/,
      /\b(boss|manager|teacher|coworkers?|mom|dad)\b.{0,8}\b(saw|found|read|heard) my\b|\bsent (it|that|this|a \w+) to the wrong (person|chat|group)\b/,
    ],
    noun: ["被看到的那条", "what they saw"],
    warm: ["那一下，真想钻到桌子底下。", "A good moment to be under the desk."],
    ask: ["对方说什么了吗？", "Have they said anything yet?"],
    how: [
      "明天自己先说一句：“那条是我不对，不好意思。”说完就翻过去，别解释三遍。",
      "say it first, in one line: “That was a bad joke, and I'm sorry.” Then leave it there, and don't explain it three times.",
    ],
  },
  {
    name: "hidden-test",
    matter: "study",
    cues: [
      /(卷子|试卷|成绩单?|考卷|分数).{0,8}(藏|撕|扔|改|骗)|(藏|撕|扔|改)(了|掉)?.{0,3}(卷子|试卷|成绩|考卷|分数)/,
      /\b(hide|hid|hiding|tore up|throw away)\b.{0,12}\b(test|grades?|report card|exam)\b/,
    ],
    noun: ["卷子的事", "the test"],
    warm: ["考砸了还要带回家，这一路最难走。", "Bringing a bad test home is a long way to walk."],
    ask: ["要家长签字吗？", "Does it have to be signed?"],
    how: [
      "今晚就拿出来，先说这一句：“没考好，我想弄懂错的这几题。”藏两天，就要多解释一件事。",
      "show it tonight, and begin with this: “It went badly, and I'd like to understand these.” Hide it, and there'll be two things to explain.",
    ],
  },
  {
    name: "own-up",
    matter: "friends",
    cues: [
      /(弄|掰|踩|摔|打|搞)(坏|断|碎|丢|脏|湿)了.{0,8}(的|东西)|把[他她].{0,8}(弄|掰|踩|摔|打|搞)(坏|断|碎|丢|脏|湿)|(不敢|怎么).{0,6}(说|讲|跟.{1,4}说)?(对不起|道歉)|对不起(要|该)?怎么说|不敢(说|讲|承认)|说漏(了)?嘴/,
      /\bi (broke|lost|ruined|tore|spilled on) (his|her|their|my (friend|sister|brother|roommate|classmate)'s)\b|\b(how do i|scared to|afraid to) (say (i'm )?sorry|apologi[sz]e)\b|\b(scared|afraid) to tell (him|her|them)\b/,
    ],
    noun: ["道歉那件事", "saying sorry"],
    warm: ["心里装着这个，一天都不踏实。", "That's a heavy thing to carry around."],
    ask: ["对方知道了吗？", "Do they know yet?"],
    how: [
      "走过去先说这一句：“是我弄的，对不起，我来补上。”说完最难的就过去了。",
      "go over and begin with this: “It was me. I'm sorry, and I'll make it right.” After that, the hardest part is done.",
    ],
  },
  {
    name: "picked-on",
    matter: "study",
    cues: [
      /(同学|他们|她们|班里|班上|大家|全班|有人).{0,8}(欺负|嘲笑|笑我|孤立|骂我|排挤|起外号|抢我|推我)|(班|同桌|男生|女生|小胖).{0,6}抢(我|走)|抢我的?(橡皮|笔|书包|零食|钱|帽子)|被(欺负|孤立|嘲笑|排挤|霸凌)|(同学|他们|大家|班里).{0,4}不(跟|和|带)我玩|叫我.{0,4}(胖|猪|外号|丑|傻|笨)/,
      /\b(bull(y|ied|ying|ies)|(make|making|made) fun of me|pick(s|ed|ing)? on me|laugh(s|ed|ing)? at me|leave me out|left me out|(don't|won't|doesn't)( want to)? play with me|nobody likes me at school)\b|\bsa(id|ys) (that )?i'?m (fat|ugly|stupid|weird|dumb|gross)\b|\b(they|kids|boys|girls|everyone|everybody|some kids?)( all| always| keep)? call(s|ing)? me (?!back|up|over|later|when|if|tonight|for|to|in|on|at)\w+\b|\b(nobody|no one) (sits|eats|plays|hangs out|wants to (sit|play)) with me\b|\bcalls? me (names|fat|ugly|stupid|a \w+|weird|dumb)\b/,
    ],
    noun: ["被人欺负的事", "being picked on"],
    warm: ["这不是你的错，也不用自己忍着。", "That's not your fault, and you needn't put up with it alone."],
    ask: ["哪个大人已经知道了？爸妈，还是老师？", "Which grown-up knows? A parent, or a teacher?"],
    how: [
      "今天就告诉一个你信得过的大人，照实说：谁，在哪儿，说了什么、做了什么。一个不管，就去找下一个。",
      "tell a grown-up you trust today, just as it was: who, where, and what they said or did. If the first does nothing, go to the next.",
    ],
  },
  {
    name: "googling",
    matter: "health",
    cues: [
      /(上网|网上|百度|手机上).{0,4}(查|搜)|越查越怕/,
      /\b(googl(e|ing)|look(ing)? up) (it|my|the|everything|every)\b/,
    ],
    noun: ["上网查病的事", "looking it up"],
    warm: ["网上最吓人的那条，总排在最前面。", "The scariest page always comes up first."],
    ask: ["下次见医生是哪天？", "When do you see the doctor next?"],
    how: [
      "把想查的写成三个问题，留到那天问医生。今晚手机放到别的屋充电。",
      "turn what you'd look up into three questions, and keep them for the doctor. Tonight your phone sleeps in another room.",
    ],
  },
  {
    name: "not-playing",
    matter: "friends",
    cues: [
      /(同桌|闺蜜|朋友|同学|他|她).{0,4}不(跟|和|带|理)我(玩|坐|说话|了)/,
      /\b(won't|doesn't|don't) (want to )?(play|sit|talk|hang out) (with|to|next to) me\b/,
    ],
    noun: ["朋友不理你的事", "your friend"],
    warm: ["昨天还好好的，真难受。", "And it used to be so easy. That hurts."],
    ask: ["这之前，你们闹过别扭吗？", "Did anything happen between you before that?"],
    how: [
      "拿一样你们都喜欢的去问：“一起吗？”对方说不，今天就先找别人，明天再问一次。",
      "take something you both like over there and ask, “Want to join?” If it's a no, spend today with somebody else, and ask once more tomorrow.",
    ],
  },
  {
    name: "own-homework",
    matter: "study",
    cues: [
      /(我|还)(的)?(作业|练习|卷子).{0,6}(没写|没做|写不完|不会|太多|好难)|(作业|练习|卷子).{0,4}(还)?没(写|做)|(这道|这个)题.{0,4}(不会|太难)/,
      /\b(my|the|much|didn't do|haven't done|did not do)( my| the)? homework\b(?!.{0,12}\b(son|daughter|kid)\b)/,
    ],
    noun: ["写作业的事", "your homework"],
    warm: ["一大摞放在那儿，看着就不想开始。", "A whole pile of it makes nobody want to begin."],
    ask: ["哪一科最少？", "Which subject has the least of it?"],
    how: [
      "先写最容易的一题，写完就停下来喝口水。真不会的抄在纸上，明天问老师：“这一步怎么来的？”",
      "do the easiest one first, and take a sip of water after it. Copy the ones you can't do onto a piece of paper, and ask your teacher, “How do I get from here to there?”",
    ],
  },
  {
    name: "bring-up",
    matter: "family",
    cues: [
      /怎么(开口|说出口|开这个口|提这件事)|不知道(怎么|咋)(开口|说出口)/,
      /\bbring (it|this|that) up\b|\bstart (the|that|this) conversation\b/,
    ],
    noun: ["怎么开口那件事", "how to bring it up"],
    warm: ["第一句最难，后面就顺了。", "The first sentence is the hardest."],
    ask: ["你最想让对方知道的是哪一句？", "Which one thing would you most like them to know?"],
    how: [
      "挑走路或者开车的时候说，不用看着对方。第一句是：“有件事想跟你说，你先听完。”",
      "do it on a walk or in the car, where you needn't look at each other. Begin with, “There's something I'd like to tell you. Hear me out first.”",
    ],
  },
  {
    name: "peeking",
    matter: "family",
    cues: [
      /(看|翻|查)(一下|看)?(他|她|孩子|儿子|女儿|老公|老婆|男朋友|女朋友).{0,2}的?(手机|日记|聊天记录|微信)/,
      /\b(look at|look through|check|read) (his|her|their|my \w+'s) (phone|diary|messages|texts)\b/,
    ],
    noun: ["看不看手机那件事", "looking at the phone"],
    warm: ["你是担心，才会想到这个。", "You wouldn't think of it if you weren't worried."],
    ask: ["你最怕看到什么？", "What are you most afraid you'd find?"],
    how: [
      "先别看，看到什么都不好开口。把最担心的那一件，当面问出来。",
      "leave it closed. Whatever you found, you couldn't bring it up. Ask about the one thing that worries you most.",
    ],
  },
  {
    name: "no-word",
    matter: "work",
    cues: [
      /(面试|投(了)?简历|申请|笔试).{0,14}(没(有)?(消息|回复|回音|下文|通知|人回)|石沉大海)/,
      /\b(interview\w*|applied|applications?)\b.{0,30}\b(no (word|reply|answer|news)|(heard|and) nothing|haven't heard|never (wrote|called|got) back|ghosted)\b/,
    ],
    noun: ["等面试结果的事", "the silence after the interview"],
    warm: [
      "一有电话就以为是他们，太磨人了。",
      "Every time the phone rings, you think it's them. It wears you down.",
    ],
    ask: ["他们说过哪天给答复吗？", "Did they say when you'd hear?"],
    how: [
      "过了那天就写三句：谢谢，我还感兴趣，什么时候有结果。同时接着投别家。",
      "once that day has passed, write three lines: thanks, I'm still interested, when will you decide? And keep applying elsewhere.",
    ],
  },
  {
    name: "bad-sleep",
    matter: "health",
    cues: [
      /睡(得)?(不|很)(好|差|香|够)/,
      /\b(not sleeping|sleep(ing)? (so )?badly|don't sleep (well|much)|haven't (been )?sle(eping|pt))\b/,
    ],
    noun: ["睡不好的事", "your sleep"],
    warm: ["夜里没睡好，白天什么都重一点。", "After a bad night, everything weighs more."],
    ask: ["躺下以后，最先冒出来的是哪件事？", "When you lie down, what's the first thing that comes up?"],
    how: [
      "睡前把它写在纸上，一行就够，明天再看。手机放到够不着的地方。一个月都这样，就去看看医生。",
      "write it down before bed, in one line, and leave it for tomorrow. Put the phone out of reach. If it goes on for a month, see a doctor.",
    ],
  },
  {
    name: "waking",
    matter: "health",
    cues: [
      /(半夜|凌晨|夜里|[一二三四五\d]点).{0,6}醒|睡不(踏实|沉)|老(是)?醒/,
      /\b(wak(e|es|ing)|woke) up (at|in the middle|every night)\b/,
    ],
    noun: ["半夜醒的事", "waking up at night"],
    warm: ["那个钟点，什么事看着都大。", "Everything looks bigger at that hour."],
    ask: ["是想着事醒的，还是没缘由就醒？", "Is something on your mind, or do you wake up for no reason?"],
    how: [
      "别看手机，也别看钟。二十分钟还醒着，就起来坐一会儿，困了再回去。一个月都这样，去看看医生。",
      "leave the phone and the clock alone. If you're still awake after twenty minutes, get up and sit somewhere until you're sleepy. If it goes on for a month, see a doctor.",
    ],
  },
  {
    name: "drinks",
    matter: "family",
    cues: [
      /(他|她|爸|妈|老公|老婆|男朋友|女朋友).{0,6}(喝(了)?酒|喝醉|喝多|酗酒)/,
      /\b(he|she|dad|mom|mum|husband|wife|boyfriend|girlfriend)\b.{0,14}\b(drunk|drinking|drinks)\b/,
    ],
    noun: ["喝酒那件事", "the drinking"],
    warm: ["一闻到酒味，你就得提着心。", "You can never relax when it starts again."],
    ask: ["喝了以后，会对你凶吗？", "Are you ever afraid when that happens?"],
    how: [
      "今晚别跟喝了酒的人讲理，明天早上再说。要是会动手，先去有人的地方。",
      "don't argue with anybody who's been drinking. Talk in the morning. If it ever gets rough, go where there are people first.",
    ],
  },
  {
    name: "wedding-money",
    matter: "money",
    cues: [
      /份子钱?|随礼|红包(给|包)多少/,
      /\bas a (wedding )?gift\b|\bgive (them )?(for|at) (a|the|their) wedding\b/,
    ],
    noun: ["份子钱的事", "the wedding gift"],
    ask: ["你们现在还常见面吗？", "Do you still see much of each other?"],
    how: [
      "问两个跟对方一样熟的朋友给多少，取中间。不想去，一句祝福也够。",
      "ask two friends who know them as well as you do, and take the middle. If you don't want to go, a card will do.",
    ],
  },
  {
    name: "short-of-money",
    matter: "money",
    cues: [
      /交不起|还不(上|起)|付不起|没钱(交|付|还|吃|过)/,
      /\b(can't|cannot) (pay|afford) (my |the |for )?(rent|bills?|mortgage|loan|food|it|heating)\b|\bbehind on (rent|my|the)\b/,
    ],
    noun: ["钱不够的事", "being short of money"],
    warm: ["一到月底就算账，太累人了。", "Doing those sums every month wears anybody out."],
    ask: ["差多少，差几天？", "How much is missing, and for how long?"],
    how: [
      "别等到那天，今天就跟对方说：“这个月先付一部分，剩下的哪天给。”来钱快的贷款，一分都别碰。",
      "talk to them before the day comes: “I can pay this much now, and the rest on that date.” And stay away from fast loans.",
    ],
  },
  {
    name: "learn-something",
    matter: "self",
    cues: [/想学(?!校|历|位|医|法|计算机)/, /\b(want|would like|'d like) to learn\b/],
    noun: ["想学的那样东西", "what you'd like to learn"],
    ask: ["最想先学会哪一样？", "What would you like to be able to do first?"],
    how: [
      "先借一样来，每天十分钟，连着七天。还想接着，再花钱。",
      "borrow what you need and do ten minutes a day for a week. Spend money only if you still want to.",
    ],
  },
  {
    name: "taken",
    matter: "love",
    cues: [
      /(喜欢|暗恋)的(人|男生|女生|男孩|女孩).{0,4}(有|交)(了)?(对象|女朋友|男朋友)/,
      /\bmy crush\b.{0,16}\b(taken|girlfriend|boyfriend|dating|likes (someone|somebody) else)\b/,
    ],
    noun: ["喜欢的人有对象那件事", "your crush being taken"],
    warm: ["那一下，心里会空掉一块。", "That moment hurts."],
    ask: ["你们还天天见面吗？", "Do you still see each other every day?"],
    how: [
      "这两个星期先不看对方的动态，每天少一个想起来的理由。找个朋友，出去走一趟。",
      "stay off their page for two weeks, so there's one thing less to remind you. And go out with a friend.",
    ],
  },
  {
    name: "gambler",
    matter: "family",
    cues: [
      /(弟|哥|姐|妹|爸|妈|老公|老婆|朋友|儿子|他|她).{0,8}(赌|输了)/,
      /\b(brother|sister|dad|mom|mum|husband|wife|son|friend|he|she)\b.{0,24}\bgambl\w+/,
    ],
    noun: ["赌钱那件事", "the gambling"],
    warm: ["这种钱，借出去心里就没底。", "Lending for that never feels right."],
    ask: ["外面还欠着别人的吗？", "Are there other debts as well?"],
    how: [
      "别再借了，替人还一次，就多输一次。陪着去看一回戒赌的门诊。",
      "lend nothing more. Each debt you pay makes room for the next. Go along to somebody who helps people stop.",
    ],
  },
  {
    name: "dread",
    matter: "work",
    cues: [
      /明天.{0,4}(好|很|有点)?(紧张|慌|怕)|(一?想到|怕|不想|愁).{0,4}(明天|明早|周一|星期一|后天|下周).{0,4}(上班|上学|开会|去公司|去学校|值班)|(明天|周一).{0,6}(上班|上学).{0,8}(心慌|怕|睡不着|烦|焦虑)/,
      /\b(dread\w*|scared of|afraid of|anxious about|nervous about|thinking about|don't want to go to)\b.{0,12}\b(work|school|monday|the office|tomorrow)\b/,
    ],
    noun: ["明天的事", "tomorrow"],
    ask: ["明天最怕的是哪一刻？", "Which moment are you dreading most?"],
    how: [
      "先把那一刻前面的十分钟安排好：早点到，倒杯水，站一会儿。",
      "plan the ten minutes before it: be there early, get some water, and stand still for a moment.",
    ],
  },
  {
    name: "told-off",
    matter: "family",
    cues: [
      /(爸|妈|老师|奶奶|爷爷|老公|老婆|婆婆).{0,4}(又|老|总|一直|今天)*(骂|凶|批评|说|训|吼|唠叨)(了)?我(?!爱你)|被.{0,4}(爸|妈|老师|老公|老婆).{0,3}(骂|凶|批评|训|吼|说)/,
      /\b(mom|mum|mother|dad|father|teacher|husband|wife|parents)\b.{0,16}\b(yell\w*|nag\w*|scold\w*|shout\w*|mad at me|angry with me)\b|\btold off by my\b/,
    ],
    noun: ["挨骂那件事", "being told off"],
    warm: ["被自己人这么说，最难受。", "It stings more from somebody close."],
    ask: ["是为了哪一件事？", "What was it about?"],
    how: [
      "等大家都吃过饭，只说一句：“你说的那件事我听见了，下次好好说，我也听得进。”",
      "wait until everybody has eaten, and say one thing: “I heard you. If you say it calmly next time, I'll hear it just as well.”",
    ],
  },
  {
    name: "teacher",
    matter: "study",
    cues: [
      /老师.{0,6}(不公平|偏心|针对|讨厌我|不喜欢我|很凶|太凶)/,
      /\bteacher\b.{0,16}\b(mean|unfair|hates? me|picks on|strict|doesn't like me)\b/,
    ],
    noun: ["老师那件事", "your teacher"],
    warm: ["天天要坐在下面，真不好受。", "It's hard when you have to sit there every day."],
    ask: ["是对谁都这样，还是只对你？", "Is it with everybody, or just with you?"],
    how: [
      "把老师的原话讲给爸妈听，一个字都别加，请他们去跟老师谈一次。",
      "tell a parent what was said, word for word, and ask them to talk to the teacher.",
    ],
  },
  {
    name: "let-down",
    matter: "friends",
    cues: [
      /放(了)?(我)?鸽子|(忘了|忘记|没记得|不记得).{0,4}(我的?生日|纪念日)|说好.{0,8}(没来|不来|反悔)/,
      /\b(stood me up|cancell?ed on me|forgot (my birthday|our anniversary)|didn't show up|bailed on me)\b/,
    ],
    noun: ["被放鸽子那件事", "being let down"],
    warm: [
      "你都准备好了，对方却忘了，真失望。",
      "You were looking forward to it, and then that. What a letdown.",
    ],
    ask: ["这是头一回，还是常有的事？", "Was that the first time, or does it happen a lot?"],
    how: [
      "当天就告诉对方：“我等了，挺失望的。”不用凶，也别说没关系。",
      "tell them the same day: “I waited, and I was disappointed.” You needn't be angry, and you needn't say it's fine.",
    ],
  },
  {
    name: "failed-exam",
    matter: "study",
    cues: [
      /考砸|没考(好|上|过)|考得(很|太|好)?(差|烂)|(考|驾照|科目[一二三四]|面试).{0,8}(挂了|没过|没上|被拒)|挂科|不及格|没及格|落榜|名单里没有我|没摇上/,
      /\b(i |just )?(failed|flunked|bombed)\b.{0,16}\b(exam|test|class|course|driving test|it)\b|\bgot (a|an) (d|f|c)\b/,
    ],
    noun: ["考试没考好的事", "the exam"],
    warm: ["准备了那么久，真难受。", "After all that work, that hurts."],
    ask: ["是全都难，还是砸在一处？", "Was all of it hard, or did one part go wrong?"],
    how: [
      "今天什么都别看。明天把丢的分分成两堆：不会的，会了又做错的，从第二堆捡起。",
      "leave it alone today. Tomorrow, sort the lost points into two piles: what you didn't know, and what you knew and got wrong. Begin with the second.",
    ],
  },
  {
    name: "roommate",
    matter: "friends",
    cues: [
      /(室友|舍友|同屋|合租).{0,14}(游戏|打呼|呼噜|半夜|吵|音乐|带人|洗发水|脏|乱|不洗|不收拾|不倒)/,
      /\b(roommate|flatmate|housemate)s?\b.{0,24}\b(loud|noisy|snor\w*|messy|gam(e|ing)\w*|music|dishes|dirty|late|uses my|eats my)\b/,
    ],
    noun: ["室友那件事", "your roommate"],
    warm: ["住在一起，小事也天天碰见。", "When you share a home, small things come up every day."],
    ask: ["对方知道这样影响到你了吗？", "Does your roommate know that it bothers you?"],
    how: [
      "别等到火大，挑个白天说，只说一件，带一个钟点：“十二点以后戴耳机，行吗？”",
      "say it in the daytime, before you're furious. One thing only, with an hour in it: “Could you use headphones after midnight?”",
    ],
  },
  {
    name: "homework",
    matter: "children",
    cues: [
      /(孩子|娃|儿子|女儿).{0,8}(不(爱|肯|想)?写作业|作业.{0,6}(拖|磨蹭|十点|写不完)|磨蹭|拖拉)|辅导作业/,
      /\b(my )?(son|daughter|kid|child)\b.{0,24}\b(homework|won't study|grades are slipping)\b/,
    ],
    noun: ["孩子写作业的事", "your child's homework"],
    warm: ["陪写作业，大人小孩都累。", "Homework wears out both sides of the table."],
    ask: ["是不会，还是不想？", "Is it too hard, or too boring?"],
    how: [
      "坐到旁边，只陪第一题。写完这一题你就走开，二十分钟后回来看一眼。",
      "sit down next to them for the first question only. Then leave, and come back in twenty minutes.",
    ],
  },
  {
    name: "tantrum",
    matter: "children",
    cues: [
      /(孩子|娃|儿子|女儿|宝宝|大宝|二宝|老大|老二).{0,10}(哭|发脾气|闹|打架|打人|咬人|抢|撒谎|胆小|不肯睡|不睡)|哄睡|带娃.{0,4}(崩溃|累)/,
      /\b(toddler|baby|kid|kids|son|daughter|child)\b.{0,24}\b(cry\w*|tantrum\w*|scream\w*|fight\w*|bit\w*|lied|lying|won't sleep|throws?|threw|shy)\b/,
    ],
    noun: ["孩子闹的事", "your child"],
    warm: ["一天下来，大人也快哭了吧。", "By the end of a day like that, you could cry, too."],
    ask: [
      "多半是在什么时候：饿了、困了，还是要出门？",
      "When is it worst: hungry, tired, or on the way out?",
    ],
    how: [
      "先抱住，什么都别讲。哭完了再蹲下来说一句，说他想要什么，再说不行的是哪一样。",
      "hold on to them first, and say nothing. When it's over, crouch down: say what they wanted, and then the one thing that's not all right.",
    ],
  },
  {
    name: "rent",
    matter: "home",
    cues: [
      /(房租|租金).{0,6}涨|涨(房)?租|房东.{0,8}(卖房|赶|搬走|不退|押金)/,
      /\b(rent|landlord)\b.{0,20}\b(rais\w*|went up|going up|increas\w*|sell\w*|kick\w* me out|deposit)\b/,
    ],
    noun: ["房租的事", "the rent"],
    warm: ["家里的事一变，心里就不踏实。", "It's unsettling when it's about your home."],
    ask: ["合同签到哪天？", "Until when does your lease run?"],
    how: [
      "翻出合同，看涨租和退租怎么写的。没到期，就说：“按合同来，到期再谈。”",
      "get out the lease and see what it says about raises and notice. If it isn't over yet, say, “Let's keep to the lease, and talk when it ends.”",
    ],
  },
  {
    name: "repair",
    matter: "home",
    cues: [
      /(手机|屏幕|平板|电脑)(屏幕?)?.{0,3}(碎|裂|摔坏|进水)了|(水管|马桶|下水道|空调|暖气|热水器|墙皮|天花板|屋顶|电梯|灯|洗衣机|冰箱|煤气灶).{0,6}(坏|漏|堵|掉|不热|滴|不亮|打不着|停)/,
      /\b(sink|toilet|roof|pipe|drain|heater|elevator|fridge|washing machine|ac)\b.{0,16}\b(leak\w*|broken|clogged|broke|stopped)\b/,
    ],
    noun: ["要修的那样东西", "the repair"],
    warm: ["偏偏是天天要用的。", "It would have to be something you need every day."],
    ask: ["这个归房东管，还是归你？", "Is that the landlord's job, or yours?"],
    how: [
      "拍两张照片，发给房东或者两个师傅，问多少钱、哪天来。漏水就先关总阀，漏电就先拉闸。",
      "take two pictures and send them to the landlord, or to two people in the trade. If it's water, turn off the main valve first. If it's electricity, the breaker.",
    ],
  },
  {
    name: "two-people",
    matter: "love",
    cues: [
      /选(哪个|哪一个|谁)|(两个|俩)(男生|女生|人).{0,6}(选|喜欢)|爱我的还是我爱的|条件好的还是/,
      /\b(which (one|guy|girl) should i (choose|pick|date)|in love with two|two (guys|girls|people))\b|\bthe one who\b.{0,40}\bor the one who\b/,
    ],
    noun: ["选谁的事", "the two of them"],
    ask: ["跟哪一个在一起，你不用装？", "With which of them don't you have to pretend?"],
    how: [
      "各约一次最普通的下午：买菜、等车、吃碗面。哪一个下午过得快，记住它。",
      "spend an ordinary afternoon with each: groceries, a bus, a bowl of soup. Notice which one went faster.",
    ],
  },
  {
    name: "chores",
    matter: "love",
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|他|她).{0,6}(不做家务|不洗碗|不收拾|不带孩子|什么都不干|不听我|不浪漫|只打游戏|嫌我)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|he|she)\b.{0,16}\b(doesn't (help|clean|cook|listen|do)|never (helps|cleans|listens)|does nothing)\b/,
    ],
    noun: ["家里谁做得多的事", "who does what at home"],
    warm: [
      "一个人扛着两个人的日子，当然累。",
      "Of course you're tired, when it's a life for two and you do it alone.",
    ],
    ask: [
      "你说过要什么吗，还是等着对方看出来？",
      "Have you said what you want, or are you waiting to be noticed?",
    ],
    how: [
      "整样交出去，别只要“帮忙”：“从这周起，晚饭归你，买菜也算。”做得不好也别接手。",
      "hand over one whole thing instead of asking for help: “From this week on, dinner is yours, shopping included.” Don't take it back when it's done badly.",
    ],
  },
  {
    name: "far-apart",
    matter: "love",
    cues: [
      /异地(恋)?|隔着.{0,4}(城市|国家|时差)/,
      /\blong[- ]distance\b|\b(miles|time zones|an ocean) apart\b/,
    ],
    noun: ["异地的事", "being far apart"],
    warm: ["想的人不在旁边，晚上特别长。", "Evenings are long when the one you miss is somewhere else."],
    ask: ["下一回见面是哪天？", "When do you see each other next?"],
    how: [
      "先把下一张票买了，哪怕是两个月以后。有了日子，中间的就好过。",
      "buy the next ticket, even if it's two months away. It's easier to wait for a date than for someday.",
    ],
  },
  {
    name: "left-out",
    matter: "friends",
    cues: [
      /(没|不)(叫|带|约|喊)(上)?我(?!妈|爸)|把我忘了|(朋友|闺蜜).{0,8}(说我坏话|新朋友|不找我|比我|骗我)/,
      /\b(without me|didn't invite me|has a new best friend|forgot about me|talks? behind my back|lied to me)\b/,
    ],
    noun: ["朋友那件事", "your friends"],
    warm: ["看见了，心里咯噔一下，谁都会。", "Anybody's heart would sink a little."],
    ask: ["里头有没有一个，你最想跟他说清楚？", "Is there one among them you'd like to clear it up with?"],
    how: [
      "只找那一个，别在群里说：“看到你们去了，下次叫上我。”不解释，也不怪谁。",
      "write to just that one, and not to the group: “Saw you all went. Count me in next time.” No explaining, and no blame.",
    ],
  },
  {
    name: "say-no",
    matter: "friends",
    cues: [
      /(怎么|不会|不敢|不好意思|不知道怎么).{0,6}(拒绝|说不|推掉|回绝)/,
      /\b(say no|turn (him|her|them|it) down|refuse politely|people pleaser)\b/,
    ],
    noun: ["拒绝人的事", "saying no"],
    ask: ["这回要推掉的是哪一件？", "What is it you'd like to turn down?"],
    how: [
      "先说不行，再说谢谢，理由一个都不用给：“这次不行，谢谢你想到我。”",
      "say no first and thanks after it, without a single reason: “Not this time. Thanks for thinking of me.”",
    ],
  },
  {
    name: "comfort",
    matter: "friends",
    cues: [
      /(怎么|如何|不知道怎么)安慰|(朋友|闺蜜|同学|室友).{0,6}(失恋|心情不好|难过|哭)/,
      /\b(comfort|cheer up|what do i say to)\b.{0,20}\b(friend|him|her|them|someone)\b|\bmy friend('s| is) (sad|heartbroken|crying|down)\b/,
    ],
    noun: ["要安慰的那个人", "your friend"],
    warm: ["身边有你，就已经好一点了。", "It helps that there's you."],
    ask: ["你们能见面吗，还是只能打电话？", "Can you meet, or only talk on the phone?"],
    how: [
      "别讲道理，也别说会好的。坐下来问一句：“想说说，还是一起吃点东西？”",
      "don't explain, and don't say it'll be all right. Sit down and ask, “Do you want to talk, or shall we eat something?”",
    ],
  },
  {
    name: "gift",
    matter: "friends",
    cues: [
      /(生日|情人节|圣诞|纪念日|母亲节|父亲节|过年)?.{0,6}送(他|她|妈|爸|女朋友|男朋友|老婆|老公|朋友|老师)?(什么|啥)|(挑|买)(个)?礼物/,
      /\b(what (to|should i|do i) (get|give|buy)\b.{0,24}\b(for|birthday|valentine|christmas|anniversary)|gift ideas?|present for)\b/,
    ],
    noun: ["送礼的事", "the present"],
    ask: ["对方最近念叨过什么？", "What have they been talking about lately?"],
    how: [
      "送一样天天用得上、自己又舍不得买好的：一把伞，一双袜子，一个杯子。",
      "give something they use every day and would never buy a good one of: an umbrella, socks, a mug.",
    ],
  },
  {
    name: "favorite-child",
    matter: "family",
    cues: [
      /偏心|重男轻女|(弟弟|哥哥|妹妹|姐姐).{0,6}(啃老|又借|护着)/,
      /\b(favorite child|prefer my (brother|sister)|plays? favorites)\b/,
    ],
    noun: ["家里偏心的事", "your parents' favorite"],
    warm: ["心里那杆秤，一碰就疼。", "That one hurts whenever it's touched."],
    ask: ["现在最不公平的是哪一件？", "What's the most unfair part right now?"],
    how: [
      "只拿这一件去说，别翻旧账：“这回的事，我也想有一份。”旧的那些，讲给一个向着你的人听。",
      "bring up just that, and leave the old stories out: “This time I'd like my share, too.” Tell the old ones to somebody who's on your side.",
    ],
  },
  {
    name: "homesick",
    matter: "family",
    cues: [
      /想家|想(我)?(妈|奶奶|外婆|爸妈|家里)(做)?的(菜|饭)|(很|好|两|三)(久|年)没回(家|去)|我想回家/,
      /\b(homesick|miss home|i want to go home|mom's cooking)\b/,
    ],
    noun: ["想家的事", "home"],
    warm: ["隔着这么远，一碗汤都能想半天。", "From far away, even a bowl of soup can get to you."],
    ask: [
      "最想的是哪一样：人，饭，还是那张床？",
      "What do you miss most: the people, the food, or your own bed?",
    ],
    how: [
      "今晚打个视频，让他们把手机靠在桌上，什么都不用说，一起吃顿饭。",
      "call them tonight, have them lean the phone against something on the table, and just eat dinner together.",
    ],
  },
  {
    name: "temper",
    matter: "self",
    cues: [
      /(控制|管住|改).{0,4}(脾气|情绪)|(我)?脾气(很|太|不好|急|差|大)|忍不住(发火|骂人|吼)|吼了|凶了.{0,3}(孩子|娃|他|她|女儿|儿子)/,
      /\b(control my (temper|anger)|anger issues|i (keep|can't stop) (yelling|snapping)|(yelled|snapped|shouted|screamed) at (my|him|her|them)|short temper)\b/,
    ],
    noun: ["发脾气的事", "your temper"],
    ask: [
      "火上来以前，多半是什么：饿、累，还是被打断？",
      "What usually comes before it: being hungry, tired, or interrupted?",
    ],
    how: [
      "话到嘴边先走开：“我去倒杯水，五分钟回来说。”真的回来说。",
      "leave the room before the sentence leaves you: “I'm getting some water. Back in five minutes.” And do come back.",
    ],
  },
  {
    name: "weight",
    matter: "habits",
    cues: [
      /减肥|减脂|(又)?胖了|体重|少吃|控制不住自己的嘴|戒(糖|奶茶|宵夜|零食)/,
      /\b(lose weight|diet\w*|overeat\w*|gained \w+ (pounds|kilos)|can't stop eating|quit sugar)\b/,
    ],
    noun: ["减肥的事", "your weight"],
    warm: ["镜子只认得今天，别的它不懂。", "Mirrors know about today, and nothing else."],
    ask: ["一天里最难管住的是几点？", "At what time of day is it hardest?"],
    how: [
      "别饿着。先把那个钟点的零食换个地方放，放到要搬椅子才拿得到的柜子里。",
      "don't starve yourself. Put whatever tempts you at that hour where you'd need a chair to reach it.",
    ],
  },
  {
    name: "early-rising",
    matter: "habits",
    cues: [
      /早起|起不(来|了床)|(不想|懒得)起床|赖床|没起来/,
      /\b(get up (early|earlier)|wake up early|can't get (up|out of bed)|hit snooze|morning person)\b/,
    ],
    noun: ["早起的事", "getting up"],
    ask: ["昨晚是几点睡的？", "When did you go to bed last night?"],
    how: [
      "先提早睡，每天早十五分钟。闹钟放到够不着的地方，旁边搁一杯水。",
      "move your bedtime first, fifteen minutes a day. Put the alarm out of reach, with a glass of water beside it.",
    ],
  },
  {
    name: "small-fears",
    matter: "self",
    cues: [
      /(我|有点|好)?怕(黑|鬼|打雷|坐飞机|蟑螂|虫|狗|高|电梯|牙医|打针)/,
      /\b(afraid|scared|terrified) of (the dark|ghosts|thunder|flying|spiders|dogs|heights|elevators|the dentist|needles|bugs)\b/,
    ],
    noun: ["你怕的那样东西", "what scares you"],
    warm: ["怕就怕，不丢人。", "There's nothing wrong with being scared."],
    ask: ["是现在就在怕，还是过几天要碰上？", "Is it happening now, or is it still ahead?"],
    how: [
      "找个人在旁边，把灯打开，脚踩实了，慢慢呼气，比吸气长一倍。",
      "have somebody near you, turn on a light, feel your feet on the floor, and breathe out twice as long as you breathe in.",
    ],
  },
  {
    name: "spending",
    matter: "money",
    cues: [
      /(钱|工资|生活费).{0,4}(不够(花|用)|花光|没了)|吃土|物价|(太|死|好)贵了?|血亏|份子钱|月底没钱/,
      /\b(i'?m broke|so expensive|bills bills|can't afford|spent too much|overpriced)\b/,
    ],
    noun: ["花钱的事", "money"],
    warm: [
      "钱走得比来得快，人人都叹过这口气。",
      "It leaves faster than it comes. Everybody has sighed over that.",
    ],
    ask: ["是天天都紧，还是这一笔太大？", "Is it tight every month, or was it this one thing?"],
    how: [
      "把这星期能花的数转进一张单独的卡，出门只带这张。",
      "put this week's money on one card, and leave the others at home.",
    ],
  },
  {
    name: "past",
    matter: "self",
    cues: [
      /怎么(才能)?(放下|释怀|走出来|度过低谷)|过不去|忘不掉(过去|那件事)|(很|好|一直)后悔/,
      /\b(let go of the past|get over it|move on|i regret|get through this)\b/,
    ],
    noun: ["放不下的那件事", "what you can't put down"],
    ask: ["要是能重来，你会改哪一步？", "If you could do it over, which step would you change?"],
    how: [
      "把那一步写下来，写给当时的自己，写完收进抽屉。下次再想起，就说：写过了。",
      "write that step down, in a letter to yourself back then, and put it in a drawer. When it comes back, tell yourself: I've written that one.",
    ],
  },
];

/** Conversations speak of the subjects in `texts/answers` in more ways than questions do. */
export const alsoAbout: readonly (readonly [subject: string, zh: RegExp, en: RegExp])[] = [
  [
    "feelings",
    /是不是(不)?(喜欢|爱|在乎|烦|利用)(我|了)|(不|没)(喜欢|爱|在乎)我了?|(在|是不是)利用我/,
    /\b(doesn't|does|did|might) (he|she )?(like|love|care about) me\b|\bthink (he|she) (likes|loves) me\b|\busing me\b/,
  ],
  [
    "confess",
    /(我)?(好像)?(喜欢(上)?|爱上)(了)?(我们|一个|班|同学|同事|他(?!的)|她(?!的)|男神|女神|学长|学姐)|心动/,
    /\bi (really |think i )?(like|love|fancy) (a|this|that|my) (girl|boy|guy|classmate|coworker|friend|woman|man)\b|\bbutterflies\b/,
  ],
  [
    "heartbreak",
    /把我(删|拉黑|甩)了|(喜欢|暗恋)的(人|男生|女生).{0,4}有(对象|女朋友|男朋友)|新娘不是我|(前(任|男友|女友|男朋友|女朋友|夫|妻)|他|她).{0,4}(要)?(结婚|订婚)了?/,
    /\b(blocked|dumped|ghosted) me\b|\bmy (ex|crush)\b.{0,12}\b(taken|boyfriend|married|engaged|new (girl|boy)friend)\b/,
  ],
  [
    "grief",
    /(金鱼|鱼|鸟|鹦鹉|仓鼠|乌龟|兔子|宠物).{0,4}(死了|没了|走了)|想(我)?(去世|走了)的/,
    /\bmy (fish|bird|hamster|turtle|rabbit|parrot)\b.{0,8}\b(died|is dead)\b/,
  ],
  ["heartbreak", /分(了)?手(了|的)|(我们|他|她).{0,3}分(开)?了/, /\b(we )?(broke|split) up\b/],
  [
    "parents-wishes",
    /催(着)?(我)?.{0,4}(相亲|结婚|婚|生(孩子|娃|二胎)|找对象)/,
    /\b(when (i'm|i am|i'll|we're|we'll) (having|get|getting|have)|about grandkids|get(ting)? married already|to get married)\b/,
  ],
  [
    "owed",
    /(借|欠).{0,10}(钱|款).{0,6}(要不回|不还|没还|拖着)|(不|没)还(我)?钱/,
    /\bowes? me\b|\bhasn't paid me back\b/,
  ],
  [
    "boss",
    /(领导|主管|老板|经理|甲方|客户).{0,8}(骂|凶|训|批|吼|喷)|(领导|主管|老板|经理|甲方|客户)(又|老|总|天天).{0,4}(改|变|加|催|找)|背(黑)?锅|甩锅|被.{0,3}(领导|主管|老板|经理|甲方|客户).{0,3}(骂|凶|训|批|吼|喷)/,
    /\b(boss|manager|client)\b.{0,16}\b(yelled|shouted|told me off|scary|credit for|blames me)\b/,
  ],
  ["confess", /喜欢上.{0,8}朋友|(爱|喜欢)上了?(我)?最好的/, /\bin love with my (best )?friend\b/],
  [
    "bring-up",
    /怎么(跟.{1,4}|告诉.{0,4})?(说|讲|告诉|提)(啊|呢|才好|比较好)?[?？]*$|^(那)?我?(该|要)?(说|讲)(点)?什么/,
    /\bhow (do|should|can|would) i (even )?(tell|say)\b|\bwhat (do|should) i (say|tell)\b/,
  ],
  [
    "quit",
    /(该不该|要不要|想)(转行|不干了)/,
    /\bquit(ting)? (nursing|teaching|medicine|the job|this job|work)\b/,
  ],
  ["presentation", /上台|登台/, /\bon (a |the )?stage\b/],
  [
    "bad-omen",
    /(犯|冲)太岁|花钱(化解|消灾)/,
    /\btai sui\b|\bpay (a|the|some) (temple|master|priest|monk|psychic)\b/,
  ],
  ["city", /(调|派|去|到)(我)?(到|去)?外地|换(个|座)城市/, /\bmove me to\b/],
  [
    "couple-quarrel",
    /(老公|老婆|他|她|我们).{0,4}(冷战|不说话|没说话)/,
    /\b(aren't|not|stopped) (talking|speaking)\b|\bsilent treatment\b/,
  ],
  ["layoff", /裁(人|员|掉)|要走.{1,3}个人?/, /\b(lay(ing|s)?|laid) .{0,12}off\b|\blayoffs?\b/],
  ["purchase", /想(要)?买(个|一个|双|件|台|部)/, /\b(want to|thinking of) buy(ing)?\b/],
  ["luck", /转运|倒霉|水逆/, /\bunlucky\b|\bbad luck\b/],
  ["overthinking", /内心戏|想太多|停不下来想/, /\boverthinking\b/],
];
