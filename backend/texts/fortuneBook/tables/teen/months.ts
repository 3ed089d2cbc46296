/*
 * Gives teenagers their own wording for the twelve months, keyed by branch and built around the
 * school year. A month's theme is a short title, and its counsel is one concrete thing to do; both
 * tables cover all twelve branches. The third table goes further for the two summer months, with
 * passages by side of life and by easy or hard. It is partial on purpose of its type: 未 has all
 * four sides, 申 has career alone, so looking up another side of 申 gives undefined, and a caller
 * needs other text for it.
 */
import type { Pair } from "#/backend/texts/choose";
import type { OwnMonths } from "#/backend/texts/fortuneBook/keys";
import type { Passage } from "#/backend/texts/passage";
import type { Branch } from "#/lore/ganzhi";

/**
 * Titles rather than sentences, so neither language ends in a full stop. The keys run from 寅 to 丑,
 * the traditional order of the months, and not from 子, where the list of branches usually begins.
 * Lookup goes by key, so the order is there for reading; turning the entries into an array and
 * indexing it by a branch's usual position would shift the months. Each title follows the school
 * year: a new term at 寅, exams at 午, vacation at 未, almost school again at 申, and exams over at 丑.
 */
export const teenThemes: Record<Branch, Pair> = {
  寅: ["新学期，先把觉睡正", "New term: get your sleep back first"],
  卯: ["风大，正好出去跑", "Windy days: go out and run"],
  辰: ["雨多，屋檐底下好说话", "Rain outside, and good talks under a roof"],
  巳: ["天长了，放学别急着进屋", "Longer days: stay outside a little"],
  午: ["考试多，一科一科来", "Exam season: one subject at a time"],
  未: ["放假了，留几天什么也不排", "Vacation: leave a few days empty"],
  申: ["快开学了，先叫醒早晨的自己", "Almost school: practice getting up"],
  酉: ["换了座位，认认前后左右", "New seats: meet the people around you"],
  戌: ["天凉了，练一样会出汗的", "Cooler days: do something that makes you sweat"],
  亥: ["天黑得早，先动一动再写作业", "Early dark: move first, then do your homework"],
  子: ["夜长，聊点考试以外的", "Long nights: talk about anything but school"],
  丑: ["考完了，好好歇", "Exams are over: rest, and mean it"],
};

/**
 * Most counsels carry out the title under the same branch, so change the two together. 寅 says to
 * get your sleep back, and its counsel goes to bed ten minutes earlier each day: ten minutes on
 * Monday, fifty by Friday. 未 says to leave a few days empty, and its counsel keeps three days free
 * of study and plans on the fourth. The entries are passages, not bare pairs, so the sentence sits
 * under text; none of them sets advice. Spoken words use curly quotes, as in 丑, because a straight
 * double quote would end the string.
 */
export const teenCounsels: Record<Branch, Passage> = {
  寅: {
    text: [
      "开学头一个星期，每天早睡十分钟，到星期五就顺了。",
      "In the first week of school, go to bed ten minutes earlier every day. By Friday, mornings are fine.",
    ],
  },
  卯: {
    text: [
      "最闷的那一科，换个地方学：操场边上，阳台上，站着念出声来。",
      "Take your most boring subject somewhere else: the playground, the balcony, out loud and on your feet.",
    ],
  },
  辰: {
    text: [
      "下雨放学，跟人共一把伞，走到路口就认识了。",
      "When it rains after school, share an umbrella. By the corner, you'll know each other.",
    ],
  },
  巳: {
    text: [
      "放学以后，在外面待够半个钟头再回家，作业写得反倒快。",
      "Stay outside for half an hour before you go home. The homework gets done faster.",
    ],
  },
  午: {
    text: [
      "一天只复习两科。睡前挑一题讲给家里人听，讲得通就关灯。",
      "Review two subjects a day and no more. At bedtime, explain one question to somebody at home. If they get it, turn off the light.",
    ],
  },
  未: {
    text: [
      "头三天什么也不学。第四天把作业全摊开，数数有几样，分到各个星期去。",
      "Don't study at all for the first three days. On the fourth, lay out everything you have to do, and spread it over the weeks.",
    ],
  },
  申: {
    text: [
      "把书包倒空，只装回头一个星期用得着的。",
      "Empty your school bag, and put back only what you need in the first week.",
    ],
  },
  酉: {
    text: [
      "问问坐你旁边的人，午饭在哪儿吃，跟着去一回。",
      "Ask the person next to you where they have lunch, and go along once.",
    ],
  },
  戌: {
    text: [
      "一周两回，每回练到脸红为止，跟不跟得上别人都算。",
      "Twice a week, move until your face is red. It counts even if you come in last.",
    ],
  },
  亥: {
    text: [
      "趁天亮先在外面动半个钟头。回来从最不想写的那科写起，只写十分钟。",
      "Use the last daylight for half an hour outside. Then begin with the homework you like least, for ten minutes.",
    ],
  },
  子: {
    text: [
      "这一年你最得意的三件事，写在一张卡片上，贴在书桌前面。",
      "Write the three things you're proudest of this year on a card, and put it up over your desk.",
    ],
  },
  丑: {
    text: [
      "卷子先放三天再看。亲戚问成绩，就说：“考完啦，您最近怎么样？”",
      "Leave the tests alone for three days. If your relatives ask about grades, say, “All done! And how have you been?”",
    ],
  },
};

/** Vacation, and the month in which school begins again. */
export const teenSummer: OwnMonths = {
  未: {
    career: {
      easy: {
        text: [
          "放假了，想学什么自己挑，学得最快。选一样开学前能露一手的：一道菜，一首曲子，一百米自由泳。",
          "It's vacation, and you learn fastest when you choose the subject. Pick something you can show by the time school starts: a dish, a song, a hundred meters of freestyle.",
        ],
        advice: ["begin"],
      },
      hard: {
        text: [
          "假期作业提不起劲，不做又老惦记。吃完早饭做二十分钟，合上本子，剩下的一整天都归你。",
          "Vacation homework nags at you until it's done. Do twenty minutes right after breakfast and close the book. The rest of the day's yours.",
        ],
      },
    },
    wealth: {
      easy: {
        text: [
          "放了假，正有空打理自己的东西。把书包倒空洗一回，从最底下翻出来的，挑一样留作这一年的纪念。",
          "Vacation gives you time for your things. Empty your school bag and wash it, and keep one thing from the very bottom as a souvenir of the year.",
        ],
      },
      hard: {
        text: [
          "一放假，零花钱就像冰棍，化得特别快。把这个月的分进四个信封，一星期拆一个。",
          "On vacation, your allowance melts like a popsicle. Put this month's money in four envelopes, and open one a week.",
        ],
        advice: ["keep"],
      },
    },
    love: {
      easy: {
        text: [
          "跟朋友正合得来，这下时间也有了。傍晚凉快了，约出来野餐、看星星，跟家里说好几点回。",
          "You and your friends get along well, and there's finally time. Meet when the evening cools down, for a picnic or to look at the stars, and tell your family when you'll be back.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "放了假，跟朋友容易断了联系，好像人人都在外面玩，只有你在家。给一个人寄张明信片，没出远门也能寄。",
          "During vacation, friends lose touch a little, and it looks as if everybody's having fun without you. Send one of them a postcard. You can do that from home, too.",
        ],
        advice: ["speak"],
      },
    },
    health: {
      easy: {
        text: [
          "身体舒服，觉也睡够了。趁早上凉快动一动；想游泳，就去有救生员的地方。",
          "You feel good, and you've caught up on sleep. Get moving in the morning, while it's cool. If you'd like to swim, go where there's a lifeguard.",
        ],
      },
      hard: {
        text: [
          "天热，又睡得晚，人就没了力气。中午待在屋里，水放在手边，今晚十点半关灯。头晕、恶心，马上告诉大人。",
          "It's hot, you're up late, and you have no energy. Stay inside at noon, keep water next to you, and turn your light off at ten thirty. If you're dizzy or feel sick, tell a grown-up at once.",
        ],
        advice: ["rest"],
      },
    },
  },
  申: {
    career: {
      easy: {
        text: [
          "开学前后，你比平时更想知道新学期教什么。翻翻新课本，找出最想上的那一页，折个角。",
          "School starts again around now, and you're curious about what's coming. Look through a new textbook, and mark the page you'd like to get to.",
        ],
      },
      hard: {
        text: [
          "开学前后，心里有点发紧，早上也起不来。从今天起，闹钟每天拨早十分钟。要是愁得睡不着，告诉爸爸或妈妈。",
          "School starts again around now, and it makes you nervous. Set your alarm ten minutes earlier each day. If you're too worried to sleep, tell a parent.",
        ],
      },
    },
  },
};
