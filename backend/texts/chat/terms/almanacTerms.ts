import type { TermRow } from "./term";

/** The twelve names of a day take turns; each says what the day is good for. */
const officer = (name: string, names: string, zh: string, en: string): TermRow => [
  `建${name}|${name}日`,
  `jian ${name}|${name} day|(${names})["”]? day`,
  `建除十二个名字之一，一天一个轮着来。${zh}`,
  `One of the twelve names that days take in turn. ${en}`,
];

/** Old words of the almanac's two lists. */
const doing = (name: string, zh: string): TermRow => [name, "§", `黄历上的老词，就是${zh}。`, ""];

/** What the almanac prints. */
export const almanacTerms: readonly TermRow[] = [
  [
    "黄历|老黄历",
    "almanac",
    "老历书。它给每一天写上适合做什么、不适合做什么，几千年的习惯，当个参考。",
    "The old calendar that says what each day suits and what it doesn't. It's a custom, and a good excuse to plan ahead.",
  ],
  [
    "冲煞|冲[鼠牛虎兔龙蛇马羊猴鸡狗猪]|(?<=黄历.{0,4})冲",
    "clash(es)? with the (rat|ox|tiger|rabbit|dragon|snake|horse|goat|monkey|rooster|dog|pig)",
    "每天的地支都有一个正对面的生肖，这就叫冲。老规矩是属那个生肖的人，大事换一天。",
    "Every day has one animal that stands opposite to it. By old custom, people born in that animal's year keep big plans for another day.",
  ],
  [
    "煞方|煞[东南西北]",
    "sha( direction)?",
    "这一天老规矩里要避开的方向，动土、安床时讲究一下。平常走路开车不用管。",
    "The direction that old custom leaves alone that day, for building or placing a bed. You can walk and drive there as usual.",
  ],
  [
    "喜神(方位?|位)|财神(方位?|位)|福神(方位?|位)|喜神|财神|福神",
    "gods? of (joy|wealth|fortune)",
    "老历书里，喜神、财神、福神每天各站一个方向。有人出门先朝那边走几步，讨个好彩头。",
    "In the almanac, the gods of joy, wealth and fortune each stand in a direction that changes daily. Some people take their first steps that way, for luck.",
  ],
  [
    "建除(十二神|十二值)?|执星|值日",
    "jian chu|twelve officers",
    "建、除、满、平、定、执、破、危、成、收、开、闭，十二个名字一天一个轮着来，各管一类事。",
    "Twelve names that the days take in turn. Each says what kind of thing the day suits.",
  ],
  officer(
    "建",
    "founding|establish(ing)?",
    "适合上任、出门、见人。",
    "It suits a new post, a trip, or meeting people.",
  ),
  officer(
    "除",
    "clearing|removing",
    "适合打扫、看病、扔旧东西。",
    "It suits cleaning, seeing a doctor, and throwing things out.",
  ),
  officer("满", "full", "适合开张、订约、庆祝。", "It suits openings, agreements and celebrations."),
  officer("平", "level|balanced?", "普通的一天，适合修修补补。", "An ordinary day, good for repairs."),
  officer(
    "定",
    "settled|stable",
    "说定的事不容易变，适合订约、办喜事。",
    "What's agreed tends to stay agreed, so it suits contracts and weddings.",
  ),
  officer(
    "执",
    "holding|initiating",
    "适合签字、栽种，不急着开张。",
    "It suits signing and planting, and openings can wait.",
  ),
  officer(
    "破",
    "breaking|destruction",
    "适合拆旧的，别开新的。",
    "It suits taking old things down, and not beginning new ones.",
  ),
  officer(
    "危",
    "danger(ous)?",
    "登高和坐船当心一点，别的照常。",
    "Take care with heights and boats. Everything else goes on as usual.",
  ),
  officer(
    "成",
    "accomplishing|success",
    "适合开学、开张、结婚。",
    "It suits starting school, opening a shop, and weddings.",
  ),
  officer("收", "gathering|receiving", "适合收钱、收尾。", "It suits collecting money and finishing things."),
  officer("开", "open(ing)?", "适合开张、开学、出门。", "It suits openings, first days and trips."),
  officer("闭", "clos(e|ed|ing)", "适合收拾、补漏、歇着。", "It suits tidying, mending and staying in."),
  [
    "二十八宿|[角亢氐房心尾箕斗牛女虚危室壁奎娄胃昴毕觜参井鬼柳星张翼轸]宿",
    "lunar mansions?",
    "古人把月亮走过的天空分成二十八段，每天轮到一段，叫一宿。",
    "The sky along the moon's path, divided into twenty-eight parts. Each day belongs to one of them.",
  ],
  [
    "吉神|天德|月德|天赦|天恩|青龙|明堂|金匮|宝光|玉堂|司命",
    "auspicious gods?|(heavenly|monthly) virtue|heavenly (pardon|grace)|green dragon|bright hall|golden chest|precious light|jade hall|keeper of life",
    "黄历里的吉神，是好日子的记号，像天德、月德、青龙。有它们的那天，老规矩觉得办事顺。",
    "Marks of a good day in the almanac. They have names like Heavenly Virtue and Green Dragon, and by old custom, things go smoothly when they're there.",
  ],
  [
    "月破(日)?|岁破",
    "month[- ]break",
    "当天的地支和这个月正对着，老规矩是别开新的事，拆旧的倒可以。",
    "The day stands opposite to its month. By old custom you start nothing new, and taking something down is fine.",
  ],
  [
    "吉时",
    "(favorable|good|lucky) hours?",
    "一天十二个时辰里，黄历觉得办事顺的那几个。",
    "Those of the day's twelve double-hours that the almanac likes best.",
  ],
  [
    "二十四节气|节气",
    "solar terms?",
    "太阳走一圈，分成二十四段。命盘按它换月，所以月份不从一号开始。",
    "Twenty-four parts of the sun's yearly path. A chart changes months by them, so its months don't begin on the first.",
  ],
  [
    "农历|阴历|旧历",
    "(lunar|chinese) calendar",
    "跟着月亮走的历法：初一看不见月亮，十五月亮最圆。隔两三年多一个闰月。",
    "A calendar that follows the moon: new on the first, full on the fifteenth. Every two or three years it has a thirteenth month.",
  ],
  [
    "闰月",
    "leap months?",
    "农历一年比太阳年少十一天，隔两三年就多加一个月，叫闰月。",
    "A lunar year is eleven days short, so every two or three years a month is added.",
  ],
  doing("移徙", "搬家"),
  doing("入宅", "搬进新家"),
  doing("安床", "摆床"),
  doing("立券", "签合同"),
  doing("订盟", "跟人约定一件事，也指订婚"),
  doing("纳财", "收钱、讨账"),
  doing("开仓", "把存着的货拿出来卖"),
  doing("开市", "开张做生意"),
  doing("嫁娶", "结婚"),
  doing("修造", "修房子、装修"),
  doing("动土", "挖地基、开工"),
  doing("拆卸", "拆旧的房子或家具"),
  doing("扫舍", "大扫除"),
  doing("祭祀", "给祖先上香、扫墓"),
  doing("祈福", "许愿、拜拜"),
  doing("上任", "到新岗位报到"),
  doing("纳畜", "买牲口，也指接小动物回家"),
  doing("掘井", "打井"),
  doing("补垣", "补墙、堵漏"),
  doing("词讼", "打官司"),
  doing("安葬", "下葬"),
  doing("行船", "坐船、出海"),
];
