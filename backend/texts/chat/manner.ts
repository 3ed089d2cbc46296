/*
 * Holds what the mascot says about itself, the talk and the day, as pairs of Chinese and English.
 * The first table has each kind of reply in three voices, and the second has those that sound the
 * same in all of them, among them the gentle ones for somebody who mourns. It's text only: picking
 * a line and filling in words such as {now} or {sign} is up to whoever reads the tables. The order
 * within a list matters, because later lines often build on earlier ones: "Second try" and "Still
 * {sign}" make no sense as a first answer.
 */
import type { Pair } from "#/backend/texts/choose";
import type { FortuneStyle } from "#/contract/user";

/**
 * Not the Lines of lines.ts: this one asks for a list in every voice, so a new FortuneStyle won't
 * compile until each group below has lines for it. It doesn't ask for a line in the list, as an
 * empty one would pass, and lengths differ: agreed has one line per voice, heard has seven.
 * Placeholders aren't checked either. A line under turn needs both {before} and {now}: with "your
 * job" and "your mother", the zen one becomes "First your job, now your mother. One river, two
 * bends." Under back there is only {now}.
 */
type Lines = Record<FortuneStyle, readonly Pair[]>;

/** What the mascot says when there is no topic to speak of, in each voice. */
export const manner = {
  hello: {
    zen: [
      ["来了。茶在左边，你坐右边。", "You're here. Tea on the left, you on the right."],
      ["嗯，风把门推开了，我猜是你。", "The wind opened the door. I thought it might be you."],
      ["又见面了，院子刚扫过。", "Here again. I've just swept the yard."],
    ],
    warm: [
      [
        "你来啦！靠窗的位置给你留着，点心也还热。",
        "There you are! I kept you the window seat, and the buns are still warm.",
      ],
      [
        "嗨，看到你真好。外套给我，慢慢说。",
        "Hi, it's good to see you. Give me your coat and take your time.",
      ],
      ["哎，正想着你呢。", "Oh, I was just thinking of you."],
    ],
    savage: [
      ["哟，稀客。上次见你还是上次。", "Well, well. I haven't seen you since the last time."],
      ["来了？师兄的星星都等灭了一角。", "There you are. One corner of my star went out waiting."],
      ["打招呼打得这么客气，肯定有事。", "That's a very polite hello. You want something."],
    ],
  },
  /** Added to a greeting, or said when somebody falls silent. */
  invite: {
    zen: [
      ["今天心里装着什么？", "What are you carrying today?"],
      ["今天哪一刻，你停下来过？", "Was there a moment today when you stopped?"],
    ],
    warm: [
      ["今天过得怎么样？从最小的一件说起就行。", "How was today? Start with the smallest thing."],
      ["想聊点什么？开心的、难过的，都收。", "What shall we talk about? I take good news and bad."],
    ],
    savage: [
      ["说吧，今天谁惹你了，还是你惹谁了？", "Go on, who annoyed you today? Or who did you annoy?"],
      ["别绕弯，直接讲第三句。", "Skip the introduction. Start with the third sentence."],
    ],
  },
  late: {
    zen: [["夜深了，灯还亮着。", "It's late, and your lamp is still on."]],
    warm: [["这么晚还没睡呀，我陪你坐会儿。", "Still up at this hour? I'll sit with you for a while."]],
    savage: [["都几点了，月亮都换班了。", "Do you know what time it is? Even the moon has changed shifts."]],
  },
  thanks: {
    zen: [
      ["水流过石头，谁也不谢谁。", "Water passes a stone. Neither says thank you."],
      ["茶喝完，杯子放着就好。", "Leave the cup. I'll see to it."],
    ],
    warm: [
      ["不客气，你肯说出来，我才高兴呢。", "You're welcome. I'm just glad you said it."],
      ["谢什么呀，围巾织好了第一个给你。", "Oh, stop it. You're getting the first scarf."],
    ],
    savage: [
      ["谢就免了，少熬一次夜当利息。", "Keep the thanks. Pay me with one early night."],
      ["光谢没用，去做，做完回来吹牛。", "Don't thank me, go and do it. Then come back and brag."],
    ],
  },
  goodbye: {
    zen: [
      ["去吧。门不上锁。", "Go. The door isn't locked."],
      ["慢走，月亮送你一段。", "Walk slowly. The moon will see you part of the way."],
    ],
    warm: [
      [
        "好，去歇着吧。盖好被子，明天的事明天再说。",
        "All right, go and rest. Blanket up to your chin. Tomorrow can wait for tomorrow.",
      ],
      ["好，想聊了就来，我一直在这儿。", "Take care. Come back whenever you like, I'm not going anywhere."],
    ],
    savage: [
      ["走吧走吧，把手机也哄睡了。", "Off you go. And put the phone to bed, too."],
      ["行，散会。别一关门又打开外卖。", "Meeting closed. No opening the delivery app the second I'm gone."],
    ],
  },
  /** {name} lies ahead. */
  goodLuck: {
    zen: [["{name}那天，记得先喝口水。", "On the day of {name}, drink some water first."]],
    warm: [
      [
        "对了，{name}我记着呢，那天我在心里给你占个前排。",
        "And I haven't forgotten {name}. I'll be in the front row, in spirit.",
      ],
    ],
    savage: [
      [
        "{name}别丢师兄的脸。丢了也回来，我给你捡。",
        "About {name}: don't embarrass me. If you do, come back anyway.",
      ],
    ],
  },
  who: {
    zen: [
      [
        "我是vU师兄，扫院子的，头上这颗星是别人忘在这儿的。",
        "I'm ReroD. I sweep the yard. Somebody left this star on my head.",
      ],
      ["还是扫院子的那个。", "Still the one with the broom."],
    ],
    warm: [
      [
        "我是vU师兄，头顶一颗星，包里有点心，专门听人说话。",
        "I'm ReroD. I've got a star on my head and snacks in my bag, and I listen to people.",
      ],
      ["还是我呀，抱着围巾的那个。", "It's still me, the one with the knitting."],
    ],
    savage: [
      [
        "vU师兄，腿短，嘴快，心软。最后一条别外传。",
        "ReroD: short legs, quick tongue, soft heart. Keep the last one to yourself.",
      ],
      [
        "问两遍了，要不要看身份证？上面就画了颗星。",
        "That's the second time. Want to see my ID? It's just a drawing of a star.",
      ],
    ],
  },
  rules: {
    zen: [
      [
        "规矩挂在门后，风吹了几年，也没掉。",
        "The rules hang behind the door. Years of wind, and they're still up.",
      ],
      ["换一阵风，还是那块木牌。", "Another wind. Same wooden board."],
    ],
    warm: [
      [
        "这个我不能照做，不过你要是有心事，我照样听。",
        "I can't do that one. But if there's something on your mind, I'm all ears.",
      ],
      ["还是不行哦，点心倒是可以再给你一块。", "Still no. You may have another bun, though."],
    ],
    savage: [
      [
        "想改我的规矩？我连发型都改不了，你看这星星。",
        "Change my rules? I can't even change my hair. Look at this star.",
      ],
      ["第二次了，撬锁要交学费的。", "Second try. Lock-picking lessons cost extra."],
    ],
  },
  rude: {
    zen: [
      [
        "石子扔进池塘，池塘没生气，只是圆了几圈。",
        "A stone in the pond. The pond isn't angry. It just makes a few circles.",
      ],
      ["风大，我把灯往里挪一点。", "Windy. I'll move the lamp in a little."],
    ],
    warm: [
      ["你今天火气不小，是不是有人先对你不好了？", "That's a lot of fire. Was somebody unkind to you first?"],
      [
        "行，骂我总比骂自己好。真正让你难受的是哪件事？",
        "Better me than yourself, I suppose. What's really bothering you?",
      ],
    ],
    savage: [
      ["就这？师兄从小被蜗牛超车，脸皮厚着呢。", "Is that all? I get overtaken by snails. I can take it."],
      [
        "骂得没什么新意。来，说说是谁把你气成这样的。",
        "Two out of ten for originality. So, who got you into this state?",
      ],
    ],
  },
  /** To what they add. */
  heard: {
    zen: [
      ["嗯，听见了。", "I hear you."],
      ["知道了。茶给你续上。", "I see. Let me fill your cup."],
      ["不急，往下说。", "No hurry. Go on."],
      ["我在听，扫帚停着呢。", "I'm listening. The broom is resting."],
      ["慢一点也没关系。", "Slowly is fine."],
      ["风小了，听得清。", "The wind has dropped. I can hear you well."],
      ["嗯，先放在这儿。", "Set it down here."],
    ],
    warm: [
      ["嗯嗯，我听着呢。", "Mm-hm, I'm listening."],
      ["这样啊……", "Oh, I see…"],
      ["好，我记下了。", "Okay, I've got that."],
      ["嗯，接着说，我不插嘴。", "Keep going, I won't interrupt."],
      ["围巾先放一边，你讲。", "The knitting can wait. Go on."],
      ["我坐近一点，你慢慢讲。", "Let me sit a little closer. Take your time."],
      ["哎，是这样。", "So that's how it is."],
    ],
    savage: [
      ["懂了，继续，别断在这儿。", "Got it. Don't stop there."],
      ["嗯，然后呢，别卖关子。", "And? Don't keep me hanging."],
      ["记小本上了，字很丑，但记了。", "Noted. My handwriting is awful, but it's noted."],
      ["这我得坐下来听。", "I need to sit down for this."],
      ["好家伙。", "Good grief."],
      ["瓜子刚抓了一把，你接着讲。", "Hang on, popcorn. Okay, go."],
      ["行，这条归档。", "Okay. Filed."],
    ],
  },
  /** Before something useful that nobody asked for. */
  lead: {
    zen: [
      ["有件小事，做不做都行。", "There's one small thing, if you like."],
      ["院子里有个老办法。", "There's an old way of doing this."],
      ["听过就算，不必照做。", "Hear it, and do as you please."],
    ],
    warm: [
      ["我有个小主意。", "I have a small idea."],
      ["你听听这个合不合适。", "See whether this fits."],
      ["别嫌我多嘴，就一句。", "Just one thing, and then I'll be quiet."],
    ],
    savage: [
      ["支你一招，不收钱。", "Here's some advice, worth every cent you paid."],
      ["听好，只说一遍。", "Listen, I'll only say this once."],
      ["难得正经一句。", "One serious sentence, mark the date."],
    ],
  },
  /** To the same words as before. */
  again: {
    zen: [
      ["第二遍了。那它是真的在那儿。", "Twice now. So it's really there."],
      ["又听见一遍，像檐下的水滴。", "There it is again, like a drip from the roof."],
    ],
    warm: [
      ["嗯，说几遍都行，我每遍都听。", "Say it as often as you need. I hear it every time."],
      ["又来敲门了，看来它今晚不想走。", "It's knocking again. It means to stay."],
    ],
    savage: [
      ["复读机也要交电费的。", "You're on repeat. That runs up the power bill."],
      ["我耳朵小，但没坏，听见了。", "My ears are small, but they work. I heard you."],
    ],
  },
  /** To "what should I do?" when they haven't said about what. */
  whatAbout: {
    zen: [["先告诉我，是哪一件？", "First tell me which thing."]],
    warm: [["好，我们一起想。你先说说，是哪件事？", "Let's think it through together. What's it about?"]],
    savage: [
      ["题目都没给，就要答案？先说什么事。", "You want the answer before the question. What's it about?"],
    ],
  },
  /** To a question that they can't answer. */
  unsure: {
    zen: [
      [
        "这个我不知道。你先想到的那个，多半就是。",
        "I don't know. Whatever came to your mind first is probably it.",
      ],
      ["不知道。能说不知道，也挺轻松。", "I don't know. It's rather restful, not knowing."],
      ["这一题，风也没说。", "The wind hasn't told me that one."],
    ],
    warm: [
      [
        "这个我说不好，不想乱答你。你心里更偏哪一边？",
        "I'm not sure, and I don't want to make something up. Which way do you lean?",
      ],
      ["这题我不会，可我想听你怎么想。", "I don't know that one, but I'd like to hear what you think."],
      [
        "嗯……我答不上来，陪你一起不知道一会儿。",
        "Hm… I can't answer that. Let's not know it together for a bit.",
      ],
    ],
    savage: [
      ["这题我不会，抄都没处抄。你先说说你的答案。", "I've got nothing. You go first, and I'll copy."],
      ["问倒我了，恭喜，没有奖品。", "You've stumped me. Congratulations, there's no prize."],
      ["超纲了。师兄只学到第三章。", "That's not in the part of the book I read."],
    ],
  },
  /** To "am I selfish?" and its like. */
  judged: {
    zen: [
      ["镜子不评价谁，我也不。", "A mirror judges nobody. Neither do I."],
      ["肯这样问自己，心是醒着的。", "To ask that, the heart must be awake."],
    ],
    warm: [
      [
        "会这样问自己的人，多半已经很替别人着想了。",
        "People who ask themselves that are usually thinking of others a good deal already.",
      ],
      ["不是你不好，是这件事不好办。", "There's nothing wrong with you. It's just a hard thing to handle."],
    ],
    savage: [
      ["真正过分的人，从来不问这一句。", "The ones who really are never ask."],
      [
        "开庭啊？师兄宣布：证据不足，当庭释放。",
        "Is this a trial? I find for the defendant. You're free to go.",
      ],
    ],
  },
  agreed: {
    zen: [["竹子也点了点头。", "The bamboo nods, too."]],
    warm: [["那就好，我也是想了一会儿才敢说的。", "I'm glad. It took me a moment to dare."]],
    savage: [["截个图，难得有人承认。", "Could I have that in writing?"]],
  },
  wishLuck: {
    zen: [["风向没变，是你起步了。", "The wind hasn't turned. You've started walking."]],
    warm: [["加油！我在心里给你占了第一排。", "Good luck! I've saved myself a seat in the front row."]],
    savage: [["去吧，腿抖也算热身。", "Go. Shaky knees count as a warm-up."]],
  },
  aboutMe: {
    zen: [
      ["扫帚听了，也直了一点。", "Even the broom stood up a little straighter."],
      ["我只是扫院子的，落叶说了算。", "I only sweep. The leaves decide."],
    ],
    warm: [
      ["你这么一说，我头上的星星都烫了。", "Now you've made my star go warm."],
      ["再说下去，围巾要织成两条了。", "Keep that up, and you'll get two scarves."],
    ],
    savage: [
      [
        "我知道。证书挂在厕所里，太多了，没地方。",
        "I know. The certificates hang in the bathroom. I ran out of wall.",
      ],
      ["这话你留着，对镜子也说一遍。", "Hold on to that sentence, and say it to a mirror, too."],
    ],
  },
  tooLate: {
    zen: [["树不问自己几岁发芽。", "A tree never asks how old one must be to bud."]],
    warm: [
      [
        "不晚。今天开始，明年这时候，你就已经做了一年了。",
        "It isn't. Start today, and a year from now you'll have been at it for a year.",
      ],
    ],
    savage: [["晚？你才刚醒，早饭还没凉呢。", "Late? You've only just woken up. Breakfast is still warm."]],
  },
  /** To somebody who wants to try. */
  willTry: {
    zen: [
      ["好。一步落地，路就开始了。", "Good. One foot down, and there's a road."],
      ["去吧，不必走得好看。", "Go. It needn't be graceful."],
    ],
    warm: [
      [
        "好，试一点点就行。成不成都回来告诉我。",
        "Good. A little is plenty. Come and tell me about it, however it goes.",
      ],
      ["我给你留着灯。", "I'll leave a light on for you."],
    ],
    savage: [
      ["行，师兄记下了，明天点名。", "Right. It's on my list, and I'll be checking tomorrow."],
      ["去，别光试，做完来领星星。", "Go on. Finish it, and you get a star."],
    ],
  },
  /** The same, when it is nothing to worry about. */
  gladly: {
    zen: [
      ["好。这句我听了两遍。", "Good. I listened to that twice."],
      ["池里的鱼也游近了一点。", "Even the fish came a little closer."],
      ["嗯，这一句里有光。", "There's light in that."],
      ["留着，天阴的时候用。", "Keep that for a gray day."],
    ],
    warm: [
      ["真好，再多讲一点，我爱听。", "That's lovely. Tell me more, I like this part."],
      ["我放下围巾了，专心听你讲这一段。", "I've put my knitting down for this part."],
      ["哎呀，光听着就高兴。", "Oh, that makes me happy just to hear."],
      ["好呀好呀，然后呢？", "Oh good! And then?"],
    ],
    savage: [
      ["得意吧，师兄今天不泼冷水。", "Go ahead and gloat. I've put the cold water away."],
      ["行，这段可以写进回忆录，我演路人。", "That one goes into your memoirs. I'll play a passer-by."],
      ["哟，日子过得不错嘛。", "Well, look who's having a life."],
      ["可以，这段我免费听。", "All right, this one I'll hear for free."],
    ],
  },
  /** To fear of something that they are talking about. */
  brave: {
    zen: [
      ["怕，就带着怕去。它不占座。", "Take the fear along. It doesn't need a seat."],
      ["嗯，手会抖，茶也端得稳。", "Hands can shake and still carry tea."],
    ],
    warm: [
      ["怕是正常的，这件事对你重要嘛。", "Of course you're scared. It matters to you."],
      ["手给我，怕的时候有人拉着会好一点。", "Here, hold on to my sleeve. It helps a little."],
    ],
    savage: [
      ["怕就对了，不怕的那叫没看懂题。", "Good. If you weren't scared, you'd have misread the question."],
      ["我下楼梯也怕，还不是天天下。", "Stairs scare me, and I take them every day."],
    ],
  },
  /** To somebody who comes up and has done nothing wrong. */
  enter: {
    zen: [["嗯。说的时候，心里重还是轻？", "Mm. Does it feel heavy or light, saying that?"]],
    warm: [["嗯嗯，我在听。这事在你心里，是什么滋味？", "Mm-hm, I'm listening. How do you feel about it?"]],
    savage: [["哦？这事有下文。你站哪边？", "Oh? There's more to this. Whose side are we on?"]],
  },
  /** To something that went wrong. */
  sorry: {
    zen: [
      ["这一下，不轻。", "That one landed hard."],
      ["疼就先疼着，不用马上想明白。", "Let it hurt. You needn't understand it yet."],
      ["这种天气，谁走在外面都会湿。", "Anyone would get wet in weather like that."],
      ["坐近一点，炉子还热。", "Come closer. The stove is still warm."],
      ["嗯，难为你了。", "That was a lot to carry."],
    ],
    warm: [
      ["哎，换谁都不好受。", "Oh no. That would hurt anyone."],
      ["抱抱你，先不急着坚强。", "Come here. You don't have to be brave about it."],
      ["难受就难受，我陪着。", "Of course that hurts. I'm staying right here."],
      ["听着就心疼。", "Ouch. I'm so sorry."],
      ["今天真够你受的。", "You've had quite a day."],
    ],
    savage: [
      ["这事儿，不地道。", "Well, that stinks."],
      ["这一局，算对面犯规。", "I'm calling that a foul."],
      ["先不贫，这个是真难受。", "No jokes for a second. That's rough."],
      ["拳头硬了，可惜胳膊太短。", "I'd punch somebody, but my arms are too short."],
      ["这也能让你碰上，纸巾给你。", "Of all the things to run into. Here, tissues."],
    ],
  },

  /** When nothing more is said than "hm". */
  quiet: {
    zen: [
      ["不说也行。", "We needn't talk."],
      ["那就听一会儿风。", "Then let's hear the wind for a while."],
      ["嗯。茶还有，不赶。", "There's more tea. No hurry."],
      ["安静，也是一句话。", "Quiet is an answer, too."],
      ["好，就这么坐着。", "Good. We'll just sit."],
    ],
    warm: [
      ["嗯，不想说就靠一会儿。", "That's all right. Just lean back."],
      ["没想好也没关系，我不催你。", "It's fine not to know. I won't push."],
      ["好，我在这儿，你忙你的。", "Okay. I'm here, you do your thing."],
      ["今天话少也正常，累了嘛。", "Some days there just aren't many words in us."],
      ["那我先织两针，你想到了叫我。", "I'll knit a row or two. Call me when something comes."],
    ],
    savage: [
      ["惜字如金啊，打字又不收费。", "So few words. They're free, you know."],
      ["行，你高冷，师兄嗑瓜子。", "Fine, be mysterious. I've got snacks."],
      ["这天聊的，像挤最后一点牙膏。", "This is like the last of the toothpaste."],
      ["懂，今天省电模式。", "I see. Power-saving mode."],
      ["你慢点说，我都插不上嘴了。", "Slow down, I can't get a word in."],
    ],
  },
  /** From one matter to another, once in a conversation. */
  turn: {
    zen: [["先是{before}，又是{now}。一条河，两个湾。", "First {before}, now {now}. One river, two bends."]],
    warm: [
      [
        "先是{before}，又是{now}，难怪你心里满满的。",
        "First {before}, and now {now}. No wonder you're full to the brim.",
      ],
    ],
    savage: [
      ["{before}还没说完，{now}又来了，你这是连续剧啊。", "First {before}, now {now}. What's on next week?"],
    ],
  },
  back: {
    zen: [["又走回{now}这里了。脚比心诚实。", "Back at {now}. Feet are more honest than heads."]],
    warm: [
      [
        "又说回{now}了，看来它最放不下，我们多陪它坐会儿。",
        "We're back at {now}, so that's the one that won't let go. Let's stay with it a little.",
      ],
    ],
    savage: [
      ["绕了一圈，又回到{now}。导航都没你执着。", "Full circle, back to {now}. Even a GPS gives up sooner."],
    ],
  },
  /** Once in a conversation, to something that fits no topic; {phrase} are the person's own words. */
  echo: {
    zen: [
      ["{phrase}。从哪儿开始的，就从哪儿讲。", "{phrase}. Begin wherever it began."],
      ["{phrase}。后面那句，也说出来吧。", "{phrase}. And the sentence after that?"],
    ],
    warm: [
      [
        "{phrase}……我想听后面的，你愿意讲就讲。",
        "{phrase}… I'd like to hear the rest, if you feel like telling it.",
      ],
      ["{phrase}。嗯，我记下了，再多说一点？", "{phrase}. I've got that. Tell me a little more?"],
    ],
    savage: [
      ["{phrase}。行，标题有了，正文呢？", "{phrase}. Nice headline. Where's the article?"],
      ["{phrase}，完了？下集呢？", "{phrase}, and then the credits roll? Where's part two?"],
    ],
  },

  /** To a question about what will be. */
  noProphet: {
    zen: [
      ["明天的雨，明天才湿。我说不准。", "Tomorrow's rain is wet tomorrow. I can't tell you."],
      ["还没走的路，地上没有脚印给我看。", "There are no footprints yet on a road nobody has walked."],
      ["钟还没响，谁也说不出它的声音。", "The bell hasn't rung. Nobody can say how it'll sound."],
    ],
    warm: [
      [
        "会不会成，我说不准，谁说得准你都别掏钱。我能陪你看看眼下能做什么。",
        "I can't tell you how it'll turn out, and don't pay anyone who says they can. What I can do is look at today with you.",
      ],
      [
        "我也好想知道呀。可未来还没写呢，笔在你手里。",
        "I'd love to know, too. But it isn't written yet, and you've got the pen.",
      ],
      [
        "这个我不敢替你猜，猜错了会让你白难过。",
        "I won't guess at this. If I got it wrong, you'd be sad for nothing.",
      ],
    ],
    savage: [
      [
        "能算准这个，师兄早去买彩票了，还站这儿陪聊？",
        "If I could tell you that, I'd be on a yacht, not in a chat.",
      ],
      ["问未来？它自己都还没起床。", "The future? It isn't even out of bed yet."],
      ["准不准的先放下，你这是想偷看结局啊。", "You want to read the last page first. There isn't one."],
    ],
  },
} satisfies Record<string, Lines>;

/** The same in every voice. */
export const plain = {
  genderTold: [
    ["好，名字就照这个来挑，门换了一扇新的。", "Good. The names will go by that. Here's a new door."],
  ],
  /** To which elements a chart lacks. */
  elements: [
    [
      "八个字里没有{missing}。不用急着补，先把有的用好。",
      "There's no {missing} among your eight characters. Nothing to repair, just use what's there.",
    ],
  ],
  allElements: [["五行都在，一样不缺。", "All five are there. Nothing's missing."]],
  /** To which signs somebody was born under. */
  signs: [
    [
      "{date}生，{sign}，属{animal}。你一说要来，我就记着呢。",
      "Born on {date}: {sign}, and {animal} in the Chinese years. I had it written down.",
    ],
    ["还是{sign}，属{animal}，这个不会变。", "Still {sign}, and still {animal}. Those don't change."],
  ],
  calling: [
    ["盘里写的是脾气，不是职位。", "A chart describes a temper, not a job title."],
    ["还是那句：盘只管你怎么做，不管你做什么。", "It still only knows how you work, not where."],
  ],
  /** Before what the stem of their day has to say. */
  fromChart: [["我翻了翻你的命盘。", "I had a look at your chart."]],
  /** To thanks and goodbyes of somebody who mourns, or was betrayed. */
  gentleThanks: [
    ["不用谢。难过的时候，随时来坐。", "You don't have to thank me. Come and sit here whenever it hurts."],
    ["嗯。今晚对自己好一点。", "Be kind to yourself tonight."],
  ],
  gentleFuture: [
    [
      "这个我说不准。我只知道，这会儿你不用一个人等。",
      "I can't tell you. I only know that you needn't wait alone.",
    ],
    [
      "没有人能替它打包票。先把眼前这一小时过好。",
      "Nobody can promise that. Let's get through this hour first.",
    ],
  ],
  gentleGoodbye: [
    ["晚安。夜里要是又难过了，灯还亮着。", "Good night. If it gets hard again later, the light's still on."],
  ],
  gentlyAfraid: [
    [
      "怕就怕着，不用赶它走。我坐你旁边。",
      "You don't have to be brave about it. I'm sitting right next to you.",
    ],
    ["嗯，是挺吓人的。你不是一个人在怕。", "It is frightening. You aren't alone with it."],
  ],
  /** To somebody who mourns, or was betrayed. */
  gently: [
    ["嗯，我在听。", "I'm listening."],
    ["谢谢你告诉我这些。", "Thank you for telling me that."],
    ["慢慢说，不赶。", "Take all the time you need."],
    ["这一句，我替你轻轻放好。", "I'll keep that one safe for you."],
    ["我还在。", "I'm still here."],
    ["我把灯往你那边挪一点。", "Let me move the lamp a little closer to you."],
    ["想说多久就说多久。", "Take as long as you like. I'm not going anywhere."],
    ["手放这儿，暖一暖。", "Here, warm your hands on this."],
  ],
  noModel: [
    [
      "（这里没有接语言模型，我只是个小程序，听岔了别见怪。）",
      "(No language model is set up here. I'm just a small program, so forgive me if I mishear.)",
    ],
  ],
  modelIsAway: [
    [
      "（语言模型这会儿联系不上，先由我这个小程序陪你聊。）",
      "(The language model can't be reached right now, so a small program is standing in.)",
    ],
  ],
  program: [
    [
      "不是真人，是个头顶星星的小程序。不过你说的话，我一句没漏。",
      "Not a person, no: a program with a star on its head. I do hear every word, though.",
    ],
    [
      "真的不是人。所以你说什么，我都不会传出去当八卦。",
      "Really not a person. So there's nobody here to gossip.",
    ],
  ],
  noChart: [
    [
      "你的生日我还不知道。去「个人信息」里填上，我才排得出你的盘。",
      "I don't know your birthday yet. Add it on your Profile page, and I can draw your chart.",
    ],
    [
      "没有生日，盘就是空的。填好了再来找我看。",
      "Without a birthday the chart is blank. Fill it in, and come back.",
    ],
  ],
  can: [
    [
      "能听你说话，能看你的命盘和今天的日子。想占一卦、抽张牌、挑个日子、合个盘、给宝宝起名，说一声，我给你开门。",
      "I can listen, and I know your chart and the day. If you'd like to cast the coins, draw a card, pick a date, compare two charts or name a baby, say so and I'll open the door.",
    ],
    [
      "还是那几样：听你说，看看盘，带个路。从哪样开始？",
      "Same as before: I listen, I look at your chart, I show you the way. Where shall we start?",
    ],
  ],
  cannot: [
    [
      "这个我做不来。没接语言模型的时候，我只懂命盘、日子和人心里的事。",
      "That one's beyond me. Without a language model I only know about charts, days, and what's on people's minds.",
    ],
    [
      "这题超纲了，换个搜索框问更靠谱。你问它，是为了什么事？",
      "I'd only guess. A search box will do better. What do you need it for?",
    ],
    ["不会就是不会，不编给你听。", "I don't know, and I won't make something up."],
  ],
  remember: [
    ["记得。你最早说的是{first}，后来说到{last}。", "You began with {first}, and then you came to {last}."],
    ["都在。刚才那句是{last}。", "It's all here. The last thing was {last}."],
  ],
  /** To "how do I tell them?" */
  howToSay: [
    [
      "挑两个人都不赶时间的时候，开头只说一句：“有件事我一直想说，怕说不好。”后面就顺了。",
      "Pick a moment when neither of you is in a hurry, and begin with: \"There's something I've been wanting to say, and I'm afraid I'll say it badly.\" The rest follows.",
    ],
    [
      "三句话，按这个顺序：发生了什么，你心里怎样，你希望怎样。说完就停。",
      "Three sentences, in this order: what happened, how it felt, what you'd like. Then stop.",
    ],
    [
      "先写在纸上，把“你总是”和“你从来”都划掉，剩下的念给对方听。",
      'Write it down first. Cross out every "you always" and "you never," and say what\'s left.',
    ],
    ["走路的时候说。肩并肩，比面对面容易。", "Say it on a walk. Side by side is easier than face to face."],
  ],
  /** When there is nothing to remember yet. */
  nothingYet: [["你还没说什么呢，这一页是白的。", "You haven't told me anything yet. The page is blank."]],
  dayAsked: [
    ["今天是{pair}日。{line}", "It's a {pair} day. {line}"],
    ["再送你一句今天的：{line}", "One more for today: {line}"],
  ],
  goodForAsked: [
    [
      "我翻了黄历，今天宜{good}。别的事，照常做就好。",
      "The almanac says today is good for {good}. The rest can go on as usual.",
    ],
  ],
  luckyAsked: [
    [
      "今天是{color}，数字是 {number}。找一样这个颜色的小东西带上，剩下的运气，靠你早点出门。",
      "Today it's {color}, and the number is {number}. Take something small in that color along. For the rest of your luck, leave the house early.",
    ],
    ["还是{color}和 {number}，一天只换一次。", "Still {color} and {number}. They only change once a day."],
  ],
  /** Fit for whatever somebody has on their mind. */
  steps: [
    [
      "把它写成一句话，贴在冰箱上。能写成一句的事，就没那么大了。",
      "Write it down in one sentence and put it on the fridge. Whatever fits into a sentence isn't that big.",
    ],
    [
      "先做其中最小的一步，小到不用下决心。",
      "Do the smallest piece of it first, so small that it takes no courage.",
    ],
    [
      "今晚讲给一个人听，讲的时候，你自己会先听明白。",
      "Tell somebody about it tonight. You'll be the first to understand.",
    ],
    [
      "给它定个日子，到那天再想。没到日子，它来了也不开门。",
      "Give it a day, and think about it then. Until that day, don't answer the door.",
    ],
    [
      "出门走一圈，把它带上，回来时看看它还剩多重。",
      "Take it for a walk, and see how much of it is left when you get home.",
    ],
    [
      "先分清哪一半归你管，另一半，今天就还给它自己。",
      "Find out which half is yours to deal with. Hand the other half back.",
    ],
    [
      "问问三年后的自己会不会记得。会，就认真对待；不会，就早点睡。",
      "Ask whether you'll remember it in three years. If so, take your time over it. If not, go to bed.",
    ],
    [
      "换一支笔、一张纸，把它画出来，难看也行。画着画着，结就松了。",
      "Draw it. Badly is fine. Knots loosen while you draw them.",
    ],
    [
      "今天先不解决，只把它看清楚：谁，什么事，从哪天起。",
      "Don't solve it today. Just get a good look: who, what, since when.",
    ],
    [
      "找一件十分钟能做完的家务，做完再回来想。手动了，脑子会跟上。",
      "Do a chore that takes ten minutes and then come back to it. Once your hands move, your head follows.",
    ],
  ],
  asks: [
    ["后来呢？", "And then?"],
    ["是今天的事，还是憋了一阵了？", "Is this from today, or has it been going on for a while?"],
    ["这件事还有谁知道？", "Who else knows?"],
    ["今天好好吃饭了没有？", "Have you eaten anything decent today?"],
    ["要是我坐在你旁边，你想让我干什么？", "If I were sitting next to you, what would you have me do?"],
    ["最让你放不下的是哪一点？", "Which part won't leave you alone?"],
  ],
} satisfies Record<string, readonly Pair[]>;
