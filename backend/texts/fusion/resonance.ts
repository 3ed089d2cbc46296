import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";
import type { FusionReport } from "#/contract/fusionReport";

export type Theme = FusionReport["fusion_themes"][number]["theme_key"];
export type Resonance = FusionReport["fusion_themes"][number]["resonance"];
export type WesternElement = "fire" | "earth" | "air" | "water";

// Both systems side by side: where they say the same, complete each other, or disagree.

export const essays: Record<Theme, Record<Resonance, readonly Pair[]>> = {
  personality: {
    amplify: [
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳说的是同一件事，像两个人异口同声，所以你很早就知道自己是什么样的人，别人也认得快。{stem}身边少的是一个说“等一下”的声音，朋友里有谁爱唱反调，留着他。",
        "{{gold:{stem}}} and a Sun in {{gold:{sun}}} say the same thing, like two people speaking at once, and you knew early who you are. What {stem} lacks is a voice that says “wait a second,” so if one of your friends likes to disagree, keep that friend.",
      ],
      [
        "东边看见{{gold:{stem}}}，西边看见{{gold:{sun}}}，画出来的几乎是一张脸，你走进新环境，半天就能被人认出来。想从{stem}和{sun}里歇一歇，就去一个还没人认识你的地方，坐一下午。",
        "The East sees {{gold:{stem}}}, the West sees {{gold:{sun}}}, and the two portraits could be one, so in a new place, people have you figured out by lunch. For a vacation from {stem} and {sun}, spend an afternoon where nobody knows you.",
      ],
      [
        "{{gold:{stem}}}遇上{{gold:{sun}}}，像同一首歌放了两个音箱，你的长处因此特别响，短处也是。音量钮在你手里：{stem}和{sun}都来劲的时候，先让别人把话说完。",
        "{{gold:{stem}}} with {{gold:{sun}}} is one song from two speakers, which makes your strong side very loud, and the other side, too. The volume is in your hands: when {stem} and {sun} both get going, let somebody else finish first.",
      ],
    ],
    balance: [
      [
        "{{gold:{stem}}}管你的底子，{{gold:{sun}}}的太阳管你的样子，所以熟人和生人说起你，用的是两套词。两套都对，在外面当了一天{sun}，晚上给{stem}留一个不用招呼人的钟头。",
        "{{gold:{stem}}} is what you're made of, the Sun in {{gold:{sun}}} is how you shine, and friends and strangers describe you in different words. They're both right, and after a day of {sun} in public, leave {stem} an evening hour without company.",
      ],
      [
        "{{gold:{stem}}}缺的那一口气，{{gold:{sun}}}的太阳正好补上，做难的事，你会不知不觉换手。先用{stem}，累了用{sun}，别人说你善变，你知道那叫轮班。",
        "What {{gold:{stem}}} runs short of, the Sun in {{gold:{sun}}} happens to have, and with anything hard, you switch hands without noticing. First it's {stem}, and then it's {sun}, and if people call you changeable, you know it's a shift schedule.",
      ],
      [
        "把{{gold:{stem}}}和{{gold:{sun}}}请到一张桌上，它们谈得来，只是各点各的菜。你喜欢两种很不一样的周末，一个归{stem}，一个归{sun}，轮着过就好。",
        "Seat {{gold:{stem}}} and {{gold:{sun}}} at one table, and they get along, though each orders something else. You like two very different kinds of weekend, so give one to {stem} and the next to {sun}.",
      ],
    ],
    tension: [
      [
        "{{gold:{stem}}}想往东，{{gold:{sun}}}的太阳想往西，你站在路口，看起来像在发呆，其实两边都是真心话。大事拆成两天决定，一天听{stem}的，一天听{sun}的，第三天再动手。",
        "{{gold:{stem}}} wants to go east, the Sun in {{gold:{sun}}} wants to go west, and you stand at the corner, apparently daydreaming, and mean them both. Take two days over a big decision, one for {stem} and one for {sun}, and act on the third.",
      ],
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳，一个踩油门，一个踩刹车，车有时会抖，可是遇上弯道，你比只会踩油门的人稳。抖得厉害的那天，别急着让{stem}和{sun}分出输赢，先出去走走。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} have one foot on the gas and one on the brake, which makes for a shaky ride and a steady hand in the curves. On very shaky days, don't make {stem} and {sun} settle it, and go for a walk first.",
      ],
      [
        "{{gold:{stem}}}说的，{{gold:{sun}}}常常不同意，这场辩论从你小时候就开始了，它让你累，也让你看事情比别人多一面。拿不定主意时，把{stem}的理由写在左边，{sun}的写在右边，写完多半就知道了。",
        "{{gold:{sun}}} often disagrees with what {{gold:{stem}}} says, and the debate, which has gone on since you were little, is tiring and shows you one side more than others see. When you can't decide, write what {stem} says on the left and what {sun} says on the right, and by the end, you'll usually know.",
      ],
    ],
  },
  emotion: {
    amplify: [
      [
        "日支{{gold:{branch}}}和{{gold:{moon}}}的月亮，心跳是一个拍子，你难过起来是整个人难过，高兴起来也是。别人看不见{branch}和{moon}里今天是晴是雨，早上说一声“我今天不太好”，大家都省力。",
        "The day branch {{gold:{branch}}} and a Moon in {{gold:{moon}}} keep one beat, so when you're sad, all of you is sad, and it's the same with joy. People can't see the weather in {branch} and {moon}, so a quick “not my best day” in the morning makes it easier for everyone.",
      ],
      [
        "{{gold:{branch}}}里装着的，{{gold:{moon}}}的月亮又说了一遍，你的需要很清楚，只是太熟了，熟到忘了别人看不见。替{branch}和{moon}写下来，贴在冰箱上，三条就行。",
        "What {{gold:{branch}}} holds, the Moon in {{gold:{moon}}} repeats, and your needs are so familiar to you that you forget others can't see them. Write them down for {branch} and {moon}, three lines, and put them on the fridge.",
      ],
      [
        "两边都把你的心安在同一个地方：{{gold:{branch}}}是那间屋，{{gold:{moon}}}是窗外的月色。你一难过就躲进去，把{branch}和{moon}都喜欢的那个角落告诉一个人，他就知道去哪儿找你。",
        "Both maps put your heart in one spot: {{gold:{branch}}} is the room, and {{gold:{moon}}} is the moonlight in its window. That's where you hide when you're sad, so tell one person which corner {branch} and {moon} both like, and they'll know where to look.",
      ],
    ],
    balance: [
      [
        "日支{{gold:{branch}}}要的是一种安稳，{{gold:{moon}}}的月亮要的是另一种，你有时前一刻想抱抱，后一刻想静静。把话分两次说，先替{branch}说，再替{moon}说，对方就听得懂。",
        "The day branch {{gold:{branch}}} asks for one kind of comfort and the Moon in {{gold:{moon}}} for another, so one minute you want a hug, and the next you want quiet. Say it in two sentences, one for {branch} and one for {moon}, and people can follow.",
      ],
      [
        "{{gold:{moon}}}的月亮把{{gold:{branch}}}说不出口的，换个样子说了出来：在笑话里讲真话，在帮忙的时候讲想念。晚上想一想，今天哪句玩笑，是{moon}替{branch}说的真话。",
        "The Moon in {{gold:{moon}}} finds another way to say what {{gold:{branch}}} can't: the truth in a joke, or “I missed you” in the form of a repaired lamp. In the evening, think back: in which of today's jokes did {moon} tell the truth for {branch}?",
      ],
      [
        "{{gold:{branch}}}和{{gold:{moon}}}像同住的两个室友，一个爱热闹，一个爱清静。有的晚上归{branch}，有的晚上归{moon}，约人之前，先想好今天是谁的。",
        "{{gold:{branch}}} and {{gold:{moon}}} are like roommates, one who loves company and one who loves quiet. Some evenings belong to {branch} and some to {moon}, and it helps to know whose it is before you make plans.",
      ],
    ],
    tension: [
      [
        "日支{{gold:{branch}}}想靠近的时候，{{gold:{moon}}}的月亮想退一步，所以你发出去的消息有时会撤回，过十分钟又发一遍。别怪{branch}，也别怪{moon}，加一句“我还在想”，人家就愿意等。",
        "Just when the day branch {{gold:{branch}}} wants to come closer, the Moon in {{gold:{moon}}} takes a step back, and you unsend a message and send it again ten minutes later. Blame neither {branch} nor {moon}, but add “I'm still thinking,” and people will wait.",
      ],
      [
        "受了委屈，{{gold:{branch}}}和{{gold:{moon}}}一个要记着，一个要翻篇，所以有些事你以为过去了，哪天洗着碗又想起来。想起来就说，不用等{branch}和{moon}商量好，碗可以晚点洗。",
        "When there's a hurt, {{gold:{branch}}} and {{gold:{moon}}} disagree on whether to keep it or turn the page, so something you thought was over comes back while you're doing the dishes. Say it then, without waiting for {branch} and {moon} to agree, and let the dishes wait.",
      ],
      [
        "{{gold:{branch}}}的心事和{{gold:{moon}}}的月亮，语言不通，要靠你翻译。翻译是慢活，急的时候先说身体的感觉：胸口紧，想坐下，说到这里，{branch}和{moon}就都点头了。",
        "{{gold:{branch}}} and the Moon in {{gold:{moon}}} don't speak the same language, and you're the interpreter. When it's urgent, begin with the body, a tight chest or tired legs, which {branch} and {moon} both understand.",
      ],
    ],
  },
  expression: {
    amplify: [
      [
        "你往外说的力气在{{gold:{output}}}，水星又在{{gold:{mercury}}}，两股风往一个方向吹，你一开口，别人就听得出是你。难得的是停顿：说完一句，心里数到三，让{output}和{mercury}喘口气，别人也接得上话。",
        "Your words run on {{gold:{output}}}, and Mercury is in {{gold:{mercury}}}, two winds blowing the same way, so people know you by one sentence. What's rare is a pause: count to three, so that {output} and {mercury} can catch their breath and others get a word in.",
      ],
      [
        "{{gold:{output}}}和{{gold:{mercury}}}的水星凑在一起，你的话自带记号，有人学你说话，全桌都猜得出是谁。下次写要紧的东西，就照{output}和{mercury}平时说话那样写。",
        "With {{gold:{output}}} and Mercury in {{gold:{mercury}}}, your way of talking is a trademark, and when somebody imitates you, the whole table guesses. Next time you write something important, write it the way {output} and {mercury} talk.",
      ],
      [
        "两张图都说，你是用同一种方式想和说的：{{gold:{output}}}起头，{{gold:{mercury}}}收尾。懂的人一点就通，不懂的人缺一个例子，开口之前，先替{output}和{mercury}备好一个。",
        "By both maps, you think and speak in one manner: {{gold:{output}}} begins and {{gold:{mercury}}} ends. Some people get it at once and the others need an example, so have one ready before {output} and {mercury} start talking.",
      ],
    ],
    balance: [
      [
        "{{gold:{output}}}管你有多少话，{{gold:{mercury}}}的水星管你怎么说，一个备菜，一个摆盘，所以你讲一件事，常常第二遍才最好。要紧的话先跟朋友讲一遍，让{output}说个痛快，再照{mercury}的意思改短，拿去开会。",
        "{{gold:{output}}} decides how much you have to say and Mercury in {{gold:{mercury}}} how you say it, so your second telling is usually the best. Tell it to a friend first, so that {output} can let it all out, and then cut it the way {mercury} likes, and take it to the meeting.",
      ],
      [
        "{{gold:{output}}}出料，{{gold:{mercury}}}的水星出巧，你写的和你说的不太一样。只读过你消息的人，见面会愣一下，聊上十分钟，{output}和{mercury}又成了一个人。",
        "{{gold:{output}}} supplies the material and Mercury in {{gold:{mercury}}} the wit, and you write a little differently from how you talk. People who know you only from your messages are surprised at first, and after ten minutes, {output} and {mercury} are one person again.",
      ],
      [
        "你有两种说话的办法，{{gold:{output}}}一种，{{gold:{mercury}}}一种，对孩子用一种，对上司用另一种，换得很自然。哪天{output}和{mercury}都不想开口，就画给人看。",
        "You have two ways of putting things, one from {{gold:{output}}} and one from {{gold:{mercury}}}, and you switch between kids and bosses without thinking. On days when neither {output} nor {mercury} feels like talking, draw a picture.",
      ],
    ],
    tension: [
      [
        "{{gold:{output}}}想一口气说完，{{gold:{mercury}}}的水星要一句一句挑，你于是常常说到一半改口。先说“我有两点”，一点归{output}，一点归{mercury}，后面怎么绕，都绕得回来。",
        "{{gold:{output}}} wants to say it all in one breath, and Mercury in {{gold:{mercury}}} wants to choose every word, so you change course in the middle of a sentence. Begin with “Two things,” one for {output} and one for {mercury}, and you'll find your way back.",
      ],
      [
        "{{gold:{output}}}和{{gold:{mercury}}}的水星各写各的稿子，嘴上说的和心里想的，会差半个拍子。散会以后{mercury}才想到最好的那句，别浪费，替{output}发给该听的人。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} write separate scripts, so your mouth runs half a beat behind your mind. When {mercury} thinks of the best line after the meeting, let {output} send it to whoever should have heard it.",
      ],
      [
        "你的话要过两道门：{{gold:{output}}}一道，{{gold:{mercury}}}一道，有时两道都开，满座都笑，有时卡在中间，你就说“算了”。下次卡住，替{output}和{mercury}说一句“我想想”，门就不会关死。",
        "Your words have to pass two doors, {{gold:{output}}} and {{gold:{mercury}}}, and sometimes the whole room laughs, and sometimes a word gets stuck and you say, “Never mind.” Say, “Let me think,” on behalf of {output} and {mercury}, and both doors stay open.",
      ],
    ],
  },
  life_task: {
    amplify: [
      [
        "东边的{{gold:{work}}}和西边{{gold:{saturn}}}的土星，布置的是同一份作业，换了城市、换了工作，它还在桌上。别想着一次交清，{work}擅长的事，每天做十分钟，{saturn}要的也就慢慢有了。",
        "In the East, the {{gold:{work}}}, and in the West, Saturn in {{gold:{saturn}}}, have set the same homework, and it follows you from city to city. It can't be handed in all at once, but ten minutes a day of what the {work} is good at, and you'll have what {saturn} asks for.",
      ],
      [
        "{{gold:{work}}}给你力气，{{gold:{saturn}}}的土星给你题目，两样指着同一座山，你早就在爬了，只是没当它是爬山。回头看看五年前的自己，{work}已经带你走了好一段，{saturn}也催得没那么紧了。",
        "The {{gold:{work}}} gives you strength, Saturn in {{gold:{saturn}}} gives you the task, and they point at the same mountain, which you've been climbing for years without calling it that. Look back at yourself five years ago: the {work} has carried you a good way, and {saturn} isn't in such a hurry anymore.",
      ],
      [
        "两套说法难得这么一致：{{gold:{work}}}擅长的，正是{{gold:{saturn}}}的土星要你练到老的。所以说起{work}你骄傲，说起{saturn}你心虚，这两种心情，匠人都有。",
        "The two rarely agree like this: what the {{gold:{work}}} is good at is exactly what Saturn in {{gold:{saturn}}} wants you to practice all your life. The {work} makes you proud and {saturn} makes you unsure, and every craftsman knows both feelings.",
      ],
    ],
    balance: [
      [
        "{{gold:{work}}}是你手里的工具，{{gold:{saturn}}}的土星是墙上的图纸，工具早就顺手了，图纸要隔几年才看懂一层。哪天觉得在原地打转，别怪{work}这件工具，多半是{saturn}那张图该再看一遍了。",
        "The {{gold:{work}}} is the tool in your hand, and Saturn in {{gold:{saturn}}} is the plan on the wall, which makes sense one layer at a time. When you seem to be going in circles, don't blame the {work}: it's probably time for another look at the plan of {saturn}.",
      ],
      [
        "{{gold:{saturn}}}的土星出的题，{{gold:{work}}}正好有一半答案，另一半得向别人借。想一想，{saturn}那门功课，谁做起来比你轻松，下回吃饭时问问他，别让{work}一个人想。",
        "Saturn in {{gold:{saturn}}} asks a question, the {{gold:{work}}} has half the answer, and the other half has to be borrowed. Think of somebody who finds the lesson of {saturn} easy, and ask them over dinner, instead of leaving it all to the {work}.",
      ],
      [
        "{{gold:{work}}}走得快，{{gold:{saturn}}}的土星走得慢，一个看今年，一个看一辈子。年底做总结时，给{work}一页，写做成了什么，给{saturn}一页，写变成了什么样的人。",
        "The {{gold:{work}}} walks fast and looks at this year, and Saturn in {{gold:{saturn}}} walks slowly and looks at a lifetime. In December, give the {work} a page for what you did, and {saturn} a page for who you became.",
      ],
    ],
    tension: [
      [
        "{{gold:{work}}}爱走的路，{{gold:{saturn}}}的土星偏偏设了关卡，你会在最拿手的地方，忽然觉得不对劲。你没有退步，{work}习惯快，{saturn}这回要你慢，挑件小事，慢慢做一遍就知道了。",
        "Right on the road that the {{gold:{work}}} likes best, Saturn in {{gold:{saturn}}} has put up a gate, and doing what you do well, you suddenly feel that something's off. You haven't gotten worse: the {work} is used to its own speed, and {saturn} wants a slower one, so try it with something small.",
      ],
      [
        "{{gold:{work}}}说“我来”，{{gold:{saturn}}}的土星说“慢着”，这两句话你每天都听见。年轻时多听{work}的，后来多听{saturn}的，真正好用的，是两句中间那口气。",
        "The {{gold:{work}}} says, “I've got this,” and Saturn in {{gold:{saturn}}} says, “Not so fast,” and you hear them both every day. When you're young, you listen to the {work}, and later to {saturn}, and what really helps is the breath between them.",
      ],
      [
        "一边是{{gold:{work}}}的本事，一边是{{gold:{saturn}}}的功课，它们不在一张桌上，你得两头跑。跑累了就承认累，{work}和{saturn}都没说今年要交卷。",
        "Your gift, the {{gold:{work}}}, sits at one table and your lesson, Saturn in {{gold:{saturn}}}, at another, and you run back and forth. When you're tired, say so, since neither the {work} nor {saturn} said it's due this year.",
      ],
    ],
  },
};

/** Questions to take along. */
export const hooks: Record<Theme, Record<Resonance, readonly Pair[]>> = {
  personality: {
    amplify: [
      ["今天有谁一眼就认出了你？", "Who knew you at a glance today?"],
      [
        "哪件事你做得太像自己，可以换个做法？",
        "What did you do just like yourself, and might do differently?",
      ],
      ["谁是你身边那个敢说“等一下”的人？", "Who's the one who dares to tell you to wait?"],
      ["哪种场合，你愿意把音量调小一格？", "Where would you turn yourself down a notch?"],
      [
        "如果给今天的自己画像，哪一笔不用画别人也认得？",
        "Which line of your portrait could be left out, and people would still know you?",
      ],
      ["你上一次让人意外，是什么时候？", "When did you last surprise somebody?"],
      ["哪个缺点，其实是长处开得太响？", "Which of your faults is a strength turned up too loud?"],
    ],
    balance: [
      [
        "熟人说的你和生人说的你，差在哪儿？",
        "How does the you that friends know differ from the one strangers meet?",
      ],
      ["今天累了以后，换了哪一面出来？", "Which side of you went first today, and which took over?"],
      ["哪两种周末你都想要？", "Which two kinds of weekend would you like to have?"],
      ["谁同时认识这两个你？", "Who knows both of you?"],
      ["门一关上，你先放下的是哪一样？", "What do you put down first when the door closes?"],
      ["你的两种样子，哪一种出门要打扮？", "Which of your two sides has to dress up to go out?"],
      ["今天有没有哪一刻，两边都满意？", "Was there a moment today that suited both sides?"],
    ],
    tension: [
      ["上一次站在路口，两边各说了什么？", "The last time you stood at a fork, what did each side say?"],
      ["哪个决定，可以多给自己一天？", "Which decision could use one more day?"],
      ["你的油门和刹车，今天谁踩得多？", "Which did you use more today, the gas or the brake?"],
      ["两个声音里，哪一个很久没说话了？", "Which of the two voices hasn't spoken in a while?"],
      ["哪件事你答应了，心里还在投票？", "What did you agree to while you were still voting inside?"],
      ["要是两边各写一封信，开头会是什么？", "If both sides wrote you a letter, how would each begin?"],
      ["最近哪次“矛盾”，后来发现是好事？", "Which recent contradiction turned out to be a good thing?"],
    ],
  },
  emotion: {
    amplify: [
      ["今天的天气预报，你会怎么报？", "What's your forecast for today?"],
      ["你最清楚的需要，说给几个人听过？", "How many people have you told what you need most?"],
      ["难过的时候，你总去哪儿？", "Where do you always go when you're sad?"],
      ["谁看得懂你不说话的样子？", "Who can read you when you're silent?"],
      ["哪首歌一响，你整个人就回到了从前？", "Which song takes all of you back at once?"],
      ["今天的高兴，有没有分一半给别人？", "Did you give away half of today's joy?"],
      ["谁知道你哭完以后想吃什么？", "Who knows what you like to eat after crying?"],
    ],
    balance: [
      ["想抱抱和想静静，今天哪样先来？", "What came first today, wanting a hug or wanting quiet?"],
      ["你最近一句真话，藏在哪个玩笑里？", "Which joke hid your last honest sentence?"],
      ["你的心里，哪间屋子很久没开灯了？", "Which room of your heart has been dark for a while?"],
      ["谁分得清你的两种沉默？", "Who can tell your two kinds of silence apart?"],
      ["最近一次帮忙，其实是想说什么？", "What were you really saying the last time you helped someone?"],
      ["什么样的安慰，对你最管用？", "What kind of comfort works best on you?"],
      ["今天晚上，你想要热闹，还是清静？", "Tonight, would you like company or quiet?"],
    ],
    tension: [
      ["有哪条消息，你写了又删？", "Which message did you write and delete?"],
      ["你以为过去了的事，最近哪次又想起来？", "What did you think was over that came back lately?"],
      ["身体比嘴先说了什么？", "What did your body say before your mouth did?"],
      ["靠近一步和退一步，哪一步更难？", "Which is harder, the step closer or the step back?"],
      ["有哪句话，你希望对方再问一遍？", "What do you wish somebody would ask you again?"],
      ["洗碗的时候，你常想起谁？", "Whom do you think of while you do the dishes?"],
      ["今天哪种心情，你还叫不出名字？", "Which of today's feelings don't you have a word for?"],
    ],
  },
  expression: {
    amplify: [
      ["谁学你说话，学得最像？", "Who does the best impression of you?"],
      ["今天哪句话，不署名也知道是你说的？", "Which of today's sentences needed no signature?"],
      ["说完一句停三秒，会多听见什么？", "What would you hear if you paused for three seconds?"],
      ["哪个例子，你讲过最多遍？", "Which example have you used the most?"],
      ["你有哪句口头禅，已经传染给了别人？", "Which of your phrases have others caught from you?"],
      ["今天的话，有几句是说给自己听的？", "How many of today's sentences were meant for yourself?"],
      ["安静的时候，你还像不像你？", "Are you still like yourself when you're silent?"],
    ],
    balance: [
      ["同一件事，你的第二遍比第一遍好在哪儿？", "What makes your second telling better than the first?"],
      ["你写下来的和说出口的，哪个更像你？", "Which is more like you, what you write or what you say?"],
      ["今天对谁换了一种说法？", "For whom did you put it differently today?"],
      ["有什么话，画出来更快？", "What would be quicker to draw?"],
      ["哪件事你写得清，却说不清？", "What can you write clearly and not say clearly?"],
      ["谁听过你最好的那一遍？", "Who got to hear your best version?"],
      ["开会的你和聊天的你，会聊得来吗？", "Would the you of meetings get along with the you of small talk?"],
    ],
    tension: [
      ["最近一句“算了”，原来想说什么？", "What were you going to say before your last “never mind”?"],
      ["散会以后想到的那句，发给谁最合适？", "Who should get the line that came to you after the meeting?"],
      ["哪个话题，你总是说到一半改口？", "On which subject do you always change course halfway?"],
      ["要是只能说两点，是哪两点？", "If you could make only two points, which would they be?"],
      ["上一次说反话，是想让谁听懂？", "When you last said the opposite, who was supposed to understand?"],
      ["哪件事，你总是只说上半句？", "What do you only ever tell half of?"],
      ["有什么话，适合边走边说？", "What would be easier to say while walking?"],
    ],
  },
  life_task: {
    amplify: [
      [
        "那件躲不开的事，今天给过它十分钟吗？",
        "Did the thing you can't get around have ten minutes of your day?",
      ],
      ["五年前不会的事，现在会了哪一样？", "What can you do now that you couldn't five years ago?"],
      ["哪件事让你又骄傲又心虚？", "What makes you proud and unsure at once?"],
      ["哪件事，换了地方、换了工作，你还是绕不开？", "What has followed you from place to place?"],
      [
        "小时候你最怕的那门课，现在教会了你什么？",
        "What has the class you feared as a child taught you since?",
      ],
      ["今天往上走了一步，还是歇了一天？", "Did you take a step up today, or a rest?"],
      ["谁见过你还不会的样子？", "Who saw you when you couldn't do it yet?"],
    ],
    balance: [
      ["明年的你，会在哪件事上比今年放松？", "What will you be more relaxed about next year?"],
      ["你身边和你最不一样的人，教过你什么？", "What have you learned from the person who's least like you?"],
      ["今年你变成了什么样的人？", "Who did you become this year?"],
      ["你最拿手的那样本事，上次长进是什么时候？", "When did you last get better at what you do best?"],
      ["哪一位老师，其实从没教过你课？", "Which of your teachers never taught you a class?"],
      ["去年看不懂的，今年懂了哪一点？", "What didn't you understand last year that you do now?"],
      [
        "哪个难题，是别人一句话替你解开的？",
        "Which hard question did somebody solve for you with one remark?",
      ],
    ],
    tension: [
      ["最拿手的事里，哪里开始不对劲了？", "Where has something begun to feel off in what you do best?"],
      [
        "“我来”和“慢着”，今天听了哪一句？",
        "Which did you listen to today, “I've got this” or “Not so fast”?",
      ],
      ["哪个期限，其实只有你自己在催？", "Which deadline is nobody but you waiting for?"],
      ["旧办法里，哪一个可以先放下？", "Which of your old ways could you put down for now?"],
      ["换一种做法，最坏会怎样？", "If you did it another way, what's the worst that could happen?"],
      ["你在替谁赶时间？", "On whose behalf are you hurrying?"],
      ["哪个难关，后来成了好故事？", "Which rough patch later made a good story?"],
    ],
  },
};

export const trials: Record<Theme, readonly Pair[]> = {
  personality: [
    [
      "请两位朋友各用三个词说说你，把两张纸并排放着看。",
      "ask two friends for three words about you, and look at the two lists side by side.",
    ],
    [
      "穿一件平时不穿的颜色出门，看谁先说话。",
      "wear a color you never wear, and see who says something first.",
    ],
    [
      "照镜子的时候，先看今天的眼神，再看头发。",
      "look at your eyes in the mirror before you look at your hair.",
    ],
    [
      "做一件只有自己知道的好事，忍住不说。",
      "do one good thing that nobody will know about, and keep it to yourself.",
    ],
    ["在自我介绍里，把工作换成一样爱好。", "introduce yourself with a hobby instead of a job."],
    ["挑一件小事，照相反的性子做一回。", "do one small thing the way your opposite would."],
  ],
  emotion: [
    ["把今天的心情画成一种天气，贴在门上。", "draw today's mood as weather, and put it on the door."],
    ["想起一个人，就发“想起你”三个字给他。", "when somebody crosses your mind, text them, “Thought of you.”"],
    ["难过的时候，先说出它在身体的哪个地方。", "when you're sad, say first where in your body it sits."],
    [
      "给自己煮一碗小时候生病才吃得到的东西。",
      "cook yourself what you only got as a child when you were sick.",
    ],
    [
      "和亲近的人交换一首歌，听完再说话。",
      "trade songs with somebody close to you, and listen before you talk.",
    ],
    [
      "睡前想一想，今天是谁受着你的情绪，明天谢谢他。",
      "before you sleep, think of who put up with your moods today, and thank them tomorrow.",
    ],
  ],
  expression: [
    ["把想说的事先写成一张明信片那么长。", "write what you want to say so that it fits on a postcard."],
    ["打一个本来打算发消息的电话。", "make a call where you'd planned to send a text."],
    ["讲一件事，从结尾讲起。", "tell a story beginning with the end."],
    ["听人说完，先重复他最后几个字，再回答。", "repeat somebody's last few words before you answer."],
    [
      "把一封旧信念出声来，听听那时的自己。",
      "read an old letter of yours aloud, and listen to who you were.",
    ],
    [
      "要紧的话，先对着窗子说一遍，再去说给人听。",
      "say the important thing to a window first, and then to the person.",
    ],
  ],
  life_task: [
    ["给那门慢慢学的课写一行进度，只写一行。", "write one line of progress in the slow lesson, just one."],
    [
      "请教一位比你大十岁的人，他是怎么过那一关的。",
      "ask somebody ten years older how they got past that point.",
    ],
    [
      "把最近一次没做好的事，讲成给后来人的三句提醒。",
      "turn your latest failure into three tips for whoever comes next.",
    ],
    ["做一件一年以后才看得出结果的小事。", "do one small thing whose result will show in a year."],
    ["列出三样你已经不怕了的东西。", "list three things you're no longer afraid of."],
    [
      "把“应该会了”的事再学一遍，从头学。",
      "learn something that you “should know by now,” from the beginning.",
    ],
  ],
};

/** By the strongest element of the pillars and that of the signs. */
export const mixtures: Record<ElementKey, Record<WesternElement, readonly Pair[]>> = {
  wood: {
    fire: [
      [
        "木多，火象也多，你点子出得快，热得也快，每个月挑一个，让它活过第三周。",
        "Plenty of Wood and of fire signs makes ideas come fast and catch fast, so pick one a month and see it through its third week.",
      ],
    ],
    earth: [
      [
        "木想往外长，土象想坐下来，你的计划表因此又长又靠谱，只是记得给它留两行空。",
        "Wood wants out and the earth signs want to sit, which makes your plans both long and reliable, with room for two blank lines.",
      ],
    ],
    air: [
      [
        "木和风凑在一起，你走到哪儿都带着话题，散步时谈事，最谈得成。",
        "Wood with air signs brings a subject wherever it goes, and settles things best on a walk.",
      ],
    ],
    water: [
      [
        "木喝得到水象的水，你长得慢，长得润，每周有一晚不见人，第二天枝叶就舒展了。",
        "Wood gets its fill from the water signs, and one evening a week without people will have you in leaf again.",
      ],
    ],
  },
  fire: {
    fire: [
      [
        "东西两边都是火，你照得亮一屋子人，给自己找个凉快的角落，每天坐十分钟。",
        "With Fire on both maps, you light up a room, so find yourself a cool corner and sit in it for ten minutes a day.",
      ],
    ],
    earth: [
      [
        "火有了土象的炉子，热气就存得住，把高兴的事做成固定的日子，比如每月一顿饭。",
        "Fire with a hearth of earth signs keeps its heat, so turn what makes you happy into a fixed date, such as a monthly dinner.",
      ],
    ],
    air: [
      [
        "火遇着风，你说到兴头上，全场都跟着走，散场前记下答应了谁什么。",
        "In a wind, Fire takes the whole room along, so before you leave, write down what you promised.",
      ],
    ],
    water: [
      [
        "火和水象面对面，你的热情里有一层雾气，忽冷忽热的那天，大事先别定，等雾散了再说。",
        "Fire faces the water signs and makes steam, so on days when you run hot and cold, put off big decisions until it clears.",
      ],
    ],
  },
  earth: {
    fire: [
      [
        "土厚，火象旺，你像冬天的炕，人人想挨着坐，偶尔也起来走走，让自己凉一凉。",
        "With thick Earth and plenty of fire signs, you're the warm seat by the stove that everybody wants, so get up now and then and cool off.",
      ],
    ],
    earth: [
      [
        "两边都是土，你稳得像老房子，每个季节换一样小摆设，提醒自己墙是可以动的。",
        "With Earth on both maps, you're as steady as an old house, so move one small thing every season, to remind yourself that you can.",
      ],
    ],
    air: [
      [
        "土想留，风象想走，你的行李箱总半开着，一年定两次出门，其余的日子就住得安心。",
        "Earth wants to stay and the air signs want to go, so your suitcase is always half open, and two fixed trips a year let you enjoy your home in between.",
      ],
    ],
    water: [
      [
        "土接得住水象，你听得进别人的眼泪，听完把手洗一洗，像把泥冲掉，再回到自己的事。",
        "Earth can hold what the water signs pour out, and people cry on your shoulder, so wash your hands afterward and go back to your own day.",
      ],
    ],
  },
  metal: {
    fire: [
      [
        "金进了火象的炉子，你越急越亮，也越硬，重要的话隔一夜再说，形状会好看得多。",
        "In a furnace of fire signs, Metal gets bright and hard, so leave an important sentence overnight, and it'll have a better shape.",
      ],
    ],
    earth: [
      [
        "金在土象里睡得安稳，你的本事别人要挖一挖才看见，自己先擦亮一块，摆在窗台上。",
        "Metal sleeps well among earth signs, and people have to dig for your talents, so polish one and put it on the windowsill.",
      ],
    ],
    air: [
      [
        "金的清楚，加上风象的快，你三句话就能理好一团乱麻，动手之前，先问一声人家想不想理。",
        "With the clarity of Metal and the speed of air, you can untangle anything in three sentences, so ask first if people would like it untangled.",
      ],
    ],
    water: [
      [
        "金生水象的水，你看着冷静，心里有一条河，写信比说话好，慢慢写，写完再读一遍。",
        "Metal feeds the water signs, so you look cool and have a river inside, and letters suit you, written slowly and read once more.",
      ],
    ],
  },
  water: {
    fire: [
      [
        "水多，火象也多，你的一天里有两种天气，早上做热的事，晚上做凉的事，别混着来。",
        "With plenty of Water and plenty of fire signs, your day has two climates, so do the hot things in the morning and the cool ones at night.",
      ],
    ],
    earth: [
      [
        "水有了土象的岸，流得再远也认得路，给每个念头找个容器，本子、罐子、日程，都行。",
        "Water with banks of earth signs always knows its way, so give every idea a container, be it a notebook, a jar, or a date.",
      ],
    ],
    air: [
      [
        "水和风凑成了云，你想得又远又轻，每天落一次地，做件用手的事，哪怕是削个苹果。",
        "Water and air make clouds, and your thoughts are light and far away, so come down once a day and do something with your hands, like peeling an apple.",
      ],
    ],
    water: [
      [
        "东西两边都是水，你什么都感觉得到，出门前给自己画条岸，今天到几点，管几件事。",
        "With Water on both maps, you feel everything, so draw yourself a shore before you leave the house, with a closing time and a number of things.",
      ],
    ],
  },
};
