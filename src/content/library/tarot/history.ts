/*
 * Tells how a card game became a tool for divination, in eight dated steps from the 1370s to the
 * present. The blocks are in order of time, and each heading carries its date in both languages,
 * so a new episode belongs at its place in the sequence and shifts the numbers after it. The
 * account supports other parts of the chapter: the pairing of trumps with Hebrew letters, the
 * Golden Dawn's tables and Eden Gray's book come up again beside the cards themselves. The closing
 * sum depends on two dates given earlier, 1440 and 1781.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote } from "#/content/library/write";

/**
 * Several figures must agree when the text is edited. Seventy-four surviving cards and four
 * missing ones make the full 78. The sermon's twenty-one trumps leave out the Fool, which is why
 * other passages speak of twenty-two. The game's span is 1781 minus 1440, or 341 years, written in
 * characters in the Chinese and in digits in the English, so a changed date touches both. The
 * roughly 240 years after that are counted up to today and grow stale with time. Section 8.2.5
 * sends readers to 8.0 by number, so renumbering the legend would break that pointer.
 */
export const history: SectionContent = {
  no: "8.2",
  zh: "从意大利牌戏到神秘学工具",
  blocks: [
    h("8.2.1", "1370 年代：纸牌到了欧洲", "The 1370s: cards reach Europe"),
    p(
      "1377 年春天，佛罗伦萨的市政会议禁了一种“新近传来”的游戏，叫 naibbe。这个名字来自阿拉伯语的“副王”，马穆鲁克纸牌里就有这么一张。伊斯坦布尔的托普卡帕宫至今藏着一副这样的牌：杯、币、剑、马球杆，没有人像，只有花纹和题字。再往前，纸牌多半起于亚洲；常有人提到唐代的“叶子戏”，但它是不是纸牌，学者还在争。",
      "In the spring of 1377 the city council of Florence banned a game that had “newly arrived,” called *naibbe*. The name comes from the Arabic for a viceroy, one of the court cards in a Mamluk pack. One such pack survives in the Topkapı Palace in Istanbul: cups, coins, swords and polo sticks, with ornament and mottoes where European cards have faces. Beyond that the trail leads into Asia. The “game of leaves” of Tang China is often named as the ancestor, though scholars still argue whether it used cards at all.",
    ),
    h("8.2.2", "1440 年前后：添了第五组牌", "Around 1440: a fifth suit"),
    p(
      "1440 年 9 月，公证人朱斯托·朱斯蒂在日记里记下一笔开销：他在佛罗伦萨订做了一副“凯旋牌”，画上里米尼领主马拉泰斯塔的纹章，送了过去。这是目前已知**最早的塔罗记录**。所谓凯旋，是当时节庆里的花车游行，后一辆压过前一辆。彼特拉克的长诗《凯旋》也这样写：贞洁胜过爱情，死亡胜过贞洁，名声又胜过死亡。一组画牌，一张大过一张，看牌的人一望就懂。",
      "In September 1440 the notary Giusto Giusti entered an expense in his diary: a pack of “triumph” cards, made in Florence with the arms of Sigismondo Malatesta, lord of Rimini, to whom he gave it. It is **the earliest mention of tarot** known so far. Triumphs were festive processions in which each float outdid the one before. Petrarch had made a poem of them, where Chastity defeats Love, Death defeats Chastity, and Fame defeats Death. A set of pictures that beat one another in turn needed no explaining.",
    ),
    p(
      "教士不喜欢它。有一篇 1500 年前后的布道词，把二十一张王牌逐张念了一遍，说那是**通往地狱的二十一级梯子**；皇帝、教皇，连上帝的天使都印在赌具上，他觉得荒唐。多亏他生气，我们才知道当时的完整次序。",
      "The clergy disliked it. A sermon written down around 1500 goes through the twenty-one trumps one by one and calls them **the rungs of a ladder to hell**. That the emperor, the pope and the angels should be painted on gambling gear struck the preacher as monstrous. Thanks to his anger, we have a complete list in order.",
    ),
    h("8.2.3", "十五世纪中叶：公爵的金箔牌", "The mid-1400s: gold leaf for dukes"),
    p(
      "最早留下来的牌，是米兰公爵维斯孔蒂和他的女婿斯福尔扎订制的。牌有一只手那么长，贴着金箔，没有编号，也没有名字。最完整的一副存**七十四张**，分在纽约的摩根图书馆、贝加莫的卡拉拉学院和私人手里。缺的四张是恶魔、高塔、宝剑三和星币骑士，是遗失了还是有的本来没画，没人知道。",
      "The oldest surviving cards were made for Filippo Maria Visconti, duke of Milan, and his son-in-law Francesco Sforza. They are about as long as a hand, covered in gold leaf, and have neither numbers nor names. The fullest set has **seventy-four cards**, divided between the Morgan Library in New York, the Accademia Carrara in Bergamo and a private collection. The Devil, the Tower, the Three of Swords and the Knight of Coins are missing. Whether all of them ever existed, nobody knows.",
    ),
    p(
      "画上的题目，当时人人认得。命运之轮刻在教堂墙上，美德画在市政厅里，死神骑马的故事谁都听过。连**倒吊人**也不神秘：意大利城市把叛徒画成倒挂的样子，涂在公共建筑的外墙上示众，有的旧名单干脆叫他“叛徒”。",
      "Everybody knew the subjects. The Wheel of Fortune was carved on churches, the Virtues were painted in town halls, and Death on horseback needed no introduction. Even the **Hanged Man** was no riddle. Italian cities had traitors painted upside down on the outside of public buildings, and some old lists simply call him the Traitor.",
    ),
    quote(
      p(
        "**补记：画牌的人**。牌上没有签名。多数学者从画风判断，它们出自**博尼法乔·本博**的画坊。他在克雷莫纳作画，替斯福尔扎家画过礼拜堂和肖像，1440 到 1470 年代的文书里常见他的名字。七十四张中有六张笔法不同，是另一个人后来补的。两个人大概都没想过占卜：他们接的活，是给宫廷画一副牌。",
        "**A note on the painter.** The cards aren't signed. Going by the style, most scholars give them to the workshop of **Bonifacio Bembo** of Cremona, who painted chapels and portraits for the Sforza and appears in documents from the 1440s to the 1470s. Six of the seventy-four are by another hand and were added later. Neither painter is likely to have had divination in mind. The order was for a pack of cards, fit for a court.",
      ),
    ),
    h("8.2.4", "十六至十八世纪：木刻牌进了酒馆", "1500 to 1780: woodcuts in the tavern"),
    p(
      "木刻版画让塔罗便宜下来。1499 年法国军队占领米兰，这种牌戏随后传进法国和瑞士；拉伯雷写巨人卡冈都亚的消遣，长长一串游戏里就有它。各地玩法不同，博洛尼亚减到六十二张，佛罗伦萨加到九十七张。法国刻工把编号和名字印上牌面，十七、十八世纪形成**马赛塔罗**的样子。第十三张只有编号，没有名字，画的是一具拿镰刀的骷髅。十八世纪是牌戏最盛的时候，从西西里到瑞典，都有人打塔罗。",
      "Woodcuts made tarot cheap. French troops took Milan in 1499, and the game spread to France and Switzerland. Rabelais put it on the long list of pastimes of his giant Gargantua. Cities went their own ways: Bologna cut the pack to sixty-two cards, Florence raised it to ninety-seven. French carvers added numbers and titles, and in the seventeenth and eighteenth centuries the pattern settled that we call the **Tarot de Marseille**. Its thirteenth card, a skeleton with a scythe, has a number but no name. In the eighteenth century the game was at its height, and people played it from Sicily to Sweden.",
    ),
    h("8.2.5", "1781 年：牌有了“秘密”", "1781: the cards acquire a secret"),
    p(
      "埃及传说见 8.0。同一卷《原始世界》里还有一篇短文，作者是**梅莱伯爵**。他把二十二张大牌同二十二个希伯来字母对上号，又讲了一种用牌占问的办法。巴黎正好没有什么人打塔罗了，牌上的图在读者眼里陌生而古老，说它藏着秘密，很少有人会反驳。后来两百年的神秘学塔罗，几乎都从这几十页书里长出来。",
      "The Egyptian legend is told in 8.0. The same volume has a second, shorter essay, by the **Comte de Mellet**. He paired the twenty-two trumps with the twenty-two letters of the Hebrew alphabet and described a way of asking the cards questions. Paris had by then all but forgotten the game. The pictures looked strange and old, and few readers were in a position to object. Nearly all occult tarot of the next two centuries grew out of these few dozen pages.",
    ),
    h("8.2.6", "1783 至 1791 年：读牌成了职业", "1783 to 1791: reading becomes a trade"),
    p(
      "用塔罗占问，巴黎人不是头一个：博洛尼亚有一张约 1750 年的纸，替三十五张牌各写了一个意思。把它做成行业的，是版画商**埃特拉**。他写教程，收学生，1789 年还出了第一副专为占卜设计的塔罗。就在那年夏天，巴黎人攻下了巴士底狱。",
      "Parisians weren't the first to tell fortunes with tarot: a sheet from Bologna, written around 1750, gives a meaning to each of thirty-five cards. The one who made a trade of it was the print seller **Etteilla**. He wrote manuals, took pupils, and in 1789 brought out the first tarot pack designed for divination. That summer, the Parisians stormed the Bastille.",
    ),
    h("8.2.7", "十九世纪：卡巴拉与秘密社团", "The nineteenth century: Kabbalah and secret orders"),
    p(
      "1850 年代，**埃利法斯·莱维**把塔罗放进一套完整的魔法哲学；1889 年，**帕皮斯**把它写成教科书。海峡对面，**金色黎明会**1888 年在伦敦成立，给每张牌配上字母、行星和星座。会员要发誓保密，诗人叶芝也在其中。1900 年前后，会里为谁说了算吵翻，散成几支，讲义渐渐流到外面。今天书里的“对应表”，大半是这个会的作业。",
      "In the 1850s **Éliphas Lévi** gave tarot its place in a whole philosophy of magic, and in 1889 **Papus** turned it into a textbook. Across the Channel, the **Hermetic Order of the Golden Dawn**, founded in London in 1888, assigned a letter, planet or sign to the cards. Its members, the poet W. B. Yeats among them, swore to keep all this to themselves. Around 1900 they fell out over who was in charge, the order split, and its papers began to leak. Most tables of correspondences in today's books began as their coursework.",
    ),
    h("8.2.8", "1909 年至今：人人看得懂的图", "1909 to today: pictures for everyone"),
    p(
      "1909 年 12 月，伦敦的莱德出版社推出一副新牌，**韦特**策划，**帕梅拉·科尔曼·史密斯**作画。从前的小牌多半只画几根木棍、几只杯子，这一副几乎张张有人物、有情节，不背牌义也能说出一点什么。1940 年代，克劳利与哈里斯又画成托特牌。纽约的伊登·格雷开书店，总听顾客抱怨塔罗书读不懂，1960 年便自己写了一本；这类平装书把塔罗带进普通人家。读法也慢慢从“会发生什么”转向“我在想什么”。",
      "In December 1909 the London publisher Rider brought out a new pack, planned by **A. E. Waite** and drawn by **Pamela Colman Smith**. Most small cards before it had shown so many staves or so many cups. Here nearly every card had people and a scene, so that anybody could say something without learning a list by heart. The Thoth deck of Aleister Crowley and Frieda Harris followed in the 1940s. In New York, the bookseller Eden Gray kept hearing that books on tarot made no sense, so in 1960 she wrote one herself. Paperbacks like hers carried the cards into ordinary homes, and the question slowly shifted from “What will happen?” to “What is on my mind?”",
    ),
    p(
      "历史也在这时候理清了。牛津的逻辑学家**迈克尔·达米特**爱打牌，他把各国的规则书、账本和旧牌一一比对，1980 年写成六百页的《塔罗牌戏》。十八世纪以前，他找到的全是牌戏；所谓千年秘传，一页凭据也没有。神秘学家不大高兴，史学家从此有了地基。",
      "The history was sorted out in the same years. **Michael Dummett**, a logician at Oxford and a lover of card games, compared rule books, accounts and old packs from all over Europe and published *The Game of Tarot* in 1980. Before the eighteenth century he found a game, and of the age-old secret tradition not one page. Occultists weren't pleased. Historians have built on it ever since.",
    ),
    p(
      "算一笔账：从 1440 年到 1781 年，塔罗当了三百四十一年的牌戏；它当神秘学工具的日子，到今天只有二百四十多年。",
      "A little arithmetic: from 1440 to 1781 tarot was a game for 341 years. It has been an occult tool for some 240.",
    ),
  ],
};
