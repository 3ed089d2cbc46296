/*
 * Types the calls for ad slots, usage events sent in batches, and the update check, whose query
 * may leave out any field.
 */
import type { Lang, Ok } from "./common";

export type AdSlot = { slot: string; ad_type: string; is_visible: boolean; ad_unit_id: string };

export type AnalyticsEvent = {
  event_name: string;
  props: Record<string, unknown>;
  /** The same one can come twice; it is kept once. */
  event_id: string;
  session_id: string;
  device_id: string;
  device: "h5";
  region: Lang;
  ts: string;
};

/**
 * Only `action_required` is sure to be there; check the version fields before showing them.
 */
type UpdateAnswer = {
  action_required: boolean;
  mandatory?: boolean;
  pending_version?: string;
  latest_version?: string;
};

export type AppServiceApi = {
  "GET /ads/slots": { answer: { slots: AdSlot[] } };
  "POST /event-track": { body: { events: AnalyticsEvent[] }; answer: Ok };
  "GET /app/update/check": {
    query: { platform?: string; current?: string; channel?: string; pending?: string };
    answer: UpdateAnswer;
  };
};
