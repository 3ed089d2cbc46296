/*
 * Holds the bilingual wording for one question, whether somebody's feelings show or stay inside,
 * and answers it from two independent readings. The eastern reading goes by the kin group of the
 * day branch and the western one by the sign of the Moon, and each entry pairs its sentence with a
 * mark, shown or kept. The marks link the parts: the longer passages are keyed by a pair of marks,
 * not by group or sign, so five groups and twelve signs need just four joined readings. It is
 * plain data, with the Chinese wording before the English in each pair.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Theme } from "#/backend/texts/fusion/theme";

/**
 * A mark must agree with its own sentence and with the joined passages it leads to. Output and Leo
 * are both shown, which gives "shown+shown", whose opening says that East and West both see it;
 * marking Leo as kept would pair output with a mixed passage about two sides that differ. The
 * mixed keys aren't interchangeable: "shown+kept" is a balance between home and outside, while
 * "kept+shown" is a tension between face and words. Equal marks amplify. The lines in forChildren
 * depend on the mark alone, so wealth, officer and resource share one eastern sentence there,
 * which has to suit all three.
 */
export const emotion: Theme<KinGroup, "shown" | "kept"> = {
  title: ["露还是藏", "Shown or kept"],
  question: ["你的心情，是写在脸上，还是收在心里？", "Do your feelings show, or do you keep them in?"],
  childsQuestion: ["你难过的时候，别人看得出来吗？", "Can people tell when you're sad?"],
  subject: ["心情露不露", "how much you show"],
  east: {
    peers: {
      mark: "shown",
      text: [
        "东方从生日那天的地支看心情，你那里是和你一样的人：高不高兴，身边的人马上知道。",
        "The East reads feelings from the branch of your day, and yours stands for your own kind: people near you know at once how you are.",
      ],
    },
    output: {
      mark: "shown",
      text: [
        "东方从生日那天的地支看心情，你那里是表达：心里有什么，脸上就看得出来。",
        "The East reads feelings from the branch of your day, and yours stands for expression: what's inside soon shows on your face.",
      ],
    },
    wealth: {
      mark: "kept",
      text: [
        "东方从生日那天的地支看心情，你那里是要照管的事：心里乱，你就去收拾东西，不去诉苦。",
        "The East reads feelings from the branch of your day, and yours stands for things to take care of: when you're upset, you tidy up and say nothing.",
      ],
    },
    officer: {
      mark: "kept",
      text: [
        "东方从生日那天的地支看心情，你那里是规矩：再难受，你也把样子撑住。",
        "The East reads feelings from the branch of your day, and yours stands for rules: even on a bad day, you keep your composure.",
      ],
    },
    resource: {
      mark: "kept",
      text: [
        "东方从生日那天的地支看心情，你那里是安静和照顾：有了心事，你自己想通了才跟人讲。",
        "The East reads feelings from the branch of your day, and yours stands for quiet and care: you think a worry through alone first.",
      ],
    },
  },
  west: {
    Aries: {
      mark: "shown",
      text: [
        "西方用月亮看心情，你的在白羊座：火气来得快，去得也快。",
        "The West reads feelings from the Moon, and yours is in Aries: a temper that comes fast and goes fast.",
      ],
    },
    Taurus: {
      mark: "kept",
      text: [
        "西方用月亮看心情，你的在金牛座：面上不动，吃好睡好才真的没事。",
        "The West reads feelings from the Moon, and yours is in Taurus: calm outside, and truly fine only after food and sleep.",
      ],
    },
    Gemini: {
      mark: "shown",
      text: [
        "西方用月亮看心情，你的在双子座：心情一天换几回，谁都看得出来。",
        "The West reads feelings from the Moon, and yours is in Gemini: your mood changes several times a day, and everybody can tell.",
      ],
    },
    Cancer: {
      mark: "shown",
      text: [
        "西方用月亮看心情，你的在巨蟹座：委屈和高兴，都写在眼睛里。",
        "The West reads feelings from the Moon, and yours is in Cancer: hurt or happy, it's in your eyes.",
      ],
    },
    Leo: {
      mark: "shown",
      text: [
        "西方用月亮看心情，你的在狮子座：高兴要大家一起高兴，难过也瞒不住。",
        "The West reads feelings from the Moon, and yours is in Leo: you share your joy with the whole room, and can't hide the rest.",
      ],
    },
    Virgo: {
      mark: "kept",
      text: [
        "西方用月亮看心情，你的在处女座：不说难过，只说哪里没弄好。",
        "The West reads feelings from the Moon, and yours is in Virgo: you don't say you're sad, you say what went wrong.",
      ],
    },
    Libra: {
      mark: "kept",
      text: [
        "西方用月亮看心情，你的在天秤座：怕坏了气氛，把自己的放在一边。",
        "The West reads feelings from the Moon, and yours is in Libra: to keep the peace, you put your own feelings aside.",
      ],
    },
    Scorpio: {
      mark: "kept",
      text: [
        "西方用月亮看心情，你的在天蝎座：感受很深，只给信得过的人看。",
        "The West reads feelings from the Moon, and yours is in Scorpio: deep feelings, for very few eyes.",
      ],
    },
    Sagittarius: {
      mark: "shown",
      text: [
        "西方用月亮看心情，你的在射手座：一不高兴就往外走，脚步声都听得出来。",
        "The West reads feelings from the Moon, and yours is in Sagittarius: when you're upset, you go out for a walk, and people can hear it in your steps.",
      ],
    },
    Capricorn: {
      mark: "kept",
      text: [
        "西方用月亮看心情，你的在摩羯座：该做的都做完了，才轮到心情。",
        "The West reads feelings from the Moon, and yours is in Capricorn: first the things that have to be done, then your feelings.",
      ],
    },
    Aquarius: {
      mark: "kept",
      text: [
        "西方用月亮看心情，你的在水瓶座：退开一步，像看别人的事那样看自己。",
        "The West reads feelings from the Moon, and yours is in Aquarius: you step back and look at yourself from a distance.",
      ],
    },
    Pisces: {
      mark: "shown",
      text: [
        "西方用月亮看心情，你的在双鱼座：别人一哭，你的眼睛也湿了。",
        "The West reads feelings from the Moon, and yours is in Pisces: when somebody else cries, so do you.",
      ],
    },
  },
  forChildren: {
    east: {
      shown: [
        "东方看你生日那天的两个字：你一高兴，大家都看得见。",
        "The East looks at the two signs of your birthday: when you're happy, everybody can see it.",
      ],
      kept: [
        "东方看你生日那天的两个字：你的心情，先在心里放一会儿。",
        "The East looks at the two signs of your birthday: your feelings stay inside for a while first.",
      ],
    },
    west: {
      shown: [
        "西方看你出生时的月亮：你的心情会跑到脸上来。",
        "The West looks at the Moon on the day you were born: your feelings run straight to your face.",
      ],
      kept: [
        "西方看你出生时的月亮：你不开心的时候，话会变少。",
        "The West looks at the Moon on the day you were born: when you're unhappy, you go quiet.",
      ],
    },
  },
  joined: {
    "shown+shown": {
      resonance: "amplify",
      opening: {
        text: [
          "东方和西方都看见：你的心情藏不住。身边的人不用猜，也容易跟着你高兴，跟着你担心。哪天不好受，就说一句：“跟你没关系。”",
          "East and West both see it: your feelings show. Nobody has to guess, and your mood easily becomes everybody's. On a bad day, begin with, “It's not about you.”",
        ],
      },
      people: {
        text: [
          "你一笑，一桌人都松下来。你生气，对方当场就知道，吵得起来，和好也快。同事信你，因为你不装。吃亏的是谈价钱和听批评，心思都在脸上。那种场合带一张纸，照写好的说。",
          "When you laugh, the whole table relaxes. When you're angry, people know at once, so quarrels are short. Colleagues trust you, because you don't pretend. It costs you when you talk about money or hear criticism, since your face gives everything away. Bring notes to those meetings and stick to them.",
        ],
        advice: ["hold"],
      },
      heading: ["气过去以后", "After the anger"],
      cost: {
        text: [
          "你的气十分钟就散，听的人可能记三天。火头上写的消息，第二天你自己也不想看。把它写在备忘录里，喝完一杯水，多半就不想发了。话已经重了，当晚就说清是哪一句重了。",
          "Your anger is over in ten minutes, and the other person may remember it for three days. Write the angry message in your notes first, drink a glass of water, and then see whether you still want to send it. If you've already said too much, name the sentence you regret that same evening.",
        ],
        advice: ["hold"],
      },
      old: {
        people: {
          text: [
            "有你在，一桌人吃得香。你担心什么，电话那头也听得出来，跟着睡不好。小毛病照实说，连医生的话一起说，他们才不会往坏处想。高兴的事也打个电话。",
            "Meals are more cheerful when you're there. When you're worried, people hear it over the phone and lie awake as well. Tell them what's wrong together with what the doctor said, so that they don't imagine worse. And call when something nice happens, too.",
          ],
        },
      },
      teen: {
        text: [
          "东方和西方都看见：你的心情藏不住。朋友喜欢这一点，跟你在一起不用猜。麻烦出在气头上：一条消息发出去只要一秒，截图能留好几年。先写在备忘录里，喝口水，过十分钟再看要不要发。",
          "East and West both see it: your feelings show. Friends like that about you, because nobody has to guess. The trouble comes when you're angry: a message takes a second to send, and a screenshot lasts for years. Write it in your notes, drink some water, and look at it again in ten minutes.",
        ],
        advice: ["hold"],
      },
      child: {
        text: [
          "东方和西方都看见了：你的心情写在脸上。你笑，别人也想笑；你生气，声音会很大。气来的时候，先去喝一口水，再说是什么事。说完了，抱一下也可以。",
          "East and West can both see it: your feelings are written on your face. When you laugh, others want to laugh, and when you're angry, you get loud. When you feel it coming, go and get a drink of water, and then say what happened. A hug afterward is allowed.",
        ],
        advice: ["rest"],
      },
    },
    "shown+kept": {
      resonance: "balance",
      opening: {
        text: [
          "两边说得不一样，是因为你在两处不一样：熟人面前藏不住，外人面前很稳。所以家里人见到的，多半是你最累的样子。进了门，给自己十分钟，坐着就好。",
          "They differ because you do: with people you're close to, everything shows, and with others you stay calm. So the ones at home mostly see you tired. When you come in, sit down for ten minutes before you talk about the day.",
        ],
        advice: ["rest"],
      },
      people: {
        text: [
          "外人说你脾气好，最亲近的人听了会笑。你在外面忍下的话，常常落在他们身上，哪怕跟他们没关系。上班的时候，这份稳很值钱，难缠的客人都交给你。接完这样的一个，到外面走一圈，喝口水。",
          "Strangers say you're so even-tempered, and those closest to you laugh. What you swallow outside often lands on them, though they had nothing to do with it. On the job your calm is worth a lot, and you're given the difficult customers. After one of those, take a walk around the block before you sit down again.",
        ],
        advice: ["rest"],
      },
      heading: ["外面也留一个人", "Somebody out there"],
      cost: {
        text: [
          "外面的人走不近你，认识两年，只知道你客气。你的累和气，就全由一两个亲近的人接着，他们也会累。在外面挑一个处得来的人，喝茶的时候，多讲一件真的事。",
          "Outside, people don't get close: after two years, they know that you're polite. All the rest goes to the one or two you trust, and it tires them as well. Choose somebody out there whom you like, and over a cup of tea, tell them one thing that's true.",
        ],
        advice: ["speak"],
      },
      old: {
        people: {
          text: [
            "看病、办事的时候，你客客气气，连疼也少说两分。回到家越想越委屈，谁先打来电话，谁就听你一顿气。下回去之前，把要说的三件事写在纸上，照着念。",
            "At the doctor's or the bank you're so polite that you leave out half of what's wrong. At home it upsets you, and whoever calls first gets to hear about it. Next time, write down three things before you go, and read them out.",
          ],
          advice: ["speak"],
        },
      },
      teen: {
        text: [
          "两边说得不一样，是因为你在两处不一样：在学校稳稳当当，一到家，什么都写在脸上。忍了一天的气，常常落在家里人身上，其实跟他们没关系。进门先说一句“我要静十分钟”，吃点东西，再出来说话。",
          "They differ because you do: at school you stay calm, and at home everything shows. What you've held in all day tends to land on your family, who had nothing to do with it. When you come in, say, “I need ten minutes,” have something to eat, and then come out and talk.",
        ],
        advice: ["rest"],
      },
      child: {
        text: [
          "在家里，你哭和笑都很大声；到了外面，你就变得很安静。两个都是你。在外面憋了一天，回家会想发脾气。进门先说：“我今天有点累。”然后坐下来，吃点东西。",
          "At home you laugh and cry out loud, and outside you're very quiet. Both are you. After a whole day of being quiet, you may feel like shouting when you get home. Say, “I'm a bit tired today,” and then sit down and have something to eat.",
        ],
        advice: ["speak"],
      },
    },
    "kept+shown": {
      resonance: "tension",
      opening: {
        text: [
          "脸上已经看得出来，嘴上还说“没事”，两边的不同就在这里。别人问也不是，不问也不是。还不想讲，就说：“有点事，明天跟你说。”",
          "Your face says one thing and you say, “It's nothing”: that's where the two differ. People don't know whether to ask. If you aren't ready to talk, say, “Something's up. I'll tell you tomorrow.”",
        ],
        advice: ["speak"],
      },
      people: {
        text: [
          "亲近的人最难办：看得出你不高兴，又问不出为什么，最后往自己身上想。开会时你没说反对，只皱了一下眉，大家就当你反对了。既然已经看得出来，就给半句实话：“我有点担心时间。”半句就够他们放心。",
          "It's hardest for those close to you: they see you're unhappy, can't find out why, and think it's their fault. In a meeting you frown, say nothing, and everybody takes it for a no. Since it shows anyway, give them half a sentence: “I'm a bit worried about the time.” Half is enough.",
        ],
        advice: ["speak"],
      },
      heading: ["等人来猜", "Waiting to be guessed"],
      cost: {
        text: [
          "你盼着有人看出来，也盼着他猜对。他看出来了，猜错了，你更委屈。想要什么，挑最小的一样直说：陪我走走，帮我倒杯水，先别出主意。",
          "You hope that somebody will notice and then guess right. When they notice and guess wrong, it hurts more. Ask for the smallest thing you want, in plain words: walk with me, get me a glass of water, no advice just now.",
        ],
        advice: ["ask"],
      },
      old: {
        people: {
          text: [
            "你多半不想给谁添事，所以不说。可是你少吃了半碗饭，大家都看见了。让他们猜一晚上，比听你说两句更累。告诉他们是哪一类事就够了：身体，钱，还是想人了。",
            "You probably don't want to worry anyone, so you say nothing. But you leave half your dinner, and everybody sees it. A night of guessing is harder on them than two sentences. Begin with what kind of thing it is: your health, money, or missing somebody.",
          ],
          advice: ["speak"],
        },
      },
      teen: {
        text: [
          "脸上已经看得出来，嘴上还说“没事”，两边的不同就在这里。同桌问了你三遍，第四遍就不问了，你又觉得没人关心。还不想讲，就给半句实话：“有点事，放学再说。”这样他就知道，不是冲着他来的。",
          "Your face says one thing and you say, “I'm fine”: that's where the two differ. Your friend asks three times and then stops, and you feel that nobody cares. If you don't want to talk yet, give them half of it: “Something's up. I'll tell you after school.” Then they'll know that it isn't about them.",
        ],
        advice: ["speak"],
      },
      child: {
        text: [
          "你的脸已经不高兴了，嘴巴还说“没事”。别人就不知道该怎么办。你可以说：“有事，等一下再讲。”想好跟谁讲，就去找他。不会说的话，画下来也行。",
          "Your face looks unhappy, and your mouth says, “I'm fine.” Then nobody knows what to do. You can say, “Something's wrong, I'll tell you later.” Choose who you want to tell, and go to them. If you can't find the words, draw it.",
        ],
        advice: ["speak"],
      },
    },
    "kept+kept": {
      resonance: "amplify",
      opening: {
        text: [
          "东方和西方都看见：你把心情收着。大家以为你没事，也就没人来问。挑一个信得过的人，每星期跟他说一件不顺心的小事。",
          "East and West both see it: you keep your feelings to yourself. People think you're fine, so nobody asks. Choose one person you trust, and once a week tell them one small thing that went wrong.",
        ],
        advice: ["speak"],
      },
      people: {
        text: [
          "朋友有难处会找你，因为你不慌，也不往外传。轮到你自己，你说“还行”，他们就信了。单位里出了乱子，数你最稳，活也就一件件往你这里放。手上满了，直接报数：还有几件，最早哪天有空。",
          "Friends bring you their troubles, because you stay calm and keep a secret. When it's your turn, you say, “I'm all right,” and they believe you. In a crisis you're the steady one, which is why things keep landing on your desk. When it's full, give numbers: how many you have, and the first free day.",
        ],
        advice: ["speak"],
      },
      heading: ["收得太久的时候", "When it's been in too long"],
      cost: {
        text: [
          "压着的事会从别处出来：睡不沉，肩膀硬，为一只没洗的碗发火。到那时候，你自己也说不清是为了什么。每天睡前写一行：今天哪件事让我不舒服。写不出来，就写身上哪里紧。",
          "What you hold down comes out somewhere else: in bad sleep, in stiff shoulders, in a scene about an unwashed bowl. By then even you can't say what it was about. Before bed, write one line: what bothered me today? If nothing comes to mind, write down where your body feels tight.",
        ],
      },
      old: {
        people: {
          text: [
            "谁有难处，都爱来你这里坐坐，话到你这里就停了。问到你自己，哪里疼、哪天闷，你都说“还行”。换成一个数：十分里，今天有几分。一样短，他们听得懂。",
            "People like to sit with you when they're in trouble, because what they say goes no further. When they ask how you are, you say, “Not bad,” whatever hurts. Give them a number instead: six out of ten today. It's just as short, and it tells them something.",
          ],
          advice: ["speak"],
        },
      },
      teen: {
        text: [
          "东方和西方都看见：你把心情收着。考砸了，你说“还行”；跟朋友闹僵了，你说“没事”，于是真的没人来问。挑一个信得过的人，每星期跟他说一件不顺心的小事。要是连着两个星期都闷闷的，去找学校的心理老师坐一坐。",
          "East and West both see it: you keep your feelings to yourself. You fail a test and say, “It was okay.” You fall out with a friend and say, “It's nothing,” and so nobody asks. Choose one person you trust, and once a week tell them one small thing that went wrong. If it stays heavy for two weeks, talk to the school counselor.",
        ],
        advice: ["speak"],
      },
      child: {
        text: [
          "东方和西方都看见了：你的心情喜欢躲起来。你难过的时候不出声，别人还以为你在想事情。今天睡觉以前，跟家里人说两件事：一件开心的，一件不开心的。小小的也算。",
          "East and West can both see it: your feelings like to hide. When you're sad, you're quiet, and people think you're just thinking. Before you go to sleep tonight, tell somebody at home two things: one that was nice and one that wasn't. Small ones count.",
        ],
        advice: ["speak"],
      },
    },
  },
};
