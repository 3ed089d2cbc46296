/*
 * Supplies ready-made replies for messages about the writer's own body and moods, as plain data
 * with no functions. Each entry joins regular expressions that recognise a subject to the replies
 * that suit it: one take in each of three voices, then practical steps and follow-up questions.
 * Every text is a pair with Chinese first and English second, so both halves need editing
 * together. The patterns carry no flags: they keep no position between calls, but they are
 * case-sensitive, and their English parts are lowercase with straight apostrophes, so text has to
 * arrive in that form to match.
 */
import type { Topic } from "./topic";

/**
 * Exported by itself and not part of `selfTopics`, so code that walks that list won't meet it. The
 * lookbehind before the body parts drops pain from laughing: 头很疼 matches, while 笑到肚子疼 doesn't,
 * because 笑到 stands directly before 肚子. `hints` holds words that point to medicine without saying
 * who is ill: 我要手术 hits `words`, but 他住院了 hits only `hints`, since `words` wants 我 before 住院 or
 * 手术. The replies name no cause and no remedy beyond water and rest, and send anything that lasts
 * three days or gets worse to a doctor; new lines should keep to that.
 */
export const ownIllness: Topic = {
  name: ["身体", "your health"],
  words:
    /生病|开刀|感冒|发烧|(?<!笑(到|得))(头|腰|腿|膝盖|肩膀?|背|肚子)(也|又|很|好|有点)*(疼|痛|酸|不好)|胃(疼|痛|不舒服)|牙疼|我(要|得)?(住院|手术|做手术)|体检|看病|过敏|身体(也|很|一直)?(不好|很差|不行)|\b(my (knee|back|hip|neck|shoulder)s? (is|are|hurts?|aches?)|sick|ill|fever|headache|migraine|toothache|hospital|surgery|diagnos\w+|flu|a cold)\b/,
  hints: /医院|住院|手术|\b(doctor|stomach)\b/,
  isForExperts: true,
  side: "rest",
  takes: {
    zen: ["身体敲了敲门，先去开门。", "Your body is knocking. Answer the door first."],
    warm: [
      "不舒服的时候，最需要的是有人说一句：去躺着，别管了。",
      "When you're unwell, what you need is someone to say: lie down, leave it. So, lie down, leave it.",
    ],
    savage: [
      "师兄看星，不看片子。这个请找穿白大褂的。",
      "I read stars, not scans. For this, you want the person in the white coat.",
    ],
  },
  steps: [
    [
      "这个我不懂，医生懂。超过三天没好，或者越来越重，就去看，别等它自己想通。",
      "I don't know about this, and a doctor does. If it's lasted three days or it's getting worse, go. It won't see reason by itself.",
    ],
    [
      "看医生前写三行：从哪天开始，什么时候最重，吃过什么药。进了诊室，人最容易忘词。",
      "Write three lines before you go: since when, when it's worst, what you've taken. Everyone forgets their lines in there.",
    ],
    [
      "今天只做两件事：喝水，早点躺下。别的事都请了病假。",
      "Two things today: drink water, go to bed early. Everything else has called in sick.",
    ],
  ],
  asks: [["哪里不舒服，从什么时候开始的？", "What's wrong, and since when?"]],
};

/**
 * This same object is also the first entry of `selfTopics`, so an edit here shows up in both
 * places, and code that uses both exports meets it twice. Dreams count as well as lying awake, but
 * the English needs a dream that was had: "dreamed about" and "had a bad dream" match, "dream job"
 * doesn't. `hints` takes a bare clock time from one to four, which alone doesn't prove a bad
 * night. Its word boundary lets "3am" and "3 am" through and keeps "11am" out, because no boundary
 * lies between the two digits. The breathing step, ten rounds of four plus six counts, comes to a
 * hundred counts.
 */
export const sleepless: Topic = {
  name: ["睡不着", "not sleeping"],
  words:
    /失眠|睡不(着|好)|(不想|舍不得)睡|脑子(停不|静不)|熬夜|半夜醒|噩梦|做(了个?|的)?梦|梦见|梦到|\binsomnia\b|\b(can'?t|cannot|couldn'?t|trouble) (fall(ing)? a?sleep|sleep\w*)\b|\bawake\b|\b(brain|mind|head) (won't|will not|doesn't) (stop|shut|quiet|switch)\b|\bnightmares?\b|\bdream(ed|t) (that|about|of)\b|\b(had|weird|strange) (a )?(\w+ )?dreams?\b/,
  hints: /(凌晨|半夜)?[一二两三四1-4]点(了|多|半)|\b[1-4] ?am\b/,
  side: "rest",
  takes: {
    zen: [
      "夜里醒着的，还有井里的水。它不着急睡。",
      "The water in the well is awake, too. It isn't trying to sleep.",
    ],
    warm: [
      "醒着的夜特别长，什么都显得比白天大一号。",
      "Nights like that are long, and everything in them looks a size too big.",
    ],
    savage: [
      "凌晨的脑子最爱开会，议题全是十年前的糗事。",
      "At three a.m. your brain calls a meeting, and the only item is something you said ten years ago.",
    ],
  },
  steps: [
    [
      "躺了二十分钟还醒着，就起来，去暗一点的地方坐着，看点没情节的书。困了再回床上，别跟枕头较劲。",
      "If you're still awake after twenty minutes, get up, sit somewhere dim and read something with no plot. Go back when you're sleepy. Don't wrestle the pillow.",
    ],
    [
      "把脑子里转的事写在纸上，每件后面写“明天几点管”。写了时间，它就肯先走。",
      "Write down what's going around in your head, and put a time next to each: tomorrow, ten o'clock. They leave more easily with an appointment.",
    ],
    [
      "吸气数四下，呼气数六下，做十轮。呼得比吸得长，身体就以为没事了。",
      "Breathe in for four and out for six, ten times. When the out is longer than the in, your body decides it's safe.",
    ],
    [
      "明早不管睡没睡够，同一个时间起。今晚的觉，是从早上开始攒的。",
      "Get up at the same time tomorrow, however it went. You save up sleep from the morning on.",
    ],
  ],
  asks: [
    ["躺下以后，最先冒出来的是哪件事？", "When the light's out, what turns up first?"],
    ["这样几天了？", "How many nights has it been?"],
  ],
};

/**
 * Entries can overlap: "i feel too fat" fits both the weight and the self-doubt patterns, so test
 * a new word against the neighbours too. Where an entry has `hints`, the looser form sits there:
 * 胖了五斤 hits `words`, 胖了 alone only `hints`; likewise "so annoyed" against "annoyed". Some guards
 * keep out remarks about others: 我不知道该做什么 matches, but 他不知道该做什么 doesn't, as the lookbehind rejects
 * 他 or 她 up to six characters earlier. Bare 无聊 counts only at the very start of the text; later it
 * needs a lead such as 我 or 好, so 这电影无聊 is left alone.
 */
export const selfTopics: readonly Topic[] = [
  sleepless,
  {
    name: ["这份孤单", "feeling alone"],
    words:
      /孤独|孤单|寂寞|没人(陪|懂|理|说话|关心)|没(有)?朋友|一个人(过|吃|在家|好)|没有人(懂|理解|关心)|电视(一直|整夜)?开着|没人(找|给)我|(谁都|没什么|一个人都)不认识|不认识(什么)?人|\blonely\b|\bloneliness\b|\bleave the (tv|radio|light) on\b|\ball alone\b|\b(no|don't have (any|many)) (friends|one to talk)\b|\bnobody (understands|cares|to talk|texted|called|wrote|talks to)\b|\b(don't|do not) know (anyone|anybody)\b/,
    side: "rest",
    takes: {
      zen: [
        "空屋子里，钟声也算一位客人。我也算一位。",
        "In an empty room, the clock counts as company. So do I.",
      ],
      warm: [
        "来，坐近一点。这会儿至少有我在听。",
        "Come and sit closer. Right now there's one of us listening, at least.",
      ],
      savage: ["说没人理你？那师兄算什么，路灯？", "Nobody to talk to? What am I, a street light?"],
    },
    steps: [
      [
        "给一个很久没联系的人发一句：“路过一家店，想起你了。”不用更长。",
        "Write to somebody you haven't seen in ages: \"I passed a place that reminded me of you.\" That's long enough.",
      ],
      [
        "去一个有人声的地方坐半小时，图书馆、面馆都行。不用说话，暖意会传过来。",
        "Sit somewhere with people in it for half an hour, a library or a noodle shop. You needn't talk. It rubs off.",
      ],
      [
        "每周去同一家店、同一个时间。第三次，就会有人认得你。",
        "Go to the same place at the same time every week. By the third time, somebody will know you.",
      ],
      [
        "给窗台添一样活的，一盆薄荷就好。有人等你浇水，屋子就不一样了。",
        "Put something living on the windowsill. Mint will do. A room changes when somebody's waiting to be watered.",
      ],
    ],
    asks: [
      ["这种感觉是晚上重，还是一整天都在？", "Is it worse at night, or is it there all day?"],
      ["以前和谁在一起的时候，最自在？", "Who have you felt most at ease with?"],
    ],
  },
  {
    name: ["减肥", "your weight"],
    words:
      /减肥|太胖|变胖|长胖|胖了.{0,3}斤|瘦不下|节食|身材|\b(lose weight|my weight|(tried|every|on a) diets?|overweight|too fat|my body|gained (\w+ ){0,2}(weight|pounds|lbs|kilos))\b/,
    hints: /健身|胖了|\b(gym|work(ing)? out)\b/,
    isForExperts: true,
    side: "rest",
    takes: {
      zen: [
        "秤只知道你多重，不知道你走过多远。",
        "The scale knows what you weigh. It doesn't know how far you've walked.",
      ],
      warm: [
        "先抱抱这副陪你走了这么多路的身体，它没做错什么。",
        "First, be nice to the body that's carried you all this way. It hasn't done anything wrong.",
      ],
      savage: [
        "昨晚那顿不算，对吧？秤说它算。",
        "Last night's dinner doesn't count, right? The scale disagrees.",
      ],
    },
    steps: [
      [
        "先别少吃，先多走：每天饭后十五分钟，走两个礼拜再说。",
        "Don't eat less yet. Walk more: fifteen minutes after dinner, for two weeks. Then we'll see.",
      ],
      [
        "要是吃饭和照镜子占掉你一天的大半，就去和医生聊聊，这不是意志力的事。",
        "If food and the mirror take up most of your day, talk to a doctor. That isn't about willpower.",
      ],
      [
        "饿着做的决定都不算数。先吃一份有肉有菜的，再想后面。",
        "Nothing decided on an empty stomach counts. Have something with protein and greens first.",
      ],
    ],
    asks: [
      [
        "你想要的是轻几斤，还是上楼不喘？",
        "Do you want a smaller number, or do you want the stairs to be easier?",
      ],
    ],
  },
  {
    name: ["这阵子的累", "how tired you are"],
    words:
      /好累|太累|很累|有点(儿)?累|内耗|累(了|死|坏|得)|心累|疲惫|疲倦|没力气|精疲力[尽竭]|撑不住|\b(long (day|week)|tired|exhausted|drained|worn out|no energy|fatigued?)\b/,
    side: "rest",
    takes: {
      zen: [
        "担子放下来，肩膀才知道它多重。先放着。",
        "Shoulders only learn the weight when the load is down. Put it down.",
      ],
      warm: [
        "辛苦了。鞋脱了，先坐下，剩下的等一会儿再说。",
        "You've done a lot. Shoes off, sit down. The rest can wait a bit.",
      ],
      savage: [
        "手机剩百分之一都知道关机，你比它还能撑？",
        "Even your phone shuts down at one percent. What's your excuse?",
      ],
    },
    steps: [
      [
        "今晚删掉清单上的一件事。不是推到明天，是删掉。",
        "Take one thing off tonight's list. Not to tomorrow. Off.",
      ],
      [
        "先分一分是哪种累：身体累就睡，脑子累就走路，心累就找人说话。歇错了地方，越歇越累。",
        "Find out which kind it is. A tired body needs sleep, a tired head needs a walk, a tired heart needs company. Rest the wrong one, and you wake up worse.",
      ],
      [
        "去洗个热水澡，洗完别碰手机，直接进被窝。明天的事，明天的你有力气管。",
        "Take a hot shower and go straight from there to bed, past the phone. Tomorrow's you will have the strength for tomorrow.",
      ],
      [
        "从今天起，每天留一段谁也不欠的半小时，哪怕只是发呆。",
        "From today, keep half an hour in which you owe nobody anything. Staring at the wall counts.",
      ],
    ],
    asks: [
      ["是身体累，还是心里累？", "Is it your body that's tired, or the rest of you?"],
      ["最近哪件事最费你的力气？", "What's been taking the most out of you?"],
    ],
  },
  {
    name: ["对自己的怀疑", "doubting yourself"],
    words:
      /自卑|(觉得|感觉|嫌)自己.{0,4}(丑|胖|笨|差|没用|不如|多余|失败)|(同龄人|别人|大家|同学).{0,6}(都|全)?(比我|买房了|结婚了)|一事无成|[三四]十(岁)?了?.{0,6}(什么都没|一无所有)|(我|自己)?(是不是)?废了|(我|自己).{0,3}没用|废物|失败|不够好|不如(别)?人|不自信|没自信|没信心|比不上|配不上|我(好|真|太)(笨|蠢|差|菜)|\b(nothing to show for|thought i'd (have|be) .{1,20} by now|not good enough|failure|i (always )?fail(ed)?|useless|imposter|impostor|self[- ]doubt|insecure|no confidence|worthless|i'?m (so |too )?(stupid|dumb|bad at))\b|\bi (feel|look|am) (so |really |too )?(ugly|fat|stupid|dumb|invisible|behind)\b|\b(everyone|everybody)\b.{0,12}\bahead of me\b|\bcompar(e|ing) myself\b/,
    side: "rest",
    takes: {
      zen: [
        "竹子不跟松树比高，它忙着空心。",
        "Bamboo doesn't measure itself against the pine. It's busy being hollow.",
      ],
      warm: [
        "你对自己说的这些话，会对朋友说吗？",
        "Would you say that to a friend? Then it's too harsh for you, too.",
      ],
      savage: [
        "你拿自己的草稿，跟别人的精装版比。公平吗？",
        "You're comparing your first draft with everybody else's hardcover. Is that fair?",
      ],
    },
    steps: [
      [
        "翻出一条别人谢过你的消息，截个图存好。怀疑自己的时候，先看证据。",
        "Find a message in which somebody thanked you, and save it. When doubt turns up, show it the evidence.",
      ],
      [
        "把“我不行”补完整：“我还不会的是______。”空格里填得出来的，都学得会。",
        'Finish the sentence. Not "I can\'t," but "What I can\'t do yet is…" Anything that fits in there can be learned.',
      ],
      [
        "今天做好一件极小的事，小到没法失败，然后承认它是你做的。",
        "Do one tiny thing well today, too small to fail at, and admit that it was you.",
      ],
      [
        "少看十分钟别人的生活。那些都剪过，连早餐都重摆了三次。",
        "Spend ten minutes less on other people's lives. They've been edited. Even the breakfast was arranged three times.",
      ],
    ],
    asks: [
      ["是谁的声音在说你不够好？", "Whose voice is it that says so?"],
      ["最近有哪件事，你其实做得不错？", "What did you do lately that was actually all right?"],
    ],
  },
  {
    name: ["没有方向的感觉", "not knowing where you're headed"],
    words:
      /迷茫|不知道自己是谁|\b(don't|do not) know who i am\b|没(有)?(方向|目标|意义)|(?<![他她].{0,6})不知道(该|要|自己).{0,8}(做|干|想要|去|走|什么)|浑浑噩噩|空空的|空虚|(活着|人生|一辈子).{0,4}为了?什么|人生.{0,6}(意义|方向)|\b(feel(ing)?|i'?m|am) (so |a bit |completely )?(lost|stuck)\b|\bno (direction|purpose)\b|\bno idea what (to do|i want|i'm doing)|\b(don'?t|do not) know what (to do|i want|i'?m doing)\b|\bmeaning of (my )?life\b/,
    side: "doing",
    takes: {
      zen: ["雾里赶路，看得见脚下三尺就走三尺。", "In fog, you can see three feet. Walk three feet."],
      warm: [
        "没方向的时候，心里像搬空了的房间，说话都有回声。",
        "Having no direction feels like an empty apartment. Even your thoughts echo.",
      ],
      savage: [
        "人生方向？先定今晚吃什么，这个你都要想半小时。",
        "The direction of your life? Start with dinner. That takes you half an hour already.",
      ],
    },
    steps: [
      [
        "别找一辈子的答案，找下周的：选一件有点好奇的事，花一个下午。喜欢就再来一次。",
        "Don't look for the answer to your life, look for one for next week. Pick something you're a bit curious about and give it an afternoon. If you like it, go again.",
      ],
      [
        "写两列：做完会精神的事，做完会空的事。方向通常就藏在第一列里。",
        "Make two lists: what leaves you awake, and what leaves you empty. Your direction is usually hiding in the first.",
      ],
      [
        "找一个比你大十岁、活得舒服的人，问他那年是怎么过来的。多半也是撞出来的。",
        "Ask someone ten years older who seems at ease how they got there. Mostly by bumping into things.",
      ],
      [
        "先把日子的边框钉好：几点起，几点睡，每天出一次门。画的内容可以慢慢来。",
        "Put up the frame first: when you get up, when you go to bed, out of the house once a day. The picture can come later.",
      ],
    ],
    asks: [
      ["小时候有没有一件事，你做着做着就忘了吃饭？", "As a kid, what made you forget about dinner?"],
      [
        "最近一次觉得“这样挺好”，是在干什么？",
        'When did you last think "this is nice"? What were you doing?',
      ],
    ],
  },
  {
    name: ["心里的这份慌", "that uneasy feeling"],
    words:
      /焦虑|喘不过气|压得我|心慌|不安|忐忑|压力|恐惧|崩溃|\b(anxious|anxiety|stress(ed|ful)?|panic\w*|overwhelm(ed|ing)?|freaking out)\b|\b(everything|it all|it)('s| is) (just |all )?too much\b/,
    hints: /紧张|担心|害怕|慌|万一|\b(nervous|worr(y|ied|ying)|scared|afraid|what if)\b/,
    isPassing: true,
    side: "rest",
    takes: {
      zen: ["水被搅浑了，先别捞，放着……", "The water has been stirred. Don't reach in yet. Let it stand…"],
      warm: [
        "慌的时候，先把脚踩实，我在这儿，不赶时间。",
        "Feet on the floor first. I'm here, and nobody's in a hurry.",
      ],
      savage: [
        "你担心的那十件事，九件连地址都没填，根本不会上门。",
        "Of the ten things you worry about, nine don't even have your address.",
      ],
    },
    steps: [
      [
        "说出你现在看见的五样东西，听见的三样，摸得到的一样。慌就会从明天回到这间屋子。",
        "Name five things you can see, three you can hear, one you can touch. It brings the worry back from tomorrow into this room.",
      ],
      [
        "把担心写成一句完整的话，再写一句“要是真的来了，我先……”。有了第一步，它就只是一件事了。",
        "Write the worry as a whole sentence, and then another: \"If it happens, I'll first…\" Once it has a first step, it's just a task.",
      ],
      [
        "给担心留个固定时间，比如晚上七点到七点一刻。别的时候它来敲门，就说：排号。",
        "Give your worries an hour of their own, say seven to a quarter past. When they knock at other times, tell them to take a number.",
      ],
      [
        "去快走十分钟，走到微微出汗。身体把那股劲用掉了，脑子就松了。",
        "Walk fast for ten minutes, until you're a little warm. Your body is holding energy for an emergency. Spend it.",
      ],
    ],
    asks: [
      [
        "最坏的那种情况，具体是什么样？说出来，它常常会小一圈。",
        "What exactly would the worst case look like? It often shrinks when you say it.",
      ],
      ["这份慌，是冲着哪件事来的？", "What is it about, mostly?"],
    ],
  },
  {
    name: ["这口气", "that anger"],
    words:
      /生气|😡|🤬|气死|好气|火大|恼火|憋屈|委屈|不公平|烦(死|躁|透)|\b(angry|furious|pissed|fed up|unfair|so (annoyed|frustrated))\b/,
    hints: /烦|讨厌|受不了|\b(mad at|annoy(ed|ing)|hate|irritat\w+|frustrat\w+)\b/,
    isPassing: true,
    side: "people",
    takes: {
      zen: ["锅开了，先掀盖，再关火。", "The pot is boiling over. Lid off first, then the flame."],
      warm: [
        "换谁都会气的。你先骂，我听着，骂完再说。",
        "Anyone would be angry. You go first. I'll listen until it's all out.",
      ],
      savage: [
        "气成这样还打得出标点，你素质不错。",
        "This angry, and still using punctuation. I'm impressed.",
      ],
    },
    steps: [
      [
        "想回的那段话，先写在备忘录里，别写在对话框里。明早再看一眼，该发的那句会自己留下来。",
        "Write your reply in your notes, not in the chat. Look at it in the morning. The one sentence worth sending will still be standing.",
      ],
      [
        "去倒趟垃圾，走楼梯。火气要从腿上走，不从嘴上走。",
        "Take out the trash, by the stairs. Anger should leave through the legs, not the mouth.",
      ],
      [
        "问自己一句：“我想要他怎么做？”说得出来，就去要；说不出来，就是还在疼。",
        "Ask yourself what you'd want them to do. If you know, go and ask for it. If you don't, it still just hurts.",
      ],
    ],
    asks: [
      ["最过分的是哪一下？", "What was the worst of it?"],
      ["这口气，你忍了多久了？", "How long have you been swallowing this?"],
    ],
  },
  {
    name: ["难过", "feeling low"],
    words:
      /(什么|啥)都.{0,3}(高兴不起来|没劲|提不起劲|没意思|不想(做|干))|(干|做)什么都(没劲|没意思|提不起)|\bnothing makes me happy\b|\b(don't|can't) enjoy anything\b|\bfeel(ing)? (numb|nothing)\b|难过|😭|😢|💔|🥺|伤心|想哭|哭了|大哭|失落|低落|郁闷|心碎|心里堵|emo|破防|不开心|不快乐|心情(不好|很差|糟)|抑郁|好丧|\b((bad|rough|awful|terrible|horrible) day|sad|crying|cried|cry|depress(ed|ing|ion)|miserable|feel(ing)? (down|low|awful|terrible|empty|blue)|unhappy|heartbroken|heart is broken|broke my heart|upset)\b/,
    isPassing: true,
    side: "rest",
    takes: {
      zen: ["下雨了，就听一会儿雨。", "It's raining. Let's listen for a while."],
      warm: ["想哭就哭，我转过去，不看你。", "Cry if you like. I'll turn around and look at the wall."],
      savage: [
        "今天不笑你。纸巾在左边，师兄在右边。",
        "No teasing today. Tissues on your left, me on your right.",
      ],
    },
    steps: [
      [
        "先照顾身体：喝一杯温的，吃两口东西，裹条毯子。心会慢慢跟过来。",
        "Look after the body first: something warm to drink, two bites of anything, a blanket. The heart comes along later.",
      ],
      [
        "给一个人发四个字：“今天难过。”不用解释，会有人接住的。",
        'Send somebody three words: "Sad day today." You needn\'t explain. Somebody will catch it.',
      ],
      [
        "去窗边，或者下楼站五分钟。光线不劝人，可它管用。",
        "Stand by a window, or go down to the street for five minutes. Daylight gives no advice, and it works.",
      ],
      [
        "要是这样已经两个礼拜，每天都在，就约个医生或咨询师聊聊。这跟牙疼去看牙，是一回事。",
        "If it's been there every day for two weeks, book a doctor or a counselor. It's no different from seeing a dentist about a tooth.",
      ],
    ],
    asks: [
      ["是出了什么事，还是说不上来？", "Did something happen, or is it hard to say?"],
      ["今天有没有哪一刻，稍微松一点？", "Was there any moment today when it eased a little?"],
    ],
  },
  {
    name: ["无聊", "being bored"],
    mood: "light",
    words: /(我|好|太|真|很)无聊|^无聊|没事(干|做)|好闲|\bbored\b|\bnothing to do\b/,
    side: "doing",
    takes: {
      zen: ["闲着，就让闲也闲着。", "Nothing to do. Then let nothing be done."],
      warm: ["无聊好呀，说明今天没有什么在追你。", "Bored is good news: nothing's chasing you today."],
      savage: [
        "你无聊，就来戳师兄？行吧，票价一颗星。",
        "So you're bored, and I'm the entertainment. Fine. One star, please.",
      ],
    },
    steps: [
      [
        "翻开相册，找到三年前的今天前后，给照片里的一个人发过去。",
        "Scroll back three years in your photos and send one to whoever's in it.",
      ],
      [
        "出门左转，一直左转，看能走到哪儿。迷路了算你赢。",
        "Go out and only turn left, and see where you end up. If you get lost, you win.",
      ],
      [
        "用冰箱里最老的那样东西做顿饭。先闻一下。",
        "Make dinner out of the oldest thing in your fridge. Smell it first.",
      ],
    ],
    asks: [["要是今天不算数，你想干什么？", "If today didn't count, what would you do?"]],
  },
];
