import type { CultureBlock } from "#/content/library/records";
import { h, ol, p, quote, ul } from "#/content/library/write";

/** From the Tang to the Qing. */
export const masters: readonly CultureBlock[] = [
  h("2.6.1", "李虚中（约 762—813）", "Li Xuzhong (c. 762–813)"),
  p(
    "**身份**：字常容，家中六兄弟里最小，唐代进士，官至殿中侍御史。他的事迹靠韩愈写的墓志传下来。",
    "**Who he was:** a graduate of the highest examination and a censor at the Tang court, the youngest of six sons. What we know of him comes from the epitaph that Han Yu wrote.",
  ),
  p("**韩愈记下的方法**：", "**His method, as Han Yu has it:**"),
  ul(
    ["取出生年、月、日的干支", "take the stems and branches for the year, month and day of birth;"],
    ["看它们怎样相生，谁盛谁衰", "see which feeds which, and what is in its prime or past it;"],
    ["由此推断寿夭、贵贱、利不利", "judge from this how long, how high and how smoothly a life will run."],
  ),
  p(
    "**争议**：他究竟用不用时辰？纪昀编《四库全书》提要时说不用，后来想到“日辰”也可以指时辰，就在笔记里认错，“以志余过”。",
    "**The dispute:** did he use the hour as well? Ji Yun, editor of the imperial library, wrote that he didn't. Later it struck him that a word in the epitaph could also mean the hour. He put that in his notebook, “to record my mistake.”",
  ),
  p(
    "**托名的书**：今本《李虚中命书》三卷，从《永乐大典》辑出，旧题鬼谷子撰、李虚中注。书里已经谈到四柱，可见经过后人的手。",
    "**The book in his name,** three scrolls recovered from a Ming encyclopedia, claims to be an ancient text with his notes. It already speaks of four pillars, so later hands must have been at work.",
  ),
  p(
    "**结局**：替人推寿数的他，自己迷上了炼丹。韩愈后来列举服丹药而死的熟人，他在其中，享年五十二岁。",
    "**His end:** the man who reckoned other people's years took to elixirs of long life. He died at fifty-two. Han Yu later drew up a list of acquaintances killed by such drugs, and Li is on it.",
  ),

  h("2.6.2", "徐子平（五代末至宋初）", "Xu Ziping (10th century)"),
  p(
    "**身份**：相传名居易，与道士陈抟等人一同隐居华山。除了名号和一部注文，可靠的记载几乎没有，连生卒年也查不到。",
    "**Who he was:** by tradition a recluse on Mount Hua and a companion of the Daoist Chen Tuan. Apart from his name and one commentary there is almost nothing reliable, neither a date nor a place.",
  ),
  p("**归在他名下的三项改动**：", "**Three changes are credited to him:**"),
  ol(
    ["以日干为主，代表本人", "The day stem takes the center and stands for the person."],
    ["年、月、日之外加看时柱", "The hour joins the year, month and day."],
    ["以干支的五行生克立论，不再倚重纳音", "The elements of the signs count for more than the melodic ones."],
  ),
  p(
    "**影响**：他的名字成了一门学问的名字。学医的不说自己学华佗，学八字的却说自己学子平。",
    "**Influence:** his name became that of the art. No physician says that he practices Hua Tuo. Readers of charts do say that they practice Ziping.",
  ),
  quote(
    p(
      "**要留心**：宋以后的书，书名里有“子平”的，多半与他本人无关，好比今天的“华佗膏”。",
      "**Take care:** most later books with “Ziping” in the title have nothing to do with the man. The name had become a brand, and anybody could print it on a cover.",
    ),
  ),

  h("2.6.3", "京图（传说）与任铁樵（1773—？）", "Jing Tu (legendary) and Ren Tieqiao (b. 1773)"),
  p(
    "**一本书，三个名字**：《滴天髓》旧题京图撰、刘基注。京图是谁，无人知道；刘基是明朝的开国功臣，民间爱把奇书归给他。书里的话短得像谜语：“能知衰旺之真机，其于三命之奥，思过半矣。”今天读得懂，多亏第三个人，清代的任铁樵。",
    "**One book, three names.** The *Ditiansui* claims to be by Jing Tu, with notes by Liu Ji. Nobody knows who Jing Tu was. Liu Ji helped to found the Ming dynasty, and people gave him the credit for all sorts of mysterious books. The text is as terse as a riddle: who grasps the true workings of decline and strength, it says, has understood more than half of the three fates. That we can follow it at all we owe to a third man, Ren Tieqiao.",
  ),
  p(
    "**其人**：父亲去世后家业败落，他才潜心学命，自己说是“为糊口之计”，又叹这是惹人笑话的小手艺。",
    "**His life:** after his father's death the family fortune melted away. He took up the study of fate, he says, “to put food in my mouth,” and sighs that people smile at so small a craft.",
  ),
  quote(
    p(
      "他把自己的八字也收进书里，并记下一件事：没学命以前请人推算，对方一味说好话，后来一句也没应验。",
      "He put his own chart into the book, with a memory. Before he knew the art himself he had once paid for a reading. It was all flattery, and not a word of it came true.",
    ),
  ),
  p("**注文的长处**：", "**What his notes offer:**"),
  ul(
    ["五百多个命例，一条原文配几张盘", "More than 500 charts, several to each line of the text"],
    ["只讲五行的旺衰和流通，少谈神煞", "Strength and flow of the elements, with little room for stars"],
    [
      "许多命例两两对照，只差一个字，境遇大不同",
      "Charts set side by side that differ in a single sign, with very different lives",
    ],
  ),
  p(
    "**局限**：命主的经历写在推断旁边，无从核对，也看不出有多少张盘没有选进来。",
    "**Its limits:** the lives are told next to the verdicts and can't be checked. Nor do we learn how many charts were left out.",
  ),

  h("2.6.4", "万民英（1521—1603）", "Wan Minying (1521–1603)"),
  p(
    "**身份**：号育吾，河北易州人，1550 年中进士，做过御史，后来到福建任职。《三命通会》只署“育吾山人”，真名是后人考出来的。",
    "**Who he was:** an official from Yizhou in Hebei who passed the highest examination in 1550 and served as a censor, then in Fujian. On his book he appears only as “the Mountain Man Yuwu”; others had to find out who that was.",
  ),
  p(
    "**著作**：《三命通会》十二卷讲八字，《星学大成》讲星命，都把前人的说法抄在一起，再加按语。《三命通会》有两卷按日干和时辰逐条下断语，后面附着当时官员的八字。",
    "**Works:** *Sanming Tonghui*, twelve scrolls on charts, and *Xingxue Dacheng* on astrology. Both copy out what earlier writers had said and add his comments. Two scrolls of the first go through every day stem and hour, with a verdict for each and the charts of officials of his time to prove it.",
  ),
  p(
    "**地位**：《四库全书》的提要说，两百多年来谈星命的人“皆以此本为总汇”。许多失传的口诀，只在这里还看得到。",
    "**Standing:** for two centuries, says the catalog of the imperial library, everybody in the field had gone to this book as to a reservoir. Many a rhyme whose source is lost survives only here.",
  ),
  p(
    "**局限**：他见到就收，前后矛盾的说法并排放着，宜查不宜信；讲女命的几篇，满是当时对女子的成见。",
    "**Its limits:** he kept whatever he found, so contradictions stand side by side: a book to look things up in, not one to follow. The chapters on women's charts are full of the prejudice of his time.",
  ),

  h("2.6.5", "陈素庵（1605—1666）", "Chen Su'an (1605–1666)"),
  p(
    "**身份**：名之遴，浙江海宁人，明末榜眼，入清后官至大学士。公务之余写成《命理约言》。",
    "**Who he was:** Chen Zhilin of Haining, second in the palace examination of 1637 and later a grand secretary under the Qing. He wrote *Mingli Yueyan*, “Plain Words on Fate,” beside his duties.",
  ),
  p("**他想把命书理干净**：", "**He wanted to clear the attic:**"),
  ul(
    ["神煞只留少数几个", "keep a handful of stars and drop the rest;"],
    ["奇异的格局名目，大多删去", "strike out most of the fancy patterns;"],
    ["一切回到五行生克上来说", "explain everything by how the elements feed and control each other."],
  ),
  p(
    "**结局**：1658 年他因贿赂内监获罪，抄了家，全家流放到关外的尚阳堡，八年后死在那里。",
    "**His end:** in 1658 he was found guilty of bribing a palace eunuch. He lost his property and was banished with his family to a garrison in the far northeast, where he died eight years later.",
  ),
  p(
    "**余话**：苏州拙政园曾是他的产业。他在京城做官，又遭流放，园里有名的山茶花，一次也没看到。妻子徐灿是清初有名的词人，词集就叫《拙政园诗余》；丈夫死后，她在路旁跪求东巡的康熙，才把灵柩带回家乡。",
    "**A footnote:** he owned the Humble Administrator's Garden in Suzhou, now a World Heritage site. Office kept him in the capital, then came exile. He never once saw its famous camellias in bloom. His wife, Xu Can, one of the finest poets of her time, named her collected lyrics after the garden. After his death she knelt by the road as the Kangxi Emperor passed, and was allowed to bring the coffin home.",
  ),

  h("2.6.6", "沈孝瞻（1739 年进士）", "Shen Xiaozhan (graduated 1739)"),
  p(
    "**身份**：名燡燔，浙江山阴人。留下的命理文字只有三十九篇，起初叫《子平手录》。",
    "**Who he was:** a scholar from Shanyin in Zhejiang. He left thirty-nine short essays on the subject, at first called simply *Notes on Ziping*.",
  ),
  p(
    "**书名的来历**：后来有人得到抄本，拿给朋友章君安看。章君安叹道：“此谈子平家真诠也！”《子平真诠》便以此为名，1776 年作序刊行。",
    "**How the book got its name:** a later reader came upon the manuscript and showed it to a friend. “This is the true explanation of Ziping!” the friend exclaimed. Under that title, *Ziping Zhenquan*, it went to print with a preface of 1776.",
  ),
  p("**三个要点**：", "**Its three main points:**"),
  ol(
    ["“八字用神，专求月令”", "The useful god is to be sought in the month, and nowhere else."],
    [
      "财、官、印、食宜顺着用，杀、伤、劫、刃宜制着用",
      "Some gods want to be supported, others to be curbed.",
    ],
    ["格局有成有败，败了还能救", "A pattern can hold or break, and a broken one can be mended."],
  ),
  p(
    "**读法**：每立一条规矩，他就举几位官员的八字，“薛相公命”“金状元命”，一条配一例。例子多半是做了大官的人，读的时候不妨想想：有没有人盘一样，却没做成官？",
    "**How to read him:** after each rule come charts that show it, “the chart of Minister Xue,” “the chart of Jin, first in the examination.” Most of them belong to men who rose high. It is worth asking whether others had such charts and didn't.",
  ),
];
