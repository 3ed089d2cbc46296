/*
 * Holds ready-written day advice as plain data, with no functions and no state that changes while
 * it runs. A lookup goes from one of ten Chinese day keys to best or weakest, and ends at a list
 * of two alternative entries. Each entry's text is a pair with the Chinese sentence first and the
 * English one second, and some entries add an advice tag. The sentences cover four sides of a day,
 * which are people, money, work and health, and the key decides which side is praised and which
 * gets the warning. The import is type-only, so it is erased and loads nothing at run time.
 */
import type { SidesOfDays } from "#/backend/texts/day/keys";

/**
 * Many sentences state a ranking outright, so an entry is true only under a key with that ranking.
 * 比肩, 劫财, 食神 and 伤官 put people first; the first two put money last, the other two work. 偏财 and 正财
 * put money first and health last, 偏官 and 正官 work first and people last, 偏印 and 正印 health first
 * and people last. Moving a money line from 偏财.best to 偏官.best would praise the wrong side. Advice
 * is optional: 7 of the 40 entries carry it, so a reader must cope with its absence, as in all
 * four entries of 比肩.
 */
export const grownSides: SidesOfDays = {
  比肩: {
    best: [
      {
        text: [
          "四样里和人来往最好，老朋友尤其好，发一句近况过去。",
          "People are the best part of today, old friends above all. Send one of them a line.",
        ],
      },
      {
        text: [
          "和人来往今天最省力，碰见熟人，多站一会儿。",
          "People are the easy part today. If you run into somebody you know, stay a minute longer.",
        ],
      },
    ],
    weakest: [
      { text: ["钱排在最后，一起吃饭就各付各的。", "Money comes last, so split the bill."] },
      {
        text: [
          "钱上容易跟着别人花，先想想自己用不用得上。",
          "With money, it's easy to buy what others buy. Ask yourself first if you'd use it.",
        ],
      },
    ],
  },
  劫财: {
    best: [
      {
        text: [
          "今天和人来往分数最高，找两三个不求你办事的，一起散散步。",
          "Company scores highest, as long as nobody wants anything. Get two or three people together for a walk.",
        ],
        advice: ["out"],
      },
      {
        text: [
          "四样里和人最热络，在群里问一句“都还好吗”，会有人答。",
          "You're closest to people. Ask the group how everybody's doing, and somebody will answer.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "钱最紧，今天不借出，也不替人垫。",
          "Money's the tight spot. Don't lend any today, and don't pay for others in advance.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "钱最容易一点一点漏掉，零碎的几笔记下来，晚上加一加。",
          "Money slips away in small sums. Write them down, and add them up tonight.",
        ],
        advice: ["keep"],
      },
    ],
  },
  食神: {
    best: [
      {
        text: [
          "四样里和人来往最轻松，晚上找个合得来的人吃饭。",
          "People are the easiest part of today, so have dinner with somebody you like.",
        ],
      },
      {
        text: [
          "今天和人说笑分数最高，把好笑的那件事讲给一个人听。",
          "Laughing with people scores highest. Tell somebody the funniest thing that happened.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "做事最慢，要交的东西，请人多看一遍。",
          "Work is the slowest part, so have somebody check it before you hand it in.",
        ],
      },
      {
        text: [
          "做事容易走神，手机放到够不着的地方。",
          "Work is where your mind wanders. Put your phone out of reach.",
        ],
      },
    ],
  },
  伤官: {
    best: [
      {
        text: [
          "和人在一起，今天分数最高，找个经得起玩笑的坐坐。",
          "You're at your best in company, so sit down with somebody who can take a joke.",
        ],
      },
      {
        text: [
          "四样里和人来往最有意思，多问一句“然后呢”。",
          "People are the most interesting part of today. Ask “and then?” once more than usual.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "做事容易粗心，名字、日期、附件各看一眼。",
          "Work is where slips happen. Check the names, the dates and the attachment.",
        ],
      },
      {
        text: [
          "做事容易开了头就放下，先写好做到哪一步算完。",
          "Work is easy to start and easy to drop. Write down what “done” looks like.",
        ],
      },
    ],
  },
  偏财: {
    best: [
      {
        text: [
          "四样里钱最好管，花五分钟看看这个月进了多少、出了多少。",
          "Money is the easiest to manage today. Take five minutes to see what came in this month, and what went out.",
        ],
      },
      {
        text: [
          "钱的事今天最灵光，买东西以前，比一比两家的价钱。",
          "You're quick with money. Before you buy anything, compare two prices.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "身体排在最后，再忙也坐下来吃午饭。",
          "Health comes last, so however busy it gets, sit down for lunch.",
        ],
      },
      {
        text: [
          "身体最容易透支，晚上少安排一样。",
          "Your body pays for a full day. Plan one thing less tonight.",
        ],
      },
    ],
  },
  正财: {
    best: [
      {
        text: [
          "四样里钱最理得清，把下个月固定要付的几笔写下来。",
          "Money is what you can put in order today. Write down what you'll have to pay next month.",
        ],
      },
      {
        text: [
          "四样里钱最听话，钱包里的旧收据，顺手理一理。",
          "Money behaves best. Clear the old receipts out of your wallet.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "身体最容易被忘掉，每过一小时，站起来倒杯水。",
          "Your body's the one that gets forgotten. Once an hour, get up for a glass of water.",
        ],
      },
      {
        text: [
          "身体坐得最僵，打电话的时候站着打。",
          "Your body's stiff from sitting. Stand up for phone calls.",
        ],
      },
    ],
  },
  偏官: {
    best: [
      {
        text: [
          "四样里做事最有力，要紧的排在精神最好的两个钟头。",
          "Work is your strongest side. Give the important part your two best hours.",
        ],
      },
      {
        text: [
          "做事今天最有劲，动手以前先定好几点收工。",
          "Work has the most power behind it. Before you start, decide when you'll stop.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "和人来往排在最后，累了就说累了，免得人家猜。",
          "People come last. If you're tired, say so, and nobody has to guess.",
        ],
      },
      {
        text: [
          "和人说话容易急，先听完最后一个字，再回。",
          "With people, you may be short. Hear them out to the last word before you answer.",
        ],
      },
    ],
  },
  正官: {
    best: [
      {
        text: [
          "今天做事排第一，答应过的先做，做完打个勾。",
          "Work comes out on top today. Do what you promised first, and check it off.",
        ],
      },
      {
        text: [
          "四样里做事最稳，桌上只留手头这一件。",
          "Work is the steadiest part of today. Clear your desk of everything but the job at hand.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "和人容易显得生分，正事说完，多问一句近况。",
          "You may seem distant. When the business is done, ask how they've been.",
        ],
      },
      {
        text: [
          "和人容易客气过头，想要什么，直接说。",
          "With people, you may be too polite. Say what you'd like.",
        ],
        advice: ["speak"],
      },
    ],
  },
  偏印: {
    best: [
      {
        text: [
          "身体今天排第一，洗个热水澡，舒舒服服坐一会儿。",
          "Your health does best. Take a warm bath, and sit for a while afterward.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "四样里身体最安稳，看久了书和屏幕，闭眼歇一分钟。",
          "Your body's at ease. When you've read for a while, close your eyes for a minute.",
        ],
        advice: ["rest"],
      },
    ],
    weakest: [
      {
        text: [
          "和人来往最淡，消息要晚回，就先说一声。",
          "Company is the weak side. If you'll be slow to answer, tell people.",
        ],
      },
      {
        text: [
          "和人容易想多，一句话听着不舒服，就当他是累了。",
          "With people, it's easy to read too much into things. If a remark hurts, blame their long day.",
        ],
      },
    ],
  },
  正印: {
    best: [
      {
        text: [
          "四样里身体最好，晚上早点睡，会睡得沉。",
          "Health scores highest today, so go to bed early and enjoy it.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "身体今天最舒服，吃一顿热的，慢慢吃。",
          "Your body feels best. Have something hot to eat, and take your time.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "和人来往分数最低，有人问你好不好，多答一句。",
          "People score lowest. When somebody asks how you are, give them more than one word.",
        ],
      },
      {
        text: [
          "和人来往提不起兴致，见面短一点，说好下次。",
          "You're not in the mood for company. Keep it short, and name the next time.",
        ],
      },
    ],
  },
};
