import type { Sign } from "#/backend/texts/sticks/sign";

export const signsFrom1: readonly Sign[] = [
  {
    number: 1,
    rarity: "天",
    level: "上上",
    theme: "wait",
    zh: {
      title: "姜公垂钓",
      poem: ["渭水无波晓雾凉", "直钩不问鲤和鲂", "白头坐到文王至", "收起长竿见曙光"],
      interpretation:
        "你准备了很久的事，值得让人看见。不必改成别人喜欢的样子，把手上最拿得出手的一件整理好，今天就让一个懂行的人看看。",
      story:
        "姜尚年老时在渭水边钓鱼，相传用的是直钩。周文王出猎遇见他，谈得投机，同车而归，后来他辅佐周室取得天下。",
      picture: "渭水边那根不着急的钓竿",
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
      picture: "an unhurried rod beside the Wei",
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
      picture: "满院桃花下的三只酒碗",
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
      picture: "three bowls of wine under peach blossom",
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
      picture: "窗前那片能照亮书页的雪",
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
      picture: "snow bright enough to read by",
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
      picture: "跑出关外又带着伙伴回来的那匹马",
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
      picture: "a lost horse trotting home with company",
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
      picture: "船边那道量出大象的水痕",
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
      picture: "a waterline that weighed an elephant",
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
      picture: "船舷上那道留在原处的刻痕",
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
      picture: "a notch on a boat that has moved on",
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
      picture: "飞过花墙的那只梦中蝴蝶",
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
      picture: "a dream butterfly crossing a garden wall",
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
      picture: "终于挂在门边的那只行囊",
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
      picture: "a travel bundle hung up at last",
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
      picture: "小女儿走了千里送到的那封信",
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
      picture: "a plain letter carried a thousand miles",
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
      picture: "东篱外忽然看见的南山",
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
        "Some tiredness comes from playing a part. Decline one gathering today that you needn't attend, and give the hour to a small thing you truly like.",
      story:
        "After some eighty days as a magistrate, Tao Yuanming refused to bow for his pay and went home to farm, picking chrysanthemums by the eastern fence.",
      picture: "a mountain glimpsed over a garden fence",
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
      picture: "墙上那个像星星的小孔",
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
      picture: "a hole in the wall, bright as a star",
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
      picture: "连夜送回家的那块白玉",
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
      picture: "white jade carried home by night",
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
      picture: "山坡后面那片还没看见的梅林",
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
      picture: "a plum grove nobody has seen yet",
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
      picture: "靠在墙边生了锈的那把锄头",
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
      picture: "a hoe left leaning on the wall",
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
      picture: "那根掉光了毛还握在手里的节杖",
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
      picture: "a worn staff that was never put down",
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
      picture: "那条画好了又多出几只脚的蛇",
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
      picture: "a snake with feet it never needed",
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
      picture: "雪夜里到了门口又掉头的小船",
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
      picture: "a small boat turning back in the snow",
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
      picture: "天边那片像补丁一样的红霞",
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
      picture: "a sunset where the sky was mended",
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
      picture: "街边分钱时多推过去的那几串铜板",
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
        "Somebody near you knows your troubles, and you know theirs. Accounts needn't balance each time. Ask yourself what they lack just now: money, time, or a kind word.",
      story:
        "Young Guan Zhong and Bao Shuya traded together, and Guan always took more. Bao knew that he was poor and didn't mind. Later he made Guan chief minister of Qi.",
      picture: "a few coins pushed across to a friend",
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
      picture: "酒杯里那道弯弯的影子",
    },
    en: {
      title: "The Bow in the Cup",
      poem: [
        "A bow on the wall bends into his wine.",
        "He thinks he drank a little snake.",
        "Back in that seat, the host points up:",
        "he sees the bow and has to laugh.",
      ],
      interpretation:
        "What worries you may be only a shadow. Don't guess alone at night. Ask the person concerned one plain question, or go back and look with your own eyes.",
      story:
        "A guest of Yue Guang saw a snake in his cup and fell ill. Yue sat him in the same seat and showed him the bow on the wall. He recovered on the spot.",
      picture: "a curved shadow in a cup of wine",
    },
  },
];
