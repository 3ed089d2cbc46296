/*
 * Holds bilingual advice for messages about love and relationships, as plain data with no
 * functions and no changing state. Each entry joins a regular expression that recognises a subject
 * to the text that answers it: one remark in each of three tones, then concrete steps and
 * questions to ask back. Each text is a pair, Chinese first and English second, and position alone
 * tells the languages apart, so a swapped pair would show the wrong one. The patterns overlap,
 * which makes the order of entries matter to a reader that stops at the first match. The import is
 * type-only and loads nothing at run time.
 */
import type { Topic } from "./topic";

/**
 * Narrow subjects stand before broad ones that share their words. 我闺蜜和我前男友在一起了 fits "those two",
 * but its 前男友 also fits "the breakup" and its 男友 fits "the two of you", so under first-match
 * reading a lower place would lose it. Likewise 我喜欢的人结婚了 fits both "somebody who's taken" and the
 * later "the one you like". Lookbehinds turn near misses away: 找对象 is refused by "the two of you"
 * and taken by "being single", "every single day" fits neither, and 他出轨了 counts as being cheated
 * on while 我出轨了 doesn't. No pattern has the i flag, so English must arrive in lower case.
 */
export const loveTopics: readonly Topic[] = [
  {
    name: ["这张请帖", "the invitation"],
    words: /请帖|请柬|喜帖|份子钱|\binvited me to\b|\bwedding invitation\b/,
    side: "people",
    takes: {
      zen: ["请帖是一扇门，不是一道令。", "An invitation is a door, not an order."],
      warm: [
        "有些请帖就是这样，去也别扭，不去也别扭。",
        "Some invitations are like that: awkward to go, awkward not to.",
      ],
      savage: ["长得像问候，读着像账单。", "Looks like a greeting, reads like an invoice."],
    },
    steps: [
      [
        "问自己一句：要是不用送礼，你想去吗？想，就去；不想，就好好发句祝福。",
        "Ask yourself whether you'd go if nobody expected a gift. If yes, go. If not, send your best wishes.",
      ],
      [
        "不去也可以说得漂亮：“那天我有事，祝你们天天有好饭吃。”",
        "You can say no nicely: \"I can't make it, but I hope it's a wonderful day.\"",
      ],
    ],
    asks: [["你们以前熟吗？", "Were you two close?"]],
  },
  {
    name: ["他们俩的事", "those two"],
    words:
      /(闺蜜|朋友|兄弟|室友|同事|妹妹|姐姐).{0,8}(前男友|前女友|前任|我(的)?男(朋)?友|我(的)?女(朋)?友|我对象).{0,6}(在一起|好上|结婚|谈)|\b(friend|sister|brother|roommate|cousin)\b.{0,16}\b(dating|seeing|marrying|with|married) my (ex|boyfriend|girlfriend)/,
    side: "rest",
    takes: {
      zen: ["两扇门，同一天关上了。", "Two doors, closed on the same day."],
      warm: [
        "这是一下子少了两个人，难怪心里又酸又堵。",
        "That's losing two people at once. No wonder it stings.",
      ],
      savage: [
        "一次帮你清掉两个联系人，服务真周到。",
        "Two contacts off your list in one go. How thoughtful of them.",
      ],
    },
    steps: [
      [
        "不想去就回一句：“那天有事，祝你们开心。”不解释，也不欠谁。",
        "If you don't want to go, this will do: \"I can't make it, have fun.\" No reasons, nothing owed.",
      ],
      [
        "想想要是去了，第二天早上你会舒服一点，还是难受一点？按第二天早上的你来定。",
        "Picture the morning after you went. Better or worse? Let that morning decide.",
      ],
      [
        "把他们俩的动态都静音一个月。不是拉黑，是放假。",
        "Mute them both for a month. You aren't blocking anybody. You're on vacation.",
      ],
    ],
    asks: [["两个人里，你更想不通的是哪一个？", "Which of the two do you find harder to forgive?"]],
  },
  {
    name: ["心里有主的那个人", "somebody who's taken"],
    words:
      /(喜欢|暗恋|爱)(的|上).{0,8}(结婚|有(老婆|老公|家庭|对象|(男|女)朋友))了?|(他|她)(已经|早就|好像|可能|应该|是不是)?(结婚|有(老婆|老公|家庭|对象|(男|女)朋友))了?|\b(he|she)('s| is) (already )?(married|taken|engaged)\b|\b(he|she) has a (wife|husband|girlfriend|boyfriend)\b/,
    side: "people",
    mood: "tender",
    takes: {
      zen: [
        "别家院里的花，隔着墙闻一闻，就走过去吧。",
        "A flower in someone else's yard. Breathe in over the wall, and walk on.",
      ],
      warm: [
        "心里有个人，却不能往前走，这种难受是真的，也没人能替你说。",
        "Having someone in your heart and no way forward is a real ache, and a hard one to tell anybody.",
      ],
      savage: [
        "这趟车有人坐了。师兄陪你在站台骂两句，骂完等下一班。",
        "That seat's taken. I'll stand on the platform and swear with you, and then we wait for the next train.",
      ],
    },
    steps: [
      [
        "把见面的次数减掉一半：换个时间吃饭，换条路下班。心是跟着眼睛走的。",
        "See them half as often: another lunch hour, another way home. Hearts follow eyes.",
      ],
      [
        "先别表白。写在纸上，写完收好，话说出来了，又不用谁来接。",
        "Don't tell them. Put it on paper and put the paper away. Then it's been said, and nobody has to catch it.",
      ],
      [
        "想一想，你喜欢的是他身上的哪一样：稳重，好笑，还是肯听你说话？那一样，别人身上也有。",
        "Ask which thing about them it is: the calm, the jokes, the way they listen? Other people have it, too.",
      ],
      [
        "给这份心情办个小小的告别：吃顿好的，删掉一张照片，早点睡。",
        "Give it a small farewell: a good dinner, one photo deleted, an early night.",
      ],
    ],
    asks: [["什么时候最想见到对方？", "When do you most want to see them?"]],
  },
  {
    name: ["这次分开", "the breakup"],
    words:
      /(?<!(爸|妈|父母|朋友|闺蜜|哥|姐|同事).{0,6})(分手|离婚)|失恋|(和|跟)(他|她).{0,4}分了|不爱我?了|新欢|拉黑|前任|前男友|前女友|前夫|前妻|复合|被甩|(想|要|准备)(跟|和)[他她].{0,3}(结束|分开)|\bbreak(ing)?[- ]?up\b|\bbroke up\b|\bdumped\b|\bmy ex\b|\bex-?(boyfriend|girlfriend|husband|wife)\b|(?<!\b(parents|mom|dad|friends?|sister|brother)\b.{0,12})\bdivorc|\bend(ing)? (it|things) with (him|her|my)\b|\bheartbroken\b|\bget (him|her|them) back\b/,
    side: "rest",
    takes: {
      zen: [
        "茶凉了，杯子还记得热。让它慢慢记。",
        "The tea is cold, and the cup still remembers the heat. Let it take its time.",
      ],
      warm: [
        "分开这种事，脑子明白了，身体还要好一阵才跟上。难受是应该的。",
        "Your head may understand a breakup long before the rest of you does. Of course it hurts.",
      ],
      savage: [
        "前任的朋友圈不是连续剧，别追了，编剧不会给你加戏。",
        "Your ex's feed isn't a series. Stop watching. They won't write you back in.",
      ],
    },
    steps: [
      [
        "今晚把聊天记录存好，然后藏起来。不用删，只要别一伸手就够得着。",
        "Tonight, archive the messages. You needn't delete them, just put them out of arm's reach.",
      ],
      [
        "写一封不寄的信，骂人也行，写完压在书里。说完的话，就不会半夜来敲门。",
        "Write a letter you won't send. Swear in it if you like. Words that have been said don't come knocking at midnight.",
      ],
      [
        "把你们常去的那家店，和一个朋友重新去一次。地方要慢慢收回来。",
        "Go back to your old place with a friend. You win the map back one café at a time.",
      ],
      [
        "想发消息的时候，先发给我。我看完，你要是还想发给那个人，明天中午再发。",
        "When you feel like texting them, send it to me first. If you still want to at noon tomorrow, then do.",
      ],
    ],
    asks: [
      ["一天里，什么时候最难过？", "What time of day is the hardest?"],
      ["你想念的是那个人，还是有人在的那种日子？", "Do you miss the person, or do you miss having a person?"],
    ],
  },
  {
    name: ["那条没回的消息", "that unanswered message"],
    words:
      /(不|没|还没|未)回(我)?(的)?(消息|信息|微信|信|电话)|不回我|已读不回|不理我|冷淡|忽冷忽热|\b(text(ed)?|call(ed)?|writ(e|ten)|wrote|messaged?) (me )?back\b|\bghost(ed|ing)?\b|\bleft (me )?on read\b|\b(hasn'?t|didn'?t|doesn'?t|never) (replied|reply|repl(y|ies)|answer(ed)?)\b/,
    side: "people",
    takes: {
      zen: ["信鸽飞出去了，天还是天。", "The pigeon has flown. The sky is just the sky."],
      warm: [
        "等消息的时候，一分钟有平时的五分钟那么长。",
        "When you're waiting for a message, every minute is five minutes long.",
      ],
      savage: [
        "你已经看了十七遍手机了，屏幕都不好意思了。",
        "You've checked seventeen times. Your phone is getting self-conscious.",
      ],
    },
    steps: [
      [
        "把手机翻过去，做一件要用两只手的事：洗碗、揉面、剪指甲。",
        "Turn the phone over and do something that takes two hands. Dishes, dough, your nails.",
      ],
      [
        "三天里只再说一句，而且只说事：“周末那个展，你去吗？”问题越简单，回答越老实。",
        'One more message in three days, and make it plain: "Are you coming to that show this weekend?" Simple questions get honest answers.',
      ],
      [
        "不回也是一种回答，只是说得不好听。别替它翻译成你哪里不好。",
        "Silence is an answer, too, badly phrased. Don't translate it into something that's wrong with you.",
      ],
    ],
    asks: [
      [
        "平时这个人回得快吗，还是一直这样？",
        "Do they usually write back quickly, or has it always been like this?",
      ],
    ],
  },
  {
    name: ["喜欢的那个人", "the one you like"],
    words:
      /暗恋|对我有意思|表白|告白|暧昧|心动|喜欢(上)?(了)?(一个|我们组|我们班|同事|同学|邻居|新来的|他|她|那个|我们|同|.{0,8}(的人|一个人|男生|女生))|心上人|\bcrush\b|\b(like|likes|into) (the|my|this) (new )?(guy|girl|neighbor|coworker|classmate|barista)\b|\b(like|into|fancy|falling for|in love with) (him|her|them|someone|somebody|this (guy|girl|man|woman)|a (guy|girl|man|woman|friend))\b|\bask (him|her|them) out\b|\bconfess\b|\b(tell|told) (him|her|them) (how|that) i (feel|like|love)\b|\bfirst date\b/,
    side: "people",
    takes: {
      zen: ["花还没开，已经有香气了……", "Not open yet, and you can already smell it…"],
      warm: [
        "喜欢一个人的时候，连天气都跟他有关，真好。",
        "When you like someone, even the weather is about them. That's lovely.",
      ],
      savage: [
        "你在心里都和人家过到金婚了，人家还不知道你爱吃什么。",
        "In your head you're at your golden wedding. They don't even know what you like on toast.",
      ],
    },
    steps: [
      [
        "别从“我喜欢你”开始，从“周六我去看展，一起吗”开始。一个能拒绝得轻松的邀请，最容易被答应。",
        'Don\'t start with "I like you." Start with "I\'m going to the market on Saturday. Want to come?" What\'s easy to turn down is easy to say yes to.',
      ],
      [
        "下次见面，问一个你真想知道的问题，然后不抢话。被认真听过的人，会记得你。",
        "Next time, ask one thing you truly want to know, and don't fill the silence. People remember being listened to.",
      ],
      [
        "想说就说短一点：“我挺喜欢跟你在一起的。”说完，去接你的水，让人家也喘口气。",
        'If you want to say it, say it short: "I really like spending time with you." Then go and get a drink, and let them breathe, too.',
      ],
    ],
    asks: [
      ["你们上一次说话，说的是什么？", "What did you two talk about last time?"],
      ["是哪一刻，你发现自己喜欢上了？", "When did you notice that you liked them?"],
    ],
  },
  {
    name: ["异地的感情", "the long distance"],
    words: /异地|异国恋|\blong[- ]distance\b/,
    side: "people",
    takes: {
      zen: ["两个院子，一个月亮。", "Two yards, one moon."],
      warm: ["想抱的时候只能抱手机，是挺委屈的。", "Wanting a hug and getting a phone. That's hard."],
      savage: [
        "你俩的感情，一半靠信任，一半靠信号。",
        "Half of it runs on trust. The other half needs better wifi.",
      ],
    },
    steps: [
      [
        "定下下次见面的日子，再远也行。有日子的等，和没日子的等，是两回事。",
        "Put a date on the next visit, however far off. Waiting with a date is a different thing from waiting.",
      ],
      [
        "别每晚汇报，改成一起做件小事：同一时间煮面、看同一集。",
        "Trade the nightly report for something you do together: cook the same noodles, watch the same episode.",
      ],
    ],
    asks: [
      ["你们说好什么时候住到一个城市了吗？", "Have you talked about when you'll live in the same city?"],
    ],
  },
  {
    name: ["被骗的那件事", "being cheated on"],
    words:
      /(?<!我(又|也)?)(出轨|劈腿)|第三者|小三|骗了我|背叛|\bcheat(ed|ing|s)? on me\b|\baffair\b|\bbetray|\blied to me\b/,
    side: "people",
    mood: "tender",
    takes: {
      zen: [
        "镜子裂了，不是照镜子的人的错。",
        "The mirror cracked. That isn't the fault of whoever looked into it.",
      ],
      warm: [
        "被信任的人骗，连过去的好日子都会跟着疼。这不是你的错。",
        "When someone you trusted lies, even the good years start to hurt. None of this is your fault.",
      ],
      savage: [
        "先说清楚：撒谎的人才该睡不着，不是你。",
        "Let's get one thing straight. The liar is the one who should be losing sleep.",
      ],
    },
    steps: [
      [
        "今晚不做决定，只做一件事：找一个站在你这边的人，把话说出来。",
        "Decide nothing tonight. Do one thing: say it out loud to somebody who's on your side.",
      ],
      [
        "把你想知道的写成三个问题，睡一觉再看。真想要答案的，再去问。",
        "Write down the three things you want to know and sleep on them. Then ask only those you really want answered.",
      ],
    ],
    asks: [["现在有谁在你身边，能陪你吃顿饭？", "Is there someone near you who could have dinner with you?"]],
  },
  {
    name: ["你们俩", "the two of you"],
    words:
      /(我们|我俩).{0,6}(吵架?|冷战)|纪念日|老公|老婆|丈夫|妻子|男朋友|女朋友|男友|女友|(?<!找个?|没有?|相亲?)对象|另一半|\b(husband|wife|boyfriend|girlfriend|partner|fianc[eé]e?)\b|\bwe('ve)? (\w+ )?(had a fight|fight|fought|argue)/,
    isPeople: true,
    side: "people",
    takes: {
      zen: ["两只碗放得近，才会碰响。", "Only bowls that stand close together clink."],
      warm: [
        "跟最亲的人不痛快，心里是最空的。",
        "Nothing feels as empty as being at odds with the person closest to you.",
      ],
      savage: [
        "吵架的时候，你俩都想赢，结果奖品是各睡各的。",
        "You both wanted to win. First prize: separate blankets.",
      ],
    },
    steps: [
      [
        "先说感受，再说事情：“你没回来吃饭，我有点难过。”比“你从来不……”好接得多。",
        'Start with how it felt: "You didn\'t come home for dinner, and I was sad." It\'s far easier to catch than "You never…"',
      ],
      [
        "暂停一小时，说好几点回来接着谈。摔门不算暂停。",
        "Take an hour off, and say when you'll be back to finish. Slamming a door isn't a break.",
      ],
      [
        "递杯水过去，什么也不说。和好常常是从杯子开始的。",
        "Bring them a glass of water and say nothing. Plenty of peace has begun with a glass.",
      ],
      [
        "问一句：“你是想让我出主意，还是想让我听着？”一半的架吵在这里。",
        'Ask, "Do you want ideas, or do you want me to listen?" Half of all fights start right there.',
      ],
    ],
    asks: [
      ["最开始是为了哪件小事？", "What was the small thing it started with?"],
      ["你最希望对方明白哪一句？", "What's the one sentence you wish they'd understand?"],
    ],
  },
  {
    name: ["单身这件事", "being single"],
    words:
      /单身|脱单|相亲|催婚|没对象|找对象|桃花|正缘|姻缘|(?<!\b(every|a) )\bsingle\b|\bdating apps?\b|\bblind date\b|\bsoulmate\b|\bmeet (someone|somebody|the one)\b|\bget(ting)? married\b/,
    side: "rest",
    takes: {
      zen: ["一个人扫院子，院子也会干净。", "One person with a broom, and the yard gets just as clean."],
      warm: [
        "想有个人说晚安，这愿望一点也不过分。",
        "Wanting someone to say good night to isn't asking for much.",
      ],
      savage: [
        "缘分不会来你家沙发上按门铃，它没有门禁卡。",
        "Love won't ring the bell at your couch. It doesn't have the door code.",
      ],
    },
    steps: [
      [
        "别去找对象，去找一个每周都会见到同一群人的地方：合唱、羽毛球、陶艺都行。熟了，才看得见人。",
        "Don't look for a partner. Look for a place with the same faces every week: a choir, a climbing gym, a pottery class. You only see people once you know them.",
      ],
      [
        "告诉两个朋友，你愿意认识人。不好意思的那一分钟，比刷一个月软件值。",
        "Tell two friends that you'd like to meet someone. One awkward minute beats a month of swiping.",
      ],
      [
        "写三条你真的在意的，别写身高。比如“迟到会说一声”。",
        'Write down three things you truly care about. Not height. More like "tells me when they\'re late."',
      ],
    ],
    asks: [["你理想里的星期天，两个人在做什么？", "On your ideal Sunday for two, what are you both doing?"]],
  },
];
