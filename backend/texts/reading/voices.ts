import type { FortuneStyle } from "#/contract/user";
import type { Lines } from "./tides";

/** The last word on a day, in the voice that a person chose. */
export const voices: Record<FortuneStyle, Lines> = {
  zen: {
    high: [
      ["花开得正好，不必数。", "The flowers are open. No need to count them."],
      ["顺水的船，桨也别丢。", "Even with the current, keep the oar."],
      ["风来了，帆自己知道。", "The wind is here. The sail already knows."],
      ["月亮圆的时候，抬头就够了。", "When the moon is full, looking up is enough."],
      ["鱼跃出水面，又回去了，没有留下名字。", "A fish leaps, falls back, and signs nothing."],
      ["山顶上，也只有一块石头可坐……", "At the top, too, there is one rock to sit on…"],
      ["水满了，就走得慢一点。", "A full cup, carried slowly."],
      ["一声鸟叫，早晨就齐了。", "One bird, and the morning is complete."],
      ["光照在碗沿上，碗还是碗。", "Light on the rim of a bowl. Still a bowl."],
      ["走得再轻，雪上也有脚印。", "A light step still leaves its track in the snow."],
      ["果子熟了，树没有声张……", "The fruit is ripe. The tree has not mentioned it…"],
      ["好走的桥，走过去就忘了。", "A good bridge: you cross, and forget it was there."],
    ],
    middle: [
      ["茶凉了，再添一点热的。", "The tea went cold. Add a little hot."],
      ["门开着，进出都随你。", "The door is open, both ways."],
      ["一步，再一步……", "One step. Another…"],
      ["云没有停，山也没有赶。", "The clouds don't stop. The mountain doesn't hurry."],
      ["院子刚扫完，又落下一片叶。", "The yard is swept. One leaf comes down."],
      ["井还是那口井，桶今天轻一点。", "Same well. The bucket is lighter today."],
      ["石头坐了一天，也算过了一天。", "The stone sat all day, and that was its day."],
      ["饭在锅里，雨在窗外。", "Rice in the pot, rain at the window."],
      ["你路过一棵树，树也路过你。", "You pass a tree. The tree passes you."],
      ["洗碗的时候，就洗碗……", "Washing the bowl, wash the bowl…"],
      ["不响的时候，钟也还是钟。", "Between strokes, a bell is still a bell."],
      ["竹影扫过台阶，灰没有动。", "Bamboo shadows sweep the steps. The dust stays."],
      ["半亩田，一天云。", "Half a field, a whole sky."],
      ["猫换了一块太阳。", "The cat has moved to the next patch of sun."],
    ],
    low: [
      ["雨声里，什么都可以慢。", "In the sound of rain, everything may be slow."],
      ["灯暗了，手还是自己的手。", "Lamp turned low. Your hands are still your hands."],
      ["今天不追，明天也在……", "Not chased today, it will be there tomorrow…"],
      ["雪底下，根是醒着的。", "Under the snow, the roots are awake."],
      ["浑水放着，自己会清。", "Muddy water, left alone, clears."],
      ["靠着岸，船也是船。", "Tied to the dock, a boat is still a boat."],
      ["月亮缺了一角，夜没有少。", "A piece of the moon is missing. The night is not."],
      ["坐下来，椅子就有用了……", "Sit down. This is what the chair is for…"],
      ["叶子落得慢，风没有催。", "The leaf falls slowly. The wind lets it."],
      ["听不见钟，就听呼吸。", "No bell today. Listen to your breath."],
      ["冬天的树，什么都不欠。", "A bare tree owes nothing."],
      ["你走累了，路也歇着……", "You are tired. The road is resting too…"],
    ],
  },
  warm: {
    high: [
      [
        "看你今天这么亮堂，真替你高兴；也记得歇口气。",
        "It's so good to see you like this. Take a breather in there somewhere, okay?",
      ],
      [
        "前阵子不容易吧？今天让自己松快一点。",
        "It hasn't all been easy lately, has it? You get to enjoy this one.",
      ],
      [
        "心情好的话，分一点给好久没见的人。",
        "If you're feeling good, pass a little of it on to someone you miss.",
      ],
      ["你一直在认真过日子，看得出来。", "You put care into your days, and it shows."],
      [
        "今天的好不是碰上的，是你一点点攒出来的。",
        "This isn't luck. You've been putting it together piece by piece.",
      ],
      [
        "高兴就多高兴一会儿，下一件要操心的事可以在门外等。",
        "Stay happy a little longer. The next worry can wait in the hall.",
      ],
      ["想庆祝就庆祝，小事也配得上一块蛋糕。", "Go ahead and celebrate. Small things deserve cake too."],
      [
        "你一笑，旁边的人也跟着松口气，别舍不得笑。",
        "When you laugh, everyone around you relaxes. Please don't be stingy with it.",
      ],
      ["再顺的日子，饭也要按时吃。", "However well it's going, stop for lunch."],
      ["把今天记下来吧，难的时候翻出来看。", "Write this day down. You'll want to read it on a harder one."],
      [
        "你配得上这样的一天，也配得上平常的一天。",
        "You deserve days like this. You deserve the plain ones too.",
      ],
      ["回头看一眼吧，你已经走了这么远。", "Look back for a second. Do you see how far you've come?"],
    ],
    middle: [
      [
        "平平常常也会累，晚上给自己留半小时吧。",
        "Ordinary days are tiring too. Keep half an hour of tonight for yourself.",
      ],
      [
        "提不起劲也没关系，先做最小的那件。",
        "Can't quite get going? That's all right. Start with the tiniest thing.",
      ],
      ["你不用每件事都答得漂亮。", "You don't need a clever answer for everything."],
      ["忙归忙，饭要好好吃。", "Busy or not, sit down to eat."],
      [
        "大麻烦总是绕着你走，因为小事你都照看到了。",
        "Big trouble keeps missing you because you take care of the small stuff.",
      ],
      [
        "有人因为你省了一份心，他可能忘了说。",
        "You made someone's day easier. They may have forgotten to mention it.",
      ],
      [
        "不想说话就不说，懂你的人看得出来。",
        "If you don't feel like talking, don't. The right people can take a hint.",
      ],
      [
        "照看别人之前，先摸摸自己的手凉不凉。",
        "Before you look after everyone else, check whether you're cold yourself.",
      ],
      ["做到一半，也可以停下来夸自己一句。", "You're allowed to be proud halfway through."],
      ["晚一点也没关系，你又不是火车。", "It's fine to be a little late. You're not a train."],
      ["衣服多穿一件，委屈少咽一句。", "Put on one more layer and swallow one feeling less."],
      ["今天也辛苦了，鞋脱了，先坐会儿。", "You did enough today. Shoes off, sit down for a minute."],
      [
        "别拿自己的日子跟别人的照片比，那张他们也拍了四十遍。",
        "Don't measure your day against other people's photos. They took forty to get that one.",
      ],
      [
        "有件小事你做得特别好，好到自己都没当回事。",
        "There's something you do so well that you don't even count it. Count it.",
      ],
    ],
    low: [
      [
        "今天要是有点沉，不怪你；先坐下来，喝口热的。",
        "If today feels heavy, it isn't your fault. Sit down with something warm.",
      ],
      ["累了就说累，身边有人愿意听。", "If you're tired, say so. Somebody near you would want to know."],
      ["先对自己好一点，剩下的明天再想。", "Be kind to yourself first. The rest keeps until tomorrow."],
      ["走到这儿已经不容易，今晚早点睡吧。", "You carried a lot to get here. Go to bed early tonight."],
      ["不用装没事，好起来的时候你会知道的。", "You don't have to act fine. Fine will come back on its own."],
      ["今天只要把自己照看好，就算满分。", "Look after yourself today and call it a perfect score."],
      [
        "想哭就哭一会儿，洗把脸，晚饭照吃。",
        "Cry if you need to. Then wash your face, and let's think about dinner.",
      ],
      ["你没有拖谁的后腿，你只是走累了。", "You're not holding anyone back. You're just tired from walking."],
      ["裹上毯子，当一会儿春卷。", "Wrap yourself in a blanket and be a burrito for a while."],
      [
        "难受不用排队，你的也算数。",
        "There's no line for feeling bad. Yours counts, even if others have it worse.",
      ],
      ["今天没做完的，没有人会记一辈子。", "Whatever doesn't get done today won't go on your record."],
      [
        "给明天的自己留张纸条：别急，我替你歇过了。",
        'Leave tomorrow\'s you a note: "Take it slow. I rested for both of us."',
      ],
    ],
  },
  savage: {
    high: [
      ["状态这么好，你打算拿来刷手机？", "You're in great shape today, and the plan was to scroll?"],
      [
        "今天再说没灵感，闹钟都不信。",
        "Say you have no ideas today and not even your alarm clock will believe you.",
      ],
      ["先把活干了，再发朋友圈。", "Do the thing first. Post about it second."],
      [
        "难得这么精神，那封邮件等你好几天了。",
        "Wide awake for once? Great. That email has been waiting for days.",
      ],
      ["运气都到门口了，你还在找拖鞋。", "Luck is at the door and you're looking for your slippers."],
      ["顺着呢，别给自己加戏。", "It's going well. Please don't add a plot twist."],
      ["别谦虚了，再谦虚就是浪费。", "Drop the modesty. At this point it's a waste of talent."],
      [
        "你没在等时机，是时机在等你换裤子。",
        "You're not waiting for the right moment. It's waiting for you to put on pants.",
      ],
      ["计划改到第四版了，第一版就能用。", "That's version four of the plan. Version one was fine."],
      ["今天敢想就敢成，想完接着睡的不算。", "Big ideas count today, unless they're followed by a nap."],
      ["赢了就走，别回头给输的人讲解。", "You won. Don't go back to explain how."],
      ["手气再好，垃圾也不会自己下楼。", "Even on a lucky day, the trash won't take itself out."],
    ],
    middle: [
      ["不好不坏，正好没有借口。", "Not good, not bad. There goes your excuse."],
      ["计划列得很漂亮，现在轮到做了。", "Beautiful to-do list. Now do one of them."],
      ["再等状态来，状态都下班了。", "Keep waiting for the right mood and it'll clock out."],
      ["你不是没时间，是时间都在手机里。", "You do have time. Your phone has it."],
      ["收藏了不等于看过，你心里清楚。", "Saving the article isn't reading it. You know this."],
      ["“马上到”三个字，今天请当真。", '"On my way" means you\'ve left the house.'],
      ["开着二十个窗口，你在看哪个？", "Forty tabs open. Which one are you in?"],
      ["完美主义先放放，截止日期不懂艺术。", "Ease up on the perfectionism. Deadlines have no taste."],
      [
        "先别问星星，说说你昨晚几点睡的。",
        "Before you consult the stars, tell them what time you went to bed.",
      ],
      ["健身卡不是护身符，带在身上没用。", "A gym card isn't a lucky charm. Carrying it does nothing."],
      ["今天的你很平均，平均的人也要洗碗。", "You're perfectly average today. Average people do dishes."],
      ["“最后一集”这句话，你已经说了三集。", '"Last episode," you said. Three episodes ago.'],
      ["想太多不算加班，没人给你发钱。", "Overthinking isn't overtime. Nobody's paying you for it."],
      [
        "没人看见你出丑，大家都在担心自己出丑。",
        "Nobody noticed. They were all busy worrying about themselves.",
      ],
    ],
    low: [
      ["今天别逞强，沙发比你更懂你。", "No heroics today. The couch knows you better than you do."],
      ["吵赢了也没有奖金。", "Win the argument and there's still no prize money."],
      ["脑子转不动就别晃它，它又不是存钱罐。", "Stop shaking your brain. It's not a vending machine."],
      ["消息晚点回，地球照样转。", "Answer later. The planet has survived worse."],
      ["今天的重大决定只有一个：吃什么。", "Today's only big decision is what to eat."],
      ["别查星盘了，你就是没睡够。", "It isn't Mercury. You need a nap."],
      ["你不是看破红尘，你是饿了。", "That's not enlightenment. You're hungry."],
      ["可以臭着脸，别跟镜子吵架。", "Go ahead, be grumpy. Just leave the mirror out of it."],
      ["今天少说两句，明天少道歉两句。", "Two fewer remarks today, two fewer apologies tomorrow."],
      ["别跟自己较劲了，你俩水平差不多。", "Stop fighting yourself. You're evenly matched."],
      ["把“我可以”换成“我下周可以”。", 'Swap "I can do it" for "I can do it next week."'],
      [
        "躺平也要讲究质量，手机放远点。",
        "If you're going to lie down, do it properly. Phone in the other room.",
      ],
    ],
  },
};
