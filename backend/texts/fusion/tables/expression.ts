/*
 * Supplies the wording for one theme of a combined East and West reading: whether a person speaks
 * straight or goes around the point. It is pure data with no logic. Each tradition's finding
 * carries a sentence of its own and is reduced to one of two marks. The two marks, joined with a
 * plus sign, East first, name the entry in `joined` that speaks about both findings together.
 * Prose comes in pairs, Chinese first and English second, so a change to one half usually needs
 * the same change in the other.
 */
import type { Theme, Voice } from "#/backend/texts/fusion/theme";

/**
 * Example: a `light` East gives roundabout and Mercury in Leo gives straight, so the key is
 * "roundabout+straight", resonance balance. Swapping the order would pick "straight+roundabout", a
 * tension whose text credits the first sentence to the East. `even` shares the straight mark with
 * `heavy`, so joined texts must suit both. `forChildren` is keyed by mark, not by band or sign, so
 * its lines must fit whatever shares that mark. `teen` and `child` are single passages, and `teen`
 * often reuses the `opening` wording, so edit them together. `advice` names what its passage
 * suggests and is left out in places.
 */
export const expression: Theme<Voice, "straight" | "roundabout"> = {
  title: ["直说还是绕着说", "Straight or roundabout"],
  question: ["你说话，是直说，还是绕着说？", "Do you come straight to the point, or go around it?"],
  childsQuestion: ["你想要什么，会直接说出来吗？", "When you want something, do you just say so?"],
  subject: ["说话直不直", "how you talk"],
  east: {
    light: {
      mark: "roundabout",
      text: [
        "东方看食神和伤官，也就是管表达的两样，在你的盘里分量很轻：话要在心里过一遍，才肯出来。",
        "The East reads speech from the Eating God and the Hurting Officer, and they weigh little in your chart: you go over your words before you let them out.",
      ],
    },
    even: {
      mark: "straight",
      text: [
        "东方看食神和伤官，也就是管表达的两样，在你的盘里不轻不重：平时话不多，该说的会说。",
        "The East reads speech from the Eating God and the Hurting Officer, and your chart has its fair share: you don't talk much, but you say what matters.",
      ],
    },
    heavy: {
      mark: "straight",
      text: [
        "东方看食神和伤官，也就是管表达的两样，在你的盘里分量很重：想到什么，嘴上就有什么。",
        "The East reads speech from the Eating God and the Hurting Officer, and they weigh a lot in your chart: you think it, and it's said.",
      ],
    },
  },
  west: {
    Aries: {
      mark: "straight",
      text: [
        "西方用水星看说话，你的在白羊座：开口就是结论。",
        "The West reads speech from Mercury, and yours is in Aries: you begin with the conclusion.",
      ],
    },
    Taurus: {
      mark: "straight",
      text: [
        "西方用水星看说话，你的在金牛座：想好了才说，说的是大白话。",
        "The West reads speech from Mercury, and yours is in Taurus: you take your time, and then you say it plainly.",
      ],
    },
    Gemini: {
      mark: "roundabout",
      text: [
        "西方用水星看说话，你的在双子座：一件事能拐出三件，最后才绕回来。",
        "The West reads speech from Mercury, and yours is in Gemini: one story leads to three others before you come back to it.",
      ],
    },
    Cancer: {
      mark: "roundabout",
      text: [
        "西方用水星看说话，你的在巨蟹座：问过人家吃了没有，才说正事。",
        "The West reads speech from Mercury, and yours is in Cancer: you ask how people are before you get to the point.",
      ],
    },
    Leo: {
      mark: "straight",
      text: [
        "西方用水星看说话，你的在狮子座：声音响亮，不怕别人听见。",
        "The West reads speech from Mercury, and yours is in Leo: you speak up and don't mind who hears.",
      ],
    },
    Virgo: {
      mark: "straight",
      text: [
        "西方用水星看说话，你的在处女座：哪里不对，你就指哪里。",
        "The West reads speech from Mercury, and yours is in Virgo: you point to the exact spot that's wrong.",
      ],
    },
    Libra: {
      mark: "roundabout",
      text: [
        "西方用水星看说话，你的在天秤座：怕人为难，把“不”说成“再看看”。",
        "The West reads speech from Mercury, and yours is in Libra: you say “let's see” when you mean no.",
      ],
    },
    Scorpio: {
      mark: "roundabout",
      text: [
        "西方用水星看说话，你的在天蝎座：爱问别人，自己的想法留到最后。",
        "The West reads speech from Mercury, and yours is in Scorpio: you ask questions and keep your own view for last.",
      ],
    },
    Sagittarius: {
      mark: "straight",
      text: [
        "西方用水星看说话，你的在射手座：心里没有草稿，有一句说一句。",
        "The West reads speech from Mercury, and yours is in Sagittarius: you say things as they come, without a draft.",
      ],
    },
    Capricorn: {
      mark: "straight",
      text: [
        "西方用水星看说话，你的在摩羯座：挑要紧的说，说完就做事。",
        "The West reads speech from Mercury, and yours is in Capricorn: you say the important part and get on with it.",
      ],
    },
    Aquarius: {
      mark: "roundabout",
      text: [
        "西方用水星看说话，你的在水瓶座：从很远的地方讲起，听的人要等一等。",
        "The West reads speech from Mercury, and yours is in Aquarius: you start a long way off, and people have to wait for the point.",
      ],
    },
    Pisces: {
      mark: "roundabout",
      text: [
        "西方用水星看说话，你的在双鱼座：爱打比方，意思让人自己去猜。",
        "The West reads speech from Mercury, and yours is in Pisces: you hint and compare, and leave people to guess.",
      ],
    },
  },
  forChildren: {
    east: {
      straight: [
        "东方数你生日里的字：管说话的那几个，肯出声。",
        "The East counts the signs of your birthday: the ones for talking like to be heard.",
      ],
      roundabout: [
        "东方数你生日里的字：管说话的很少，你要先想一想。",
        "The East counts the signs of your birthday: few of them are for talking, so you think first.",
      ],
    },
    west: {
      straight: [
        "西方看水星，那颗星管说话：你有一句说一句。",
        "The West looks at Mercury, the planet for talking: you say what you mean.",
      ],
      roundabout: [
        "西方看水星，那颗星管说话：你喜欢从别的事讲起。",
        "The West looks at Mercury, the planet for talking: you like to begin with something else.",
      ],
    },
  },
  joined: {
    "straight+straight": {
      resonance: "amplify",
      opening: {
        text: [
          "这一点没有争议：你说话直。听的人省时间，脸皮薄的要难过一阵。要挑毛病，就挑一处，旁边配一处做得好的。",
          "No argument here: you're direct. It saves people time, and it stings the shy ones. When something's wrong, name one thing that's good, and then one thing to change. Just one.",
        ],
        advice: ["hold"],
      },
      people: {
        text: [
          "朋友买衣服爱带上你，因为你真的会说不好看。定方案、查问题、跟客户讲清条件，也用得上你。麻烦出在人多的时候：同样一句话，单独说是帮忙，当众说是难堪。要说谁的不是，等屋里只剩两个人。",
          "Friends take you shopping because you'll actually tell them it doesn't suit them. You're useful wherever a plan, a fault or a price has to be put plainly. The trouble starts when others are listening: what helps in private hurts in public. If it's about somebody's mistake, wait until there are just the two of you.",
        ],
        advice: ["hold"],
      },
      heading: ["话说重了", "When it came out too hard"],
      cost: {
        text: [
          "你说完就忘，以为对方也忘了。过几天他绕着你走，你还不知道是哪一句。觉得不对劲，就去问：“我那天是不是说重了？”问完别解释，听着。",
          "You say it and forget it, and think they have as well. A few days later they avoid you, and you don't know which sentence it was. If something feels off, ask, “Was I too hard on you the other day?” Then don't explain. Listen.",
        ],
        advice: ["ask"],
      },
      old: {
        people: {
          text: [
            "菜咸不咸，衣服合不合身，真想知道的人会来问你。年轻些的有时怕这一点，打算做什么，最后才告诉你。他们讲起来的时候，问两句就好：什么时候，要我帮什么。意见留着，等他们开口要。",
            "Whoever really wants to know if the soup's too salty asks you. Younger people may be a little afraid of that and tell you their plans last. When they do tell you, ask two things: when, and how you can help. Keep your opinion until they want it.",
          ],
          advice: ["hold"],
        },
      },
      teen: {
        text: [
          "这一点没有争议：你说话直。朋友问照片好不好看，你真的会说不好看，所以你说好看的时候，大家都信。难的是有旁人在：同一句话，单独说是帮忙，当着全班说是难堪。要说谁的不是，等只剩你们两个。",
          "No argument here: you're direct. When a friend asks if a photo's any good, you'll say no, and that's why people believe you when you say yes. It's different with others listening: what helps when it's just the two of you hurts in front of the whole class. If it's about somebody's mistake, wait until you're alone.",
        ],
        advice: ["hold"],
      },
      child: {
        text: [
          "你想到什么，就说什么，大家一听就懂。有时候话是真的，听的人还是会难过。别人画了一张画给你看，你先找一个喜欢的地方，告诉他。然后再说哪里可以改。",
          "You say what you think, and everybody understands you. Sometimes what you say is true and still makes somebody sad. When a friend shows you a picture, first find a part you like, and tell them. After that you can say what you'd change.",
        ],
        advice: ["speak"],
      },
    },
    "straight+roundabout": {
      resonance: "tension",
      opening: {
        text: [
          "你的头一句很直，像东方说的；后面三句都在往回收，像西方说的。听的人不知道该信哪一句。说完头一句就停，等他开口。",
          "Your first sentence is straight, as the East says; the next three take it back, as the West says. People don't know which to believe. Stop after the first one, and let them answer.",
        ],
        advice: ["hold"],
      },
      people: {
        text: [
          "你说“这个不行”，看见对方脸色变了，马上又说“其实也还好”。朋友会笑你，做事的人会犯难：到底改不改？给同事提意见，写成一行：哪里要改，改成什么。说的时候只念这一行。",
          "You say, “This won't do,” see their face fall, and add, “though it's fine, really.” Friends laugh about it. Colleagues are left wondering whether to change it or not. Write your point in one line beforehand: what to change, and into what. Then say only that line.",
        ],
        advice: ["hold"],
      },
      heading: ["补话的毛病", "The sentences you add"],
      cost: {
        text: [
          "补上去的话是想让人好过，结果更长，更像在挑毛病。晚上你还要把整段想一遍。想对他好一点，就换个做法：语气放慢，坐近一点，说完给他倒杯茶。",
          "What you add is meant to be kind, but it makes everything longer, and it sounds like more criticism. At night you go over it all again. Be kind in another way: speak slowly, sit closer, and pour them some tea when you've said it.",
        ],
      },
      old: {
        people: {
          text: [
            "你说“这个太咸”，看见做饭的人脸色变了，马上又说“其实挺好”。下回他还是不知道放多少盐。说准一点就行：“盐少一半，我就能吃两碗。”",
            "You say, “It's too salty,” see the cook's face fall, and add, “but it's lovely.” Next time there's just as much salt in it. Say what would help: “With half the salt, I'd have two bowls.”",
          ],
        },
      },
      teen: {
        text: [
          "你的头一句很直，像东方说的；后面三句都在往回收，像西方说的。你说“我不想去”，看见朋友脸色不对，又说“不过也行吧”，最后去了，两个人都没玩好。说完头一句就停，等他开口。不想去，说一遍就够。",
          "Your first sentence is straight, as the East says; the next three take it back, as the West says. You say, “I don't want to go,” see your friend's face, and add, “but I could.” Then you go, and neither of you has a good time. Stop after the first sentence, and let your friend answer. Once is enough.",
        ],
        advice: ["hold"],
      },
      child: {
        text: [
          "你先说“我不要”，看见别人不高兴，又说“那好吧”。到底要不要，大家弄不清，你自己也不开心。下次说完“我不要”，就数到五。数完了还是不要，那就是不要。",
          "First you say, “I don't want to,” and when somebody looks sad, you say, “Well, okay.” Now nobody knows what you want, and you aren't happy, either. Next time, say it and count to five. If you still don't want to, that's your answer.",
        ],
        advice: ["hold"],
      },
    },
    "roundabout+straight": {
      resonance: "balance",
      opening: {
        text: [
          "话在你心里转很久，出来只有一句，还很准，所以两边都没说错。只是等你想好，别人已经谈到下一件。说一声“等一下，我有个想法”，大家就会等你。",
          "You turn a thing over for a long time, and then it comes out in one clear sentence, so both are right about you. But by then the others are on to the next subject. Say, “Wait, I have a thought,” and they'll wait.",
        ],
        advice: ["speak"],
      },
      people: {
        text: [
          "熟人知道，你不说话是在想，不熟的人以为你没意见。碰到开会，你的长处在前后两头：开会前看一遍材料，带一个问题去；散了会想到的，当天发出去，照样算数。当场要你答的，就说几点给答复。",
          "Friends know that you're thinking when you're silent; others take it for having no opinion. Your best moments come before and after a meeting. Read the papers and bring one question, and if the good idea comes afterward, send it the same day: it still counts. If they want an answer on the spot, say what time they'll have it.",
        ],
        advice: ["speak"],
      },
      heading: ["太短的那一句", "One sentence can be too short"],
      cost: {
        text: [
          "想了很久的话，你觉得人人都知道前面那一段，其实只有你知道。突然来一句“我不去了”，听的人会吓一跳。补一句为什么就够：“我不去了，这星期太累。”",
          "After thinking so long, you feel that everybody knows the first part, and only you do. A sudden “I'm not coming” gives people a start. Add one reason: “I'm not coming, I'm too tired this week.”",
        ],
        advice: ["speak"],
      },
      old: {
        people: {
          text: [
            "饭桌上话题换得快，你想好的那句常常没用上。饭后单独跟一个人说，他听得更仔细。写张卡片也行，你写的短，别人会留着。哪年的事、谁在场，顺手记在背面。",
            "At dinner the talk moves fast, and your sentence is often left over. Tell it to one person afterward; they'll listen better. Or write a card. Yours are short, and people keep them. If it's about old times, put the year on the back.",
          ],
          advice: ["speak"],
        },
      },
      teen: {
        text: [
          "话在你心里转很久，出来只有一句，还很准，所以两边都没说错。只是等你想好，大家已经聊到别的了。先说一声“等一下，我有个想法”，他们就会等你。放学路上才想到的，发给他们，照样算数。",
          "You turn a thing over for a long time, and then it comes out in one clear sentence, so both are right about you. But by then the others are talking about something else. Say, “Wait, I have an idea,” and they'll wait. If it only comes to you on the way home, send it to them. It still counts.",
        ],
        advice: ["speak"],
      },
      child: {
        text: [
          "你会想很久，然后说出很好的一句话。可是别人讲得快，常常轮不到你。你可以先举手，或者说：“等一下，我也有话！”大家停下来了，你再慢慢说。",
          "You think for a long time, and then you say something really good. But the others talk fast, and your turn doesn't come. Put up your hand, or say, “Wait, I have something, too!” When they've stopped, take your time.",
        ],
        advice: ["speak"],
      },
    },
    "roundabout+roundabout": {
      resonance: "amplify",
      opening: {
        text: [
          "这一点没有争议：你说话绕。你怕人难堪，结果对方没听懂，事也没办。你平时留到最后的那一句，下回放到最前面说。",
          "No argument here: you take the long way around. You don't want to embarrass anyone, and in the end they haven't understood what you need. There's a sentence you usually keep for the end. Say that one first.",
        ],
        advice: ["speak"],
      },
      people: {
        text: [
          "跟你聊天舒服，你不抢话，也不揭短。可是你说“有空看看”，别人真的等到有空才看。安抚客户、写稿、从中调和，你都拿手；催进度、讲价钱，你就吃亏。这两样改用写的：要什么，哪天要，一共两行。",
          "You're pleasant to talk to: you don't interrupt, and you leave sore spots alone. But when you say, “whenever you have time,” people wait until they have time. Calming a client, writing, bringing two sides together: all that comes easily to you. Deadlines and prices don't. Put those in writing: what you need, and by when. Two lines.",
        ],
        advice: ["speak"],
      },
      heading: ["没说出口的“不”", "The no you didn't say"],
      cost: {
        text: [
          "你的“再看看”是不，别人听成了好。到了那天，两个人都不高兴。不想去，就在头一句里说“这次不去”，理由放在后面，不说也行。",
          "Your “we'll see” means no, and they hear yes. When the day comes, neither of you is happy. If you don't want to go, say, “Not this time,” in the first sentence. The reason can come later, or not at all.",
        ],
        advice: ["speak"],
      },
      old: {
        people: {
          text: [
            "想要什么，你总说“不用麻烦”，大家就真的不来了。要人陪着看病、搬一样重东西，直接说哪天几点。肯来的人喜欢听准话，好把那天空出来。",
            "When you need something, you begin with, “Don't bother,” and people take you at your word. If you'd like company at the doctor's or a hand with something heavy, name the day and the hour. Those who want to help can then keep it free.",
          ],
          advice: ["ask"],
        },
      },
      teen: {
        text: [
          "这一点没有争议：你说话绕。小组作业你想画封面，却说“我都可以”，结果分到了最不想做的那块。别人不是不肯给，是没听出来。下次分工，头一句就说：“我想画封面。”说完再问别人想做什么。",
          "No argument here: you take the long way around. In a group project you'd love to draw the cover, you say, “I don't mind,” and you end up with the part you like least. Nobody was being mean. They just didn't hear it. Next time, begin with, “I'd like to draw the cover,” and then ask what the others want.",
        ],
        advice: ["speak"],
      },
      child: {
        text: [
          "你想要一块饼干，却说：“这饼干好香啊。”有的人听懂了，有的人没听懂，饼干就没了。今天试一次，直接说：“我想要一块，可以吗？”人家说不行，也没关系，问一问总可以。",
          "You'd like a cookie, and you say, “Those cookies smell good.” Some people understand, and some don't, and then the cookies are gone. Try it straight today: “May I have one, please?” They might say no, and that's all right. You can always ask.",
        ],
        advice: ["ask"],
      },
    },
  },
};
