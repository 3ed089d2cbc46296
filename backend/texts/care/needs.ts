import type { Pair } from "#/backend/texts/choose";

/** What the care is about. */
export type Plight = "child" | "hurt" | "friend" | "rage" | "poisoned" | "despair";

type Lines = Partial<Record<Plight | "all", readonly Pair[]>>;

/**
 * To whoever has been told to get help and writes back. The names are those of scripts/questions/moments/care.txt,
 * whose sentences they are known by. {police}, {ambulance} and {line} are numbers.
 */
export const needs: Readonly<Record<string, Lines>> = {
  "care-somebody": {
    child: [
      [
        "对，就找那个大人，现在就去。说：“有人伤害我，请帮帮我。”",
        "Yes, go to that grown-up now. Say, “Somebody is hurting me. Please help.”",
      ],
      [
        "好，那里有人能帮你。现在就去，我等你。",
        "Good, there's somebody who can help you. Go now, I'll wait.",
      ],
    ],
    friend: [
      ["好，请人现在就过去，越近的越好。", "Good. Ask them to go there now. The closest person first."],
      ["也告诉这个人，两个人一起找更快。", "Tell them, too. Two people find somebody faster than one."],
    ],
    poisoned: [
      [
        "现在就叫过来，让人陪着你，帮你打 {ambulance}。",
        "Get them now. Have them stay with you and call {ambulance}.",
      ],
    ],
    all: [
      [
        "可以，现在就叫。说一句“我不太好，你能陪我吗”就够了。",
        "Yes, go to them now. “I'm not okay. Can you stay with me?” is enough.",
      ],
      ["好，就找这个人，现在就去。", "Good, that's the one. Go now."],
    ],
  },
  "care-words": {
    child: [
      [
        "就说：“有人伤害我，我需要帮忙。”说不出口，写在纸上给人看也行。",
        "Say, “Somebody is hurting me, and I need help.” Writing it down and showing it is fine, too.",
      ],
    ],
    hurt: [
      [
        "就说：“我在家不安全，能帮我吗？”一句就够，细节以后再讲。",
        "Say, “I'm not safe at home. Can you help me?” That's enough. The details can wait.",
      ],
    ],
    friend: [
      [
        "直接问：“我很担心你，你是不是在想死？”然后听着，不用劝。",
        "Say it straight: “I'm worried about you. Are you thinking about killing yourself?” Then listen. You needn't argue.",
      ],
    ],
    rage: [
      [
        "就说：“我怕我会伤到家里人，想请你帮我。”说完这句，最难的就过去了。",
        "Say, “I'm afraid I'll hurt somebody at home, and I need help.” After that sentence it gets easier.",
      ],
    ],
    all: [
      [
        "一句就够：“我撑不住了，你能陪我一会儿吗？”说不出口，就把你写给我的给对方看。",
        "One line is enough: “I'm not okay. Can you stay with me?” If you can't say it, show them what you wrote to me.",
      ],
      [
        "不用讲清楚，哭也没关系。先让对方知道你不好。",
        "It needn't make sense, and crying is fine. Just let them know you're not okay.",
      ],
    ],
  },
  "care-told": {
    child: [
      [
        "你很勇敢，也做得对。现在待在那个大人身边，别一个人回去。",
        "That was brave, and it was right. Stay with that grown-up now, and don't go back alone.",
      ],
      [
        "好。对方要是没当回事，就再告诉一个大人，一直说到有人帮你。",
        "Good. If they don't do anything, tell another grown-up, until one helps.",
      ],
    ],
    friend: [
      ["好，你做了该做的。手机别静音，等消息。", "Good, that was the right thing. Keep your phone on loud."],
      ["接下来不用你一个人扛了。", "You aren't carrying this alone now."],
    ],
    all: [
      [
        "你做到了，这一步最难。现在身边有人吗？",
        "You did it, and that was the hardest part. Is somebody with you now?",
      ],
      ["好。有人知道了，就不是你一个人在扛。", "Good. Somebody knows now, and you aren't alone with it."],
    ],
  },
  "care-company": {
    poisoned: [
      [
        "好，把药瓶给对方看。还没打 {ambulance}，就请对方现在打。",
        "Good. Show them the bottle. If nobody has called {ambulance} yet, have them do it now.",
      ],
      ["好。照医生说的做，我在。", "Good. Do what the medics say. I'm here."],
    ],
    child: [
      [
        "有大人在，太好了。把事情都告诉对方，一样也不用瞒。",
        "I'm so glad somebody is with you. You can tell them everything.",
      ],
      ["好，就待在那儿。", "Good. Stay right there."],
    ],
    friend: [
      [
        "有人在身边就好。话不用多，陪着就行。",
        "It's good that nobody's alone now. You don't need many words. Just stay.",
      ],
      ["今晚也找个人陪陪你自己。", "Have somebody keep you company tonight, too."],
    ],
    all: [
      [
        "有人在你身边，我放心多了。今晚就让人陪着，不用客气。",
        "I'm glad you're not alone. Let them stay tonight. You don't have to be good company.",
      ],
      [
        "真好。不用跟我说话，跟身边的人待着就行。",
        "That's good. You don't need to talk to me. Just be with them.",
      ],
      ["嗯，就这样待着。", "Good. Stay just like that."],
    ],
  },
  "care-coming": {
    friend: [
      ["好，有人去了。你也接着打电话。", "Good, somebody's on the way. Keep calling, too."],
      ["现在那边不止你一个人在想办法了。", "You aren't the only one looking after this now."],
    ],
    poisoned: [
      [
        "好。把门打开，药瓶放手边，侧躺着等。别睡过去。",
        "Good. Unlock the door, keep the bottle next to you, and lie on your side. Try to stay awake.",
      ],
    ],
    child: [
      [
        "好。等人来的时候，待在有人的地方，别单独跟{him}在一起。",
        "Good. Until they're there, stay near other people, and don't be alone with {him}.",
      ],
    ],
    hurt: [
      [
        "好。先待在安全的地方，听清楚是谁再开门。",
        "Good. Stay somewhere safe, and open the door only when you know who it is.",
      ],
    ],
    all: [["好，门别反锁。人到之前，我在这儿。", "Good. Leave the door unlocked. I'm here until they are."]],
  },
  "care-bother": {
    all: [
      [
        "换成是对方难受，你也想被叫醒的。现在就去说一声。",
        "If it were the other way around, you'd want to be woken. Tell them now.",
      ],
      ["你不是麻烦。这种时候，就是要有人在。", "You aren't a bother. This is what people are there for."],
    ],
  },
  "care-no-call": {
    child: [
      [
        "不打电话也行。去找一个大人，当面说，或者写在纸上。",
        "You don't have to call. Go to a grown-up and say it, or write it down.",
      ],
    ],
    hurt: [
      [
        "不打也行，先给一个信得过的人发消息：“我在家不安全。”",
        "Then text somebody you trust: “I'm not safe at home.”",
      ],
    ],
    poisoned: [
      [
        "这个一定要打。说不出话，就请旁边的人打 {ambulance}。",
        "This call has to be made. If you can't, have somebody near you call {ambulance}.",
      ],
    ],
    friend: [["那就请离得近的人去敲门。", "Then ask somebody close by to go and knock."]],
    all: [
      [
        "不打也行。给一个熟人发一句：“今晚能陪我吗？”我只是怕你一个人。",
        "You don't have to. Text somebody you know: “Can you keep me company tonight?” I just don't want you to be alone.",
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
    all: [
      [
        "报一次，就多一份记录，以后想离开、想告，都用得上。请他们写下来，问清记录的编号。",
        "Every call leaves a record, and you may need it one day. Ask them to write it down, and for the report number.",
      ],
    ],
  },
  "care-fault": {
    child: [["不是，一点都不是。错全在那个人。", "No. None of it. It's all on the one who did it."]],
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
  "care-believe": {
    child: [
      [
        "你没有做错，不该挨骂。第一个大人不信，就告诉第二个，一直说到有人帮你。",
        "You did nothing wrong. If the first grown-up doesn't believe you, tell another, and another, until one helps.",
      ],
      [
        "可以先说：“我怕{him}知道，请先别告诉{him}。”老师和医生都懂怎么做。",
        "You can begin with, “Please don't tell {him} yet, I'm scared.” Teachers and doctors know what to do.",
      ],
      [
        "会怕很正常。你说的是实话，实话说几遍都行。",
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
  "care-together": {
    child: [
      [
        "要，一起走，去找别的大人。带不出来，就先去，马上告诉大人里面还有谁。",
        "Yes, go together, to another grown-up. If you can't, go first, and say right away who's still there.",
      ],
      [
        "大人知道了，就能护着你们两个。所以今天就说。",
        "Once a grown-up knows, they can protect both of you. So tell one today.",
      ],
    ],
    hurt: [["要，一起走。学校和手续都可以晚点再说。", "Yes, go together. School and papers can wait."]],
    all: [
      [
        "家里别的人，也请信得过的人照看着。先说你：现在谁能过来？",
        "Ask somebody you trust to look after them. And you: who could come over now?",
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
  "care-no-adult": {
    child: [
      [
        "那就打电话找一个信得过的大人。没人接，就去敲邻居的门。怕的时候打 {police}，小孩也能打。",
        "Then phone a grown-up you trust, at work or anywhere. If nobody answers, knock at a neighbor's. If you're scared, call {police}. Children can call, too.",
      ],
      [
        "今天就要有一个大人知道。除了家里人，老师也行，邻居也行。",
        "One grown-up has to know today. A teacher or a neighbor is fine, too.",
      ],
    ],
    all: [
      [
        "那就先别一个人待着，去邻居家，或者楼下有人的地方。",
        "Then don't stay there alone. Go to a neighbor, or where there are people.",
      ],
    ],
  },
  "care-number": {
    all: [
      [
        "没关系，去找离你最近的人，邻居、保安、店里的人，请他们帮你打。打 {police} 不用存号码，也不要钱。",
        "That's all right. Go to whoever is close, a neighbor or somebody in a store, and have them call. {police} is free from any phone.",
      ],
    ],
  },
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
    poisoned: [
      [
        "我知道。待在有人的地方，照医生说的做，你不是一个人。",
        "I know. Stay with people and do what the medics say. You're not alone.",
      ],
    ],
    friend: [
      [
        "换谁都会怕。接着打电话，也找个人陪着你。",
        "Anybody would be. Keep calling, and have somebody with you.",
      ],
    ],
    all: [
      [
        "我在。脚踩实，慢慢呼气。谁能来坐到你旁边？",
        "I'm here. Put both feet on the floor and breathe out slowly. Who could come and sit with you?",
      ],
    ],
  },
  "care-where": {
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
    all: [],
  },
  "care-papers": {
    hurt: [
      [
        "拿得到就拿，拿不到也先走，证件都能补。用现金，手机的定位关掉。",
        "Take what you safely can. If you can't, go without it: papers can be replaced. Use cash, and turn off your phone's location.",
      ],
    ],
  },
  "care-excuses": {
    hurt: [
      [
        "道歉也好，忍着也好，都不会让它停下来，往往下一次更重。这件事，谁能帮你？",
        "Apologies don't make it stop, and neither does putting up with it. It often gets worse. Who could help you with this?",
      ],
    ],
    child: [
      [
        "不管怎么说，都不该那样对你。还是要告诉一个大人。",
        "Whatever anybody says, it wasn't all right to do that to you. A grown-up still has to know.",
      ],
    ],
  },
  "care-gone": {
    all: [
      [
        "好，离你远一点就稳多了。最难的一阵，往往就那么一会儿。",
        "Good. The further away it is, the better. The worst of it often lasts only minutes.",
      ],
      ["交给别人拿着最好，先别要回来。", "It's best if somebody else keeps it. Don't ask for it back yet."],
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
        "要是你拿不准，就当它要紧。今天先告诉一个人。",
        "If you aren't sure, treat it as serious. Tell one person today.",
      ],
    ],
  },
  "care-parents": {
    poisoned: [
      [
        "先救人，别的都以后再说。现在打 {ambulance}。",
        "First the ambulance. Everything else can wait. Call {ambulance} now.",
      ],
    ],
    all: [
      [
        "我明白。那先找一个不是爸妈的人：表姐、校医，或者打 {line}。别一个人就行。",
        "I get that. Then start with somebody else: an older cousin, the school nurse, or {line}. Just don't be alone with it.",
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
  "care-found": {
    friend: [
      [
        "人在，太好了。接下来交给那边的人和医生，你喘口气。",
        "Thank goodness. Let the people there and the doctors take over, and catch your breath.",
      ],
      ["你当真了，也没有等。这很要紧。", "You took it seriously, and you didn't wait. That mattered."],
    ],
  },
  "care-late": {
    friend: [
      [
        "现在谁也不知道。接着打，把地址告诉 {police}，我陪你等。",
        "Nobody knows yet. Keep calling, and give {police} the address. I'll wait with you.",
      ],
      [
        "把最后一条消息给 {police} 看，他们能定位。",
        "Show {police} the last message. They can help find the phone.",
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
  "care-instead": {
    rage: [
      [
        "火一上来，先离开那间屋，十分钟以后再回来。这星期约一次咨询，就说：“我怕伤到家里人。”",
        "When it rises, leave the room for ten minutes. And see somebody this week: “I'm afraid I'll hurt my family.”",
      ],
    ],
    despair: [
      [
        "手里握一块冰，或者用冷水冲脸，先过十分钟。那一阵过去以前，别一个人。",
        "Hold some ice, or run cold water over your face, and get through ten minutes. Don't be alone until it passes.",
      ],
    ],
  },
  "care-later": {
    all: [
      [
        "好，有人会来管。可中间这几天也要有人。今晚谁能陪你？",
        "Good, that's arranged. Until then you need somebody, too. Who could be with you tonight?",
      ],
    ],
  },
};

/** Somebody else knows now, or is there. */
export const isHelp = (need: string) => /^care-(told|company|found)$/.test(need);

/** To whoever was hurt, as long as nobody knows of it. */
export const untold: Readonly<Record<"child" | "hurt", readonly Pair[]>> = {
  child: [
    [
      "我还惦记着你受的伤害。今天要有一个大人知道，老师、邻居、亲戚都行。先找谁？",
      "I'm still thinking of what was done to you. One grown-up has to know today: a teacher, a neighbor, an aunt. Who's closest?",
    ],
    ["在有人帮你以前，别跟{him}单独待着。", "Until somebody helps you, don't be alone with {him}."],
    [
      "去敲一家你认识的邻居的门，说：“我需要帮忙。”",
      "Knock at the door of a neighbor you know, and say, “I need help.”",
    ],
    [
      "怕的时候就打 {police}，小孩也能打，不会怪你。",
      "If you're scared, call {police}. Children can call, and nobody will be mad.",
    ],
    [
      "说出来了吗？没有也没关系，现在还来得及。",
      "Have you told anybody yet? If not, that's all right. It isn't too late.",
    ],
    ["给老师发一句也行：“我在家里受伤了。”", "A message to a teacher counts, too: “I got hurt at home.”"],
    [
      "你没有做错什么。还差一步：让一个大人知道。",
      "You did nothing wrong. There's one thing left to do: let a grown-up know.",
    ],
  ],
  hurt: [
    [
      "这件事，今天要有一个人知道。最信得过的是谁？",
      "One person has to know about this today. Whom do you trust most?",
    ],
    [
      "先想好今晚在哪儿过：门能锁，旁边有人。",
      "Think about tonight first: a door that locks, and people around.",
    ],
    ["有什么动静，就打 {police}，别等。", "If anything starts, call {police}. Don't wait."],
  ],
};
