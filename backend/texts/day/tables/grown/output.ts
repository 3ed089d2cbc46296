/*
 * Holds the bilingual day texts for two of the gods, 食神 and 伤官, as plain data with no logic. Each
 * god splits into easy and hard days, and each of those into a list of alternative entries. An
 * entry shares its keywords, titles and note across three tones, zen, warm and savage, which each
 * retell the same day as a line, a reason and a deed. Every text is a pair with Chinese first and
 * English second, so position alone tells the languages apart. The import is type-only and
 * vanishes at compile time, leaving a module that loads nothing at run time.
 */
import type { DaysOfGod } from "#/backend/texts/day/keys";

/**
 * The Record type demands exactly these two keys, so dropping or misspelling a god fails type
 * checking. Here {lack} appears in the "by" texts of easy entries, in both languages, and in none
 * of the hard ones; moving an entry between the lists means adding or removing it. No space
 * precedes {lack}, as in "Today's sign is {sign}{lack}; it stands for", so any separator has to
 * come with the inserted text, and the sentence still reads if nothing is inserted. Some entries
 * have no advice, so readers must accept undefined. Keywords repeat, 从容 on both easy and hard 食神
 * days, so they can't serve as unique ids.
 */
export const outputDays: Record<"食神" | "伤官", DaysOfGod> = {
  食神: {
    easy: [
      {
        keywords: [
          ["滋味", "Flavor"],
          ["好胃口", "Good Appetite"],
          ["闲情", "Idle Joy"],
        ],
        titles: [
          ["饿了就吃，好吃就慢点吃", "Eat when you're hungry, slower when it's good"],
          ["汤端上来，话就多了", "The soup comes in, and everybody starts talking"],
        ],
        note: ["夸一句做饭的人", "Praise the cook"],
        zen: {
          line: ["今天安闲，宜慢慢吃。", "An unhurried day. Eat slowly."],
          by: [
            "今天的字是{sign}，管的是你的胃口和兴致{lack}。",
            "Today's sign is {sign}{lack}; it stands for good food and good spirits.",
          ],
          deed: ["做一道菜，摆两双筷子。", "Cook one dish. Set two places."],
        },
        warm: {
          line: ["今天舒心，好好吃顿饭。", "A pleasant day. Have a proper meal."],
          by: [
            "{sign}对你来说是食神，管吃喝和兴致{lack}。",
            "Today's sign is {sign}{lack}; for you it's Eating God, all appetite and good cheer.",
          ],
          deed: [
            "做一样你拿手的，叫一个人来尝。",
            "Make the one dish you're good at, and have somebody taste it.",
          ],
        },
        savage: {
          line: [
            "今天美得很，吃顿像样的，泡面放假。",
            "Lovely day. Eat something that didn't come in a cup.",
          ],
          by: [
            "今天来的是{sign}，你的食神{lack}，管吃也管高兴，不管减肥。",
            "In the kitchen today: {sign}{lack}. That's your Eating God, in charge of food and fun, and no friend of diets.",
          ],
          deed: [
            "炒鸡蛋也算拿手菜，叫个人来夸。",
            "Scrambled eggs count as a specialty. Invite somebody to admire them.",
          ],
        },
      },
      {
        advice: ["speak"],
        keywords: [
          ["手艺", "Handmade"],
          ["从容", "Unhurried"],
          ["慢火", "Slow Fire"],
        ],
        titles: [
          ["手里揉着面，心事也会松开", "Worries loosen while you knead the dough"],
          ["今天的灵感，多半在厨房和路上", "Today's ideas live in kitchens and on sidewalks"],
        ],
        note: ["先动手，再讲究", "Begin with your hands, and be picky later"],
        zen: {
          line: ["今天手顺，适合做一样小东西。", "Your hands are willing today. Make something small."],
          by: [
            "今天的{sign}说的是手艺{lack}。",
            "Today's sign is {sign}{lack}; it stands for what hands can do.",
          ],
          deed: ["动手做一小时，然后给人看。", "Make something for an hour. Then let somebody see it."],
        },
        warm: {
          line: ["今天手巧，适合做东西。", "A good day for making things."],
          by: [
            "{sign}对你来说是动手的乐趣{lack}。",
            "The pleasure of making things arrives with {sign}{lack}.",
          ],
          deed: [
            "正在写的、画的、拼的，接着做一小时，拿给一个人看。",
            "Whatever you're writing, drawing or building, give it an hour, and then show it to somebody.",
          ],
        },
        savage: {
          line: [
            "今天手感正好，适合做点什么，别光点收藏。",
            "You've got the touch today. Make something, instead of bookmarking it.",
          ],
          by: [
            "{sign}带来手艺和玩心{lack}，两样都不想上班。",
            "Blame it on {sign}{lack}. It would rather play than work, and it plays well.",
          ],
          deed: [
            "做一小时就拿出来，半成品也比“在构思”好看。",
            "Give it an hour and show somebody. Half a thing looks better than a whole plan.",
          ],
        },
      },
    ],
    hard: [
      {
        keywords: [
          ["减半", "Half as Much"],
          ["省力", "Easy Does It"],
          ["从容", "Unhurried"],
        ],
        titles: [
          ["盘子小一点，菜就吃得完", "Take a smaller plate, and you'll finish it"],
          ["少提一个篮子，路上还看得见花", "Carry one basket less, and you'll see the flowers"],
        ],
        note: ["做完一件，胜过想着五件", "One done beats five planned"],
        zen: {
          line: ["今天吃力，事情留一半就够。", "A heavy day. Half the list is enough."],
          by: [
            "{sign}是食神，人一高兴，就什么都应下了。",
            "{sign} is Eating God: a good mood, and too many promises.",
          ],
          deed: [
            "看一遍要做的事，划去一半，余下的趁早。",
            "Read your list. Cross out half, and do the rest early.",
          ],
        },
        warm: {
          line: ["今天费力，先把要做的事减半。", "Hard going today, so halve your list."],
          by: [
            "{sign}对你来说是食神，管兴致和吃喝，人一高兴就答应得多。",
            "Today's sign is {sign}, your Eating God: good spirits, good food, and saying yes too fast.",
          ],
          deed: [
            "今天要做的，划掉一半，剩下的上午做。",
            "Cross out half of today's list, and do what's left in the morning.",
          ],
        },
        savage: {
          line: ["今天累，适合给待办清单减肥。", "Tiring today. Put your to-do list on a diet."],
          by: [
            "{sign}是你的食神，看什么都想点一份，待办就是这么点多的。",
            "{sign} is your Eating God. It orders with its eyes, and that's how the list got so long.",
          ],
          deed: [
            "待办砍掉一半，剩下的中午以前做，清单不会哭。",
            "Strike out half and do the rest by noon. The list won't cry.",
          ],
        },
      },
      {
        keywords: [
          ["慢火", "Slow Fire"],
          ["小步", "Small Steps"],
          ["省力", "Easy Does It"],
        ],
        titles: [
          ["慢火上的汤，自己会香", "Soup on a low flame finds its own flavor"],
          ["做一件没人检查的小事", "Make something nobody will check"],
        ],
        note: ["犯一会儿懒没关系，记得起来", "It's fine to be lazy for a while, as long as you get up again"],
        zen: {
          line: ["今天懒散，做一点也算。", "A lazy day. A little counts."],
          by: [
            "{sign}爱舒服，椅子就特别软。",
            "{sign} is your sign for comfort, and the chair is very soft.",
          ],
          deed: ["做二十分钟，再去泡茶。", "Twenty minutes of work. Then tea."],
        },
        warm: {
          line: ["今天提不起劲，先做一点点。", "It's hard to get going today, so start small."],
          by: [
            "{sign}对你来说是舒服和好吃的，正事就老往后排。",
            "For you, {sign} means comfort and snacks, and everything else has to wait its turn.",
          ],
          deed: [
            "定个二十分钟的闹钟，响了再吃点心。",
            "Set a timer for twenty minutes. The snack comes when it rings.",
          ],
        },
        savage: {
          line: [
            "今天沙发引力特别大，活要切成小块干。",
            "The couch has extra gravity today. Work in small installments.",
          ],
          by: [
            "{sign}管你的享受，它觉得下午两点就可以收工。",
            "{sign} runs your pleasures, and thinks the day is over at two.",
          ],
          deed: ["先干二十分钟，冰箱跑不了。", "Do twenty minutes first. The fridge isn't going anywhere."],
        },
      },
    ],
  },
  伤官: {
    easy: [
      {
        advice: ["speak", "change"],
        keywords: [
          ["新意", "Something New"],
          ["灵感", "Sparks"],
          ["破格", "Off the Grid"],
        ],
        titles: [
          ["换一种做法，旧事会有新样子", "Do it another way, and the old task looks new"],
          ["钥匙转不动，先看看是不是拿反了", "Before you force the key, see if it's upside down"],
        ],
        note: ["省下来的力气，归你自己", "Whatever effort you save is yours to keep"],
        zen: {
          line: ["今天心里清楚，适合说出新办法。", "Clear today. Say what could be simpler."],
          by: [
            "今天的字是{sign}，对你来说是新主意{lack}。",
            "The day's sign is {sign}{lack}; it asks why things are done this way.",
          ],
          deed: ["一件麻烦事，一个改法，告诉一个人。", "One nuisance, one remedy, one person to tell."],
        },
        warm: {
          line: ["今天脑子快，给哪件事提个改法吧。", "Quick thinking today. Suggest a better way."],
          by: [
            "{sign}对你来说是伤官，不肯照搬的聪明{lack}。",
            "What's new today is {sign}{lack}. For you that's Hurting Officer, the cleverness that won't just copy.",
          ],
          deed: [
            "天天嫌麻烦的那件事，想一个省事的做法，说给能定的人听。",
            "Find a shortcut for something that annoys you daily, and tell whoever can decide.",
          ],
        },
        savage: {
          line: [
            "今天嘴和脑子同时上班，适合给老规矩挑刺，包修的那种。",
            "Brain and tongue have both turned up for work. Criticize something, and bring the repair.",
          ],
          by: [
            "今天是{sign}，你的伤官{lack}，一听“向来如此”就手痒。",
            "Make room for {sign}{lack}. That's your Hurting Officer, who hears “we've always done it this way” and reaches for a screwdriver.",
          ],
          deed: [
            "先把最烦人的那一步改好，再去讲，人家才拦不住你。",
            "Fix the most annoying step first, and then tell them. It's harder to say no to something that works.",
          ],
        },
      },
      {
        advice: ["speak"],
        keywords: [
          ["表达", "Speaking Out"],
          ["直言", "Plain Words"],
          ["开口", "Finding Words"],
        ],
        titles: [
          ["说真话，也留一把椅子给对方", "Tell the truth, and leave them a chair"],
          ["声音放出去，才听得见回音", "Send your voice out, and you'll hear what comes back"],
        ],
        note: ["说完重点，就坐下", "Make your point, and sit down"],
        zen: {
          line: ["今天话到嘴边就对，适合开口。", "The right words are near today. Speak."],
          by: [
            "{sign}说的是声音和表达{lack}。",
            "For a day you have {sign}{lack}; it stands for your voice.",
          ],
          deed: [
            "要当着人说话，先想好第一句，再站起来。",
            "Before you speak to a room, know your first sentence. Then stand up.",
          ],
        },
        warm: {
          line: [
            "今天口才好，适合当着人讲点什么。",
            "You're good with words today. Say something in front of people.",
          ],
          by: [
            "{sign}对你来说是表达，喜欢有人听{lack}。",
            "Today's sign is {sign}{lack}; it means expression, and it likes an audience.",
          ],
          deed: [
            "当着人讲话，把最想讲的那句放在开头，先念给自己听一遍。",
            "When you speak up today, begin with the sentence you care about, and practice it aloud once.",
          ],
        },
        savage: {
          line: [
            "今天能说会道，找个真人听，镜子听腻了。",
            "You're eloquent today. Find an audience other than the mirror.",
          ],
          by: ["今天的舞台瘾，全怪{sign}{lack}。", "Today's craving for a stage comes from {sign}{lack}."],
          deed: [
            "轮到你说话，第一句就讲重点，“我简单说两句”可以省了。",
            "When it's your turn to speak, open with the point. Skip “I'll keep this short,” and keep it short.",
          ],
        },
      },
    ],
    hard: [
      {
        advice: ["hold"],
        keywords: [
          ["锋芒", "A Fine Edge"],
          ["收声", "Quieter"],
          ["慢半拍", "A Beat Later"],
        ],
        titles: [
          ["话锋利的时候，语气放软一寸", "When your words are sharp, soften the voice an inch"],
          ["想法先写下来，再决定讲给谁听", "Write it down first, then choose who hears it"],
        ],
        note: ["没说出口的，不用收回", "What you didn't say, you don't have to take back"],
        zen: {
          line: ["今天话重，少说一句。", "Words weigh more today. Use one fewer."],
          by: ["{sign}的日子，舌头比心快。", "With {sign}, the tongue is faster than the thought."],
          deed: ["回信写好，放一小时，再读。", "Write your answer. Leave it for an hour. Read it again."],
        },
        warm: {
          line: [
            "今天容易话赶话，慢一拍再回。",
            "Words come out sharper than you mean today, so answer slowly.",
          ],
          by: [
            "{sign}对你来说是伤官，眼尖嘴快，你说的是事，人家听见的是脾气。",
            "{sign} is your Hurting Officer: a quick eye and a quicker tongue. You mean the problem, and they hear the tone.",
          ],
          deed: [
            "带着气写的消息，存一小时草稿再看。",
            "If you wrote it angry, leave it in drafts for an hour.",
          ],
        },
        savage: {
          line: ["今天一点就着，让发送键歇着。", "A prickly day. Give the Send button some time off."],
          by: [
            "{sign}是你的伤官，最擅长吵赢了，饭也凉了。",
            "{sign} is your Hurting Officer, who wins the argument while dinner gets cold.",
          ],
          deed: [
            "那条特别精彩的回怼，先在草稿箱里放一小时，看它还香不香。",
            "That brilliant comeback? Give it an hour in drafts, and see how it ages.",
          ],
        },
      },
      {
        keywords: [
          ["修补", "Small Repairs"],
          ["放过", "Letting It Be"],
          ["眼力", "A Sharp Eye"],
        ],
        titles: [
          ["挑毛病的眼睛，也能挑出亮点", "An eye for flaws can also find the gem"],
          ["扶正一幅画，整面墙都好看了", "Straighten one picture, and the whole wall looks better"],
        ],
        note: ["差不多，有时候就是刚刚好", "Sometimes good enough is just right"],
        zen: {
          line: ["今天毛糙，修一处小的就好。", "A rough day. Smooth one small thing."],
          by: ["{sign}眼里，处处是刺。", "{sign} has a sharp eye, and sees splinters everywhere."],
          deed: ["挑最小的一处毛病修好，别的随它。", "Mend the smallest fault you see. Leave the rest."],
        },
        warm: {
          line: ["今天看什么都不顺眼，只改一处。", "Everything looks wrong today. Put one thing right."],
          by: [
            "你爱挑错的那一面就是{sign}，今天它醒得早。",
            "The part of you that finds mistakes is {sign}, and it got up early.",
          ],
          deed: [
            "写下三件看不惯的，挑最小的动手，另外两件放过。",
            "Write down three things that bother you. Fix the smallest, and let the others be.",
          ],
        },
        savage: {
          line: [
            "今天哪儿都碍眼，拧紧一颗螺丝，先不改造世界。",
            "Everything's annoying today. Tighten one screw, and leave the world for later.",
          ],
          by: [
            "{sign}专管挑毛病，今天连天气都只给两颗星。",
            "{sign} is your inner critic, and today even the weather gets two stars.",
          ],
          deed: [
            "选最小的一处改好，其余的给个差评就算了。",
            "Improve one tiny thing. Give everything else a bad review and move on.",
          ],
        },
      },
    ],
  },
};
