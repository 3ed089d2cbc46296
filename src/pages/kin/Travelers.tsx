/*
 * Shows the travelers who share the reader's birthday, or a retry button when there is no list, or
 * a hint when the list is empty. Swiper orders the cards by fate, follows the scrolling for its
 * dots and records on the device whom the reader has met. Traveler sends invitations; when one is
 * accepted at once, the friendship goes up through `kin.befriend` into the shared list and comes
 * back down as `is_friend`. An invitation still pending is known only to the card that sent it.
 */
import { useEffect, useState } from "react";
import { friendshipApi } from "#/app/api/friendship";
import { orNothing } from "#/app/api/orNothing";
import { animalName } from "#/app/signNames";
import { useReadable } from "#/app/theme/useReadable";
import { useSend } from "#/app/useSend";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { Button, ButtonRow, TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { EmptyState } from "#/components/EmptyState";
import { Pictograph } from "#/components/pictographs";
import { SealPicture } from "#/components/SealPicture";
import { VerticalWords } from "#/components/VerticalWords";
import type { TrueKinTraveler } from "#/contract/friendship";
import { type TextKey, useTranslation } from "#/locales";
import { useBusy } from "#/platform/busy";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { deviceStore } from "#/platform/stores";
import { byFate, chipKeys, fateGroups, fateTone, newcomers, textOf } from "./fate";
import styles from "./Travelers.module.css";
import type { Kin } from "./useKin";

/** People born on the very day of the reader. */
export function Travelers({ kin }: { kin: Kin }) {
  const { t } = useTranslation();
  const page = usePage();
  const [isLoading, run] = useBusy();
  const { trueKin } = kin;

  // No list means that none was ever loaded; an empty one is handled further down. The whole
  // notice is the retry button, and a successful reload puts `trueKin` into `kin`, which leads
  // past this branch. `reloadTravelers` rejects when the request fails, so it goes through
  // `orNothing`.
  if (!trueKin)
    return (
      <button
        type="button"
        className={styles.failed}
        aria-busy={isLoading || undefined}
        onClick={() => run(() => orNothing(kin.reloadTravelers()))}
      >
        <EmptyState mark="😵" text={t(isLoading ? "kin.loadingShort" : "kin.trueKinLoadFailed")} />
      </button>
    );
  if (trueKin.list.length) return <Swiper kin={kin} list={trueKin.list} />;
  // Nobody was found. A reader who can be found is led to the invite code, one who is hidden to
  // the settings.
  return (
    <Card className={styles.nobody}>
      <SealPicture name="yuan" size={84} />
      {trueKin.discoverable ? (
        <>
          <p>{t("kin.trueKinNone")}</p>
          <TextButton leads onClick={() => page.open("pages/friends/index")}>
            {t("friends.myInviteCode")}
          </TextButton>
        </>
      ) : (
        <>
          <p>{t("kin.trueKinHiddenSelf")}</p>
          <TextButton leads onClick={() => page.open("pages/settings/index")}>
            {t("kin.trueKinEnableHint")}
          </TextButton>
        </>
      )}
    </Card>
  );
}

/** One card at a time. */
function Swiper({ kin, list }: { kin: Kin; list: TrueKinTraveler[] }) {
  // Index of the card in view. It is the scrolled distance in card widths, rounded: at a width of
  // 375, a scroll of 180 is 0.48 and stays at 0, while 200 is 0.53 and moves to 1.
  const [place, setPlace] = useState(0);
  // Whom the reader has met before this visit; who is new stays so until the next one.
  const [known] = useState(() => deviceStore.get("kin_seen_traveler_ids"));
  // Runs after the first render, when `known` has already been taken, so writing here does not
  // remove the marks on this visit. With 1 stored and a list of 1 and 2, the store becomes [1, 2]
  // while 2 is still shown as new.
  useEffect(() => {
    // Read again instead of using `known`: the list can change during a visit, and ids added by an
    // earlier run must be neither lost nor added twice.
    const seen = deviceStore.get("kin_seen_traveler_ids");
    const met = newcomers(list, seen);
    // Only an array can be spread here, so anything else in the store is replaced by a new one.
    // When nobody is new, nothing is written.
    if (met.length) deviceStore.set("kin_seen_traveler_ids", [...(Array.isArray(seen) ? seen : []), ...met]);
  }, [list]);
  // Compared with the snapshot, not the store, so that someone who turns up in a later reload is
  // marked as new too.
  const fresh = newcomers(list, known);

  return (
    <Card className={styles.card}>
      <div
        className={styles.swiper}
        onScroll={({ currentTarget: { scrollLeft, clientWidth } }) =>
          setPlace(Math.round(scrollLeft / clientWidth))
        }
      >
        {byFate(list).map((traveler, index) => (
          <Traveler
            key={traveler.id}
            traveler={traveler}
            number={index + 1}
            isNew={fresh.includes(traveler.id)}
            onBefriended={(friendship) => kin.befriend(traveler.id, friendship)}
          />
        ))}
      </div>
      {list.length > 1 && (
        <div className={styles.dots} aria-hidden="true">
          {list.map(({ id }, index) => (
            <i key={id} data-here={index === place || undefined} />
          ))}
        </div>
      )}
    </Card>
  );
}

/**
 * `number` is the place after sorting, counted from 1. `onBefriended` takes the id of the
 * friendship, not that of the traveler.
 */
interface TravelerProps {
  traveler: TrueKinTraveler;
  number: number;
  isNew: boolean;
  onBefriended(friendship: number): void;
}

function Traveler({ traveler, number, isNew, onBefriended }: TravelerProps) {
  const { t, codeText } = useTranslation();
  const page = usePage();
  const [send, isSending] = useSend();
  // Kept in the card and not in the loaded data. Since Swiper keys the cards by traveler id, it
  // outlives a reload of the list, but not the unmounting of the card.
  const [isInvited, setIsInvited] = useState(false);
  const { is_friend, friendship_id, fate_index, fate_group, zodiac } = traveler;

  async function invite() {
    const sent = await send(() => friendshipApi.invite({ invite_code: traveler.invite_code }), {
      failed: t("friends.inviteFailed"),
    });
    // Without a result from `send` the card stays as it was.
    if (!sent) return;
    const { answer } = sent;
    // An invitation can make the two friends at once. "accepted" brings the friendship's id in the
    // answer; with any other status the card only turns to invited.
    const areFriends = answer.status === "accepted";
    if (areFriends) onBefriended(answer.id);
    else setIsInvited(true);
    toast(t(areFriends ? "kin.trueKinAutoFriend" : "kin.trueKinInviteSuccess"), { icon: "success" });
  }
  // The comparison is opened by friendship id, so the flag alone is not enough; without both, a
  // toast tells what unlocks it.
  const compare = () =>
    is_friend && friendship_id
      ? page.open("pages/friends/compare", { id: friendship_id })
      : toast(t("kin.trueKinUnlockCompare"));

  // Friendship is asked first, because `isInvited` can still be true when a reload reports that
  // the invitation was accepted.
  const status: TextKey = is_friend
    ? "kin.trueKinAlreadyFriend"
    : isInvited
      ? "kin.trueKinInvitedLabel"
      : "kin.trueKinAddFriend";
  // There are three places whatever is missing: a year of 1990 with no zodiac and no animal reads
  // "1990 · — · —".
  const facts = [
    traveler.birth_year ?? "----",
    zodiac ? codeText("zodiac.name", zodiac, zodiac) : "—",
    animalName(traveler.chinese_zodiac) || "—",
  ];
  // Codes without a text of their own fall back through `textOf`: a fate group to the one of
  // `qi_su`, a chip to the unknown label. Missing chips draw no row, since undefined is not
  // greater than 0.
  return (
    <article className={styles.traveler}>
      <div className={styles.head}>
        <span className={styles.portrait}>
          <UserAvatar size={156} value={traveler.avatar} name="宿" />
          {(is_friend || isInvited) && (
            <Pictograph className={styles.badge}>{is_friend ? "✓" : "⏳"}</Pictograph>
          )}
        </span>
        <div className={styles.words}>
          <h3 className={styles.name}>{t("kin.trueKinTravelerIndex", { index: number })}</h3>
          <p>
            <Pictograph>🎯</Pictograph> {t("kin.trueKinSameDay")}
          </p>
          {isNew && (
            <p>
              <Pictograph>⭐</Pictograph> {t("kin.newTraveler")}
            </p>
          )}
          <p>{facts.join("\u00a0· ")}</p>
        </div>
        <div className={styles.fate}>
          <VerticalWords lines={[t(textOf(fateGroups, fate_group, "kin.fateGroupQiSu"))]} />
          <FateIndex value={fate_index} />
        </div>
      </div>
      {traveler.resonance_chips?.length > 0 && (
        <Chips>
          {traveler.resonance_chips.map(({ icon, key }) => (
            <Chip key={key}>
              <Pictograph>{icon}</Pictograph>
              {"\u00a0"}
              {t(textOf(chipKeys, key, "kin.chipUnknown"))}
            </Chip>
          ))}
        </Chips>
      )}
      <div className={styles.buttons}>
        <ButtonRow>
          <Button look="secondary" onClick={compare}>
            <Pictograph>{is_friend ? "☯" : "🔒"}</Pictograph> {t("kin.trueKinCompare")}
          </Button>
          <Button look={is_friend || isInvited ? "secondary" : "primary"} busy={isSending} onClick={invite}>
            {t(status)}
          </Button>
        </ButtonRow>
      </div>
    </article>
  );
}

/**
 * A missing index shows "--" in brown, because `fateTone` then counts it as 0; a real 0 is printed
 * as 0.
 */
function FateIndex({ value }: { value?: number }) {
  const { t } = useTranslation();
  return (
    <p className={styles.index} style={{ color: useReadable(fateTone(value)) }}>
      <b>{value ?? "--"}</b>
      <span>{t("kin.fateIndexLabel")}</span>
    </p>
  );
}
