import type { Subject } from "./subject";

/** What people in love ask beside the great questions. */
export const hearts: readonly Subject[] = [
  {
    name: "only-a-friend",
    matter: "love",
    side: "rest",
    howFirst: true,
    isForAll: true,
    cues: [
      /(只|就)(是)?(把|当|拿)我(只)?当(成|作|做)?.{0,2}(弟弟|哥哥|妹妹|姐姐|朋友|兄弟|闺蜜|哥们)|发(了)?(我)?好人卡/,
      /\b(friend ?zoned?|(sees|thinks of|likes) me (only |just )?as (a|his|her) (little |big |best )?(friend|brother|sister))\b|\bjust wants to be friends\b/,
    ],
    how: [
      "信这一句，别等{他|对方}改主意。",
      "Take {him|them} at {his|their} word, and don't wait for a change of mind.",
    ],
    means: [
      "肯直说，是不想耽误你。喜欢一个人没什么丢脸，没成也一样。",
      "Saying it straight was meant kindly. There's nothing embarrassing about having liked somebody.",
    ],
    watch: [
      "别一边做朋友，一边等机会。先少见几个星期，等看见{他|对方}不慌了，再当朋友。",
      "don't play the friend and hope. See less of each other for a few weeks, until it no longer stings.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢你直说。我先缓一缓，过阵子再一起玩。”",
        "“Thanks for being honest. I need a little time, and then let's hang out again.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "今晚找个朋友说说，然后把跟{他|对方}的聊天窗口取消置顶。",
        "tell a friend about it tonight, and move that chat down from the top of your list.",
      ],
    },
  },
  {
    name: "after-their-no",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(表白|告白).{0,10}(被拒|失败|没成|拒绝).{0,40}(朋友|聊|联系|找(他|她)|理(他|她))|(只|还是|继续)(想|能)?(做|当)(普通)?朋友.{0,24}(还|要不要|该)/,
      /\b(rejected|turned (me )?down|said no|friend ?zoned?)\b.{0,60}\b(friends?|keep (texting|talking)|still (text|talk|hang))\b|\b(just|stay|still be) friends\b.{0,40}\b(should|do|keep)\b/,
    ],
    how: ["先歇两个星期，别每天去找{他|对方}。", "Take two weeks off from {him|them} first."],
    means: [
      "心里还盼着，就做不成朋友：每回一句话，你都会数。等看见{他|对方}的消息不心跳了，再当朋友不迟。",
      "While you're still hoping, you can't be friends. You'd weigh every word. Once a message doesn't make your heart jump, there's time enough.",
    ],
    watch: [
      "别再表白一遍，也别托人去问。已经答过了。",
      "don't ask a second time, and don't send anybody. You've had your answer.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢你直说。我想自己待一阵，过些日子再找你玩。”",
        "“Thank you for being honest. I need a little time. I'll be in touch.”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "平时跟{他|对方}聊天的那个钟点，换成跟一个老朋友打球、吃饭。",
        "at the hour when you two used to chat, do something with an old friend.",
      ],
    },
  },
  {
    name: "first-meeting",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(网恋|网友|网上认识|没见过面?).{0,40}(见面|来我|来找我|去找(他|她)|去见|订(酒店|票|房)|酒店)/,
      /\b(met online|online (boyfriend|girlfriend|friend)|never met( in person)?|long[- ]distance online)\b.{0,80}\b(hotel|visit\w*|meet\w*|ticket|coming|fly\w*)\b/,
    ],
    how: [
      "先视频一次。酒店和车票，让{他|对方}自己订。",
      "Have a video call first, and let {him|them} book {his|their} own room.",
    ],
    means: [
      "真要来的人，自己订得了。聊了很久、一直见不着，又要你先花钱的，很多是骗局。",
      "Somebody who really comes can book a room. Months of messages, no meeting, and then you pay: that's how many scams go.",
    ],
    watch: [
      "头一面约在白天、人多的地方，别去住处。告诉一个朋友你在哪儿、几点回来。",
      "meet by day, where there are people, and not in a room. Tell a friend where you are and when you'll be back.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“好啊，你订好了发我看看，我去车站接你。今晚先视频聊会儿？”",
        "“Lovely! Send me your booking, and I'll meet you at the station. Video call tonight?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "推三次不肯视频，就别再花一分钱。把聊天记录给一个朋友看看。",
        "after three excuses about the video call, spend nothing more. Show the messages to a friend.",
      ],
    },
  },
  {
    name: "only-messages",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /备胎|吊着我|养鱼|海王|(每天|天天|一直|老).{0,10}(发|聊|早安|晚安).{0,24}(不约|没约|不(肯)?见面|不提见面|不表白|没有?下文)/,
      /\b(backup|plan b|second choice|on the back burner|breadcrumb\w*|leading me on|stringing me along)\b|\b(texts?|messages?|writes|talks to) me (every ?day|all the time|all day)\b.{0,50}\bnever\b.{0,16}\b(asks?|meets?|dates?)\b/,
    ],
    how: [
      "你来约一次，说好哪天、在哪儿。看{他|对方}来不来，就知道了。",
      "Ask {him|them} out yourself, with a day and a place. You'll know by whether {he comes|they come}.",
    ],
    means: [
      "发消息不花力气，见一面要挪时间。心里有你的人，会挪。",
      "A message costs nothing. Meeting takes an evening, and somebody who likes you will find one.",
    ],
    watch: [
      "“最近忙”，后面又不给别的日子，连着两回，就是不来。",
      "“I'm busy” without another day, twice in a row, is a no.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“星期六下午我想去喝杯咖啡，你来不来？”发完就去忙别的。",
        "“I'm getting coffee on Saturday afternoon. Would you like to come?” Then do something else.",
      ],
    },
    no: {
      when: "week",
      text: [
        "这几天别先发。空出来的晚上，约一个真见得着的朋友。",
        "don't be the first to write this week, and spend one of the evenings with a friend who shows up.",
      ],
    },
  },
  {
    name: "cold-war",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(妈|爸|儿子|女儿|闺蜜|同事|室友|同学|哥|姐|弟|妹)).*((每次|一)吵(架|完).{0,6}(就|都|冷战|不理|不说话|失踪|消失)|冷战.{0,6}(好几天|几天|一?(个)?(星期|周|月)|半个月)|冷暴力|(老|总|动不动就?)是?(冷战|不理人|玩失踪))/,
      /\b(silent treatment|stonewall\w*)\b|\b(won't|doesn't|stops?) (talk|speak|talking|speaking) to me (for days|after (every|each|a) (fight|argument))\b/,
    ],
    how: [
      "等和好的那天，说定一条：谁都可以先走开，但要说一声哪天回来谈。",
      "On a good day, settle one rule: either of you may walk off, but has to say when the talk goes on.",
    ],
    means: [
      "气头上走开没有错，熬人的是不知道要等多久。回回几天不理人，等着你先认错，那是在罚你。",
      "Walking off while angry is fine. What wears you down is not knowing for how long. Days of silence, every time, until you say sorry, are a punishment.",
    ],
    watch: [
      "别去认不是你的错。要是连钱、连你见谁都要管，就找一个信得过的人说。",
      "don't own up to what you didn't do. If your money and your friends are controlled as well, tell somebody you trust.",
    ],
    yes: {
      when: "today",
      text: [
        "只发一句：“我想把这件事说开。你要静一静，就告诉我哪天。”发完过自己的日子。",
        "send one line: “I'd like to sort this out. If you need time, tell me until when.” Then get on with your day.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问自己一句：往后二十年都这么吵，行不行？要是马上就答得出来，那就是了。",
        "ask yourself whether you could fight like this for twenty years. If the answer comes at once, that's it.",
      ],
    },
  },
  {
    name: "ex-photos",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(他|她|老公|老婆|男友|女友|男朋友|女朋友|对象).{0,12}(留着|存着|没删|还有|藏着).{0,8}前(女友|男友|任|妻|夫).{0,6}(照片|合照|聊天|微信|东西|礼物|信)/,
      /\b(he|she|boyfriend|girlfriend|husband|wife)\b.{0,24}\b(still has|kept|keeps|didn't delete)\b.{0,24}\b(photos?|pictures?|letters?|gifts?)\b.{0,16}\b(ex|exes|ex-\w+)\b/,
    ],
    how: [
      "先说你看见了心里什么滋味，别先叫{他|对方}删。",
      "Say how it felt to see them, before you ask {him|them} to delete anything.",
    ],
    means: [
      "删了照片，记得的还是记得。多数人留着，是懒得去翻，不是还惦记。要紧的是现在还联不联系。",
      "Deleted pictures delete no memories. Most people keep them because they never clean up. What counts is whether those two are in touch.",
    ],
    watch: [
      "别再去翻{他|对方}的手机。翻一次，两个人都少信一分。",
      "stay out of {his|their} phone. Every look costs you both some trust.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我看见那些照片，有点酸。能不能收到一个我碰不着的地方？”",
        "“I saw those pictures, and it stung. Could you put them somewhere I won't come across them?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "多拍几张你们俩的，挑一张洗出来，摆在看得见的地方。",
        "take more pictures of the two of you, and print one for the shelf.",
      ],
    },
  },
  {
    name: "kind-at-work",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(?<!我是.{0,6})(教练|私教|理发师|发型师|托尼|美容师|美甲师|销售|中介|店员|服务员|客服|调酒师|咖啡师|柜姐).{0,24}(对我.{0,4}(好|热情|温柔|特别)|喜欢我|对我有(意思|感觉|好感)|撩我|对每个)/,
      /\b(trainer|coach|barista|bartender|hairdresser|barber|waitress|waiter|instructor|salesman|stylist|cashier)\b.{0,50}\b(likes? me|into me|flirt\w*|just (being )?(nice|friendly|polite)|interested in me|for (the )?tips?)\b/,
    ],
    how: [
      "看下了班、不谈生意的时候，{他|对方}还找不找你。",
      "Notice whether {he ever writes|they ever write} to you after hours, with nothing to sell.",
    ],
    means: [
      "对客人好是{他|对方}的工作，做得好的人，对谁都这样。真有意思的，会在工作以外约你。",
      "Being nice to customers is {his|their} job, and whoever is good at it is nice to everybody. Somebody who likes you asks to see you outside of it.",
    ],
    watch: [
      "别为了多见几面去续卡、加项目。钱花了，还是不知道。",
      "don't renew or buy anything just to see more of {him|them}. You'd have paid and still not know.",
    ],
    yes: {
      when: "week",
      text: [
        "问一句：“周末有空喝杯咖啡吗？”答得含含糊糊，就当是“不”，照常打招呼。",
        "ask, “Are you free for coffee this weekend?” Take anything vague as a no, and say hello as always.",
      ],
    },
    no: {
      when: "week",
      text: [
        "换个时段去，两个星期不碰面。看看是少了点什么，还是松了一口气。",
        "go at another hour for two weeks, and see whether you miss {him|them} or feel lighter.",
      ],
    },
  },
  {
    name: "liked-my-post",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(前任|前男友|前女友|前夫|前妻|分手|拉黑|断联|他|她).{0,24}(点赞|点了?(个)?赞|看了我|来看我的?(主页|空间|动态|朋友圈)|访客|浏览|秒看|取关|关注了?我|朋友圈.{0,6}(可见|设置))/,
      /\b(he|she|my ex|ex)\b.{0,24}\b(liked|viewed|watched|followed|unfollowed|looked at) (my|me)\b/,
    ],
    how: [
      "一个赞就是一个赞，别替{他|对方}往下编。",
      "A like is a like. Don't write the rest of the story for {him|them}.",
    ],
    means: [
      "点一下不到一秒，可能是想起你，也可能是手滑。真想说话的人，会说话。",
      "It takes less than a second, on a whim or by accident. Somebody who wants to talk, talks.",
    ],
    watch: [
      "别发一条动态去试探，也别半夜去翻{他|对方}的主页。",
      "don't post something to test it, and stay off {his|their} page at night.",
    ],
    yes: {
      when: "today",
      text: [
        "先想好你自己要什么：想和好，想做朋友，还是只想知道{他|对方}过得好不好。想不出来，就什么也不用做。",
        "decide what you'd want yourself: to be together again, to be friends, or just to know. If nothing comes to mind, there's nothing to do.",
      ],
    },
    no: {
      when: "week",
      text: [
        "把{他|对方}的动态关一个星期，看看你是更惦记，还是松了一口气。",
        "mute {him|them} for a week, and see whether you miss it or feel lighter.",
      ],
    },
  },
  {
    name: "everybody-but-me",
    matter: "love",
    side: "people",
    howFirst: true,
    isForAll: true,
    isOfPeople: true,
    cues: [
      /(大家|别人|朋友|同学|闺蜜|身边的人?).{0,6}都.{0,6}(有(对象|男朋友|女朋友)|谈恋爱|脱单|结婚|生孩子).{0,10}(就|只有|只剩|除了)我/,
      /\b(everyone|everybody|all (of )?my friends)\b.{0,30}\b(boyfriends?|girlfriends?|partners?|married|engaged|dating|relationships?|taken|kids|babies)\b.{0,16}\b(except|but|besides|apart from) (for )?me\b|\bthe only (single )?one\b.{0,24}\b(single|without a (boyfriend|girlfriend|partner|date)|in my (group|family|class))\b/,
    ],
    how: [
      "看着像所有人，其实不是。一个个数名字，数完就知道。",
      "It looks like everybody, and it isn't. Count them by name.",
    ],
    means: [
      "成双的人总在眼前，一个人的都在家里，所以你看不见他们。这件事没有先后，也不打分。",
      "Couples are easy to see, and those on their own are at home, like you. Nobody keeps a list of who came first.",
    ],
    watch: [
      "别为了赶上别人，随便答应一个你不怎么喜欢的。",
      "don't say yes to somebody you hardly like, only to catch up.",
    ],
    yes: {
      when: "week",
      text: [
        "做一件你喜欢、又有别人在的事：打球、唱歌、画画都行。喜欢同一样东西的人，最好说话。",
        "do something you like where other people are: a game, a choir, a drawing class. It's easiest to talk to those who like the same things.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个朋友说一句：“有时候我觉得被落下了。”多半会听见：“我也是。”",
        "tell one friend, “Sometimes I feel left behind.” You'll probably hear, “Me, too.”",
      ],
    },
  },
  {
    name: "silent-friend",
    matter: "friends",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(闺蜜|(?<![男女])朋友|发小|兄弟).{0,14}([天周月]|好久|一直|突然|忽然)(都|就)?(没|不)(有)?(回我|理我|回(我)?(消息|微信|信息|复)|联系我)/,
      /\b(haven'?t|not) heard from (my |a )?(\w+ )?(friend|bestie|buddy|bff|cousin|sister|brother)\b|\b(friend|bestie|buddy|bff|cousin|roommate|sister|brother)\b[^.?!]{0,24}\b(hasn'?t|has not|haven'?t|stopped|won'?t|doesn'?t|isn'?t|never) (\w+ )?(repl(y|ies|ied|ying)|answer(s|ed|ing)?|text(s|ed|ing)?|writ(e|ten|ing)|call(s|ed|ing)?|respond(s|ed|ing)?)\b(?! (me |back )?first\b)(?!.{0,30}\b(owes?|borrowed|money)\b)|\b(friend|bestie|buddy|bff|cousin)\b[^.?!]{0,16}\b(ghost(ed|ing) me|gone quiet|went (quiet|silent)|left me on read)\b/,
    ],
    how: [
      "多半不是你做错了什么。再发一句，别带问号。",
      "Probably nothing. Write once more, and ask for nothing.",
    ],
    means: [
      "人累了、病了、家里有事，最先不回的，常常是最放心的人。",
      "When people are ill, worn out or in trouble at home, the first they leave waiting are often those they feel safest with.",
    ],
    watch: [
      "别一条条翻旧消息找自己的错。担心出了事，就直接打电话，或者问问家里人。",
      "don't search your old messages for a mistake. If you're worried that something has happened, call, or ask somebody in the family.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“想你了。不用急着回，你好好的就行。”",
        "“I've been thinking of you. No need to answer. I just hope you're all right.”",
      ],
    },
    no: {
      label: ["可以这样发", "You could write"],
      text: [
        "“要是我哪句话让你不舒服了，我想知道。什么时候说都行。”",
        "“If I said something that hurt you, I'd like to know. Whenever you feel like it.”",
      ],
    },
  },
  {
    name: "slow-replies",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(回|聊)(得|的|消息|信息|我)?.{0,4}(越来越(慢|少|短|敷衍)|变(慢|少|冷)|很慢|敷衍|冷淡)|(相亲|刚认识|才认识|认识的(女生|男生|女孩|男孩|人)|加了(个)?微信).{0,30}(再约|还约|约(他|她)|冷|慢|不回|没回)/,
      /\b(repl(y|ies)|answers?|texts?)\b.{0,20}\b(slower|shorter|less and less|later and later|dry)\b|\b(he|she|my (crush|date|match)) (still )?(hasn'?t|never|didn'?t) (replied|answered|texted|text(ed)?) (back|me back|in|for|since)\b/,
    ],
    how: [
      "再约一次，说好哪天、在哪儿。只约这一次。",
      "Ask to meet once more, with a day and a place. Just this once.",
    ],
    means: [
      "屏幕上聊久了，谁都会淡。见一面，半个钟头就知道还有没有话说。",
      "Any chat goes flat after a while. Half an hour together tells you whether there's more to say.",
    ],
    watch: [
      "别问“你是不是不想理我”，问了，对方只好躲。",
      "don't ask, “Are you ignoring me?” People hide from that.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你上次说爱吃辣，我知道一家小馆子，星期六中午去不去？”",
        "“You said you like it hot. I know a little place. Saturday at noon?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "推了、又没说改哪天，就笑一笑放下，去认识下一个人。",
        "if the answer is no, without another day, let it go with a smile and meet somebody else.",
      ],
    },
  },
  {
    name: "ex-wedding",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(前任|前男友|前女友|前夫|前妻).{0,10}(结婚|婚礼|办酒).{0,24}(请帖|请柬|邀请|请我|去吗|去不去|参加|该不该去)/,
      /\b(my ex|ex-?(boyfriend|girlfriend|husband|wife))\b.{0,30}\b(wedding|getting married)\b.{0,40}\b(invit\w*|go|attend)\b/,
    ],
    how: ["不用去，回一句“祝你们好”就够体面了。", "You needn't. “I wish you both the best” is enough."],
    means: [
      "能笑着坐完三个钟头，又有人陪，去也行。只是想让{他|对方}看看你过得多好，就别去。",
      "If you could sit through three hours with a smile, and with a friend beside you, go. If it's to show how well you're doing, stay home.",
    ],
    watch: [
      "去了就少喝酒，别单独找新人说话。",
      "if you go, drink little, and don't look for a moment alone with either of them.",
    ],
    yes: {
      when: "today",
      text: [
        "今天就回话，别拖到前一天。那天晚上约两个朋友吃饭，不管你去不去。",
        "answer today, and not the night before. Either way, have dinner with two friends that evening.",
      ],
    },
    no: {
      when: "today",
      text: [
        "回了那一句，就把{他|对方}的动态关到婚礼过后。",
        "send that one sentence, and mute {him|them} until the wedding is over.",
      ],
    },
  },
  {
    name: "both-names",
    matter: "home",
    side: "people",
    howFirst: true,
    cues: [
      /(写|加).{0,8}(两个人|我的?|他的?|她的?|对象|男友|女友|老公|老婆)?的?名字|房(产证|本).{0,8}(写|加)|加名/,
      /\b(both (our )?names|(his|her|my|their) name) on the (house|deed|title|mortgage|lease|apartment)\b/,
    ],
    how: [
      "可以写，先把谁出了多少写成一张纸，两个人都签字。",
      "Yes, once there's a paper that says who paid what, signed by both of you.",
    ],
    means: [
      "名字管的是以后怎么分，跟信不信得过是两回事。纸上写清楚了，写几个名字都不怕。",
      "The names decide who gets what later. That has nothing to do with trust. With the shares on paper, two names are fine.",
    ],
    watch: [
      "爸妈出的钱，转账时写明是给谁的。签字以前，花一个钟头请律师看一遍。",
      "if your parents pay, have it in writing whom the money is for. And let a lawyer look at it before you sign.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“名字写两个，我愿意。首付是我爸妈攒的，我们把各出多少写下来，行吗？”",
        "“I'm fine with both names. My parents saved for this, so let's write down who put in what. All right?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先谈以后每个月的房贷谁还多少。这一笔谈得拢，名字就好谈。",
        "talk about the monthly payments first. If you agree on those, the names are easy.",
      ],
    },
  },
  {
    name: "earns-too-little",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老婆|老公|媳妇|对象|女友|男友|女朋友|男朋友|她|他).{0,6}(嫌|说|骂|怪)我.{0,6}(挣|赚|穷|没本事|没出息|工资低|没钱|不如)/,
      /\b(wife|husband|girlfriend|boyfriend|partner|she|he)\b.{0,24}\b(i don't (earn|make) enough|compares? me|i'm (a loser|broke|not ambitious))\b/,
    ],
    how: [
      "先别争挣得够不够，问一句：“家里最缺的是哪一样？”",
      "Don't argue about whether it's enough. Ask, “What are we missing most?”",
    ],
    means: [
      "嘴上比的是钱，心里多半是怕：怕生病，怕孩子上学，怕只有自己在操心。问出来的那一样，有时候不用多挣也办得到。",
      "It sounds like money, and it's mostly worry: about illness, about school, about carrying it all alone. Some of that can be mended without earning more.",
    ],
    watch: [
      "别拿对方的短处还回去。天天当着孩子骂、动手的，就不是嫌钱少，找个信得过的人说。",
      "don't hit back with {her|their} faults. And if there are insults every day, or worse, it isn't about money. Tell somebody you trust.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你拿我跟别人比，我心里难受。我也想让家里好过，咱们今晚把账摊开看看。”",
        "“It hurts when you compare me. I want us to do well, too. Let's look at the numbers together tonight.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先做一件不花钱、又能让对方松口气的事：接孩子，做三顿晚饭，还清一笔小账。",
        "do one thing that costs nothing and takes a load off: three dinners, the school run, a small bill paid.",
      ],
    },
  },
  {
    name: "partner-sees-ex",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|他|她).{0,6}(和|跟|还跟|还和|要跟|要和|去见|见).{0,6}(前任|前女友|前男友|前妻|前夫|初恋).{0,12}(吃饭|见|联系|聊|来往|微信|出去|$)/,
      /\b(my )?(husband|wife|boyfriend|girlfriend|partner|fianc[eé]e?|he|she)('s| is| wants to| still)?\b.{0,20}\b(meet\w*|see(s|ing)?|talk(s|ing)?|text(s|ing)?|dinner|lunch|coffee|friends)\b.{0,10}\b(with |to )?(his|her|their) ex\b/,
    ],
    how: [
      "去不去由{他|对方}定，你在意哪一点，今天就说。",
      "Going is {his|their} decision. Saying what bothers you is yours, and today is the day for it.",
    ],
    means: [
      "拦着不让去，换来的是下回不告诉你。说清你怕什么，{他|对方}才知道怎么让你放心。",
      "If you forbid it, you won't hear of the next time. If you say what you're afraid of, {he|they} can do something about it.",
    ],
    watch: [
      "大大方方先告诉你的，和你自己翻出来的，是两回事。后一种，要谈的就不止一顿饭了。",
      "it's one thing to be told beforehand, and another to find out. In the second case there's more to talk about than one meal.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你去吧。我心里有点不踏实，回来跟我讲讲，行吗？”",
        "“Go. I'm a little uneasy about it, so tell me about it when you're back, will you?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "问一句：“这回见面是为什么事？”再提个两个人都好受的办法：约在白天，或者你也去坐坐。",
        "ask what the meeting is for. Then look for a way you can both live with: in the daytime, or with you there for a while.",
      ],
    },
  },
  {
    name: "friend-and-crush",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(闺蜜|朋友|兄弟|室友|同桌|姐妹).{0,6}喜欢(上)?(了)?同一个|(闺蜜|朋友|兄弟|室友|同桌|姐妹).{0,8}(喜欢|和|跟|追|约|撩|抢).{0,6}我(喜欢|暗恋|在追)的?.{0,4}(人|男|女)(?!.{0,4}在一起了)|我(喜欢|暗恋)的.{1,4}(喜欢|追|看上|暗恋)(了)?(我的?)?(同桌|闺蜜|好?朋友|室友|姐妹|兄弟)/,
      /\bmy (crush|ex)\b.{0,16}\b(is|was|likes?|dating|with|asked out)\b.{0,16}\bmy (\w+ )?(friend|bestie|sister|brother)\b|\b(friend|bestie|roommate)\b.{0,40}\b(my crush|(guy|girl|boy|person|one) i like|my ex)\b/,
    ],
    how: [
      "问，单独问，只问一句，别带着判决去。",
      "Ask, alone and in one sentence, and don't come with a verdict.",
    ],
    means: [
      "走得近，也许是喜欢，也许是在帮你打听。你猜一个星期，不如听{她|对方}说一分钟。她要是不知道你喜欢那个人，就更怪不着她。",
      "Perhaps there's something between them, and perhaps they only talk about you. A minute of listening beats a week of guessing. And does your friend know that you like that person?",
    ],
    watch: [
      "别在群里说，别托人传话。喜欢谁，最后是那个人自己定的，谁也抢不走。",
      "leave the group chat out of it. In the end it's up to the one you like, and nobody can steal that.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我有点喜欢他，看你们最近老在一起，心里酸酸的。你对他是什么感觉？”",
        "“I kind of like him, and I get jealous when you two hang out. How do you feel about him?” Change him to her if it's a girl.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先各放一放：跟朋友照常玩一次，也自己跟那个人说上十分钟话。哪边让你难受，到时候就清楚了。",
        "do something fun with your friend, and talk to the other one yourself for ten minutes. Then you'll know what really hurts.",
      ],
    },
  },
  {
    name: "ex-asks-back",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(前夫|前妻|前任|前男友|前女友)[^,。]{0,4}(想|要|求|找我|提出?)(?!什么)[^,。不]{0,6}(复婚|复合|和好|重新(开始|在一起)|回来)|(答应|同意)(他|她|前夫|前妻|前任).{0,2}(复婚|复合)/,
      /\b(my )?ex(-?(husband|wife|boyfriend|girlfriend))?\b.{0,12}\b(wants|asked|begs|begged|is asking|is begging)\b.{0,16}\b(me back|back together|to come back|another chance|a second chance|to try again)\b/,
    ],
    how: ["先看当初散的那件事，今天有没有不一样。", "Look at what broke you up. Is it any different today?"],
    means: [
      "想念是真的，可是想念不会改掉老毛病。改了的人，不用你问就看得出来：有几个月了，不是几天。",
      "Missing each other is real, and it changes nothing by itself. If somebody has changed, you can see it without asking, and it's been months and not days.",
    ],
    watch: [
      "为了孩子复合，孩子看得出来。打过你、赌过钱的，先看一年，别先搬回去。",
      "children notice when it's only for them. If there was hitting or gambling, watch for a year before anybody moves in.",
    ],
    yes: {
      when: "week",
      text: [
        "约出来问一句：“那件事，要是再来一次，你会怎么做？”听答案里有没有你。",
        "meet and ask, “If it happened again, what would you do?” Listen whether you're in the answer.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先回：“我现在答不了，三个月以后再说。”中间照常过，看谁守得住这句话。",
        "say, “I can't answer that now. Ask me in three months.” Live as usual, and see who keeps to it.",
      ],
    },
  },
  {
    name: "future-together",
    matter: "love",
    side: "people",
    isUpToOthers: true,
    cues: [
      /(我们|我(和|跟|们?俩).{0,6}).{0,6}(有没有|有)(缘分?|可能|未来|结果|戏)|(我们|我俩|咱俩|我(和|跟).{1,5})(还)?(能不能|会不会|能|会)(走到最后|在一起|结婚|长久|成|走下去)/,
      /\b(will|do|can) (we|my (boyfriend|girlfriend|partner) and i|(he|she) and i)\b.{0,12}\b(be together|end up together|last|get married|have a future|make it|work out|stay together)\b|\b(meant to be|is (he|she) the one)\b/,
    ],
    how: [
      "看最近三个月：难的那几天，{他|对方}在不在。",
      "Look at the last three months: on the hard days, {was he|were they} there?",
    ],
    means: [
      "两个人走不走得远，多半不看多喜欢，看吵完架谁先倒水，说好的事做没做。",
      "How far two people get depends less on how much they're in love than on who makes the tea after a fight, and whether promises are kept.",
    ],
    watch: [
      "别每隔几天算一次。算得越勤，越看不见眼前这个人。",
      "don't ask this every week. The more you ask, the less you see of the person in front of you.",
    ],
    yes: {
      when: "week",
      text: [
        "一起定一件三个月以后的事：一张票，一次看望，一笔一起存的小钱。看两个人是不是都上心。",
        "plan one thing for three months from now: a ticket, a visit, a little money saved together. See whether you both care.",
      ],
    },
    no: {
      when: "week",
      text: [
        "把你最想知道的那句直接问出来：“明年这个时候，你想象里有我吗？”",
        "ask what you really want to know: “When you think of next year, am I in it?”",
      ],
    },
  },
  {
    name: "bride-price",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /彩礼|聘礼|嫁妆(?!.*开店)|三金|上车费|改口费|房子?加(不加)?(我|她|他)?的?名/,
      /\b(dowry|bride price|who pays for the wedding|pay for (the|our) wedding)\b/,
    ],
    how: [
      "你们两个先对好一个数，再各自回家说。",
      "First agree on a figure between the two of you. Then each of you talks to your own family.",
    ],
    means: [
      "两家老人争的是面子，过日子的是你们俩。钱最后归谁、用来做什么，说清了，数目就好谈。",
      "The families argue about pride, and you're the ones who'll live with it. Once it's clear where the money goes, the figure is easier.",
    ],
    watch: [
      "要借债才拿得出来的，就是多了，结了婚还是你们俩一起还。转账写明用途。",
      "if somebody has to borrow, it's too much, and you'll pay it back together. Keep a record of what was paid for what.",
    ],
    yes: {
      when: "week",
      text: [
        "写一张纸：两边各出多少，各归谁，办酒花多少。两个人都点头了，再约两家吃饭。",
        "put it on one page: who gives what, who it belongs to, and what the party costs. When you both agree, invite the families.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先停两个星期不谈钱，只谈一件：结了婚住哪儿，谁做饭。这个谈不拢，钱谈拢了也没用。",
        "leave money alone for two weeks, and talk about where you'd live and who cooks. If you can't agree on that, no figure helps.",
      ],
    },
  },
  {
    name: "their-family",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(从来|没带|穿什么|怎么穿)).*((男友|女友|男朋友|女朋友|对象).{0,10}(带|叫|让|要)我.{0,6}(回|去|见).{0,6}(家|父母|爸妈|家长)|(去|见)((男友|女友|男朋友|女朋友|对象)的?家|(男友|女友|男朋友|女朋友|对象|他|她)的?(爸妈|父母|家长))|见家长)/,
      /\b(meet|meeting|visit|visiting|stay with) (his|her|my (boyfriend|girlfriend|partner|fianc[eé]e?)'?s?) (parents|family|folks|mom|mother|dad)\b/,
    ],
    how: [
      "先说好住几晚、哪天走，再答应。",
      "First agree on how many nights, and on the day you leave. Then say yes.",
    ],
    means: [
      "怕的多半不是见人，是不知道要待到什么时候。有了回程票，十个小时的路也没那么长。不想去也不丢人，早说就好。",
      "What's frightening is mostly not the people, but having no end in sight. With a ticket home it's only a visit. You may also say no. Just say it early.",
    ],
    watch: [
      "去见面不等于答应结婚。有人当面问日子、问生孩子，让带你去的那个人来答。",
      "a visit is no promise to marry. If somebody asks about weddings or babies, the one who brought you does the answering.",
    ],
    yes: {
      when: "week",
      text: [
        "问三样：家里有谁，吃什么忌什么，晚上你睡哪儿。再带一份你家乡的吃的。",
        "ask who'll be there, what they like to eat, and where you'll sleep. And bring something good from where you come from.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“过年太长了，我有点怵。找个平常的周末，我们去吃顿饭，行吗？”",
        "“The holidays feel like a lot for a first visit. Could we go for lunch on an ordinary weekend?”",
      ],
    },
  },
  {
    name: "affair-partner",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(小三|第三者|那个女人|那个男人).{0,10}(找上门|找我|见|打电话|加我|发消息)|(见|找).{0,4}(小三|第三者)/,
      /\b(mistress|other woman|other man|affair partner)\b.{0,30}\b(meet|called|wants|texted|showed up|confront)\b|\b(confront|meet|call|text) (the |his |her )?(mistress|other woman|other man)\b/,
    ],
    how: [
      "不用见。要说清楚的人，是家里那一个。",
      "You don't have to. The one who owes you an answer lives with you.",
    ],
    means: [
      "见了面，你听到的每一句都会在心里转半年，却没有一句能帮你决定。",
      "Every word you'd hear would go around in your head for months, and none would help you decide.",
    ],
    watch: [
      "别骂、别动手、别发到网上，吃亏的会是你。找上门来就不开门，再来就报警。",
      "no insults, no blows, nothing online: that would fall back on you. If somebody's at the door, leave it shut, and call the police if they won't go.",
    ],
    yes: {
      when: "today",
      text: [
        "只回一句：“有事跟他说，别找我。”聊天记录留着，别删。",
        "answer once, “Talk to my partner and not to me,” and keep the messages.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问家里那位三句：什么时候开始的？现在断了没有？你打算怎么办？答完，再定你自己的。",
        "ask three things at home: When did it begin? Is it over? What will you do now? Then decide what you will do.",
      ],
    },
  },
  {
    name: "go-to-them",
    matter: "love",
    side: "doing",

    cues: [
      /(去|想)(找|看|见)(他|她|男友|女友|男朋友|女朋友|网友|对象).{0,12}(坐|火车|高铁|飞机|开车|个小时|公里|值得)|(坐|开).{0,10}(小时|火车|飞机).{0,8}(找|见|看)(他|她|男友|女友|男朋友|女朋友|对象)/,
      /\b(fly|drive|travel|take the (train|bus)) .{0,30}\b(to see|to visit|to surprise) (him|her|my (boyfriend|girlfriend|crush|ex))\b/,
    ],
    how: [
      "去之前先说一声，看回的是“几点到”还是“别来了”。",
      "Say that you're coming, and see whether the answer is “When?” or “Don't.”",
    ],
    means: [
      "惊喜常常是给自己的。那头要加班、要陪爸妈，你就得在楼下等。说好了再去，一分钟都不浪费。",
      "A surprise is often mostly for yourself. If they're at work or with family, you'll sit on a doorstep. Once it's agreed, every minute counts.",
    ],
    watch: [
      "头一回见面的，约在人多的地方，住处自己订，行程告诉一个朋友。说过“别来”的，就别去。",
      "if you've never met, meet among people, book your own room, and tell a friend where you are. And if they said not to come, don't.",
    ],
    yes: {
      when: "today",
      text: [
        "发一句：“星期六我想过来看你，中午到，方便吗？”回程票一起订好。",
        "write, “I'd like to come on Saturday and be there at noon. Does that work?” Book the way back, too.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先打一个视频，聊够半个钟头。挂了还是想去，再订票。",
        "have a long video call first. If you still want to go afterward, buy the ticket.",
      ],
    },
  },
  {
    name: "partner-money",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(老公|老婆|丈夫|妻子|男友|女友|男朋友|女朋友|对象|他|她).{0,12}给(他|她)?(妈|爸|爸妈|弟|妹|哥|姐|家里|前妻|前夫).{0,12}(钱|[一二三四五六七八九十\d]+[千万百]).{0,16}(没跟我|不跟我|瞒|没说|不告诉|偷偷)|(偷偷|瞒着我|背着我).{0,8}(给|转|借).{0,8}(钱|他妈|她妈|他弟|她弟)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|he|she)\b.{0,24}\b(gives?|sends?|sent|giving|sending|lent)\b.{0,30}\b(money|\d+)\b.{0,40}\b(without telling|behind my back|didn't tell|secretly)\b/,
    ],
    how: ["挑明，但先问为什么没说，再说钱。", "Bring it up, and ask about the silence before the money."],
    means: [
      "孝敬爸妈没有错，难受的是你不知道。多半是怕你不肯，才不敢开口。",
      "There's nothing wrong with helping family. What hurts is not knowing. Mostly it was fear of a no.",
    ],
    watch: [
      "别去找收钱的那位理论，也别翻手机凑证据。要是还瞒着债，就先把账一起摊开。",
      "leave the one who gets the money out of it. If there are debts as well, put all the figures on the table together.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“给妈的钱我不反对，我想知道。以后我们每月定个数，两边老人都一样，行吗？”",
        "“I don't mind helping your family. I mind not knowing. Could we agree on a sum each month, the same for both families?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "一起写一张纸：每月进多少，家用多少，各自能随便花多少。随便花的那份，谁也不问。",
        "put it on one page together: what comes in, what the home costs, and what each of you may spend without being asked.",
      ],
    },
  },
  {
    name: "no-label",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(不想|不肯|不愿意?|不).{0,4}(谈恋爱|确定关系|公开|给(我)?名分|在一起).{0,16}(处着|看看|暧昧|这样|关系|暂时|又)|先处着|没(有)?名分|算(是)?(什么|啥)关系|炮友|只想暧昧/,
      /\b(situationship|no labels?|friends with benefits|not looking for (anything|something) serious|doesn't want (a relationship|to commit|anything serious|labels?)|what are we)\b/,
    ],
    how: [
      "先问你自己要什么，再听{他|对方}给什么。",
      "First ask yourself what you want, and then listen to what {he's|they're} offering.",
    ],
    means: [
      "“先看看”是真话，不是考验。你要是也只想看看，就开开心心地看；你要是盼着{他|对方}哪天改主意，每天都在等，就太贵了。",
      "“Let's see” is meant as it's said. If that's what you want as well, enjoy it. If you're waiting for a change of heart, you pay for it every day.",
    ],
    watch: [
      "只在晚上找你、从不见你的朋友，那就是答案。不想做的事，一次也别为了留人去做。",
      "if you only hear from somebody at night, and never meet their friends, that's your answer. Never do anything you don't want just to keep them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想要的是好好谈一场。你现在给不了，我不怪你，我就先不往下走了。”",
        "“I'd like something real. If you can't give that now, I don't blame you, but I won't go on like this.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "给自己定个日子，比如一个月。到那天还是没名没分，就照上面那句说。",
        "give it a date, such as a month from now. If nothing has changed, say what you want, and mean it.",
      ],
    },
  },
  {
    name: "partner-minds",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|媳妇)(不太|不|有点不|很不|挺不)?(不高兴|高兴|让|让我|愿意|同意|介意|开心|生气).{0,16}(去还是不去|去不去|还去不去|要不要去|能去吗|去吗|怎么办)/,
      /\b(wife|husband|girlfriend|boyfriend|partner)\b.{0,16}\b(isn't happy|not happy|doesn't like|doesn't want me|is mad|is upset|minds)\b.{0,50}\b(should i|do i|still go|go or|or stay)\b/,
    ],
    how: [
      "先问{who|家里那位}在意哪一样，再定去不去。",
      "Ask {who|your partner} what exactly it is, and then decide.",
    ],
    means: [
      "不高兴的多半不是你出门，是怕你玩得忘了家里有个人。说清几点回、有谁在，心就放下一半。",
      "Mostly it isn't that you're going out, but the fear of being forgotten. Say who'll be there and when you're back, and half of it is gone.",
    ],
    watch: [
      "瞒着去，小事就成了大事。反过来，见谁都不许，那也不对，该坐下来谈。",
      "if you go in secret, a small thing becomes a big one. And if you may never see anybody, that isn't right either, and you need to talk.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想去见见老同学，十点到家。你要是愿意，一起来？”",
        "“I'd like to see them, and I'll be home by ten. Would you like to come along?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "这回不去，也别白不去：约最想见的那个人，下星期单独吃顿饭。",
        "if you stay home, don't sulk. Invite the one you wanted to see most for lunch next week.",
      ],
    },
  },
  {
    name: "will-they-come",
    matter: "love",
    side: "people",

    isUpToOthers: true,
    cues: [
      /(他|她|男友|女友|男朋友|女朋友|对象|儿子|女儿)说.{0,10}(来|飞|回来)(看|找|陪|见|接)我.{0,10}(真的|会|吗|能|算数)/,
      /\b(he|she|my (boyfriend|girlfriend|son|daughter))\b.{0,12}\b(said|says|promised)\b.{0,24}\b(come|fly|visit|be here)\b.{0,40}\b(will (he|she)|really|believe)\b/,
    ],
    how: [
      "问一句是哪班车、几点到，票买了就是真的。",
      "Ask for the time of arrival. If there's a ticket, it's real.",
    ],
    means: [
      "话是真心说的，也会被加班、没票、没钱挤掉。早问一天，就多一天想办法。",
      "A promise can be meant and still lose to work, money or full trains. Ask early, and there's time to help it along.",
    ],
    watch: [
      "别为了等，把这几天都空着。约一个朋友，改得了期的那种。",
      "don't keep all those days empty. Plan something with a friend that can be moved.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想去接你，把车次发我吧。票还没买的话，我们现在一起看。”",
        "“I'd like to pick you up. Send me your flight. If you haven't booked, let's look together now.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "备一个第二样：来不了，就说好哪天你过去，或者那晚一起视频吃饭。",
        "have a second plan: if it doesn't work out, name a day when you'll go there, or eat together on a call.",
      ],
    },
  },
  {
    name: "partner-hobby",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|他|她).{0,10}(钓鱼|打牌|麻将|打球|游戏|健身|骑车|直播|追星).{0,16}(不在家|不陪|不管|每个周末|天天|上瘾)/,
      /\b(husband|wife|boyfriend|girlfriend|partner)\b.{0,24}\b(golf|fishing|gaming|video games|gym|hunting|cycling|football)\b.{0,30}\b(every (weekend|night|day)|all (the time|weekend|day|night)|never home|obsessed)\b/,
    ],
    how: ["别争那个爱好，要回一个固定的半天。", "Don't fight the hobby. Ask for half a day that's yours."],
    means: [
      "说“别去了”，听着像要拿走他的命。说“星期天上午归我”，多数人都肯。",
      "“Stop going” sounds like taking something away. “Sunday morning is mine” is something most people can say yes to.",
    ],
    watch: [
      "要是花的钱瞒着你，或者输钱、借钱，那就不是爱好了，先把账摊开。",
      "if the money is hidden, or borrowed, or gambled, it's no longer a hobby. Put the figures on the table first.",
    ],
    yes: {
      when: "week",
      text: [
        "一起看下个月的日历：哪几个半天给爱好，哪几个给家里，哪几个给你一个人。写上去。",
        "look at next month together: which half days are for the hobby, which for the two of you, and which for you alone. Write them in.",
      ],
    },
    no: {
      when: "week",
      text: [
        "跟着去一次，坐旁边看看好玩在哪儿。然后带{他|对方}去做一回你喜欢的。",
        "go along once and find out what's so good about it. Then take {him|them} along to something of yours.",
      ],
    },
  },
  {
    name: "as-before",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(还能|能不能|能|会)(像|跟|和|回到).{0,4}(以前|从前|过去|原来)(一样|那样|吗|$)?/,
      /\b(be|go back to|like) (the way )?(we|it|things) (were|was|used to be)\b|\bback to normal\b|\blike (it was |we were )?before\b/,
    ],
    how: ["回不到以前，可以重新熟一遍。", "You can't go back, but you can get to know each other again."],
    means: [
      "隔了一阵子，两个人都长了新习惯，谁也没有错。心里怕，是因为在乎，那头多半也怕。",
      "After a while apart, both of you have new habits, and nobody's to blame. You're nervous because it matters, and so is the other one, most likely.",
    ],
    watch: [
      "头两个星期别翻旧账，也别急着做大决定。",
      "in the first two weeks, leave old quarrels and big decisions alone.",
    ],
    yes: {
      when: "week",
      text: [
        "定一件只有你们俩的小事，每天都做：晚饭后走一圈，睡前说一件今天好笑的事。",
        "begin one small thing that's only for the two of you: a walk after dinner, or something funny before bed.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先说你自己的：“我有点怕我们生疏了。你呢？”说完就听。",
        "begin with yourself: “I'm a little afraid we've become strangers. And you?” Then listen.",
      ],
    },
  },
  {
    name: "partner-diagnosed",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(男友|女友|男朋友|女朋友|老公|老婆|对象|他|她).{0,8}(查出|得了|确诊|有)(来)?.{0,4}(乙肝|糖尿病|抑郁症?|癫痫|肿瘤|癌|艾滋|遗传病|不孕|肾病|心脏病).{0,24}(分手|结婚|离开|嫁|娶|怎么办|继续|爱)/,
      /\b(boyfriend|girlfriend|fianc[eé]e?|partner|he|she)\b.{0,16}\b(has|diagnosed with|tested positive for)\b.{0,24}\b(hepatitis|hiv|herpes|diabetes|epilepsy|bipolar|depression|cancer|ms)\b.{0,50}\b(marry|break up|leave|stay|love|should)\b/,
    ],
    how: [
      "先一起去见医生，问完了，再谈以后。",
      "See the doctor together first, and talk about the future afterward.",
    ],
    means: [
      "好多病按时治，日子照常过，孩子照常生。家里人怕的，常常是几十年前的说法。听医生讲过一遍，你也有话回给他们。",
      "With many illnesses people live, work and have children as others do. Families are often afraid of what was true decades ago. Once you've heard the doctor, you'll know what to tell them.",
    ],
    watch: [
      "没问清以前，能传染的先做好保护，疫苗能打就打。别替{他|对方}把病说给别人。",
      "until you know more, protect yourself if it can be passed on, and ask about a vaccine. And it isn't yours to tell others.",
    ],
    yes: {
      when: "week",
      text: [
        "带三句去问：会不会传给我和孩子？平常要注意什么？十年以后多半是什么样？",
        "ask three things: Could I or a child get it? What does it mean for everyday life? What's it mostly like in ten years?",
      ],
    },
    no: {
      when: "today",
      text: [
        "跟{他|对方}说一句：“我在，先一起弄明白。”别的今天不用定。",
        "say, “I'm here, and let's understand it first.” Nothing else has to be decided today.",
      ],
    },
  },
  {
    name: "called-friend",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(介绍|跟别人说|对外说|对别人说).{0,16}(只是|是|成|说是).{0,3}(普通|好)?朋友(?!圈)/,
      /\b(introduced|calls?|called) me (as )?(his|her|a|just a) "?friend\b/,
    ],
    how: [
      "问，先说你听见的那一句，再说你心里怎么想。",
      "Ask. Begin with the words you heard, and then say how they felt.",
    ],
    means: [
      "也许是嘴快，也许是还没想好怎么说。你笑着放过去了，{他|对方}就以为没事。",
      "Perhaps it slipped out, or {he hasn't|they haven't} found the word yet. You smiled, so {he thinks|they think} it was fine.",
    ],
    watch: [
      "别在{他|对方}的朋友面前算账。问过两回还是“朋友”，那就是答案。",
      "not in front of others. If you're still “a friend” after asking twice, that's the answer.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“那天你说我是朋友，我当时笑了，其实心里咯噔一下。在你那儿，我们算什么？”",
        "“You called me a friend the other night. I smiled, but it stung. What are we to you?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先写下你想听到的那个词。要是你自己也没想好，就等想好了再问。",
        "write down the word you'd like to hear. If you aren't sure either, wait until you are.",
      ],
    },
  },
  {
    name: "their-past",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(相亲|对象|他|她|男友|女友|男朋友|女朋友).{0,12}(离过婚|结过婚|有(个)?孩子|坐过牢|有过案底|欠(了)?债|谈过很多).{0,30}(还|继续|见|处|在一起|能要|嫁|娶)/,
      /\b(he|she|my (date|boyfriend|girlfriend))\b.{0,24}\b(divorced|has (a kid|kids|a record|debts?)|been (married|in prison))\b.{0,50}\b(keep|still|see (him|her)|date|should)\b/,
    ],
    how: ["再见一面，把你最想问的那句问了。", "Meet once more, and ask what you most want to know."],
    means: [
      "过去的事，怎么说出来比是什么事要紧。自己先告诉你的，说明不想骗你。",
      "How somebody tells you about the past says more than the past itself. Whoever tells you unasked doesn't want to deceive you.",
    ],
    watch: [
      "欠债的数目、打过人没有，要问到底。别人传的，当面对一遍再信。",
      "ask all the way through about debts and violence. And check what others say before you believe it.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢你告诉我。当初是怎么走到那一步的？现在还有哪些事没了结？”",
        "“Thank you for telling me. How did it come to that? And what isn't settled yet?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "不想往下走，就早点说：“谢谢你说实话，我想了想，我们不太合适。”",
        "if you'd rather stop, say so soon: “Thank you for being honest. I don't think we're right for each other.”",
      ],
    },
  },
  {
    name: "ill-ex",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(前妻|前夫|前任|前男友|前女友).{0,10}(病|住院|手术|不行了|出事)/,
      /\bex(-?(wife|husband|girlfriend|boyfriend))?\b.{0,16}\b(is |got )?(sick|ill|in the hospital|dying|has cancer)\b/,
    ],
    how: ["先告诉现在家里的那位，再去看。", "Tell the person you live with first, and then go."],
    means: [
      "去看一眼，是念着从前，不是要回去。瞒着去，好事也成了坏事。",
      "A visit means that you remember, and not that you want to go back. If it's a secret, even kindness looks bad.",
    ],
    watch: [
      "坐半个钟头就好，别答应长期照顾。钱的事回家商量了再说。",
      "half an hour is enough. Promise no care and no money before you've talked about it at home.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“孩子想让我去看看，我想星期六带他去，坐一会儿就回来。你要是心里不舒服，跟我说。”",
        "“I'd like to visit on Saturday and stay for half an hour. If that bothers you, tell me.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "自己不去也行：让孩子带束花、带句话，路费你来出。",
        "you needn't go yourself. Send flowers and a few words along with somebody.",
      ],
    },
  },
  {
    name: "same-city",
    matter: "study",
    side: "people",
    howFirst: true,

    cues: [
      /(约好|说好|想).{0,8}(一起)?考.{0,6}(一个|同一个|同一所|一座)(城市|学校|大学)/,
      /\b(same (college|university|school|city))\b.{0,40}\b(boyfriend|girlfriend|friend|him|her|grades)\b|\b(boyfriend|girlfriend)\b.{0,40}\bsame (college|university|school|city)\b/,
    ],
    how: [
      "约城市，别约学校：一座城里，分数高低都有去处。",
      "Agree on a city and not on a school. A city has places for all grades.",
    ],
    means: [
      "差的那些分，现在补得回来一部分。补不回来的，地铁坐得到。",
      "Some of the gap can still be closed. The rest is a bus ride.",
    ],
    watch: [
      "别为了等谁，把自己能去的好学校放掉。两个人都读得高兴，才走得远。",
      "neither of you should give up a good school for it. You'll last longer if you both like where you are.",
    ],
    yes: {
      when: "week",
      text: [
        "一起列三座城市，每座写上一所他去得了的、一所你去得了的。",
        "list three cities together, and for each a school for one of you and a school for the other.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "先挑离及格线最近的那一科，每晚多做二十分钟，请他给你讲一道题。",
        "take the subject in which you're closest to the next grade, and do twenty minutes more each night.",
      ],
    },
  },
  {
    name: "love-or-habit",
    matter: "love",
    side: "rest",
    howFirst: true,

    cues: [
      /(喜欢|爱|感情).{0,6}还是.{0,6}(习惯|感动|依赖|不甘心|寂寞|同情)/,
      /\b(love|like|feelings)\b.{0,24}\bor (just |only )?(am i |it's )?(used to|habit|lonely|comfortable|pity)\b/,
    ],
    how: ["想一件高兴的事：你头一个想告诉谁？", "Think of good news. Whom would you tell first?"],
    means: [
      "少了一个人会空几天，那是习惯。空过了还想听{他|对方}说话、想知道{他|对方}今天吃了什么，那就不只是习惯。",
      "When somebody's gone, a few empty days are habit. If you still want to hear about {his|their} day after that, it's more.",
    ],
    watch: [
      "别因为慌就马上答应，也别拿“再等等”吊着{他|对方}。",
      "don't say yes out of panic, and don't keep {him|them} waiting either.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你说要放弃，我慌了，可我还没想明白。给我一个星期，我一定给你准话。”",
        "“When you said you'd give up, I got scared, and I don't know yet what that means. Give me a week, and you'll have a real answer.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "一个星期不联系，每晚写一行：今天想到{他|对方}几回，是想{他|对方}这个人，还是想有人陪。",
        "don't write for a week. Each night note whether you missed {him|them}, or just somebody.",
      ],
    },
  },
  {
    name: "they-confessed",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /(他|她|喜欢的人|男神|女神|同学|同事).{0,8}(跟|向|对)我(表白|告白)(了)?/,
      /\b(he|she|my crush|a friend|my friend)\b(?! (has |have )?(never|not|hasn't|didn't)\b).{0,12}\b(told me (he|she) (likes|loves) me|confessed to me|asked me out)\b/,
    ],
    how: [
      "喜欢就说喜欢，还没想好就说给你几天。",
      "If you like {him|them}, say so. If you aren't sure, ask for a few days.",
    ],
    means: [
      "开口的人这会儿比你还慌。一句准话，比猜来猜去让人踏实，也不掉价。",
      "Whoever spoke first is more nervous than you are. A clear answer is kind, and it won't make you look too eager.",
    ],
    watch: [
      "不喜欢也早点说，别拿“再看看”留着人。",
      "if it's a no, say that soon, too, and don't keep anybody waiting.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“我也是。星期六一起走走？”", "“Me, too. Shall we go for a walk on Saturday?”"],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢你告诉我，我挺高兴的。给我几天想一想，星期天回你。”",
        "“Thank you for telling me. It made me happy. Give me until Sunday to think.”",
      ],
    },
  },
];
