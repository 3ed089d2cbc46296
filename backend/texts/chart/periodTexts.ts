/*
 * Chooses the short text for one luck period, fitted to the age of the person who reads it.
 * periodText works out the period's ten god, whether the period is easy or hard, and how old the
 * reader is in the given year. From these it picks one of four tables: years to come for the
 * young, childhood, late years, or the common texts of the edition. The order of its tests decides
 * where more than one table would fit. It returns both languages, and the caller chooses between
 * them.
 */
import { fitOf } from "#/backend/chart/fit";
import type { LuckPeriod } from "#/backend/chart/luck";
import type { NatalChart } from "#/backend/chart/natal";
import { stemOf, type TenGod, tenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import { easyFrom } from "#/backend/texts/edition/road";
import { periods } from "#/backend/texts/edition/tables/luck";
import { ageGroupAt, isYoung } from "#/backend/texts/readers";

/**
 * The second key of the tables for years to come and for late years, and of the common periods as
 * well. The childhood table has no such split; it goes by past and now, because there it matters
 * more whether the years are over than how well they fit.
 */
type Ease = "easy" | "hard";

/** The first ten years begin with the school bag: as one looks back on them, and while they run. */
const childhoods: Record<TenGod, { past: Pair; now: Pair }> = {
  比肩: {
    past: [
      "小时候你大概总说“我自己来”，也有一个不肯分开的朋友。现在要帮手，找那样的人。",
      "You probably said “let me do it” a lot as a child, and had one friend you wouldn't leave. When you need a hand today, look for somebody like that.",
    ],
    now: [
      "这几年你爱说“我自己来”，身边也有好伙伴。做不动的时候，两个人一起试。",
      "These are years of “let me do it,” with good friends around. When it's too much for one, try it together.",
    ],
  },
  劫财: {
    past: [
      "小时候你大概总在孩子堆里，零食和秘密都分着来。你看重公平，多半是那时候学的。",
      "You probably grew up in a crowd of kids, sharing snacks and secrets. That may be where you learned what's fair.",
    ],
    now: [
      "这几年你身边总有一群朋友，好东西大家分。自己最宝贝的那样，可以先收好。",
      "You have a whole crowd of friends in these years, and you share what you have. Put your favorite thing away first.",
    ],
  },
  食神: {
    past: [
      "小时候大概有件事，你一做就忘了吃饭。想想是什么，现在拿出来照样管用。",
      "There was probably something you forgot dinner over as a child. Remember what it was, because it still works.",
    ],
    now: [
      "这几年你会找到一件事，一做就忘了时间。每天给它留一会儿。",
      "In these years you find something that makes you forget the time. Save a little of every day for it.",
    ],
  },
  伤官: {
    past: [
      "小时候你问的“为什么”，大人多半答不完。现在碰上说不通的规矩，照样可以问。",
      "As a child you probably asked more whys than the grown-ups had answers for. When a rule makes no sense today, you can still ask.",
    ],
    now: [
      "这几年你会问好多“为什么”，有的连大人也答不上来。记在本子上，自己去找答案。",
      "You ask a lot of whys in these years, and some of them stump the grown-ups. Write them down, and look for the answers yourself.",
    ],
  },
  偏财: {
    past: [
      "小时候你大概爱绕远路回家，沿街的店都认得。到了新地方，先出门走一圈，心里就有数。",
      "As a child you probably took the long way home and knew every store along it. In a new place, take a walk around first, and you'll feel at home.",
    ],
    now: [
      "这几年你喜欢到处看看，跟谁都说得上话。玩得再远，也先说一声去哪里。",
      "You like to look around in these years, and you can talk to anybody. Wherever you go, tell somebody at home first.",
    ],
  },
  正财: {
    past: [
      "小时候你大概有个铁盒子，里面有什么，你一清二楚。心乱的时候收拾一个抽屉，还是那样管用。",
      "As a child you probably had a tin box and knew exactly what was in it. When your head's a mess, sorting a drawer still helps.",
    ],
    now: [
      "这几年你会把自己的东西照管得好好的。做完一样，再拿下一样。",
      "You take good care of your things in these years. Finish with one before you take out the next.",
    ],
  },
  偏官: {
    past: [
      "小时候大概有位严格的大人，你学会了手快、不出错。现在没人盯着，可以慢一点。",
      "There was probably a strict grown-up in your childhood, and you learned to be quick and make no mistakes. Nobody's checking now, so take your time.",
    ],
    now: [
      "这几年对你的要求有点多，你也学得快。累了就说出来，歇一会儿再做。",
      "A lot is asked of you in these years, and you learn fast. When you're tired, say so, and take a rest.",
    ],
  },
  正官: {
    past: [
      "小时候你大概是帮老师发本子的那个，说到就做到。现在答应以前，先问问自己想不想。",
      "You were probably the kid who got to hand out the papers, and you kept your word. Before you give it today, ask yourself if you want to.",
    ],
    now: [
      "这几年老师和同学都信得过你。挑一件事，不用做得那么好。",
      "Teachers and friends rely on you in these years. Choose one thing that doesn't have to be perfect.",
    ],
  },
  偏印: {
    past: [
      "小时候你大概有个只有自己知道的角落，书和怪主意都藏在那里。现在也给自己留一个。",
      "As a child you probably had a corner that nobody knew about, full of books and odd ideas. Keep one for yourself today, too.",
    ],
    now: [
      "这几年你喜欢自己待着，想些别人没想过的事。想到好玩的，讲给一个朋友听。",
      "In these years you like to be by yourself and think of things nobody else has. When it's a good one, tell a friend.",
    ],
  },
  正印: {
    past: [
      "小时候大概有人给你留着灯、留着饭。累的时候，你也给自己留一份。",
      "Somebody probably kept a light on and a plate warm for you when you were little. On a long day, do it for yourself.",
    ],
    now: [
      "这几年有人照顾你，也有人肯教你。小事可以自己定，比如今天穿什么。",
      "You have people who look after you and teach you in these years. Decide the small things yourself, such as what to wear today.",
    ],
  },
};

/** What young readers are told of years still to come. */
const toCome: Record<TenGod, Record<Ease, Pair>> = {
  比肩: {
    easy: [
      "那十年，你身边会有一样能干的伙伴。想做一样自己的东西，就在那时候写上名字。",
      "In those ten years you'll have friends who can do as much as you. It'll be a good time to put your name on something of your own.",
    ],
    hard: [
      "那十年，同一样东西会有好几个人想要。多认得几条路，就不用挤。",
      "In those ten years several people will want the same thing. Whoever knows more than one way there won't have to push.",
    ],
  },
  劫财: {
    easy: [
      "那十年适合和大家一起做大事。先说好谁做哪一样，会更开心。",
      "That'll be a time for doing big things together. When everybody knows their part, it's more fun.",
    ],
    hard: [
      "那十年会有很多人找你帮忙。帮得动的才答应，你就不会太累。",
      "Many people will ask you for help in those ten years. Say yes to what you can carry, and you won't get too tired.",
    ],
  },
  食神: {
    easy: [
      "那十年你会越来越会做一样东西，也吃得香。现在喜欢的事，先别丢。",
      "You'll get better and better at something in those ten years, and enjoy your dinner. Hold on to what you like doing now.",
    ],
    hard: [
      "那十年好玩的事会太多，玩多了也累。学会留一天，什么也不做。",
      "There'll be almost too much to enjoy in those ten years, and that's tiring. Learn to keep a day with nothing in it.",
    ],
  },
  伤官: {
    easy: [
      "那十年你的主意会很多，也有人爱听。现在想到的，先画下来。",
      "You'll have lots of ideas in those ten years, and people who like to hear them. Draw the ones you have now.",
    ],
    hard: [
      "那十年你说话会很快，有时让人难过。先说一句好的，再说哪里不对。",
      "Your words will be quick in those ten years, and sometimes they'll hurt. Begin with something nice, and then say what's wrong.",
    ],
  },
  偏财: {
    easy: [
      "那十年你会去很多地方，认识很多人。记住他们的名字，朋友就留得住。",
      "You'll go to many places in those ten years, and meet a lot of people. Remember their names, and they'll stay friends.",
    ],
    hard: [
      "那十年你想要的东西会太多。先选一样，别的等一等，常常就不想要了。",
      "You'll want too many things at once in those ten years. Choose one and let the others wait, and often you won't want them anymore.",
    ],
  },
  正财: {
    easy: [
      "那十年，每天做一点，会攒出很大的一样东西。现在就可以试，一天搭一块。",
      "In those ten years a little every day will add up to something big. You can try it now, with one brick a day.",
    ],
    hard: [
      "那十年要你照管的东西会很多，像背着满满的书包。拿出来一样，再放进去一样。",
      "You'll have a lot to look after in those ten years, like a full backpack. Take one thing out before you put the next one in.",
    ],
  },
  偏官: {
    easy: [
      "那十年，别人觉得难的事会来找你，你也做得成。到时候记得叫人一起。",
      "People will bring you the hard things in those ten years, and you'll manage. Remember to ask for company.",
    ],
    hard: [
      "那十年大家会催你，样样都说急。先问一句：“哪一件最急？”",
      "Everybody will be in a hurry in those ten years. Ask them, “Which one comes first?”",
    ],
  },
  正官: {
    easy: [
      "那十年，大家会放心把事情交给你。说到做到，你现在就在练。",
      "People will trust you with things in those ten years. You're practicing already, each time you keep your word.",
    ],
    hard: [
      "那十年规矩会有点多。不明白的就问“为什么”，有的其实可以改。",
      "There'll be a few too many rules in those ten years. Ask why, because some of them can be changed.",
    ],
  },
  偏印: {
    easy: [
      "那十年你会想出别人没想到的事。现在最怪的那个问题，先留着。",
      "You'll think of things that nobody else has in those ten years. Keep the strangest question you have now.",
    ],
    hard: [
      "那十年你会常常一个人想事情，想着想着就绕进去了。找个人问一句，就出来了。",
      "You'll think a lot by yourself in those ten years, and sometimes in circles. One question to a friend will get you out.",
    ],
  },
  正印: {
    easy: [
      "那十年会有好老师，也有人帮着你。学会了，你再去教下一个人。",
      "You'll have good teachers in those ten years, and people who help you. Pass on what you learn.",
    ],
    hard: [
      "那十年会有很多人替你出主意。小事自己定，胆子会越来越大。",
      "Many people will tell you what to do in those ten years. Decide the small things yourself, and you'll get braver.",
    ],
  },
};

/** From about sixty on. */
const lateYears: Record<TenGod, Record<Ease, Pair>> = {
  比肩: {
    easy: [
      "这十年有老伙伴作伴，心里踏实。每月定一天见面，来几个算几个。",
      "Ten years with old friends for company. Fix one day a month to meet, and be glad of whoever comes.",
    ],
    hard: [
      "这十年样样都想自己来，容易逞强。重的、高的，叫人来。",
      "Ten years in which it's tempting to do everything alone. For whatever's heavy or high up, get somebody to help.",
    ],
  },
  劫财: {
    easy: [
      "这十年肯搭手的人多，家里热闹。说好谁带菜、谁洗碗，你就不累。",
      "Plenty of people to lend a hand. Settle who cooks and who does the dishes, and nobody's worn out.",
    ],
    hard: [
      "这十年来开口的人多，借钱的、托事的都有。先说“我想一想”，第二天再回话。",
      "Many requests, for a loan or for a favor. Say, “Let me think about it,” and answer the next day.",
    ],
  },
  食神: {
    easy: [
      "这十年有口福，也有兴致，适合做你喜欢的。做到还想做的时候停手，明天接着来。",
      "Good food and good spirits: ten years for what you enjoy. Stop while you'd still like to go on.",
    ],
    hard: [
      "这十年兴致比力气大，容易答应得太多。一天一件，放在上午。",
      "Better spirits than stamina. One thing a day is enough, in the morning.",
    ],
  },
  伤官: {
    easy: [
      "这十年你有话说，也有人爱听。把老故事讲给一个年轻人，请他记下来。",
      "Ten years with things to say, and people who like to listen. Tell an old story to somebody young, and let them write it down.",
    ],
    hard: [
      "这十年看不惯的事多，话出口就收不回。先把饭吃了，再说那件事。",
      "Ten years with a lot to disagree with, and words can't be taken back. Have dinner first, and then bring it up.",
    ],
  },
  偏财: {
    easy: [
      "这十年来往多，也热闹，想去的就去。有人来借钱、劝你投资，先问一个信得过的人。",
      "These ten years bring a lot of company. Go where you'd enjoy it. If somebody wants a loan or has an investment for you, ask a person you trust first.",
    ],
    hard: [
      "这十年钱出去得快，打电话来推销的也多。催你当天转钱的，先挂掉，再打给信得过的人。",
      "Money that goes out fast, and many callers with something to sell. If it has to be today, hang up, and call a person you trust.",
    ],
  },
  正财: {
    easy: [
      "这十年日子安稳，要用的都在手边。好东西别留着，今天就拿出来用。",
      "A settled time, with what you need close at hand. Don't save the good things. Use them today.",
    ],
    hard: [
      "这十年要你经手的东西多：房子、证件、满柜子的家当。一个月清一个抽屉，日子就轻了。",
      "A lot to look after: the home, the papers, the closets. Clear one drawer a month, and the days get lighter.",
    ],
  },
  偏官: {
    easy: [
      "这十年遇上难事，你还是最稳的那个。主意你出，跑腿交给别人。",
      "Ten years of being the calm one when something's hard. Give your advice, and leave the running to others.",
    ],
    hard: [
      "这十年催你的事多，检查、手续，一件接一件。请个人陪着去，路上也有话说。",
      "One appointment after another: checkups, papers, forms. Ask somebody to come along, and you'll have company on the way.",
    ],
  },
  正官: {
    easy: [
      "这十年大家敬你，有事也来问你。说一遍就好，听不听随他们。",
      "Respect, and people who ask what you think. Say it once, and let them decide.",
    ],
    hard: [
      "这十年日历排得满，多半是别人的事。每周圈出一天，谁约都说有事。",
      "A full calendar, mostly of other people's plans. Circle one day a week, and tell whoever asks that you're busy.",
    ],
  },
  偏印: {
    easy: [
      "这十年静得下来，适合把一样东西弄明白。看书、种花、下棋，挑一样。",
      "A quiet time, good for getting to the bottom of something. Books, plants or chess: choose one.",
    ],
    hard: [
      "这十年容易一个人闷着想。每天定个钟点，跟一个人说说话。",
      "Ten years in which it's easy to sit and brood. Talk to somebody every day, at the same hour.",
    ],
  },
  正印: {
    easy: [
      "这十年有人照应，心里安稳。想帮你的，就让他帮一样。",
      "Ten years with people who look after you. When somebody wants to help, let them do one thing.",
    ],
    hard: [
      "这十年替你拿主意的人多。小事自己定，大事听完了再定。",
      "Many people who'd like to decide for you. Settle the small things yourself, and hear them out on the big ones.",
    ],
  },
};

/** A luck period in two sentences, for whoever reads them in that year. */
export function periodText(chart: NatalChart, period: LuckPeriod, year: number): Pair {
  // Two ages are in play from here on. The age at which the period starts belongs to the period
  // and stays the same, while the reader's age follows from the year that is passed in. So the
  // text for one and the same period changes as its reader grows up, and a caller must pass the
  // year of reading, not a year of the period.
  const { order, pair, startAge, startYear } = period;
  // Taken from the period's stem as seen from the day stem; the branch has no say in it. For day
  // stem 甲 and a period with stem 庚 it is 偏官, the god of demands and pressure. Each table is typed
  // to have an entry for all ten gods, so the lookups below can't miss.
  const god = tenGod(stemOf(chart.day), stemOf(pair));
  // The whole pair is weighed here, with the same fitOf call that luckStep shows as the score, so
  // text and score rest on one number. The limit itself counts as easy. It is a separate limit
  // from the 70 and 50 of luckTheme, so changing one of them leaves the other as it was, and theme
  // and text may then part ways.
  const ease: Ease = fitOf(chart, pair) >= easyFrom ? "easy" : "hard";
  // The age that the reader reaches in the given year, counted from the start of the period. With
  // a period that starts at 8 in 2020, the year 2031 gives 8 + 11 = 19, and 2015 gives 8 - 5 = 3,
  // so it also works for a period that is still to come. It is the age now, not the age in the
  // period: a child who looks at a period that starts at 48 is still a young reader.
  const isReaderYoung = isYoung(ageGroupAt(startAge + year - startYear));
  // Has to come before the next test, which takes in all young readers and would tell them of a
  // far-off period as if it were running. It covers the first period as well, for a child who
  // hasn't reached it. Once the period's first year has come, the reader moves on to the childhood
  // texts, and ease no longer plays a part.
  if (isReaderYoung && year < startYear) return toCome[god][ease];
  // Reached by young readers whose period has begun, whichever it is in order, and by older ones
  // for their first period. The period runs for ten years, so one that starts in 2020 reads as now
  // up to 2029 and as past from 2030 on, in line with the inclusive end year of the chart records.
  // A grown reader therefore looks back on the first period, while a child in the second one still
  // gets the words for now.
  if (isReaderYoung || order === 1) return childhoods[god][year < startYear + 10 ? "now" : "past"];
  // What is left are the later periods of readers who are no longer young, whether past, present
  // or to come. The period's own starting age decides here: one that starts at 58 gets the common
  // text although it runs past 60, and one that starts at 68 gets the late years, even if the
  // reader is 30 today. The common table holds more than one text for each entry, and this is the
  // short one.
  return startAge >= 60 ? lateYears[god][ease] : periods[god][ease].short;
}
