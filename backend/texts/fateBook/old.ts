import type { OldCards } from "./card";

/** What differs from the cards of other grown-ups. */
export const oldCards: OldCards = {
  hidden_talent: {
    偏财: {
      text: [
        "别人听见的是闲话，你听见的是消息：谁家要搬，哪个铺子要关，菜场哪天有好鱼。你听过就算了，其实有人正等着这样一句话。",
        "Where others hear gossip, you hear news: who's moving, which shop is closing, on what day the market has good fish. You let most of it go by, and somebody's waiting for exactly that.",
      ],
      marks: [
        ["消息灵", "Well informed"],
        ["惦记着人", "Thinks of others"],
      ],
      note: [
        "下回听说了什么，打个电话给用得着的那个人。",
        "The next time you hear something useful, call the person who needs it.",
        "speak",
      ],
    },
    偏官: {
      text: [
        "平时爱操心的是你，真出了事，最镇定的也是你。停电了，有人摔了，末班车没了，你已经想好打给谁。",
        "You worry more than most people, until something really happens. The power's out, somebody has fallen, the last train is gone, and you already know who to call.",
      ],
      marks: [
        ["出事不慌", "Steady when needed"],
        ["知道找谁", "Knows the number"],
      ],
      note: [
        "把你经过的最险的一回，讲给一个胆子小的年轻人听。",
        "Tell a young person who's easily frightened about the closest call you ever had.",
        "speak",
      ],
    },
  },
  minefield: {
    偏官: {
      text: [
        "你护人护得太紧。到了没有？吃了没有？怎么还不回话？你是担心，年轻人听着像查岗。",
        "You guard the people you love a little too well. Are you there yet? Have you eaten? Why don't you answer? You're worried, and to them it feels like a roll call.",
      ],
      marks: [
        ["护得太紧", "Guards too closely"],
        ["连问三遍", "Asks three times"],
      ],
      note: [
        "三个问题换成一句：“到家了，响一声就行。”",
        "Trade the three questions for one sentence: “Let it ring once when you're home.”",
        "hold",
      ],
    },
  },
  career_runway: {
    peers: {
      text: [
        "你一辈子靠自己的两只手，这两只手现在还闲不住。能自己做的，你不肯叫人。",
        "You've relied on your own two hands all your life, and they still don't like to be idle. You won't call anybody for what you can do yourself.",
      ],
      marks: [
        ["手脚勤快", "Busy hands"],
        ["不求人", "Asks for nothing"],
      ],
      note: [
        "要爬高、要弯腰的活，攒到有人来的那天。",
        "Save whatever's up high or down low for the day when somebody comes by.",
        "rest",
      ],
    },
    output: {
      text: [
        "你会做，也会讲，一门手艺到了你嘴里，就是一段故事。最可惜的是，好些都没人记下来。",
        "You can make things, and you can talk about them so that people listen. It's a pity that hardly any of it has been written down.",
      ],
      marks: [
        ["手上有功夫", "Knows the craft"],
        ["会讲故事", "Born storyteller"],
      ],
      note: [
        "请个年轻人来，你讲，让人家录。",
        "Ask a young person over. You talk, and they record.",
        "speak",
      ],
    },
    wealth: {
      text: [
        "你会办事，哪样东西去哪儿买，哪件事该找谁，你心里有一张地图。年轻人有手机，没有这张图。",
        "You know how to get things done. Where to buy it, who to ask: you have a map of it in your head. Young people have phones. They don't have that map.",
      ],
      marks: [
        ["门路熟", "Knows who's who"],
        ["会办事", "Gets it done"],
      ],
      note: [
        "带一个新来的邻居走一圈，指给人家看。",
        "Take a new neighbor around the block, and show them what's where.",
        "ask",
      ],
    },
    officer: {
      text: [
        "大家信你，因为你说话有分寸。遇到争执，人家还是想听你怎么看。",
        "People trust you because you choose your words. When there's an argument, they still want to know what you think.",
      ],
      marks: [
        ["有分寸", "Chooses words well"],
        ["压得住场", "Calms the room"],
      ],
      note: [
        "别的人都说完了，你最后说，两句就够。",
        "Let everybody else finish, and then say two sentences.",
        "hold",
      ],
    },
    resource: {
      text: [
        "你懂得多，还肯接着学，这两样很少在一个人身上。只是问你的人多，你问别人的少。",
        "You know a lot, and you still like to learn, and few people do both. But you get many questions, and you ask too few.",
      ],
      marks: [
        ["懂得多", "Well read"],
        ["还肯学", "Still learning"],
      ],
      note: [
        "这星期去问一个孩子：你最近在学什么？",
        "This week, ask a child, “What are you learning right now?”",
        "ask",
      ],
    },
  },
  wealth_code: {
    open: {
      text: [
        "你手松，人人都知道，连不认识的人也打电话来。给家里人、朋友，你高兴；被人催着给，过后总不舒服。",
        "You're open-handed, and everybody knows it, even people you've never met who happen to have your number. Giving makes you happy. Being hurried into giving doesn't.",
      ],
      marks: [
        ["手松", "Open-handed"],
        ["心软", "Softhearted"],
      ],
      note: [
        "谁催你今天就转钱，就挂电话，去问一个信得过的人。",
        "If anybody wants money from you today, hang up, and ask somebody you trust.",
        "hold",
      ],
    },
    kept: {
      text: [
        "你存得住，也藏得好，好茶、新毛巾、好几年前的礼盒，都在柜子里等一个好日子。",
        "You know how to save, and not only money. The good tea, the new towels and last year's chocolates are all in the cupboard, waiting for a special day.",
      ],
      marks: [
        ["存得住", "Saves everything"],
        ["舍不得用", "Waits too long"],
      ],
      note: ["今天就算好日子，拿一样出来用。", "Call today special, and open one of them.", "spend"],
    },
    none: {
      text: [
        "你对钱看得淡，够吃够用就高兴。麻烦的是那些单子，越不看，越堆越高。",
        "Money doesn't impress you, and enough is enough. The nuisance is the mail: the less you look at it, the higher it gets.",
      ],
      marks: [
        ["知足", "Happy with enough"],
        ["怕看单子", "Avoids the mail"],
      ],
      note: [
        "单子都放进一个鞋盒，每月请人陪你拆一次。",
        "Put all of it in one shoebox, and open it once a month with somebody next to you.",
        "keep",
      ],
    },
  },
};
