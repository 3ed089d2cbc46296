import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { isOfCare, momentNamed } from "./moments";

const folder = fileURLToPath(new URL("../../../scripts/questions/", import.meta.url));
const textsIn = (name: string) =>
  readdirSync(folder + name).map((file) => readFileSync(`${folder}${name}/${file}`, "utf8"));

test("what the mascot learns to know has lines to say", () => {
  const headings = textsIn("moments").flatMap((text) => text.match(/(?<=^# ).+$/gm) ?? []);
  const labels = textsIn("talks").flatMap((text) => text.match(/^(?![#-])\S+(?= )/gm) ?? []);
  const without = [...headings, ...labels].filter(
    (name) => !momentNamed(name) && !isOfCare(name) && !/^other-(hard|bright|even|asks)$/.test(name),
  );
  expect([...new Set(without)]).toEqual([]);
});
