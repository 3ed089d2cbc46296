/*
 * Holds what is said about the nine stars, in Chinese and English: their names, what each brings
 * for a month, and the sentences around the list. Grown-up readers have two lines to a star, so
 * that a second visit needn't repeat the first. For young readers just two stars have a
 * replacement, so a lookup there has to fall back on the general table for the other seven. The
 * body comes in two sets, one for months with stars and one for months without, and the origin
 * line is a template to be filled for each star.
 */
import type { Pair } from "#/backend/texts/choose";
import type { StarKey } from "#/contract/extension";

/**
 * Chinese comes first and English second, as in the other pairs here. The keys are what the rest
 * of the program passes around, so a name can be reworded freely, while a changed key has to
 * change in the contract as well. Being a full Record, the table won't compile if a star lacks a
 * name.
 */
export const starNames: Record<StarKey, Pair> = {
  tao_hua: ["桃花", "Peach Blossom"],
  yi_ma: ["驿马", "Post Horse"],
  hua_gai: ["华盖", "Canopy Star"],
  jiang_xing: ["将星", "General Star"],
  tian_yi: ["天乙贵人", "Heavenly Yi Noble"],
  wen_chang: ["文昌", "Wen Chang Star"],
  lu_shen: ["禄神", "Prosperity Star"],
  hong_luan: ["红鸾", "Red Phoenix"],
  tian_xi: ["天喜", "Heavenly Joy"],
};

/** What each one brings for a month, and what one can do with it. */
export const starLines: Record<StarKey, readonly Pair[]> = {
  tao_hua: [
    [
      "这个月你更容易被人记住，合影里大家先找到的也是你。想见谁，就由你先约。",
      "You're easier to remember this month, and in group photos people spot you first. If there's someone you'd like to see, do the asking.",
    ],
    [
      "别人会记得你说过的话，也记得你那天穿了什么。话说慢一点，好感会多留一会儿。",
      "People remember what you said and also what you wore. Talk a little slower, and the good impression lasts longer.",
    ],
  ],
  yi_ma: [
    [
      "坐久了就心慌的一个月。不必走远，换条路回家也算；真要出门，行李少带一件。",
      "A month when sitting still feels wrong. You needn't go far: another way home counts. If you do travel, pack one thing less.",
    ],
    [
      "消息快了，脚步也快了。计划留两行空白，给路上想到的主意。",
      "News travels faster this month, and so do you. Leave two lines of your plan blank for what occurs to you on the way.",
    ],
  ],
  hua_gai: [
    [
      "热闹听着有点远，一个人待着反而踏实。适合把一个问题想到底，或者把一门手艺捡回来。",
      "Crowds feel far away, and your own company feels right. Think one question through, or pick up a craft you dropped.",
    ],
    [
      "好主意挑安静的时候来。门可以关上，留条缝给来送水果的人。",
      "Good ideas come when it's quiet. Close the door, but leave it open a crack for whoever brings you fruit.",
    ],
  ],
  jiang_xing: [
    [
      "事情一乱，大家会先看你。不用提高声音，说清楚第一步就够了。",
      "When things get messy, people look at you first. You don't have to raise your voice; just name the first step.",
    ],
    [
      "适合拍板的月份。先定日子，再定做法，最后定谁来记。",
      "A good month for deciding things: first the date, then the how, and last of all who takes notes.",
    ],
  ],
  tian_yi: [
    [
      "你卡住的地方，身边有人走过。开口问一句，顶你自己熬三个晚上。",
      "Somebody near you has been where you're stuck. One question can save you three late nights.",
    ],
    [
      "有人伸手的时候，别先说“不用”。这个月的人情不重，一杯咖啡就还上了。",
      "When someone offers a hand, don't say you're fine. Favors are light this month and can be repaid with a cup of coffee.",
    ],
  ],
  wen_chang: [
    [
      "写东西比平时顺。拖了很久的那封信，挑一个上午写完它。",
      "Writing comes easier than usual. Take the letter you've been putting off and finish it in one morning.",
    ],
    [
      "适合学一样小东西：十个单词、一道菜、一段和弦。学会了，讲给一个人听。",
      "Learn something small: ten words, one dish, four chords. Then explain it to someone.",
    ],
  ],
  lu_shen: [
    [
      "熟手的活最见效，新花样可以等一等。三餐按时吃，力气就在里面。",
      "The work you know best shows the most, and new tricks can wait. Eat on time; that's where the strength is.",
    ],
    [
      "手边已经有的东西，这个月特别好用。先盘一盘，再看缺什么。",
      "What you already have serves you well this month. Take stock first, then see what's missing.",
    ],
  ],
  hong_luan: [
    [
      "心会软一点，胆子也大一点。喜欢谁，说出来比藏着好看。",
      "Your heart's a little softer this month, and a little braver. Affection looks better spoken than hidden.",
    ],
    [
      "有伴的，照第一次约会那样再约一次；单身的，答应一顿饭。都不用隆重。",
      "If you're with someone, repeat your first date; if you're not, say yes to one dinner. Neither has to be fancy.",
    ],
  ],
  tian_xi: [
    [
      "家里会冒出值得庆祝的小事。蛋糕不用大，记得让自己也在照片里。",
      "Small things to celebrate turn up at home. The cake needn't be big, but make sure you're in the picture.",
    ],
    [
      "这个月你的笑点低。听来的笑话带回家讲，别只发在群里。",
      "You laugh easily this month. Bring the jokes home instead of leaving them in the group chat.",
    ],
  ],
};

/** Those that speak of love to grown-ups. */
export const starLinesForYoung: Partial<typeof starLines> = {
  tao_hua: [
    ["这个月大家爱找你玩。想跟谁玩，你先开口。", "Everybody likes to play with you this month. Ask first."],
  ],
  hong_luan: [
    ["家里会热闹。客人来了，你去拿拖鞋。", "There'll be company at home. You can bring the slippers."],
  ],
};

/**
 * Alternatives for a month with at least one star. They point to what follows (“below”, “here's
 * what”), so they belong above the list and make no sense without it. {month} needs a different
 * filling in each language: a numeral before 月, as in 3月, but an ordinal in “the {month} month”,
 * as in “the third month”. A bare 3 in both would spoil the English.
 */
export const starBody: readonly Pair[] = [
  [
    "神煞是老历法里的外号，每颗只管一件事。{month}月走到你命盘上的，都写在下面。",
    "These stars are nicknames from the old calendar, and each is about one thing. Below is what reaches your chart in the {month} month.",
  ],
  [
    "{month}月的星空里，和你有关的都在下面。当提醒看，别当预告。",
    "Of the whole sky of the {month} month, this is the part that concerns you. Take it as a reminder, not as a forecast.",
  ],
  [
    "星名听着玄，说的都是家常事。{month}月轮到你的，看看哪句用得上。",
    "The names sound mysterious, but they're about everyday things. Here's what the {month} month has for you.",
  ],
];
/**
 * The counterpart for an empty list. These sentences stand alone and announce nothing further, and
 * each adds some reassurance, so that a month without stars doesn't read like bad news or a failed
 * page. {month} is used in both languages here too, under the same rule as in starBody.
 */
export const noStarBody: readonly Pair[] = [
  [
    "{month}月没有星走到你的命盘上。不是缺了什么，只是这个月没人催你。",
    "No star reaches your chart in the {month} month. Nothing's missing; it only means that nobody's rushing you.",
  ],
  [
    "{month}月，你命盘的上空一颗星也没有。按平常的步子走就好。",
    "In the {month} month there isn't a single star over your chart. Keep your usual pace.",
  ],
  [
    "{month}月，星星都去别人家做客了。你正好把上个月没做完的，慢慢做完。",
    "In the {month} month the stars are visiting other people. Take your time and finish what's left from last month.",
  ],
];
/** `{pillar}` holds `{sign}`, from which the star is reckoned. */
export const starOrigin: Pair = [
  "由{pillar}的{sign}推出，本月落在{branch}",
  "Counted from {sign} in your {pillar}; this month it falls on {branch}",
];
