/*
 * Supplies day advice built around errands, neighbors, meals, medicine and rest, as one constant
 * table without logic. The path to a sentence is day key, then best or weakest, then a position in
 * a list of two, then language, where index 0 is Chinese and index 1 is English. Both entries in a
 * list speak for the same side of the day, so either can stand in for the other. The optional
 * advice tag sits beside the text and sums up what the sentence asks for, so a change to the
 * action may call for a change to the tag.
 */
import type { SidesOfDays } from "#/backend/texts/day/keys";

/**
 * Several entries give just the action and leave the side unsaid, so their place in the table
 * carries the meaning. 劫财.weakest[0] says to count your change and never mentions that money is
 * the weak side; under another key it would still read well but no longer fit the day. Lines about
 * remedies, pills or feeling unwell point to the doctor in both languages, as in 比肩.weakest[1],
 * 伤官.weakest[1] and 偏财.weakest[0]; keep that when rewording. Tags are present on 27 of the 40
 * entries. 正财 has one on all four, while 正印 has one on just weakest[0], so expect gaps.
 */
export const oldSides: SidesOfDays = {
  比肩: {
    best: [
      {
        text: [
          "四样里和人来往最轻松，吃过晚饭，找个人说说话。",
          "People are the easiest part of today, so have a chat with somebody after dinner.",
        ],
        advice: ["out"],
      },
      {
        text: [
          "四样里和人来往最舒心，找个老伙伴，说说从前的事。",
          "Company is the best part of today. Talk with an old friend about the old days.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "花钱的事最容易看走眼，贵的东西改天再买。",
          "Money is where mistakes happen most easily, so buy nothing expensive.",
        ],
        advice: ["wait"],
      },
      {
        text: [
          "钱上容易跟着别人买，保健品要先问过医生。",
          "It's easy to buy what your friends buy. Before you get any remedy, ask your doctor.",
        ],
        advice: ["wait"],
      },
    ],
  },
  劫财: {
    best: [
      {
        text: [
          "碰见邻居，多站五分钟，聊聊天气也行。",
          "If you meet a neighbor, stop for five minutes, even if it's only about the weather.",
        ],
        advice: ["out"],
      },
      {
        text: [
          "四样里和人来往最好，熟人来了，就留他喝杯茶。",
          "Company is the best part of today. If a friend drops by, offer them tea.",
        ],
      },
    ],
    weakest: [
      {
        text: ["找回来的零钱，当面数一遍再走。", "Count your change before you leave the counter."],
        advice: ["keep"],
      },
      {
        text: [
          "钱要看紧，出门只带今天用得着的。",
          "Money needs watching. Take along only what you'll need today.",
        ],
        advice: ["keep"],
      },
    ],
  },
  食神: {
    best: [
      {
        text: [
          "给惦记你的人发张照片，不用等过节。",
          "Send a photo to somebody who thinks of you. It doesn't have to be a holiday.",
        ],
        advice: ["speak"],
      },
      { text: ["你说的故事大家爱听，再讲一个。", "People like your stories today, so tell another."] },
    ],
    weakest: [
      {
        text: [
          "做事容易累，做完一件，坐一会儿再做下一件。",
          "Work tires you quickly, so sit down for a while between one job and the next.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "做事容易忘，要走开，先关火。",
          "It's easy to lose track today. Before you leave the kitchen, turn off the stove.",
        ],
      },
    ],
  },
  伤官: {
    best: [
      {
        text: [
          "有熟人来约你，就去坐坐，早去早回。",
          "If an old friend invites you, go, and come home early.",
        ],
        advice: ["out"],
      },
      {
        text: [
          "四样里和人来往最有意思，你会的那样手艺，教人一招。",
          "People are the most interesting part of today. Show somebody a trick you know.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "要爬高的、搬重的，都留着，等有人来再做。",
          "Leave whatever is high up or heavy until somebody can help.",
        ],
        advice: ["wait"],
      },
      {
        text: [
          "做事一急就出错，药照医生写的吃，别凭记性。",
          "Hurry makes mistakes. Take your pills by what the doctor wrote, and not from memory.",
        ],
      },
    ],
  },
  偏财: {
    best: [
      {
        text: [
          "四样里钱的事最有头绪，把这星期花掉的加一加。",
          "Money makes the most sense today, so add up what you spent this week.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "钱的事今天看得清，水电费一起付掉。",
          "Money is clear to you today, so pay the utility bills all at once.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "身体容易乏，起身慢一点，中午躺一会儿。不舒服就看医生，别拖。",
          "You may tire easily, so get up slowly and lie down after lunch. If you feel unwell, see a doctor, and don't put it off.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "身体最容易累，出门一趟，回来就歇。",
          "Your body tires first. After one trip out, have a rest.",
        ],
        advice: ["rest"],
      },
    ],
  },
  正财: {
    best: [
      {
        text: [
          "打开一个柜子，过期的药和吃的，今天清出来。",
          "Open one cupboard, and take out the food and medicine that are past their date.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "四样里钱最有数，先写好单子，照单子买。",
          "You're at your best with money today. Write a shopping list, and stick to it.",
        ],
        advice: ["keep"],
      },
    ],
    weakest: [
      {
        text: [
          "出门带瓶水，累了就坐下，这趟车赶不上还有下一趟。",
          "If you go out, take some water along, sit down when you're tired, and let the bus go. There'll be another.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "站久了腿会酸，择菜、叠衣服都坐着做。",
          "Your legs get tired. Sit down to peel vegetables or fold the laundry.",
        ],
        advice: ["rest"],
      },
    ],
  },
  偏官: {
    best: [
      {
        text: [
          "四样里办事最顺，要办的放在上午，下午歇着。",
          "Errands go best today, so do them in the morning and take the afternoon off.",
        ],
        advice: ["begin"],
      },
      {
        text: [
          "做事今天最顺手，有一封没回的信，就回了它。",
          "You get things done today. If there's a letter you haven't answered, write back.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "小辈的事问一句就好，主意让他们自己拿。",
          "Ask the younger people how things are going, and keep your advice until they want it.",
        ],
        advice: ["hold"],
      },
      {
        text: [
          "有人说话冲，不用当场回，喝口茶再说。",
          "If somebody's rude, you don't have to answer at once. Have some tea first.",
        ],
        advice: ["wait"],
      },
    ],
  },
  正官: {
    best: [
      {
        text: [
          "证件和病历放进同一个袋子，下次找起来快。",
          "Put your ID and your medical papers in one folder, and you'll find them next time.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "四样里办事最有条理，明天要办的，写在日历上。",
          "You're well organized today. Put tomorrow's errands on the calendar.",
        ],
      },
    ],
    weakest: [
      {
        text: ["电话里说不拢的，别争，等见面再说。", "Don't argue on the phone. It's easier face to face."],
        advice: ["wait"],
      },
      {
        text: [
          "和人容易太客气，要人帮忙就直说。",
          "You may be too polite today. If you need a hand, say so.",
        ],
        advice: ["ask"],
      },
    ],
  },
  偏印: {
    best: [
      {
        text: [
          "四样里身体最好，路平的话，走着去买菜。",
          "Health scores highest, so if the way is level, walk to the store.",
        ],
        advice: ["out"],
      },
      {
        text: [
          "身体今天最安稳，坐在窗边晒一会儿太阳。",
          "Your body's at ease today. Sit in the sun by the window for a while.",
        ],
        advice: ["rest"],
      },
    ],
    weakest: [
      {
        text: [
          "听见不中听的话，不用接，当没听清。",
          "If somebody says something foolish, pretend you didn't hear it.",
        ],
        advice: ["accept"],
      },
      {
        text: [
          "心里闷，就打个电话，说说天气也好。",
          "If it gets too quiet, call somebody, even if it's only about the weather.",
        ],
      },
    ],
  },
  正印: {
    best: [
      {
        text: [
          "胃口不错，中午添一样爱吃的菜。",
          "Your appetite is good, so add something you love to lunch.",
        ],
      },
      {
        text: [
          "四样里身体最好，坐着转转脚踝，左十圈，右十圈。",
          "Health is your best side today. Sit down and turn your ankles, ten times each way.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "四样里和人来往最费神，见一个就够。",
          "Company takes the most out of you today, so see one person and leave it at that.",
        ],
        advice: ["in"],
      },
      {
        text: [
          "别人的主意听着就好，不一定照做。",
          "Listen to everybody's advice. You don't have to follow it.",
        ],
      },
    ],
  },
};
