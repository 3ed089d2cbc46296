import { personOf } from "#/backend/accounts/births";
import { credit } from "#/backend/rewards/ledger";
import { openRoute } from "#/backend/route";
import { dailyFortune } from "#/backend/texts/dailyFortune";
import { experience } from "#/contract/rewards";

export const fortuneRoutes = [
  openRoute("GET /fortunes/daily", {}, (call) => {
    const { db, user, today, lang } = call;
    if (!user) return dailyFortune(today, lang);
    credit(call, user.id, "experience", "daily_fortune", today, experience.dailyFortune);
    return dailyFortune(today, lang, personOf(db, user.id));
  }),
];
