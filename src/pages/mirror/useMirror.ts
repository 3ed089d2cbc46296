import { useEffect } from "react";
import { almanacApi } from "#/app/api/almanac";
import { celebrityApi } from "#/app/api/celebrity";
import { dayunCurveApi, plainReadingApi } from "#/app/api/chart";
import { fateBookX2Api } from "#/app/api/collectorsEdition";
import { extensionApi } from "#/app/api/extension";
import { fateBookApi } from "#/app/api/fateBook";
import { fortuneApi } from "#/app/api/fortune";
import { orUnwritten } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import { useToday } from "#/app/dayChange";
import { ensureFateBooks } from "#/app/ensureFateBooks";
import { hasBirthDate } from "#/app/readers";
import { hasUser } from "#/app/session/session";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { deviceStore } from "#/platform/stores";
import { chartOf } from "./rules";

/** Guests see the tab without a chart; asking for one would only send them to sign in. */
const forUsers =
  <Data extends object>(
    ask: (shown?: Partial<Data>) => Promise<Partial<Data>>,
    forGuests: Partial<Data> = {},
  ) =>
  async (shown?: Partial<Data>): Promise<Partial<Data>> =>
    hasUser() ? ask(shown) : forGuests;

export function useMirror() {
  const today = useToday({ toast: false });
  const [year = 0, month = 0] = today.split("-").map(Number);

  const person = useLoaded(
    forUsers(
      together(
        {},
        {
          book: () => orUnwritten(fateBookApi.getFateBook()),
          user: userApi.getMe,
          match: () => celebrityApi.match(false),
        },
      ),
    ),
    { guests: true, cache: "cache:mirror:latest", hours: 6 },
  );
  const briefs = useLoaded(
    forUsers(
      together(
        {},
        {
          edition: () => orUnwritten(fateBookX2Api.getX2()),
          annual: () => orUnwritten(fateBookApi.getFortuneBook(year)),
          yearly: () => fortuneApi.getYearlyDetail(year),
          luck: dayunCurveApi.get,
          extension: () => extensionApi.getMonthly(),
        },
      ),
      { edition: null, annual: null },
    ),
    { guests: true, of: `${year}-${month}` },
  );
  const calendar = useLoaded(() => almanacApi.today("zh"), { guests: true, of: today });

  const { user, book } = person.data ?? {};
  const { edition, annual } = briefs.data ?? {};
  const chart = chartOf(person.data ?? {});
  const pillars = chart?.four_pillars;
  // Without the hour the reading would miss its last part: the page asks for the hour instead.
  const plain = useLoaded(async () => (pillars?.hour ? plainReadingApi.get() : undefined), {
    guests: true,
    once: true,
    of: Object.values(pillars ?? {}).join(),
  });

  const isSettled = person.state !== "loading" && briefs.state !== "loading";
  const missing = { x2: edition === null, lite: book === null, annual: annual === null };
  const mustWrite = isSettled && hasBirthDate(user) && Object.values(missing).includes(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is missing is looked at once they have come
  useEffect(() => {
    if (!mustWrite) return;
    void ensureFateBooks(missing).then(({ ready }) => {
      if (ready.x2 || ready.annual) void briefs.load();
      if (ready.lite) void person.load();
    });
  }, [mustWrite]);

  // Whoever is signed in but could not be asked for may well have given their birth date.
  const isUnknown = hasUser() && !user;
  const needsBirth = !isUnknown && !hasBirthDate(user);
  return {
    year,
    month,
    isWaiting: person.data === undefined && person.state !== "failed",
    isUnknown,
    needsBirth,
    areBriefsComing: briefs.data === undefined && briefs.state === "loading",
    loads: [person, briefs, calendar],
    user,
    book,
    chart,
    edition,
    annual,
    yearly: briefs.data?.yearly,
    luck: briefs.data?.luck,
    chapters: briefs.data?.extension?.chapters ?? [],
    today: calendar.data,
    plain,
    /** Parts read in the latest visit to one of the two books. */
    read: Math.min(8, deviceStore.get("fateBookReadKeys")?.length ?? 0),
  };
}

export type Mirror = ReturnType<typeof useMirror>;
