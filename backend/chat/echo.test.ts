import { expect, test } from "vitest";
import { echoOf } from "./echo";

test.each<[text: string, echo: string | undefined]>([
  ["i held it upside down", "You held it upside down?"],
  ["first time in years. i was at the orthodontist!!!", "You were at the orthodontist?"],
  ["it was on my mom's card lol", "It was on your mom's card?"],
  ["thanks for asking", undefined],
  ["do you like it", undefined],
  ["晚上煮了个面 加了俩蛋", "加了俩蛋？"],
  ["那得买双球鞋 我穿的是板鞋哈哈", "你穿的是板鞋？"],
  ["你喜欢看什么", undefined],
  ["嗯", undefined],
])("“%s” is said back as “%s”", (text, echo) => {
  expect(echoOf(text, /\p{Script=Han}/u.test(text) ? "zh" : "en")).toBe(echo);
});
