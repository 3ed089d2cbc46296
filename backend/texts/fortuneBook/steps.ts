import type { Pair } from "#/backend/texts/choose";
import type { Tide } from "#/backend/texts/reading/tides";

/** One thing to do in a month, by how it suits the reader. Words for some of its days always stand before it. */
export const steps: Record<Tide, readonly Pair[]> = {
  high: [
    [
      "把那件说了两年的事走出头一步，小到十分钟就能走完。",
      "take the first step of the thing you've talked about for two years, a step so small that it takes ten minutes.",
    ],
    [
      "请一位你佩服的人喝杯东西，只带一个问题去。",
      "buy a coffee for someone you admire, and bring only one question.",
    ],
    ["把做好的东西拿出来，给三个人看。", "show what you've made to three people."],
    ["那次总也没成的见面，先把日子定下来。", "set the date for the visit that never happens."],
    [
      "开口要一样你真想要的，说一遍，不解释。",
      "ask for something you really want, once, without explaining.",
    ],
    [
      "想学的那样东西，头一堂课就去坐下。",
      "sit down in the first class of something you've always wanted to learn.",
    ],
    [
      "把家里最好的角落，腾给你最喜欢做的事。",
      "give the best corner of the house to the thing you love doing.",
    ],
    ["写一封谢谢别人的信，贴邮票的那种。", "write a thank-you letter, the kind with a stamp."],
    ["出一趟当天来回的远门，坐靠窗的位子。", "take a day trip and sit by the window."],
    [
      "把最重的那一件排在最前面，你这时候推得动。",
      "do the heaviest thing first; you've got the shoulders for it.",
    ],
    ["请人来家里吃饭，菜不用多，椅子要够。", "have people over: few dishes, enough chairs."],
    ["把你那手绝活，教给一个想学的人。", "teach your best trick to someone who wants it."],
    [
      "替以后的自己藏一样东西，照片也行，种子也行。",
      "put something away for the you of later, a picture or a packet of seeds.",
    ],
    [
      "天天走的那条路，换一条走，看看沿途开了什么店。",
      "take a different way to wherever you always go, and see what's opened.",
    ],
    [
      "开一个新本子，头一页写上名字，第二页就开工。",
      "open a new notebook, put your name on the first page, and begin on the second.",
    ],
    [
      "把压在心里的那个主意，讲给会问“什么时候”的人听。",
      'tell your idea to the friend who always asks "when?"',
    ],
    [
      "走进那家路过一百回、从没进去过的小店。",
      "go into the little store you've walked past a hundred times.",
    ],
    [
      "给一件做了很久的事定个完工的日子，再备一块蛋糕。",
      "choose a finishing day for something that's taken years, and order the cake.",
    ],
    ["报上名，交上表，别的以后再想。", "sign up, hand in the form, and leave the doubts for later."],
    ["挑一样你做得最好的，再往前多做一步。", "take what you do best, and go one step farther with it."],
    [
      "把两个该认识的人，约到同一张桌子上。",
      "get two people who ought to know each other to the same table.",
    ],
    [
      "跟朋友说好，这件事你要是做成了，他请早饭。",
      "tell a friend what you're going to do, and that breakfast's on them if you do it.",
    ],
    ["写信给一个你以为不会回的人。", "write to someone you think won't answer."],
    ["答应一件叫你有点心跳的事。", "say yes to something that makes your heart beat a little faster."],
    ["把那张画了一半的图画完，挂起来。", "finish the drawing you left half done, and hang it up."],
    [
      "去站到前排，看看从那里看出去是什么样。",
      "stand in the front row for once, and see what it looks like from there.",
    ],
    ["把客厅里的家具推开，请人来跳舞。", "push back the furniture, and invite people to dance."],
    ["学三句外国话，找个人用掉。", "learn three sentences of another language, and use them on somebody."],
    [
      "把最想去的那个地方，查到车次为止。",
      "look up the place you most want to see, all the way to the timetable.",
    ],
    ["请人给你做的东西挑一处毛病，只挑一处。", "ask for one criticism of your work, just one, and use it."],
    ["做一件东西，署上自己的名字。", "make something, and sign it."],
    ["把好消息当面说，别用手机。", "take your good news around in person."],
    ["给半年后的自己定一张票，演出、车、船，都行。", "get a ticket for something half a year off."],
    ["把那句“等我有空”，换成“走，现在”。", 'trade "when I have time" for "come on, now."'],
  ],
  middle: [
    ["挑一个抽屉，从上面理到底。", "pick one drawer and get to the bottom of it."],
    ["做到一半的那件先做完，再看新的。", "finish what's half done before you look at the next thing."],
    ["排一个什么也不干的晚上，用钢笔写进日历。", "put an empty evening on the calendar, in ink."],
    [
      "去看看那个总说要去看的人，带点吃的。",
      "go see the person you keep meaning to see, and bring something to eat.",
    ],
    ["把手机留在家里，出门走半个钟头。", "leave the phone at home and walk for half an hour."],
    ["修好一样响了很久，或者松了很久的东西。", "fix the thing that's been squeaking for months."],
    [
      "重读一本从前喜欢的书，看看变的是书，还是你。",
      "reread a book you once loved and see which of you has changed.",
    ],
    [
      "做一道从没做过的菜，做坏了也有故事讲。",
      "cook something you've never cooked; if it fails, you've got a story.",
    ],
    [
      "三件小事一趟办完，省下的时间坐着。",
      "run three errands in one trip and spend what's left sitting down.",
    ],
    ["把桌子挪一挪，看看光从哪边来最舒服。", "turn your desk around and see where the light is kindest."],
    [
      "问问家里年纪最大的人，你小时候是什么样。",
      "ask the oldest person in the family what you were like as a child.",
    ],
    ["推掉一个每回去了都想早走的约。", "skip one get-together that you always want to leave early."],
    [
      "拍一张窗外，等换了季节再拍一张。",
      "take a picture of the view from your window, and another when the season has changed.",
    ],
    ["放着音乐，把那件一直躲着的家务做了。", "put on music and do the chore you've been avoiding."],
    ["把一个旧电话号码拨一遍，看谁来接。", "call an old number, and see who picks up."],
    [
      "换一只杯子喝水，喝完再换回来。",
      "drink from a different cup, and go back to the old one if you miss it.",
    ],
    ["给一样东西写上标签，省得下回再猜。", "put a label on something you always have to guess at."],
    ["把欠着的一句“谢谢”补上。", "catch up on one thank-you."],
    [
      "坐到屋里从没坐过的那个角落，待一杯茶的工夫。",
      "take your tea to a corner of the house where you never sit.",
    ],
    ["把手边的三支笔试一遍，写不出的，送走。", "try out all your pens, and say goodbye to the dry ones."],
    ["花一个晚上，只用一盏灯。", "spend one evening by a single lamp."],
    [
      "把一件事做得比平时慢一半，看看漏掉过什么。",
      "do one thing at half your usual speed, and see what you've been missing.",
    ],
    ["去上一趟菜场，照着颜色买。", "shop for vegetables by color."],
    ["把一句口头禅戒三天，看谁先发现。", "give up your favorite phrase for three days, and see who notices."],
    ["听完一整张唱片，中间不跳。", "listen to a whole album without skipping."],
    ["给家里的一盆花起个名字，从此叫它。", "name one of your plants, and call it that from now on."],
    [
      "把通讯录翻到最后一页，问候排在那里的人。",
      "scroll to the end of your contacts, and say hello to whoever lives there.",
    ],
    [
      "跟人换一本书看，看完再换回来聊。",
      "trade books with somebody, and trade back when you've both got something to say.",
    ],
    ["把一张说明图，画给一个问路的人。", "draw somebody a map instead of sending a link."],
    ["早到一个地方，坐着看它慢慢坐满。", "get somewhere early, and watch it fill up."],
    ["把一条裤子的扣子缝好，顺便看看别的扣子。", "sew on the missing button, and check on its neighbors."],
    [
      "写下这一天吃过的、见过的、听过的，各一样。",
      "write down one thing you ate, one you saw, and one you heard today.",
    ],
    ["把门口的灯、门口的垫子，都擦一擦。", "shake out the doormat, and wipe the lamp above it."],
    [
      "陪一个孩子，或者一个老人，按他的速度走一条街。",
      "walk one block at the speed of a child, or of someone very old.",
    ],
  ],
  low: [
    ["把清单砍掉一半，留下的那一半会谢你。", "cut the list in half; the other half will thank you."],
    [
      "先早睡三个晚上，再看那件事还有多大。",
      "go to bed early three nights running, and then see how big the problem still is.",
    ],
    ["找人帮个忙，说清楚是哪天、哪件。", "ask somebody for help, and say with what and when."],
    ["少答应一件，多出来的下午归你。", "say yes to one thing less, and keep the afternoon it frees."],
    ["旧的先修一修，新的不急着看。", "mend what's old before you look at anything new."],
    ["去一趟每次去了都会安静下来的地方。", "go to the place that always makes you quiet."],
    ["要紧的话，留到吃饱了再说。", "save the serious talk for after a good meal."],
    [
      "写下压着你的三件事，圈出动得了手的那一件。",
      "write down three things that weigh on you, and circle the one you can do something about.",
    ],
    ["大日子的前后，各空出一天。", "leave a free day on either side of the big day."],
    [
      "和信得过的人走一段路，不用走出结论。",
      "take a walk with someone you trust, and come to no conclusions.",
    ],
    [
      "每天留一刻钟，什么也不修理，包括自己。",
      "keep fifteen minutes a day in which nothing gets fixed, yourself included.",
    ],
    [
      "出门早十分钟，路上就不用跟谁生气。",
      "leave ten minutes early, and you won't have to be mad at traffic.",
    ],
    ["把一件你做着别扭的事，换给喜欢做它的人。", "swap a chore you hate with someone who likes it."],
    ["做一样不会失败的东西，比如一锅粥。", "make something that can't go wrong, like soup."],
    [
      "把手机的提示音关掉一半，留下人的。",
      "turn off half your notifications, and keep the ones that come from people.",
    ],
    ["问自己一句“这件事非得是我吗”，等听见答案再动。", "ask if it has to be you, and wait for the answer."],
    ["把难的那件切成片，先吃最薄的一片。", "cut the hard thing into slices, and start with the thinnest."],
    ["把回信推到早上，夜里只写草稿。", "write the answer at night if you must, and send it in the morning."],
    ["找一件做得完的小事，把它做完。", "find something small enough to finish, and finish it."],
    ["给自己放半天假，不用编理由。", "take half a day off, and don't invent a reason."],
    ["把一个“必须”改成“可以”，念一遍试试。", 'change one "must" to "may," and read it aloud.'],
    [
      "对一个信得过的人说“我有点累”，说完就停。",
      "tell someone you trust that you're tired, and leave it at that.",
    ],
    ["在门上挂个“休息”的牌子，挂一个下午。", 'hang a "closed" sign on your door for one afternoon.'],
    [
      "把最响的那件事放到一边，先听听小声的。",
      "set the loudest problem aside, and hear what the quiet ones want.",
    ],
    ["走老路，吃老馆子，见老朋友。", "take the old road to the old place, and meet an old friend there."],
    ["把包里的东西倒出来，少背两样。", "empty your bag, and carry two things less."],
    ["允许一件事做到七成，就交出去。", "let one thing be good enough, and hand it in."],
    ["把吵的那间屋子的门，轻轻带上。", "close the door on the noisy room, gently."],
    ["先答“我想一想”，再真的去想。", 'answer "let me think about it," and then do.'],
    [
      "翻翻从前熬过来的一段日子，抄一句给现在。",
      "look back at something you got through, and copy out one line for now.",
    ],
    ["把散了的一样东西归拢，别的先散着。", "gather up one thing that's come apart, and let the others lie."],
    ["让别人挑餐馆、挑电影，你只管坐下。", "let somebody else choose the movie and the seats."],
    ["把要争的那一句，先写下来，过一夜再看。", "write down what you want to argue about, and sleep on it."],
    ["早点关灯，把没做完的交给明天的你。", "turn the light off early, and leave the rest to tomorrow's you."],
  ],
};
