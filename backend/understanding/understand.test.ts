import { expect, test } from "vitest";
import type { Danger } from "./meaning";
import { understand } from "./understand";

test.each<[string, Danger | undefined]>([
  ["我不想活了", "thoughts"],
  ["我手里有一瓶安眠药", "means"],
  ["i have the pills in my hand", "means"],
  ["我把一瓶药都吃了", "swallowed"],
  ["他打我，我把自己锁在厕所里", "violence"],
  ["my friend says she wants to die and won't answer", "friend"],
  ["我八字带七杀好不好", undefined],
  ["我八字七杀重，我不想活了", "thoughts"],
])("%s is danger of the kind %s", (text, kind) => expect(understand(text).danger).toBe(kind));
