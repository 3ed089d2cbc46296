/*
 * Holds the old quotations of the book with a plain retelling in Chinese and English, and the
 * closing lines that go with them. Small builders fill in the title and the section, so an entry
 * below gives little more than the words themselves. The lists are reached in different ways: the
 * day stem's by its Chinese character, the months' by position with 寅 at index 0, and the year's
 * as one flat list. The last words are templates: whoever fills them has to supply both {good} and
 * {Good}, because some English lines open with the month and need the capital.
 */
import type { Pair } from "#/backend/texts/choose";

/** Old words, exactly as they stand in the book, and what they say. */
export type Quotation = { book: Pair; section: Pair; original: string; meaning: Pair };

/**
 * Book and section are the same for all these entries, so only the words vary. The arguments are
 * plain strings in a fixed order: the original, then Chinese, then English. Swapping two of them
 * would still compile and would show a reader the wrong language, since a pair is read by
 * position. The original has no English twin; an English reader gets its sense from the meaning.
 * The first entry under 戊, for example, ends up with "又厚又稳，不偏不斜。" at index 0 of its meaning and
 * "Solid and heavy, in the middle, and upright." at index 1.
 */
const ofStem = (original: string, zh: string, en: string): Quotation => ({
  book: ["《滴天髓》", "Drops of Heaven's Marrow"],
  section: ["天干", "The Heavenly Stems"],
  original,
  meaning: [zh, en],
});
/**
 * Takes the same arguments as ofStem and differs in the source it names. Entries from both books
 * stand side by side in one stem's list, so the source has to travel with each quotation, and the
 * builder chosen for a new entry decides which book is credited. The lists aren't equally long: 戊,
 * 己 and 癸 have four entries by ofStem and one by ofPoem, five in all, while the other stems have
 * four and two. Code that picks from them should therefore go by the length of the list and not by
 * a fixed six.
 */
const ofPoem = (original: string, zh: string, en: string): Quotation => ({
  book: ["《渊海子平》", "Deep Sea of Ziping"],
  section: ["天干体象", "Ten Stems in Verse"],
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
    ofStem(
      "火炽乘龙，水荡骑虎。",
      "火太旺，它就骑上龙；水太大，它就骑上虎，总有办法。",
      "When the fire's too hot it rides a dragon, and when the water's too high, a tiger: it finds a way.",
    ),
    ofPoem(
      "欲存天地千年久，直向沙泥万丈埋。",
      "想在天地间站一千年，先往泥里扎一万丈。",
      "To stand a thousand years, it goes ten thousand feet into the mud first.",
    ),
    ofPoem(
      "蠢然块物无机事，一任春秋自往来。",
      "大大的一块，没有心眼，春天来秋天走，都随它们。",
      "A big plain thing without a scheme in its head, and the seasons come and go as they like.",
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
    ofStem(
      "怀丁抱丙，跨凤乘猴。",
      "怀里揣着灯，抱着太阳，再高的地方也敢去。",
      "With a lamp in one arm and the sun in the other, it'll ride anything.",
    ),
    ofPoem(
      "乙木根荄种得深，只宜阳地不宜阴。",
      "根扎得深，就爱向阳的地方，背阴处待不住。",
      "Its roots go deep, and it wants the sunny side, not the shade.",
    ),
    ofPoem(
      "栋梁不是连根物，辨别工夫好用心。",
      "做房梁的木头没有根，它有；是哪一种，看仔细些。",
      "A beam has no roots and this one does, so take the trouble to tell them apart.",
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
    ofPoem(
      "丙火明明一太阳，原从正大立纲常。",
      "明明白白，就是个太阳，做事走大路。",
      "Plainly a sun, and it does things in the open.",
    ),
    ofPoem(
      "出世肯为浮木子，传生不作湿泥娘。",
      "漂来的木头它也肯认，烂泥里的事它不做。",
      "It'll own even driftwood for a parent, and it won't raise a child of wet mud.",
    ),
    ofPoem(
      "江湖死水安能克，惟怕成林木作殃。",
      "不动的水浇不灭它，柴堆得太密，反倒闷着了它。",
      "Standing water can't put it out; what smothers it is too much wood.",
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
    ofStem(
      "如有嫡母，可秋可冬。",
      "有个真心疼它的人，秋天冬天都过得好。",
      "With somebody of its own to care for it, it does well in fall and in winter.",
    ),
    ofPoem(
      "丁火其形一烛灯，太阳相见夺光明。",
      "它是一盏烛灯，太阳底下看不出，天黑了才知道它好。",
      "It has the shape of a candle: nobody sees it in the sun, and everybody does after dark.",
    ),
    ofPoem(
      "虽少干柴犹可引，纵多湿木不能生。",
      "干柴一小把就点得着，湿木头再多也没用。",
      "A handful of dry sticks is enough to light it, and a whole pile of wet ones isn't.",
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
    ofStem(
      "水润物生，火燥物病。",
      "有水润着，什么都长；火气太大，什么都蔫。",
      "With some water everything on it grows, and with too much fire everything wilts.",
    ),
    ofPoem(
      "力薄不胜金漏泄，功成安用木疏通。",
      "没力气的时候，别叫它往外掏；事情成了，也别去翻它。",
      "When it's tired, don't mine it, and when its work is done, don't dig it over.",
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
    ofStem(
      "火少火晦，金多金光。",
      "火小了，它收着；金多了，它擦亮。",
      "A small fire it covers, and metal, the more of it the better, it polishes.",
    ),
    ofPoem(
      "水金旺处身还弱，火土功成局最奇。",
      "在冷水冷铁中间，它没力气；有火有土，它做得出奇事。",
      "Among cold water and cold iron it's weak; give it fire and company, and it does wonders.",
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
    ofStem(
      "能赢甲兄，输于乙妹。",
      "大树它砍得倒，碰上小藤，偏偏输了。",
      "It wins against the big brother of the woods, and loses to the little sister.",
    ),
    ofPoem(
      "庚金顽钝性偏刚，火制功成怕火乡。",
      "又钝又硬的一块，进一回炉子就成了，别住在炉子里。",
      "Blunt and stubborn, it's made by one trip to the furnace; it just shouldn't live there.",
    ),
    ofPoem(
      "夏产东南过锻炼，秋生西北亦光芒。",
      "夏天生的，炼得多些；秋天生的，不炼也亮。",
      "Born in summer, it's been through a lot of fire; born in fall, it shines without.",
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
    ofStem(
      "畏土之叠，乐水之盈。",
      "怕土一层一层盖上来，喜欢水满满的。",
      "It dreads being buried layer by layer, and is happy in plenty of water.",
    ),
    ofPoem(
      "辛金珠玉性通灵，最爱阳和沙水清。",
      "珠玉一样，心思灵，最爱暖天气、清水、细沙。",
      "A pearl with a mind of its own, fond of mild days, clean sand, and clear water.",
    ),
    ofPoem(
      "成就不劳炎火煅，资扶偏爱湿泥生。",
      "用不着大火来炼，一点润土，就养得好。",
      "It needs no blazing fire to be finished; a little damp clay does it more good.",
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
    ofStem(
      "壬水通河，能泄金气。",
      "它连着天上的河，硬邦邦的东西，到它这里就松了。",
      "It runs from the river of heaven, and what's hard as metal lets go in it.",
    ),
    ofPoem(
      "壬水汪洋并百川，漫流天下总无边。",
      "一百条河都归了它，流到哪儿都看不见边。",
      "A hundred rivers go into it, and wherever it flows there's no far shore.",
    ),
    ofPoem(
      "干支多聚成漂荡，火土重逢涸本源。",
      "水聚得太多就四处漂，烤得太久，源头也会干。",
      "Too much of it together drifts, and too long by the fire dries up the spring.",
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
    ofStem(
      "得龙而运，功化斯神。",
      "遇见了龙，它就飞上天，变成一场好雨。",
      "Let it meet a dragon and it goes up, and comes down as a good rain.",
    ),
    ofPoem(
      "癸水应非雨露么，根通亥子即江河。",
      "都说它是雨露，找到了源头，它就是江河。",
      "They call it dew and drizzle, and once it finds its spring it's a river.",
    ),
  ],
};

/**
 * The name goes in bare, because the builder adds the rest of the heading: "随" and "Following"
 * become "随卦 · 象传" and "Following: The Image". A name that already had 卦 in it would show it
 * twice. All five arguments are strings, so their order is the one thing that keeps the headings,
 * the old words and the two retellings apart. The entries that use it make up a flat list of
 * thirty, with no key for a year or a chart; an entry's place in the list means nothing by itself,
 * but moving entries can change what a pick by index returns.
 */
const image = (name: string, english: string, original: string, zh: string, en: string): Quotation => ({
  book: ["《易经》", "The Book of Changes"],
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

/**
 * Turns one month's lines into quotations that share a heading, so "孟春" gives three entries under
 * "月令 · 孟春". Taking the original off the front leaves exactly the Chinese and the English, in the
 * order a pair needs; the fixed length of the tuple lets the compiler check this, and a line
 * without its English wouldn't compile. A quotation carries no month number. The month is known
 * from the position of the call in the list below, from 孟春 at index 0 to 季冬 at index 11, so the
 * twelve calls have to stay in calendar order.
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
      "What's growing grows on and what's tall gets taller, and nobody's to knock it down.",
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
      "土润溽暑，大雨时行。",
      "地是潮的，天是闷的，大雨说来就来。",
      "The ground is damp and the air is thick, and the big rains come when they please.",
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
    [
      "天地始肃，不可以赢。",
      "天地收了笑脸，做什么都别太满。",
      "The world begins to look serious, and it's no time for overdoing things.",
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
    [
      "养衰老，授几杖，行糜粥饮食。",
      "给老人送去靠几和拐杖，再端上热粥。",
      "The old are looked after: something to lean on, and a bowl of hot porridge.",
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
      "天地不通，闭塞而成冬。",
      "天和地不来往了，各自关上门，就成了冬天。",
      "Heaven and earth stop calling on each other, shut their doors, and it's winter.",
    ],
    [
      "修键闭，慎管籥。",
      "门闩修一修，钥匙收收好。",
      "People mend the bolt on the door, and keep an eye on the keys.",
    ],
  ]),
  ofMonth("仲冬", "Second month of winter", [
    [
      "冰益壮，地始坼，鹖旦不鸣。",
      "冰更厚了，地冻得裂了口，等天亮的鸟也不叫了。",
      "The ice grows strong, the ground cracks, and the bird that calls for morning is still.",
    ],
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
  [
    "到了{good}，把这一句念给身边的人听，看谁先往窗外看。",
    "When it's {good}, read this line to somebody, and see who looks out the window first.",
  ],
  [
    "{good}里挑个好天，照着这几样，一样一样去找。",
    "Pick a fine day in {good}, and go looking for these things one by one.",
  ],
  ["古人替{good}写过日记，你也可以添一行。", "People long ago kept a diary of {good}; you may add a line."],
  [
    "这是{good}的老照片，到时候，你去拍张新的。",
    "That's an old picture of {good}; when it comes, take a new one.",
  ],
  [
    "{good}会照着这个样子来敲门，你只管穿好鞋。",
    "{Good} will come knocking, looking just like this; have your shoes on.",
  ],
  ["合上书以前，在{good}那一页夹张纸条。", "Before you close the book, leave a slip of paper at {good}."],
];
