/*
 * Builds section 5.2, which follows marriage matching from the six Zhou rites to the present day,
 * as plain data. The helper calls run once, when the module is first loaded, and their results
 * stand in `blocks` in reading order. Text goes in as pairs, Chinese first and English second, so
 * a change to one half usually calls for the same change in the other. The cells of a table row
 * are parted by ` | ` inside a single string, and a row needs as many parts as its header, in both
 * languages.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, pre, quote, table, ul } from "#/content/library/write";

/**
 * Some blocks lean on their neighbors, so their order matters. The paragraph that puts name and
 * omen before the gifts rests on rows 2 and 3 of the rites table standing ahead of row 4. A dash
 * fills a cell that has nothing to say and keeps that row at four cells. The last item of the Han
 * to Tang list ends in a colon and leads into the `pre` letter, so nothing can go between them. In
 * the letter `\n` makes three lines in either language, and A to E take the place of the repeated
 * 某.
 */
export const origins: SectionContent = {
  no: "5.2",
  zh: "从六礼到婚书",
  blocks: [
    h("5.2.1", "六礼：从提亲到迎娶", "Six rites, from proposal to wedding"),
    p(
      "《仪礼》里有一篇《士昏礼》，记周代的士怎样成婚，一共六步。其中五步都要带一只雁上门，只有送聘礼那次改用布帛和鹿皮。",
      "An ancient handbook of ritual, the *Yili*, tells how a gentleman of the Zhou dynasty married, in six steps. Five of them call for a wild goose as a present. Only the betrothal gifts are silk and deerskins.",
    ),
    table(
      ["次序 | 礼 | 做什么 | 与合婚的关系", "No. | Rite | What happens | Link to matching"],
      [
        "1 | **纳采** | 媒人说通以后，男家正式上门求亲 | —",
        "1 | **Nacai**, the proposal | After a go-between has sounded them out, the man's family asks formally | —",
      ],
      [
        "2 | **问名** | 问女子的姓名，后世连生辰一起问 | **★ 合婚从这里开始**",
        "2 | **Wenming**, asking the name | Her name is asked; in later ages her time of birth too | **★ Matching begins here**",
      ],
      [
        "3 | **纳吉** | 在祖庙占卜，得了吉兆便告诉女家 | **★ 合与不合，在这一步定**",
        "3 | **Naji**, the good omen | The ancestors are consulted, and a favorable answer is reported | **★ The matching itself**",
      ],
      [
        "4 | **纳征** | 送聘礼，婚约成立 | —",
        "4 | **Nazheng**, the gifts | Betrothal gifts seal the agreement | —",
      ],
      [
        "5 | **请期** | 男家选好婚期，请女家点头 | 择日",
        "5 | **Qingqi**, the date | His family proposes a day and hers consents | Choice of a day",
      ],
      [
        "6 | **亲迎** | 黄昏时分，新郎亲自去接新娘 | —",
        "6 | **Qinying**, the welcome | At dusk the groom fetches his bride in person | —",
      ],
    ),
    p(
      "**问名与纳吉，排在聘礼之前**。先拿到名字，再去问祖先；兆头不好，婚事停在这里，两家都还退得出来。",
      "**Name and omen come before the gifts.** If the ancestors said no, both families could still withdraw with little lost.",
    ),
    p(
      "使者问名时说：“某既受命，将加诸卜，敢请女为谁氏？”意思是：我们要去占卜了，请问姑娘是哪一家的。那时只问姓名，写上八字是一千多年以后的事。",
      "The envoy's question is recorded: we are about to consult the oracle, so may we ask of which family the young lady is? Only a name was wanted. The eight characters of her birth joined it more than a thousand years later.",
    ),

    h("5.2.2", "汉到唐：占卜渐渐用上干支", "Han to Tang: the calendar joins the oracle"),
    ul(
      [
        "**汉**：《史记·日者列传》后补的一段说，武帝召来占家，问某天能不能娶妻。七家给出七种答案，从大吉到大凶都有。争了半天，皇帝只好下令以五行家为准。",
        "**Han:** a passage added to the *Records of the Grand Historian* has Emperor Wu ask his diviners whether a certain day is fit for taking a wife. Seven schools give seven answers, from excellent to dreadful. In the end he rules that the school of the five elements shall decide.",
      ],
      [
        "**魏晋南北朝**：士族议婚先看门第，日子也要挑。《孔雀东南飞》收在六世纪的诗集里，诗中太守为儿子翻历书，见“六合正相应”，三天后就要办喜事。",
        "**Wei, Jin and the Northern and Southern Dynasties:** great families looked at pedigree first, and then at the almanac. In a famous ballad, preserved in an anthology of the sixth century, a governor finds that the “six combinations” agree and sets his son's wedding three days ahead.",
      ],
      [
        "**隋唐**：萧吉写《五行大义》，把地支的合、刑、害、冲、破逐条讲清。敦煌藏经洞里，也有推算嫁娶的抄本。",
        "**Sui and Tang:** Xiao Ji's *Compendium of the Five Elements* explains the combinations, punishments, harms, clashes and breaks of the branches one by one. Manuscripts on choosing a match turned up in the cave library of Dunhuang.",
      ],
      [
        "**唐代的婚书**：男家写信求亲，措辞有现成的格式。敦煌留下的范本，大致是这样：",
        "**The Tang marriage letter:** the man's family proposed in writing, and manuals supplied the wording. A model from Dunhuang runs roughly like this:",
      ],
    ),
    pre(
      "某家第几男某，年已成立，未有婚媾。\n承贤某家第几女，令淑有闻，四德兼备，愿结高援。\n谨因媒人某氏，敢以礼请……",
      "Our son A, of the house of B, is grown and not yet married.\nWe hear that your daughter C, of the house of D, is gentle and accomplished.\nThrough the go-between E we venture to ask, with all due courtesy …",
    ),

    h("5.2.3", "宋到清：庚帖写上八字", "Song to Qing: eight characters on a card"),
    table(
      ["朝代 | 变化", "Period | Development"],
      [
        "**宋** | 《梦粱录》记杭州婚俗：先换草帖问卜，再换细帖，帖上写明生年月日时",
        "**Song** | In Hangzhou a draft card is exchanged and put to the oracle; a second card then gives the year, month, day and hour of birth",
      ],
      [
        "**元** | 官府要求婚书写明聘礼，主婚人和媒人都要画押",
        "**Yuan** | The state wants the gifts listed in the marriage contract, signed by the heads of family and the go-between",
      ],
      [
        "**明** | 书坊大量刻印日用类书，看命和嫁娶的口诀进了寻常人家",
        "**Ming** | Cheap household encyclopedias bring the rules of fate and marriage to ordinary homes",
      ],
      [
        "**清** | 庚帖在灶神或祖先牌位前压三天，家里平安才往下谈；摔破一只碗，也可能作罢",
        "**Qing** | The card lies before the kitchen god or the ancestors for three days. If all stays calm, talks go on; a broken bowl may end them",
      ],
    ),
    p(
      "**那时的人查什么书**？讲究的请先生翻命书，多数人家只翻历书：",
      "**Which books were consulted?** A hired reader knew the manuals of fate. Most families opened the almanac:",
    ),
    ul(
      [
        "**《渊海子平》**：合编宋人的旧说，看夫妻、看女命都有歌诀，背下来就能用。",
        "***Yuanhai Ziping***, put together from Song texts, has verses on husbands and wives that are easy to learn by heart.",
      ],
      [
        "**《三命通会》**：明代万民英编，古法大多收在里面，天干五合的旧名也在其中。",
        "***Sanming Tonghui***, compiled by Wan Minying under the Ming, gathers the older methods and the old names of the five stem combinations.",
      ],
      [
        "**通书与《玉匣记》**：不讲道理，只列宜忌，流传却比命书广得多。",
        "**Popular almanacs**, the *Yuxiaji* among them, give no reasons, only what is favored and what to avoid. They traveled much further than the manuals.",
      ],
    ),

    h("5.2.4", "从民国到今天", "From the Republic to today"),
    ul(
      [
        "**民国以前**：婚事凭父母之命、媒妁之言，换庚帖是绕不过的一步。",
        "**Before the Republic,** parents and go-betweens arranged the match, and there was no way around the exchange of cards.",
      ],
      [
        "**1950 年以后**：《婚姻法》废除包办强迫的婚姻，实行婚姻自由。庚帖从此作不了主。",
        "**After 1950,** the new Marriage Law of the People's Republic abolished arranged and forced marriage. The cards had lost their say.",
      ],
      [
        "**今天**：多半是订婚前长辈问一句，或者两个人自己在手机上查着玩。",
        "**Today** a grandmother asks before the engagement, or the couple look it up on a phone for fun.",
      ],
    ),
    quote(
      p(
        "庚帖如今躺在民俗馆的玻璃柜里。合盘留下来的，是一个话头：从两张盘聊起，说到彼此怎么相处。",
        "The red cards now lie under glass in folk museums. What matching still has to offer is an opening: start with two charts, and go on to how you get along.",
      ),
    ),
  ],
};
