import type { Subject } from "./subject";

/** What people in love ask beside the great questions. */
export const hearts: readonly Subject[] = [
  {
    name: "partner-sees-ex",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|他|她).{0,6}(和|跟|还跟|还和|要跟|要和|去见|见).{0,6}(前任|前女友|前男友|前妻|前夫|初恋).{0,12}(吃饭|见|联系|聊|来往|微信|出去|$)/,
      /\b(my )?(husband|wife|boyfriend|girlfriend|partner|fianc[eé]e?|he|she)('s| is| wants to| still)?\b.{0,20}\b(meet\w*|see(s|ing)?|talk(s|ing)?|text(s|ing)?|dinner|lunch|coffee|friends)\b.{0,10}\b(with |to )?(his|her|their) ex\b/,
    ],
    how: [
      "去不去由{他|对方}定，你在意哪一点，今天就说。",
      "Going is {his|their} decision. Saying what bothers you is yours, and today is the day for it.",
    ],
    means: [
      "拦着不让去，换来的是下回不告诉你。说清你怕什么，{他|对方}才知道怎么让你放心。",
      "If you forbid it, you won't hear of the next time. If you say what you're afraid of, {he|they} can do something about it.",
    ],
    watch: [
      "大大方方先告诉你的，和你自己翻出来的，是两回事。后一种，要谈的就不止一顿饭了。",
      "it's one thing to be told beforehand, and another to find out. In the second case there's more to talk about than one meal.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你去吧。我心里有点不踏实，回来跟我讲讲，行吗？”",
        "“Go. I'm a little uneasy about it, so tell me about it when you're back, will you?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "问一句：“这回见面是为什么事？”再提个两个人都好受的办法：约在白天，或者你也去坐坐。",
        "ask what the meeting is for. Then look for a way you can both live with: in the daytime, or with you there for a while.",
      ],
    },
  },
  {
    name: "friend-and-crush",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(闺蜜|朋友|兄弟|室友|同桌|姐妹).{0,8}(喜欢|和|跟|追|约|撩|抢).{0,6}我(喜欢|暗恋|在追)的?.{0,4}(人|男|女)(?!.{0,4}在一起了)/,
      /\b(friend|bestie|roommate)\b.{0,40}\b(my crush|(guy|girl|boy|person|one) i like|my ex)\b/,
    ],
    how: [
      "问，单独问，只问一句，别带着判决去。",
      "Ask, alone and in one sentence, and don't come with a verdict.",
    ],
    means: [
      "走得近，也许是喜欢，也许是在帮你打听。你猜一个星期，不如听{她|对方}说一分钟。她要是不知道你喜欢那个人，就更怪不着她。",
      "Perhaps there's something between them, and perhaps they only talk about you. A minute of listening beats a week of guessing. And does your friend know that you like that person?",
    ],
    watch: [
      "别在群里说，别托人传话。喜欢谁，最后是那个人自己定的，谁也抢不走。",
      "leave the group chat out of it. In the end it's up to the one you like, and nobody can steal that.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我有点喜欢他，看你们最近老在一起，心里酸酸的。你对他是什么感觉？”",
        "“I kind of like him, and I get jealous when you two hang out. How do you feel about him?” Change him to her if it's a girl.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先各放一放：跟朋友照常玩一次，也自己跟那个人说上十分钟话。哪边让你难受，到时候就清楚了。",
        "do something fun with your friend, and talk to the other one yourself for ten minutes. Then you'll know what really hurts.",
      ],
    },
  },
  {
    name: "ex-asks-back",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(前夫|前妻|前任|前男友|前女友)[^,。]{0,4}(想|要|求|找我|提出?)(?!什么)[^,。不]{0,6}(复婚|复合|和好|重新(开始|在一起)|回来)|(答应|同意)(他|她|前夫|前妻|前任).{0,2}(复婚|复合)/,
      /\b(my )?ex(-?(husband|wife|boyfriend|girlfriend))?\b.{0,12}\b(wants|asked|begs|begged|is asking|is begging)\b.{0,16}\b(me back|back together|to come back|another chance|a second chance|to try again)\b/,
    ],
    how: ["先看当初散的那件事，今天有没有不一样。", "Look at what broke you up. Is it any different today?"],
    means: [
      "想念是真的，可是想念不会改掉老毛病。改了的人，不用你问就看得出来：有几个月了，不是几天。",
      "Missing each other is real, and it changes nothing by itself. If somebody has changed, you can see it without asking, and it's been months and not days.",
    ],
    watch: [
      "为了孩子复合，孩子看得出来。打过你、赌过钱的，先看一年，别先搬回去。",
      "children notice when it's only for them. If there was hitting or gambling, watch for a year before anybody moves in.",
    ],
    yes: {
      when: "week",
      text: [
        "约出来问一句：“那件事，要是再来一次，你会怎么做？”听答案里有没有你。",
        "meet and ask, “If it happened again, what would you do?” Listen whether you're in the answer.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先回：“我现在答不了，三个月以后再说。”中间照常过，看谁守得住这句话。",
        "say, “I can't answer that now. Ask me in three months.” Live as usual, and see who keeps to it.",
      ],
    },
  },
  {
    name: "future-together",
    matter: "love",
    side: "people",
    cues: [
      /(我们|我(和|跟|们?俩).{0,6}).{0,6}(有没有|有)(缘分?|可能|未来|结果|戏)|(我们|我(和|跟).{1,5})(能不能|会不会|能|会)(走到最后|在一起|结婚|长久|成|走下去)/,
      /\b(will|do|can) (we|my (boyfriend|girlfriend|partner) and i|(he|she) and i)\b.{0,12}\b(end up together|last|get married|have a future|make it|work out|stay together)\b|\b(meant to be|is (he|she) the one)\b/,
    ],
    how: [
      "看最近三个月：难的那几天，{他|对方}在不在。",
      "Look at the last three months: on the hard days, {was he|were they} there?",
    ],
    means: [
      "两个人走不走得远，多半不看多喜欢，看吵完架谁先倒水，说好的事做没做。",
      "How far two people get depends less on how much they're in love than on who makes the tea after a fight, and whether promises are kept.",
    ],
    watch: [
      "别每隔几天算一次。算得越勤，越看不见眼前这个人。",
      "don't ask this every week. The more you ask, the less you see of the person in front of you.",
    ],
    yes: {
      when: "week",
      text: [
        "一起定一件三个月以后的事：一张票，一次看望，一笔一起存的小钱。看两个人是不是都上心。",
        "plan one thing for three months from now: a ticket, a visit, a little money saved together. See whether you both care.",
      ],
    },
    no: {
      when: "week",
      text: [
        "把你最想知道的那句直接问出来：“明年这个时候，你想象里有我吗？”",
        "ask what you really want to know: “When you think of next year, am I in it?”",
      ],
    },
  },
  {
    name: "bride-price",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /彩礼|聘礼|嫁妆|三金|上车费|改口费|房子?加(不加)?(我|她|他)?的?名/,
      /\b(dowry|bride price|who pays for the wedding|pay for (the|our) wedding)\b/,
    ],
    how: [
      "你们两个先对好一个数，再各自回家说。",
      "First agree on a figure between the two of you. Then each of you talks to your own family.",
    ],
    means: [
      "两家老人争的是面子，过日子的是你们俩。钱最后归谁、用来做什么，说清了，数目就好谈。",
      "The families argue about pride, and you're the ones who'll live with it. Once it's clear where the money goes, the figure is easier.",
    ],
    watch: [
      "要借债才拿得出来的，就是多了，结了婚还是你们俩一起还。转账写明用途。",
      "if somebody has to borrow, it's too much, and you'll pay it back together. Keep a record of what was paid for what.",
    ],
    yes: {
      when: "week",
      text: [
        "写一张纸：两边各出多少，各归谁，办酒花多少。两个人都点头了，再约两家吃饭。",
        "put it on one page: who gives what, who it belongs to, and what the party costs. When you both agree, invite the families.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先停两个星期不谈钱，只谈一件：结了婚住哪儿，谁做饭。这个谈不拢，钱谈拢了也没用。",
        "leave money alone for two weeks, and talk about where you'd live and who cooks. If you can't agree on that, no figure helps.",
      ],
    },
  },
  {
    name: "their-family",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(从来|没带|穿什么|怎么穿)).*((男友|女友|男朋友|女朋友|对象).{0,10}(带|叫|让|要)我.{0,6}(回|去|见).{0,6}(家|父母|爸妈|家长)|(去|见)((男友|女友|男朋友|女朋友|对象)的?家|(男友|女友|男朋友|女朋友|对象|他|她)的?(爸妈|父母|家长))|见家长)/,
      /\b(meet|meeting|visit|visiting|stay with) (his|her|my (boyfriend|girlfriend|partner|fianc[eé]e?)'?s?) (parents|family|folks|mom|mother|dad)\b/,
    ],
    how: [
      "先说好住几晚、哪天走，再答应。",
      "First agree on how many nights, and on the day you leave. Then say yes.",
    ],
    means: [
      "怕的多半不是见人，是不知道要待到什么时候。有了回程票，十个小时的路也没那么长。不想去也不丢人，早说就好。",
      "What's frightening is mostly not the people, but having no end in sight. With a ticket home it's only a visit. You may also say no. Just say it early.",
    ],
    watch: [
      "去见面不等于答应结婚。有人当面问日子、问生孩子，让带你去的那个人来答。",
      "a visit is no promise to marry. If somebody asks about weddings or babies, the one who brought you does the answering.",
    ],
    yes: {
      when: "week",
      text: [
        "问三样：家里有谁，吃什么忌什么，晚上你睡哪儿。再带一份你家乡的吃的。",
        "ask who'll be there, what they like to eat, and where you'll sleep. And bring something good from where you come from.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“过年太长了，我有点怵。找个平常的周末，我们去吃顿饭，行吗？”",
        "“The holidays feel like a lot for a first visit. Could we go for lunch on an ordinary weekend?”",
      ],
    },
  },
];
