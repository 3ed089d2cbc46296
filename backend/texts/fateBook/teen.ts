import type { YoungCards } from "./card";

/** Twelve to fifteen, who read for themselves. */
export const teenCards: YoungCards = {
  hidden_talent: {
    peers: {
      text: [
        "你一加入，别人就敢试了。泳池边上站着一排人，看你下去，他们也下去。",
        "When you join in, others dare to try. There's a row of people at the edge of the pool, and they jump once you have.",
      ],
      marks: [
        ["带得动人", "Gets others going"],
        ["不怕丢脸", "Hard to embarrass"],
      ],
      note: ["下回叫上那个一直在旁边看的。", "Next time, wave to the one who's only been watching.", "speak"],
    },
    output: {
      text: [
        "别人还在商量，你已经做出来一个了。难看是难看，可大家看着它，就知道该改哪儿。",
        "While the others are still discussing, you've made one. It's ugly, and now everybody can see what needs fixing.",
      ],
      marks: [
        ["手快", "Quick hands"],
        ["点子多", "Full of ideas"],
      ],
      note: [
        "头一版别扔，过半年拿出来比比。",
        "Keep the first version, and look at it again in six months.",
        "keep",
      ],
    },
    wealth: {
      text: [
        "全班出去一趟，谁带什么，几点集合，你心里早排好了。你还以为人人都会想这些。",
        "When the class goes on a trip, you already know who's bringing what, and when to meet. You think everybody's head works like that.",
      ],
      marks: [
        ["会张罗", "Gets it organized"],
        ["心里有数", "Thinks ahead"],
      ],
      note: ["张罗的时候，留一样给别人管。", "Leave one part of it for somebody else to run.", "ask"],
    },
    officer: {
      text: [
        "老师不在，你那一组照样有人做事。你没吼谁，只是自己先开始了。",
        "When the teacher leaves the room, your group goes on working. You don't shout at anybody. You just begin.",
      ],
      marks: [
        ["坐得住", "Keeps going"],
        ["不用人盯", "Can be counted on"],
      ],
      note: ["有人跟不上，教他头一步就好。", "If somebody's lost, show them only the first step.", "speak"],
    },
    resource: {
      text: [
        "没说出口的，你也听得见。朋友说“随便”，你就知道他其实不想去。",
        "You hear what people don't say. A friend says “whatever,” and you know it means no.",
      ],
      marks: [
        ["听得懂人", "Reads people"],
        ["想得细", "Thinks it through"],
      ],
      note: [
        "猜到了，就问一句：“你是不是不想去？”",
        "When you've guessed it, ask: “You don't really want to go, do you?”",
        "speak",
      ],
    },
  },
  minefield: {
    peers: {
      text: [
        "你怕落单。朋友说谁不好，你也跟着说两句，回到家心里不是味儿。",
        "You hate being left out. When your friends talk badly about somebody, you join in, and at home it feels wrong.",
      ],
      marks: [
        ["怕落单", "Afraid to be alone"],
        ["跟着说", "Goes along"],
      ],
      note: [
        "不想说的时候，就说：“我跟他不熟。”",
        "When you don't want to join in, say, “I don't really know them.”",
        "hold",
      ],
    },
    output: {
      text: [
        "你的玩笑来得太快：全班都笑了，只有一个人没笑。",
        "Your jokes are very fast. The whole class laughs, except for one person.",
      ],
      marks: [
        ["嘴快", "Quick tongue"],
        ["收不住", "Can't hold it in"],
      ],
      note: [
        "看看是谁没笑，下了课去找他。",
        "See who isn't laughing, and go over to them after class.",
        "speak",
      ],
    },
    wealth: {
      text: [
        "三个人约你同一天，你都说好。到了那天，有两个在等。",
        "Three friends ask you for the same Saturday, and you say yes to all of them. On Saturday, two of them are waiting.",
      ],
      marks: [
        ["样样答应", "Says yes to all"],
        ["老是撞期", "Double-booked"],
      ],
      note: ["答应以前，先看一眼日历。", "Look at your calendar before you say yes.", "wait"],
    },
    officer: {
      text: [
        "你怕挨说，错了就先找理由。其实说一句“我忘了”，事情早就过去了。",
        "You're afraid of getting in trouble, so you begin with excuses. “I forgot” would have been over in ten seconds.",
      ],
      marks: [
        ["怕认错", "Hates being wrong"],
        ["绷得紧", "Always tense"],
      ],
      note: [
        "下回先说“我忘了”，再说怎么补。",
        "Next time, say “I forgot” first, and then how you'll fix it.",
        "speak",
      ],
    },
    resource: {
      text: [
        "你一难过就关上门，消息也不回。朋友在外面想：我得罪他了？",
        "When you're down, you close the door and stop answering. Outside, your friend wonders what they did.",
      ],
      marks: [
        ["忽然不见", "Disappears"],
        ["想太多", "Overthinks"],
      ],
      note: ["发三个字：“在充电。”", "Send two words: “Just recharging.”", "speak"],
    },
  },
  career_runway: {
    peers: {
      text: [
        "要跟人一起练的，你最起劲：球队，合唱，乐队，接力赛。",
        "You like whatever takes a team: ball games, a choir, a band, a relay.",
      ],
      marks: [
        ["爱组队", "Team player"],
        ["越比越快", "Loves a race"],
      ],
      note: [
        "队里最安静的那个，下回跟他一组。",
        "Next time, pair up with the quietest one on the team.",
        "accept",
      ],
    },
    output: {
      text: [
        "要做出东西来的，你最坐得住：画漫画，剪视频，写故事，做点心。",
        "You can sit for hours if something comes of it: comics, videos, stories, cookies.",
      ],
      marks: [
        ["手巧", "Clever hands"],
        ["爱琢磨", "Loves to invent"],
      ],
      note: [
        "给最近做的那样写上日期，再去做下一个。",
        "Put the date on the last thing you made, and then start the next.",
        "begin",
      ],
    },
    wealth: {
      text: [
        "要真办成一件事的，你最来劲：义卖，旧书交换，全班春游。",
        "You like things that really have to happen: a bake sale, a book swap, a class trip.",
      ],
      marks: [
        ["会办事", "Gets it done"],
        ["算得清", "Good with numbers"],
      ],
      note: [
        "下回有活动，请老师把账交给你记。",
        "At the next event, ask if you may keep the accounts.",
        "ask",
      ],
    },
    officer: {
      text: [
        "有规则、有级别的，你能一路练上去：下棋，武术，鼓号队，机器人比赛。",
        "Give it rules and levels, and you'll work your way up: chess, martial arts, marching band, robots.",
      ],
      marks: [
        ["守规则", "Plays by the rules"],
        ["练得稳", "Steady practice"],
      ],
      note: ["每过一级，教一个刚开始学的。", "After each level, teach somebody who's just begun.", "speak"],
    },
    resource: {
      text: [
        "能一直钻下去的题目，最合你：星星，鸟，地图，一门没什么人学的外语。",
        "You like a subject with no end to it: stars, birds, maps, a language that hardly anybody takes.",
      ],
      marks: [
        ["钻得深", "Goes deep"],
        ["爱翻书", "Always reading"],
      ],
      note: [
        "书上见过的，挑一样，周末去看真的。",
        "Choose something you know only from books, and go and see a real one.",
        "out",
      ],
    },
  },
  wealth_code: {
    open: {
      text: [
        "你一有零花钱，朋友都知道，因为你请客。到了月中，就轮到你看着别人喝了。",
        "When you get your allowance, your friends know, because you're buying. By the middle of the month, you watch them drink theirs.",
      ],
      marks: [
        ["大方", "Generous"],
        ["月中见底", "Broke by the 15th"],
      ],
      note: [
        "钱一到手，先给自己留出一半。",
        "As soon as you get it, put half of it away for yourself.",
        "keep",
      ],
    },
    kept: {
      text: [
        "你会攒，攒在哪儿没人知道。就是舍不得花，等你想好了，那样东西已经没人玩了。",
        "You know how to save, and nobody knows where. But you wait so long that by the time you buy it, nobody plays it anymore.",
      ],
      marks: [
        ["攒得住", "Good saver"],
        ["舍不得花", "Waits too long"],
      ],
      note: ["定一个数，攒够那天就去买。", "Set a sum. On the day you have it, go and buy.", "spend"],
    },
    none: {
      text: [
        "钱在你这儿没什么分量，洗衣机里常洗出几张来。",
        "Money doesn't weigh much with you. Some of it turns up in the washing machine.",
      ],
      marks: [
        ["不计较", "Easygoing"],
        ["忘在兜里", "Forgets it's there"],
      ],
      note: ["进了家门，先掏口袋。", "When you come home, empty your pockets first.", "keep"],
    },
  },
};
