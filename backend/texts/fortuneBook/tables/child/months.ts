/*
 * Holds a child's month texts as plain data, keyed by the branch that names the month, with a
 * Chinese wording first and an English one second. One table gives a short line to set the mood of
 * the month, the other a longer counsel, and the same branch picks the matching entry in both, so
 * the two have to be edited with the same season in mind. A further passage stands apart from the
 * tables and rewords the counsel for 未 for a chart that has no Water. Nothing is computed here and
 * no state is kept.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Passage } from "#/backend/texts/passage";
import type { Branch } from "#/lore/ganzhi";

/**
 * The keys run from 寅, the first month of spring in the traditional calendar, round to 丑 in deep
 * winter. Lookup goes by key, so the order only helps the reader, but the season in the words must
 * fit the branch: 午 brings summer and 子 the longest nights, and swapping two entries would still
 * compile while describing the wrong weather. Record makes the compiler refuse a missing branch or
 * an unknown key. The lines are written like titles, without a closing full stop in either
 * language, unlike the full sentences of the counsels.
 */
export const childThemes: Record<Branch, Pair> = {
  寅: ["天还冷，小芽醒了", "Still cold, but the buds are awake"],
  卯: ["风来了，带上风筝", "Here comes the wind: bring a kite"],
  辰: ["下过雨，小蜗牛出来了", "After the rain, the snails come out"],
  巳: ["天长了，多玩一会儿", "Longer days, more time to play"],
  午: ["夏天来了，找块树荫", "Summer's here: find a shady tree"],
  未: ["天好热，大树也口渴", "Hot days, when even the trees are thirsty"],
  申: ["知了还在唱，书包醒了", "The crickets sing, and the school bag wakes up"],
  酉: ["月亮又圆又亮", "A big round moon"],
  戌: ["叶子黄了，捡一片最好看的", "Yellow leaves: pick the prettiest one"],
  亥: ["天黑得早，灯也亮得早", "Early dark, and early lamps"],
  子: ["夜最长，故事也最长", "The longest nights, and the longest stories"],
  丑: ["最冷的日子，屋里最热闹", "The coldest days, and the warmest rooms"],
};

/**
 * Every entry speaks to two people within one string: first the child, with something small to
 * try, then the adult, after “给大人：” or "For the grown-up:". The marker is ordinary text and not a
 * field, so a new entry has to carry it in both languages or the adult's advice will read as if
 * meant for the child. The 未 entry shares its opening and its warning about fever, limpness and
 * refusing to drink with dryJuly, as separate copies. A change to that medical wording in one must
 * be made by hand in the other, and in both languages.
 */
export const childCounsels: Record<Branch, Passage> = {
  寅: {
    text: [
      "找一棵树，看看枝头鼓起来没有，过一个星期再去看。给大人：放完假，孩子收心要十来天，早上多留一刻钟，比催管用。",
      "Find a tree, and look at the tips of its branches. Look again in a week. For the grown-up: after a long break, a child takes about ten days to settle. Fifteen extra minutes in the morning work better than hurrying.",
    ],
  },
  卯: {
    text: [
      "扔一片叶子，就知道风往哪边吹。给大人：忽冷忽热的时候，想知道孩子穿得够不够，摸摸后颈，别摸手。",
      "Drop a leaf, and you'll see which way the wind blows. For the grown-up: in changing weather, feel the back of your child's neck to tell if the clothes are right. Hands are always cold.",
    ],
  },
  辰: {
    text: [
      "雨停了，去踩三个水坑，回来换双干袜子。给大人：孩子老揉眼睛、打喷嚏，也许是花粉，去问问医生。",
      "When the rain stops, jump in three puddles, and then put on dry socks. For the grown-up: a child who keeps sneezing and rubbing both eyes may have hay fever. Ask a doctor.",
    ],
  },
  巳: {
    text: [
      "晚饭后出去，找一样会飞的东西，再找一样会爬的。给大人：天亮得久，孩子不肯睡，先拉窗帘，再讲故事。",
      "After dinner, go out and find something that flies and something that crawls. For the grown-up: when it's still light, children won't sleep. Close the curtains first, and then begin the story.",
    ],
  },
  午: {
    text: [
      "躲到树的影子里，过一会儿看看，影子走了没有。给大人：老师说了孩子什么，先别急着问，让孩子先讲。",
      "Sit in the shadow of a tree. After a while, see if the shadow has walked away. For the grown-up: whatever the teacher has told you, let your child tell it first.",
    ],
  },
  未: {
    text: [
      "这个月不着急，今天不会的，明天再试。给大人：天又热又闷，孩子闹脾气的时候，先看是不是热了、渴了、困了，再讲道理。发烧、没精神或者不肯喝水，马上去看医生。",
      "There's no hurry this month. What doesn't work today, you can try again tomorrow. For the grown-up: when there's a tantrum in this heat, think of thirst and sleep before you think of manners. With a fever, or a child who's limp or won't drink, see a doctor right away.",
    ],
  },
  申: {
    text: [
      "把书包倒过来抖一抖，看看掉出什么。给大人：开学前一个星期，每天早睡十分钟，头一个早上就不用吵架。",
      "Turn your school bag upside down, and see what falls out. For the grown-up: a week before school begins, move bedtime forward by ten minutes a day. The first morning will be quieter.",
    ],
  },
  酉: {
    text: [
      "晚上去找月亮，画下它今天的样子，过几天再画一张。给大人：新老师，新同学，孩子回家不想说话很平常，过半个钟头再问。",
      "Look for the moon tonight, and draw it. Draw it again in a few days. For the grown-up: with a new teacher and new classmates, it's normal to come home silent. Ask half an hour later.",
    ],
  },
  戌: {
    text: [
      "捡一片最好看的叶子，夹在书里，冬天再打开。给大人：天干，孩子爱舔嘴唇，越舔越裂，出门前给抹一点润唇膏。",
      "Pick the prettiest leaf, put it in a book, and open the book again in winter. For the grown-up: in dry air children lick their lips until they're sore. A little lip balm before school helps.",
    ],
  },
  亥: {
    text: [
      "拉着大人的手去走一圈，数数有几扇窗户亮着灯。给大人：天黑得早，趁亮先在外面玩半个钟头，回家再做别的，对眼睛好。",
      "Take a grown-up by the hand, go for a walk, and count the windows with a light on. For the grown-up: it gets dark early, so let your child play outside first, and leave the rest for later. Daylight is good for young eyes.",
    ],
  },
  子: {
    text: [
      "今晚你来挑故事，挑最长的那一个。给大人：年底别数奖状，和孩子一人说三件今年好笑的事。",
      "Tonight you choose the story, and you may choose the longest one. For the grown-up: don't count the year's prizes. Tell each other three funny things that happened instead.",
    ],
  },
  丑: {
    text: [
      "拿三把勺子敲一敲，听听哪一把声音最高。给大人：过年见的人多，孩子不肯叫人，别当着客人数落，回家再教。",
      "Tap on three spoons, and listen for the highest sound. For the grown-up: when there are a lot of visitors, a shy child may not say hello. Don't scold in front of them. Practice at home.",
    ],
  },
};

/** For a chart without water. */
export const dryJuly: Passage = {
  text: [
    "这个月不着急，今天不会的，明天再试。给大人：天又热又燥，孩子的盘里没有水，闹脾气的时候，先看是不是热了、渴了、困了，再讲道理。发烧、没精神或者不肯喝水，马上去看医生。",
    "There's no hurry this month. What doesn't work today, you can try again tomorrow. For the grown-up: this is a hot, dry month for a child with no Water in the chart. When there's a tantrum, think of heat, thirst and sleep before you think of manners. With a fever, or a child who's limp or won't drink, see a doctor right away.",
  ],
};
