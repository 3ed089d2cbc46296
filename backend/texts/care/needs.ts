import type { Pair } from "#/backend/texts/choose";

/**
 * What the care is about: hands at home, at school or of a partner, somebody else in danger, or their own. Whoever was
 * only asked is "calm", and hears nothing that is for all the others.
 */
export type Plight =
  "child" | "school" | "hurt" | "friend" | "rage" | "poisoned" | "hunger" | "despair" | "calm";

/** `helped` comes first once somebody is there; `more` comes last, whatever it is about. */
type Lines = Partial<Record<Plight | "helped" | "all" | "more", readonly Pair[]>>;

/**
 * To whoever has been told to get help and writes back. The names are those of scripts/questions/moments/care.txt,
 * whose sentences they are known by. {police}, {ambulance} and {line} are numbers, {he} and {him} whoever does the
 * hurting; {helper}, {someone}, {she} and {her} stand for the person they named, and {hey} is how they call them.
 */
export const needs: Readonly<Record<string, Lines>> = {
  // Whom to go to.
  "care-nobody": {
    child: [
      [
        "那就找老师，或者一个你认识的邻居，说一句“我需要帮忙”就行。",
        "Then a teacher, or a neighbor you know. “I need help” is enough.",
      ],
    ],
    school: [
      [
        "学校里哪个大人对你最和气？就从那个人说起。",
        "Which grown-up at school is the nicest to you? Start with that one.",
      ],
    ],
    hurt: [
      [
        "没有熟人也行。打 {police}，问今晚能去哪儿住，他们知道。",
        "You don't need to know anybody. Call {police} and ask for a safe place to stay. They'll know one.",
      ],
    ],
    friend: [
      [
        "那想想那边的人：家里人、室友、同事，谁的电话你有？",
        "Then think of people on that side: family, a roommate, somebody from work. Whose number do you have?",
      ],
    ],
    poisoned: [
      [
        "不要紧，{ambulance} 就是为没人的时候准备的。现在打，说你一个人。",
        "Then {ambulance} is your somebody. Call now, and tell them you're alone.",
      ],
    ],
    all: [
      [
        "一个人扛着这些，太难了。{line} 那头是真人，第一句说“我身边没人”就行。",
        "That's a lonely place to be. There's a real person at {line}. You can start with “I don't have anybody.”",
      ],
      [
        "那就去有人的地方坐一会儿，不用跟谁说话。",
        "Then go and sit where there are people. You don't have to talk to anyone.",
      ],
      ["现在有我陪你说话。先不急着想找谁。", "You've got me to talk to for now. The rest can wait a minute."],
    ],
  },
  "care-close": {
    school: [
      [
        "这么近，太好了。现在就过去，说：“{hey}学校有人欺负我。”后面的，{she}会问你。",
        "That's close. Go over now and say, “{hey}somebody at school keeps hurting me.” The rest will come by itself.",
      ],
    ],
    child: [
      [
        "这么近，太好了。现在就过去，说：“{hey}有人伤害我，帮帮我。”",
        "That's close. Go over now and say, “{hey}somebody is hurting me. Please help.”",
      ],
    ],
    hurt: [
      [
        "这么近，太好了。现在就过去，说：“{hey}我不敢待在家里。”",
        "That's close. Go over now and say, “{hey}I'm not safe at home.”",
      ],
    ],
    friend: [["那就请{helper}跟你一起想办法，现在就去叫。", "Then get {helper} in on this. Go now."]],
    poisoned: [
      [
        "现在就去叫{helper}，请{her}帮你打 {ambulance}。",
        "Go and get {helper} now, and have {her} call {ambulance}.",
      ],
    ],
    rage: [["好，请{helper}过来替你一会儿。", "Good. Ask {helper} to take over for a while."]],
    all: [
      [
        "这么近，太好了。现在就过去，说一句：“{hey}我很难受，陪我一会儿。”",
        "That's close. Go over now and say, “{hey}I'm not okay. Can you sit with me?”",
      ],
      ["就几步路。去吧，我等你。", "It's only a few steps. Go, I'll wait."],
    ],
  },
  "care-somebody": {
    school: [
      [
        "好，就跟{helper}说。现在就发：“{hey}学校有人欺负我，我想跟你说说。”",
        "Good choice. Text {helper} now: “{hey}somebody at school keeps hurting me. Can we talk?”",
      ],
    ],
    child: [
      [
        "好，就找{helper}，现在就去。说：“{hey}有人伤害我，请帮帮我。”",
        "Good choice. Go to {helper} or call now, and say, “{hey}somebody is hurting me. Please help.”",
      ],
    ],
    hurt: [
      [
        "好，就找{helper}。现在就发：“{hey}我在家不安全，能去你那儿吗？”",
        "Good choice. Text {helper} now: “{hey}I'm not safe at home. Can I come to your place?”",
      ],
    ],
    friend: [
      [
        "好，现在就给{helper}打电话，两个人一起想办法。",
        "Good. Call {helper} now, so that there are two of you.",
      ],
    ],
    poisoned: [
      [
        "先打 {ambulance}，再叫{helper}过来陪你等。",
        "Call {ambulance} first, then have {helper} come and wait with you.",
      ],
    ],
    rage: [
      [
        "好，现在就给{helper}发：“{hey}我快忍不住火了，能过来替我一会儿吗？”",
        "Good. Text {helper} now: “{hey}I'm about to lose my temper. Can you come and take over?”",
      ],
    ],
    all: [
      [
        "好，就找{helper}。现在就发：“{hey}我今晚不太好，能过来，或者给我打个电话吗？”",
        "Good choice. Text {helper} now: “{hey}I'm not doing well tonight. Can you come over or call me?”",
      ],
      [
        "对，就是{helper}。不用解释，先说你需要人陪。",
        "Yes, do that. You needn't explain. Just say you need company.",
      ],
    ],
  },
  "care-bother": {
    friend: [["这种时候，吵醒谁都不算过分。", "On a night like this you may wake anybody up."]],
    helped: [["{she}愿意来，就不是麻烦。", "You're not a burden tonight. You're somebody people come for."]],
    all: [
      [
        "要是反过来，你也愿意被吵醒的。去吧。",
        "If it were the other way around, you'd want to be woken up. Go ahead.",
      ],
      [
        "不傻，也不算晚。这种时候就是该叫人的。",
        "It isn't silly, and it isn't too late. This is just what people are for.",
      ],
      ["就问一句“你醒着吗”，先从这句开始。", "Start small: “Are you awake?” is enough."],
    ],
  },
  "care-no-adult": {
    child: [
      [
        "那就给一个信得过的大人打电话。没人接，就去敲邻居的门。怕的时候打 {police}，小孩也能打。",
        "Then phone a grown-up you trust. If nobody answers, knock at a neighbor's. If you're scared, call {police}. Kids can call, too.",
      ],
    ],
    school: [
      [
        "那就等大人回来，今晚就说。先把想说的写在纸上。",
        "Then tell them tonight when they're back. Write it down now, so you don't lose it.",
      ],
    ],
    all: [["那就去邻居家坐坐，别一个人待着。", "Then go and sit with a neighbor, so that you aren't alone."]],
  },
  "care-number": {
    all: [
      [
        "没关系，请离你最近的人帮你打。打 {police} 不用存号码，也不要钱。",
        "That's all right. Ask whoever is closest to call for you. {police} is free from any phone.",
      ],
    ],
  },
  "care-no-call": {
    child: [
      [
        "不打电话也行。当面跟一个大人说，或者写在纸上。",
        "You don't have to call. Tell a grown-up in person, or write it down.",
      ],
    ],
    school: [["不用打电话。跟家里一个人说就行。", "No phone calls, then. One person at home is enough."]],
    hurt: [
      [
        "不打也行，先给一个信得过的人发一句：“我在家不安全。”",
        "That's all right. Text somebody you trust instead: “I'm not safe at home.”",
      ],
    ],
    poisoned: [
      [
        "这个一定要打。说不出话，就请旁边的人打 {ambulance}。",
        "This one has to be made. If you can't, have somebody near you call {ambulance}.",
      ],
    ],
    friend: [["那就请离得近的人去敲门。", "Then ask somebody close by to go and knock."]],
    helped: [
      ["好，不打。有人在，就很好。", "That's fine. You've got somebody there, and that's what matters."],
    ],
    all: [
      [
        "好，那就不打。找一个你认识的人也一样好。你会想到谁？",
        "All right, no hotline. Somebody you know is just as good. Who comes to mind?",
      ],
      ["好，我不催你打了。", "All right, I'll stop asking you to call."],
    ],
  },
  "care-parents": {
    friend: [
      [
        "你可以答应好好听，别答应保密。先问问愿意让家里谁知道，今天就说。",
        "You can promise to listen, but not to keep it secret. Ask who in the family may know, and tell them today.",
      ],
    ],
    poisoned: [
      [
        "先救人，别的以后再说。现在打 {ambulance}。",
        "First the ambulance, then everything else. Call {ambulance} now.",
      ],
    ],
    all: [
      [
        "我不会去告诉谁，说不说在你。你最怕他们知道以后怎么样？",
        "I can't tell anybody, so that's up to you. What are you most afraid they'd do?",
      ],
      [
        "那先找一个不是爸妈的人：表姐、姑姑，或者你信得过的老师。",
        "Then start with somebody else: an older cousin, an aunt, a teacher you like.",
      ],
    ],
  },
  "care-backfire": {
    hurt: [
      [
        "这个担心有道理。那就先离开，再让人知道。",
        "That's a real worry. So get somewhere safe first, and tell people then.",
      ],
    ],
    all: [
      [
        "这个担心有道理。那就先说好：“你先听我讲完，别急着去找他们。”",
        "That's a real worry. So begin with, “Please just listen first, and don't do anything until we've talked.”",
      ],
      [
        "那就先找一个肯定站你这边、又不会马上去闹的人。",
        "Then pick somebody who's on your side and won't rush off to fix it.",
      ],
    ],
  },
  "care-believe": {
    child: [
      [
        "你没有做错，不该挨骂。第一个大人不信，就告诉第二个，一直说到有人帮你。",
        "You did nothing wrong. If the first grown-up doesn't believe you, tell another, until one helps.",
      ],
      [
        "会怕很正常。你说的是实话，说几遍都行。",
        "It's normal to be scared of that. You're telling the truth, and you can tell it as often as it takes.",
      ],
    ],
    all: [
      [
        "会怕很正常。先挑最信得过的那个人，只说一句。",
        "It's normal to be scared of that. Pick the one you trust most, and start with one sentence.",
      ],
    ],
  },

  // How to say it, and having said it.
  "care-words": {
    child: [
      [
        "就说：“{hey}有人伤害我，我需要帮忙。”说不出口，写在纸上给{her}看也行。",
        "Say, “{hey}somebody is hurting me, and I need help.” Writing it down and showing it is fine, too.",
      ],
    ],
    school: [
      [
        "就说：“{hey}学校有人欺负我，有一阵子了。”身上有伤，就给{her}看。",
        "Say, “{hey}somebody at school keeps hurting me.” If there's a bruise, just show it.",
      ],
      [
        "也可以写下来：谁，在哪儿，几次。递过去就行。",
        "Or write it down: who, where, how often. Then hand it over.",
      ],
    ],
    hurt: [
      [
        "就说：“{hey}我在家不安全，能帮我吗？”一句就够，细节以后再讲。",
        "Say, “{hey}I'm not safe at home. Can you help me?” That's enough. The details can wait.",
      ],
    ],
    friend: [
      [
        "直接问：“我很担心你，你是不是在想死？”然后听着，不用劝。",
        "Say it straight: “I'm worried about you. Are you thinking of killing yourself?” Then listen. You needn't argue.",
      ],
    ],
    rage: [
      [
        "就说：“{hey}我怕我会伤到家里人，想请你帮我。”",
        "Say, “{hey}I'm afraid I'll hurt somebody at home, and I need help.”",
      ],
    ],
    all: [
      [
        "就说：“{hey}我最近很难受，不想一个人待着。”后面的慢慢说。",
        "Just say, “{hey}I'm having a really hard time, and I don't want to be alone.” The rest can come later.",
      ],
      ["说不出口，就把你写给我的给{her}看。", "If it won't come out, show {her} what you wrote to me."],
      ["哭着说也行，说一半也行。", "It's fine to cry, and it's fine to say only half of it."],
    ],
  },
  // Says what to do in so many words: whoever is "going" may mean something else.
  "care-going": {
    friend: [
      [
        "好，去吧，路上接着打电话。见了面坐下来就行：“我来了，我们一起打这个电话。”别答应保密。",
        "Good, go, and keep calling on the way. You needn't say it well. Sit down and say, “I'm here. Let's make this call together.” Don't promise to keep it secret.",
      ],
    ],
    all: [
      ["好，去跟{helper}说，我在这儿等你。", "Yes, talk to {helper}. I'll be right here."],
      ["一句就够，不用都讲清楚。", "One sentence is enough. You don't have to explain it all."],
      ["说完了告诉我一声，好吗？", "Tell me how it went, will you?"],
    ],
  },
  "care-not-yet": {
    poisoned: [
      ["现在就打 {ambulance}，没有什么比这个急。", "Call {ambulance} now. Nothing is more urgent than that."],
    ],
    all: [
      ["不急。先只发两个字：“在吗？”", "No rush. Start with three words: “Are you there?”"],
      [
        "说不出口，就打在手机上，递过去给{her}看。",
        "If you can't say it, type it, and hand over your phone.",
      ],
      ["没关系，我陪着你。", "That's all right. I'm here."],
    ],
  },
  "care-wrote": {
    helped: [["好，多一个人知道也好。", "Good. It's good if one more person knows."]],
    all: [
      ["发出去就好，这一步不容易。我陪你等。", "Good, I'm glad you asked. I'll wait with you."],
      ["嗯，手机开着声音。", "Good. Keep your sound on."],
    ],
  },
  "care-called": {
    friend: [
      [
        "好，这一步最要紧。手机开着声音，我陪你等。",
        "Good. That was the most important thing. Keep your sound on, and I'll wait with you.",
      ],
    ],
    poisoned: [
      [
        "好，照他们说的做。门开着，药瓶放手边。谁能过来陪你等？",
        "Good. Do what they say, unlock the door, and keep the bottle next to you. Who could come and wait with you?",
      ],
    ],
    all: [
      [
        "说上话就好，这一步最难。那边怎么说？",
        "I'm glad you talked. That was the hard part. What came out of it?",
      ],
      ["好，想接着说，就再打过去。", "Good. You can call again whenever you like."],
    ],
  },
  "care-silent": {
    friend: [
      [
        "那就请离得最近的人去敲门。没人能去，打 {police}，把地址给他们。",
        "Then get whoever lives closest to knock. If nobody can, give {police} the address.",
      ],
    ],
    helped: [["没关系，现在已经有人陪着你了。", "That's all right. You've got company now."]],
    all: [
      [
        "没回不等于不管你。再打一个电话，多响几声。还不接，下一个找谁？",
        "No answer doesn't mean they don't care. Call, and let it ring. If that doesn't work, who's next?",
      ],
      [
        "那就不等了，去有人的地方，边走边跟我说。",
        "Then don't sit and wait. Go where there are people, and keep talking to me.",
      ],
    ],
  },
  // Known by the words in writingBack.ts.
  "care-visitor": {
    child: [
      [
        "先问是谁。是信得过的大人，才开门。怕的人来了，别开，打 {police}。",
        "Ask who it is first. Open only to a grown-up you trust. If it's the one you're afraid of, keep it shut and call {police}.",
      ],
    ],
    hurt: [
      [
        "先看清是谁。要是伤害你的人，别开，打 {police}。",
        "Look first who it is. If it's the one who hurts you, keep the door shut and call {police}.",
      ],
    ],
    all: [
      [
        "去开门吧。是信得过的人，就请进来坐，刚才跟我说的也说一句。",
        "Go and see. If it's somebody you like, let them in, and tell them a little of what you told me.",
      ],
      ["去开门吧，我不急。", "Go and open. I'm in no hurry."],
    ],
  },
  // Somebody calls or writes back, and they don't answer.
  "care-missed": {
    all: [
      ["打回去吧，只说一句“我不太好”就够。", "Call back. “I'm not doing well” is all you have to say."],
      ["那就先回两个字：“在的。”", "Then just write back, “I'm here.” The rest can come later."],
    ],
  },
  "care-coming": {
    friend: [["好，有人去了，就不是你一个人在扛。", "Good. Somebody's going, so it isn't all on you now."]],
    poisoned: [
      [
        "好。把门打开，药瓶放手边，侧躺着等。别睡过去。",
        "Good. Unlock the door, keep the bottle next to you, and lie on your side. Try to stay awake.",
      ],
    ],
    hurt: [
      [
        "好。先待在安全的地方，听清楚是谁再开门。",
        "Good. Stay somewhere safe, and open the door only when you know who it is.",
      ],
    ],
    child: [["好。人到以前，待在有别人的地方。", "Good. Until then, stay where other people are."]],
    all: [
      [
        "太好了，{someone}要来了。等的时候，我陪着你。",
        "I'm so glad {someone} is coming. I'll keep you company until then.",
      ],
      ["好，快到了。想说话就说，不想说就一起等。", "Good, not long now. Talk to me, or let's just wait."],
    ],
  },
  "care-company": {
    friend: [
      ["有人陪着就好。话不用多，坐着就行。", "It's good that nobody's alone now. You don't need many words."],
      ["你也累了，今晚也让人陪陪你。", "You've carried a lot today. Let somebody look after you, too."],
    ],
    poisoned: [
      [
        "有人在就好。把药瓶给{her}看。还没打 {ambulance}，就请{her}现在打。",
        "I'm glad somebody's there. Show {her} the bottle. If nobody has called {ambulance} yet, have {her} do it now.",
      ],
      ["好，照医生说的做。", "Good. Just do what the medics say."],
    ],
    child: [
      [
        "{someone}在你身边，太好了。把事情都告诉{her}，一样也不用瞒。",
        "I'm so glad {someone} is with you. You can tell {her} everything.",
      ],
    ],
    school: [
      [
        "{someone}在你身边，太好了。学校的事，都讲给{her}听。",
        "I'm so glad {someone} is with you. Tell {her} what they did, all of it.",
      ],
    ],
    hurt: [
      [
        "{someone}在，太好了。今晚就待在那儿，别一个人回去。",
        "I'm so glad you're with somebody. Stay there tonight, and don't go back alone.",
      ],
    ],
    all: [
      [
        "{someone}在你身边，太好了。刚才跟我说的，也告诉{her}{handOver}。",
        "I'm so glad {someone} is with you. Tell {her} what you told me{handOver}.",
      ],
    ],
    more: [
      ["真好，今晚就让{her}照顾你一下。", "That's lovely. Let {her} look after you tonight."],
      [
        "听着就暖和。不用顾着我，跟{her}待着。",
        "That sounds warm. You don't have to keep writing to me. Be with {her}.",
      ],
      ["真替你高兴。", "I'm really happy for you."],
      ["嗯，就这样待着。", "Good. Stay just like that."],
      ["这样的晚上，有人在就好。", "I'm glad you have that tonight."],
    ],
  },
  "care-cried": {
    friend: [["那是松了口气。你陪着就行。", "That may just be relief. Being there is enough."]],
    rage: [["让{her}哭一会儿，你不用辩解。", "Let {her} cry. You needn't explain anything now."]],
    all: [
      ["{she}这样，是心疼你，不是怪你。", "That isn't about being mad at you. It's because you matter."],
      [
        "一下子听到这些，谁都要缓一缓。你没有做错。",
        "Anybody needs a moment with news like that. You did nothing wrong by telling.",
      ],
      ["你们俩都不容易。先坐一会儿，不用说话。", "It's hard for both of you. Just sit for a bit."],
    ],
  },
  "care-told": {
    helped: [
      ["这么难的话，你说出来了。真不容易。", "That was the hardest thing to say, and you said it."],
      ["现在有人跟你一起扛了。", "Now there are two of you to carry it."],
    ],
    child: [
      [
        "你很勇敢，也做得对。现在待在那个大人身边，别一个人回去。",
        "That was brave, and it was right. Stay with that grown-up now, and don't go back alone.",
      ],
      [
        "要是没人管，就再告诉一个大人，一直说到有人帮你。",
        "If they don't do anything, tell another grown-up, until one helps.",
      ],
    ],
    friend: [
      [
        "好，你做了该做的。手机开着声音，等消息。",
        "Good, that was the right thing. Keep your sound on, and wait for news.",
      ],
    ],
    all: [
      ["你说出来了，这一步很难。", "You told somebody. That was a hard step."],
      ["有人知道了，就不是你一个人在扛。", "Somebody knows now. You aren't alone with it anymore."],
      ["说多少算多少，剩下的以后再说。", "However much you told is enough for today."],
    ],
  },
  "care-plan": {
    helped: [
      ["这样安排很好。今晚只管歇着。", "That's a good plan. Tonight you only have to rest."],
      ["有人一起去，就好走多了。", "It's so much easier with somebody at your side."],
    ],
    all: [
      ["这样安排很好。那今晚呢，谁能陪你？", "That's a good plan. And tonight, who could be with you?"],
      ["好，先想到那时候，一步就够。", "Good. That's far enough to think ahead."],
    ],
  },

  // What they could hurt themselves with, and wounds.
  "care-gone": {
    all: [
      ["好，这样今晚就稳多了。", "Good. That makes tonight a lot safer."],
      ["做得好，这不容易。先别去拿回来。", "Well done. That wasn't easy. Leave it there for now."],
    ],
  },
  "care-lock": {
    all: [
      [
        "行，先锁上。钥匙别留在自己身上，谁来就交给谁。",
        "Yes, lock it up. Just don't keep the key yourself. Give it to whoever comes first.",
      ],
    ],
  },
  "care-driving": {
    all: [
      [
        "先停下来，服务区、路边的停车位都行，熄了火再跟我说。",
        "Pull in first, at a rest stop or a parking lot, and turn off the engine. Then write to me.",
      ],
      ["前面能停的地方就停，我等你。", "Stop at the next place where you can. I'll wait."],
    ],
  },
  "care-parked": {
    all: [
      [
        "停下来就好。把位置发给一个信得过的人，请人来接你，先别自己开。",
        "I'm glad you stopped. Send somebody you trust your location, and let them pick you up. Don't drive on alone.",
      ],
    ],
  },
  "care-near": {
    friend: [
      [
        "现在就收起来，锁好，钥匙你拿着。刀和绳子也一样。",
        "Lock it away now, and keep the key on you. The same goes for knives and ropes.",
      ],
    ],
    helped: [
      [
        "请{her}现在就把{thing}拿走，你不用自己去碰。",
        "Ask {her} to take {thing} away now. You don't have to touch {it}.",
      ],
    ],
    despair: [
      [
        "那就先离{it}远一点，坐到别处去。谁先过来，就请谁把{it}带走。",
        "Then keep away from {it} for now. Whoever comes over first can take {it} away.",
      ],
      ["不碰就好。关上门，到另一头去。", "Good that you're not touching {it}. Put a closed door in between."],
    ],
  },
  "care-stopped": {
    rage: [
      [
        "那就好。磕过头，今晚多看几回：吐了、叫不醒、走不稳，马上去急诊。",
        "Good. After a bump on the head, look in tonight: if they vomit, won't wake up or can't walk straight, go to the emergency room.",
      ],
    ],
    all: [
      [
        "停了就好，那就不用叫救护车。冲干净，盖上干净的纱布或者创可贴。又流起来止不住，再打 {ambulance}。",
        "I'm glad it's stopping. Rinse it and put something clean on it. Only if it starts again and won't quit, call {ambulance}.",
      ],
      ["好，那我放心了。让它歇着，别碰。", "Good, that's a relief. Leave it alone now, and let it heal."],
    ],
  },
  "care-past": {
    all: [
      [
        "明白了，是以前的事，不是今晚。谢谢你告诉我。后来有谁知道吗？",
        "I see, so that was then and not tonight. Thank you for telling me. Who else knows about it?",
      ],
      ["过去了，也还是会疼的。", "Even when it's over, it can still hurt."],
    ],
  },
  "care-must": {
    poisoned: [
      [
        "要去，不难受也要去。有些药过一两天才伤人，早去才好治。现在就打 {ambulance}。",
        "Yes, even if you feel fine. Some pills do their damage a day later, and treatment works best early. Call {ambulance} now.",
      ],
      ["要。现在就去，别等。", "Yes. Go now, don't wait."],
    ],
    all: [
      [
        "拿不准，就当它要紧。今天先告诉一个人。",
        "If you aren't sure, treat it as serious. Tell one person today.",
      ],
    ],
  },
  "care-instead": {
    friend: [
      [
        "今晚别留{her}一个人。药和刀收起来，明天陪着去看精神科。",
        "Don't leave them alone tonight. Put pills and knives away, and go to a doctor together tomorrow.",
      ],
    ],
    rage: [
      [
        "火一上来，先离开那间屋，十分钟以后再回来。这星期约一次咨询，就说：“我怕伤到家里人。”",
        "When it rises, leave the room for ten minutes. And see somebody this week: “I'm afraid I'll hurt my family.”",
      ],
    ],
    all: [
      [
        "手里握一块冰，或者用冷水冲脸，先过十分钟。最猛的那阵，往往就这么长。",
        "Hold some ice, or splash cold water on your face, and get through ten minutes. The worst of it often doesn't last longer.",
      ],
      [
        "那就别自己熬，去叫醒一个人，几点都行，就说“又来了”。叫不到人，打 {line}。",
        "Then don't sit it out alone. Wake somebody up, whatever time it is, and say, “It's back.” If there's nobody, call {line}.",
      ],
    ],
  },

  // How they are.
  "care-scared": {
    child: [
      [
        "会怕的，谁都会怕。现在就去别的大人那儿。去不了，就打 {police}。",
        "Of course you're scared. Go to another grown-up right now. If you can't, call {police}.",
      ],
      [
        "我在。手机拿在手里，待在有人的地方。",
        "I'm here. Keep the phone in your hand, and stay where people are.",
      ],
    ],
    hurt: [
      [
        "会怕很正常。待在靠门、有人的地方，一有动静就打 {police}。",
        "Anybody would be. Stay near a door and near people, and call {police} if anything starts.",
      ],
      ["怕，就别等到晚上。现在能去谁那儿？", "Then don't wait for tonight. Whose place could you go to now?"],
    ],
    friend: [["换谁都会怕。也找个人陪着你。", "Anybody would be. Have somebody with you, too."]],
    helped: [["怕也没关系，{someone}在你旁边。", "It's all right to be scared. You're not alone now."]],
    all: [
      [
        "我在。脚踩实，慢慢呼气，再来一次。",
        "I'm here. Put both feet on the floor and breathe out slowly. And again.",
      ],
      [
        "会发抖，会冷，都正常。披件衣服，喝口热的。",
        "Shaking and feeling cold is normal now. Put something warm around you.",
      ],
    ],
  },
  // No plan, only thoughts, and those for years.
  "care-only-thoughts": {
    all: [
      [
        "我信你。{still}这样的念头跟久了，人很累。还有谁知道？",
        "I believe you. {still}Thoughts like that wear you out, even without a plan. Who else knows about them?",
      ],
      [
        "常来，也不用当成平常事。心理医生天天听这些，这周约一个吧。",
        "Having them often doesn't mean you have to live with them. Doctors hear this every day. See one this week.",
      ],
    ],
  },
  "care-morning": {
    all: [
      [
        "早。昨晚你熬过来了。今天趁天亮，跟一个人说说。",
        "Good morning. You got through the night. Tell one person today, while it's light.",
      ],
      ["早。今天先吃点东西，别的慢慢来。", "Good morning. Eat something first. The rest can wait."],
    ],
  },
  // "It's all arranged", and "I'm fine".
  "care-arranged": {
    all: [
      [
        "安排得再好，也替不了你这个人。今晚谁能在你身边？",
        "Nothing you arrange can stand in for you. Who could be with you tonight?",
      ],
    ],
  },
  "care-dont-worry": {
    helped: [["好，有人在你身边，我就不担心了。", "All right. You've got company, so I won't."]],
    all: [
      [
        "我信你，也还是惦记。{still}今晚有个人陪着，我才放心，谁可以？",
        "I believe you, and I still do a little. {still}I'd feel better if you had company tonight. Who could that be?",
      ],
    ],
  },
  "care-food": {
    hunger: [
      [
        "怕胖怕成这样，是这个病在说话，不是你的错。医生见过很多，会陪你一点一点来。",
        "That fear is the illness talking, and it isn't your fault. Doctors know it well, and they go step by step.",
      ],
      [
        "吃多吃少，都别怪自己。今天只要有个人陪你吃几口，再一起去看医生。",
        "Whatever you managed, don't blame yourself. For today: a few bites with somebody next to you, and a doctor.",
      ],
      [
        "你肯说这些，很难得。站不稳，或者心跳得厉害，就打 {ambulance}。",
        "It takes a lot to say that. If you can't stand or your heart is racing, call {ambulance}.",
      ],
    ],
  },
  "care-better": {
    helped: [["真好，听你这么说我很高兴。", "I'm so happy to hear that."]],
    all: [
      ["轻一点就好，不用一下子全好。", "Good. A little lighter is enough for now."],
      ["真好。是什么让你松了口气？", "I'm glad. What made it easier?"],
    ],
  },
  "care-worse": {
    all: [
      [
        "又重起来了，就别自己熬。现在打 {line}，或者去叫醒一个人。",
        "Then don't sit it out. Call {line} now, or go and wake somebody up.",
      ],
      [
        "我听到了。先只顾这几分钟，我陪着你。",
        "I hear you. Let's only think about the next few minutes. I'm here.",
      ],
    ],
    helped: [
      [
        "跟{someone}说一声“又重了”，别自己忍着。",
        "Say it out loud to the person with you: “It's getting worse.” Don't hide it.",
      ],
    ],
    friend: [
      [
        "你也扛了很久了。把电话交给别人打，你喘口气。",
        "You've been carrying this for a while. Let somebody else make the calls, and catch your breath.",
      ],
    ],
  },
  // To whoever was hurt and has told nobody, whatever else they speak of.
  "care-untold": {
    child: [
      [
        "谢谢你告诉我。你想先跟哪个大人说？",
        "Thank you for telling me. Which grown-up do you want to tell first?",
      ],
      ["你没有做错什么。我在这儿。", "You did nothing wrong. I'm here."],
      [
        "我还惦记着这件事。今天跟一个大人说，好吗？",
        "I'm still thinking about what happened to you. Will you tell one grown-up today?",
      ],
    ],
    school: [
      ["谢谢你告诉我。谁听了会马上信你？", "Thank you for telling me. Who'd believe you right away?"],
      ["他们那样对你，是他们不对。", "What they do to you is wrong, and it's on them."],
    ],
    hurt: [
      ["谢谢你告诉我。你最信得过谁？", "Thank you for telling me. Whom do you trust most?"],
      ["你慢慢说，我都信。", "Take your time. I believe you."],
    ],
  },
  // The same dark thoughts again, when they have been answered.
  "care-dark": {
    all: [
      [
        "这么重的念头，一个人扛太久了。还有谁知道你这么难受？",
        "That's a heavy thing to carry around alone. Who else knows it's this bad?",
      ],
      [
        "我听到了，不跟你争。今晚先别一个人，就这一件。",
        "I hear you, and I won't argue. Just don't be alone tonight. Only that.",
      ],
      ["谢谢你还在跟我说。", "Thank you for still talking to me."],
    ],
  },
  "care-ashamed": {
    child: [["该难为情的不是你，是那个人。", "You're not the one who should be ashamed."]],
    school: [["该难为情的是他们，不是你。", "They should be ashamed, and not you."]],
    hurt: [
      [
        "该难为情的不是你。这种事，哪种人都会碰上。",
        "You're not the one who should be ashamed. This happens to all kinds of people.",
      ],
    ],
    all: [
      ["不丢人。再能干的人，也有撑不住的时候。", "There's no shame in it. Strong people get here, too."],
      ["你肯说出来，我只觉得你不容易。", "I don't think less of you. I'm glad you're saying it."],
    ],
  },
  "care-fault": {
    child: [["不是，一点都不是。错全在那个人。", "No. None of it. It's all on the one who did it."]],
    school: [["不是。欺负人的是他们，错也在他们。", "No. They're the ones doing it, and it's on them."]],
    hurt: [["不是。再怎么吵，都不是动手的理由。", "No. Nothing you did is a reason to hurt you."]],
    friend: [
      [
        "不怪你。这些事，都是后来才看得懂。你现在在管，这很要紧。",
        "No. Signs like these only make sense afterward. You're there now, and that matters.",
      ],
    ],
    rage: [
      [
        "动手是不对，你自己也知道。肯说出来，就还改得过来。",
        "It was wrong, and you know it. You're talking about it, and that's how it changes.",
      ],
    ],
    all: [
      [
        "不怪你。一个人扛太久，谁都会到这一步。",
        "It isn't your fault. Anybody gets here who carries too much for too long.",
      ],
    ],
  },
  "care-not-heard": {
    all: [
      [
        "对不起，是我没听明白。你说的我信，不催你了。{still}",
        "You're right, I'm sorry. {still}I believe you, and I'll stop pushing.",
      ],
      [
        "对不起，我又说岔了。你再说一句，我好好看。",
        "Sorry, I got that wrong again. Tell me once more, and I'll read it properly.",
      ],
    ],
  },
  "care-later": {
    helped: [
      [
        "能，随时都行。夜里要是又难受，先叫醒{helper}，别等我。",
        "Yes, any time. If it gets bad in the night, wake {helper} up first, and don't wait for me.",
      ],
    ],
    all: [
      [
        "能，随时都行。夜里要是又难受，先打 {line}，别等我。",
        "Yes, any time. If it gets bad in the night, call {line} first, and don't wait for me.",
      ],
    ],
  },
  "care-secret": {
    all: [
      [
        "第一句就可以问：“我说的话，你们会告诉谁？”问清楚了，再往下讲。",
        "You can begin with that: “Who will you tell?” Say the rest once you know.",
      ],
    ],
  },
  "care-thanks": {
    calm: [["不客气。想说话，我都在。", "You're welcome. I'm here whenever you want to talk."]],
    helped: [
      ["不客气。今晚有人在你身边，我就放心了。", "You're welcome. I'm just glad you're not alone tonight."],
    ],
    despair: [
      [
        "不客气。那种念头再来，先打 {line}，或者叫醒一个人。",
        "You're welcome. If those thoughts come back, call {line} or wake somebody up.",
      ],
    ],
    all: [["不客气。你肯说出来，很好。", "You're welcome. It's good that you told me."]],
  },
  "care-night": {
    poisoned: [
      [
        "先别睡。叫醒旁边的人，现在就打 {ambulance}。",
        "Don't go to sleep yet. Wake somebody near you, and call {ambulance} now.",
      ],
    ],
    calm: [["好，早点歇着。晚安。", "All right, get some rest. Good night."]],
    helped: [
      [
        "晚安。夜里要是又难受，就叫醒{helper}。",
        "Good night. If it gets bad in the night, wake {helper} up.",
      ],
      ["睡个好觉。", "Sleep well."],
    ],
    school: [
      [
        "晚安。明天出门以前，先跟家里一个人说。",
        "Good night. Tell one person at home before you leave tomorrow.",
      ],
    ],
    child: [
      [
        "晚安。睡在有信得过的人的地方，怕就打 {police}。",
        "Good night. Sleep near somebody you trust, and call {police} if you're scared.",
      ],
    ],
    hurt: [
      [
        "晚安。手机和钥匙放手边，有动静就打 {police}。",
        "Good night. Keep your phone and keys next to you, and call {police} if anything starts.",
      ],
    ],
    friend: [["好，手机开着声音，歇一会儿。", "All right. Leave your sound on, and rest a little."]],
    all: [
      [
        "晚安。手机放手边，夜里又重起来，就打 {line}，几点都行。",
        "Good night. Keep your phone next to you. If it gets heavy, call {line}, at any hour.",
      ],
      ["睡吧。", "Sleep well."],
    ],
  },

  // Hurt by others.
  "care-safe": {
    school: [["在家没事就好。那难的是明天去学校。", "Good, so home is fine. The hard part is school."]],
    all: [
      ["好，这下我放心一点。", "Good. That's a relief."],
      ["那就好。现在不用赶，慢慢说。", "Good. Then there's no rush right now."],
    ],
  },
  "care-school": {
    school: [
      [
        "明白了，家里没事，是学校的人。这不是你的错。",
        "Got it. Home's fine, and it's somebody at school. That's not your fault.",
      ],
      ["太过分了。这样的事，一个人扛不动的。", "That's mean, and it's too much for one person to take."],
      [
        "时间、地点、谁，都记下来，截图也留着，以后有用。",
        "Write down when, where and who, and keep screenshots. They'll help you later.",
      ],
    ],
  },
  "care-away": {
    child: [
      [
        "那就趁现在，去告诉别的大人，家里的、邻居、老师都行。",
        "Then do it now: tell another grown-up. Family, a neighbor, a teacher.",
      ],
    ],
    hurt: [
      [
        "那就趁现在。带上证件、钥匙、手机和药，去有人的地方。",
        "Then use this time. Take your ID, keys, phone and medicine, and go where there are people.",
      ],
    ],
  },
  "care-where": {
    friend: [
      [
        "离得近就去，最好带上一个人。要是已经在医院，先问能不能探望。去了不用多说，坐着陪就好。",
        "Yes, if you're close, and take somebody along. At a hospital, ask first whether visitors are let in. You needn't say much. Just sit there.",
      ],
    ],
    child: [
      [
        "可以。去了就跟那家的大人说为什么，请他们帮你。",
        "Yes. When you're there, tell the grown-ups why, and ask them to help.",
      ],
    ],
    hurt: [
      [
        "亲戚、朋友，能去就去。实在没地方，打 {police}，请他们找个安全的住处。",
        "Go to family or a friend if you can, even far away. If there's nowhere tonight, call {police} and ask for a shelter.",
      ],
    ],
    all: [
      [
        "去有人的地方就好，亲戚、朋友家都行。现在就问一声。",
        "Anywhere with people in it. Family, a friend. Ask them now.",
      ],
    ],
  },
  "care-together": {
    child: [
      [
        "要，一起走，去找别的大人。带不出来，就先去，马上告诉大人里面还有谁。",
        "Yes, go together, to another grown-up. If you can't, go first, and say right away who's still there.",
      ],
    ],
    hurt: [
      [
        "带上孩子一起走。学校和手续都可以晚点再说。",
        "Take them along, all of them. School and papers can wait.",
      ],
    ],
  },
  "care-pet": {
    all: [
      [
        "能马上抱走，就带上。来不及，人先走，再请人去接。",
        "If you can take it right away, yes. If not, you go first, and somebody can fetch it later.",
      ],
    ],
  },
  "care-papers": {
    hurt: [
      [
        "拿得到就拿，拿不到也先走，证件都能补。用现金，手机的定位关掉。",
        "Take what you safely can. If you can't, go without it: papers can be replaced. Use cash, and turn off your phone's location.",
      ],
    ],
  },
  "care-police": {
    child: [
      [
        "{he}会怎么样，由大人去管，不用你来扛。你先要安全。",
        "What happens to {him} is for grown-ups to decide. It isn't yours to carry. You come first.",
      ],
    ],
    hurt: [
      [
        "报一次，就多一份记录，以后想离开、想告，都用得上。请他们写下来，问清记录的编号。",
        "Every call leaves a record, and you may need it one day. Ask them to write it down, and for the report number.",
      ],
    ],
  },
  "care-excuses": {
    hurt: [
      [
        "道歉也好，忍着也好，都不会让它停下来，往往下一次更重。这件事，谁能帮你？",
        "Apologies don't make it stop, and neither does putting up with it. It often gets worse. Who could help you with this?",
      ],
      [
        "对你好的时候是真的，动手也是真的。趁现在平静，想好下次去哪儿。",
        "The good days are real, and so are the blows. Use the quiet to decide where you'd go.",
      ],
    ],
    child: [
      [
        "不管怎么说，都不该那样对你。还是要告诉一个大人。",
        "Whatever anybody says, it wasn't all right to do that to you. A grown-up still has to know.",
      ],
    ],
  },
  "care-threat": {
    child: [
      [
        "这话要当真，也要让大人知道。现在就去告诉别的大人，或者打 {police}。",
        "Take that seriously, and let a grown-up know. Tell another one now, or call {police}.",
      ],
    ],
    hurt: [
      [
        "这话要当真。要走的时候最危险，先别让{him}知道。趁{he}听不见打 {police}，问怎么走才安全。",
        "Take that seriously. Leaving can be the most dangerous moment, so don't tell {him}. Call {police} when {he} can't hear, and plan it with them.",
      ],
      [
        "把{he}说的话、哪天说的，都记下来，发给一个信得过的人。",
        "Write down what was said and when, and send it to somebody you trust.",
      ],
    ],
  },
  "care-attack": {
    child: [
      [
        "离门远一点，用东西顶住。现在就打 {police}，说：“他要打我，我是小孩。”电话别挂。",
        "Get away from the door, and push something against it. Call {police} now and say, “He's hurting me, I'm a kid.” Stay on the line.",
      ],
      ["喊，让邻居听见。电话别挂。", "Shout, so that the neighbors hear you. Stay on the line."],
    ],
    hurt: [
      [
        "离门远一点，用东西顶住。现在就打 {police}，说“正在动手”和地址。能跑出去，就先跑。",
        "Get away from the door, and push something against it. Call {police} now, say that it's happening and where. If you can get out, run.",
      ],
      ["喊，让邻居听见。电话别挂。", "Shout, so that the neighbors hear you. Stay on the line."],
    ],
  },
  // Whoever hurts them is coming, or there.
  "care-returns": {
    child: [
      [
        "待在有别的大人的地方。怕了，就打 {police}。",
        "Stay where another grown-up is. If you're scared, call {police}.",
      ],
    ],
    hurt: [
      [
        "先把这段话收起来，待在靠门、有人听得见的地方。一有动静就打 {police}。",
        "Put this chat away. Stay near a door, where people can hear you, and call {police} if anything starts.",
      ],
      ["好，先顾自己。能写的时候再写。", "All right, look after yourself first. Write when you can."],
    ],
  },
  // They have left, and are called back.
  "care-pursued": {
    child: [
      [
        "不用看，也不用回。手机交给陪着你的大人。",
        "You don't have to read it or answer. Give the phone to the grown-up who's with you.",
      ],
    ],
    hurt: [
      [
        "不用接，也不用回，截图都留着。{he}要是找上门，别开，打 {police}。",
        "You don't have to answer. Keep the messages. If {he} should turn up, leave the door shut and call {police}.",
      ],
      [
        "手机调成静音，请身边的人帮你看着。",
        "Mute your phone, and let somebody there keep an eye on it for you.",
      ],
    ],
  },
  "care-photos": {
    child: [
      [
        "能删的。跟大人一起找平台举报，再把截图给警察。看到的人再多，错的也是发的那个人。",
        "They can be taken down. Report them to the site together with a grown-up, and show the police your screenshots. Whoever sees them, the one who sent them did wrong.",
      ],
    ],
    hurt: [
      [
        "能删的。向平台举报，截图交给警察，再请一个人替你盯着，别自己一遍遍去看。",
        "They can be taken down. Report them to the site, give the police your screenshots, and let somebody else keep watch for you.",
      ],
    ],
  },
  "care-custody": {
    all: [
      [
        "很多人都怕这个。医生常听到这样的话，先想的是怎么帮你。从你最信的那个人说起。",
        "Many people are afraid of that. Doctors hear this often, and their first thought is how to help. Begin with the person you trust most.",
      ],
    ],
  },

  // Somebody else is in danger, or was hurt by them.
  "care-found": {
    friend: [
      [
        "人在，太好了。接下来交给那边的人和医生，你喘口气。",
        "Thank goodness. Let the people there and the doctors take over, and catch your breath.",
      ],
      ["你当真了，也没有等。这很要紧。", "You took it seriously, and you didn't wait. That mattered."],
    ],
  },
  "care-door": {
    friend: [
      [
        "隔着门一直说话，让里面听见你在。叫不应，就打 {police}，请他们来开门。",
        "Keep talking through the door, so that they know you're there. If nobody answers, call {police} and have it opened.",
      ],
      ["就坐在门口，别走开。", "Sit down outside the door, and stay."],
    ],
  },
  "care-admitted": {
    friend: [
      [
        "肯告诉你，是信你。不用劝，陪着，一起打 {line}。药和刀先收起来。",
        "It took trust to tell you that. Don't argue. Stay, call {line} together, and put pills and knives away.",
      ],
      ["你问对了。今晚别留{her}一个人。", "You were right to ask. Don't leave them alone tonight."],
    ],
  },
  "care-late": {
    friend: [
      [
        "现在谁也不知道。接着打，把地址告诉 {police}，我陪你等。",
        "Nobody knows yet. Keep calling, and give {police} the address. I'll wait with you.",
      ],
      [
        "把最后一条消息给 {police} 看，他们能帮着找。",
        "Show {police} the last message. They can help you look.",
      ],
    ],
  },
  "care-sorry": {
    rage: [
      [
        "蹲下来跟孩子说：“我吓到你了，是我不对，不是你的错。”别加“但是”。",
        "Get down to their height and say, “I scared you. That was wrong, and it wasn't your fault.” No “but”.",
      ],
      [
        "孩子记得住你发火，也记得住你后来改了。",
        "Children remember the shouting. They remember it, too, when it stops.",
      ],
    ],
  },
};
