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
  ],
};
