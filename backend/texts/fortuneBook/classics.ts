import type { Pair } from "#/backend/texts/choose";

/** Old words, exactly as they stand in the book, and what they say. */
export type Quotation = { section: Pair; original: string; meaning: Pair };

export const stemBook: Pair = ["《滴天髓》", "Drops of Heaven's Marrow"];
const stems: Pair = ["天干", "The Heavenly Stems"];
const ofStem = (original: string, zh: string, en: string): Quotation => ({
  section: stems,
  original,
  meaning: [zh, en],
});

/** On the reader, by the day stem. */
export const stemQuotations: Record<string, readonly Quotation[]> = {
  甲: [
    ofStem(
      "甲木参天，脱胎要火。",
      "树长到天那么高，也要有一把火，才成得了材。",
      "The tree reaches the sky, and still it takes a fire to make something of it.",
    ),
    ofStem(
      "地润天和，植立千古。",
      "脚下润，头上和，这棵树能站一千年。",
      "With moist ground below and mild air above, it stands for a thousand years.",
    ),
    ofStem(
      "春不容金，秋不容土。",
      "春天别急着修剪它，秋天别往它脚上堆土。",
      "Don't prune it in spring, and don't heap earth on it in fall.",
    ),
  ],
  乙: [
    ofStem(
      "藤萝系甲，可春可秋。",
      "藤找到了靠得住的树，春天秋天都不怕。",
      "A vine with a good tree to hold on to is at home in spring and in fall.",
    ),
    ofStem(
      "乙木虽柔，刲羊解牛。",
      "看着软，牛和羊都对付得了，再厚的土也扎得下根。",
      "It looks soft, and can deal with a goat and an ox: there's no earth so heavy that it can't take root.",
    ),
    ofStem(
      "虚湿之地，骑马亦忧。",
      "地太湿的时候，晒着太阳它也犯愁；先找块干的地方。",
      "Where the ground's too wet it frets even in the sun; look for a dry spot first.",
    ),
  ],
  丙: [
    ofStem(
      "丙火猛烈，欺霜侮雪。",
      "这团火来得猛，霜和雪都不放在眼里。",
      "A fierce fire, this one, and it has no respect for frost or snow.",
    ),
    ofStem(
      "土众成慈，水猖显节。",
      "遇见厚土，它就慈和；遇见大水，它就站得直。",
      "Among much earth it turns gentle, and before high water it shows its backbone.",
    ),
    ofStem(
      "能煅庚金，逢辛反怯。",
      "再硬的铁它也炼得动，见了细银子，倒害起羞来。",
      "It can melt the hardest iron, and turns shy before a bit of silver.",
    ),
  ],
  丁: [
    ofStem("丁火柔中，内性昭融。", "外面柔和，里面亮堂。", "Soft on the outside, and clear and warm within."),
    ofStem(
      "旺而不烈，衰而不穷。",
      "旺的时候不烫人，弱的时候也不灭。",
      "At its height it burns nobody, and at its lowest it doesn't go out.",
    ),
    ofStem(
      "抱乙而孝，合壬而忠。",
      "对养它的人孝顺，对合得来的人忠心。",
      "It's devoted to whoever feeds it and loyal to whoever suits it.",
    ),
  ],
  戊: [
    ofStem("戊土固重，既中且正。", "又厚又稳，不偏不斜。", "Solid and heavy, in the middle, and upright."),
    ofStem(
      "静翕动辟，万物司命。",
      "静下来收着，动起来敞开，什么都从它那里长。",
      "Still, it gathers in; moving, it opens up; and everything alive depends on it.",
    ),
    ofStem(
      "若在艮坤，怕冲宜静。",
      "坐稳了的时候，别人来撞，它最怕晃；安静些好。",
      "Once it's settled it dislikes being jostled; quiet suits it best.",
    ),
  ],
  己: [
    ofStem(
      "己土卑湿，中正蓄藏。",
      "位置低，土又润，装得下东西。",
      "Low and moist, fair to everyone, and good at keeping things.",
    ),
    ofStem(
      "不愁木盛，不畏水狂。",
      "草木再密，它养得起；水再急，它不怕。",
      "It doesn't mind how thick the woods grow or how wild the water runs.",
    ),
    ofStem(
      "若要物旺，宜助宜帮。",
      "想叫地里的东西长得好，就多搭把手。",
      "If you want things to thrive in it, lend it a hand, and then another.",
    ),
  ],
  庚: [
    ofStem(
      "庚金带煞，刚健为最。",
      "这块铁带着锋芒，论硬气，数它第一。",
      "Iron with an edge, and for sheer toughness the first among them.",
    ),
    ofStem(
      "得水而清，得火而锐。",
      "有水，它就清亮；有火，它就锋利。",
      "Water makes it clear, and fire makes it sharp.",
    ),
    ofStem(
      "土润则生，土干则脆。",
      "土润，它长力气；土干，它就发脆。",
      "Moist earth makes it strong, and dry earth makes it brittle.",
    ),
  ],
  辛: [
    ofStem(
      "辛金软弱，温润而清。",
      "不靠硬气，靠的是温润、干净。",
      "Not a hard metal: smooth, mild, and clear.",
    ),
    ofStem(
      "能扶社稷，能救生灵。",
      "别看它秀气，要紧的时候撑得起大事。",
      "Delicate as it looks, it can hold up a country and come to people's rescue.",
    ),
    ofStem(
      "热则喜母，寒则喜丁。",
      "热的时候想有人护着，冷的时候想有盏灯。",
      "In the heat it wants somebody's shade, and in the cold a lamp.",
    ),
  ],
  壬: [
    ofStem(
      "刚中之德，周流不滞。",
      "骨子里是刚的，所以能一直流，不停在一处。",
      "Firm at heart, and therefore able to flow everywhere and get stuck nowhere.",
    ),
    ofStem(
      "化则有情，从则相济。",
      "肯变的时候有情义，肯顺的时候两边都好。",
      "When it changes it does so with feeling, and when it follows, both sides gain.",
    ),
    ofStem(
      "通根透癸，冲天奔地。",
      "根子通了，支流也来了，它能冲上天，也能奔下地。",
      "With deep springs and a tributary, it leaps at the sky and races over the land.",
    ),
  ],
  癸: [
    ofStem(
      "癸水至弱，达于天津。",
      "最细的一股水，一路流到了天河。",
      "The thinnest of waters, and it gets all the way to the river of heaven.",
    ),
    ofStem(
      "不愁火土，不论庚辛。",
      "火也好，土也好，它都不发愁。",
      "Let there be fire, let there be earth: it doesn't worry.",
    ),
    ofStem(
      "合戊见火，化象斯真。",
      "遇见合得来的山，再添一把火，它就真的变了样。",
      "Let it meet the right mountain, and add a fire, and it truly becomes something new.",
    ),
  ],
};

export const changesBook: Pair = ["《易经》", "The Book of Changes"];
const image = (name: string, english: string, original: string, zh: string, en: string): Quotation => ({
  section: [`${name}卦 · 象传`, `${english}: The Image`],
  original,
  meaning: [zh, en],
});

/** For the year. */
export const yearQuotations: readonly Quotation[] = [
  image(
    "同人",
    "Fellowship",
    "天与火，同人；君子以类族辨物。",
    "天往上，火也往上，这就是同路；走在一起，也分得清谁是谁。",
    "Heaven rises and so does fire: that's fellowship, and in it each still knows who's who.",
  ),
  image(
    "随",
    "Following",
    "泽中有雷，随；君子以向晦入宴息。",
    "雷也有歇在湖底的时候；天黑了，就回屋休息。",
    "Thunder, too, sleeps at the bottom of the lake; when it gets dark, go inside and rest.",
  ),
  image(
    "恒",
    "Lasting",
    "雷风，恒；君子以立不易方。",
    "雷响着，风刮着，站住了，就不换地方。",
    "Thunder and wind all around, and you keep the place you've chosen.",
  ),
  image(
    "乾",
    "The Creative",
    "天行健，君子以自强不息。",
    "天一圈一圈地转，不用人推；你也可以这样往前走。",
    "The sky keeps turning and nobody pushes it; you can go on like that, too.",
  ),
  image(
    "大过",
    "Great Weight",
    "泽灭木，大过；君子以独立不惧，遁世无闷。",
    "水漫过了树顶，树还站着；一个人的时候，不慌，也不闷。",
    "The lake has risen over the trees and they're still standing: alone, and neither afraid nor bored.",
  ),
  image(
    "大壮",
    "Great Strength",
    "雷在天上，大壮；君子以非礼弗履。",
    "雷打在天顶上，力气正大；力气大的时候，更要看着脚下。",
    "Thunder at the top of the sky: that's strength, and the stronger you are, the more you watch your step.",
  ),
  image(
    "兑",
    "Joy",
    "丽泽，兑；君子以朋友讲习。",
    "两个湖连着，水就都不会干；朋友坐在一起，边聊边学。",
    "Two lakes that are joined don't dry up; friends sit together, and talk, and learn.",
  ),
  image(
    "家人",
    "The Family",
    "风自火出，家人；君子以言有物，而行有恒。",
    "风从灶火里出来，一家子都暖；话要有内容，事要常做。",
    "Wind comes from the hearth fire; let your words have something in them, and keep at what you do.",
  ),
  image(
    "需",
    "Waiting",
    "云上于天，需；君子以饮食宴乐。",
    "云已经上了天，雨还没下；等着的时候，好好吃，好好喝。",
    "The clouds are up and the rain isn't down yet; while you wait, eat, drink, and be merry.",
  ),
  image(
    "晋",
    "Progress",
    "明出地上，晋；君子以自昭明德。",
    "太阳升到了地面上；你的好处，也可以亮出来。",
    "The sun has come up over the earth; what's bright in you may show, too.",
  ),
  image(
    "小畜",
    "Small Saving",
    "风行天上，小畜；君子以懿文德。",
    "风在天上走，雨还没攒够；先把手上的细活做漂亮。",
    "Wind moves across the sky and there's no rain yet: meanwhile, make the small things beautiful.",
  ),
  image(
    "中孚",
    "Inner Truth",
    "泽上有风，中孚；君子以议狱缓死。",
    "风吹过湖面，湖心也跟着动；说重话以前，先缓一缓。",
    "Wind crosses the lake and stirs it to the middle; before you judge anyone, wait.",
  ),
  image(
    "谦",
    "Modesty",
    "地中有山，谦；君子以裒多益寡，称物平施。",
    "山藏在地底下；多的匀给少的，手里有杆秤。",
    "A mountain inside the earth: take from where there's much, add where there's little, and weigh it fairly.",
  ),
  image(
    "升",
    "Pushing Upward",
    "地中生木，升；君子以顺德，积小以高大。",
    "树从土里长起来，一点一点，就高了。",
    "A tree grows out of the earth, and from small to small it gets tall.",
  ),
  image(
    "益",
    "Increase",
    "风雷，益；君子以见善则迁，有过则改。",
    "风帮着雷，雷帮着风；看见好的就学，错了就改。",
    "Wind helps thunder and thunder wind; if you see something better, move over to it, and if you're wrong, change.",
  ),
  image(
    "节",
    "Limits",
    "泽上有水，节；君子以制数度，议德行。",
    "湖再大，也只装得下那么多水；有个尺寸，日子好过。",
    "A lake holds only so much water; knowing the measure makes life easier.",
  ),
  image(
    "大有",
    "Plenty",
    "火在天上，大有；君子以遏恶扬善，顺天休命。",
    "火在天上，什么都照得见；好的夸出来，坏的拦下来。",
    "Fire in the sky lights up everything: stop what's bad, and say out loud what's good.",
  ),
  image(
    "损",
    "Decrease",
    "山下有泽，损；君子以惩忿窒欲。",
    "湖挖深一点，山就高一点；少生一场气，少要一样东西。",
    "Deepen the lake and the mountain gains: one fit of temper less, one wish less.",
  ),
  image(
    "蹇",
    "Hard Going",
    "山上有水，蹇；君子以反身修德。",
    "前面是水，后面是山；走不动的时候，回来修修自己。",
    "Water ahead and a mountain behind: when you can't go on, turn around and work on yourself.",
  ),
  image(
    "讼",
    "Conflict",
    "天与水违行，讼；君子以作事谋始。",
    "天往西转，水往东流，各走各的；做事之前，先把话说清楚。",
    "The sky turns one way and the water runs the other; talk it through before you start.",
  ),
  image(
    "艮",
    "Keeping Still",
    "兼山，艮；君子以思不出其位。",
    "一座山挨着一座山；先想手边的，不替明天发愁。",
    "Mountain beside mountain: think about what's in front of you, and leave the rest where it is.",
  ),
  image(
    "屯",
    "Beginnings",
    "云雷，屯；君子以经纶。",
    "云和雷搅在一起，事情刚开头；像理丝线那样，一根一根来。",
    "Clouds and thunder, and everything just beginning: sort it the way one sorts silk, thread by thread.",
  ),
  image(
    "既济",
    "Already Across",
    "水在火上，既济；君子以思患而豫防之。",
    "锅里的水开了，事情成了；成了的时候，顺手看一眼火。",
    "The water's on the fire and the meal's done; just when it's done, have a look at the stove.",
  ),
  image(
    "革",
    "Change",
    "泽中有火，革；君子以治历明时。",
    "湖里有火，旧的要换新的；先把日子排清楚。",
    "Fire in the lake, and the old makes way for the new: begin by getting the calendar straight.",
  ),
  image(
    "坤",
    "The Receptive",
    "地势坤，君子以厚德载物。",
    "大地就那么平平地铺着，什么都托得住。",
    "The earth just lies there, and carries everything.",
  ),
  image(
    "蒙",
    "The Young",
    "山下出泉，蒙；君子以果行育德。",
    "山脚下冒出一眼泉，还不知道往哪儿流；先走起来，慢慢养。",
    "A spring comes out at the foot of the mountain and doesn't know yet where to go; it starts, and it grows.",
  ),
  image(
    "咸",
    "Influence",
    "山上有泽，咸；君子以虚受人。",
    "山顶上空着一块，水才留得住；心里留点空，才听得进人。",
    "There's a hollow on the mountaintop, so it can hold a lake; keep some room inside, and people can reach you.",
  ),
  image(
    "大畜",
    "Great Saving",
    "天在山中，大畜；君子以多识前言往行，以畜其德。",
    "一整片天，都装在山里；多听听前人说过的、做过的，慢慢存着。",
    "A whole sky inside a mountain: get to know what people said and did before you, and store it up.",
  ),
  image(
    "颐",
    "Nourishment",
    "山下有雷，颐；君子以慎言语，节饮食。",
    "一张嘴，上头不动，下头动；说出去的、吃进来的，都过一过心。",
    "A mouth: the top keeps still and the bottom moves; mind what goes out of it, and what goes in.",
  ),
  image(
    "渐",
    "Step by Step",
    "山上有木，渐；君子以居贤德善俗。",
    "树长在山上，一年一圈，谁也没看见它长。",
    "A tree on a mountain adds a ring a year, and nobody ever sees it grow.",
  ),
];

export const monthsBook: Pair = ["《礼记》", "The Book of Rites"];
const ofMonth = (name: string, english: string, original: string, zh: string, en: string): Quotation => ({
  section: [`月令 · ${name}`, english],
  original,
  meaning: [zh, en],
});

/** On a month, 寅 first. */
export const monthQuotations: readonly Quotation[] = [
  ofMonth(
    "孟春",
    "First month of spring",
    "东风解冻，蛰虫始振，鱼上冰。",
    "东风一吹，冰化了，睡着的虫动了动，鱼游到了冰底下。",
    "The east wind melts the ice, what slept begins to stir, and fish come up to look.",
  ),
  ofMonth(
    "仲春",
    "Second month of spring",
    "始雨水，桃始华，仓庚鸣，鹰化为鸠。",
    "下起了雨，桃树开了花，黄鹂叫了，连鹰都变成了斑鸠，古人是这么说的。",
    "Rain begins, the peach trees flower, the oriole sings, and the hawk, so they say, turns into a dove.",
  ),
  ofMonth(
    "季春",
    "Last month of spring",
    "虹始见，萍始生。",
    "彩虹头一回露面，水上长出了浮萍。",
    "The first rainbow shows, and duckweed spreads on the water.",
  ),
  ofMonth(
    "孟夏",
    "First month of summer",
    "蝼蝈鸣，蚯蚓出，王瓜生，苦菜秀。",
    "蛙叫了，蚯蚓出来了，瓜藤在爬，苦菜开了花。",
    "Frogs croak, earthworms come up, the gourds climb, and the bitter herbs are in flower.",
  ),
  ofMonth(
    "仲夏",
    "Second month of summer",
    "小暑至，螳螂生，鵙始鸣，反舌无声。",
    "热起来了，小螳螂出了壳，伯劳开口，百舌鸟歇了嗓。",
    "The heat arrives, mantises hatch, the shrike begins, and the mockingbird falls silent.",
  ),
  ofMonth(
    "季夏",
    "Last month of summer",
    "温风始至，蟋蟀居壁，鹰乃学习，腐草为萤。",
    "暖风来了，蟋蟀住在墙边，小鹰在学飞，草里亮起了萤火。",
    "Warm winds come, crickets live in the walls, young hawks practice flying, and fireflies rise from the grass.",
  ),
  ofMonth(
    "孟秋",
    "First month of fall",
    "凉风至，白露降，寒蝉鸣。",
    "凉风来了，露水白了，秋蝉还在叫。",
    "A cool wind comes, white dew falls, and the last cicadas sing.",
  ),
  ofMonth(
    "仲秋",
    "Second month of fall",
    "盲风至，鸿雁来，玄鸟归，群鸟养羞。",
    "风大了，雁来了，燕子走了，鸟都忙着存粮。",
    "Strong winds blow, the wild geese arrive, the swallows leave, and every bird is laying in food.",
  ),
  ofMonth(
    "季秋",
    "Last month of fall",
    "鸿雁来宾，爵入大水为蛤，鞠有黄华。",
    "大雁来做客，麻雀扎进水里变成了蛤，菊花开得一片黄。",
    "The geese are here as guests, the sparrows dive into the water and turn into clams, and the chrysanthemums are yellow.",
  ),
  ofMonth(
    "孟冬",
    "First month of winter",
    "水始冰，地始冻。",
    "水面结了头一层冰，泥地踩上去是硬的。",
    "Water begins to freeze, and the ground is hard underfoot.",
  ),
  ofMonth(
    "仲冬",
    "Second month of winter",
    "冰益壮，地始坼，鹖旦不鸣。",
    "冰更厚了，地冻得裂了口，等天亮的鸟也不叫了。",
    "The ice grows strong, the ground cracks, and the bird that calls for morning is still.",
  ),
  ofMonth(
    "季冬",
    "Last month of winter",
    "雁北乡，鹊始巢，雉雊，鸡乳。",
    "大雁想着北边，喜鹊开始搭窝，野鸡叫，母鸡下蛋。",
    "The geese think of the north, magpies begin their nests, pheasants call, and hens lay.",
  ),
];

/** The last words of the book. {good} is one of the reader's best months. */
export const lastWords: readonly Pair[] = [
  [
    "说的正是{good}的样子；到了那时候，把这一页折个角。",
    "That's {good}; when it comes, fold down the corner of this page.",
  ],
  [
    "{good}对你格外客气，几千年前，就有人替你看过窗外了。",
    "{Good} will be especially polite to you, and somebody looked out of its window for you long ago.",
  ],
  [
    "{good}走到跟前的时候，出门对一对，看见了几样。",
    "When {good} is here, go outside and see how much of it you can find.",
  ],
  [
    "写的人早就不在了，{good}照样会来，来的时候，你多半心情不错。",
    "Whoever wrote it is long gone, and {good} still comes as it did; you'll probably be in a good mood.",
  ],
  [
    "等{good}来了，再回来读这一行，看看说中了几成。",
    "Come back to this line when {good} is here, and see how much of it was right.",
  ],
  [
    "{good}的窗外就是这样，泡杯茶，这本书陪你看到这里。",
    "That's the view from {good}; make some tea, this is as far as the book goes with you.",
  ],
  ["记住{good}这个名字，它是来给你送好脸色的。", "Remember {good}: it's coming to smile at you."],
  [
    "{good}的早晨，推开门，先找找看，这句话落在了哪儿。",
    "Some morning in {good}, open the door and look for where this sentence has landed.",
  ],
];
