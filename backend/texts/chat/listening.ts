import type { Pair } from "#/backend/texts/choose";

// Said to what no table knows. Each line is true whatever was told, so none of them guesses what it was about.

/** To good news, bad news and small talk alike. */
export const listening: readonly Pair[] = [
  ["哦？多说一点。", "Oh? Tell me more."],
  ["原来是这样。", "I see. I'm with you."],
  ["嗯，我能想象。", "Okay, I'm getting the picture."],
  ["这样啊，然后呢？", "Ah, I see. And then?"],
  ["哦，这样。", "Mm-hm, I'm following."],
  ["嗯，听着呢。", "Okay, with you so far."],
  ["谢谢你跟我说这个。", "Thanks for telling me."],
  ["我在听，想多说一点也行。", "I'm listening, if you'd like to say more."],
  ["嗯，慢慢说，我有的是时间。", "Go on, I've got all the time in the world."],
  ["嗯嗯，接着说。", "Uh-huh, go on, I'm curious."],
  ["说多说少都行。", "Say as much or as little as you like."],
  ["一天就是由这些事拼起来的。", "It's things like that a day is made of."],
  ["不用讲得有条理，想到哪儿说到哪儿。", "It needn't be in order. Just say what comes to mind."],
  ["我还在，接着说。", "I'm still here. Carry on."],
  ["有时候说出来就够了。", "Sometimes it's enough to have said it."],
  ["一天里的事，大的小的都可以讲。", "Big or small, you can tell me about any of it."],
  ["我不一定接得上话，不过都会听。", "I don't always know what to say, but I'll hear you out."],
  ["后面还有的话，我也想听。", "If there's more to it, I'd like to hear that, too."],
  ["不赶时间，你说你的。", "There's no rush at this end."],
  ["想说就说，想停就停。", "Go on whenever you like, and stop whenever you like."],
  ["好，记住了。", "Okay, got it."],
  ["这个我出不了主意，听你说倒是可以。", "I've no advice on that, but I do like to listen."],
];

/** When a hard subject goes on and its own lines have been said. */
export const stayingWith: readonly Pair[] = [
  ["这些事搁在一起，真够累人的。", "That's a lot to have on your mind."],
  ["除了我，还有谁知道？", "Who else knows about it?"],
  ["说出来就好，别一个人闷着。", "I'm glad you're telling somebody."],
  ["现在有什么能让你好过一点，哪怕一点点？", "What would help right now, even a little?"],
  ["换了谁，都得缓一阵子。", "Anybody would need a while for that."],
  ["这里面，你最放不下的是哪一样？", "Which part of it weighs on you most?"],
];

/** To whoever mentions somebody, where there's nothing better to ask: by who it is. */
export const askingAfter: readonly (readonly [who: RegExp, line: Pair])[] = [
  [
    /husband|wife|boyfriend|girlfriend|老公|老婆|男朋友|女朋友/,
    ["你和{who}是怎么认识的？", "How did you and {who} meet?"],
  ],
  [/\bson\b|daughter|child|儿子|女儿|孩子/, ["{who}最近迷上什么了？", "What's {who} into these days?"]],
  [
    /boss|coworker|roommate|in-law|老板|同事|室友|婆婆|公公|夫/,
    ["你和{who}平时处得怎么样？", "How do you and {who} get along?"],
  ],
  [/^(?!.*(\bex\b|前))/, ["你和{who}亲不亲？", "Are you and {who} close?"]],
];

/** To what sounds good. */
export const rejoicing: readonly Pair[] = [
  ["哈，是吗！", "Well, that's nice!"],
  ["还有这种事！", "That's lovely to hear."],
  ["哎，这个不错！", "How nice!"],
  ["真好，听着就高兴。", "May there be more days like that."],
  ["值得好好高兴一会儿。", "That's worth enjoying for a while."],
  ["真不错！最喜欢哪一点？", "Wonderful! What did you like best?"],
  ["谁碰上这个，心情都会好。", "That would put anybody in a good mood."],
  ["好事，多讲一点。", "I like the sound of that. Tell me more."],
  ["这一样，留着以后慢慢想。", "That's one to remember on a gray day."],
];

/** To what sounds hard. */
export const feelingWith: readonly Pair[] = [
  ["我听着呢，你说。", "Oh no, I'm sorry."],
  ["这一天天的。", "That's rough. How are you holding up?"],
  ["是挺不容易的。", "That would get to anybody."],
  ["换谁都会难受。", "No wonder it bothers you."],
  ["唉，怎么会这样。", "You really didn't need that."],
  ["这可不是小事。", "That's no small thing."],
  ["真希望能容易一点。", "I wish it were easier."],
  ["想发牢骚就发，我听着。", "Complain all you like. I'm listening."],
  ["说出来也不容易。", "That can't be easy to say."],
  ["不用撑着，在这儿不用。", "You needn't put on a brave face here."],
  ["够你受的了。", "That's a lot to deal with."],
  [
    "想说说它，还是说点别的透口气？",
    "Would you like to talk it through, or think of something else for a while?",
  ],
];

/** When somebody has died: {who} as in "your uncle". The first is asked once in a conversation. */
export const condolence: readonly Pair[] = [
  ["节哀。{who}是个什么样的人？", "I'm so sorry. What {was} {who} like?"],
  ["真让人难过。", "That's a lot to carry, and I'm sorry."],
  ["这样的事，说多少次都不会变轻。", "It doesn't get lighter by being said often."],
];
/** To those who were at work when it happened. */
export const condolenceAtWork: Pair = [
  "真让人难过。做这一行再久，这样的日子也不会变轻。",
  "I'm so sorry. Days like that don't get lighter, however long you've done this work.",
];
/** To those who have lost a child before it was born. */
export const condolenceForUnborn: Pair = [
  "真让人难过。那个孩子是真的，难过也是真的，多久都可以。",
  "I'm so sorry. That child was real, and so is the grief, for as long as it takes.",
];
export const condolenceForAnimal: Pair = [
  "真让人难过，它是家里的一员。它有什么好玩的习惯？",
  "I'm so sorry. That's one of the family. What was the funniest thing about your little friend?",
];

/** For the rest of a conversation with somebody who mourns: quiet company. */
export const mourning: readonly Pair[] = [
  ["我在听，你说。", "I'm here, and I'm listening."],
  ["想说多少都行，说几遍也行。", "Tell me as much as you like, as often as you like."],
  ["嗯，慢慢说。", "Take all the time you need."],
  ["这些小事，都很要紧。", "The small things matter, too."],
  ["难过没有期限，别人说的不算。", "There's no date by which this has to be over, whatever people say."],
  ["你不用找话说，安静一会儿也好。", "You needn't say anything clever. Quiet is fine, too."],
  ["谢谢你讲给我听。", "Thank you for telling me that."],
  ["一天一天来，就够了。", "One day at a time is enough."],
  ["想哭就哭一会儿，想笑也可以。", "Cry if you need to. You may laugh, too."],
  ["日子还在往前走，有时候怪怪的。", "Life goes on around you, and that can feel strange."],
  ["我不走，你想到什么就说。", "I'm not going anywhere. Say whatever comes to mind."],
  ["这样的日子，能过完就很好。", "On days like these, getting through is plenty."],
  ["有人陪的时候，让他们陪一会儿。", "When somebody offers to keep you company, let them."],
  ["好的时候和难的时候，会混在一起来。", "Good moments and hard ones come all mixed up."],
  ["这里随时可以说。", "You can talk about it here at any time."],
];

/** To something good that they tell while they mourn. */
export const gladInMourning: readonly Pair[] = [
  ["有这样的时候，真好。", "I'm glad there's that."],
  ["这个好，多留一会儿。", "Hold on to that one."],
  ["难过的日子里，也会有暖的。", "There's room for good things, too."],
];

/** After everything else has been said. They're short enough to come again. */
export const nodding: readonly [Pair, ...Pair[]] = [
  ["嗯。", "Mm-hm."],
  ["我在。", "I'm here."],
  ["这样啊。", "I see."],
];

/** When somebody was taken to be dead who isn't. */
export const mistaken: readonly Pair[] = [
  ["是我弄错了，对不起。人好好的就好。", "I got that wrong, and I'm sorry. I'm glad nobody has died."],
  ["又是我听岔了，抱歉。", "My mistake again. Sorry about that."],
];
