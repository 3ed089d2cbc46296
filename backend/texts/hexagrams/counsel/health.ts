/*
 * Supplies the wording for health questions, grouped by the stance the advice takes and then by
 * its role: an observation in says, something to do in act, something to drop in leave. Nothing is
 * computed here, so a reader indexes straight down to a pair and takes the Chinese or the English
 * half. The two halves express one thought but aren't word-for-word translations, and a change to
 * one usually calls for a look at the other. The advice stays with rest, routine, noting symptoms
 * and going to a doctor, and it names no drug or dose.
 */
import type { Counsel } from "./counsel";

/**
 * Keep the limit that help.says[1] puts into words: a hexagram can keep the reader company but
 * can't examine anyone. Several stances send the reader on to a doctor, among them go, help and
 * say, and a new entry that offered a diagnosis would contradict them. Numbers must agree across a
 * pair: hold.act[0] has 七天 and "seven days", mend.act[1] has 五天 and "five days". Other details may
 * differ, as in back.leave[1], where only the English mentions 2 a.m. Words like "tonight" count
 * from the moment of reading, so text that is stored and shown later shifts its meaning.
 */
export const health: Counsel = {
  wait: {
    says: [
      [
        "身体恢复有自己的日程，催它，它反而请假。",
        "The body heals on its own schedule. Rush it, and it takes a day off.",
      ],
      [
        "好转常常先从睡得沉一点开始，别的会慢慢跟上。",
        "Recovery often starts with deeper sleep. The rest follows.",
      ],
    ],
    act: [
      [
        "按医生或计划说的天数来，一天也不提前。",
        "Keep to the number of days you were told, and don't cut it short.",
      ],
      ["今天吃清淡点，早点关灯。", "Eat lightly today, and turn the lights off early."],
    ],
    leave: [
      ["每天上秤或查症状。", "daily weighing or looking up symptoms."],
      ["一天量五次。", "measuring five times a day."],
    ],
  },
  go: {
    says: [
      [
        "一直想约的检查，约上了，担心就去掉一半。",
        "Book the checkup you keep thinking about, and half the worry is gone.",
      ],
      [
        "要问医生的话先写下来，问出口的那一刻，心就落地一半。",
        "Write down what you want to ask the doctor. Once you've asked, half the worry settles.",
      ],
    ],
    act: [
      ["今天就把该做的检查或复诊约好。", "Make that appointment today."],
      ["把要问医生的话写成三条，带着去。", "Write down three questions for the doctor, and take them along."],
    ],
    leave: [
      ["“忙完这阵再说”。", '"once things calm down."'],
      ["怕查出什么。", "being afraid of what they'll find."],
    ],
  },
  hold: {
    says: [
      [
        "起床、吃饭、睡觉的钟点稳住了，别的药才使得上劲。",
        "Keep steady hours for getting up, eating and sleeping. Everything else works better on top of that.",
      ],
      ["已经有用的办法，别因为单调就换。", "It works. Don't change it because it's dull."],
    ],
    act: [
      ["选一个睡觉的时间，连守七天。", "Choose a bedtime, and keep it for seven days."],
      ["每天同一时间出门晒十分钟太阳。", "Get ten minutes of daylight at the same hour every day."],
    ],
    leave: [
      ["新出的偏方。", "the latest miracle cure."],
      ["三天两头换方案。", "a new plan every few days."],
    ],
  },
  back: {
    says: [
      [
        "有些饭局、有些熬夜，推掉就是在养身体。",
        "Some dinners and late nights are worth turning down. That's health care, too.",
      ],
      ["身体已经说了好几次“不”，这回听它的。", "Your body has said no several times. This time, listen."],
    ],
    act: [
      ["推掉这周一个会让你晚睡的安排。", "Cancel one plan this week that would keep you up late."],
      ["把晚上九点以后留给身体。", "Give the hours after nine to the body."],
    ],
    leave: [
      ["硬撑着的体面。", "keeping up appearances."],
      ["“就这一次”的熬夜。", '"just this once" at 2 a.m.'],
    ],
  },
  help: {
    says: [
      [
        "难受就说难受，有人陪着去医院，路会短一截。",
        "If it hurts, say so. With somebody beside you, the way to the doctor is shorter.",
      ],
      [
        "这件事要听医生的，卦能陪你想，不能替你看病。",
        "This is one for a doctor. A hexagram can keep you company, but it can't examine anyone.",
      ],
    ],
    act: [
      [
        "把不舒服记成三行，带去问医生。",
        "Write the symptoms down in three lines, and take them to a doctor.",
      ],
      ["请一个人陪着去检查。", "Ask someone to come along to the appointment."],
    ],
    leave: [
      ["在网上给自己看病。", "diagnosing by search engine."],
      ["瞒着家里人。", "keeping it from the family."],
    ],
  },
  care: {
    says: [
      [
        "小信号值得看一眼：睡不好、没胃口、总在同一处疼。",
        "Small signals deserve a look: bad sleep, no appetite, always the same sore spot.",
      ],
      ["疼痛要是一直不走，就别再等它自己走。", "If a pain stays, don't wait for it to leave by itself."],
    ],
    act: [
      [
        "记下它什么时候来、多久、多重，连记三天。",
        "For three days, note when it comes, how long it lasts and how strong it is.",
      ],
      ["检查一遍正在吃的药和剂量。", "Check the medicines in use, and their doses."],
    ],
    leave: [
      ["“我身体一向很好”。", '"I\'ve always been healthy."'],
      ["朋友吃了有效的药。", "pills that worked for a friend."],
    ],
  },
  mend: {
    says: [
      [
        "亏的是觉，补的就该是觉，别拿咖啡抵。",
        "What's missing is sleep, so pay it back in sleep. Coffee doesn't count.",
      ],
      ["从一顿正常的晚饭改起，比列一张健康计划快。", "Change one dinner. It's quicker than a health plan."],
    ],
    act: [
      ["今晚把手机放到卧室外面。", "Leave your phone outside the bedroom tonight."],
      ["晚饭提前一小时，连试五天。", "Have dinner an hour earlier, five days in a row."],
    ],
    leave: [
      ["周末一次补回来的念头。", "making up for it all on the weekend."],
      ["责怪身体不争气。", "blaming the body."],
    ],
  },
  give: {
    says: [
      [
        "照顾别人的人也要有人照顾，把班轮一轮。",
        "Whoever takes care of others needs care as well. Take turns.",
      ],
      [
        "对身体宽一点，它不是一台要考核的机器。",
        "Go easy on the body. It isn't up for a performance review.",
      ],
    ],
    act: [
      [
        "请人替你半天，用来躺着或晒太阳。",
        "Have someone take over for half a day, and lie down or sit in the sun.",
      ],
      [
        "给照顾人的那位泡杯茶，换他歇一会儿。",
        "Make tea for whoever does the caring, and take over for a while.",
      ],
    ],
    leave: [
      ["因为休息而内疚。", "feeling guilty about resting."],
      ["什么都不让别人做。", "letting nobody help."],
    ],
  },
  say: {
    says: [
      [
        "心里压着的事，身体会替你说，不如你自己先说。",
        "What you keep inside, the body will say for you. Better to say it yourself.",
      ],
      [
        "告诉家里人实情，他们猜的往往更吓人。",
        "Tell your family how things are. What they imagine is usually worse.",
      ],
    ],
    act: [
      ["找个人说说这阵子最累的是什么。", "Tell someone what has been wearing you out."],
      ["把最担心的那一点，直接问医生。", "Ask the doctor straight out about what worries you most."],
    ],
    leave: [
      ["“没事，我很好”。", '"I\'m fine."'],
      ["自己吓自己的想象。", "pictures that frighten you."],
    ],
  },
  stop: {
    says: [
      [
        "弦已经太紧了，今天的任务就是什么任务也没有。",
        "The string is too tight. Today's task is to have none.",
      ],
      ["运动、节食、加班，三样里先停一样。", "Exercise, dieting, overtime: stop one of them."],
    ],
    act: [
      ["今晚十点前躺下，明天不设闹钟就更好。", "Be in bed by ten tonight, and skip the alarm if you can."],
      ["取消今天一件不急的事，拿来补觉。", "Cancel something that can wait, and sleep instead."],
    ],
    leave: [
      ["带病坚持。", "working through it."],
      ["咖啡顶着的下午。", "an afternoon held up by coffee."],
    ],
  },
};
