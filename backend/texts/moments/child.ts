import type { Moment } from "./moment";

/** What children from seven to fourteen write, and how one talks with them. A worry leads to a grown-up. */
export const child: readonly Moment[] = [
  {
    name: "school-test",
    sound: "hard",
    noun: ["考试的事", "your test"],
    says: [
      [
        "考试前心里会咚咚跳，班里好多人都这样。家里有人能陪你练一练吗？",
        "Lots of kids get butterflies before a test. Is there somebody at home who can practice with you?",
      ],
      [
        "还在想考试呀。考完那天，你最想干什么？",
        "Still thinking about that test? What's the first thing you'll do when it's over?",
      ],
    ],
    onYes: ["那今晚就叫上。练十分钟，歇一会儿。", "Then grab them tonight. Ten minutes, then a break."],
    onNo: [
      "那你当老师，把会的讲给枕头听。讲得出来，就是真会了。",
      "Then you be the teacher and explain it to your pillow. If you can explain it, you know it.",
    ],
    after: [
      ["嗯，难怪你有点慌。", "Okay. No wonder you're a little nervous."],
      ["班里还有谁也在怕？", "Who else in your class is nervous?"],
      ["考完来告诉我一声，难不难。", "Come and tell me how it went, okay?"],
      ["考完就把它忘了，去玩。", "When it's over, forget it and go play."],
      ["你最会的是哪一课？", "What are you best at?"],
    ],
    advice: [
      [
        "今晚练十分钟最不会的，就收书包睡觉。考的时候先做会的，卡住了就跳过去。",
        "Practice the part you know least for ten minutes, then pack your bag and sleep. In the test, do the easy ones first.",
      ],
      [
        "发卷子的时候，慢慢吐气，数到五，再看第一题。",
        "When the papers come around, breathe out slowly and count to five. Then read the first question.",
      ],
      [
        "上课前跟老师说一句：“有个地方我没懂，能再讲一遍吗？”",
        "Before class, tell your teacher, “There's one thing I don't get. Can you show me again?”",
      ],
    ],
  },
  {
    name: "bad-mark",
    sound: "hard",
    noun: ["没考好的事", "that grade"],
    says: [
      ["哎，看到分数那一下，真泄气。家里知道了吗？", "Aw, that's no fun to see. Do they know at home yet?"],
      ["一次没考好，就只是一次没考好。", "One bad grade is just one bad grade."],
    ],
    onYes: ["那就不用藏着了，轻松一点。", "Then at least you don't have to hide it."],
    onNo: ["那今晚先告诉好说话的那一个。", "Then start with whoever's easier to talk to."],
    after: [
      ["嗯，是挺让人泄气的。", "Yeah, that's a bummer."],
      ["粗心的多，还是没学会的多？", "Was it mostly silly mistakes, or stuff you hadn't learned yet?"],
      ["弄懂一道，下次就多一道。", "Every one you figure out is one more for next time."],
    ],
    advice: [
      [
        "把错题分成两堆：粗心的，不会的。不会的先挑一道，明天去问老师。",
        "Sort your mistakes into two piles: oops, and didn't know. Take one from the second pile to your teacher tomorrow.",
      ],
      [
        "跟爸妈说：“这次没考好，你们陪我看看错在哪儿，行吗？”",
        "Tell your mom or dad, “I didn't do well. Can you look at my mistakes with me?”",
      ],
    ],
  },
  {
    name: "mark-at-home",
    sound: "hard",
    noun: ["给爸妈看分数的事", "showing them the grade"],
    says: [
      [
        "分数还要过爸妈那一关，是挺怕人的。家里谁好说话一点？",
        "It's scary when a grade has to get past your parents. Who's easier to talk to at home?",
      ],
      ["你怕的是这个呀，真不轻松。", "That's a lot to worry about."],
    ],
    after: [
      ["嗯。你最怕他们说的，是哪一句？", "Okay. What are you most afraid they'll say?"],
      ["难怪你这么担心。", "No wonder you're worried."],
    ],
    advice: [
      [
        "别藏，也别自己签字。先告诉好说话的那一个，请他陪着你，再告诉另一个。",
        "Don't hide it, and don't sign it yourself. Tell whoever's easier to talk to first, and have them with you when you tell the other one.",
      ],
      [
        "要是在家里不敢说，先找老师：“我怕给爸妈看分数，您能帮我说说吗？”",
        "If you're scared to say it at home, go to your teacher first: “I'm afraid to show them my grade. Can you help me?”",
      ],
    ],
  },
  {
    name: "good-mark",
    sound: "bright",
    noun: ["那个好成绩", "how well you did"],
    says: [
      ["哇，太棒了！你最想告诉谁？", "Wow, well done! Who do you want to tell most?"],
      ["今天，你可以得意一整天！", "You get to be proud all day!"],
    ],
    after: [
      ["听着就让人高兴。", "That's so nice to hear."],
      ["你是怎么做到的？", "So how did you do it?"],
    ],
  },
  {
    name: "too-much-homework",
    sound: "hard",
    noun: ["写作业的事", "your homework"],
    says: [
      {
        zen: [
          "作业是一行一行少下去的。写完想玩什么？",
          "Homework gets smaller line by line. What do you want to play when you're done?",
        ],
        warm: [
          "一想到作业，就不想动笔。写完想玩什么？",
          "Nobody feels like doing homework. What do you want to play when you're done?",
        ],
        savage: [
          "作业可真黏人，甩都甩不掉。写完想玩什么？",
          "Homework really likes you. It just won't leave. What do you want to play when you're done?",
        ],
      },
      ["还在跟作业打架呀，我给你加油。", "Still fighting your homework? I'm rooting for you."],
    ],
    after: [
      ["先写一行试试，开了头就好办。", "Try just one line. It's easier once you've started."],
      ["哪一科最讨厌？", "Which subject do you like least?"],
    ],
    advice: [
      [
        "先写最快的那一样，写完划掉。二十分钟起来喝口水，再写下一样。",
        "Do the quickest one first and cross it off. After twenty minutes, get some water, then do the next.",
      ],
      [
        "实在写不完就去睡，请爸妈给老师写一句：写到了几点，还剩哪些。",
        "If there's really too much, go to bed, and ask your mom or dad to write your teacher a note: how late it got, and what's left.",
      ],
    ],
  },
  {
    name: "homework-stuck",
    sound: "even",
    noun: ["不会的那道题", "the thing you're stuck on"],
    says: [
      ["卡住了呀。旁边有人能问吗？", "Stuck, huh? Is there somebody you can ask?"],
      [
        "这一题真不好惹。先圈起来，往下做。",
        "That's a tough one. Put a circle around it and go on to the next.",
      ],
    ],
    onYes: ["那就去，指着看不懂的那一步问。", "Then go, and point at the exact step you don't get."],
    onNo: ["那先圈起来，明天一早问老师。", "Then circle it, and ask your teacher first thing tomorrow."],
    after: [
      ["有的题就是要多看几眼。", "Some of them need a second look."],
      ["前面那些，你都会吗？", "Do you get the ones before it?"],
    ],
    advice: [
      [
        "题我不会解，不过有个办法：大声念一遍，再指着看不懂的地方去问大人。",
        "I can't solve it for you, but try this: read it out loud, then show a grown-up the exact part you don't get.",
      ],
      [
        "翻到书上的例题，盖住答案，照着做一遍。",
        "Find the example in your book, cover the answer, and do it the same way.",
      ],
    ],
  },
  {
    name: "homework-done",
    sound: "bright",
    noun: ["写完的作业", "getting your homework done"],
    says: [
      {
        zen: ["写完了，一身轻。接下来玩什么？", "All done. What are you going to play now?"],
        warm: ["写完啦，真利索！接下来玩什么？", "You're done! Nice work. What are you going to play now?"],
        savage: [
          "一比零，作业输了。接下来玩什么？",
          "You one, homework zero. What are you going to play now?",
        ],
      },
      ["今天的作业拿你没办法了。", "Homework can't touch you today."],
    ],
    after: [
      ["好，剩下的时间都是你的。", "Okay! The rest of the time is all yours."],
      ["今天哪一样最容易？", "Which one was the easiest today?"],
    ],
  },
  {
    name: "forgot-for-school",
    sound: "hard",
    noun: ["忘带东西的事", "what you forgot"],
    says: [
      [
        "哎呀，忘了！谁都有过这么一天。马上就要用吗？",
        "Oh no! That happens to everybody. Do you need it right away?",
      ],
      ["东西可真会溜。", "Things really like to hide from you."],
    ],
    onYes: [
      "那现在就跟老师或者爸妈说一声，早说好办。",
      "Then tell your teacher or your mom or dad now. Sooner is better.",
    ],
    onNo: ["那就好，今晚先放进书包。", "Good. Put it in your bag tonight."],
    after: [
      ["想起来的那一下，吓一跳吧。", "That moment when you remember is awful."],
      ["后来想出办法了吗？", "Did you find a way?"],
    ],
    advice: [
      [
        "上课前先跟老师说：“我忘带了，明天带来。”自己先说，比被问到好。",
        "Tell your teacher before class: “I forgot it. I'll bring it tomorrow.” It's better than being asked.",
      ],
      [
        "要是忘在学校了，请爸妈问问同学的家长，把那一页拍过来。",
        "If it's still at school, ask your mom or dad to text a classmate's parents for a picture of the page.",
      ],
      ["今晚就把书包收好，放在门口。", "Pack your bag tonight, and put it by the door."],
    ],
  },
  {
    name: "mean-teacher",
    sound: "hard",
    noun: ["老师那件事", "your teacher"],
    says: [
      [
        "天天要坐在下面，真不好受。家里人知道吗？",
        "That's hard when you have to sit there every day. Do they know at home?",
      ],
      ["难怪你不开心。", "No wonder you're upset."],
    ],
    onYes: ["那就好。他们怎么说？", "Good. What did they say?"],
    onNo: [
      "那今晚就讲给他们听，老师怎么说的，你就怎么讲。",
      "Then tell them tonight, just the way your teacher said it.",
    ],
    after: [
      ["嗯，换谁心里都会堵。", "Yeah, that would bother anybody."],
      ["有没有一个老师，你是喜欢的？", "Is there a teacher you do like?"],
    ],
    advice: [
      [
        "把老师的原话讲给爸妈听，一个字都别加，请他们去跟老师谈一次。",
        "Tell your mom or dad what was said, word for word, and ask them to talk to the teacher.",
      ],
      [
        "下课以后一个人去问：“老师，我哪里没做好？”不敢去，就先找你喜欢的那个老师。",
        "Go up after class and ask, “What did I do wrong?” If that's too scary, start with a teacher you like.",
      ],
    ],
  },
  {
    name: "hate-school",
    sound: "hard",
    noun: ["上学的事", "school"],
    says: [
      [
        "上学有时候真难熬。一天里最讨厌的是哪一会儿？",
        "Some school days just won't end. What's the worst part of the day?",
      ],
      ["那放学以后，有什么好玩的等着你？", "So what's the fun thing after school?"],
    ],
    after: [
      ["嗯，天天都要碰上，是挺烦的。", "Yeah, and it comes around every day."],
      ["那一天里，有没有一会儿是还行的？", "Is there any part of the day that's okay?"],
    ],
    advice: [
      [
        "今晚跟爸妈说，一天里最讨厌哪一会儿，就说那一会儿。要是有人让你不敢去，今天就告诉他们。",
        "Tonight, tell your mom or dad which part of the day you hate, just that part. If somebody makes you afraid to go, tell them today.",
      ],
      [
        "跟老师说一句：“我最近不太想来学校。”老师听过很多次，不会吓一跳。",
        "Tell a teacher, “I don't really want to come to school lately.” They've heard that before, and they can help.",
      ],
    ],
  },
  {
    name: "blamed",
    sound: "hard",
    noun: ["冤枉你的事", "getting blamed"],
    says: [
      [
        "不是你，却算到你头上，真冤。有人看见是怎么回事吗？",
        "It wasn't you, and you got the blame. That's so unfair! Did anybody see what really happened?",
      ],
      ["还在为这个生气呀，换谁都气。", "You're still mad about that. Anybody would be."],
    ],
    onYes: ["那就请那个人帮你说一句。", "Then ask them to speak up for you."],
    onNo: ["那就你自己说，从头到尾，慢慢说一遍。", "Then tell it yourself, slowly, from start to finish."],
    after: [
      ["真憋屈。", "Ugh, that's rotten."],
      ["他们后来听你说了吗？", "Did they let you explain?"],
    ],
    advice: [
      [
        "等大家都不气了，去说一句：“那件事不是我做的，你听我讲一遍，行吗？”",
        "When everybody has calmed down, say, “It wasn't me. Can I tell you what happened?”",
      ],
      [
        "说了没人信，就找另一个大人：爸妈、奶奶，或者一个信得过的老师。",
        "If they won't believe you, tell another grown-up: your mom, your grandpa, a teacher you trust.",
      ],
    ],
  },
  {
    name: "embarrassed-in-class",
    sound: "hard",
    noun: ["出糗那件事", "that embarrassing thing"],
    says: [
      ["哎呀，那一下真想钻到桌子底下去。", "Oh no. You must have wanted to hide under your desk."],
      ["这种事，班里每个人迟早轮到一回。", "Sooner or later, everybody in class gets a moment like that."],
    ],
    after: [
      ["后来呢？", "What happened next?"],
      ["过几天，大家就去笑别的事了。", "In a few days they'll be talking about something else."],
      ["你自己现在觉得好笑了吗，还是还没有？", "Is it a little funny to you yet, or not at all?"],
    ],
    advice: [
      [
        "明天有人提，你就笑一下，说：“是啊，我自己都吓一跳。”然后接着玩。",
        "If somebody brings it up tomorrow, just grin and say, “Yeah, that surprised me, too.” Then go on playing.",
      ],
      [
        "要是有人一直拿这个笑你，就告诉老师或者爸妈。",
        "If somebody keeps laughing about it, tell your teacher or your mom or dad.",
      ],
    ],
  },
  {
    name: "can-do",
    sound: "bright",
    noun: ["你会的本事", "what you can do"],
    says: [
      ["厉害！练了多久？", "Wow! How long did it take you to learn?"],
      ["这个也会！是谁教你的？", "You can do that, too! Who taught you?"],
    ],
    after: [
      ["学会了，就一直是你的。", "Once you've learned it, it's yours."],
      ["表演给谁看过？", "Who have you shown it to?"],
    ],
  },
  {
    name: "big-day",
    sound: "even",
    noun: ["要上场的事", "your big day"],
    says: [
      [
        "那么多人看着，心里会咚咚跳。谁来给你加油？",
        "With everybody watching, your heart goes thump. Who's going to cheer for you?",
      ],
      ["还在想着上场的事呀。你练了多久？", "Still thinking about it? How long have you been practicing?"],
    ],
    after: [
      ["好，到时候我也算一个。", "Okay! And count me in, too."],
      ["你最有把握的是哪一段？", "Which part are you surest of?"],
      ["回来告诉我，怎么样了。", "Come back and tell me how it went."],
    ],
    advice: [
      [
        "今晚请爸妈当观众，从头到尾来一遍。错了也别停，接着往下。",
        "Tonight, let your family be the audience and go through it once. If you mess up, just keep going.",
      ],
      [
        "上场前慢慢吐三口气，找一张你喜欢的脸，看着那个人开始。",
        "Right before, breathe out slowly three times. Then find a face you like and start with that one.",
      ],
    ],
  },
  {
    name: "fun-at-school",
    sound: "bright",
    noun: ["学校里好玩的事", "the fun at school"],
    says: [
      ["听着就好玩！最棒的是哪一下？", "That sounds like so much fun! What was the best part?"],
      ["今天这个学上得值！", "Now that was a good day to be at school."],
    ],
    after: [
      ["哈哈，真想看看。", "Ha, I wish I'd seen that."],
      ["你跟谁一起的？", "Who were you with?"],
      ["这个可以讲给家里人听。", "That's one to tell at dinner."],
    ],
  },
  {
    name: "new-school",
    sound: "hard",
    noun: ["新学校的事", "the new school"],
    says: [
      [
        "新学校，一张脸都不熟，是挺难的。原来那边，你最舍不得谁？",
        "A new school with all new faces is hard. Who do you miss most from the old one?",
      ],
      ["新地方就是要过一阵才熟。", "New places take a while. That's normal."],
    ],
    after: [
      ["嗯，难怪你会想起原来的学校。", "No wonder you think about your old school."],
      ["新班里，谁看着好说话？", "Who in the new class looks nice?"],
    ],
    advice: [
      [
        "明天挑一个看着好说话的，问一句：“你们下课玩什么？能带上我吗？”",
        "Tomorrow, pick somebody who looks nice and ask, “What do you play at recess? Can I join?”",
      ],
      [
        "跟老师说：“我还不认识什么人，能让谁带带我吗？”这种事老师很会安排。",
        "Tell your teacher, “I don't know many people yet. Could somebody show me around?” Teachers are good at that.",
      ],
    ],
  },
  {
    name: "friend-moving",
    sound: "hard",
    noun: ["好朋友搬走的事", "your friend moving"],
    says: [
      [
        "好朋友离得远了，心里会空一块。你们最爱一起玩什么？",
        "It's sad when a good friend goes far away. What do you two like to do most?",
      ],
      ["你真的很喜欢这个朋友。", "You really like this friend."],
    ],
    after: [
      ["嗯，这样的朋友，远了也还是朋友。", "You can stay friends with somebody who's far away."],
      ["你们说好怎么联系了吗？", "Do you know how you'll keep in touch?"],
    ],
    advice: [
      [
        "请爸妈帮你要来对方家长的电话，约好每个星期六打一次视频。",
        "Ask your mom or dad to get their parents' number, and pick a day for a video call every week.",
      ],
      [
        "画一张画，或者写一封信，夹一样你们都知道的小东西。",
        "Make a card and put something small in it that only you two understand.",
      ],
    ],
  },
  {
    name: "secret-phone",
    sound: "even",
    noun: ["偷偷玩手机的事", "your secret phone time"],
    says: [
      {
        zen: ["嘘，我小声说。打算几点放下手机？", "Shh. When does the phone go to sleep?"],
        warm: [
          "嘘，那我小声点。打算几点放下手机？",
          "Shh, I'll keep my voice down. When are you going to put the phone away?",
        ],
        savage: [
          "嘘，特工同志。打算几点放下手机？",
          "Shh, secret agent. When are you going to put the phone away?",
        ],
      },
      ["还在玩呀？手机也要睡觉的。", "Still on it? Phones need their sleep, too."],
    ],
    after: [
      [
        "那到点了，就放到手够不着的地方。",
        "Then put it where you can't reach it, and you won't have to keep listening for footsteps.",
      ],
      ["你在玩什么？", "What are you doing on it?"],
    ],
    advice: [
      [
        "怎么藏，我不教。不过可以去商量：“作业写完，玩到八点，行吗？”说得出几点，大人好答应。",
        "I won't help you hide it. But you can ask for a deal: “Homework first, then until eight?” Grown-ups can say yes to that.",
      ],
      [
        "干脆自己先说：“我昨天偷偷玩了，以后我们定个时间吧。”妈妈多半会吃一惊，然后好好跟你谈。",
        "You could tell them first: “I was on my phone when I shouldn't have been. Can we agree on a time?” That surprises grown-ups, in a good way.",
      ],
    ],
  },
  {
    name: "mom-coming",
    sound: "even",
    noun: ["差点被发现的事", "almost getting caught"],
    says: [
      {
        zen: ["手机放下。我等你。", "Phone down. I'll wait."],
        warm: ["快，手机放下！我等你。", "Quick, put the phone down! I'll wait."],
        savage: ["快，手机放下，装得像一点！我等你。", "Quick, phone down, and look innocent! I'll wait."],
      },
      [
        "那今天就收起来吧，省得一直听脚步声。",
        "Maybe put it away for today. Then you won't have to listen for footsteps.",
      ],
    ],
    after: [
      ["手机收好了吗？", "Is it put away?"],
      ["去吧，我不会跑。", "Go on. I'm not running away."],
    ],
    advice: [
      [
        "放下手机，直接说：“我玩了一会儿，现在收。”比被抓到好得多。",
        "Put it down and just say, “I was on it for a bit. I'm putting it away now.” That's a lot better than getting caught.",
      ],
    ],
  },
  {
    name: "close-call",
    sound: "even",
    noun: ["刚才那一吓", "that close call"],
    says: [
      {
        zen: ["呼。心还在跳吧？", "Phew. Is your heart still pounding?"],
        warm: ["呼！差一点点，心还在咚咚跳吧？", "Phew! That was close. Is your heart still pounding?"],
        savage: [
          "呼！这演技可以拿奖了。心还在咚咚跳吧？",
          "Phew! That deserves an Oscar. Is your heart still pounding?",
        ],
      },
      [
        "真够刺激的。要是跟家里定个时间，就不用这么吓自己了。",
        "What a scare. If you agreed on a time at home, you could skip that part.",
      ],
    ],
    after: [
      ["缓一缓，喝口水。", "Catch your breath, and have some water."],
      ["那现在收起来，还是再说一会儿？", "So, put it away now, or talk a little longer?"],
    ],
  },
  {
    name: "phone-taken",
    sound: "hard",
    noun: ["手机被收走的事", "your phone"],
    says: [
      [
        "没得玩了，一天忽然变得好长。不看屏幕的时候，你最爱玩什么？",
        "Suddenly the day gets really long. What do you like to do when there's no screen?",
      ],
      ["没有它的时间，真够长的。", "It's a long wait without it."],
    ],
    after: [
      ["反正现在有的是时间。", "Well, there's plenty of time now."],
      ["是为了什么事呀？", "What was it about?"],
    ],
    advice: [
      [
        "别吵，吵了更久。去问一句：“我怎么做，就能拿回来？”然后真的做三天。",
        "Don't fight about it. That only makes it longer. Ask, “What can I do to get it back?” Then really do it for three days.",
      ],
      [
        "写一张约定贴在冰箱上：几点玩，几点收，谁来提醒。请爸妈一起签名。",
        "Write a deal and put it on the fridge: when you play, when you stop, who reminds you. Let your mom or dad sign it, too.",
      ],
    ],
  },
  {
    name: "not-allowed",
    sound: "hard",
    noun: ["不让你做的事", "what they won't let you do"],
    says: [
      [
        "想了半天，来一句不行，真扫兴。家里谁比较好商量？",
        "You were hoping for a yes. That's a bummer. Who's easier to talk to at home?",
      ],
      ["看来你是真的很想。", "You really, really want to."],
    ],
    after: [
      ["嗯，看着别人能，自己不能，最难受。", "It's hardest when other kids get to."],
      ["是一直不行，还是现在不行？", "Is it a no forever, or a no for now?"],
    ],
    advice: [
      [
        "吃完饭说：“我知道你们担心，那怎么样才行？”让他们说一个条件，你来做到。",
        "After dinner, say, “I know you're worried. What would make it okay?” Let them name one thing, and do it.",
      ],
      [
        "先要小一点的：不是天天，就这个星期六一次。",
        "Ask for something smaller first: not always, just this Saturday.",
      ],
    ],
  },
  {
    name: "playing-games",
    sound: "even",
    noun: ["打游戏的事", "your games"],
    says: [
      {
        zen: ["游戏。你最拿手的是哪一样？", "Games. What are you best at?"],
        warm: ["游戏！你最拿手的是哪一样？", "Games! What are you best at?"],
        savage: [
          "一说游戏你就精神了。你最拿手的是哪一样？",
          "Say “game” and you're wide awake. What are you best at?",
        ],
      },
      ["你真的很爱玩这个。", "You really love playing."],
    ],
    after: [
      ["听着就很会玩。", "Sounds like you know what you're doing."],
      ["你跟谁一起玩？", "Who do you play with?"],
      ["玩一会儿，让眼睛也看看窗外。", "Let your eyes look out of the window now and then."],
    ],
  },
  {
    name: "game-won",
    sound: "bright",
    noun: ["赢的那一场", "your win"],
    says: [
      ["赢了！最精彩的是哪一下？", "You won! What was the best moment?"],
      ["有人肯定想再来一局。", "I bet somebody wants a rematch."],
    ],
    after: [
      ["哇，真想看一眼。", "Wow, I'd have liked to see that."],
      ["后来怎么庆祝的？", "How did you celebrate?"],
    ],
  },
  {
    name: "game-lost",
    sound: "hard",
    noun: ["输的那一场", "that game"],
    says: [
      ["输了真憋屈。还想再来一次吗？", "Losing stinks. Do you want to try again?"],
      ["气一会儿没关系。", "It's okay to be mad for a while."],
    ],
    onYes: ["好，有志气！先喝口水。", "That's the spirit! Get some water first."],
    onNo: ["那就先去玩点别的。", "Then go and do something else for a while."],
    after: [
      ["嗯。那里面有没有一下，是打得好的？", "Okay. Was there one move you were proud of?"],
      ["下一场又是从零开始的。", "The next one starts at zero again."],
    ],
    advice: [
      [
        "先喝口水，歇十分钟。然后只练输掉的那一样，练五次。",
        "Drink some water and take ten minutes. Then practice just the thing that lost it, five times.",
      ],
      [
        "找一个比你厉害的人，问一句：“刚才那一下，你会怎么打？”",
        "Ask somebody who's better than you, “What would you have done there?”",
      ],
    ],
  },
  {
    name: "spent-on-games",
    sound: "hard",
    noun: ["花掉的那笔钱", "the money you spent"],
    says: [
      ["哎呀，钱花出去了。爸妈知道了吗？", "Uh-oh, that's real money. Do your parents know?"],
      ["这件事一直压着你呢。", "That's really weighing on you."],
    ],
    onYes: [
      "那最难的一步过去了。请他们看看能不能退。",
      "Then the hardest part is over. Ask them to see whether they can get it back.",
    ],
    onNo: [
      "今天就说，越早说，越有可能退得回来。",
      "Tell them today. The sooner they know, the better the chance of getting it back.",
    ],
    after: [
      ["嗯，点的时候，不觉得那是真的钱。", "When you tap a button, it doesn't feel like money."],
      ["你最怕谁知道？", "Who are you most afraid to tell?"],
    ],
    advice: [
      [
        "别再点了，也别删记录。今天就跟爸妈说：“我玩游戏花了你的钱，能一起看看怎么退吗？”",
        "Don't buy anything else, and don't delete anything. Tell your mom or dad today: “I spent your money in a game. Can we try to get it back?”",
      ],
      [
        "说不出口，就先告诉奶奶、姑姑或者老师，请他们陪你去说。",
        "If you can't say it, tell your grandma, an aunt or a teacher first, and let them help you.",
      ],
    ],
  },
  {
    name: "friend-wont-play",
    sound: "hard",
    noun: ["朋友不理你的事", "your friend"],
    says: [
      [
        "跟好朋友这样，心里最难受。你现在是生气多，还是难过多？",
        "That hurts when it's your friend. Are you more mad or more sad right now?",
      ],
      [
        "还在想着这个朋友呢。你是真把人家当朋友。",
        "You're still thinking about your friend. This one matters to you.",
      ],
    ],
    after: [
      ["嗯，换我也不好受。", "Sometimes it's both at once."],
      ["今天你跟谁一起玩的？", "Who did you play with today?"],
      ["朋友有时候会闹别扭，也会好。", "Friends get mad sometimes, and then it gets better."],
      ["你们以前最爱玩什么？", "What did you two like to play best?"],
    ],
    advice: [
      [
        "拿一样你们都喜欢的去问：“一起吗？”要是说不，今天就先找别人，明天再问一次。",
        "Take something you both like over there and ask, “Want to join?” If it's a no, play with somebody else today, and ask once more tomorrow.",
      ],
      [
        "写张小纸条：“我不想跟你吵了，我们和好吧。”折起来，放进铅笔盒。",
        "Write a little note: “I don't want to fight anymore. Friends?” Fold it up and hand it over.",
      ],
      [
        "过了一星期还这样，就跟妈妈或者老师说说。",
        "If it's still like this in a week, tell your mom or your teacher.",
      ],
    ],
  },
  {
    name: "teased",
    sound: "hard",
    noun: ["他们笑你的事", "the teasing"],
    says: [
      [
        "这样对你是他们不对，不是你的错。有大人知道吗？",
        "That's mean, and it's not your fault. Does a grown-up know about it?",
      ],
      ["这种事，不用自己忍着。", "You don't have to put up with that alone."],
    ],
    onYes: ["那就好。大人做了什么吗？", "Good. Have they done anything about it?"],
    onNo: [
      "那今天就告诉爸妈或者老师：谁，在哪儿，说了什么。",
      "Then tell your mom, your dad or a teacher today: who, where, and what they said.",
    ],
    after: [
      ["谢谢你说出来。", "I'm glad you said it."],
      ["班里谁是站在你这边的？", "Who in your class is on your side?"],
    ],
    advice: [
      [
        "今天就告诉一个你信得过的大人，照实说：谁，在哪儿，说了什么。这个不管，就去找下一个。",
        "Tell a grown-up you trust today, just the way it was: who, where, and what they said. If the first one does nothing, go to the next.",
      ],
      [
        "当面只说一句：“别这么叫我。”说完就走，去人多的地方。",
        "Say just one thing, “Don't call me that,” and walk over to other kids.",
      ],
    ],
  },
  {
    name: "left-out",
    sound: "hard",
    noun: ["没人叫上你的事", "being left out"],
    says: [
      [
        "没人叫上你，真不好受。今天有谁对你还不错吗？",
        "Being left out really hurts. Was anybody nice to you today?",
      ],
      ["这不说明你哪里不好。", "That doesn't mean there's anything wrong with you."],
    ],
    onYes: ["那明天就先找那个人。", "Then start with that one tomorrow."],
    onNo: [
      "那今晚跟爸妈说说这个，别一个人闷着。",
      "Then tell your mom or dad about it tonight. Don't keep it to yourself.",
    ],
    after: [
      ["嗯，我陪你说会儿话。", "I'm here. We can talk for a bit."],
      ["要是能选，你最想跟谁玩？", "If you could pick anybody, who would you play with?"],
      ["你很好，是他们没看见。", "You're great. They just didn't notice."],
      ["谁笑起来最好听？明天坐到那个人旁边去。", "Who has the nicest laugh? Sit next to that one tomorrow."],
    ],
    advice: [
      [
        "找一个也是自己待着的同学，问一句：“要不要一起玩？”两个人就够了。",
        "Look for somebody else who's on their own and ask, “Want to play?” Two is enough.",
      ],
      [
        "跟老师说：“分组的时候，没有人跟我一组。”请老师来分。",
        "Tell your teacher, “Nobody picks me for their group.” Ask them to make the groups.",
      ],
    ],
  },
  {
    name: "fun-with-friends",
    sound: "bright",
    noun: ["你的朋友", "your friend"],
    says: [
      ["有伴儿真好！你们最爱一起玩什么？", "Friends are the best! What do you like to do together?"],
      ["你们真是好搭档。", "You make a great team."],
    ],
    after: [
      ["听着就热闹。", "That sounds like fun."],
      ["你们俩谁更会逗人笑？", "Which one of you is funnier?"],
    ],
  },
  {
    name: "first-crush",
    sound: "bright",
    noun: ["那个小秘密", "your secret"],
    says: [
      ["哎呀，脸红了没有？", "Ooh. Did your face turn red?"],
      ["这个秘密，心里甜甜的吧。", "That's a nice secret to have."],
    ],
    onYes: ["哈哈，正常，脸自己会红的。", "Ha, faces do that all by themselves."],
    onNo: ["真沉得住气！", "Wow, you're cool about it!"],
    after: [
      [
        "嗯，不用急着做什么，能说说话就挺好。",
        "You don't have to do anything about it. Talking to each other is nice already.",
      ],
      ["你们平时说话吗？", "Do you two talk sometimes?"],
    ],
    advice: [
      [
        "不用说出来，也不用回答。先当好朋友，一起写作业、一起玩。心里乱的话，跟妈妈或者一个你信得过的大人说说。",
        "You don't have to say anything yet. Be friends and do fun stuff together. If it makes you nervous, tell your mom or another grown-up you trust.",
      ],
      [
        "想说话，就从小事开始：“这题你写了什么？”",
        "If you want to talk, start small: “What did you get for number three?”",
      ],
    ],
  },
  {
    name: "in-trouble",
    sound: "hard",
    noun: ["怕挨说的事", "being in trouble"],
    says: [
      [
        "等着挨说，比挨说还难受。是为了什么事？",
        "Waiting to get in trouble is the worst part. What's it about?",
      ],
      ["心里一直悬着呢。", "It's hard to think about anything else right now."],
    ],
    after: [
      ["嗯，难怪你怕。", "Okay. No wonder you're scared."],
      ["家里或者学校，谁会站在你这边？", "At home or at school, who'd be on your side?"],
    ],
    advice: [
      [
        "自己先去说，只说三句：做了什么，对不起，打算怎么补。怕一个人说，就先找一个站在你这边的大人。",
        "Tell them before they find out: what you did, that you're sorry, how you'll fix it. If you're scared to do it alone, go to a grown-up who's on your side first.",
      ],
    ],
  },
  {
    name: "told-off-home",
    sound: "hard",
    noun: ["挨骂那件事", "getting told off"],
    says: [
      ["被家里人说，最难受。现在好一点了吗？", "It stings when it's your family. Is it a little better now?"],
      ["今天真够你受的。", "That's a lot for one day."],
    ],
    onYes: ["那就好。这种事，过一会儿会小一点。", "Good. These things get smaller after a while."],
    onNo: [
      "那先去喝口水，抱抱枕头，不用急着说话。",
      "Then get some water and hug your pillow. You don't have to talk yet.",
    ],
    after: [
      ["难过是正常的。", "It's okay to be sad about that."],
      ["那之后，有人来抱抱你吗？", "Did somebody give you a hug afterward?"],
    ],
    advice: [
      [
        "等大家都吃过饭，说一句：“你刚才那么大声，我很难过。”再说你打算改哪一点。",
        "After dinner, say, “I was sad when you yelled.” Then say the one thing you'll do differently.",
      ],
      [
        "要是天天这样，或者你怕他们，就讲给奶奶、姑姑或者老师听，请大人去跟大人说。",
        "If it's like this every day, or you're afraid of them, tell your grandma, an aunt or a teacher. Let a grown-up talk to a grown-up.",
      ],
    ],
  },
  {
    name: "parents-argue",
    sound: "hard",
    noun: ["爸妈吵架的事", "your parents' fighting"],
    says: [
      ["大人一吵，心里就发紧。这不怪你。", "It's scary when they fight. It's not your fault."],
      ["这种时候，真想把耳朵捂起来。", "Anybody would want to cover their ears."],
    ],
    after: [
      ["他们吵的时候，你待在哪儿？", "Where do you go when they argue?"],
      ["嗯，听着那个声音，什么都干不下去。", "It's hard to do anything while you can hear that."],
    ],
    advice: [
      [
        "先去自己屋里，戴上耳机听首歌。等安静了，跟其中一个说：“你们吵架，我会怕。”要是有人动手、砸东西，就去找邻居或者别的大人。",
        "Go to your room and put some music on. When it's quiet, tell one of them, “I get scared when you fight.” If anybody hits or throws things, go to a neighbor or another grown-up.",
      ],
      [
        "给奶奶、姑姑或者你喜欢的老师讲讲。劝架是大人的事，不归你管。",
        "Tell your grandma, an aunt or a teacher you like. Making peace is a job for grown-ups, not for you.",
      ],
    ],
  },
  {
    name: "parents-apart",
    sound: "hard",
    noun: ["爸妈分开的事", "your parents living apart"],
    says: [
      [
        "他们分不分开，都不是因为你。两个都还是你的爸妈。",
        "It's not because of you, and they're both still your parents.",
      ],
      ["这件事大，想几遍都正常。", "That's a big thing. It's okay to think about it a lot."],
    ],
    after: [
      ["你这会儿更想谁？", "Who do you miss right now?"],
      ["嗯，想谁都可以，不用瞒着另一个。", "You're allowed to love them both. You don't have to hide it."],
    ],
    advice: [
      [
        "想另一个了，就说出来：“我想打个电话，行吗？”想爸妈，谁都不会真的怪你。",
        "If you miss the other one, say it: “Can I call?” It's okay to miss your own parent.",
      ],
      [
        "要是他们让你传话，或者让你选，就说：“这个你们自己说，好吗？”说不出口，就请老师或者奶奶帮你说。",
        "If they make you carry messages or pick a side, say, “Can you two talk about that?” If it's hard to say, ask a teacher or your grandma to help.",
      ],
    ],
  },
  {
    name: "parents-away",
    sound: "hard",
    noun: ["想爸妈的事", "missing your parents"],
    says: [
      ["想他们多陪陪你吧。这会儿谁跟你在一起？", "You'd like more time with them. Who's with you right now?"],
      ["心里空空的吧。", "That feels lonely."],
    ],
    after: [
      ["嗯。等他们有空了，你最想一起干什么？", "Okay. When they have time, what do you want to do together?"],
      ["你会想他们，他们知道了会高兴的。", "I think they'd like to know that you miss them."],
    ],
    advice: [
      [
        "跟他们说定一个小时间：“每天睡前陪我说五分钟话，行吗？”打电话也算。",
        "Ask for a small time that's yours: “Can we talk for five minutes every night before bed?” A phone call counts.",
      ],
      [
        "画一张画或者写一句话，放在他们一回家就看得见的地方，或者拍下来发过去。",
        "Draw a picture or write a note, and leave it where they'll see it first. Or send them a photo of it.",
      ],
    ],
  },
  {
    name: "annoying-sibling",
    sound: "hard",
    noun: ["家里那个捣蛋鬼", "your brother or sister"],
    says: [
      {
        zen: [
          "住在一起，躲也躲不开。你们差几岁？",
          "You can't get away from each other. How many years apart are you?",
        ],
        warm: ["啊，真气人！你们差几岁？", "Argh, that's so annoying! How many years apart are you?"],
        savage: [
          "你们家没有一天是太平的。你们差几岁？",
          "Never a quiet day at your house. How many years apart are you?",
        ],
      },
      ["一天到底要气你几回呀。", "How many times a day do you have to put up with that?"],
    ],
    after: [
      ["嗯，换谁都要喊出来了。", "Yeah, that would make anybody scream."],
      ["有没有一样，你们俩一起玩得好的？", "Is there one thing you two like to play together?"],
    ],
    advice: [
      [
        "把最宝贝的东西放到高处或者抽屉里，再请妈妈定一条：进我屋要敲门。",
        "Put your best things up high, and ask your mom or dad for one rule: knock before you come in.",
      ],
      [
        "用闹钟来分：每人二十分钟，响了就换。请大人当裁判。",
        "Use a timer: twenty minutes each, then switch. Let a grown-up be the referee.",
      ],
    ],
  },
  {
    name: "likes-them-better",
    sound: "hard",
    noun: ["觉得爸妈偏心的事", "feeling like number two"],
    says: [
      [
        "你也想有人先看看你。这种心情，不坏，也不丢人。",
        "You'd like to come first sometimes. That's not bad or silly.",
      ],
      ["嗯，心里还是酸酸的。", "It still hurts."],
    ],
    after: [
      [
        "有什么事，是只有你和妈妈或者爸爸两个人做的？",
        "Is there something that only you and your mom or dad do together?",
      ],
      ["你说得出来，已经很厉害了。", "It takes guts to say that."],
    ],
    advice: [
      [
        "找一个安静的时候，跟妈妈或者爸爸说：“这个星期，我想有半个小时只跟你待着。”",
        "Find a quiet moment and tell your mom or dad, “I'd like half an hour this week with just you.”",
      ],
      [
        "把最难受的那一回，讲给奶奶或者你喜欢的大人听，请他们帮你说。",
        "Tell your grandma or another grown-up you like about the time that hurt most, and ask them to help you say it.",
      ],
    ],
  },
  {
    name: "home-alone",
    sound: "even",
    noun: ["一个人在家的事", "being home alone"],
    says: [
      [
        "家里就你一个呀，我陪你说会儿话。大人几点回来？",
        "So it's just you. I'll keep you company. When will a grown-up be back?",
      ],
      ["还是一个人呀，家里安静得有点怪吧。", "Still on your own? It gets so quiet."],
    ],
    after: [
      [
        "好。门锁着，有人敲也不开。怕了就给爸妈打电话，不用等。",
        "Okay. Keep the door locked, even if somebody knocks. If you get scared, call your mom or dad right away.",
      ],
      ["你打算先干什么？", "What are you going to do first?"],
    ],
    advice: [
      [
        "现在就给妈妈或者爸爸打个电话，问清几点回来。门锁着，有人敲也不开，火和刀先不碰。",
        "Call your mom or dad now and ask when they'll be back. Keep the door locked, even if somebody knocks, and leave the stove alone.",
      ],
      [
        "开着灯，放点动画片，有声音就没那么怕了。还是怕，就打给奶奶或者熟的邻居。",
        "Turn on the lights and a cartoon. It's less scary with some noise. If it still is, call your grandma or a neighbor you know.",
      ],
    ],
  },
  {
    name: "bedtime",
    sound: "even",
    noun: ["不想睡觉的事", "bedtime"],
    says: [
      {
        zen: ["床在等你。明天最想玩什么？", "Your bed is waiting. What do you want to play tomorrow?"],
        warm: [
          "一到睡觉就不困，真怪！明天最想玩什么？",
          "Funny how nobody's tired at bedtime! What do you want to play tomorrow?",
        ],
        savage: [
          "全世界的小孩到点都不困。明天最想玩什么？",
          "Not one kid on earth is tired at bedtime. What do you want to play tomorrow?",
        ],
      },
      ["还没睡着呀？闭上眼睛，想一件好玩的事。", "Still awake? Close your eyes and think of something nice."],
    ],
    after: [
      ["好，那躺下来想，想着想着就睡着了。", "Okay. Think about that with your eyes closed."],
      ["枕头旁边有谁陪你？娃娃算。", "Who's on your pillow with you? Stuffed animals count."],
    ],
    advice: [
      [
        "跟妈妈说：“再讲一个故事，我就关灯。”说好一个，就是一个。",
        "Tell your mom or dad, “One more story, and then lights out.” One means one.",
      ],
      [
        "闭上眼睛，想一个你最喜欢的地方，从门口开始，一样一样看过去。",
        "Close your eyes and think of your favorite place. Start at the door and look at one thing after another.",
      ],
    ],
  },
  {
    name: "not-honest",
    sound: "hard",
    noun: ["没说实话的事", "the thing you haven't told"],
    says: [
      [
        "藏着这件事，肚子里怪怪的吧。谢谢你跟我说。",
        "Keeping that in feels funny in your tummy. I'm glad you told me.",
      ],
      ["还在想着它。那说明你心里有数。", "It keeps coming back to you. That's because you care."],
    ],
    after: [
      ["除了我，还有谁知道？", "Does anybody else know?"],
      ["嗯。说出来那一下最难，后面就轻了。", "Saying it is the hard part. After that it gets easier."],
    ],
    advice: [
      [
        "今晚挑一个安静的时候，跟妈妈、爸爸或者老师说：“有件事我没说实话，现在想告诉你。”",
        "Find a quiet moment tonight and tell your mom, your dad or your teacher, “I wasn't honest about something, and I want to tell you now.”",
      ],
      [
        "说不出口，就写在纸上，放到他们手里。",
        "If you can't say it, write it down and put it in their hand.",
      ],
    ],
  },
  {
    name: "broke-something",
    sound: "hard",
    noun: ["弄坏的东西", "what happened to it"],
    says: [
      [
        "哎呀！心都跳到嗓子眼了吧。有大人知道了吗？",
        "Oh no! That must have scared you. Does a grown-up know yet?",
      ],
      ["还在想这件事。谁都有手滑的时候。", "You're still thinking about it. Accidents happen to everybody."],
    ],
    onYes: ["那最难的一步已经过去了。", "Then the hardest part is over."],
    onNo: [
      "那就趁还没被发现，自己去说。自己说的，大人气得短一点。",
      "Then tell them before they find out. It goes better that way.",
    ],
    after: [
      ["嗯，你又不是故意的。", "You didn't mean to."],
      ["还能修吗，或者找得回来？", "Can it be fixed, or found?"],
    ],
    advice: [
      [
        "去跟妈妈或者爸爸说：“我不是故意的，对不起，我来帮忙弄好。”碎玻璃别用手捡。",
        "Go to your mom or dad and say, “It was an accident. I'm sorry. I'll help fix it.” If there's broken glass, don't touch it.",
      ],
      [
        "是别人的东西，就明天当面说，再拿零花钱或者自己的一样东西赔。先问问爸妈怎么赔合适。",
        "If it belongs to somebody else, tell them tomorrow, and ask your mom or dad how you can make up for it.",
      ],
      [
        "怕开口，就先告诉奶奶、姑姑或者老师，请他们陪你去说。",
        "If you're scared to say it, tell your grandma, an aunt or a teacher first, and let them come with you.",
      ],
    ],
  },
  {
    name: "my-birthday",
    sound: "bright",
    noun: ["你的生日", "your birthday"],
    says: [
      ["生日！蛋糕想要什么味的？", "A birthday! What flavor should the cake be?"],
      [
        "吹蜡烛的时候许个愿，别说出来，也别告诉我。",
        "Make a wish when you blow out the candles. And don't tell me!",
      ],
    ],
    after: [
      ["只要是蛋糕，就好吃。", "Any cake is good cake."],
      ["谁会来？", "Who's coming?"],
      ["那天你最大。", "That day, you're the boss."],
    ],
    advice: [
      [
        "列三样就够了：请谁，玩什么，吃什么。今晚拿给爸妈看。",
        "Write down three things: who to invite, what to play, what to eat. Show it to your mom or dad tonight.",
      ],
    ],
  },
  {
    name: "present-wish",
    sound: "bright",
    noun: ["你想要的礼物", "what's on your list"],
    says: [
      ["这个听着就好玩！写进愿望单了吗？", "That sounds like fun! Is it on your wish list?"],
      ["还在想着它呢，看来是真想要。", "You're still thinking about it. You really want it."],
    ],
    onYes: ["那放在第一行，画个星星。", "Put it at the top, with a star."],
    onNo: ["那写上去，字写大一点。", "Then write it down, in big letters."],
    after: [
      ["拿到了，你第一个要干什么？", "What would you do with it first?"],
      ["等的时候也有一点好玩。", "Waiting is a little bit fun, too."],
    ],
    advice: [
      [
        "写张单子给爸妈：最想要的放第一，旁边写上多少钱。再说一句：“我也出一点零花钱。”",
        "Make a list for your mom or dad: the thing you want most on top, with the price. And say, “I'll pay some of it myself.”",
      ],
    ],
  },
  {
    name: "got-present",
    sound: "bright",
    noun: ["你的新宝贝", "your new treasure"],
    says: [
      ["哇！拿到的那一下，你叫出来了没有？", "Wow! Did you scream when you got it?"],
      ["今天全家最高兴的人是你吧！", "I bet you're the happiest person in the house!"],
    ],
    onYes: ["哈哈，全楼都知道了。", "Ha! I bet the neighbors heard."],
    onNo: ["那是高兴得说不出话来了。", "Too happy for words, huh?"],
    after: [
      ["今晚它肯定要睡在你床边。", "It gets to sleep next to your bed tonight, I bet."],
      ["第一个想给谁看？", "Who do you want to show it to first?"],
    ],
  },
  {
    name: "school-is-out",
    sound: "bright",
    noun: ["不用上课的日子", "your days off"],
    says: [
      ["太好了！第一件事想干什么？", "Yay! What's the first thing you're going to do?"],
      ["光是想想就开心。", "Just thinking about it is fun."],
    ],
    after: [
      ["不用上课，怎么过都好。", "With no school, anything's a good plan."],
      ["跟谁一起？", "Who with?"],
      ["那闹钟可以睡懒觉了。", "Your alarm clock gets a break, too."],
    ],
    advice: [
      [
        "拿一张纸，写十件想做的事，一天划掉一件。第一件今天就做。",
        "Write down ten things you'd like to do, and cross off one a day. Do the first one today.",
      ],
    ],
  },
  {
    name: "back-to-school",
    sound: "even",
    noun: ["开学的事", "going back to school"],
    says: [
      {
        zen: ["假期都有头有尾。这回最好玩的是哪一天？", "Every vacation ends. Which day was the best one?"],
        warm: [
          "假期怎么总是这么短！这回最好玩的是哪一天？",
          "Vacations are always too short! Which day was the best one?",
        ],
        savage: [
          "假期又偷偷溜走了。这回最好玩的是哪一天？",
          "The vacation snuck out while you weren't looking. Which day was the best one?",
        ],
      },
      ["书包都睡了一个长觉，该叫醒了。", "Your backpack had a long nap. Time to wake it up."],
    ],
    after: [
      ["同学们肯定也攒了好多事要讲。", "I bet everybody has a lot to tell."],
      ["回去第一个想见谁？", "Who do you want to see first?"],
    ],
    advice: [
      [
        "今晚就做两件事：书包收好，衣服摆在椅子上。早上就只剩刷牙吃饭。",
        "Do two things tonight: pack your bag and lay out your clothes. Then the morning is just teeth and breakfast.",
      ],
    ],
  },
  {
    name: "saved-money",
    sound: "bright",
    noun: ["你的零花钱", "your pocket money"],
    says: [
      ["自己的钱！想拿它做什么？", "Your own money! What do you want to do with it?"],
      ["小金库在长大呀。", "Your treasure is growing."],
    ],
    after: [
      ["你的钱，你说了算。", "Your money, your choice."],
      ["你把它藏在哪种罐子里？别说放哪儿。", "What do you keep it in? Don't tell me where!"],
    ],
    advice: [
      [
        "问问爸妈，哪件家务能换一点零花钱：洗车、擦鞋、浇花。先说好价钱，再动手。",
        "Ask your mom or dad which chores earn a little: washing the car, raking leaves. Agree on the price first.",
      ],
      [
        "分成两份：一份现在花，一份存着等大的。存到一半就告诉爸妈，说不定会帮你添一点。",
        "Split it in two: some to spend now, some for the big thing. When you're halfway there, tell your mom or dad. They might help.",
      ],
    ],
  },
  {
    name: "money-kept",
    sound: "hard",
    noun: ["被收走的钱", "your money"],
    says: [
      [
        "钱是你的，却不在你手里，真不甘心。要是留一点给你，你会买什么？",
        "It's yours, and you can't get at it. That's hard. If you could keep some of it, what would you buy?",
      ],
      ["还想着那笔钱呢。换谁都想。", "You're still thinking about that money. So would anybody."],
    ],
    after: [
      ["嗯，看得见摸不着。", "So close, and you can't touch it."],
      ["一共有多少，你知道吗？", "Do you know how much there is?"],
    ],
    advice: [
      [
        "去商量一个数：“大的你们帮我存，能不能留五十块让我自己管？”",
        "Ask for a part of it: “You save the big part for me. Can I keep ten dollars to spend myself?”",
      ],
      [
        "请爸妈把数目写在纸上，贴在冰箱上。钱在长，你也看得见。",
        "Ask your mom or dad to write the amount on a note for the fridge. Then you can watch it grow.",
      ],
    ],
  },
  {
    name: "extra-lessons",
    sound: "hard",
    noun: ["放学后的那些课", "all those lessons"],
    says: [
      [
        "玩的时间又少了一块，是挺累的。这些课里，有没有一样是你自己喜欢的？",
        "And there goes your time to play. Is there one lesson you actually like?",
      ],
      ["一结束就去玩，跑着去。", "The minute it's over, go and play."],
    ],
    onYes: ["那就好，有一样喜欢的，别的就好熬一点。", "Good. One you like makes the others easier."],
    onNo: ["那真够你受的。这个可以跟爸妈说。", "Then that's a lot. You can tell your mom or dad that."],
    after: [
      ["嗯，玩的时间也是正经时间。", "Playing is important, too."],
      ["要是空出一个下午，你想干什么？", "If you had one free afternoon, what would you do?"],
    ],
    advice: [
      [
        "跟爸妈说：“我想留下最喜欢的那一样，能不能停一样？”再说空出来的时间做什么。",
        "Tell your mom or dad, “I'd like to keep the one I like best. Can we drop one?” And say what you'd do with the time.",
      ],
      [
        "今天只练十五分钟，定个闹钟，先练最难的那四小节或者一道题。闹钟响了就停。",
        "Set a timer for fifteen minutes and begin with the hardest bit. When it rings, you're done.",
      ],
    ],
  },
  {
    name: "made-something",
    sound: "bright",
    noun: ["你做的那个", "what you made"],
    says: [
      ["你自己做的？真行！哪一块最难？", "You made that yourself? Wow! What was the hardest part?"],
      ["你的手真巧。", "You're good with your hands."],
    ],
    after: [
      ["这个要留着，以后看会很好玩。", "Keep it. It'll be fun to look at when you're older."],
      ["打算放在哪儿，还是送人？", "Are you going to keep it or give it to somebody?"],
    ],
  },
  {
    name: "pet-wish",
    sound: "bright",
    noun: ["想养的小动物", "the pet you want"],
    says: [
      ["你是真想要一只！名字想好了吗？", "You really want one! Do you have a name yet?"],
      ["还在想它呀，心里都给它留好窝了吧。", "Still dreaming of it? I bet you know where it would sleep."],
    ],
    onYes: ["好，先在心里叫着。", "Good. Keep it ready."],
    onNo: ["那先想名字，这个最好玩。", "Then start with the name. That's the fun part."],
    after: [
      ["嗯，有个毛茸茸的或者会游的陪着，多好。", "It would be nice to have a little friend like that."],
      ["家里谁也想养，谁不想？", "Who at home wants one, too, and who doesn't?"],
    ],
    advice: [
      [
        "先练两个星期：每天早起十分钟，假装喂它、带它出去、打扫，一天打一个勾。把这张表拿给爸妈看。",
        "Practice for two weeks: get up ten minutes early and pretend to feed it, walk it and clean up. Check off each day, and show your mom or dad the list.",
      ],
      [
        "问问邻居或者亲戚，能不能让你帮忙照顾一天他们家的。请爸妈一起去。",
        "Ask a neighbor or an aunt whether you can help with their pet for a day. Take your mom or dad along.",
      ],
    ],
  },
  {
    name: "favorite-animal",
    sound: "bright",
    noun: ["你最喜欢的动物", "your favorite animal"],
    says: [
      ["好眼光！它最厉害的本事是什么？", "Great choice! What's the coolest thing they can do?"],
      ["你懂得真多，可以开动物园了。", "You know so much. You could run a zoo."],
    ],
    after: [
      ["有你喜欢，它真有福气。", "Lucky animal, to have a fan like you."],
      ["要是它来你们学校，会坐在哪儿？", "If one came to your school, where would it sit?"],
    ],
  },
  {
    name: "fun-fact",
    sound: "bright",
    noun: ["你知道的那件事", "that fun fact"],
    says: [
      ["哇，还有这种事！你从哪儿看来的？", "Whoa, really? Where did you learn that?"],
      ["你肚子里到底装了多少呀！", "How many of those do you know?"],
    ],
    after: [
      ["今晚吃饭的时候考考家里人。", "Try that one on your family at dinner."],
      ["还有吗？", "Do you have another one?"],
    ],
  },
  {
    name: "who-wins",
    sound: "even",
    says: [
      {
        zen: ["要比过才知道。你帮谁？", "Only a fight would tell. Who are you rooting for?"],
        warm: ["这一场我想看！你帮谁？", "I'd watch that! Who are you rooting for?"],
        savage: [
          "这一场，门票肯定抢光。你帮谁？",
          "That one would sell out in a minute. Who are you rooting for?",
        ],
      },
      {
        zen: ["又一场。我当裁判。", "Another match. I'll be the referee."],
        warm: [
          "又来一场！我当裁判，先请两边握个手。",
          "Another match! I'll be the referee. Shake hands first, please.",
        ],
        savage: ["又打？我的哨子都吹烂了。", "Another fight? My whistle's worn out."],
      },
    ],
    after: [
      ["那要是两边都困了呢？", "And what if they're both sleepy?"],
      ["裁判宣布：平手，大家去吃点心。", "The referee calls it a draw. Snacks for everybody!"],
    ],
  },
  {
    name: "why-question",
    sound: "even",
    says: [
      {
        zen: ["这个我不知道。你猜呢？", "I don't know that one. What's your guess?"],
        warm: ["好问题！这个我不知道。你猜呢？", "Good question! I don't know that one. What's your guess?"],
        savage: ["好问题，把我难倒了。你猜呢？", "Good question. You've stumped me. What's your guess?"],
      },
      ["又把我问住了！这个要问科学老师。", "You got me again! That's one for your science teacher."],
      ["你的问题真多，科学家小时候也这样。", "You ask a lot of questions. That's how scientists start."],
    ],
    after: [
      ["去问问大人，或者一起翻翻书，回来告诉我。", "Look it up with a grown-up, and come and tell me."],
      ["你是怎么想到这个的？", "What made you think of that?"],
    ],
  },
  {
    name: "ghosts-real",
    sound: "even",
    noun: ["鬼和怪物的事", "ghosts and monsters"],
    says: [
      [
        "都是编出来的。好多人找了好多年，一个都没找着。",
        "They're made up. People have looked for a very long time, and nobody has ever found one.",
      ],
      ["真的没有，故事里才有。", "Really, they're only in stories."],
    ],
    after: [
      ["是谁跟你讲的？", "Who told you about that?"],
      ["晚上那些怪声，多半是水管和风。", "Those strange noises at night are mostly pipes and wind."],
    ],
    advice: [
      [
        "请爸爸或者妈妈拿上手电，一起把床底下和柜子里照一遍。照完就知道了。",
        "Take a flashlight and check under the bed and in the closet with your mom or dad. Then you'll know.",
      ],
    ],
  },
  {
    name: "santa-real",
    sound: "even",
    says: [
      ["这个问题，去问爸爸妈妈最好。你自己觉得呢？", "That's one to ask your mom or dad. What do you think?"],
      ["我只懂日历，这个真答不上。", "I only know about calendars, so I can't help with that one."],
    ],
    after: [["嗯，有的事，猜着更好玩。", "Some things are more fun when you get to wonder."]],
  },
  {
    name: "where-babies-come-from",
    sound: "even",
    says: [
      [
        "宝宝在妈妈肚子里长大，要九个来月。别的去问妈妈或者爸爸，这个问题问得很好。",
        "Babies grow inside their mom for about nine months. Ask your mom or dad about the rest. It's a good question.",
      ],
      [
        "这个，爸爸妈妈讲得最明白。直接问就行，不用不好意思。",
        "Your mom or dad can explain that best. You can just ask. It's not a bad question.",
      ],
    ],
    after: [["吃饭的时候问，大人的表情会很好玩。", "Ask at dinner, and watch their faces."]],
  },
  {
    name: "scared-at-night",
    sound: "hard",
    noun: ["晚上害怕的事", "being scared at night"],
    says: [
      ["天一黑，什么都显得吓人。屋里有灯亮着吗？", "Everything's scarier in the dark. Is there a light on?"],
      ["还怕呀？我陪你说话。", "Still scared? We can keep talking."],
    ],
    onYes: ["好，那就让它亮着，没人规定要关。", "Good. Leave it on. There's no rule against it."],
    onNo: ["那去开一盏，小小的就行。", "Then turn one on. A little one is enough."],
    after: [
      [
        "去叫一声爸爸妈妈，怕的时候叫人，不丢脸。",
        "Go and get your mom or dad. Everybody's allowed to do that when they're scared.",
      ],
      ["你最软的那个娃娃，或者枕头，在旁边吗？", "Do you have something soft to hug?"],
    ],
    advice: [
      [
        "去叫爸爸或者妈妈，一起拿手电照一遍床底下和柜子里。然后留一盏小灯睡。",
        "Get your mom or dad, and check under the bed and in the closet together with a flashlight. Then sleep with a small light on.",
      ],
      [
        "躺好，从今天早上开始，把好玩的事一件一件数过来。多数人数不到晚饭就睡着了。",
        "Lie down and go through the nice things of the day, starting in the morning. Most people fall asleep before dinner.",
      ],
    ],
  },
  {
    name: "funny-dream",
    sound: "bright",
    noun: ["那个梦", "that dream"],
    says: [
      ["哈，这个梦好！后来呢？", "Ha, what a dream! What happened next?"],
      ["你晚上比白天还忙。", "You're busier at night than in the daytime!"],
    ],
    after: [
      ["可以画下来，不然明天就忘了。", "Draw it before you forget it."],
      ["梦里还有谁？", "Who else was in it?"],
    ],
  },
  {
    name: "when-i-grow-up",
    sound: "bright",
    noun: ["你长大想做的事", "what you want to be"],
    says: [
      ["这个好！怎么想到的？", "I like that! What gave you the idea?"],
      ["听着就是你会喜欢的。", "That sounds like something you'd love."],
    ],
    after: [
      ["那现在就可以玩起来了。", "You can start playing it today."],
      ["第一天你会做什么？", "What would you do on your first day?"],
    ],
    advice: [
      [
        "不用现在定。这星期去图书馆借一本讲它的书，先看图。",
        "You don't have to decide now. Get a book about it from the library this week, and start with the pictures.",
      ],
      [
        "问问爸妈，认不认识做这个的人，想三个问题去问。",
        "Ask your mom or dad whether they know somebody who does it, and think of three questions.",
      ],
    ],
  },
  {
    name: "silly-talk",
    sound: "even",
    says: [
      {
        zen: ["哈。这一句我接不上。", "Ha. I have no answer to that."],
        warm: ["哈哈哈，你赢了，我接不上！", "Hahaha! You win. I've got nothing."],
        savage: ["哈哈，我的脑子刚才冒烟了。", "Haha, I think my brain just popped."],
      },
      ["哈哈，还有更怪的吗？", "Haha! Do you have an even sillier one?"],
      ["再这样下去，我也要学坏了。", "Careful, it's catching. Blub."],
    ],
    after: [
      ["哈哈哈哈。", "Hahahaha."],
      ["这是你自己编的吗？", "Did you make that up?"],
    ],
  },
  {
    name: "bot-life",
    sound: "even",
    says: [
      {
        zen: [
          "我是小程序，不长个儿，不上学，也没有家。你最喜欢上什么课？",
          "I'm a little program: no age, no school, no family. What's your favorite class?",
        ],
        warm: [
          "我是小程序，没有生日，不上学，也没有爸爸妈妈。你最喜欢上什么课？",
          "I'm a little program, so no birthdays, no school and no mom or dad. What's your favorite class?",
        ],
        savage: [
          "我是小程序，不上学，没人管，还不用刷牙。你最喜欢上什么课？",
          "I'm a little program: no school, no parents, no brushing my teeth. What's your favorite class?",
        ],
      },
      ["我的日子很简单：有人来，就说说话。", "My life's pretty simple. Somebody comes by, and we talk."],
    ],
    after: [
      ["上学的事，我都是听你们说的。", "All I know about school is what you kids tell me."],
      ["那下课你最爱玩什么？", "And what do you like to play at recess?"],
    ],
  },
  {
    name: "be-my-friend",
    sound: "bright",
    says: [
      [
        "好呀，随时来找我说话。不过我是小程序，踢球还得找有腿的朋友。",
        "Sure, come and talk to me anytime. But I'm a program, so for soccer you'll need a friend with legs.",
      ],
      ["说好啦，来了就聊。", "It's a deal. Come by whenever you like."],
    ],
    after: [
      ["嗯，陪你说话，我最拿手。", "Talking is what I'm good at."],
      ["有腿的朋友里，谁最会逗你笑？", "Which of your friends with legs makes you laugh the most?"],
    ],
  },
  {
    name: "tell-a-secret",
    sound: "even",
    says: [
      [
        "我听着。要是这个秘密让你难受或者害怕，也要告诉一个你信得过的大人。",
        "I'm listening. If it's a secret that makes you feel bad or scared, tell a grown-up you trust, too.",
      ],
      ["说吧，想说多少说多少。", "Go ahead. Tell me as much as you like."],
    ],
    after: [
      ["谢谢你告诉我。", "Thanks for telling me."],
      ["这件事，哪个大人可以知道？", "Which grown-up could know about it?"],
    ],
  },
  {
    name: "bot-favorite",
    sound: "even",
    says: [
      {
        zen: [
          "我没有眼睛，也没有嘴巴，挑不出来。你最喜欢的呢？",
          "I have no eyes and no mouth, so I can't pick. What's yours?",
        ],
        warm: [
          "我没有眼睛，也没有嘴巴，挑不出来。你最喜欢的是哪个？我跟你选一样的。",
          "I have no eyes and no mouth, so it's hard to pick. What's yours? I'll take the same.",
        ],
        savage: [
          "我没有眼睛，也没有嘴巴，一辈子都没吃过零食。你最喜欢的呢？",
          "No eyes, no mouth, never had a snack in my life. What's yours?",
        ],
      },
      ["你替我选一个，选好玩的。", "You pick one for me. A fun one."],
    ],
    after: [
      ["好，那我跟你一样。", "Same here, then."],
      ["那你最不喜欢的是哪个？", "And which one do you like least?"],
    ],
  },
  {
    name: "lost-tooth",
    sound: "bright",
    noun: ["换牙的事", "your tooth"],
    says: [
      ["哇，换牙了！一共掉了几颗？", "Whoa! How many have you lost so far?"],
      ["新的已经在下面排队了。", "The new one is already waiting in line."],
    ],
    after: [
      ["咬苹果要歪着咬了。", "Apples are going to be tricky for a while."],
      ["现在说话漏风吗？", "Does it make you talk funny?"],
    ],
    advice: [
      [
        "用舌头轻轻顶，别使劲拔，它自己会掉。一直疼，就让爸妈带你去看牙医。",
        "Wiggle it gently with your tongue and don't yank. It'll come out by itself. If it keeps hurting, ask your mom or dad to take you to the dentist.",
      ],
    ],
  },
  {
    name: "first-period",
    sound: "hard",
    noun: ["第一次来月经的事", "your first period"],
    says: [
      [
        "第一次会吓一跳，可这很正常，女孩子长大都会有。妈妈或者别的女性长辈在吗？",
        "It's a surprise the first time, but it's normal, and you're okay. Is your mom or another woman around?",
      ],
      ["没关系，每个女孩子都要学一学。", "It's okay. Every girl has to learn this."],
    ],
    onYes: ["那就去跟她说一声，她也有过第一次。", "Then go and tell her. She had a first time, too."],
    onNo: [
      "先垫几张干净的纸巾，再给妈妈打个电话。在学校就找女老师或者校医。",
      "Fold up some clean toilet paper for now, and call your mom. At school, go to the nurse or a woman teacher.",
    ],
    after: [
      [
        "不用不好意思，班里好多女生都会碰上。",
        "There's nothing to be embarrassed about. Lots of girls in your class will have it, too.",
      ],
      ["肚子疼吗？", "Does your tummy hurt?"],
    ],
    advice: [
      [
        "先用卫生巾，三四个小时换一次。没有的话，问妈妈、女老师或者校医要，说“我来月经了”就行。",
        "Use a pad, and change it every three or four hours. If you don't have one, ask your mom, the school nurse or a teacher. Just say, “I got my period.”",
      ],
      [
        "肚子疼，就抱个热水袋，跟妈妈说。疼得厉害，或者流得特别多，就让她带你去看医生。",
        "If your tummy hurts, try a warm water bottle and tell your mom. If it hurts a lot, or there's a lot of blood, ask her to take you to a doctor.",
      ],
    ],
  },
  {
    name: "my-things",
    sound: "bright",
    noun: ["你的宝贝", "your cool thing"],
    says: [
      ["哇，真酷！是谁送你的？", "Whoa, cool! Who gave it to you?"],
      ["你有好多好东西！", "You've got a lot of great stuff!"],
    ],
    after: [
      ["我也想看看。", "I wish I could see it."],
      ["你会带它去哪儿？", "Where do you take it?"],
    ],
  },
  {
    name: "what-we-did",
    sound: "even",
    noun: ["你们今天做的事", "what you did today"],
    says: [
      ["你最喜欢哪一段？", "Which part did you like best?"],
      ["今天排得满满的！", "That was a busy day!"],
    ],
    after: [
      ["教教我，我不会。", "Teach me! I don't know how."],
      ["谁坐在你旁边？", "Who sits next to you?"],
      ["明天还有吗？", "Do you get to do it again tomorrow?"],
    ],
  },
  {
    name: "new-sibling",
    sound: "bright",
    noun: ["家里的小宝宝", "the new baby"],
    says: [
      ["哇，你当哥哥姐姐啦！你抱过了吗？", "Wow, there's a new baby at your house! Have you held it yet?"],
      ["小宝宝又有新鲜事啦？", "What's the baby up to now?"],
    ],
    onYes: ["小小的，热热的，对吧？", "So small and so warm, right?"],
    onNo: ["坐稳了，请大人帮你，就能抱。", "Sit down first and let a grown-up help you. Then you can."],
    after: [
      [
        "小宝宝刚开始就会睡觉和哭，以后会跟着你跑。",
        "Babies only sleep and cry at first. Later they'll follow you everywhere.",
      ],
      ["你想教宝宝什么？", "What will you teach the baby first?"],
      ["家里现在忙，你还是跟以前一样要紧。", "Everybody's busy now. You matter just as much as before."],
    ],
    advice: [
      [
        "先问爸妈。坐到沙发上，背靠好，用胳膊托住宝宝的头，大人坐在旁边。",
        "Ask your mom or dad first. Sit on the couch, lean back, hold the baby's head with your arm, and have a grown-up right next to you.",
      ],
      [
        "跟妈妈或者爸爸说：“今天能有十分钟，就我们俩吗？”他们会高兴你说出来的。",
        "Tell your mom or dad, “Can we have ten minutes, just us?” They'll be glad you said it.",
      ],
    ],
  },
  {
    name: "not-picked",
    sound: "hard",
    noun: ["没选上的事", "not getting picked"],
    says: [
      [
        "练了那么久，没选上，真难过。家里人知道了吗？",
        "You worked so hard for it, and then this. I'm sorry. Do they know at home?",
      ],
      ["心里还是酸酸的吧。", "It still stings, doesn't it?"],
    ],
    onYes: ["那就好，今天让他们多抱抱你。", "Good. Let them give you an extra hug today."],
    onNo: ["告诉他们吧，这种事不用一个人憋着。", "Tell them. You don't have to be sad about it all alone."],
    after: [
      [
        "可以替别人高兴，也可以替自己难过，两样一起也行。",
        "You can be happy for somebody else and sad for yourself, both at once.",
      ],
      ["练的时候，你最喜欢哪一部分？", "What did you like best about practicing?"],
      ["好多很厉害的人，头一回都没选上。", "Lots of really good people didn't make it the first time."],
    ],
    advice: [
      [
        "过两天去问教练或者老师：“我下次要练好哪一样？”回家就练那一样，一天十分钟。",
        "In a day or two, ask the coach or the teacher, “What should I get better at for next time?” Then practice just that, ten minutes a day.",
      ],
      [
        "跟选上的朋友说：“恭喜你，我有点难过，不是生你的气。”",
        "Tell your friend, “Congrats! I'm a little sad, but I'm not mad at you.”",
      ],
    ],
  },
  {
    name: "school-dance",
    sound: "even",
    noun: ["舞会的事", "the dance"],
    says: [
      [
        "去舞会，不用有人约也能玩得开心。谁会跟你一起去？",
        "You don't need a date to have fun there. Who could you go with?",
      ],
      ["离那天越来越近了呀。", "It's getting closer, isn't it?"],
    ],
    after: [
      [
        "一半的人都站在墙边，等别人先跳。",
        "Half the kids stand by the wall and wait for somebody else to start.",
      ],
      ["你最喜欢哪首歌？", "Which song do you hope they'll play?"],
      ["回来告诉我怎么样。", "Come and tell me how it was."],
    ],
    advice: [
      [
        "今天就问一个也没有伴的同学：“我们一起去吧？”再跟家里说好几点来接。想早点走，也可以。",
        "Ask somebody else without a date today: “Want to go together?” Agree with your mom or dad on when they'll pick you up. You can leave early if you like.",
      ],
    ],
  },
];
