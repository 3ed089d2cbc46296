import type { Moment } from "./moment";

/** Parents, children, brothers and sisters, in-laws, animals at home, and those who have died. */
export const family: readonly Moment[] = [
  {
    name: "parent-calls",
    sound: "even",
    noun: ["家里来电话的事", "the calls from home"],
    says: [
      [
        "惦记你是真的，接得烦也是真的。哪一句你都会背了？",
        "They care, and it's still a lot of calls. Which line do you know by heart by now?",
      ],
      ["又来了，雷打不动。", "Right on schedule, as ever."],
    ],
    after: [
      [
        "电话那头多半也不知道聊什么，就一遍遍问那几句。",
        "Mostly they just want to hear your voice and can't think what else to ask.",
      ],
      ["要是换你打过去，你会先讲哪件事？", "If you were the one calling, what would you tell them first?"],
    ],
    advice: [
      [
        "换成你来定时间：“我每天晚上八点打给你，白天上班就不接了。”说了就照做，那边心里有数，就不追着打了。",
        "Set the time yourself: “I'll call you every evening at eight. I can't pick up at work.” Then keep to it. Once they can count on it, the rest mostly stops.",
      ],
      [
        "不想讲话的日子，拍张照片发过去，晚饭、窗外都行，顶一个电话。",
        "On days when you don't feel like talking, send a picture of your dinner. It does the job of a call.",
      ],
    ],
  },
  {
    name: "parent-controls",
    sound: "hard",
    noun: ["家里管你的事", "your parents and your decisions"],
    says: [
      ["什么都是那边说了算，你憋坏了吧。", "That's a lot of say for them, and not much for you."],
      ["要是谁都不拦着，你自己想怎么做？", "If nobody had a say in it but you, what would you do?"],
    ],
    after: [
      ["你怎么想的，也该算数。", "What you want should count, too."],
      ["这件事，家里有没有谁是站在你这边的？", "Is there anybody in the family who's on your side in this?"],
      ["知道他们是担心，也还是会透不过气。", "You can know they're worried and still need air."],
      ["等你们都不生气的时候，再说一次试试。", "Maybe say it once more when nobody's angry."],
      ["哪一样，你最希望能自己定？", "What would you most like to decide for yourself?"],
    ],
    advice: [
      [
        "先说你的打算，紧接着说他们最怕的那件事你怎么办：“我想自己试一年，房租我算过了，不行我会跟你们讲。”",
        "Tell them your plan, and in the same breath how you'll handle what they fear: “I'd like to try it for a year. I've worked out the rent, and I'll tell you if it isn't going well.”",
      ],
      [
        "先拉上家里最听得进话的那个人，单独讲。说通了一个，就不是你一个人在说了。",
        "Talk to whoever listens best in your family first, alone. Then there are two of you.",
      ],
      [
        "从一件小的开始，自己定了，办好了，再告诉他们：“这事我弄完了。”",
        "Begin with something small. Decide it, do it, and tell them afterward: “That's taken care of.”",
      ],
    ],
  },
  {
    name: "never-good-enough",
    sound: "hard",
    noun: ["家里老嫌你不够好的事", "never hearing “well done”"],
    says: [
      [
        "怎么做都换不来一句“不错”，真的很累。",
        "You keep trying, and there's never a simple “well done.” That wears a person out.",
      ],
      ["又是这样，听着就泄气。", "That again. It would get anybody down."],
    ],
    after: [
      [
        "你做到的那些，没人夸，也还是你做到的。",
        "What you've done is still done, whether anybody said so or not.",
      ],
      ["小时候有没有谁，是真心夸过你的？", "Was there anybody who did notice, back when you were little?"],
      ["听了这么多年，不往心里去很难。", "After hearing it for years, it's hard not to believe it."],
    ],
    advice: [
      [
        "下次再比，就回一句：“人家是挺好的。我也有我的好，你说一样听听？”说完等着，别抢话。",
        "Next time, say, “Good for them. Now tell me one thing I do well.” Then wait for the answer.",
      ],
      [
        "好消息先讲给会替你高兴的人听，家里晚一天再说。",
        "Tell good news first to somebody who'll be glad. Your family can hear it a day later.",
      ],
    ],
  },
  {
    name: "family-quarrel",
    sound: "hard",
    noun: ["跟家里吵架的事", "the fight with your family"],
    says: [
      ["跟家里人吵，比跟谁吵都难受。", "Fights with family hurt more than any others."],
      ["又吵，你也累了吧。", "Another one. You must be tired of it."],
    ],
    after: [
      ["话赶话的时候，谁都说得比心里想的重。", "People say more than they mean once it gets loud."],
      [
        "这会儿你最想让那边明白的，是哪一句？",
        "If they understood just one thing, what would you want it to be?",
      ],
      ["先缓一缓，不用今天就和好。", "It doesn't have to be mended today."],
      ["一家人，话重，过后也记得饭给你留着。", "Families say harsh things and still save you a plate."],
      ["家里谁最会打圆场？", "Who in the family is good at making peace?"],
    ],
    advice: [
      [
        "先从一件小事重新说上话：问一句吃了没，或者问那道菜怎么做。谁对谁错往后放。",
        "Get talking again about something small, such as how to make that soup. Who was right can wait.",
      ],
      [
        "觉得自己话重了，就只认那一句：“昨天那句话我说重了。”别的先不解释。",
        "If you went too far, take back just that: “I shouldn't have said that yesterday.” Leave the explaining for later.",
      ],
    ],
  },
  {
    name: "estranged",
    sound: "hard",
    noun: ["跟家里断了来往的事", "the silence in your family"],
    says: [
      [
        "自家人不来往，心里总有一块空着。以前你们亲吗？",
        "Silence is hardest when it's family. Were you close before?",
      ],
      [
        "没有联系，不等于不想，也不等于非要和好。",
        "You can miss them and still not want to go back. Both are allowed.",
      ],
    ],
    onYes: ["那就更想得慌。", "Then there's a lot to miss."],
    onNo: ["那少的，也许是本来该有的那些。", "Then maybe what you miss is what should have been there."],
    after: [
      [
        "这种事，外人一句“毕竟是一家人”，说得太轻巧。",
        "“But they're family” is easy to say for people who weren't there.",
      ],
      [
        "要是今天收到那边一条消息，你希望上面写什么？",
        "If a message came today, what would you hope it said?",
      ],
    ],
    advice: [
      [
        "想试试，就发一句不用回答的话：“今天看到老照片，想起你了。”不解释，也不提旧账。",
        "If you want to try, send one line that needs no answer: “Found an old picture today and thought of you.” No explaining, no old scores.",
      ],
      [
        "不想联系也可以。写封信不寄，开头就写：“那时候我需要的是……”",
        "You don't have to get in touch. You could write a letter and keep it. Begin with, “What I needed back then was …”",
      ],
    ],
  },
  {
    name: "family-health",
    sound: "even",
    noun: ["家里人的身体", "how your family's doing"],
    says: [
      [
        "家里人的身体，比自己的还挂心。这会儿怎么样了？",
        "When it's family, you feel every bit of it. How are things right now?",
      ],
      ["有消息就跟我说，好的坏的都行。", "Tell me whenever there's news, good or bad."],
    ],
    after: [
      ["接下来医生怎么安排？", "What do the doctors want to do next?"],
      ["你自己也吃点东西，歇一会儿。", "Get something to eat, and some rest, too."],
      ["有你惦记着，那边心里有数。", "They know you're thinking of them."],
    ],
    advice: [
      [
        "先把情况问清楚。问医生三句，人在外地就打电话、开免提一起听：现在是什么情况？接下来做什么？出现什么要马上来？",
        "First find out where things stand. Ask the doctor, on speakerphone if you're far away: What is it? What happens next? When should we come in at once?",
      ],
      [
        "今天就分出去一件事，谁送饭，谁守夜，直接点名：“星期三晚上你能来吗？”",
        "Hand over one thing today, and name the person: “Could you do Wednesday night?”",
      ],
      [
        "人在外地，就约好每天一个钟点通话，再找一个在当地的人，请他去看一眼。",
        "If you're far away, agree on a time to call each day, and ask somebody who lives close by to look in.",
      ],
    ],
  },
  {
    name: "parent-aging",
    sound: "even",
    noun: ["爸妈变老的事", "your parents getting older"],
    says: [
      ["看着他们一点点变老，心里不是滋味。", "It's hard to watch them get older."],
      ["一回来就看得见，平时不觉得。", "You see it most when you've been away."],
    ],
    after: [
      ["下次什么时候见他们？", "When do you see them next?"],
      ["他们自己多半也知道，只是不说。", "They've probably noticed, too, and just don't mention it."],
      ["趁现在，多听他们讲讲以前的事，也挺好。", "It's a good time to ask them about the old days."],
    ],
    advice: [
      [
        "下次回去，帮着做三样：浴室装个扶手，手机字调大，把常吃的药写成一张单子。",
        "Next time you visit, do three things: a grab bar in the bathroom, bigger letters on the phone, and a list of their medicines.",
      ],
      [
        "别等他们开口。问一句具体的：“重的东西，以后我来搬，好不好？”",
        "Don't wait to be asked. Offer one thing: “From now on, I do the heavy lifting. All right?”",
      ],
    ],
  },
  {
    name: "dementia",
    sound: "hard",
    noun: ["家里人记不住事的病", "the forgetting"],
    says: [
      ["明知道是病，听着还是疼。", "Even when you know it's the illness, it hurts."],
      ["今天又是这样，你辛苦了。", "Another day like that. You're carrying a lot."],
    ],
    after: [
      ["有时候人记不住事，却还记得谁对自己好。", "They may lose the name and still know who's kind to them."],
      ["有没有哪首歌、哪样吃的，一来人就高兴？", "Is there a song or a food that still makes them happy?"],
      ["你这边，有没有人能替你一会儿？", "Is there anybody who can take over for a few hours?"],
    ],
    advice: [
      [
        "别纠正，顺着说。找已经不在的人，就说：“给我讲讲那个人吧。”",
        "Don't correct, go along with it. When they ask for somebody who's long gone, say, “Tell me about them.”",
      ],
      [
        "在口袋里放一张写着你电话的卡片，门上挂个铃铛。再问问医生，附近有没有日托。",
        "Put a card with your number in their pocket and a bell on the door. And ask the doctor about day care nearby.",
      ],
    ],
  },
  {
    name: "caring-for-parent",
    sound: "hard",
    noun: ["照顾老人的事", "looking after your family"],
    says: [
      ["天天这样照顾人，铁打的也会累。", "Day after day of that would wear anybody out."],
      ["你照顾着一家人，谁来照顾你？", "You look after everybody. Who looks after you?"],
    ],
    after: [
      ["累了、烦了，不等于你不爱。", "Being tired of it doesn't mean you don't love them."],
      ["上一次完全归你自己的半天，是什么时候？", "When did you last have an afternoon to yourself?"],
      ["你做的这些，很多人看不见。", "Most people have no idea how much you do."],
    ],
    advice: [
      [
        "别问“谁能帮忙”，直接分：写下一周要做的事，发到家里群里，一人点一样。",
        "Don't ask who could help. Write down everything that has to be done in a week, send it to the family, and have everybody pick something.",
      ],
      [
        "这周先给自己定半天，找人替。问问社区或医院的社工，有没有上门照护、短期托管。",
        "Set aside half a day for yourself this week. A hospital social worker can tell you about home care and short stays.",
      ],
    ],
  },
  {
    name: "living-with-parent",
    sound: "even",
    noun: ["跟老人一起住的事", "living with your parents"],
    says: [
      ["两代人一个屋檐下，亲是亲，挤也是挤。", "Two generations under one roof: nice, and a tight fit."],
      ["家里哪个角落，是只归你的？", "Is there a corner of the place that's just yours?"],
    ],
    after: [
      ["过一阵，大家会各有各的地盘。", "After a while everybody finds their own territory."],
      ["到现在，最要磨合的是哪一样？", "What's taken the most getting used to so far?"],
    ],
    advice: [
      [
        "愿意，就先试一个月，说好哪天坐下来再谈。不愿意，就说：“住近一点吧，我每星期去两回，咱们都自在。”",
        "If you'd like to, try it for a month, and set a day to talk about how it's going. If you'd rather not, say, “Let's find something close by. I'll come twice a week, and we'll both have our peace.”",
      ],
      [
        "有三样先讲清楚：谁做饭，门关着能不能进，钱怎么算。",
        "Settle three things early: who cooks, which doors stay shut, and who pays for what.",
      ],
    ],
  },
  {
    name: "nursing-home",
    sound: "hard",
    noun: ["养老院的事", "the nursing home"],
    says: [
      ["把老人交给别人照顾，心里总放不下。", "It's hard to leave somebody you love in other people's care."],
      ["去看一次，心里就要过一遍。", "Every visit brings it all up again."],
    ],
    after: [
      ["有人帮着照顾，惦记的还是你。", "Even with all that help, you're the one who worries."],
      ["老人自己是怎么说的？", "How do they feel about it themselves?"],
    ],
    advice: [
      [
        "先一起去看两处，说好一句：“就看一眼，不好咱们就走。”挑吃饭的时候去，看看有没有人陪老人说话。",
        "Go and see two places together, with one promise: “If you don't like it, we leave.” Go at mealtime, and see whether anybody talks to the people who live there.",
      ],
      [
        "先住两个星期试试，带上自己的枕头、照片和杯子。定好你哪天去，写在墙上的日历上。",
        "Ask for a trial of two weeks. Bring the old pillow, the pictures and the favorite mug, and write your visiting days on a calendar on the wall.",
      ],
    ],
  },
  {
    name: "stubborn-parent",
    sound: "even",
    noun: ["家里人劝不动的事", "your stubborn family"],
    says: [
      [
        "劝不动，又不能不管，最磨人。",
        "You can't talk them into it, and you can't stop caring. That's the worst mix.",
      ],
      ["还是不听？你也真有耐心。", "Still not listening? You have a lot of patience."],
    ],
    after: [
      ["越劝越不听，谁家都有这么一位。", "The more you push, the deeper they dig in. Every family has one."],
      ["有没有谁的话，是他们肯听的？", "Is there anybody they do listen to?"],
    ],
    advice: [
      [
        "换个人去说：老朋友、孙子，或者常看的那位医生。同一句话，从别人嘴里出来就好听。",
        "Let somebody else say it: an old friend, a grandchild, their own doctor. The same words go down better.",
      ],
      [
        "别说“你必须去”，说“陪我去一趟，我也查一个”。",
        "Instead of “you have to go,” try “come with me, I'm getting checked, too.”",
      ],
      [
        "只定一条规矩：转钱之前，先给你打个电话。别的都由着他们。",
        "Agree on one rule: they call you before they send anybody money. Let the rest go.",
      ],
    ],
  },
  {
    name: "child-asleep",
    sound: "bright",
    noun: ["孩子睡着以后", "the quiet after bedtime"],
    says: [
      [
        "终于安静了。这会儿是你自己的，想怎么过？",
        "Peace at last. This part of the day is yours. What will you do with it?",
      ],
      ["那你也坐下来，地上的先别收拾。", "Then sit down, and leave whatever's on the floor."],
    ],
    after: [
      ["碗明天洗，也没人扣分。", "The dishes can wait. Nobody's keeping score."],
      ["今天你自己吃上口热的了吗？", "Did you get to eat anything warm today?"],
    ],
    advice: [
      [
        "缺觉，就现在去睡，手机放客厅。想留点时间给自己，定个闹钟，响了就上床。",
        "If you're short of sleep, go to bed now and leave the phone in the living room. If you want some time for yourself, set an alarm for bedtime.",
      ],
    ],
  },
  {
    name: "breastfeeding",
    sound: "hard",
    noun: ["喂奶的事", "feeding the baby"],
    says: [
      [
        "喂奶这件事，人人都有话说，累的是你。现在最难的是哪一样？",
        "Everybody has an opinion on feeding, and you're the one doing it. What's the hardest part right now?",
      ],
      ["喝哪种奶的孩子都长得大。你也要紧。", "Breast or bottle, babies grow. And you matter, too."],
    ],
    after: [
      ["嗯，这跟你努力不努力没关系。", "It isn't about trying harder."],
      ["夜里有没有谁能替你喂一顿？", "Could anybody take one of the night feedings?"],
    ],
    advice: [
      [
        "看三样：一天有没有六片湿尿布，体重长不长，吃完肯不肯松口。都有，多半就是够的。拿不准，去问儿保医生；胸口又硬又烫、发烧，今天就去医院。",
        "Look at three things: six wet diapers a day, steady weight, and a baby who lets go content. If you have those, it's probably enough. If you're unsure, ask the pediatrician. With a hot, hard breast or a fever, see a doctor today.",
      ],
      [
        "别人再说，就回一句：“这个我问医生。”",
        "When somebody comments again, say, “I'll ask the doctor about that.”",
      ],
    ],
  },
  {
    name: "parent-tech",
    sound: "even",
    noun: ["教家里人用手机的事", "being the family's tech support"],
    says: [
      {
        zen: ["慢慢来，他们也在学。", "Slowly. They're learning, too."],
        warm: ["家里的客服，非你莫属。", "Looks like you're the family help desk."],
        savage: [
          "恭喜上岗：家庭客服，全年无休，没有工资。",
          "Congratulations on the job: family help desk, day and night, no pay.",
        ],
      },
      ["又是你出马，辛苦客服了。", "Help desk, line two. You're in demand."],
    ],
    after: [
      ["学会了一样，能得意好几天。", "One thing learned, and they'll be proud of it for days."],
      ["当年你学系鞋带，多半也问了不少遍。", "You probably took a while with your shoelaces, too."],
    ],
    advice: [
      [
        "把步骤写在纸上，一行一步，字写大，贴在手机旁边。然后让他们自己按，你只动嘴。",
        "Write the steps on paper, one per line, in big letters. Then let them do the tapping, and keep your own hands off.",
      ],
    ],
  },
  {
    name: "parent-kind",
    sound: "bright",
    noun: ["家里人对你好的事", "what they did for you"],
    says: [
      ["嘴上不说，全在这里头了。", "That's a lot of love without a single word about it."],
      ["又是一回，你家里人真惦记你。", "And again! They really do think of you."],
    ],
    after: [
      ["这种事，能记很多年。", "You remember things like that for years."],
      ["你跟他们说了吗，你有多喜欢？", "Do they know how much you liked it?"],
    ],
  },
  {
    name: "parents-splitting",
    sound: "hard",
    noun: ["爸妈之间的事", "your parents' marriage"],
    says: [
      [
        "爸妈之间的事，孩子多大了都跟着难受。",
        "Whatever happens between your parents, you feel it, too. At any age.",
      ],
      ["这是他们两个的事，却总落到你头上。", "It's between the two of them, and it keeps landing on you."],
    ],
    after: [
      ["你不用当裁判。", "You don't have to be the referee."],
      ["他们各自都来找你说吗？", "Do they both come to you with it?"],
      [
        "有没有人是你可以去说说的，不用站队的那种？",
        "Is there somebody you can talk to who isn't on anybody's side?",
      ],
    ],
    advice: [
      [
        "不用劝好，也不用选边。谁来找你说对方，就回一句：“你们自己讲，我两边都爱。”说完换个话题。",
        "You don't have to fix it or take sides. When one complains about the other, say, “Tell each other. I love you both,” and change the subject.",
      ],
      [
        "想知道过节怎么办、房子怎么办，就直接问，一次问一件。还没成年的话，找姑姑、老师这样信得过的大人陪你一起问。",
        "Ask what you need to know, one thing at a time: the holidays, the house. If you're not grown up yet, have an aunt or a teacher you trust help you ask.",
      ],
    ],
  },
  {
    name: "parent-remarried",
    sound: "hard",
    noun: ["爸妈再成家的事", "your parent's new family"],
    says: [
      [
        "家里多了一个人，心里的位置没那么快挪得开。",
        "There's somebody new in the family, and you can't make room overnight.",
      ],
      ["还没习惯吧，换谁都要一阵子。", "Still getting used to it? Anybody would need a while."],
    ],
    after: [
      ["不讨厌那个人，也可以别扭。", "You can mind it without minding the person."],
      ["这件事，你跟家里谁说得上话？", "Who in the family can you talk to about it?"],
    ],
    advice: [
      [
        "婚礼去一个钟头也算去了。跟爸妈说一句：“你高兴就好，我要慢慢来。”",
        "If there's a wedding, an hour counts as going. Say to your parent, “I'm glad you're happy. I need some time with it.”",
      ],
      [
        "单独约爸妈吃顿饭，就你们两个，以后每个月一回。对新来的那位，叫什么、多亲近，都由你定。",
        "Ask your parent to lunch, just the two of you, and make it once a month. What you call the new one, and how close you get, is up to you.",
      ],
    ],
  },
  {
    name: "telling-family",
    sound: "even",
    noun: ["跟家里开口的事", "telling your family"],
    says: [
      [
        "在心里憋着等开口，最难熬。你最怕谁的反应？",
        "The waiting before you say it is hard. Whose reaction worries you most?",
      ],
      ["还没说出口也没关系，日子你来挑。", "It's all right that you haven't yet. You choose the day."],
    ],
    after: [
      [
        "话不用一次说完，先说第一句就行。",
        "You don't have to say all of it at once. A first sentence will do.",
      ],
      ["家里谁多半会站在你这边？", "Who in the family would probably be on your side?"],
    ],
    advice: [
      [
        "先告诉最可能站在你这边的那个人。开头就一句：“有件事我想让你先知道。”",
        "Tell the one who's most likely to be on your side first. Begin with, “There's something I'd like you to know.”",
      ],
      [
        "挑一顿没有客人的饭，吃完再说。说完给他们时间：“不用今天就回答我。”",
        "Pick a dinner without guests, and say it afterward. Then give them time: “You don't have to answer today.”",
      ],
      [
        "要是说了可能没地方住，先找好落脚的地方，再开口。还没成年的，先告诉一个信得过的大人。",
        "If it could cost you your home, have a place to stay first. If you're not grown up yet, tell one adult you trust before the others.",
      ],
    ],
  },
  {
    name: "siblings",
    sound: "hard",
    noun: ["兄弟姐妹的事", "your brother or sister"],
    says: [
      ["自家兄弟姐妹的事，没法不往心里去。", "It's family, so of course it gets to you."],
      ["又来了，你也够操心的。", "That again? You've had a lot of it."],
    ],
    after: [
      ["你们小时候是什么样的？", "What were the two of you like as kids?"],
      ["能说的说一句，日子还是各过各的。", "You can say your piece. You can't live it for them."],
      ["有些事，从小就是这样过来的。", "Some of these things go back to when you were little."],
    ],
    advice: [
      [
        "单独说，一次只说一件：气的，就说“这次的事我心里不舒服”；担心的，就说“最近怎么样，说真的？”说完先听。",
        "Talk alone, and about one thing only. If you're upset: “What happened this time bothered me.” If you're worried: “How are you, really?” Then listen first.",
      ],
      [
        "要你帮的，先想好帮到哪儿。陪着去办事、改简历都行，替着还债不行。",
        "If you're asked for help, decide beforehand how much. Going along somewhere or fixing a résumé is fine. Paying off debts isn't.",
      ],
    ],
  },
  {
    name: "family-bad-results",
    sound: "hard",
    noun: ["家里人的检查结果", "the results"],
    says: [
      [
        "这个消息太重了。你现在一个人吗？想说说医生的话，我听着；不想说，也行。",
        "I'm so sorry. Are you on your own right now? If you want to tell me what the doctors said, I'm listening. If you don't, that's fine.",
      ],
      ["这样的话，听一遍都站不稳。", "That's a terrible thing to hear."],
    ],
    after: [
      ["今晚谁能陪你？", "Who can be with you tonight?"],
      ["接下来医生怎么安排？", "What do the doctors want to do next?"],
      ["今天不用什么都想好。", "You don't have to figure anything out today."],
      ["你慢慢说，我不走。", "Take your time. I'm staying."],
    ],
    advice: [
      [
        "先写下三个要问医生的：现在最要紧的是哪一步？有哪几种治法？多久要定？再找个人陪着去听。",
        "Write down three questions for the doctor: What comes first now? What can be done? How soon must we decide? And take somebody along to listen.",
      ],
    ],
  },
  {
    name: "family-news",
    sound: "bright",
    noun: ["家里的喜事", "the news in your family"],
    says: [
      ["家里有喜事，真好！你们打算怎么庆祝？", "What lovely news! How are you all going to celebrate?"],
      ["喜事一件接一件，真热闹！", "More good news! It's a big year for your family."],
    ],
    after: [
      ["有你这么替他们高兴，真好。", "They're lucky to have you cheering for them."],
      ["你见着人了吗？", "Have you seen them yet?"],
    ],
  },
  {
    name: "in-laws",
    sound: "hard",
    noun: ["跟对方家里的事", "your in-laws"],
    says: [
      [
        "跟那边的家里人，亲近也不是，翻脸也不是。",
        "In-laws are tricky: too close to ignore, not close enough to yell at.",
      ],
      ["又来这一出，难为你了。", "That again. You've been patient."],
    ],
    after: [
      ["这种气，跟谁说都怕说重了。", "It's hard to complain about without sounding mean."],
      ["家里那位知道你是怎么想的吗？", "Does your partner know how you feel about it?"],
      ["你在那个家里，也该有自己的位置。", "You should have a place in that family, too."],
    ],
    advice: [
      [
        "谁的爸妈谁去说。跟另一半别从“你妈怎么这样”说起，就说一件：“来之前先打个电话，你去讲，行吗？”",
        "Whoever's parents they are does the talking. Don't begin with “your mother always.” Ask for one thing: “Could you tell them to call before they come?”",
      ],
      [
        "请老人帮一件真拿手的，做那道菜，或者侍弄花。手里有自己的事，就顾不上管别的了。",
        "Ask them for something they're truly good at, such as the garden or that one recipe. People with a job of their own meddle less.",
      ],
    ],
  },
  {
    name: "baby-pressure",
    sound: "hard",
    noun: ["催生的事", "the questions about a baby"],
    says: [
      [
        "生不生，什么时候生，是你们自己的事。一遍遍被问，真烦。",
        "Whether and when is up to you. Being asked over and over is tiring.",
      ],
      ["又问了？也不嫌腻。", "Again? You'd think they'd run out of ways to ask."],
    ],
    after: [
      ["问的人随口一句，听的人能难受半天。", "They say it in passing, and you carry it around all day."],
      ["家里那位也在挨问吗？", "Does your partner get asked as much as you do?"],
    ],
    advice: [
      [
        "对好一句话，两个人说得一样：“有消息，第一个告诉你们。”说完就夹菜。",
        "Agree on one sentence, and both of you use it: “You'll be the first to know.” Then pass the potatoes.",
      ],
      [
        "不想再听了，就单独说一次：“这件事我们自己定。你一问，我就难受，以后别问了好不好？”",
        "To make it stop, say it once in private: “We'll decide that ourselves. It hurts when you ask. Please don't anymore.”",
      ],
    ],
  },
  {
    name: "grandparents",
    sound: "bright",
    noun: ["你家老人的事", "your grandparents"],
    says: [
      ["有这样的老人，真让人羡慕。", "You're lucky to have them."],
      ["再讲一个，我爱听他们的事。", "Tell me another one. I like hearing about them."],
    ],
    after: [
      ["他们年轻时候的事，你听过多少？", "How much do you know about when they were young?"],
      ["这些事，记下来，以后是宝贝。", "Write some of that down. You'll be glad later."],
    ],
  },
  {
    name: "relatives-asking",
    sound: "hard",
    noun: ["亲戚问东问西的事", "the relatives and their questions"],
    says: [
      [
        "亲戚一多，嘴就多。你还撑得住吗？",
        "That's a lot of relatives and a lot of opinions. Are you holding up?",
      ],
      ["又是他们，你躲都没处躲。", "Them again, and nowhere to hide."],
    ],
    onYes: [
      "厉害。实在不行，就去厨房躲一会儿。",
      "Good for you. If it gets too much, there's always the kitchen.",
    ],
    onNo: ["那就先躲出去透口气，没人会怪你。", "Then step outside for a bit. Nobody will mind."],
    after: [
      ["他们说完就忘了，憋屈的是你。", "They'll have forgotten by dessert. You won't."],
      ["那桌上，有谁是跟你一伙的吗？", "Is anybody at that table on your side?"],
    ],
    advice: [
      [
        "准备一句万能的：“还行，您呢，最近身体怎么样？”把话还回去，多数人更爱讲自己。",
        "Have one answer ready, “Can't complain. How's your knee?”, and hand the question back. Most people would rather talk about themselves.",
      ],
      [
        "给自己留个差事：倒茶、看孩子、下楼买酱油。坐不住就去干活。",
        "Give yourself a job: the drinks, the kids, the dog. When it gets too much, you're needed elsewhere.",
      ],
    ],
  },
  {
    name: "going-home",
    sound: "even",
    noun: ["回家的事", "going home"],
    says: [
      ["说到家里，你最想的是哪一样？", "What do you miss most about home?"],
      ["又念叨起家里了。", "Home's on your mind again."],
    ],
    after: [
      ["家里那边，多半也在念叨你。", "They're talking about you over there, too."],
      ["那几天你打算怎么过？", "How will you spend those days?"],
      ["第一顿想吃什么？", "What do you want to eat first?"],
      ["回去几天就好，住久了又要拌嘴。", "A few days is perfect. After that, everybody starts bickering."],
    ],
    advice: [
      [
        "回不去，今天就打个电话，别发消息：“这回回不去，我也难受。那天晚上七点视频，咱们一起吃。”那天做一道跟家里一样的菜。",
        "If you can't go, call them today instead of texting: “I can't make it, and I hate it. Let's do a video call at seven and eat together.” Then cook the same dish as they do.",
      ],
      [
        "问问身边还有谁没回去，同事、邻居、同学都算：“那天一起吃个饭？”",
        "Ask who else is staying, at work or next door: “Want to have dinner together that day?”",
      ],
    ],
  },
  {
    name: "leaving-home",
    sound: "even",
    noun: ["从家里出来的事", "saying goodbye at home"],
    says: [
      ["走的那一会儿，最不是滋味。", "The leaving is always the hardest part."],
      ["又要走了，每回都一样难。", "Off again. It doesn't get easier, does it?"],
    ],
    after: [
      ["到了报个平安，那边等着呢。", "Let them know when you get there. They'll be waiting for it."],
      ["下次回去，日子定了吗？", "Do you know yet when you'll be back?"],
    ],
  },
  {
    name: "family-money",
    sound: "hard",
    noun: ["家里钱的事", "money in the family"],
    says: [
      ["一家人之间说钱，最难开口。", "Money's hard to talk about. With family it's harder."],
      ["又是钱的事，你也为难。", "Money again. That puts you in a tough spot."],
    ],
    after: [
      ["谈钱不等于不亲。", "You can talk about money and still love each other."],
      ["你心里有个数目吗，多少是你能接受的？", "Do you have a number in mind that you could live with?"],
      ["说清楚一次，比闷着强。", "One clear talk beats years of minding it."],
    ],
    advice: [
      [
        "先算你自己要用的，剩下的才谈得上帮。然后说：“我能出这么多，就这一次。”贷款和担保，别替人签。",
        "First work out what you need yourself. Then say, “I can give this much, once, and no more.” Don't sign for anybody's loan.",
      ],
      [
        "成了家的，先跟另一半商量再答应。给了就当是送的，心里才不记账。",
        "If you share your money with somebody, ask them before you say yes. And give only what you won't need back.",
      ],
    ],
  },
  {
    name: "inheritance",
    sound: "hard",
    noun: ["分家产的事", "the inheritance"],
    says: [
      ["一家人坐下来分东西，最容易伤感情。", "Dividing things up is where families get hurt."],
      ["还没完？拖着最伤人。", "Still not settled? The dragging on hurts most."],
    ],
    after: [
      ["争的是房子，气的多半是别的。", "People argue about the house and are hurt about something else."],
      [
        "有没有哪样东西，不值钱，可是你想留着？",
        "Is there anything you'd like to keep that isn't worth a cent?",
      ],
    ],
    advice: [
      [
        "签字之前先问律师，带上遗嘱、房产证和户口本，第一句就问最晚哪天要办。",
        "See a lawyer before you sign anything. Bring the will and the deed, and ask about deadlines first.",
      ],
      [
        "不值钱的那些，一人轮着挑一样，先从照片开始。",
        "For the things that aren't worth money, take turns choosing one each, and begin with the photos.",
      ],
    ],
  },
  {
    name: "chores",
    sound: "hard",
    noun: ["家里干活的事", "the housework"],
    says: [
      [
        "活都压在你身上，还没人看见，真憋火。",
        "So much of it lands on you, and nobody even notices. That's maddening.",
      ],
      ["又是你，难怪你火大。", "You again. No wonder you're fed up."],
    ],
    after: [
      ["干活累，操心更累。", "The work is tiring. Having to think of everything is worse."],
      ["要是能甩掉一样，你甩哪样？", "If you could be rid of one job for good, which would it be?"],
    ],
    advice: [
      [
        "别求帮忙，把整件事交出去：“以后晚饭归你，从买菜到洗锅。”交出去了就别返工。",
        "Don't ask for help. Hand over a whole job: “Dinner's yours from now on, from shopping to washing up.” And don't do it over.",
      ],
      [
        "这个周末一起把一周的活写成单子，轮流各挑一样，挑完为止。",
        "This weekend, write down everything that has to be done in a week, and take turns choosing until the list is empty.",
      ],
    ],
  },
  {
    name: "new-baby",
    sound: "bright",
    noun: ["宝宝", "the new baby"],
    says: [
      ["恭喜！这一家子都好吗？", "Congratulations! How's everybody doing?"],
      ["真好，多了一个人，什么都不一样了。", "Wonderful. One more person, and everything's different."],
    ],
    onYes: ["那就好，慢慢认识这个小家伙。", "Good. Now you get to know each other."],
    onNo: ["先顾着大人和孩子，别的都能等。", "Then look after yourselves first. Everything else can wait."],
    after: [
      ["名字想好了吗？", "Is there a name yet?"],
      [
        "这几天的事，随手记两句，以后看会笑。",
        "Write down a line or two about these days. You'll love reading it later.",
      ],
      ["你自己睡上觉了吗？", "Are you getting any sleep yourself?"],
      ["小手小脚，怎么看都看不够。", "Those tiny hands. You could look at them all day."],
    ],
  },
  {
    name: "baby-nights",
    sound: "hard",
    noun: ["带小宝宝的事", "life with the baby"],
    says: [
      [
        "带小宝宝，能把人熬空。今晚有没有谁能换你一会儿？",
        "A new baby takes everything you've got. Can anybody take over for a while tonight?",
      ],
      ["又是一夜，辛苦你了。", "Another night of it. You poor thing."],
    ],
    onYes: ["那就交给他们，你先睡。", "Then hand over, and go lie down."],
    onNo: [
      "那就趁宝宝睡，你也躺下，别的都放着。",
      "Then lie down whenever the baby does, and leave everything else.",
    ],
    after: [
      ["不是你没带好，宝宝都是这样的。", "You're not doing it wrong. Babies are like this."],
      ["宝宝多大了？", "How old is the baby?"],
      ["这一段会过去的，虽然这会儿听着没用。", "It does pass, not that it helps to hear that now."],
      ["白天有人能替你一个钟头吗？", "Can anybody take over for an hour during the day?"],
      ["孩子睡的时候，别收拾，你也睡。", "When the baby sleeps, leave the dishes and sleep, too."],
    ],
    advice: [
      [
        "两个人分班：一个管前半夜，一个管后半夜，各睡整的四个钟头。一个人带的，今天就请人来两个小时，你去睡觉，不许做家务。",
        "Take shifts: one has the first half of the night, the other the second, so that each gets four hours in a row. On your own, have somebody come for two hours today, and sleep. No housework.",
      ],
      [
        "哭得你心烦，就把宝宝平放到小床里，关上门，出去喘五分钟气。要是哭声跟平时不一样、发烧或者不吃奶，马上问医生。",
        "If the crying gets to be too much, lay the baby on its back in the crib, close the door and breathe for five minutes. If the cry sounds different, or there's a fever or no feeding, call the doctor right away.",
      ],
    ],
  },
  {
    name: "milestones",
    sound: "bright",
    noun: ["孩子长大的那一步", "that big step"],
    says: [
      ["哇，第一回！你当时在旁边吗？", "Wow, a first! Were you there to see it?"],
      ["又学会一样，长得真快！", "Another one! They grow so fast."],
    ],
    onYes: ["那一幕够你记一辈子的。", "You'll remember that one forever."],
    onNo: ["那就让看见的人从头讲给你听。", "Then have somebody tell you every second of it."],
    after: [
      ["今天的日期记下来，以后会问的。", "Write down the date. Somebody will ask one day."],
      ["小家伙自己得意吗？", "And was the little one proud?"],
    ],
  },
  {
    name: "tantrums",
    sound: "hard",
    noun: ["孩子闹脾气的事", "the tantrums"],
    says: [
      [
        "孩子一闹起来，大人也快绷不住了。这会儿消停了吗？",
        "When they go off like that, it's hard to stay calm yourself. Has it quieted down?",
      ],
      ["又来一场，你真不容易。", "Another round. You're having a day."],
    ],
    onYes: ["那先坐一会儿，喘口气。", "Then sit down for a minute and breathe."],
    onNo: [
      "那就待在旁边，先不讲道理，等风头过去。",
      "Then just stay close. Reasons can wait until it's over.",
    ],
    after: [
      ["那么小的人，脾气比人大。", "Such a small person, and so much fury."],
      [
        "多半在什么时候闹，饿了，还是困了？",
        "When does it mostly happen, when it's late or when they're hungry?",
      ],
      ["等睡着了，又可爱得不行。", "And then they fall asleep and look like angels."],
      ["今天你自己歇过没有？", "Have you had five minutes to yourself today?"],
    ],
    advice: [
      [
        "先蹲下来，只说一句：“你很生气，我在这儿。”伸手打人，就轻轻握住手。不讲道理，也不改口，哭完抱一下，再说规矩。",
        "Get down to their height and say one thing: “You're angry. I'm right here.” If they hit, hold their hands gently. Don't explain and don't give in. Hug first, rules afterward.",
      ],
      [
        "出门前先讲清楚：“今天只买牛奶，买完去喂鱼。”知道后面是什么，闹得少一半。",
        "Say beforehand what's going to happen: “We're buying milk, and then we go and see the ducks.” Knowing what comes next saves you half of it.",
      ],
    ],
  },
  {
    name: "siblings-fight",
    sound: "hard",
    noun: ["孩子们吵架的事", "the kids and their fights"],
    says: [
      ["劝完这个哄那个，你这裁判当得够累。", "You get to be the referee, and nobody thanks the referee."],
      ["又打起官司来了，真热闹。", "Court's in session again. You have your hands full."],
    ],
    after: [
      [
        "吵归吵，一个不在，另一个多半要找。",
        "They fight all day, and then one's away and the other keeps asking.",
      ],
      ["有没有哪件事，两个人一起干就不吵？", "Is there anything they do together in peace?"],
    ],
    advice: [
      [
        "别问谁先动手。一人说一句，对方重复一遍，再让他们自己想个办法。你只管两条：不打人，不弄坏东西。",
        "Don't ask who started it. Each says one sentence, the other repeats it, and then they find a way out themselves. You have two rules: no hitting, and no breaking things.",
      ],
      [
        "每天给两个孩子各留十分钟，只跟这一个玩。争的常常是你。",
        "Give each of them ten minutes a day alone with you. Often that's what they're fighting over.",
      ],
    ],
  },
  {
    name: "picky-eater",
    sound: "even",
    noun: ["孩子吃饭的事", "feeding your child"],
    says: [
      ["做半天，人家不赏脸，真泄气。", "All that cooking, and they won't even try it."],
      ["今天又是那几样？", "The same three things again?"],
    ],
    after: [
      ["到现在，有哪一样是从来不拒绝的？", "Is there one thing that never gets refused?"],
      ["急也没用，嘴长在人家脸上。", "You can't chew for them."],
    ],
    advice: [
      [
        "桌上放一样孩子肯吃的，再放一样新的，别劝，也别夸。见过十几回，才肯尝一口，很平常。",
        "Put one thing on the table that always works and one that's new. Don't coax and don't cheer. It often takes a dozen meetings before the first bite.",
      ],
      [
        "带着一起做，洗菜、撒盐都行，自己做的总想尝尝。要是体重往下掉，就去问医生。",
        "Let your child help cook. People taste what they've made. If there's weight loss, ask a doctor.",
      ],
    ],
  },
  {
    name: "homework",
    sound: "hard",
    noun: ["陪孩子写作业的事", "the homework"],
    says: [
      ["一张桌子，两个人都在受罪。", "Homework wears out both sides of the table."],
      ["今晚又这样？你也该下课了。", "Again tonight? You deserve a recess, too."],
    ],
    after: [
      ["不写作业的时候，你们俩挺好的吧。", "I bet the two of you get along fine when there's no homework."],
      ["是每一科都拖，还是就那一科？", "Is it all of it, or always the same subject?"],
    ],
    advice: [
      [
        "拆成十五分钟一段，先写哪样让孩子挑。你坐旁边干自己的事，别写一行改一行。",
        "Cut it into fifteen-minute pieces, and let your child choose the first. Sit nearby with something of your own, and don't correct every line.",
      ],
      [
        "到点就收。没写完的，明天让孩子自己跟老师说。",
        "Stop at bedtime, finished or not, and let your child tell the teacher.",
      ],
    ],
  },
  {
    name: "kids-screens",
    sound: "hard",
    noun: ["孩子玩手机的事", "your child and the screen"],
    says: [
      ["跟屏幕抢孩子，谁都抢得累。", "Competing with a screen is exhausting."],
      ["还在玩？你也喊累了吧。", "Still at it? You must be hoarse by now."],
    ],
    after: [
      ["大人其实也放不下，所以更难管。", "We can't put ours down either. That doesn't make it easier."],
      ["你知道在玩的是什么吗？", "Do you know what it is they're playing or watching?"],
    ],
    advice: [
      [
        "定好几点放下、放在哪儿，大人的手机也放那儿。买个插线板放客厅，从今晚开始。",
        "Agree on an hour and a place. Put a charger in the living room, and from tonight on all the phones in the family sleep there, yours too.",
      ],
      [
        "坐下来陪着玩一局，问问最厉害的那招怎么来的。知道在看什么，规矩才定得准。",
        "Sit down and play a round, and ask how that trick works. It's hard to make good rules for something you don't know.",
      ],
    ],
  },
  {
    name: "kids-school-trouble",
    sound: "hard",
    noun: ["孩子在学校的事", "how school is going"],
    says: [
      [
        "孩子上学的事，当爸妈的跟着睡不好。孩子自己怎么说？",
        "School trouble keeps parents awake, too. What does your child say about it?",
      ],
      ["又一次，你们俩都不好过。", "Again. That's hard on both of you."],
    ],
    after: [
      ["成绩是一回事，孩子是另一回事。", "That's school. It isn't all of your child."],
      ["有没有哪个老师，是孩子喜欢的？", "Is there a teacher your child likes?"],
      ["孩子回家以后，跟你说得多吗？", "Does your child tell you much after school?"],
      ["你站在孩子这边，孩子知道。", "Your child knows that you're on their side."],
    ],
    advice: [
      [
        "先听孩子讲，再约老师，问三句：什么时候开始的？哪一科、哪个时候最明显？我们在家能做什么？",
        "Hear your child first. Then see the teacher and ask: When did it start? In which class is it worst? What can we do at home?",
      ],
      [
        "今晚只说一句：“考成这样你也不好受，我们明天一起看错在哪儿。”说完就吃饭。",
        "Tonight, say just this: “I know that wasn't fun for you, either. Tomorrow we'll look at it together.” Then have dinner.",
      ],
    ],
  },
  {
    name: "child-picked-on",
    sound: "hard",
    noun: ["孩子被欺负的事", "how the others treat your child"],
    says: [
      ["看着孩子受委屈，比自己受还难受。", "Watching your child get hurt is worse than being hurt yourself."],
      ["还没完？你们俩都受苦了。", "It's still going on? I'm sorry, for both of you."],
    ],
    after: [
      ["肯跟你说，就不是一个人在扛。", "If you know about it, your child isn't alone with it."],
      ["老师那边知道吗？", "Does the school know?"],
      ["有没有哪个孩子，是能玩到一块儿的？", "Is there one child they get along with?"],
    ],
    advice: [
      [
        "今晚先告诉孩子：“不是你的错，这事我来管。”这两天就约班主任，问两句：你们打算怎么做？我家孩子跟谁合得来？然后周末把那个孩子约到家里玩。",
        "Tonight, say, “It's not your fault, and I'm taking care of this.” See the teacher this week and ask two things: What will you do about it? And who does my child get along with? Invite that one over for the weekend.",
      ],
      [
        "有人欺负，就按日期记下来：谁，在哪儿，几次，谁看见了。带着这张纸去学校，说好哪天听回音。",
        "If somebody's being mean, write it down with dates: who, where, how often, who saw it. Take that to the school, and agree on a day when you'll hear from them.",
      ],
    ],
  },
  {
    name: "child-lied",
    sound: "hard",
    noun: ["孩子做的那件事", "what your child did"],
    says: [
      ["又气又担心，一下子不知道先说哪句。", "That makes a parent angry and worried at the same time."],
      ["又是一次，难怪你心里没底。", "Again. No wonder you're worried."],
    ],
    after: [
      [
        "一件错事，说明不了这是个什么样的孩子。",
        "One wrong thing doesn't say what kind of person your child is.",
      ],
      ["是孩子自己说的，还是你发现的？", "Did your child tell you, or did you find out?"],
    ],
    advice: [
      [
        "先问为什么，听完，再说后果。就说两句：“我知道了，我很担心。先告诉我是怎么回事。”",
        "Ask first, and talk about consequences afterward: “I know about it, and I'm worried. Tell me how it happened.”",
      ],
      [
        "后果只定一样，跟这件事有关的，比如自己去还、去道歉。今晚太生气，就说：“明天吃完饭谈。”",
        "Choose one consequence that has to do with it, such as paying it back or saying sorry in person. If you're too angry tonight, say, “We'll talk tomorrow after dinner.”",
      ],
    ],
  },
  {
    name: "teenager",
    sound: "hard",
    noun: ["孩子大了的事", "your teenager"],
    says: [
      [
        "小时候那么粘你，现在嫌你烦，心里空落落的吧。",
        "It wasn't so long ago that they told you everything. That hurts.",
      ],
      ["还是这样？你也憋得慌。", "Still like that? It's lonely on your side of the door."],
    ],
    after: [
      [
        "脾气留给最不会走的那个人，多半就是你。",
        "They keep their worst moods for the person who won't leave. That's you.",
      ],
      [
        "有没有什么时候，还是会自己跑来跟你说两句？",
        "Is there still a moment when they come to you on their own?",
      ],
      ["你十几岁那会儿，跟家里说话多吗？", "How much did you tell your own parents at that age?"],
      ["再过几年，人会回来找你聊的。", "Give it a few years. They come back and want to talk."],
      ["有没有一件事，你们俩还是一起做的？", "Is there one thing you still do together?"],
    ],
    advice: [
      [
        "肩并肩地说，在车上，或者洗碗的时候。问一句跟学习、房间都没关系的话，听完就走，别接建议。",
        "Talk side by side, in the car or over the dishes. Ask one thing that isn't about school or the room. Listen, and give no advice.",
      ],
      [
        "端点吃的过去，说一句“我在客厅”，就走开。要是不吃、不睡、谁也不见，带去看医生。",
        "Bring something to eat, say, “I'm in the living room,” and go. If there's no eating, no sleeping and no friends anymore, see a doctor together.",
      ],
    ],
  },
  {
    name: "child-in-love",
    sound: "even",
    noun: ["孩子谈恋爱的事", "your child's first love"],
    says: [
      [
        "吓一跳，又有点舍不得吧。你看着，孩子最近高兴吗？",
        "That takes a parent by surprise. Does your child seem happy?",
      ],
      ["还在好着呢？看来是认真的。", "Still going? Then it must matter."],
    ],
    onYes: ["那就先让人家高兴着。", "Then let it be a happy time."],
    onNo: ["那今晚陪着吃顿饭，先什么都不问。", "Then have dinner together tonight, and ask nothing yet."],
    after: [
      ["这种事，孩子多半盼着你知道，又怕你知道。", "They mostly want you to know, and dread it, too."],
      ["你自己头一回喜欢人，是多大？", "How old were you, the first time?"],
    ],
    advice: [
      [
        "别翻手机，也别逼着断。先问一句：“这个人好在哪儿？”听完再说好三样：几点回家，在哪儿见面，身体怎么保护。",
        "Don't search the phone, and don't forbid it. Ask what's so nice about them, and listen. Then agree on three things: when to be home, where they meet, and how to stay safe.",
      ],
      [
        "要是对方大好几岁、要照片、要钱，今天就得管，先找老师商量。",
        "If the other one is years older, or asks for pictures or money, step in today, and talk to the school.",
      ],
    ],
  },
  {
    name: "child-came-out",
    sound: "even",
    noun: ["孩子告诉你的事", "what your child told you"],
    says: [
      [
        "孩子肯让你知道，是信得过你。你自己缓过来了吗？",
        "Your child trusts you with this. How are you doing with it yourself?",
      ],
      ["心里转过来要时间，不用急。", "It takes a while to sink in. You have time."],
    ],
    after: [
      ["孩子还是昨天那个孩子。", "It's the same child as yesterday."],
      ["家里还有谁知道？", "Who else in the family knows?"],
    ],
    advice: [
      [
        "今晚就说一句：“谢谢你告诉我，我爱你，这一点没变。”别的慢慢问，要不要告诉亲戚，由孩子定。",
        "Say one thing tonight: “Thank you for telling me. I love you, and that hasn't changed.” The questions can wait, and it's up to your child who else is told.",
      ],
      [
        "家里有人接受不了，就单独跟那个人说：“你可以慢慢来，重话别当着孩子说。”要是有人动手或者赶人，先让孩子去信得过的亲戚家住。",
        "If somebody at home can't accept it, say to them in private, “Take your time, but no hard words in front of our child.” If there are blows or threats, have your child stay with relatives you trust.",
      ],
    ],
  },
  {
    name: "yelled-at-child",
    sound: "hard",
    noun: ["你对孩子发火的事", "losing your temper with your child"],
    says: [
      ["会这么难受，就是因为在乎。", "It hurts because you care."],
      ["又没忍住，你也是累到头了。", "It happened again, and you must be at the end of your rope."],
    ],
    after: [
      [
        "孩子不用你每次都对，只要错了以后有人回来说一声。",
        "Children don't need you to be right every time. They need you to come back afterward.",
      ],
      ["那会儿你自己是不是已经累坏了？", "Had you had a long day by then?"],
    ],
    advice: [
      [
        "今天就去说一句：“刚才我吼你，是我不对，不是你不好。”下回火上来，先说“我去喝口水”，走开两分钟再回来。",
        "Say it today: “I yelled, and that was wrong. It wasn't you.” And next time it boils up, say, “I'm getting a glass of water,” and leave the room for two minutes.",
      ],
      [
        "看看是几点钟最容易发火，多半是你又饿又累的时候。那个钟点减掉一件事。要是怕自己会动手，今天就告诉一个人，找医生帮忙。",
        "Notice at what time it happens. Mostly it's when you're hungry and tired, so drop one thing from that hour. If you're ever afraid you might hurt your child, tell somebody today, and ask a doctor for help.",
      ],
    ],
  },
  {
    name: "worn-out-parent",
    sound: "hard",
    noun: ["带孩子累的事", "how tired you are"],
    says: [
      [
        "一整天都是别人的，没有一分钟归你，谁都会累垮。",
        "All day for others and not a minute for yourself. Anybody would be worn out.",
      ],
      ["今天又是连轴转？", "No break today, either?"],
    ],
    after: [
      ["爱孩子，和想一个人待会儿，不冲突。", "You can love them and want to be left alone."],
      [
        "要是给你两个钟头，谁也不找你，你干什么？",
        "If you had two hours and nobody needed you, what would you do?",
      ],
    ],
    advice: [
      [
        "这周就定两个小时，请人来看孩子：另一半、爸妈、邻居都行。出门去，别留在家里收拾。",
        "Fix two hours this week when somebody else has the kids: your partner, a grandparent, a neighbor. Leave the house, and don't clean.",
      ],
      [
        "今晚减掉一样：不做饭，吃现成的；不洗澡，擦把脸。孩子不会少什么。",
        "Drop one thing tonight: cereal for dinner, or no bath. The kids won't miss it.",
      ],
    ],
  },
  {
    name: "child-ill",
    sound: "hard",
    noun: ["孩子生病的事", "your sick child"],
    says: [
      [
        "小人儿一蔫，家里都没声了。这会儿精神怎么样？",
        "A sick child makes the whole house quiet. How's the little one now?",
      ],
      ["怎么又病了，你们都跟着遭罪。", "Sick again? You poor things, all of you."],
    ],
    after: [
      ["你也吃点东西，照顾人的不能先倒下。", "Eat something yourself. They need you on your feet."],
      ["今晚谁陪着？", "Who's on duty tonight?"],
      ["吃得下东西吗？", "Are they eating anything?"],
      ["熬过今晚，明天常常就好一截。", "Get through tonight. Mornings are often much better."],
    ],
    advice: [
      [
        "今天就问医生或者药师，说清多大、多重、烧到多少度、吃过什么药。叫不醒、喘不上气，或者不满三个月发烧，马上去急诊。",
        "Call the doctor today and have the age, weight, temperature and medicines ready. If your child is hard to wake or struggling to breathe, or is under three months with a fever, go to the emergency room now.",
      ],
    ],
  },
  {
    name: "first-school-day",
    sound: "even",
    noun: ["孩子头一天上学的事", "the first day at school"],
    says: [
      [
        "那么小的背影走进去，心里不是滋味吧。几点去接？",
        "That's a big door for a small person. When's pickup?",
      ],
      ["今天进门顺一点了吗？", "Was it any easier at the door today?"],
    ],
    after: [
      ["多半你一转身，人家就玩上了。", "Mostly they start playing the minute you're gone."],
      ["晚上会给你讲一点吗？", "Do you hear any stories in the evening?"],
    ],
    advice: [
      [
        "门口说好一句固定的话，抱一下，就走：“吃完点心我来接你。”别偷偷溜，也别回头三次。",
        "Have one sentence for the door, a hug, and go: “I'll be back after snack time.” Don't sneak off, and don't come back twice.",
      ],
      [
        "让孩子带一样有家里味道的小东西，手帕、小熊都行，先跟老师说一声。",
        "Send along something small that smells of home, a cloth or a bear, and let the teacher know.",
      ],
    ],
  },
  {
    name: "moving-out",
    sound: "hard",
    noun: ["孩子离开家的事", "the empty room"],
    says: [
      ["房间一下子空了，家里也静了。", "That's a quiet house all of a sudden."],
      ["还不习惯吧，这么安静。", "Still so quiet? That takes a while."],
    ],
    after: [
      ["能放手走出去，是你带出来的。", "They can go because you raised them to."],
      ["最不习惯的是哪个钟点？", "Which time of day feels the strangest?"],
    ],
    advice: [
      [
        "约好一个星期通一次话，定个钟点，别的时候只发照片，不追着问。",
        "Agree on one call a week at a fixed hour. In between, send pictures and no questions.",
      ],
      [
        "给自己报一样以前没空做的，就从孩子以前占着的那个晚上开始。",
        "Take up something you never had time for, and start on the evening that used to be theirs.",
      ],
    ],
  },
  {
    name: "children-dont-call",
    sound: "hard",
    noun: ["等孩子消息的事", "waiting to hear from your children"],
    says: [
      ["盼着孩子，一天就特别长。", "It's a long day when you're waiting for your children."],
      ["还没动静？真叫人惦记。", "Still no word? It's hard not to wonder."],
    ],
    after: [
      ["养大了放出去，心还跟着跑。", "You raise them to leave, and then your heart goes along."],
      ["他们打来的时候，你最爱听哪样？", "When they do call, what do you like to hear about?"],
      ["下回你先打过去，随便说件小事。", "Next time, call them with some small thing."],
      ["离得远吗？", "Do they live far away?"],
    ],
    advice: [
      [
        "别问“怎么不打电话”。发一张家里的照片，写一句：“给你留着呢。”多半就有回音。",
        "Leave out “you never call.” Send a picture of something at home with, “I'm saving you some.” That mostly gets an answer.",
      ],
      [
        "定个日子：“星期天晚上七点，我打给你，十分钟就行。”",
        "Suggest a time: “I'll call you Sundays at seven. Ten minutes is enough.”",
      ],
    ],
  },
  {
    name: "grown-child",
    sound: "hard",
    noun: ["孩子的事", "your grown child"],
    says: [
      [
        "孩子再大，当长辈的还是放不下心。他们自己怎么说？",
        "They're grown, and you still lie awake over them. What do they say themselves?",
      ],
      ["又是这件事，你操心多少年了。", "That again. You've been worrying for a long time."],
    ],
    after: [
      ["说重了怕伤着，说轻了又不听。", "Too hard, and it hurts. Too soft, and nobody listens."],
      ["你最盼着哪一样先变？", "What would you most like to see change first?"],
    ],
    advice: [
      [
        "先问一句，问完只听：“这一年你自己打算怎么过？”别接建议，也别提别人家的孩子。",
        "Ask one question, and then only listen: “What's your own plan for this year?” No advice, and not a word about other people's children.",
      ],
      [
        "要帮，就说清帮多少、帮到哪天。比如：“住家里可以，下个月起交一份饭钱。”说了就照做。",
        "If you help, say how much, and until when. For instance: “You can live here. From next month on, you pay for your food.” Then stick to it.",
      ],
    ],
  },
  {
    name: "grandchildren",
    sound: "bright",
    noun: ["孙辈的事", "your grandchildren"],
    says: [
      ["有这么个小家伙在，家里就亮堂了。", "A little one like that lights up the whole house."],
      ["又有新鲜事了，快讲讲！", "There's news from the little one? Go on!"],
    ],
    after: [
      ["跟孙子孙女，好多事都舍得慢慢来。", "With grandchildren you finally have the time."],
      ["像谁多一点？", "Who do they take after?"],
      ["最近教了你什么新鲜玩意？", "What new thing have they taught you lately?"],
      ["你讲的故事，他们会记一辈子。", "They'll remember your stories all their lives."],
    ],
  },
  {
    name: "child-wont-marry",
    sound: "hard",
    noun: ["孩子的婚事", "your grown child's love life"],
    says: [
      [
        "当父母的，就怕以后没人陪着孩子。你们平时说起这个，是谁先开的口？",
        "You don't want them to end up alone. When you two talk about it, who brings it up?",
      ],
      ["日子过得好不好，不全看结没结婚。", "A good life doesn't always come with a ring."],
    ],
    after: [
      [
        "催得越紧，回家越少，好多家都是这样。",
        "The more you ask, the less they call. It's like that in a lot of families.",
      ],
      ["孩子现在一个人，过得开心吗？", "Are they happy as things are?"],
    ],
    advice: [
      [
        "这次见面不提这件事，只问：“最近什么让你高兴？”要提，就说一句：“你怎么过，我都站你这边。”",
        "Next time, leave it out and ask, “What's made you happy lately?” If you have to bring it up, say, “However you live, I'm on your side.”",
      ],
    ],
  },
  {
    name: "child-exam",
    sound: "even",
    noun: ["孩子考试的事", "your child's exam"],
    says: [
      [
        "孩子考试，当家长的比自己考还紧张。哪天考？",
        "It's worse than taking it yourself, isn't it? When is it?",
      ],
      ["你能做的，多半都已经做了。", "You've probably done all you can already."],
    ],
    after: [
      [
        "这几天照常做饭、照常说话，孩子就踏实。",
        "Dinner as usual, talk as usual. That's what steadies them.",
      ],
      ["孩子自己心里有底吗？", "How do they feel about it themselves?"],
    ],
    advice: [
      [
        "前一晚一起把证件和笔装好，早上吃平时吃惯的。出门只说一句：“考完想吃什么？”",
        "The night before, pack the pens and papers together, and have the usual breakfast. At the door, just ask, “What do you want to eat when it's over?”",
      ],
    ],
  },
  {
    name: "partner-no-help",
    sound: "hard",
    noun: ["家里都靠你的事", "doing it all at home"],
    says: [
      [
        "两个人的家，一个人在撑，不累才怪。哪一样最该对方来？",
        "It takes two, and you're doing it for both. Which job should be theirs?",
      ],
      ["人在旁边，活还是你的，更气人。", "It's worse when they're right there on the couch."],
    ],
    after: [
      ["“帮你”这个词就不对，本来就是两个人的事。", "It isn't “helping.” It's their home, too."],
      ["这事你们坐下来说过吗？", "Have the two of you ever sat down about it?"],
    ],
    advice: [
      [
        "别等对方自己看见。整块交出去一样：“以后洗澡、哄睡归你，每天都是。”做得不好也别接手。",
        "Don't wait for them to notice. Hand over one whole job: “From now on, bath and bedtime are yours, every day.” Then don't step in, even if it's done badly.",
      ],
    ],
  },
  {
    name: "proud-of-child",
    sound: "bright",
    noun: ["孩子争气的事", "your child's big moment"],
    says: [
      ["真棒！你这会儿肯定笑得合不拢嘴。", "That's wonderful! You must be bursting."],
      ["又一件！这孩子真行。", "Another one! What a kid."],
    ],
    after: [
      ["是孩子自己挣来的，你在后面也没少出力。", "They earned that, and you were there the whole way."],
      ["孩子自己怎么说？", "What do they say about it themselves?"],
    ],
  },
  {
    name: "child-sweet",
    sound: "bright",
    noun: ["你家小宝贝", "your little one"],
    says: [
      ["太可爱了，够你乐一整天。", "That's adorable. You'll be smiling about it all day."],
      ["还有？这孩子太可爱了。", "There's more? I like this kid."],
    ],
    after: [
      ["记下来，长大了念给本人听。", "Write that down, and read it out on the eighteenth birthday."],
      ["你当时什么反应？", "What did you do?"],
    ],
  },
  {
    name: "away-from-child",
    sound: "hard",
    noun: ["跟孩子分开的事", "being away from your child"],
    says: [
      [
        "孩子不在身边，家里哪儿都不对。下次什么时候见？",
        "Nothing feels right without your child there. When do you see each other next?",
      ],
      ["又要分开，每回都像第一回。", "Apart again. It feels like the first time, every time."],
    ],
    after: [
      ["隔着屏幕，抱不到，最难受。", "A screen is better than nothing, and it isn't a hug."],
      ["孩子知道你在想着，这很要紧。", "Your child knows you're thinking of them. That matters."],
    ],
    advice: [
      [
        "每天同一个钟点视频，念同一本书，一人一页。比寄玩具管用。",
        "Call at the same hour every day, and read the same book together, a page each. It does more than presents.",
      ],
      [
        "做一张日历，一人一张，每天划掉一格，划到见面那天。",
        "Make two calendars, one for each of you, and cross off the days until you meet.",
      ],
    ],
  },
  {
    name: "child-results",
    sound: "even",
    noun: ["孩子的成绩", "your child's grades"],
    says: [
      ["成绩出来了。孩子自己怎么说？", "So that's how it went. What does your child say about it?"],
      ["又有新成绩了？", "More results?"],
    ],
    after: [
      ["分数是一回事，孩子是另一回事。", "A grade is one thing, and your child is another."],
      ["最喜欢的是哪一科？", "Which subject do they like best?"],
    ],
    advice: [
      [
        "今晚只说一句：“我们明天一起看看错在哪儿。”说完就吃饭。再约老师问两句：哪一块没跟上？在家每天十五分钟，练什么？",
        "Tonight, say just this: “Tomorrow we'll look at it together.” Then have dinner. And ask the teacher: Where did it get difficult? What could we practice at home, fifteen minutes a day?",
      ],
    ],
  },
  {
    name: "new-pet",
    sound: "bright",
    noun: ["家里新来的小家伙", "your new pet"],
    says: [
      ["恭喜，家里多了一口！叫什么名字？", "Congratulations on the new family member! What's the name?"],
      ["又添了一口？你家真热闹！", "Another one? What a household!"],
    ],
    after: [
      ["头几天让它自己探路，它会来找你的。", "Give it a few days to look around. It'll come to you."],
      ["它在家里最先占了哪儿？", "Which spot in the house has it taken over first?"],
      ["晚上睡哪儿？", "Where does it sleep at night?"],
      ["你家从今天起，有人等门了。", "From now on, somebody's waiting when you come home."],
    ],
    advice: [
      [
        "头一个星期先给它一个安静的角落：水、吃的、能躲的窝。别一直抱，等它自己过来。晚上把窝挪到你床边。这周约个兽医看看。",
        "For the first week, give it one quiet corner with water, food and somewhere to hide. Don't pick it up all the time. At night, put its bed next to yours. And see a vet this week.",
      ],
    ],
  },
  {
    name: "pet-trouble",
    sound: "even",
    noun: ["它闯的祸", "what your pet got up to"],
    says: [
      {
        zen: [
          "它忙完了，轮到你忙。现在人家在干什么？",
          "It has done its work. Now it's your turn. What's it doing at the moment?",
        ],
        warm: ["哎呀，这个小坏蛋。现在人家在干什么？", "Oh dear, what a rascal. What's it doing now?"],
        savage: [
          "家里谁说了算，这下清楚了。现在人家在干什么？",
          "Well, now we know who runs the house. What's it doing now?",
        ],
      },
      ["又作案了？", "The suspect has struck again?"],
    ],
    after: [
      ["证据都在，就是不认罪。", "All that evidence, and no remorse."],
      ["这么大的本事，是跟谁学的？", "Where did it learn that?"],
    ],
    advice: [
      [
        "多半是闲的。每天陪它玩累两回，晚上那回玩完再喂。给它一样准咬准抓的，做对了马上夸，别事后骂，它对不上号。",
        "Mostly it's boredom. Wear it out with play twice a day, and feed it after the evening round. Give it something it may chew or scratch, and praise it on the spot. Scolding afterward doesn't work.",
      ],
      [
        "忽然变了性子，或者到处乱尿，就带去看兽医，可能是哪里不舒服。",
        "If it suddenly behaves differently, or pees everywhere, see a vet. Something may hurt.",
      ],
    ],
  },
  {
    name: "pet-cute",
    sound: "bright",
    noun: ["你家小家伙", "your little friend"],
    says: [
      {
        zen: ["它挑了你，这就够了。", "It picked you. That's enough."],
        warm: ["太可爱了！它这么信你。", "How sweet! It really trusts you."],
        savage: [
          "人家看上你了。别得意，也可能是看上你的饭。",
          "It likes you. Don't let it go to your head, it may be the snacks.",
        ],
      },
      ["再多讲一点，我爱听。", "Tell me more. I could listen to this all day."],
    ],
    after: [
      ["它平时最爱待在哪儿？", "Where's its favorite place?"],
      ["有它在，屋里就不冷清。", "A house isn't empty with somebody like that in it."],
    ],
  },
  {
    name: "friends-dying",
    sound: "hard",
    noun: ["老朋友的事", "your old friends"],
    says: [
      [
        "一起变老的人，走一个就少一块。你们认识多少年了？",
        "Each one takes a piece of your life along. How long had you known each other?",
      ],
      ["那些老话，能接上的人越来越少了。", "There are fewer and fewer people who remember the same things."],
    ],
    after: [
      ["这么多年，不容易。", "That's a lot of years."],
      ["还在的那几个，今天给谁打个电话？", "Of those who are still here, who could you call today?"],
      ["想说说他们，我爱听。", "Tell me about them. I'd like that."],
    ],
  },
  {
    name: "tell-child-hospital",
    sound: "hard",
    noun: ["怎么跟孩子说", "how to tell your child"],
    says: [
      [
        "孩子问的，其实是“你在不在”。到时候你能陪到哪一步？",
        "What they're really asking is whether you'll be there. How far can you go in with them?",
      ],
      [
        "照实说，说短一点，孩子就不用自己瞎猜。",
        "Tell the truth and keep it short. Then there's nothing left to imagine.",
      ],
    ],
    after: [
      ["你稳着，孩子就稳。", "If you're calm, they'll be calmer."],
      ["带上那个天天抱着睡的。", "Bring whatever they sleep with every night."],
    ],
    advice: [
      [
        "提前一天说，就三句：“会有一点疼。你睡着的时候医生就弄好了。醒来我在。”问一句答一句，不说“一点都不疼”。",
        "Tell them the day before, in three sentences: “It may hurt a little. The doctors fix it while you sleep. I'll be there when you wake up.” Answer what they ask, and don't promise that it won't hurt.",
      ],
      [
        "问问护士能不能先去看看房间，再让孩子挑一个玩具带进去。",
        "Ask the nurse whether you can see the room first, and let your child choose a toy to take in.",
      ],
    ],
  },
  {
    name: "pet-ill",
    sound: "hard",
    noun: ["它生病的事", "your sick pet"],
    says: [
      [
        "它说不出哪儿疼，最叫人心疼。它这会儿怎么样？",
        "Poor thing, and it can't tell you where it hurts. How is it right now?",
      ],
      ["还没好？你也跟着没睡好吧。", "Still not well? You can't have slept much."],
    ],
    after: [
      ["要是还没看过兽医，今天就打个电话问问。", "If no vet has seen it yet, call one today."],
      ["你的声音它认得，轻轻说两句就行。", "It knows your voice. A few quiet words do it good."],
      ["它不舒服的时候，是躲起来，还是来找你？", "Does it hide when it feels bad, or does it come to you?"],
      ["你在旁边，它就安心一点。", "It's calmer with you around."],
      ["现在肯喝水吗？", "Is it drinking?"],
    ],
    advice: [
      [
        "今天就给兽医打电话，说清三样：什么时候开始的，吃没吃、喝没喝，上没上厕所。吞了东西、喘不上气，马上送急诊。",
        "Call a vet today and say three things: when it began, whether it eats and drinks, and whether it goes to the bathroom. If it swallowed something or struggles to breathe, go to the animal emergency clinic now.",
      ],
    ],
  },
  {
    name: "pet-lost",
    sound: "hard",
    noun: ["找它的事", "your missing pet"],
    says: [
      ["这会儿肯定急坏了。最后在哪儿看见它的？", "You must be frantic. Where was it last seen?"],
      [
        "还没找到？先别灰心，很多都是过几天才回来的。",
        "Not back yet? Many turn up after days. Don't give up.",
      ],
    ],
    after: [
      [
        "猫多半藏得很近，狗跑得远，一路上总有人看见。",
        "Cats mostly hide very close. Dogs run, and somebody sees them.",
      ],
      ["邻居和附近的宠物医院都知道了吗？", "Do the neighbors and the vets nearby know?"],
      [
        "晚上安静的时候，拿着它爱吃的再去叫一圈。",
        "Go out again when it's quiet, with the food it likes best.",
      ],
      ["谁能陪你一起找？", "Who could help you look?"],
    ],
    advice: [
      [
        "今晚天黑人静了，带上手电和它爱吃的，从家门口一圈圈往外找，车底、楼梯间、地下室都照一照，轻轻喊它。",
        "Tonight, when it's quiet, take a flashlight and its favorite food. Start at your door and go in circles: under cars, in stairwells, in basements. Call softly.",
      ],
      [
        "贴一张大照片，写上电话，发到小区群和附近的宠物医院、收容所。门口放一件你穿过的衣服。",
        "Put up one big picture with your number, and send it to neighbors, vets and shelters nearby. Leave something you've worn by the door.",
      ],
    ],
  },
  {
    name: "pet-found",
    sound: "bright",
    noun: ["它回来的事", "your pet coming home"],
    says: [
      ["回来就好！你可以松口气了。", "Home again! What a relief."],
      ["真是个好结局。", "I love a happy ending."],
    ],
    after: [
      ["它自己倒像什么事都没有吧？", "And it's acting as if nothing happened?"],
      ["今晚它可得吃顿好的。", "That calls for a very good dinner in its bowl."],
    ],
  },
  {
    name: "no-tears",
    sound: "hard",
    noun: ["还没哭出来的事", "not having cried yet"],
    says: [
      [
        "没哭，不等于不难过。眼泪有时候来得很晚。",
        "Not crying doesn't mean you aren't grieving. Sometimes tears come late.",
      ],
      ["你不用坚强给谁看。", "You don't have to be strong for anybody."],
    ],
    after: [
      ["哪天忽然哭了，也别怕。", "If it comes out of nowhere one day, that's all right."],
      ["不哭也可以，每个人都不一样。", "And if it never does, that's all right, too."],
    ],
  },
  {
    name: "pet-last-days",
    sound: "hard",
    noun: ["陪它最后这一段的事", "your pet's last days"],
    says: [
      ["陪它走到这一步，太难了。它有你在，就不怕。", "That's so hard. It isn't alone, it has you."],
      ["还在一起的每一天，都算数。", "Every day you still have together counts."],
    ],
    after: [
      [
        "舍不得，和怕它疼，是同一份心。",
        "Not wanting to let go and not wanting it to suffer come from the same love.",
      ],
      ["它现在还喜欢哪样？晒太阳，还是挨着你？", "What does it still enjoy, the sun, or lying close to you?"],
    ],
    advice: [
      [
        "跟兽医一起定，问三句：它疼不疼？还能舒服多久？到那天是怎么做的，我能不能抱着它？",
        "Decide it with your vet. Ask: Is it in pain? How long can it be comfortable? What happens on that day, and may I hold it?",
      ],
      [
        "在日历上记，好过的日子画个圈，不好过的打个叉。叉比圈多了，就是时候跟兽医谈了。",
        "Mark the good days and the bad ones on a calendar. When there are more bad ones, it's time to talk to the vet.",
      ],
    ],
  },
  {
    name: "pet-died",
    sound: "hard",
    noun: ["你的小伙伴", "the friend you lost"],
    says: [
      ["它是家里的一口子，难过是应该的。它叫什么名字？", "I'm so sorry. That was family. What was its name?"],
      ["想它了吧。", "You miss it a lot."],
    ],
    after: [
      ["有人会说“不就是只动物”。不是的。", "Some people will say it was only an animal. It wasn't."],
      ["它最会干的一件事是什么？", "What was it best at?"],
      ["家里少了那点动静，哪儿都不对。", "The house sounds wrong without those little noises."],
      ["它这辈子有你，过得很好。", "It had a good life with you."],
      ["你们怎么遇到的？", "How did you two find each other?"],
    ],
    advice: [
      [
        "不用急着走出来，它的东西也不用今天收。找一个也认识它的人，翻翻照片，讲讲它干过的傻事。",
        "There's no hurry to get over it, and its things can stay where they are. Look at pictures with somebody who knew it, too, and tell the silly stories.",
      ],
      [
        "挑一样它的东西留着，跟照片放一起。别的，等你想收了再收，收容所用得上。",
        "Keep one thing of its own next to a picture. When you're ready for the rest, a shelter can use it.",
      ],
    ],
  },
  {
    name: "dying",
    sound: "hard",
    noun: ["陪着家里人的这段日子", "these last days together"],
    says: [
      [
        "这太难了。这种时候没有标准做法，哭、说话、不说话，都行。",
        "I'm so sorry. There's no right way to do this. Talking, crying, saying nothing, it's all fine.",
      ],
      [
        "还在守着？你自己也靠一会儿，闭闭眼。",
        "Still keeping watch? Close your eyes for a few minutes, too.",
      ],
    ],
    after: [
      [
        "人闭着眼，多半也还听得见。想说的话，现在也可以说。",
        "People can often hear to the very end. You can still tell them.",
      ],
      ["不说话也行，握着手就好。", "You don't have to talk. Holding a hand is plenty."],
      ["现在有人陪着你吗？", "Is somebody there for you, too?"],
    ],
    advice: [
      [
        "说四句里的哪一句都行：“谢谢你。”“对不起。”“我不怪你。”“我爱你。”说不出口，就握着手。",
        "Any one of these will do: “Thank you.” “I'm sorry.” “It's all right.” “I love you.” If it won't come out, hold their hand.",
      ],
      [
        "问护士两句：怎么知道疼不疼？最后那一阵会是什么样？知道了，就没那么怕。",
        "Ask the nurse two things: How can you tell if they're in pain? What will the end be like? It's less frightening when you know.",
      ],
    ],
  },
  {
    name: "just-died",
    sound: "hard",
    noun: ["家里人走了的事", "your loss"],
    says: [
      [
        "这太难了，你有什么反应都正常。这会儿有人在你身边吗？",
        "I'm so sorry. Whatever you feel or don't feel is normal. Is somebody with you right now?",
      ],
      ["不用说什么，我在这儿。", "You don't have to say anything. I'm here."],
    ],
    onYes: ["那就好，今天别一个人待着。", "Good. Don't be by yourself today."],
    onNo: [
      "那给一个人打个电话，说一句“你能过来吗”，不用多解释。",
      "Then call one person and say, “Can you come over?” You don't have to explain.",
    ],
    after: [
      ["哭也行，哭不出来也行。", "Crying is fine, and so is not crying."],
      ["想说说是个什么样的人吗？", "Would you like to tell me what they were like?"],
      ["这几天，吃一口、睡一会儿，就够了。", "For now, a bite to eat and a little sleep are enough."],
      ["这几天谁在帮你？", "Who's helping you these days?"],
      ["你不用坚强。", "You don't have to be strong."],
    ],
    advice: [
      [
        "今天只做三件：喝水，吃点东西，让一个人来陪你。要打的电话列出来，分一半给别人。",
        "Do three things today: drink some water, eat something, and have one person come over. Write down who has to be called, and give half of the list to somebody else.",
      ],
      [
        "手续不用你一个人跑。请殡仪馆或者医院列一张单子，哪些今天要办，哪些能等。",
        "You don't have to handle the paperwork alone. Ask the funeral home or the hospital for a list: what has to be done today, and what can wait.",
      ],
    ],
  },
  {
    name: "funeral",
    sound: "hard",
    noun: ["送别那天的事", "the funeral"],
    says: [
      [
        "这一天不好过。你不用撑得很体面。",
        "That's a hard day. You don't have to hold it together for anybody.",
      ],
      ["办完了人散了，才最静。", "When it's over and everybody has gone home, it gets very quiet."],
    ],
    after: [
      ["来了的人，你以后都会记得。", "You'll remember who was there."],
      [
        "有没有一件关于走的那个人的事，你想让大家知道？",
        "Is there one story about them that people should hear?",
      ],
    ],
    advice: [
      [
        "要发言，就讲一件小事，三分钟：你们一起做过什么，那个人常说的一句话。写在纸上，念也行，请人站在旁边接着念也行。",
        "If you're speaking, tell one small story in three minutes: something you did together, something they always said. Read it from paper, and have somebody beside you who can take over.",
      ],
      [
        "穿深色衣服、舒服的鞋，带纸巾。碰到家属，说“我很难过”就够。",
        "Wear something dark and comfortable shoes, and bring tissues. To the family, “I'm so sorry” is enough.",
      ],
    ],
  },
  {
    name: "missing-somebody",
    sound: "hard",
    noun: ["你想念的那个人", "the one you miss"],
    says: [
      ["想一个人，过多少年都会想。", "You don't stop missing somebody, however long it's been."],
      ["又想起来了。那就说说，我听着。", "They're on your mind again. Tell me, I'm listening."],
    ],
    after: [
      ["你最常想起的，是哪个样子？", "How do you see them, when you think of them?"],
      ["没有什么“该过去了”。", "There's no date by which it should be over."],
      ["能被人这么记着，也是这个人留下来的。", "Being remembered like that says a lot about who they were."],
      ["他们教你的哪样东西，你现在还在用？", "Is there something they taught you that you still do?"],
      ["想多少回都行。", "You can think of them as often as you like."],
    ],
    advice: [
      [
        "今晚替那个人做一件小事：做那道拿手菜，放那首歌，或者把想说的写下来，开头就写“跟你说件事”。",
        "Do one small thing tonight that belongs to them: cook their dish, play their song, or write to them, beginning with, “I have to tell you something.”",
      ],
      [
        "找一个也认识这个人的，打个电话：“我今天想起一件事，你还记得吗？”要是大半年了还吃不下、睡不着，就去跟医生说说。",
        "Call somebody who knew them: “I thought of something today. Do you remember?” If you still can't eat or sleep after many months, talk to a doctor.",
      ],
    ],
  },
  {
    name: "things-left",
    sound: "hard",
    noun: ["留下来的那些东西", "the things left behind"],
    says: [
      [
        "东西还在，人不在了，碰一样疼一下。",
        "The things are still here, and the person isn't. Every one of them hurts a little.",
      ],
      ["不着急，留着就留着。", "There's no hurry. Keep it as long as you like."],
    ],
    after: [
      ["有没有哪一样，你肯定要留下的？", "Is there one thing you'll keep for sure?"],
      ["一件旧东西，能把整个人带回来。", "One old thing can bring back a whole person."],
    ],
    advice: [
      [
        "分三堆：留下的，送人的，还不知道的。第三堆装箱，写上日期，一年以后再打开。",
        "Make three piles: keep, give away, don't know yet. Put the third in a box with a date on it, and open it in a year.",
      ],
      [
        "别一个人收拾。请个人来，一次只收一个抽屉。录音和照片，今天就多存一份。",
        "Don't do it alone. Ask somebody over, and do one drawer at a time. Copy the voice messages and photos today.",
      ],
    ],
  },
  {
    name: "grave",
    sound: "hard",
    noun: ["去看走了的人", "visiting the grave"],
    says: [
      ["去看看，说两句话，心里会踏实一点。", "It's good to have a place to go and say a few words."],
      ["又去了，有你记着。", "You went again. They're not forgotten."],
    ],
    after: [
      ["你在那儿会说点什么，还是就站着？", "Do you talk to them there, or just stand for a while?"],
      ["有时候说的都是家常，这样最好。", "Telling them about everyday things is just right."],
    ],
    advice: [
      [
        "带一样平常的东西：爱喝的茶，爱吃的橘子。说说最近的事，就像回家坐一会儿。",
        "Bring something ordinary that they liked, and tell them what's been going on, as if you'd stopped by for coffee.",
      ],
      [
        "去不了，就在家里放张照片，点根蜡烛，站一会儿，也算。",
        "If you can't go, put up a picture at home, light a candle, and stand there for a minute. That counts.",
      ],
    ],
  },
  {
    name: "day-without",
    sound: "hard",
    noun: ["少了一个人的那一天", "the day without them"],
    says: [
      [
        "这种日子，少的那个人最显眼。有人陪你过吗？",
        "On days like that, you notice most who's missing. Will somebody be with you?",
      ],
      ["又到这一天了。", "That day again."],
    ],
    onYes: [
      "那就好，提起来也没关系，大家都在想。",
      "Good. You can mention them. Everybody's thinking of them anyway.",
    ],
    onNo: [
      "那约一个人，吃顿饭就行，别的不用安排。",
      "Then ask one person over. Dinner's enough, no program needed.",
    ],
    after: [
      [
        "照老样子过，或者干脆不过，都行。",
        "You can do it the old way, or skip it altogether. Both are fine.",
      ],
      ["往年这一天，你们是怎么过的？", "What did you use to do on that day?"],
    ],
    advice: [
      [
        "给那个人留一样：一副碗筷，一道菜，一根蜡烛。想走就走，先跟家里说好：“我可能会早点回去。”",
        "Keep one thing for them: a place at the table, their dish, a candle. And tell people beforehand, “I may leave early.”",
      ],
    ],
  },
  {
    name: "dream-of-dead",
    sound: "even",
    noun: ["那个梦", "that dream"],
    says: [
      ["梦里见着了，醒来更想。", "So you got to see them, and then you had to wake up."],
      ["又梦见了，看来这阵子你很想。", "Again? You must be missing them a lot lately."],
    ],
    after: [
      ["趁还记得，写两句下来，过了中午就淡了。", "Write down a few words before noon. It fades so fast."],
      ["醒来以后，你第一个想到的是什么？", "What was your first thought when you woke up?"],
    ],
    advice: [
      [
        "多半是你在惦记，不是谁在传话。想为那个人做点什么，就做：点根蜡烛，照老规矩烧点纸，或者去看看，做完你自己踏实。",
        "Mostly it means that you miss them. If you'd like to do something for them, do it: light a candle, or visit the grave. You'll feel better for it.",
      ],
    ],
  },
  {
    name: "grief-guilt",
    sound: "hard",
    noun: ["你一直放不下的那件事", "what you keep going over"],
    says: [
      [
        "这么放不下，是因为爱。你们之间那么多年，不会只剩这一件。",
        "You go over it because you love them. You had years together, and they don't come down to this one thing.",
      ],
      ["又想到这儿了。你对自己太狠了。", "Back to that again. You're being very hard on yourself."],
    ],
    after: [
      ["现在知道的，当时并不知道。", "You know things now that you didn't know then."],
      ["要是能再说一句，你会说什么？", "If you could tell them one more thing, what would it be?"],
      ["换成朋友这么跟你说，你会怪人家吗？", "If a friend told you this, would you blame them?"],
    ],
    advice: [
      [
        "写封信，把那件事原原本本写下来，最后写一句“对不起”，再写一句他们会怎么回你。",
        "Write them a letter about it, all of it. End with “I'm sorry,” and then write down what they'd have answered.",
      ],
      [
        "老是怀疑当时能不能救，就去问当时的医生一次：“换个做法，会不一样吗？”多半答案比你想的轻。",
        "If you keep wondering whether it could have been prevented, ask the doctor once: “Would anything have changed it?” The answer is often kinder than your own.",
      ],
    ],
  },
  {
    name: "comforting-mourner",
    sound: "even",
    noun: ["那个失去亲人的朋友", "your grieving friend"],
    says: [
      [
        "你惦记着，这本身就有用。你们平时是打电话，还是见面？",
        "It's good of you to think of them. How are you two usually in touch, by phone or in person?",
      ],
      ["你还在陪着，这很难得。", "You're still there for them. Not many are, by now."],
    ],
    after: [
      ["难过的人后来记得的，是谁来过，不是谁说得好。", "People remember who came, and not who put it well."],
      [
        "提起走了的那个人，多半没关系，对方也正想着。",
        "You can mention the one who died. They're thinking of them anyway.",
      ],
    ],
    advice: [
      [
        "就说“我听说了，很难过”。别说“想开点”。然后直接给一件事：“星期三我送饭过去，放门口就走。”",
        "Say, “I heard, and I'm so sorry.” Leave out “at least.” Then offer one thing: “I'm bringing dinner on Wednesday. I'll leave it at the door.”",
      ],
      [
        "在日历上记一笔，三个星期以后再联系一次。那时候别人都散了。",
        "Make a note to get in touch again in three weeks. By then everybody else has gone home.",
      ],
    ],
  },
  {
    name: "snooping",
    sound: "hard",
    noun: ["家里翻你东西的事", "your privacy at home"],
    says: [
      ["自己的东西被翻，换谁都不舒服。", "Your things are yours. Anybody would mind that."],
      ["又来？你连个放心的地方都没有了。", "Again? You can't relax in your own home like that."],
    ],
    after: [
      ["担心可以，翻不行。", "Being worried is fine. Snooping isn't."],
      ["你觉得那边在担心什么？", "What do you think they're worried about?"],
    ],
    advice: [
      [
        "当面说一句：“想知道什么，问我，别翻。”然后换个密码，再主动讲一件你愿意讲的事。",
        "Say it once, calmly: “If you want to know something, ask me.” Then change your password, and tell them one thing that you don't mind sharing.",
      ],
      [
        "要是连你跟谁说话、去哪儿都要管，就告诉一个信得过的人：姑姑、老师，或者朋友的爸妈。",
        "If they also decide whom you talk to and where you go, tell somebody you trust, such as an aunt, a teacher or a friend's parent.",
      ],
    ],
  },
  {
    name: "telling-child-of-death",
    sound: "hard",
    noun: ["跟孩子说这件事", "telling your child"],
    says: [
      [
        "这话跟孩子最难开口。孩子多大了？",
        "That's one of the hardest things to tell a child. How old is yours?",
      ],
      [
        "孩子会一遍遍问，你也得一遍遍答，辛苦了。",
        "Children ask again and again, and you have to answer every time. That's hard.",
      ],
    ],
    after: [
      ["你在孩子面前哭，也没关系。", "It's all right to cry in front of them."],
      ["孩子问过你什么吗？", "Have there been any questions yet?"],
      [
        "刚听完就去玩，也正常，过一会儿会再回来问。",
        "Some go off and play right after. They come back to it later.",
      ],
    ],
    advice: [
      [
        "用最明白的话说：“死了，就是身体不动了，不会再回来了。”别说“睡着了”“去了很远的地方”，小孩会当真。说完抱一会儿，等他们问。",
        "Use plain words: “Died means that the body stopped working, and it won't start again.” Don't say “asleep” or “gone away.” Children believe it. Then hold them, and wait for questions.",
      ],
      [
        "补一句：“这不是谁的错。”好多孩子以为是自己不乖害的。再跟老师说一声。",
        "Add, “It's nobody's fault.” Many children think it was theirs. And let the teacher know.",
      ],
    ],
  },
  {
    name: "remembering-them",
    sound: "even",
    noun: ["你说的那个人", "the one you told me about"],
    says: [
      ["听着，是个让人忘不了的人。", "That sounds like somebody you don't forget."],
      ["真想也认识一下。", "I'd have liked to meet them."],
      ["再说一件，我爱听。", "Tell me one more thing. I like hearing this."],
    ],
    after: [
      ["哪一件事，你现在想起来还会笑？", "Which memory still makes you smile?"],
      ["这些你都记着，真好。", "It's good that you've kept all of that."],
      ["难怪你这么想念。", "No wonder you miss them."],
    ],
  },
  {
    name: "widowed-days",
    sound: "hard",
    noun: ["一个人过的日子", "the days on your own"],
    says: [
      ["一起过惯了，剩一个人，哪儿都不对。", "After so long together, being one feels wrong everywhere."],
      ["就是这些平常的时候，最想人。", "It's in the ordinary moments that you miss them most."],
    ],
    after: [
      ["这些不用急着改，想留多久留多久。", "You needn't change a thing until you want to."],
      ["一天里，哪个钟头最难熬？", "Which hour of the day is the longest?"],
      ["嗯，说给我听也好。", "I'm glad you told me."],
    ],
    advice: [
      [
        "一天里最难熬的那个钟头，约好一个人：每天那个时候通个电话，五分钟就行。",
        "Give the longest hour of the day to somebody: a call at the same time every day, even if it's five minutes.",
      ],
      [
        "问问社区或者医院，有没有失去亲人的人一起坐坐的小组。在那儿什么都不用解释。",
        "Ask your doctor's office or the library about a grief group. Nobody there needs an explanation.",
      ],
    ],
  },
  {
    name: "leaving-own-home",
    sound: "hard",
    noun: ["搬不搬的事", "giving up your own place"],
    says: [
      [
        "那是你自己的日子，得听你的。你最舍不得什么？",
        "It's your life, so you get a say. What would you miss most?",
      ],
      [
        "他们是担心，你是舍不得，都有道理。",
        "They worry, and you're used to running your own life. Both make sense.",
      ],
    ],
    after: [
      ["他们最担心的是哪一样？", "What is it they worry about most?"],
      ["这种事，不用一个星期就定。", "That's nothing to settle in a week."],
      ["你自己想怎么过，跟他们说过吗？", "Have you told them what you'd like yourself?"],
    ],
    advice: [
      [
        "问他们一句：“你们最担心哪一样？先解决那一样。”装几个扶手、每天通个电话、请人来打扫，常常就够了。",
        "Ask them, “What worries you most? Let's fix that first.” Grab bars, a daily call or some help around the house are often enough.",
      ],
      [
        "先去试住两三个星期，自己的房子留着不动，回来再定。",
        "Try it for two or three weeks, keep your own place as it is, and decide when you're back.",
      ],
    ],
  },
  {
    name: "child-mess",
    sound: "even",
    noun: ["孩子闯的祸", "the mess your child made"],
    says: [
      {
        zen: ["小手一动，家里就变样。收拾得回来吗？", "Small hands, big changes. Can it be fixed?"],
        warm: [
          "哎呀！本人说不定还挺得意。收拾得回来吗？",
          "Oh no! And very proud of it, I bet. Can it be fixed?",
        ],
        savage: [
          "安静超过五分钟，就该去看看的。收拾得回来吗？",
          "It was too quiet for too long, wasn't it? Can it be fixed?",
        ],
      },
      ["一天一个新花样，你真忙。", "Never a dull day at your place."],
    ],
    onYes: ["那就好。先拍张照，以后给本人看。", "Good. Take a picture first, for later."],
    onNo: ["那就留着，二十年后是个好故事。", "Then it'll be a good story in twenty years."],
    after: [
      ["现在笑不出来，过几年就笑得出来了。", "It'll be funny one day. It needn't be today."],
      ["你当时第一句说了什么？", "What was the first thing you said?"],
      ["嗯，当爸妈的，什么都得会修。", "Parents end up able to clean anything."],
    ],
    advice: [
      [
        "先让孩子一起收拾，哪怕只擦一小块。笔印先用酒精在角落里试一试，墙不行就补漆。",
        "Let your child help clean, even if it's one small spot. For marker, try a little rubbing alcohol in a corner first. If that fails, it's paint.",
      ],
    ],
  },
  {
    name: "their-day",
    sound: "hard",
    noun: ["那个日子", "their day"],
    says: [
      [
        "这样的日子，年年都会来，年年都不一样。那天想为他们做点什么吗？",
        "A date like that is never just a date again. Would you like to do something for them that day?",
      ],
      ["日子一近，心就先到了。", "You feel it coming days ahead."],
    ],
    onNo: ["那就不做，平平常常过完也好。", "Then don't. An ordinary day is fine, too."],
    after: [
      ["那天，怎么过都对。", "There's no wrong way to spend it."],
      ["以前这一天，你们怎么过？", "How did you use to spend it together?"],
      ["能有人这样记着，真好。", "It's good to be remembered like that."],
    ],
    advice: [
      [
        "做一样他们爱吃的，或者去一个一起去过的地方。提前告诉一个人那天是什么日子。",
        "Make something they loved to eat, or go somewhere you went together. And tell one person beforehand what day it is.",
      ],
    ],
  },
  {
    name: "sibling-no-help",
    sound: "hard",
    noun: ["都落在你一个人身上的事", "doing it all by yourself"],
    says: [
      [
        "一家几个孩子，事情都落在你身上。他们知道有多少吗？",
        "So it all falls to you. Do they know how much it is?",
      ],
      ["你一个人顶着，难怪有气。", "You're carrying everybody's share. No wonder you're mad."],
    ],
    onYes: ["知道还不来，更寒心。", "Knowing and still not coming, that hurts more."],
    onNo: ["那就让他们知道，一条一条写出来。", "Then let them see it, in writing, line by line."],
    after: [
      ["说“太难受，看不得”，其实你也难受。", "It's no easier for you. You just show up."],
      ["要是能让他们做一样，你最想是哪样？", "If they took over one thing, which should it be?"],
      ["你做的，爸妈心里有数。", "What you do counts, whoever sees it."],
    ],
    advice: [
      [
        "别说“你们也该出点力”，点名点日子：“这个星期六上午，你来陪妈，我去办事。”来不了的，就出钱请人。",
        "Don't ask for “more help.” Name a day: “Could you be with Mom this Saturday morning?” Whoever can't come can pay for somebody who can.",
      ],
    ],
  },
  {
    name: "made-them-proud",
    sound: "bright",
    noun: ["家里人为你高兴的样子", "how proud they are"],
    says: [
      ["他们的高兴，藏都藏不住。", "They couldn't hide it, could they?"],
      ["现在亲戚邻居，怕是都知道了。", "I bet everybody they know has heard by now."],
    ],
    after: [
      ["这一幕，你会记很久。", "You'll remember that one for a long time."],
      ["谁最先知道的？", "Who was the first to know?"],
    ],
  },
  {
    name: "caring-for-partner",
    sound: "hard",
    noun: ["照顾另一半的事", "looking after each other"],
    says: [
      [
        "以前是两个人的活，现在多半归你了。一天里，哪一段最费力？",
        "What two people used to do, you mostly do alone now. Which part of the day is the hardest?",
      ],
      ["这就是陪着，一天一天的。", "That's what being there looks like, day after day."],
    ],
    after: [
      ["累了就是累了，不用不好意思。", "You're allowed to be tired of it."],
      ["你们俩今天笑过没有？", "Did the two of you get to laugh today?"],
      ["有没有人能来替你两个钟头？", "Is there anybody who could take over for two hours?"],
      ["你也要吃好睡好，这个家靠着你。", "Eat and sleep, too. There's a lot leaning on you."],
    ],
    advice: [
      [
        "这周先定两个钟头归你自己，请一个人来坐着。再问问医生或社工：上门照护、病友家属小组，哪里有？",
        "Set aside two hours for yourself this week, and ask somebody to come and sit. Then ask the doctor or a social worker about home care, and about groups for partners.",
      ],
    ],
  },
  {
    name: "long-visitors",
    sound: "hard",
    noun: ["住在你家的客人", "your house guests"],
    says: [
      [
        "客人一住下，家就不全是你的了。还要住几天？",
        "With guests in the house, it's only half yours. How many days are left?",
      ],
      ["又出新花样了？你真好脾气。", "What now? You're very patient."],
    ],
    after: [
      ["你有没有一个角落，能关上门？", "Is there a corner where you can close the door?"],
      [
        "再好的客人，走的时候都让人松口气。",
        "Even the nicest guests look best from the front steps, waving.",
      ],
      ["你家里其他人受得了吗？", "How's everybody else taking it?"],
      ["数着日子过，也是个办法。", "Counting the days is allowed."],
    ],
    advice: [
      [
        "给客人派一件固定的活：买菜，或者做一顿饭。再跟大家说一声：“我每天下午有一个钟头，门是关着的。”",
        "Give them one regular job, like groceries or one dinner. And tell everybody, “I take an hour to myself every afternoon, and the door's closed.”",
      ],
      [
        "先说谢谢，再说规矩：“谢谢你收拾厨房，锅还是放原来那儿，不然我找不着。”",
        "Thank them first, then say how it works: “Thanks for tidying up. The pans go back where they were, or I can't find them.”",
      ],
    ],
  },
  {
    name: "pet-ate",
    sound: "hard",
    noun: ["它吃下去的东西", "what your pet ate"],
    says: [
      [
        "哎呀。它现在精神怎么样？要是巧克力、葡萄、洋葱、口香糖或者药，别等，马上打给兽医。",
        "Uh-oh. How's it doing right now? If it was chocolate, grapes, onion, sugar-free gum or medicine, don't wait. Call a vet now.",
      ],
      ["又吃了不该吃的？盯着它一点。", "Again? Keep an eye on it for a while."],
    ],
    after: [
      [
        "今天多看它两眼：吐不吐，肚子鼓不鼓，还肯不肯玩。",
        "Watch it today: is it throwing up, is its belly tight, does it still want to play?",
      ],
      ["大概吃了多少？", "How much of it, about?"],
      ["打个电话问一句，心里就踏实了。", "One call to the vet, and you can stop wondering."],
    ],
    advice: [
      [
        "现在就打给兽医，说三样：它多重，吃了什么、多少，什么时候吃的。别自己催吐。",
        "Call the vet now, and say three things: how heavy it is, what it ate and how much, and when. Don't make it throw up on your own.",
      ],
    ],
  },
  {
    name: "pet-sitter",
    sound: "even",
    noun: ["托人照看它的事", "who looks after your pet"],
    says: [
      [
        "人出得了门，心还在它那儿。它跟生人亲吗？",
        "You can leave, but your mind stays home with them. Are they good with strangers?",
      ],
      [
        "它不知道你几天就回来，难怪你惦记。",
        "They don't know you'll be back in a few days. No wonder you worry.",
      ],
    ],
    onYes: ["那就好办多了，说不定还胖一圈。", "That makes it a lot easier. They may even gain a pound."],
    onNo: [
      "那让来的人放下碗就走，别去拖它出来。",
      "Then whoever comes should put the bowl down and leave. No pulling them out from under the bed.",
    ],
    after: [
      ["留一件你穿过的衣服，它闻着踏实。", "Leave a shirt you've worn. The smell helps."],
      [
        "回来那天，它多半先不理你，再黏你一晚上。",
        "When you're back you'll get the cold shoulder first, and then no peace all evening.",
      ],
      ["有人肯帮忙，就放心一半。", "Once somebody's willing to help, that's half the worry gone."],
    ],
    advice: [
      [
        "请来喂的人先来一趟，你在家的时候喂一次，让它认认人。再写一张纸贴冰箱上：喂多少、躲在哪儿、兽医电话。",
        "Have the sitter come once while you're home, and let them do the feeding. Then put a note on the fridge: how much food, the favorite hiding place, the vet's number.",
      ],
      [
        "没人能来，就打电话问兽医诊所，他们多半知道谁家寄养靠得住。先去看一眼再定。",
        "If nobody can come, call your vet's office. They usually know a good place. See it before you book.",
      ],
    ],
  },
  {
    name: "child-hurt-other",
    sound: "hard",
    noun: ["孩子动手的事", "what happened with the other child"],
    says: [
      [
        "听到这种事，当爸妈的脸上烧，心里也急。那个孩子现在怎么样？",
        "No parent wants to hear that. How's the other child doing?",
      ],
      ["又来一回，你比谁都难受。", "Again. And you feel worse about it than anybody."],
    ],
    after: [
      [
        "小孩一急，手和嘴比话快，不等于这孩子坏。",
        "When little ones are upset, hands and teeth are faster than words. It doesn't make yours a bad kid.",
      ],
      ["这种事，一般都是在什么时候？", "Is there a time of day when it tends to happen?"],
      ["你肯当回事，就已经在教了。", "You're taking it seriously, and that's already half of teaching it."],
    ],
    advice: [
      [
        "先跟对方家长说一句，短一点：“今天的事对不起，孩子现在怎么样？我们回家会教。”别解释，也别怪谁。",
        "Say something short to the other parent: “I'm so sorry about today. How is your little one? We're working on it.” No excuses, and nobody to blame.",
      ],
      [
        "等都静下来了，蹲下来只说两句：“打人会疼，不可以。下次急了，说‘不要’，或者去找老师。”过几天再演一遍。",
        "Once things are calm, get down to eye level and keep it short: “Hitting hurts. Next time say ‘stop,’ or get the teacher.” Act it out again in a few days.",
      ],
    ],
  },
  {
    name: "kid-in-public",
    sound: "bright",
    noun: ["孩子当众说的那句", "what your kid did in front of everybody"],
    says: [
      ["哈哈哈，完了！旁边的人什么反应？", "Oh no! Ha! What did the others do?"],
      ["孩子嘴里真是藏不住一点事。", "Kids can't keep a single thing to themselves."],
    ],
    after: [
      ["那你当时怎么圆的？", "How did you get out of that one?"],
      ["这个得记下来，将来婚礼上讲。", "Write that down for the wedding speech."],
    ],
    advice: [
      ["跟人家笑一笑，说声“不好意思”，就过去了。", "Smile, say “Sorry about that,” and it's over."],
      [
        "回家再跟孩子说：“有些话可以小声告诉我。”",
        "At home, tell your kid: “Some things you can whisper to me first.”",
      ],
    ],
  },
  {
    name: "coming-over",
    sound: "bright",
    noun: ["要来的人", "the visit"],
    says: [
      ["有人要来，家里都不一样了。", "It's so nice to have somebody to wait for."],
      ["真好！见了面，头一件想干什么？", "How nice! What will you do first when you're all together?"],
    ],
    after: [
      ["上回见面是什么时候？", "When did you last see each other?"],
      ["肯定也在盼着见你。", "I bet you're not the only one looking forward to it."],
      ["都准备好了，还是还在忙？", "Is everything ready, or are you still running around?"],
    ],
  },
];
