import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "./choose";

type DayTexts = {
  keywords: readonly Pair[];
  titles: readonly Pair[];
  /** What one may notice about oneself on such a day. */
  notices: readonly Pair[];
};

/** Days by the ten god of their stem, seen from a person's own. */
export const dayTexts: Record<TenGod, DayTexts> = {
  比肩: {
    keywords: [
      ["并肩", "Side by Side"],
      ["本色", "True Colours"],
      ["站稳", "Firm Feet"],
      ["同行", "Good Company"],
      ["自在", "At Ease"],
      ["坚持", "Keeping On"],
    ],
    titles: [
      ["找一个懂你的人，把话说完", "Find someone who gets it, and finish the sentence"],
      ["不必赢过谁，走稳自己的步子", "No race today, only your own steady step"],
      ["你原本的样子，已经够用了", "You, as you are, will do nicely"],
      ["两个人抬的桌子，轻一半", "A table carried by two weighs half"],
      ["守住一件小事，一天就有了骨架", "Keep one small thing and the day has a spine"],
      ["老朋友的一句话，顶得过十篇道理", "One line from an old friend beats ten lectures"],
    ],
    notices: [
      [
        "你会更想按自己的节奏来，别人催一句，心里就先硬一下。",
        "You will want to go at your own pace; a nudge from someone makes you stiffen first.",
      ],
      [
        "你可能会拿自己和别人比一比，比完记得看看自己走过的路。",
        "You may catch yourself comparing; afterwards, look back at the road you walked yourself.",
      ],
      [
        "身边那个和你很像的人，今天格外顺眼，也格外容易顶嘴。",
        "The person most like you is extra good company today, and extra easy to argue with.",
      ],
      [
        "你更愿意自己动手，连杯子都想自己洗。",
        "You would rather do it yourself, down to washing your own cup.",
      ],
      [
        "熟悉的路、熟悉的店，会让你很快安定下来。",
        "A familiar street, a familiar shop: they settle you quickly.",
      ],
      [
        "有人问你的意见时，你会答得比平时干脆。",
        "Asked for your opinion, you answer more plainly than usual.",
      ],
    ],
  },
  劫财: {
    keywords: [
      ["分享", "Sharing"],
      ["边界", "Borders"],
      ["热闹", "Full House"],
      ["合伙", "Joining In"],
      ["大方", "Open Hand"],
      ["留白", "A Little Left"],
    ],
    titles: [
      ["先把自己的那份留下，再分给大家", "Keep your own share first, then pass the plate"],
      ["人多的地方有热气，也有回声", "A crowd is warm, and it echoes"],
      ["答应之前，先看一眼日历", "Before you say yes, look at the calendar"],
      ["借出去的东西，心里要有数", "Know what you have lent out"],
      ["一桌人吃饭，菜比独食香", "Food tastes better at a full table"],
      ["热心也要留一盏灯给自己", "Keep one lamp lit for yourself"],
    ],
    notices: [
      [
        "今天找你的人会多一些，你一热心，自己的事就往后挪了。",
        "More people will want something today; help warmly, and your own list slides down.",
      ],
      [
        "看到别人买，你的手也会痒，先放进购物车过一夜。",
        "Others buy and your fingers itch; let it sit in the basket overnight.",
      ],
      [
        "你说话会比平时冲，开玩笑前先看看对方的脸色。",
        "Your words come out faster than usual; check the other face before the joke.",
      ],
      [
        "一起做事很带劲，散场后却有点空，留十分钟给自己收尾。",
        "Doing it together is fun, and afterwards feels a bit empty; keep ten minutes to close the day alone.",
      ],
      [
        "你会不自觉地想争个先后，其实排第二位也能看见风景。",
        "You may want to be first without knowing why; the view from second is fine too.",
      ],
      [
        "有人会来打听你的打算，说一半，留一半，刚好。",
        "Someone may ask about your plans; tell half, keep half.",
      ],
    ],
  },
  食神: {
    keywords: [
      ["滋味", "Flavour"],
      ["从容", "Unhurried"],
      ["手艺", "Handcraft"],
      ["闲情", "Idle Joy"],
      ["好胃口", "Good Appetite"],
      ["慢火", "Slow Fire"],
    ],
    titles: [
      ["把一顿饭好好吃完", "Sit down and finish the meal"],
      ["慢火上的汤，自己会香", "Soup on a slow fire finds its own flavour"],
      ["做一件没人检查的小事", "Make something nobody will check"],
      ["今天的灵感，多半在厨房和路上", "Ideas today live in kitchens and on walks"],
      ["手上有活，心里就不慌", "Busy hands, quiet heart"],
      ["好日子是一口一口过的", "Good days are eaten one bite at a time"],
    ],
    notices: [
      [
        "你的舌头和耳朵都灵，一口好吃的、一首老歌就能把心情拉回来。",
        "Tongue and ears are awake: one good bite or an old song brings the mood back.",
      ],
      [
        "你做事会慢下来，却更细，交出去的东西经得起再看一遍。",
        "You work slower and finer; what you hand in can bear a second look.",
      ],
      [
        "你会想把东西做得好看一点，字、菜、桌面都算。",
        "You will want things to look nice: handwriting, dinner, the desk.",
      ],
      [
        "别人和你聊着聊着就松了肩膀，你自己可能没察觉。",
        "People's shoulders drop while talking with you; you may not even notice.",
      ],
      [
        "懒意上来时别骂自己，眯二十分钟，比硬撑强。",
        "When laziness comes, don't scold: twenty minutes of closed eyes beat an hour of pushing.",
      ],
      [
        "你会多吃几口，吃完出去走一圈就好。",
        "You may eat a little more; a walk around the block evens it out.",
      ],
    ],
  },
  伤官: {
    keywords: [
      ["表达", "Speaking Out"],
      ["灵感", "Sparks"],
      ["锋芒", "A Fine Edge"],
      ["新意", "Something New"],
      ["直言", "Plain Words"],
      ["破格", "Off the Grid"],
    ],
    titles: [
      ["想法先写下来，再决定讲给谁听", "Write it down first, then choose who hears it"],
      ["话锋利的时候，语气放软一寸", "When words are sharp, soften the voice an inch"],
      ["换一种做法，旧事会有新样子", "Do it another way and the old task looks new"],
      ["今天的你，适合交草稿", "A good day to show a draft"],
      ["挑毛病的眼睛，也能挑出亮点", "The eye that finds faults can find gems too"],
      ["说真话，也留一把椅子给对方", "Say the true thing, and leave the other a chair"],
    ],
    notices: [
      [
        "你一眼就能看见哪里不对，忍住先说一句好的，后面的话会更有人听。",
        "You see at once what is off; begin with one good thing and the rest will be heard.",
      ],
      ["点子会成串地来，手机备忘录今天会很忙。", "Ideas arrive in strings; your notes app will be busy."],
      [
        "规矩今天显得格外啰嗦，你会想抄近路，先确认近路通不通。",
        "Rules feel wordy today and you will want the short cut; check that it goes through.",
      ],
      [
        "你讲话好笑，也容易一句扎到人，发消息前多读一遍。",
        "You are funny today, and one line may sting; read the message once more before sending.",
      ],
      [
        "心里有股劲想露一手，给它一个小舞台就好。",
        "Something in you wants to show what it can do; a small stage is enough.",
      ],
      ["别人夸你时，你会想辩两句，先说声谢谢。", "When praised you will want to argue; say thank you first."],
    ],
  },
  偏财: {
    keywords: [
      ["机会", "Openings"],
      ["走动", "Out and About"],
      ["人情", "Good Turns"],
      ["顺手", "Ready to Hand"],
      ["开窗", "Open Window"],
      ["见面", "Face to Face"],
    ],
    titles: [
      ["出门走一趟，比坐着想三遍管用", "One trip outside beats thinking it over three times"],
      ["顺手帮的忙，往往最让人记得", "Small favours done in passing are remembered longest"],
      ["看见好东西，也看看自己的口袋", "See the nice thing, then see your pocket"],
      ["换条路回家，街角可能有新店", "Take another way home; there may be a new shop"],
      ["把电话打出去，事情就松动了", "Make the call and things begin to move"],
      ["见一面，胜过十条消息", "One meeting is worth ten messages"],
    ],
    notices: [
      [
        "你会坐不住，总觉得外面有点什么，那就出去二十分钟。",
        "You will be restless, sure that something is out there; go and look for twenty minutes.",
      ],
      [
        "你今天容易和陌生人搭上话，聊的多半是小事，却让人高兴。",
        "You talk easily with strangers today; small things mostly, and it cheers you both.",
      ],
      [
        "花钱的念头来得快，先想想放在家里哪个位置。",
        "The urge to buy comes fast; think first where it would stand at home.",
      ],
      [
        "几件事同时亮着灯，你每样都想碰，挑一样先碰完。",
        "Several things blink at once and you want to touch them all; finish touching one.",
      ],
      [
        "你会记起一个很久没联系的人，问候一句就好，不用找理由。",
        "Someone from long ago comes to mind; a hello needs no reason.",
      ],
      [
        "你估价的眼光很准，估别人的耐心时也用上它。",
        "You judge what things are worth quite well today; use it on people's patience too.",
      ],
    ],
  },
  正财: {
    keywords: [
      ["踏实", "Solid Ground"],
      ["收拾", "Tidying"],
      ["细账", "Small Sums"],
      ["兑现", "Keeping Word"],
      ["积攒", "Saving Up"],
      ["日常", "Everyday"],
    ],
    titles: [
      ["把欠着的小事，一件件还清", "Pay off small debts of time, one by one"],
      ["账目清楚了，心也跟着清楚", "Clear sums, clear head"],
      ["一天一点，攒出来的最牢", "What grows a little each day holds best"],
      ["东西归位，人也归位", "Put things back and you fall into place too"],
      ["今天的浪漫，是把灯泡换好", "Romance today is changing the light bulb"],
      ["答应过的事，做一件划一件", "Do what you promised, and cross it off"],
    ],
    notices: [
      [
        "你会忽然看不惯抽屉里的乱，理完一格，脑子也空出一格。",
        "A messy drawer will suddenly bother you; clear one and a shelf in your head clears too.",
      ],
      [
        "你对数字和时间都敏感，适合对一对账、排一排期。",
        "Numbers and hours speak to you today; good for checking a bill or planning a week.",
      ],
      [
        "你更想要看得见的结果，别人说得再好听，也会问一句什么时候。",
        "You want results you can see; however lovely the talk, you will ask when.",
      ],
      [
        "关心人的方式会很实际：买菜、修东西、记得对方不吃香菜。",
        "You care in practical ways: groceries, a repair, remembering who dislikes coriander.",
      ],
      [
        "你可能会舍不得花一笔该花的钱，想想它能用多久。",
        "You may grudge money that should be spent; think how long it will last.",
      ],
      [
        "重复的活今天不那么烦，做着做着反而静下来。",
        "Repetitive work annoys you less today; it may even calm you.",
      ],
    ],
  },
  偏官: {
    keywords: [
      ["胆量", "Nerve"],
      ["破题", "Breaking Ground"],
      ["担当", "Stepping Up"],
      ["定力", "Holding Still"],
      ["攻坚", "The Hard Part"],
      ["松肩", "Drop the Shoulders"],
    ],
    titles: [
      ["最难的那件，趁精神好先动", "Start the hardest one while you are fresh"],
      ["事情急，你可以不急", "The matter may be urgent; you needn't be"],
      ["把大石头敲成几块，再搬", "Break the boulder, then carry the pieces"],
      ["深呼吸三次，再回那条消息", "Three deep breaths, then answer that message"],
      ["硬仗打完，记得卸甲", "After the battle, take off the armour"],
      ["压力来了，先把肩膀放下来", "When pressure comes, lower your shoulders first"],
    ],
    notices: [
      [
        "你会比平时绷得紧，牙关、肩膀、握笔的手，松开一处就好一点。",
        "You are wound tighter than usual: jaw, shoulders, the hand around the pen. Loosen one and it helps.",
      ],
      [
        "催促多的时候，你反而清醒，知道先救哪一头。",
        "When everyone presses, your head clears and you know which end to save first.",
      ],
      [
        "别人一句普通的话，你可能听出命令的味道，先当它是请求。",
        "A plain remark may sound like an order; take it as a request first.",
      ],
      [
        "你今天敢开口要，也敢说不，两样都用得上。",
        "You dare to ask today, and dare to say no; both will come in handy.",
      ],
      [
        "做完一件难事，你会立刻想做下一件，中间吃点东西。",
        "One hard thing done, you reach for the next; eat something in between.",
      ],
      [
        "夜里脑子可能还在跑，睡前把明天的三件事写在纸上。",
        "Your mind may keep running at night; write tomorrow's three things on paper before bed.",
      ],
    ],
  },
  正官: {
    keywords: [
      ["分寸", "Good Measure"],
      ["守时", "On Time"],
      ["得体", "Well Placed"],
      ["秩序", "Order"],
      ["信用", "Trust"],
      ["端正", "Upright"],
    ],
    titles: [
      ["按时到，就是今天的体面", "Being on time is today's good manners"],
      ["先做该做的，再做想做的", "First what you should, then what you like"],
      ["话说三分，事做十分", "Say a little, do the whole"],
      ["把桌面理正，思路也跟着正", "Straighten the desk and thoughts line up"],
      ["有人在看你怎么做，包括你自己", "Someone is watching how you do it, you among them"],
      ["规矩是扶手，累了可以靠一靠", "Rules are a handrail; lean on them when tired"],
    ],
    notices: [
      [
        "你会在意别人怎么看，出门前多照一次镜子也无妨。",
        "You care how you come across today; one more look in the mirror does no harm.",
      ],
      [
        "流程、表格、排队，今天都不算难熬，适合办手续。",
        "Forms and queues are bearable today; a fair day for paperwork.",
      ],
      [
        "你会不自觉地替大家操心秩序，问一声要不要帮忙就够了。",
        "You may start keeping order for everyone; asking whether they want help is enough.",
      ],
      [
        "答应别人的事会一直挂在心上，先做掉，下午就轻了。",
        "What you promised stays on your mind; do it early and the afternoon grows light.",
      ],
      [
        "你说话会更周全，也更慢，重要的那句别藏在最后。",
        "You speak with more care and more slowly; don't leave the important line for last.",
      ],
      [
        "对自己要求高的一天，完成七成也请点个头。",
        "A day of high standards; nod at seventy per cent as well.",
      ],
    ],
  },
  偏印: {
    keywords: [
      ["独处", "Time Alone"],
      ["直觉", "Hunch"],
      ["钻研", "Digging In"],
      ["旁观", "A Step Back"],
      ["静听", "Listening"],
      ["奇想", "Odd Idea"],
    ],
    titles: [
      ["关上门半小时，心会自己说话", "Half an hour behind a closed door and the heart speaks up"],
      ["看不懂的地方，多看一眼", "Where it puzzles you, look once more"],
      ["今天的答案，藏在冷门的那一页", "Today's answer is on the page nobody reads"],
      ["退后一步，画才看得全", "Step back and you see the whole picture"],
      ["怪念头也给它倒杯茶", "Pour a cup of tea for the odd idea too"],
      ["少说一句，多听见两句", "Say one thing less, hear two things more"],
    ],
    notices: [
      [
        "你会想一个人待着，聚会上也忍不住看窗外，早点回家没关系。",
        "You will want to be alone, and look out of the window even at a party; going home early is fine.",
      ],
      [
        "第一感觉今天挺准，写下来，过两天回头对一对。",
        "First impressions are keen today; note them and check in a couple of days.",
      ],
      ["你容易钻进一个细节出不来，给自己定个闹钟。", "One detail can swallow you whole; set an alarm."],
      [
        "别人话里的停顿，你听得见，问一句就好，别替人编完。",
        "You hear the pauses in what people say; ask, instead of writing the ending yourself.",
      ],
      [
        "冷门的书、老纪录片，今天比热闹的东西更合口味。",
        "An obscure book or an old documentary suits you better than anything loud.",
      ],
      ["你可能忘了吃饭，手边放点坚果。", "You may forget to eat; keep some nuts within reach."],
    ],
  },
  正印: {
    keywords: [
      ["滋养", "Nourishing"],
      ["请教", "Asking"],
      ["安顿", "Settling"],
      ["读书", "A Good Book"],
      ["被爱", "Cared For"],
      ["歇脚", "A Resting Place"],
    ],
    titles: [
      ["有人愿意教，你就坐下来听", "If someone cares to teach, sit down and listen"],
      ["先把自己照顾好，再去照顾天气", "Look after yourself first, then the weather"],
      ["一杯热的，一页书，足够开场", "Something hot and one page: enough to begin"],
      ["问一句，比猜一天省力", "One question saves a day of guessing"],
      ["给家里打个电话，听听日常", "Call home and hear about ordinary things"],
      ["休息也是进度的一部分", "Rest is part of the progress"],
    ],
    notices: [
      [
        "你会想被照顾一下，直接说出来，比等人发现快。",
        "You would like some looking after; saying so is faster than waiting to be noticed.",
      ],
      ["今天学东西进得去，哪怕只看十页，也会记得牢。", "Learning sinks in today; even ten pages will stay."],
      [
        "长辈或老师的一句旧话，可能忽然听懂了。",
        "An old saying of a parent or teacher may suddenly make sense.",
      ],
      [
        "你动得慢，想得周全，别把慢当成偷懒。",
        "You move slowly and think things through; don't call it lazy.",
      ],
      [
        "你会舍不得丢旧东西，留一件，拍张照，其余的可以走。",
        "Old things are hard to part with; keep one, photograph the rest, let them go.",
      ],
      [
        "别人诉苦时，你能听很久，听完也给自己倒杯水。",
        "You can listen to someone's troubles for a long time; pour yourself some water afterwards.",
      ],
    ],
  },
};
