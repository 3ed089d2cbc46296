/*
 * Supplies the wording for the theme of working alone or with others, in the same shape as the
 * expression table but with different inputs. The East side is keyed by the ten `TenGod` names,
 * written in Chinese characters, and the West side by the sign Saturn stands in. Both reduce to
 * alone or together, which brings ten times twelve combinations down to four joined entries. The
 * East sentences tell how a person works now, while the West ones tell what takes years to learn,
 * and the joined texts build on that difference.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Theme } from "#/backend/texts/fusion/theme";

/**
 * Example: 偏官 gives alone and Saturn in Libra gives together, so the key is "alone+together", a
 * balance: good alone, learning to share. 正官 with Capricorn gives "together+alone", a tension, so
 * resonance can't be worked out from the marks merely differing. `old` holds just the passages
 * that change for older readers. Under "alone+alone" that includes `opening`, because the general
 * one puts the phone in another room, while the `old` text keeps it at hand and its `people`
 * passage relies on a daily call. Keep those two in step. A new `TenGod` value would need its own
 * entry and mark here.
 */
export const lifeTask: Theme<TenGod, "alone" | "together"> = {
  title: ["自己来还是一起来", "Alone or with others"],
  question: [
    "要紧的事，你是自己做，还是和人一起做？",
    "The things that matter: do you do them alone, or with others?",
  ],
  childsQuestion: ["你喜欢自己玩，还是一起玩？", "Do you like to play alone, or together?"],
  subject: ["要不要伴", "whether you like company"],
  east: {
    比肩: {
      mark: "together",
      text: [
        "东方说你做事靠比肩，也就是和你并肩的人：有人同路，你走得更久。",
        "The East says you work through the Peer, somebody at your side: with company, you keep going longer.",
      ],
    },
    劫财: {
      mark: "together",
      text: [
        "东方说你做事靠劫财，也就是和你分担、也和你分好处的人：一伙人热热闹闹，你才来劲。",
        "The East says you work through Rob Wealth, people who share the load and the reward: a lively group gets you going.",
      ],
    },
    食神: {
      mark: "alone",
      text: [
        "东方说你做事靠食神，也就是兴致：喜欢的事，一个人也能做上半天。",
        "The East says you work through the Eating God, which is enjoyment: you can spend hours alone on what you like.",
      ],
    },
    伤官: {
      mark: "alone",
      text: [
        "东方说你做事靠伤官，也就是自己的点子：你要照自己的办法来。",
        "The East says you work through the Hurting Officer, which is ideas of your own: you want to do it your way.",
      ],
    },
    偏财: {
      mark: "together",
      text: [
        "东方说你做事靠偏财，也就是人来人往里的机会：认识的人越多，路越多。",
        "The East says you work through Indirect Wealth, the chances that come with people: the more you know, the more doors there are.",
      ],
    },
    正财: {
      mark: "alone",
      text: [
        "东方说你做事靠正财，也就是一点一点攒起来的东西：没人看着，你也天天做。",
        "The East says you work through Direct Wealth, what adds up little by little: you do your part daily, with nobody watching.",
      ],
    },
    偏官: {
      mark: "alone",
      text: [
        "东方说你做事靠偏官，也就是压力：别人躲开的难事，你一个人顶上去。",
        "The East says you work through the Seven Killings, an old name for pressure: you take on alone what others avoid.",
      ],
    },
    正官: {
      mark: "together",
      text: [
        "东方说你做事靠正官，也就是规矩和信任：大家说好了谁管什么，你就做得稳。",
        "The East says you work through the Direct Officer, rules and trust: when everybody knows their part, you do yours well.",
      ],
    },
    偏印: {
      mark: "alone",
      text: [
        "东方说你做事靠偏印，也就是钻研：关上门，你才想得深。",
        "The East says you work through Indirect Resource, which is digging deep: you think best behind a closed door.",
      ],
    },
    正印: {
      mark: "together",
      text: [
        "东方说你做事靠正印，也就是肯教你、护着你的人：有人带一程，你学得快。",
        "The East says you work through Direct Resource, people who teach and protect you: with a guide, you learn fast.",
      ],
    },
  },
  west: {
    Aries: {
      mark: "alone",
      text: [
        "西方用土星看要慢慢学的事，你的在白羊座：没人陪，也敢开头。",
        "In the West, Saturn shows what takes years to learn, and yours is in Aries: to begin without waiting for company.",
      ],
    },
    Taurus: {
      mark: "alone",
      text: [
        "西方用土星看要慢慢学的事，你的在金牛座：靠自己的手，把日子过稳。",
        "In the West, Saturn shows what takes years to learn, and yours is in Taurus: to build something solid with your own hands.",
      ],
    },
    Gemini: {
      mark: "together",
      text: [
        "西方用土星看要慢慢学的事，你的在双子座：不懂就问，听人把话说完。",
        "In the West, Saturn shows what takes years to learn, and yours is in Gemini: to ask when you don't know, and to listen to the end.",
      ],
    },
    Cancer: {
      mark: "together",
      text: [
        "西方用土星看要慢慢学的事，你的在巨蟹座：照顾人，也让人照顾。",
        "In the West, Saturn shows what takes years to learn, and yours is in Cancer: to take care of people and let them take care of you.",
      ],
    },
    Leo: {
      mark: "alone",
      text: [
        "西方用土星看要慢慢学的事，你的在狮子座：做出来的东西，敢说是自己的。",
        "In the West, Saturn shows what takes years to learn, and yours is in Leo: to put your own name on what you make.",
      ],
    },
    Virgo: {
      mark: "alone",
      text: [
        "西方用土星看要慢慢学的事，你的在处女座：把一样手艺练熟。",
        "In the West, Saturn shows what takes years to learn, and yours is in Virgo: to practice one skill until it's yours.",
      ],
    },
    Libra: {
      mark: "together",
      text: [
        "西方用土星看要慢慢学的事，你的在天秤座：和人商量，不是一味让步。",
        "In the West, Saturn shows what takes years to learn, and yours is in Libra: to work things out with others without always giving in.",
      ],
    },
    Scorpio: {
      mark: "together",
      text: [
        "西方用土星看要慢慢学的事，你的在天蝎座：把要紧的事，交一半给信得过的人。",
        "In the West, Saturn shows what takes years to learn, and yours is in Scorpio: to trust somebody with half of what matters.",
      ],
    },
    Sagittarius: {
      mark: "alone",
      text: [
        "西方用土星看要慢慢学的事，你的在射手座：别人说的，自己去看过才算。",
        "In the West, Saturn shows what takes years to learn, and yours is in Sagittarius: to go and see for yourself before you believe it.",
      ],
    },
    Capricorn: {
      mark: "alone",
      text: [
        "西方用土星看要慢慢学的事，你的在摩羯座：答应下来的，自己扛到底。",
        "In the West, Saturn shows what takes years to learn, and yours is in Capricorn: to carry what you took on to the end.",
      ],
    },
    Aquarius: {
      mark: "together",
      text: [
        "西方用土星看要慢慢学的事，你的在水瓶座：在一群人里，找到自己那一份。",
        "In the West, Saturn shows what takes years to learn, and yours is in Aquarius: to find your own part in a group.",
      ],
    },
    Pisces: {
      mark: "together",
      text: [
        "西方用土星看要慢慢学的事，你的在双鱼座：帮人，也会开口请人帮忙。",
        "In the West, Saturn shows what takes years to learn, and yours is in Pisces: to help, and to ask for help as well.",
      ],
    },
  },
  forChildren: {
    east: {
      alone: [
        "东方看你出生的月份：你一个人也能做得很起劲。",
        "The East looks at the month you were born in: you can be happily busy all by yourself.",
      ],
      together: [
        "东方看你出生的月份：旁边有人，你更起劲。",
        "The East looks at the month you were born in: things are more fun for you with somebody there.",
      ],
    },
    west: {
      alone: [
        "西方看土星，那颗星走得很慢：你要慢慢学会自己来。",
        "The West looks at Saturn, a planet that goes very slowly: little by little, you learn to do things on your own.",
      ],
      together: [
        "西方看土星，那颗星走得很慢：你要慢慢学会和别人一起来。",
        "The West looks at Saturn, a planet that goes very slowly: little by little, you learn to do things with others.",
      ],
    },
  },
  joined: {
    "alone+alone": {
      resonance: "amplify",
      opening: {
        text: [
          "问哪一边都一样：你适合自己做。没人打扰的两个钟头，抵得上别的时候一整天。每星期留出两段来，手机放到另一间屋里。",
          "Ask either one, and the answer is the same: you work best alone. Two quiet hours get you as far as a whole day of interruptions. Keep two such stretches free each week, and leave your phone in another room.",
        ],
        advice: ["in"],
      },
      people: {
        text: [
          "你喜欢人，只是做事的时候不喜欢有人在旁边。找活就找一个人能从头做到尾的：写东西、设计、修理、算账、做研究。人挤人的办公室会耗掉你一半力气。能挑的话，挑靠墙的位子，和一个上午不开会。",
          "You like people, just not next to you while you're working. Jobs that one person can do from beginning to end suit you: writing, design, repairs, accounts, research. A crowded office uses up half your strength. If you have a choice, take the desk by the wall, and one morning without meetings.",
        ],
        advice: ["in"],
      },
      heading: ["一个人扛到什么时候", "How long to carry it alone"],
      cost: {
        text: [
          "卡住了，你多半再试一晚，再试一晚，一星期就没了。别人也不知道你在做什么，想帮也帮不上。定一条：同一个地方卡了两天，就去问一个人，只问那一处。",
          "When you're stuck, you try for one more night, and then another, and a week is gone. Nobody knows what you're working on, so nobody can help. Make it a rule: after two days in the same spot, ask one person about that one spot.",
        ],
        advice: ["ask"],
      },
      old: {
        opening: {
          text: [
            "问哪一边都一样：你适合自己做。没人打扰的两个钟头，抵得上别的时候一整天。每星期留出两段来，电话放在手边，只接要紧的。",
            "Ask either one, and the answer is the same: you work best alone. Two quiet hours get you as far as a whole day of interruptions. Keep two such stretches free each week, with the phone beside you for whatever can't wait.",
          ],
        },
        people: {
          text: [
            "种花、写字、看书，一个人待一上午，你不觉得闷。这样的上午照旧留着。再跟一个人约好，每天同一个时间通个电话，哪天你没接，他就来看看。",
            "With plants, a book or a puzzle, a morning alone isn't long to you. Keep those mornings. And agree with somebody on a call at the same time every day, so that they'll look in if you don't pick up.",
          ],
          advice: ["in"],
        },
      },
      teen: {
        text: [
          "问哪一边都一样：你适合自己做。关上门的一个钟头，抵得上教室里一下午，写东西、画画、编程，你都坐得住。要留心的是卡住的时候，你会一个人熬到半夜。同一处卡了半个钟头，就拍张照片去问人，只问那一步。",
          "Ask either one, and the answer is the same: you work best alone. An hour behind a closed door gets you as far as an afternoon in a noisy classroom, whether you're writing, drawing or coding. But when you're stuck, you sit there until midnight. After half an hour in the same spot, take a picture and ask somebody about that one step.",
        ],
        advice: ["ask"],
      },
      child: {
        text: [
          "问东方，问西方，回答都一样：你一个人也玩得很好。看书、画画、搭东西，你可以待好久。要是哪里弄不好，试了三次还不行，就去叫一个人来看。叫人帮忙，东西还是你做的。",
          "Ask the East or the West, and you get the same answer: you're good at playing on your own. You can read, draw or build for a long time. If something won't work after three tries, go and get somebody to look at it. It's still yours, even with help.",
        ],
        advice: ["ask"],
      },
    },
    "alone+together": {
      resonance: "balance",
      opening: {
        text: [
          "一边说你自己做得好，一边说你要学着和人一起，两样接得上。关起门来，你做得深；给人看一眼，才知道方向对不对。做完三分之一，就拿给一个人看。",
          "One says that you do well alone, the other that you have to learn to work with people, and the two fit together. Behind a closed door you go deep; somebody else can tell you if it's the right direction. Show it to one person when a third is done.",
        ],
        advice: ["ask"],
      },
      people: {
        text: [
          "你不爱半路给人看，怕被打断，也怕被说不好。可是等全做完再拿出来，改起来最费劲。同事里挑一个懂行、嘴又不碎的，每星期给他看一次，只问一个问题。别人的意见不用全收，挑一条改。",
          "You don't like to show unfinished things: people might interrupt, or not like them. But once it's all done, changes cost the most. Choose a colleague who knows the subject and doesn't talk too much, show them what you have once a week, and ask one question. You don't have to take all their advice. Take one piece.",
        ],
        advice: ["ask"],
      },
      heading: ["开口请人", "Asking for it"],
      cost: {
        text: [
          "你觉得请人帮忙是欠人情，所以宁可自己多弄两天。多数人被问到，其实挺高兴，只要事情小，说得清。这样开口：“能不能花十分钟，帮我看看这里？”",
          "To you, asking for help means owing something, so you'd rather spend two more days on it yourself. Most people are glad to be asked, as long as it's small and clear. Try it like this: “Could you give me ten minutes and look at this?”",
        ],
        advice: ["ask"],
      },
      old: {
        people: {
          text: [
            "你自己能做的，不爱麻烦别人，一个人也待得住。可是你会的那些，写字也好，做菜也好，有人想学，只是不敢开口。挑一样，教一个人。不用备课，做的时候让他站在旁边看。",
            "You don't like to trouble people with what you can do yourself, and you're fine on your own. But somebody would like to learn what you know, your cooking or your handwriting, and doesn't dare to ask. Choose one thing and one person. You don't have to prepare anything; let them stand next to you while you do it.",
          ],
        },
      },
      teen: {
        text: [
          "一边说你自己做得好，一边说你要学着和人一起，两样接得上。没做完的东西，你不爱给人看，怕被笑。可是全做完才拿出来，改起来最费劲。做到三分之一，就拿给一个懂的人看，只问一句：“这个方向对不对？”",
          "One says that you do well alone, the other that you have to learn to work with people, and the two fit together. You don't like to show unfinished things, in case somebody laughs. But once it's all done, changes cost the most. When you've done a third, show it to one person who knows the subject, and ask, “Is this the right direction?”",
        ],
        advice: ["ask"],
      },
      child: {
        text: [
          "你喜欢自己做，也要学着和别人一起做。先一个人搭好一半，再叫朋友来看。他想加一块，就让他加一块，看看会变成什么。不喜欢的话，明天还可以再搭一个自己的。",
          "You like to make things by yourself, and you're learning to make them with others. Build one half alone, and then call a friend. If they want to add a piece, let them, and see what it turns into. If you don't like it, you can build one of your own tomorrow.",
        ],
        advice: ["ask"],
      },
    },
    "together+alone": {
      resonance: "tension",
      opening: {
        text: [
          "一边说你靠人，一边要你练着自己来，你常常夹在中间：人都叫来了，活还是你一个人做。分出去一整块，说好哪天要，中间不去改。",
          "One says that you need people, the other wants you to learn to stand alone, and you're often caught between: everybody has come, and you do all the work. Hand over one whole part, agree on a day, and don't touch it until then.",
        ],
        advice: ["wait"],
      },
      people: {
        text: [
          "你爱热闹，也爱叫人帮忙，可是别人做的，你总想再弄一遍。几次以后，他们就等着你弄了。上班也这样：组里五个人，最晚走的是你。交出去的时候，讲清怎样算做好，然后走开。",
          "You like company, and you like to have help, but what others have done, you tend to do over. After a few times they leave it to you. It happens on the job, too: there are five on the team, and you're the last to go home. Before you hand something over, say what “done” looks like, and then walk away.",
        ],
      },
      heading: ["哪一件只归你", "The one that's yours"],
      cost: {
        text: [
          "什么都和人一起，你会说不清自己到底会什么；什么都自己来，又没意思。留一件只归你的，不用大：一门课，一块地，一本写给自己的笔记。这一件，不问别人好不好。",
          "If you do everything with others, you can't tell what you're good at; if you do it all alone, it's no fun. Keep one thing that's only yours. It can be small: a course, a flower bed, a notebook. For that one, don't ask what anybody thinks.",
        ],
        advice: ["begin"],
      },
      old: {
        people: {
          text: [
            "你爱热闹，一请就是一桌人，可是厨房里谁也插不上手。客人走了，你累上两天。下回每人带一个菜，碗留给他们洗。没洗干净的那只，等他们走了再说。",
            "You like company and invite a whole table, but nobody's allowed in your kitchen. When they've gone, you're tired for two days. Next time everybody brings a dish, and they do the dishes. If a bowl isn't quite clean, it can wait until they've left.",
          ],
          advice: ["ask"],
        },
      },
      teen: {
        text: [
          "一边说你靠人，一边要你练着自己来，你常常夹在中间：小组是你拉起来的，熬夜改的也是你。别人做的那一页不合你的意，你忍不住重做，下回他们就等着你做了。交出去以前，说清怎样算做好，然后别去碰它。",
          "One says that you need people, the other wants you to learn to stand alone, and you're often caught between. You got the group together, and you're the one who's up late fixing it. When you redo a page that somebody else made, next time they leave it all to you. Before you hand something over, say what “done” looks like, and then keep your hands off it.",
        ],
        advice: ["wait"],
      },
      child: {
        text: [
          "你喜欢有人陪，也要学着自己来。大人不在旁边的时候，你会喊：“快来看！”先自己试一小会儿，唱完一首歌那么久。唱完了再喊，那时候你已经有东西给他们看了。",
          "You like company, and you're learning to do things on your own. When nobody's next to you, you call, “Come and look!” Try it alone for a little while first, as long as one song. Then call, and you'll have something to show them.",
        ],
        advice: ["begin"],
      },
    },
    "together+together": {
      resonance: "amplify",
      opening: {
        text: [
          "问哪一边都一样：你和人一起才做得长。一个人开的头，常常过一星期就凉了。想学的、想练的，找好同伴，当场定下时间。",
          "Ask either one, and the answer is the same: you keep going when you aren't alone. What you begin by yourself has often gone cold after a week. Whatever you'd like to learn or practice, find a companion, and set a time right then.",
        ],
        advice: ["out"],
      },
      people: {
        text: [
          "你记得谁跟谁合得来，也知道一件事该找谁。带小组、教人、跑客户、把几个部门拉到一张桌上，这些活你做得比别人轻松。一个人关着门写报告，你会写到半夜。约个同事坐在一起，各写各的，也快得多。",
          "You know who gets along with whom, and who to ask for what. Leading a team, teaching, seeing clients, getting three departments around one table: that costs you less than it costs others. Alone with a report, you'll sit there until midnight. Sit down with a colleague who has one to write as well, and you'll both be quicker.",
        ],
        advice: ["ask"],
      },
      heading: ["大家的事，谁的事", "Everybody's, and yours"],
      cost: {
        text: [
          "人一多，你就顾着气氛，自己那一份就拖到最后。事情成了，也说不清哪一块是你做的。开头就把名字写在每一块旁边，你的那一块，当天动手。",
          "In a group you look after the mood first, and your own part waits until the end. When it's done, nobody can say which piece was yours. At the beginning, write a name next to every part, and start on yours the same day.",
        ],
        advice: ["begin"],
      },
      old: {
        people: {
          text: [
            "有你在，大家才聚得起来，谁挨着谁坐，你心里有数。唱歌、走路、下棋，有伴你就去，没伴就算了。所以日子要固定：每星期同一天，同一个地方。少来一两个，也照样开始。",
            "People get together because of you, and you know whom to seat next to whom. Singing, walking, cards: with company you go, and without it you don't. So fix the day: the same one every week, in the same place. If one or two can't come, start anyway.",
          ],
          advice: ["out"],
        },
      },
      teen: {
        text: [
          "问哪一边都一样：你和人一起才做得长。自己定的背单词计划，三天就断；约上同学一起背，一学期都没停。想学什么，先找伴，再定时间。小组作业要留心，你忙着照顾大家，自己那份拖到最后，下次先做完它。",
          "Ask either one, and the answer is the same: you keep going when you aren't alone. Your own plan for learning vocabulary lasts three days, and with a friend it lasts all semester. So find the company first, and then set a time. Watch out in group projects: you look after everybody, and your own part comes last. Do that one first.",
        ],
        advice: ["finish"],
      },
      child: {
        text: [
          "问东方，问西方，回答都一样：你喜欢大家一起。一个人收拾房间好慢，两个人一边唱歌一边收，一下子就好了。今天有什么不想做的事？找一个人陪你做。下次换你陪他。",
          "Ask the East or the West, and you get the same answer: you like doing things together. Tidying up alone takes forever; with two people and a song, it's done in no time. Is there something you don't feel like doing today? Find somebody to do it with you. Next time, you help them.",
        ],
        advice: ["out"],
      },
    },
  },
};
