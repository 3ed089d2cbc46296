// @vitest-environment happy-dom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { setCurrentLanguage } from "#/locales";
import { useOpened } from "#/platform/page";
import { draw, find, tap } from "#/platform/testing";
import { forgetEarlierBirth } from "./birthChange";
import { cacheSet } from "./cache";
import { beginSession, endSession } from "./session/session";
import { type Loaded, useLoaded } from "./useLoaded";

const pair = { access_token: "a", refresh_token: "r" };
type Answer = { text: string; count?: number };
/**
 * All requests made, oldest first, each open until a test gives or refuses it. That lets a test
 * choose the order in which answers arrive, and the length tells how often was asked.
 */
let answers: { about: string; give(answer: Answer): Promise<void>; refuse(): Promise<void> }[] = [];
const onFailure = vi.fn();
let loaded: Loaded<Answer>;
let loadLater: Loaded<Answer>["load"];

/**
 * Puts what the hook returned at the latest draw into `loaded`, while `loadLater` keeps the
 * function from when the page opened. A tap on the button changes the count to 7.
 */
function Month({ of = "may", once }: { of?: string; once?: boolean }) {
  const ask = () =>
    new Promise<Answer>((done, fail) =>
      answers.push({
        about: of,
        give: (answer) => act(async () => done(answer)),
        refuse: () => act(async () => fail(new Error("refused"))),
      }),
    );
  loaded = useLoaded(ask, { of, once, cache: `cache:${of}`, onFailure });
  useOpened(() => {
    loadLater = loaded.load;
  });
  return (
    <button type="button" onClick={() => loaded.change(() => ({ count: 7 }))}>
      {[loaded.state, loaded.data?.text, loaded.data?.count].join(" ")}
    </button>
  );
}
const shown = () => find("button").textContent?.trim();
const last = () => answers.at(-1) as (typeof answers)[number];

beforeEach(() => {
  localStorage.clear();
  answers = [];
  beginSession(pair);
});

test("stored data stand there at once, a failure keeps them, the answer replaces them", async () => {
  cacheSet("cache:may", { text: "yesterday" });
  await draw(<Month />);
  expect(shown()).toBe("loading yesterday");
  await last().refuse();
  expect(shown()).toBe("failed yesterday");
  expect(onFailure).toHaveBeenCalledOnce();
  // Not waited for, since load() ends only with the answer that the next line gives; waiting here
  // would never end.
  await act(() => void loaded.load());
  await last().give({ text: "today" });
  expect(shown()).toBe("ready today");
  expect(localStorage.getItem("cache:may")).toContain("today");
});

test("only the answer asked for last counts, and none for another month or user", async () => {
  await draw(<Month />);
  await draw(<Month of="june" />);
  // Both requests are open at this point. June was asked for last, so May's answer is dropped when
  // it arrives after June's.
  const [may, june] = answers;
  await june?.give({ text: "june" });
  await may?.give({ text: "may" });
  expect(shown()).toBe("ready june");

  await act(() => void loaded.load());
  endSession();
  beginSession(pair);
  // The tokens are the same but the session is another, so this answer is dropped. The tap after
  // it changes nothing either, because the last load belongs to the old session, and the state
  // stays at loading.
  await last().give({ text: "of the one who left" });
  await tap(find("button"));
  expect(shown()).toBe("loading june");
  expect(localStorage.getItem("cache:june")).toBe(null);
  endSession();
  await act(() => loaded.load());
  expect(shown()).toBe("signedOut");
});

test("each month keeps what is its own", async () => {
  await draw(<Month />);
  await last().give({ text: "may" });
  // Keeps the object drawn for May. Its change() is called below while June is shown, and must
  // edit May's entry alone; the count of 3 appears once May is drawn again.
  const may = loaded;
  await draw(<Month of="june" />);
  await last().give({ text: "june" });
  await act(async () => may.change(() => ({ count: 3 })));
  expect(shown()).toBe("ready june");

  // This function dates from when May was shown, yet it goes through the newest load and so asks
  // about June.
  await act(async () => void loadLater());
  expect(last().about).toBe("june");
  await last().give({ text: "june again" });
  expect(shown()).toBe("ready june again");
  await draw(<Month />);
  expect(shown()).toBe("loading may 3");
});

test("an answer given before a change does not take it back, and one more is enough", async () => {
  await draw(<Month />);
  await tap(find("button"));
  // The tap found no data to edit but was counted all the same. This answer was asked for before
  // it, so it is thrown away and a second request goes out, with nothing to show yet.
  await last().give({ text: "older", count: 1 });
  expect(shown()).toBe("loading");
  await last().give({ text: "ready", count: 7 });

  await act(() => void loaded.load());
  // Two changes during one request lead to a single repeat, since load() only compares the count
  // at its start with the count at its end. With two requests above and two here, there are four
  // in all.
  await tap(find("button"));
  await tap(find("button"));
  await last().give({ text: "older", count: 1 });
  expect(shown()).toBe("loading ready 7");
  await last().give({ text: "newer", count: 7 });
  expect([shown(), answers.length]).toEqual(["ready newer 7", 4]);
});

test("what is loaded once comes anew in another language", async () => {
  await draw(<Month once />);
  await last().give({ text: "五月" });
  // The held answer is marked with the language it came in, so the effect that runs on a change of
  // language asks again in spite of `once`.
  await act(() => setCurrentLanguage("en"));
  expect(shown()).toBe("loading 五月");
  await last().give({ text: "May" });
  expect(shown()).toBe("ready May");
  await act(() => setCurrentLanguage("zh"));
});

test("what was said about an earlier birthday is asked for anew, also while its answer is on the way", async () => {
  await draw(<Month once />);
  await last().give({ text: "Gemini" });
  forgetEarlierBirth();
  expect(localStorage.getItem("cache:may")).toBe(null);
  // Turning to June and back makes the effect run for May again, which then finds its answer
  // marked with an earlier birth. The old text stays until the new one comes.
  await draw(<Month once of="june" />);
  await draw(<Month once />);
  expect(shown()).toBe("loading Gemini");
  // The third request, after May and June, is open now. Its answer is dropped because the birth
  // data changed on the way, and the fourth brings Leo.
  forgetEarlierBirth();
  await last().give({ text: "still Gemini" });
  await last().give({ text: "Leo" });
  expect([shown(), answers.length]).toEqual(["ready Leo", 4]);
});
