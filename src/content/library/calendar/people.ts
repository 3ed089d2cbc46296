/*
 * Tells the lives of seven calendar makers, each under a numbered heading. The portraits share a
 * pattern: who the person was, a short line leading into a list of works, and a closing paragraph
 * on the dispute, the standing or the end. They supply the people behind the calendars named in
 * section 1.3, so dates and figures told in both places have to agree, such as 729 for the Dayan
 * and 365.2425 days for the Shoushi. Six portraits run by date, and Liu Hong comes last on
 * purpose, as his own text explains.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, ul } from "#/content/library/write";

/**
 * The Chinese title says seven, so adding or dropping a person means changing it too. Liu Hong's
 * text speaks of his place in the row, and moving him would make it false. Under Zu Chongzhi and
 * Guo Shoujing the last bullet ends in a colon and introduces the numbered list after it; keep
 * that bullet last and the two lists together. Zu was born in 429 and thirty-three in 462, the
 * year section 1.3 gives. His 144 leap months in 391 years are 0.36829 a year against 0.36842 for
 * seven in nineteen, and the sky asks for about 0.36827.
 */
export const people: SectionContent = {
  no: "1.6",
  zh: "七位造历的人",
  blocks: [
    h("1.6.1", "落下闳（前 156—前 87）", "Luoxia Hong (156–87 BCE)"),
    p(
      "**其人**：巴郡阆中人，懂天文，不做官，隐居在一个叫落下的地方，人们便用地名称呼他。汉武帝要改历法，征召天下懂行的人，他从嘉陵江边走到长安。",
      "**Who he was:** a stargazer from Langzhong in Sichuan who held no office and lived in seclusion at a place called Luoxia, which gave him his name. When Emperor Wu sent for everybody who understood calendars, he made the long journey to Chang'an.",
    ),
    p("**做了什么**：", "**What he did:**"),
    ul(
      [
        "参与制定**太初历**：唐都划分星空，他负责推算。新历以寅月为岁首，一个月定为 29 又 81 分之 43 天。",
        "He did the reckoning for the ***Taichu* calendar**, while Tang Du divided up the sky. It opened the year with the month of Yin and gave the month 29 and 43/81 days.",
      ],
      [
        "制作浑天仪，实测星宿之间的度数，让历法有据可查，不再只凭旧书上的数字。",
        "He built an armillary sphere and measured the distances between the lunar mansions, so that the figures rested on the sky.",
      ],
    ),
    p(
      "**余话**：历成之后授他侍中，他辞谢了。今天过春节、排月柱，都还从他那个寅月起头；阆中人称他“春节老人”。",
      "**Afterward:** he was offered a post at court and declined it. New Year still falls in his month of Yin, and month pillars are still counted from there. In Langzhong he is called the Old Man of Spring Festival.",
    ),

    h("1.6.2", "祖冲之（429—500）", "Zu Chongzhi (429–500)"),
    p(
      "**其人**：南朝数学家、天文学家，把圆周率算到 3.1415926 与 3.1415927 之间，近千年无人超过。月球上也有一座以他命名的环形山。他自己说，量影子、看漏刻都亲自动手，“目尽毫厘，心穷筹策”。",
      "**Who he was:** a mathematician and astronomer of the Southern Dynasties. He placed pi between 3.1415926 and 3.1415927, and for almost a thousand years nobody came closer. A crater on the moon is named after him. He read shadows and water clocks himself, he wrote, and strained his eyes over every hair's breadth.",
    ),
    p("**留下了什么**：", "**What he left:**"),
    ul(
      [
        "**《缀术》**：唐代用作算学教材，学得最久的就是这一门，后来失传。",
        "***Zhui Shu*:** a book of mathematics so hard that Tang students were given longer for it than for any other. It is lost.",
      ],
      [
        "**机械**：修复指南车，还造过一种船，一天能走一百多里。",
        "**Machines:** a south-pointing carriage, restored, and a boat that covered more than a hundred li in a day.",
      ],
      [
        "**大明历**：三十三岁献给朝廷，新意有三处：",
        "**The *Daming* calendar,** presented at thirty-three, with three new ideas:",
      ],
    ),
    ol(
      [
        "算入岁差，不再假定冬至点在星空里不动。",
        "It reckoned with precession instead of a solstice fixed among the stars.",
      ],
      [
        "改用 391 年 144 闰，比十九年七闰更密合。",
        "It put 144 leap months into 391 years, which is closer than seven in nineteen.",
      ],
      [
        "测得交点月 27.21223 日，与今值只差一秒左右。",
        "It gave the nodal month 27.21223 days, within about a second of today's value.",
      ],
    ),
    p(
      "**争议**：权臣戴法兴斥他“诬天背经”，满朝少有人敢替他说话。他答：“愿闻显据，以核理实。”历法在他死后十年，由儿子祖暅再三上书，才得颁行。",
      "**The dispute:** a powerful courtier accused him of slandering heaven, and few dared to take his side. He replied that he would gladly see the evidence, so that the truth could be checked. His son Zu Geng kept petitioning, and the calendar came into use ten years after his death.",
    ),

    h("1.6.3", "一行（683—727）", "Yi Xing (683–727)"),
    p(
      "**其人**：俗名张遂，年轻时便以博学出名。武则天的侄子武三思想结交他，他躲开了，到嵩山出家。后来唐玄宗请他进京改历，他也参与翻译密教经典。",
      "**Who he was:** born Zhang Sui, and famous for his learning as a young man. When the empress's powerful nephew sought his company he slipped away and became a monk on Mount Song. Emperor Xuanzong later called him to the capital to reform the calendar, and there he also helped to translate esoteric scriptures.",
    ),
    p("**做了什么**：", "**What he did:**"),
    ul(
      [
        "主持全国测影。南宫说带人在河南平原量出四个点，推得子午线一度约合 351 里 80 步。",
        "He directed shadow measurements across the empire. Four points on the plain of Henan, surveyed by Nangong Yue, gave the length of one degree of the meridian: 351 li and 80 paces.",
      ],
      [
        "与梁令瓒造水运浑天。水推着轮子转，一昼夜一周，木人到点自己敲鼓撞钟。",
        "With Liang Lingzan he built a celestial globe driven by water. It turned once a day, and wooden figures beat a drum and struck a bell on time.",
      ],
      [
        "编**大衍历**，草稿刚成便去世，别人整理后于 729 年颁行。",
        "He drafted the ***Dayan* calendar** and died as it was finished. Others edited it, and it was issued in 729.",
      ],
    ),
    p(
      "**与命理的关系**：“大衍”二字取自《周易》的筮法，他想让历法的数字也合乎易理。后人因此把不少占书托在他名下，多半与他无关。唐人笔记《酉阳杂俎》里，他把七头猪关进瓮里，天上的北斗七星便不见了，那当然是故事。",
      "**And divination?** He took the name *Dayan* from the yarrow oracle of the Book of Changes, and wished the numbers of the calendar to agree with it. Later books of fortune-telling borrowed his name. Most have nothing to do with him. In one Tang tale he shuts seven pigs in a jar, and the seven stars of the Dipper vanish from the sky.",
    ),

    h("1.6.4", "郭守敬（1231—1316）", "Guo Shoujing (1231–1316)"),
    p(
      "**其人**：河北邢台人，天文学家，也是水利专家。他引来西山的泉水，开通运河，船一直驶进大都城里。忽必烈从上都回来，看见积水潭上船只遮住了水面，便给这条河起名通惠。",
      "**Who he was:** an astronomer from Xingtai, and an engineer. He led springs from the hills into a new canal, and grain boats sailed right into the capital. Kublai Khan, back from his summer residence, saw a lake in the city covered with ships. It pleased him so much that he gave the canal its name, Tonghui.",
    ),
    p("**造历的两件大事**：", "**Two great works for the calendar:**"),
    ul(
      [
        "与王恂、许衡等人编授时历，一年 365.2425 天。王恂早逝，书稿由他花几年整理完。",
        "The *Shoushi* calendar, with its year of 365.2425 days, made with Wang Xun, Xu Heng and others. Wang died early, and Guo spent years putting the manuscripts in order.",
      ],
      ["创制、改进仪器十余种，其中：", "More than ten new or improved instruments, among them:"],
    ),
    ol(
      [
        "**简仪**：把浑仪拆成两组，视线不再被层层圆环挡住。",
        "**The simplified instrument,** an armillary taken apart into two, so that no ring blocks the view.",
      ],
      [
        "**高表与景符**：表高四丈，再用小孔成像，影子的边缘就清楚了。",
        "**The tall gnomon with its pinhole.** The pole stood forty Chinese feet high, and the pinhole made the edge of its shadow sharp.",
      ],
    ),
    p(
      "**地位**：明代的大统历、朝鲜的历法，都从他的书里来。他在河南登封建的观星台至今还在，砖砌的台下铺着三十多米长的石圭，可以去站一站。",
      "**His standing:** the calendars of the Ming and of Korea were drawn from his books. His observatory at Dengfeng in Henan still stands, a tower of brick with a stone scale of more than thirty meters at its foot, and you can go there.",
    ),

    h("1.6.5", "徐光启（1562—1633）", "Xu Guangqi (1562–1633)"),
    p(
      "**其人**：上海人，考了二十多年才中进士，后来官至大学士。他留下的书里有：",
      "**Who he was:** a scholar from Shanghai who spent more than twenty years on his examinations and still rose to grand secretary. Among his books:",
    ),
    ul(
      [
        "**《几何原本》**前六卷，与利玛窦合译。“点”“线”“平行”这些词，从此进了中文。",
        "**Euclid's *Elements***, the first six books, translated with Matteo Ricci. The Chinese words for point, line and parallel go back to it.",
      ],
      [
        "**《农政全书》**，六十卷，讲农具、水利和救荒，他自己在家乡试种过甘薯。",
        "***The Complete Book of Farming***, on tools, water and famine relief. He had grown sweet potatoes himself to see whether they would do.",
      ],
    ),
    p("**晚年主持修历**：", "**The reform of the calendar, his last task:**"),
    ul(
      [
        "定下方针：“欲求超胜，必须会通；会通之前，先须翻译。”",
        "He set the program: to surpass the West, one must first understand it, and to understand it, one must translate.",
      ],
      [
        "引入球面天文学、三角学和望远镜，用日月食来检验新旧两种算法，谁报得准就用谁的。",
        "He brought in spherical astronomy, trigonometry and the telescope, and let eclipses decide between old and new methods.",
      ],
    ),
    p(
      "**结局**：历书未完成，他便病逝，由李天经接手。当时有御史上奏，说他入殓那天，口袋里没有余钱。",
      "**The end:** he died before the work was done, and Li Tianjing took over. A censor reported to the throne that when the coffin was closed, his purse was found empty.",
    ),

    h("1.6.6", "汤若望（1592—1666）", "Johann Adam Schall von Bell (1592–1666)"),
    p(
      "**其人**：科隆出生的耶稣会士，1622 年进入中国内地，写过一本介绍望远镜的小书，也替明朝铸过炮。清朝的顺治皇帝年少时叫他“玛法”，满语里是爷爷的意思。",
      "**Who he was:** a Jesuit from Cologne who entered China in 1622. He wrote a little book on the telescope, and cast cannon for the Ming. The young Shunzhi Emperor of the Qing called him *mafa*, Manchu for grandpa.",
    ),
    p("**做了什么**：", "**What he did:**"),
    ul(
      [
        "参与编写《崇祯历书》，明亡后删改成《西洋新法历书》献给清廷。",
        "He helped to write the *Chongzhen Calendar Books*, and after the fall of the Ming presented a revised edition to the Qing.",
      ],
      [
        "1644 年准确预报日食，当年便受命掌管钦天监，是第一个担任此职的欧洲人。",
        "He forecast the eclipse of 1644 correctly, and the same year became the first European to head the Bureau of Astronomy.",
      ],
    ),
    p(
      "**与择日的纠葛**：钦天监也管择日。杨光先告他，罪名之一是替早夭的皇子选错了下葬的时辰。他年过七十，中风说不出话，仍被判了死刑。其后京城地震，人们以为是上天示警，他获释，不久病逝。几年后康熙让两派当场测日影，西法得胜，案子才平反。",
      "**The trial:** the Bureau also chose lucky days. His enemy Yang Guangxian accused him, among other things, of a wrong hour for the burial of an infant prince. Past seventy and robbed of speech by a stroke, he was sentenced to death. Then an earthquake shook the capital; it was taken as a warning from heaven, and he was released. He died soon after. A few years later the Kangxi Emperor had both parties predict the length of a shadow. The Jesuits won, and Schall was cleared.",
    ),

    h("1.6.7", "刘洪（约 129—约 210）", "Liu Hong (c. 129–c. 210) and the *Qianxiang* calendar"),
    p(
      "**其人**：东汉宗室，鲁王的后代，做过地方官。他与蔡邕一起整理过律历的史料，又长年观测月亮。按年代，他应排在落下闳之后；放在最后，是因为他的名气最小，后人欠他的却不少。",
      "**Who he was:** a member of the Han imperial clan and a local official. He worked with Cai Yong on the history of calendars, and watched the moon for many years. By date he belongs second in this row. He comes last because he is the least known, and much is owed to him.",
    ),
    p("**乾象历的创见**：", "**What the calendar brought:**"),
    ul(
      [
        "第一次把月亮时快时慢的走法编成表，一天一行。",
        "The first Chinese table of the moon's uneven pace, with a line for each day.",
      ],
      [
        "给出白道与黄道约六度的夹角，今值是五度多。两条路不重合，所以不是每个月都有日月食。",
        "An angle of about six degrees between the paths of moon and sun. Today's figure is a little over five. It is the reason why there isn't an eclipse every month.",
      ],
      ["看出 365¼ 天的一年稍长，把它减短。", "A shorter year, since he saw that 365¼ days were too many."],
      ["用这几点推算交食，比前人准得多。", "And with all this, far better forecasts of eclipses."],
    ),
    p(
      "**地位**：《晋书》称他的方法是后代“推步之师表”。他生前没等到颁行，三国时东吴才正式采用。",
      "**His standing:** the *Book of Jin* calls his method the teacher of all later reckoning. He didn't live to see it used; the state of Wu adopted it after his death.",
    ),
  ],
};
