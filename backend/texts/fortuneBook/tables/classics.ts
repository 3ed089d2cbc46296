/*
 * Builds, once at module load, the old-book quotations printed for a reader, each with its source
 * and a plain retelling in Chinese and English. Small helpers stamp the book and section onto
 * every entry, so the tables hold just the old words and their two readings. The tables are then
 * plain lookups: by day stem to a list, by ten god and ease to a single quotation, and by month
 * position to a list. The old words are one string, the same for readers of both languages, while
 * book, section and meaning are pairs with Chinese first. The closing sentence keeps {good} as a
 * literal placeholder in both languages, and no code here fills it in.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Ease } from "#/backend/texts/fortuneBook/keys";
import type { Stem } from "#/lore/ganzhi";

/** Old words, exactly as they stand in the book, and what they say. */
export type Quotation = { book: Pair; section: Pair; original: string; meaning: Pair };

/**
 * Fixes book and section, so a stem entry needs only the old line and its two readings. All three
 * parameters are plain strings: swapping zh and en still compiles and would show Chinese to
 * English readers, so keep the order old line, Chinese, English. For 甲, the call with "甲木参天，脱胎要火。"
 * yields that line under 《滴天髓》, section 天干, with the tree-and-fire sentences as its meaning pair.
 * Each stem has three entries, but the list type doesn't enforce that number; a stem left out
 * altogether does fail to compile, because the table is a Record over Stem.
 */
const ofStem = (original: string, zh: string, en: string): Quotation => ({
  book: ["《滴天髓》", "Drops of Heaven's Marrow"],
  section: ["天干", "The Heavenly Stems"],
  original,
  meaning: [zh, en],
});
/**
 * Differs from ofStem only in the source it stamps on, so choosing between the two decides which
 * book the reader is told the words come from; a wrong choice compiles and misattributes the line.
 * The lines passed here are couplets of seven and seven characters, while those given to ofStem
 * run four and four, which helps when checking an entry. The two sources are mixed within a stem:
 * 壬 takes one line from ofStem and two from here, 甲 takes two and one, and 丙 takes all three from
 * ofStem. Code that reads a stem's list should therefore take the source from the entry, not from
 * its position.
 */
const ofPoem = (original: string, zh: string, en: string): Quotation => ({
  book: ["《渊海子平》", "Deep Sea of Ziping"],
  section: ["天干体象", "Ten Stems in Verse"],
  original,
  meaning: [zh, en],
});

/** On the reader, by the day stem: the picture, and what it says of them. */
export const stemQuotations: Record<Stem, readonly Quotation[]> = {
  甲: [
    ofStem(
      "甲木参天，脱胎要火。",
      "树能长到天那么高，成材还要一把火：经过难事，你才派得上大用场。",
      "A tree can reach the sky, and it takes a fire to make something of it. Your hard times made you useful.",
    ),
    ofStem(
      "地润天和，植立千古。",
      "脚下润，头上和，树能站一千年：你要的也不多，睡好，吃好，身边的人和气。",
      "Moist ground and mild air, and a tree stands for a thousand years. You don't need much either: sleep, good food, and kind people.",
    ),
    ofPoem(
      "欲存天地千年久，直向沙泥万丈埋。",
      "想站得久，先往下扎根：你做事，慢在前面，稳在后面。",
      "To stand long, it first goes down deep. You're slow at the beginning, and steady after that.",
    ),
  ],
  乙: [
    ofStem(
      "藤萝系甲，可春可秋。",
      "藤有了靠得住的树，春天秋天都能长：身边的人对了，你在哪儿都过得好。",
      "A vine with a good tree is at home in any season. With the right people next to you, so are you.",
    ),
    ofStem(
      "乙木虽柔，刲羊解牛。",
      "看着软，再硬的地也扎得下根：你不跟人争，难事也办得成。",
      "It looks soft, and it takes root in the hardest ground. You get difficult things done without a fight.",
    ),
    ofPoem(
      "乙木根荄种得深，只宜阳地不宜阴。",
      "根扎得再深，也要向着太阳：闷了就出门，到有人、有光的地方坐坐。",
      "Its roots go deep, and it still needs the sun. When you feel low, go where there's light and company.",
    ),
  ],
  丙: [
    ofStem(
      "丙火猛烈，欺霜侮雪。",
      "太阳不怕霜雪：场面越冷，越要靠你来暖。",
      "The sun isn't afraid of frost. The colder the room, the gladder people are to see you.",
    ),
    ofStem(
      "土众成慈，水猖显节。",
      "遇见厚土就温和，遇见大水就站直：对软的你软，对硬的你不让。",
      "Gentle with the earth, upright before a flood: you're soft with the soft, and you don't give in to the loud.",
    ),
    ofStem(
      "能煅庚金，逢辛反怯。",
      "再硬的铁也炼得动，见了细银子倒害羞：难事你不怕，软话反而说不出口。",
      "It melts iron, and turns shy before a bit of silver. Hard things don't scare you, and tender words do a little.",
    ),
  ],
  丁: [
    ofStem(
      "丁火柔中，内性昭融。",
      "外面柔和，里面亮堂：你话不多，心里有数。",
      "Soft outside, bright within: you don't say much, and you know what you think.",
    ),
    ofStem(
      "旺而不烈，衰而不穷。",
      "旺的时候不烫人，弱的时候也不灭：你的好处是长久。",
      "At its height it burns nobody, and at its lowest it doesn't go out. What's good about you lasts.",
    ),
    ofPoem(
      "虽少干柴犹可引，纵多湿木不能生。",
      "一小把干柴就点得着，湿木头再多也没用：真心的朋友，有两三个就够。",
      "A few dry sticks will light it, and a pile of wet ones won't. Two or three real friends are enough for you.",
    ),
  ],
  戊: [
    ofStem(
      "戊土固重，既中且正。",
      "又厚又稳，不偏不斜：有人拌嘴，两边都肯来找你。",
      "Solid, and in the middle: when people argue, both sides come to you.",
    ),
    ofStem(
      "若在艮坤，怕冲宜静。",
      "山坐稳了，最怕人晃它：要你改主意，得给你几天。",
      "A mountain that has settled doesn't like to be shaken. If people want you to change your mind, they should give you a few days.",
    ),
    ofStem(
      "水润物生，火燥物病。",
      "山上有水，什么都长；太干，什么都蔫：再忙，每天也留一点松快的时候。",
      "With water, everything grows on a mountain, and without it everything wilts. However busy you are, keep something easy in the day.",
    ),
  ],
  己: [
    ofStem(
      "己土卑湿，中正蓄藏。",
      "地势低，才存得住水：你肯听，人家的话放在你这里放心。",
      "Low ground holds the water. You listen, and what people tell you is safe with you.",
    ),
    ofStem(
      "不愁木盛，不畏水狂。",
      "草木再密，水再急，田都受得住：身边再吵，你也稳。",
      "However thick it grows and however hard it rains, a field can take it. So can you.",
    ),
    ofStem(
      "若要物旺，宜助宜帮。",
      "想让田里长得好，就要有人搭手：别样样都自己来。",
      "A field does best when somebody helps with it. You don't have to do it all alone.",
    ),
  ],
  庚: [
    ofStem(
      "庚金带煞，刚健为最。",
      "论硬气，铁数第一：该说“不”的时候，你说得出口。",
      "For sheer toughness, nothing beats iron. When it's time to say no, you can.",
    ),
    ofStem(
      "得水而清，得火而锐。",
      "过了水就清，过了火就利：歇过以后你想得最清楚，有人催着你做得最快。",
      "Water makes it clear, and fire makes it sharp. You think best after a rest, and you're fastest with a bit of pressure.",
    ),
    ofStem(
      "能赢甲兄，输于乙妹。",
      "砍得倒大树，却输给一根藤：跟你来硬的没用，来软的，你就答应了。",
      "It fells the big tree, and loses to a vine. People get nowhere with you by pushing, and very far by being nice.",
    ),
  ],
  辛: [
    ofStem(
      "辛金软弱，温润而清。",
      "不靠硬，靠的是温润、干净：你做出来的东西，越细看越好。",
      "Not hard, but smooth and clear: the closer one looks at what you make, the better it gets.",
    ),
    ofStem(
      "能扶社稷，能救生灵。",
      "看着秀气，要紧的时候撑得住：别人慌了，才知道你稳。",
      "Delicate as it looks, it holds when it matters. People find out how calm you are when they aren't.",
    ),
    ofStem(
      "畏土之叠，乐水之盈。",
      "怕土一层层盖上来，喜欢水满满的：杂事堆多了，你就没光彩；出去透透气，又亮了。",
      "It dreads being buried, and it shines in water. Too many chores dull you, and a day out brings the shine back.",
    ),
  ],
  壬: [
    ofStem(
      "刚中之德，周流不滞。",
      "骨子里是刚的，所以能一直流：换个地方，你照样过得开。",
      "Firm at heart, it can flow anywhere. Put you in a new place, and you find your way.",
    ),
    ofPoem(
      "壬水汪洋并百川，漫流天下总无边。",
      "一百条河都流进来，看不见边：你喜欢的东西多，先挑一条河走到底。",
      "A hundred rivers run into it, and there's no far shore. You're interested in everything. Follow one river to the end first.",
    ),
    ofPoem(
      "干支多聚成漂荡，火土重逢涸本源。",
      "水太多就四处漂，烤得太久就会干：玩要有个头，忙也要有个头。",
      "Too much water drifts, and too much heat dries up the spring. Let your fun have an end, and your work, too.",
    ),
  ],
  癸: [
    ofStem(
      "癸水至弱，达于天津。",
      "最细的一股水，也流到了天河：你慢，可是到得了。",
      "The thinnest of streams gets all the way to the river of heaven. You may be slow, and you arrive.",
    ),
    ofStem(
      "不愁火土，不论庚辛。",
      "有火也好，有土也好，它都不发愁：事情变了，你换个样子就过去了。",
      "Let there be fire, let there be earth: it doesn't worry. When things change, you change a little, and get through.",
    ),
    ofPoem(
      "癸水应非雨露么，根通亥子即江河。",
      "都说它是雨露，找到了源头，它就是江河：有人撑着你，你做得成大事。",
      "They call it dew, and with a spring behind it, it's a river. With people behind you, you can do big things.",
    ),
  ],
};

/**
 * Puts the sign's name into the section heading in both languages, since here the section changes
 * with each quotation while the book stays the same. Pass the bare name: "同人" and "Fellowship"
 * become "同人卦 · 象传" and "Fellowship: The Image", so a name that already ended in 卦 would show it
 * twice. It returns one quotation, not a list, because each ten god has exactly one for an easy
 * year and one for a hard year. The old line gives a picture and then what the 君子 does with it,
 * and the readings keep both halves. The twenty signs used below are all different, so no two
 * years share a quotation.
 */
const image = (name: string, english: string, original: string, zh: string, en: string): Quotation => ({
  book: ["《易经》", "The Book of Changes"],
  section: [`${name}卦 · 象传`, `${english}: The Image`],
  original,
  meaning: [zh, en],
});

/** Each fits what such a year asks of its reader. */
export const yearQuotations: Record<TenGod, Record<Ease, Quotation>> = {
  比肩: {
    easy: image(
      "同人",
      "Fellowship",
      "天与火，同人；君子以类族辨物。",
      "天往上，火也往上，这就是同路；走在一起，也分得清谁是谁。",
      "The sky is up there, and fire climbs toward it: friends go the same way, and each of them stays who they are.",
    ),
    hard: image(
      "艮",
      "Keeping Still",
      "兼山，艮；君子以思不出其位。",
      "一座山挨着一座山；先想手边的，不替明天发愁。",
      "Mountain beside mountain: think about what's in front of you, and leave the rest where it is.",
    ),
  },
  劫财: {
    easy: image(
      "益",
      "Increase",
      "风雷，益；君子以见善则迁，有过则改。",
      "风帮着雷，雷帮着风；看见好的就学，错了就改。",
      "Wind and thunder help each other along; when you see a better way, take it, and when you're wrong, change.",
    ),
    hard: image(
      "谦",
      "Modesty",
      "地中有山，谦；君子以裒多益寡，称物平施。",
      "山藏在地底下；多的匀给少的，手里有杆秤。",
      "A mountain inside the earth: take from where there's much, add where there's little, and weigh it fairly.",
    ),
  },
  食神: {
    easy: image(
      "小畜",
      "Small Saving",
      "风行天上，小畜；君子以懿文德。",
      "风在天上走，雨还没落下来；先把手上的细活做漂亮。",
      "Wind moves across the sky and there's no rain yet: meanwhile, make the small things beautiful.",
    ),
    hard: image(
      "损",
      "Decrease",
      "山下有泽，损；君子以惩忿窒欲。",
      "湖挖深一点，山就高一点；少生一场气，少要一样东西。",
      "Deepen the lake and the mountain gains: one fit of temper less, one wish less.",
    ),
  },
  伤官: {
    easy: image(
      "晋",
      "Progress",
      "明出地上，晋；君子以自昭明德。",
      "太阳升到了地面上；你的好处，也可以亮出来。",
      "The sun has come up over the earth; what's bright in you may show, too.",
    ),
    hard: image(
      "颐",
      "Nourishment",
      "山下有雷，颐；君子以慎言语，节饮食。",
      "一张嘴，上头不动，下头动；说出去的、吃进来的，都过一过心。",
      "The sign looks like a mouth: mind what comes out of it, and what goes in.",
    ),
  },
  偏财: {
    easy: image(
      "咸",
      "Influence",
      "山上有泽，咸；君子以虚受人。",
      "山顶上空着一块，水才留得住；心里留点空，才听得进人。",
      "There's a hollow on the mountaintop, so it can hold a lake; keep some room inside, and people can reach you.",
    ),
    hard: image(
      "恒",
      "Lasting",
      "雷风，恒；君子以立不易方。",
      "雷响着，风刮着；认准了方向，就不改。",
      "Thunder and wind all around, and you keep the direction you've chosen.",
    ),
  },
  正财: {
    easy: image(
      "升",
      "Pushing Upward",
      "地中生木，升；君子以顺德，积小以高大。",
      "树从土里长起来，一点一点，就高了；存东西、学东西，也这样长。",
      "A tree grows out of the earth a little at a time, and so do savings and skills.",
    ),
    hard: image(
      "节",
      "Limits",
      "泽上有水，节；君子以制数度，议德行。",
      "湖再大，也只装得下那么多水；有个尺寸，日子好过。",
      "A lake holds only so much water; knowing the measure makes life easier.",
    ),
  },
  偏官: {
    easy: image(
      "乾",
      "The Creative",
      "天行健，君子以自强不息。",
      "天一圈一圈地转，不用人推；你也可以这样往前走。",
      "The sky keeps turning and nobody pushes it; you can go on like that, too.",
    ),
    hard: image(
      "屯",
      "Beginnings",
      "云雷，屯；君子以经纶。",
      "云和雷搅在一起，事情刚开头；像理丝线那样，一根一根来。",
      "Clouds and thunder, and everything just beginning: sort it the way one sorts silk, thread by thread.",
    ),
  },
  正官: {
    easy: image(
      "坤",
      "The Receptive",
      "地势坤，君子以厚德载物。",
      "大地平平地铺着，什么都托得住；交到你手上的，也接得稳。",
      "The earth lies flat and carries everything, and you can carry what you're given.",
    ),
    hard: image(
      "渐",
      "Step by Step",
      "山上有木，渐；君子以居贤德善俗。",
      "树长在山上，一年只长一圈；一步一步来的，也在往前走。",
      "A tree on a mountain adds one ring a year, and slow progress is progress, too.",
    ),
  },
  偏印: {
    easy: image(
      "大畜",
      "Great Saving",
      "天在山中，大畜；君子以多识前言往行，以畜其德。",
      "一整片天，都装在山里；多听听前人说过的、做过的，慢慢存着。",
      "A whole sky inside a mountain: get to know what people said and did before you, and store it up.",
    ),
    hard: image(
      "兑",
      "Joy",
      "丽泽，兑；君子以朋友讲习。",
      "两个湖连着，水就都不会干；朋友坐在一起，边聊边学。",
      "Two lakes that are joined don't dry up; friends sit together, and talk, and learn.",
    ),
  },
  正印: {
    easy: image(
      "蒙",
      "The Young",
      "山下出泉，蒙；君子以果行育德。",
      "山脚下冒出一眼泉，还不知道往哪儿流；先走起来，慢慢养。",
      "A spring comes out at the foot of the mountain and doesn't know yet where to go; it starts, and it grows.",
    ),
    hard: image(
      "大过",
      "Great Weight",
      "泽灭木，大过；君子以独立不惧，遁世无闷。",
      "水漫过了树顶，树还站着；一个人的时候，不慌，也不闷。",
      "The lake has risen over the trees and they're still standing: alone, and neither afraid nor bored.",
    ),
  },
};

/**
 * Turns one month's rows into quotations, in the order given, all under the same section; the
 * month name is prefixed in Chinese only, so "孟春" gives "月令 · 孟春" beside "First month of spring".
 * Destructuring takes the old line off the front and leaves the Chinese and English readings as
 * the meaning. The tuple type on the rows matters: with plain string arrays the rest would be a
 * list of unknown length, not two strings. Lists differ in length, three for 孟春 but two for 季夏, so
 * choose an entry by the list's own length. With 子 counted as 0, a branch's row is (branch + 10) %
 * 12: 寅 is 2 and gives 0, 子 gives 10, 仲冬.
 */
const ofMonth = (
  name: string,
  english: string,
  lines: readonly [original: string, zh: string, en: string][],
) =>
  lines.map(
    ([original, ...meaning]): Quotation => ({
      book: ["《礼记》", "The Book of Rites"],
      section: [`月令 · ${name}`, english],
      original,
      meaning,
    }),
  );

/** On a month, 寅 first. */
export const monthQuotations: readonly (readonly Quotation[])[] = [
  ofMonth("孟春", "First month of spring", [
    [
      "东风解冻，蛰虫始振，鱼上冰。",
      "东风一吹，冰化了，睡着的虫动了动，鱼游到了冰底下。",
      "The east wind melts the ice, what slept begins to stir, and fish come up to look.",
    ],
    [
      "獭祭鱼，鸿雁来。",
      "水獭把鱼摆在岸上，像在请客，大雁也到了。",
      "The otter lays out its fish on the bank as if for guests, and the wild geese arrive.",
    ],
    [
      "天地和同，草木萌动。",
      "天和地说和了，草木都动了心思。",
      "Heaven and earth have made up, and everything green is getting ideas.",
    ],
  ]),
  ofMonth("仲春", "Second month of spring", [
    [
      "始雨水，桃始华，仓庚鸣，鹰化为鸠。",
      "下起了雨，桃树开了花，黄鹂叫了，连鹰都变成了斑鸠，古人是这么说的。",
      "Rain begins, the peach trees flower, the oriole sings, and the hawk, so they say, turns into a dove.",
    ],
    [
      "雷乃发声，始电。",
      "雷开了口，天边有了头一道闪。",
      "Thunder finds its voice, and there's the first lightning.",
    ],
    [
      "蛰虫咸动，启户始出。",
      "睡了一冬的虫都醒了，推开门，出来看看。",
      "Whatever slept through the winter is up, opens its door, and steps out.",
    ],
  ]),
  ofMonth("季春", "Last month of spring", [
    [
      "虹始见，萍始生。",
      "彩虹头一回露面，水上长出了浮萍。",
      "The first rainbow shows, and duckweed spreads on the water.",
    ],
    [
      "鸣鸠拂其羽，戴胜降于桑。",
      "斑鸠拍拍翅膀，戴胜鸟落在桑树上。",
      "The dove shakes out its feathers, and the hoopoe comes down in the mulberry tree.",
    ],
    [
      "句者毕出，萌者尽达。",
      "弯着的芽都出了土，直着的芽都长开了。",
      "Every curled shoot is out of the ground, and every straight one is on its way up.",
    ],
  ]),
  ofMonth("孟夏", "First month of summer", [
    [
      "蝼蝈鸣，蚯蚓出，王瓜生，苦菜秀。",
      "蛙叫了，蚯蚓出来了，瓜藤在爬，苦菜开了花。",
      "Frogs croak, earthworms come up, the gourds climb, and the bitter herbs are in flower.",
    ],
    [
      "靡草死，麦秋至。",
      "细草黄了，麦子熟了，夏天里也有一个秋天。",
      "The thin grasses fade and the wheat is ripe: a small harvest in early summer.",
    ],
    [
      "继长增高，毋有坏堕。",
      "长着的接着长，高着的还要高，谁也别去碰坏它们。",
      "What's growing goes on growing, and what's tall gets taller. Let nobody cut it short.",
    ],
  ]),
  ofMonth("仲夏", "Second month of summer", [
    [
      "小暑至，螳螂生，鵙始鸣，反舌无声。",
      "热起来了，小螳螂出了壳，伯劳开口，百舌鸟歇了嗓。",
      "The heat arrives, mantises hatch, the shrike begins, and the mockingbird falls silent.",
    ],
    [
      "鹿角解，蝉始鸣，半夏生，木堇荣。",
      "鹿换了角，蝉开了腔，木槿花一朵接一朵。",
      "The deer drop their antlers, the cicadas begin, and the hibiscus is in flower.",
    ],
    [
      "可以居高明，可以远眺望。",
      "可以住到高处亮处去，可以往远处看。",
      "A time to live up high where it's bright, and to look a long way off.",
    ],
  ]),
  ofMonth("季夏", "Last month of summer", [
    [
      "温风始至，蟋蟀居壁，鹰乃学习，腐草为萤。",
      "暖风来了，蟋蟀住在墙边，小鹰在学飞，草里亮起了萤火。",
      "Warm winds come, crickets live in the walls, young hawks practice flying, and fireflies rise from the grass.",
    ],
    [
      "树木方盛，乃命虞人入山行木，毋有斩伐。",
      "树正长得旺，有人专门进山巡看，不许谁砍。",
      "The trees are at their fullest, and someone's sent up the mountain to see that nobody cuts them.",
    ],
  ]),
  ofMonth("孟秋", "First month of fall", [
    [
      "凉风至，白露降，寒蝉鸣。",
      "凉风来了，露水白了，秋蝉还在叫。",
      "A cool wind comes, white dew falls, and the last cicadas sing.",
    ],
    [
      "农乃登谷，天子尝新。",
      "新谷子打下来了，连天子也要先尝一口。",
      "The new grain is in, and even the emperor wants a taste.",
    ],
  ]),
  ofMonth("仲秋", "Second month of fall", [
    [
      "盲风至，鸿雁来，玄鸟归，群鸟养羞。",
      "风大了，雁来了，燕子走了，鸟都忙着存粮。",
      "Strong winds blow, the wild geese arrive, the swallows leave, and every bird is laying in food.",
    ],
    [
      "日夜分，雷始收声。",
      "白天和夜里一样长，雷把嗓子收了起来。",
      "Day and night are even, and the thunder puts its voice away.",
    ],
  ]),
  ofMonth("季秋", "Last month of fall", [
    [
      "鸿雁来宾，爵入大水为蛤，鞠有黄华。",
      "大雁来做客，麻雀扎进水里变成了蛤，菊花开得一片黄。",
      "The geese are here as guests, the sparrows dive into the water and turn into clams, and the chrysanthemums are yellow.",
    ],
    [
      "草木黄落，乃伐薪为炭。",
      "叶子黄了，落了，该备冬天的炭了。",
      "The leaves turn and fall, and people lay in charcoal for the winter.",
    ],
    [
      "霜始降，则百工休。",
      "头一场霜下来，手艺人都放了假。",
      "With the first frost, everyone who works with their hands gets a holiday.",
    ],
  ]),
  ofMonth("孟冬", "First month of winter", [
    [
      "水始冰，地始冻。",
      "水面结了头一层冰，泥地踩上去是硬的。",
      "Water begins to freeze, and the ground is hard underfoot.",
    ],
    [
      "修键闭，慎管籥。",
      "门闩修一修，钥匙收收好。",
      "People mend the bolt on the door, and keep an eye on the keys.",
    ],
  ]),
  ofMonth("仲冬", "Second month of winter", [
    [
      "芸始生，荔挺出，蚯蚓结，麋角解，水泉动。",
      "最冷的时候，香草冒了芽，地底下的泉水动了。",
      "In the deepest cold the first herbs sprout, and the springs begin to move underground.",
    ],
    [
      "日短至，阴阳争，诸生荡。",
      "白天短到了头，往后一天比一天长，什么都在暗里动。",
      "The day is as short as it gets, and in the dark everything alive begins to stir.",
    ],
  ]),
  ofMonth("季冬", "Last month of winter", [
    [
      "雁北乡，鹊始巢，雉雊，鸡乳。",
      "大雁想着北边，喜鹊开始搭窝，野鸡叫，母鸡下蛋。",
      "The geese think of the north, magpies begin their nests, pheasants call, and hens lay.",
    ],
    [
      "冰方盛，水泽腹坚。",
      "冰结得正厚，湖一直硬到了肚子里。",
      "The ice is at its best, and the lake is hard right down to its belly.",
    ],
    [
      "星回于天，数将几终，岁且更始。",
      "星星绕了一圈，回到老地方，这一年快数完了，新的就要开始。",
      "The stars are back where they started, the count is nearly done, and the year's about to begin again.",
    ],
  ]),
];

/** The last words of the book: {good} is its reader's best month. */
export const lastWords: Pair = [
  "这一句写的是{good}，你这一年里最好走的时候。",
  "It was written about {good}, when your year is at its easiest.",
];
