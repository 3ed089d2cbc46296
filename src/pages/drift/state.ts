import type { DriftCastResult, DriftCurio, DriftPickResult } from "#/contract/drift";
import type { DeviceValues } from "#/platform/storeKeys";

type StoredDraft = DeviceValues["drift_draft"];

/** All but its photo outlives the page. */
export interface Draft extends StoredDraft {
  photo?: { id: number; file: Blob };
}

/** A caught bottle and what the reader does with it. */
export interface Catch {
  bottle: DriftPickResult;
  writing: boolean;
  text: string;
  sending: boolean;
  /** Without a text when it had been answered before. */
  sent?: { text?: string; points: number };
  care?: DriftCastResult;
  kept: boolean;
}

/** While the net is out it still holds what lay in it before: it may bring nothing. */
export type Net =
  | { phase: "ashore" | "torn" }
  | { phase: "out"; held?: Catch }
  | { phase: "empty"; line: string }
  | { phase: "full"; held: Catch };

export interface DriftState {
  draft: Draft;
  writing: boolean;
  /** The photo is on its way. */
  packing: boolean;
  casting?: "sending" | "sinking";
  /** The answer to words of despair in the draft. */
  care?: DriftCastResult;

  net: Net;
  /** Known from the first catch on. */
  picksLeft?: number;
  /** Whether a net may go out although none is left. */
  asking: boolean;
  curio?: DriftCurio;
  reporting: boolean;
  /** The same for a letter whose bottle is gone from view. */
  lateCare?: DriftCastResult;

  /** What is used up for today. */
  notice?: "casts" | "picks";
  /** Today's bottles could not be loaded. */
  fog: boolean;
}

export const firstState: DriftState = {
  draft: { template: "heart", content: "", anonymous: false, tagged: true },
  writing: false,
  packing: false,
  net: { phase: "ashore" },
  asking: false,
  reporting: false,
  fog: false,
};

export const caught = (bottle: DriftPickResult): Net => ({
  phase: "full",
  held: { bottle, writing: false, text: "", sending: false, kept: false },
});

/** Everything the page does works on one state, which it always reads anew after a wait. */
export interface Held {
  get(): DriftState;
  change(edit: Partial<DriftState>): void;
}
