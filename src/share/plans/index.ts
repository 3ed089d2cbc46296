/*
 * Picks the planner that matches a share record's type and hands it the drawing context. Most
 * planners also get the record, while the invitation needs nothing from it. Since planInvite
 * returns a promise, callers have to await the result whatever the type.
 */
import type { ShareData } from "#/app/share/records";
import type { PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { planBirthday } from "./birthday";
import { planBook } from "./book";
import { planCompatibility } from "./compatibility";
import { planDaily } from "./daily";
import { planDateSelection } from "./dateSelection";
import { planDayun } from "./dayun";
import { planDivination } from "./divination";
import { planEnergy } from "./energy";
import { planInvite } from "./invite";
import { planKin } from "./kin";
import { planLiuyao } from "./liuyao";
import { planTalisman } from "./talisman";
import { planZodiac } from "./zodiac";

/** What stands on the upper card of a poster. */
export function planOf(record: ShareData, context: PosterContext): PosterPlan | Promise<PosterPlan> {
  // The type field narrows the record in each case, so a planner receives exactly the shape it
  // expects. There is no default: under strict null checks, a new type without a case here is a
  // compile error.
  switch (record.type) {
    case "divination":
      return planDivination(context, record);
    case "kin":
      return planKin(context, record);
    case "energy":
      return planEnergy(context, record);
    case "book":
      return planBook(context, record);
    case "dayun":
      return planDayun(context, record);
    case "talisman":
      return planTalisman(context, record);
    case "zodiac":
      return planZodiac(context, record);
    case "invite":
      return planInvite(context);
    case "birthday":
      return planBirthday(context, record);
    case "daily":
      return planDaily(context, record);
    case "date_selection":
      return planDateSelection(context, record);
    case "liuyao":
      return planLiuyao(context, record);
    case "compatibility":
      return planCompatibility(context, record);
  }
}
