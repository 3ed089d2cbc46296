import type { CultureBlock } from "#/content/library/records";
import { h, ol, p, ul } from "#/content/library/write";

/** From legend to the Han. */
export const ancients: readonly CultureBlock[] = [
  h("4.7.1", "伏羲（传说人物）", "Fuxi (legendary)"),
  p(
    "**身份**：传说中的上古帝王，又写作庖牺、包牺。汉代画像石上，他常与女娲并肩，人首蛇身，手持矩尺，像个丈量天地的匠人。",
    "**Who he was:** a sovereign of legend. Han stone carvings show him beside Nüwa, both with human heads and serpents' tails, he with a carpenter's square in his hand, as if the world had been measured out by a craftsman.",
  ),
  p("**相传的事迹**：", "**What he is credited with:**"),
  ul(
    [
      "**画八卦**：仰观天象，俯察地理，近取自己的身体，远取各种事物（《系辞下》）。",
      "**Drawing the trigrams.** He looked up at the sky and down at the earth, says the *Great Commentary*, and took his signs from his own body and from things far away.",
    ],
    [
      "**结绳为网**：教人打猎捕鱼。",
      "**Knotting cords into nets,** and so teaching people to hunt and fish.",
    ],
  ),
  p(
    "**文化意义**：古人把八卦的发明归给他，等于说这套符号出自**观察**，不是天上掉下来的神谕。河南淮阳有他的陵庙，每年农历二月起的庙会，至今人山人海。",
    "**What the legend says:** in this telling the signs were not handed down by a god. Somebody **looked closely** at the world and drew what he saw. At his shrine in Huaiyang, Henan, the spring fair still draws enormous crowds.",
  ),
  p(
    "**考古线索**：安徽凌家滩出土过一块五千多年前的玉版，刻有指向八方的图案。有学者由此联想到八卦，但没有定论。",
    "**A find:** a jade plaque from Lingjiatan in Anhui, more than five thousand years old, is carved with a pattern that points in eight directions. Some scholars think of the trigrams. Nothing proves it.",
  ),

  h("4.7.2", "周文王姬昌（商末）", "King Wen of Zhou (late Shang)"),
  p(
    "**身份**：商朝末年西方诸侯之长，称西伯，武王之父。“文王”是后来的尊号。",
    "**Who he was:** the leading lord of the west in the last years of the Shang, and father of the king who overthrew it. “Wen,” the cultured, is how later ages honored him.",
  ),
  p("**相传的贡献**：", "**What he is credited with:**"),
  ul(
    [
      "**重卦**：《史记》说他被囚时“益易之八卦为六十四卦”，一个“盖”字表明司马迁也只是转述。",
      "**Doubling the trigrams.** While in prison, says the *Records of the Grand Historian*, he made sixty-four figures out of eight. The historian adds a cautious “it seems,” so he too was passing on what he had heard.",
    ],
    [
      "**系卦辞**：为每一卦写下总的断语。",
      "**Writing the judgments,** the sentence or two that open each hexagram.",
    ],
  ),
  p(
    "**史家的看法**：卦爻辞里有文王身后的事，比如明夷卦的“箕子之明夷”。经文多半取材于历年的占问记录，周初以后才陆续编成。",
    "**What historians say:** the text mentions things that came after him, such as the hardships of Prince Ji in *Hidden Light* (Mingyi). It was probably put together over several generations, from older records of questions and answers.",
  ),
  p(
    "**羑里**：相传囚禁他的地方在今天河南汤阴，城址尚存，当地建有文王庙。",
    "**Youli,** where he is said to have been held, lies in today's Tangyin in Henan. The old town mound is still there, with a temple to him on it.",
  ),

  h("4.7.3", "周公旦（西周初）", "The Duke of Zhou (early Western Zhou)"),
  p(
    "**身份**：文王之子，武王之弟。武王死后，他辅佐年幼的成王，平定叛乱，营建洛邑，七年后把权力交还。孔子晚年叹自己老了，凭据是很久没有梦见他。",
    "**Who he was:** King Wen's son. When his brother the king died, he governed for a nephew too young to rule, put down a revolt, built a second capital near today's Luoyang and then, after seven years, handed back power. Confucius knew that he was growing old, he said, because he no longer dreamed of the Duke of Zhou.",
  ),
  p(
    "**与《易》的关系**：东汉马融等人主张，**爻辞是周公所作**，因为其中有些事文王来不及知道，换成儿子来写，年代就对得上了。",
    "**His part in the book:** Ma Rong and other scholars of the Later Han held that **the line texts were his**, since King Wen couldn't have known of everything they mention. It was a tidy way to save the tradition: what the father was too early for, the son could have written.",
  ),
  p(
    "**为什么仍说“三圣”**：孔颖达的解释是父亲统摄儿子的事业，所以只算伏羲、文王、孔子三人。",
    "**Why there are still only three sages:** Kong Yingda explained that the son's work is counted with the father's. That leaves Fuxi, King Wen and Confucius.",
  ),

  h("4.7.4", "孔子（前 551—前 479）", "Confucius (551–479 BCE)"),
  p(
    "**身份**：名丘，字仲尼，鲁国人，儒家的开创者。周游列国十四年，晚年回乡教书、整理典籍。",
    "**Who he was:** Kong Qiu of the state of Lu, the teacher from whom the Confucian school descends. He held office briefly, traveled for years in search of a ruler who would listen, and came home to teach.",
  ),
  p("**他与《易》的三条线索**：", "**Three links to the *Changes*:**"),
  ul(
    [
      "**韦编三绝**：《史记》说他晚年反复读《易》，串竹简的皮绳断了好几次。“韦编三绝”后来成了用功读书的成语。",
      "**The broken straps.** He read the book so often in old age, says the *Records of the Grand Historian*, that the thongs holding its bamboo slips wore through three times.",
    ],
    [
      "**五十以学易**：《论语》有“加我数年，五十以学易，可以无大过矣”，不过另一种古本“易”作“亦”，句意就与这部书无关了。",
      "**“Give me a few more years.”** In the *Analects* he wishes to study the *Changes* and so avoid great mistakes. Another old version has a different word there, and with it the book vanishes from the sentence.",
    ],
    [
      "**帛书《要》篇**：马王堆出土，记他“老而好易”，还对子贡说，自己看重的是其中的德义，与史巫“同途而殊归”。",
      "**A silk manuscript** from Mawangdui has him tell a doubtful pupil that he reads it for its moral sense: he and the diviners take the same road to different places.",
    ],
  ),
  p(
    "**意义**：《十翼》旧说全是他写的，北宋欧阳修公开怀疑其中好几篇。今天一般认为，它们多出自**后来的儒门学者**。不论作者是谁，有了这些文字，一部占书才可以不占而读。",
    "**Why it matters:** all Ten Wings used to be ascribed to him, until Ouyang Xiu, in the eleventh century, openly doubted several of them. Today they are mostly credited to **later followers**. Whoever the authors were, they made a book of oracles into something one can read without asking it anything.",
  ),

  h("4.7.5", "京房（前 77—前 37）", "Jing Fang (77–37 BCE)"),
  p(
    "**身份**：字君明，西汉东郡人，本姓李，推算音律后自定姓京。他师从焦延寿，以讲灾异得汉元帝信用：日色昏暗、冬天打雷，他都能说出同朝政的关系。",
    "**Who he was:** a scholar from eastern China, born Li, who worked out a new surname for himself from the musical pitches. He studied with Jiao Yanshou and won the ear of Emperor Yuan by explaining what a darkened sun or thunder in winter had to do with the government.",
  ),
  p("**他留给六爻的东西**：", "**What six-line reading has from him:**"),
  ol(
    ["**八宫**：六十四卦重新编队。", "**The eight palaces,** a new order for the sixty-four hexagrams."],
    ["**世应**：每卦定出主客两爻。", "**Self and response:** one line as host, one as guest."],
    ["**纳甲**：爻配干支。", "**Najia,** a stem and branch for each line."],
    ["**六亲**：以五行生克定称呼。", "**The six relations,** named by comparing elements."],
    [
      "**飞伏**：露在外面的叫飞，藏在背后的叫伏。",
      "**Flying and hidden:** behind the lines on show stand others that are not.",
    ],
    [
      "**建候积算**：让卦爻各管一段时日。",
      "**A calendar of lines,** in which each rules its own stretch of time.",
    ],
  ),
  p(
    "**结局**：他提出考核官员的办法，得罪了权臣石显，外放魏郡太守，不久便下狱，被处死时四十一岁。老师早说过：“得我道以亡身者，必京生也。”",
    "**His end:** he proposed that officials be graded on their work and made enemies of the most powerful men at court. He was sent away to govern a commandery, recalled little more than a month later, and executed at forty-one. His teacher had seen it coming: “The one who will learn my way and lose his life by it is Jing.”",
  ),
  p(
    "**地位**：《京氏易传》三卷流传至今，后世摇钱断卦的规矩大多能追到那里。他还把一个八度细分成**六十律**，在音律史上也有一席。",
    "**Standing:** the rules by which coins are read today mostly go back to his *Commentary*, which survives in three scrolls. Historians of music know him too, for a scale of **sixty pitches**.",
  ),
];
