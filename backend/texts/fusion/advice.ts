import type { Pair } from "#/backend/texts/choose";
import type { Resonance, Theme } from "./resonance";

/** What one can do about it. Each line can follow any of `essays` for the same case. */
export const advice: Record<Theme, Record<Resonance, readonly Pair[]>> = {
  personality: {
    amplify: [
      [
        "{stem}身边少的是一个说“等一下”的声音，朋友里有谁爱唱反调，留着他。",
        "What {stem} lacks is a voice that says “wait a second,” so if one of your friends likes to disagree, keep that friend.",
      ],
      [
        "想从{stem}和{sun}里歇一歇，就去一个还没人认识你的地方，坐一下午。",
        "For a vacation from {stem} and {sun}, spend an afternoon where nobody knows you.",
      ],
      [
        "{stem}和{sun}都来劲的时候，先让别人把话说完。",
        "When {stem} and {sun} both get going, let somebody else finish first.",
      ],
      [
        "找一件{stem}和{sun}都不拿手的事，当一回新手，笨一点也好玩。",
        "Find something that neither {stem} nor {sun} is good at, and enjoy being a beginner.",
      ],
      [
        "每个月有一回，放下{stem}和{sun}都会选的那个答案，试试第二个。",
        "Once a month, skip the answer that {stem} and {sun} would both pick, and try the second one.",
      ],
      [
        "别人跟不上{stem}和{sun}的时候，走慢几步，说说你是怎么想到这里的。",
        "When people can't keep up with {stem} and {sun}, slow down and tell them how you got there.",
      ],
      [
        "{stem}和{sun}一起说好的事，也问问一个跟你很不像的人，他看见的常常是你漏掉的。",
        "When {stem} and {sun} both say yes, ask somebody who's nothing like you, since they tend to see what you've missed.",
      ],
      [
        "把{stem}和{sun}最拿手的一样，教给一个完全不会的人，你会重新看见它。",
        "Teach what {stem} and {sun} do best to somebody who can't do it at all, and you'll see it with new eyes.",
      ],
      [
        "每周有一顿饭，让别人点菜，{stem}和{sun}都不许说话。",
        "Once a week, let somebody else order dinner, without a word from {stem} or {sun}.",
      ],
    ],
    balance: [
      [
        "在外面当了一天{sun}，晚上给{stem}留一个不用招呼人的钟头。",
        "After a day of {sun} in public, leave {stem} an evening hour without company.",
      ],
      [
        "先用{stem}，累了用{sun}，别人说你善变，你知道那叫轮班。",
        "Begin with {stem}, switch to {sun} when you're tired, and if people call you changeable, you know it's a shift schedule.",
      ],
      [
        "这个周末归{stem}，下个周末归{sun}，轮着过就好。",
        "Give this weekend to {stem} and the next to {sun}.",
      ],
      [
        "做计划时画两栏，一栏写{stem}想要的，一栏写{sun}想要的，两栏都有的先做。",
        "Make plans in two columns, one for {stem} and one for {sun}, and start with whatever is in both.",
      ],
      [
        "哪天{stem}提不起劲，就让{sun}先出门，走着走着，另一半也跟上来了。",
        "On a day when {stem} can't get going, send {sun} out the door first, and the rest of you will follow.",
      ],
      [
        "穿什么、坐哪儿这样的小事，今天听{stem}的，明天听{sun}的，看看哪天更自在。",
        "In small things, such as what to wear or where to sit, let {stem} choose today and {sun} tomorrow, and see which day feels better.",
      ],
      [
        "要做很久的事，先看看{stem}和{sun}是不是都有活干，只用上一半，你会闷。",
        "Before you take on anything long, check that it has work for both {stem} and {sun}, because using half of yourself bores you.",
      ],
      [
        "有人夸你，想一想夸的是{stem}还是{sun}，下回把另一个也带去。",
        "When people praise you, ask yourself whether they mean {stem} or {sun}, and bring the other one along next time.",
      ],
      [
        "出远门的箱子，{stem}收一半，{sun}收一半，到了那边，你会发现带得正好。",
        "For a trip, let {stem} pack one half of the suitcase and {sun} the other, and you'll find that you've brought the right things.",
      ],
    ],
    tension: [
      [
        "大事拆成两天决定，一天听{stem}的，一天听{sun}的，第三天再动手。",
        "Take two days over a big decision, one for {stem} and one for {sun}, and act on the third.",
      ],
      [
        "争得厉害的那天，别急着让{stem}和{sun}分出输赢，先出去走走。",
        "On days when it gets loud inside, don't make {stem} and {sun} settle it, and go for a walk first.",
      ],
      [
        "拿不定主意时，把{stem}的理由写在左边，{sun}的写在右边，写完多半就知道了。",
        "When you can't decide, write what {stem} says on the left and what {sun} says on the right, and by the end, you'll usually know.",
      ],
      [
        "有人等你答复，就先说好哪天回话，{stem}和{sun}都有时间把话说完。",
        "When somebody's waiting for an answer, name the day they'll get it, which gives {stem} and {sun} time to finish talking.",
      ],
      [
        "小事就抛个硬币，硬币还在空中，你就知道自己盼的是{stem}还是{sun}了。",
        "For small things, flip a coin, and while it's in the air, you'll notice whether you're hoping for {stem} or {sun}.",
      ],
      [
        "找一件{stem}和{sun}都不反对的小事，每天早上先做它，一天就有个顺当的开头。",
        "Find one small thing that neither {stem} nor {sun} objects to, and begin every day with it.",
      ],
      [
        "跟亲近的人说一声，你改主意不是冲着他，是{stem}和{sun}又开了个会。",
        "Tell the people close to you that when you change your mind, it isn't about them: {stem} and {sun} have had another meeting.",
      ],
      [
        "让{stem}管早上，{sun}管晚上，中午吃饭的时候交个班。",
        "Let {stem} have the mornings and {sun} the evenings, with a handover at lunch.",
      ],
      [
        "有空也谢谢它们俩，没有{stem}和{sun}这场争论，你看不到这么多。",
        "Thank them both now and then, since without the argument between {stem} and {sun}, you'd see a good deal less.",
      ],
    ],
  },
  emotion: {
    amplify: [
      [
        "别人看不见{branch}和{moon}里今天是晴是雨，早上说一声“我今天不太好”，大家都省力。",
        "People can't see the weather in {branch} and {moon}, so a quick “not my best day” in the morning makes it easier for everyone.",
      ],
      [
        "替{branch}和{moon}写下最要紧的三样需要，贴在冰箱上。",
        "Write down the three things that {branch} and {moon} need most, and put the list on the fridge.",
      ],
      [
        "把{branch}和{moon}都喜欢的那个角落告诉一个人，他就知道去哪儿找你。",
        "Tell one person which corner {branch} and {moon} both like, and they'll know where to look for you.",
      ],
      [
        "心里太满的时候，先用凉水洗把脸，再替{branch}和{moon}做决定。",
        "When it's all too much, splash some cold water on your face before you decide anything for {branch} and {moon}.",
      ],
      [
        "好日子也记一笔，下回{branch}和{moon}一起阴天，翻出来看看。",
        "Make a note of the good days, too, and read it the next time {branch} and {moon} cloud over together.",
      ],
      [
        "{branch}和{moon}都沉下去的那天，找个性子跟你相反的朋友，请他讲讲他的一天。",
        "On a day when {branch} and {moon} both sink, call a friend of the opposite temper, and ask how their day was.",
      ],
      [
        "给{branch}和{moon}留半个钟头，专门用来想心事，到点了，就去做饭。",
        "Give {branch} and {moon} half an hour just for feeling what they feel, and when it's over, start dinner.",
      ],
    ],
    balance: [
      [
        "心里话分两次说，先替{branch}说，再替{moon}说，对方就听得懂。",
        "Say what you feel in two sentences, one for {branch} and one for {moon}, and people can follow.",
      ],
      [
        "晚上想一想，今天哪句玩笑，是{moon}替{branch}说的真话。",
        "In the evening, think back: in which of today's jokes did {moon} tell the truth for {branch}?",
      ],
      [
        "有的晚上归{branch}，有的晚上归{moon}，约人之前，先想好今天是谁的。",
        "Some evenings belong to {branch} and some to {moon}, and it helps to know whose it is before you make plans.",
      ],
      [
        "有人问你怎么了，{branch}答不上来，就让{moon}挑一首歌放给他听。",
        "If somebody asks what's wrong and {branch} has no answer, let {moon} play them a song.",
      ],
      [
        "把别人都照顾好了，也给{branch}煮碗面，给{moon}留盏灯。",
        "Once everyone else is looked after, cook {branch} some noodles, and leave a light on for {moon}.",
      ],
      [
        "心里不对劲又说不清，先问问{branch}是不是累了，再问问{moon}是不是想谁了。",
        "When something's off and you can't say what, ask {branch} if you're tired and {moon} if you're missing someone.",
      ],
      [
        "家里留两个位子，{branch}的那个挨着人，{moon}的那个挨着窗。",
        "Keep two seats at home, one next to people for {branch} and one by the window for {moon}.",
      ],
    ],
    tension: [
      [
        "别怪{branch}，也别怪{moon}，跟人说一句“我还在想”，他就愿意等。",
        "Blame neither {branch} nor {moon}, and tell people, “I'm still thinking,” and they'll wait.",
      ],
      [
        "有话就挑手上有活的时候说，择着菜、走着路都行，不用等{branch}和{moon}商量好。",
        "Say it while your hands are busy, over the laundry or on a walk, without waiting for {branch} and {moon} to agree.",
      ],
      [
        "急的时候先说身体的感觉，胸口紧，想坐下，说到这里，{branch}和{moon}就都点头了。",
        "When it's urgent, begin with the body, a tight chest or tired legs, which {branch} and {moon} both understand.",
      ],
      [
        "写两条消息，一条替{branch}写，一条替{moon}写，都先存着，睡醒再看发哪条。",
        "Write two texts, one for {branch} and one for {moon}, save them both, and see in the morning which one to send.",
      ],
      [
        "跟信得过的人约个暗号，{branch}和{moon}又拧着的时候，说暗号就够了。",
        "Agree on a code word with somebody you trust, for the days when {branch} and {moon} pull apart and explaining is too much.",
      ],
      [
        "说不清想要什么的那天，让{branch}和{moon}各许一个小愿望，多半两个都不难办。",
        "On a day when you can't tell what you want, grant {branch} and {moon} one small wish each, since neither is likely to be hard.",
      ],
      [
        "一个人的时候，把{branch}想说的大声说一遍，{moon}听见了，常常就不争了。",
        "When you're alone, say out loud what {branch} would like to say, and {moon}, having heard it, often stops arguing.",
      ],
    ],
  },
  expression: {
    amplify: [
      [
        "说完一句，心里数到三，让{output}和{mercury}喘口气，别人也接得上话。",
        "After a sentence, count to three, so that {output} and {mercury} can catch their breath and others get a word in.",
      ],
      [
        "下次写要紧的东西，就照{output}和{mercury}平时说话那样写。",
        "Next time you write something important, write it the way {output} and {mercury} talk.",
      ],
      [
        "开口之前，先替{output}和{mercury}备好一个例子。",
        "Have a good example ready before {output} and {mercury} start talking.",
      ],
      [
        "讲完问一句“你听到的是什么”，{output}和{mercury}以为说清了的，有时还差半步。",
        "When you're done, ask people what they heard, since {output} and {mercury} sometimes think they've been clearer than they were.",
      ],
      [
        "偶尔借用别人的说法，让{output}和{mercury}用惯了的词歇一天。",
        "Borrow somebody else's phrases now and then, and give the favorite words of {output} and {mercury} a day off.",
      ],
      [
        "有句话不好听，就先讲你看见了什么，再让{output}和{mercury}讲你怎么想。",
        "With something hard to say, begin with what you saw, and then let {output} and {mercury} say what you think of it.",
      ],
      [
        "记下你最近讲得最好的一回，{output}和{mercury}是怎么开头的，下次还用得上。",
        "Write down how {output} and {mercury} began the last time you told something really well, because it'll work again.",
      ],
      [
        "讲给孩子听一遍，{output}和{mercury}省掉的那几步，他会问出来。",
        "Tell it to a child, who'll ask about the steps that {output} and {mercury} left out.",
      ],
      [
        "哪天不想说话，就不说，{output}和{mercury}也可以放假。",
        "On a day when you don't feel like talking, don't, since even {output} and {mercury} get a vacation.",
      ],
    ],
    balance: [
      [
        "要紧的话先跟朋友讲一遍，让{output}说个痛快，再照{mercury}的意思改短，拿去开会。",
        "Try the important things on a friend first, so that {output} can let it all out, and then cut them the way {mercury} likes, and take them to the meeting.",
      ],
      [
        "跟生人多聊十分钟，{output}和{mercury}都露过面，人家才算认识你。",
        "With new people, stay ten minutes longer, so that they get to meet both {output} and {mercury}.",
      ],
      [
        "哪天{output}和{mercury}都不想开口，就画给人看。",
        "On days when neither {output} nor {mercury} feels like talking, draw a picture.",
      ],
      [
        "写不下去就站起来讲，讲不下去就坐下写，{output}和{mercury}总有一个醒着。",
        "When you're stuck writing, get up and say it, and when you're stuck talking, sit down and write, because either {output} or {mercury} is always awake.",
      ],
      [
        "一封要紧的信，晚上让{output}写，早上让{mercury}改。",
        "Let {output} write the important letter at night, and {mercury} edit it in the morning.",
      ],
      [
        "教人做一件事，先让{output}讲为什么，再让{mercury}讲怎么做。",
        "When you teach somebody, let {output} explain why and {mercury} explain how.",
      ],
      [
        "录一分钟自己讲话，听听哪句是{output}，哪句是{mercury}，两样都留着。",
        "Record yourself for a minute, listen for which sentence is {output} and which is {mercury}, and keep them both.",
      ],
      [
        "听到一句好话就记下来，{output}记意思，{mercury}记原话。",
        "When you hear something well put, write it down, the meaning for {output} and the exact words for {mercury}.",
      ],
      [
        "请人帮忙的时候，让{output}说难在哪里，让{mercury}说清楚你要什么。",
        "When you ask for help, let {output} say what's hard, and {mercury} say exactly what you need.",
      ],
    ],
    tension: [
      [
        "先说“我有两点”，一点归{output}，一点归{mercury}，后面怎么绕，都绕得回来。",
        "Begin with “Two things,” one for {output} and one for {mercury}, and you'll find your way back.",
      ],
      [
        "散会以后{mercury}才想到最好的那句，别浪费，替{output}发给该听的人。",
        "When {mercury} thinks of the best line after the meeting, let {output} send it to whoever should have heard it.",
      ],
      [
        "下次说不下去，替{output}和{mercury}说一句“我想想”，话头就还在你手里。",
        "Next time you lose the thread, say, “Let me think,” on behalf of {output} and {mercury}, and the floor is still yours.",
      ],
      [
        "打重要的电话之前写三个词，{output}挑一个，{mercury}挑两个，放在看得见的地方。",
        "Before an important call, write down three words, one from {output} and two from {mercury}, and keep them where you can see them.",
      ],
      [
        "说错了就笑着重来，{output}和{mercury}的第二遍，往往比第一遍好听。",
        "If it comes out wrong, laugh and start over, because {output} and {mercury} are usually better the second time.",
      ],
      [
        "改到第三遍还不满意，就用{output}最早写的那句，{mercury}要的花样，下回再说。",
        "When the third draft still isn't right, go back to the first thing {output} wrote, and save the flourishes of {mercury} for another day.",
      ],
      [
        "跟人争起来，先把对方的意思说一遍，{output}和{mercury}就有工夫对一对词。",
        "In an argument, repeat the other side's point first, which gives {output} and {mercury} time to agree on a line.",
      ],
      [
        "给{output}五分钟乱写，再给{mercury}五分钟删，闹钟一响就算写完。",
        "Give {output} five minutes to scribble and {mercury} five to cut, and call it done when the alarm goes off.",
      ],
      [
        "跟信得过的人先说一句“我说得乱，你听着”，{output}和{mercury}就都不紧张了。",
        "Tell somebody you trust that it'll come out messy, and neither {output} nor {mercury} will be nervous anymore.",
      ],
    ],
  },
  life_task: {
    amplify: [
      [
        "别想着一次交清，{work}擅长的事，每天做十分钟，{saturn}要的也就慢慢有了。",
        "It can't be handed in all at once, but ten minutes a day of what the {work} is good at, and you'll have what {saturn} asks for.",
      ],
      [
        "回头看看五年前的自己，{work}已经带你走了好一段，{saturn}也催得没那么紧了。",
        "Look back at yourself five years ago: the {work} has carried you a good way, and {saturn} isn't in such a hurry anymore.",
      ],
      [
        "嫌自己慢的时候，想想手艺人，{work}和{saturn}要的那种熟，本来就按年算。",
        "When you think you're slow, remember any craftsman: the kind of skill that the {work} and {saturn} want is counted in years.",
      ],
      [
        "找个比你晚学的人，把{work}会的讲给他听，讲着讲着，{saturn}那道题又清楚了一层。",
        "Explain to somebody who started later what the {work} can do, and the task of {saturn} will get a little clearer in the telling.",
      ],
      [
        "每年留一件做过的东西，写上日期，{work}长进了多少，{saturn}说了不算，你自己看。",
        "Keep one thing you've made from every year, with a date on it, and see for yourself how far the {work} has come, whatever {saturn} says.",
      ],
      [
        "也给自己放假，让{work}和{saturn}都歇一天，只做没有用的事。",
        "Take time off, too, and give both the {work} and {saturn} a day of perfectly useless things.",
      ],
      [
        "做到一半停一停，替{work}记一样做对了的，再替{saturn}记一样要改的，次序别反。",
        "Halfway through, write down one thing the {work} got right and then one thing {saturn} would change, in that order.",
      ],
    ],
    balance: [
      [
        "哪天觉得在原地打转，别急着怪{work}，也许是{saturn}那门功课翻到了新的一页。",
        "When you seem to be going in circles, don't blame the {work}: it may be that the lesson of {saturn} has turned to a new page.",
      ],
      [
        "想一想，{saturn}那门功课，谁做起来比你轻松，下回吃饭时问问他，别让{work}一个人想。",
        "Think of somebody who finds the lesson of {saturn} easy, and ask them over dinner, instead of leaving it all to the {work}.",
      ],
      [
        "年底做总结时，给{work}一页，写做成了什么，给{saturn}一页，写变成了什么样的人。",
        "In December, give the {work} a page for what you did, and {saturn} a page for who you became.",
      ],
      [
        "手上的事分两堆，一堆{work}今天就能做完，一堆跟着{saturn}慢慢来，每天各碰一下。",
        "Sort your tasks into two piles, one that the {work} can finish today and one that {saturn} may take its time over, and touch both every day.",
      ],
      [
        "{work}赶完了一件急事，就陪{saturn}散个步，想想当初为什么开始。",
        "When the {work} has finished a rush job, take {saturn} for a walk, and remember why you began.",
      ],
      [
        "{saturn}让你发怵的那一步，先用{work}最熟的办法走过去，好不好看以后再说。",
        "Take the step that {saturn} makes you nervous about in the way the {work} knows best, and worry about style afterward.",
      ],
      [
        "把做到一半的东西拿给人看，{work}的好处和{saturn}的下一步，旁人常常一眼就看见。",
        "Show somebody a thing you've half finished, because other people often see at a glance what the {work} does well and what {saturn} wants next.",
      ],
    ],
    tension: [
      [
        "觉得别扭不是退步，是{work}在学{saturn}的步子，挑件小事，慢慢做一遍就知道了。",
        "Feeling clumsy doesn't mean you've gotten worse: the {work} is learning to walk the way {saturn} does, so try it on something small.",
      ],
      [
        "年轻时多听{work}的，后来多听{saturn}的，真正好用的，是动手之前那口气。",
        "When you're young, you listen to the {work}, and later to {saturn}, and what helps at any age is one breath before you begin.",
      ],
      [
        "累了就承认累，{work}和{saturn}都没说今年要交卷。",
        "When you're tired, say so, since neither the {work} nor {saturn} said it's due this year.",
      ],
      [
        "一天分两段，上午做{work}拿手的，下午给{saturn}半个钟头，别让它们抢一张椅子。",
        "Split the day, with the morning for what the {work} does well and half an hour in the afternoon for {saturn}, so they don't fight over one chair.",
      ],
      [
        "哪一步总是不顺，就写成一个问题贴在桌边，{work}先别答，让{saturn}陪你看几天。",
        "Write the step that won't come right as a question, tape it to your desk, and let {saturn} look at it for a few days before the {work} answers.",
      ],
      [
        "把“还没准备好”换成“先做个小的”，{work}有事可做，{saturn}也没话说。",
        "Replace “I'm not ready” with “a small one first,” which gives the {work} something to do and {saturn} nothing to object to.",
      ],
      [
        "有哪件事让{work}和{saturn}都点过头，记下是怎么做的，下回卡住，照着再来一遍。",
        "If something ever made both the {work} and {saturn} nod, write down how you did it, and do it that way the next time you're stuck.",
      ],
    ],
  },
};
