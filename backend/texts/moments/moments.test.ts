/*
 * Gathers names from the headings and line labels of the question texts and fails if one has
 * neither a moment nor an act to answer it, `care-` names aside.
 */
import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { type Act, acts } from "#/backend/texts/chat/acts/acts";
import { isOfCare, momentNamed } from "./moments";

const folder = fileURLToPath(new URL("../../../scripts/questions/", import.meta.url));
const textsIn = (name: string) =>
  readdirSync(folder + name).map((file) => readFileSync(`${folder}${name}/${file}`, "utf8"));

test("what the mascot learns to know has lines to say", () => {
  const headings = textsIn("moments").flatMap((text) => text.match(/(?<=^# ).+$/gm) ?? []);
  // A line `lonely ask hello` yields `lonely` and `other-ask`; lines starting with `#` yield
  // nothing.
  const labels = textsIn("talks").flatMap((text) => [
    ...(text.match(/^(?![#-])\S+(?= )/gm) ?? []),
    ...(text.match(/(?<=^(?!#)\S+ )\w+(?= )/gm) ?? []).map((act) => `other-${act}`),
  ]);
  const hasLines = (name: string) => momentNamed(name) ?? acts[name.replace(/^other-/, "") as Act];
  const without = [...headings, ...labels].filter((name) => !hasLines(name) && !isOfCare(name));
  // Comparing lists rather than counts makes a failure print the missing names, each once.
  expect([...new Set(without)]).toEqual([]);
});
