// @vitest-environment happy-dom
import { act, useState } from "react";
import { expect, test, vi } from "vitest";
import { draw, find, tap } from "#/platform/testing";
import { userApi } from "./api/user";
import { useAvatarChange } from "./useAvatarChange";

/**
 * Shows the picked avatar over the stored one, as a page would. Renaming edits the same record
 * while a save is on its way, which would show if a refusal put back an older copy of the whole
 * record.
 */
function Page() {
  const [user, setUser] = useState({ name: "old", avatar: "a" });
  const [picked, pick] = useAvatarChange((avatar) => setUser((own) => ({ ...own, avatar })));
  return (
    <>
      <output>{`${user.name} ${picked ?? user.avatar}`}</output>
      <button type="button" onClick={() => setUser((own) => ({ ...own, name: "new" }))}>
        rename
      </button>
      {["b", "c", "d", "e"].map((avatar) => (
        <button key={avatar} type="button" onClick={() => pick(avatar)}>
          {avatar}
        </button>
      ))}
    </>
  );
}

test("a refused avatar takes back itself alone, and the last one picked stays", async () => {
  const sent: unknown[] = [];
  // Settles the request sent last. The hook sends one only after the one before is settled, so no
  // other is open then.
  let answer = (_works: boolean) => {};
  vi.spyOn(userApi, "updateMe").mockImplementation((update) => {
    sent.push(update);
    return new Promise((done, fail) => {
      answer = (works) => (works ? done({}) : fail(new Error("refused")));
    });
  });
  await draw(<Page />);
  const shown = () => find("output").textContent;

  await tap("b");
  await tap("rename");
  expect(shown()).toBe("new b");
  await act(async () => answer(false));
  expect(shown()).toBe("new a");

  for (const avatar of ["c", "d", "e"]) await tap(avatar);
  // This saves c beneath the e still shown. Then d is passed over without a request, since e is
  // newer, and e is sent.
  await act(async () => answer(true));
  expect(shown()).toBe("new e");
  await act(async () => answer(false));
  // Refusing e uncovers c, the last one saved, and not the first avatar.
  expect(shown()).toBe("new c");
  expect(sent).toEqual([{ avatar: "b" }, { avatar: "c" }, { avatar: "e" }]);
});
