import { expect, test, vi } from "vitest";
import * as native from "#/platform/native";
import { findVersion } from "./version";

vi.mock("#/platform/native", () => ({
  isNativeShell: vi.fn(() => true),
  nativeAppVersion: vi.fn(async () => "2.0.0 "),
  updateBridge: vi.fn(),
}));

type Case = [
  name: string,
  inShell: boolean,
  bridge: ReturnType<typeof native.updateBridge>,
  text: string,
  origin: string,
];
const fail = () => {
  throw new Error("not there");
};

test.each<Case>([
  ["a browser", false, null, "1.2.26", "Fallback"],
  ["an update", true, { getCurrentVersion: () => " 1.4.0 " }, "1.4.0", "Ota"],
  [
    "an active update",
    true,
    { getCurrentVersion: () => "", getActiveVersion: () => "1.3.0" },
    "1.3.0",
    "Ota",
  ],
  ["blanks", true, { getCurrentVersion: () => " ", getActiveVersion: () => "1.3.0" }, "2.0.0", "Native"],
  ["no update", true, null, "2.0.0", "Native"],
  ["a failure", true, { getCurrentVersion: fail }, "1.2.26", "Fallback"],
])("%s says which version runs", async (_, inShell, bridge, text, origin) => {
  vi.mocked(native.isNativeShell).mockReturnValue(inShell);
  vi.mocked(native.updateBridge).mockReturnValue(bridge);
  expect(await findVersion()).toEqual({ text, origin: `about.versionOrigin${origin}` });
});
