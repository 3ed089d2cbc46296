/*
 * Checks which address counts as the caller's, with and without a public address in the settings.
 */
import { Hono } from "hono";
import { expect, test } from "vitest";
import { addressOf } from "./caller";
import { readSettings } from "./settings";

const forged = "6.6.6.6";
// The last two rows share a result because an address of the sixth version is cut to its first
// four groups, zeros filling those that are missing.
test.each([
  ["a header without a proxy", {}, "::ffff:10.0.0.7", forged, "10.0.0.7"],
  [
    "a proxy that adds to the header",
    { PUBLIC_URL: "https://a.b" },
    "::1",
    `${forged}, 10.0.0.7`,
    "10.0.0.7",
  ],
  ["a proxy that adds nothing", { PUBLIC_URL: "https://a.b" }, "10.0.0.7", "", "10.0.0.7"],
  ["one of many addresses of a house", {}, "2001:db8::1", "", "2001:db8:0:0"],
  ["another of them", {}, "2001:db8:0:0:9:8::", "", "2001:db8:0:0"],
])("where a caller is: %s", async (_, env, remoteAddress, header, expected) => {
  const app = new Hono().get("/", (context) => context.text(addressOf(context, readSettings(env))));
  const headers = header ? { "X-Forwarded-For": header } : undefined;
  // The third argument becomes context.env, where addressOf looks for the socket.
  const answer = await app.request("/", { headers }, { incoming: { socket: { remoteAddress } } });
  expect(await answer.text()).toBe(expected);
});
