/*
 * Supplies the first twenty signs, numbers 1 to 20, as plain data that signs.ts puts at the head
 * of the full list. Each entry carries its rarity, level and theme once and its texts twice, in
 * Chinese and in English, so both languages share the same classification. The Sign type checks
 * the shape of every entry, with four verses and two glimpses per language, while signs.test.ts
 * checks what spans the whole collection. An edit that compiles can therefore still break a count
 * or a uniqueness rule there.
 */
import type { Sign } from "#/backend/texts/sticks/sign";

/**
 * Keep the entries in ascending order, since the test compares the numbers by position. This part
 * holds 2 天, 6 妙 and 12 凡 signs out of the collection's 6, 18 and 76, so changing a rarity or
 * level here has to be balanced by another sign or in the test. Making number 4 a 妙 sign would
 * fail twice: the counts would shift, and its level 中 doesn't end in 上. The theme must be one of
 * the eight keys of questions in strengths.ts; number 1, for instance, has "speak" and so matches
 * the questions about words said and unsaid.
 */
export const signsFrom1: readonly Sign[] = [
  {
    number: 1,
    rarity: "天",
    level: "上上",
    theme: "speak",
    zh: {
      title: "姜公垂钓",
      poem: ["渭水无波晓雾凉", "直钩不问鲤和鲂", "白头坐到文王至", "收起长竿见曙光"],
      interpretation:
        "你准备了很久的事，值得让人看见。不必改成别人喜欢的样子，把手上最拿得出手的一件整理好，今天就让一个懂行的人看看。",
      story:
        "姜尚年老时在渭水边钓鱼，相传用的是直钩。周文王出猎遇见他，谈得投机，同车而归，后来他辅佐周室取得天下。",
      glimpses: [
        "直钩本来就不是为了鱼。你手上那件别人看不懂的事，等的也许不是热闹，是一个看得懂的人。",
        "他坐了那么久，竿子一直在手里。等和放弃，从岸上看很像，差别只在手里还有没有那根竿。",
      ],
    },
    en: {
      title: "Jiang Fishes the Wei",
      poem: [
        "Cool mist lies on the quiet Wei.",
        "His hook is straight; the carp swim by.",
        "White-haired, he sits until a king arrives,",
        "then lifts his rod into the dawn.",
      ],
      interpretation:
        "What you have long prepared deserves to be seen. Don't reshape it to please. Tidy up your best piece and show it today to one person who knows the craft.",
      story:
        "In old age Jiang Shang fished by the Wei River, legend says with a straight hook. King Wen met him on a hunt, took him home in his carriage, and won a lifelong adviser.",
      glimpses: [
        "A straight hook was never meant for fish. The work that others find odd in you may not be waiting for a crowd either, only for one person who understands.",
        "He sat there for years with the rod in his hand. From the shore, waiting and giving up look alike. The difference is whether you still hold the rod.",
      ],
    },
  },
  {
    number: 2,
    rarity: "妙",
    level: "上上",
    theme: "together",
    zh: {
      title: "桃园结义",
      poem: ["三月桃花满院红", "三人举盏拜东风", "从今不问谁贫贱", "一碗家常酒也浓"],
      interpretation:
        "身边有人愿意和你一起扛，只差你先开口。今天约那个最靠得住的人吃顿便饭，把打算说清楚，也问问对方想要什么。",
      story:
        "《三国演义》里，刘备、关羽、张飞在张飞庄后的桃园焚香结拜，约定同心协力、救困扶危，从此患难与共。",
      glimpses: [
        "三个人里，没有谁先问能分到什么。想想你身边哪段交情是这样开头的，它多半也走得最远。",
        "花会谢，酒会凉，那天说的话留了下来。有些关系不用天天见面，只要当年的话还算数。",
      ],
    },
    en: {
      title: "The Oath in the Peach Garden",
      poem: [
        "In March the yard is red with peach.",
        "Three men lift cups to the eastern wind.",
        "From now on no one asks who is poor:",
        "plain wine from one bowl tastes deep.",
      ],
      interpretation:
        "Someone near you would gladly share the load; you only have to speak first. Ask your most reliable friend to a simple meal, say what you plan, and ask what they want.",
      story:
        "In Romance of the Three Kingdoms, Liu Bei, Guan Yu and Zhang Fei burn incense in a peach garden and swear to act as brothers and help those in need.",
      glimpses: [
        "None of the three asked first what he would get. Think which of your friendships began like that; it's probably the one that has gone farthest.",
        "Blossoms fall and wine goes cold; the words stayed. Some friendships don't need daily meetings, only that what was said still holds.",
      ],
    },
  },
  {
    number: 3,
    rarity: "凡",
    level: "中上",
    theme: "learn",
    zh: {
      title: "孙康映雪",
      poem: ["家贫买不起灯油", "雪照窗前夜色柔", "冻手翻书三五页", "天明字字在心头"],
      interpretation:
        "条件差一点，也能往前走一点。别等一切齐备，今天就用手边现成的东西学二十分钟，学完写下一句记得住的话。",
      story:
        "晋代孙康家里贫穷，没有钱买灯油，冬夜里常借着雪地映出的光读书。他后来官至御史大夫，这件事也传为勤学的佳话。",
      glimpses: [
        "雪不是为他下的，他只是刚好打开了书。你身边也有些不花钱的光，想想今天哪一束照到了你。",
        "冻手一次翻不了几页，翻过的却都记住了。你嫌自己慢的那几天，说不定正是记得最牢的几天。",
      ],
    },
    en: {
      title: "Reading by Snow",
      poem: [
        "No money in the house for oil,",
        "but snow lights up the window, soft.",
        "Cold fingers turn a page or two;",
        "by morning every word has stayed.",
      ],
      interpretation:
        "You can move a little even when little is at hand. Don't wait until all is ready. Study for twenty minutes with what you have, then write down one line worth keeping.",
      story:
        "Sun Kang of the Jin dynasty was too poor to buy lamp oil, so on winter nights he read by the light that the snow threw back. He rose to high office.",
      glimpses: [
        "The snow didn't fall for him; he simply had his book open. There's light around you that costs nothing, too. Which ray reached you today?",
        "Cold hands don't turn many pages, but they kept what they turned. The days you call slow may be the ones that last.",
      ],
    },
  },
  {
    number: 4,
    rarity: "凡",
    level: "中",
    theme: "wait",
    zh: {
      title: "塞翁失马",
      poem: ["一马出关不见踪", "邻人来劝倚门翁", "谁知草绿风吹处", "又领新驹到院中"],
      interpretation:
        "眼前这件事是好是坏，现在还看不出来。先别急着下结论，把今天能做的做完，过三天再回头看一眼。",
      story:
        "《淮南子》说，边塞有位老人的马跑丢了，后来带回一匹骏马；儿子骑马摔伤了腿，却因此免了上战场。福祸常常互相转化。",
      glimpses: [
        "邻居来了两回，一回叹气，一回道喜，老人两回都不急着点头。今天的消息来敲门时，你也可以先把手里的事做完。",
        "马走的那天，谁也看不见它会带谁回来。记不记得有件当时觉得糟透了的事，后来领来了一个好朋友？",
      ],
    },
    en: {
      title: "The Old Man's Lost Horse",
      poem: [
        "A horse slips past the border, gone.",
        "The neighbors come to say they're sorry.",
        "Who knew that where the grass blew green",
        "it would turn home and bring a friend?",
      ],
      interpretation:
        "It is too early to call this good or bad. Hold your verdict, finish what can be finished today, and look at it again in three days.",
      story:
        "The Huainanzi tells of a man at the frontier whose lost horse came back with a fine steed. His son fell from it and broke a leg, and so was spared the war.",
      glimpses: [
        "The neighbors came twice, once to sigh and once to congratulate, and both times the old man was in no hurry to agree. When news knocks today, finish what you're doing first.",
        "On the day the horse left, nobody could see whom it would bring home. Do you remember something awful that later led you to a friend?",
      ],
    },
  },
  {
    number: 5,
    rarity: "妙",
    level: "上",
    theme: "begin",
    zh: {
      title: "曹冲称象",
      poem: ["大象牵来立岸旁", "满朝无计可称量", "小儿笑指船边水", "担担石头慢慢装"],
      interpretation:
        "太大的难题，换个量法就能动手。把它拆成搬得动的小块，今天只搬第一块；有个看似外行的点子，也值得试一试。",
      story:
        "孙权送给曹操一头大象，众人都不知怎样称重。幼子曹冲让大象上船，记下水痕，再换上石头称出重量。事见《三国志》。",
      glimpses: [
        "大人们盯着象有多大，孩子看的是水。换一个地方看，难题还在那里，只是变得能搬了。",
        "象没有变轻，只是换成了一块块石头。今天压着你的那个大数目，也可以先换成几样叫得出名字的小事。",
      ],
    },
    en: {
      title: "Weighing the Elephant",
      poem: [
        "They lead the elephant to the shore.",
        "No scale at court is large enough.",
        "A child laughs, pointing where the water",
        "climbs the hull: now load the stones.",
      ],
      interpretation:
        "A problem too big to lift can be measured another way. Break it into stones you can carry and move only the first today. An outsider's idea deserves a try.",
      story:
        "When Cao Cao was given an elephant, his little son Cao Chong put it on a boat, marked the waterline, and then weighed the stones that sank the boat as deep.",
      glimpses: [
        "The grown-ups stared at the elephant; the child looked at the water. Seen from elsewhere the problem is still there, but now it can be carried.",
        "The elephant didn't get lighter; it was exchanged for stones. The big number that weighs on you can be changed into small things with names.",
      ],
    },
  },
  {
    number: 6,
    rarity: "凡",
    level: "中下",
    theme: "release",
    zh: {
      title: "刻舟求剑",
      poem: ["剑落波心刻在舷", "船行十里到桥边", "刀痕不动江流动", "不必回头到那天"],
      interpretation:
        "老办法在旧地方管用，如今水已经流走了。挑一个你一直照旧做的习惯，问问它现在还合不合适，不合适就改一小步。",
      story:
        "《吕氏春秋》说，楚人渡江时剑掉进水里，他在船舷刻下记号，等船停了才从记号处下水找。船走了，剑却没有走。",
      glimpses: [
        "他刻得很认真，只是认真用错了地方。不是你不够努力，是船已经走了，记号也该跟着搬。",
        "船舷上那道痕，当时是最清楚的线索。有些结论也曾经很对，今天不妨重新看一眼水面。",
      ],
    },
    en: {
      title: "A Notch in the Boat",
      poem: [
        "The sword slips down; he cuts a notch.",
        "The boat drifts on for miles.",
        "The mark stays still, the river does not:",
        "no need to dive for yesterday.",
      ],
      interpretation:
        "The old way worked in the old place, but the water has moved on. Pick one habit you keep out of routine, ask if it still fits, and change one small thing.",
      story:
        "A man of Chu dropped his sword while crossing a river. He notched the boat to mark the spot, and when it had landed he searched the water below the notch.",
      glimpses: [
        "He cut that notch with great care, only in the wrong place. It isn't that you don't try enough. The boat has moved, and the mark should move too.",
        "When it was cut, that notch was the clearest clue there was. Some conclusions were right once as well. Look at the water again today.",
      ],
    },
  },
  {
    number: 7,
    rarity: "妙",
    level: "上",
    theme: "rest",
    zh: {
      title: "庄周梦蝶",
      poem: ["午后南窗小枕凉", "梦中有翅过花墙", "醒来不辨谁为客", "半是庄生半是香"],
      interpretation:
        "想不通的时候，先让脑子歇一会儿。今天留半小时什么也不追，散步或小睡都好；答案常在你松手时自己飞过来。",
      story:
        "《庄子》里，庄周梦见自己变成蝴蝶，翩翩自在，忘了自己是谁。醒后他想：是我梦见了蝴蝶，还是蝴蝶正梦见我？",
      glimpses: [
        "他醒来没有急着分清哪个是真的。你也有两个样子，一个忙着，一个会飞；今天让会飞的那个多待一会儿。",
        "蝴蝶不记得还有多少事没做，所以飞得那么好。你上一次忘了时间，是在做什么？",
      ],
    },
    en: {
      title: "The Butterfly Dream",
      poem: [
        "A cool pillow by the southern window:",
        "he dreams of wings above the garden wall.",
        "Awake, he cannot say who was the guest,",
        "half Zhuang Zhou and half scent of flowers.",
      ],
      interpretation:
        "When thinking leads nowhere, let your mind lie down. Keep half an hour today for chasing nothing: a walk, a nap. Answers often land when the hand is open.",
      story:
        "Zhuang Zhou dreamed he was a butterfly, happy and unaware of himself. Awake, he wondered: had he dreamed the butterfly, or was the butterfly dreaming him?",
      glimpses: [
        "Awake, he was in no hurry to settle which one was real. There are two of you as well, one busy and one with wings. Let the second stay a little longer today.",
        "The butterfly had no idea what was left to do; that's why it flew so well. What were you doing when you last forgot the time?",
      ],
    },
  },
  {
    number: 8,
    rarity: "凡",
    level: "中上",
    theme: "begin",
    zh: {
      title: "孟母三迁",
      poem: ["坟前市后两回搬", "又向书声近处迁", "待到小儿学礼数", "行囊从此挂门边"],
      interpretation:
        "想改变自己，不如先改一改周围。今天动一件小东西：把手机放远，把书放近，或者坐到认真做事的人旁边去。",
      story:
        "孟子小时候住在墓地旁，学人哭丧；搬到集市旁，又学叫卖。母亲第三次搬到学宫边，他才学起揖让进退。事见《列女传》。",
      glimpses: [
        "她没有责怪孩子，只是又收拾了一次行李。有些毛病不是改掉的，是换了地方以后自己不见的。",
        "行囊挂上门边，是因为听到了对的声音。留意一下，哪个地方、哪群人，会让你不知不觉变好一点？",
      ],
    },
    en: {
      title: "Mencius's Mother Moves",
      poem: [
        "Beside the graves, behind the market: no.",
        "She packs again, toward voices reading.",
        "And when her boy begins to bow and learn,",
        "she hangs the bundle by the door.",
      ],
      interpretation:
        "To change yourself, start with what surrounds you. Move one small thing today: the phone farther off, the book nearer, or your chair beside someone at work.",
      story:
        "Young Mencius copied mourners near a graveyard, then hawkers near a market. His mother moved a third time, beside a school, and there he copied good manners.",
      glimpses: [
        "She didn't scold the boy; she packed once more. Some faults aren't corrected. They simply don't come along when we move.",
        "The bundle was hung up because the voices were right at last. Where, and among whom, do you get a little better without noticing?",
      ],
    },
  },
  {
    number: 9,
    rarity: "凡",
    level: "中",
    theme: "speak",
    zh: {
      title: "缇萦救父",
      poem: ["父坐囚车女步随", "长安千里路尘飞", "一封书信无华采", "打动君王赦父归"],
      interpretation:
        "你想替谁说句话，或替自己说一句，都不必说得漂亮。今天写下三行实话：发生了什么，你担心什么，你希望怎样。",
      story:
        "汉代名医淳于意获罪，小女儿缇萦随他到长安，上书愿做官婢替父赎罪。汉文帝读后很受触动，下令废除了肉刑。",
      glimpses: [
        "信里没有一句漂亮话，所以每一句都有人信。你心里那件事，用最笨的话说，可能最有用。",
        "小女儿跟着囚车走了那么远，靠的不是把握，是非说不可。你也有一句非说不可的，别嫌它小。",
      ],
    },
    en: {
      title: "Tiying's Letter",
      poem: [
        "Her father rides the prison cart; she walks",
        "a thousand miles of dust to the capital.",
        "One letter, not a single pretty phrase,",
        "and the emperor sends him home.",
      ],
      interpretation:
        "Speaking up for someone, or for yourself, needs no fine words. Write three true lines today: what happened, what worries you, and what you hope for.",
      story:
        "When the Han physician Chunyu Yi was condemned, his daughter Tiying offered herself as a servant in his place. Emperor Wen was moved and ended punishment by maiming.",
      glimpses: [
        "There wasn't a pretty phrase in that letter, and so all of it was believed. What's on your mind may work best in your clumsiest words.",
        "She didn't walk so far because she was sure of success. It simply had to be said. You have a sentence like that too; don't think it small.",
      ],
    },
  },
  {
    number: 10,
    rarity: "凡",
    level: "中上",
    theme: "rest",
    zh: {
      title: "陶潜归田",
      poem: ["脱下官袍唱野歌", "东篱花影渐婆娑", "放锄忽见南山在", "鸟带斜阳过小河"],
      interpretation:
        "有些累，是因为总在扮演别人要的样子。今天推掉一件可去可不去的应酬，把省下的时间还给你真正喜欢的小事。",
      story:
        "陶渊明做彭泽县令八十多天，不愿为五斗米折腰，辞官回乡种田。他写下“采菊东篱下，悠然见南山”，自得其乐。",
      glimpses: [
        "山一直在那里，他放下锄头才看见。你最近没看见的好东西，也许不在远处，只是一直没抬头。",
        "官袍脱下来，人没有变小，反而轻了。想一想，你身上哪一件是穿给别人看的？",
      ],
    },
    en: {
      title: "Tao Qian Goes Home",
      poem: [
        "Robe of office off, he sings a field song.",
        "By the east fence the flowers sway.",
        "He rests his hoe, and there is South Mountain;",
        "birds carry sunset over the stream.",
      ],
      interpretation:
        "Some tiredness comes from playing a part. Decline one gathering today that you don't have to attend, and give the hour to a small thing you truly like.",
      story:
        "After some eighty days as a magistrate, Tao Yuanming refused to bow for his pay and went home to farm, picking chrysanthemums by the eastern fence.",
      glimpses: [
        "The mountain had been there all along; he saw it when he rested his hoe. What you've missed lately may not be far off. You just haven't looked up.",
        "Without the robe he wasn't smaller, only lighter. Which of the things you wear is for other people's eyes?",
      ],
    },
  },
  {
    number: 11,
    rarity: "凡",
    level: "中上",
    theme: "learn",
    zh: {
      title: "凿壁偷光",
      poem: ["邻家灯火夜深明", "壁上轻开一孔星", "莫笑微光如豆小", "照人读过万山青"],
      interpretation:
        "你缺的不是一整盏灯，一点光就够起步。今天向懂的人借一点：问一个具体的问题，要一份资料，或旁听一次。",
      story:
        "西汉匡衡家贫无烛，就在墙上凿个小孔，借邻居的烛光读书。他还替富人做工，不要工钱，只求读遍主人家的书。",
      glimpses: [
        "那个孔只有一点点大，却刚好对着书。你需要的也不是很多时间，是一小段对得准的时间。",
        "邻居大概不知道自己的灯照亮过谁。你也可能是某个人墙上的那点光，只是他还没告诉你。",
      ],
    },
    en: {
      title: "Light Through the Wall",
      poem: [
        "Next door a lamp burns late at night.",
        "He opens one small star in the wall.",
        "Don't laugh: a light no bigger than a bean",
        "can read a man past green hills.",
      ],
      interpretation:
        "You don't need a whole lamp to start, only a little light. Borrow some today: ask one precise question, request one source, or sit in once and listen.",
      story:
        "Kuang Heng of the Han had no candles, so he bored a hole in the wall and read by his neighbor's. He also worked unpaid for a rich man to read all his books.",
      glimpses: [
        "The hole was tiny, but it lined up with the page. You don't need much time either, only a little that's well aimed.",
        "The neighbor probably never knew whom his lamp had helped. You may be the light in somebody's wall too, and they haven't told you yet.",
      ],
    },
  },
  {
    number: 12,
    rarity: "妙",
    level: "上",
    theme: "hold",
    zh: {
      title: "完璧归赵",
      poem: ["十五城池转眼空", "怀中白玉对秦宫", "一人倚柱无惊色", "连夜清光过岭东"],
      interpretation:
        "对方开的条件再好听，也先看他肯不肯兑现。今天把你最看重的那一条写在纸上，谈别的都可以让，这一条要守住。",
      story:
        "秦王说愿用十五座城换赵国的和氏璧，却无意交城。蔺相如倚柱抱璧，据理力争，又派人连夜把玉送回赵国。",
      glimpses: [
        "他靠着柱子，手里有玉，心里有数。谈事情以前先找到你的那根柱子：一条不让的底线，站稳了，声音也就稳了。",
        "玉是夜里从小路走的，不声不响就到了家。护住一样东西未必要吵赢，有时先把它放到安全的地方就好。",
      ],
    },
    en: {
      title: "The Jade Returns to Zhao",
      poem: [
        "Fifteen cities promised, gone like breath.",
        "He holds white jade against the court of Qin,",
        "one man, one pillar, and no fear.",
        "By night its clear light crosses the hills.",
      ],
      interpretation:
        "However fine the offer, see first whether it will be kept. Write down the one point that matters most to you. Give way on others if you like, and keep that one.",
      story:
        "The king of Qin offered fifteen cities for Zhao's famous jade but meant to keep both. Lin Xiangru defied him in his own hall and had the jade carried home by night.",
      glimpses: [
        "He had jade in his hands and a pillar at his back. Before you talk terms, find your pillar, the one point you won't give up. Your voice will steady by itself.",
        "The jade left at night by small roads and got home without a sound. Protecting something doesn't always mean winning the argument. Sometimes you just put it somewhere safe.",
      ],
    },
  },
  {
    number: 13,
    rarity: "凡",
    level: "中",
    theme: "hold",
    zh: {
      title: "望梅止渴",
      poem: ["烈日行军水不来", "前山说有树千排", "青梅未见牙先软", "转过荒坡见绿苔"],
      interpretation:
        "路还长的时候，心里要有个甜的去处。给这一段辛苦定个小奖励，写清楚做到哪一步就兑现，然后只管走到那一步。",
      story:
        "《世说新语》说，曹操带兵赶路，士兵口渴难忍。他说前面有大片梅林，大家听了口舌生津，靠这口气走到了水源。",
      glimpses: [
        "梅林还没出现，嘴里先有了味道。给自己一个看得见的盼头，不算骗自己，它真能陪人走一段。",
        "大家最后走到的不是梅林，是水源。你盼的东西也许会换个样子来，先别急着失望。",
      ],
    },
    en: {
      title: "Plums Beyond the Hill",
      poem: [
        "The march is hot; there is no water.",
        "“Past that hill,” he says, “a thousand plum trees.”",
        "Not one in sight, and mouths grow wet.",
        "Around the slope the moss turns green.",
      ],
      interpretation:
        "A long road needs something sweet ahead. Choose a small reward for this stretch, write down which step earns it, and walk just as far as that step.",
      story:
        "When Cao Cao's soldiers were faint with thirst, he told them of a plum grove ahead. Their mouths watered, and that carried them as far as a spring.",
      glimpses: [
        "There were no plums yet, but everyone could taste them. Giving yourself something to look forward to isn't cheating. It walks part of the way with you.",
        "What they reached in the end wasn't a plum grove; it was water. What you hope for may come in another shape, so don't be disappointed too soon.",
      ],
    },
  },
  {
    number: 14,
    rarity: "凡",
    level: "中下",
    theme: "begin",
    zh: {
      title: "守株待兔",
      poem: ["树下无端得兔餐", "锄头从此靠墙边", "春来等到秋风起", "野草青青长满田"],
      interpretation:
        "上次的好运是真的，只是它不认得回来的路。别守着那棵树，今天拿起锄头做半小时平常的活，收成从这里来。",
      story: "《韩非子》说，宋国农夫捡到一只撞树而死的兔子，从此丢下锄头守在树旁，再也没有等到，田也荒了。",
      glimpses: [
        "兔子撞树的那天，他其实正在干活。好运来的时候，人多半都在路上，很少坐着。",
        "锄头靠在墙边没有坏，拿起来还能用。丢下的那门手艺也是这样，它还认得你的手。",
      ],
    },
    en: {
      title: "Waiting by the Stump",
      poem: [
        "One rabbit met the tree: a feast.",
        "Since then the hoe has leaned on the wall.",
        "He waits from spring till autumn wind,",
        "and weeds stand green in every row.",
      ],
      interpretation:
        "Last time's luck was real, but it doesn't know the way back. Leave the stump. Pick up the hoe for half an hour of ordinary work; that's where harvests come from.",
      story:
        "A farmer of Song once picked up a rabbit that had run into a tree. He dropped his hoe to wait for the next one. None came, and his field went to weeds.",
      glimpses: [
        "On the day of the rabbit he was actually working. When luck arrives, it mostly finds people on their feet.",
        "The hoe by the wall isn't broken; pick it up, and it works. So does the skill you left lying. It still knows your hand.",
      ],
    },
  },
  {
    number: 15,
    rarity: "妙",
    level: "上",
    theme: "hold",
    zh: {
      title: "苏武牧羊",
      poem: ["北海风沙十九年", "羊群数过雪连天", "节旄落尽心还热", "夜夜长安在枕边"],
      interpretation:
        "有一件事你守了很久，外面看不出，自己知道。今天不用多做，把它再擦亮一次：写下当初为什么答应，放在看得见的地方。",
      story:
        "汉使苏武被匈奴扣留，在北海边牧羊十九年，始终握着那根代表使命的汉节，节上的毛都掉光了，终于回到长安。",
      glimpses: [
        "毛一根根掉了，竿子还是那根竿子。这些年你丢掉的多是外面的，里面那一根还在。",
        "十九年里没有人替他数日子，他自己数羊。日子太长的时候，就数眼前的，数到今天傍晚为止。",
      ],
    },
    en: {
      title: "Su Wu Keeps His Staff",
      poem: [
        "Nineteen years of wind by the northern lake.",
        "He counts the sheep; snow joins the sky.",
        "The staff is bald; his heart stays warm:",
        "each night Chang'an lies beside his pillow.",
      ],
      interpretation:
        "You have kept faith with something for a long time, and it hardly shows from outside. Polish it once more today: write down why you said yes, and put it where you can see it.",
      story:
        "Su Wu, envoy of Han, was held by the Xiongnu and herded sheep by the northern lake for nineteen years. He never let go of his envoy's staff, and he came home.",
      glimpses: [
        "The tufts fell out one by one, and the staff was still the staff. What you've lost over the years was mostly on the outside. The core is there.",
        "For nineteen years nobody counted the days for him, so he counted sheep. When time is too long, count what's near you, and stop at this evening.",
      ],
    },
  },
  {
    number: 16,
    rarity: "凡",
    level: "中下",
    theme: "release",
    zh: {
      title: "画蛇添足",
      poem: ["一壶好酒赏先描", "画好长蛇兴正高", "再给它添三两脚", "旁人提酒过溪桥"],
      interpretation:
        "这件事其实已经做好了，手还停不下来。今天到八分就交出去，省下的力气喝杯茶；再添一笔，未必比现在好。",
      story:
        "《战国策》说，几个人比赛画蛇，先画成的喝酒。有人最快画完，又给蛇添脚，酒就被第二个画完的人拿走了。",
      glimpses: [
        "蛇画完的那一刻，酒已经是他的了。你手上那件事，哪一刻其实就已经够好？记住那时候的样子。",
        "他添脚不是贪心，是还有力气没处用。多出来的力气，今天用在另一张纸上吧。",
      ],
    },
    en: {
      title: "Feet on the Snake",
      poem: [
        "The wine goes to whoever finishes first.",
        "His snake is done, his brush still happy.",
        "He gives it three or four small feet;",
        "somebody carries the jug across the bridge.",
      ],
      interpretation:
        "This thing is finished, only your hand won't stop. Hand it over as it is and have some tea with the strength you save. One more stroke won't make it better.",
      story:
        "Some men drew snakes for a jug of wine. The fastest had time to spare and added feet. Snakes have none, said the next man, and drank the wine.",
      glimpses: [
        "The moment the snake was done, the wine was his. When was your own work already good enough? Remember how it looked then.",
        "He didn't add feet out of greed; he had energy left and nowhere to put it. Put yours on another sheet today.",
      ],
    },
  },
  {
    number: 17,
    rarity: "妙",
    level: "上",
    theme: "release",
    zh: {
      title: "雪夜访戴",
      poem: ["一夜山阴雪满船", "披衣摇橹访前川", "到门一笑回头去", "星在寒波雪在山"],
      interpretation:
        "有些事做到尽兴就是做完了，不必非要一个结果。今天放下一个“既然来了就得……”，留住路上的好心情。",
      story:
        "王徽之住在山阴，夜里大雪，忽然想念友人戴逵，就坐小船走了一夜。到了门前却掉头回去，说乘兴而来，兴尽而返。",
      glimpses: [
        "他走了一夜，没有敲门，却一点也没有白走。回想一下，你有哪一段路，走得比到达还值得？",
        "门里的人睡着，不知道有人来过。想念一个人也可以就到这里，不打扰，也算去过了。",
      ],
    },
    en: {
      title: "Turning Back at the Door",
      poem: [
        "All night the snow fills up his boat.",
        "He rows upstream to see a friend,",
        "arrives, and smiles, and turns around.",
        "Stars on cold water, snow on the hills.",
      ],
      interpretation:
        "Some things are complete once you've enjoyed them; no result is needed. Drop one “now that I'm here, I have to,” and keep the pleasure of the way.",
      story:
        "One snowy night Wang Huizhi missed his friend Dai Kui and rowed till morning to see him. At the door he turned back. He had come on a mood, he said, and it was satisfied.",
      glimpses: [
        "He traveled all night, didn't knock, and hadn't come in vain. Which road of yours was better than getting there?",
        "Behind the door his friend slept on and never knew. You can miss someone just this far, without disturbing them, and still have been there.",
      ],
    },
  },
  {
    number: 18,
    rarity: "天",
    level: "上上",
    theme: "begin",
    zh: {
      title: "女娲补天",
      poem: ["天破一边雨不休", "采来五色火中揉", "轻轻补到黄昏后", "留下红霞在上头"],
      interpretation:
        "破了的地方可以补，补过的地方还会发亮。挑一件搁了很久的坏事，东西也好，关系也好，今天先补上第一块小石头。",
      story:
        "《淮南子》说，远古天塌地裂，大火大水不止。女娲炼五色石补好了天，又平了水患，人们才重新安稳过日子。",
      glimpses: [
        "天补好以后，最好看的偏偏是补过的那一边。你身上也有这样一块，不用总遮着它。",
        "石头是一块一块炼的，天也是一块一块补的。今天只管手上这一块，颜色随你挑。",
      ],
    },
    en: {
      title: "Nüwa Mends the Sky",
      poem: [
        "One side of heaven breaks; the rain won't end.",
        "She kneads five colors in the fire",
        "and pats them in until the dusk.",
        "That red up there is where she mended it.",
      ],
      interpretation:
        "What is broken can be mended, and the mend may shine. Choose something that has been left broken, a thing or a friendship, and set the first small stone today.",
      story:
        "When the sky cracked in ancient times and fire and flood wouldn't stop, Nüwa melted stones of five colors to patch it, and people could live in peace again.",
      glimpses: [
        "Once the sky was mended, the mended side was the loveliest. There's a patch like that on you as well. You don't have to keep it covered.",
        "The stones were melted one by one, and one by one they filled the gap. Mind only the one in your hands today, and choose its color.",
      ],
    },
  },
  {
    number: 19,
    rarity: "凡",
    level: "上",
    theme: "together",
    zh: {
      title: "管鲍分金",
      poem: ["两个穷人一担筐", "卖盐分利在街旁", "多拿几串何妨事", "知道他家有老娘"],
      interpretation:
        "身边有人懂你的难处，你也懂他的。账不必每笔算平，今天先替对方想一步：他最近缺的是钱、时间，还是一句体谅？",
      story:
        "管仲年轻时和鲍叔牙合伙做买卖，分钱总多拿些。鲍叔牙知道他家贫，从不计较，后来还举荐他做了齐国的相。",
      glimpses: [
        "鲍叔牙看见的不是那几串钱，是钱背后的老母亲。今天要是觉得谁占了便宜，也往他背后看一眼。",
        "多拿钱的那个人，后来把一身本事都用出来，没有辜负这份信任。你信过谁？不妨告诉他，你现在还信。",
      ],
    },
    en: {
      title: "Guan and Bao Share the Money",
      poem: [
        "Two poor men with one carrying pole",
        "split what they earned beside the road.",
        "A few more coins for him, why not?",
        "I know his mother is old.",
      ],
      interpretation:
        "Somebody near you knows your troubles, and you know theirs. Accounts don't have to balance each time. Ask yourself what they lack just now: money, time, or a kind word.",
      story:
        "Young Guan Zhong and Bao Shuya traded together, and Guan always took more. Bao knew that he was poor and didn't mind. Later he made Guan chief minister of Qi.",
      glimpses: [
        "Bao didn't look at the coins; he saw the old mother behind them. If somebody seems to take too much today, look at what stands behind them.",
        "The one who took more went on to deserve that trust with all he had. Whom did you once believe in? Tell them that you still do.",
      ],
    },
  },
  {
    number: 20,
    rarity: "凡",
    level: "中下",
    theme: "speak",
    zh: {
      title: "杯弓蛇影",
      poem: ["墙上弯弓影入杯", "客人疑有小蛇随", "主人扶到原来座", "看罢弯弓笑展眉"],
      interpretation:
        "你担心的那件事，可能只是个影子。别一个人在夜里猜，今天直接问一句当事的人，或者回到原处亲眼看一看。",
      story:
        "晋代乐广请客，客人看见酒杯里有蛇，回家就病了。乐广请他坐回原位，原来是墙上挂的弓映在杯中，客人的病就好了。",
      glimpses: [
        "让他生病的是影子，让他好起来的是坐回原位。回到事情开始的那把椅子上，很多怕就没了来处。",
        "主人没有笑他胆小，只是陪他再看一遍。你也可以请一个人陪你再看一遍，两双眼睛里，蛇会变回弓。",
      ],
    },
    en: {
      title: "The Bow in the Cup",
      poem: [
        "A bow on the wall bends into his wine.",
        "He thinks he drank a little snake.",
        "They sit him back; the host points up:",
        "he sees the bow and has to laugh.",
      ],
      interpretation:
        "What worries you may be only a shadow. Don't guess alone at night. Ask the person concerned one plain question, or go back and look with your own eyes.",
      story:
        "A guest of Yue Guang saw a snake in his cup and fell ill. Yue sat him in the same seat and showed him the bow on the wall. He recovered on the spot.",
      glimpses: [
        "A shadow made him ill, and sitting in the same seat made him well. Go back to the chair where it began, and much of the fear has nowhere to come from.",
        "The host didn't laugh at him; he sat down and looked again with him. Ask somebody to look with you. Between two pairs of eyes, snakes turn back into bows.",
      ],
    },
  },
];
