/*
 * Supplies fixed month wording in two languages, Chinese first and English second in each pair,
 * with no logic of its own. Short theme lines are looked up directly: by god and ease, by kin
 * group and ease for the year's last two months, or as the single pair for a hard year's worst
 * month. Counsels work differently: a month kind yields a list of four to nine passages, so a
 * caller still has to pick one, and position in the list carries meaning. Some passages also carry
 * advice tags beside their text. The imports are type-only, so loading these tables pulls in no
 * other module at run time.
 */
import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Ease, MonthKind } from "#/backend/texts/fortuneBook/keys";
import type { Passage } from "#/backend/texts/passage";

/**
 * Two keys reach a line: the god, then the ease. For example, grownThemes["食神"].hard is the pair
 * whose index 0 is "兴致高，样样少一点" and index 1 is "High spirits: have a little less of everything".
 * The nested Record makes the compiler demand an entry for each god under both easy and hard, so a
 * lookup with valid keys needs no fallback, and a new member in either union breaks the build here
 * until its wording is added. The Chinese keys must match the TenGod spelling character for
 * character. Unlike the first heavy counsel, which contains {nextDay} in both languages, these
 * lines hold no placeholders and read as finished text.
 */
export const grownThemes: Record<TenGod, Record<Ease, Pair>> = {
  比肩: {
    easy: ["有人同路，照自己的步子走", "Good company, at your own pace"],
    hard: ["各有各的主意，别硬碰", "Everybody's stubborn: let the small things go"],
  },
  劫财: {
    easy: ["人多热闹，大家一起做", "A full house, and many hands"],
    hard: ["找你的人多，给自己留一份", "Everybody wants a share: keep one for yourself"],
  },
  食神: {
    easy: ["慢慢做，做出滋味来", "Slow work, good food, good company"],
    hard: ["兴致高，样样少一点", "High spirits: have a little less of everything"],
  },
  伤官: {
    easy: ["点子正多，挑最好的拿出来", "Full of ideas: bring out the best one"],
    hard: ["话到嘴边，数到三", "A sharp tongue: count to three"],
  },
  偏财: {
    easy: ["机会在门外，出去走走", "The chances are outside: go and meet them"],
    hard: ["样样想试，只挑一样", "You want to try it all: pick one"],
  },
  正财: {
    easy: ["一件一件做，样样有着落", "One thing after another, and all of it gets done"],
    hard: ["活干不完，到点就收工", "The work won't end, so end the day"],
  },
  偏官: {
    easy: ["有压力，也有胆量", "Some pressure, and the nerve for it"],
    hard: ["人人都催，一次只做一件", "Everybody's pushing: one thing at a time"],
  },
  正官: {
    easy: ["说好的事，一件件兑现", "A good month for keeping promises"],
    hard: ["白天照规矩，晚上松一松", "Rules by day, and an easy evening"],
  },
  偏印: {
    easy: ["关上门，就想得通", "Close the door, and think it through"],
    hard: ["想得太多，动手试一次", "Too much thinking: try it once"],
  },
  正印: {
    easy: ["有人肯教，尽管问", "Somebody's glad to teach you: ask"],
    hard: ["靠着别人久了，自己走两步", "You've leaned on others for a while: take two steps alone"],
  },
};

/** The hardest month of the year, when it is a hard one. */
export const hardestTheme: Pair = [
  "担子最重的时候，先放下一件",
  "The load is heaviest now: put one thing down",
];

/** Of the last two months. */
export const winterThemes: Record<KinGroup, Record<Ease, Pair>> = {
  peers: {
    easy: ["年底，正好找老朋友", "The end of the year, and old friends"],
    hard: ["别跟人比，照自己的过", "No comparing: do it your own way"],
  },
  output: {
    easy: ["亲手做点什么，拿给人看", "Make something, and let people see it"],
    hard: ["说得多，歇得少，把话留一半", "You give a lot away: save half of it"],
  },
  wealth: {
    easy: ["算算家底，心里踏实", "Count what you have, and enjoy it"],
    hard: ["要花钱的地方多，挑着来", "Everything costs money now: choose"],
  },
  officer: {
    easy: ["把答应的事交清，轻身过年", "Finish what you promised, and start the year light"],
    hard: ["赶着交差，也要睡够", "Deadlines, yes, and a night's sleep"],
  },
  resource: {
    easy: ["有人照应，正好养一养", "Well looked after: rest and get stronger"],
    hard: ["等人来帮，不如先说一声", "Waiting for help? Say what you need"],
  },
};

/** The first of each list is for the month that is most of its kind. */
export const grownCounsels: Record<MonthKind, readonly Passage[]> = {
  good: [
    {
      text: [
        "要请教的、要谈的、要定的，都往这里排，一周一件。",
        "Bring your questions, talks and decisions here, one a week.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "想了很久的那件事，去打听一下：多少钱，几个月，还有没有位子。",
        "Ask about something you've wanted for ages: what it costs, how long it takes, and if there's a place left.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "该归你的，开口要：欠着的假，说好的钱，成果上的名字。",
        "Ask for what's yours: the days off, the money you were promised, your name on the work.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "请一位你佩服的人喝杯茶，问当年是怎么起步的。",
        "Buy a cup of coffee for somebody you admire, and ask how they started.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "挑一件下个月才要交的，趁现在有劲，做掉一半。",
        "Take something that isn't due until next month, and do half of it while it's easy.",
      ],
    },
    {
      text: [
        "家里多半有件坏了很久、你一直绕着走的东西，趁现在叫人来修。",
        "There's probably something at home that you've been stepping around for months. Get it fixed.",
      ],
    },
    {
      text: [
        "事情做得快，就会空出时间来。留一个下午空着，别急着填满。",
        "Work goes faster in a month like this, and some afternoon comes free. Leave it free.",
      ],
      advice: ["rest"],
    },
    {
      text: [
        "有一位帮过你的人，大概还不知道事情后来怎样。去告诉人家结果。",
        "Somebody who helped you has probably never heard how it turned out. Tell them.",
      ],
    },
    {
      text: [
        "挑一个晚上，写下这一年做成的三件事。累的时候，拿出来看。",
        "Take an evening to write down three things that went well this year. Read them again when you're tired.",
      ],
    },
  ],
  outside: [
    {
      text: [
        "有人来邀，看着轻松，底下有活：问清要花几个晚上，再点头。",
        "What looks easy has work underneath. When you're asked to join something, find out how many evenings it takes before you nod.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "好看的那一半不急，先做没人看见的：对数字，备材料，试设备。",
        "Do the invisible half of the work first: check the figures, get the materials, test the machine.",
      ],
    },
    {
      text: [
        "日历看着空，路上和等人都没算进去。两件事之间，空出半个钟头。",
        "Your calendar forgets traffic and waiting rooms. Leave half an hour between one thing and the next.",
      ],
    },
    {
      text: [
        "说得再好听，也问一句：做到一半有人走了，谁接？",
        "However good it sounds, ask one more thing: if somebody drops out halfway, who takes over?",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "开工以前，先约好收工的日子，写给每个人看。",
        "Before you start, agree on the day it ends, and write it down where everybody can see it.",
      ],
    },
  ],
  inside: [
    {
      text: [
        "开头看着不妙的事，先别下结论，放到月中再看。",
        "If something starts badly, don't judge it yet. Look at it again in the middle of the month.",
      ],
    },
    {
      text: [
        "有条消息一直没敢点开，就点开看看。十有八九，没有你想的那么吓人。",
        "If there's a letter you've been avoiding, open it. The worst part is usually the envelope.",
      ],
    },
    {
      text: [
        "帮得上忙的人就在旁边，只是不知道你卡住了。说给大家听，看谁接话。",
        "There's help around, and it doesn't raise its hand. Say out loud where you're stuck, and see who answers.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "有人嚷嚷，先别跟着急。去问真正动手的那位，事情到底怎样。",
        "When somebody makes a fuss, don't get upset as well. Ask the person who does the actual work how things really are.",
      ],
    },
  ],
  heavy: [
    {
      text: [
        "先减后加，今天就从日程里划掉一件事。{nextDay}换了月，回头看看划掉的那件，多半已经不用做了。",
        "Take one thing off your calendar today. On {nextDay}, when the month changes, look at what you crossed out. It has probably taken care of itself.",
      ],
    },
    {
      text: [
        "谁说“你顺便……”，就问一句：能不能下个月？",
        "Whenever somebody says “while you're at it,” ask if it can wait a month.",
      ],
    },
    {
      text: [
        "每天只定一件非做不可的，午饭以前做完，后面的都算多出来的。",
        "Choose one thing a day that has to be done, and do it before lunch. The rest is extra.",
      ],
    },
    {
      text: [
        "每天头一个钟头不回消息，先做自己手上的事。",
        "Don't answer messages in the first hour of the day. Get something of your own done first.",
      ],
    },
    {
      text: [
        "早饭天天一样，衣服头天晚上备好，出门前少拿两个主意。",
        "Have the same breakfast all month, and put out your clothes at night. That's two decisions less before nine.",
      ],
    },
    {
      text: [
        "找个肯听的人，一周让你抱怨十分钟，下回换你听。",
        "Find somebody who'll listen to you complain for ten minutes a week. Then listen to theirs.",
      ],
    },
  ],
  plain: [
    {
      text: [
        "养一个小习惯：每天同一个钟点，五分钟。",
        "Choose one small habit, and give it five minutes at the same time every day.",
      ],
    },
    {
      text: [
        "留一个下午办杂事：改密码，备份照片，清掉过期的药。",
        "Give one afternoon to the dull things: passwords, a backup of your photos, the old pills in the cabinet.",
      ],
    },
    { text: ["给一位你喜欢的人打个电话，不为什么事。", "Call somebody you like, for no reason at all."] },
    {
      text: [
        "不用给自己找大事做。照常上班，照常买菜，月底你会发现，攒下了力气。",
        "Don't go looking for a big project. Do the usual things in the usual way, and save your energy for later.",
      ],
    },
    {
      text: [
        "把手机里三个月没打开过的软件删掉，找起东西来快多了。",
        "Delete the apps you haven't opened in three months. You'll find the others faster.",
      ],
    },
    {
      text: [
        "换一条路回家，看看街上多了什么，少了什么。",
        "Take a different way home, and see what's new on the street and what's gone.",
      ],
    },
  ],
};
