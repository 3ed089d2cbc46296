import type { DayTie } from "#/backend/chart/ties";
import type { StarKey } from "#/contract/extension";
import type { Pair } from "./choose";

/** How the branch of a day meets the branch of one's own day. */
export const tieTexts: Record<DayTie, readonly Pair[]> = {
  clash: [
    [
      "日支与你相冲，计划容易临时变，行程里留半小时空当。",
      "The day's branch faces your own, so plans may shift; leave half an hour free.",
    ],
    [
      "今天的步子和你的拍子对着来，开会、赶车都早十分钟。",
      "The day steps against your beat: ten minutes early for meetings and trains.",
    ],
    [
      "有点坐不稳的一天，动一动身体，比坐着跟自己较劲好。",
      "Sitting still is hard today; move your body instead of wrestling with yourself.",
    ],
    [
      "旧安排可能被打散，重新排一遍，说不定更顺手。",
      "An old arrangement may come apart; the new order may suit you better.",
    ],
  ],
  combination: [
    [
      "日支与你相合，和人商量事情，比平时容易谈拢。",
      "The day's branch joins hands with yours: talking things over goes easier than usual.",
    ],
    ["今天适合和好，先开口的那个人不吃亏。", "A day for making up; whoever speaks first loses nothing."],
    [
      "有人会自然地坐到你旁边，聊聊近况就很好。",
      "Someone will simply sit down beside you; swapping news is plenty.",
    ],
    ["事情愿意往一处凑，把两件小事合在一起办。", "Things like to come together; do two errands in one."],
  ],
  harmony: [
    [
      "日支和你同一路，结伴做事省力，叫上那个一直想约的人。",
      "The day walks your way: do it in company, and ask the one you keep meaning to ask.",
    ],
    ["你和周围的节奏对得上，适合开个头。", "You are in step with things around you; a fair day to begin."],
    ["一群人里你不用使劲，也有自己的位置。", "In a group you have your place without trying."],
  ],
  friction: [
    [
      "日支与你有点别扭，小误会当天说开，别带过夜。",
      "The day rubs against you a little; clear up small misunderstandings before night.",
    ],
    [
      "今天容易为小事上火，先喝口水，再决定要不要计较。",
      "Small things may irritate; drink some water, then decide if it matters.",
    ],
    ["话传一道就变味，重要的事当面说。", "Words change as they travel; say important things in person."],
    [
      "别人的情绪今天会粘到你身上，散步时抖一抖。",
      "Other people's moods stick to you today; shake them off on a walk.",
    ],
  ],
  same: [
    [
      "日支和你自己的一样，像照镜子，习惯里的好和倔都看得见。",
      "The day's branch is your own, like a mirror: you see your good habits and the stubborn ones.",
    ],
    [
      "今天你很像你自己，适合做只有你会做的那件事。",
      "You are very much yourself today; do the thing only you do.",
    ],
    ["熟门熟路的一天，老办法够用。", "Familiar ground today; the old way will do."],
  ],
};

/** Stars that enter the day. */
export const starTexts: Record<StarKey, readonly Pair[]> = {
  tian_yi: [
    [
      "天乙入日，卡住的事问一问过来人。",
      "Tian Yi visits today: where you are stuck, ask someone who has been there.",
    ],
    [
      "天乙入日，别人伸手时别急着说不用。",
      "Tian Yi visits today: when a hand is offered, don't rush to say no need.",
    ],
  ],
  wen_chang: [
    [
      "文昌入日，写字、读书、改稿都顺一些。",
      "Wen Chang visits today: writing, reading and editing run smoother.",
    ],
    [
      "文昌入日，想不清的事写成三行就清楚了。",
      "Wen Chang visits today: put the muddle in three lines and it clears.",
    ],
  ],
  lu_shen: [
    ["禄神入日，做熟手的活最见效。", "Lu Shen visits today: the work you know best shows most."],
    ["禄神入日，好好吃饭，力气就在里面。", "Lu Shen visits today: eat properly, the strength is in there."],
  ],
  tao_hua: [
    [
      "桃花入日，你笑起来比平时多，被人记住不奇怪。",
      "Tao Hua visits today: you smile more than usual, and people remember it.",
    ],
    ["桃花入日，穿那件自己喜欢的。", "Tao Hua visits today: wear the one you like yourself."],
  ],
  yi_ma: [
    [
      "驿马入日，脚想动，换个地方办公也行。",
      "Yi Ma visits today: your feet want to go; working from another spot counts.",
    ],
    ["驿马入日，出门前多看一眼钥匙和路况。", "Yi Ma visits today: check keys and traffic before you leave."],
  ],
  hua_gai: [
    [
      "华盖入日，安静的角落比热闹更养你。",
      "Hua Gai visits today: a quiet corner feeds you better than a crowd.",
    ],
    [
      "华盖入日，适合看展、听曲、发一会儿呆。",
      "Hua Gai visits today: a gallery, some music, or gazing at nothing.",
    ],
  ],
  jiang_xing: [
    ["将星入日，大家会等你先拿主意。", "Jiang Xing visits today: people will wait for you to decide."],
    ["将星入日，带个头，也把功劳分一分。", "Jiang Xing visits today: take the lead, and share the credit."],
  ],
  hong_luan: [
    ["红鸾入日，想念谁就告诉谁。", "Hong Luan visits today: if you miss someone, tell them."],
    ["红鸾入日，把约会的时间留得宽一点。", "Hong Luan visits today: leave a little extra time for the date."],
  ],
  tian_xi: [
    ["天喜入日，小小的好消息也值得说出来。", "Tian Xi visits today: even small good news is worth telling."],
    [
      "天喜入日，替别人高兴，自己也会轻快。",
      "Tian Xi visits today: be glad for someone and you feel lighter too.",
    ],
  ],
};
