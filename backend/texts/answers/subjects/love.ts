/*
 * Supplies the love part of the advice as plain data, with no logic of its own. An entry ties a
 * kind of question, recognised by its cues, to the advice for it: what to do, what it means, what
 * to watch out for, and one step each for a yes and a no. Cues come as a pair, a Chinese pattern
 * and then an English one, and text pairs keep the same order, so swapping two strings would put
 * the wrong language in a slot. Braces such as {card} or {him|them} stay unfilled here, so code
 * that shows these texts has to resolve them first.
 */
import type { Subject } from "./subject";

export const love: readonly Subject[] = [
  {
    name: "suspicion",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["suspicion"],
    cues: [
      /香水味|口红印|(心里|外面|是不是|会不会|手机).{0,6}(有别人|有人了|有新欢|外遇)|新欢|([他她]|老公|老婆|男友|女友|男朋友|女朋友|对象).{0,10}(是不是|会不会|有没有).{0,4}(出轨|外遇|劈腿|骗我)|(老公|老婆|男友|女友|男朋友|女朋友|对象).{0,12}(男|女)(同事|同学|领导|下属)|手机不让我看|查[他她]手机|手机里有个/,
      /\bis (he|she|my \w+) (\w+ )?(cheating|faithful|seeing (someone|somebody)|lying to me)\b|\b(he|she) (\w+ )?(is|might be|may be) cheating\b|\b(check|look at|go through) (his|her) phone\b|\bhiding (his|her) phone\b/,
    ],
    how: [
      "拿一件你亲眼看见的事，当面问，手机别去翻。",
      "Ask about one thing you saw yourself, and leave the phone alone.",
    ],
    means: [
      "有没有别人，{牌}不知道。别拿它当证据，更别拿它去质问。",
      "No {card} knows whether there's somebody else, and none is proof of anything.",
    ],
    watch: [
      "托人打听、设圈套，早晚传回{他|对方}耳朵里，到那时要解释的就成了你。",
      "asking around and setting traps both get back to {him|them} in the end, and then you're the one with some explaining to do.",
    ],
    yes: {
      when: "today",
      text: [
        "把要问的话练一遍，只说看见的，不下结论：“这两个星期，你一来电话就去阳台，我心里不踏实。怎么了？”",
        "practice the question, with what you saw and no verdict: “These two weeks you've been taking your calls on the balcony, and it worries me. What's going on?”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "今晚不问，半夜吵不出实话。给一个嘴严的朋友打电话，说出来，睡一觉，挑个白天再谈。",
        "don't ask yet. Midnight is a bad hour for the truth. Call a friend who can keep quiet, get some sleep, and talk by daylight.",
      ],
    },
  },
  {
    name: "stay-or-leave",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["stay-or-leave"],
    cues: [
      /(要不要|该不该|想)离(?!职|开)|(该不该|要不要|是不是该|想)([跟和].{1,5})?(分手|离婚|离开[他她])|分手还是|离不离(?!职|开)|离婚.{0,6}(是好事|好不好|还是(不离|再|忍))|离还是不离|再给[他她一]?.{0,3}机会|(要不要|该不该|能不能|值得)原谅[他她]|这段感情还有救|突然说想回来|(老公|男友|男朋友|老婆|女友|女朋友)想要开放|(出轨|劈腿).{0,6}原谅/,
      /\bleav(e|ing) my (husband|wife|boyfriend|girlfriend|partner)\b|\b(stay or (leave|go)|leave or stay|forgive (him|her) or leave)\b|\bshould i (leave|divorce|break up with|end (?:it|things) with|dump|stay with|forgive|take back) (him|her|my (\w+ )?(boyfriend|girlfriend|husband|wife|partner|ex))\b|\btake (him|her) back\b|\bshould (we|i) (break up|get a divorce|get divorced)\b/,
    ],
    how: [
      "别问还爱不爱，问照现在这样再过一年，你愿不愿意。",
      "Don't ask whether you still love {him|them}. Ask whether you'd want another year like the last one.",
    ],
    means: [
      "以后会改，谁都会说。过去这十二个月怎么过的，你在场。",
      "Anybody can promise you next year. The last one, you were there for.",
    ],
    watch: [
      "{他|对方}打过你、吓过你的话，这就不归{牌}管了：到安全的地方去，告诉一个信得过的人。",
      "if {he|they} ever hit you or threatened you, this isn't one for the {card}s. Get somewhere safe, and tell somebody you trust.",
    ],
    yes: {
      when: "week",
      text: [
        "挑个白天当面说，一句话讲清，从星期一起什么不一样：是分开住，还是留下来，但有一件事不能再有。",
        "say it in person and by daylight, in one sentence: what will be different from Monday on. That may be two addresses. It may be staying, and one thing that has to stop.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给自己定个日子，六个星期以后，说给一个人听。那天以前，不拿分手吓人，也不许诺一辈子。",
        "set yourself a date six weeks from now, and tell one person. Until then, don't threaten to go, and don't promise to stay.",
      ],
    },
  },
  {
    name: "after-loss",
    matter: "love",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(老伴|老头子?|老太[婆太]|老公|老婆|爱人|妻子|丈夫|先生|太太).{0,4}(走|去世|过世|不在)了?.{0,20}(介绍|处处|再婚|再找|找个?(老?伴|人)|见面|搭伙|相亲|改嫁|又喜欢|约我|请我|追我|对我好|跳(广场)?舞|处对象)/,
      /\b(wid(ow|ower|owed)|(husband|wife|partner) (died|passed( away)?|has been gone))\b.{0,60}\b(dat(e|ing)|see somebody|seeing someone|meet someone|introduc\w*|remarry|marry again|fall in love|ask(s|ed|ing)? me (out|to)|likes? me)\b|^(?=.*\b(widow\w*|died|passed))(?=.*\b(lipstick|too soon|butterflies|feelings for|falling for|date|dating|dinner with)\b)(?=.*\b(his brother|her sister|man|woman|gentleman|lady|neighbor|friend)\b)|^(?=.*\b(widow\w*|(husband|wife|partner) (\w+ )?(died|passed)))(?=.*\b(man|woman|somebody|someone|guy|gentleman|lady|he|she)\b.{0,24}\basked me (out|to|for)\b)/,
    ],
    how: ["可以见。见一面，不欠谁什么。", "You may. Meeting somebody takes nothing away from anybody."],
    means: [
      "走了的人还在你心里，新来的不用占那个位置。什么时候算准备好，只有你知道，{牌}不替你定。",
      "The one you lost keeps their place, and nobody new has to fill it. Only you know when you're ready, and no {card} decides that.",
    ],
    watch: [
      "头几个月别谈钱、别过户、别急着搬到一起。儿女要是不高兴，先听他们怕什么。",
      "in the first months, sign nothing, lend nothing, and keep your own home. If your children mind, ask what they're afraid of.",
    ],
    yes: {
      when: "week",
      text: [
        "想见，就约在白天喝杯茶，一个钟头就走。还不想，就说：“谢谢你惦记我，我再等等。”",
        "if you'd like to, have a cup of tea in the daytime, and leave after an hour. If it's too soon, say, “It's kind of you to think of me. Not yet.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个也认识走了的那位的朋友，把这件事说出来听听。说完心里轻了，就去见。",
        "say it out loud to a friend who knew the one you lost. If you feel lighter afterward, go.",
      ],
    },
  },
  {
    name: "same-kind",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(总是?|老是?|一直|又|每次都?)(会)?(遇到|碰到|碰上|爱上|喜欢上|遇见|吸引|找).{0,4}(渣|不对|烂|有妇之夫|已婚|这种|同一种)/,
      /\bi (always|keep) (end(ing)? up with|fall(ing)? for|attract(ing)?|dat(e|ing)|pick(ing)?)\b|\bwhy do i (always |keep )?(attract|fall for|pick|date|end up with)\b/,
    ],
    how: [
      "下回慢一点：先看人怎么对别人，再看怎么对你。",
      "Next time, go slower. See how they treat other people before you go by how they treat you.",
    ],
    means: [
      "这不是命，也不是你不配。一开始特别热的人，最容易让人来不及看清。",
      "It isn't fate, and it isn't what you deserve. Whoever comes on strong leaves you no time to look.",
    ],
    watch: [
      "头一个月就催你定下来、不让你见朋友、借钱，有一样就走。",
      "somebody who rushes you, keeps you from your friends or borrows money in the first month won't get better.",
    ],
    yes: {
      when: "week",
      text: [
        "写下上两个人最早让你不舒服的那一刻。下回再见到它，就当真。",
        "write down the first moment that bothered you about each of the last two. When you see it again, believe it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "挑一个说话直的朋友，下回谈之前先带去一起吃顿饭。",
        "pick a friend who's honest with you. Next time, bring the new one to dinner early, and ask what your friend thinks.",
      ],
    },
  },
  {
    name: "ex-back",
    matter: "love",
    side: "rest",
    cues: [
      /(前任|前男友|前女友|前夫|前妻|老公|老婆|男友|女友|男朋友|女朋友|[他她]).{0,4}(会|能)(不会|不能)?.{0,4}(回来|回头|后悔)|(?<!想(跟我|和我)?)复合(?!了)|复婚|挽回(?!友)|破镜重圆|(跟|和)[他她]还有(戏|可能)/,
      /\b(get|getting|be|end up) back together\b|\b(win|get|want) (him|her|my (ex|boyfriend|girlfriend|husband|wife)) back\b|(?<!\b(cat|kitten|dog|puppy|rabbit|bird|parrot|hamster)\b.*)\b(ex|he|she|boyfriend|girlfriend|husband|wife) (ever )?(come|coming) back\b/,
    ],
    how: [
      "把当初分开的那件事改了，让{他|对方}自己看见。",
      "Change what you broke up over, and let {him|them} see it.",
    ],
    means: [
      "{他|对方}心里怎么想，{牌}看不见，只有{他|对方}能回答。",
      "What goes on in {him|them} no {card} can see. Only {he|they} can tell you.",
    ],
    watch: [
      "别天天去翻{他|对方}的动态，翻一次就要重新等一次。要是{他|对方}打过你、吓过你，别再联系{他|对方}。",
      "don't check {his|their} posts every day. Each time, the waiting starts over. And if {he|they} ever hit you or scared you, don't write to {him|them} at all.",
    ],
    yes: {
      when: "week",
      text: [
        "约{他|对方}吃顿午饭，别约晚上。只聊近况，旧账一句不提，一个钟头就走。下一顿谁来约，你等着看。",
        "ask {him|them} to lunch, not to dinner. Talk about how things are now, leave the old quarrels out of it, and go after an hour. Then see who suggests the next one.",
      ],
    },
    no: {
      text: [
        "“我还想着我们的事。你也想的话，这周见一面；不想，也告诉我。”发完出门吃饭。一个星期没有回，就当{他|对方}答了。",
        "“I still think about us. If you do too, let's meet this week. If not, tell me.” Send it and go out to eat. If there's nothing after a week, take it as {his|their} answer.",
      ],
      label: ["想知道，就问一次", "If you need to know, ask once"],
    },
  },
  {
    name: "write-first",
    matter: "love",
    side: "people",
    moments: ["no-reply"],
    cues: [
      /([他她]|男友|女友|男朋友|女朋友|对象|前任|男神|女神).{0,8}(不回|没回|已读|消失了|回我消息|不找我)|(要不要|该不该|能不能)(主动|先)?(联系|找|发消息给|回复|回)([他她]|前任)|主动联系|[他她](什么时候|会不会|还会不会|会).{0,2}(联系|找)我|(?<!不)(给|跟|找|祝)(前任|前男友|前女友|他|她)(?!.{0,4}(小气|坏话)).{0,4}(发|送|打电话|祝|说(晚安|生日|新年|早安))|怎么让[他她]主动/,
      /\bis (he|she) (gonna|going to) (call|text|write|reply)\b|\b(text|message|call|write) (him|her|my ex) (first|back)\b|\bshould i (text|message|call|write to|reply to) (him|her|my (ex|crush))\b|\bghost(ed|ing)? me\b|\bleft (me )?on (read|seen|delivered)\b|\bwill (he|she) (text|call|write|reply|message)\b|\b(he|she|my (ex|crush|boyfriend|girlfriend))('?s| is|) ?(not|stopped|hasn'?t|isn'?t|won'?t) (answer|reply|text)(ing|ed)?\b|\bcall her or wait\b|\b(hasn'?t|didn'?t|doesn'?t|won'?t|isn'?t|why (isn'?t|won'?t|doesn'?t)) (he|she) (text(ed|ing)?|call(ed|ing)?|repl(y|ied|ying)|answer(ed|ing)?|writ(e|ing)|written|messag(e|ed|ing))\b/,
    ],
    how: [
      "只发一条，只问一件事，一个字就能答的那种。",
      "Send one message with one question in it, the kind that takes a word to answer.",
    ],
    means: [
      "一晚上没回，说明不了什么。回回都要你先开口，才说明了什么。",
      "One silent evening says nothing. If it's always you who begins, that says something.",
    ],
    watch: [
      "别补第二条去解释第一条，更别单发一个问号。",
      "don't send a second message to explain the first, and never a question mark by itself.",
    ],
    yes: {
      when: "today",
      text: [
        "说一件跟{他|对方}有关的小事：“路过你说的那家书店，他们养猫了。”发完把手机放下，去洗个澡。",
        "write about something small that has to do with {him|them}: “Walked past that bookstore of yours. They have a cat now.” Then put the phone down and take a shower.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "不发。往上翻，数数最近十次聊天有几次是你起的头。过了七次，下一次就留给{他|对方}。",
        "don't write. Scroll up instead, and count who began your last ten chats. If it was you more than seven times, leave the next one to {him|them}.",
      ],
    },
  },
  {
    name: "feelings",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["likes-me"],
    cues: [
      /([他她]|男友|女友|男朋友|女朋友|老公|老婆|对象|男神|女神|同桌|同事).{0,6}(爱不爱|喜不喜欢|爱|喜欢|在乎|想).{0,2}我(吗|么|没|不|\?|$)|[他她]对我.{0,6}(感觉|意思|真心|想法)|[他她]是(不是)?真心|[他她]心里(有没有|有)我|[他她](在想什么|怎么想)|忽冷忽热是/,
      /\b(does|do|did|is) (he|she|they|my (\w+ )?(boyfriend|girlfriend|husband|wife|partner|crush|ex|friend|coworker)) (still |really |even |actually )?(love|like|miss|want|care about|think (of|about)|interested in|serious about|into) me\b|\b(like|love)s? me back\b|\b(is|if|think) (the|that|this|my) .{2,30} (is )?(into|flirting with|interested in) me\b|\bdoes (the|that|this|my) .{2,30} (guy|girl|neighbor|coworker|barista|crush|trainer|teacher)?\b ?(like|fancy) me\b|\bwhat does (he|she) (feel|think|want|mean)\b|\bhow does (he|she) feel\b|\bmixed signals\b|\bif (he|she)'?s serious\b|\bdid (he|she) mean (it|by)\b|\bwhat did (he|she) mean\b/,
    ],
    how: ["看{他|对方}肯为你费多少事。", "Look at how much trouble {he goes|they go} to for you."],
    means: [
      "喜不喜欢你，{牌}答不了，小事答得了：记不记得你星期五面试，下雨了问不问你带没带伞。",
      "No {card} knows whether you're liked. Small things do: who remembers your Friday interview, who asks if you got home all right.",
    ],
    watch: [
      "头像换了、点赞晚了，都不算数。拿这些当答案，你一天能换三个。",
      "a new profile picture or a late “like” means nothing. Take those for answers, and you'll have three different ones a day.",
    ],
    yes: {
      when: "today",
      text: [
        "约一件有钟点的事：“星期六下午两点，陪我去挑个书架？”有心的人来不了，会另说一个时间。",
        "suggest something with a time on it: “Saturday at two, would you help me pick out a bookshelf?” People who care and can't make it name another day.",
      ],
    },
    no: {
      when: "week",
      text: [
        "别替{他|对方}找理由，也别试探。跟一个从来不用你猜的人待一个下午，回家路上比一比，哪一种舒服。",
        "stop making excuses for {him|them}, and don't set little tests. Spend an afternoon with somebody you never have to guess about. On the way home, notice how that feels.",
      ],
    },
  },
  {
    name: "confess",
    matter: "love",
    side: "people",
    moments: ["about-to-tell", "crush", "first-crush"],
    cues: [
      /表白|告白(?!气球)|暗恋|爱上(了)?(我的?)?(闺蜜|好?朋友|兄弟|室友|同事|同学)|喜欢(上)?.{0,4}(女生|男生|女孩|男孩|同学|同事|同桌)|怎么(跟|和|对).{0,6}(喜欢的人|喜欢的女生|喜欢的男生|女神|男神|[他她])(开口|说喜欢|表)|(约|追)([他她]|女神|男神|女生|男生|喜欢的人)|[他她]会答应我/,
      /\b(tell|telling) (him|her|my crush) (how i feel|i (like|love))\b|\bask(ing)? out (the|a|this|that|my) \w+|\bask (a |my |the )?(him|her|coworker|colleague|classmate|neighbor|barista|crush|girl|guy|boy|someone|somebody) out\b|\b(have|has|got) a (huge |big |little )?crush\b|\bmy crush\b|\bshould i (confess|make a move)\b|\b(in love with|really like|falling for)\b.*\btell (him|her)\b/,
    ],
    how: [
      "约{他|对方}一起做件具体的事，告白的稿子收起来。",
      "Ask {him|them} along to something, and leave the speech at home.",
    ],
    first: ["先约{他|对方}一起做件具体的事", "first ask {him|them} along to something"],
    means: [
      "一大段真心话，等于请人当场交卷。一起看场电影轻松得多，散场的时候，两个人心里都有数了。",
      "A long confession is an exam, and the other one has to hand in the answer at once. A movie is easier. By the time the lights come on, you'll both know more.",
    ],
    watch: [
      "是同学、同事的话，问一次就够。人家说不，第二天照样打招呼。",
      "with a classmate or a coworker, ask once. If it's a no, say good morning the next day as you always do.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一件有头有尾的事，说明白是两个人：“星期天那个展，我想跟你去看，就咱俩。”",
        "pick something that has an end to it, and make it plain that it's for two: “There's a show on Sunday. I'd like to see it with you, just us.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不说，去听{他|对方}讲十分钟最着迷的东西。顺便弄清楚，人家现在是不是单身。",
        "keep it to yourself for now, and get {him|them} to talk about whatever {he loves|they love} most. Ten minutes will do. Find out whether there's somebody already.",
      ],
    },
  },
  {
    name: "heartbreak",
    matter: "love",
    side: "rest",
    moments: ["broke-up", "missing-them"],
    cues: [
      /(?<!朋友)失恋|放不下(他|她|前任)|(忘掉|忘记|忘了|放下)(一个人|[他她]|前任|前男友|前女友)|走出(失恋|来.{0,4}(分手|感情))|刚分手|分手(了|后|以后).{0,12}(难过|难受|哭|怎么)|[他她](跟|和)别人(结婚|在一起)/,
      /\bstop thinking about (him|her|my ex)\b|\b(till|until) i'?m over (this|it|him|her)\b|\bget(ting)? over (him|her|my ex|a breakup|the breakup|someone|somebody)\b|\b(we|he|she) (just )?(broke up|dumped me|left me for)\b|\bheartbr(oken|eak)\b|\bmy heart is broken\b|\bcan'?t stop thinking about (him|her|my ex)\b|\bi miss my ex\b/,
    ],
    how: [
      "以前留给{他|对方}的那个钟点，安排一件新的事。",
      "Put something new into the hour that used to belong to {him|them}.",
    ],
    means: [
      "难过不是整天一样重。重的是那几个时候：睡前该打电话的点，星期天傍晚，路过那个地铁口。",
      "It doesn't hurt evenly all day. It hurts at ten, when the phone used to ring, on Sunday evenings, and at that one subway stop.",
    ],
    watch: [
      "过了两三个星期还是吃不下、睡不着，就去看医生。伤心也会拖垮身体。",
      "if you still can't eat or sleep after two or three weeks, see a doctor. Heartbreak wears out the body, too.",
    ],
    yes: {
      when: "today",
      text: [
        "挑出这个星期你最怕的那个晚上，现在就约一个人一起吃饭。",
        "find the evening you're dreading most this week, and ask somebody to dinner for it now. You needn't talk about {him|the breakup}, and you may.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "把{他|对方}的东西装进一个袋子，放到别人家三个月。不用扔，也不用天天看见。",
        "put {his|their} things in a bag, and leave it at somebody else's place for three months. You don't have to throw them out, and you don't have to look at them.",
      ],
    },
  },
  {
    name: "move-in",
    matter: "love",
    side: "people",
    moments: ["moving-in"],
    cues: [
      /同居|(和|跟|去)(男友|女友|男朋友|女朋友|对象|[他她])(一起)?住|搬(到|去)一起|搬去(跟|和|他|她)/,
      /\b(move|moving|live|living) (in )?(together|with (him|her|my (boyfriend|girlfriend|partner|bf|gf)))\b/,
    ],
    how: ["先说好房租怎么分、家务归谁，再搬。", "Settle the rent and the chores first, and then move."],
    means: [
      "住到一起以后，为大事吵的少，为碗、空调和几点关灯吵的多。",
      "Couples who share a home rarely fight about the big things. It's the dishes, the heating, and when the light goes out.",
    ],
    watch: [
      "租约写两个人的名字，手里留点自己的钱。要是有人催着你搬，又不爱让你见朋友，就先别搬。",
      "have both names on the lease, and keep some money of your own. If you're being rushed, or kept from your friends, stay where you are.",
    ],
    yes: {
      when: "week",
      text: [
        "先在一边过满七天，上班、买菜、洗衣服都照常。第七天晚上各说一件受不了的。",
        "spend seven ordinary days at one place, with work, groceries and laundry. On the last evening, each of you names one thing that has to change.",
      ],
    },
    no: {
      when: "week",
      text: [
        "两边的房子都留着，每星期多住一晚，过三个月再谈。",
        "keep both places, and stay over one more night a week. Talk about it again in three months.",
      ],
    },
  },
  {
    name: "long-distance",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["far-apart"],
    cues: [
      /异地恋|异地(?!就医|办|高考)|异国恋|两地分居|让我等(他|她)/,
      /\blong[- ]distance\b|\b(boyfriend|girlfriend|husband|wife|partner)\b.{0,12}\b(lives|moved|is moving) (in|to|abroad|far)\b|\b(wants|asked|expects) me to wait( for (him|her))?\b/,
    ],
    how: [
      "两个人定个日子：哪年哪月，住到一座城市。",
      "Agree on the month when you'll live in the same city.",
    ],
    means: [
      "看得见头，远一点也熬得住。没有日子，电话会越打越短。",
      "People can stand the distance when they can see the end of it. Without a date, the calls get shorter.",
    ],
    watch: [
      "大事别在电话里谈，也别拿回消息的快慢量感情。",
      "don't settle big things on the phone, and don't measure love by how fast a reply comes.",
    ],
    yes: {
      when: "week",
      text: [
        "把下一次见面的票买了。见了面只谈一件正事：谁搬，什么时候搬。",
        "book the next trip. When you're together, talk about one serious thing: who moves, and when.",
      ],
    },
    no: {
      when: "first",
      text: [
        "先见一面，什么都不定。回来的路上留意一下：心里是更踏实，还是更累。",
        "see each other once more and decide nothing. On the way home, notice whether you feel lighter or more tired.",
      ],
    },
  },
  {
    name: "no-spark",
    matter: "love",
    side: "people",
    moments: ["date-flat", "blind-date"],
    cues: [
      /(但|可|就)是?.{0,4}(没感觉|不来电|不心动|没有心动)|没(什么)?感觉|不冷不热|不咸不淡|不来电|将就|凑合(过|结婚)|搭伙过/,
      /\b(no|any) (spark|chemistry)\b|\b(perfect|great) on paper\b|\bdon'?t feel (a|the|any) (spark|thing)\b|\b(nice|good|great) (guy|girl|man|woman|on paper) but\b|\bsettl(e|ing) for (him|her|less|someone)\b/,
    ],
    how: [
      "再见三面，别老是吃饭，换三个地方。",
      "Meet three more times, somewhere else each time, and not just for dinner.",
    ],
    means: [
      "头一面心跳得快，有时是喜欢，有时只是紧张。平平淡淡也说明不了什么，可能只是还没聊到点上。",
      "A racing heart on a first date can be love, or just nerves. A calm one doesn't say much either. Perhaps you haven't talked about anything real yet.",
    ],
    watch: [
      "别人说“条件这么好还挑什么”，听听就算了，日子是你过。",
      "other people will tell you what a catch {he is|they are}. They won't be the ones having breakfast with {him|them}.",
    ],
    yes: {
      when: "week",
      text: [
        "约一件要动手的事：爬山，做饭，逛菜市场。回来问自己一句：还想不想再讲件事给{他|对方}听？",
        "do something where your hands are busy: a hike, a meal, a market. Afterward, ask yourself whether there's anything else you'd like to tell {him|them}.",
      ],
    },
    no: {
      when: "today",
      text: [
        "客客气气说清楚，两句就够：“跟你聊天挺舒服的，可我没有那种感觉。”拖着更伤人。",
        "say so kindly, in two sentences: “I like talking to you. It isn't more than that for me.” Dragging it out hurts more.",
      ],
    },
  },
  {
    name: "meet-someone",
    matter: "love",
    side: "people",
    moments: ["single"],
    cues: [
      /脱单|没(有)?谈过|网恋|奔现|(网友|网上认识的).{0,4}见面|桃花(?!煞)|(?<!是我的?)正缘|姻缘|嫁出去|单身.{0,6}(吗|到什么|一辈子|怎么)|(什么时候|啥时候|何时|今年能不?能?).{0,4}(遇到|找到|有)(对象|男朋友|女朋友|另一半|喜欢的人)|相亲.{0,8}(黄|第|要不要|去不去)|还是相亲|未来(老公|老婆)长|^(?!.*(我们|[他她]|俩)).*(什么时候|何时|啥时候|几时).{0,3}结婚/,
      /\b(meet|find|finding|meeting) (someone|somebody|love|the one|my soulmate|a (boyfriend|girlfriend|partner|husband|wife))\b|\b(meet|see) .{0,16}\b(i met |from )(online|the internet|tinder|an app)\b|\bsingle forever\b|\bever (get laid|have (sex|a (girlfriend|boyfriend))|lose my virginity|be kissed|kiss (a|some)\w*)\b|\bsoulmate\b|^(?!.*\b(boyfriend|girlfriend|husband|wife|he|she)\b).*\b(dating apps?|tinder|hinge|bumble)\b|\bdating at \d+\b|\bwill i (ever )?get married\b/,
    ],
    how: ["每星期同一个钟点，去同一个地方。", "Go to the same place at the same hour every week."],
    means: [
      "一见钟情的少，见到第五面才顺眼的多。可那得有人能跟你见上五面。",
      "Few people fall in love at first sight. A good many do at about the fifth, and for that you have to meet five times.",
    ],
    watch: [
      "网上认识的，头几次约在人多的地方。还没见面就借钱，或者要带你投资的，是骗子。",
      "when it's somebody from the internet, meet where there are people. Anyone who needs money before you've met, or knows a great investment, is a scammer.",
    ],
    yes: {
      when: "week",
      text: [
        "跟两个朋友直说：“有合适的人，介绍给我。”大家多半以为你不想被打扰。",
        "tell two friends in so many words: “If you know somebody nice, introduce us.” They probably think you'd rather be left in peace.",
      ],
    },
    no: {
      when: "first",
      text: [
        "相亲和软件停一个月。那家想等有了对象再去的餐厅，现在就订位，叫上朋友。",
        "take a month off from the apps and the blind dates. That restaurant you've been saving for when there's somebody? Book a table now, and take a friend.",
      ],
    },
  },
  {
    name: "marriage",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["marry-or-not"],
    cues: [
      /结婚.{0,4}太(快|早|急)|(走到|(?<![日月])能不能|会不会|该不该|要不要|适不适合|什么时候|啥时候|何时).{0,4}(结婚|娶我|嫁给?[他她我]?(?!出去)|求婚)|[他她]会(娶我|跟我结婚|求婚)|(?<!说我不想)结婚还是|能嫁吗|彩礼|不(想|肯|愿意)(娶我|跟我结)|打算娶我/,
      /\b(should|will|when (will|should)) (we|i|he|she) (\w+ )?(get married|marry|propose)\b|\b(he|she) (doesn'?t|won'?t) want to (get married|marry)\b|\bwon'?t (he|she) (commit|propose)\b|\bis (he|she) the one\b|\bready for marriage\b|\btoo (soon|early|fast) to (get married|marry|propose)\b/,
    ],
    how: [
      "把三样谈到有数目：钱，孩子，离父母多远。",
      "Talk about three things until there are numbers in them: money, children, and miles to your parents.",
    ],
    means: [
      "婚礼只改变一天。谁做饭，谁管账，过年回谁家，以后跟现在差不多，所以看现在就看得出来。",
      "A wedding changes one day. Who cooks, who pays and whose mother calls during dinner will stay much as it is, so take a good look at how it is.",
    ],
    watch: [
      "年纪到了，酒店订了，妈妈在催：这三样都不是结婚的理由。",
      "your age, a deposit on the hall and an impatient mother are three bad reasons.",
    ],
    yes: {
      when: "week",
      text: [
        "两个人各说两样：结了婚肯改的，和怎么都不改的。肯改的那样先说。",
        "each of you names one thing you'd change for a marriage, and one that you never will. Begin with the first kind.",
      ],
    },
    no: {
      when: "first",
      text: [
        "一起过一桩麻烦事，搬家、刷墙、陪老人看病都行。两个人累了怎么说话，蜜月里看不到。",
        "get through one piece of trouble together, such as a move, a paint job, or a week with each other's parents. How you two talk when you're tired, no honeymoon will tell you.",
      ],
    },
  },
  {
    name: "couple-quarrel",
    matter: "love",
    side: "people",
    moments: ["couple-quarrel", "silent-treatment"],
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|丈夫|妻子).{0,8}(吵|冷战|生气|生我的?气|闹)|(?<!妈|爸|哥|姐|弟|妹)冷战|(跟|和)(老公|老婆|对象|男友|女友|男朋友|女朋友|[他她]).{0,3}(吵架?|闹)|^吵架(以后|后|了)?怎么(和好|办)|她说她想静静|怎么哄(她|女朋友|老婆)|没话说了/,
      /\b(boyfriend|girlfriend|husband|wife|partner|bf|gf)\b.{0,16}\b(fight|fighting|argument|mad|angry|upset|not talking|silent treatment|barely talk)\b|\b(fight|argument|argued|fought) with my (boyfriend|girlfriend|husband|wife|partner)\b|\bstop fighting about\b|\bhow do we make up\b/,
    ],
    how: ["认下你那一份错，哪怕只占两成。", "Own up to your part of it, even if it's only a fifth."],
    means: [
      "吵完架，两个人多半在等同一句话，都想等对方说。先说的那个不吃亏，少难受一晚上。",
      "After a fight, you're usually both waiting for the same sentence, each from the other. Whoever says it first loses nothing but a bad night.",
    ],
    watch: [
      "“对不起，可是”不算道歉，“可是”后面的留到后天。你要是怕{他|对方}，就别低头，去找信得过的人说。",
      "“I'm sorry, but” isn't an apology. Save what comes after the “but” for another day. And if you're afraid of {him|them}, don't apologize at all. Talk to somebody you trust.",
    ],
    yes: {
      when: "tonight",
      text: [
        "当面或者打电话，只说一句：“那句话，我说重了。”说完停住，别解释。接下来轮到{他|对方}，等多久都行。",
        "say one thing, in person or on the phone: “That was too harsh of me.” Then stop, and don't explain. It's {his|their} turn now, however long it takes.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "不吵，也不谈，只约个时间：“我还在气头上。明天吃完晚饭再说，行吗？”然后各自睡觉。",
        "don't fight, and don't talk it out. Just set a time: “I'm still angry. Tomorrow after dinner?” Then get some sleep.",
      ],
    },
  },
];
