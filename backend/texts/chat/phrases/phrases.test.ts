/*
 * Runs whole sentences through the real tables and checks which remark comes first and how the
 * person is named, so a new pattern that outweighs an old one can fail a row here.
 */
import { expect, test } from "vitest";
import { phrasesIn } from "./phrases";

test.each<[text: string, who: string | undefined, remark: RegExp]>([
  ["我妈哭了", "你妈妈", /一哭/],
  ["她妈在旁边抹眼泪", "她妈", /一哭/],
  ["室友笑我半天", "你室友", /笑成这样/],
  ["老师跟我道歉了 在全班面前", "老师", /对不起/],
  ["我跟老师说对不起了", "老师", /不好开口/],
  ["晚上老公说给我熬粥 我喝了半碗没吐！", "你老公", /上心/],
  ["我跟我妈说了 她说行", "她", /痛快/],
  ["姑娘说周六有空", "姑娘", /怎么接/],
  ["我躲便利店里假装挑酸奶", undefined, /躲一会儿/],
  ["跑了四十一单", undefined, /轮子/],
  // Sixty-two points aren't "only so few".
  ["数学才六十二", undefined, /自己怎么看/],
  ["my mom forgot my birthday", "your mom", /calendar/],
  ["i forgot", undefined, /holes/],
  // What is more particular comes first: "he wants" alone would fit as well.
  ["dad is mad at me and wants to talk", "your dad", /or is it a feeling/],
  ["ok sent it", undefined, /taking it back/],
])("“%s” is answered by what happened", (text, who, remark) => {
  const [first] = phrasesIn(text, /\p{Script=Han}/u.test(text) ? "zh" : "en", "happenings");
  // Only the winning line's first remark counts, so reordering remarks in a table matters.
  expect(first?.says[0]?.[0]).toMatch(remark);
  // Patterns without @ capture nobody and leave values out, hence undefined.
  expect(first?.values?.who).toBe(who);
});

test.each(["这句话我说不出来", "豆浆坏了没收到", "他管我叫小土豆"])(
  "“%s” is taken for nothing else",
  (text) => {
    // Remarks of every matching line are gathered, so a wrong match fails even when ranked low.
    const remarks = phrasesIn(text, "zh", "happenings").flatMap(({ says }) => says);
    expect(remarks.join()).not.toMatch(/门|拿走之前|管得/);
  },
);
