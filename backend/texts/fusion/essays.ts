import type { Pair } from "#/backend/texts/choose";
import type { Resonance, Theme } from "./resonance";

/** How the two systems meet in one person. Any line of `advice` for the same case can follow. */
export const essays: Record<Theme, Record<Resonance, readonly Pair[]>> = {
  personality: {
    amplify: [
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳说的是同一件事，像两个人异口同声，所以你很早就知道自己是什么样的人，别人也认得快。",
        "{{gold:{stem}}} and a Sun in {{gold:{sun}}} say the same thing, like two people speaking at once, and you knew early who you are.",
      ],
      [
        "东边看见{{gold:{stem}}}，西边看见{{gold:{sun}}}，画出来的几乎是一张脸，你走进新环境，半天就能被人认出来。",
        "The East sees {{gold:{stem}}}, the West sees {{gold:{sun}}}, and the two portraits could be one, so in a new place, people have you figured out by lunch.",
      ],
      [
        "{{gold:{stem}}}遇上{{gold:{sun}}}，像同一首歌放了两个音箱，你的长处因此特别响，短处也是。",
        "{{gold:{stem}}} with {{gold:{sun}}} is one song from two speakers, which makes your strong side very loud, and the other side, too.",
      ],
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳是一个脾气，老同学十年后见你，头一句多半是“你一点没变”。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} have one temper between them, and the first thing an old classmate says is, “You haven't changed a bit.”",
      ],
      [
        "{{gold:{sun}}}的太阳给{{gold:{stem}}}又添了一把劲，你喜欢上什么，就一头扎进去，饭凉了也不知道。",
        "The Sun in {{gold:{sun}}} pushes in the same direction as {{gold:{stem}}}, so when you like something, you're in it up to your ears, and dinner gets cold.",
      ],
      [
        "在你这里，{{gold:{stem}}}和{{gold:{sun}}}的太阳很少要开会，心里想的、脸上写的、手上做的，是同一件事。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} hardly ever need a meeting, so what you think, what your face says, and what your hands do are one and the same.",
      ],
      [
        "{{gold:{stem}}}往前一步，{{gold:{sun}}}的太阳也跟一步，所以同一种夸奖你听了很多年，同一种抱怨也是。",
        "Where {{gold:{stem}}} takes a step, the Sun in {{gold:{sun}}} takes one, too, so you've been hearing the same compliment for years, and the same complaint.",
      ],
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳看上的是同一件外套，你的衣柜打开来，像是一个下午买齐的。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} like the same coat, and your closet looks as if it had been filled in one afternoon.",
      ],
      [
        "{{gold:{stem}}}爱听的故事，{{gold:{sun}}}的太阳也爱听，你喜欢过的人和书，多半有几分像你。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} fall for the same stories, and the people and books you've loved all have something of you.",
      ],
    ],
    balance: [
      [
        "{{gold:{stem}}}管你的底子，{{gold:{sun}}}的太阳管你的样子，所以熟人和生人说起你，用的是两套词。",
        "{{gold:{stem}}} is what you're made of, the Sun in {{gold:{sun}}} is how you shine, and friends and strangers describe you in different words.",
      ],
      [
        "{{gold:{stem}}}缺的那一口气，{{gold:{sun}}}的太阳正好补上，做难的事，你会不知不觉换手。",
        "What {{gold:{stem}}} runs short of, the Sun in {{gold:{sun}}} happens to have, and with anything hard, you switch hands without noticing.",
      ],
      [
        "把{{gold:{stem}}}和{{gold:{sun}}}请到一张桌上，它们谈得来，只是各点各的菜，所以你喜欢的周末，有很不一样的两种。",
        "Seat {{gold:{stem}}} and {{gold:{sun}}} at one table, and they get along, though each orders something else, which is why you like two very different kinds of weekend.",
      ],
      [
        "{{gold:{stem}}}打底，{{gold:{sun}}}的太阳上色，人家以为认识你了，处上几个月，又看出一层。",
        "{{gold:{stem}}} is the canvas and the Sun in {{gold:{sun}}} the paint, so people think they know you, and a few months later, there's more.",
      ],
      [
        "同一件事，{{gold:{stem}}}看一面，{{gold:{sun}}}的太阳看另一面，朋友拿不准的时候，常来问你。",
        "{{gold:{stem}}} looks at one side of a thing and the Sun in {{gold:{sun}}} at the other, which is why friends come to you when they can't decide.",
      ],
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳像左脚和右脚，不一样，走起来正好，你到一个新地方，几天就有了自己的步子。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} are a left foot and a right, not alike and good at walking, and in a new place, you find your stride within days.",
      ],
      [
        "家里人认识的是{{gold:{stem}}}，同事认识的多半是{{gold:{sun}}}的太阳，两拨人要是碰到一起聊你，会很热闹。",
        "Your family knows {{gold:{stem}}}, your colleagues mostly know the Sun in {{gold:{sun}}}, and if they ever compared notes, it would be a lively evening.",
      ],
      [
        "{{gold:{stem}}}记着你从哪儿来，{{gold:{sun}}}的太阳想着下一站，所以你搬了家，还留着老邻居的电话。",
        "{{gold:{stem}}} remembers where you come from and the Sun in {{gold:{sun}}} thinks of the next stop, so you move on and keep the old neighbors' number.",
      ],
      [
        "{{gold:{stem}}}的好处在平常日子，{{gold:{sun}}}的太阳的好处在要紧关头，跟你共过事的人，两样都见过。",
        "{{gold:{stem}}} is at its best on ordinary days and the Sun in {{gold:{sun}}} when it counts, and people who've worked with you have seen both.",
      ],
    ],
    tension: [
      [
        "{{gold:{stem}}}想往东，{{gold:{sun}}}的太阳想往西，你站在路口，看起来像在发呆，其实两边都是真心话。",
        "{{gold:{stem}}} wants to go east, the Sun in {{gold:{sun}}} wants to go west, and you stand at the corner, apparently daydreaming, and mean them both.",
      ],
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳，一个踩油门，一个踩刹车，车有时会抖，可是遇上弯道，你比只会踩油门的人稳。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} have one foot on the gas and one on the brake, which makes for a shaky ride and a steady hand in the curves.",
      ],
      [
        "{{gold:{stem}}}说的，{{gold:{sun}}}常常不同意，这场辩论从你小时候就开始了，它让你累，也让你看事情比别人多一面。",
        "{{gold:{sun}}} often disagrees with what {{gold:{stem}}} says, and the debate, which has gone on since you were little, is tiring and shows you one side more than others see.",
      ],
      [
        "{{gold:{stem}}}答应了的事，{{gold:{sun}}}的太阳要再想一想，所以你有时刚点完头，就想改口。",
        "What {{gold:{stem}}} has agreed to, the Sun in {{gold:{sun}}} would like to think over, so you sometimes nod and want to take it back a minute later.",
      ],
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳合用一张书桌，一个要摊开，一个要收起，你的屋子和日程，隔几天就换一个样子。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} share a desk, one spreading things out and one putting them away, and both your room and your calendar look different every few days.",
      ],
      [
        "一句夸奖，{{gold:{stem}}}听着高兴，{{gold:{sun}}}的太阳听着别扭，所以别人夸你，你会先愣一下。",
        "A compliment that pleases {{gold:{stem}}} embarrasses the Sun in {{gold:{sun}}}, so when people praise you, there's a short pause.",
      ],
      [
        "{{gold:{stem}}}和{{gold:{sun}}}的太阳走路不是一个速度，你有几天特别快，有几天特别慢，身边的人要过一阵才摸得准。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} walk at different speeds, so you have fast days and slow days, and it takes people a while to learn which is which.",
      ],
      [
        "{{gold:{stem}}}说的自在和{{gold:{sun}}}的太阳说的自在，不是一回事，你放一天假，前半天总在想怎么过。",
        "{{gold:{stem}}} and the Sun in {{gold:{sun}}} don't mean the same thing by freedom, so you spend the first half of a day off deciding what to do with it.",
      ],
      [
        "照镜子的时候，{{gold:{stem}}}看见一个人，{{gold:{sun}}}的太阳看见另一个，你有几张照片，自己都快认不出来。",
        "{{gold:{stem}}} sees one person in the mirror and the Sun in {{gold:{sun}}} another, and there are pictures in which you hardly know yourself.",
      ],
    ],
  },
  emotion: {
    amplify: [
      [
        "日支{{gold:{branch}}}和{{gold:{moon}}}的月亮，心跳是一个拍子，你难过起来是整个人难过，高兴起来也是。",
        "The day branch {{gold:{branch}}} and a Moon in {{gold:{moon}}} keep one beat, so when you're sad, all of you is sad, and it's the same with joy.",
      ],
      [
        "{{gold:{branch}}}里装着的，{{gold:{moon}}}的月亮又说了一遍，你的需要很清楚，只是太熟了，熟到忘了别人看不见。",
        "What {{gold:{branch}}} holds, the Moon in {{gold:{moon}}} repeats, and your needs are so familiar to you that you forget others can't see them.",
      ],
      [
        "两边都把你的心安在同一个地方，{{gold:{branch}}}是那间屋，{{gold:{moon}}}是窗外的月色，你一难过就躲进去。",
        "Both maps put your heart in one spot, with {{gold:{branch}}} for the room and {{gold:{moon}}} for the moonlight in its window, and that's where you hide when you're sad.",
      ],
      [
        "日支{{gold:{branch}}}想念谁，{{gold:{moon}}}的月亮也想念谁，所以你惦记起一个人，一整天做什么都带着他。",
        "Whoever the day branch {{gold:{branch}}} misses, the Moon in {{gold:{moon}}} misses, too, and you carry that person around with you all day.",
      ],
      [
        "{{gold:{branch}}}和{{gold:{moon}}}的月亮，像一起哭、一起笑的姐妹，你的心情一来就是满的，很少只有一半。",
        "{{gold:{branch}}} and the Moon in {{gold:{moon}}} are like sisters who cry and laugh together, and you rarely feel anything by halves.",
      ],
      [
        "让日支{{gold:{branch}}}安心的，也让{{gold:{moon}}}的月亮安心，所以你总去同一家店，坐同一个位子。",
        "What comforts the day branch {{gold:{branch}}} comforts the Moon in {{gold:{moon}}}, which is why you go back to the same café and the same seat.",
      ],
      [
        "日支{{gold:{branch}}}记住的，{{gold:{moon}}}的月亮也记住，一句暖的话你能留好多年，一句冷的也是。",
        "What the day branch {{gold:{branch}}} remembers, the Moon in {{gold:{moon}}} remembers, too, and you keep a kind word for years, and a cold one just as long.",
      ],
    ],
    balance: [
      [
        "日支{{gold:{branch}}}要的是一种安稳，{{gold:{moon}}}的月亮要的是另一种，你有时前一刻想抱抱，后一刻想静静。",
        "The day branch {{gold:{branch}}} asks for one kind of comfort and the Moon in {{gold:{moon}}} for another, so one minute you want a hug, and the next you want quiet.",
      ],
      [
        "{{gold:{moon}}}的月亮把{{gold:{branch}}}说不出口的，换个样子说了出来：在笑话里讲真话，在帮忙的时候讲想念。",
        "The Moon in {{gold:{moon}}} finds another way to say what {{gold:{branch}}} can't: the truth in a joke, or “I missed you” in the form of a repaired lamp.",
      ],
      [
        "{{gold:{branch}}}和{{gold:{moon}}}像同住的两个室友，一个爱热闹，一个爱清静，你家的灯，有时全亮着，有时只开一盏。",
        "{{gold:{branch}}} and {{gold:{moon}}} are like roommates, one who loves company and one who loves quiet, so on some nights every light is on, and on others just one.",
      ],
      [
        "日支{{gold:{branch}}}忙着难过，{{gold:{moon}}}的月亮忙着想办法，所以你哭着哭着，已经把水烧上了。",
        "While the day branch {{gold:{branch}}} does the crying, the Moon in {{gold:{moon}}} looks for a way out, so halfway through your tears, you've put the kettle on.",
      ],
      [
        "日支{{gold:{branch}}}记得发生了什么，{{gold:{moon}}}的月亮记得那时的感觉，所以旧事由你来讲，特别动人。",
        "The day branch {{gold:{branch}}} remembers what happened and the Moon in {{gold:{moon}}} how it felt, and together they make you good at telling old stories.",
      ],
      [
        "日支{{gold:{branch}}}累了，{{gold:{moon}}}的月亮还醒着，你照顾人能照顾很久，过后才发现自己也饿了。",
        "When the day branch {{gold:{branch}}} is tired, the Moon in {{gold:{moon}}} is still awake, so you can look after people for hours, and notice afterward that you're hungry, too.",
      ],
      [
        "日支{{gold:{branch}}}守着门，{{gold:{moon}}}的月亮守着窗，你和人有两种亲近，一种天天见面，一种隔得再远也不断。",
        "The day branch {{gold:{branch}}} keeps the door and the Moon in {{gold:{moon}}} the window, so you have two ways of being close, one for every day and one that holds over any distance.",
      ],
    ],
    tension: [
      [
        "日支{{gold:{branch}}}想靠近的时候，{{gold:{moon}}}的月亮想退一步，所以你发出去的消息有时会撤回，过十分钟又发一遍。",
        "Just when the day branch {{gold:{branch}}} wants to come closer, the Moon in {{gold:{moon}}} takes a step back, and you unsend a message and send it again ten minutes later.",
      ],
      [
        "受了委屈，{{gold:{branch}}}和{{gold:{moon}}}一个要记着，一个要翻篇，所以有些事你以为过去了，哪天洗着碗又想起来。",
        "When there's a hurt, {{gold:{branch}}} and {{gold:{moon}}} disagree on whether to keep it or turn the page, so something you thought was over comes back while you're doing the dishes.",
      ],
      [
        "{{gold:{branch}}}的心事和{{gold:{moon}}}的月亮，语言不通，要靠你翻译，所以别人问你怎么了，你要停一会儿才答得上来。",
        "{{gold:{branch}}} and the Moon in {{gold:{moon}}} don't speak the same language, and you're the interpreter, so when people ask what's wrong, the answer takes a moment.",
      ],
      [
        "日支{{gold:{branch}}}想要人陪，{{gold:{moon}}}的月亮想让人猜，所以你最需要人的那天，话反而最少。",
        "The day branch {{gold:{branch}}} wants company and the Moon in {{gold:{moon}}} wants people to guess, so on the day you need them most, you say the least.",
      ],
      [
        "热闹散了，日支{{gold:{branch}}}松了口气，{{gold:{moon}}}的月亮却舍不得，你常常带着两种心情回家。",
        "When the party's over, the day branch {{gold:{branch}}} is relieved and the Moon in {{gold:{moon}}} is a little sorry, and you take both feelings home.",
      ],
      [
        "日支{{gold:{branch}}}说“过去了”，{{gold:{moon}}}的月亮说“还没有”，你原谅一个人要原谅两遍，第二遍才是真的。",
        "The day branch {{gold:{branch}}} says, “Let it go,” and the Moon in {{gold:{moon}}} says, “Not yet,” so you forgive people twice, and the second time counts.",
      ],
      [
        "有人对你好，日支{{gold:{branch}}}收下了，{{gold:{moon}}}的月亮还在看是不是真的，所以你的谢谢，有时晚到一天。",
        "When somebody's kind to you, the day branch {{gold:{branch}}} accepts it while the Moon in {{gold:{moon}}} checks whether it's real, so your thanks sometimes come a day late.",
      ],
    ],
  },
  expression: {
    amplify: [
      [
        "你往外说的力气在{{gold:{output}}}，水星又在{{gold:{mercury}}}，两股风往一个方向吹，你一开口，别人就听得出是你。",
        "Your words run on {{gold:{output}}}, and Mercury is in {{gold:{mercury}}}, two winds blowing the same way, so people know you by one sentence.",
      ],
      [
        "{{gold:{output}}}和{{gold:{mercury}}}的水星凑在一起，你的话自带记号，有人学你说话，全桌都猜得出是谁。",
        "With {{gold:{output}}} and Mercury in {{gold:{mercury}}}, your way of talking is a trademark, and when somebody imitates you, the whole table guesses.",
      ],
      [
        "你想事和说话是一个路数，{{gold:{output}}}起头，{{gold:{mercury}}}的水星收尾，懂的人一点就通，不懂的人还缺一个例子。",
        "You think and speak in one manner, with {{gold:{output}}} to begin and Mercury in {{gold:{mercury}}} to finish, and some people get it at once, while others are still missing an example.",
      ],
      [
        "{{gold:{output}}}喜欢的字眼，{{gold:{mercury}}}的水星也喜欢，有几个词你用了好多年，朋友已经跟着用了。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} like the same words, and you've used some of them for so long that your friends have picked them up.",
      ],
      [
        "{{gold:{output}}}和{{gold:{mercury}}}的水星看中的是同一个重点，你讲完一件事，十个人记住的是同一句。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} care about the same point, and ten people who've heard you out remember the same sentence.",
      ],
      [
        "{{gold:{output}}}和{{gold:{mercury}}}的水星是一副嗓子，你写信像说话，熟人读着你的字，耳边就有你的声音。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} share one voice, so you write the way you talk, and friends can hear you in a letter.",
      ],
      [
        "有人问你怎么看，{{gold:{output}}}和{{gold:{mercury}}}的水星给的是一个答案，你说得肯定，人家有时就不敢再问。",
        "Asked what you think, {{gold:{output}}} and Mercury in {{gold:{mercury}}} give one answer, and you sound so sure that people sometimes don't dare to ask again.",
      ],
      [
        "怎样才算说清楚，{{gold:{output}}}和{{gold:{mercury}}}的水星想的一样，你记的笔记，隔多久自己都看得懂。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} agree on what “clear” means, and you can still read your own notes after years.",
      ],
      [
        "{{gold:{output}}}爱聊的，{{gold:{mercury}}}的水星也爱聊，有些朋友一见面，你们就回到那个老话题。",
        "What {{gold:{output}}} likes to talk about, Mercury in {{gold:{mercury}}} likes, too, and with some friends, you're back on the old subject at once.",
      ],
    ],
    balance: [
      [
        "{{gold:{output}}}管你有多少话，{{gold:{mercury}}}的水星管你怎么说，一个备菜，一个摆盘，所以你讲一件事，常常第二遍才最好。",
        "{{gold:{output}}} decides how much you have to say and Mercury in {{gold:{mercury}}} how you say it, so your second telling is usually the best.",
      ],
      [
        "{{gold:{output}}}出料，{{gold:{mercury}}}的水星出巧，你写的和你说的不太一样，只读过你消息的人，见面会愣一下。",
        "{{gold:{output}}} supplies the material and Mercury in {{gold:{mercury}}} the wit, and you write a little differently from how you talk, which surprises people who know you only from your messages.",
      ],
      [
        "你有两种说话的办法，{{gold:{output}}}一种，{{gold:{mercury}}}一种，对孩子用一种，对上司用另一种，换得很自然。",
        "You have two ways of putting things, one from {{gold:{output}}} and one from {{gold:{mercury}}}, and you switch between kids and bosses without thinking.",
      ],
      [
        "{{gold:{output}}}抓得住大意，{{gold:{mercury}}}的水星抓得住细节，会上说过什么，大家忘了就来问你。",
        "{{gold:{output}}} holds on to the gist and Mercury in {{gold:{mercury}}} to the details, so people come to you to find out what was said at the meeting.",
      ],
      [
        "{{gold:{output}}}先听出意思，{{gold:{mercury}}}的水星再找出词来，别人说不清的话，你替他说一句，他直点头。",
        "{{gold:{output}}} catches the meaning and Mercury in {{gold:{mercury}}} finds the word, and when somebody can't quite say it, you can, and they nod.",
      ],
      [
        "{{gold:{output}}}一句，{{gold:{mercury}}}的水星一句，你自己跟自己就能把一件事谈明白，洗澡的时候尤其灵。",
        "{{gold:{output}}} says one thing, Mercury in {{gold:{mercury}}} another, and you can talk a matter through with yourself, best of all in the shower.",
      ],
      [
        "{{gold:{output}}}让你说得真，{{gold:{mercury}}}的水星让你说得巧，同一个坏消息，大家宁可从你这里听到。",
        "{{gold:{output}}} keeps you honest and Mercury in {{gold:{mercury}}} makes it graceful, and if there's bad news, people would rather hear it from you.",
      ],
      [
        "{{gold:{output}}}替你开头，{{gold:{mercury}}}的水星替你收尾，所以你写的信，人家会一直看到落款。",
        "{{gold:{output}}} gives you the opening and Mercury in {{gold:{mercury}}} the last line, and people read your letters down to the signature.",
      ],
      [
        "人多的时候靠{{gold:{output}}}，只有两个人的时候靠{{gold:{mercury}}}的水星，你在饭桌上和在车里，聊的是两种天。",
        "In company, you rely on {{gold:{output}}}, and alone with one person, on Mercury in {{gold:{mercury}}}, so you talk one way at dinner and another in the car.",
      ],
    ],
    tension: [
      [
        "{{gold:{output}}}想一口气说完，{{gold:{mercury}}}的水星要一句一句挑，你于是常常说到一半改口。",
        "{{gold:{output}}} wants to say it all in one breath, and Mercury in {{gold:{mercury}}} wants to choose every word, so you change course in the middle of a sentence.",
      ],
      [
        "{{gold:{output}}}和{{gold:{mercury}}}的水星各写各的稿子，嘴上说的和心里想的，会差半个拍子。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} write separate scripts, so your mouth runs half a beat behind your mind.",
      ],
      [
        "你的话要过两道门：{{gold:{output}}}一道，{{gold:{mercury}}}一道，有时两道都开，满座都笑，有时卡在中间，你就说“算了”。",
        "Your words have to pass two doors, {{gold:{output}}} and {{gold:{mercury}}}, and sometimes the whole room laughs, and sometimes a word gets stuck and you say, “Never mind.”",
      ],
      [
        "{{gold:{output}}}想直说，{{gold:{mercury}}}的水星想绕一绕，所以你讲到正题的时候，茶已经续过一回。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} can't agree on the shortest way to the point, so by the time you get there, the tea has been poured again.",
      ],
      [
        "{{gold:{output}}}觉得说完了，{{gold:{mercury}}}的水星还想补一句，你的消息常常是一条正文，三条补充。",
        "{{gold:{output}}} is finished and Mercury in {{gold:{mercury}}} has one more thing, so your messages tend to be one text and three additions.",
      ],
      [
        "同一件事，{{gold:{output}}}记得的和{{gold:{mercury}}}的水星讲出来的，差着一点，那天一起去的人会在旁边笑。",
        "The story as {{gold:{output}}} remembers it and the story as Mercury in {{gold:{mercury}}} tells it aren't quite the same, and whoever was there with you smiles.",
      ],
      [
        "{{gold:{output}}}在心里排练好了，{{gold:{mercury}}}的水星临到嘴边又换了个词，所以你挂了电话，总想再打回去。",
        "{{gold:{output}}} has rehearsed it, and Mercury in {{gold:{mercury}}} changes a word at the last second, so after a phone call, you often feel like calling back.",
      ],
      [
        "{{gold:{output}}}要的是说出来，{{gold:{mercury}}}的水星要的是说得好，所以有些话，你练了很久，还没说。",
        "{{gold:{output}}} wants it said and Mercury in {{gold:{mercury}}} wants it said well, so there are things that you've been rehearsing for a long time.",
      ],
      [
        "{{gold:{output}}}和{{gold:{mercury}}}的水星抢一支笔，你的草稿划了又写，最后留下来的那句，往往很短。",
        "{{gold:{output}}} and Mercury in {{gold:{mercury}}} fight over one pen, and what's left of your draft in the end is usually short.",
      ],
    ],
  },
  life_task: {
    amplify: [
      [
        "东边的{{gold:{work}}}和西边{{gold:{saturn}}}的土星，布置的是同一份作业，换了城市、换了工作，它还在桌上。",
        "In the East, the {{gold:{work}}}, and in the West, Saturn in {{gold:{saturn}}}, have set the same homework, and it follows you from city to city.",
      ],
      [
        "{{gold:{work}}}给你力气，{{gold:{saturn}}}的土星给你题目，两样指着同一座山，你早就在爬了，只是没当它是爬山。",
        "The {{gold:{work}}} gives you strength, Saturn in {{gold:{saturn}}} gives you the task, and they point at the same mountain, which you've been climbing for years without calling it that.",
      ],
      [
        "两套说法难得这么一致：{{gold:{work}}}擅长的，正是{{gold:{saturn}}}的土星要你练到老的，所以说起它，你又骄傲又心虚。",
        "The two rarely agree like this: what the {{gold:{work}}} is good at is exactly what Saturn in {{gold:{saturn}}} wants you to practice all your life, so it makes you proud and unsure at once.",
      ],
      [
        "{{gold:{work}}}爱做的活，{{gold:{saturn}}}的土星打分最严，所以别人都说好的地方，你还想再改一改。",
        "What the {{gold:{work}}} likes to do is what Saturn in {{gold:{saturn}}} grades most strictly, so where others say, “Great,” you'd still like to fix something.",
      ],
      [
        "{{gold:{work}}}和{{gold:{saturn}}}的土星像同一位师傅带出来的，你做过几样不同的事，用的还是那一手功夫。",
        "The {{gold:{work}}} and Saturn in {{gold:{saturn}}} seem to have had the same teacher, and whatever you've done in life, you've done it with the same few skills.",
      ],
      [
        "{{gold:{saturn}}}的土星留的题，{{gold:{work}}}一眼就认得，所以一碰上它你就认真，连玩的时候也是。",
        "The {{gold:{work}}} knows the task of Saturn in {{gold:{saturn}}} at first sight, so you get serious as soon as it turns up, even in a game.",
      ],
      [
        "{{gold:{work}}}往哪儿使劲，{{gold:{saturn}}}的土星就在哪儿加一块砖，你最累的和你最得意的，常常是同一件事。",
        "Wherever the {{gold:{work}}} is pulling, Saturn in {{gold:{saturn}}} puts another brick on the cart, so what tires you most and what you're proudest of are often the same thing.",
      ],
    ],
    balance: [
      [
        "{{gold:{work}}}是你手里的工具，{{gold:{saturn}}}的土星是墙上的图纸，工具早就顺手了，图纸要隔几年才看懂一层。",
        "The {{gold:{work}}} is the tool in your hand, and Saturn in {{gold:{saturn}}} is the plan on the wall, which makes sense one layer at a time.",
      ],
      [
        "{{gold:{saturn}}}的土星出的题，{{gold:{work}}}正好有一半答案，另一半得向别人借。",
        "Saturn in {{gold:{saturn}}} asks a question, the {{gold:{work}}} has half the answer, and the other half has to be borrowed.",
      ],
      [
        "{{gold:{work}}}走得快，{{gold:{saturn}}}的土星走得慢，一个看今年，一个看一辈子。",
        "The {{gold:{work}}} walks fast and looks at this year, and Saturn in {{gold:{saturn}}} walks slowly and looks at a lifetime.",
      ],
      [
        "{{gold:{work}}}让你上手，{{gold:{saturn}}}的土星让你做久，一件事过了三年，别人散了，你还在。",
        "The {{gold:{work}}} gets you started and Saturn in {{gold:{saturn}}} keeps you going, so three years into a thing, when others have left, you're still there.",
      ],
      [
        "{{gold:{saturn}}}的土星说不清的，{{gold:{work}}}做得出来，所以有些道理，你是手先懂的。",
        "What Saturn in {{gold:{saturn}}} can't explain, the {{gold:{work}}} can do, and some things your hands have understood before you did.",
      ],
      [
        "{{gold:{work}}}替你攒的底气，{{gold:{saturn}}}的土星会拿去用在难的地方，所以忙完一阵，你总想学点新东西。",
        "The confidence you earn with the {{gold:{work}}} gets spent by Saturn in {{gold:{saturn}}} on something harder, so after a busy stretch, you feel like learning something new.",
      ],
      [
        "一件事来了，{{gold:{work}}}看怎么办成，{{gold:{saturn}}}的土星看值不值得，所以你点头慢一点，后悔也少一点。",
        "The {{gold:{work}}} asks how to get it done and Saturn in {{gold:{saturn}}} whether it's worth it, so you say yes a little later and regret it less.",
      ],
    ],
    tension: [
      [
        "{{gold:{work}}}爱走的路，{{gold:{saturn}}}的土星偏偏设了关卡，你会在最拿手的地方，忽然觉得不对劲。",
        "Right on the road that the {{gold:{work}}} likes best, Saturn in {{gold:{saturn}}} has put up a gate, and doing what you do well, you suddenly feel that something's off.",
      ],
      [
        "{{gold:{work}}}说“我来”，{{gold:{saturn}}}的土星说“慢着”，这两句话你每天都听见。",
        "The {{gold:{work}}} says, “I've got this,” and Saturn in {{gold:{saturn}}} says, “Not so fast,” and you hear them both every day.",
      ],
      [
        "一边是{{gold:{work}}}的本事，一边是{{gold:{saturn}}}的功课，它们不在一张桌上，你得两头跑。",
        "Your gift, the {{gold:{work}}}, sits at one table and your lesson, Saturn in {{gold:{saturn}}}, at another, and you run back and forth.",
      ],
      [
        "{{gold:{work}}}养成的习惯，到了{{gold:{saturn}}}的土星那里要重学，所以你有时是老手，有时像头一天上班。",
        "Habits that the {{gold:{work}}} has formed have to be relearned for Saturn in {{gold:{saturn}}}, so one day you're an old hand, and the next feels like your first on the job.",
      ],
      [
        "{{gold:{work}}}要看结果，{{gold:{saturn}}}的土星要看过程，所以一件事做完了，你心里常常还没放下。",
        "The {{gold:{work}}} wants results and Saturn in {{gold:{saturn}}} wants to see how you got there, so a thing can be done and still be on your mind.",
      ],
      [
        "别人托你的事，{{gold:{work}}}做得轻松，你自己想做的，{{gold:{saturn}}}的土星总说再等等。",
        "What others ask of you, the {{gold:{work}}} does with ease, and with what you'd like to do yourself, Saturn in {{gold:{saturn}}} keeps saying that you aren't ready.",
      ],
      [
        "{{gold:{work}}}觉得够了的地方，{{gold:{saturn}}}的土星觉得才开头，所以收工以后，你还会回头看一眼。",
        "Where the {{gold:{work}}} thinks it's enough, Saturn in {{gold:{saturn}}} thinks it's a beginning, so after quitting time, you go back for one more look.",
      ],
    ],
  },
};
