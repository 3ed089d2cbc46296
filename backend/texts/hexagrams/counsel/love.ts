/*
 * Provides advice on love and relationships as a nested constant that is read and not called. The
 * outer key sets the direction of the advice, the inner key sets its role, and the last two
 * indexes pick one of two alternatives and then its language. Within a stance the lists support
 * each other: under stop, act suggests leaving the long message in the drafts, and leave names
 * demanding an answer tonight as the thing to drop. The alternatives in a list stand on their own,
 * so either can be shown without the other.
 */
import type { Counsel } from "./counsel";

/**
 * The Chinese calls the other person 对方 and the English uses "they", so neither language fixes a
 * gender; new lines should keep to that. English leave entries are phrases that mostly start in
 * lower case and name a habit, such as "timing their replies.", while says and act entries are
 * full sentences. A capitalized sentence under leave would break that pattern. Pairs are adapted
 * where a literal version would read oddly: hold.says[0] mentions 香菜 in Chinese, but the English
 * has "what they don't like to eat". Quoted speech uses curly marks in Chinese and straight ones
 * in English, hence the single-quoted strings with \' for apostrophes.
 */
export const love: Counsel = {
  wait: {
    says: [
      [
        "答案这会儿还在长，问得越勤，听到的越像敷衍。",
        "The answer is still growing. The more often you ask for it, the less you'll like what you hear.",
      ],
      [
        "心动和合适是两件事，后一件要多见几次面才知道。",
        "Falling for someone is one thing and fitting together is another. That second one takes a few more meetings.",
      ],
    ],
    act: [
      [
        "这三天照常联系，只聊当天发生的小事。",
        "Stay in touch as usual for three days, and only talk about small things that happened.",
      ],
      ["去见一位朋友，聊点和这段感情无关的。", "Meet a friend, and talk about anything else."],
    ],
    leave: [
      ["半夜翻旧聊天记录。", "reading old messages at midnight."],
      ["数对方几分钟回消息。", "timing their replies."],
    ],
  },
  go: {
    says: [
      [
        "别等气氛完美了，约一次面，胜过在心里排练十次。",
        "Don't wait for the perfect moment. One real meeting beats ten rehearsals in your head.",
      ],
      [
        "你这边先迈一步，对方才知道该往哪儿走。",
        "Take the first step, and the other side will know which way to walk.",
      ],
    ],
    act: [
      ["今天定下一次见面，时间和地点都说清楚。", "Set up one meeting today, with a time and a place."],
      ["发一张今天拍的照片，问对方周末有没有空。", "Send a photo you took today, and ask about the weekend."],
    ],
    leave: [
      ["等对方先开口的那口气。", "waiting to see who writes first."],
      ["把消息删了又写。", "writing and deleting the same message."],
    ],
  },
  hold: {
    says: [
      [
        "喜欢靠每天那点小事撑着，早安、留灯、记得对方不吃香菜。",
        "Love lives on small daily things: a good morning, a light left on, remembering what they don't like to eat.",
      ],
      [
        "热闹会过去，能不能一起过个普通的星期二，才看得出来。",
        "The excitement passes. What counts is whether you can spend an ordinary Tuesday together.",
      ],
    ],
    act: [
      [
        "把一件你们都喜欢的小事，变成每周都有的。",
        "Take one small thing you both enjoy, and make it weekly.",
      ],
      [
        "今天照老样子对对方好一点，不多不少。",
        "Be as good to them today as you always are, no more and no less.",
      ],
    ],
    leave: [
      ["拿别人的恋爱来比。", "measuring it against other couples."],
      ["用大场面证明感情。", "grand gestures as proof."],
    ],
  },
  back: {
    says: [
      [
        "抓得太紧的手，自己先酸。退半步，看看对方会不会走近。",
        "A tight grip tires your own hand first. Step back half a pace and see if they come closer.",
      ],
      [
        "舍不得的常常是那段日子。人和日子分开想，会清楚一些。",
        "Often it's those days you miss. Think about the person and the days separately.",
      ],
    ],
    act: [
      ["写下这段关系给你的和拿走的，各三样。", "Write down three things this gives you and three it takes."],
      ["空出一个晚上给自己，不解释去做什么。", "Keep one evening for yourself, and don't explain it."],
    ],
    leave: [
      ["用来试探对方的那些话。", "remarks that are really tests."],
      ["隔一会儿就看一眼对方的动态。", "checking what they posted."],
    ],
  },
  help: {
    says: [
      [
        "两个人说不通的地方，往往需要第三双耳朵。",
        "Where the two of you can't get through, a third pair of ears often can.",
      ],
      [
        "你身边有个人看得比你清楚，只是你还没问过。",
        "Somebody near you sees this more clearly than you do. You haven't asked yet.",
      ],
    ],
    act: [
      [
        "找一个不会只顺着你说的朋友，讲一遍经过。",
        "Tell the whole story to a friend who won't simply agree with you.",
      ],
      [
        "问一对你羡慕的老夫妻，他们怎么过难关。",
        "Ask an older couple you admire how they got through hard times.",
      ],
    ],
    leave: [
      ["一个人猜对方的心思。", "guessing alone at what they feel."],
      ["只听网上的感情建议。", "love advice from strangers online."],
    ],
  },
  care: {
    says: [
      [
        "甜的时候也留一只眼睛，看对方怎么待服务员，怎么说从前的人。",
        "While it's sweet, keep one eye open: how do they treat the waiter, and how do they talk about their exes?",
      ],
      [
        "你心里有个小疙瘩，它不大，但一直在。先弄明白它。",
        "Something small has been bothering you all along. Find out what it is.",
      ],
    ],
    act: [
      ["把最在意的那条底线，用一句话说给对方听。", "Tell them in one sentence where your line is."],
      [
        "下次见面多问少说，听对方怎么讲自己的一天。",
        "Next time, ask more than you say, and listen to how they tell their day.",
      ],
    ],
    leave: [
      ["还没看清就许下的将来。", "promising a future you can't see yet."],
      ["替对方找的那些借口。", "the excuses you make for them."],
    ],
  },
  mend: {
    says: [
      [
        "伤人的多半是当时的语气，把那句话重新说一遍，味道就不同。",
        "It was probably the tone that hurt. Say that one sentence again, differently.",
      ],
      [
        "想修的话，从自己那一半修起，对方看得见。",
        "If you want to repair this, begin with your own half. They'll notice.",
      ],
    ],
    act: [
      ["为一件具体的事道歉，后面不加“但是”。", 'Apologize for one specific thing, with no "but" after it.'],
      ["把上次没说完的那件事，平心静气说完。", "Finish, calmly, the talk you broke off last time."],
    ],
    leave: [
      ["翻旧账时的那份清单。", "the list of old grievances."],
      ["等对方先道歉。", "waiting for their apology."],
    ],
  },
  give: {
    says: [
      [
        "这回让对方赢一次，你们俩都不会少什么。",
        "Let them win this one. Neither of you will have less for it.",
      ],
      [
        "爱里的账算不平，多给的那个往往更自在。",
        "Love never balances to the cent, and whoever gives a little extra often feels freer.",
      ],
    ],
    act: [
      ["做一件对方会喜欢的小事，做完不提。", "Do one small thing they'd like, and don't mention it."],
      ["这周让对方选一次怎么过周末。", "Let them choose how to spend this weekend."],
    ],
    leave: [
      ["“凭什么每次都是我”这句话。", 'the words "why is it always me?"'],
      ["算谁付出得多。", "adding up who gives more."],
    ],
  },
  say: {
    says: [
      [
        "你以为对方知道的那件事，很可能从来没听你说过。",
        "The thing you think they know may be something you've never actually said.",
      ],
      [
        "话不必漂亮，说出你怕什么、想要什么，就够近了。",
        "It doesn't have to be pretty. Say what you're afraid of and what you'd like, and you'll be close.",
      ],
    ],
    act: [
      ["当面说一句“我想要的是……”，把它说完。", 'Face to face, finish this sentence: "What I\'d like is…"'],
      ["写一张纸条，放在对方会看见的地方。", "Write a note, and leave it where they'll find it."],
    ],
    leave: [
      ["让对方猜的暗示。", "hints they're supposed to decode."],
      ["“你应该懂我”。", '"you should know without my saying."'],
    ],
  },
  stop: {
    says: [
      [
        "追问到底的那一步，先别迈。有些话今晚说是吵架，明早说是聊天。",
        "Don't push for that last answer. Tonight it would be a fight; tomorrow morning it's a conversation.",
      ],
      [
        "付出已经过线了，先停一停，看这段关系自己会不会走。",
        "You've given past the line. Pause, and see if this can walk by itself.",
      ],
    ],
    act: [
      ["今晚早睡，把那条长消息存进草稿。", "Go to bed early, and leave that long message in your drafts."],
      ["出门走半小时，手机留在家里。", "Walk for half an hour, and leave your phone at home."],
    ],
    leave: [
      ["为了和好而和好。", "making up only to end the silence."],
      ["今晚就要一个说法。", "demanding an answer tonight."],
    ],
  },
};
