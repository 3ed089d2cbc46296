// @vitest-environment happy-dom
import { act, useEffect, useState } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { celebrityApi } from "#/app/api/celebrity";
import type { CelebrityMatch } from "#/contract/celebrity";
import { draw, find, tap } from "#/platform/testing";
import { useMatch, useMatchRequests } from "./useMatch";

vi.mock("#/app/api/celebrity", () => ({ celebrityApi: { match: vi.fn() } }));

/**
 * Each call to the API is kept open here until the test answers it, so answers can arrive in any
 * order.
 */
type Request = {
  wanted: unknown[];
  give(name: string, texts?: string): Promise<void>;
  fail(): Promise<void>;
};
let requests: Request[] = [];
const last = () => requests.at(-1) as Request;

/**
 * The id is the code of the first letter: Ada is 65, Bach 66 and Cao 67, the id that the sibling
 * button asks for. Without a compliment the answer counts as a fast one, and `useMatch` asks for
 * the texts.
 */
const matchOf = (name: string, compliment?: string): CelebrityMatch => {
  const celebrity = { id: name.charCodeAt(0), name_cn: name } as CelebrityMatch["celebrity"] & object;
  return { celebrity, match_score: 80, all_siblings: [celebrity], compliment };
};

beforeEach(() => {
  requests = [];
  vi.mocked(celebrityApi.match).mockImplementation(
    (...wanted) =>
      new Promise((done, refuse) =>
        requests.push({
          wanted,
          give: (name, texts) => act(async () => done(matchOf(name, texts))),
          fail: () => act(async () => refuse(new Error("offline"))),
        }),
      ),
  );
});

function Person({ start }: { start?: CelebrityMatch }) {
  const ask = useMatchRequests();
  const [match, setMatch] = useState(start);
  const change = (edit: (shown: CelebrityMatch) => CelebrityMatch) =>
    setMatch((shown) => shown && edit(shown));
  const { switchTo } = useMatch({ ask, match, change });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first load
  useEffect(() => void ask({ fast: !start }).then((first) => first && setMatch(first)), []);
  return (
    <>
      <p>{[match?.celebrity?.name_cn, match?.compliment ?? "…"].join(" ")}</p>
      <button type="button" onClick={() => switchTo({ refresh: true }, "")}>
        another
      </button>
      <button type="button" onClick={() => switchTo({ id: 67 }, "")}>
        sibling
      </button>
    </>
  );
}
const shown = () => find("p").textContent;

test("texts that come late never lie on the person chosen since", async () => {
  await draw(<Person />);
  await last().give("Ada");
  expect(shown()).toBe("Ada …");
  const texts = last();
  expect(texts.wanted).toEqual([false, undefined, undefined]);

  // Two taps add one request to the first load and the texts. The effect that runs again while
  // switching adds none either, since `ask` returns early for the page's own questions while a
  // wish is pending.
  await tap("another");
  await tap("another");
  expect(requests).toHaveLength(3);
  // The wish has begun a newer request, so this answer yields undefined and changes nothing.
  await texts.give("Ada", "for Ada");
  expect(shown()).toBe("Ada …");
  await last().give("Bach", "for Bach");
  expect(shown()).toBe("Bach for Bach");
  expect(requests).toHaveLength(3);
});

test("a first load that is overtaken stays away, also when a sibling was chosen", async () => {
  // Starting with a compliment, the page lacks no texts, so the only request is the full first
  // load.
  await draw(<Person start={matchOf("Ada", "of yesterday")} />);
  const first = last();
  await tap("sibling");
  await last().give("Cao", "for Cao");
  await first.give("Ada", "of today");
  expect(shown()).toBe("Cao for Cao");
});

test("when nobody else could be had, the texts of the one who stays are asked for anew", async () => {
  await draw(<Person />);
  await last().give("Ada");
  await tap("another");
  // The failed wish had already overtaken the earlier request for texts. Once `isSwitching` falls
  // back to false the effect runs again and sends a new one, which `last()` now returns.
  await last().fail();
  await last().give("Ada", "for Ada");
  expect(shown()).toBe("Ada for Ada");
});
