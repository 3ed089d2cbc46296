/*
 * Holds the bilingual wording for a child's yearly reading, as templates whose braces are still
 * unfilled. Each text is a pair with Chinese first and English second, so the position in the pair
 * carries the language. A reading is found by group first, then by the easy or hard variant, while
 * the description and counsel sit above that split and serve both variants. Nothing is computed or
 * substituted here, and the imports are types only, so the code that picks a text also has to fill
 * its placeholders.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { YearsOfGroup } from "#/backend/texts/fortuneBook/keys";

/**
 * One pair shared by all five groups below, by reference, so an edit here changes every group and
 * the object must not be altered in place. Both languages need {year}, {animal} and {age}, but
 * {animal} has to be filled with a word in the language of the text. The units are already written
 * around the slots: 年 follows {year} and 岁 follows {age}, so the values must come without them.
 * With 2024, Dragon and 5, the English opens "2024 is the Year of the Dragon, and you turn 5."
 */
const description: Pair = [
  "{year}年是{animal}年，你满{age}岁。生日那天画一张自己，明年再画一张，放在一起看。",
  "{year} is the Year of the {animal}, and you turn {age}. Draw yourself on your birthday, draw yourself again next year, and put the two side by side.",
];

/**
 * Separate wording for the year the child was born, where the general description would come out
 * as "you turn 0". It has no {age} slot and needs just {year} and {animal}. The English is in the
 * past tense, so it suits a birth year that has already gone by.
 */
export const yearOfBirth: Pair = [
  "{year}年是{animal}年，你就是这一年出生的。找找家里最早的那张照片，看看谁抱着你。",
  "{year} was the Year of the {animal}, and it's the year you were born. Find your very first photo, and see who's holding you.",
];

/**
 * The Record type makes the compiler reject a missing group. Every summary uses {year} and {best},
 * and every caution opens with {hard}; keyword, theme and counsel have no slots and can be shown
 * as they stand. The languages differ in one way: Chinese writes its own predicate after {best}
 * and {hard}, while English takes it from {bring} and {heavy}, and has no verb there if those stay
 * empty. If {best} were "March" and {bring} "goes well", the text would read "March goes well, so
 * begin then." In English both {best} and {hard} start a sentence, so their values need a capital.
 * Counsel speaks to the child first, then to the adult after 给大人 or "For the grown-up".
 */
export const childYears: Record<KinGroup, YearsOfGroup> = {
  peers: {
    description: description,
    counsel: [
      "每个星期和朋友玩一次，玩什么，轮流定。给大人：孩子拿自己和别人比的时候，问问他上个月还不会、现在会了的是什么。",
      "Play with a friend once a week, and take turns choosing the game. For the grown-up: when your child compares, ask what was impossible last month and is easy now.",
    ],
    easy: {
      keyword: ["朋友", "Friends"],
      theme: ["和朋友一起玩的一年", "A year for playing together"],
      summary: [
        "{year}年适合交朋友，有了伴，什么都好玩一点。{best}最好玩，那时候请小朋友来家里。",
        "{year} is a good year for friends, and most things are more fun with one. {best} {bring}, so invite somebody over then.",
      ],
      caution: ["{hard}容易累，玩一会儿，歇一会儿。", "{hard} {heavy}: play a little, and rest a little."],
    },
    hard: {
      keyword: ["不急", "No rush"],
      theme: ["各长各的，不着急", "Everybody grows at their own speed"],
      summary: [
        "{year}年，别的小朋友会的，你也想马上会。不用急，每个人长高的日子不一样。{best}学什么都轻松些，想试的新本领，那时候试。",
        "In {year}, you'd like to be able to do everything your friends can do, right away. There's no rush: nobody grows on the same day. {best} {bring}, so try new things then.",
      ],
      caution: ["{hard}慢慢来，多抱一抱。", "{hard} {heavy}: go slowly, and ask for an extra hug."],
    },
  },
  output: {
    description: description,
    counsel: [
      "做好的东西，写上名字和日期。给大人：先别急着夸，问一句“你做的是什么”，孩子最想要的是有人看懂。",
      "Write your name and the date on what you make. For the grown-up: before you praise it, ask what it is. What children want most is somebody who looks.",
    ],
    easy: {
      keyword: ["动手", "Make it"],
      theme: ["画画、唱歌、捏泥巴的一年", "A year of pictures, songs and mud pies"],
      summary: [
        "{year}年适合动手做东西：画画，唱歌，捏泥巴。做好的放进一个盒子，过年的时候拿出来看。{best}好主意最多，可以做个大的。",
        "{year} is a good year for making things: pictures, songs, mud pies. Keep some of them in a box, and look at them when the year is over. {best} {bring}, so make something big then.",
      ],
      caution: ["{hard}容易累，一次只做一样。", "{hard} {heavy}: make one thing at a time."],
    },
    hard: {
      keyword: ["早睡", "Sleep well"],
      theme: ["好玩的太多，觉也要睡", "So much to play, and time to sleep, too"],
      summary: [
        "{year}年，你想玩的东西特别多，玩到晚上还不想睡。玩够了，就早点关灯。{best}最轻松，想去远一点的地方玩，那时候去。",
        "In {year}, there's so much you'd like to play that you don't want to go to bed. Play, and then let the light go out early. {best} {bring}, so that's the time for a big trip.",
      ],
      caution: [
        "{hard}容易累，少玩一样，多睡一会儿。",
        "{hard} {heavy}: play one game less, and sleep a little more.",
      ],
    },
  },
  wealth: {
    description: description,
    counsel: [
      "你的东西，你来放，你来找。给大人：给孩子一个归他管的抽屉，里面再乱，也别替他收。",
      "Put your own things away, and find them yourself. For the grown-up: give your child one drawer to be in charge of, and don't tidy it, however bad it gets.",
    ],
    easy: {
      keyword: ["照顾", "Take care"],
      theme: ["养一样东西，看它长大", "Look after something, and watch it grow"],
      summary: [
        "{year}年适合养一样东西：一盆花、一缸小鱼，或者一颗豆子。你天天照顾它，它就慢慢长。{best}最适合开始。",
        "{year} is a good year to look after something: a plant, a fish or a bean. {best} {bring}, so begin then.",
      ],
      caution: [
        "{hard}容易忘，请大人和你一起照顾。",
        "{hard} {heavy}: ask a grown-up to help you take care of it.",
      ],
    },
    hard: {
      keyword: ["记着", "Got it all?"],
      theme: ["要带的有点多，出门看一眼", "A lot to carry: look before you go"],
      summary: [
        "{year}年，要记的、要带的有点多。请大人陪你画一张图，贴在门上：鞋子，水壶，帽子，出门看一眼。{best}最轻松，那时候多玩一会儿。",
        "In {year}, there's a lot to remember and to carry. Draw a picture for the front door with shoes, a water bottle and a hat, and look at it on your way out. {best} {bring}, so play a little longer then.",
      ],
      caution: [
        "{hard}忘了什么也没关系，回去拿就好。",
        "{hard} {heavy}: if you forget something, just go back and get it.",
      ],
    },
  },
  officer: {
    description: description,
    counsel: [
      "家里的规矩，你也来定一条。给大人：规矩少几条，说过的都算数，孩子反而肯听。",
      "You get to make one rule at home, too. For the grown-up: have fewer rules, and mean them. Children listen better that way.",
    ],
    easy: {
      keyword: ["我来", "I can do it"],
      theme: ["“我自己来”的一年", "The year of “I can do it”"],
      summary: [
        "{year}年适合学着自己来：穿袜子，叠被子，整理小包。挑一样，今天就试。{best}学得最快，那时候试一样难的。",
        "{year} is a good year for doing things yourself: your socks, your bed, your bag. Choose one today. {best} {bring}, so try something harder then.",
      ],
      caution: ["{hard}忘了也没关系，明天再做。", "{hard} {heavy}: if you forget, there's tomorrow."],
    },
    hard: {
      keyword: ["商量", "Let's talk"],
      theme: ["规矩有点多，可以商量", "A lot of rules, and you may ask about them"],
      summary: [
        "{year}年，规矩有点多，有时候你会觉得委屈。难过了，就去告诉大人是哪一条。{best}最好商量，想改哪条规矩，那时候去说。",
        "{year} has a lot of rules in it, and some of them don't seem fair. When one makes you sad, tell a grown-up which one it is. {best} {bring}, so ask then if it can be changed.",
      ],
      caution: [
        "{hard}容易生气，早点睡，第二天再讲道理。",
        "{hard} {heavy}: go to bed early, and talk about it in the morning.",
      ],
    },
  },
  resource: {
    description: description,
    counsel: [
      "关灯以前，和大人各讲一件今天才知道的事。给大人：孩子要你陪的时候，十分钟只看着他，比一个钟头看着手机管用。",
      "Before the light goes out, you and a grown-up each tell one thing you learned today. For the grown-up: ten minutes without your phone are worth more than an hour with it.",
    ],
    easy: {
      keyword: ["故事", "Stories"],
      theme: ["听故事、学新东西的一年", "A year of stories and new things"],
      summary: [
        "{year}年适合听故事、学新东西，身边有好多人愿意教你。想知道什么，就去问。{best}学得最轻松，长长的故事那时候听。",
        "{year} is a good year for stories and for learning, because lots of people like to teach you. If you want to know something, ask. {best} {bring}, so ask for the long stories then.",
      ],
      caution: ["{hard}容易累，把听过的再听一遍。", "{hard} {heavy}: listen to an old one again."],
    },
    hard: {
      keyword: ["抱抱", "A hug"],
      theme: ["想抱就抱，想试就试", "Hug first, and then try it"],
      summary: [
        "{year}年，你常常想有人陪着。可以要抱抱，也可以自己试一试，两样都好。{best}胆子最大，自己试一样。",
        "In {year}, you like to have somebody close by. Asking for a hug is fine, and so is trying something alone. {best} {bring}, so try it then.",
      ],
      caution: ["{hard}多在家里待一会儿。", "{hard} {heavy}: spend more time at home."],
    },
  },
};
