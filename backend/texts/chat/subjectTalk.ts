/*
 * A fixed table of Chinese and English wording, looked up by a subject's key; nothing here runs
 * beyond building the object. An entry supplies a phrase that names the subject, a reply to
 * somebody who brings it up, and for some subjects a teasing reply or an answer to what can't be
 * known. Keys are typed as plain strings, so the compiler doesn't catch a misspelled one, and a
 * key without an entry gives undefined at run time. Some texts hold a choice in braces, such as
 * {he|they}, which has to be settled before anybody reads them.
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * How a conversation speaks of the subjects in `texts/answers`. What somebody tells is met with one sentence: the
 * warm voice feels with them, the savage one teases the thing and never the person. Where only `warm` stands, all
 * three voices are warm.
 */
export const subjectTalk: Readonly<
  Record<
    string,
    {
      /**
       * Chinese comes first and English second, as in the other pairs, and swapping them would
       * still compile. This is a phrase to set inside a longer sentence, so it has no closing
       * punctuation and the English starts in lower case. The sentence around it has to suit
       * different shapes: a noun (“the raise”), an -ing form (“telling them”), a clause (“what
       * you've lost”) and plurals (“your neighbors”). With “your neighbors” as its subject, a
       * fixed “is” would be wrong. The English speaks to the user as “you”, so it doesn't fit a
       * sentence about somebody else.
       */
      name: Pair;
      warm: Pair;
      /**
       * Optional, so code that picks a voice must handle undefined by using the warm pair. Leaving
       * it out is how a subject is kept free of jokes: layoff, heartbreak, grief and suspicion
       * have none, and adding one there would let the savage voice tease about it. The subjects
       * that carry an unseen answer have none either. Jokes are written for each language on its
       * own: for the flat, the Chinese mocks an agent's “good light”, which only means there is a
       * window, while the English mocks “full of character”. Changing one side therefore doesn't
       * call for the same change on the other.
       */
      savage?: Pair;
      /** For those who ask what nobody can know. */
      unseen?: Pair;
    }
  >
> = {
  "child-in-love": {
    name: ["孩子谈恋爱的事", "your child's first love"],
    warm: ["吓一跳，又有点舍不得，当爸妈的都这样。", "Worried, and a little wistful. Every parent is."],
  },
  snoring: {
    name: ["打呼噜的事", "the snoring"],
    warm: ["旁边开着拖拉机，谁睡得着。", "Nobody sleeps next to a tractor."],
  },
  // Work
  "steady-or-exciting": {
    name: ["稳不稳的那件事", "the steady job or the exciting one"],
    warm: ["两边都有舍不得的，难怪你想这么久。", "You'd miss something either way, so no wonder it's hard."],
    savage: [
      "稳定的嫌闷，有意思的嫌悬，工作从来不肯配齐了卖。",
      "One's dull and one's shaky. Jobs never come as a set.",
    ],
  },
  raise: {
    name: ["涨工资的事", "the raise"],
    warm: ["开口谈钱，谁都不自在。", "Nobody enjoys talking about money."],
    savage: ["老板记性最好的，是你请假的那天。", "Bosses do remember things. Mostly your days off."],
  },
  promotion: {
    name: ["升职的事", "the promotion"],
    warm: [
      "干了那么多，当然希望有人看见。",
      "You've done the work, and of course you'd like somebody to notice.",
    ],
    savage: [
      "会议室里的椅子，就数那把最难空出来。",
      "Of all the chairs in the company, that one is the slowest to come free.",
    ],
  },
  interview: {
    name: ["面试", "the interview"],
    warm: ["面试前心跳快，很平常。", "A fast heart before an interview is normal."],
    savage: [
      "面试官也在背问题，就背了三个。",
      "The interviewer is learning questions by heart, too. Three of them.",
    ],
  },
  presentation: {
    name: ["上台讲的那件事", "the presentation"],
    warm: ["当着那么多人讲话，换谁都紧张。", "Talking in front of people makes almost everybody nervous."],
    savage: ["台下有一半人，在想午饭。", "Half of them will be thinking about lunch."],
  },
  layoff: {
    name: ["裁员的事", "the layoff"],
    warm: ["这种消息，谁听了都站不稳。", "That's the kind of news that takes the floor away."],
  },
  "job-hunt": {
    name: ["找工作的事", "the job hunt"],
    warm: ["一封封投出去没有声音，很磨人。", "Sending things out and hearing nothing wears anybody down."],
    savage: [
      "招聘启事要三年经验，工资倒像是实习的。",
      "Three years of experience wanted, at an intern's pay. They do have a sense of humor.",
    ],
  },
  offer: {
    name: ["那份新工作", "the job offer"],
    warm: ["有人想要你，这本身就是好事。", "Somebody wants you there, and that's good news in itself."],
    savage: [
      "合同第一页都好看，小字都在第七页。",
      "Page one of a contract is always charming. The small print lives on page seven.",
    ],
  },
  quit: {
    name: ["辞职的事", "leaving your job"],
    warm: ["想走，多半是忍了有一阵了。", "People who want to leave have usually put up with it for a while."],
    savage: [
      "那封辞职信，在草稿箱里都快转正了。",
      "That letter has been in your drafts so long, it's due a raise.",
    ],
  },
  "which-work": {
    name: ["换行的事", "changing careers"],
    warm: ["动这个念头，要有点胆子。", "It takes some courage even to think about it."],
    savage: ["别人家的行业，看着都不用加班。", "Other people's jobs always seem to end at five."],
  },
  overtime: {
    name: ["加班的事", "the overtime"],
    warm: ["这么干下去，谁都吃不消。", "Nobody can keep that up for long."],
    savage: [
      "“就改一点点”，是世上最长的计量单位。",
      "“One small change” is the longest unit of time there is.",
    ],
  },
  boss: {
    name: ["上司那件事", "your boss"],
    warm: ["天天要见的人这样，最累。", "It's tiring when it's somebody you have to see every day."],
    savage: [
      "当领导不考脾气，考的话要空出好多办公室。",
      "Nobody takes a test in manners to become a boss. We'd run out of bosses.",
    ],
  },
  coworker: {
    name: ["同事那件事", "your coworker"],
    warm: ["一起干活的人这样，是挺窝火的。", "That's maddening from somebody you work with."],
    savage: [
      "同事是随机分配的，手气不算你的错。",
      "Coworkers are dealt out at random. A bad hand isn't your fault.",
    ],
  },
  // Business and money
  partner: {
    name: ["合伙的事", "going into business together"],
    warm: ["有人肯一起干，心里是踏实一些。", "It's good not to be alone with it."],
    savage: [
      "亲兄弟明算账，这话是赔过钱的人说的。",
      "“We're friends, we don't need a contract” has paid for many lawyers' houses.",
    ],
  },
  "own-business": {
    name: ["开店的事", "your own business"],
    warm: ["想自己做点什么，真好。", "Something of your own, how nice!"],
    savage: [
      "自己当老板，好处是没人催，坏处是也没人发工资。",
      "Being your own boss means nobody yells at you. Nobody pays you, either.",
    ],
  },
  customers: {
    name: ["客人的事", "your customers"],
    warm: ["守着店等人，一天特别长。", "A day is long when you're waiting for people to come in."],
    savage: [
      "客人和公交车一样，要么不来，要么一起来。",
      "Customers are like buses: none for an hour, and then three at once.",
    ],
  },
  owed: {
    name: ["那笔钱", "the money you're owed"],
    warm: [
      "明明是自己的钱，开口倒像欠了人家。",
      "It's your own money, and asking for it still feels awkward.",
    ],
    savage: [
      "借钱的人记性都不好，就记得你大方。",
      "People who borrow forget a lot. They do remember that you're generous.",
    ],
  },
  saving: {
    name: ["存钱的事", "saving money"],
    warm: ["钱留不住，好多人都这样。", "Plenty of people wonder where it all goes."],
    savage: ["工资到账，打了个招呼就走了。", "Your salary came by, said hello and left."],
  },
  purchase: {
    name: ["要买的那样东西", "what you'd like to buy"],
    warm: ["看中一样东西，是会一直惦记。", "Once you've fallen for something, it stays on your mind."],
    savage: ["购物车都替你想好理由了。", "Your shopping cart has its arguments ready."],
  },
  // Home
  flat: {
    name: ["租房的事", "the apartment"],
    warm: ["找房子真费腿。", "Looking for a place is hard on the feet."],
    savage: ["中介说的“采光好”，意思是有窗。", "“Full of character” means that the door sticks."],
  },
  neighbor: {
    name: ["邻居那件事", "your neighbors"],
    warm: ["在自己家里都歇不好，太累人了。", "Not getting any peace in your own home is exhausting."],
    savage: ["楼上那位，大概在练举重。", "Somebody up there must be training for something."],
  },
  room: {
    name: ["那间屋子", "the room"],
    warm: ["屋子待着舒服，人就松下来。", "A room that feels right lets you breathe."],
    savage: [
      "床挪到哪儿，衣服都会堆上那把椅子。",
      "Wherever you put the bed, the clothes will find the chair.",
    ],
  },
  city: {
    name: ["换城市的事", "the other city"],
    warm: ["换个地方过日子，是件大事。", "Living somewhere else is a big step."],
    savage: ["别的城市，滤镜都自带。", "Other cities always come with good lighting."],
  },
  moving: {
    name: ["搬家的事", "the move"],
    warm: ["搬家能把人累散架。", "Moving wears everybody out."],
    savage: [
      "搬一次家就知道，自己有十一条充电线。",
      "You never know how many chargers you own until you move.",
    ],
  },
  trip: {
    name: ["出门的事", "the trip"],
    warm: ["要出门啦，真好！", "A trip, how lovely!"],
    savage: ["行李箱有自己的想法，它想带上全部的衣服。", "Your suitcase thinks it should all come along."],
  },
  // Lost things and animals
  "lost-dog": {
    name: ["找狗的事", "your dog"],
    warm: ["一定急坏了。", "You must be worried sick."],
    unseen: [
      "一路上总有人看见过它，不过得你去问。回到它跑掉的地方，问每一个遛狗的人。",
      "Somebody along the way has seen your dog, so go and ask. Go back to where {he|it} ran off, and talk to everybody who's walking one.",
    ],
  },
  "lost-cat": {
    name: ["找猫的事", "your cat"],
    warm: ["一定急坏了。", "You must be worried sick."],
    unseen: [
      "多半没走远，不过得你去找。等夜里安静了，从自家门口找起。",
      "{He|It} probably hasn't gone far, but you'll have to go and look. Search at night, when it's quiet, and start at your own door.",
    ],
  },
  "lost-thing": {
    name: ["丢东西的事", "what you've lost"],
    warm: ["越急越找不到，真恼人。", "It's maddening, and hurrying makes it worse."],
    unseen: ["多半还在你最后用它的地方附近。", "It's probably still near the place where you last used it."],
  },
  "get-pet": {
    name: ["养小动物的事", "getting a pet"],
    warm: [
      "家里多一个会跑来接你的，是好事。",
      "Somebody who runs to the door when you come home is a fine thing.",
    ],
    savage: [
      "说好是你养它，三个月以后，是它管你。",
      "You'll be its owner for about a week. After that, it's the other way round.",
    ],
  },
  // Love
  suspicion: {
    name: ["让你起疑的那件事", "what's been worrying you"],
    warm: [
      "心里有这么一根刺，吃饭睡觉都不踏实。",
      "With a doubt like that, neither sleep nor food is any good.",
    ],
  },
  "stay-or-leave": {
    name: ["要不要分开的事", "staying or leaving"],
    warm: [
      "走到要想这个问题，你一定想了很久。",
      "By the time people ask that, they've thought about it for long.",
    ],
  },
  "ex-back": {
    name: ["你和前任的事", "your ex"],
    warm: ["还会想起，很平常。", "It's normal to still think of it."],
    unseen: [
      "{他|对方}会不会回头，我看不到，只有{他|对方}能回答。",
      "I can't see whether {he|they}'ll come back. Only {he|they} can tell you.",
    ],
  },
  "write-first": {
    name: ["发消息的事", "that message"],
    warm: ["盯着手机等，一分钟有一小时长。", "Waiting for a message makes a minute very long."],
    savage: ["“正在输入”四个字，害了多少人。", "Those three little dots have a lot to answer for."],
  },
  feelings: {
    name: ["那个人的心思", "what they feel"],
    warm: ["猜别人的心思，最累人。", "Guessing what somebody feels is exhausting."],
    unseen: [
      "{他|对方}心里怎么想，我看不到，命盘也看不到。看得到的是{他|对方}做了什么。",
      "I can't see that, and no chart can. What we can look at is what {he does|they do}.",
    ],
  },
  confess: {
    name: ["表白的事", "telling them"],
    warm: ["喜欢一个人，心里是藏不住的。", "It's hard to keep that to yourself."],
    savage: [
      "稿子都写到第七版了，人家还以为你在加班。",
      "You're on draft seven, and they think you're just busy.",
    ],
  },
  heartbreak: {
    name: ["分开的事", "the breakup"],
    warm: ["那真的很难受。", "That really hurts."],
  },
  "meet-someone": {
    name: ["找对象的事", "meeting somebody"],
    warm: ["想有个人一起吃饭，很平常。", "Wanting somebody to have dinner with is as human as it gets."],
    savage: ["缘分也堵在路上，今天晚高峰。", "Fate's on its way. It took the bus."],
  },
  marriage: {
    name: ["结婚的事", "getting married"],
    warm: ["这是两个人的大事，慢慢想。", "It's a big step for two people, so take your time."],
    savage: [
      "酒席上最忙的，永远是没结婚的那桌。",
      "At every wedding, the busiest table is the one with the singles.",
    ],
  },
  "couple-quarrel": {
    name: ["你们吵架的事", "the fight you two had"],
    warm: ["吵完屋里那么静，比吵的时候还难受。", "The silence afterward is worse than the fight."],
  },
  // Family
  "in-laws": {
    name: ["婆家娘家的事", "your in-laws"],
    warm: ["夹在中间，两头都不好说话。", "It's hard to be in the middle."],
    savage: ["备用钥匙，原来是单程票。", "Whoever gave them the spare key has a lot to answer for."],
  },
  "parents-wishes": {
    name: ["跟家里说的那件事", "telling your parents"],
    warm: [
      "怕他们失望，又不想委屈自己，两样都有道理。",
      "You don't want to disappoint them or yourself, and both make sense.",
    ],
  },
  "family-quarrel": {
    name: ["跟家里吵的那件事", "the fight at home"],
    warm: ["跟家里人吵，最伤神。", "Nothing wears you out like a fight with family."],
  },
  "have-child": {
    name: ["要孩子的事", "having a child"],
    warm: ["这件事没有标准答案，你慢慢想。", "There's no right answer to this one, so take your time."],
  },
  "child-silent": {
    name: ["孩子不说话的事", "your child"],
    warm: ["门关着，做大人的心里也不好受。", "A closed door is hard on whoever stands outside."],
  },
  // Friends
  "tell-about-partner": {
    name: ["要不要说的那件事", "what you know about their partner"],
    warm: ["知道了又不能装不知道，真难。", "You know it, and you can't unknow it. That's hard."],
  },
  "friend-quarrel": {
    name: ["跟朋友闹别扭的事", "the trouble with your friend"],
    warm: ["朋友之间闹僵了，心里空一块。", "When it goes wrong with a friend, something's missing."],
  },
  "make-friends": {
    name: ["交朋友的事", "making friends"],
    warm: ["大了以后交朋友，人人都觉得难。", "Everybody finds that hard once school is over."],
    savage: [
      "大人交朋友，第一步是对一个月的日程。",
      "Grown-up friendship begins with comparing calendars for a month.",
    ],
  },
  // Habits and oneself
  smoking: {
    name: ["戒烟的事", "quitting smoking"],
    warm: ["动了戒的念头，就是开头了。", "Wanting to stop is how it starts."],
  },
  "late-phone": {
    name: ["熬夜刷手机的事", "the late nights on your phone"],
    warm: [
      "一天就剩那点时间是自己的，舍不得睡，很平常。",
      "It's the only time of day that's yours. No wonder you hold on to it.",
    ],
    savage: ["“再看一个就睡”，这话手机都听笑了。", "“Just one more” is your phone's favorite joke."],
  },
  grief: {
    name: ["你想念的人", "the one you miss"],
    warm: ["这一下，家里就空了。", "I'm so sorry."],
  },
  luck: {
    name: ["运气的事", "your luck"],
    warm: ["盼着顺一点，很平常。", "Hoping for an easier stretch is only human."],
    unseen: ["往后的事我看不到，命盘也看不到。", "I can't see what's coming, and no chart can."],
  },
  direction: {
    name: ["往哪儿走的事", "where you're headed"],
    warm: ["不知道往哪儿走的时候，人人都有过。", "Almost everybody has had a time like that."],
  },
  overthinking: {
    name: ["停不下来想的那件事", "what keeps going around in your head"],
    warm: ["脑子停不下来，真累。", "A head that won't stop is exhausting."],
  },
  waiting: {
    name: ["等消息的事", "the news you're waiting for"],
    warm: ["等消息最磨人。", "Waiting is the worst part."],
    savage: [
      "邮箱刷新一百次，也刷不出人家的假期。",
      "Refreshing your mail doesn't bring anybody back from vacation.",
    ],
  },
  "bad-omen": {
    name: ["吓着你的那句话", "what somebody told you"],
    warm: ["被人这么一说，心里肯定不踏实。", "It's unsettling to be told something like that."],
  },
  // Study
  "grad-school": {
    name: ["读书的事", "going back to school"],
    warm: ["一读就是好几年，是该好好想想。", "It takes years, so it's worth a good think."],
    savage: ["文献不会变少，只会变多。", "The reading list only ever gets longer."],
  },
  major: {
    name: ["选专业的事", "choosing a subject"],
    warm: ["这么早就要选，谁都没把握。", "It's early to choose, and nobody's sure."],
    savage: ["招生简章里，每个专业都在晒太阳。", "In the brochure, they're always studying on a sunny lawn."],
  },
  deadline: {
    name: ["要交的那份东西", "what you have to hand in"],
    warm: ["赶着交东西，是挺慌的。", "A deadline is no fun."],
    savage: [
      "截止日期从不迟到，它是你最准时的朋友。",
      "Deadlines are never late. You can't say that of many friends.",
    ],
  },
  focus: {
    name: ["静不下心的事", "concentrating"],
    warm: [
      "坐在那儿看不进去，比看书还累。",
      "Sitting there with nothing going in is more tiring than studying.",
    ],
    savage: ["一要看书，桌子就突然需要擦了。", "Nothing gets a desk as clean as having to study."],
  },
  exam: {
    name: ["考试", "the exam"],
    warm: ["备考的日子真熬人。", "Studying for an exam is a long haul."],
    savage: [
      "书不会因为你盯着它叹气，就自己进脑子。",
      "Sighing at a book doesn't get it into your head. It's been tried.",
    ],
  },
};
