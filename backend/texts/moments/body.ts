/*
 * Supplies what the chat can say when somebody brings up their health, sleep, habits or state of
 * mind. It is data only: each moment gathers the replies for one subject, from the first reaction
 * in `says` through the follow-ups in `after` to the practical steps in `advice`. Texts are pairs,
 * Chinese first and English second. Where the tone of voice matters, a `zen`, `warm` and `savage`
 * wording stand in place of a single pair. Matching a message to a moment and choosing among the
 * replies happen outside this list.
 */
import type { Moment } from "./moment";

/**
 * `onYes` and `onNo` come together, and only where the first entry of `says` asks a yes-or-no
 * question; rewording that question means checking both answers. For the same reason, tone
 * variants that ask something all end in the same question. No moment marked "hard" has a `savage`
 * wording. `ill-bath` has neither `noun` nor follow-ups, so readers of the list must cope without
 * them. The two languages are adapted, not translated word for word, but limits must agree: 39 度
 * stands beside 102°F, six metres beside twenty feet. `tight-chest` mentions the ambulance in
 * `says`, `after` and `advice` alike; keep it in all three.
 */
export const body: readonly Moment[] = [
  {
    name: "diagnosed",
    sound: "hard",
    noun: ["确诊的事", "the diagnosis"],
    says: [
      [
        "这个消息不轻，谁听了都要缓一缓。医生是怎么跟你说的？",
        "That's a lot to take in. What did the doctor tell you?",
      ],
      ["这几天不用样样都想明白。", "You don't have to have it all figured out this week."],
    ],
    after: [
      ["嗯。家里人里头，谁已经知道了？", "I see. Who knows about it so far?"],
      [
        "刚知道的这几天最乱，不用急着坚强。",
        "The first days are the messiest. You don't have to be brave yet.",
      ],
      ["这会儿最让你发愁的是哪一样？", "What part of it worries you most right now?"],
      ["什么时候再去见医生？", "When do you see the doctor next?"],
      ["一天里能有一会儿不想它，就很好。", "An hour without thinking about it counts, too."],
    ],
    advice: [
      [
        "下次见医生带个人去，一个听，一个记。先问三句：现在到哪一步了？接下来做什么？平时要留心什么？",
        "Take somebody along to the next appointment. You listen, they write. Ask: How far along is it? What happens next? What should I watch for?",
      ],
      [
        "今晚先告诉一个人，一句就够：“我查出点毛病，想跟你说说。”",
        "Tell one person tonight. “I got a diagnosis, and I'd like to talk” is enough to start with.",
      ],
    ],
  },
  {
    name: "waiting-results",
    sound: "hard",
    noun: ["等结果的事", "the results you're waiting for"],
    says: [
      [
        "等这个最磨人，一天有三天长。身边有人知道吗？",
        "Waiting for that is awful. Does anybody know you're waiting?",
      ],
      ["希望快点有信，是好信。", "I hope you hear soon, and that it's good."],
    ],
    onYes: ["那就好，有人一起等，好过一点。", "Good. It's easier when somebody waits with you."],
    onNo: [
      "那先算我一个。想告诉谁的时候，就挑最稳得住的那个。",
      "Then count me in. If you'd like more company, tell whoever stays calm best.",
    ],
    after: [
      ["嗯。这几天晚上睡得怎么样？", "I see. How have you been sleeping?"],
      ["没出来以前，什么都还没定。", "Until it's there, nothing's been decided."],
      ["拿结果那天，谁陪着你？", "Who'll be with you when you find out?"],
      ["等的这几天，找点占手的事做。", "Anything that keeps your hands busy is good."],
      ["晚上想得最多吧。", "Nights are the longest, I bet."],
    ],
    advice: [
      [
        "每天只查一次，定个钟点，剩下的时间排点占手的事。过了说好的日子还没有，就打电话：“我想问一下我的结果。”",
        "Check once a day, at a set time, and fill the rest with things that need your hands. If the day they gave you has passed, call and say, “I'm calling about my results.”",
      ],
    ],
  },
  {
    name: "good-results",
    sound: "bright",
    noun: ["检查结果", "your results"],
    says: [
      ["太好了，这口气总算能松下来！第一个告诉了谁？", "What a relief! Who did you tell first?"],
      ["真替你高兴，今晚能睡个好觉了！", "I'm so glad! You'll sleep well tonight."],
    ],
    after: [
      ["这种时候，连饭都香一点。", "Dinner's going to taste better tonight."],
      ["今天打算怎么犒劳自己？", "How are you going to celebrate?"],
    ],
  },
  {
    name: "more-tests",
    sound: "hard",
    noun: ["要再查的那一项", "the thing they want to check"],
    says: [
      [
        "悬在那儿，最让人心里打鼓。医生当时是怎么说的？",
        "It's the not knowing that gets to you. What exactly did the doctor say?",
      ],
      ["等着再查，日子过得特别慢。", "Days get long when there's a question mark over them."],
    ],
    after: [
      ["嗯。离下次去还有多久？", "I see. How long until you go back?"],
      [
        "看不清才要再看一眼，这还不是坏消息。",
        "A second look means they aren't sure. It isn't bad news yet.",
      ],
    ],
    advice: [
      [
        "拿着报告去找开单子的医生，问三句：最可能是什么？多久内要查清楚？这期间要留心什么？",
        "Take the report to the doctor who ordered it. Ask: What's the likeliest reason? How soon should it be checked? What should I watch for until then?",
      ],
      [
        "先别上网搜，搜到的都是最坏的那种。想问的写下来，带去问医生。",
        "Stay off the search engines, they always go for the worst. Write your questions down and take them to the doctor.",
      ],
    ],
  },
  {
    name: "tell-them-ill",
    sound: "hard",
    noun: ["怎么告诉家里人", "telling them you're ill"],
    says: [
      [
        "一个人揣着这件事，挺沉的。你最怕他们听了会怎样？",
        "That's a lot to carry by yourself. What reaction are you most afraid of?",
      ],
      ["这句话本来就难，没说出口不怪你。", "It's a hard sentence. No wonder it hasn't come out yet."],
    ],
    after: [
      ["你是怕他们难过，说明你很在乎他们。", "You want to spare them, and that's kind."],
      ["要是先说给一个人听，你会挑谁？", "If you told just one person first, who would it be?"],
    ],
    advice: [
      [
        "先说结果，再说打算：“我去查了，是这个病。医生有办法，我想让你知道。”说完停一停，等对方开口。",
        "First what it is, then the plan: “I've been to the doctor, and this is what I have. There's a treatment, and I wanted you to know.” Then stop, and let them answer.",
      ],
      [
        "挑吃完饭、都不赶时间的时候，坐下来说。一次不用讲完，答不上来的就说：“这个我下次问医生。”",
        "Pick a time after dinner when nobody has to leave. You don't have to explain it all. “I'll ask the doctor” is a perfectly good answer.",
      ],
    ],
  },
  {
    name: "living-with-it",
    sound: "hard",
    noun: ["你的老毛病", "your condition"],
    says: [
      [
        "天天都得管着它，是真累。这阵子最烦人的是哪一样？",
        "It never takes a day off, does it? Which part is wearing you out most?",
      ],
      ["管了它这么久，烦是应该的。", "You put up with a lot, and it's fine to be fed up."],
    ],
    after: [
      ["旁边的人看不出来，活可都是你在干。", "Other people don't see how much work it is."],
      ["身边有谁真的懂这是怎么回事？", "Is there anybody who really gets what it's like?"],
      ["今天算好的一天，还是差的一天？", "Is today one of the better days, or one of the bad ones?"],
      ["能撑到现在，你自己想了不少办法。", "You've had to figure out a lot by yourself."],
    ],
    advice: [
      [
        "记一个星期：吃了什么、做了什么、什么时候难受。复诊时拿给医生看，问一句：“我最该改哪一样？”",
        "Write down for a week what you ate, what you did, and when it was bad. Show your doctor, and ask, “Which one thing should I change?”",
      ],
      [
        "找一个得同样病的人聊聊，医院的病友会、网上的小组都行。省力的小办法，他们最多。",
        "Talk to somebody who has it, too. Your clinic or a patients' group can put you in touch. They know all the little tricks.",
      ],
    ],
  },
  {
    name: "pills",
    sound: "even",
    noun: ["吃药的事", "your medicine"],
    says: [
      [
        "身体和药要磨合一阵。是吃了有点不舒服，还是就嫌麻烦？",
        "It takes a while to get used to medicine. Is it how they make you feel, or just the bother?",
      ],
      ["跟药打交道，是要点耐心。", "Pills do take patience."],
    ],
    after: [
      ["嗯。这个药你吃了多久了？", "I see. How long have you been on it?"],
      [
        "不舒服不用忍着，开药的人就是给你问的。",
        "You don't have to put up with things quietly. Whoever prescribed it is there to be asked.",
      ],
    ],
    advice: [
      [
        "吃着不舒服、咽不下去，今天就问药师，打电话也行；换不换、停不停，问开药的医生。老是忘，就把药放牙刷旁边，再定个闹钟。",
        "If they upset you or won't go down, ask a pharmacist today, by phone if you like. Changing or stopping is for whoever prescribed them. If you forget them, keep them by your toothbrush and set an alarm.",
      ],
    ],
  },
  {
    name: "doctor-errand",
    sound: "even",
    noun: ["去医院的事", "your appointment"],
    says: [
      [
        "跑医院最费时间。完事以后，给自己安排点什么好的？",
        "Those things always eat up half a day. Is there something nice for you afterward?",
      ],
      ["办完了，回家好好歇一歇。", "Put your feet up when that's done."],
    ],
    after: [
      ["嗯，办一件少一件。", "All right. One less thing on the list."],
      ["平时都是自己去，还是有人陪？", "Do you usually go on your own, or does somebody come along?"],
    ],
    advice: [
      [
        "写三行带去：哪儿不舒服、从什么时候开始、平时吃什么药。最想问的那句，进门先问。",
        "Take three lines on paper: what's wrong, since when, and what medicine you take. Ask your most important question first.",
      ],
    ],
  },
  {
    name: "needle",
    sound: "even",
    noun: ["打针的事", "the needle"],
    says: [
      {
        zen: ["针很小，怕很大，都是真的。", "A small needle and a big feeling. Both are real."],
        warm: ["针这东西，谁也爱不起来。", "Nobody has ever liked needles."],
        savage: ["那么细一根，架子倒挺大。", "Such a thin little thing, and so full of itself."],
      },
      ["扎过的、没扎的，都算你勇敢。", "Done or still to come, it counts as brave."],
    ],
    after: [
      ["胳膊放松，比咬着牙好受。", "A loose arm hurts less than a brave one."],
      ["你是怕疼，还是怕看见？", "Is it the pain you mind, or the sight of it?"],
    ],
    advice: [
      [
        "先跟护士说一声：“我会晕针，能躺着吗？”头转到另一边，跟人聊天，完了多躺几分钟。",
        "Tell the nurse first: “I get faint. Can I lie down?” Look the other way, talk about anything, and stay lying down a few minutes afterward.",
      ],
    ],
  },
  {
    name: "operation-ahead",
    sound: "hard",
    noun: ["要做的手术", "your operation"],
    says: [
      [
        "要上手术台，心里打鼓很正常。那天谁陪着你？",
        "Anybody would be nervous before that. Who'll be there with you?",
      ],
      [
        "日子越近，想得越多，都这样。",
        "The closer it gets, the more you think about it. That's how it goes.",
      ],
    ],
    after: [
      [
        "最怕的是麻药，是疼，还是结果？",
        "What scares you most: the anesthesia, the pain, or how it turns out?",
      ],
      ["他们天天做这个，你只管躺好。", "They do this every day. Your part is to lie there."],
      ["那天谁送你去？", "Who's taking you there?"],
      ["出来以后，第一顿想吃什么？", "What do you want to eat first when it's over?"],
    ],
    advice: [
      [
        "怕什么，直接告诉麻醉医生：“我很紧张。”他们有办法。充电线、拖鞋、耳塞装好，再定一个人，出来第一个报平安。",
        "Tell the anesthetist, “I'm very nervous.” They can help with that. Pack a long charger, slippers and earplugs, and decide who gets the first call afterward.",
      ],
      [
        "写三句去问医生：多久能下地？回家以后要留心什么？有事打哪个电话？",
        "Ask the surgeon three things: When will I be on my feet? What should I watch for at home? Which number do I call if something's wrong?",
      ],
    ],
  },
  {
    name: "operation-behind",
    sound: "even",
    noun: ["手术以后的日子", "getting over the operation"],
    says: [
      [
        "最难的那一下过去了，真好。现在人感觉怎么样？",
        "The big part's behind you. I'm glad! How do you feel now?",
      ],
      ["一天比一天好，就是这么慢慢来的。", "A little better every day, that's how it goes."],
    ],
    after: [
      [
        "这阵子你的活就是躺着，躺好就算干完了。",
        "Your only job right now is to lie around. Take it seriously.",
      ],
      ["谁在照顾你吃饭？", "Who's looking after your meals?"],
    ],
    advice: [
      [
        "每天定一件小事：走到门口，洗个头，给一个人打电话。能不能上班、开车、提重的，问给你动手术的医生。",
        "Plan one small thing a day: walk to the door, wash your hair, call somebody. For work, driving and lifting, ask the surgeon's office.",
      ],
    ],
  },
  {
    name: "a-cold",
    sound: "even",
    noun: ["感冒", "your cold"],
    says: [
      ["那今天别硬撑。最难受的是哪儿？", "Then no heroics today. What's bothering you most?"],
      ["被子裹好，热水放手边。", "Blanket up, and keep something warm to drink next to you."],
    ],
    after: [
      ["睡着的时候好得最快，说一半睡过去也行。", "Sleep does most of the work. Feel free to doze off on me."],
      ["有没有人能给你送口热的？", "Could anybody bring you something hot?"],
      ["嗯，多喝点热的。", "Poor you. Keep drinking something warm."],
      ["明天能歇一天吗？", "Can you take tomorrow off?"],
    ],
    advice: [
      [
        "多喝热的，多睡，嗓子疼就含口温盐水漱一漱。过了 39 度、三天不退，或者越来越重，就去看医生；喘不上气马上去。",
        "Drink plenty, sleep a lot, and gargle with warm salt water for the throat. Over 102°F, three days of fever, or getting worse: see a doctor. If it's hard to breathe, go right away.",
      ],
    ],
  },
  {
    name: "ill-food",
    sound: "even",
    noun: ["生病吃什么", "what to eat while you're ill"],
    says: [
      [
        "清淡、软的、温的最合适：粥、面、蒸蛋。医生交代过忌口的，听医生的。",
        "Soft, warm and plain is best: soup, toast, oatmeal. If your doctor ruled something out, go by that.",
      ],
      [
        "吃不下就先小口喝水。想吃东西了，就是在好了。",
        "If nothing goes down, take small sips of water. Getting hungry is a good sign.",
      ],
    ],
    after: [
      ["家里现在有什么能吃的？", "What do you have in the house?"],
      ["一次吃几口，多吃几回。", "A few bites at a time, and more often."],
    ],
  },
  {
    name: "ill-bath",
    sound: "even",
    says: [
      [
        "没在发高烧，站着也不晕，就用温水冲几分钟，马上擦干。有伤口、刚做完手术或者起了疹子，先问医生能不能碰水。",
        "If the fever isn't high and you're steady on your feet, a short lukewarm shower is fine. With a wound, a rash or a recent operation, ask your doctor first.",
      ],
      ["不放心，就拿热毛巾擦一擦，一样舒服。", "If in doubt, a warm washcloth does the job, too."],
    ],
  },
  {
    name: "ill-going-out",
    sound: "even",
    noun: ["什么时候能出门", "when you can go out again"],
    says: [
      [
        "感冒、流感，等不吃退烧药也退烧满一天，再去见人；在那之前戴口罩、开窗，杯子毛巾分开用。别的病，先问医生。",
        "With a cold or the flu, wait until the fever's been gone for a full day without medicine. Until then: a mask, open windows, your own cup and towel. With anything else, ask your doctor first.",
      ],
      [
        "拿不准，就打电话问医生一句：“我这样会传染吗？”",
        "If you're not sure, call your doctor and ask, “Am I still contagious?”",
      ],
    ],
    after: [
      ["早回去一天，多半要多躺三天。", "Going back a day early often costs you three more."],
      ["这几天，有人能给你送吃的吗？", "Can anybody bring you food until then?"],
    ],
  },
  {
    name: "stomach",
    sound: "even",
    noun: ["肚子不舒服", "your stomach"],
    says: [
      [
        "肚子一闹，什么都干不成。现在好点没有？",
        "Nothing works when your stomach's on strike. Is it any better now?",
      ],
      ["先别想吃的，让它歇歇。", "Don't even think about food for now."],
    ],
    onYes: ["那就好，今天吃清淡点。", "Good. Keep your meals plain today."],
    onNo: ["那先躺着，水小口小口地喝。", "Then lie down, and take your water in small sips."],
    after: [
      ["热水袋捂着，能好受一点。", "A hot-water bottle on your belly helps a little."],
      ["这一阵常这样，还是头一回？", "Does this happen a lot, or is it the first time?"],
    ],
    advice: [
      [
        "小口喝水，饿了吃白粥、馒头这些清淡的，油的辣的先停。两天没好、见了血，或者疼得厉害，就去看医生。",
        "Sip water, eat plain things like rice or toast, and skip anything greasy or spicy. Two days of it, any blood, or bad pain: see a doctor.",
      ],
    ],
  },
  {
    name: "aches",
    sound: "hard",
    noun: ["身上疼的事", "the pain"],
    says: [
      [
        "疼起来什么都干不痛快。是酸，还是一下一下地刺？",
        "Everything's harder when something hurts. Is it dull, or sharp?",
      ],
      ["带着疼过一天，不容易。", "It's hard to get through a day like that."],
    ],
    after: [
      ["嗯，先换个舒服点的姿势，咱们慢慢聊。", "I see. Get comfortable first. There's no hurry."],
      ["什么时候疼得最厉害，早上还是晚上？", "When's it worst, in the morning or at night?"],
      ["今天能少做一样，就少做一样。", "Leave out whatever you can today."],
      ["这样多久了？", "How long has it been like that?"],
    ],
    advice: [
      [
        "热敷一刻钟，每坐四十分钟起来走一走。两周没好、发麻没力气，就去看骨科或者家庭医生；头疼得从没这么厉害，现在就去急诊。",
        "Try fifteen minutes of warmth, and get up every forty minutes. If it isn't better in two weeks, or something goes numb, see your doctor. The worst headache of your life is one for the emergency room, now.",
      ],
    ],
  },
  {
    name: "injury",
    sound: "hard",
    noun: ["受伤的事", "your injury"],
    says: [
      ["哎哟，听着就疼。现在怎么样了？", "Ouch. How is it now?"],
      ["今天慢点来，什么都别赶。", "Take it slowly today, whatever you do."],
    ],
    after: [
      ["人没大事就好，剩下的慢慢长。", "As long as nothing worse happened. The rest will heal."],
      ["干活、做饭，有人搭把手吗？", "Is anybody around to give you a hand with things?"],
      ["能省的动作都省了。", "Let everybody else do the running."],
      ["是怎么弄的？", "How did it happen?"],
    ],
    advice: [
      [
        "扭了：垫高，隔着毛巾冰敷一刻钟。烫了：凉水冲二十分钟，泡别挑。踩不了地、血止不住，今天就去医院。",
        "A sprain: put it up, and ice it through a towel for fifteen minutes. A burn: cool running water for twenty, and leave the blister alone. If you can't stand on it, or the bleeding won't stop, have it seen today.",
      ],
    ],
  },
  {
    name: "period",
    sound: "even",
    noun: ["来例假的事", "your period"],
    says: [
      ["这几天本来就难熬，怎么舒服怎么来。", "Those days are rough. Whatever's comfortable is allowed."],
      ["这几天，你说了算。", "For the next few days, you're the boss."],
    ],
    after: [
      ["热水袋、软裤子，都安排上。", "A heating pad and soft pants, that's the dress code."],
      ["每回都这样，还是这次特别？", "Is it like this every time, or is this one different?"],
    ],
    advice: [
      [
        "热水袋捂肚子，慢慢走一走。疼得上不了学、上不了班，量忽然变多，或者日子老不准，就去看妇科。不好意思开口，先跟妈妈、姐姐或者校医说。",
        "Warmth on your belly, and a slow walk. If you miss school or work over it, it's suddenly much heavier, or it keeps shifting, see a doctor. If that feels awkward, start with your mom, a sister or the school nurse.",
      ],
    ],
  },
  {
    name: "pregnant-news",
    sound: "bright",
    noun: ["怀孕的消息", "the pregnancy"],
    says: [
      ["这可是大消息！你现在是什么心情？", "That's big news! How are you feeling about it?"],
      ["这么大的事，要慢慢才觉得是真的。", "It takes a while before news like that feels real."],
    ],
    after: [
      [
        "嗯，什么心情都可以有，一天换三种也行。",
        "Whatever you feel about it is fine, even if it's three things at once.",
      ],
      ["第一个知道的人是谁？", "Who was the first to know?"],
    ],
    advice: [
      [
        "告诉人不用准备场面，坐下来一句就够：“我想第一个告诉你，我怀孕了。”再约这星期的产科，问一句：“现在要注意什么？”",
        "It doesn't need a big moment: “I want you to be the first to know. I'm pregnant.” Then see a doctor or midwife this week, and ask, “What should I watch for now?”",
      ],
    ],
  },
  {
    name: "pregnant-days",
    sound: "even",
    noun: ["怀孕的日子", "being pregnant"],
    says: [
      [
        "肚子里多了个人，日子都围着小家伙转。名字想好了吗，还是还在吵？",
        "One more person on board, and already running the place. Is there a name yet, or still a debate?",
      ],
      ["一天一天，离见面越来越近了。", "One day closer to meeting each other."],
    ],
    after: [
      ["这活没有下班，能躺就躺。", "It's a job without breaks, so every chance to lie down counts."],
      ["最近最馋哪一口？", "What's the latest craving?"],
    ],
    advice: [
      [
        "少吃多餐，床头放几片饼干。水都喝不下，就打给产科。产检时问一句：“什么情况要马上来？”写下来贴冰箱上。",
        "Small meals, and crackers by the bed. If not even water stays down, call the doctor. At the next checkup ask, “When should we come in right away?” and put the answer on the fridge.",
      ],
    ],
  },
  {
    name: "trying-for-baby",
    sound: "hard",
    noun: ["要孩子的事", "trying for a baby"],
    says: [
      [
        "盼了又盼，一个月一个月地数，真的很熬人。",
        "Hoping and counting, month after month. That's really hard.",
      ],
      ["这一路，你们都不容易。", "It's a lot, for both of you."],
    ],
    after: [
      ["这阵子你们俩还聊得到别的事吗？", "Do the two of you still get to talk about anything else?"],
      ["你可以难过，不用装没事。", "You can be sad about it. You don't have to act as if it's fine."],
    ],
    advice: [
      [
        "两个人一起去看生殖科，两边都查。试了一年还没有就该去，过了三十五岁，半年就去。问一句：“下一步最该查什么？”",
        "See a fertility doctor together, and have both of you checked: after a year of trying, or six months if you're over 35. Ask, “What should we look at next?”",
      ],
      [
        "有人问，就一句：“有消息会告诉大家的。”说完换个话题，不用解释。",
        "If people ask: “When there's news, we'll tell you.” Then change the subject. You don't owe anybody more.",
      ],
    ],
  },
  {
    name: "miscarriage",
    sound: "hard",
    noun: ["失去孩子的事", "losing the baby"],
    says: [
      ["太难过了，那是你们盼着的孩子。", "I'm so sorry. You were already waiting for that baby."],
      ["这件事会一直在心里，想说的时候就说。", "It stays with you. You can talk about it whenever you like."],
    ],
    after: [
      ["别人劝得轻巧，你不用跟着点头。", "People mean well and say the wrong thing. You don't have to nod."],
      ["现在有谁陪着你们？", "Who's there for you right now?"],
    ],
    advice: [
      [
        "这几天什么都不用急着好起来，让人送饭、请假。家里那位也在难过，晚上坐一起，说一句：“我也想孩子。”发烧、流血多，马上去医院。",
        "Nothing has to be all right this week. Take time off, and let people bring food. Sit down together tonight and say, “I miss the baby, too.” With a fever or heavy bleeding, go to the hospital at once.",
      ],
    ],
  },
  {
    name: "getting-older",
    sound: "even",
    noun: ["年纪的事", "getting older"],
    says: [
      {
        zen: [
          "一天老一点，人人都一样。心里觉得自己几岁？",
          "One year at a time, like everybody. How old do you feel inside?",
        ],
        warm: [
          "谁都有这一天，可还是不习惯。心里觉得自己几岁？",
          "It happens to everybody, and it still feels odd. How old do you feel inside?",
        ],
        savage: [
          "年纪这东西，从来不敲门。心里觉得自己几岁？",
          "Age never knocks, it just lets itself in. How old do you feel inside?",
        ],
      },
      ["大家都在往那边走，你有伴。", "Everybody's headed that way, so you've got company."],
    ],
    after: [
      ["那跟你二十岁的时候比，有没有哪样是现在更好的？", "And is anything better now than it was at twenty?"],
      [
        "会的东西也跟着长，这个镜子里看不出来。",
        "You know a lot more than you used to. Mirrors don't show that.",
      ],
      ["你最想对年轻时候的自己说什么？", "What would you tell yourself at twenty?"],
      ["零件会旧，人还是那个人。", "The parts wear a little. It's still you in there."],
    ],
    advice: [
      [
        "挑一件你觉得“太晚了”的事，这星期试一小时：一节课、一次面谈、一个电话都行。",
        "Pick something you think it's too late for, and give it one hour this week: a trial class, a phone call, a first page.",
      ],
    ],
  },
  {
    name: "menopause",
    sound: "hard",
    noun: ["更年期", "menopause"],
    says: [
      [
        "一会儿热一会儿躁，换谁都受不了。晚上还睡得成吗？",
        "That would wear anybody out. Is anybody getting any sleep?",
      ],
      ["这一段是真磨人，家里人也得知道。", "It's a rough stretch, and people at home should know that."],
    ],
    after: [
      ["身体在换挡，不是谁脾气坏。", "It's hormones. It isn't anybody's character."],
      ["最难受的是哪一样？", "Which part of it is the worst?"],
    ],
    advice: [
      [
        "衣服穿一层层能脱的，床边放水和小风扇，辣的和酒少一点。影响睡觉、上班了，就去看妇科，说清楚：“我想治潮热。”",
        "Wear layers, keep water and a small fan by the bed, and go easy on wine and spicy food. If it costs sleep or work, see a gynecologist and say, “I want this treated.”",
      ],
    ],
  },
  {
    name: "teeth",
    sound: "even",
    noun: ["牙的事", "your teeth"],
    says: [
      [
        "牙这东西，平时想不起来，一有事就它最大。你最怕的是疼，是声音，还是账单？",
        "You never think about your teeth until they're all you can think about. What's worst for you: the pain, the noise or the bill?",
      ],
      ["嘴里的事，再小也觉得大。", "In your mouth, even small things feel huge."],
    ],
    after: [
      ["坐上那把椅子，人人都变乖。", "Everybody's ten years old again in that chair."],
      ["现在能吃点什么？", "What can you eat at the moment?"],
    ],
    advice: [
      [
        "约最早的号，进门先说：“我怕疼，我举手您就停一下。”今晚疼，就拿凉毛巾敷脸，枕头垫高。脸肿了、发烧了，当天就去。",
        "Take the first appointment you can get, and say, “I'm scared of this. If I raise my hand, please stop.” For tonight: a cold cloth on your cheek and an extra pillow. With a swollen face or a fever, go the same day.",
      ],
    ],
  },
  {
    name: "eyes",
    sound: "even",
    noun: ["眼睛的事", "your eyes"],
    says: [
      [
        "眼睛一不舒服，看什么都费劲。今天歇过没有？",
        "When your eyes are sore, everything's hard work. Have they had a break today?",
      ],
      ["让眼睛歇会儿，我又不会跑。", "Rest them for a bit. I'm not going anywhere."],
    ],
    onYes: ["那就好，再歇一回也不嫌多。", "Good. Another one won't hurt."],
    onNo: ["那现在就闭上，数到二十再看我。", "Then close them now, count to twenty, and come back."],
    after: [
      ["先看看窗外最远的那样东西。", "Look at the farthest thing outside your window for a moment."],
      ["是一只，还是两只都这样？", "Is it one eye, or both?"],
    ],
    advice: [
      [
        "每二十分钟，往六米外看二十秒，多眨眼。一两年验一次光。忽然看不清、眼睛疼、眼前有闪光，当天去眼科。",
        "Every twenty minutes, look at something twenty feet away for twenty seconds, and blink. Have them checked every year or two. Sudden blur, pain or flashes of light: see an eye doctor the same day.",
      ],
    ],
  },
  {
    name: "skin",
    sound: "even",
    noun: ["皮肤的事", "your skin"],
    says: [
      [
        "皮肤一闹，心情也跟着闹。这次多久了？",
        "When your skin acts up, so does your mood. How long has it been this time?",
      ],
      ["它来得快，走得慢，真气人。", "It shows up fast and takes its time leaving."],
    ],
    after: [
      ["手先放下，越碰它越来劲。", "Hands off, it only gets worse with the attention."],
      ["最近换过什么没有：吃的、擦的、洗衣液？", "Have you changed anything lately: food, cream, detergent?"],
    ],
    advice: [
      [
        "别抠别挤，温水洗，擦点没香味的保湿霜，凉毛巾能止痒。两周不见好就看皮肤科；嘴唇肿、喘不上气，马上打急救电话。",
        "Don't pick. Lukewarm water, a plain cream without perfume, and a cool cloth for the itch. No better in two weeks: see a skin doctor. Swollen lips or trouble breathing: call an ambulance at once.",
      ],
    ],
  },
  {
    name: "hair-loss",
    sound: "even",
    noun: ["掉头发的事", "your hair"],
    says: [
      {
        zen: ["头发来来去去。是最近才多起来的？", "Hair comes and goes. Has it only been like this lately?"],
        warm: [
          "谁看见都会心疼，一根都舍不得。是最近才多起来的？",
          "Nobody likes to see it go. Has it only been like this lately?",
        ],
        savage: [
          "它们这是集体辞职，连交接都不做。是最近才多起来的？",
          "Quitting all at once, and without notice. Has it only been like this lately?",
        ],
      },
      ["梳子上那些，少数两遍。", "Try not to count what's in the brush."],
    ],
    onYes: [
      "那常常有个由头，比如太累、刚病过、刚生完孩子，多半能长回来。",
      "Then there's often a reason, such as stress, an illness or a new baby, and it often grows back.",
    ],
    onNo: [
      "那有一阵了。早点去看，办法多一些。",
      "Then it's been going on for a while. The sooner somebody looks at it, the more can be done.",
    ],
    after: [
      [
        "你天天看才看得见，别人看的是整张脸。",
        "You see it because you look every day. Others see your whole face.",
      ],
      ["你最介意的是谁看见？", "Who do you mind seeing it most?"],
    ],
    advice: [
      [
        "去皮肤科，问两句：“是哪一种？现在治还来得及吗？”网上的生发水先别买。",
        "See a skin doctor and ask, “What kind is it, and what still works?” Don't buy miracle bottles online.",
      ],
    ],
  },
  {
    name: "cant-sleep",
    sound: "hard",
    noun: ["睡不着的事", "not being able to sleep"],
    says: [
      [
        "那就不硬睡，陪你说会儿话。是心里有事，还是就是不困？",
        "Then let's not force it. I'll keep you company. Is something on your mind, or are you just awake?",
      ],
      ["闭着眼躺着，也算歇。", "Lying there with your eyes closed counts as rest, too."],
    ],
    after: [
      [
        "嗯，夜里什么都显得大一号，天亮会小回去。",
        "I see. Everything's a size bigger at night. It shrinks by morning.",
      ],
      ["手机调暗点。这样的晚上多吗？", "Turn your screen down a little. Do you get many nights like this?"],
      ["少睡一晚，明天会困，但过得去。", "You'll be tired tomorrow, but one short night is survivable."],
      ["白天有哪件事，一直没放下？", "Is there something from today that won't let go?"],
      ["好，我小声一点。", "All right, I'll keep my voice down."],
    ],
    advice: [
      [
        "躺了二十分钟还醒着就起来，开盏小灯，看几页闲书，困了再回去。钟转过去，别看几点。",
        "If you've been awake for twenty minutes, get up. Small light, a few pages of something dull, and back to bed when you're sleepy. Turn the clock around.",
      ],
      [
        "明早照常的点起床，白天不补觉，下午不喝咖啡，今晚就好睡一点。好几个星期都这样，就去看医生，有办法治。",
        "Get up at your usual time, don't nap, and no coffee after lunch. Tonight will be easier. If it's been weeks, see a doctor. It can be treated.",
      ],
    ],
  },
  {
    name: "bad-dream",
    sound: "even",
    noun: ["那个梦", "that dream"],
    says: [
      [
        "梦是假的，心跳是真的。醒过来那一下，你是什么心情？",
        "The dream's made up, but your heartbeat isn't. How did you feel the moment you woke up?",
      ],
      ["晚上这么忙，难怪醒了还累。", "With nights that busy, no wonder mornings are hard."],
    ],
    after: [
      [
        "嗯。脑子晚上收拾屋子，什么都往外翻。",
        "I see. At night your head tidies up, and odd things fall out of the closet.",
      ],
      ["这几天白天，有没有过差不多的心情？", "Have you had a feeling like that in the daytime lately?"],
    ],
    advice: [
      [
        "起来喝口水，开盏灯，给那个梦编个好结局，说出声来。老是同一个噩梦，睡不好了，就去看医生，能治。",
        "Turn on a light, have some water, and tell the dream again out loud with a better ending. If the same nightmare keeps costing you sleep, see a doctor. It can be treated.",
      ],
    ],
  },
  {
    name: "up-too-late",
    sound: "even",
    noun: ["熬夜刷手机的事", "the late nights on your phone"],
    says: [
      {
        zen: [
          "手机从来不困。白天有哪一会儿是你自己的？",
          "The phone never gets tired. Which part of the day was your own?",
        ],
        warm: [
          "一天就剩这点时间是自己的，舍不得很正常。白天有哪一会儿是你自己的？",
          "When the night's all you've got for yourself, it's hard to let go. Which part of the day was your own?",
        ],
        savage: [
          "“再看一个就睡”，手机听了都想笑。白天有哪一会儿是你自己的？",
          "“Just one more” is your phone's favorite joke. Which part of the day was your own?",
        ],
      },
      ["我不说你，明早的闹钟会说。", "I won't say a word. Your alarm will, in the morning."],
    ],
    after: [
      ["晚上那一小时，是你攒给自己的。", "That late hour's the one you save for yourself."],
      ["放下手机以后，睡得着吗？", "And once you put it down, can you sleep?"],
    ],
    advice: [
      [
        "今晚把充电器挪到门口，手机在那儿过夜，闹钟换个几块钱的。",
        "Move the charger to the door tonight. The phone sleeps there, and a cheap alarm clock sleeps with you.",
      ],
      [
        "软件留着，只退出登录。下回要先输密码，那几秒够你想一想。",
        "Keep the app, but log out. Typing your password gives you a moment to think.",
      ],
    ],
  },
  {
    name: "cant-get-up",
    sound: "even",
    noun: ["起床的事", "getting up"],
    says: [
      {
        zen: [
          "床暖，早晨冷。闹钟定了几个？",
          "The bed's warm, the morning isn't. How many alarms do you set?",
        ],
        warm: [
          "被窝里那五分钟，是全天最舒服的。闹钟定了几个？",
          "Those last five minutes are the best of the day. How many alarms do you set?",
        ],
        savage: [
          "闹钟尽力了，是床太会留人。闹钟定了几个？",
          "The alarm did its best. The bed made a better offer. How many alarms do you set?",
        ],
      },
      ["热被窝的引力，科学家还没研究透。", "Science still can't explain the pull of a warm blanket."],
    ],
    after: [
      ["早晨的事，谁也别太认真。", "Nobody should be judged by their mornings."],
      ["昨晚几点睡的？", "What time did you go to bed?"],
    ],
    advice: [
      [
        "闹钟放到够不着的地方，旁边摆杯水，起来关了就喝。每天只提早十五分钟。",
        "Put the alarm out of reach with a glass of water next to it: turn it off, drink up. Move it forward by fifteen minutes at a time.",
      ],
    ],
  },
  {
    name: "slept-well",
    sound: "bright",
    noun: ["睡了个好觉", "your good night's sleep"],
    says: [
      ["太好了！睡饱的人，今天想拿这股劲干点什么？", "Wonderful! What will you do with all that energy?"],
      ["睡饱了，看什么都顺眼。", "Everything looks better after that."],
    ],
    after: [["今晚照着样子再来一回。", "Do exactly the same again tonight."]],
  },
  {
    name: "tired",
    sound: "hard",
    noun: ["累的事", "being so tired"],
    says: [
      [
        "累了就先坐下，鞋脱了。今天是什么最耗人？",
        "Then sit down and take your shoes off. What took the most out of you?",
      ],
      ["今天能不干的，都别干了。", "Whatever can wait, let it wait."],
    ],
    after: [
      ["嗯，难怪没电了。", "I see. No wonder you're running low."],
      ["是今天格外累，还是有一阵子了？", "Is it just today, or has it been a while?"],
      ["今晚什么都不用做好，躺着就行。", "You don't have to be good at anything tonight. Just lie down."],
      ["明天能晚一点起吗？", "Can you sleep in tomorrow?"],
      ["那今天就到这儿吧。", "Then let's call it a day."],
    ],
    advice: [
      [
        "今晚划掉一件事，早睡一小时，连着试三天。睡够了还累、过了两三个星期，就去看医生，抽个血查一查。",
        "Cross one thing off tonight and go to bed an hour early, three days running. If you sleep enough and it's still like this after two or three weeks, see a doctor and have your blood checked.",
      ],
    ],
  },
  {
    name: "wasted-day",
    sound: "even",
    noun: ["什么都没干的一天", "the day that went nowhere"],
    says: [
      [
        "这样的日子谁都有，不算你欠谁的。是真想歇，还是有件事在躲着？",
        "Everybody has days like that, and you don't owe anyone for it. Did you need the rest, or are you hiding from something?",
      ],
      ["空了一天，天也没塌。", "A whole day of nothing, and the world's still there."],
    ],
    after: [
      ["嗯，听明白了。那今天就算它歇业。", "I see. Then let's say today was closed for business."],
      ["有没有哪一小会儿，其实还挺舒服的？", "Was there any part of it that was actually nice?"],
    ],
    advice: [
      [
        "只做一件五分钟的：洗个脸，倒垃圾，下楼走一圈。做完想接着躺，也行。",
        "Do one thing that takes five minutes: wash your face, take out the trash, walk around the block. After that, you may lie down again.",
      ],
    ],
  },
  {
    name: "putting-off",
    sound: "even",
    noun: ["拖着的那件事", "the thing you keep putting off"],
    says: [
      {
        zen: [
          "开头那一下最沉。你躲的是哪一件？",
          "The first minute is the heaviest. Which one are you avoiding?",
        ],
        warm: [
          "人人都有这么一件，一看见就想去喝水。你躲的是哪一件？",
          "Everybody has one of those. Which one are you avoiding?",
        ],
        savage: [
          "为了不干这一件，人能把别的全干完。你躲的是哪一件？",
          "People have cleaned entire houses to avoid one small thing. Which one are you avoiding?",
        ],
      },
      ["它还在那儿等着，脾气真好。", "It's still waiting for you. Very patient of it."],
    ],
    after: [
      [
        "躲了这么久，它在你脑子里肯定比真的大。",
        "It's probably bigger in your head than it is in real life.",
      ],
      ["它最小的第一步是什么？", "What's the very smallest first step?"],
    ],
    advice: [
      [
        "只做两分钟，到点就能停。把要用的东西先摆出来，剩下的多半会接着做下去。",
        "Do two minutes of it. After that, you may stop. Put out what you need first, and you'll probably keep going.",
      ],
    ],
  },
  {
    name: "weight",
    sound: "even",
    noun: ["减肥的事", "your weight"],
    says: [
      [
        "跟自己的嘴较劲，最累。一天里，哪个钟点最难？",
        "Fighting your own appetite is hard work. What time of day is the worst?",
      ],
      ["秤只知道斤两，别的什么都不知道。", "A scale knows one number, and nothing else about you."],
    ],
    after: [
      ["馋归馋，很多时候人其实是累了。", "A lot of the time, people eat because they're tired."],
      ["你是想轻一点，还是想有劲一点？", "Is it about being lighter, or about feeling stronger?"],
      ["你今天已经想了它够久了。", "You've thought about it enough for one day."],
      ["有没有哪种动法，是你喜欢的？", "Is there a way of moving that you enjoy?"],
    ],
    advice: [
      [
        "先改喝的：一个月只喝水、茶和不加糖的咖啡。饭照吃，别饿着，晚饭后走十五分钟。",
        "Start with what you drink: a month of water, tea and coffee without sugar. Eat proper meals, don't starve, and walk fifteen minutes after dinner.",
      ],
      [
        "最难管的那顿，今天就想好吃什么，买回家。要是满脑子都是体重，或者吃完想吐掉，去看医生，这能治。",
        "Decide today what you'll eat at your hardest hour, and buy it. If your weight is all you think about, or you make yourself throw up, see a doctor. There's help for it.",
      ],
    ],
  },
  {
    name: "lost-weight",
    sound: "bright",
    noun: ["瘦下来的事", "the weight you've lost"],
    says: [
      ["是你一天天攒出来的，真好！哪一样最管用？", "Well done, that took a lot of days! What helped most?"],
      ["稳稳的，真不错！", "Look at that. Nice work!"],
    ],
    after: [
      ["膝盖肯定也在谢你。", "Your knees are probably thanking you."],
      ["身上最先觉得轻快的是哪儿？", "Where do you feel the difference most?"],
    ],
  },
  {
    name: "overate",
    sound: "even",
    noun: ["没忍住吃的那一顿", "what you ate"],
    says: [
      {
        zen: ["吃了就吃了。好吃吗？", "It's eaten. Was it good?"],
        warm: [
          "吃了就吃了，别再骂自己一顿。好吃吗？",
          "What's eaten is eaten, no need to scold yourself on top. Was it good?",
        ],
        savage: ["证据都进肚子了，谁也查不着。好吃吗？", "You've swallowed all the evidence. Was it good?"],
      },
      ["肚子有它自己的主意。", "Your stomach has a mind of its own."],
    ],
    onYes: ["那就不亏。", "Then it was worth it."],
    onNo: ["不好吃还吃完了，这才叫冤。", "And you finished it anyway. Now that's a shame."],
    after: [
      ["一顿而已，明天照常吃饭就行。", "It's one meal. Eat as usual tomorrow."],
      ["吃之前，是饿，还是烦？", "Were you hungry before, or just fed up?"],
    ],
    advice: [
      [
        "现在慢慢走十分钟，明天照常吃三顿，别饿着找补。心烦想吃的时候，先给一个人发条消息，十分钟后还想吃，就坐下来好好吃。",
        "Take a slow ten-minute walk, and eat normally tomorrow instead of making up for it. Next time it's stress, text somebody first. If you still want it in ten minutes, sit down and enjoy it.",
      ],
    ],
  },
  {
    name: "no-appetite",
    sound: "hard",
    noun: ["吃不下的事", "having no appetite"],
    says: [
      [
        "那就别逼自己吃一整顿，来两口温的也行。平时你最爱吃的是哪一口？",
        "Then never mind a whole meal. A few warm bites will do. What's the one thing you can nearly always eat?",
      ],
      ["喝点有味道的，汤也算一顿。", "Drink something with taste in it. Soup counts as a meal."],
    ],
    after: [
      ["嗯，心里有事的时候，胃最先知道。", "I see. When something's wrong, the stomach often knows first."],
      ["是真不饿，还是一个人吃没意思？", "Are you really not hungry, or is it no fun to eat alone?"],
    ],
    advice: [
      [
        "少量多次：半碗粥、一根香蕉、一杯酸奶，放在手边。一个星期了还吃不下，或者瘦得快，就去看医生。",
        "Little and often: half a banana, some yogurt, soup, all within reach. If it's been a week, or you're losing weight, see a doctor.",
      ],
    ],
  },
  {
    name: "looks",
    sound: "hard",
    noun: ["长相的事", "how you look"],
    says: [
      [
        "这么看自己，一定很难受。最近有谁说了什么吗？",
        "It hurts to look at yourself that way. Did somebody say something?",
      ],
      [
        "我看不见你的样子，可你这个人不止是样子。",
        "I can't see you, but there's a lot more to you than a picture.",
      ],
    ],
    onYes: ["那话说明不了你，只说明了说话的人。", "That says something about them and nothing about you."],
    onNo: [
      "那就是你自己在挑，谁也没你挑得狠。",
      "Then it's your own eyes being harsh. Nobody else looks that closely.",
    ],
    after: [
      ["喜欢你的人，看你的时候不是在挑毛病。", "People who like you don't look at you to find mistakes."],
      [
        "你最喜欢的人，是因为长相才喜欢的吗？",
        "Think of the person you like best. Is it their looks you like?",
      ],
      [
        "照镜子的时候，谁都只看见不满意的那一块。",
        "In a mirror, everybody finds the one thing they don't like.",
      ],
      ["这话是最近才冒出来的，还是跟了你很久？", "Is that a new thought, or an old one?"],
    ],
    advice: [
      [
        "这个星期跟镜子停战，照一遍就走。有人说你，就平平地回一句：“我的样子不用你操心。”老有人说，就告诉向着你的人；还在上学的，告诉爸妈或者老师。",
        "Call a truce with the mirror this week: one look, then go. If somebody comments: “My looks aren't your business.” If it keeps happening, tell somebody who's on your side. If you're still in school, make it a parent or a teacher.",
      ],
    ],
  },
  {
    name: "exercise",
    sound: "even",
    noun: ["锻炼的事", "exercise"],
    says: [
      {
        zen: [
          "出门那一步最难，别的都容易。哪种动法你最喜欢？",
          "The way out the door is the longest part. What kind of moving do you like best?",
        ],
        warm: [
          "最难的总是出门那一步，人人都这样。哪种动法你最喜欢？",
          "Getting out the door is the hard part, for everybody. What kind of moving do you like best?",
        ],
        savage: [
          "沙发是个强劲的对手，从来不用热身。哪种动法你最喜欢？",
          "The couch is a strong opponent, and it never has to warm up. What kind of moving do you like best?",
        ],
      },
      ["动一点算一点，歇着也算在里头。", "Every little bit counts, and so does the rest in between."],
    ],
    after: [
      ["不一定非要出一身汗才算。", "It doesn't have to hurt to be exercise."],
      ["有没有人能跟你约着一起？", "Is there anybody who'd do it with you?"],
    ],
    advice: [
      [
        "先定小的：今晚走十分钟，鞋现在就摆到门口。再约一个人，放别人鸽子，比放自己鸽子难。",
        "Start small: a ten-minute walk tonight, with your shoes by the door right now. Then make it a date with somebody. It's harder to stand up a friend than yourself.",
      ],
    ],
  },
  {
    name: "smoking",
    sound: "hard",
    noun: ["戒烟的事", "quitting smoking"],
    says: [
      [
        "这东西抓人抓得紧，难是真的难。一天里，哪一根最难不抽？",
        "It has a strong grip, so no wonder it's hard. Which one of the day would be the hardest to skip?",
      ],
      ["多试几回才戒成的人，多得很。", "Most people who quit needed several tries."],
    ],
    after: [
      ["抽不抽，我都不念叨你。", "Every one you skip counts."],
      ["你最想戒，是为了谁，为了什么？", "What would you be quitting for, or who?"],
    ],
    advice: [
      [
        "定一个两周以内的日子，那天起一根不抽，告诉两个人。瘾头上来就几分钟：喝杯冰水，刷个牙，下楼走一圈。",
        "Pick a day within two weeks, stop completely, and tell two people. A craving only lasts a few minutes: ice water, brush your teeth, once around the block.",
      ],
      [
        "去药店问戒烟贴，用了戒成的人更多。怀孕、心脏不好、平时吃药的，先问医生。",
        "Ask a pharmacist about patches or gum. More people make it with them. If you're pregnant, have a heart condition or take medicine, ask a doctor first.",
      ],
    ],
  },
  {
    name: "drinking",
    sound: "hard",
    noun: ["喝酒的事", "the drinking"],
    says: [
      [
        "这东西端起来容易，放下难。一般什么时候最想喝？",
        "A glass is easy to pick up and hard to put down. When do you want one most?",
      ],
      ["你肯说出来，就是在意了。", "It's good that you're talking about it."],
    ],
    after: [
      ["嗯，我不说教。", "I see. No lecture from me."],
      ["不喝的那些晚上，你都干什么？", "What do you do on the evenings without it?"],
    ],
    advice: [
      [
        "先定几天不喝，写在日历上。有人劝酒，就说“我今晚开车”。每天都喝、喝得多的，别一下子全停，先问医生怎么停才安全。",
        "Mark your dry days on the calendar. At a party, hold a soda and say, “I'm driving.” If you drink a lot every day, don't stop all at once. Ask a doctor how to do it safely.",
      ],
    ],
  },
  {
    name: "clean-streak",
    sound: "bright",
    noun: ["戒掉的事", "how long you've held out"],
    says: [
      ["真了不起，头几关你都过来了！最难的是哪一天？", "That's huge, well done! Which day was the hardest?"],
      ["还在坚持，真行！", "Still going strong! Good for you."],
    ],
    after: [
      ["这些日子，都是你自己挣来的。", "You earned every one of those days."],
      ["省下的钱，打算买点什么？", "What will you do with the money you've saved?"],
    ],
  },
  {
    name: "bad-nights",
    sound: "hard",
    noun: ["睡不好的事", "sleeping badly"],
    says: [
      [
        "没睡好，白天什么都重一点。是睡不进去，还是老醒？",
        "Everything's heavier without sleep. Is it falling asleep that's hard, or staying asleep?",
      ],
      ["觉不够的日子，事情能少就少。", "On so little sleep, do as little as you can get away with."],
    ],
    after: [
      ["嗯，难怪白天没劲。", "I see. No wonder the days feel long."],
      ["是从什么时候开始的，那阵子有什么变了？", "When did it start, and did anything change around then?"],
    ],
    advice: [
      [
        "每天同一个点起床，周末也是。下午不喝咖啡，白天不补觉，醒着超过二十分钟就起来坐会儿。几个星期都这样，就去看医生，有办法治。",
        "Get up at the same time every day, weekends, too. No coffee after lunch, no naps, and if you're awake for twenty minutes, get up for a while. If it's been weeks, see a doctor. It can be treated.",
      ],
    ],
  },
  {
    name: "food-rules",
    sound: "hard",
    noun: ["忌口的事", "what you can't eat"],
    says: [
      [
        "看着别人吃，最馋。你最舍不得的是哪一样？",
        "It's hardest when others are eating it right next to you. What do you miss most?",
      ],
      ["天天三顿都要想着这个，是挺烦的。", "Three meals a day, and you have to think about it every time."],
    ],
    after: [
      ["嗯，这一口谁都舍不得。", "I see. Anybody would miss that."],
      [
        "家里人跟着你一起吃，还是各吃各的？",
        "Do the people at home eat the same, or does everybody have their own?",
      ],
    ],
    advice: [
      [
        "多半不是全不能吃，是吃多少、跟什么一起吃。挂个营养科，带上你平时爱吃的单子，问：“这几样我怎么吃？”",
        "Often it isn't “never”, it's how much and with what. Ask your doctor for a dietitian, bring a list of what you love, and say, “How can I still have these?”",
      ],
    ],
  },
  {
    name: "allergy",
    sound: "even",
    noun: ["过敏的事", "your allergies"],
    says: [
      [
        "鼻子眼睛一起闹，真折腾人。在屋里好一点吗？",
        "All that itching and sneezing wears anybody out. Is it any better indoors?",
      ],
      ["纸巾放手边，慢慢说。", "Keep the tissues close. There's no hurry."],
    ],
    onYes: ["那今天就多在屋里待会儿。", "Then stay in for a while today."],
    onNo: [
      "那就是家里也有，枕头和窗帘最会藏。",
      "Then some of it's inside as well. Pillows and curtains are good at hiding it.",
    ],
    after: [
      ["它一阵一阵的，这一阵会过去。", "It'll calm down again."],
      ["什么时候最厉害，早上还是晚上？", "When is it worst, in the morning or at night?"],
    ],
    advice: [
      [
        "出门戴口罩，回家先洗脸换衣服，枕套勤换。药店问一句：“哪种过敏药不犯困？”喘起来、喉咙发紧，马上去急诊。",
        "Wear a mask outside, wash your face and change when you get home, and wash your pillowcase often. Ask a pharmacist, “Which allergy pill won't make me sleepy?” If you wheeze or your throat gets tight, get emergency help.",
      ],
    ],
  },
  {
    name: "hangover",
    sound: "even",
    noun: ["昨晚那顿酒", "last night's drinks"],
    says: [
      [
        "当晚高兴，第二天算账。水喝了吗？",
        "Fun at night, and the bill comes in the morning. Have you had any water?",
      ],
      ["今天什么都慢慢来。", "Take everything slowly today."],
    ],
    onYes: ["好，再来一杯，慢慢喝。", "Good. Have another one, slowly."],
    onNo: ["那先去倒一杯，我等你。", "Then get a glass first. I'll wait."],
    after: [
      [
        "下午会比上午好，明天会比下午好。",
        "The afternoon will be better than the morning, and tomorrow better still.",
      ],
      ["昨晚至少开心吗？", "Was it a good night, at least?"],
    ],
    advice: [
      [
        "喝水，吃点咸的热的，接着睡，今天别开车。昨晚要是发了不该发的，就补一句：“昨晚喝多了，抱歉。”",
        "Water, something salty and warm, more sleep, and no driving today. If you sent something silly: “I'd had too much last night. Sorry about that.”",
      ],
    ],
  },
  {
    name: "nervous",
    sound: "hard",
    noun: ["紧张的事", "being nervous"],
    says: [
      [
        "心跳快，是因为你在乎。最怕的是哪一刻？",
        "Your heart's racing because it matters to you. Which moment are you dreading most?",
      ],
      ["肩膀先放下来，呼口长气。", "Drop your shoulders, and let out a long breath."],
    ],
    after: [
      [
        "嗯。最慌的是开头那一下，一开始就好了。",
        "I see. The worst part is just before. Once you've started, it gets better.",
      ],
      ["有谁能在旁边给你撑个场？", "Will anybody be there who's on your side?"],
      [
        "最坏会怎么样？说出来，常常就小了。",
        "What's the worst that could happen? It often shrinks when you say it.",
      ],
      ["等过去了，你想怎么犒劳自己？", "What will you treat yourself to when it's over?"],
    ],
    advice: [
      [
        "慢慢呼口长气，比吸气长，做五回。只把第一句背熟，万一卡住，就说：“我有点紧张，重来一下。”大家都会站你这边。",
        "Breathe out slowly, longer than in, five times. Learn just your first sentence by heart. If you get stuck: “I'm a little nervous, let me start again.” Everybody will be rooting for you.",
      ],
      [
        "提前十分钟到，慢慢呼气，找到最和气的那张脸，看着那个人说。",
        "Be there ten minutes early, breathe out slowly, find the friendliest face, and talk to that one.",
      ],
    ],
  },
  {
    name: "anxious",
    sound: "hard",
    noun: ["心里发慌的事", "the anxiety"],
    says: [
      [
        "心里没着没落的，真不好受。先慢慢呼口气。它是刚来，还是一天都在？",
        "That's a horrible feeling. Breathe out slowly. Did it just start, or has it been there all day?",
      ],
      ["这种慌是一阵一阵的，会退。", "It comes in waves, and this one will go, too."],
    ],
    after: [
      ["嗯，我在，不着急说。", "I see. I'm here, and there's no hurry."],
      ["这会儿你在哪儿，坐着还是站着？", "Where are you right now, sitting or standing?"],
      ["脚踩实了，慢慢呼气。", "Feet flat on the floor, and breathe out slowly."],
      ["它来的时候，你一般怎么办？", "What do you usually do when it comes?"],
      ["不用把它赶走，它自己会走。", "You don't have to chase it off. It leaves by itself."],
    ],
    advice: [
      [
        "吸气数四下，呼气数六下，做十回。再说出五样看得见的东西。胸口疼、喘不上气又不退，别猜，打急救电话。",
        "Breathe in for four and out for six, ten times. Then name five things you can see. If your chest hurts, or you can't get air and it doesn't pass, don't guess. Call an ambulance.",
      ],
      [
        "常这样的话，这星期约个医生，就说：“我老是心慌，影响过日子了。”这个能治。",
        "If it happens a lot, see a doctor this week and say, “I get anxious, and it's getting in the way.” It can be treated.",
      ],
    ],
  },
  {
    name: "overthinking",
    sound: "hard",
    noun: ["停不下来想的事", "what keeps going around in your head"],
    says: [
      [
        "脑子一直转，比干活还累。转来转去，回到的是哪一件？",
        "A head that won't stop is more tiring than work. What does it keep coming back to?",
      ],
      ["想了这么多遍，它也没变样。", "You've been over it so many times, and it hasn't changed."],
    ],
    after: [
      ["嗯。它是已经发生了，还是怕它发生？", "I see. Has it happened, or are you afraid it might?"],
      ["说出来一遍，总比在里头转一百遍强。", "Saying it once beats thinking it a hundred times."],
    ],
    advice: [
      [
        "拿张纸写下来，分两堆：能办的，写上明天几点办；办不了的，写完折起来。",
        "Write it all down in two lists. For what you can do something about, note when you'll do it tomorrow. Fold up the rest.",
      ],
      [
        "给担心定个钟点，每天下午五点，一刻钟。别的时候冒出来，就跟它说：五点再谈。",
        "Give your worries an appointment: five in the afternoon, fifteen minutes. If they show up early, tell them to come back at five.",
      ],
    ],
  },
  {
    name: "spooked",
    sound: "even",
    noun: ["害怕的事", "what scares you"],
    says: [
      [
        "怕这个的人多着呢，不丢人。我陪你说会儿话。",
        "Lots of people are scared of that. I'll keep you company for a while.",
      ],
      ["不急着勇敢，慢慢来。", "You don't have to be brave about it."],
    ],
    after: [
      ["你从小就怕，还是后来才怕的？", "Have you always been scared of it, or did it start later?"],
      ["说出来以后，它就小了一点。", "It shrinks a little once you've said it out loud."],
    ],
    advice: [
      [
        "先把灯打开，给一个人打电话，开着免提聊别的。想慢慢不怕，就从最轻的一级开始，待到心跳慢下来再走。",
        "Turn on a light, call somebody, and talk about something else on speaker. To get over it, start with the mildest version and stay until your heart slows down.",
      ],
    ],
  },
  {
    name: "embarrassed",
    sound: "even",
    noun: ["丢脸的那件事", "the embarrassing thing"],
    says: [
      {
        zen: [
          "这一下，你记十年，别人记十分钟。当时你怎么接的？",
          "You'll remember it for ten years, everybody else for ten minutes. What did you do then?",
        ],
        warm: [
          "哎呀，脸都替你热了。过两天就只剩好笑了。当时你怎么接的？",
          "Oh no! In a few days only the funny part will be left. What did you do then?",
        ],
        savage: [
          "恭喜，以后饭桌上永远有故事讲了。当时你怎么接的？",
          "Congratulations, you'll never run out of dinner stories. What did you do then?",
        ],
      },
      ["这种事，过一年就是最好笑的那段。", "In a year, that'll be your best story."],
    ],
    after: [
      [
        "你要是听朋友讲这事，早就笑着拍桌子了。",
        "If a friend told you this, you'd laugh and like them more.",
      ],
      ["现在想起来，还脸红吗？", "Do you still go red when you think of it?"],
    ],
    advice: [
      [
        "明天先开口，自己说：“昨天那一下，让大家见笑了。”说完就聊正事。发错了消息，就回一句：“发错了，不好意思。”",
        "Mention it first tomorrow: “Well, that was graceful of me.” Then talk about something else. For a wrong message: “Sorry, that wasn't meant for you.”",
      ],
    ],
  },
  {
    name: "guilty",
    sound: "hard",
    noun: ["过意不去的那件事", "what you feel bad about"],
    says: [
      [
        "你还在为这个难受，说明你把人放在心上。对方知道你怎么想吗？",
        "It still bothers you, and that says something good about you. Do they know how you feel about it?",
      ],
      ["这事在你心里还没过去。", "It's still weighing on you."],
    ],
    onYes: ["那最难的一句，已经说了。", "Then the hardest part's been said."],
    onNo: ["那还来得及让人知道。", "Then there's still time to tell them."],
    after: [
      ["做错一件事，跟是个坏人，差得远。", "Doing one thing wrong is a long way from being a bad person."],
      ["要是能重来一次，你会改哪一句、哪一步？", "If you could do it again, which part would you change?"],
      ["对方要是知道你这么想，说不定会松口气。", "They might be relieved to know how you feel."],
      [
        "嗯，你已经记住了，下回就不一样。",
        "You won't forget it, and that's why next time will be different.",
      ],
    ],
    advice: [
      [
        "今天就说，短一点：“那件事是我不对，对不起。我想补上。”别解释，别加“但是”，然后听对方说。",
        "Say it today, and keep it short: “That was wrong of me, and I'm sorry. I'd like to make it right.” No “but”. Then listen.",
      ],
    ],
  },
  {
    name: "snapped",
    sound: "hard",
    noun: ["发火那件事", "losing your temper"],
    says: [
      [
        "火一下子上来，完了自己最难受。点着它的是哪一句？",
        "It flares up, and then you're the one who feels awful. What set it off?",
      ],
      ["这阵子你大概一直绷着。", "You must have been wound up for a while."],
    ],
    after: [
      ["火大的时候，底下常常是累，或者委屈。", "Under a temper there's often somebody tired or hurt."],
      ["现在气消了，还是还有一点？", "Has it worn off, or is some of it still there?"],
    ],
    advice: [
      [
        "等静下来就去说：“刚才我不该吼，对不起。”那件事另找时间谈。下次火一上来，先说“我出去五分钟”，就走。",
        "Once it's quiet, say, “I shouldn't have yelled. I'm sorry.” Keep the argument for another time. When you feel it coming again, say, “I need five minutes,” and go.",
      ],
    ],
  },
  {
    name: "angry",
    sound: "hard",
    noun: ["让你生气的事", "what made you angry"],
    says: [
      ["来，说，先别管好不好听。到底怎么回事？", "Go on, let it out. It needn't be polite. What happened?"],
      ["接着说，我不劝你消气。", "Keep going. I won't tell you to calm down."],
    ],
    after: [
      ["换谁都得窝火。", "Anybody would be annoyed."],
      ["最气的是哪一句、哪一下？", "Which part of it got you the most?"],
      ["换了我，我也憋不住。", "I'd have trouble keeping that in, too."],
      ["现在消了一点没有？", "Has it cooled down a little by now?"],
    ],
    advice: [
      [
        "先去走快一点的十分钟，或者把想骂的全写下来，不发。明天再看，挑一句要说的，当面说。",
        "Walk fast for ten minutes, or write down everything you'd like to shout, and don't send it. Tomorrow, pick the one sentence worth saying, and say it.",
      ],
    ],
  },
  {
    name: "low",
    sound: "hard",
    noun: ["心情不好的事", "feeling low"],
    says: [
      [
        "那就不用装开心。是一件事压着，还是哪儿都不对劲？",
        "Then you needn't act cheerful with me. Is it one thing, or is everything off?",
      ],
      ["那今天少要求自己一点。", "Then ask a little less of yourself today."],
    ],
    after: [
      ["嗯，不用讲得清楚，想到哪儿说到哪儿。", "I see. It needn't make sense. Just say it as it comes."],
      ["今天吃东西了吗，出过门吗？", "Have you eaten today, or been outside?"],
      ["有的日子就是灰的，不怪你。", "Some days are just gray. You didn't do anything wrong."],
      ["今天有没有哪一刻，好过一点？", "Was there a moment today that was a little better?"],
      ["不用急着好起来。", "You don't have to feel better right away."],
    ],
    advice: [
      [
        "先做三样小的：吃口热的，洗个热水澡，出门走到路口再回来。再给一个人发一句：“今天有点丧，陪我聊两句？”",
        "Three small things: something hot to eat, a shower, and a walk to the corner and back. Then text somebody: “Kind of a blue day. Got a minute to talk?”",
      ],
      [
        "要是两个星期了天天这样，就去看医生，直接说：“我高兴不起来。”这不是矫情，能治。",
        "If it's been most days for two weeks, see a doctor and say just that: “I've been low, and it won't lift.” It can be treated.",
      ],
    ],
  },
  {
    name: "crying",
    sound: "hard",
    noun: ["哭的事", "the crying"],
    says: [
      ["哭吧，不用忍，也不用马上说清楚。", "Then cry. You don't have to hold it back, or explain it."],
      ["纸巾拿着，不着急。", "Get some tissues. There's no hurry."],
    ],
    after: [
      ["是憋了很久的，还是今天才有的？", "Has it been building up, or is it from today?"],
      [
        "哭过以后会累，喝口水，坐一会儿。",
        "Crying makes you tired. Have some water and sit down for a while.",
      ],
    ],
    advice: [
      [
        "凉毛巾敷眼睛十分钟，能消不少。再找一个人抱一下，或者打个电话，不用说为什么。好些天都这样，就去看医生。",
        "A cold washcloth on your eyes for ten minutes helps a lot. Then find somebody for a hug or a call. You needn't say why. If it's like this for days on end, see a doctor.",
      ],
    ],
  },
  {
    name: "not-good-enough",
    sound: "hard",
    noun: ["怀疑自己的事", "doubting yourself"],
    says: [
      [
        "你对自己，比对谁都狠。是哪件事让你这么想的？",
        "You're harder on yourself than on anybody else. What made you think that?",
      ],
      ["换成朋友，你肯定舍不得这么说。", "You'd never talk to a friend like that."],
    ],
    after: [
      ["嗯。那是一件事，不是你整个人。", "I see. That's one thing, though. It isn't all of you."],
      ["上一次有人谢你，是为了什么？", "What was the last thing somebody thanked you for?"],
      ["慢一点学会的，也是学会。", "Learning it slowly still counts as learning it."],
    ],
    advice: [
      [
        "今天答应自己一件很小的事，做到它，晚上记下来。一周就有七件，都是你做成的。",
        "Promise yourself something tiny today, do it, and write it down tonight. In a week you'll have seven things you did.",
      ],
      [
        "去问最喜欢你的那个人：“你觉得我哪一点好？”把答的话存下来。",
        "Ask the person who likes you best, “What do you like about me?” Keep the answer where you can find it.",
      ],
    ],
  },
  {
    name: "nobody-likes-me",
    sound: "hard",
    noun: ["觉得没人喜欢你的事", "feeling that nobody likes you"],
    says: [
      ["这种感觉真不好受。今天出了什么事，让你这么想？", "That's a lonely feeling. What happened today?"],
      ["在我这儿，你说一句，我就回一句。", "Here, at least, you'll always get an answer."],
    ],
    after: [
      [
        "嗯。这种时候，人只记得那些没理你的。",
        "I see. On days like this, one only remembers the people who looked away.",
      ],
      ["跟谁在一起的时候，你最不用装？", "Who's the person you can be most yourself with?"],
    ],
    advice: [
      [
        "今天挑一个人，问一件对方的小事：“你那个考试怎么样了？”被记得的人，会记得你。要是有人故意晾着你，告诉一个大人或者你信得过的人。",
        "Pick one person today and ask about something of theirs: “How did your test go?” People remember who remembers them. If somebody's shutting you out on purpose, tell a grown-up or someone you trust.",
      ],
    ],
  },
  {
    name: "comparing",
    sound: "hard",
    noun: ["跟别人比的事", "comparing yourself"],
    says: [
      [
        "这一比，自己的日子就不香了。你最羡慕的是哪一样？",
        "One look at somebody else's life, and your own seems smaller. What is it you envy most?",
      ],
      ["心里酸一下，不算坏人。", "A little envy doesn't make you a bad person."],
    ],
    after: [
      [
        "嗯。人家晒出来的是最好的那一天，不是每天。",
        "I see. People show their best day. You're comparing it with all of yours.",
      ],
      ["要是没人看见，你还想要它吗？", "Would you still want it if nobody could see that you had it?"],
    ],
    advice: [
      [
        "把让你最难受的三个人先设成不看，一个月。再从羡慕的那样里挑一小块，这星期做一小时。",
        "Mute the three people who make you feel worst, for a month. Then take a small piece of what you envy, and give it an hour this week.",
      ],
    ],
  },
  {
    name: "overwhelmed",
    sound: "hard",
    noun: ["压着你的那一堆事", "everything on your plate"],
    says: [
      [
        "这么多都堆在你一个人身上，难怪喘不过气。今天躲不掉的是哪一件？",
        "That's a lot for one person. Which one can't wait until tomorrow?",
      ],
      ["你不是慢，是事情太多。", "You aren't slow. It's just too much."],
    ],
    after: [
      ["嗯，一次只管一件，别的排着队。", "All right. The others can stand in line."],
      ["这里头，有哪一件能交给别人？", "Is there anything in there that somebody else could do?"],
      ["有哪一件，其实可以不做？", "Is there one you could simply not do?"],
      ["先喝口水，天塌不了。", "Have a sip of water first. None of it runs away."],
    ],
    advice: [
      [
        "全写到一张纸上，圈出今天非做不可的一件，先做它十分钟。再挑一件，发给能帮忙的人：“这个你来行吗？”",
        "Write it all on one sheet. Circle the one thing that has to happen today, and give it ten minutes. Then pick another and text somebody, “Could you take this one?”",
      ],
    ],
  },
  {
    name: "homesick",
    sound: "hard",
    noun: ["想家的事", "being homesick"],
    says: [
      [
        "离得远，是会一阵一阵地想。这会儿最想的是哪一样？",
        "That's hard when you're far away. What do you miss most right now?",
      ],
      ["有地方可想，说明那儿好。", "It must be a good place to miss."],
    ],
    after: [
      ["嗯，听着就想回去看看。", "I see. That would make anybody want to go back."],
      ["下次回去是什么时候，定了吗？", "Do you know yet when you'll be back?"],
      ["那边现在几点？", "What time is it there now?"],
      ["想家的人，心里都装着个好地方。", "You only miss a place that was good to you."],
    ],
    advice: [
      [
        "今晚照家里的做法做一样吃的，开着视频做，让他们在那头指挥。再在这边找一家常去的小店，去到他们认识你。",
        "Cook something from home tonight, with somebody there telling you how over video. And find one place here to go every week, until they know your face.",
      ],
    ],
  },
  {
    name: "no-direction",
    sound: "hard",
    noun: ["往哪儿走的事", "where you're headed"],
    says: [
      [
        "不知道往哪儿走的时候，好多人都有过，只是不说。上次忙到忘了看手机，你在忙什么？",
        "Lots of people feel that way and don't mention it. What were you doing the last time you forgot about your phone?",
      ],
      ["没想清楚也没关系，这个没有截止日期。", "It needn't be clear yet. There's no deadline on this."],
    ],
    after: [
      [
        "嗯。不用一下子想到老，想到明年春天就够。",
        "I see. You needn't plan to the end. Next spring is far enough.",
      ],
      ["你偷偷羡慕的，是谁的日子？", "Whose life do you secretly envy?"],
    ],
    advice: [
      [
        "这个月只试一样：报一节试听课，或者请一个干那行的人喝杯咖啡，问问平常的一天什么样。",
        "Try one thing this month: a single class, or coffee with somebody who does what you're curious about. Ask what an ordinary day is like.",
      ],
    ],
  },
  {
    name: "saying-no",
    sound: "hard",
    noun: ["说“不”的事", "saying no"],
    says: [
      [
        "嘴比心快，答应完自己受罪。上一回应下的是什么？",
        "The yes is out before you've had time to think. What was the last thing you agreed to?",
      ],
      ["你把自己排到最后了。", "You keep coming last on your own list."],
    ],
    after: [
      ["嗯。肯帮忙是好事，可你也算一个人。", "I see. It's good to be kind, and you count as people, too."],
      ["要是说了“不”，你猜会怎么样？", "What do you think would happen if you said no?"],
    ],
    advice: [
      [
        "短一点，不用找理由：“谢谢你想到我，这次我去不了。”当面说不出口，就先说：“我看下安排，晚上回你。”",
        "Keep it short, without reasons: “Thanks for thinking of me. I can't this time.” If you can't say it on the spot: “Let me check, I'll tell you tonight.”",
      ],
      [
        "已经答应了的，今天就说，越早越好：“我答应得太快了，这次不行，对不起。”",
        "If you've already said yes, take it back today, the sooner the better: “I answered too fast. I can't after all, I'm sorry.”",
      ],
    ],
  },
  {
    name: "what-they-think",
    sound: "hard",
    noun: ["别人怎么看你的事", "what others think"],
    says: [
      [
        "什么都接收得到，是挺累的。你最在意谁怎么看你？",
        "Picking up on everything is tiring. Whose opinion matters most to you?",
      ],
      ["感觉灵，不算毛病。", "Being sensitive isn't a fault."],
    ],
    after: [
      [
        "嗯。别人大半的时间，在操心自己的头发。",
        "I see. Most people spend the day worrying about their own hair.",
      ],
      ["对方真说了什么，还是你猜的？", "Did they actually say it, or is it a guess?"],
    ],
    advice: [
      [
        "猜不准的，就直接问一句：“你今天好像不太高兴，跟我有关系吗？”十回有九回，答案是没睡好。",
        "Instead of guessing, ask: “You seemed a little off today. Was it something I did?” Nine times out of ten, they just slept badly.",
      ],
    ],
  },
  {
    name: "shy",
    sound: "even",
    noun: ["怕跟人打交道的事", "being shy"],
    says: [
      {
        zen: [
          "不说话也是一种待着。跟谁在一起，你话最多？",
          "Being quiet is a way of being there, too. Who do you talk most with?",
        ],
        warm: [
          "好多人都这样，只是都躲在家里，谁也没碰见谁。跟谁在一起，你话最多？",
          "There are lots of you. You just never meet, because you're all at home. Who do you talk most with?",
        ],
        savage: [
          "社恐大会要是真开了，没一个人会到场。跟谁在一起，你话最多？",
          "If shy people held a convention, nobody would show up. Who do you talk most with?",
        ],
      },
      ["躲一躲也行，人群又不会跑。", "Hiding is allowed. The crowd will still be there."],
    ],
    after: [
      ["跟我不用寒暄，想走就走。", "No small talk needed here, and you can leave whenever you like."],
      ["最难的是开头，还是找机会溜？", "What's harder, starting a conversation or getting away?"],
    ],
    advice: [
      [
        "备三句就够：“你怎么认识他们的？”“最近忙什么？”“那个好吃吗？”待半小时就能走，先跟自己说好。",
        "Three questions will do: “How do you know everybody here?” “What are you up to these days?” “Is that any good?” And decide beforehand that you may leave after half an hour.",
      ],
    ],
  },
  {
    name: "regret",
    sound: "hard",
    noun: ["后悔的那件事", "what you regret"],
    says: [
      [
        "那时候的你，还不知道现在这些。放不下的是哪一步？",
        "You didn't know then what you know now. Which part of it can't you let go of?",
      ],
      ["有些事，隔一阵就会回来一趟。", "Some things come back every now and then."],
    ],
    after: [
      ["嗯，换谁都会回头看。", "I see. Anybody would look back at that."],
      ["里头有没有哪一小块，现在还补得上？", "Is there any small part of it you could still put right?"],
    ],
    advice: [
      [
        "写两行：哪一部分已经定了，哪一部分还能动。能动的那部分，这星期做第一步，哪怕只是打听一下。",
        "Write two lines: what's settled, and what can still be changed. Take the first step on the second one this week, even if it's only asking around.",
      ],
    ],
  },
  {
    name: "torn",
    sound: "even",
    noun: ["拿不定主意的事", "making up your mind"],
    says: [
      [
        "两边都舍不得，才会这么难。是在哪两样中间？",
        "It's hard because there's something good on both sides. What are you choosing between?",
      ],
      ["没定也行，先放一晚。", "You don't have to know today. Let it sit overnight."],
    ],
    after: [
      [
        "嗯。有没有一边，你说的时候声音亮一点？",
        "I see. Does one of them make you sound happier when you talk about it?",
      ],
      ["最晚什么时候要定？", "When do you have to decide?"],
    ],
    advice: [
      [
        "抛个硬币，不看结果，看它在空中的时候你盼哪一面。再睡一晚，明天中午以前定。",
        "Toss a coin, and notice which side you're hoping for while it's in the air. Sleep on it, and decide by noon tomorrow.",
      ],
    ],
  },
  {
    name: "therapy",
    sound: "even",
    noun: ["看心理咨询的事", "therapy"],
    says: [
      [
        "肯去跟人说这些，要点勇气。你最希望变好的是哪一样？",
        "It takes nerve to talk to somebody about these things. What would you most like to get out of it?",
      ],
      ["这条路慢，你在走，挺好。", "It's slow, and you're sticking with it. Good."],
    ],
    after: [
      ["嗯，聊这种事很费力气，那天别排别的。", "I see. It takes a lot out of you, so keep those days light."],
      ["在那儿，你说得出心里话吗？", "Can you say what you really think in there?"],
    ],
    advice: [
      [
        "想到这儿了，就去试一次。第一句说：“我也不知道从哪儿讲起。”他们会接。先问医院心理科或者学校的老师；见三次还不合适，就换，直接说也没关系。",
        "If you're wondering, try it once. “I don't know where to start” is a perfectly good first sentence. Ask your doctor, school or insurance for names. If it doesn't fit after three sessions, you can switch.",
      ],
    ],
  },
  {
    name: "better-again",
    sound: "bright",
    noun: ["好起来的事", "feeling better"],
    says: [
      ["太好了，真替你松口气！现在最想干什么？", "I'm so glad! What do you feel like doing now?"],
      ["越来越好，听着就高兴。", "Better and better! That's good to hear."],
    ],
    after: [
      [
        "慢慢来，不用一天就把落下的全补上。",
        "Take it easy, though. You don't have to catch up on everything in a day.",
      ],
    ],
  },
  {
    name: "proud",
    sound: "bright",
    noun: ["你做成的那件事", "what you did"],
    says: [
      ["真棒，这是你自己挣来的！最难的是哪一下？", "Well done, that was all you! What was the hardest part?"],
      ["今天的你真厉害！", "That's really something!"],
    ],
    after: [
      [
        "把今天记下来，下回心虚的时候翻出来看。",
        "Write this one down, and read it next time you doubt yourself.",
      ],
      ["谁听了会最高兴？", "Who'd be happiest to hear it?"],
      ["这个要讲给所有人听。", "Tell everybody. I would."],
      ["下一个想试什么？", "What would you like to try next?"],
    ],
  },
  {
    name: "good-mood",
    sound: "bright",
    noun: ["心情好的事", "your good mood"],
    says: [
      {
        zen: ["真好，就这样待着。是从哪一刻开始的？", "Good. Stay there for a while. When did it start?"],
        warm: ["真好，听着我也高兴！是从哪一刻开始的？", "How lovely! When did it start?"],
        savage: [
          "哟，有人发光，省电了。是从哪一刻开始的？",
          "Look at you, glowing and saving electricity. When did it start?",
        ],
      },
      ["那就多高兴一会儿！", "Then make the most of it!"],
    ],
    after: [
      ["不用找原因，高兴就行。", "It doesn't need a reason."],
      ["这份好心情，今天想分给谁？", "Who's going to get some of it today?"],
    ],
  },
  {
    name: "in-treatment",
    sound: "hard",
    noun: ["你的治疗", "your treatment"],
    says: [
      [
        "治疗本身就够累人的了。今天身上怎么样？",
        "That takes a lot out of anybody. How are you feeling today?",
      ],
      ["又熬过一次，不容易。", "One more behind you. That's no small thing."],
    ],
    after: [
      ["累了就躺着，话可以躺着说。", "Lie down if you're tired. You can talk to me lying down."],
      ["去的时候，有人陪着吗？", "Does somebody go with you?"],
      ["这些小事，撑人的就是它们。", "It's often the little things that get you through."],
      ["后面还有几次？", "How many are left?"],
    ],
    advice: [
      [
        "今天就给科室护士打个电话：“这几天最难受的是这一样，别人是怎么缓过来的？”他们听得多，办法也多。发烧、发冷，或者吃不下喝不下，马上联系医院。",
        "Call your treatment nurse today: “This is what bothers me most. What helps other people?” They've heard it all. With a fever or chills, or if you can't keep anything down, call right away.",
      ],
      [
        "把每天最难受的钟点记下来，下次带去给医生看。",
        "Write down when in the day it's worst, and take that along next time.",
      ],
    ],
  },
  {
    name: "googling-symptoms",
    sound: "hard",
    noun: ["网上查病的事", "looking it up online"],
    says: [
      [
        "网上查病，查到的总是最坏的那个。你查的是什么？",
        "The internet always comes up with the worst one. What were you looking up?",
      ],
      ["越查越怕，人人都这样。", "It gets scarier with every click. That happens to everybody."],
    ],
    after: [
      ["网页不认识你，医生认识。", "A website has never met you."],
      ["把手机放远一点，今晚就不查了。", "Put the phone out of reach for tonight."],
      ["跟谁说过吗？", "Have you told anybody?"],
    ],
    advice: [
      [
        "把想查的问题写在纸上，不查，带去问医生。不舒服超过两个星期，或者越来越重，这周就约。",
        "Write your questions down instead of looking them up, and take them to a doctor. If it's lasted more than two weeks or is getting worse, make the appointment this week.",
      ],
    ],
  },
  {
    name: "tight-chest",
    sound: "hard",
    noun: ["胸口闷的事", "that tight chest"],
    says: [
      [
        "胸口闷，今天就去让医生听一听，别算在没睡好头上。要是压着疼，疼到胳膊、下巴，或者冒冷汗，现在就打急救电话。",
        "A tight chest should be seen by a doctor today, even after a bad night. If it presses, spreads to your arm or jaw, or comes with a sweat, call an ambulance now.",
      ],
      [
        "胸口的事不靠猜。今天能去看吗，谁陪你？",
        "Nobody should guess about a chest. Can you go today, and who could come along?",
      ],
    ],
    after: [
      [
        "去以前先坐着歇，别爬楼，也别自己开车。",
        "Until then, sit down and rest. No stairs, and don't drive yourself.",
      ],
      ["一下子重起来，就别等，打急救电话。", "If it suddenly gets worse, don't wait. Call an ambulance."],
    ],
    advice: [
      [
        "今天就去看，告诉医生几点开始的、动一动会不会更闷、平时吃什么药。压着疼，疼到胳膊、下巴，喘不上气或者冒冷汗，现在就打急救电话。",
        "See a doctor today. Say when it began, whether moving makes it worse, and what medicine you take. If it presses, spreads to your arm or jaw, or you can't breathe or break out in a sweat, call an ambulance now.",
      ],
    ],
  },
  {
    name: "short-of-breath",
    sound: "hard",
    noun: ["喘气费劲的事", "your breathing"],
    says: [
      [
        "喘气费劲，什么都慢下来。今天跟平时比，是一样，还是更差？",
        "When breathing's work, everything takes longer. Is it the same as usual today, or worse?",
      ],
      ["今天又是费劲的一天。", "Another day of hard breathing. I'm sorry."],
    ],
    after: [
      [
        "要是比平时差很多，或者嘴唇发紫，马上打急救电话。",
        "If it's much worse than usual, or your lips turn blue, call an ambulance right away.",
      ],
      ["慢慢来，走几步就歇一下。", "Take it slowly. A few steps, then a rest."],
      ["重的东西，谁能帮你拿？", "Who could carry the heavy things for you?"],
    ],
    advice: [
      [
        "买菜分小袋，或者让店里送。天冷出门用围巾遮住口鼻，用鼻子吸气，噘着嘴慢慢吐。比平时喘得厉害，今天就打给医生；喘得说不成句，马上打急救电话。",
        "Have groceries delivered, or carry them in small bags. In the cold, keep a scarf over your mouth, breathe in through your nose and out slowly through pursed lips. If it's worse than usual, call your doctor today. If you can't finish a sentence, call an ambulance.",
      ],
    ],
  },
  {
    name: "medical-bills",
    sound: "hard",
    noun: ["看病花的钱", "the medical bills"],
    says: [
      [
        "病已经够烦了，还要操心钱。是药，还是账单？",
        "Being ill is enough without the bills. Is it a medicine you need, or a bill you've got?",
      ],
      ["看病的钱，谁看了都心慌。", "A number like that would scare anybody."],
    ],
    after: [
      [
        "药别自己停，也别减半，先去说付不起。",
        "Don't stop a medicine or take half. First tell them you can't pay for it.",
      ],
      ["有人帮你一起打电话、问这些吗？", "Is there somebody who could make those calls with you?"],
      ["第一张账单，常常还能谈。", "The first bill is often not the last word."],
    ],
    advice: [
      [
        "今天就跟医生或药师说：“这个药我付不起，有没有便宜的、能报销的？”医院的医保办和社工，专门管救助，去问一句。断不得的药，像胰岛素，当天就说。",
        "Today, tell your doctor or pharmacist, “I can't afford this. Is there a cheaper one, or a program that helps?” For insulin and anything else you can't skip, say that it can't wait. Clinics and drug makers have help for just that.",
      ],
      [
        "账单先要一份明细，再说：“我一次付不清，能减免或者分期吗？”报销被拒，问清理由和申诉的期限，请医生写一份说明。",
        "For a bill, ask for every item in writing, then for financial help or a payment plan. If insurance said no, ask for the reason and the deadline, and have your doctor's office appeal with you.",
      ],
    ],
  },
];
