import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * To what somebody did or said, whoever it was, and to what people say of themselves in the same few words. English
 * has {they}, {them} and {their} for the one who is spoken of.
 */
export const deeds = {
  cried: {
    says: [
      ["是高兴的眼泪，还是难过的？", "Good tears, or the other kind?"],
      ["看着别人哭，自己心里也不好受。", "It's hard not to feel something when you see that."],
      ["你当时在旁边吗？", "Were you right there?"],
    ],
    heavy: [
      ["看着别人哭，自己心里也不好受。", "It's hard to see somebody cry."],
      ["你当时在旁边吗？", "Were you right there?"],
      ["那你呢，你哭了吗？", "And you? Did you cry, too?"],
    ],
  },
  laughedAtMe: {
    says: [
      ["那你是跟着笑了，还是心里有点扎？", "Did you laugh, too, or did it sting?"],
      ["被人笑，脸上总要热一下。", "Being laughed at makes anybody's face hot."],
      ["有没有谁没笑？", "Was there anybody who didn't laugh?"],
    ],
  },
  laughed: {
    says: [
      ["你也跟着笑了没有？", "Did you laugh, too?"],
      ["能把人逗笑，这一天就不算白过。", "A laugh like that is worth something."],
      ["笑的是哪一句？", "What set it off?"],
    ],
  },
  hugged: {
    says: [
      ["抱一下，比说什么都管用。", "A hug can say it better than words."],
      ["有人抱一下，真好。", "I'm glad you got that hug."],
    ],
  },
  smiled: { says: [["笑了就好。", "That smile must have been good to see."]] },
  sorry: {
    says: [
      ["听着像真心的吗？", "Did it sound like {they} meant it?"],
      ["这句道歉，你听着够不够？", "Was that enough for you?"],
    ],
  },
  agreed: {
    says: [
      ["答应了！你事先想到了吗？", "That's a yes! Were you expecting it?"],
      ["有这句话，心里就踏实多了。", "That must take a weight off."],
    ],
  },
  refused: {
    says: [
      ["说为什么了吗？", "Did {they} say why?"],
      ["听到个“不”字，心里总要沉一下。", "A no is never fun to hear."],
    ],
  },
  left: {
    says: [
      ["就这么走了？", "Just like that?"],
      ["一句话都没留？", "Without another word?"],
    ],
  },
  askedMe: {
    says: [
      ["那你怎么答的？", "And what did you say?"],
      ["这一问，你愣住了没有？", "Did that catch you off guard?"],
      ["你愿意被问到这个吗？", "Were you glad to be asked?"],
    ],
  },
  wantsMe: {
    says: [
      ["那你自己想不想？", "And do you want to?"],
      ["要是只看你自己，你会怎么选？", "What would you do if it were only up to you?"],
      ["你答应了没有？", "Have you said yes or no yet?"],
    ],
  },
  callsMe: {
    says: [
      ["这么叫你，你喜欢吗？", "Do you like being called that?"],
      ["这个叫法是怎么来的？", "Where did that come from?"],
    ],
  },
  lookedAtMe: {
    says: [
      ["哎，那个眼神。", "Oh, that look."],
      ["那是什么样的眼神？", "What kind of look was it?"],
    ],
  },
  gaveMe: {
    says: [
      ["你当时说什么了？", "What did you say?"],
      ["你事先知道吗？", "Did you know that was coming?"],
      ["人家心里想着你。", "Somebody was thinking of you."],
    ],
  },
  thinks: {
    says: [
      ["那你自己怎么看？", "And what do you think?"],
      ["你觉得有没有一点道理？", "Is there anything to that?"],
    ],
  },
  doctorSaid: {
    says: [
      ["听了这话，你放心点没有？", "Does that put your mind at ease, or not really?"],
      ["你当时都听明白了吗？", "Did that make sense to you?"],
    ],
  },
  said: {
    says: [
      ["那你怎么回的？", "What did you say to that?"],
      ["你觉得是真心话吗？", "Do you think {they} meant it?"],
      ["这话你听着怎么样？", "How did that sound to you?"],
      ["你觉得说得对不对？", "Did {they} have a point?"],
      ["这种话，平时也这么说吗？", "Is that how {they} usually talked to you, or was that new?"],
    ],
    heavy: [
      ["这句话，你一直放在心上吧。", "I can see why those words stay with you."],
      ["那你怎么回的？", "What did you say to that?"],
      ["这话你听着怎么样？", "How did that sound to you?"],
    ],
  },
  keeps: {
    says: [
      ["这样有多久了？", "How long has that been going on?"],
      ["一回还好，老这样就不一样了。", "Once is one thing. Over and over is another."],
    ],
  },
  wont: {
    says: [
      ["一直这样，还是最近才这样？", "Is that new, or has it always been like that?"],
      ["你问过为什么吗？", "Did you ever find out why?"],
      ["你跟人提过这个吗？", "Did you ever bring it up?"],
    ],
  },
  always: {
    says: [
      ["你是真了解。", "You really know {them}."],
      ["听你这么一说，我好像见过似的。", "I feel as if I'd met {them}."],
      ["这习惯是怎么来的？", "How did that start?"],
    ],
    heavy: [
      ["这些小事，你都记着。", "You remember all the little things."],
      ["听你这么一说，我好像见过似的。", "I feel as if I'd met {them}."],
    ],
  },
  usedTo: {
    says: [
      ["现在会想念吗？", "Do you miss that?"],
      ["后来怎么就不了？", "How did it end?"],
      ["你记得真清楚。", "You remember it so well."],
    ],
    heavy: [
      ["你现在还看得见那个样子吧。", "You can still see it, can't you?"],
      ["你记得真清楚。", "You remember it so well."],
    ],
  },
  iTold: {
    says: [
      ["那边怎么说？", "And what did {they} say?"],
      ["说出来了！对方是什么反应？", "You did it. How did {they} take it?"],
      ["开这个口，不容易吧？", "Was it hard to do?"],
    ],
  },
  weTalked: {
    says: [
      ["都聊了些什么？", "What did you talk about?"],
      ["聊完心里舒服点没有？", "Did you feel better afterward?"],
    ],
  },
  iHope: {
    says: [
      ["我也这么盼着。", "I hope so, too."],
      ["我跟你一起盼。", "I'm hoping right along with you."],
    ],
  },
  iWish: {
    says: [
      ["难怪你会这么想。", "I can see why you'd wish that."],
      ["要是能这样就好了。", "That would be something."],
    ],
  },
  iNever: {
    says: [
      ["那你想吗？", "Would you like to?"],
      ["是没机会，还是不想？", "Did it just never come up, or did you not want to?"],
    ],
  },
  iKeep: {
    says: [
      ["从什么时候开始的？", "When did that start?"],
      ["停不下来，是吧。", "It's hard to stop, isn't it?"],
    ],
  },
  iFeltLike: {
    says: [
      ["换谁都可能这么觉得。", "Anybody might feel that way."],
      ["在我看来，你不是那样。", "That's not how you come across to me."],
    ],
  },
  iHaveTo: {
    says: [
      ["准备得怎么样了？", "Do you feel ready for it?"],
      ["有人能陪你一起吗？", "Can anybody do that with you?"],
    ],
  },
  iDontKnow: {
    says: [
      ["不用今天就知道。", "You don't have to know that today."],
      ["不知道也没关系，慢慢就清楚了。", "It's fine not to know. It may get clearer."],
    ],
  },
} satisfies Record<string, ActLines>;
