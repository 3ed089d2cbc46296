import type { DayTie } from "#/backend/chart/ties";
import type { StarKey } from "#/contract/extension";
import type { Pair } from "./choose";

/** How the branch of a day meets the branch of one's own day. */
export const tieTexts: Record<DayTie, readonly Pair[]> = {
  clash: [
    [
      "今天的地支和你的正对着，计划容易临时变，行程里留半小时空当。",
      "Today's branch sits right across from yours. Plans may shift, so leave half an hour loose.",
    ],
    [
      "今天的步子和你的拍子对着来，赶车、见人都早十分钟。",
      "The day steps where you were about to step. Be ten minutes early for trains and people.",
    ],
    [
      "有点坐不住的一天，动动身体，别坐着跟自己较劲。",
      "Sitting still is hard today, so don't. Move, and the argument with yourself loses interest.",
    ],
    [
      "旧安排可能被打散，重新拼一遍，说不定更顺手。",
      "An old arrangement may come apart. Put it back together your way; it might fit better.",
    ],
  ],
  combination: [
    [
      "今天的地支和你的相合，商量事情比平时容易谈拢。",
      "Today's branch pairs up with yours: talking things over goes easier than usual.",
    ],
    [
      "适合和好的一天，先开口的那个人可以挑馆子。",
      "A good day for making up. Whoever speaks first gets to pick the restaurant.",
    ],
    [
      "有人会自然地坐到你旁边，聊聊近况就很好。",
      "Somebody will end up next to you without either of you planning it. Catch up.",
    ],
    [
      "事情愿意往一处凑，两件小事一趟办完。",
      "Things like to come in pairs today. Do two errands in one trip.",
    ],
  ],
  harmony: [
    [
      "今天的地支和你的同路，结伴做事省力，叫上那个一直想约的人。",
      "The day is walking your way. Do it in company, and ask the one you keep meaning to ask.",
    ],
    [
      "你和周围合得上拍，别人起个头，你就接得住。",
      "You're in step with everyone today. Somebody starts a sentence, and you can finish it.",
    ],
    ["一群人里你不用使劲，也有自己的位置。", "You have your place in the group today without even trying."],
    [
      "今天像一辆顺路的车，搭一段，省下的力气留到晚上。",
      "The day is headed in your direction. Catch a ride and save your legs.",
    ],
  ],
  friction: [
    [
      "今天和你有点别扭，小误会当天说开，别留着过夜。",
      "The day rubs you a little the wrong way. Clear up small misunderstandings before bedtime.",
    ],
    [
      "小事容易硌人，掏出来看看，多半只有米粒大。",
      "Small things may chafe today. Take them out and look: most are the size of a grain of rice.",
    ],
    ["话传一道就变味，要紧的当面说。", "Words spoil in transit today. Deliver the important ones in person."],
    [
      "别人的情绪会沾到你身上，出门走走，抖一抖。",
      "Other people's moods stick to you today. Take a walk and shake them off.",
    ],
  ],
  same: [
    [
      "今天的地支和你自己的一样，像照镜子，好习惯和倔脾气都看得见。",
      "Today's branch is your own. It's like a mirror: you'll see your good habits, and the stubborn ones.",
    ],
    [
      "今天你格外像你自己，去做只有你会做的那件事。",
      "You're very much yourself today. Do the thing only you do.",
    ],
    ["熟门熟路的一天，老办法够用。", "Familiar ground today. The old way still works."],
    [
      "今天的事你好像都演过一遍，这回可以改两句台词。",
      "Today feels like a rerun. You're allowed to change a line.",
    ],
  ],
};

/** Nobody tells a child of these. */
export const starsOfLove: readonly StarKey[] = ["tao_hua", "hong_luan"];

/** Stars that enter the day. */
export const starTexts: Record<StarKey, readonly Pair[]> = {
  tian_yi: [
    [
      "天乙贵人在今天：卡住的地方，问一问走过的人。",
      "Your Heavenly Yi Noble star is out: if you're stuck, ask someone who has been there.",
    ],
    [
      "天乙贵人在今天：有人伸手帮你，别急着说不用。",
      "Your Heavenly Yi Noble star is out: when someone offers a hand, don't say you're fine.",
    ],
    [
      "天乙贵人在今天：你也可能是别人的贵人，门多扶一会儿。",
      "Your Heavenly Yi Noble star is out. You may be somebody's lucky star yourself, so hold that door.",
    ],
  ],
  wen_chang: [
    [
      "文昌星在今天：写字、读书、改稿都顺手。",
      "Your Wen Chang Star is out: writing, reading and editing go more smoothly.",
    ],
    [
      "文昌星在今天：乱的事写下来，写着写着就顺了。",
      "Your Wen Chang Star is out: write the muddle down, and it sorts itself out on paper.",
    ],
    [
      "文昌星在今天：想说的话找得到词，趁机写那封难写的信。",
      "Your Wen Chang Star is out: the right words turn up, so write that difficult letter.",
    ],
  ],
  lu_shen: [
    [
      "禄神在今天：最熟手的活，最见效。",
      "Your Prosperity Star is out: the work you know best pays off most.",
    ],
    [
      "禄神在今天：好好吃饭，力气就在里面。",
      "Your Prosperity Star is out: eat properly. That's where the strength is.",
    ],
    [
      "禄神在今天：你的一技之长，正好有人用得着。",
      "Your Prosperity Star is out: somebody can use exactly what you're good at.",
    ],
  ],
  tao_hua: [
    [
      "桃花星在今天：你笑起来比平时多，有人会记住。",
      "Your Peach Blossom star is out: you smile more than usual, and somebody notices.",
    ],
    [
      "桃花星在今天：穿那件自己喜欢的。",
      "Your Peach Blossom star is out: wear the one you love, not the one that's sensible.",
    ],
    [
      "桃花星在今天：和人说话，眼睛多停一秒。",
      "Your Peach Blossom star is out: let a glance last one second longer.",
    ],
  ],
  yi_ma: [
    [
      "驿马星在今天：脚想动，换个地方坐坐也算数。",
      "Your Post Horse star is out: your feet want to go. Working from another chair counts.",
    ],
    [
      "驿马星在今天：出门前拍拍口袋，钥匙、手机、零钱。",
      "Your Post Horse star is out: pat your pockets before you leave. Keys, phone, wallet.",
    ],
    [
      "驿马星在今天：消息跑得快，转发之前先核实一下。",
      "Your Post Horse star is out: news travels fast, so check it before you pass it on.",
    ],
  ],
  hua_gai: [
    [
      "华盖星在今天：安静的角落比热闹更养你。",
      "Your Canopy Star is out: a quiet corner does you more good than a crowd.",
    ],
    [
      "华盖星在今天：看展、听曲、发一会儿呆，都算正事。",
      "Your Canopy Star is out: a gallery, some music or staring into space all count as work.",
    ],
    [
      "华盖星在今天：一个人吃饭，也挑个好位子。",
      "Your Canopy Star is out. Eating alone? Take the good table.",
    ],
  ],
  jiang_xing: [
    ["将星在今天：大家会等你先拿主意。", "Your General Star is out: people will look to you first."],
    [
      "将星在今天：带个头，功劳分着拿。",
      "Your General Star is out: take the lead, then spread the credit around.",
    ],
    [
      "将星在今天：声音不用大，站得稳就有人跟。",
      "Your General Star is out. No need to be loud: stand steady, and they'll follow.",
    ],
  ],
  hong_luan: [
    [
      "红鸾星在今天：有人想听你的声音，别只打字。",
      "Your Red Phoenix star is out: someone would rather hear your voice than read your texts.",
    ],
    ["红鸾星在今天：约会的时间留宽一点。", "Your Red Phoenix star is out: leave some room around that date."],
    [
      "红鸾星在今天：心动不用解释，先笑一下。",
      "Your Red Phoenix star is out: a flutter needs no explaining. Smile first.",
    ],
  ],
  tian_xi: [
    [
      "天喜星在今天：小小的好消息，也值得说出来。",
      "Your Heavenly Joy star is out: even small good news is worth telling.",
    ],
    [
      "天喜星在今天：替别人高兴一回，自己也轻快。",
      "Your Heavenly Joy star is out: be happy for someone and feel lighter yourself.",
    ],
    [
      "天喜星在今天：有件事会逗笑你，笑出声来吧。",
      "Your Heavenly Joy star is out: something will crack you up. Don't hold it in.",
    ],
  ],
};
