/*
 * Replies about somebody from the writer's class, in pairs that carry {who} in both languages, so
 * either half can stand alone once it is filled in.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * The calendar's own class is the week, Monday to Sunday, which is why the Chinese says seven; the
 * two have to agree if either is changed. The lines mix a class that still meets, with homework
 * and passed notes, and one looked back on at a reunion, so they don't settle whether school is
 * over.
 */
export const classmate: ActLines = {
  says: [
    ["一个班那么多人，你讲的是{who}。", "A whole class full of people, and you're telling me about {who}."],
    ["作业谁都会忘，{who}忘不了。", "Everybody forgets the homework, but not {who}."],
    [
      "我们班就七个，星期一到星期天，没一个像{who}。",
      "My class is Monday to Sunday, and not one of them is like {who}.",
    ],
    ["毕业照里，我先找你，再找{who}。", "In the class picture, I'd look for you first and then for {who}."],
    ["{who}是坐前排的，还是坐后排的？", "Where do I picture {who}, front row or back row?"],
    ["这一段，真想在同学会上听{who}讲。", "I'd like to hear {who} tell that at a class reunion."],
    ["少了{who}，就不是你们班了。", "It wouldn't be your class without {who}."],
    ["要是{who}现在传张纸条过来，上面写什么？", "If {who} passed you a note right now, what would it say?"],
  ],
  heavy: [
    ["你跟{who}的事，说一半也行。", "You can tell me half of it, about you and {who}. Half is fine."],
    [
      "别人当小事也没关系。{who}这件，我当真。",
      "Others may call it small. I take it seriously, what you said about {who}.",
    ],
    ["{who}的事我听见了，你自己的，我也想听。", "I heard you about {who}. I'd like to hear about you, too."],
    [
      "有些关于{who}的话，在班上说不出口，在这儿可以。",
      "There are things about {who} you can't say in class. You can say them here.",
    ],
    ["一天里有了{who}这件事，就够长的了。", "A day gets long with something like that in it, about {who}."],
  ],
};
