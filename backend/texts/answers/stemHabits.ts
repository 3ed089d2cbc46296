import type { Pair } from "#/backend/texts/choose";
import type { Side } from "./subjects/subject";

/** How people of each day stem rest, get on with others, and get things done, from 甲 to 癸. */
export const stemHabits: readonly Record<Side, Pair>[] = [
  {
    rest: [
      "你是甲木，像棵大树，习惯自己站着扛。靠一靠别人，不会矮一截。",
      "You're Jia Wood, a tall tree, and you cope by standing up straight. Lean on somebody. You won't get any shorter.",
    ],
    people: [
      "你是甲木，话说得直，弯转得慢。说完停一停，听听人家怎么接。",
      "You're Jia Wood: straight with everybody, and slow to bend. Say your piece, then stop and hear theirs.",
    ],
    doing: [
      "你是甲木，什么都想一个人顶下来。这件事，叫上两个帮手。",
      "You're Jia Wood and would rather do it all yourself. For this, ask two people to help.",
    ],
  },
  {
    rest: ["你是乙木，放手慢，慢一点没关系。", "You're Yi Wood and let go slowly. That's all right."],
    people: [
      "你是乙木，像藤，习惯绕着说。先说你要什么，再解释。",
      "You're Yi Wood, a vine, and you go around things. Say what you want first, and explain afterward.",
    ],
    doing: [
      "你是乙木，藤要有东西可攀：找个做过这件事的人，跟着走一段。",
      "You're Yi Wood, and a vine needs something to climb. Find somebody who's done this before, and go along with them for a while.",
    ],
  },
  {
    rest: [
      "你是丙火，像太阳，照着大家，一照就是一整天。太阳也下山，你今天早点收工。",
      "You're Bing Fire, the sun, and you shine on people until you've nothing left. The sun goes down every day. So can you.",
    ],
    people: [
      "你是丙火，热得快，话也出得快。那句要紧的，吃过饭再说。",
      "You're Bing Fire, quick to warm up and quick to speak. Have dinner first, and say the important part after it.",
    ],
    doing: [
      "你是丙火，头一天劲最大，第二个星期就散了。现在就约好一个人，到时候来问你。",
      "You're Bing Fire, and nobody starts like you. It's week two that goes missing, so ask somebody now to check on you then.",
    ],
  },
  {
    rest: [
      "你是丁火，像盏灯，越到夜里想得越亮。难题还是留给早上。",
      "You're Ding Fire, a lamp, and your mind is brightest at night. Leave the hard questions for the morning all the same.",
    ],
    people: [
      "你是丁火，谁不高兴你一眼就看出来，轮到自己委屈，就一声不吭。这回说一件。",
      "You're Ding Fire. You see at once when somebody's hurt, unless it's you. This time, name one thing.",
    ],
    doing: [
      "你是丁火，灯小，照近处最清楚。眼前这一处做好了，再挪灯。",
      "You're Ding Fire, a lamp and not a floodlight. Finish the spot in front of you, and then move the light.",
    ],
  },
  {
    rest: [
      "你是戊土，像座山，人人来靠，你从来不说累。今天说一回，说给谁听都行。",
      "You're Wu Earth, a mountain. Everybody leans on you, and you never say you're tired. Say it once today, to anybody.",
    ],
    people: [
      "你是戊土，心里热，脸上看不出来。人家猜不到的，得你自己说。",
      "You're Wu Earth: warm inside, with a face that gives nothing away. What people can't guess, you'll have to tell them.",
    ],
    doing: [
      "你是戊土，要想周全了才肯动。这件事，想到六成就走第一步。",
      "You're Wu Earth and won't move until you've thought of everything. This time, set out when you've thought of half.",
    ],
  },
  {
    rest: [
      "你是己土，像块园子，谁的心事都往你这儿种。今天只浇自己的。",
      "You're Ji Earth, a garden, and everybody plants their worries in you. Today, water only your own.",
    ],
    people: [
      "你是己土，谁爱吃什么都记得，问到你，就说“随便”。这回别说随便。",
      "You're Ji Earth. You know what everybody likes, and when they ask what you'd like, you say “anything.” Not this time.",
    ],
    doing: [
      "你是己土，样样都想照顾到，所以样样都慢。今天只管一样。",
      "You're Ji Earth and want to look after everything at once, which takes forever. Today, look after one.",
    ],
  },
  {
    rest: [
      "你是庚金，像把斧子，闲着比忙着难受。去出一身汗，回来就躺得住了。",
      "You're Geng Metal, an axe, and lying around makes you miserable. Work up a sweat first, and you'll be able to rest.",
    ],
    people: [
      "你是庚金，话说得准，人家也疼得准。意思不用改，声音放低一点。",
      "You're Geng Metal. You hit the nail on the head, and the head notices. Say the same thing, only lower.",
    ],
    doing: [
      "你是庚金，别人还在看说明书，你已经干完了。回头再查一遍，漏的多半在你最快的那一段。",
      "You're Geng Metal, and you're done before others have read the instructions. Go over it again. Whatever you missed is where you were fastest.",
    ],
  },
  {
    rest: [
      "你是辛金，心里过不去的，会一遍遍地磨。给手找点细活，让心歇一歇。",
      "You're Xin Metal, and you polish things over and over in your mind. Give your hands something fine to do, and let your mind off.",
    ],
    people: [
      "你是辛金，像首饰，一句话能划你好几天。当时就问：“你刚才是什么意思？”",
      "You're Xin Metal, a piece of jewelry, and one remark can scratch you for days. Ask on the spot: “What did you mean by that?”",
    ],
    doing: [
      "你是辛金，不满意就不肯往下走。到八成就算过关，走下一步。",
      "You're Xin Metal and won't go on until it's perfect. Eighty percent is a pass. Take the next step.",
    ],
  },
  {
    rest: [
      "你是壬水，像条大河，脑子停不下来。别拦它，带它出去走，走到腿酸。",
      "You're Ren Water, a river, and your head won't stand still. Don't try to dam it. Take it for a walk until your legs are tired.",
    ],
    people: [
      "你是壬水，来得快，走得也快，人家还站在原地。走之前说一声，什么时候再来。",
      "You're Ren Water: you rush in and you're gone, and people are still standing there. Before you go, tell them when you'll be back.",
    ],
    doing: [
      "你是壬水，主意一个接一个，走着走着就岔开了。做完这一处，再去下一处。",
      "You're Ren Water, with a new idea at every corner. Finish this street before you turn into the next.",
    ],
  },
  {
    rest: [
      "你是癸水，像细雨，别人的心情一落下来，就渗进你心里。今晚少听一个人诉苦。",
      "You're Gui Water, a fine rain, and other people's moods soak right into you. Listen to one person fewer tonight.",
    ],
    people: [
      "你是癸水，什么都感觉到了，什么都没说。人家不是装不懂，是真不知道。",
      "You're Gui Water. You feel everything and say nothing. They aren't pretending. They really don't know.",
    ],
    doing: [
      "你是癸水，一点一点来，最长久。每天做一点，别攒到最后一天。",
      "You're Gui Water, and you get there drop by drop. Do a little every day, and save nothing up for the last one.",
    ],
  },
];
