/*
 * Supplies short bilingual texts for a day, chosen by how the day's stem relates to the reader's
 * own stem. The ten god is the key, and under it lie three separate lists: a keyword, a title and
 * a longer remark about the reader's mood. It is pure data without placeholders, so a picked pair
 * can be shown as it is, Chinese at index 0 and English at index 1. The entries carry no advice
 * tags either, so a check like fitting in thought.ts has nothing to compare here. The Record type
 * makes the compiler reject the table if a god is left out or misspelled.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "./choose";

/**
 * What one god offers. Each list holds six pairs under all ten gods, but the type doesn't fix that
 * number, so the compiler won't notice a list that grows, shrinks or becomes empty. An index taken
 * by remainder moves with the length: 7 % 6 is 1, but with one entry removed 7 % 5 is 2, so
 * readers would see other texts on the same dates. With an empty list the remainder is NaN and the
 * pick undefined. The English retells the Chinese freely instead of word for word, so a change to
 * one side has to be carried over by meaning.
 */
type DayTexts = {
  /**
   * One to four English words in title case, and two Chinese characters, or three in 好胃口. No
   * keyword appears under two gods, so the word alone sets one god's days apart from another's;
   * look through all ten lists before adding one. For one person a god returns every ten days,
   * which matters for the index. A plain day number % 6 would go 0, 4, 2 and back to 0, since ten
   * days shift it by 4, and half of the words would never show. A number that grows by one per
   * ten-day round, like roundOf in thought.ts, reaches all six.
   */
  keywords: readonly Pair[];
  /**
   * A title is a line without a closing full stop in either language, even where the English has
   * two sentences, while the notices below end with one. Position doesn't tie titles to keywords:
   * under 正官 "On Time" is the second keyword, but the title about being on time is the first. The
   * lists can therefore be reordered separately and picked at different paces. One shared index
   * would give only six combinations, repeating after six picks, while independent ones allow 6 ×
   * 6 = 36. cardOf in thought.ts uses such different paces, taking its note by round and its
   * keyword and title by round >> 1.
   */
  titles: readonly Pair[];
  /** What one may notice about oneself on such a day. */
  notices: readonly Pair[];
};

/** Days by the ten god of their stem, seen from a person's own. */
export const dayTexts: Record<TenGod, DayTexts> = {
  比肩: {
    keywords: [
      ["并肩", "Side by Side"],
      ["本色", "True Colors"],
      ["站稳", "Firm Footing"],
      ["同行", "Good Company"],
      ["自在", "At Ease"],
      ["坚持", "Keeping On"],
    ],
    titles: [
      ["找一个懂你的人，把话说完", "Find someone who gets it, and finish the sentence"],
      ["不必赢过谁，走稳自己的步子", "No race today, just your own steady step"],
      ["你原本的样子，已经够用了", "You'll do nicely, exactly as you are"],
      ["两个人抬的桌子，轻一半", "A table carried by two weighs half as much"],
      ["守住一件小事，一天就有了骨架", "Keep one small habit and the day has a spine"],
      ["老朋友的一句话，顶得过十篇道理", "One line from an old friend beats ten lectures"],
    ],
    notices: [
      [
        "你会更想按自己的节奏来，别人催一句，心里就先硬一下。",
        "You want to go at your own pace today, and one nudge is enough to make you dig in.",
      ],
      [
        "你可能会拿自己和别人比一比，比完记得看看自己走过的路。",
        "You may catch yourself comparing. When you're done, look at the road behind you.",
      ],
      [
        "身边那个和你很像的人，今天格外顺眼，也格外容易顶嘴。",
        "The person most like you is great company today, and very easy to argue with.",
      ],
      ["你更愿意自己动手，连杯子都想自己洗。", "You'd rather do it yourself, right down to washing the cup."],
      [
        "熟悉的路、熟悉的店，会让你很快安定下来。",
        "A familiar street or a familiar store settles you faster than any advice.",
      ],
      ["有人问你的意见时，你会答得比平时干脆。", "Ask you for an opinion today, and you'll have one ready."],
    ],
  },
  劫财: {
    keywords: [
      ["分享", "Sharing"],
      ["边界", "Boundaries"],
      ["热闹", "Full House"],
      ["合伙", "Joining In"],
      ["大方", "Open Hand"],
      ["留白", "Room to Spare"],
    ],
    titles: [
      ["先把自己的那份留下，再分给大家", "Fill your own plate, then pass the dish"],
      ["人多的地方有热气，也有回声", "A crowd is warm, and it echoes"],
      ["先问清几点散场，再答应去", "Ask when it ends before you say you'll come"],
      ["借出去的东西，心里要有数", "Keep track of what you've lent out"],
      ["一桌人吃饭，菜比独食香", "Food tastes better at a full table"],
      ["帮完别人，也轮到自己了", "After everyone else's turn comes yours"],
    ],
    notices: [
      [
        "今天找你的人会多一些，你一热心，自己的事就往后挪了。",
        "Everybody wants a piece of you today, and your own list keeps sliding down.",
      ],
      [
        "别人一买，你的手也痒，想想这东西回家住哪儿。",
        "Other people buy things and your fingers itch. Think about where it would live.",
      ],
      [
        "你说话会比平时冲，开玩笑前先看看对方的脸色。",
        "Your words come out faster than usual. Check their face before you finish the joke.",
      ],
      [
        "一起做事很带劲，散场后却有点空，留十分钟给自己收尾。",
        "It's fun while everyone is there and a little hollow afterward. Keep ten minutes just for you.",
      ],
      [
        "你会不自觉地想争个先后，其实排第二位也能看见风景。",
        "You may want to be first without knowing why. The view from second is fine.",
      ],
      [
        "有人会来打听你的打算，说一半，留一半，刚好。",
        "Somebody may fish for your plans. Half the story is a polite amount.",
      ],
    ],
  },
  食神: {
    keywords: [
      ["滋味", "Flavor"],
      ["从容", "Unhurried"],
      ["手艺", "Handmade"],
      ["闲情", "Idle Joy"],
      ["好胃口", "Good Appetite"],
      ["慢火", "Slow Fire"],
    ],
    titles: [
      ["把一顿饭好好吃完", "Sit down and finish the meal"],
      ["慢火上的汤，自己会香", "Soup on a low flame finds its own flavor"],
      ["做一件没人检查的小事", "Make something nobody will check"],
      ["今天的灵感，多半在厨房和路上", "Today's ideas live in kitchens and on sidewalks"],
      ["手里揉着面，心事也会松开", "Worries loosen while you knead the dough"],
      ["饿了就吃，好吃就慢点吃", "Eat when you're hungry, slower when it's good"],
    ],
    notices: [
      [
        "你的舌头和耳朵都灵，一口好吃的、一首老歌就能把心情拉回来。",
        "Your taste and your ears are wide awake: one good bite or an old song fixes your mood.",
      ],
      [
        "你做事会慢下来，却更细，交出去的东西经得起再看一遍。",
        "You work slower and finer today. What you hand in can stand a second look.",
      ],
      [
        "你会想把东西做得好看一点，字、菜、桌面都算。",
        "You want things to look nice: your handwriting, your dinner, your desk.",
      ],
      [
        "别人和你聊着聊着就松了肩膀，你自己可能没察觉。",
        "People's shoulders come down while they talk to you. You may not even notice.",
      ],
      [
        "懒意上来时别骂自己，眯二十分钟，比硬撑强。",
        "When you feel lazy, don't scold. Twenty minutes of doing nothing beats an hour of pushing.",
      ],
      [
        "你会多吃几口，吃完出去走一圈就好。",
        "You may go back for seconds. A lap around the block evens it out.",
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
      ["话锋利的时候，语气放软一寸", "When your words are sharp, soften the voice an inch"],
      ["换一种做法，旧事会有新样子", "Do it another way, and the old task looks new"],
      ["今天的你，适合交草稿", "A good day to show a rough draft"],
      ["挑毛病的眼睛，也能挑出亮点", "An eye for flaws can also find the gem"],
      ["说真话，也留一把椅子给对方", "Tell the truth, and leave them a chair"],
    ],
    notices: [
      [
        "你一眼就能看见哪里不对，先说一句好的，后面的话会更有人听。",
        "You see at once what's off. Say one good thing first, and they'll hear the rest.",
      ],
      [
        "点子会成串地来，手机备忘录今天会很忙。",
        "Ideas arrive by the handful. Your notes app has a busy day ahead.",
      ],
      [
        "规矩今天显得格外啰嗦，你会想抄近路，先确认近路通不通。",
        "Rules sound long-winded today and you want the shortcut. Make sure it goes through.",
      ],
      [
        "你讲话好笑，也容易一句扎到人，发消息前多读一遍。",
        "You're funny today, and one of the jokes has a thorn in it. Read it over before you send it.",
      ],
      [
        "心里有股劲想露一手，给它一个小舞台就好。",
        "Something in you wants to show what it can do. A small stage is enough.",
      ],
      [
        "别人夸你时，你会想辩两句，先说声谢谢。",
        "When someone praises you, you'll want to argue. Say thanks first.",
      ],
    ],
  },
  偏财: {
    keywords: [
      ["机会", "Openings"],
      ["走动", "Out and About"],
      ["人情", "Good Turns"],
      ["顺手", "Within Reach"],
      ["开窗", "Open Window"],
      ["见面", "Face to Face"],
    ],
    titles: [
      ["出门走一趟，比坐着想三遍管用", "One trip outside beats thinking it over three times"],
      ["顺手帮的忙，往往最让人记得", "The favors you do in passing are the ones they remember"],
      ["看见好东西，也看看自己的口袋", "Admire the nice thing, then check your pocket"],
      ["换条路回家，街角可能有新店", "Take another way home; there may be a new place on the corner"],
      ["把电话打出去，事情就松动了", "Make the call, and things start to move"],
      ["见一面，胜过十条消息", "One meeting is worth ten messages"],
    ],
    notices: [
      [
        "你会坐不住，总觉得外面有点什么，那就出去二十分钟。",
        "You're restless, sure that something is going on out there. Go and look for twenty minutes.",
      ],
      [
        "你今天容易和陌生人搭上话，聊的多半是小事，却让人高兴。",
        "You fall into conversation with strangers today. It's small talk, and it cheers you both up.",
      ],
      [
        "花钱的念头来得快，让它排个队，明天再叫号。",
        "The urge to buy comes fast. Have it take a number and call it tomorrow.",
      ],
      [
        "几件事同时亮着灯，你每样都想碰，挑一样先碰完。",
        "Several things are blinking at once and you want to press them all. Finish pressing one.",
      ],
      [
        "你会忽然记起一个多年没见的人，翻张旧照片发过去就好。",
        "Somebody from long ago comes to mind. Send an old photo; it says hello for you.",
      ],
      [
        "你估价的眼光很准，估别人的耐心时也用上它。",
        "You're a good judge of what things are worth today. Try it on other people's patience.",
      ],
    ],
  },
  正财: {
    keywords: [
      ["踏实", "Solid Ground"],
      ["收拾", "Tidying Up"],
      ["细账", "Small Sums"],
      ["兑现", "Keeping Your Word"],
      ["积攒", "Saving Up"],
      ["日常", "Everyday"],
    ],
    titles: [
      ["把欠着的小事，一件件还清", "Pay off the small things you owe, one by one"],
      ["账目清楚了，心也跟着清楚", "Clear sums, clear head"],
      ["一天一点，攒出来的最牢", "What grows a little each day holds best"],
      ["东西归位，人也归位", "Put things back, and you fall into place too"],
      ["今天的浪漫，是把灯泡换好", "Today, romance is changing the lightbulb"],
      ["答应过的事，做一件划一件", "Do what you promised, and cross it off"],
    ],
    notices: [
      [
        "你会忽然看不惯抽屉里的乱，理完一格，脑子也空出一格。",
        "A messy drawer suddenly bothers you. Clear it, and a shelf in your head clears too.",
      ],
      [
        "你对数字和时间都敏感，适合对一对账、排一排下周。",
        "You have a feel for numbers and hours today: good for checking a bill or planning a week.",
      ],
      [
        "你更想要看得见的结果，别人说得再好听，也会问一句什么时候。",
        "You want results you can see. However lovely the talk, you'll ask when.",
      ],
      [
        "你关心人的方式会很实际：买菜、修东西、记得对方不吃香菜。",
        "You care in practical ways today: groceries, a repair, remembering who hates cilantro.",
      ],
      [
        "有笔该花的钱你可能舍不得，想想它能用多久。",
        "You may balk at money that needs spending. Think how long the thing will last.",
      ],
      [
        "重复的活今天不那么烦，做着做着反而静下来。",
        "Repetitive work annoys you less than usual. Somewhere in the middle it gets peaceful.",
      ],
    ],
  },
  偏官: {
    keywords: [
      ["胆量", "Nerve"],
      ["破题", "First Strike"],
      ["担当", "Stepping Up"],
      ["定力", "Holding Still"],
      ["攻坚", "The Hard Part"],
      ["松肩", "Shoulders Down"],
    ],
    titles: [
      ["最难的那件，趁精神好先动", "Start the hardest one while you're fresh"],
      ["事情急，你可以不急", "It may be urgent. You don't have to be"],
      ["把大石头敲成几块，再搬", "Break the boulder, then carry the pieces"],
      ["被催的时候，先把句子说完", "When they rush you, finish your sentence"],
      ["硬仗打完，记得卸甲", "After the battle, take off the armor"],
      ["压力来了，先把肩膀放下来", "When the pressure comes, lower your shoulders first"],
    ],
    notices: [
      [
        "你会比平时绷得紧，牙关、肩膀、握笔的手，松开一处就好一点。",
        "You're wound tighter than usual: jaw, shoulders, the hand around the pen. Loosen any one of them.",
      ],
      [
        "催促多的时候，你反而清醒，知道先救哪一头。",
        "When everyone is pushing, your head clears and you know which fire to put out first.",
      ],
      [
        "别人一句普通的话，你可能听出命令的味道，先当它是请求。",
        "A plain remark may sound like an order. Take it as a request first.",
      ],
      [
        "你今天敢开口要，也敢说不，两样都用得上。",
        "You dare to ask today, and you dare to say no. Both will come in handy.",
      ],
      [
        "做完一件难事，你会立刻想做下一件，中间吃点东西。",
        "One hard thing done, you reach for the next. Eat something in between.",
      ],
      [
        "夜里脑子可能还在跑，睡前把明天的三件事写在纸上。",
        "Your mind may keep running at night. Put tomorrow's three things on paper before bed.",
      ],
    ],
  },
  正官: {
    keywords: [
      ["分寸", "Just Enough"],
      ["守时", "On Time"],
      ["得体", "Good Manners"],
      ["秩序", "Order"],
      ["信用", "Trust"],
      ["端正", "Standing Tall"],
    ],
    titles: [
      ["按时到，就是今天的体面", "Being on time is today's good manners"],
      ["先做该做的，再做想做的", "First what you should, then what you like"],
      ["话说三分，事做十分", "Say a little, do all of it"],
      ["把桌面理正，思路也跟着正", "Straighten the desk, and your thoughts line up"],
      ["有人在看你怎么做，包括你自己", "Somebody is watching how you do it. One of them is you"],
      ["规矩是扶手，累了可以靠一靠", "Rules make a decent handrail; lean when you're tired"],
    ],
    notices: [
      [
        "你会在意别人怎么看，出门前多照一次镜子也无妨。",
        "You care how you come across today. One more look in the mirror does no harm.",
      ],
      [
        "流程、表格、排队，今天都不算难熬，适合办手续。",
        "Forms and waiting lines are bearable today: a fair day for paperwork.",
      ],
      [
        "你会不自觉地替大家操心秩序，问一声要不要帮忙就够了。",
        "You may start keeping order for everyone. Asking if they want help is enough.",
      ],
      [
        "答应别人的事会一直挂在心上，早点做掉，人就轻了。",
        "What you promised stays on your mind. Do it early and feel yourself get lighter.",
      ],
      [
        "你说话会更周全，也更慢，重要的那句别藏在最后。",
        "You speak with more care, and more slowly. Don't hide the important line at the end.",
      ],
      [
        "对自己要求高的一天，完成七成也请点个头。",
        "Your standards are high today. Give yourself a nod at seventy percent.",
      ],
    ],
  },
  偏印: {
    keywords: [
      ["独处", "Time Alone"],
      ["直觉", "A Hunch"],
      ["钻研", "Digging In"],
      ["旁观", "A Step Back"],
      ["静听", "Listening"],
      ["奇想", "Odd Idea"],
    ],
    titles: [
      ["关上门半小时，心会自己说话", "Half an hour behind a closed door, and your heart speaks up"],
      ["看不懂的地方，多看一眼", "Where it puzzles you, look once more"],
      ["今天的答案，藏在冷门的那一页", "Today's answer is on the page nobody reads"],
      ["退后一步，画才看得全", "Step back, and you see the whole picture"],
      ["怪念头也给它倒杯茶", "Pour a cup of tea for the odd idea, too"],
      ["少说一句，多听见两句", "Say one thing less and hear two things more"],
    ],
    notices: [
      [
        "你会想一个人待着，热闹里也忍不住看窗外，早点回家没关系。",
        "You'd like to be alone, and you keep looking out the window. Leaving early is fine.",
      ],
      [
        "第一感觉今天挺准，写下来，过两天回头对一对。",
        "First impressions are sharp today. Note them down and check in a couple of days.",
      ],
      ["你容易钻进一个细节出不来，给自己定个闹钟。", "One detail can swallow you whole. Set an alarm."],
      [
        "别人话里的停顿，你听得见，问一句就好，别替人编完。",
        "You hear the pauses in what people say. Ask, instead of writing the ending yourself.",
      ],
      [
        "冷门的书、老纪录片，今天比热闹的东西更合口味。",
        "An obscure book or an old documentary suits you better than anything loud.",
      ],
      [
        "想事情想得入神，你可能会忘了吃饭，手边放点坚果。",
        "You may think right through lunch. Keep some nuts within reach.",
      ],
    ],
  },
  正印: {
    keywords: [
      ["滋养", "Nourishing"],
      ["请教", "Asking"],
      ["安顿", "Settling In"],
      ["读书", "A Good Book"],
      ["被爱", "Cared For"],
      ["歇脚", "A Place to Rest"],
    ],
    titles: [
      ["有人愿意教，你就坐下来听", "If someone wants to teach you, sit down and listen"],
      ["先把自己照顾好，再去照顾天气", "Look after yourself first, then the weather"],
      ["一杯热的，一页书，足够开场", "Something hot and one page: enough to begin"],
      ["问一句，比猜一天省力", "One question saves a day of guessing"],
      ["有人给你留了饭，就坐下来吃", "If someone saved you a plate, sit down and eat"],
      ["休息也是进度的一部分", "Rest is part of the progress"],
    ],
    notices: [
      [
        "你会想被照顾一下，直接说出来，比等人发现快。",
        "You'd like some looking after. Saying so is quicker than waiting to be noticed.",
      ],
      ["今天学东西进得去，哪怕只看十页，也会记得牢。", "Learning sinks in today. Even ten pages will stay."],
      [
        "长辈或老师的一句旧话，可能忽然听懂了。",
        "Something a parent or teacher used to say may suddenly make sense.",
      ],
      [
        "你动得慢，想得周全，别把慢当成偷懒。",
        "You move slowly and think things through. Don't mistake that for laziness.",
      ],
      [
        "你会舍不得丢旧东西，留一件，拍张照，其余的可以走。",
        "Old things are hard to part with today. Keep one, photograph the rest, let them go.",
      ],
      [
        "别人诉苦时，你能听很久，听完也给自己倒杯水。",
        "You can listen to someone's troubles for a long time. Pour yourself some water afterward.",
      ],
    ],
  },
};
