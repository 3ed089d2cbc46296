import type { Moment } from "./moment";

/** Crushes, couples, breakups and friends. */
export const love: readonly Moment[] = [
  {
    name: "crush",
    sound: "bright",
    noun: ["你喜欢的那个人", "the one you like"],
    says: [
      {
        zen: [
          "心里有人了，真好。最先留意到的是哪一点？",
          "You like somebody. That's a good thing. What did you notice first?",
        ],
        warm: ["哎呀，有喜欢的人了！最先留意到的是哪一点？", "Oh, how exciting! What did you notice first?"],
        savage: [
          "心动归心动，饭还是要吃的。最先留意到的是哪一点？",
          "Well, there goes your concentration. What did you notice first?",
        ],
      },
      ["那个人又跑到你脑子里去了。", "And there they are again, right in the middle of your thoughts."],
    ],
    after: [
      ["喜欢一个人的时候，再小的事都记得住。", "When you like somebody, you remember every little thing."],
      ["你们平常说得上话吗？", "Do the two of you ever get to talk?"],
      [
        "不急，光是喜欢着，日子就有点盼头。",
        "There's no rush. It's nice just to have somebody to look forward to.",
      ],
      ["今天见着了没有？", "Did you see them today?"],
      ["说起这个人，你话都多了。", "You light up when you talk about them."],
    ],
    advice: [
      [
        "问一件好回答的小事：“你在听什么歌？”下次碰见，就有话接着说了。",
        "Ask something small and easy: “What are you listening to?” The next time, you'll have something to pick up.",
      ],
      [
        "聊过几回了，就约一件有头有尾的事：“星期六那个展，一起去看吗？”不行也别追问。",
        "Once you've talked a few times, suggest something that has an end to it: “There's a show on Saturday. Want to come?” If it's a no, leave it there.",
      ],
    ],
  },
  {
    name: "good-sign",
    sound: "bright",
    noun: ["你们俩的进展", "how well it's going"],
    says: [
      {
        zen: [
          "真好，这样的一天，值得记住。后来呢？",
          "That's lovely. A day to remember. What happened after that?",
        ],
        warm: [
          "哇，今天可以高兴一整天了！后来呢？",
          "Aww, that's your whole day made! What happened after that?",
        ],
        savage: [
          "行了，这件事你今晚要回放四十遍。后来呢？",
          "You'll be replaying that forty times tonight. What happened after that?",
        ],
      },
      ["又有新情况！真替你高兴。", "More news! I love where this is going."],
    ],
    after: [
      ["你笑着打字的样子，我大概猜得到。", "I can pretty much guess the look on your face right now."],
      ["你最喜欢哪一刻？", "What was your favorite moment?"],
      ["愿很快就有下一集。", "Here's to the next episode."],
    ],
    advice: [
      [
        "不用算时间，现在就可以约下一次：“跟你在一起很开心，星期六一起吃饭？”",
        "You don't have to wait three days. Suggest the next time now: “I had fun with you. Dinner on Saturday?”",
      ],
      [
        "下次见面，问一句你真想知道的，听完再说自己的。聊得来，就慢慢约下去。",
        "The next time, ask something you'd really like to know, and hear the whole answer. If it's easy to talk, keep going.",
      ],
    ],
  },
  {
    name: "likes-me",
    sound: "even",
    noun: ["那个人的心思", "what they feel"],
    says: [
      [
        "别人心里怎么想，我看不到。我们能看的是做了什么：最近一次，是谁先找的谁？",
        "I can't see into anybody's head. What we can look at is what they do. Who got in touch first, the last time?",
      ],
      ["这个我还是看不到。你自己的感觉呢，偏哪一边？", "I still can't see that. What does your own gut say?"],
    ],
    after: [
      ["猜别人的心思，最费神了。", "Guessing what somebody feels is exhausting."],
      ["跟这个人待在一起的时候，你自在吗？", "When you're together, can you relax?"],
      [
        "记不记得你说过的小事，比打字用什么表情准。",
        "Whether somebody remembers what you tell them says more than any emoji.",
      ],
      ["你希望是哪一种？", "What would you like it to be?"],
      ["再看两个星期，人会自己露出来的。", "Give it two more weeks. People show what they feel."],
    ],
    advice: [
      [
        "约一件有钟点的事：“星期六下午两点，一起去看电影？”有心的人来不了，会另说一个时间。",
        "Suggest something with a time on it: “A movie, Saturday at two?” People who care and can't make it name another day.",
      ],
      [
        "想知道，就直接问一次：“我挺喜欢跟你待着的，你呢？”答案不管是什么，都比猜好受。",
        "If you need to know, ask once: “I really like being with you. What about you?” Whatever the answer is, it beats guessing.",
      ],
    ],
  },
  {
    name: "about-to-tell",
    sound: "even",
    noun: ["表白的事", "telling them"],
    says: [
      ["这要点胆子。你们认识多久了？", "That takes nerve. How long have you known each other?"],
      ["还是想说，对吧？那就是真的喜欢。", "It keeps coming back, doesn't it? Then you really mean it."],
    ],
    after: [
      [
        "紧张很正常，声音发抖也能说清楚。",
        "Being nervous is fine. People understand a shaky voice just as well.",
      ],
      ["要是只能说一句，你最想说哪句？", "If you could say only one sentence, which would it be?"],
      ["不管怎样，说出来你就不用再猜了。", "Whatever happens, you won't have to wonder anymore."],
    ],
    advice: [
      [
        "挑只有你们俩的时候，一句就够：“我挺喜欢你的，想单独跟你吃顿饭。不想也没关系，我们还是朋友。”",
        "Pick a moment when it's just the two of you, and keep it short: “I like you, and I'd love to take you to dinner. If not, we're still friends.”",
      ],
      [
        "问一次就够。要是对方说不，就回一句“没事，谢谢你直说”，第二天照样打招呼。",
        "Ask once. If it's a no, say, “That's okay, thanks for being honest,” and say hi the next day as you always do.",
      ],
    ],
  },
  {
    name: "turned-down",
    sound: "hard",
    noun: ["被拒绝的事", "being turned down"],
    says: [
      ["哎，难受。你敢去试，已经不容易了。", "Ouch, I'm sorry. It took courage to put yourself out there."],
      ["这个“不”，是得疼上几天。", "A no like that stings for a few days."],
    ],
    after: [
      ["没成，不等于你不好。", "It didn't work out. That doesn't make you any less."],
      ["你们以后还会常碰见吗？", "Will you still see a lot of each other?"],
      ["这几天不用装没事。", "You don't have to act as if it were nothing."],
    ],
    advice: [
      [
        "碰见了就照常说声“早”，别的不用解释。隔两三个星期，就没那么尴尬了。对方说了不，就别再追。",
        "When you meet, say hi as always and explain nothing. In two or three weeks it'll be a lot less awkward. And take the no as a no.",
      ],
      [
        "先不看对方的动态，今晚约个朋友出来吃饭。",
        "Stay off their page for now, and ask a friend to dinner tonight.",
      ],
    ],
  },
  {
    name: "crush-taken",
    sound: "hard",
    noun: ["喜欢的人有对象的事", "your crush being taken"],
    says: [
      [
        "知道的那一下，心里真不好受。你喜欢多久了？",
        "Oh no. That's a rotten thing to find out. How long have you liked them?",
      ],
      ["看见一次，就难受一次。", "It hurts all over again each time you're reminded."],
    ],
    after: [
      ["没开始过，也可以难过。", "You can be sad about something that never got to start."],
      ["你们还天天见面吗？", "Do you still see each other every day?"],
      ["难受会慢慢淡的，不用催自己。", "It'll fade, and you don't have to hurry it."],
    ],
    advice: [
      [
        "这两个星期不看对方的动态，每天就少一个想起来的理由。周末约个朋友出去走走。",
        "Stay off their page for two weeks, so there's one thing less to remind you. And make a plan with a friend for the weekend.",
      ],
      [
        "人家有对象，就先退一步：少单独聊天，别等着他们分手。",
        "Take a step back for now: fewer chats on your own, and no waiting for them to break up.",
      ],
    ],
  },
  {
    name: "no-reply",
    sound: "hard",
    noun: ["等消息的事", "waiting for that reply"],
    says: [
      ["等消息最磨人了，手机一亮就以为是。", "Waiting for a reply is the worst. Every buzz could be them."],
      ["还没动静啊。难怪你老去看手机。", "Still nothing. No wonder you keep checking."],
    ],
    after: [
      ["平时也这样，还是这次特别？", "Is it always like this, or is this time different?"],
      [
        "越等，越会往坏处想，谁都这样。",
        "The longer you wait, the worse the reasons you come up with. Everybody does that.",
      ],
      ["认真等一个人的消息，没什么丢人的。", "There's nothing silly about waiting to hear from somebody."],
      ["你上一条发的是什么？", "What was the last thing you wrote?"],
      ["手机扣过去，先吃饭。", "Turn the phone over, and have something to eat."],
    ],
    advice: [
      [
        "只发一条，只问一件事，一个字就能答的那种：“周六还见吗？”发完放下手机，去洗个澡。",
        "Send one message with one easy question in it: “Still on for Saturday?” Then put the phone down and take a shower.",
      ],
      [
        "往上翻，数数最近十次聊天是谁先开的口。要是七八次都是你，下一次就留给对方。",
        "Scroll up and count who started your last ten chats. If it was mostly you, leave the next one to them.",
      ],
    ],
  },
  {
    name: "no-explanation",
    sound: "hard",
    noun: ["不告而别的事", "how they just left"],
    says: [
      [
        "一句话都不留，你就只能自己猜，猜来猜去都怪自己。",
        "Without a word, you're left to guess, and people always end up blaming themselves.",
      ],
      ["你要的不过是一句实话，这不过分。", "All you wanted was an honest sentence. That isn't asking much."],
    ],
    after: [
      ["没说清楚的是对方，你配得上一句实话。", "You did deserve to hear why."],
      ["最后一次见面或者说话，是什么样的？", "How was it the last time you two talked?"],
      ["想不通的事，放在心里最沉。", "What you can't make sense of stays with you the longest."],
    ],
    advice: [
      [
        "还能联系上，就只问一次：“我不求和好，只想知道为什么。”一个星期没有回，就不再等这个答案了。已经被拉黑，就别换号去找。",
        "If you can still reach them, ask once: “I'm not asking you to come back. I'd just like to know why.” If there's nothing after a week, stop waiting for it. If you've been blocked, leave it there.",
      ],
      [
        "把想问的都写下来，写完收进抽屉，不寄。写出来了，夜里就少转几圈。",
        "Write down everything you'd like to ask, and put it in a drawer. Once it's on paper, it goes around in your head a little less at night.",
      ],
    ],
  },
  {
    name: "date-ahead",
    sound: "bright",
    noun: ["那次约会", "your date"],
    says: [
      {
        zen: ["好好去，好好玩。你最期待的是什么？", "Go and enjoy it. What are you looking forward to most?"],
        warm: [
          "哇，有约会！你最期待的是什么？",
          "A date, how exciting! What are you looking forward to most?",
        ],
        savage: [
          "衣柜今天要遭殃了。你最期待的是什么？",
          "Your closet is about to suffer. What are you looking forward to most?",
        ],
      },
      [
        "快到了吧？对方多半也在照镜子。",
        "Getting closer, huh? They're probably standing in front of a mirror, too.",
      ],
    ],
    after: [
      [
        "紧张说明你在乎，坐下来十分钟就好了。",
        "Nerves mean that you care. They're mostly gone ten minutes in.",
      ],
      ["你觉得对方是个什么样的人？", "What are they like, as far as you can tell?"],
      ["回来跟我说说。", "Come back and tell me all about it."],
      ["穿你最自在的那身。", "Wear whatever you feel most like yourself in."],
      ["在哪儿见？", "Where are you meeting?"],
    ],
    advice: [
      [
        "约个能坐下来聊天的地方，喝杯东西就好，谁约谁付。穿你平常舒服的那件，冷场了就问：“你这周最好笑的事是什么？”",
        "Meet for coffee somewhere you can talk, and whoever invited pays. Wear something you feel like yourself in. If it goes quiet, ask, “What's the funniest thing that happened to you this week?”",
      ],
      [
        "早到十分钟，先坐下来喝口水。第一次见的人，约在人多的地方，再告诉一个朋友你在哪儿。",
        "Get there ten minutes early and have a glass of water. If you've never met before, stay where there are people, and tell a friend where you are.",
      ],
    ],
  },
  {
    name: "date-flat",
    sound: "even",
    noun: ["那次不来电的约会", "the date that didn't click"],
    says: [
      {
        zen: ["去过了，也就知道了。还想再见一次吗？", "Well, now you know. Would you see them again?"],
        warm: ["唉，白期待一场。还想再见一次吗？", "Oh well, that's a pity. Would you see them again?"],
        savage: [
          "至少攒了个饭桌上能讲的段子。还想再见一次吗？",
          "At least you got a story out of it. Would you see them again?",
        ],
      },
      ["没感觉就是没感觉，不用找理由。", "If it isn't there, it isn't there. You don't need a reason."],
    ],
    onYes: ["那说明还是有点什么的。", "Then there was something after all."],
    onNo: ["那就清楚了，也省心。", "Fair enough. At least that's settled."],
    after: [
      ["这种时候，时间过得特别慢。", "Time goes very slowly on evenings like that."],
      ["整场下来，有没有一件好玩的事？", "Was there at least one good moment?"],
      ["行，回家换上舒服的衣服，也是好事。", "Coming home and changing into something comfy is nice, too."],
    ],
    advice: [
      [
        "不想再见，两句就够：“谢谢你今天出来，聊得挺好，不过我没有那种感觉。”拖着更伤人。",
        "If you don't want to meet again, two sentences will do: “Thanks for tonight. I enjoyed talking, but I don't feel a spark.” Dragging it out hurts more.",
      ],
      [
        "拿不准，就再见一面，换件有事做的，爬山或者逛市场。还是不想，就到这里。",
        "If you're not sure, meet once more and do something instead of sitting across a table. If it's still a no, that's your answer.",
      ],
    ],
  },
  {
    name: "blind-date",
    sound: "even",
    noun: ["相亲的事", "the blind date"],
    says: [
      {
        zen: [
          "见一面而已，成不成都行。你自己是想认识人，还是应付一下？",
          "It's only a meeting, and it can come to nothing. Do you feel like meeting somebody, or are you just being polite?",
        ],
        warm: [
          "被人安排着见面，是有点别扭。你自己是想认识人，还是应付一下？",
          "Being set up is always a little awkward. Do you feel like meeting somebody, or are you just being polite?",
        ],
        savage: [
          "介绍人的热情，年底该评个奖。你自己是想认识人，还是应付一下？",
          "Matchmakers never take a day off. Do you feel like meeting somebody, or are you just being polite?",
        ],
      },
      ["又来一个，你都快成老手了。", "Another one. You're getting to be a pro."],
    ],
    after: [
      ["大家是好意，累的是你。", "They mean well, and you're the one who has to sit through it."],
      ["什么样的人，你会愿意多聊一个钟头？", "What kind of person would you happily talk to for an hour?"],
      ["不合适就不合适，不欠谁的。", "If it's not a match, it's not a match. You don't owe anybody."],
    ],
    advice: [
      [
        "去的话，约在咖啡馆，说好一个钟头，聊聊周末怎么过。不想去，就说：“谢谢你想着我，这阵子我想自己来。”",
        "If you go, make it coffee and say you have an hour. Ask about their weekends. If you'd rather not, say, “Thanks for thinking of me. I'd like to find somebody on my own.”",
      ],
      [
        "见了没感觉，当天就客气地说：“谢谢你今天来，我觉得我们不太合适。”两边都轻松。",
        "If it isn't a match, say so the same day: “Thank you for coming. I don't think we're right for each other.” It's a relief for both of you.",
      ],
    ],
  },
  {
    name: "dating-apps",
    sound: "even",
    noun: ["交友软件的事", "the dating apps"],
    says: [
      {
        zen: [
          "那上面的人，明天也还在。你想找的是什么样的人？",
          "They'll all still be there tomorrow. What kind of person are you hoping for?",
        ],
        warm: [
          "一遍遍从头来，是挺累人的。你想找的是什么样的人？",
          "Starting from zero every time is tiring. What kind of person are you hoping for?",
        ],
        savage: [
          "大拇指练出来了，爱情还在加载。你想找的是什么样的人？",
          "Your thumb is in great shape, at least. What kind of person are you hoping for?",
        ],
      },
      ["又回到那上面去了，谁都删过好几回。", "Back on there. Everybody deletes them a few times."],
    ],
    after: [
      ["隔着屏幕，谁都不像真人。", "Nobody seems quite real on a screen."],
      ["上次聊得舒服，是在聊什么？", "When a chat last went well, what was it about?"],
      ["不想刷就不刷，没人扣你分。", "You can take a week off. Nobody's keeping score."],
    ],
    advice: [
      [
        "写一件具体的事，别写形容词：“星期天早上在菜市场，能为了西红柿挑十分钟。”第一句话，就问对方照片里的一样东西。",
        "Write one thing you really do instead of adjectives: “Sunday mornings I'm at the market, taking ten minutes to pick a tomato.” For a first message, ask about something in their picture.",
      ],
      [
        "见面前先视频五分钟，第一次约在人多的地方。没见过就谈钱的，直接删。",
        "Have a five-minute video call first, and meet where there are people. Anybody who brings up money before you've met gets deleted.",
      ],
    ],
  },
  {
    name: "never-met",
    sound: "even",
    noun: ["那个没见过面的人", "the one you've never met"],
    says: [
      [
        "还没见过面，就先留个心眼：一提到钱，多半是骗子。有谁看过你们的聊天吗？",
        "You two haven't met yet, so be careful: once money comes up, it's nearly always a scam. Has anybody else seen your chats?",
      ],
      ["没见面以前，还是多留个心眼。", "Until you've met in person, stay a little careful."],
    ],
    after: [
      [
        "你的感情是真的，所以更要弄清楚对方是不是真的。",
        "Your feelings are real. That's why it's worth finding out whether they are.",
      ],
      ["你们聊了多久了？", "How long have you been writing to each other?"],
      ["真心的人，不怕你问。", "Somebody who means it won't mind being asked."],
    ],
    advice: [
      [
        "钱、手机、私密照片，一样都别给，投资也别跟。今天就要一次视频；推三次还不肯的，就别再聊了。已经给过钱的，找银行，再报警。",
        "Send no money, no phone and no private pictures, and don't join any investment. Ask for a video call today. After three excuses, stop writing. If you've already paid, call your bank and then the police.",
      ],
      [
        "把对方的照片拿去搜图，看看是不是别人的。再给一个家里人看看聊天记录，旁边的人看得清楚些。",
        "Search for their pictures online to see whether they belong to somebody else. And show the chats to somebody in your family. It's easier to see from the outside.",
      ],
    ],
  },
  {
    name: "asked-out",
    sound: "even",
    noun: ["有人喜欢你的事", "the one who likes you"],
    says: [
      ["哦，有人喜欢你！你第一反应是什么？", "Oh, somebody likes you! What was your first reaction?"],
      ["你不用马上给答案。", "You don't owe anybody an answer tonight."],
    ],
    after: [
      ["被人喜欢，有时候也会慌，很正常。", "Being liked can be a bit of a shock. That's normal."],
      ["跟这个人在一起，你笑得多吗？", "Do they make you laugh?"],
      ["慢慢想，先问自己，别先问合不合适。", "Take your time, and begin with what you'd like yourself."],
    ],
    advice: [
      [
        "没感觉，就早点说，说清楚：“谢谢你告诉我，我很珍惜你这个朋友，但没有别的意思。”别说“以后再看”。",
        "If it's a no, say it soon and plainly: “Thank you for telling me. I like you as a friend, and that's all it is for me.” Leave out “maybe someday.”",
      ],
      [
        "拿不准，就说：“我没想过，先一起喝杯咖啡，行吗？”喝一杯咖啡，不算答应什么。",
        "If you're not sure, say, “I hadn't thought about it. Could we have a coffee first?” A coffee is no promise.",
      ],
    ],
  },
  {
    name: "unclear-us",
    sound: "hard",
    noun: ["你们算什么关系", "what the two of you are"],
    says: [
      [
        "不清不楚地悬着，最累人。你自己想要的是什么？",
        "Being left hanging like that is tiring. What would you like it to be?",
      ],
      ["还是没个说法，难怪你心里没底。", "Still no answer. No wonder you can't relax."],
    ],
    after: [
      ["想要一句准话，不算黏人。", "Wanting a straight answer doesn't make you clingy."],
      [
        "你们聊过这个吗，还是一直绕着走？",
        "Have you two ever talked about it, or do you both steer around it?",
      ],
      ["你的时间也是时间。", "Your time counts, too."],
    ],
    advice: [
      [
        "见面的时候直接问：“我想认真在一起，你呢？”对方要想想，就约个日子，比如下个周末。到时候还是含糊，那就是答案。",
        "Ask in person: “I want to be together for real. Do you?” If they need to think, agree on a day, say next weekend. If it's still vague then, that's your answer.",
      ],
    ],
  },
  {
    name: "together-now",
    sound: "bright",
    noun: ["你们在一起的事", "you two"],
    says: [
      {
        zen: [
          "真好，愿你们慢慢走。第一件想一起做的事是什么？",
          "That's lovely. Take it slowly and enjoy it. What's the first thing you two want to do?",
        ],
        warm: [
          "太好了，恭喜你们！第一件想一起做的事是什么？",
          "Yay, congratulations! What's the first thing you two want to do?",
        ],
        savage: [
          "恭喜，你的朋友们要开始吃狗粮了。第一件想一起做的事是什么？",
          "Congratulations, and my sympathies to your friends, who'll hear about nothing else. What's the first thing you two want to do?",
        ],
      },
      ["还在乐呢吧？该乐。", "Still grinning? You should be."],
    ],
    after: [
      ["刚开头的日子最甜，慢慢过。", "The first weeks are the sweetest. Don't rush them."],
      ["你们当初是怎么碰上的？", "How did you find each other?"],
      ["我也替你们高兴。", "I'm happy for you both."],
    ],
  },
  {
    name: "sweet-moment",
    sound: "bright",
    noun: ["对方对你的好", "how good they are to you"],
    says: [
      {
        zen: ["这样的日子，最实在。", "That's what the good days are made of."],
        warm: ["好甜啊，听着心里都暖。", "Aww, that warms my heart."],
        savage: [
          "这种甜度，建议限量供应。",
          "That's so sweet, it should come with a warning from the dentist.",
        ],
      },
      [
        "又被宠了一回，真好。你们在一起多久了？",
        "Spoiled again, how nice! How long have you two been together?",
      ],
    ],
    after: [
      ["被人放在心上，就是这种感觉吧。", "It's good to be somebody's favorite."],
      ["你最喜欢对方哪一点？", "What do you love most about them?"],
      ["真好，好好收着。", "That's one to keep."],
    ],
  },
  {
    name: "couple-quarrel",
    sound: "hard",
    noun: ["你们吵架的事", "the fight you two had"],
    says: [
      [
        "跟最亲的人吵，最伤神。你最想让对方明白的是哪一点？",
        "Nothing wears you out like fighting with somebody you love. What do you wish they'd understand?",
      ],
      ["又吵了，两个人都累吧。", "Another one. That wears you both out."],
    ],
    after: [
      ["吵完以后那么静，比吵的时候还难受。", "The quiet afterward is worse than the fight."],
      ["你们现在说上话了吗？", "Are you two talking again?"],
      ["今晚不用分出输赢。", "Nobody has to win this tonight."],
      ["你最希望对方明白的是哪一句？", "Which one thing do you wish they'd understand?"],
      ["睡一觉，话会软一点。", "Things sound softer after a night's sleep."],
    ],
    advice: [
      [
        "先认自己那一份，一句就停：“刚才那句话，我说重了。”后面别跟“可是”。",
        "Own up to your part, in one sentence: “That was too harsh of me.” Then stop, and don't add a “but.”",
      ],
      [
        "还在气头上，就约个时间：“明天吃完晚饭，我们好好说。”到时候只谈一件事，旧账不算。",
        "If you're still angry, set a time: “Let's talk tomorrow after dinner.” Then talk about one thing only, and leave last year out of it.",
      ],
    ],
  },
  {
    name: "silent-treatment",
    sound: "hard",
    noun: ["你们不说话的事", "the silence between you"],
    says: [
      [
        "谁也不说话，比吵架还难熬。是从哪件事开始的？",
        "Not talking can be worse than shouting. What did it begin with?",
      ],
      ["还僵着呢，真熬人。", "Still not a word. That's hard to live with."],
    ],
    after: [
      ["多半两个人都在等对方先开口。", "Chances are you're both waiting for the other to go first."],
      ["以前这样，都是怎么过去的？", "When this happened before, how did it end?"],
      ["一直绷着，谁都累。", "It's tiring for everyone involved."],
    ],
    advice: [
      [
        "不从那件事说起，先说一句：“我不想这样了，我们说说话吧。”对方还不想说，就留一句：“你想说的时候，我在。”",
        "Don't begin with the fight. Say, “I don't like this. Can we talk?” If they aren't ready, say, “I'm here when you are,” and leave it at that.",
      ],
      [
        "说开以后定个规矩：可以先静一静，但要说好静到几点。",
        "Once you're talking, agree on a rule: either of you may take a break, and says until when.",
      ],
    ],
  },
  {
    name: "made-up",
    sound: "bright",
    noun: ["你们和好的事", "making up"],
    says: [
      ["太好了，心里一下子松了吧。", "Oh good. What a relief!"],
      ["能说开就好，不容易的。", "I'm glad. That isn't easy for either side."],
    ],
    after: [
      ["吵过还能好，说明底子在。", "It says a lot that you two can do that."],
      ["和好以后，第一件想一起做的事是什么？", "What will you two do first, now that it's over?"],
      ["今晚能睡个好觉了。", "You'll sleep better tonight."],
    ],
  },
  {
    name: "said-too-much",
    sound: "hard",
    noun: ["你想收回的那件事", "what you'd like to take back"],
    says: [
      [
        "你现在这么难受，说明你在乎。后来你们说过话吗？",
        "You wouldn't feel this bad if you didn't care. Have you talked since?",
      ],
      ["还惦记着呢，那就是真想补上。", "It's still on your mind, so you really do want to make it right."],
    ],
    after: [
      ["谁都有想把话吞回去的时候。", "Everybody has something they'd love to unsay."],
      ["要是能重来，你会怎么说？", "If you could do it over, what would you say?"],
      ["肯认错的人不多，你算一个。", "Not many people can say they were wrong. You can."],
    ],
    advice: [
      [
        "当面或者打电话，只说一句：“是我不对，对不起。”不解释，不加“可是”。说完轮到对方，等多久都行。",
        "In person or on the phone, say one thing: “I was wrong, and I'm sorry.” No reasons, no “but.” Then it's their turn, however long it takes.",
      ],
      [
        "道过歉，再做一件小事补上，下回把那句话咽住。改了，比说十遍对不起有用。",
        "After the apology, change the one thing you're sorry for. That does more than saying it ten times.",
      ],
    ],
  },
  {
    name: "feels-cold",
    sound: "hard",
    noun: ["对方冷淡的事", "the distance between you"],
    says: [
      [
        "人在身边，心里却空着，这种最难受。这样多久了？",
        "It's lonely when it comes from the person closest to you. How long has it been like this?",
      ],
      ["又被晾在一边，换谁都会委屈。", "Pushed aside again. Anybody would be hurt."],
    ],
    after: [
      ["你要的不多，就是想被放在心上。", "You aren't asking for much. You'd like to matter."],
      ["你跟对方说过这个吗？", "Have you told them how it is for you?"],
      ["一个人使劲，是会累的。", "It's tiring to be the only one who tries."],
    ],
    advice: [
      [
        "挑个都不累的时候，别说“你从来不”，说想要什么：“我想你了。星期三晚上归我们俩，手机放一边，行吗？”",
        "Pick a calm moment. Leave out “you never,” and say what you'd like: “I miss you. Could Wednesday evenings be ours, without phones?”",
      ],
      [
        "说过了就看两三个星期。同时给自己也约点事，见见朋友，别把晚上都用来等。",
        "Then give it two or three weeks. Make some plans of your own, too, so that you don't spend every evening waiting.",
      ],
    ],
  },
  {
    name: "jealousy",
    sound: "hard",
    noun: ["让你吃醋的那件事", "what made you jealous"],
    says: [
      [
        "心里酸一下，谁都有，只是不一定承认。",
        "Everybody knows that sting, even people who'd never admit it.",
      ],
      ["又冒出来了，真烦人。", "There it is again, and it's no fun at all."],
    ],
    after: [
      ["会酸，是因为这个人对你要紧。", "It stings because they matter to you."],
      [
        "你是怕发生什么，还是就想被多看一眼？",
        "Are you afraid of something, or would you just like to be the one they look at?",
      ],
      ["说出来，就没那么大了。", "It gets a little smaller once it's been said out loud."],
    ],
    advice: [
      [
        "说自己的感觉，不审问：“你们聊到那么晚，我心里酸。能不能多跟我说说？”别翻手机，也别不让人交朋友。",
        "Say how it is for you, without a cross-examination: “When you two text that late, I get jealous. Tell me a bit about it?” Leave the phone alone, and don't forbid a friendship.",
      ],
      [
        "想看谁的主页了，就先给自己找件十分钟的事。比来比去，越比越难受。",
        "When you feel like checking somebody's page, find yourself ten minutes of something else. Comparing only makes it worse.",
      ],
    ],
  },
  {
    name: "suspicion",
    sound: "hard",
    noun: ["让你起疑的那件事", "what's been worrying you"],
    says: [
      [
        "心里压着这么个疑问，吃饭睡觉都不踏实。你跟谁说过吗？",
        "With a doubt like that, you can't eat or sleep in peace. Have you told anybody?",
      ],
      ["这件事还悬着，难怪你放不下心。", "It's still hanging over you. No wonder you can't relax."],
    ],
    after: [
      ["是真是假，我不知道。难受是真的。", "I can't know whether it's true. What it does to you is real."],
      ["最早是哪件事让你起疑的？", "What first made you wonder?"],
      ["不知道，比知道还磨人。", "Not knowing can be worse than knowing."],
    ],
    advice: [
      [
        "挑个白天，当面问一件你亲眼看见的事：“这两个星期你总出去接电话，我心里不踏实。怎么了？”手机别去翻。",
        "By daylight and in person, ask about one thing you saw yourself: “You've been taking your calls outside, and it worries me. What's going on?” Leave the phone alone.",
      ],
      [
        "今晚先不问，半夜吵不出实话。给一个嘴严的朋友打个电话，睡一觉再说。",
        "Don't ask tonight. Nobody gets to the truth at midnight. Call a friend who can keep it quiet, and sleep on it.",
      ],
    ],
  },
  {
    name: "cheated-on",
    sound: "hard",
    noun: ["对方出轨的事", "the cheating"],
    says: [
      [
        "这一下太重了，真替你难过。今晚有人能陪陪你吗？",
        "I'm so sorry. That's a terrible thing to find out. Is there somebody who could be with you tonight?",
      ],
      ["这种事，想起来一次就疼一次。", "It hurts again every time it comes back to you."],
    ],
    onYes: [
      "那就好，让人陪着，不说话也行。",
      "I'm glad. Let them keep you company, even if you don't feel like talking.",
    ],
    onNo: [
      "那给一个信得过的人打个电话吧，第一句说“我这儿出了点事”就行。",
      "Then call somebody you trust. You can start with, “Something happened.”",
    ],
    after: [
      ["这是对方做的选择，不是你不够好。", "That was their choice. It doesn't mean you weren't enough."],
      ["现在最堵在心里的是哪一样？", "What's the hardest part of it right now?"],
      ["生气、想哭、什么都不想说，都行。", "You can be furious, or cry, or not feel like talking at all."],
    ],
    advice: [
      [
        "今天什么都不用定，原谅还是分开，过几个星期再想。先找一个人陪着，吃点东西，睡一觉。",
        "You don't have to decide anything today, not to forgive and not to leave. Be with somebody, eat a little, and sleep. The rest can wait a few weeks.",
      ],
      [
        "想谈的时候挑个白天，先问你最想知道的那一件，再说你要什么：“这几天我想一个人待着。”结了婚、有孩子的，做决定前先问问律师。",
        "When you're ready, talk by daylight. Ask what you most need to know, and say what you need: “I want a few days to myself.” If you're married, see a lawyer before you settle anything.",
      ],
    ],
  },
  {
    name: "someone-else",
    sound: "hard",
    noun: ["心里有别人的事", "the other person"],
    says: [
      [
        "心里多了一个人，日子就乱了。是什么时候开始的？",
        "That can turn everything upside down. When did it start?",
      ],
      ["那个人还在你脑子里转呢。", "Still on your mind, I see."],
    ],
    after: [
      ["心动不由人，接下来怎么做由你。", "You can't help what you feel. What you do about it is up to you."],
      [
        "跟那个人在一起，你觉得自己哪里不一样？",
        "When you're with that other person, what's different about you?",
      ],
      ["喜欢上谁，没法提前打招呼。", "Nobody plans to fall for somebody."],
    ],
    advice: [
      [
        "先跟那个人停三个星期，不见面，不聊天。静下来再想：你想留住的是什么？",
        "Take three weeks without seeing or texting the other person. Then ask yourself what it is that you want to keep.",
      ],
      [
        "同时看看你和现在的伴：缺的是哪一样，有没有好好说过？先把这一句说了，再谈选谁。",
        "Look at the person you're with, too. What's missing, and have you ever said so? Say that first, and think about choosing afterward.",
      ],
    ],
  },
  {
    name: "married-lover",
    sound: "hard",
    noun: ["你等的那个人", "the one you're waiting for"],
    says: [
      [
        "对方有家可回，剩你一个人等，真难受。",
        "They have a home to go to, and you're left waiting. That hurts.",
      ],
      ["还是那样啊，难怪你累。", "Still like that? No wonder you're tired."],
    ],
    after: [
      ["这件事，有谁能听你说说吗？", "Is there anybody you can talk to about it?"],
      ["这种日子，数着过最长。", "Days like that are long when you count them."],
    ],
    advice: [
      [
        "别听怎么说，看怎么做。问一个日子：“你哪天搬出来？”过了那天还没动，那就是回答。",
        "Go by what they do. Ask for a date: “What day are you moving out?” If it passes and nothing has happened, that's your answer.",
      ],
      [
        "想断，就发一句，发完不再见面：“你有家，我不等了，请别再联系我。”今晚找个朋友陪着。",
        "To end it, send one line, and don't meet again: “You have a family, and I'm done waiting. Please don't contact me.” Have a friend with you tonight.",
      ],
    ],
  },
  {
    name: "slept-together",
    sound: "even",
    noun: ["那一晚的事", "that night"],
    says: [
      [
        "过了那一晚，谁都不知道第一句说什么。你自己是什么心情？",
        "The morning after, nobody knows what to say first. How do you feel about it yourself?",
      ],
      ["还想着那一晚呢，正常。", "Still thinking about that night? That's normal."],
    ],
    after: [
      ["你们后来说过话吗？", "Have you two talked since?"],
      ["碰上面的那一下，最尴尬。", "Running into each other is the awkward part."],
    ],
    advice: [
      [
        "发一句平常的：“那天的事，我们说两句？”见了面就说你想要的：到此为止，还是再见面。",
        "Send something plain: “Can we talk about the other night?” Then say what you'd like, to leave it at that or to see each other again.",
      ],
      [
        "没做保护的，今天就去药店问紧急避孕，越早越管用，再问医生什么时候做检查。要是那晚你并不愿意，那不是你的错，找个信得过的人陪你去医院。",
        "If you didn't use protection, ask at a pharmacy today: the morning-after pill works best early. A doctor can tell you when to get tested. If you didn't want it to happen, that's not your fault. Have somebody you trust go to the hospital with you.",
      ],
    ],
  },
  {
    name: "i-cheated",
    sound: "hard",
    noun: ["你背着对方做的事", "what your partner doesn't know"],
    says: [
      ["这件事压在心里，很沉。除了你，还有谁知道？", "That's a lot to carry around. Does anybody else know?"],
      ["它不肯放过你，是吧。", "It won't leave you alone, will it?"],
    ],
    after: [
      ["做错了，知道错，这两样都是你。", "You did it, and you're sorry. Both of those are you."],
      ["你最怕的是什么，对方知道，还是失去对方？", "What scares you more, being found out or losing them?"],
      ["你没有把它当小事，我看得出来。", "I can tell you aren't taking it lightly."],
    ],
    advice: [
      [
        "先跟那边断干净。要说，就自己说，挑个白天，别等人家发现：“有件事我做错了，想让你从我这里知道。”",
        "End it with the other person first. If you tell, do it yourself and by daylight, before it comes out: “I did something wrong, and I want you to hear it from me.”",
      ],
      [
        "说完别求原谅，给对方时间，问什么答什么。不知道怎么开口，先找个咨询师理一理。",
        "Then don't ask to be forgiven. Give them time, and answer what they ask. If you don't know how to begin, a counselor can help you prepare.",
      ],
    ],
  },
  {
    name: "lied-to",
    sound: "hard",
    noun: ["对方骗你的事", "the lie"],
    says: [
      [
        "被信任的人骗，最难受的是以后听什么都要想一想。你是怎么发现的？",
        "When it's somebody you trust, you start doubting everything else they say. How did you find out?",
      ],
      ["又一次，难怪你不敢信了。", "Again. No wonder you don't know what to believe."],
    ],
    after: [
      ["事情大小先不说，被蒙着就是不舒服。", "Big or small, nobody likes to be kept in the dark."],
      ["要是听到一句实话，你最想知道什么？", "If you could get one honest answer, what would you ask?"],
      ["你信过，这不是你笨。", "You trusted somebody. That doesn't make you a fool."],
    ],
    advice: [
      [
        "直接说你知道了，别设套：“这件事我知道了。我想听你自己说一遍。”说完等着，让对方讲完。",
        "Say that you know, and set no traps: “I know about it. I'd like to hear it from you.” Then wait, and let them finish.",
      ],
      [
        "信任先从小事看起：说好几点到，到没到。看一个月，再决定信多少。",
        "Look at the small things: when they say they'll call, do they? Give it a month, and then decide how much to trust.",
      ],
    ],
  },
  {
    name: "forgot-theirs",
    sound: "hard",
    noun: ["你忘了的那个日子", "the day you forgot"],
    says: [
      ["糟了，这一下心都凉了。对方已经知道你忘了吗？", "Oh no, that sinking feeling. Do they know yet?"],
      ["忘的是日子，人你没忘。", "You forgot a date. You didn't forget the person."],
    ],
    onYes: ["那就别找理由，直接认。", "Then no excuses. Just own up."],
    onNo: ["那还来得及，抢在前头说。", "Then there's still time. Be the one to bring it up."],
    after: [
      ["晚一天的蛋糕，也是蛋糕。", "Cake is still cake a day late."],
      ["对方平时最喜欢什么？", "What do they like best?"],
    ],
    advice: [
      [
        "先认：“我忘了，是我不对。”再补一样对方喜欢的，今晚就补，一碗面、一封手写的信都行。明年的日子现在就存进手机。",
        "Say it first: “I forgot, and I'm sorry.” Then make up for it tonight with something they like, even if it's noodles or a handwritten note. And put next year's date in your phone right now.",
      ],
    ],
  },
  {
    name: "far-apart",
    sound: "hard",
    noun: ["你们隔得远的事", "the distance"],
    says: [
      [
        "隔这么远，想抱一下都抱不到。下次见面定了吗？",
        "It's hard when you can't even have a hug. Is there a date for the next visit?",
      ],
      ["又剩你一个人在这头了。", "And you're on your own at this end again."],
    ],
    onYes: ["那就有日子可数了，真好。", "Then you can count the days. That helps."],
    onNo: ["没个日子，等起来就特别长。", "Waiting is a lot longer without a date."],
    after: [
      ["挂了电话那会儿，最静。", "It's never as quiet as right after you hang up."],
      ["一天里，哪个时候最想对方在旁边？", "What time of day do you miss them most?"],
      ["远着还惦记，这份心不容易。", "It takes a lot to keep this up, and you do."],
    ],
    advice: [
      [
        "先把下次见面的票买了，见了面谈一件正事：哪年哪月住到一座城市，谁搬。平时别光报流水账，一起看部片子也算约会。",
        "Book the next visit, and use it to talk about one serious thing: when you'll live in the same city, and who moves. In between, don't just report your days. Start the same movie at the same time.",
      ],
      [
        "说好一个固定的钟点打电话，短一点也行。没话说的时候，开着视频各干各的。",
        "Agree on a fixed hour for your calls, even short ones. When there's nothing to tell, leave the video on and each do your own thing.",
      ],
    ],
  },
  {
    name: "seeing-soon",
    sound: "bright",
    noun: ["你们要见面的事", "seeing each other again"],
    says: [
      ["终于要见到了，太好了！见面第一件事想做什么？", "Finally! What's the first thing you'll do?"],
      ["越来越近了，是不是坐不住了？", "Not long now. Can you even sit still?"],
    ],
    after: [
      ["最后这一段，时间走得最慢。", "The last stretch is always the slowest."],
      ["你们多久没见了？", "How long has it been?"],
      ["好好抱一抱。", "Give them a good long hug."],
    ],
  },
  {
    name: "moving-in",
    sound: "bright",
    noun: ["你们住到一起的事", "moving in together"],
    says: [
      {
        zen: [
          "一个屋檐下过日子，是件大事。你最期待哪一样？",
          "Sharing a home is a big step. What are you looking forward to most?",
        ],
        warm: [
          "哇，要一起过日子了！你最期待哪一样？",
          "Ooh, a home for two! What are you looking forward to most?",
        ],
        savage: [
          "恭喜，马上就知道对方怎么挤牙膏了。你最期待哪一样？",
          "Congratulations, you're about to learn how they squeeze the toothpaste. What are you looking forward to most?",
        ],
      },
      ["一点一点，就有家的样子了。", "Bit by bit, it turns into a home."],
    ],
    after: [
      [
        "头一个月，会为好多小东西笑，也会为好多小东西愣住。",
        "The first month is full of small surprises, most of them nice.",
      ],
      ["两个人的东西，放得下吗？", "Does all your stuff fit?"],
      ["愿你们住得舒服。", "I hope you two will be happy there."],
    ],
    advice: [
      [
        "先说好三样：房租一人一半还是按收入分，家务归谁，谁想一个人待着的时候怎么办。都谈得拢，就可以搬。",
        "Settle three things first: whether you split the rent in half or by income, who does which chores, and what happens when one of you needs to be alone. If you can agree on those, you can move.",
      ],
      [
        "先在一边过满七个平常日子，上班、买菜、洗衣服。租约写两个人的名字。被人催着搬，就缓一缓。",
        "Spend seven ordinary days at one place, with work, groceries and laundry. Put both names on the lease. If you're being rushed, wait.",
      ],
    ],
  },
  {
    name: "living-with",
    sound: "even",
    noun: ["住在一起的那些事", "sharing a place"],
    says: [
      {
        zen: [
          "住在一起，小事天天碰见。对方知道你介意吗？",
          "When you share a place, small things come up every day. Do they know it bothers you?",
        ],
        warm: [
          "在自己屋里都不能舒舒服服的，是挺烦。对方知道你介意吗？",
          "It's annoying when you can't even relax at home. Do they know it bothers you?",
        ],
        savage: [
          "跟人合住，就是每天练一点修养。对方知道你介意吗？",
          "Sharing a place: free patience training, daily. Do they know it bothers you?",
        ],
      },
      ["又来了，你脾气算好的。", "Again? You're more patient than most."],
    ],
    onYes: ["知道还这样，那是更窝火。", "And they still do it. That makes it worse."],
    onNo: [
      "那说不定真没想到，住一起的人常这样。",
      "Then it may never have crossed their mind. It happens a lot when people share a home.",
    ],
    after: [
      ["一次是小事，天天来就不是了。", "Once is nothing. Every day is something else."],
      ["除了这个，你们处得怎么样？", "Apart from that, how do you two get along?"],
      ["回了家就该能歇着，这不过分。", "You should be able to relax at home. That isn't too much to ask."],
      ["有没有哪条规矩，是你们说好的？", "Is there any rule you two have agreed on?"],
      ["门一关，总算是你自己的。", "At least you have a door to close."],
    ],
    advice: [
      [
        "挑个都闲着的时候当面说，只说一件，说具体：“十二点以后安静点，行吗？”或者“碗你一三五，我二四六？”",
        "Pick a quiet moment and bring up one thing, as precisely as you can: “Could we keep it quiet after midnight?” Or: “You do dishes Monday, I do Tuesday?”",
      ],
      [
        "说过一回还这样，就把约好的几条写下来，贴在冰箱上，两个人都点头。宿舍的话，找宿管或者辅导员换房间也行。",
        "If nothing changes, write down what you've agreed on and put it on the fridge. In a dorm, you can also ask your RA about another room.",
      ],
    ],
  },
  {
    name: "let-down",
    sound: "hard",
    noun: ["被放鸽子的事", "being let down"],
    says: [
      [
        "你都放在心上了，对方却没有，真扫兴。",
        "You were looking forward to it, and then that. What a letdown.",
      ],
      ["又一回，难怪你心凉。", "Again? No wonder you're fed up."],
    ],
    after: [
      ["失望就是失望，不用说“没事”。", "You're disappointed, and you don't have to say it's fine."],
      ["后来有没有一句解释？", "Did you get any explanation?"],
      ["你花的心思是真的。", "You put some thought into it, and that should have counted."],
    ],
    advice: [
      [
        "今天就说，平平静静地：“这件事我挺期待的，今天很失望。”别说没关系，也别攒到下次吵架。",
        "Say it today, and calmly: “I'd been looking forward to this, and I was disappointed.” Don't say it's okay, and don't save it up for a fight.",
      ],
      [
        "下次跟这个人约，就约没有对方你也会去的事。不来，你照样玩。",
        "Next time, only plan things with them that you'd enjoy on your own. If they don't come, you still go.",
      ],
    ],
  },
  {
    name: "anniversary",
    sound: "bright",
    noun: ["你们的好日子", "your special day"],
    says: [
      ["真好，这样的日子值得好好过！", "How lovely! That's worth celebrating."],
      ["你这么用心，对方有福了。", "You've put real thought into it. Lucky them!"],
    ],
    after: [
      ["过几年再想起来，你们还会笑。", "You two will still smile about it years from now."],
      ["你们是怎么认识的？", "How did you two meet?"],
      ["愿你们那天开开心心的。", "I hope it's a happy day for both of you."],
    ],
    advice: [
      [
        "想想对方最近念叨过什么：想吃的、想去的、坏了一直没换的。照着那个来，再手写三行字，不用贵。",
        "Think of what they've been talking about lately: a dish, a place, something that broke and never got replaced. Go with that, and add three lines in your own handwriting. It needn't be expensive.",
      ],
      [
        "不花钱也行：带对方回你们第一次见面的地方，吃当年那样东西。",
        "It needn't cost much. Go back to where you first met, and eat what you ate then.",
      ],
    ],
  },
  {
    name: "meet-parents",
    sound: "even",
    noun: ["见家长的事", "meeting the parents"],
    says: [
      {
        zen: [
          "他们也紧张，多半在擦桌子。你最担心哪一样？",
          "They're nervous, too, and probably cleaning the house. What worries you most?",
        ],
        warm: [
          "见家长，谁都会紧张。你最担心哪一样？",
          "Everybody's nervous about meeting the parents. What worries you most?",
        ],
        savage: [
          "这场面试不看简历，看你吃几碗饭。你最担心哪一样？",
          "It's a job interview with dessert. What worries you most?",
        ],
      },
      ["见家长这一关，大家都走过。", "Everybody has been through that dinner."],
    ],
    after: [
      [
        "他们最想知道的，多半是你们俩好不好。",
        "What parents mostly want to know is whether you two are happy.",
      ],
      ["你们俩在一起多久了？", "How long have you been together?"],
      [
        "不用谁都喜欢你，第一次能好好吃顿饭就行。",
        "Not everybody has to love you at once. A pleasant meal is plenty.",
      ],
    ],
    advice: [
      [
        "问问对象：他们爱吃什么，有什么别提。带点水果或者点心，吃完帮着收碗，走的时候说一句：“今天的菜真好吃。”",
        "Ask your partner what they like and what not to bring up. Bring flowers or something sweet, help clear the table, and say, “Thank you, that was delicious.”",
      ],
      [
        "饭桌上不知道说什么，就问他们你对象小时候的事，爸妈都爱讲这个。",
        "If you run out of things to say, ask what your partner was like as a kid. All parents love that question.",
      ],
    ],
  },
  {
    name: "secret-love",
    sound: "even",
    noun: ["瞒着人谈恋爱的事", "keeping it a secret"],
    says: [
      [
        "藏着掖着，甜也甜得不踏实。你最怕谁知道？",
        "Hiding it takes some of the fun out of it. Who are you most worried about?",
      ],
      ["还在打掩护呢，够累的。", "Still undercover? That must be tiring."],
    ],
    after: [
      ["喜欢一个人，不是做错事。", "Liking somebody isn't doing something wrong."],
      ["有没有哪个大人或者朋友，是你可以讲的？", "Is there somebody you could tell, a friend or a grown-up?"],
      ["瞒得越久，越像件大事。", "The longer you hide it, the bigger it seems."],
    ],
    advice: [
      [
        "先跟好说话的那个讲，挑散步或者坐车的时候：“我在跟一个人交往，想让你知道。”再说一件对方的好，别的慢慢聊。",
        "Begin with whoever's easier to talk to, on a walk or in the car: “I'm seeing somebody, and I wanted you to know.” Add one nice thing about them, and leave the rest for later.",
      ],
      [
        "还在上学的话，先把他们怕的说在前面：几点回家，功课不落下。要是那个人大你好几岁，或者不让你告诉别人，今天就找个信得过的大人说。",
        "If you're still in school, start with what worries them: when you'll be home, and that your grades won't slip. If the other person is years older, or wants it kept secret, tell a grown-up you trust today.",
      ],
    ],
  },
  {
    name: "parents-against",
    sound: "hard",
    noun: ["家里不同意的事", "your families and the two of you"],
    says: [
      [
        "一边是家里，一边是喜欢的人，夹在中间最难。你对象怎么说？",
        "Family on one side and love on the other, that's a hard place to be. What does your partner say?",
      ],
      ["还没松口啊，你们俩都不容易。", "They still haven't come around. That's tough on you both."],
    ],
    after: [
      ["他们着急，不等于他们说得对。", "They may be worried. That doesn't make them right."],
      ["家里有没有一个肯帮你们说话的？", "Is there anybody in the family who'd put in a word for you two?"],
      ["日子到底是你们两个过。", "In the end, it's the two of you who'd share the days."],
    ],
    advice: [
      [
        "谁的爸妈谁去说，挑最听得进话的那个，先问：“你最怕我以后怎么样？”再说那一件你们打算怎么办。",
        "Each of you talks to your own parents, and begins with the one who listens best. Ask, “What are you afraid would happen to me?” Then tell them how you two plan to handle it.",
      ],
      [
        "别逼他们今天点头。一起干件小事，修个东西、搬趟家，见多了，话就软了。",
        "Don't ask for their blessing today. Let them see each other over something small, a repair or a move. It's harder to be against somebody you know.",
      ],
    ],
  },
  {
    name: "stay-or-leave",
    sound: "hard",
    noun: ["要不要分开的事", "staying or leaving"],
    says: [
      [
        "想到这一步，你心里一定翻来覆去好多回了。有人知道你在想这个吗？",
        "People don't get to that question overnight. Does anybody know you're thinking about it?",
      ],
      ["还在两头拉扯，真累人。", "Still going back and forth. That's exhausting."],
    ],
    after: [
      ["舍不得和不开心，可以都是真的。", "You can love somebody and be unhappy. Both can be true."],
      ["上一次觉得“这样真好”，是什么时候？", "When did you last think, “This is good”?"],
      ["今天不用有答案。", "You don't need an answer today."],
    ],
    advice: [
      [
        "别问还爱不爱，问一句：照现在这样再过一年，你愿不愿意？写下来，过两个星期再看一遍。",
        "Don't ask whether you still love them. Ask whether you'd want another year like the last one. Write the answer down, and read it again in two weeks.",
      ],
      [
        "给自己定个日子，六个星期以后，说给一个信得过的人听。那天以前，不拿分手吓人，也不许诺一辈子。要是你怕这个人，就别等，先去安全的地方。",
        "Set yourself a date six weeks from now, and tell one person you trust. Until then, don't threaten to go, and don't promise to stay. If you're afraid of your partner, don't wait: get somewhere safe.",
      ],
    ],
  },
  {
    name: "will-end-it",
    sound: "hard",
    noun: ["你要说的那句话", "what you have to tell them"],
    says: [
      [
        "决定了，也还是难开口。最说不出口的是哪一句？",
        "Even when you're sure, it's hard to say. Which part can't you get out?",
      ],
      ["还在嘴边呢，难为你了。", "Still on the tip of your tongue. I know it's hard."],
    ],
    after: [
      ["不想伤人，说明你在乎。", "You don't want to hurt them, and that's decent of you."],
      ["你们平常在哪儿见面？", "Where do you two usually meet?"],
      ["说清楚，也是一种好好对人。", "Being clear is a way of being kind."],
    ],
    advice: [
      [
        "当面说，短一点，别留活口：“我想好了，我们分开吧。不是一时生气。”说完听对方讲几句，就走。",
        "Say it in person, briefly, and leave no maybe: “I've thought about it, and I want to break up.” Listen for a while, and then go.",
      ],
      [
        "隔得远，就打电话。要是怕对方发火，用消息说也行，或者约在人多的地方，叫个朋友在附近等你。",
        "If you live far apart, call. If you're afraid of how they'll react, a message is fine, or a place with people around and a friend nearby.",
      ],
    ],
  },
  {
    name: "a-break",
    sound: "hard",
    noun: ["分开冷静的事", "the break"],
    says: [
      [
        "对方在想，你在等，等的这头更难熬。说好到哪天了吗？",
        "They get to think, and you get to wait. Waiting is harder. Did you agree on how long?",
      ],
      ["还在等着，日子过得特别慢吧。", "Still in between. The days must be long."],
    ],
    onYes: ["有个日子，心里好歹有个底。", "Then at least there's an end to it."],
    onNo: ["没个日子，就总悬着。你可以要一个。", "Without a date it just hangs there. You may ask for one."],
    after: [
      ["这段时间也是你的，不光是等。", "This time is yours, too. It isn't only for waiting."],
      ["你自己呢，想清楚了想要什么吗？", "What about you, do you know what you want?"],
      ["想知道结果，又怕知道，都正常。", "You can want the answer and be afraid of it."],
    ],
    advice: [
      [
        "只有对方知道，所以发一条问清楚，发完就停：“好，我给你时间。我们哪天坐下来谈？”那天以前不追问。",
        "Only they can tell you, so ask once and leave it there: “Okay, take your time. Which day can we sit down and talk?” Until then, don't push.",
      ],
      [
        "等的这几天，每天约一个人，或者做一件你自己的事。把你想要什么也写下来，到时候你也有话说。",
        "While you wait, see somebody or do something of your own every day. Write down what you want, so that you'll have something to say, too.",
      ],
    ],
  },
  {
    name: "broke-up",
    sound: "hard",
    noun: ["分手的事", "the breakup"],
    says: [
      ["唉，真的很疼。你现在一个人吗？", "I'm so sorry. That really hurts. Are you on your own right now?"],
      ["这种难过，一阵一阵的，不由人。", "It comes in waves, and you can't choose when."],
    ],
    onYes: [
      "那跟我说说话，也给一个朋友发条消息，说“我今天不太好”。",
      "Then stay and talk for a bit. And text a friend, too: “I'm not doing great today.”",
    ],
    onNo: ["有人在旁边就好，不说话也行。", "I'm glad somebody's with you. You don't even have to talk."],
    after: [
      [
        "两个人的习惯，忽然要一个人过，哪儿都不对劲。",
        "You had habits for two, and now everything feels off.",
      ],
      ["一天里，哪个时候最难熬？", "What time of day is the worst?"],
      [
        "哭也好，发呆也好，都不用觉得丢人。",
        "Cry, or stare at the wall. There's nothing to be embarrassed about.",
      ],
      ["身边有谁知道吗？", "Who knows about it so far?"],
      ["今晚谁能来陪你？", "Who could come over tonight?"],
      ["不用把它想明白。", "You don't have to make sense of it."],
    ],
    advice: [
      [
        "想想这个星期最怕的是哪个晚上，现在就约一个人那天一起吃饭。聊不聊这件事，都行。",
        "Think of the evening you're dreading most this week, and ask somebody to dinner for it now. You can talk about the breakup or about anything else.",
      ],
      [
        "对方的东西装进一个袋子，先放到朋友家。想做朋友，也过几个月再说。过了两三个星期还吃不下睡不着，就去看看医生。",
        "Put their things in a bag and leave it at a friend's. If you want to stay friends, give it a few months first. And if you still can't eat or sleep after two or three weeks, see a doctor.",
      ],
    ],
  },
  {
    name: "i-ended-it",
    sound: "hard",
    noun: ["你提分手的事", "ending it"],
    says: [
      [
        "先开口的那个，也会疼。说出来以后，你怎么样？",
        "It hurts for the one who says it, too. How have you been since?",
      ],
      ["心里还来回翻吧，正常。", "Still turning it over in your mind? That's normal."],
    ],
    after: [
      ["难受不等于做错了。", "Feeling bad doesn't mean it was wrong."],
      ["最后是哪件事，让你下了决心？", "What made up your mind in the end?"],
      ["这句话不好说，你说了。", "That's a hard thing to say, and you said it."],
    ],
    advice: [
      [
        "头两个星期别做新决定。把当初想走的三个理由写下来，心软的时候拿出来念一遍。",
        "Decide nothing new for two weeks. Write down your three reasons for leaving, and read them when you waver.",
      ],
      [
        "对方一直找你，就说一次：“我想好了，不会变，请先别联系我。”然后把提醒关掉。要是怕对方找上门，就告诉家里人和朋友。",
        "If they keep calling, say it once: “I've decided, and it won't change. Please don't contact me for now.” Then mute them. If you're afraid they'll turn up, tell your family and friends.",
      ],
    ],
  },
  {
    name: "missing-them",
    sound: "hard",
    noun: ["你想念的那个人", "the one you miss"],
    says: [
      ["想起来就想起来，不用赶它走。", "It comes back when it likes. You aren't doing anything wrong."],
      ["又来了吧，一阵一阵的。", "There it is again. It comes and goes."],
    ],
    after: [
      [
        "你最想的是哪一样，是人，还是那时候的日子？",
        "What do you miss most, the person or the way life was?",
      ],
      ["想念不听日历的，别怪自己。", "It doesn't follow a calendar, so don't be hard on yourself."],
      ["有过好的时候，才会想。", "You miss it because some of it was good."],
      ["今天是什么让你想起来的？", "What brought it up today?"],
      ["过一阵，想起来就不疼了。", "One day you'll think of it, and it won't sting."],
    ],
    advice: [
      [
        "给那个最难熬的钟点换件事：出门走二十分钟，或者给朋友打个电话。先换今晚这一次。",
        "Put something else into the hour that's hardest: a twenty-minute walk, or a call to a friend. Just for tonight, to begin with.",
      ],
      [
        "想说的话写在纸上，别发出去。过两天再看，多半就不想发了。",
        "Write down what you'd like to tell them, and don't send it. In a couple of days you'll probably be glad you didn't.",
      ],
    ],
  },
  {
    name: "old-chats",
    sound: "hard",
    noun: ["翻旧东西的事", "looking back at it all"],
    says: [
      [
        "看的时候近一点，看完更空。多半是在晚上吧？",
        "It feels closer while you look, and emptier afterward. Is it mostly at night?",
      ],
      [
        "手又自己点过去了，好多人都这样。",
        "Your thumb went there on its own again. It happens to a lot of people.",
      ],
    ],
    after: [
      ["那些都是真的，舍不得很正常。", "All of that was real. Of course it's hard to let go of."],
      ["每次看完，你在找的是什么？", "What are you looking for when you go back to it?"],
      ["不用今晚就断得干干净净。", "You don't have to be done with it tonight."],
    ],
    advice: [
      [
        "不用急着删。先关掉对方的动态提醒，照片挪到一个点不到的文件夹，东西装袋放到朋友家，放三个月。到时候再决定留不留。",
        "You don't have to delete anything yet. Mute them, move the pictures to a folder you won't open by accident, and leave their things at a friend's for three months. Decide then.",
      ],
      [
        "一看就难受一晚上，那就删，或者拉黑。这是照顾自己，不用跟谁解释。",
        "If every look costs you an evening, delete or block them. It's a way of looking after yourself, and you don't owe anybody a reason.",
      ],
    ],
  },
  {
    name: "ex-again",
    sound: "even",
    noun: ["前任又出现的事", "hearing from your ex"],
    says: [
      [
        "忽然又冒出来，心里多少会乱一下。你第一反应是什么？",
        "That can shake you up a little. What was your first reaction?",
      ],
      ["又出现了，这人真会挑时候。", "Them again. Some people do have a sense of timing."],
    ],
    after: [
      ["高兴、生气、心里发酸，可以一起来。", "You can be glad, mad and sad all at once."],
      ["你希望后面怎么样？", "What would you like to happen next?"],
      ["你不用马上有反应。", "You don't have to react right away."],
    ],
    advice: [
      [
        "先放一个晚上。明天问自己：回了，是想知道什么，还是只是今晚寂寞？想回就回一句短的：“挺好的，你呢？”不想回，可以不回。",
        "Let it sit overnight. Tomorrow, ask yourself whether you want something from it, or were just lonely tonight. If you answer, keep it short: “I'm good. You?” And you're free not to.",
      ],
      [
        "真要见，约中午，一个钟头，喝杯东西就走。伤过你、吓过你的人，不用见。",
        "If you meet, make it lunchtime, one hour, one coffee. You don't have to see anybody who hurt or scared you.",
      ],
    ],
  },
  {
    name: "ex-moved-on",
    sound: "hard",
    noun: ["前任有了新人的事", "your ex moving on"],
    says: [
      [
        "就算早放下了，听到还是会扎一下。你们分开多久了？",
        "Even if you're long over it, that stings. How long have you two been apart?",
      ],
      ["这个消息，得消化好几天。", "News like that takes a few days to sink in."],
    ],
    after: [
      ["人家走得快，不代表你们那段是假的。", "They moved on, and what you two had was still real."],
      ["难受的是少了这个人，还是觉得不公平？", "Is it that you miss them, or that it seems unfair?"],
      ["你有你的步子，不用跟谁比快。", "You go at your own pace. It isn't a race."],
    ],
    advice: [
      [
        "先把两个人的动态都关一个月，今天就约个朋友出去走走。婚礼不去也行，一句“祝福你们，那天我来不了”就够。",
        "Mute them both for a month, and ask a friend out today. If there's a wedding, you don't have to go. “I wish you both well. I can't make it” is enough.",
      ],
      [
        "有人跟你说他们的事，就回一句：“这个我先不听了。”让朋友也帮你挡一挡。",
        "When people bring you news of them, say, “I'd rather not hear about it for now.” Your friends will understand.",
      ],
    ],
  },
  {
    name: "back-together",
    sound: "even",
    noun: ["复合的事", "getting back together"],
    says: [
      [
        "分开过还惦记，说明那份好还在。当初是为什么分开的？",
        "So something's still there. What did you break up over, back then?",
      ],
      ["心里还是有这个人啊。", "You two aren't quite done with each other, are you?"],
    ],
    after: [
      [
        "想再试，不丢人。怕再疼一次，也正常。",
        "Wanting to try again is nothing to be ashamed of. Neither is being afraid of it.",
      ],
      ["那件事，现在有什么不一样了？", "What's different about it now?"],
      ["慢一点，你们有时间。", "You can take it slowly. There's time."],
    ],
    advice: [
      [
        "先看当初分开的那件事变了没有，光说“改了”不算。约顿午饭，只聊近况，再看下一顿谁来约。",
        "Look at whatever you broke up over, and whether it has really changed. Have lunch, talk about how things are now, and see who suggests the next one.",
      ],
      [
        "想知道，就问一次：“我还想着我们的事，你要是也想，这周见一面。”对方说不，或者一个星期没回，就到这里。打过你、吓过你的，别回头。",
        "If you need to know, ask once: “I still think about us. If you do too, let's meet this week.” A no, or a week of silence, is your answer. And don't go back to anybody who hit you or scared you.",
      ],
    ],
  },
  {
    name: "over-it",
    sound: "bright",
    noun: ["你放下了的事", "being over it"],
    says: [
      ["太好了，这一天真的来了。什么时候发觉的？", "Look at you! When did you notice?"],
      ["一次比一次轻，真好。", "It gets lighter every time. I love that."],
    ],
    after: [
      ["这是你自己一天天过出来的。", "You got yourself here, one day at a time."],
      ["空出来的地方，想放点什么？", "So what would you like to do with all that room in your head?"],
      ["就算哪天又想起来，也不算退步。", "If it comes back for a day, that doesn't undo it."],
    ],
  },
  {
    name: "engaged",
    sound: "bright",
    noun: ["你们的喜事", "your big news"],
    says: [
      [
        "恭喜恭喜，太好了！你们是怎么走到一起的？",
        "Congratulations, how wonderful! How did you two get together?",
      ],
      ["再恭喜一遍也不多！", "I could congratulate you all over again!"],
    ],
    after: [
      ["这样的日子，一辈子没几回。", "There aren't many days like that in a life."],
      ["哪一刻你记得最清楚？", "Which moment will you remember best?"],
      ["愿你们一直这么高兴。", "I hope you two stay this happy."],
      ["最先告诉了谁？", "Who heard it first?"],
      ["手伸出来，让大家看看。", "I bet you keep looking at your hand."],
    ],
  },
  {
    name: "will-propose",
    sound: "bright",
    noun: ["你要求婚的事", "your proposal"],
    says: [
      [
        "哇，这个秘密我喜欢！你是什么时候知道，就是这个人的？",
        "Oh, I love this secret! When did you know that this was the one?",
      ],
      ["离那一刻又近了一点。", "One step closer to the big question."],
    ],
    after: [
      ["忘词也没关系，没有人会扣分。", "It doesn't matter if you forget your lines."],
      ["想好在哪儿问了吗？", "Do you know yet where you'll ask?"],
      ["祝你顺利，膝盖垫点东西。", "Good luck! Pick a soft spot for that knee."],
    ],
    advice: [
      [
        "三句就够：哪一刻你知道是这个人，你喜欢对方什么，“跟我结婚，好吗？”害羞的人，就挑只有你们俩的地方。",
        "Three sentences will do: when you knew, what you love about them, and “Will you marry me?” If they're shy, do it where it's just the two of you.",
      ],
      [
        "戒指尺寸：借一枚对方常戴的，在纸上描出内圈，拿去店里。先问清楚能不能改大小。",
        "For the size, borrow a ring they often wear, trace the inside on paper, and take it to the store. Ask whether it can be resized.",
      ],
    ],
  },
  {
    name: "wedding-plans",
    sound: "even",
    noun: ["你们的婚礼", "the wedding"],
    says: [
      {
        zen: [
          "事情多，一件一件来。眼下最操心的是哪一样？",
          "One thing at a time. What's on your mind the most?",
        ],
        warm: [
          "办婚礼真是个大工程，辛苦啦。眼下最操心的是哪一样？",
          "A wedding is a huge project, you poor thing. What's on your mind the most?",
        ],
        savage: [
          "婚礼嘛，两个人的事，八十个人有意见。眼下最操心的是哪一样？",
          "A wedding: two people in love, eighty with opinions. What's on your mind the most?",
        ],
      },
      ["婚礼的事，真是一环套一环。", "There's always one more thing with weddings, isn't there?"],
    ],
    after: [
      ["到了那天，没人看得出哪样没弄好。", "On the day, nobody will notice what didn't get done."],
      ["你们俩最想留住的是哪个环节？", "Which part matters most to the two of you?"],
      ["别忘了，最后是跟喜欢的人在一起。", "And at the end of it, you get to be with somebody you love."],
      ["有没有哪一样，可以让别人去操心？", "Is there something you could hand to somebody else?"],
      ["吵归吵，最后都会端起杯子。", "In the end, everybody raises a glass."],
    ],
    advice: [
      [
        "两个人各写三样非要不可的，别的都能砍、能省、能让别人去办。先定人数，钱多半花在人头上。",
        "Each of you writes down three things you can't do without. Everything else can be cut, or done by somebody else. Settle the number of guests first, because that's where the money goes.",
      ],
      [
        "跟爸妈说，先给他们一样：“婚礼我们想简单办，请你们来定那天吃什么。”有件事能管，就不争别的了。",
        "With parents, give them one thing to be in charge of: “We'd like to keep it small. Would you choose the food?” It takes the fight out of the rest.",
      ],
    ],
  },
  {
    name: "marry-or-not",
    sound: "even",
    noun: ["结婚的事", "getting married"],
    says: [
      [
        "这是大事，犹豫很正常。卡在哪一点上？",
        "It's a big question, and you're allowed to hesitate. What's holding things up?",
      ],
      ["还在心里掂量呢，慢慢来。", "Still weighing it? Take your time."],
    ],
    after: [
      [
        "结了婚，日子多半还是现在这个样子，所以看现在最准。",
        "Married life mostly looks like the life you have now. So have a good look at that.",
      ],
      ["要是没有人催，你会怎么选？", "If nobody were in a hurry, what would you choose?"],
      ["想清楚再走，不算耽误谁。", "Taking time to be sure isn't wasting anybody's."],
    ],
    advice: [
      [
        "坐下来，把三样谈到有数目：钱怎么管，要不要孩子，离父母多远。谈得下来，就差不多了；总也谈不下来，你也有数了。",
        "Sit down and talk about three things until there are numbers in them: money, children, and how far from your parents. If you can get through that, you're close. If you never can, that tells you something, too.",
      ],
      [
        "一个急一个不急，就问：“你说再等等，是等什么？”等钱、等工作，可以定个日子。说不出等什么，就把你能等到哪天说清楚。",
        "If one of you keeps waiting, ask, “What are we waiting for?” For money or a job you can set a date. If there's no answer, say how long you're willing to wait.",
      ],
    ],
  },
  {
    name: "couple-money",
    sound: "even",
    noun: ["你们俩钱的事", "money between the two of you"],
    says: [
      [
        "一谈钱，两个人都容易多心。最让你不舒服的是哪一点？",
        "Money gets touchy fast between two people. What bothers you the most about it?",
      ],
      ["又是钱，两个人都不自在吧。", "Money again. It's uncomfortable for both of you."],
    ],
    after: [
      ["吵的是钱，心里想的多半是公不公平。", "It's about money, and mostly it's about what's fair."],
      [
        "小时候，你们两家的钱都是谁管？",
        "Who handled the money in your family when you were a kid? And in theirs?",
      ],
      ["这种话难开口，不是你小气。", "It's hard to talk about, and that doesn't make you petty."],
    ],
    advice: [
      [
        "找个不吵架的晚上，把每月的进出都写在一张纸上。商量三笔：一起花的、一起存的、各自随便花的。",
        "On a calm evening, put what comes in and goes out on one sheet of paper. Then agree on three pots: what you spend together, what you save together, and what's each person's own.",
      ],
      [
        "房子写名、协议、婚前的钱，先各自问一次律师，再坐下来谈。这不伤感情，糊涂着才伤。",
        "With a house, a prenup or savings from before, each of you should talk to a lawyer first. That does love no harm. Being vague does.",
      ],
    ],
  },
  {
    name: "marriage-quiet",
    sound: "hard",
    noun: ["你们俩淡下来的事", "how quiet it's become between you"],
    says: [
      [
        "两个人在一起，还是觉得孤单，这种话不好跟别人讲。以前你们最爱聊什么？",
        "Being lonely next to somebody is hard to tell anyone. What did you two use to talk about?",
      ],
      ["还是那么静啊。", "Still that quiet, huh?"],
    ],
    after: [
      [
        "多半没有谁做错，日子过着过着就这样了。",
        "Often nobody did anything wrong. It just happens over the years.",
      ],
      ["上一次一起笑，是为了什么？", "What was the last thing you laughed about together?"],
      [
        "你会觉得少了点什么，说明心里还想要。",
        "You notice that something's missing. That means you still want it.",
      ],
    ],
    advice: [
      [
        "今晚问一件新的，别问吃什么：“你最近有没有什么事，一直没跟我说？”再约个每周固定的半小时，一起走路，不带手机。",
        "Ask something new tonight, and not what's for dinner: “Is there anything you've been wanting to tell me?” Then take a half-hour walk together once a week, without phones.",
      ],
      [
        "直接说你想念什么：“我想你以前一回家就抱我。”说了几回还是不动，可以一起去见见婚姻咨询师。",
        "Tell them what you miss: “You used to hug me when you came home. I miss that.” If nothing moves after a few tries, see a couples counselor together.",
      ],
    ],
  },
  {
    name: "divorce",
    sound: "hard",
    noun: ["离婚的事", "the divorce"],
    says: [
      [
        "这一步走到现在，一定很累。眼下最难的是哪一样？",
        "That's a lot to go through. What's the hardest part right now?",
      ],
      ["这件事，一天两天过不去。", "It isn't something you get through in a week."],
    ],
    after: [
      ["就算该离，也会难过。", "It can be the right thing and still make you sad."],
      ["这阵子谁在帮你？", "Who's helping you through this?"],
      ["生活要重新摆一遍，慢慢摆。", "You're putting a whole life back together. It takes a while."],
      ["今天这一天，你是怎么过的？", "How did you get through today?"],
      ["有些日子往前，有些日子往后，都算在走。", "Some days go forward and some go back. It still moves."],
    ],
    advice: [
      [
        "先别签字，问一次律师，或者免费的法律援助，带三样去：结婚证、家里的账、你最想留住的。最先问：最晚哪天要办什么？",
        "Before you sign anything, see a lawyer or free legal aid. Bring your papers, a list of what you own and owe, and what matters most to you. Ask first which deadlines there are.",
      ],
      [
        "这个月先顾好三样：睡觉、吃饭、一个能打电话的人。别的事列一张单子，一天办一件。",
        "This month, look after three things: sleep, food, and one person you can call. Put the rest on a list, and do one a day.",
      ],
    ],
  },
  {
    name: "kids-and-divorce",
    sound: "hard",
    noun: ["孩子和离婚的事", "your children and the divorce"],
    says: [
      [
        "自己还没缓过来，还要顾着孩子，真不容易。",
        "You're hardly over it yourself, and you have the kids to think of, too. That's hard.",
      ],
      ["你时时都在替孩子想。", "You never stop thinking of them, do you?"],
    ],
    after: [
      ["孩子多大了？", "How old are they?"],
      ["孩子多半比我们以为的知道得多。", "Children mostly know more than we think."],
      [
        "不用一次说完，孩子会一点一点来问。",
        "You don't have to explain it all at once. They'll come back with questions.",
      ],
    ],
    advice: [
      [
        "两个人一起说，用孩子听得懂的话：“我们不住一起了，这不怪你，我们都还是你的爸爸妈妈。”",
        "Tell them together, in plain words: “We won't be living together anymore. It isn't your fault, and we're both still your parents.”",
      ],
      [
        "再说哪些不变：学校、房间、周末跟谁过。跟老师也打个招呼，这几天多看着点。",
        "Then say what stays the same: school, their room, who they're with on weekends. And let their teacher know, so that somebody keeps an eye on them.",
      ],
    ],
  },
  {
    name: "single",
    sound: "even",
    noun: ["一个人的日子", "being single"],
    says: [
      [
        "一个人的日子，有自在的时候，也有想找人说话的时候。这阵子哪种多一点？",
        "Being on your own has its free days and its quiet ones. Which are there more of lately?",
      ],
      ["一个人过，也有一个人的过法。", "There's more than one good way to live."],
    ],
    after: [
      ["单身说明不了你这个人好不好。", "Being single says nothing about what you're worth."],
      ["要是有个人在，你最想一起做什么？", "If there were somebody, what would you like to do together?"],
      ["没有哪个年纪是“最晚”的。", "There's no age by which it has to have happened."],
    ],
    advice: [
      [
        "每星期同一个钟点，去同一个地方：球场、读书会、菜市场都行。见到第五面，话就自然有了。",
        "Go to the same place at the same hour every week: a class, a court, a market. By the fifth time you meet, talking comes easily.",
      ],
      [
        "跟两个朋友直说：“有合适的人，介绍给我。”他们多半以为你不想被打扰。",
        "Tell two friends in so many words: “If you know somebody nice, introduce us.” They probably think you'd rather be left alone.",
      ],
    ],
  },
  {
    name: "pressure-to-marry",
    sound: "hard",
    noun: ["被催婚的事", "the pressure to get married"],
    says: [
      [
        "回回都问这个，谁都烦。你一般怎么回？",
        "The same question every time. Anybody would get tired of it. What do you usually say?",
      ],
      ["又来了，他们是真不嫌累。", "Again! They really don't get tired of it."],
    ],
    after: [
      ["这是你的日子，不是他们的作业。", "It's your life. It isn't an item on somebody's list."],
      ["他们最怕的是什么，你问过吗？", "Have you ever asked what they're so afraid of?"],
      ["你不用为了让谁安心，就随便找个人。", "You don't have to marry somebody to calm somebody else down."],
    ],
    advice: [
      [
        "准备一句，每次都说同一句：“有消息我第一个告诉你。”然后马上问对方一件事：“你的腰好点没？”",
        "Have one sentence ready and use it every time: “You'll be the first to know.” Then ask them something right away: “How's your back?”",
      ],
      [
        "跟最急的那个单独散个步，说：“你是怕我以后没人照应吧？”再说说你现在过得怎么样，有哪些朋友。",
        "Take a walk with the one who worries most and say, “You're afraid I'll end up alone, aren't you?” Then tell them how you live, and who's there for you.",
      ],
    ],
  },
  {
    name: "coming-out",
    sound: "even",
    noun: ["出柜的事", "coming out"],
    says: [
      [
        "谢谢你告诉我。喜欢谁，都没有错。身边有谁站在你这边？",
        "Thank you for telling me. There's nothing wrong with who you love. Who's on your side?",
      ],
      ["这件事，你按自己的步子来。", "You get to do this at your own pace."],
    ],
    after: [
      ["不用今天就给自己贴个名字。", "You don't need a word for it today."],
      ["跟谁在一起的时候，你不用藏？", "Who are you with when you don't have to hide anything?"],
      ["什么时候说、跟谁说，都由你。", "Who gets to know, and when, is up to you."],
    ],
    advice: [
      [
        "先告诉一个多半会站在你这边的人，让那个人陪着你。还靠家里吃住的话，先想好万一闹僵了去哪儿，再开口。不急，晚几年说也行。",
        "Begin with somebody who'll probably be on your side. If you still depend on your family, know where you could stay if it went badly, and tell them after that. It can wait for years if need be.",
      ],
      [
        "说的时候短一点：“我喜欢同性。我还是我，想让你知道。”他们要时间，就给他们时间。你年纪还小的话，先找一个信得过的大人商量。",
        "Keep it short: “I'm gay. I'm still me, and I wanted you to know.” They may need time. If you're still in school, talk to a grown-up you trust first.",
      ],
    ],
  },
  {
    name: "someone-low",
    sound: "hard",
    noun: ["你在担心的那个人", "the one you're worried about"],
    says: [
      [
        "看着在乎的人难受，自己也不好过。你们现在在一块儿吗？",
        "It's hard to watch somebody you love have a bad time. Are you together right now?",
      ],
      ["你一直惦记着，这份心很难得。", "You keep thinking of them. They're lucky to have you."],
    ],
    onYes: ["那就在旁边待着，不说话也算陪。", "Then just stay close. You don't have to say much."],
    onNo: [
      "那发一句“我惦记着你呢”就行，不用对方回。",
      "Then send them a “thinking of you.” They don't even have to answer.",
    ],
    after: [
      ["你不用替谁把事情解决掉。", "You don't have to fix it for them."],
      [
        "那你自己呢，这几天吃得好、睡得着吗？",
        "And how are you doing yourself? Are you eating and sleeping?",
      ],
      ["有人陪着，本身就管用。", "Having somebody there helps all by itself."],
    ],
    advice: [
      [
        "说一句“我听说了，很心疼你”，别劝“想开点”。再主动做一件小事：“我晚上带饭过去，你不用招呼我。”",
        "Say, “I heard, and I'm so sorry.” Leave out “at least.” Then offer one small thing: “I'm bringing dinner tonight. You don't have to entertain me.”",
      ],
      [
        "一连两个星期都打不起精神、不吃不睡，就陪着去看医生。对方要是说起不想活，别一个人扛，直接问清楚，马上叫人帮忙。",
        "If it goes on for two weeks, with no sleep or appetite, offer to go along to a doctor. If they ever speak of not wanting to live, ask straight out, stay with them, and get help at once.",
      ],
    ],
  },
  {
    name: "kept-company",
    sound: "bright",
    noun: ["有人陪你的事", "having somebody there"],
    says: [
      ["有人这样陪一陪，真好。", "I'm so glad somebody's there for you."],
      ["你身边有真心对你的人。", "There are people who care about you. It shows."],
    ],
    after: [
      ["这种时候，人在就够了。", "Sometimes that's all it takes."],
      ["现在好一点了吗？", "Are you feeling a little better?"],
      ["不用急着还这份情，先收着。", "You don't have to pay it back. Just let them."],
    ],
  },
  {
    name: "friend-quarrel",
    sound: "hard",
    noun: ["跟朋友闹翻的事", "the falling-out with your friend"],
    says: [
      [
        "跟朋友闹成这样，有时候比失恋还难受。你们多久没说话了？",
        "Falling out with a friend can hurt as much as any breakup. How long has it been since you talked?",
      ],
      ["这个疙瘩还在呢。", "So it still isn't settled."],
    ],
    after: [
      ["会这么难受，是因为这个朋友要紧。", "It hurts because this friendship matters."],
      ["要是明天就和好了，你们会先去干什么？", "If you made up tomorrow, what would you two do first?"],
      ["过几天再说，也不算晚。", "It can wait a few days. That won't make it too late."],
      ["你们之间，通常谁先开口？", "Which of you usually speaks up first?"],
      ["好朋友吵得起，也和得来。", "Good friendships can take a fight."],
    ],
    advice: [
      [
        "单独发一条，别在群里说：“那天的事我有不对的地方。我挺想你的，这周一起吃个饭？”",
        "Write to them alone and not in the group chat: “I got some of that wrong. I miss you. Dinner this week?”",
      ],
      [
        "对方还在气头上，就等几天。这几天别找共同的朋友评理，话传过去就变味了。",
        "If they're still angry, give it a few days. Until then, don't ask your mutual friends who was right. It always gets back, and never in your words.",
      ],
    ],
  },
  {
    name: "not-invited",
    sound: "hard",
    noun: ["没叫上你的事", "being left out"],
    says: [
      ["被晾在一边，心里真不是滋味。", "Ouch. Being the one who's left out hurts at any age."],
      ["又没有你的份，换谁都难受。", "Again without you. I'm sorry."],
    ],
    after: [
      ["这些人里面，谁跟你最说得来？", "Which of them do you get along with best?"],
      ["在意这个，不算小心眼。", "Of course you mind. Anybody would."],
      ["想跟大家在一起，谁都一样。", "Everybody wants to belong somewhere."],
    ],
    advice: [
      [
        "挑里面跟你最熟的那个，单独说：“看你们玩得挺开心，下次叫上我呀。”有时候真是没想到。",
        "Pick the one you know best, and tell them alone: “That looked fun. Ask me next time?” Sometimes it truly didn't cross their mind.",
      ],
      [
        "你也起个头，约一个人就行：“星期六去吃那家面，来吗？”要是他们是故意的，就去找别的圈子；在学校，告诉爸妈或者老师。",
        "Invite somebody yourself, and just one: “Lunch on Saturday?” If they're doing it on purpose, look for other company. If it's at school, tell a parent or a teacher.",
      ],
    ],
  },
  {
    name: "drifting-apart",
    sound: "hard",
    noun: ["朋友疏远的事", "a friendship fading"],
    says: [
      [
        "没吵没闹，就这么远了，反倒更说不出口。最近一次好好聊天是什么时候？",
        "No fight, no goodbye, it just gets quieter. That's a sad one. When did you last have a real talk?",
      ],
      ["这份情你还惦着。", "You still miss how it was."],
    ],
    after: [
      ["多半没有谁不对，是日子把人分开了。", "It's mostly nobody's fault. Life gets in between."],
      ["你们以前在一起，最爱干什么？", "What did you use to do together?"],
      ["好过的那几年，不会因为这个变假。", "The good years don't become any less real."],
    ],
    advice: [
      [
        "别等想好说什么，翻张老照片发过去：“看到这个就想起你，最近怎么样？”再给个日子：“下周六有空吗？”",
        "Don't wait for the right words. Send an old picture: “This made me think of you. How are you?” And name a day: “Free next Saturday?”",
      ],
      [
        "改成小的约：一起走二十分钟，或者做饭的时候打个电话。忙的人挤不出一个晚上，挤得出二十分钟。",
        "Make it small: a twenty-minute walk, or a call while you both cook. Busy people can't spare an evening, but they can spare that.",
      ],
    ],
  },
  {
    name: "one-sided-friend",
    sound: "hard",
    noun: ["总是你在付出的事", "always being the one who gives"],
    says: [
      [
        "总是你在给，是会累的。你需要人的时候，谁会来？",
        "It's tiring when it only goes one way. Who's there when you need somebody?",
      ],
      ["又是你，你也真是好脾气。", "And once again it was you. You've been very patient."],
    ],
    after: [
      ["帮人是你愿意，不是你欠谁的。", "You help because you're kind. You don't owe it to anybody."],
      ["你跟对方提过吗？", "Have you ever told them?"],
      ["想要有来有往，不算计较。", "Wanting something back now and then isn't keeping score."],
    ],
    advice: [
      [
        "下次先说一句：“这次不行。”不用给理由。看看对方是照样跟你聊，还是就没声了。",
        "The next time, say, “I can't this time,” and give no reason. Then see whether they still want to talk to you.",
      ],
      [
        "也开一次口，请对方帮你一件小事：“周六能陪我去趟医院吗？”肯来的，值得留；次次没空的，你就少给一点。",
        "Ask for something yourself: “Could you come along on Saturday? I'd like some company.” If they come, good. If they never can, give a little less.",
      ],
    ],
  },
  {
    name: "secret-told",
    sound: "hard",
    noun: ["被人在背后说的事", "what was said behind your back"],
    says: [
      [
        "信过的人这样，特别伤。是谁告诉你的？",
        "From somebody you trusted, that really hurts. How did you hear about it?",
      ],
      ["想起来还是堵得慌吧。", "It still gets to you, doesn't it?"],
    ],
    after: [
      ["你当初信人，没有错。", "You weren't wrong to trust somebody."],
      [
        "你最在意的，是这件事传开了，还是说的人是谁？",
        "What bothers you more, that it's out, or who it came from?",
      ],
      ["别人嘴里的你，不是全部的你。", "What people say about you isn't who you are."],
    ],
    advice: [
      [
        "单独问一句，别在群里：“我听说你跟别人讲了我的事。是真的吗？我很难过。”然后听对方怎么说。",
        "Ask them alone and not in the group: “I heard you told people about me. Is that true? It hurt.” Then hear what they say.",
      ],
      [
        "往后只告诉那个守得住话的人。有人来问你，就回一句：“这是我自己的事，不聊了。”",
        "From now on, tell only those who can keep things to themselves. If anybody asks, say, “That's personal,” and change the subject.",
      ],
    ],
  },
  {
    name: "new-in-town",
    sound: "hard",
    noun: ["在新地方的日子", "starting over in a new place"],
    says: [
      [
        "到了新地方，什么都要重来，朋友也是。你最想念的是什么？",
        "In a new place you start from scratch with everything, and with people, too. What do you miss the most?",
      ],
      ["人生地不熟的，是不容易。", "It's a lot to be new everywhere at once."],
    ],
    after: [
      [
        "头几个月都这样，慢慢会有脸熟的人。",
        "The first months are like that. Then faces start to look familiar.",
      ],
      ["到现在，有没有哪个地方是你喜欢去的？", "Is there a place there that you already like?"],
      ["你敢过去，这就不简单。", "It took some courage to go there at all."],
      ["到现在，跟你说话最多的是谁？", "Who have you talked to most so far?"],
      [
        "哪天有人跟你打招呼，那儿就有点像家了。",
        "One day somebody says hi to you by name, and it feels like home.",
      ],
    ],
    advice: [
      [
        "挑一件每周固定的事，同一个钟点去：打球、合唱、学做菜都行。去满五次再说喜不喜欢。",
        "Pick something that happens every week at the same hour: a class, a choir, a pickup game. Go five times before you decide whether you like it.",
      ],
      [
        "先跟脸熟的人多说一句：邻居、同事、隔壁桌。“我刚搬来，附近哪家好吃？”这句话谁都爱答。",
        "Say one sentence more to whoever you see anyway, a neighbor, a coworker: “I'm new here. Where's good to eat?” People love that question.",
      ],
    ],
  },
  {
    name: "lonely",
    sound: "hard",
    noun: ["孤单的事", "feeling lonely"],
    says: [
      [
        "身边没个说话的人，时间就特别长。今天过得怎么样？",
        "The hours get long when there's nobody to talk to. How was your day?",
      ],
      ["还是静得慌吧。我在，想说什么都行。", "Still too quiet? I'm here, and you can tell me anything."],
    ],
    after: [
      ["会觉得孤单，不是你哪里不好。", "Being lonely doesn't mean there's something wrong with you."],
      ["以前跟谁在一起，最不用费劲？", "Who used to be easy to be around?"],
      ["好多人也在等别人先开口。", "A lot of people are waiting for somebody else to make the first move."],
      ["今天跟谁说过话吗？", "Did you talk to anybody today?"],
      ["你来找我说，挺好的。", "I'm glad you came to talk."],
    ],
    advice: [
      [
        "现在就给一个处得来、好久没联系的人发一句：“刚想起你，最近还好吗？”没有人会嫌隔得太久。",
        "Right now, write to somebody you liked and lost track of: “You just crossed my mind. How are you?” Nobody minds how long it's been.",
      ],
      [
        "每星期去一个有固定人的地方，同一个钟点：跳操、下棋、做义工。不用会聊天，去了就算，见多了自然会打招呼。",
        "Once a week, go where the same people meet at the same hour: a class, a chess table, a place that needs volunteers. You don't have to be good at talking. Being there is enough, and hellos come by themselves.",
      ],
    ],
  },
  {
    name: "good-company",
    sound: "bright",
    noun: ["你和朋友", "you and your friends"],
    says: [
      ["太好了，跟投缘的人在一起，什么都好玩！", "How nice! Everything's more fun with the right people."],
      ["又聚上了，真好。你们在一起最爱干什么？", "Together again! What do you all like doing most?"],
    ],
    after: [
      ["你们是怎么认识的？", "How did you meet?"],
      ["这样的朋友，难得。", "It's good to have people like that."],
      ["下次打算一起做什么？", "What are you going to do next time?"],
    ],
    advice: [
      [
        "趁着高兴，现在就约下一次，说个日子：“下周六再来？”",
        "While you're still smiling, set the next date: “Same again next Saturday?”",
      ],
    ],
  },
  {
    name: "class-reunion",
    sound: "even",
    noun: ["同学聚会", "the reunion"],
    says: [
      [
        "老同学碰到一起，谁心里都会比一比。里头有你真想见的人吗？",
        "With old classmates, everybody compares a little. Is there somebody you'd really like to see?",
      ],
      ["又是那帮老同学。", "That old class of yours again."],
    ],
    after: [
      ["那时候坐你旁边的是谁？", "Who sat next to you back then?"],
      ["隔了这么多年，大家都在装镇定。", "After all those years, everybody's pretending to be calm."],
    ],
    advice: [
      [
        "先问你最想见的那个人去不去。去，就一起去，说好九点走；不去，就单独约出来吃顿饭。",
        "Ask the one person you'd like to see. If they're going, go together, and leave at nine. If not, have dinner, just the two of you.",
      ],
      [
        "有人问你混得怎么样，就答：“还行，你呢？还打球吗？”多数人更爱讲自己。",
        "If they ask how you're doing, say, “Fine. And you? Still playing ball?” Most people would rather talk about themselves.",
      ],
    ],
  },
  {
    name: "friends-wedding",
    sound: "even",
    noun: ["朋友的婚礼", "your friend's wedding"],
    says: [
      {
        zen: [
          "朋友成家，是件喜事。你是盼着去，还是有点发愁？",
          "A friend's wedding is a happy thing. Are you looking forward to it, or dreading it a little?",
        ],
        warm: [
          "别人的婚礼，自己也跟着激动一场。你是盼着去，还是有点发愁？",
          "You can't go to a wedding without feeling something. Are you looking forward to it, or dreading it a little?",
        ],
        savage: [
          "喜糖是免费的，别的都不是。你是盼着去，还是有点发愁？",
          "The cake is free. Nothing else is. Are you looking forward to it, or dreading it a little?",
        ],
      },
      ["又是喜酒，你今年胃口得好。", "More wedding cake. It's that kind of year."],
    ],
    after: [
      [
        "过两年，没人记得谁给了多少，只记得谁来了。",
        "In two years nobody will know what you gave. They'll know whether you were there.",
      ],
      ["你看着别人结婚，心里是什么感觉？", "What's it like for you to see people get married?"],
      ["那天鞋子穿舒服点。", "Wear comfortable shoes."],
    ],
    advice: [
      [
        "份子钱照人家给过你的数；没来往过，就问两个跟你差不多熟的朋友，取中间。不熟不想去，一句祝福也够。",
        "Ask two friends who know them about as well as you do, and give something in between. If you hardly know them, a card with good wishes is enough.",
      ],
      [
        "致辞两分钟就够：你们怎么认识的，一件只有你知道的好事，一句祝福。前任和糗事别提。",
        "Two minutes are enough for a speech: how you met, one good thing only you know, and a toast. Leave out exes and embarrassing nights.",
      ],
    ],
  },
  {
    name: "friend-leaving",
    sound: "hard",
    noun: ["朋友要走的事", "your friend leaving"],
    says: [
      [
        "少了一个随时叫得出来的人，心里会空一块。你们认识多久了？",
        "That leaves a gap, even if you stay friends. How long have you known each other?",
      ],
      ["还是舍不得吧。", "It's still hard to let them go."],
    ],
    after: [
      ["舍不得，是因为处得好。", "It's hard because it was good."],
      ["你们在一起，最常干的是什么？", "What did you two do together most?"],
      ["隔得远，也能接着好下去。", "Friends can be far away and stay friends."],
    ],
    advice: [
      [
        "送一样小的、用得上的，里面夹一张你们的合照，背面写三行字。再约好一个固定的钟点打电话，比如星期天晚上。",
        "Give something small and useful, with a picture of the two of you and three lines on the back. And agree on a fixed hour for a call, such as Sunday evening.",
      ],
    ],
  },
  {
    name: "friends-partner",
    sound: "hard",
    noun: ["朋友和那个人的事", "your friend's relationship"],
    says: [
      [
        "替朋友看着急，话又不好说，真难办。你朋友知道你怎么想吗？",
        "It's hard to watch, and hard to bring up. Does your friend know what you think?",
      ],
      ["还在替人操心，你是真朋友。", "You're still worried about your friend. That's a good friend to have."],
    ],
    after: [
      ["你着急，朋友自己要慢慢看清。", "You see it already. Your friend may need more time."],
      ["朋友有没有跟你抱怨过？", "Has your friend ever complained to you about it?"],
      ["不管怎样，有你在就好。", "Whatever happens, it's good that you're there."],
    ],
    advice: [
      [
        "单独见面，先问：“跟这个人在一起，你开心吗？”看见过什么，就只说你亲眼看见的，不骂人。最后说：“你怎么决定，我都在。”",
        "Meet in person, and begin with, “Are you happy with them?” If there's something you saw yourself, tell only that, and call nobody names. End with, “Whatever you decide, I'm here.”",
      ],
      [
        "不劝分，常约出来吃饭，让朋友知道有地方可去。要是朋友挨打、被吓，就一起去找能保护人的地方。",
        "Don't argue for a breakup. Keep inviting your friend out, so that there's always somewhere to go. If your friend is being hurt or threatened, get help together.",
      ],
    ],
  },
  {
    name: "proposal-expected",
    sound: "bright",
    noun: ["求婚的事", "the proposal"],
    says: [
      ["天哪！你打算装不知道吗？", "Oh my! Are you going to act surprised?"],
      ["越来越像了！心跳快不快？", "It sounds more and more like it! Is your heart racing?"],
    ],
    after: [
      ["我谁也不说。", "I won't breathe a word."],
      ["你要说的那句话，想好了没有？", "Do you know what you'll say?"],
      ["这几天，指甲先留着。", "You might want to do your nails, just in case."],
    ],
    advice: [
      [
        "什么都别问，照常过。心里先跟自己说一遍答案，到时候就不慌。",
        "Don't ask, and carry on as usual. Say your answer to yourself once, and you'll be calm when it comes.",
      ],
    ],
  },
  {
    name: "flirting",
    sound: "even",
    noun: ["搭话的事", "how to start talking"],
    says: [
      {
        zen: [
          "一句平常话就够了。对方喜欢什么，你知道吗？",
          "Something ordinary is enough. Do you know what they like?",
        ],
        warm: [
          "哈哈，笨一点反而可爱。对方喜欢什么，你知道吗？",
          "Ha, a bit clumsy is charming. Do you know what they like?",
        ],
        savage: [
          "土味情话，十句九句挨白眼。对方喜欢什么，你知道吗？",
          "Nine out of ten lines end in an eye roll. Do you know what they like?",
        ],
      },
      ["敢开口的，就赢了一半。", "Saying anything at all is half of it."],
    ],
    after: [
      ["从那个聊起，比什么漂亮话都管用。", "Start there. It beats any line."],
      ["要是没回，也不是你的错。", "If nothing comes back, it's no verdict on you."],
    ],
    advice: [
      [
        "别用台词，问一件眼前的事：“你手上那本好看吗？”或者：“你照片里那只狗叫什么？”能接着往下聊的，就是好开头。",
        "Skip the line and ask about something real: “Is that book any good?” or “What's the dog in your picture called?” A good opener is one that's easy to answer.",
      ],
      [
        "夸一样对方自己选的，衣服、歌、口味都行，别夸长相。说完就停，等回话。",
        "Compliment something they chose, like a song or a jacket, and not how they look. Then stop and let them answer.",
      ],
    ],
  },
  {
    name: "portrait",
    sound: "bright",
    noun: ["那个人", "that person"],
    says: [
      ["光听这一件，就觉得认识了。", "I feel as if I'd met them."],
      ["这种小事，只有在意的人才看得见。", "You only notice that about people you care for."],
    ],
    after: [
      ["一直都是这样的吗？", "Have they always been like that?"],
      ["你讲得我都看见了。", "I can see it right in front of me."],
      ["这些话，你当面说过没有？", "Did you ever tell them that?"],
    ],
  },
  {
    name: "knows-nobody-there",
    sound: "even",
    noun: ["一个人都不认识的那个场合", "the party full of strangers"],
    says: [
      [
        "一屋子生面孔，谁进去都要先吸口气。",
        "A room full of strangers makes anybody take a deep breath first.",
      ],
      [
        "站在吃的旁边，不丢人，好多人都在那儿。",
        "Standing by the food is fine. That's where everybody else is hiding, too.",
      ],
    ],
    after: [
      ["待多久，你说了算。", "You get to decide how long you stay."],
      ["里头有没有一个看着好说话的？", "Is there anybody who looks easy to talk to?"],
    ],
    advice: [
      [
        "找另一个落单的，问一句：“你是怎么认识主人的？”",
        "Find somebody else who's on their own and ask, “So how do you know the host?”",
      ],
      ["给自己定一个小时，到点想走就走。", "Give it one hour. After that you can go, and nobody will mind."],
      [
        "去问主人要不要帮忙，手里有事就不尴尬了。",
        "Ask the host if you can help. It's easier with something in your hands.",
      ],
    ],
  },
];
