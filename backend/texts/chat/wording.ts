/*
 * Holds ready-made advice on how to put something into words, grouped by what the person wants to
 * do with it. Each group has `says`, and `tell` and `go` add `heavy` lines in a quieter tone;
 * every line is a Chinese and English pair. Names in braces are slots for the person's own words,
 * and both languages of a pair carry the same slot, so one must not lose it when the other is
 * edited. Some purposes come in two forms, one with a slot and one that stands without it:
 * `sorryFor` needs a {deed}, `sorry` does not, and `offer` and `invite` differ in the same way.
 */
import type { Lines } from "./lines";

/** To whoever asks how to say something, by what they want with it: words to take along. */
export const wording = {
  tell: {
    says: [
      [
        "一句话先把事说了：“{said}。”说完停一停，等对方问。",
        "Put it in the first sentence: “{said}.” Then stop, and let them ask.",
      ],
      [
        "别铺垫，越绕越吓人。就说：“{said}。”剩下的慢慢讲。",
        "Don't work up to it, that only scares people. Just say, “{said}.” The rest can come slowly.",
      ],
      [
        "先问“现在方便吗”，再说：“{said}。”别的等问了再讲。",
        "Ask, “Do you have a minute?” Then say, “{said}.” The rest can wait for questions.",
      ],
    ],
    heavy: [
      [
        "不用说得好听：“{said}。”这一句就够了。",
        "It doesn't have to come out well. “{said}.” That's enough to begin with.",
      ],
      [
        "当面难开口，就先发一条：“{said}。”细的见了面再讲。",
        "If it's hard to say out loud, send it first: “{said}.” The rest can wait until you meet.",
      ],
    ],
  },
  about: {
    says: [
      [
        "就说：“{topic}，我想亲口告诉你。”然后一句话讲完，别让对方猜。",
        "Say, “I want you to hear about {topic} from me.” Then one sentence, so that nobody has to guess.",
      ],
      [
        "先定个时间：“想跟你说说{topic}，今晚方便吗？”见了面，头一句就说它。",
        "Set a time first: “I'd like to talk about {topic}. Is tonight all right?” Then begin with it.",
      ],
    ],
  },
  request: {
    says: [
      [
        "挑大家都不生气的时候，只提这一样：“{asked}？”以前的事别翻。",
        "Pick a time when nobody's angry, and ask for just that: “{asked}?” Leave out whatever happened before.",
      ],
      [
        "直接问最省事：“{asked}？”问完就等，别替对方回答。",
        "Just ask: “{asked}?” Then wait, and don't answer for them.",
      ],
    ],
  },
  borrow: {
    says: [
      [
        "说清多少、哪天还：“能借我五百吗？十五号还你。”对方为难，就别再问第二遍。",
        "Say how much, and when it's back: “Could you lend me fifty until the 15th?” If they hesitate, don't ask twice.",
      ],
    ],
  },
  leave: {
    says: [
      [
        "把日子和活儿一起说：“下周三我想请一天假，手上的事周二前交代好。”为什么请，一句就够。",
        "Name the day and your work together: “I'd like to take Wednesday off. Everything will be done by Tuesday.” One word on why is enough.",
      ],
      [
        "“这周五我能请一天假吗？”问起原因，就说家里有点事。",
        "“Could I have Friday off?” If they ask why, “something personal” is enough.",
      ],
    ],
  },
  refuse: {
    says: [
      [
        "“谢谢你想着我，这次不行。”理由不用给，给了就有得商量。",
        "“Thanks for thinking of me, but I can't this time.” No reasons: a reason is something to argue with.",
      ],
      [
        "别说“再看看”，对方会一直等。说：“这次不算我，谢谢你。”",
        "Don't say “maybe,” or they'll keep waiting. Say, “Please don't count on me this time. Thank you, though.”",
      ],
    ],
  },
  sorryFor: {
    says: [
      [
        "“{deed}，是我不对。”后面别跟“可是”，也别急着要原谅。",
        "“I'm sorry for {deed}.” No “but” after it, and don't ask to be forgiven right away.",
      ],
    ],
  },
  sorry: {
    says: [
      [
        "先说错在哪儿，再说对不起，后面别跟“可是”。最后问一句：“我能补点什么？”",
        "Say what you did, then that you're sorry, and no “but” after it. End with, “What can I do to make it right?”",
      ],
    ],
  },
  offer: {
    says: [
      [
        "轻轻松松问一次：“一起{offered}吗？”对方说不行，也许只是今天不行。",
        "Ask once, and lightly: “Want to {offered}?” A no may only mean not today.",
      ],
    ],
  },
  invite: {
    says: [
      [
        "给个日子，别说“改天”：“周六一起吃个饭？”对方说不行，也许只是那天不行。",
        "Name a day, not “sometime”: “Want to get something to eat on Saturday?” A no may only mean Saturday.",
      ],
    ],
  },
  greet: {
    says: [
      [
        "从你们都看得见的说起，天气、狗、手里的咖啡都行。问一句，然后听。",
        "Start with what you can both see: the weather, a dog, the coffee in their hand. Ask one thing, and then listen.",
      ],
      [
        "“老看见你，还不知道怎么称呼。”这句谁都接得住。",
        "“I see you around all the time, and I don't even know your name.” Anybody can answer that.",
      ],
    ],
  },
  reply: {
    says: [
      [
        "对方写多长，你就写多长。还没想好，就回：“我想想，晚上回你。”",
        "Keep it as short as theirs. If you don't know yet: “Let me think about it. I'll write back tonight.”",
      ],
      [
        "先把对方的话再看一遍，只回那一件事。会后悔的，多半是多写的那几句。",
        "Read theirs again, and answer just that one thing. It's the extra lines that people regret.",
      ],
    ],
  },
  omen: {
    says: [
      [
        "先问清楚，别自己吓自己：“好，是什么事？”",
        "Find out first, before you worry all day: “Sure. What's it about?”",
      ],
    ],
  },
  thank: {
    says: [
      [
        "说具体一点，比说很多遍“谢谢”管用：“那天要不是你，我真不知道怎么办。”",
        "One thing they did says more than ten thank-yous: “I don't know what I'd have done without you that day.”",
      ],
    ],
  },
  comfort: {
    says: [
      [
        "不用说得漂亮：“我在。想说就说，不想说我就坐着。”带点吃的去。",
        "It needn't be clever: “I'm here. We can talk, or just sit.” And bring something to eat.",
      ],
    ],
  },
  // To "should I …?": a yes in their own words.
  go: {
    says: [
      ["可以，{wish}。后来怎么样，跟我说说。", "Sure, {wish}. Tell me how it goes."],
      ["行，就{wish}。你心里早偏这边了吧？", "Yes, {wish}. You were leaning that way already, weren't you?"],
      [
        "{wish}吧，想太久就不想动了。",
        "Go ahead and {wish}. The longer you think about it, the harder it gets.",
      ],
      ["我看行：{wish}。", "I'd say yes: {wish}."],
    ],
    heavy: [
      ["可以，{wish}。慢慢来。", "I think so. You can {wish}, and take your time."],
      ["想{wish}，就去，不用想得多周全。", "If you feel like it, {wish}. It doesn't have to be perfect."],
    ],
  },
  rather: {
    says: [
      ["先别{wish}，睡一觉再看。", "Don't {wish} just yet. Sleep on it first."],
      ["换我就不。明天还想{wish}，再说。", "I wouldn't. If you still want to {wish} tomorrow, tell me."],
    ],
  },
} satisfies Record<string, Lines>;
/**
 * The union of the keys above, so adding or renaming a group changes this type by itself. It stays
 * exact because `satisfies` checks each group against `Lines` without widening the object;
 * annotated as `Record<string, Lines>`, the keys would no longer be known by name, and a
 * misspelled purpose would compile. The slots are ordinary text that the type doesn't check. Their
 * grammar has to fit every line of a group: an English {wish} follows "Don't", "You can" and "Go
 * ahead and", so it must be a bare verb phrase: "call her" gives "Don't call her just yet."
 */
export type Purpose = keyof typeof wording;
