import * as v from "valibot";
import { chartOf } from "#/backend/accounts/births";
import { text } from "#/backend/checks";
import { route } from "#/backend/route";
import { readDays } from "#/backend/texts/goodDays/reading";
import { careFor } from "#/backend/texts/question/care";
import { understand } from "#/backend/texts/question/understand";
import { keepReading } from "./record";

export const dateSelectionRoutes = [
  route("POST /insights/date-selection/interpret", { body: v.object({ event: text(500) }) }, (call) =>
    keepReading(call, "date_selection", () => {
      const { db, user, today, lang, body } = call;
      const question = understand(body.event, lang);
      if (question.mood === "desperate") return { interpretation: careFor(call) };
      const about = { today, chart: chartOf(db, user.id), seed: `${user.id}` };
      return { interpretation: readDays(body.event, question, about, lang) };
    }),
  ),
];
