/*
 * Holds section 6.6, the closing essay of part six, as plain bilingual paragraphs without
 * headings, tables or lists.
 */
import type { SectionContent } from "#/content/library/records";
import { p } from "#/content/library/write";

/**
 * The paragraphs depend on their order. The first names two roots, the measured shadow and the
 * cracked shell; the second follows the shadow to the calendar, the third follows the question
 * about tomorrow, and the rest draw the conclusion from that. Moved or cut, a paragraph would
 * leave the next one referring to something the reader hasn't met.
 */
export const coda: SectionContent = {
  no: "6.6",
  zh: "尾声：各归其位",
  blocks: [
    p(
      "很久以前，有人立起一根杆子量日影，有人在火上把龟甲烧出裂纹，问明天的事。命理的两条根，都在那里。",
      "Long ago someone set up a pole to measure the sun's shadow, and someone else cracked a turtle shell over fire to ask about tomorrow. The arts grew from both.",
    ),
    p(
      "量日影的那条根，长成了历法。它至今准确，一百年以后哪天立春，今天就能算出来。",
      "The shadow became a calendar. It is still right: we can work out today on which day spring will begin a hundred years from now.",
    ),
    p(
      "问明天的那条根，带着当时的不安：收成、战事、孩子能不能养大。给出的答案，也带着当时的偏见。",
      "The question about tomorrow carried the fears of its age: harvests, wars, whether a child would live. The answers carried the prejudices of that age too.",
    ),
    p(
      "有一件事，它永远不该做：**替你决定**。日子是你在过。",
      "One thing the arts must never do: **decide for you**. It is your life that has to be lived.",
    ),
    p(
      "当年只能问卜的事，如今各有去处。天气有预报，病痛有医生，纠纷有法律，心里过不去，有咨询师。",
      "Much that could once only be asked of an oracle now has an address of its own: the forecast, the doctor, the court, the counselor.",
    ),
    p(
      "留下来的，是一份文化遗产。从中看得见，几千年里，人们怎样同未知相处。",
      "What remains is a heritage. It shows how people lived with not knowing, for thousands of years.",
    ),
    p(
      "它值得理解，也值得欣赏。要做决定的时候，请把它放回书架。",
      "It is worth understanding, and worth enjoying. When there is a decision to make, put it back on the shelf.",
    ),
  ],
};
