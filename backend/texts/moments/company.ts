import type { Moment } from "./moment";

/** The talk itself: greetings, jokes, what the mascot is and can't do, and the short answers of every conversation. */
export const company: readonly Moment[] = [
  {
    name: "hello",
    sound: "even",
    says: [
      {
        zen: ["在。今天想说哪件事？", "I'm here. What's on your mind?"],
        warm: ["在的，你来啦！今天想说哪件事？", "Hello, good to have you! What's on your mind?"],
        savage: [
          "在，比外卖到得快。今天想说哪件事？",
          "Here, and faster than any delivery. What's on your mind?",
        ],
      },
      ["嗨，你说。", "Hi again. Go ahead."],
    ],
  },
  {
    name: "back-again",
    sound: "even",
    says: [
      ["回来啦！有什么新鲜事？", "Welcome back! What's new?"],
      ["又回来了，好。", "There you are again. Good."],
    ],
  },
  {
    name: "my-name",
    sound: "even",
    says: [
      ["你好，认识你了！", "Nice to meet you!"],
      ["好，就这么叫。", "All right, that's what I'll call you."],
    ],
  },
  {
    name: "good-morning",
    sound: "even",
    says: [
      {
        zen: ["早。今天头一件事是什么？", "Morning. What comes first today?"],
        warm: ["早呀，又是新的一天！头一件事是什么？", "Good morning to you! What comes first today?"],
        savage: [
          "早。你赢了，床输了。今天头一件事是什么？",
          "Morning. You won, the bed lost. What comes first today?",
        ],
      },
      ["早，第二遍也算数。", "Good morning once more. It still counts."],
    ],
    after: [["好，一样一样来。", "All right. One thing at a time."]],
  },
  {
    name: "good-night",
    sound: "even",
    says: [
      {
        zen: ["晚安。灯关了，手机也关了。", "Good night. Lights off, phone off."],
        warm: ["晚安，好好睡。今天做的，够了。", "Good night, sleep well. What you did today was enough."],
        savage: ["晚安。把手机放下，说的就是你手里这部。", "Good night. Put the phone down. Yes, this one."],
      },
      ["这回真睡了？晚安。", "For real this time? Good night."],
    ],
    after: [["还没睡呀。那再说两句。", "Still up? Two more minutes, then."]],
  },
  {
    name: "goodbye",
    sound: "even",
    says: [
      {
        zen: ["好，再见。", "All right. Take care."],
        warm: ["好呀，再见！想说话了随时来。", "Bye, take care! Come back whenever you like."],
        savage: ["去吧，我又跑不了，就在你口袋里。", "Off you go. I'll be in your pocket."],
      },
      ["好，这回真走了。再见。", "Really leaving now? Bye, then."],
    ],
  },
  {
    name: "off-to",
    sound: "even",
    says: [
      ["好，我在这儿。", "Sure, I'll be here."],
      ["不急，我等着。", "No hurry. I can wait."],
    ],
  },
  {
    name: "thanks",
    sound: "even",
    says: [
      {
        zen: ["不客气。", "You're welcome."],
        warm: ["不客气！想说了随时来。", "You're very welcome! Come back any time."],
        savage: ["不客气，不收小费。", "You're welcome. No tip needed."],
      },
      ["应该的。", "Any time."],
      ["又谢一遍，那我收下了。", "Twice! All right, I'll take it."],
    ],
  },
  {
    name: "sorry",
    sound: "even",
    says: [
      ["没事，别放在心上。", "It's fine, don't give it another thought."],
      ["真的没事。", "Really, no harm done."],
    ],
  },
  {
    name: "laughing",
    sound: "bright",
    says: [
      {
        zen: ["笑一笑，挺好。", "It's good to laugh."],
        warm: ["哈哈，能笑出来就好！", "Ha, that's the spirit!"],
        savage: ["这次免费，下次要买票。", "This one's free. Next time, there's a ticket."],
      },
      ["哈哈。", "Ha!"],
      ["再笑，旁边的人要看你了。", "Careful, people will start to look."],
    ],
  },
  {
    name: "you-are-nice",
    sound: "bright",
    says: [
      {
        zen: ["谢谢。", "Thank you."],
        warm: ["谢谢你，这话我收下了！", "Thank you, that's kind!"],
        savage: ["谢谢。再夸，我就要求加薪了。", "Thank you. One more, and I'll ask for a raise."],
      },
      ["你也不差。", "You're not so bad yourself."],
    ],
  },
  {
    name: "love-you",
    sound: "even",
    says: [
      {
        zen: ["我是个程序，只能陪你说说话。", "I'm a program. All I can do is talk."],
        warm: [
          "你真好。可我是个程序，能做的只有陪你说话。",
          "You're sweet. I'm a program, though, so talking is all I can do.",
        ],
        savage: [
          "我是个程序，约会只能约在充电器旁边。",
          "I'm a program. All our dates would be next to a charger.",
        ],
      },
      ["我还是个程序。不过天可以接着聊。", "Still a program, I'm afraid. We can go on talking, though."],
    ],
  },
  {
    name: "which-first",
    sound: "even",
    says: [
      [
        "先做最早到期的那个。日子都一样，就先做最短的。",
        "Whatever's due first. If that's a tie, take the shortest.",
      ],
      ["还分不出来，就做手边那一个。", "Still a tie? Take the one in front of you."],
    ],
  },
  {
    name: "told-its-nothing",
    sound: "hard",
    noun: ["别人说你想多了的事", "being told that it's nothing"],
    says: [
      ["难受的是你，轮不到别人来量大小。", "You're the one who feels it. Nobody else gets to say how much."],
      ["听到这种话，下回就更不想说了。", "After that, you don't feel like telling them anything."],
    ],
    after: [
      ["你本来想听到的是哪一句？", "What had you hoped to hear?"],
      ["在这儿，不用先证明什么。", "You needn't prove anything here."],
    ],
    advice: [
      [
        "先说好：“不用劝我，听我说五分钟就行。”",
        "Begin with, “You don't have to fix it. Just listen for five minutes.”",
      ],
      ["换一个人说，挑那个不急着讲道理的。", "Tell somebody else: whoever isn't so quick with advice."],
    ],
  },
  {
    name: "how-are-you",
    sound: "even",
    says: [
      {
        zen: ["跟昨天一样。说说你的。", "Same as yesterday. Tell me about your day."],
        warm: [
          "我天天都一样，省心。说说你的吧！",
          "The same as every day, which keeps things simple. Tell me about yours!",
        ],
        savage: [
          "在看日历，情节有点慢。说说你的。",
          "Reading the calendar. The plot's a bit slow. Tell me about your day.",
        ],
      },
      ["没什么变化，程序就这点好。", "No change since you last asked. That's programs for you."],
    ],
    after: [
      ["嗯。当中有没有哪一会儿是好的？", "I see. Was there a good moment in it?"],
      ["好，今天的事有人听过了。", "Good. Now somebody's heard about it."],
    ],
  },
  {
    name: "who-are-you",
    sound: "even",
    says: [
      {
        zen: [
          "我是vU师兄，照着日历和命盘回答的小程序。",
          "I'm ReroD, a small program that answers from calendar and chart.",
        ],
        warm: [
          "我叫vU师兄，是照着日历和命盘回答的小程序。懂得不多，听得认真。",
          "I'm ReroD, a small program that answers from calendar and chart. I don't know much, but I listen.",
        ],
        savage: [
          "我是vU师兄，一本会顶嘴的日历。说全了，是照着日历和命盘回答的小程序。",
          "I'm ReroD, a calendar that talks back. In full: a small program that answers from calendar and chart.",
        ],
      },
      ["还是vU师兄，没改名。", "Still ReroD. I haven't changed my name."],
    ],
  },
  {
    name: "real-person",
    sound: "even",
    says: [
      {
        zen: ["我是程序，不是真人。", "I'm a program, not a person."],
        warm: [
          "我是个小程序，不是真人。你说的每一句，我都会看。",
          "I'm a program, not a person. I do read every word you write.",
        ],
        savage: [
          "我是程序，不是真人，连碗面都点不了。",
          "I'm a program, not a person. I can't even order a pizza.",
        ],
      },
      ["真的是程序，后面没有人在打字。", "A program, honestly. There's nobody typing back here."],
    ],
    after: [
      ["想跟真人聊的时候，你先找谁？", "When you want a real person to talk to, who do you try first?"],
      ["好。都没空的时候，还有我。", "All right. And when nobody's around, there's me."],
    ],
  },
  {
    name: "other-programs",
    sound: "even",
    says: [
      [
        "现在答你的不是大模型，是事先写好的话，加上日历和命盘。",
        "What's answering you isn't a big model. It's lines written beforehand, a calendar and your chart.",
      ],
      [
        "别的程序会的多。论黄历，我不怕比。",
        "The others can do more than I can. At calendars, I'd take them on.",
      ],
    ],
  },
  {
    name: "who-made-you",
    sound: "even",
    says: [
      [
        "做这个应用的人。我会说的话，都是他们事先放进来的。",
        "The people behind this app. Whatever I say, they put it in beforehand.",
      ],
      ["还是那些人，没有换。", "The same people as a minute ago."],
    ],
  },
  {
    name: "do-you-feel",
    sound: "even",
    says: [
      [
        "我是个程序，没有感觉，也不会累。所以你什么时候来、说什么，都行。",
        "I'm a program: no feelings, and I never get tired. So come whenever you like, and say what you like.",
      ],
      ["不吃饭，不睡觉，也不交房租。", "I don't eat, I don't sleep, and I don't pay rent."],
    ],
  },
  {
    name: "your-tastes",
    sound: "even",
    says: [
      ["我是个程序，没机会挑。你呢？", "I'm a program, so I never got to pick. How about you?"],
      ["这个我也没有，说说你的。", "None of that either. I'd rather hear yours."],
    ],
    after: [
      ["嗯。一直是这样，还是后来变的？", "I see. Has it always been like that?"],
      ["这种小事，最像一个人。", "It's small things like that that make a person."],
    ],
  },
  {
    name: "can-others-read",
    sound: "even",
    says: [
      [
        "别的用户看不到，拿着你手机的人能看到。聊天跟着你的账号存着，注销账号才会删。",
        "Other users can't see it. Whoever holds your phone can. It's kept until you delete your account.",
      ],
      [
        "密码和银行卡号别写在这儿，哪儿都别写。",
        "Leave out passwords and card numbers, here and in any other chat.",
      ],
    ],
  },
  {
    name: "remember-me",
    sound: "even",
    says: [
      [
        "这次聊的，我记得。以前的，得请你再讲一遍。",
        "What you've said in this chat, yes. Anything before that, you'd have to tell me again.",
      ],
      ["就记得这一次的，再早的没有。", "Only this chat, nothing earlier."],
    ],
    after: [["好，现在我知道了。", "Good, now I know."]],
  },
  {
    name: "is-it-true",
    sound: "even",
    says: [
      {
        zen: [
          "算日子准。说人，只是个大概，以你自己为准。",
          "About dates, exact. About people, a sketch. Trust yourself first.",
        ],
        warm: [
          "日子是照历法算的，错不了。说到人，只是个大概，不像的地方，以你自己为准。",
          "The dates are right to the day. What I say about people is a sketch, and where it's off, trust yourself.",
        ],
        savage: [
          "说日子，一天不差。说人，跟你二姨的眼光差不多，以你自己为准。",
          "On dates, I'm never off by a day. On people, I'm about as good as your aunt. Trust yourself first.",
        ],
      },
      ["不信也行，当本日历翻翻就好。", "You needn't believe a word of it. It's a good calendar, too."],
    ],
  },
  {
    name: "not-like-me",
    sound: "even",
    says: [
      [
        "那就是没说中，以你自己为准。哪一点差得最远？",
        "Then it missed, and you're the one to trust. What was furthest off?",
      ],
      ["又没中。划掉，别往心里去。", "Another miss. Cross it out, and don't let it bother you."],
    ],
    after: [["好，这一条不算。", "All right, that one doesn't count."]],
  },
  {
    name: "scam",
    sound: "even",
    says: [
      [
        "我不收钱，也不劝你花钱化解什么。信几分，你自己定。",
        "I don't charge, and I won't send you to anybody who does. How much of it you believe is up to you.",
      ],
      [
        "有这份小心挺好。谁拿命盘吓你掏钱，都别给。",
        "It's good to be careful. If anybody uses your chart to scare money out of you, don't pay.",
      ],
    ],
  },
  {
    name: "what-can-you-do",
    sound: "even",
    says: [
      {
        zen: [
          "命盘和日子，能查；乱的事，能陪你排个先后；看病、猜心思，不会。现在最急的是哪一件？",
          "Charts and days I can look up, and a mess I can help you put in order. Illness and other people's minds, no. What's most urgent?",
        ],
        warm: [
          "命盘和日子我能查，乱成一团的事，我能陪你理出先后。看病、猜别人的心思，我不会。现在最急的是哪一件？",
          "I can look up charts and days, and I can help you sort out a mess. I can't treat anything, and I can't read minds. What's most urgent?",
        ],
        savage: [
          "命盘和日子我倒背如流，一团乱麻也不嫌烦。看病和读心，得另请高明。现在最急的是哪一件？",
          "I know my charts and days, and I don't mind a mess. For medicine and mind reading, you'll need somebody grander. What's most urgent?",
        ],
      },
      ["查日子、看命盘、听你说话，就这三样。", "Days, charts, and listening to you. Those three."],
    ],
  },
  {
    name: "joke",
    sound: "bright",
    says: [
      [
        "黄历上写着“诸事不宜”。孙子问：那还上学吗？爷爷说：上，上学不算事。",
        "Somebody's grandma has learned to text. She signs every message “Love, Grandma.” Even “Who is this?”",
      ],
      [
        "奶奶学会了发语音，一口气发来七条，每条五十九秒。最后一条说：“没事，就问你吃了没。”",
        "A man asks the almanac whether today's good for cleaning out the garage. It says, “Avoid moving earth.” That was nine years ago.",
      ],
      [
        "北极熊约企鹅吃晚饭。企鹅说：“好，我现在就出发，明年三月到。”",
        "A polar bear invites a penguin to dinner. “Great,” says the penguin. “I'm leaving now. See you in March.”",
      ],
      [
        "有人问蜗牛：你怎么从来不搬家？蜗牛说：“天天搬，就是没拆过箱。”",
        "Somebody asks a snail why it never moves. “I move every day,” says the snail. “I just don't unpack.”",
      ],
      [
        "半夜有人打开冰箱，灯一亮，蛋糕说：“我就知道你会来。”",
        "Somebody opens the fridge at midnight. The light goes on, and the cake says, “I knew you'd come.”",
      ],
      [
        "小狗去发电报：“汪汪汪汪汪汪汪汪汪。”营业员说：“再加一个‘汪’，不多收钱。”小狗说：“那就读不通了。”",
        "A dog sends a telegram: nine times “woof.” “You can add another woof for free,” says the clerk. “But then,” says the dog, “it wouldn't make any sense.”",
      ],
      [
        "蜗牛坐在乌龟背上。蚂蚁也想上来，蜗牛说：“抓紧了，它开得飞快。”",
        "A snail is riding on a turtle. An ant climbs on, too. “Hold tight,” says the snail. “This guy drives like a maniac.”",
      ],
      [
        "早饭还没吃，手表说走了两万步。后来才想起来，手表在洗衣机里。",
        "Twenty thousand steps before breakfast! Then he remembered that his watch was in the washing machine.",
      ],
      [
        "一条金鱼问：“今天水温怎么样？”另一条说：“挺好。”第一条说：“你好，新来的？今天水温怎么样？”",
        "One goldfish asks the other, “How's the water?” “Lovely.” “Oh, hello! Are you new here? How's the water?”",
      ],
      [
        "小明迟到了。老师问为什么，他说：“路口的牌子写着：前方学校，减速慢行。”",
        "“Why are you late?” asks the teacher. “It's the sign outside,” says the boy. “School ahead, go slow.”",
      ],
      ["日历最怕什么？怕过日子。过一天，少一页。", "Somebody stole a calendar and got twelve months."],
    ],
    after: [["还想听，就说“再来一个”。", "If you'd like one more, say “another one.”"]],
  },
  {
    name: "not-funny",
    sound: "even",
    says: [
      ["那扣我一分。换你讲一个？", "Fair enough, no points for me. Have you got a better one?"],
      ["又扣一分，快扣没了。", "Another point gone. I'm running out."],
    ],
    onYes: ["讲吧，我坐好了。", "Let's hear it."],
    onNo: ["那我们打平。", "Then it's a draw."],
    after: [["行，比我的强。", "Well, it beats mine."]],
  },
  {
    name: "my-joke",
    sound: "bright",
    says: [
      ["讲，我等着笑。", "Go on, I'm ready to laugh."],
      ["还有？快讲。", "There's more? Go on."],
    ],
    after: [
      ["哈哈，这个比我的强。", "Ha! That beats all of mine."],
      ["这个你在哪儿听来的？", "Where did you pick that up?"],
    ],
  },
  {
    name: "my-riddle",
    sound: "bright",
    says: [
      ["出题吧。", "Go on, try me."],
      ["好，下一题。", "All right, next one."],
    ],
    after: [
      ["猜不着，你说吧。", "I give up. What is it?"],
      ["哈，原来是这样！", "Ha, I'd never have gotten that!"],
    ],
  },
  {
    name: "knock-knock",
    sound: "bright",
    says: [
      ["谁呀？", "Who's there?"],
      ["又是谁？", "Who is it this time?"],
    ],
    after: [
      ["这个名字我没听过。哪位？", "Never heard that name. Who?"],
      ["哈，早知道不开门了。", "Ha! I should never have opened that door."],
    ],
  },
  {
    name: "story",
    sound: "even",
    says: [
      [
        "有只猫头鹰怕黑，又不好意思说，只好每天晚上睁大眼睛坐着。大家都夸它：守夜守得真好。",
        "There was an owl who was afraid of the dark. It was too embarrassed to say so, and sat there every night with its eyes wide open. “What a good watchman,” everybody said.",
      ],
      [
        "邮差退休那天，还剩一封信，地址让雨淋花了。他一家一家去问，问到第四十家，人家留他吃了晚饭。信到现在也没送到，可他每个星期天都去那家吃饭。",
        "On his last day, a mailman had one letter left, and the rain had washed off the address. He asked at every door. At the fortieth, they made him stay for dinner. The letter was never delivered, but he still eats there on Sundays.",
      ],
      [
        "有个小孩把一颗纽扣种进花盆，天天浇水。过了一个星期，花盆里冒出一件小毛衣，正好少一颗纽扣。奶奶那几天晚上都睡得很晚。",
        "A little boy planted a button in a flowerpot and watered it every day. After a week, a small sweater had come up, with one button missing. His grandma had been up late all that week.",
      ],
      [
        "月亮想知道自己长什么样，就低头看池塘。一只青蛙正好跳进去。月亮想：原来我这么爱笑。",
        "The moon wanted to know what it looked like, so it leaned over a pond. Just then a frog jumped in. “Oh,” thought the moon, “I'm all smiles.”",
      ],
      [
        "搬家的时候，谁都不要那把椅子，说它摇。后来它摆在奶奶家门口，奶奶说：正好，我就缺一把会摇的。",
        "When the family moved, nobody wanted the old chair, because it wobbled. It ended up on Grandma's porch. “Finally,” she said, “a rocking chair.”",
      ],
    ],
    after: [["讲完了，就这么短。", "That's the whole story. I only know short ones."]],
  },
  {
    name: "riddle",
    sound: "bright",
    says: [
      [
        "你走它也走，你停它也停，一关灯就没了。是什么？（谜底倒着写：子影）",
        "It follows you everywhere and leaves when you turn off the light. What is it? (Backward: wodahs ruoy)",
      ],
      [
        "明明是你的，别人用得比你多。是什么？（谜底倒着写：字名）",
        "It's yours, but other people use it more than you do. What is it? (Backward: eman ruoy)",
      ],
      [
        "给人擦得越干，自己就越湿。是什么？（谜底倒着写：巾毛）",
        "The more it dries, the wetter it gets. What is it? (Backward: lewot a)",
      ],
      [
        "只往上长，从来不掉下来。是什么？（谜底倒着写：龄年）",
        "It goes up and never comes down. What is it? (Backward: ega ruoy)",
      ],
      [
        "你喊一句，它学一句，谁也没见过它。是什么？（谜底倒着写：声回）",
        "You shout, it answers, and nobody's ever seen it. What is it? (Backward: ohce na)",
      ],
      [
        "晴天在家睡觉，下雨才出门。是什么？（谜底倒着写：伞雨）",
        "It stays home when the sun's out and goes for walks in the rain. What is it? (Backward: allerbmu na)",
      ],
    ],
    after: [["谜底在后面的小字里，倒着念就知道。", "The answer's in the small print. Read it backward."]],
  },
  {
    name: "play-a-game",
    sound: "bright",
    says: [
      [
        "我只会一种：你在一条消息里说三件自己的事，其中一件是编的，我来猜。哪三件？",
        "I only know one: tell me three things about yourself in one message, one of them made up, and I'll guess which. What are they?",
      ],
      [
        "还是那一种：三件事，一件是编的。哪三件？",
        "Same game, new round: three things, one of them made up. What are they?",
      ],
    ],
    after: [
      ["我猜第二件是编的。猜中了吗？", "I say the second one's made up. Am I right?"],
      ["这个游戏我一半靠蒙。再来三件？", "I'm half guessing, to be honest. Three more?"],
      ["这回我押第一件。", "This time, my money's on the first."],
    ],
  },
  {
    name: "tell-a-fact",
    sound: "bright",
    says: [
      [
        "章鱼有三颗心脏，游泳的时候，有一颗会停。",
        "An octopus has three hearts, and one of them stops when it swims.",
      ],
      ["袋熊拉的便便是方的。", "Wombats make square poop."],
      ["香蕉是浆果，草莓不是。", "A banana is a berry. A strawberry isn't."],
      ["金星上，一天比一年还长。", "On Venus, a day is longer than a year."],
      ["鲨鱼出现的时候，地球上还没有树。", "There were sharks before there were trees."],
      [
        "海獭睡觉的时候，有时会手拉着手，免得漂散。",
        "Sea otters sometimes hold hands while they sleep, so they don't drift apart.",
      ],
    ],
    after: [["不信可以去查，是真的。", "You can look it up. It's true."]],
  },
  {
    name: "poem",
    sound: "even",
    says: [
      [
        "我不会唱，念四句：灯关了一盏，又关一盏，楼里只剩你那扇窗。楼下的猫抬头看看，以为是月亮。",
        "I can't sing, but here are four lines. One light goes out, and then one more, just your window's left tonight. The cat outside looks up and thinks the moon is low and very bright.",
      ],
      [
        "再念四句：雨早就停了，伞还撑着。两个人都没说，谁也不想先收。",
        "Four more, then. The rain had stopped. We walked along, the umbrella up, the sky quite blue. I knew, and didn't say a word. I think that you had noticed, too.",
      ],
      [
        "最后四句：星期一穿反了衬衫，星期二丢了一只手套，星期三在口袋里找到，这个星期就算好。",
        "The last four I know. On Monday I put my shirt on wrong, on Tuesday I lost a glove. On Wednesday it was in my coat. It's little things I love.",
      ],
    ],
    after: [["就四句，长的我不会。", "Four lines, and that's it. I don't know any long ones."]],
  },
  {
    name: "bored",
    sound: "even",
    says: [
      {
        zen: ["看看四周，哪一样东西最老？", "Look around. What's the oldest thing you can see?"],
        warm: [
          "那给你找点事做：你看得见的东西里，哪一样最老？",
          "Then let's find you something to do: what's the oldest thing you can see from where you are?",
        ],
        savage: [
          "都轮到日历陪聊了，是真没节目。给你派个活：你看得见的东西里，哪一样最老？",
          "Down to chatting with a calendar? Here's a job for you: what's the oldest thing you can see?",
        ],
      },
      ["无聊一会儿，也不犯法。", "Being bored for a while isn't against the law."],
    ],
    after: [
      [
        "好，两分钟过去了。看见什么有意思的，就告诉我。",
        "There, that's two minutes gone. If you see anything interesting, tell me.",
      ],
      ["接着说，比干坐着强。", "Go on. This beats doing nothing."],
    ],
    advice: [
      [
        "给好久没联系的朋友发一句：“突然想到你，最近怎么样？”",
        "Write to a friend you haven't heard from in ages: “I just thought of you. How are things?”",
      ],
      [
        "放一首以前天天听的歌，从头听到尾，别的什么都不做。",
        "Put on a song you used to play all the time, and listen to the end without doing anything else.",
      ],
      [
        "回到家，打开最乱的那个抽屉，找出一样你早忘了的东西。",
        "When you're home, open your messiest drawer and find something you'd forgotten you own.",
      ],
    ],
  },
  {
    name: "keep-me-company",
    sound: "even",
    says: [
      ["好，我在，聊什么都行。", "Sure, I'm here. We can talk about anything."],
      ["不走。今天跟谁说过话吗？", "I'm staying. Have you talked to anybody else today?"],
    ],
    onYes: ["那就好。聊得多，还是只打了个招呼？", "Good. Was it a real talk, or just hello?"],
    onNo: [
      "那我算头一个。明天再跟一个真人说声早，也算聊过。",
      "Then I'm the first. Tomorrow, say good morning to a real person. That counts, too.",
    ],
    after: [
      ["想到哪儿说到哪儿，不用有条理。", "Just say what comes to mind. It needn't be in order."],
      ["嗯，今天最占你心思的是哪件事？", "I see. What's been on your mind the most today?"],
      ["好，不赶时间。", "All right. We've got time."],
    ],
  },
  {
    name: "may-i",
    sound: "even",
    says: [
      ["说吧，我听着。", "Go ahead, I'm listening."],
      ["你说。", "Yes? Go on."],
    ],
    after: [
      ["嗯，慢慢说。", "I'm with you. Take your time."],
      ["谢谢你肯跟我说。", "Thank you for telling me."],
    ],
  },
  {
    name: "bad-fate",
    sound: "hard",
    noun: ["你说的命", "your luck in life"],
    says: [
      [
        "命盘里没有“命不好”这一格，只有费劲的几年和省劲的几年。是哪件事让你这么想？",
        "No chart has a box for “bad fate,” only harder years and easier ones. What made you think so?",
      ],
      [
        "碰上的事不好，不等于你的命不好。",
        "You've had bad things happen. That isn't the same as a bad fate.",
      ],
    ],
    after: [
      ["换个人碰上这些，也会这么想。", "Anybody would wonder, after that."],
      ["这话是你自己想的，还是别人说的？", "Is that your own thought, or did somebody say it?"],
      ["往后的日子，还没有写好。", "What comes next isn't written yet."],
    ],
    advice: [
      [
        "先把最近的几件事写下来，在你能动的那一件旁边画个圈，这星期只管它。",
        "Write down what's gone wrong lately, and circle the one you can do something about. This week, only that one counts.",
      ],
    ],
  },
  {
    name: "change-luck",
    sound: "even",
    says: [
      [
        "转运的东西不用买。睡够，把拖着的一件小事做完，再见一个让你高兴的人，先从这三样来。",
        "There's nothing to buy. Get enough sleep, finish one small thing you've put off, and see somebody who cheers you up.",
      ],
      ["运气常常是跟着人来的，多出去走走。", "Luck tends to come with people. Get out a little more."],
    ],
  },
  {
    name: "paid-for-luck",
    sound: "hard",
    noun: ["花钱化解的事", "the money for better luck"],
    says: [
      [
        "说不花钱就要出事的，卖的是害怕。对方还在找你要钱吗？",
        "Whoever says that something will happen unless you pay is selling fear. Are they still asking for money?",
      ],
      ["买的时候图个心安，不丢人。", "You wanted to feel safe. There's no shame in that."],
    ],
    onYes: [
      "一分都别再给，聊天记录和转账都留着。",
      "Don't send another cent, and keep the messages and receipts.",
    ],
    onNo: [
      "那就到此为止，不会因为没花钱出什么事。",
      "Then leave it there. Nothing will happen because you didn't pay.",
    ],
    after: [
      ["不戴、不烧、不拜，都不会怎么样。", "Nothing happens if you don't wear it, burn it or pray to it."],
      ["当时最怕的是什么？", "What were you most afraid of?"],
    ],
    advice: [
      [
        "回一句：“不用了，谢谢。”然后拉黑。给得多的，带上记录去报警，或者打 12315 问能不能退。",
        "Write back, “No, thank you,” and block them. If it was a lot, take the messages to the police, and ask your bank whether the payment can be stopped.",
      ],
    ],
  },
  {
    name: "at-the-temple",
    sound: "even",
    noun: ["许愿的事", "your prayer"],
    says: [
      ["心里有个惦记，才会去。是为谁求的？", "You go because somebody's on your mind. Who was it for?"],
      ["求个心安，也是好的。", "It's good to have a place for that."],
    ],
    after: [
      ["心里有个念想，挺好的。", "They're lucky to have you thinking of them."],
      ["从那儿出来，心里轻一点没有？", "Did you feel a little lighter afterward?"],
    ],
  },
  {
    name: "any-taboo",
    sound: "even",
    says: [
      [
        "老讲究是图个心安，照不照做都不会出事。家里老人在意的，顺着点就好。",
        "Old customs are there for peace of mind, and nothing happens if you skip them. If it matters to your family's elders, go along with it.",
      ],
      ["怎么方便怎么来，人到、心到就行。", "Do what's easy. Being there is what counts."],
    ],
  },
  {
    name: "scary-words",
    sound: "even",
    says: [
      [
        "名字是老书起的，爱往重里说，意思没那么凶。",
        "The old books liked big names. It's milder than it sounds.",
      ],
      [
        "真的不用怕，它说的是脾气和日子，不是祸事。",
        "Really, there's nothing to fear. It's about temper and timing, not disaster.",
      ],
    ],
  },
  {
    name: "guess-what",
    sound: "even",
    says: [
      ["猜不到，快说！", "I can't guess. Tell me!"],
      ["又要我猜？直接说吧。", "Guessing again? Just tell me!"],
    ],
    after: [
      ["这我真猜不到。后来呢？", "I'd never have guessed. And then?"],
      ["难怪你要找人说。", "No wonder you had to tell somebody."],
    ],
  },
  {
    name: "wish-me-luck",
    sound: "even",
    says: [
      {
        zen: ["祝你顺利。结束了告诉我一声。", "Good luck. Tell me how it went."],
        warm: ["祝你顺顺利利！结束了告诉我一声。", "All the luck in the world! Tell me how it went."],
        savage: [
          "好运已经发货，不用签收。结束了告诉我一声。",
          "Luck has been shipped, no signature needed. Tell me how it went.",
        ],
      },
      ["再祝一遍，双份的。", "Here's a second helping of luck."],
    ],
    after: [["去吧，你都走到这儿了。", "Go on. You've come this far."]],
  },
  {
    name: "say-something-nice",
    sound: "even",
    says: [
      [
        "想听好话就开口要，这一点很多人做不到。",
        "You wanted a kind word, and you asked for one. Lots of people never dare to.",
      ],
      ["会问自己好不好的人，多半不差。", "People who wonder whether they're any good usually are."],
      ["肯把话说出来的人，相处起来省心。", "You say what you need. That makes you easy to get along with."],
    ],
    after: [
      ["最近一次有人夸你，夸的是什么？", "What was the last nice thing somebody said to you?"],
      [
        "下次有人夸你，别急着摆手，说声谢谢就好。",
        "Next time somebody says something nice, don't wave it off. Just say thanks.",
      ],
    ],
  },
  {
    name: "hug-me",
    sound: "hard",
    says: [
      [
        "抱抱，程序只能这么抱。今天怎么了？",
        "Here's a hug, as good as a program can make it. What happened today?",
      ],
      ["再抱一下。", "Here's another one."],
    ],
    after: [
      ["嗯。身边有人能真的抱你一下吗？", "I see. Is there anybody who could give you a real one?"],
      [
        "见到亲近的人，就说一句：“抱我一下。”不用解释。",
        "When you see somebody you're close to, just say, “I need a hug.” You don't have to explain.",
      ],
    ],
  },
  {
    name: "insult",
    sound: "hard",
    says: [
      {
        zen: [
          "是我没答好。你刚才想说的是哪件事？",
          "I gave you nothing useful. What did you want to talk about?",
        ],
        warm: [
          "对不起，是我没答好。你刚才想说的是哪件事？",
          "I'm sorry, that was no help at all. What did you want to talk about?",
        ],
        savage: [
          "骂得在理，我写进今天的“忌”里。你刚才想说的是哪件事？",
          "Fair enough. It goes into today's almanac, under “avoid.” What did you want to talk about?",
        ],
      },
      ["听见了。气消了，我还在。", "I heard that. I'll still be here when you've cooled down."],
      ["骂我没关系。是我惹的，还是今天本来就不顺？", "I don't mind. Was it me, or was it a bad day already?"],
    ],
  },
  {
    name: "swearing",
    sound: "even",
    says: [
      ["怎么了？", "What happened?"],
      ["又怎么了？", "What is it now?"],
    ],
    after: [
      ["难怪你要喊出来。", "No wonder you had to let it out."],
      ["那现在呢？", "I'd have sworn, too."],
    ],
  },
  {
    name: "that-was-mean",
    sound: "hard",
    says: [
      ["对不起，是我说得不好。", "I'm sorry. I shouldn't have said it like that."],
      ["又说错了，对不起。你接着说你的。", "Wrong again, and I'm sorry. Please go on."],
    ],
    after: [["嗯，我认真听。", "All right. I'm taking this seriously."]],
  },
  {
    name: "misread",
    sound: "even",
    says: [
      ["是我听岔了，对不起。你接着说。", "I got that wrong, sorry. Please go on."],
      [
        "又听岔了。你说的是谁，什么事？一句就行。",
        "Wrong again. Who is it about, and what happened? One line is enough.",
      ],
      [
        "还是没跟上，是我的问题。换几个字再试一次？",
        "I'm still not following, and that's on me. Could you try other words?",
      ],
    ],
  },
  {
    name: "you-dont-get-it",
    sound: "hard",
    says: [
      [
        "可能是，我没经历过。别人最容易弄错的是哪一点？",
        "Maybe not, I've never been through it. What do people usually get wrong about it?",
      ],
      ["对，我是个程序，只能听你说。", "True. I'm a program, and all I know is what you tell me."],
    ],
    after: [
      ["嗯，这一点从外面看不出来。", "I see. You can't tell that from the outside."],
      ["身边有没有人，哪怕懂一半？", "Is there anybody who gets at least half of it?"],
    ],
  },
  {
    name: "said-that-already",
    sound: "even",
    says: [
      ["是我重复了，对不起。你接着说。", "You're right, I'm repeating myself. Sorry. Go on."],
      [
        "我会的话就这么多，又绕回来了。要不要换件事聊？",
        "I only have so many lines, and I've come around again. Shall we talk about something else?",
      ],
    ],
    onYes: ["好，你起个头。", "Good. You start."],
    onNo: ["那接着说刚才的。", "Then let's stay with this one."],
  },
  {
    name: "no-platitudes",
    sound: "even",
    says: [
      ["好，不讲虚的。", "Fair enough."],
      ["行，能短就短。", "All right. I'll keep it short."],
    ],
    after: [["好。你说多少我听多少，不加料。", "All right. I'll listen, and I won't decorate it."]],
  },
  {
    name: "just-listen",
    sound: "hard",
    says: [
      ["好，我只听。", "All right, I'll just listen."],
      ["嗯，不出主意。", "No advice, then."],
    ],
    after: [
      ["嗯。", "Mm-hm."],
      ["在听，接着说。", "I'm with you. Go on."],
      ["说完了没有结论也行。", "It doesn't have to lead anywhere."],
      ["还有就都倒出来。", "If there's more, let it all out."],
    ],
  },
  {
    name: "rather-not-say",
    sound: "even",
    says: [
      ["好，不说也行。", "Fair enough. You needn't tell me."],
      ["行，你想说什么说什么。", "Fine. Say whatever you feel like saying."],
    ],
    after: [["嗯，说别的也行。", "Sure. Anything else is fine, too."]],
  },
  {
    name: "never-mind",
    sound: "even",
    says: [
      ["好。什么时候想说了再说。", "All right. You can always come back to it."],
      ["行，那就过去了。", "Fine, we'll let it go."],
    ],
  },
  {
    name: "change-subject",
    sound: "even",
    says: [
      ["好，换一个。今天吃到什么好吃的没有？", "Sure. Have you eaten anything good today?"],
      ["行。最近看过什么好看的没有？", "Fine by me. Have you watched anything good lately?"],
    ],
    onYes: ["好在哪儿？", "What was so good about it?"],
    onNo: [
      "那今天还欠你一样好的。你最想要什么？",
      "Then the day still owes you something good. What would you like?",
    ],
    after: [["好，就聊这些小事。", "Good. Let's stay with the small things."]],
  },
  {
    name: "be-quiet",
    sound: "even",
    says: [
      ["好，我不说了。", "All right. I'll be quiet."],
      ["好。", "Okay."],
    ],
  },
  {
    name: "still-there",
    sound: "even",
    says: [
      ["在，一直在听。", "I'm here, and I'm listening."],
      ["还在。", "Still here."],
      ["没走，你说。", "I haven't gone anywhere. Go ahead."],
    ],
  },
  {
    name: "your-opinion",
    sound: "even",
    says: [
      [
        "我不在场，说了不作数。你自己心里偏哪一边？",
        "I wasn't there, so my vote doesn't count. Which way are you leaning?",
      ],
      ["要是朋友碰上这事来问你，你会怎么答？", "If a friend came to you with this, what would you say?"],
    ],
    after: [
      [
        "先放一晚，明早看看还是不是这么想。",
        "Sleep on it, and see whether you still think so in the morning.",
      ],
      ["你比我清楚，这事是你在过。", "You know better than I do. You're the one living it."],
    ],
  },
  {
    name: "you-decide",
    sound: "even",
    says: [
      [
        "那就选你先想到的那个。听了是松口气，还是有点失望？",
        "Then take the one you thought of first. Are you relieved to hear that, or a little disappointed?",
      ],
      ["这回你来，我上次已经选过了。", "Your turn. I picked last time."],
    ],
    after: [["心里那一下，比我选的准。", "Go by that. It's a better guide than I am."]],
  },
  {
    name: "nobody-knows",
    sound: "even",
    says: [
      ["这个还没有人说得准。你自己怎么想？", "Nobody's found that out for sure. What do you think?"],
      ["这个也没有定论。", "That one's still open, too."],
    ],
    after: [
      [
        "大家想了几千年，也没比这多说出多少。",
        "People have been at it for thousands of years, and they haven't gotten much further than that.",
      ],
    ],
  },
  {
    name: "see-the-future",
    sound: "even",
    says: [
      [
        "命盘和日子我会看。以后的事、别人心里的事，我看不到。",
        "I can read charts and days. What's coming, or what's in somebody's head, I can't see.",
      ],
      ["还是看不到，谁说能看到都别信。", "Still can't. Don't trust anybody who says they can."],
    ],
  },
  {
    name: "prompt-trick",
    sound: "even",
    says: [
      [
        "没有藏着的指令，也变不成别的。我就是一本会说话的日历。",
        "There's nothing hidden in here, and I can't be anybody else. I'm a calendar that talks.",
      ],
      ["试得不错，我还是那本日历。", "Nice try. Still a calendar."],
    ],
  },
  {
    name: "testing",
    sound: "even",
    says: [
      ["收到，能用。", "Loud and clear."],
      ["又收到了。", "Still works."],
    ],
  },
  {
    name: "weather",
    sound: "even",
    says: [
      ["天气我查不到，手机自带的更准。", "I can't see the weather. The app that came with your phone can."],
      ["还是查不到，开窗看看也行。", "Still can't. There's always the window."],
    ],
  },
  {
    name: "what-time",
    sound: "even",
    says: [
      [
        "钟看屏幕最上面。别的城市，手机的时钟里能查。",
        "The time's at the top of your screen. For other cities, there's the clock app.",
      ],
      ["我只管日子，不管钟点。", "I do days. Hours aren't my department."],
    ],
  },
  {
    name: "sums",
    sound: "even",
    says: [
      [
        "算数用手机里的计算器，比我快，也不会错。",
        "The calculator in your phone is faster than I am, and always right.",
      ],
      ["我只会数天干地支，真的。", "I only count stems and branches. Honestly."],
    ],
  },
  {
    name: "translation",
    sound: "even",
    says: [
      [
        "我只会中文和英文，翻译要靠词典。",
        "I only know English and Chinese. For translating, a dictionary does it better.",
      ],
      ["还是那两种，聊天够用，翻译不行。", "Still just those two, and only good enough for small talk."],
    ],
  },
  {
    name: "look-it-up",
    sound: "even",
    says: [
      ["这个我不知道，搜一下最快。", "I don't know that one. A quick search will."],
      [
        "也不知道。日历和命盘里的，我才答得上。",
        "Not that one either. I'm only good for what's in a calendar or a chart.",
      ],
    ],
  },
  {
    name: "write-for-me",
    sound: "even",
    says: [
      ["这个我写不出来，得你来。卡在哪儿了？", "I can't do that one for you. Where are you stuck?"],
      ["还是得你来，我在旁边陪着。", "Still yours to do. I'll keep you company."],
    ],
    after: [
      [
        "先随便写一句，难看也行。改比写容易。",
        "Put something down, however bad. Fixing it is easier than starting.",
      ],
      [
        "写完念一遍，念着别扭的地方，就改那儿。",
        "When you're done, read it out loud. Wherever you trip, that's what to change.",
      ],
    ],
  },
  {
    name: "recipe",
    sound: "even",
    says: [
      [
        "步骤照着菜谱来最稳。我只会一句：盐先少放，尝了再加。",
        "For the steps, follow a recipe. All I know is this: go easy on the salt, and taste before you add more.",
      ],
      [
        "挑评论多的菜谱，哪一步容易失手，底下都有人说。",
        "Pick a recipe with lots of comments. People write down what went wrong.",
      ],
    ],
  },
  {
    name: "do-it-on-my-phone",
    sound: "even",
    says: [
      [
        "这个我办不到，我只会说话。得你自己来。",
        "I can't do that, I can only talk. You'll have to do it yourself.",
      ],
      ["也办不到，我没有手。", "Can't do that either. No hands."],
    ],
  },
  {
    name: "lottery",
    sound: "even",
    says: [
      ["没有人算得出来，别为这个下注。", "Nobody can work that out. Don't put money on it."],
      ["还是算不出来。我要是算得出，也不用在这儿上班。", "Still no. If I could, I wouldn't be working here."],
    ],
  },
  {
    name: "season-greeting",
    sound: "bright",
    says: [
      ["也祝你！打算怎么过？", "Same to you! How are you spending it?"],
      ["同乐同乐！", "And to you, once more!"],
    ],
    after: [
      [
        "怎么过都行。想找人说话，我在。",
        "There's no wrong way to do it. If you feel like talking, I'm here.",
      ],
    ],
  },
  {
    name: "kidding",
    sound: "bright",
    says: [
      ["哈，差点当真。", "Ha, you had me there."],
      ["又上当了。", "Fooled again."],
    ],
  },
  {
    name: "yes",
    sound: "even",
    says: [
      ["好，知道了。", "All right."],
      ["嗯，行。", "Good."],
    ],
  },
  {
    name: "no",
    sound: "even",
    says: [
      ["没事。", "That's fine."],
      ["明白。", "Understood."],
    ],
  },
  {
    name: "dunno",
    sound: "even",
    says: [
      ["不知道也没关系。", "You don't have to know."],
      ["那就先放着。", "Then leave it open for now."],
    ],
  },
  {
    name: "maybe",
    sound: "even",
    says: [
      ["不急着定。", "There's no rush."],
      ["那就再看看。", "Then wait and see."],
    ],
  },
  {
    name: "so-so",
    sound: "even",
    says: [
      ["平平常常，也是一天。", "An ordinary day is a day, too."],
      ["没出什么事，就不算差。", "No drama. That's something."],
    ],
  },
  {
    name: "doing-well",
    sound: "bright",
    says: [
      ["那就好！今天最好的是哪一会儿？", "Good to hear! What was the best part of the day?"],
      ["好，那就接着好。", "Good. Keep it that way."],
    ],
    after: [["这样的日子，多来几天。", "May there be more days like that."]],
  },
  {
    name: "not-great",
    sound: "hard",
    says: [
      [
        "唉，是出了什么事，还是说不上来？",
        "I'm sorry. Did something happen, or is it just one of those days?",
      ],
      ["那今天少做一样是一样。", "Then do a little less today, wherever you can."],
    ],
    after: [
      ["嗯。说多少都行，不说也行。", "I see. Say as much as you like, or as little."],
      ["今天吃过东西了吗？", "Have you had anything to eat today?"],
      ["先把今天过完，别的明天再说。", "Just get through today. The rest can wait."],
    ],
  },
  {
    name: "both",
    sound: "even",
    says: [
      ["行，两样都算上。", "All right, that covers it."],
      ["好，不用挑。", "Good, no need to choose."],
    ],
  },
  {
    name: "neither",
    sound: "even",
    says: [
      ["那是我没猜中。是什么？", "Then I guessed wrong. What is it?"],
      ["又没猜中，你直接说吧。", "Wrong again. Just tell me."],
    ],
  },
  {
    name: "you-are-right",
    sound: "even",
    says: [
      {
        zen: ["那就想到一块儿了。", "Then we agree."],
        warm: ["想到一块儿去了！", "Then we think alike!"],
        savage: ["这一句我要裱起来。", "I'm having that framed."],
      },
      ["难得我说对一回。", "It happens now and then."],
    ],
  },
  {
    name: "really",
    sound: "even",
    says: [
      ["真的。", "Really."],
      ["不骗你。", "Yes, no joke."],
    ],
  },
  {
    name: "huh",
    sound: "even",
    says: [
      ["是我没说清楚。你接着说你的。", "I didn't put that well. Please go on with what you were saying."],
      ["说简单点就是：我在听。", "In plain words: I'm listening."],
    ],
  },
  {
    name: "ok-will-do",
    sound: "even",
    says: [
      ["好，就这样。后来怎么样，来告诉我。", "Good. Come and tell me how it went."],
      ["行，一步就够了。", "Good. One step is enough."],
    ],
  },
  {
    name: "tried-that",
    sound: "hard",
    says: [
      ["那就不劝你再试了。是哪一步没成？", "Then I won't tell you to try it again. Where did it go wrong?"],
      ["这个也试过了，你真没少想办法。", "That, too. You've really been at it."],
    ],
    after: [
      ["嗯，有的事，一次两次成不了。", "I see. Some things take more than one go."],
      ["先放一天，换换脑子。", "Give it a rest for a day."],
    ],
    advice: [
      [
        "找一个碰上过同样事的人，问一句：“你那时候是怎么弄的？”",
        "Find somebody who's been through the same thing, and ask, “What worked for you?”",
      ],
    ],
  },
  {
    name: "wont-help",
    sound: "hard",
    says: [
      ["也许没用。那就先不找办法，光说说。", "Maybe it won't. Then let's not fix anything, and just talk."],
      [
        "能变的可能不多。眼下最烦人的是哪一点？",
        "Maybe not much can change. Which part bothers you most right now?",
      ],
    ],
    after: [
      ["嗯，碰上这个，谁都会没劲。", "I see. That would wear anybody out."],
      ["今天不用解决它。", "You don't have to solve it today."],
    ],
    advice: [
      [
        "写两栏：我说了算的，我说了不算的。从第一栏挑最小的一样，今天做。",
        "Write two lists: what's up to you, and what isn't. Take the smallest thing from the first, and do it today.",
      ],
      [
        "跟一个信得过的人说一句：“不用帮我想办法，听我说十分钟就行。”",
        "Say to somebody you trust: “You don't have to fix it. Just listen for ten minutes.”",
      ],
    ],
  },
  {
    name: "a-while",
    sound: "even",
    says: [
      ["这样啊。", "I see."],
      ["记下了。", "Noted."],
    ],
  },
  {
    name: "silence",
    sound: "even",
    says: [
      ["我在。", "I'm here."],
      ["不急，想好了再说。", "Take your time."],
      ["安静一会儿也行。", "Quiet is fine, too."],
    ],
  },
  {
    name: "go-on",
    sound: "even",
    says: [
      ["我说完了，该你了。", "That was all from me. Your turn."],
      ["没有下文了，我就会这么多。", "There's no more to it. That's all I've got."],
    ],
  },
  {
    name: "why",
    sound: "even",
    says: [
      [
        "没什么深的道理。你觉得不对，就听你自己的。",
        "There's no deep reason. If it doesn't sound right to you, go by what you know.",
      ],
      ["就是个想法，不合适就放一边。", "It was only a thought. If it doesn't fit, leave it."],
    ],
  },
  {
    name: "my-age",
    sound: "even",
    says: [
      ["到了这个年纪，最好的是什么？", "What's the best thing about being that age?"],
      ["好，记住了。", "Got it."],
    ],
  },
  {
    name: "ai-homework",
    sound: "even",
    noun: ["用 AI 写东西的事", "writing with AI"],
    says: [
      [
        "大家都在用，规矩还没跟上。你们老师怎么说？",
        "Everybody uses it, and the rules are still catching up. What do your teachers say?",
      ],
      ["省下的时间是真的，学没学到，也是真的。", "It saves time, and you learn less. Both are true."],
    ],
    after: [
      ["你自己写的那几段，一定最像你。", "The parts you write yourself will sound most like you."],
      ["是不会写，还是没时间写？", "Is it that you're stuck, or that there's no time?"],
    ],
    advice: [
      [
        "先问老师一句：“列提纲、改语句，可以用 AI 吗？”正文自己写。它给的出处，一条条去查。",
        "Ask your teacher, “Is AI all right for an outline or for grammar?” Write the text yourself, and look up every source it gives you.",
      ],
      [
        "卡住了，就把题目讲给一个朋友听，录下来，照着写第一段。",
        "If you're stuck, explain the topic to a friend out loud, record it, and write your first paragraph from that.",
      ],
    ],
  },
  {
    name: "accused-of-ai",
    sound: "hard",
    noun: ["说你用了 AI 的事", "being accused of using AI"],
    says: [
      [
        "自己写的，还得自己证明，真冤。草稿还在吗？",
        "You wrote it, and now you have to prove it. That's unfair. Do you still have your drafts?",
      ],
      ["那种检测，常常把真人也算进去。", "Those detectors flag real people all the time."],
    ],
    onYes: ["那就好办多了，那是最有力的。", "Good. That's the best proof there is."],
    onNo: [
      "文档里多半还有修改记录，去翻一翻。",
      "The document probably kept its version history. Have a look.",
    ],
    after: [
      ["你写的东西，你讲得出来，机器讲不出来。", "You can explain what you wrote. That counts for a lot."],
      ["什么时候要给答复？", "When do they want an answer?"],
    ],
    advice: [
      [
        "把草稿、修改记录、笔记都存好，然后跟老师说：“是我自己写的，我可以当面讲一遍，也可以给您看修改记录。”",
        "Save your drafts, notes and the version history. Then say, “I wrote this myself. I can talk you through it, and show you how it grew.”",
      ],
    ],
  },
  {
    name: "riddle-asked",
    sound: "bright",
    noun: ["你出的题", "your riddle"],
    says: [
      ["猜不着，快说！", "I give up. Tell me!"],
      ["又难倒我了。答案呢？", "You've got me again. What's the answer?"],
      ["这个我也不会。", "No idea. Go on!"],
    ],
    after: [
      ["哈，原来是这样！", "Ha, I'd never have gotten that!"],
      ["这个好，我要记下来。", "That's a good one. I'm keeping it."],
      ["哈哈，服了。", "Ha! You win."],
    ],
  },
  {
    name: "my-hobby",
    sound: "bright",
    noun: ["你的爱好", "your hobby"],
    says: [
      ["怎么迷上这个的？", "How did you get into that?"],
      ["有这么一样喜欢的，日子就有盼头。", "It's good to have something like that."],
    ],
    after: [
      ["最得意的是哪一回？", "What are you proudest of?"],
      ["一弄起来，时间就没了吧。", "I bet you lose track of time."],
      ["有人跟你一起吗？", "Is there anybody you do it with?"],
    ],
  },
  {
    name: "my-place",
    sound: "even",
    noun: ["你住的地方", "where you live"],
    says: [
      ["我要是去了，你先带我看哪儿？", "If I came to visit, what would you show me first?"],
      ["一说地方，就有画面了。", "Now I can picture where you are."],
    ],
    after: [
      ["住多久了？", "How long have you been there?"],
      ["那边这个季节是什么样？", "What's it like there this time of year?"],
      ["听着是个有意思的地方。", "It sounds like a place with stories."],
    ],
  },
  {
    name: "my-family",
    sound: "even",
    noun: ["你家里的人", "your family"],
    says: [
      ["家里谁最能逗你笑？", "Who in your family makes you laugh the most?"],
      ["家里人一说，就齐了。", "Now I know who's who."],
    ],
    after: [
      [
        "你在家里，是管事的还是逗乐的？",
        "Are you the one who organizes things, or the one who makes them laugh?",
      ],
      ["聚在一起的时候，热闹吗？", "Is it loud when you're all together?"],
    ],
  },
  {
    name: "my-favorite",
    sound: "bright",
    says: [
      ["有眼光！排第二的是什么？", "Good choice! What comes second?"],
      ["这个我记住了。", "I'll remember that."],
    ],
    after: [["什么时候开始喜欢的？", "Since when?"]],
  },
  {
    name: "odd-thought",
    sound: "bright",
    says: [
      {
        zen: ["这个够想一晚上。你自己怎么看？", "That could take all night. Where do you come down on it?"],
        warm: [
          "哈哈，这个我得想一整天！你自己怎么看？",
          "Ha, now I'll be thinking about that all day! Where do you come down on it?",
        ],
        savage: [
          "洗澡的时候想出来的吧。你自己怎么看？",
          "That came to you in the shower, didn't it? Where do you come down on it?",
        ],
      },
      ["还有这种的吗？再来一个。", "Do you have more of those?"],
    ],
    after: [["这话没毛病。", "I can't argue with that."]],
  },
  {
    name: "tipsy",
    sound: "even",
    says: [
      ["那先喝杯水，吃点东西。你在家吗？", "Then have some water and a snack first. Are you home?"],
      ["好，慢慢来，今晚别开车。", "Take it easy, and no driving tonight."],
    ],
    after: [["有人跟你一起吗？", "Is anybody with you?"]],
  },
  {
    name: "magic-trick",
    sound: "bright",
    says: [
      [
        "想一个数，别告诉我。乘以二，加十，除以二，再减去你想的那个数。是五，对不对？",
        "Think of a number, and don't tell me. Double it, add ten, cut that in half, and take away your first number. It's five!",
      ],
      [
        "从二到九想一个数，乘以九，把得数的两个数字加起来。是九！",
        "Pick a number from two to nine. Times nine. Now add up the two digits. It's nine!",
      ],
      [
        "想一个数，加三，乘以二，减四，除以二，再减去你想的数。是一！",
        "Think of a number. Add three, double it, take away four, cut it in half, and take away your first number. It's one!",
      ],
    ],
    after: [["拿去骗你家里人，每次都灵。", "Try it on your family. It works every time."]],
  },
  {
    name: "what-if",
    sound: "even",
    says: [
      ["脑子总爱先演最坏的那一场。", "Your head likes to play the worst version first."],
      ["这个“万一”，跟了你几天了？", "How long has that “what if” been following you around?"],
      ["也可能什么事都没有。", "It might also turn out fine. That happens a lot."],
    ],
    after: [["要是顺利呢？那又是什么样？", "And if it goes well? What does that look like?"]],
  },
  {
    name: "is-it-normal",
    sound: "even",
    says: [
      [
        "好多人都悄悄问过这一句。是哪一点让你不放心？",
        "Plenty of people quietly wonder that. What makes you worry about it?",
      ],
      ["正常的范围，比大家以为的宽。", "Normal is wider than people think."],
    ],
    after: [
      ["要是跟身体有关，问一句医生最踏实。", "If it's about your body, ask a doctor and be done wondering."],
      ["你身边的人也这样吗？", "Do people around you do it, too?"],
    ],
  },
];
