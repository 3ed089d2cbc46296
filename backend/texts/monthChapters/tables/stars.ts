/*
 * Holds the Chinese and English texts about the stars that fall in a month. A star's key leads to
 * its name and to two general lines, and an age group together with the key may lead to a line of
 * its own, meant to be tried before the general ones. Other pairs speak of the stars as a whole,
 * or of a month without any. The last one is a template whose placeholders go by name, not by
 * position, because Chinese puts {pillar} before {sign} and English the other way round. Its
 * English already says "your" before {pillar}, so the value put in must not bring an article or
 * another "your."
 */
import type { Pair } from "#/backend/texts/choose";
import type { AgeGroup } from "#/backend/texts/readers";
import type { StarKey } from "#/contract/extension";

/**
 * Every star key needs a name here and two lines in starLines, or the code won't compile.
 * ownStarLines is partial and gives no such warning: its child group covers all nine stars today,
 * but a tenth could be added without a line for children, and the lookup would then give
 * undefined. For teen and old, undefined is the normal case: both have their own text for tao_hua
 * and hong_luan only, so yi_ma has to come from the general lines. The shapes differ as well:
 * starLines gives two pairs to choose from, ownStarLines a single one, so a language index applied
 * directly to a starLines entry would pick a whole pair.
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
export const starLines: Record<StarKey, readonly [Pair, Pair]> = {
  tao_hua: [
    [
      "桃花管人缘：这个月别人容易记住你，也愿意答应你。想见谁，由你先约。",
      "Peach Blossom is for being liked: this month people remember you and are quick to say yes. If there's somebody you'd like to see, do the asking.",
    ],
    [
      "人缘好的一个月，别人愿意听你说。话说慢一点，先问对方好不好，好感留得久。",
      "People like having you around this month, and they listen. Talk a little slower, ask how they are first, and the good impression lasts.",
    ],
  ],
  yi_ma: [
    [
      "驿马是古时候送信的快马，管走动。这个月出门、搬东西都顺脚，行李少带一件。",
      "The Post Horse once carried letters, and it stands for being on the move. Trips and errands go well this month. Pack one thing less.",
    ],
    [
      "这个月坐不住，消息也来得快。计划里留两行空白，给临时改的行程。",
      "It's hard to sit still this month, and news travels fast. Leave two lines of your plan blank for what changes on the way.",
    ],
  ],
  hua_gai: [
    [
      "华盖是古时候的大伞，伞下只坐一个人：这个月你想静一静。挑一个问题想到底，或者把一门手艺捡回来。",
      "The Canopy was an emperor's umbrella, with room for one: this month you'd rather have some quiet. Think one question through, or pick up a craft you dropped.",
    ],
    [
      "独处的时候，你的主意最好。每星期留两个晚上，把门关上。",
      "Your best ideas come when you're alone. Keep two evenings a week, and close the door.",
    ],
  ],
  jiang_xing: [
    [
      "将星管带头：事情一乱，大家会先看你。不用提高声音，说清第一步就够了。",
      "The General is for taking the lead: when things get messy, people look at you first. You don't have to raise your voice. Just name the first step.",
    ],
    [
      "适合拍板的一个月。先定日子，再定做法，最后定谁来记。",
      "A good month for deciding things: first the date, then the how, and last of all who writes it down.",
    ],
  ],
  tian_yi: [
    [
      "贵人就是肯帮你的人：你卡住的地方，身边有人走过。开口问一句，比一个人闷着想快。",
      "The Noble stands for people who help: somebody near you has been where you're stuck. One question is quicker than working it out alone.",
    ],
    [
      "有人伸手的时候，别先说“不用”。接下来，过几天回他一杯茶。",
      "When somebody offers you a hand, don't say you're fine. Take it, and bring them a cup of tea in a few days.",
    ],
  ],
  wen_chang: [
    [
      "文昌管读书写字，这个月下笔顺。拖着没写的那一篇，挑一个上午写完。",
      "Wen Chang looks after reading and writing, and both come easily this month. Take whatever you've been meaning to write, and finish it in one morning.",
    ],
    [
      "适合学一样小东西：十个生词、一道菜、一段曲子。学会了，讲给一个人听。",
      "Learn something small: ten words, one dish, four chords. Then explain it to somebody.",
    ],
  ],
  lu_shen: [
    [
      "禄是古时候发的口粮，指养得住你的本事。这个月先做你最熟的那件，新花样等一等。",
      "This star stands for what feeds you, as a salary of grain once did: the thing you do best. Begin with that this month, and let new tricks wait.",
    ],
    [
      "手边已经有的东西，这个月特别好用。先数一数，再看缺什么。",
      "What you already have serves you well this month. Count it first, and then see what's missing.",
    ],
  ],
  hong_luan: [
    [
      "红鸾管心动和喜事，这个月你的心会软一点。喜欢谁，说出来；有伴的，照第一次约会那样再约一次。",
      "The Red Phoenix is for love and weddings, and your heart's a little softer this month. If you like somebody, say so. If you're with somebody, repeat your first date.",
    ],
    [
      "亲戚朋友里，可能有喜事要请你。答应下来，带一句真心的祝福去。",
      "Somebody in your family or among your friends may have something to celebrate. Say yes, and bring one sentence that you mean.",
    ],
  ],
  tian_xi: [
    [
      "天喜管小小的喜事，这个月家里会有值得庆祝的。蛋糕不用大，你自己也要在照片里。",
      "Heavenly Joy is for small things to celebrate, and there'll be one at home this month. The cake doesn't have to be big, but make sure you're in the picture.",
    ],
    [
      "这个月你容易笑。听来的好消息，当天就带回家讲。",
      "You laugh easily this month. When you hear good news, bring it home the same day.",
    ],
  ],
};

/** Some speak of love, and none of them to a child. */
export const ownStarLines: Partial<Record<AgeGroup, Partial<Record<StarKey, Pair>>>> = {
  child: {
    tao_hua: [
      "这个月大家爱找你玩。想跟谁玩，你先开口。",
      "Everybody likes to play with you this month. Ask first.",
    ],
    hong_luan: [
      "家里会热闹。客人来了，你去拿拖鞋。",
      "There'll be company at home. You can bring the slippers.",
    ],
    yi_ma: [
      "这个月你会到处跑，也许还会出远门。背包里放一样最喜欢的东西。",
      "You'll be out and about this month, and maybe go on a trip. Put one favorite thing in your backpack.",
    ],
    hua_gai: [
      "这个月你会想自己待着。给自己搭一个小帐篷，在里面看书、想事情。",
      "You'll like being by yourself this month. Build a little tent, and read or think in it.",
    ],
    jiang_xing: [
      "大家不知道玩什么的时候，会来问你。说一个你想玩的，再问他们好不好。",
      "When nobody knows what to play, they'll ask you. Say what you'd like, and then ask if they'd like it, too.",
    ],
    tian_yi: [
      "有什么不会的，这个月有人肯教你。走过去说：“请你帮帮我。”",
      "If there's something you can't do yet, somebody will help you this month. Go and say, “Could you help me, please?”",
    ],
    wen_chang: [
      "这个月认字、写字都学得快。每天学三个，晚上念给家里人听。",
      "Reading and writing come easily this month. Learn three words a day, and read them to your family at night.",
    ],
    lu_shen: [
      "你早就会的那件事，这个月做得最好。做一次给大家看，再教会一个人。",
      "What you've known for a long time, you do best this month. Show everybody, and then teach it to one person.",
    ],
    tian_xi: [
      "家里会有小小的好事。你来画一张画，挂在门上。",
      "There'll be something nice to celebrate at home. Draw a picture, and hang it on the door.",
    ],
  },
  teen: {
    tao_hua: [
      "这个月你人缘好，大家愿意叫上你。想跟谁一起，你先开口。",
      "People like having you around this month. If there's somebody you'd like to join, ask first.",
    ],
    hong_luan: [
      "家里或朋友那边会有热闹事。答应去，也帮着做一样。",
      "There'll be something to celebrate, at home or with friends. Go, and offer to do one thing for it.",
    ],
  },
  old: {
    tao_hua: [
      "桃花管人缘，这个月邻居和朋友都爱跟你说话。想见谁，请他来坐坐。",
      "Peach Blossom is for being liked, and people enjoy your company this month. If there's somebody you'd like to see, ask them over.",
    ],
    hong_luan: [
      "红鸾管喜事，这个月可能有人请你。穿上那件好看的，早一点去。",
      "The Red Phoenix is for weddings and birthdays, and you may be asked to one this month. Wear the nice jacket, and go early.",
    ],
  },
};

/**
 * Speaks of the stars as a kind and names none, so the same pair fits a month with one star as
 * well as a month with several. It says that each star is about one thing, and the lines above
 * bear this out: Peach Blossom is for being liked, the Post Horse for being on the move. A new
 * star should keep to one subject too, or this sentence stops being true.
 */
export const someStars: Pair = [
  "神煞是老历法里的外号，每颗只管一件事。",
  "These stars are nicknames from the old calendar, and each is about one thing.",
];
/**
 * Covers the month in which the list of stars is empty. The other tables have no key for "no
 * star," so without this pair there'd be nothing to look up. It states that no star reaches the
 * chart, so it stands in place of someStars and the star lines and would contradict them if shown
 * beside them. It has no placeholders and can be printed as it is, unlike starOrigin below, which
 * needs a star to be reckoned from a sign.
 */
export const noStars: Pair = [
  "这个月没有星走到你的命盘上，按平常的步子走就好。",
  "No star reaches your chart this month, so keep your usual pace.",
];

/** `{pillar}` holds `{sign}`, from which the star is reckoned. */
export const starOrigin: Pair = [
  "由{pillar}的{sign}推出，本月落在{branch}",
  "Counted from {sign} in your {pillar}; this month it falls on {branch}",
];
