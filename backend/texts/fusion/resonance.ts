/*
 * Holds three tables of ready-made lines in Chinese and English: questions to think about, small
 * things to try, and advice for a mix of elements. Questions are filed by theme and by how the two
 * systems relate, things to try by theme alone, and advice by one element from each system. The
 * keys for themes and relations come from the report's contract, so the tables can't fall behind
 * it without a type error. Nothing is chosen here: a full lookup ends in a list, from which one
 * entry and then one language still have to be taken.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";
import type { FusionReport } from "#/contract/fusionReport";

/**
 * A union of the four keys, not an object with texts; the Theme that fusion.ts imports from
 * ./theme is another type under the same name. Since hooks and trials are Records over this union,
 * a fifth key in the contract won't compile until both have an entry for it, and a misspelled key
 * is refused as well.
 */
export type Theme = FusionReport["fusion_themes"][number]["theme_key"];
/**
 * The second key into hooks, and it sets what a question may assume. Under amplify the questions
 * take one trait that is plain to see, as in “Who knew you at a glance today?”; under balance they
 * speak of two sides that live together, and under tension of two that pull apart. A question
 * moved to another list would contradict the reading it goes with. Each of the twelve lists has
 * sixteen questions, but the type accepts any length, even zero, so an index should be worked out
 * from the length of the list at hand.
 */
export type Resonance = FusionReport["fusion_themes"][number]["resonance"];
/**
 * The second key into mixtures; the first is an ElementKey. Wood and metal exist only as first
 * keys and air only as a second, but fire, earth and water are in both sets, so swapping the two
 * keys can compile and still give the wrong advice. mixtures.fire.water puts Fire under a kettle,
 * while mixtures.water.fire splits the day into a hot and a cool half. Where both keys are the
 * same, the texts speak of one element on both maps or doubled. Five by four combinations with two
 * lines each make forty, and none may be left out.
 */
export type WesternElement = "fire" | "earth" | "air" | "water";

// Both systems side by side: where they say the same, complete each other, or disagree.

/** Questions to take along. */
export const hooks: Record<Theme, Record<Resonance, readonly Pair[]>> = {
  personality: {
    amplify: [
      ["今天有谁一眼就认出了你？", "Who knew you at a glance today?"],
      [
        "哪件事你做得太像自己，可以换个做法？",
        "What did you do just like yourself, and might do differently?",
      ],
      ["谁是你身边那个敢说“等一下”的人？", "Who's the one who dares to tell you to wait?"],
      ["哪种场合，你愿意把音量调小一格？", "Where would you turn yourself down a notch?"],
      [
        "如果给今天的自己画像，哪一笔不用画别人也认得？",
        "Which line of your portrait could be left out, and people would still know you?",
      ],
      ["你上一次让人意外，是什么时候？", "When did you last surprise somebody?"],
      ["哪个缺点，其实是长处开得太响？", "Which of your faults is a strength turned up too loud?"],
      ["今天哪件事，你不用想就做了？", "What did you do today without having to think?"],
      ["你的哪个习惯，朋友一提就笑？", "Which of your habits makes your friends laugh?"],
      ["哪件衣服一穿上，你就觉得是自己？", "Which piece of clothing makes you feel like yourself?"],
      ["要是能当一天别人，你想当谁？", "If you could be somebody else for a day, who would it be?"],
      [
        "最近谁跟你唱了反调，后来你觉得有道理？",
        "Who disagreed with you lately and turned out to have a point?",
      ],
      ["从小到大，你哪一点没变过？", "What about you hasn't changed since you were little?"],
      ["今天有人说“这很像你”吗，说的是什么？", "Did anybody say “That's so you” today, and about what?"],
      ["你的名字，跟你的性子合不合？", "Does your name suit you?"],
      ["哪条路，你闭着眼睛也走得到？", "Which way could you walk with your eyes closed?"],
    ],
    balance: [
      [
        "熟人说的你和生人说的你，差在哪儿？",
        "How does the you that friends know differ from the one strangers meet?",
      ],
      ["今天累了以后，换了哪一面出来？", "Which side of you went first today, and which took over?"],
      ["哪两种周末你都想要？", "Which two kinds of weekend would you like to have?"],
      ["谁同时认识这两个你？", "Who knows both of you?"],
      ["门一关上，你先放下的是哪一样？", "What do you put down first when the door closes?"],
      ["你的两种样子，哪一种出门要打扮？", "Which of your two sides has to dress up to go out?"],
      ["今天有没有哪一刻，两边都满意？", "Was there a moment today that suited both sides?"],
      ["今天早上，是哪一个你先醒？", "Which of you woke up first this morning?"],
      ["换了个场合，你的声音会变吗？", "Does your voice change with the room you're in?"],
      ["哪件事，要两个你一起才做得好？", "What takes both of you to do well?"],
      ["手机里哪张照片，最不像平时的你？", "Which photo on your phone looks least like the usual you?"],
      ["回家路上，你走到哪儿才变回自己？", "Where on the way home do you turn back into yourself?"],
      ["你的哪个爱好，同事听了会吃惊？", "Which of your hobbies would surprise your colleagues?"],
      [
        "你的哪两样本事，别人想不到会在一个人身上？",
        "Which two of your talents surprise people in one person?",
      ],
      ["今天谁见到了你的另一面？", "Who got to see your other side today?"],
      ["一个人吃饭的时候，来的是哪一个你？", "Which of you shows up when you eat alone?"],
    ],
    tension: [
      ["上一次站在路口，两边各说了什么？", "The last time you stood at a fork, what did each side say?"],
      ["哪个决定，可以多给自己一天？", "Which decision could use one more day?"],
      ["你的油门和刹车，今天谁踩得多？", "Which did you use more today, the gas or the brake?"],
      ["两个声音里，哪一个很久没说话了？", "Which of the two voices hasn't spoken in a while?"],
      ["哪件事你答应了，心里还在投票？", "What did you agree to while you were still voting inside?"],
      ["要是两边各写一封信，开头会是什么？", "If both sides wrote you a letter, how would each begin?"],
      ["最近哪次“矛盾”，后来发现是好事？", "Which recent contradiction turned out to be a good thing?"],
      ["今天哪句“都行”，其实你有答案？", "When you said “either's fine” today, which did you mean?"],
      ["上一次改主意，改对了吗？", "The last time you changed your mind, was it for the better?"],
      ["早上的你和晚上的你，谁更敢冒险？", "Who takes more risks, the morning you or the evening you?"],
      [
        "今天你夸了自己一句，还是挑了自己一个错？",
        "Did you pay yourself a compliment today, or find a fault?",
      ],
      ["哪件事，你想了两个月还没定？", "What have you been deciding for two months?"],
      ["哪样东西，你买了又想退？", "What did you buy and then want to return?"],
      ["哪条建议，你总给别人，自己从来不听？", "Which advice do you give to others and never take?"],
      ["今天走的路，是快的那条，还是好看的那条？", "Did you take the fast way today, or the pretty one?"],
      ["有什么事，你一边抱怨一边喜欢？", "What do you complain about and secretly like?"],
    ],
  },
  emotion: {
    amplify: [
      ["今天的天气预报，你会怎么报？", "What's your forecast for today?"],
      ["你最清楚的需要，说给几个人听过？", "How many people have you told what you need most?"],
      ["难过的时候，你总去哪儿？", "Where do you always go when you're sad?"],
      ["谁看得懂你不说话的样子？", "Who can read you when you're silent?"],
      ["哪首歌一响，你整个人就回到了从前？", "Which song takes all of you back at once?"],
      ["今天的高兴，有没有分一半给别人？", "Did you give away half of today's joy?"],
      ["谁知道你哭完以后想吃什么？", "Who knows what you like to eat after crying?"],
      ["今天有哪一刻，你想让它久一点？", "Which moment today would you have liked to last?"],
      ["你的心情，今天传给了谁？", "Who caught your mood today?"],
      ["上一次笑到停不下来，旁边是谁？", "Who was with you the last time you couldn't stop laughing?"],
      ["哪种气味，能让你马上安心？", "Which smell calms you at once?"],
      ["今天你对谁心软了？", "Who softened your heart today?"],
      ["哪件小事，能让你高兴一整天？", "What little thing can make your whole day?"],
      ["最近哪句话，你听了想哭？", "What did somebody say lately that nearly made you cry?"],
      ["你一直带在身边的，是哪样东西？", "What do you always carry with you?"],
      ["谁的声音，你一听就放松？", "Whose voice relaxes you at once?"],
    ],
    balance: [
      ["想抱抱和想静静，今天哪样先来？", "What came first today, wanting a hug or wanting quiet?"],
      ["你最近一句真话，藏在哪个玩笑里？", "Which joke hid your last honest sentence?"],
      ["你的心里，哪间屋子很久没开灯了？", "Which room of your heart has been dark for a while?"],
      ["谁分得清你的两种沉默？", "Who can tell your two kinds of silence apart?"],
      ["最近一次帮忙，其实是想说什么？", "What were you really saying the last time you helped someone?"],
      ["什么样的安慰，对你最管用？", "What kind of comfort works best on you?"],
      ["今天晚上，你想要热闹，还是清静？", "Tonight, would you like company or quiet?"],
      ["今天谁给了你一点安稳？", "Who made you feel a little safer today?"],
      [
        "你安慰别人的话，哪一句也该说给自己？",
        "Which of the things you say to comfort others do you need yourself?",
      ],
      ["家里哪个角落，最像你现在的心情？", "Which corner of your home is most like your mood right now?"],
      ["想念一个人的时候，你会先做什么？", "What's the first thing you do when you miss someone?"],
      ["今天哪件事，让你又笑又叹气？", "What made you laugh and sigh today?"],
      ["要是今晚没人找你，你最想做什么？", "If nobody needed you tonight, what would you like to do?"],
      ["今天你先照顾了谁，别人还是自己？", "Whom did you look after first today, somebody else or yourself?"],
      ["哪个老朋友，你最近梦见过？", "Which old friend have you dreamed of lately?"],
      ["什么样的天气，最配你现在的心情？", "What weather would suit your mood right now?"],
    ],
    tension: [
      ["有哪条消息，你写了又删？", "Which message did you write and delete?"],
      ["你以为过去了的事，最近哪次又想起来？", "What did you think was over that came back lately?"],
      ["身体比嘴先说了什么？", "What did your body say before your mouth did?"],
      ["靠近一步和退一步，哪一步更难？", "Which is harder, the step closer or the step back?"],
      ["有哪句话，你希望对方再问一遍？", "What do you wish somebody would ask you again?"],
      ["洗碗的时候，你常想起谁？", "Whom do you think of while you do the dishes?"],
      ["今天哪种心情，你还叫不出名字？", "Which of today's feelings don't you have a word for?"],
      [
        "今天有人问你好不好，你说了实话吗？",
        "Did you tell the truth when somebody asked how you were today?",
      ],
      ["哪句道歉，你还在等？", "Which apology are you still waiting for?"],
      ["上一次生气，底下藏着什么？", "What was underneath the last time you got angry?"],
      ["在谁面前，你可以不把话说完？", "With whom can you leave a sentence unfinished?"],
      ["哪件事，你嘴上放下了，心里还拿着？", "What have you let go of in words only?"],
      ["什么时候，你想被人找到，又希望他晚点来？", "When do you want to be found, only not right away?"],
      ["你还想跟谁好好说一声再见？", "To whom would you still like to say a proper goodbye?"],
      ["生气的时候，你会先走进哪个房间？", "Which room do you go to when you're angry?"],
      [
        "谁的唠叨，你嘴上嫌烦，其实少不了？",
        "Whose fussing do you complain about and wouldn't want to miss?",
      ],
    ],
  },
  expression: {
    amplify: [
      ["谁学你说话，学得最像？", "Who does the best impression of you?"],
      ["今天哪句话，不署名也知道是你说的？", "Which of today's sentences needed no signature?"],
      ["说完一句停三秒，会多听见什么？", "What would you hear if you paused for three seconds?"],
      ["哪个例子，你讲过最多遍？", "Which example have you used the most?"],
      ["你有哪句口头禅，已经传染给了别人？", "Which of your phrases have others caught from you?"],
      ["今天的话，有几句是说给自己听的？", "How many of today's sentences were meant for yourself?"],
      ["安静的时候，你还像不像你？", "Are you still like yourself when you're silent?"],
      ["你最爱用的是哪个词？", "Which word do you use the most?"],
      ["上一次把人讲笑，讲的是什么？", "What were you telling the last time you made somebody laugh?"],
      ["今天有谁想插话，没插进来？", "Who would have liked to get a word in today?"],
      ["哪个话题，你可以讲一晚上？", "Which subject could you talk about all night?"],
      ["你的哪句话，听着像你爸妈说的？", "Which of your sentences sounds like your parents?"],
      ["要是今天只许说十句，你会留哪一句？", "If you had only ten sentences today, which would you keep?"],
      ["别人怎么形容你的笑声？", "How do people describe your laugh?"],
      ["哪句话，你希望早几年就说了？", "What do you wish you'd said years ago?"],
      ["今天谁记住了你说的一句话？", "Who remembered something you said today?"],
    ],
    balance: [
      ["同一件事，你的第二遍比第一遍好在哪儿？", "What makes your second telling better than the first?"],
      ["你写下来的和说出口的，哪个更像你？", "Which is more like you, what you write or what you say?"],
      ["今天对谁换了一种说法？", "For whom did you put it differently today?"],
      ["有什么话，画出来更快？", "What would be quicker to draw?"],
      ["哪件事你写得清，却说不清？", "What can you write clearly and not say clearly?"],
      ["谁听过你最好的那一遍？", "Who got to hear your best version?"],
      ["开会的你和聊天的你，会聊得来吗？", "Would the you of meetings get along with the you of small talk?"],
      ["有什么事，你更愿意当面说？", "What would you rather say in person?"],
      ["今天听来的哪句话，你又说给了别人？", "What did you hear today and pass on?"],
      ["同一个故事，讲给孩子听，你会去掉什么？", "What do you leave out when you tell the story to a child?"],
      ["你写过的哪封信，自己最得意？", "Which letter are you proudest of having written?"],
      ["谁总能听懂你没说清的那一半？", "Who always understands the half you didn't say?"],
      ["最近你学会了哪个新词？", "Which new word have you picked up lately?"],
      ["今天你说得多，还是听得多？", "Did you talk more today, or listen more?"],
      ["哪件事，你跟两个人要用两种说法？", "What would you have to tell two people in two different ways?"],
      [
        "上一次讲明白一件难事，你是怎么开头的？",
        "How did you begin the last time you explained something hard?",
      ],
    ],
    tension: [
      ["最近一句“算了”，原来想说什么？", "What were you going to say before your last “never mind”?"],
      ["散会以后想到的那句，发给谁最合适？", "Who should get the line that came to you after the meeting?"],
      ["哪个话题，你总是说到一半改口？", "On which subject do you always change course halfway?"],
      ["要是只能说两点，是哪两点？", "If you could make only two points, which would they be?"],
      ["上一次说反话，是想让谁听懂？", "When you last said the opposite, who was supposed to understand?"],
      ["哪件事，你总是只说上半句？", "What do you only ever tell half of?"],
      ["有什么话，适合边走边说？", "What would be easier to say while walking?"],
      ["哪通电话，你拖到现在还没打？", "Which call have you been putting off?"],
      ["上一次说“没问题”，问题在哪儿？", "When you last said “no problem,” what was the problem?"],
      ["今天哪句话，你想收回来重说？", "Which of today's sentences would you like to say over?"],
      ["跟谁争过以后，你们反而更熟了？", "With whom did an argument bring you closer?"],
      ["哪三个字，你总说不出口？", "Which three words are hardest for you to say?"],
      ["备忘录里哪一条，你没给人看过？", "What's in your notes that nobody has read?"],
      ["今天哪一次沉默，比说话好？", "Which silence today was better than words?"],
      ["跟谁说话，你要先在心里打草稿？", "For whom do you need a draft before you speak?"],
      ["哪句夸奖，你想到了却没说？", "Which compliment did you think of and not say?"],
    ],
  },
  life_task: {
    amplify: [
      [
        "那件躲不开的事，今天给过它十分钟吗？",
        "Did the thing you can't get around have ten minutes of your day?",
      ],
      ["五年前不会的事，现在会了哪一样？", "What can you do now that you couldn't five years ago?"],
      ["哪件事让你又骄傲又心虚？", "What makes you proud and unsure at once?"],
      ["哪件事，换了地方、换了工作，你还是绕不开？", "What has followed you from place to place?"],
      [
        "小时候你最怕的那门课，现在教会了你什么？",
        "What has the class you feared as a child taught you since?",
      ],
      ["今天往上走了一步，还是歇了一天？", "Did you take a step up today, or a rest?"],
      ["谁见过你还不会的样子？", "Who saw you when you couldn't do it yet?"],
      ["哪件事，你练了很多年还想练？", "What have you practiced for years and still want to practice?"],
      ["谁说过你做的东西一句话，你记到今天？", "Whose remark about your work do you still remember?"],
      ["今天哪一步，你走得比去年稳？", "What did you do more steadily today than a year ago?"],
      ["要是没人打分，你想怎么做这件事？", "If nobody graded it, how would you like to do it?"],
      ["你教过别人最好的一样东西是什么？", "What's the best thing you ever taught somebody?"],
      ["哪一回，你做着做着忘了它是功课？", "When did you last forget that it was homework?"],
      ["做什么事，你会忘了时间？", "What makes you forget the time?"],
      ["哪样老办法，你到现在还在用？", "Which old method are you still using?"],
      ["要是收个徒弟，你先教他什么？", "If you had an apprentice, what would you teach first?"],
    ],
    balance: [
      ["明年的你，会在哪件事上比今年放松？", "What will you be more relaxed about next year?"],
      ["你身边和你最不一样的人，教过你什么？", "What have you learned from the person who's least like you?"],
      ["今年你变成了什么样的人？", "Who did you become this year?"],
      ["你最拿手的那样本事，上次长进是什么时候？", "When did you last get better at what you do best?"],
      ["哪一位老师，其实从没教过你课？", "Which of your teachers never taught you a class?"],
      ["去年看不懂的，今年懂了哪一点？", "What didn't you understand last year that you do now?"],
      [
        "哪个难题，是别人一句话替你解开的？",
        "Which hard question did somebody solve for you with one remark?",
      ],
      ["哪件慢慢做的事，终于有个样子了？", "Which slow project is finally taking shape?"],
      [
        "你手上哪件事，十年后还值得做？",
        "Which of the things you're doing will still be worth it in ten years?",
      ],
      ["上一次开口请人帮忙，是为了什么？", "What did you last ask for help with?"],
      ["哪样工具，你用得最顺手？", "Which tool fits your hand best?"],
      ["今天哪件事，你做得慢，也做得好？", "What did you do slowly today, and well?"],
      ["有什么事，你是先会做，后来才明白的？", "What could you do long before you understood it?"],
      ["今年你少走了哪条弯路？", "Which detour did you skip this year?"],
      ["哪个习惯，陪你过了最忙的那阵子？", "Which habit got you through the busiest weeks?"],
      ["有什么事，你愿意慢慢做一辈子？", "What would you gladly do slowly for the rest of your life?"],
    ],
    tension: [
      ["最拿手的事里，哪里开始不对劲了？", "Where has something begun to feel off in what you do best?"],
      [
        "“我来”和“慢着”，今天听了哪一句？",
        "Which did you listen to today, “I've got this” or “Not so fast”?",
      ],
      ["哪个期限，其实只有你自己在催？", "Which deadline is nobody but you waiting for?"],
      ["旧办法里，哪一个可以先放下？", "Which of your old ways could you put down for now?"],
      ["换一种做法，最坏会怎样？", "If you did it another way, what's the worst that could happen?"],
      ["你在替谁赶时间？", "On whose behalf are you hurrying?"],
      ["哪个难关，后来成了好故事？", "Which rough patch later made a good story?"],
      ["今天哪件事，你准自己做得普通一点？", "What did you let yourself do just okay today?"],
      ["“再等等”这句话，你最近对哪件事说过？", "About what did you last say, “Not yet”?"],
      [
        "哪件事，你帮别人做得很好，却没给自己做过？",
        "What do you do well for others and never for yourself?",
      ],
      ["要是从头学一样，你会选什么？", "If you could learn one thing over from the start, what would it be?"],
      ["今天哪一步，其实可以不走？", "Which of today's steps could you have skipped?"],
      ["谁跟你说过“不急”，你到现在还记得？", "Who once told you there was no hurry, and you still remember?"],
      ["哪件事，你快做完了却停了手？", "What did you stop doing when it was nearly done?"],
      ["谁的标准，你还在替他守着？", "Whose standards are you still keeping for them?"],
      ["今天你跟自己说了几次“应该”？", "How often did you tell yourself “I should” today?"],
    ],
  },
};

/**
 * Small things to do, filed by theme alone, so each must suit a reader whether the two systems
 * agree or not. The English sides begin in lower case and end with a period, because they're the
 * tail of a sentence and need some words in front, whereas the Chinese sides can stand alone. A
 * new entry has to keep to that form, or it will read wrongly beside the others. Each theme has
 * nine entries against sixteen in a list of hooks, so an index that fits there can run past the
 * end here.
 */
export const trials: Record<Theme, readonly Pair[]> = {
  personality: [
    [
      "请两位朋友各用三个词说说你，把两张纸并排放着看。",
      "ask two friends for three words about you, and look at the two lists side by side.",
    ],
    [
      "穿一件平时不穿的颜色出门，看谁先说话。",
      "wear a color you never wear, and see who says something first.",
    ],
    [
      "照镜子的时候，先看今天的眼神，再看头发。",
      "look at your eyes in the mirror before you look at your hair.",
    ],
    [
      "做一件只有自己知道的好事，忍住不说。",
      "do one good thing that nobody will know about, and keep it to yourself.",
    ],
    ["在自我介绍里，把工作换成一样爱好。", "introduce yourself with a hobby instead of a job."],
    ["挑一件小事，照相反的性子做一回。", "do one small thing the way your opposite would."],
    ["去一家没去过的店，点店员最爱吃的那样。", "go somewhere new, and order whatever the staff like best."],
    [
      "把你最喜欢的一张自己的照片，发给拍它的人。",
      "send your favorite picture of yourself to whoever took it.",
    ],
    ["写下三件你很会、却从来不提的事。", "write down three things that you're good at and never mention."],
  ],
  emotion: [
    ["把今天的心情画成一种天气，贴在门上。", "draw today's mood as weather, and put it on the door."],
    ["想起一个人，就发“想起你”三个字给他。", "when somebody crosses your mind, text them, “Thought of you.”"],
    ["难过的时候，先说出它在身体的哪个地方。", "when you're sad, say first where in your body it sits."],
    [
      "给自己煮一碗小时候生病才吃得到的东西。",
      "cook yourself what you only got as a child when you were sick.",
    ],
    [
      "和亲近的人交换一首歌，听完再说话。",
      "trade songs with somebody close to you, and listen before you talk.",
    ],
    [
      "睡前想一想，今天是谁受着你的情绪，明天谢谢他。",
      "before you sleep, think of who put up with your moods today, and thank them tomorrow.",
    ],
    [
      "给一个很久没联系的人写两行字，不用等他回。",
      "write two lines to somebody you've lost touch with, without waiting for an answer.",
    ],
    ["泡一杯茶，喝完之前不看手机。", "make a cup of tea, and don't look at your phone until it's empty."],
    [
      "挑一件让你安心的旧东西，跟人说说它是怎么来的。",
      "pick an old thing that comforts you, and tell somebody where it came from.",
    ],
  ],
  expression: [
    ["把想说的事先写成一张明信片那么长。", "write what you want to say so that it fits on a postcard."],
    ["打一个本来打算发消息的电话。", "make a call where you'd planned to send a text."],
    ["讲一件事，从结尾讲起。", "tell a story beginning with the end."],
    ["听人说完，先重复他最后几个字，再回答。", "repeat somebody's last few words before you answer."],
    [
      "把一封旧信念出声来，听听那时的自己。",
      "read an old letter of yours aloud, and listen to who you were.",
    ],
    [
      "要紧的话，先对着窗子说一遍，再去说给人听。",
      "say the important thing to a window first, and then to the person.",
    ],
    [
      "问一个人一个问题，然后只听，听满三分钟。",
      "ask somebody a question, and then just listen for three minutes.",
    ],
    ["把一句“谢谢”说完整，说清楚谢的是什么。", "say a whole thank-you, including what it's for."],
    [
      "用手写一张便条，放在谁找得到的地方。",
      "write a note by hand, and leave it where somebody will find it.",
    ],
  ],
  life_task: [
    ["给那门慢慢学的课写一行进度，只写一行。", "write one line of progress in the slow lesson, just one."],
    [
      "请教一位比你大十岁的人，他是怎么过那一关的。",
      "ask somebody ten years older how they got past that point.",
    ],
    [
      "把最近一次没做好的事，讲成给后来人的三句提醒。",
      "turn your latest failure into three tips for whoever comes next.",
    ],
    ["做一件一年以后才看得出结果的小事。", "do one small thing whose result will show in a year."],
    ["列出三样你已经不怕了的东西。", "list three things you're no longer afraid of."],
    [
      "把“应该会了”的事再学一遍，从头学。",
      "learn something that you “should know by now,” from the beginning.",
    ],
    [
      "一直想学的那样东西，学十五分钟，到点就停。",
      "spend fifteen minutes on what you've always wanted to learn, and then stop.",
    ],
    [
      "翻出一张五年前的照片，跟里面的自己说一句话。",
      "find a picture of yourself from five years ago, and tell that person one thing.",
    ],
    [
      "手上最难的那件事，切出一块当天做得完的。",
      "take your hardest task, and cut off a piece that can be done in a day.",
    ],
  ],
};

/** By the strongest element of the pillars and that of the signs. */
export const mixtures: Record<ElementKey, Record<WesternElement, readonly Pair[]>> = {
  wood: {
    fire: [
      [
        "木多，火象也多，你点子出得快，热得也快，每个月挑一个，让它活过第三周。",
        "Plenty of Wood and of fire signs makes ideas come fast and catch fast, so pick one a month and see it through its third week.",
      ],
      [
        "木碰上火象，你见了什么都想动手试试，家里留一个抽屉，专放做了一半的东西。",
        "Wood with fire signs wants to try everything it sees, so keep one drawer for things half done.",
      ],
    ],
    earth: [
      [
        "木想往外长，土象想坐下来，你的计划表因此又长又靠谱，只是记得给它留两行空。",
        "Wood wants out and the earth signs want to sit, which makes your plans both long and reliable, with room for two blank lines.",
      ],
      [
        "木长在土象里，根扎得深，你换什么都要想很久，先从小的换起，比如早饭。",
        "Wood among earth signs has deep roots, and any change takes you long, so begin with a small one, such as breakfast.",
      ],
    ],
    air: [
      [
        "木和风凑在一起，你走到哪儿都带着话题，散步时谈事，最谈得成。",
        "Wood with air signs brings a subject wherever it goes, and settles things best on a walk.",
      ],
      [
        "风象一吹，木的叶子就响，你的主意一个接一个，挑一个讲给人听，别的先写下来。",
        "In the wind of the air signs, Wood rustles with ideas, so tell people one and write down the others.",
      ],
    ],
    water: [
      [
        "木喝得到水象的水，你长得慢，长得润，每周有一晚不见人，第二天枝叶就舒展了。",
        "Wood gets its fill from the water signs, and one evening a week without people will have you in leaf again.",
      ],
      [
        "木边上有水象，你心软，也肯长，从前帮过你的人，隔几年去看看他。",
        "Wood beside the water signs is softhearted and keeps growing, so look in on somebody who once helped you.",
      ],
    ],
  },
  fire: {
    fire: [
      [
        "东西两边都是火，你照得亮一屋子人，给自己找个凉快的角落，每天坐十分钟。",
        "With Fire on both maps, you light up a room, so find yourself a cool corner and sit in it for ten minutes a day.",
      ],
      [
        "火加上火象，你从早亮到晚，睡前半小时把灯调暗，脑子也会跟着暗下来。",
        "Fire plus fire signs burns from morning to night, so turn down the lights half an hour before bed, and your mind will follow.",
      ],
    ],
    earth: [
      [
        "火有了土象的炉子，热气就存得住，把高兴的事做成固定的日子，比如每月一顿饭。",
        "Fire with a hearth of earth signs keeps its heat, so turn what makes you happy into a fixed date, such as a monthly dinner.",
      ],
      [
        "火在土象里慢慢烧，你对一件事的热情能过冬，每个季节给它添一根新柴。",
        "Among earth signs, Fire burns slowly and lasts the winter, so give whatever you love a fresh log every season.",
      ],
    ],
    air: [
      [
        "火遇着风，你说到兴头上，全场都跟着走，散场前记下答应了谁什么。",
        "In a wind, Fire takes the whole room along, so before you leave, write down what you promised.",
      ],
      [
        "火有风象帮忙，一点小事，你也说得人人想来，约人之前，先看看自己的日历。",
        "With air signs to fan it, Fire can make anything sound like fun, so check your own calendar before you invite everyone.",
      ],
    ],
    water: [
      [
        "火和水象面对面，你的热情里有一层雾气，忽冷忽热的那天，大事先别定，等雾散了再说。",
        "Fire faces the water signs and makes steam, so on days when you run hot and cold, put off big decisions until it clears.",
      ],
      [
        "火上坐着水象的一壶水，你急归急，心里咕嘟着的都是情分，水开了，就请人喝茶。",
        "Fire under a kettle of water signs has you simmering with feeling, so when it sings, ask somebody over for tea.",
      ],
    ],
  },
  earth: {
    fire: [
      [
        "土厚，火象旺，你像冬天的炕，人人想挨着坐，偶尔也起来走走，让自己凉一凉。",
        "With thick Earth and plenty of fire signs, you're the warm seat by the stove that everybody wants, so get up now and then and cool off.",
      ],
      [
        "土被火象烤过，就成了砖，你经过的热闹和难处都用得上，挑一块，垫高一级台阶。",
        "Earth fired by fire signs turns into bricks, so take something you've been through, and build one step with it.",
      ],
    ],
    earth: [
      [
        "两边都是土，你稳得像老房子，每个季节换一样小摆设，提醒自己墙是可以动的。",
        "With Earth on both maps, you're as steady as an old house, so move one small thing every season, to remind yourself that you can.",
      ],
      [
        "土上加土，每条老路你都记得，每个月走一条没走过的，晚上还睡自己的床。",
        "Earth upon earth knows all the old roads, so take a new one every month, and be back in your own bed by night.",
      ],
    ],
    air: [
      [
        "土想留，风象想走，你的行李箱总半开着，一年定两次出门，其余的日子就住得安心。",
        "Earth wants to stay and the air signs want to go, so your suitcase is always half open, and two fixed trips a year let you enjoy your home in between.",
      ],
      [
        "土在下面，风象在上面，你脚踩着地，手里放着风筝，线留长一点，别松手。",
        "With Earth below and air signs above, you stand on the ground and fly a kite, so give it plenty of string, and don't let go.",
      ],
    ],
    water: [
      [
        "土接得住水象，你听得进别人的眼泪，听完把手洗一洗，像把泥冲掉，再回到自己的事。",
        "Earth can hold what the water signs pour out, and people cry on your shoulder, so wash your hands afterward and go back to your own day.",
      ],
      [
        "土和水象和成了泥，什么都捏得出来，先想好，你要的是杯子还是碗。",
        "Earth and water signs make clay, which can turn into anything, so decide first whether you want a cup or a bowl.",
      ],
    ],
  },
  metal: {
    fire: [
      [
        "金进了火象的炉子，你越急越亮，也越硬，重要的话隔一夜再说，形状会好看得多。",
        "In a furnace of fire signs, Metal gets bright and hard, so leave an important sentence overnight, and it'll have a better shape.",
      ],
      [
        "金挨着火象，你说话有光，也有点烫，先说哪里好，再说哪里要改。",
        "Near the fire signs, Metal shines and runs a little hot, so begin with what's good, and then say what should change.",
      ],
    ],
    earth: [
      [
        "金在土象里睡得安稳，你的本事别人要挖一挖才看见，自己先擦亮一块，摆在窗台上。",
        "Metal sleeps well among earth signs, and people have to dig for your talents, so polish one and put it on the windowsill.",
      ],
      [
        "金有土象包着，你不显眼，可是样样耐用，每年请人看一回你的工具箱。",
        "Wrapped in earth signs, Metal doesn't show off and lasts, so let people see your toolbox once a year.",
      ],
    ],
    air: [
      [
        "金的清楚，加上风象的快，你三句话就能理好一团乱麻，动手之前，先问一声人家想不想理。",
        "With the clarity of Metal and the speed of air, you can untangle anything in three sentences, so ask first if people would like it untangled.",
      ],
      [
        "金遇上风象，像门口的风铃，一点动静你都听见，要清静的时候，把窗关上。",
        "Metal among air signs is a wind chime that catches every breeze, so close the window when you need quiet.",
      ],
    ],
    water: [
      [
        "金生水象的水，你看着冷静，心里有一条河，写信比说话好，慢慢写，写完再读一遍。",
        "Metal feeds the water signs, so you look cool and have a river inside, and letters suit you, written slowly and read once more.",
      ],
      [
        "金沉在水象里，你看人看得深，话到嘴边却凉了，加一句热的，比如“路上小心”。",
        "Metal under the water signs sees deep and sounds cool, so add one warm sentence, such as “Get home safe.”",
      ],
    ],
  },
  water: {
    fire: [
      [
        "水多，火象也多，你的一天里有两种天气，早上做热的事，晚上做凉的事，别混着来。",
        "With plenty of Water and plenty of fire signs, your day has two climates, so do the hot things in the morning and the cool ones at night.",
      ],
      [
        "水碰着火象，冒的是热气，你一激动，又想哭又想笑，两样都行，先坐下。",
        "Where Water meets fire signs, there's steam, and you want to laugh and cry at once, so do both, sitting down.",
      ],
    ],
    earth: [
      [
        "水有了土象的岸，流得再远也认得路，给每个念头找个容器，本子、罐子、日程，都行。",
        "Water with banks of earth signs always knows its way, so give every idea a container, be it a notebook, a jar, or a date.",
      ],
      [
        "水流过土象，就有了田，给你的好心找个固定的去处，每周同一天，帮同一个人。",
        "Water among earth signs makes fields, so give your kindness a regular place, the same person on the same day of the week.",
      ],
    ],
    air: [
      [
        "水和风凑成了云，你想得又远又轻，每天落一次地，做件用手的事，哪怕是削个苹果。",
        "Water and air make clouds, and your thoughts are light and far away, so come down once a day and do something with your hands, like peeling an apple.",
      ],
      [
        "风象吹过水面，你的心思一圈一圈的，想不清的时候，就把圈画在纸上，再连起来。",
        "With air signs over the Water, your thoughts come in ripples, so when they blur, draw them as circles and connect them.",
      ],
    ],
    water: [
      [
        "东西两边都是水，你什么都感觉得到，出门前给自己画条岸，今天到几点，管几件事。",
        "With Water on both maps, you feel everything, so draw yourself a shore before you leave the house, with a closing time and a number of things.",
      ],
      [
        "水连着水象，没有边，谁的难处你都懂一点，一天里留一件事，只为自己做。",
        "Water with water signs has no edge, and you understand a little of everybody's trouble, so keep one thing a day just for yourself.",
      ],
    ],
  },
};
