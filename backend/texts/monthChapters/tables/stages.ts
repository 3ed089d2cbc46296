/*
 * Holds the Chinese and English texts for a month according to its stage, one of twelve steps in
 * which a person's energy grows, fades and comes back. Nothing is calculated here: a caller brings
 * the stage and, for the advice, whether the month is easy or hard, and plain indexing leads to
 * one string. For example, paces, then 病, then hard, then 1 gives the English advice for a slow
 * month at "Rest"; index 0 gives the Chinese. The tables share the same stage keys, so a single
 * stage value serves for label, phase, advice and outlook alike.
 */
import type { lifeStages } from "#/backend/chart/stars";
import type { Pair } from "#/backend/texts/choose";
import type { LifePhase } from "#/contract/extension";

/**
 * Indexing the list's type with number gives the union of its elements: a constant tuple of 长生 and
 * 沐浴 would give just those two strings. The import is type-only, so the list itself isn't loaded
 * from here at run time. The tables below are checked for gaps only while the list keeps its
 * literal types; widened to string[], this becomes string, and a table with a stage left out would
 * still compile. At run time nothing is checked: 長生 in traditional characters finds no entry, and
 * reading easy from that undefined throws.
 */
export type LifeStage = (typeof lifeStages)[number];

/**
 * English only, and no Pair, because the key is already the Chinese name. Several labels are
 * gentler than the literal word: 病 is sickness and 死 is death, but they read "Rest" and
 * "Stillness" here. The advice in paces quotes these labels inside its sentences, in the easy and
 * the hard text of each stage, and doesn't look them up. To rename "Storehouse," then, change it
 * here and in both English texts under 墓, and see that the image still fits, since they speak of
 * energy being put away. The compiler won't notice a label that no longer matches.
 */
export const stageNames: Record<LifeStage, string> = {
  长生: "Birth",
  沐浴: "Bath",
  冠带: "Coming of Age",
  临官: "Office",
  帝旺: "Height",
  衰: "Waning",
  病: "Rest",
  死: "Stillness",
  墓: "Storehouse",
  绝: "Turning Point",
  胎: "Seed",
  养: "Nurture",
};

/**
 * Folds the twelve stages into five phases, each a run of neighbors: three rising, two at the
 * peak, two waning, three low, two renewing. The stages form a circle, so renewing at 胎 and 养
 * leads back to rising at 长生. Don't mix up the phase "waning" with the stage called "Waning": the
 * phase covers 衰 and also 病, whose label is "Rest." The phase speaks of the person's energy alone
 * and doesn't tell whether a month is easy; 死 is low, and still has an easy text. The values must
 * belong to LifePhase, so a phase renamed in the contract stops this table from compiling.
 */
export const stagePhases: Record<LifeStage, LifePhase> = {
  长生: "rising",
  沐浴: "rising",
  冠带: "rising",
  临官: "peak",
  帝旺: "peak",
  衰: "waning",
  病: "waning",
  死: "low",
  墓: "low",
  绝: "low",
  胎: "renewing",
  养: "renewing",
};

/**
 * Tells how smoothly things go around the reader, apart from how much energy the stage gives. The
 * two can pull in opposite directions, and the texts depend on it: 帝旺 with hard is someone full of
 * energy in a month that won't cooperate, while 死 with easy is someone who'd rather be quiet
 * though all goes well. There's no middle value, so a caller has to settle on one side before
 * looking anything up. A third value would need a new pair for every stage in paces,
 * childrensPaces and outlooks: 3 tables times 12 stages, or 36 pairs.
 */
export type Ease = "easy" | "hard";

/** How to live such a month, by how easy it is. Some of the old names need a word of comfort. */
export const paces: Record<LifeStage, Record<Ease, Pair>> = {
  长生: {
    easy: [
      "这个月适合起头：事情顺，你的劲头也在涨。十二长生走到“长生”，就是刚出生那一步：力气还小，一天多一点。想学的、想试的，挑一样，这个星期先做一次。",
      "A good month to begin something: things go well, and your energy is growing. You're at “Birth,” the first of the twelve stages: small as yet, and a little stronger every day. Pick one thing you'd like to try, and do it once this week.",
    ],
    hard: [
      "你的力气刚回来，事情又走得慢，这个月一次只做一小点。十二长生走到“长生”，像刚学走路，摔了也不要紧。想开的头，缩到一刻钟，每天做完就停。",
      "You're only just getting your energy back, and things move slowly, so take small steps this month. Your stage is “Birth,” like learning to walk, when falling over is allowed. Whatever you'd like to begin, cut it down to fifteen minutes a day, and stop there.",
    ],
  },
  沐浴: {
    easy: [
      "这个月容易碰上新鲜事，你也上手快。十二长生走到“沐浴”，好比刚洗完澡：清爽，也容易着凉。想试就去试，试过一次，再决定做不做下去。",
      "New things come along this month, and you pick them up fast. Of the twelve stages, yours is “Bath”: fresh and clean, and quick to catch a chill. Go ahead and try one, and decide after the first time whether to go on.",
    ],
    hard: [
      "你想换点新的，事情却不太顺，这个月看清楚再换。“沐浴”是十二长生的第二步，像刚洗完澡，风一吹就着凉。想改的先写下来，放一个星期，还想改再动手。",
      "You'd like a change, and things won't cooperate, so look before you switch. Your stage is “Bath,” the second of twelve, when any draft can give you a cold. Write down what you'd like to change, wait a week, and do it if you still want to.",
    ],
  },
  冠带: {
    easy: [
      "你做的东西，这个月可以拿出来了：事情顺，别人也肯看。十二长生走到“冠带”，好比头一回穿上大人的衣裳，有点神气。挑一样写上名字，这个星期拿给一个人看。",
      "What you've made can come out this month: things go well, and people are ready to look. Of the twelve stages, yours is “Coming of Age,” the first grown-up coat, and it suits you. Put your name on one thing, and show it to somebody this week.",
    ],
    hard: [
      "你有劲，事情却走得慢，这个月当作练习。十二长生走到“冠带”，好比头一回穿上大人的衣裳，要走几步才习惯。把难的那件切成小块，一天做一块，做坏了就重做那一块。",
      "You have the energy, but things move slowly, so treat this month as practice. Of the twelve stages, yours is “Coming of Age”: the first grown-up coat, which takes some getting used to. Cut the hard part into pieces and do one a day. If a piece goes wrong, do that piece over.",
    ],
  },
  临官: {
    easy: [
      "要定的事，这个月定下来：事情顺，你说话也有人听。十二长生走到“临官”，意思是自己当家，说话算数。把拖着没定的列出来，一天定一件。",
      "Make your decisions this month, while things go well and people listen to you. Of the twelve stages, you've reached “Office,” which means that you run your own affairs. List what's still undecided, and settle one thing a day.",
    ],
    hard: [
      "你想管的很多，事情却走得慢，这个月先管好自己那一份。十二长生走到“临官”，就是自己当家，别人家的不用你当。每天上午先做自己的，下午再看谁要帮忙。",
      "There's a lot you'd like to take in hand, and things are slow, so see to your own part first this month. Your stage is “Office”: you run your own affairs, and nobody else's. Do your own work in the morning, and see who needs help in the afternoon.",
    ],
  },
  帝旺: {
    easy: [
      "最要紧的那件事，放在这个月做：事情顺，你的力气也足。十二长生走到“帝旺”，一年里数这个月力气最大。先做完那一件，再答应别的邀请。",
      "Do your most important thing this month, while the going is easy and you're at your strongest. Of the twelve stages, you've reached “Height,” the month in which you have the most strength all year. Finish that one thing before you say yes to another.",
    ],
    hard: [
      "你劲头足，事情偏偏不顺，这个月容易硬顶。十二长生走到“帝旺”，一年里数这个月力气最大。这股劲催不快别人，先把你自己那一半做完，再去问另一半。",
      "You're full of energy in a month that won't cooperate, so you may push too hard. Of the twelve stages, you've reached “Height,” the month in which you have the most strength all year. None of that makes other people any faster, so finish your half before you ask for theirs.",
    ],
  },
  衰: {
    easy: [
      "事情还顺着，你的劲已经慢下来，这个月正好收尾。十二长生走到“衰”，老话里是慢下半步的意思，好比客人散了，灯还亮着。该回的信、该还的东西，一样一样送出去。",
      "Things still go well, and you've begun to slow down, which makes this a good month for finishing. Your stage is “Waning,” an old name for half a step less, like a house after a party with the lights still on. Answer your messages and return what you've borrowed, one thing at a time.",
    ],
    hard: [
      "事情费力，你的劲也在往回收，这个月少排一点。“衰”是个老名字，指的是慢下半步，和身体好坏没有关系。把答应过的事写下来，推掉一件，再给一件改个日子。",
      "Hard going, and your own energy is winding down, so plan less this month. “Waning” is an old name for slowing down by half a step, and says nothing about your health. List what you've promised, get out of one thing, and move another to a later date.",
    ],
  },
  病: {
    easy: [
      "这个月事情顺，你不用跟着快。十二长生说的是你自己的劲头，走到“病”，老话里是歇口气的意思。一周只办一件，挑要紧的。",
      "Things go well this month, and you don't have to speed up with them. The twelve stages are about your own energy, and it's at “Rest.” Do one thing a week, and make it the important one.",
    ],
    hard: [
      "事情磨人，你也累得快，这个月先把歇的时候留出来。“病”是十二长生里的老名字，说的是歇口气，不是身体有病。每星期空出一个晚上，谁来约都说改天。",
      "Things drag, and you tire quickly, so plan your rest first this month. The old name of your stage is “Rest,” and it means just that. Keep one evening a week free, and whoever asks for it, suggest another day.",
    ],
  },
  死: {
    easy: [
      "外面顺，你自己想静，这个月让别人多走几步。十二长生里的“死”只说劲头静下来，像冬天的湖，不关寿命。送上门的好事照收，新点子先记在纸上。",
      "Things go well around you while you'd rather be quiet, so let others come to you. Your stage is “Stillness,” and your energy lies quiet, like a lake in winter. Take the good things you're offered, and put your own new ideas on paper for now.",
    ],
    hard: [
      "事情慢，你也提不起劲，这个月别把日子定得太紧。十二长生里的“死”说的是静，像湖面结了冰，鱼还在底下游，和寿命没有关系。有要交的东西，现在就去多要三天。",
      "Things are slow, and so are you, so don't set yourself tight dates this month. Your stage is “Stillness,” a lake with ice on it, and the fish are fine underneath. If something's due, ask for three more days now.",
    ],
  },
  墓: {
    easy: [
      "事情顺，你又想收拾，这个月就把一样东西理清楚。十二长生里的“墓”是仓库：劲头先收起来，要用再拿。挑一个抽屉或者一堆照片，理完，贴上名字。",
      "Things go well, and you feel like tidying, so put something in order this month. Your stage is “Storehouse”: your energy is put away until you need it. Take one drawer or one pile of photos, finish it, and put a label on it.",
    ],
    hard: [
      "力气少，事情又多磨，这个月先把觉睡够、饭吃好。十二长生里的“墓”是仓库，劲头收着，没有丢；过几个月又会上来。今天非做不可的做完，别的放到下星期。",
      "You have little energy, and things are stubborn, so sleep and meals come first this month. Your stage is “Storehouse”: your energy isn't lost, only put away, and in a few months you'll feel livelier. Do what can't wait, and leave the rest for next week.",
    ],
  },
  绝: {
    easy: [
      "上一轮走完了，事情也顺，这个月适合放下旧的。十二长生里的“绝”是两轮之间的空当，像换季。有件事早就不想做了，这个星期去说一声；有人来约新的，听听也好。",
      "One round is over, and things go well, so this is a month for letting go. Your stage is “Turning Point,” the gap between two rounds, like the days between two seasons. If there's something you stopped enjoying long ago, say so this week. And if somebody suggests something new, hear them out.",
    ],
    hard: [
      "旧的完了，新的还没来，这个月别急着填满。十二长生里的“绝”是两轮之间的空当：上一轮走完，下一轮还没开始。留三天什么也不排，睡够了，再看想做什么。",
      "The old is over and the new isn't here yet, so don't rush to fill the gap this month. Your stage is “Turning Point”: one round has ended, and the next hasn't begun. Keep three days with nothing in them, and see what you feel like once you've slept.",
    ],
  },
  胎: {
    easy: [
      "趁着事情顺，慢慢准备下一件，不用急着给人看。十二长生走到“胎”，像种子刚落进土里，面上还看不出来。把想做的事写成三步，这个月只走第一步。",
      "Use an easy month to get your next thing ready, and take your time. Your energy has come to “Seed,” the stage in which something's been planted and doesn't show yet. Write your plan down in three steps, and take only the first.",
    ],
    hard: [
      "你有了新念头，力气还跟不上，这个月先把它们记下来。十二长生走到“胎”，种子在土里，急着挖开反而不长。每天写一行，月底再挑一个。",
      "You have new ideas and not yet the strength for them, so just write them down this month. Your energy has come to “Seed,” and a seed won't grow if you keep digging it up. One line a day is enough. At the end of the month, choose one.",
    ],
  },
  养: {
    easy: [
      "事情顺，你的劲也在慢慢回来，这个月每天做一点就好。十二长生走到“养”，像一棵小苗，天天要浇水。给想做的事定一个钟点，每天十分钟。",
      "Things go well, and your energy is coming back, so do a little every day this month. You've reached “Nurture,” the stage of a seedling that needs water daily. Give what you'd like to do ten minutes, always at the same hour.",
    ],
    hard: [
      "你才缓过来一点，事情又不太顺，别跟最忙的时候比。十二长生走到“养”，像一棵小苗，要浇水，也要等。这个星期每晚早睡一刻钟，要紧的决定等睡够了再做。",
      "You've only begun to recover, and things aren't easy, so don't measure yourself by your busiest month. You've reached “Nurture,” the stage of a seedling, which needs water and also time. Go to bed fifteen minutes earlier this week, and make big decisions after a good night's sleep.",
    ],
  },
};

/** For children the names of the stages are left out: some sound frightening. */
export const childrensPaces: typeof paces = {
  长生: {
    easy: [
      "你的力气一天比一天多，这个月学新本领正好。挑一样你想学的，每天练一会儿，星期天做给家里人看。",
      "You're getting stronger every day, and it's a good month to learn something new. Pick one thing, practice a little each day, and show your family on Sunday.",
    ],
    hard: [
      "新本领学得有点慢，这个月每天只学一点点。昨天会了，今天忘了，也没关系。学完就去玩，明天再来。",
      "New things take a while to learn, so do just a little every day this month. If you knew it yesterday and forgot it today, that's fine. Go and play, and try again tomorrow.",
    ],
  },
  沐浴: {
    easy: [
      "这个月有好多新东西可以看，可以试。看见没玩过的，先问一句能不能碰，再去试一试。",
      "There's a lot to see and try this month. When you find something new, ask if you may touch it, and then try it.",
    ],
    hard: [
      "新玩具、新地方，你都喜欢，可是玩一会儿就累了。一天只试一样新的，别的还玩熟的。",
      "You like new toys and new places, and they tire you out. Try one new thing a day, and play your old games the rest of the time.",
    ],
  },
  冠带: {
    easy: [
      "你最近会做的事变多了，这个月可以让大家看看。穿衣服、倒水、讲故事，挑一样，说：“我来！”",
      "You can do more and more, and this month you can show everybody. Getting dressed, pouring water, telling a story: choose one and say, “Let me!”",
    ],
    hard: [
      "你很想做，可是不一定一下就会，这个月多试几次就好。搭倒了，再搭；写歪了，再写一个。第三次还不行，就去叫人帮忙。",
      "You really want to do it, and it may not work right away, so try a few times this month. If it falls down, build it again. After the third time, go and get somebody to help.",
    ],
  },
  临官: {
    easy: [
      "这个月你自己能管好多事。书包、玩具、小花盆，挑一样归你管，每天看它一眼。",
      "There's a lot you can take care of yourself this month. Your bag, your toys or a little plant: choose one, and look after it every day.",
    ],
    hard: [
      "你想当小队长，可是大家不一定都听你的，这个月先做给他们看。你收好了自己的，他们就会跟着收。",
      "You'd like to be the captain, and not everybody will listen, so show them how it's done this month. When you've tidied your own things, they'll join in.",
    ],
  },
  帝旺: {
    easy: [
      "你这个月力气最大，最想做的事，现在就可以做。先做完那一件，再去玩别的。做完了，请大家来看。",
      "You have the most energy now, so do the thing you want to do most. Finish that one, and then play something else. When it's done, ask everybody to come and look.",
    ],
    hard: [
      "你力气很大，可是别人没有这么快，这个月要等一等。先把你自己的那份做好，再去问他们好了没有。等的时候，可以去跑两圈。",
      "You have lots of energy, and the others aren't as fast, so you'll have to wait sometimes this month. Do your own part first, and then ask if they're ready. While you wait, you can run around a bit.",
    ],
  },
  衰: {
    easy: [
      "这个月玩得开心，收玩具也会变快。玩完一样，先送它回家，再拿下一样。",
      "You'll have fun this month, and tidying up goes quickly, too. When you've finished with a toy, take it home before you get the next one.",
    ],
    hard: [
      "你这个月容易累，事情也有点难，慢慢来。每天挑一样做完就好，别的明天再说。累了就说：“我想歇一会儿。”",
      "You may get tired easily this month, and some things are hard, so go slowly. One thing a day is enough. When you're tired, say, “I'd like a rest.”",
    ],
  },
  病: {
    easy: [
      "好玩的事很多，你也会早一点困。睡觉前少玩一样，听一个故事，就关灯。剩下的明天接着玩。",
      "There's a lot to enjoy this month, and you'll get sleepy a little earlier. Leave one game for tomorrow, listen to a story, and turn off the light.",
    ],
    hard: [
      "这个月要多歇一歇。玩累了，先躺下，看看天花板像什么。歇够了，再起来玩。",
      "Take lots of little rests this month. When you're tired from playing, lie down, and see what the ceiling looks like. Then get up and play again.",
    ],
  },
  死: {
    easy: [
      "你会想安静一点，这个月不用到处跑。请一个朋友来家里，一起看书、画画。朋友走了，再自己待一会儿。",
      "You may feel like being quiet this month, and you don't have to run around. Ask one friend over to read or draw with you. When they've gone home, play by yourself for a while.",
    ],
    hard: [
      "这个月你做事慢慢的，别人催你，你也快不起来。早上早一点起，就不用赶了。来不及的时候，说：“等等我。”",
      "You do things slowly this month, even when people hurry you. Get up a little earlier, and there's no need to rush. When you can't keep up, say, “Wait for me.”",
    ],
  },
  墓: {
    easy: [
      "这个月适合收宝贝。找一个盒子，把最喜欢的小东西放进去，盖子上写你的名字。",
      "It's a good month for treasures. Find a box, put your favorite little things in it, and write your name on the lid.",
    ],
    hard: [
      "这个月你的力气小一点，先吃饱，睡够。做不动的事，找大人一起做。过几个月，力气又会变大。",
      "You have a little less energy this month, so eat well and sleep a lot. When something's too much, do it with a grown-up. In a few months you'll be full of energy again.",
    ],
  },
  绝: {
    easy: [
      "旧的玩够了，新的还没开始，这个月可以换着玩玩看。把不玩的玩具挑出来，问问大人送给谁好。",
      "You've had enough of the old games, and the new ones haven't begun, so try this and that. Pick out the toys you don't play with, and ask who might like them.",
    ],
    hard: [
      "这个月你可能说“没意思”，不知道玩什么。没关系，看看窗外，发一会儿呆，主意自己会来。",
      "You may say “I'm bored” this month and not know what to play. That's all right. Look out of the window for a while, and an idea will come.",
    ],
  },
  胎: {
    easy: [
      "这个月可以想想下一个要玩什么。把它画在纸上，先不告诉别人。画好了，再一点一点做出来。",
      "This month you can think about what to play next. Draw it first, and keep it a secret. When the drawing's done, start making it, a little at a time.",
    ],
    hard: [
      "你有好多主意，可是还做不出来。把它们画下来，收进一个本子。长大一点，再打开看。",
      "You have a lot of ideas, and you can't make them yet. Draw them, and keep them in a notebook. Open it again when you're a bit bigger.",
    ],
  },
  养: {
    easy: [
      "你的力气慢慢回来了，像小苗在长高。种一颗豆子吧，每天浇一点水，量量它高了多少。",
      "Your energy is coming back, like a little plant growing. Plant a bean, give it some water every day, and measure how tall it gets.",
    ],
    hard: [
      "你这个月要多睡一点，像小苗要多喝水。早上起不来，晚上就早点关灯。想不好的事，睡醒了再想。",
      "You need more sleep this month, the way a little plant needs more water. If it's hard to get up, turn off the light earlier. What you can't decide, decide after you've slept.",
    ],
  },
};

/** What a coming month is good for, in a few words. */
export const outlooks: Record<LifeStage, Record<Ease, Pair>> = {
  长生: {
    easy: ["适合起头，一件就好", "a good month to begin one thing"],
    hard: ["力气刚回来，慢慢试", "you're only just getting your energy back, so go slowly"],
  },
  沐浴: {
    easy: ["新鲜事，去看一看", "go and see something new"],
    hard: ["想换的东西，先看清楚再换", "look twice before you change anything"],
  },
  冠带: {
    easy: ["把做好的拿出来给人看", "show people what you've made"],
    hard: ["当作练习，做坏了重来", "treat it as practice, and start over when it goes wrong"],
  },
  临官: {
    easy: ["你说话算数，要定的事往这里排", "people listen to you, so make your decisions then"],
    hard: ["有劲，事情却慢，先管好自己那份", "plenty of energy and slow going, so see to your own part"],
  },
  帝旺: {
    easy: ["一年里力气最大，最要紧的事放这里", "your strongest month, so keep the big thing for it"],
    hard: ["别硬顶，留一半力气", "don't force it, and keep half your strength"],
  },
  衰: {
    easy: ["事情顺，慢下来也不耽误", "things go well, even if you slow down"],
    hard: ["少排一件，旧的先做完", "plan one thing less, and finish the old ones"],
  },
  病: {
    easy: ["歇口气，一周做一件就够", "catch your breath; one thing a week is plenty"],
    hard: ["多睡一点，能推的推掉", "get more sleep, and turn down what you can"],
  },
  死: {
    easy: ["外面顺，让别人来找你", "let others come to you"],
    hard: ["事情磨人，日子别定太紧", "slow going, so set no tight dates"],
  },
  墓: {
    easy: ["收拾东西，把好的存起来", "sort your things, and put the good ones away"],
    hard: ["非做不可的做完，别的等等", "do what can't wait, and leave the rest"],
  },
  绝: {
    easy: ["旧的放下，有好事就接着", "let go of the old, and take what you're offered"],
    hard: ["两头都空，先别开新头", "a gap between two rounds, so begin nothing yet"],
  },
  胎: {
    easy: ["悄悄准备下一件", "quietly get your next thing ready"],
    hard: ["主意先记下，养足精神", "write your ideas down, and rest"],
  },
  养: {
    easy: ["每天做一点，先不给人看", "do a little every day, for your own eyes only"],
    hard: ["先吃好睡好，别的不急", "eat and sleep well, and there's no hurry about the rest"],
  },
};

/**
 * Explains where the stages come from, in one pair that fits whichever stage the month has. The
 * advice in paces draws on the same picture: 胎 is a seed in the soil, 养 a seedling to be watered,
 * 墓 a storehouse. The number twelve is written out in both languages here, and paces counts too,
 * with "Birth" as the first of the twelve and "Bath" as the second. If the list of stages ever
 * changed in length or order, the types would ask for new entries but would leave these sentences
 * as they are, so they'd have to be corrected by hand.
 */
export const origin: Pair = [
  "古人看一粒种子从落地、发芽、结果到归仓，分成十二段，拿来比一个人力气的来去。",
  "People long ago followed a seed through twelve stages, from the soil to the granary and back, and compared our energy to it.",
];
/**
 * The children's counterpart of origin, with neither the seed nor the number twelve. It admits
 * that there are old names without quoting one, which keeps it in line with childrensPaces; a name
 * such as 死 added here would undo that. What it says instead is that the names tell only about
 * having a lot of energy or a little, so a child who does come across one has a harmless meaning
 * for it. The text speaks of names on a wheel, so it makes sense only where the reader has such a
 * wheel in view.
 */
export const childrensOrigin: Pair = [
  "转盘上的名字很老很老。它们只说一件事：什么时候力气大，什么时候力气小。",
  "The names on the wheel are very, very old. They only tell when you have a lot of energy and when you have a little.",
];
