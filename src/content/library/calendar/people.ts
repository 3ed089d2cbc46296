import type { SectionContent } from "#/content/library/records";
import { h, ol, p, ul } from "#/content/library/write";

export const people: SectionContent = {
  no: "1.6",
  zh: "七位造历的人",
  blocks: [
    h("1.6.1", "落下闳（前 156—前 87）", "Luoxia Hong (156–87 BCE)"),
    p(
      "**其人**：巴郡阆中人，民间天文家。汉武帝征天下懂历法的人进京，他从四川走到长安。",
      "**Who he was:** a stargazer from Langzhong in Sichuan, without office. When Emperor Wu called for everybody who knew calendars, he walked to Chang'an.",
    ),
    p("**做了什么**：", "**What he did:**"),
    ul(
      [
        "与邓平等人定出**太初历**，以寅月为岁首。",
        "With Deng Ping and others he set up the ***Taichu* calendar**, with the month of Yin as the first.",
      ],
      [
        "改进浑仪，用来实测星宿之间的度数。",
        "He improved the armillary sphere and measured the distances between the lunar mansions.",
      ],
    ),
    p(
      "**余话**：历成之后授他官职，他辞谢回乡。今天每次过春节，用的仍是他那个岁首；阆中人因此称他“春节老人”。",
      "**Afterward:** he declined the post he was offered and went home. New Year still falls in the month he chose, and Langzhong calls him the Old Man of Spring Festival.",
    ),
    h("1.6.2", "祖冲之（429—500）", "Zu Chongzhi (429–500)"),
    p(
      "**其人**：南朝数学家、天文学家，把圆周率算到 3.1415926 与 3.1415927 之间，近千年无人超过。",
      "**Who he was:** a mathematician and astronomer of the Southern Dynasties. He placed pi between 3.1415926 and 3.1415927, and for almost a thousand years nobody came closer.",
    ),
    p("**大明历的三处新意**：", "**What was new in his *Daming* calendar:**"),
    ol(
      ["算入岁差。", "It reckoned with precession."],
      [
        "改用 391 年 144 闰，比十九年七闰更密合。",
        "It put 144 leap months into 391 years, closer than seven in nineteen.",
      ],
      [
        "测得交点月 27.21223 日，与今值只差一秒左右。",
        "It gave the nodal month 27.21223 days, within about a second of today's value.",
      ],
    ),
    p(
      "**争议**：权臣戴法兴斥他“诬天背经”，他答：“愿闻显据，以核理实。”历法在他死后十年才颁行。",
      "**The dispute:** a powerful courtier accused him of slandering heaven. He replied that he would gladly see the evidence, so that the truth could be checked. The calendar came into use ten years after his death.",
    ),
    h("1.6.3", "一行（683—727）", "Yi Xing (683–727)"),
    p(
      "**其人**：唐代僧人，俗名张遂，也是密教经典的译者。",
      "**Who he was:** a monk of the Tang, born Zhang Sui, who also translated esoteric scriptures.",
    ),
    p("**做了什么**：", "**What he did:**"),
    ul(
      [
        "主持全国测影。在河南平原量出四个点，推得子午线一度约合 351 里 80 步。",
        "He directed shadow measurements across the empire. Four points on the plain of Henan gave the length of one degree of the meridian: 351 li and 80 paces.",
      ],
      [
        "与梁令瓒造水运浑天，能自动报时。",
        "With Liang Lingzan he built a water-driven celestial globe that struck the hours.",
      ],
      ["编成**大衍历**，次年起通行全国。", "He compiled the ***Dayan* calendar**."],
    ),
    p(
      "**与命理的关系**：后人把不少占书托在他名下，多半与他无关。",
      "**And fortune-telling?** Later books of divination borrowed his name. Most have nothing to do with him.",
    ),
    h("1.6.4", "郭守敬（1231—1316）", "Guo Shoujing (1231–1316)"),
    p(
      "**其人**：元代天文学家，也是水利专家，大都的水源由他引来，通惠河由他开凿。",
      "**Who he was:** an astronomer of the Yuan, and an engineer who brought water to the capital and dug its canal.",
    ),
    p("**两件大事**：", "**Two great works:**"),
    ul(
      ["编授时历，一年 365.2425 天。", "The *Shoushi* calendar, with its year of 365.2425 days."],
      ["创制、改进仪器十余种，其中：", "More than ten new or improved instruments, among them:"],
    ),
    ol(
      [
        "**简仪**：把浑仪拆开，视线不再被圆环挡住。",
        "**The simplified instrument:** an armillary taken apart, so that no ring blocks the view.",
      ],
      [
        "**高表与景符**：表高四丈，小孔成像让影子边缘变得清楚。",
        "**The tall gnomon with its pinhole,** which makes the edge of the shadow sharp.",
      ],
    ),
    p(
      "**地位**：月球背面有一座环形山以他命名。登封观星台至今还在，可以去站一站。",
      "**His standing:** a crater on the far side of the moon bears his name. His observatory at Dengfeng still stands, and you can go there.",
    ),
    h("1.6.5", "徐光启（1562—1633）", "Xu Guangqi (1562–1633)"),
    p(
      "**其人**：上海人，官至大学士，与利玛窦合译《几何原本》前六卷。“几何”这个词就是这样来的。",
      "**Who he was:** a scholar from Shanghai who rose to grand secretary. With Matteo Ricci he translated the first six books of Euclid, and coined the Chinese word for geometry.",
    ),
    p("**主持修历**：", "**The reform of the calendar:**"),
    ul(
      [
        "提出“欲求超胜，必须会通；会通之前，先须翻译”。",
        "His program: to surpass, one must understand; to understand, one must first translate.",
      ],
      [
        "引入球面天文学、三角学和望远镜。",
        "He brought in spherical astronomy, trigonometry and the telescope.",
      ],
    ),
    p(
      "**结局**：书未完成而病逝，由李天经接手。",
      "**The end:** he died before it was finished, and Li Tianjing took over.",
    ),
    h("1.6.6", "汤若望（1592—1666）", "Johann Adam Schall von Bell (1592–1666)"),
    p(
      "**其人**：科隆出生的耶稣会士，1622 年到中国。",
      "**Who he was:** a Jesuit from Cologne who came to China in 1622.",
    ),
    p("**做了什么**：", "**What he did:**"),
    ul(
      [
        "参与编写《崇祯历书》，明亡后删改成《西洋新法历书》献给清廷。",
        "He helped to write the *Chongzhen Almanac*, and after the fall of the Ming presented a revised edition to the Qing.",
      ],
      [
        "1644 年准确预报日食，次年起由他掌钦天监。",
        "He forecast the eclipse of 1644 correctly and was put in charge of the Bureau of Astronomy.",
      ],
    ),
    p(
      "**风波**：晚年遭杨光先控告，判了死罪；其后京城地震，他获释，不久病逝。几年后案子平反。",
      "**The trial:** in old age he was accused by Yang Guangxian and sentenced to death. An earthquake shook the capital, he was released, and died soon after. Years later he was cleared.",
    ),
    h("1.6.7", "刘洪（约 129—约 210）", "Liu Hong (c. 129–c. 210) and the *Qianxiang* calendar"),
    p(
      "**其人**：东汉宗室，做过地方官，几十年不断观测月亮。",
      "**Who he was:** a member of the Han imperial clan and a local official who watched the moon for decades.",
    ),
    p("**乾象历的创见**：", "**What the calendar brought:**"),
    ul(
      ["第一次把月亮时快时慢的走法编成表。", "The first table of the moon's uneven pace."],
      ["给出白道与黄道约六度的夹角。", "An angle of about six degrees between the paths of moon and sun."],
      ["用这两点推算交食，准确得多。", "With both, far better forecasts of eclipses."],
    ),
    p(
      "**地位**：后世历法推算月亮，都从他这里起步。他生前没等到颁行，三国时东吴才正式采用。",
      "**His standing:** every later calendar starts from him where the moon is concerned. He didn't live to see it used; the state of Wu adopted it.",
    ),
  ],
};
