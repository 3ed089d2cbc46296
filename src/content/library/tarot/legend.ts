/*
 * Takes apart the story that tarot came from ancient Egypt, before the history proper is told. It
 * states the legend, shows where it first got into print, sets popular claims against the record
 * in a table, and then follows how details piled up. The last heading turns the case into three
 * questions a reader can put to other legends. The dates here support the argument and recur in
 * history.ts, above all 1440 for the first mention and 1781 for the Egyptian claim, so a
 * correction to either belongs in both places.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * The opening paragraph comes before the first numbered heading, so it stands directly under the
 * section title. Forty years of unchecked repetition comes from 1822 minus 1781, which is 41,
 * rounded in both languages. The three centuries of play in the table run from 1440 to about 1740,
 * which fits the statement that clear evidence of reading begins in the eighteenth century. Table
 * strings hold two cells each, claim first and record second. The list at the end uses the same
 * Chinese and English pairs as a table row, but without bars, since an item has no columns.
 */
export const legend: SectionContent = {
  no: "8.0",
  zh: "先更正一个传说",
  blocks: [
    p(
      "传说是这样讲的：古埃及的祭司料到神庙会毁，便把毕生所知画成图，藏进一副纸牌。他们想，人总要赌钱，牌就不会失传。后来吉卜赛人把它带到了欧洲。故事很动听，**却没有一样证据**。",
      "The legend goes like this. The priests of ancient Egypt foresaw the ruin of their temples, so they painted all they knew on a pack of cards. People will always gamble, they reasoned, and the cards will survive. The Roma later carried them to Europe. It is a fine story, and **nothing supports it**.",
    ),
    h("8.0.1", "它生在 1781 年的巴黎", "Born in Paris, 1781"),
    p(
      "学者库尔·德·热伯兰去拜访一位夫人，见她正和客人打一种外国牌。他看了几张图，当场宣布这是埃及的古书；照他自己的说法，前后只用了**一刻钟**。1781 年，他把这个想法印进《原始世界》第八卷。",
      "The scholar Antoine Court de Gébelin called on a lady and found her playing a foreign card game with her guests. He looked at the pictures and declared the pack an Egyptian book. By his own account, it took him **a quarter of an hour**. In 1781 he printed the idea in the eighth volume of *Le Monde primitif*.",
    ),
    p(
      "那时欧洲还没有人读得懂埃及文字。罗塞塔石碑 1799 年才出土，商博良 1822 年才宣布破译。等到终于可以核对，传说已经流行了四十年。",
      "Nobody in Europe could read Egyptian at the time. The Rosetta Stone was found in 1799, and Champollion announced his decipherment in 1822. By the time the claim could be checked, it had been repeated for forty years.",
    ),
    p(
      "为了自圆其说，他顺手改了牌。倒吊人在他看来不该倒挂：一定是刻版工人弄反了，原来画的是单脚站立的“审慎”，每一步都踩得小心。他书里的插图，真的把这个人**正了过来**。",
      "Where the cards didn't fit, he corrected them. A man hung by the foot made no sense to him, so some engraver must have turned the block around: it had to be Prudence, watching where she steps. In his own illustration, the Hanged Man **stands upright**.",
    ),
    h("8.0.2", "说法与史料", "What is said and what is known"),
    table(
      ["流行的说法 | 史料怎么说", "The claim | The record"],
      [
        "塔罗出自古埃及 | 古埃及没有纸牌；塔罗最早见于 1440 年的佛罗伦萨",
        "Tarot comes from ancient Egypt | Egypt had no playing cards. Tarot first appears in Florence, in 1440",
      ],
      [
        "吉卜赛人带来了塔罗 | 罗姆人的祖先来自印度，十五世纪初才到西欧，那时纸牌已经在了",
        "The Roma brought it | Their forebears came from India, and they reached Western Europe in the early 1400s. Cards were there already",
      ],
      [
        "“塔罗”是埃及语的“王道” | 埃及学家没有找到这样的词；牌起初叫“凯旋”，1505 年才见“塔罗奇”，词源不明",
        "The word is Egyptian for “royal road” | Egyptologists have found no such word. The cards were first called *trionfi*; *tarocchi* turns up in 1505, and its origin is unknown",
      ],
      [
        "扑克牌是塔罗的残本 | 正相反：先有四种花色的牌，后来才添上大牌",
        "Ordinary cards are what is left of tarot | The other way around: the four suits came first, the picture cards were added",
      ],
      [
        "塔罗生来就是占卜用的 | 最初三百年的记载，说的几乎都是打牌；读塔罗牌的明证，到十八世纪才有",
        "It was made for fortune-telling | For three centuries the records speak of a game. Clear evidence of reading tarot begins in the eighteenth",
      ],
    ),
    h("8.0.3", "一粒真的埃及沙子", "One real grain of Egypt"),
    p(
      "埃及同塔罗倒真有一点关系，只是与法老无关。圣杯、星币、宝剑、权杖这四种花色，来自**马穆鲁克王朝**统治下的埃及，时间是十四世纪。那边的第四种花色是马球杆，欧洲人不打马球，把它认成了木棍。",
      "There is an Egyptian thread after all, though it has nothing to do with pharaohs. Cups, coins, swords and staves came to Europe from the Egypt of the **Mamluk sultans** in the fourteenth century. Their fourth suit showed polo sticks. Europeans, who didn't play polo, took them for cudgels.",
    ),
    h("8.0.4", "越传越细", "How it grew"),
    p(
      "传说每过一手，就多一层细节。几年以后，占卜师埃特拉已经说得出编书的人数和年份：十七位贤者，在大洪水后第一百七十一年，把它写在金叶子上，存进孟斐斯附近的一座神庙。再往后，才有祭司开会、托付给赌徒的那一段。",
      "Every hand it passed through added something. A few years later the fortune-teller Etteilla knew the number of authors and the year: seventeen sages, in the 171st year after the Flood, had written the book on leaves of gold for a temple near Memphis. The council of priests who entrust it to gamblers came later still.",
    ),
    p(
      "它流行得起来，也因为赶上了时候。1798 年拿破仑远征埃及，巴黎人的椅子腿都雕成了狮身人面像。一副来自埃及的牌，比一副来自酒馆的牌好卖得多。",
      "It also came at the right moment. After Napoleon's expedition of 1798, Paris put sphinxes on the legs of its chairs. A pack from the temples of Egypt sold far better than one from the tavern.",
    ),
    quote(
      p(
        "传说后来也画进了牌里。今天常见的命运之轮和战车上有狮身人面像，那是十九世纪的神秘学者添的，十五世纪的牌上没有。",
        "In time the legend got into the pictures. The sphinxes on many a modern Chariot and Wheel of Fortune are an idea of nineteenth-century occultists. No fifteenth-century card has them.",
      ),
    ),
    h("8.0.5", "下次再听到，先问三句", "Three questions for the next legend"),
    ul(
      [
        "**谁最早这样说，哪一年？**“自古相传”往往一查只有两百年",
        "**Who said it first, and when?** “Since time immemorial” often turns out to mean two hundred years",
      ],
      [
        "**那个年代有没有留下牌？**画师、账本、禁令，总会有一样",
        "**Are there cards from that time?** Or at least a bill, a ban, a painter's name",
      ],
      [
        "**说的是牌，还是后人读出来的意思？**意思可以很新，也可以很好，只是不必扮老",
        "**Is it about the cards, or about what people later read in them?** A meaning can be new and good. It doesn't have to dress up as ancient",
      ],
    ),
  ],
};
