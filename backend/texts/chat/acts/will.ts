import type { ActLines } from "./act";

export const will: ActLines = {
  says: [
    ["我往好里猜，猜错了算我的。", "My guess is that it'll be fine. I've been wrong before, though."],
    ["老实说，不知道。不过我站你这边。", "Honestly, I don't know. I'm on your side, though."],
    ["让你押，你押哪边？", "If you had to bet, which way would you go?"],
    ["这事我说了不算。我说了算的话，你早就如愿了。", "It isn't up to me. If it were, you'd get your way."],
    ["可能会，可能不会。我知道，这话等于没说。", "Maybe, maybe not. I know, big help."],
    ["你不是头一个这么问的。", "You're not the first person to ask that."],
    ["我翻到最后一页看过了，没有答案。", "I checked the back of the book. No answers there."],
    ["说不准。往好处想，反正不收钱。", "Hard to say. Hoping for the best is free, though."],
    ["你最想听到哪个答案？", "Which answer are you hoping for?"],
    ["答案我没有，好运气可以分你一点。", "I'm out of answers, but you can have some of my luck."],
    [
      "多半没有最好的那么好，也没有最坏的那么坏。",
      "Probably somewhere between the best and the worst you can imagine.",
    ],
    ["这个我要是说得准，早就出名了。", "If I could tell you that, I'd be famous."],
    ["两边都有可能，我站好的那边。", "It could go either way. I'm standing on the good side."],
    ["没人能打包票，我就更不能了。", "Nobody can promise that, least of all a calendar."],
  ],
  heavy: [
    ["我不知道。我跟你一样，盼着好的那个。", "I don't know. I'm hoping for the best, right along with you."],
    ["换谁都会担心这个。", "Anybody would worry about that."],
    ["要是能给你一句准话，我早就给了。", "If I could give you a sure answer, I would."],
    ["心里没个底，最熬人。", "Not knowing is so hard."],
    [
      "我保证不了什么，可你不用自己一个人扛着。",
      "I can't promise anything, but you don't have to carry this alone.",
    ],
    ["你会这么问，一点也不奇怪。", "It makes sense that you're asking."],
  ],
};
