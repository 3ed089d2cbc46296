/*
 * Lays out the people of the eastern tradition as one bilingual table, from legend to the
 * Republic. Each row is a pair of strings, Chinese first, and both are cut by " | " into the same
 * four cells: period, figure, contribution and field. The table is built once, when the module
 * loads, from literal text; nothing is sorted or looked up. Order, dates and agreement between the
 * two languages therefore rest on the rows as written.
 */
import { table } from "#/content/library/write";

/**
 * Rows whose birth year is given ascend through the whole table, BCE years counting down first:
 * 551, 179, 156, 77, then 27, 129, 164 and so on to 1911. A new dated figure belongs where that
 * run stays unbroken; undated ones are placed by period. An unknown birth is "？—23" in Chinese and
 * "d. 23" in English, and an unknown death "1773—？" and "b. 1773". Wording such as "Credited with"
 * marks a traditional attribution and should survive editing. The people in easternLives all
 * appear here too, but no code links the lists, so a changed name must be changed in both.
 */
export const timeline = table(
  ["时期 | 人物 | 主要贡献 | 领域", "Period | Figure | Main contribution | Field"],
  [
    "上古 | **伏羲**（传说） | 相传画八卦 | 易学",
    "Legend | **Fuxi** | Said to have drawn the trigrams | I Ching",
  ],
  [
    "上古 | **羲和**（传说） | 《尧典》中观象授时的官 | 历法",
    "Legend | **Xihe** | Sky-watchers of the *Canon of Yao* | Calendars",
  ],
  [
    "商末 | **周文王** | 相传重卦、作卦辞 | 易学",
    "Late Shang | **King Wen** | Credited with the hexagrams and judgments | I Ching",
  ],
  [
    "西周 | **周公旦** | 相传作爻辞 | 易学",
    "Western Zhou | **Duke of Zhou** | Credited with the line texts | I Ching",
  ],
  [
    "春秋 | **孔子**（前 551—前 479） | 晚年读《易》；旧说作《十翼》 | 易学",
    "Spring and Autumn | **Confucius** (551–479 BCE) | Long credited with the Ten Wings | I Ching",
  ],
  [
    "战国 | **邹衍**（前 3 世纪） | 以五行相胜解释朝代更替 | 哲学",
    "Warring States | **Zou Yan** (3rd c. BCE) | Read dynasties by the five elements | Philosophy",
  ],
  [
    "西汉 | **刘安**（前 179—前 122） | 主编《淮南子》，二十四节气全名始见 | 节气",
    "Western Han | **Liu An** (179–122 BCE) | *Huainanzi*, with all 24 terms | Solar terms",
  ],
  [
    "西汉 | **董仲舒**（前 2 世纪） | 把阴阳五行引入儒学 | 哲学",
    "Western Han | **Dong Zhongshu** (2nd c. BCE) | Brought yin, yang and elements into Confucian thought | Philosophy",
  ],
  [
    "西汉 | **落下闳**（前 156—前 87） | 参与制定《太初历》（前 104） | 历法",
    "Western Han | **Luoxia Hong** (156–87 BCE) | Taichu calendar, 104 BCE | Calendars",
  ],
  ["西汉 | **孟喜** | 卦气说 | 易学", "Western Han | **Meng Xi** | Matched hexagrams to the year | I Ching"],
  [
    "西汉 | **焦延寿** | 京房之师，《易林》旧题其名 | 易学",
    "Western Han | **Jiao Yanshou** | Teacher of Jing Fang | I Ching",
  ],
  [
    "西汉 | **京房**（前 77—前 37） | 八宫、世应、纳甲 | 六爻",
    "Western Han | **Jing Fang** (77–37 BCE) | Eight palaces, Najia | Six lines",
  ],
  [
    "西汉末 | **刘歆**（？—23） | 《三统历》，太初历靠它传下来 | 历法",
    "Late Western Han | **Liu Xin** (d. 23) | Santong calendar, which preserves the Taichu | Calendars",
  ],
  [
    "东汉 | **王充**（27—约 97） | 《论衡》，驳择日与占卜 | 批判",
    "Eastern Han | **Wang Chong** (27–c. 97) | *Lunheng*, against lucky days and omens | Critique",
  ],
  [
    "东汉 | **刘洪**（约 129—约 210） | 《乾象历》，首次计入月行快慢 | 历法",
    "Eastern Han | **Liu Hong** (c. 129–c. 210) | Qianxiang calendar, with the moon's changing speed | Calendars",
  ],
  [
    "三国 | **虞翻**（164—233） | 集汉代象数之成 | 易学",
    "Three Kingdoms | **Yu Fan** (164–233) | Summed up the Han schools of image and number | I Ching",
  ],
  [
    "三国 | **管辂**（？—256） | 以占筮闻名，《三国志》有传 | 术数",
    "Three Kingdoms | **Guan Lu** (d. 256) | The most famous diviner of his day | Arts of calculation",
  ],
  [
    "三国 | **王弼**（226—249） | 《周易注》，扫象数、讲义理 | 易学",
    "Three Kingdoms | **Wang Bi** (226–249) | Read the book for its ideas, not its images | I Ching",
  ],
  [
    "晋 | **郭璞**（276—324） | 《葬书》旧题其名 | 风水",
    "Jin | **Guo Pu** (276–324) | The *Book of Burial* bears his name | Feng shui",
  ],
  [
    "晋 | **虞喜**（281—356） | 发现岁差 | 历法",
    "Jin | **Yu Xi** (281–356) | Discovered precession in China | Calendars",
  ],
  [
    "南北朝 | **祖冲之**（429—500） | 《大明历》，把岁差用于历法 | 历法",
    "Southern Dynasties | **Zu Chongzhi** (429–500) | Daming calendar, with precession | Calendars",
  ],
  [
    "唐 | **孔颖达**（574—648） | 主编《周易正义》 | 易学",
    "Tang | **Kong Yingda** (574–648) | The official edition of the *Changes* | I Ching",
  ],
  [
    "唐 | **袁天罡** | 以相术闻名，《旧唐书》有传 | 术数",
    "Tang | **Yuan Tiangang** | Famed reader of faces | Arts of calculation",
  ],
  [
    "唐 | **李淳风**（602—670） | 《麟德历》，采用定朔 | 历法",
    "Tang | **Li Chunfeng** (602–670) | Linde calendar, with true new moons | Calendars",
  ],
  [
    "唐 | **一行**（683—727） | 《大衍历》，主持子午线测量 | 历法",
    "Tang | **Yi Xing** (683–727) | Dayan calendar; measured a meridian | Calendars",
  ],
  [
    "唐 | **李虚中**（？—813） | 以年月日干支推命 | 八字",
    "Tang | **Li Xuzhong** (d. 813) | Read fate from year, month and day | Bazi",
  ],
  [
    "五代宋初 | **徐子平** | 以日干为主，四柱论命 | 八字",
    "Five Dynasties | **Xu Ziping** | Four pillars, centered on the day | Bazi",
  ],
  [
    "北宋 | **邵雍**（1012—1077） | 《皇极经世》，先天之学 | 易学",
    "Northern Song | **Shao Yong** (1012–1077) | *Supreme Principles*; the Earlier Heaven order | I Ching",
  ],
  [
    "北宋 | **沈括**（1031—1095） | 《梦溪笔谈》，提出纯按节气的历法 | 天文",
    "Northern Song | **Shen Kuo** (1031–1095) | Proposed a purely solar calendar | Astronomy",
  ],
  [
    "北宋 | **程颐**（1033—1107） | 《伊川易传》，专讲义理 | 易学",
    "Northern Song | **Cheng Yi** (1033–1107) | *Yichuan's Commentary*, on moral principle | I Ching",
  ],
  [
    "南宋 | **朱熹**（1130—1200） | 《周易本义》，义理与占筮并重 | 易学",
    "Southern Song | **Zhu Xi** (1130–1200) | *Original Meaning of the Zhouyi*, for thinkers and diviners | I Ching",
  ],
  [
    "南宋 | **徐大升** | 《渊海子平》的底本出自其手 | 八字",
    "Southern Song | **Xu Dasheng** | Wrote the book behind the *Yuanhai Ziping* | Bazi",
  ],
  [
    "元 | **郭守敬**（1231—1316） | 《授时历》，一年 365.2425 日 | 历法",
    "Yuan | **Guo Shoujing** (1231–1316) | Shoushi calendar, a year of 365.2425 days | Calendars",
  ],
  [
    "元 | **吴澄**（1249—1333） | 《月令七十二候集解》旧题其名 | 节气",
    "Yuan | **Wu Cheng** (1249–1333) | Credited with the standard notes on the 72 pentads | Solar terms",
  ],
  [
    "明 | **刘基**（1311—1375） | 《滴天髓》旧题其注 | 八字",
    "Ming | **Liu Ji** (1311–1375) | His name stands on the *Ditiansui* | Bazi",
  ],
  [
    "明 | **张楠** | 《神峰通考》，病药之说 | 八字",
    "Ming | **Zhang Nan** | Looked for a chart's illness and its medicine | Bazi",
  ],
  [
    "明 | **万民英**（1521—1603） | 《三命通会》 | 八字",
    "Ming | **Wan Minying** (1521–1603) | *Sanming Tonghui* | Bazi",
  ],
  [
    "明末 | **徐光启**（1562—1633） | 主持编修《崇祯历书》 | 历法",
    "Late Ming | **Xu Guangqi** (1562–1633) | Directed the Chongzhen calendar books | Calendars",
  ],
  [
    "明末清初 | **汤若望**（1592—1666） | 《时宪历》，以定气排历 | 历法",
    "Ming to Qing | **Adam Schall von Bell** (1592–1666) | Shixian calendar, with true solar terms | Calendars",
  ],
  [
    "清初 | **陈素庵**（1605—1666） | 《命理约言》，删去大批神煞 | 八字",
    "Early Qing | **Chen Su'an** (1605–1666) | *Mingli Yueyan*, which drops most stars | Bazi",
  ],
  [
    "清初 | **野鹤老人** | 《增删卜易》，用卦例检验旧说 | 六爻",
    "Early Qing | **The Old Man Wild Crane** | *Divination Revised*, old rules tested on cases | Six lines",
  ],
  [
    "清 | **王维德** | 《卜筮正宗》（1709），六爻入门书 | 六爻",
    "Qing | **Wang Weide** | *Orthodox Divination*, 1709, the usual primer | Six lines",
  ],
  [
    "清 | **沈孝瞻** | 《子平真诠》，以月令定格局 | 八字",
    "Qing | **Shen Xiaozhan** | *Ziping Zhenquan*, patterns by month | Bazi",
  ],
  [
    "清 | **任铁樵**（1773—？） | 注《滴天髓》，附五百余命例 | 八字",
    "Qing | **Ren Tieqiao** (b. 1773) | Explained the *Ditiansui* with 500 charts | Bazi",
  ],
  [
    "清末 | **余春台** | 编订《穷通宝鉴》，讲调候 | 八字",
    "Late Qing | **Yu Chuntai** | Edited the *Qiongtong Baojian*, on climate | Bazi",
  ],
  [
    "民国 | **尚秉和**（1870—1950） | 《周易尚氏学》，找回失传的卦象 | 易学",
    "Republic | **Shang Binghe** (1870–1950) | Recovered lost images of the *Changes* | I Ching",
  ],
  [
    "民国 | **袁树珊** | 《命理探原》，引书注明出处 | 八字",
    "Republic | **Yuan Shushan** | *Mingli Tanyuan*, which names its sources | Bazi",
  ],
  [
    "民国 | **徐乐吾** | 评注《子平真诠》《滴天髓》 | 八字",
    "Republic | **Xu Lewu** | Annotated the classics of the Qing | Bazi",
  ],
  [
    "民国 | **林庚白**（1897—1941） | 诗人，《人鉴》收名流的八字 | 八字",
    "Republic | **Lin Gengbai** (1897–1941) | Poet; collected celebrities' charts | Bazi",
  ],
  [
    "民国 | **韦千里**（1911—1988） | 《千里命稿》，浅近的入门书 | 八字",
    "Republic | **Wei Qianli** (1911–1988) | *Qianli Minggao*, a plain first book | Bazi",
  ],
);
