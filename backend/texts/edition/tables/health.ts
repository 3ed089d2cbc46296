/*
 * Supplies the bilingual wording about daily habits: how the body runs, how low spirits show, and
 * which small things help each day. Climate, strength and the helping element pick the entries
 * independently, so a hot, weak chart helped by water gets bodies.hot, moods.weak and days.water.
 * The hot and cold texts contain {month} and {none}, which have to be filled in before display;
 * the other texts here can be shown as they stand. Some entries set no advice, so a caller must
 * cope without it. The advice stays with habits, and the body and mood texts point to medical care
 * when trouble lasts or hurts.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Climate } from "#/backend/texts/edition/reader";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";
import type { StrengthLevel } from "#/contract/chart";
import type { ElementKey } from "#/contract/common";

/** By the season of birth; where that is balanced, by the heaviest group of the chart. */
export const bodies: Record<Exclude<Climate, "neither">, Passage & Summary> & {
  /**
   * A balanced climate says too little to choose a text, so this branch is one level deeper and
   * takes the group that weighs the most in the chart. A caller has to test for "neither" before
   * reading `text` or `summary`: bodies.hot is a passage, but bodies.neither is a table of five,
   * and only bodies.neither.officer, for example, is a passage again. Leaving "neither" out of the
   * Record above is what makes this possible; otherwise the same key would have to be a passage
   * and a table at once.
   */
  neither: Record<KinGroup, Passage & Summary>;
} = {
  hot: {
    summary: [
      "你热得快，也干得快。喝水、吃正经午饭、早点睡，比硬撑管用。",
      "You heat up fast and dry out fast. Water, a real lunch and an early night will do more for you than willpower.",
    ],
    text: [
      "你一忙就热，热了就忘：忘了喝水，忘了吃饭，到夜里人累了，脑子还停不下来。你生在{month}，盘里又{none}水，老书把这样的盘叫“燥”，就是又热又干。每年最热的那两个月，日程少排一件事。这里讲的是作息；身上哪里不舒服，去看医生。",
      "Once you're busy you run hot, and then you forget things: to drink, to eat, and at midnight how to stop thinking. You were born in {month} with {none} Water in your chart, which the old books call “dry.” In the two hottest months of any year, plan one thing less than you think you can do. All this is about daily habits. If something hurts, see a doctor.",
    ],
    advice: ["rest"],
  },
  cold: {
    summary: [
      "你容易凉，凉了就懒得动。晒晒太阳，吃口热的，找个出门的理由。",
      "You get cold, and then you get slow. Sun, hot food and a reason to leave the house will wake you up.",
    ],
    text: [
      "天一冷你就不想动，越不动越没精神。你生在{month}，盘里又{none}火，老书把这样的盘叫“寒”。早上比别人难起，有人约你，你说太冷了，说过几回，人家也就不大问了。最冷的那两个月，提前排几件非出门不可的事，约上人一起。我说的只是起居，真病了，找医生。",
      "When it's cold you stop moving, and the less you move, the more tired you are. You were born in {month} with {none} Fire in your chart, which the old books call “chilled.” Mornings are harder for you than for others, and in winter you turn down one invitation after another, until nobody asks. Before the two coldest months begin, plan a few things that can't be done from the couch, and plan them with somebody. All this is about daily habits. If you're sick, see a doctor.",
    ],
    advice: ["out"],
  },
  neither: {
    peers: {
      summary: [
        "身边的人怎么过，你就怎么过。想早睡，先找个早睡的伴。",
        "You live the way the people around you live. To get to bed early, find a friend who does.",
      ],
      text: [
        "别人的作息，你一学就会，好的坏的都学。老书看体质先分冷热，你的盘两头相当，那就看最重的一样：同类，一群像你的人。身边有人早起，你也醒得早；跟夜猫子住上一个星期，半夜一点你在陪着吃面。想改哪个习惯，找个本来就这么过的人，跟他一阵。只有硬扛别学，不舒服就去看医生。",
        "You catch other people's habits, the good ones and the bad ones. Hot and cold are about even in your chart, so look at what weighs the most, and that's your own kind: people much like you. Live with an early riser, and you're up at six. Spend a week with a night owl, and you're eating noodles at one in the morning. To change a habit, find somebody who lives that way already, and tag along. Just don't copy the ones who never see a doctor.",
      ],
    },
    output: {
      summary: [
        "你一高兴就用过了头。嗓子、眼睛、手，轮着歇。",
        "You overdo it when you're having fun. Let your voice, your eyes and your hands take turns.",
      ],
      text: [
        "你哪儿用得多，哪儿就先累：嗓子，眼睛，拿东西的那只手。你的盘冷热扯平了，最重的是往外给的那一头，爱说，也爱动手。正在兴头上，什么都不疼；等停下来，嗓子哑了，拇指也僵了。轮着用就好：说了一上午，下午做点手上的活；盯了一天屏幕，晚上闭着眼睛听点什么。过几天还疼，去看医生。",
        "Whatever you use most gets tired first: your voice, your eyes, the hand you hold things with. Your chart is neither hot nor cold, and the side that talks and makes things weighs the most in it. While you're enjoying yourself, nothing hurts. Then you stop, and you're hoarse, and your thumb is stiff. Let them take turns. After a morning of talking, cook or fix something. After a day at a screen, close your eyes and listen to music. If it still hurts in a few days, see a doctor.",
      ],
      advice: ["rest"],
    },
    wealth: {
      summary: [
        "东西你样样按时保养，把自己也排进去。",
        "Everything you own gets its checkup on time. Put yourself on the list.",
      ],
      text: [
        "你照顾东西，比照顾身体上心。论冷热，你的盘不偏不倚；论轻重，最重的是实事和家当。空调年年洗，车到日子就保养，自己的牙疼了三个星期，你换一边嚼。把自己也算进要保养的东西里：洗空调的那个星期，顺手约好体检和牙医。已经在疼的那颗，今天就去看。",
        "You take better care of your things than of your body. Your chart doesn't lean toward hot or cold. It leans toward practical matters: work, money, a household to run. The car gets its oil change on time, and there's a fresh battery in the smoke detector. You, meanwhile, have been chewing on the left side for three weeks. Put yourself on the maintenance list: whenever the car goes in, make appointments for your teeth and a checkup. If something hurts already, don't wait for the car.",
      ],
    },
    officer: {
      summary: [
        "你撑得住忙，撑不住忙完。快到头的时候，先慢下来。",
        "You hold out until it's over, and then you catch a cold. Slow down a little before the end.",
      ],
      text: [
        "你忙的时候不生病，一闲下来就病。你的盘不冷不热，压在上面最重的是责任：有人等着，身体就替你撑着。搬完家的第二天，客人送走的那个晚上，假期的头一个早上，喉咙开始疼了。别从一百直接降到零：忙完以前那三天，每天早停一个钟头；歇下来的头一天，什么也不排。真病了就去看医生，不用等谁批准。",
        "You don't get sick while you're busy. You get sick the day after. Hot and cold balance out in your chart, and what weighs on it most is duty: as long as somebody's counting on you, your body plays along. Then the move is done, the guests have left or the vacation begins, and your throat starts to hurt. Don't go from a hundred to zero. For the last three days, stop an hour earlier, and plan nothing for the first day off. If you do get sick, see a doctor. You don't need permission.",
      ],
      advice: ["rest"],
    },
    resource: {
      summary: [
        "你坐下了，脑子还在走。每天有一件事，安安静静地做。",
        "You sit down, and your head keeps walking. Once a day, do one thing in silence.",
      ],
      text: [
        "你歇着的时候，脑子没在歇。有的盘偏冷，有的偏热，你的都不是；你偏在爱看、爱听、爱琢磨。累了就看两集剧，做饭听一段书，躺下再翻几页：人不动了，东西还在往里进。每天留一件事，做的时候什么也不听，洗碗、走路、坐车都行。要是常常头疼，别自己查，去问医生。",
        "When you rest, your head keeps working. Some charts run hot and some run cold. Yours does neither, and what weighs the most in it is reading, listening and thinking. So you relax with two episodes, cook with a podcast and go to bed with a book. You've stopped moving, and it's all still coming in. Once a day, do something without listening to anything: the dishes, the walk home, the shower. And if you often have headaches, don't look it up. Ask a doctor.",
      ],
      advice: ["rest"],
    },
  },
};

/**
 * How a bad mood shows and what to do about it, by the strength of the chart. Each level gets a
 * different first sign: weak shows in sleep, balanced in small chores left undone, strong in
 * restlessness and temper. The texts name the strength outright (“a weak chart”, “evenly
 * balanced”, “a strong chart”), so an entry can't stand in for another level without saying
 * something untrue about the reader. Each one also ends with a limit after which a doctor or a
 * checkup is due: two weeks for weak and balanced, a few days off for strong. Keep that ending
 * when rewording. Only balanced sets no advice.
 */
export const moods: Record<StrengthLevel, Passage> = {
  weak: {
    text: [
      "你心里有事，先从睡眠上看得出来。身弱的人白天收进来的多，夜里要慢慢放掉；觉没睡够，第二天谁的口气都像冲着你来。火气上来的时候，先问自己两句：昨晚睡了几个钟头，今天吃没吃正经饭？先把这两样补上，再看还气不气。连着两个星期睡不好，也去问问医生。",
      "When something's on your mind, it shows in your sleep first. A weak chart soaks up a lot by day, and the night has to sort it. If the night was short, everybody's tone of voice seems to be about you. Before you get angry, ask yourself two things: how long did I sleep, and have I had a proper meal? Fix those, and then see if you're still angry. If you sleep badly for two weeks, tell a doctor.",
    ],
    advice: ["rest"],
  },
  balanced: {
    text: [
      "你心情不好的时候，乱的是小事：早饭对付两口，消息拖着不回，衣服堆在椅子上。你的盘不强不弱，要紧的事照样做完，所以别人看不出来，你自己也看不出来。倒过来做也灵：把椅子收拾出来，坐下吃一顿像样的早饭，心情会跟着回来一些。过了两个星期还是提不起劲，找医生聊聊。",
      "When you're low, it's the small things that slip: breakfast is a cracker, messages go unanswered, clothes pile up on the chair. Your chart is evenly balanced, so the big things keep running, and nobody notices, including you. You can run it backward, too. Clear the chair and sit down to a real breakfast, and some of your good mood comes back with it. If two weeks go by and it hasn't, talk to a doctor.",
    ],
  },
  strong: {
    text: [
      "你有心事，身子就坐不住：走来走去，嗓门变大，躺下了又起来找活干。身强的人力气足，力气没处去，就变成脾气。它还会瞒着你：你感觉不到累，直到哪天早上起不来。生气了，出去走一圈再回话；到点就停，别看自己还有没有劲。歇了几天还是乏，去做个检查。",
      "When you're upset, you can't sit still. You pace, you get loud, you go to bed and get up again to fix something. A strong chart makes more energy than a day uses up, and what's left over turns into temper. It also fools you: you don't feel tired until the morning you can't get up. If you're angry, walk around the block before you answer. Stop by the clock, not by how you feel. And if a few days off don't help, get a checkup.",
    ],
    advice: ["out"],
  },
};

/** Three small things a day, by the element that helps. */
export const days: Record<ElementKey, Passage & Practice> = {
  wood: {
    text: [
      "伸个懒腰，走一段有树的路，吃一把青菜，每天有这三样就好。对身体来说，木就是舒展。人一忙就越缩越紧：肩膀往上耸，路挑最近的，饭挑最快的。坐满一个钟头，把两只手举过头顶；回家多绕一条有树的街；晚饭不管吃什么，旁边添一点绿的。",
      "Stretch, walk under some trees, and eat something green: those are your three. They bring Wood into the day, the element of growing and reaching, which does you good. When you're busy you do the opposite. Your shoulders creep up, you take the shortest way, and you eat whatever's fastest. Raise both arms over your head whenever you've been sitting for long. Go home by the street with the trees. And whatever's for dinner, put something green next to it.",
    ],
    practice: [
      "明天走到附近最大的那棵树，站一会儿，再走回来。",
      "Tomorrow, walk to the biggest tree nearby, stand there for a while, and walk back.",
    ],
    advice: ["out"],
  },
  fire: {
    text: [
      "你每天要的三样，是太阳、热饭和一个说话的人。老书把这三样都算作火，你的盘靠它提神。少了它，你在灯底下坐一天，吃两口凉的，跟谁也没开口，晚上还奇怪怎么这么没劲。中午到外面站一刻钟；一天至少有一顿是热的；跟人说话要出声，打字不算。",
      "What you need every day is some sun, a hot meal and somebody to talk to. In daily life, that's all it takes to get the Fire that does you good. Without it you spend the day under a lamp, eat something cold in front of a screen, speak to nobody, and wonder at night why you feel so flat. Stand outside for fifteen minutes at noon. Have one meal that steams. And use your voice: typing doesn't count.",
    ],
    practice: [
      "明天中午，约一个人到太阳底下吃饭。",
      "Ask somebody to have lunch outside with you on the next sunny day.",
    ],
    advice: ["out"],
  },
  earth: {
    text: [
      "留意吃饭的三个细节：几点吃，在哪里吃，吃得多快。土让你安稳，落到一天里，就是饭点。饭晚了一个钟头，你就心慌，抓到什么吃什么。三餐的时间定下来，前后差不过半小时；端到桌上，坐着吃；咽下去了，才夹下一筷子。",
      "For you it's all about meals: when you eat, where, and how fast. Earth, the element that does you good, is steady ground, and nothing steadies you like dinner at the usual hour. When it's late, you get nervous and eat whatever's in the drawer. Set your three mealtimes and keep them within half an hour. Eat at a table. And put the fork down between bites; your dinner isn't going anywhere.",
    ],
    practice: [
      "今晚把明天的早饭备好，摆在一眼看得见的地方。",
      "Get tomorrow's breakfast ready tonight, and leave it where you'll see it.",
    ],
  },
  metal: {
    text: [
      "每天做三个小动作：开窗，松肩，停手。老书里，金连着呼吸，也连着分寸，两样你都要添一点。你一专心就憋着气，屋里闷了半天也不知道，事情一件挨着一件，没有个头。早上开窗十分钟；到了整点，放下肩膀，长长吐一口气；晚上定个时间停手，没做完的明天还在。",
      "Open a window, drop your shoulders, and call it a day: three small moves are enough. All three belong to Metal, which does you good and looks after breathing and boundaries. When you concentrate you hold your breath, the air goes stale, and one job runs into the next. Air the room for ten minutes every morning. On the hour, let your shoulders down and breathe out slowly. And pick a time in the evening when you stop. Whatever's left will wait.",
    ],
    practice: [
      "晚上定一个停手的闹钟，响了就收拾，试一个星期。",
      "Set an alarm for the hour you stop for the day, and obey it for a week.",
    ],
    advice: ["rest"],
  },
  water: {
    text: [
      "水、午饭、灯，留意这三样就够了。手边放一杯水，喝完再接下一件事。午饭离开屏幕吃。睡前一个钟头把灯调暗，不谈工作。第四件不用加，加了又成了任务。",
      "Water, lunch and light are all you need to watch. Keep a glass of water next to you, and empty it before you start the next thing. Eat lunch away from the screen. An hour before bed, dim the lights and stop planning tomorrow. Don't add a fourth, or it turns into another job.",
    ],
    practice: [
      "明天带一个大水杯出门，回家以前喝完。",
      "Take a big water bottle with you tomorrow, and empty it before you're home.",
    ],
    advice: ["rest"],
  },
};
