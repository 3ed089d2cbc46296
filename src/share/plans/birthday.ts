/*
 * Lays out a birthday greeting poster as a column of blocks: title, cake picture, name, today's
 * date, greeting and blessing. The picture is awaited before the plan is returned, so that the
 * draw callback can paint it without waiting.
 */
import type { BirthdayShareData } from "#/app/share/records";
import { t } from "#/locales";
import { line } from "#/share/blocks";
import { middle } from "#/share/brush";
import { sealRed } from "#/share/colors";
import type { PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { todayText } from "./words";

const side = 240;

export async function planBirthday(context: PosterContext, record: BirthdayShareData): Promise<PosterPlan> {
  const { b, colors } = context;
  const { posterInk } = colors;
  const cake = await context.picture("static/images/assets/images/birthday-cake.png");
  // The first of these that is not empty wins, so an empty birthday name falls back to the
  // nickname and then to a default text.
  const name = record.birthdayName || record.userNickname || t("birthday.defaultName");
  return {
    still: true,
    padding: [40, 24],
    blocks: [
      line(b, t("share.titleBirthday"), {
        size: 38,
        height: 52,
        face: "song",
        color: colors.on(posterInk.deep, colors.brandDeep),
      }),
      {
        gap: 22,
        height: (s) => s.part(side),
        draw(top, s) {
          // Without a picture the block still takes its height, so the texts below keep their
          // places.
          if (!cake) return;
          // Fits the longer side to the square and keeps the proportions. Where s.part(240) is
          // 240, a picture of 480 by 360 gets the scale 0.5 and is drawn 240 by 180, starting 30
          // below the top.
          const scale = s.part(side) / Math.max(cake.width, cake.height);
          const [width, height] = [cake.width * scale, cake.height * scale];
          b.ctx.drawImage(cake, middle - width / 2, top + (s.part(side) - height) / 2, width, height);
        },
      },
      line(b, name, { size: 30, height: 40, gap: 34, face: "verse", color: posterInk.body }),
      line(b, todayText(), { size: 29, height: 40, gap: 10, face: "song", color: posterInk.body }),
      line(b, t("birthday.cardGreeting"), {
        size: 50,
        height: 60,
        gap: 34,
        face: "song",
        color: colors.on(posterInk.title, sealRed),
      }),
      line(b, t("birthday.cardBlessing"), { size: 30, height: 40, gap: 20, color: posterInk.body }),
    ],
    print: { name: "foot-sea", above: 0 },
  };
}
