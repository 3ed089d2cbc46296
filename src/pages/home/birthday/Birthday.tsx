import { useState } from "react";
import { ApiError } from "#/app/api/ApiError";
import { userApi } from "#/app/api/user";
import { useSharePoster } from "#/app/share/useSharePoster";
import { useLoaded } from "#/app/useLoaded";
import { Button, ButtonRow } from "#/components/Button";
import { Picture } from "#/components/Picture";
import { Pictograph, splitMark } from "#/components/pictographs";
import { failureCodes } from "#/contract/codes";
import { points } from "#/contract/rewards";
import type { UserProfile } from "#/contract/user";
import { type TextKey, useTranslation } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import styles from "./Birthday.module.css";
import { wishOf } from "./birthday";

interface BirthdayProps {
  user: UserProfile;
  month: number;
  day: number;
  /** 0 to 3. */
  daysLeft: number;
}

/** On the day itself a wish, a gift and a card to show; before it, the days that are left. */
export default function Birthday({ daysLeft, ...person }: BirthdayProps) {
  const { t } = useTranslation();
  if (daysLeft === 0) return <Banner {...person} />;
  const [mark, text] = splitMark(t("birthday.badgeSoon", { days: daysLeft }));
  return (
    <p className={styles.soon}>
      <Pictograph>{mark}</Pictograph> {text}
    </p>
  );
}

const refusals = new Map<number | undefined, TextKey>([
  [failureCodes.giftTaken, "birthday.claimAlready"],
  [failureCodes.giftNotToday, "birthday.claimNotToday"],
  [failureCodes.giftNoBirthDate, "birthday.claimNoBirthday"],
]);

function useGift() {
  const { t } = useTranslation();
  const gift = useLoaded(userApi.getBirthdayGiftStatus, { of: new Date().getFullYear() });
  const [taken, setTaken] = useState(false);
  const [busy, run] = useBusy();

  const take = () =>
    run(async () => {
      try {
        const answer = await userApi.claimBirthdayGift();
        setTaken(true);
        toast(t("birthday.claimSuccess", { points: Number(answer?.points) || points.birthdayGift }), {
          duration: 2200,
        });
      } catch (error) {
        const { code, message } = error instanceof ApiError ? error : {};
        const isTaken = code === failureCodes.giftTaken;
        if (isTaken) setTaken(true);
        const text = t(refusals.get(code) ?? "birthday.claimFailed");
        toast((!isTaken && message) || text, { duration: 2400 });
      }
    });

  return { isTaken: taken || gift.data?.claimed_this_year === true, busy, take };
}

function Banner({ user, month, day }: Omit<BirthdayProps, "daysLeft">) {
  const { t, textList } = useTranslation();
  const { isTaken, busy, take } = useGift();
  const [share] = useSharePoster();
  const name = user.nickname;
  return (
    <section className={styles.banner}>
      <Picture src="static/images/assets/images/birthday-flowers.png" alt="" className={styles.flowers} />
      <h2 className={styles.greeting}>
        <Pictograph>🎂</Pictograph> {t("birthday.todayGreeting", { name: name || t("birthday.defaultName") })}
      </h2>
      <p className={styles.wish}>{textList("birthday.wishes")[wishOf(name, month, day)]}</p>
      <ButtonRow>
        <Button busy={busy} disabled={isTaken} onClick={take}>
          {t(isTaken ? "birthday.claimed" : "birthday.claimGift")}
        </Button>
        <Button
          look="secondary"
          onClick={() =>
            share(
              (owner) => ({
                type: "birthday",
                birthdayName: name || undefined,
                birthdayMonth: month,
                birthdayDay: day,
                ...owner,
              }),
              user,
            )
          }
        >
          {t("birthday.shareCard")}
        </Button>
      </ButtonRow>
    </section>
  );
}
