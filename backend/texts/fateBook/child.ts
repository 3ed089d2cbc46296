import type { YoungCards } from "./card";

/** Read to small children. */
export const childCards: YoungCards = {
  hidden_talent: {
    peers: {
      text: [
        "你敢第一个试。大家还在你看我、我看你，你已经走上去了。",
        "You dare to go first. The others are still looking at each other, and you're already on your way.",
      ],
      marks: [
        ["敢第一个", "Goes first"],
        ["跌倒就起来", "Gets up again"],
      ],
      note: [
        "试完了，回头拉一把还不敢的那个。",
        "When you've done it, go back and hold out your hand to somebody who's scared.",
        "begin",
      ],
    },
    output: {
      text: [
        "你会变东西：一张纸变成一条船，一个没意思的下午变成一场戏。",
        "You can turn one thing into another. A page turns into a boat, and a boring afternoon turns into a play.",
      ],
      marks: [
        ["会变花样", "Makes things up"],
        ["逗得人笑", "Makes people laugh"],
      ],
      note: ["谁今天不开心，给谁折一条小船。", "If somebody's sad today, fold them a boat.", "begin"],
    },
    wealth: {
      text: [
        "你会找东西。谁的钥匙不见了，哪块石头底下有虫子，你一找就找到。",
        "You're good at finding things. A lost key, a beetle under a stone: ask you, and there it is.",
      ],
      marks: [
        ["眼睛亮", "Finds everything"],
        ["记得在哪儿", "Knows where"],
      ],
      note: [
        "家里有什么东西丢了很久？今天去把它找出来。",
        "What's been lost at home for ages? Go and find it today.",
        "out",
      ],
    },
    officer: {
      text: [
        "事情交给你，大家都放心。请你看着小乌龟，你就一直看着，想喝水也不走开。",
        "People can leave things with you. If you're asked to watch the turtle, you watch the turtle, even when you're thirsty.",
      ],
      marks: [
        ["叫人放心", "Good helper"],
        ["答应就做到", "Never forgets"],
      ],
      note: [
        "看累了可以换人，说一声：“该你看了。”",
        "When you're tired, you can say, “Your turn to watch.”",
        "keep",
      ],
    },
    resource: {
      text: [
        "你听过的故事，忘不了。大人少念了一句，你马上就知道。",
        "When you've heard a story, it stays with you. If a grown-up skips one line, you know.",
      ],
      marks: [
        ["记得牢", "Remembers it all"],
        ["听得仔细", "Listens closely"],
      ],
      note: [
        "今晚换你讲，让大人躺着听。",
        "Tonight you tell the story, and the grown-up lies down and listens.",
        "speak",
      ],
    },
  },
  minefield: {
    peers: {
      text: [
        "你和朋友吵架，多半是为了谁先谁后。两个人一起喊“我先”，谁也听不见谁。",
        "When you and your friends quarrel, it's mostly about who goes first. You all shout “Me!” and nobody hears anybody.",
      ],
      marks: [
        ["都想第一", "Me first"],
        ["嗓门大", "Very loud"],
      ],
      note: [
        "玩石头剪刀布，输的那个，下一回第一个来。",
        "Play rock, paper, scissors. Whoever loses goes first next time.",
        "accept",
      ],
    },
    output: {
      text: [
        "你闹起来停不住。朋友说“别闹了”，你还以为这也是游戏。",
        "Once you start fooling around, you can't stop. Your friend says “Stop it,” and you think that's part of the game.",
      ],
      marks: [
        ["停不下来", "Can't stop"],
        ["爱逗人", "Loves to tease"],
      ],
      note: [
        "一听见“停”，就变成木头人，数到五。",
        "When you hear “stop,” freeze like a statue and count to five.",
        "hold",
      ],
    },
    wealth: {
      text: [
        "朋友的东西，你说“借我玩一下”，这一下，常常有好几天。",
        "What you borrow stays with you for a while. You say “Just for a minute,” and your minutes can last all week.",
      ],
      marks: [
        ["借了忘还", "Forgets to return"],
        ["样样想要", "Wants it all"],
      ],
      note: [
        "借来的东西放进自己的鞋里，明天出门就想起来了。",
        "Put what you've borrowed in your shoe. Tomorrow, when you go out, you'll remember.",
        "finish",
      ],
    },
    officer: {
      text: [
        "谁没守规矩，你就去告诉大人。你想帮忙，那个小朋友却觉得你在告状。",
        "When somebody breaks a rule, you tell a grown-up. You want to help, and the other kid thinks you're telling tales.",
      ],
      marks: [
        ["太较真", "Very strict"],
        ["爱管别人", "Watches everybody"],
      ],
      note: [
        "有人会受伤，或者有人欺负人，马上去告诉大人；别的小事，自己跟那个小朋友说。",
        "If somebody could get hurt, or somebody's being mean, tell a grown-up right away. The small things you can say to the kid yourself.",
        "speak",
      ],
    },
    resource: {
      text: [
        "你不高兴了，就不说话，躲到桌子底下等人来找。有时候谁也没发现。",
        "When you're upset, you stop talking, hide under the table and wait to be found. Sometimes nobody notices.",
      ],
      marks: [
        ["不说话", "Goes quiet"],
        ["躲起来", "Hides away"],
      ],
      note: [
        "躲着也行，留一只脚在外面，好让人看见。",
        "You may hide. Just leave one foot sticking out, so that somebody sees it.",
        "speak",
      ],
    },
  },
  career_runway: {
    peers: {
      text: [
        "你最爱跑、跳、爬，还要有人一起。一个人跑一圈就够了，两个人能跑到天黑。",
        "You love to run and jump and climb, and you want somebody with you. Alone, one lap is enough. With a friend, you can go on until it's dark.",
      ],
      marks: [
        ["跑得欢", "Always running"],
        ["爱结伴", "Loves company"],
      ],
      note: [
        "约一个朋友，比比谁单脚站得久。",
        "Ask a friend, and see who can stand on one leg longer.",
        "out",
      ],
    },
    output: {
      text: [
        "你最爱动手：折一折，捏一捏，哼一哼，就多了一样世上没有的东西。",
        "You love to make things. You fold a bit, you squeeze a bit, you hum a bit, and there's something that wasn't in the world before.",
      ],
      marks: [
        ["手巧", "Clever hands"],
        ["爱唱爱画", "Sings and draws"],
      ],
      note: [
        "最近做的那一样，给它取个名字，摆到大家看得见的地方。",
        "Give the last thing you made a name, and put it where everybody can see it.",
        "finish",
      ],
    },
    wealth: {
      text: [
        "你最爱开小店：石头当钱，树叶当菜，谁来了都有得买。",
        "You love to play store. Stones are money, leaves are lettuce, and there's something for everybody.",
      ],
      marks: [
        ["会招呼人", "Friendly storekeeper"],
        ["爱开店", "Loves to trade"],
      ],
      note: [
        "关门的时候摇摇铃，让石头和树叶都回家。",
        "At closing time, ring a bell, and take the stones and the leaves home.",
        "finish",
      ],
    },
    officer: {
      text: [
        "你最爱闯关：过一关，还有一关，全过了，还要从头检查一遍。",
        "You love games with levels. You finish one, and there's the next, and when you've done them all, you go back and check.",
      ],
      marks: [
        ["爱闯关", "Next level, please"],
        ["不马虎", "Double-checks"],
      ],
      note: ["每过三关，站起来伸个懒腰。", "After every three levels, stand up and stretch.", "rest"],
    },
    resource: {
      text: [
        "你最爱问为什么：天为什么黑，鱼睡觉闭不闭眼。把大人问倒了，你就笑了。",
        "You love to ask why. Why does it get dark? Do fish close their eyes? When a grown-up doesn't know the answer, you grin.",
      ],
      marks: [
        ["爱问为什么", "Asks why"],
        ["爱翻书", "Loves books"],
      ],
      note: [
        "挑一个大人答不上来的，一起去图书馆找。",
        "Take a question that nobody at home can answer, and go to the library together.",
        "ask",
      ],
    },
  },
  wealth_code: {
    open: {
      text: [
        "你的宝贝都摆在外面，谁来了，你就拿给谁看，还肯给人家玩。",
        "Your treasures are out where everybody can see them. Whoever comes gets to look, and even to play with them.",
      ],
      marks: [
        ["大方", "Happy to share"],
        ["爱给人看", "Shows everything"],
      ],
      note: [
        "最怕弄坏的那一个放高一点，只许看。",
        "Keep the one that breaks easily on a high shelf. It's only for looking.",
        "keep",
      ],
    },
    kept: {
      text: [
        "你的宝贝有个秘密的地方，哪一颗石头是哪天捡的，你都记得。",
        "You keep your treasures in a secret place, and you know on which day you found each stone.",
      ],
      marks: [
        ["会收藏", "Good collector"],
        ["有秘密盒子", "Secret box"],
      ],
      note: [
        "每个月打开一次，请一个人来参观。",
        "Open it once a month, and invite one person to the museum.",
        "accept",
      ],
    },
    none: {
      text: [
        "东西是谁的，你不大在意，玩得高兴就好。你的帽子，常常一个人在外面过夜。",
        "You don't mind much what belongs to whom, as long as it's fun. Your hat often spends the night outside, all alone.",
      ],
      marks: [
        ["不小气", "Never stingy"],
        ["爱丢东西", "Loses things"],
      ],
      note: [
        "回家以前摸一摸，念一遍：帽子、水壶、我。",
        "Before you go home, touch and count: hat, bottle, me.",
        "keep",
      ],
    },
  },
};
