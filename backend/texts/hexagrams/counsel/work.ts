/*
 * Gives advice about jobs, projects and colleagues, worded for someone who has a boss, coworkers
 * and meetings. The key of the chosen course leads to a thought, a concrete step and a habit to
 * drop, with two bilingual variants of each. The steps are small and mostly come with a limit,
 * such as twenty minutes of talk, five lines of writing or one hour a day, so that they can be
 * done at once. The object keeps no state and runs no code beyond building itself, so changing a
 * sentence here affects wording alone, while changing a key affects every lookup by that key.
 */
import type { Counsel } from "./counsel";

/**
 * Some courses look alike and are told apart by what changes hands. Under back a task returns to
 * the person it belongs to; under give the reader passes on credit or a chance to present. Under
 * wait the résumé is updated but not sent, while go sends the half-written email, so mixing them
 * would contradict the advice. Quoted speech needs care with delimiters: English texts containing
 * double quotes sit in single-quoted strings, where an apostrophe must be escaped, as in
 * care.leave[1]. The curly Chinese quotation marks need no escape. In English the closing period
 * goes inside the quotation marks, in Chinese outside.
 */
export const work: Counsel = {
  wait: {
    says: [
      [
        "位子和人都还在动，现在表态，站的可能是明天就没了的地方。",
        "Seats and people are still moving. Take a side now, and it may be gone tomorrow.",
      ],
      [
        "机会没有走，它在走流程。你手上的准备还能再厚一点。",
        "The opportunity hasn't left; it's stuck in paperwork. Use the time to prepare a little more.",
      ],
    ],
    act: [
      ["这周更新一遍简历或作品，先不投。", "Update your résumé or portfolio this week. Don't send it yet."],
      ["先把手上的文档整理好，谁来接都看得懂。", "Tidy your files so that anyone could take over."],
    ],
    leave: [
      ["每小时刷一次邮箱。", "checking your inbox every hour."],
      ["打听小道消息。", "office rumors."],
    ],
  },
  go: {
    says: [
      [
        "想了这么久，再想也多不出新信息，该去现场看看了。",
        "You've thought long enough, and more thinking won't bring new facts. Go and see for yourself.",
      ],
      [
        "这一步不用大，一通电话、一份草稿，就算开工。",
        "It needn't be a big step. One call or one rough draft counts as starting.",
      ],
    ],
    act: [
      [
        "今天约一个做过这件事的人，聊二十分钟。",
        "Arrange twenty minutes today with someone who has done this.",
      ],
      ["把那封写了一半的邮件发出去。", "Send the email you've half written."],
    ],
    leave: [
      ["等自己“准备好了”再说。", "waiting until you feel ready."],
      ["再多做一版备选。", "preparing yet another alternative."],
    ],
  },
  hold: {
    says: [
      [
        "手上这摊事再做扎实一点，它会替你说话。",
        "Make the work in front of you a little more solid. It'll speak for you.",
      ],
      [
        "别人换得快，看着热闹；你积的那一层，过两年才显出厚。",
        "Others change fast, and it looks exciting. What you're building up will show in two years.",
      ],
    ],
    act: [
      [
        "每天留一个小时，只做最能算你本事的那件事。",
        "Keep one hour a day for the work that shows what you can do.",
      ],
      [
        "把上个月做成的事记成三行，存起来。",
        "Note down in three lines what you finished last month, and keep it.",
      ],
    ],
    leave: [
      ["同事群里谁升了的消息。", "news about who got promoted."],
      ["看见招聘就动心。", "getting restless at every job ad."],
    ],
  },
  back: {
    says: [
      [
        "有些活接下来是人情，做下去是消耗，可以交回去了。",
        "You took some of this on as a favor, and it's wearing you out. You can hand it back.",
      ],
      [
        "退出一个项目，腾出来的是整个下午和半颗心。",
        "Leave one project, and you get back your afternoons and half your mind.",
      ],
    ],
    act: [
      ["挑一件不该你做的事，这周还给它的主人。", "Pick one task that isn't yours, and return it this week."],
      [
        "对下一个临时请求，回一句“这周排不进来”。",
        'Answer the next last-minute request with "not this week."',
      ],
    ],
    leave: [
      ["“没我不行”的想法。", "the idea that it can't run without you."],
      ["替别人收尾。", "finishing other people's work."],
    ],
  },
  help: {
    says: [
      [
        "你缺的多半是一位引路的人，能力倒不缺。",
        "You have the skills. What you're missing is probably someone to show you the way.",
      ],
      [
        "关起门来做，三个月；问对一个人，三天。",
        "Behind a closed door it takes three months. With the right person to ask, three days.",
      ],
    ],
    act: [
      [
        "给一位你佩服的前辈写五行字，只问一个问题。",
        "Write five lines to someone you admire at work, and ask a single question.",
      ],
      [
        "请一位同事看一眼你卡住的地方，只占十分钟。",
        "Have a coworker look at where you're stuck, for ten minutes.",
      ],
    ],
    leave: [
      ["怕麻烦别人的客气。", "being too polite to ask."],
      ["闷头加班。", "silent overtime."],
    ],
  },
  care: {
    says: [
      [
        "条件里有一处写得含糊，含糊的地方以后都要你来填。",
        "Something in the terms is vague, and you'll be the one who fills in the blanks later.",
      ],
      [
        "口头答应的都算好话，落到纸上才算数。",
        "A spoken promise is a nice thing to hear. It counts once it's in writing.",
      ],
    ],
    act: [
      [
        "把关心的三个条件写成邮件，请对方回一句确认。",
        "Put the three conditions you care about in an email, and ask for a yes.",
      ],
      [
        "动手之前，先问清谁来验收、按什么标准。",
        "Before you start, ask who will check it and by what standard.",
      ],
    ],
    leave: [
      ["当场就点头。", "agreeing on the spot."],
      ["“大概是这个意思”。", '"that\'s probably what they meant."'],
    ],
  },
  mend: {
    says: [
      [
        "卡住的地方在流程里，换一个顺序，人就不用吵了。",
        "The snag is in how it's organized. Change the order of steps, and nobody has to argue.",
      ],
      [
        "有个小错大家都看见了，你先认，它就到此为止。",
        "Everyone saw that small mistake. Own it first, and it ends there.",
      ],
    ],
    act: [
      ["改掉每周都让你重做一遍的那个步骤。", "Fix the one step that makes you redo things every week."],
      ["把最常被问到的问题写成一页说明。", "Write one page that answers what people keep asking you."],
    ],
    leave: [
      ["证明当初是谁的错。", "proving whose fault it was."],
      ["为旧方案辩护。", "defending the old plan."],
    ],
  },
  give: {
    says: [
      [
        "把功劳分出去一点，下次有人愿意把消息先告诉你。",
        "Share some of the credit, and next time you'll be the first to hear the news.",
      ],
      [
        "这回不争那个位置，你手上会多出一个盟友。",
        "Don't compete for that seat this time, and you'll come out with an ally.",
      ],
    ],
    act: [
      [
        "当着领导的面，说出一位同事具体帮了什么。",
        "In front of your boss, say exactly what a coworker did to help.",
      ],
      ["把一个露脸的机会让给新来的人。", "Give a newcomer the chance to present."],
    ],
    leave: [
      ["算谁做得多。", "keeping count of who did more."],
      ["非要署名在最前。", "having your name first."],
    ],
  },
  say: {
    says: [
      [
        "没人知道你想要什么，因为你每次都说“都可以”。",
        'Nobody knows what you want, because you always say "anything is fine."',
      ],
      [
        "做了的事要讲出来，用数字讲，别用辛苦讲。",
        "Talk about what you've done, in numbers rather than in hours of sweat.",
      ],
    ],
    act: [
      [
        "约一次十五分钟的谈话，开头就说你想要的结果。",
        "Ask for fifteen minutes, and open with the result you want.",
      ],
      ["下次开会，第一个说出你的看法。", "In the next meeting, be the first to say what you think."],
    ],
    leave: [
      ["在茶水间绕着说。", "saying it sideways by the coffee machine."],
      ["会后才发的牢骚。", "complaints after the meeting."],
    ],
  },
  stop: {
    says: [
      [
        "再加班也加不出结果，这件事现在缺的是一次停下来看。",
        "More overtime won't produce a result. This needs someone to stop and look.",
      ],
      [
        "摊子铺得够大了，先收一收，别再点新菜。",
        "You have plenty on the table. Finish some before you order more.",
      ],
    ],
    act: [
      [
        "今天准时下班，列出下周不做的三件事。",
        "Leave on time today, and list three things you won't do next week.",
      ],
      ["关掉一个群的提醒，安静一下午。", "Mute one group chat, and have a quiet afternoon."],
    ],
    leave: [
      ["用忙来躲开那个决定。", "using busyness to avoid the decision."],
      ["周末回的工作消息。", "answering work messages on the weekend."],
    ],
  },
};
