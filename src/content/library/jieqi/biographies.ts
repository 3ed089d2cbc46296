/*
 * Tells the lives of the people behind the solar terms, from the legendary Xihe to the Jesuit who
 * served the early Qing. A life opens with a paragraph on the person, and most go on to what he
 * did for the terms, as a list or a further paragraph. The last three lives form one story, in
 * which better shadows lead to better solstices, then to a new compendium, and then to a calendar
 * that uses it. They are best read in this order, because the last entry assumes the compendium
 * described in the one before.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, ul } from "#/content/library/write";

/**
 * The title says 六个人, so it has to change with the number of lives; Xihe counts as one although
 * the text speaks of two families. References to 1.6.4, 1.6.5 and 1.6.6 are written out in both
 * languages and must be changed by hand if chapter 01 is renumbered. Some dates tie in with
 * section 3.1. Liu An, born in 179 BCE, presents his book there in 139, at about 40, and the
 * change to true terms falls in 1645 in both places. The taller pole gives its own check: 40 / 8 =
 * 5 times the shadow.
 */
export const biographies: SectionContent = {
  no: "3.7",
  zh: "与节气有关的六个人",
  blocks: [
    h("3.7.1", "羲和（传说）", "Xihe (legendary)"),
    p(
      "**其人**：《尚书·尧典》里，帝尧派羲氏、和氏的几兄弟分守四方，看星象，定季节，再把农时告诉百姓。羲仲在东方，任务是迎接日出。后世便用“羲和”称呼天文官。",
      "**Who:** in the *Book of Documents* the sage king Yao sends brothers of the Xi and He families to the four ends of the land. They watch the stars, fix the seasons and tell the people when to sow. The one in the east has the task of greeting the rising sun. The two names, joined, became a word for the court astronomer.",
    ),
    p(
      "**另一副面孔**：《山海经》说羲和是十个太阳的母亲，还给它们洗澡。神话里照看太阳的人，到了史书里，照看日历。",
      "**Another face:** in the *Classic of Mountains and Seas* Xihe is the mother of ten suns, and bathes them. The one who looked after the sun in myth looks after the calendar in history.",
    ),

    h("3.7.2", "刘安（前 179—前 122）", "Liu An (179–122 BCE)"),
    p(
      "**其人**：汉高祖刘邦的孙子，封淮南王。《汉书》说他爱读书、弹琴，不爱打猎跑马；他招来许多学者，一起著书。汉武帝清早要他解说《离骚》，早饭时他就交了稿。",
      "**Who:** a grandson of the first Han emperor, and Prince of Huainan. He preferred books and the zither to hunting, says the *Book of Han*, and gathered scholars at his court to write with him. Emperor Wu once asked him at dawn for an essay on the *Li Sao*, the most famous poem of the south, and had it by breakfast.",
    ),
    p("**书里与节气有关的部分**：", "**What their book did for the terms:**"),
    ul(
      [
        "**《天文训》**：写全二十四个名称，用斗柄的指向排定次序",
        "**All the names:** its chapter on the sky lists the twenty-four by where the Dipper points",
      ],
      [
        "**《时则训》**：一月一月讲天象、农事和政令",
        "**A monthly guide:** another chapter gives the sky, the farm work and the duties of government",
      ],
      [
        "**十二律**：每个节气配一个音高，天时与音乐归进同一套秩序",
        "**Music:** each term is paired with one of the twelve pitches, so that season and sound obey one order",
      ],
    ),
    p(
      "**地位**：公元前 122 年，他因谋反案自杀，封国撤销。他书里的二十四个名字，今天还印在日历上。相传豆腐也是他发明的，这一条没有实据。",
      "**What remained:** accused of plotting against the throne, he took his own life, and his princedom was dissolved. The names in his book are still printed on calendars. Legend also makes him the inventor of tofu, for which there is no proof.",
    ),

    h("3.7.3", "吴澄（1249—1333）", "Wu Cheng (1249–1333)"),
    p(
      "**其人**：江西崇仁人，元代儒学大家，与北方的许衡齐名，在国子监教过书，一生为经书作注。",
      "**Who:** a scholar from Jiangxi who spent his life explaining the classics. In Yuan times he was the great name of the south, as Xu Heng was of the north, and he taught at the imperial academy.",
    ),
    p(
      "**题他名字的小书**：《月令七十二候集解》旧本署吴澄，是否出自他手，清代学者有过怀疑。书里做了三件事：",
      "**The little book under his name:** old editions credit him with the standard commentary on the seventy-two pentads, though Qing scholars had doubts. It does three things:",
    ),
    ul(
      [
        "**逐候讲解**：写明是哪种鸟兽、哪种草木",
        "**It goes through all seventy-two** and says which bird, beast or plant is meant",
      ],
      [
        "**解释节气名**：小满是“物至于此小得盈满”，芒种是有芒的谷物可以下种",
        "**It explains the terms:** at Grain Buds things are “a little full” but not ripe, and at Grain in Ear it is time to sow the bearded grains",
      ],
      ["**汇集旧说**：把散在各书里的注解放到一处", "**It gathers** what was scattered over many older notes"],
    ),
    p(
      "**地位**：今天讲七十二候的文章，多半还是先引它。",
      "**Standing:** whoever writes about the pentads today, whether for a calendar or a schoolbook, usually starts from it.",
    ),

    h("3.7.4", "郭守敬（1231—1316）", "Guo Shoujing (1231–1316)"),
    p(
      "**其人**：元代天文学家，《授时历》的主要编者，生平见第一篇 1.6.4。节气要准，先得把影子量准，他改进了两处：",
      "**Who:** the astronomer behind the Shoushi calendar; chapter 01 tells his life in 1.6.4. Exact terms need exact shadows, and he improved them twice over:",
    ),
    ul(
      [
        "**高表**：表从八尺加到四十尺，影子长到五倍，误差随之变小；河南登封的观星台，整座砖台就是一根高表",
        "**A taller pole:** forty feet instead of eight, so the shadow was five times as long and small errors mattered less. At Dengfeng, in Henan, a whole brick tower does the work of the pole",
      ],
      [
        "**景符**：一块带小孔的铜片，把模糊的影子边缘变成清楚的太阳像，冬至的时刻便定得更准",
        "**A sharper shadow:** a copper plate with a pinhole turned the blurred edge into a crisp image of the sun, and the moment of the solstice could be told more closely",
      ],
    ),

    h("3.7.5", "徐光启（1562—1633）", "Xu Guangqi (1562–1633)"),
    p(
      "**其人**：上海人，官至大学士。写过《农政全书》。他从福建引来甘薯，在家乡试种，想让荒年多一样救命的粮食。译书的事见第一篇 1.6.5。",
      "**Who:** a minister from Shanghai and the author of a great handbook of farming. He had sweet potatoes brought from Fujian and grew them at home, to have one more food for years of famine. For his translations see 1.6.5 in chapter 01.",
    ),
    p("**改历始末**：", "**How he came to reform the calendar:**"),
    ul(
      [
        "**1629 年**：官方推算的日食时刻不准，他用西法算得更近",
        "**1629:** the official forecast of a solar eclipse was off, and his own, worked out by Western methods, came closer to what was seen",
      ],
      [
        "**随后受命改历**：主持编译《崇祯历书》，请传教士参加",
        "**The same year** he was put in charge of a new compendium of astronomy, and brought in missionaries",
      ],
      [
        "**1633 年去世**：由李天经接手，次年完成",
        "**1633:** he died at his post, and his successor Li Tianjing finished the work a year later",
      ],
    ),
    p(
      "**与节气的关系**：书中按太阳的真实位置定节气。明朝没来得及颁行就亡了，这套算法到清初才用上。",
      "**His link to the terms:** the compendium sets them by the true place of the sun. The Ming fell before it came into use, and it was the next dynasty that profited.",
    ),

    h("3.7.6", "汤若望（1592—1666）", "Adam Schall von Bell (1592–1666)"),
    p(
      "**其人**：生在科隆的德国耶稣会士，参加过《崇祯历书》的编译。明亡以后，他把书稿整理进呈清廷，并掌管钦天监，1645 年起施行的《时宪历》便用定气法。其余见第一篇 1.6.6。",
      "**Who:** a Jesuit from Cologne, known in China as Tang Ruowang, who had worked on Xu's compendium. After the fall of the Ming he revised it for the new court and was put in charge of the Bureau of Astronomy. In 1645 the Qing calendar went over to true terms. The rest of his story is in chapter 01, section 1.6.6.",
    ),
  ],
};
