import type { CultureBlock } from "#/content/library/records";
import { h, ol, p, ul } from "#/content/library/write";

/** From the Song to the twentieth century. */
export const scholars: readonly CultureBlock[] = [
  h("4.7.6", "邵雍（1012—1077）", "Shao Yong (1012–1077)"),
  p(
    "**身份**：字尧夫，谥康节。半生住在洛阳，屡召不仕。司马光、富弼等人替他置了宅园，他起名“安乐窝”，天气好时坐小车出游，城里人家争着留他住。",
    "**Who he was:** a philosopher who lived in Luoyang and turned down every office. Friends, among them the statesman Sima Guang, bought him a house with a garden. He called it the Nest of Peace and Joy, and on fine days went visiting in a small cart; families kept a room ready for him.",
  ),
  p(
    "**著作**：《皇极经世》把历史排进一张大年表；诗集《伊川击壤集》写的多是闲居之乐。",
    "**Works:** *Supreme Principles Governing the World*, which fits all of history into one timetable, and a large collection of cheerful poems.",
  ),
  p("**主要思想**：", "**Main ideas:**"),
  ol(
    [
      "**先天学**：在文字之前，先有数与图的秩序。",
      "**The Earlier Heaven:** an order of numbers that was there before any text.",
    ],
    [
      "**加一倍法**：一分二，二分四，直到六十四。",
      "**Doubling:** one into two, two into four, on to sixty-four.",
    ],
    [
      "**元会运世**：用大年表安放历史的兴衰。",
      "**A calendar of history** in which rise and decline have their seasons.",
    ],
    [
      "**观物**：放下自己的好恶去看事物。",
      "**Observing things** without one's own likes and dislikes in the way.",
    ],
  ),
  p(
    "**地位**：北宋五子之一。梅花易数也题他的名，但没有可靠的证据说明出自他手，今天看到的本子也晚得多。",
    "**Standing:** one of the five masters of Northern Song thought. The plum-blossom method carries his name as well, though there is no sound evidence that it is his, and the book as we have it appeared much later.",
  ),
  p(
    "**一句话**：“以物观物，性也；以我观物，情也。”",
    "**A saying:** “To see things as things see themselves is nature. To see them as I do is feeling.”",
  ),

  h("4.7.7", "朱熹（1130—1200）", "Zhu Xi (1130–1200)"),
  p(
    "**身份**：字元晦，生于福建尤溪，南宋理学的集大成者，一生大半时间在讲学。",
    "**Who he was:** born in Youxi, Fujian, he gathered the new Confucian thought of the Song into one system and taught it to hundreds of pupils, who wrote down what he said.",
  ),
  p(
    "**著作**：《周易本义》《易学启蒙》，后者与蔡元定合作，专讲图、数与蓍草的用法。",
    "**Works:** *Original Meaning of the Zhouyi*, and *Introduction to the Study of the Changes*, a short guide to numbers, diagrams and yarrow stalks written with his friend Cai Yuanding.",
  ),
  p("**对《易》的主张**：", "**What he held:**"),
  ol(
    [
      "**《易》本是卜筮之书**。不承认这一点，许多句子就读不通。",
      "**The *Changes* was made for divination.** Deny that, he told his pupils, and many of its sentences make no sense.",
    ],
    [
      "**经归经，传归传**，不拿孔子的话去套文王的话。",
      "**Text and commentary belong apart,** and King Wen should not be made to speak like Confucius.",
    ],
    [
      "**图放在前面**：卷首列九幅图，从河图、洛书一直到卦变。",
      "**Diagrams come first:** nine of them open his edition, from the River Chart to a table of how hexagrams turn into one another.",
    ],
    [
      "**定下看动爻的规则**：一爻动，看那一爻的爻辞；六爻都不动，看卦辞；动得更多，也各有说法。",
      "**Moving lines need a rule:** if one line moves, read its text; if none does, read the judgment; and so on up to six.",
    ],
  ),
  p(
    "**地位**：元代以后科举用他的书，几百年里士人读《易》多从他入门。他自己也占：1195 年拟好一道奏章，弟子劝他用蓍草决定，得遁卦，他便**烧了奏稿**，从此自号遁翁。",
    "**Standing:** from the Yuan dynasty on, candidates for office learned the *Changes* from his edition. He also consulted the stalks himself. In 1195, with a dangerous memorial to the throne ready, his pupils begged him to ask first. The answer was *Retreat* (Dun). **He burned the draft** and called himself the Old Man of Retreat.",
  ),

  h("4.7.8", "野鹤老人（清初）", "The Old Man Wild Crane (early Qing)"),
  p(
    "**身份**：真名不详。有人认为是明末清初的文人丁耀亢，他也号野鹤，但证据不足。书里看得出的，是一个摇了几十年卦的人。",
    "**Who he was:** nobody knows his real name. Some take him for the writer Ding Yaokang, who used the same sobriquet, but the evidence is thin. What the book does show is somebody who had been casting coins for decades.",
  ),
  p(
    "**著作**：《增删卜易》，康熙年间由李文辉增删刊行。一条规则一章，附上支持它和推翻它的卦例。",
    "**Work:** *Divination Revised*, edited and printed by Li Wenhui in the reign of Kangxi. It goes through the rules one by one, with cases that bear them out and cases that don't.",
  ),
  p("**四条经验**：", "**Four lessons from practice:**"),
  ol(
    [
      "**认准用神**：其余枝节都往后放。",
      "**Find the focus line.** Until it is right, everything else can wait.",
    ],
    [
      "**少看星煞**：各种神煞名目，拿卦例一验，大多靠不住。",
      "**Distrust the auxiliary stars.** Old manuals list dozens; tested on cases, most of them fail.",
    ],
    [
      "**旬空、月破未必没用**：要看爻动不动、何时轮到它当值；有的卦例要等上几个月才应。",
      "**A void line isn't always dead.** It depends on whether it moves, and when its day comes; in some of his cases that took months.",
    ],
    [
      "**一卦不明，再占一卦**，两卦合参。别家多主张一事只问一次。",
      "**If one cast is unclear, make another,** and read the two together. Others object that one question deserves one answer.",
    ],
  ),
  p(
    "**地位**：六爻实占的头等要籍，今天的教本仍在引它的卦例。",
    "**Standing:** the first book that practitioners name. Manuals of today still borrow its cases.",
  ),
  p(
    "**治学态度**：旧书说的，他拿来试；**试不准的也写下来**。这离今天的对照试验还远，比只讲灵验故事的书却诚实得多。",
    "**Temper:** what the old books claimed, he tried, and **he wrote down what failed**. That is a long way from a controlled trial, and a good deal more honest than a book of success stories.",
  ),

  h("4.7.9", "尚秉和（1870—1950）", "Shang Binghe (1870–1950)"),
  p(
    "**身份**：字节之，河北行唐人，清末进士，后来在北平的大学教书。",
    "**Who he was:** a scholar from Xingtang in Hebei who passed the highest imperial examination just before it was abolished, and later taught at a university in Beijing.",
  ),
  p(
    "**著作**：《周易古筮考》《焦氏易诂》《周易尚氏学》。",
    "**Works:** *Ancient Divinations with the Zhouyi*, *Jiao's Changes Explained*, *Shang's Study of the Zhouyi*.",
  ),
  p("**他做成的三件事**：", "**Three things he did:**"),
  ul(
    [
      "**汇集古筮例**：从《左传》《国语》到历代史传，逐条考释古人怎样断卦。",
      "**He collected old cases,** from the *Zuo Tradition* through the dynastic histories, and worked out step by step how each had been read.",
    ],
    [
      "**找回逸象**：汉以后失传的卦象，他从《易林》的四千多首占辞里一条条推出来。",
      "**He recovered lost images** by asking, verse by verse, which trigram the more than four thousand poems of the *Forest of Changes* had in mind.",
    ],
    [
      "**以象解辞**：每一句经文，都要说出它对应卦里的哪个象。",
      "**He tied words to figures:** for every phrase of the text, he wanted to see what in the hexagram had prompted it.",
    ],
  ),
  p(
    "**地位**：当时多数学者转向文字考据，他是二十世纪象数一派的代表。想知道古人**实际上**怎样占问，《古筮考》至今好用。",
    "**Standing:** the leading voice of image and number in the twentieth century, at a time when most scholars had turned to philology. Anybody who wants to know how people **actually** divined in antiquity, rather than how they were supposed to, can still start with his collection of cases.",
  ),
];
