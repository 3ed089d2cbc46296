/*
 * Lists the reader's bottles from the day's data, each with its status and whatever came back.
 * `Mine` settles what is shown for loading, empty and failed data, and `Bottle` draws one entry.
 * Labels, names and times come from the rules, so the entry just leaves out what is missing.
 */
import { mediaUrl } from "#/app/api/address";
import type { Loaded } from "#/app/useLoaded";
import { Card } from "#/components/Card";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import { Skeleton } from "#/components/Skeleton";
import type { DriftBottle, DriftToday } from "#/contract/drift";
import { useTranslation } from "#/locales";
import styles from "./Mine.module.css";
import { Photo } from "./Photo";
import {
  auditLabel,
  nameOrAnonymous,
  shortTime,
  stampsOf,
  statusLabel,
  statusOf,
  templateLabel,
} from "./rules";
import { StatusPicture } from "./StatusPicture";

/**
 * A cap on rendered entries: of 25 bottles the first 20 appear, in the order they arrived, as
 * nothing is sorted here.
 */
const most = 20;

/** The reader's own bottles and what they have brought back. */
export function Mine({ today: { data, state } }: { today: Loaded<DriftToday> }) {
  const { t } = useTranslation();
  // Whoever has cast some must not read that there are none.
  if (!data && state !== "loading") return null;
  // An empty list has two meanings that the markup keeps apart: without `data` the skeleton shows,
  // with `data` the note that there are no bottles.
  const bottles = data?.my_bottles?.slice(0, most) ?? [];
  return (
    <Card>
      <SectionTitle>{t("drift.mineTitle")}</SectionTitle>
      {!data && <Skeleton />}
      {data && !bottles.length && <p className={styles.none}>{t("drift.mineEmpty")}</p>}
      <ul>
        {bottles.map((bottle) => (
          <Bottle key={bottle.bottle_id} bottle={bottle} />
        ))}
      </ul>
    </Card>
  );
}

function Bottle({ bottle }: { bottle: DriftBottle }) {
  const { t } = useTranslation();
  const { kind, content, gift, bottle_code, official_reply, reply_content } = bottle;
  const status = statusOf(bottle.status);
  // Guards the stranger's reply: a `reply_content` on a bottle of another status stays hidden. The
  // official reply does not depend on this and can show at any status.
  const isBack = status === "returned";
  // Without a label the line is left out.
  const audit = auditLabel(bottle.audit_state);
  // Only the names are used here, joined after the writer's name in the foot. The no-break space
  // before each dot keeps it with the preceding name when the line wraps.
  const stamps = stampsOf(bottle.zodiac_tag, bottle.chinese_zodiac_tag);
  // One value for the line above the reply and the signature below it, so the two cannot differ.
  const replier = nameOrAnonymous(bottle.reply_display_name);
  const time = shortTime(bottle.picked_at);
  return (
    <li className={styles.bottle}>
      <StatusPicture status={status} />
      <div className={styles.words}>
        <div className={styles.head}>
          <h3>
            {templateLabel(bottle.template)}
            {kind === "question" && ` · ${t("drift.kindQuestion")}`}
          </h3>
          {isBack ? <Seal look="redLine">{statusLabel(status)}</Seal> : <span>{statusLabel(status)}</span>}
        </div>
        <p className={styles.text}>{content}</p>
        {gift?.url && <Photo src={mediaUrl(gift.url)} alt={t("drift.giftCaption")} />}
        {audit && <p className={styles.audit}>{audit}</p>}
        {official_reply && (
          <div className={styles.reply}>
            <p>{t("drift.rerodReplyLabel")}</p>
            <p className={styles.text}>{official_reply}</p>
          </div>
        )}
        {isBack && reply_content && (
          <div className={styles.reply}>
            <p>{t("drift.returnedReplyBy", { name: replier })}</p>
            <p className={styles.text}>{reply_content}</p>
            <p className={styles.end}>{t("drift.replySignBy", { name: replier })}</p>
            {time && <p className={styles.end}>{t("drift.returnedReplyAt", { time })}</p>}
          </div>
        )}
        <div className={styles.foot}>
          <span>
            {[nameOrAnonymous(bottle.display_name), ...stamps.map(({ name }) => name)].join("\u00a0· ")}
          </span>
          {bottle_code && <span>{t("drift.bottleCode", { code: bottle_code })}</span>}
        </div>
      </div>
    </li>
  );
}
