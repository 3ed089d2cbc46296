import { useEffect, useState } from "react";
import { driftApi } from "#/app/api/drift";
import { gamificationApi } from "#/app/api/gamification";
import { userApi } from "#/app/api/user";
import { hasBirthDate } from "#/app/readers";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { driftErrorCodes } from "#/contract/codes";
import { observable } from "#/platform/observable";
import { usePage } from "#/platform/page";
import { deviceStore } from "#/platform/stores";
import { fishing } from "./fishing";
import { firstState, type Held } from "./state";
import { writing } from "./writing";

/** The one state of the page: `writing.ts` and `fishing.ts` hold what changes it. */
export function useDrift() {
  const page = usePage();
  const [store] = useState(() => {
    const draft = { ...firstState.draft, ...deviceStore.get("drift_draft") };
    return observable({ ...firstState, draft });
  });
  const state = store.use();
  const held: Held = {
    get: store.get,
    change(edit) {
      store.set({ ...store.get(), ...edit });
      if (!edit.draft) return;
      const { photo, ...words } = edit.draft;
      deviceStore.set("drift_draft", words);
    },
  };

  async function readToday() {
    const answer = await driftApi.meToday();
    held.change({ fog: false });
    return answer;
  }
  const today = useLoaded(readToday, {
    onFailure(error) {
      const { code } = error as { code?: number };
      if (code === driftErrorCodes.noCastsLeft) held.change({ notice: "casts" });
      else if (code === driftErrorCodes.noPicksLeft) held.change({ notice: "picks" });
      else held.change({ fog: true });
    },
  });
  const about = useLoaded(together({}, { user: userApi.getMe, summary: gamificationApi.summary }));
  const { user, summary } = about.data ?? {};
  const hasBirth = !user || hasBirthDate(user);

  const { fog } = state;
  const isWaiting = today.state === "loading";
  // A slow answer is waited for, not asked for again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: an older `load` loads the same
  useEffect(() => (fog && !isWaiting ? page.every(10_000, today.load) : undefined), [fog, isWaiting, page]);

  const author = {
    nickname: user?.nickname?.trim() ?? "",
    hasBirth,
    sign: user?.zodiac,
    animal: user?.chinese_zodiac,
  };
  const tools = { page, held, load: today.load };
  return {
    state,
    today,
    author,
    level: summary?.level,
    change: held.change,
    ...writing({ ...tools, author }),
    ...fishing(tools),
  };
}

export type Drift = ReturnType<typeof useDrift>;
