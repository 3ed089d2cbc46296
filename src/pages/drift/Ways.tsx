/*
 * Offers the two actions of the page, casting a bottle and throwing the net, each as a button with
 * its quota for today. Wording and pictures come from one table keyed by the action, and the
 * shared state decides which buttons are there: casting goes away while a letter is being written,
 * fishing while the net is anywhere but ashore.
 */
import { Leaf } from "#/components/Leaf";
import { Picture } from "#/components/Picture";
import { Skeleton } from "#/components/Skeleton";
import type { DriftQuota } from "#/contract/drift";
import { type TextKey, useTranslation } from "#/locales";
import type { Drift } from "./useDrift";
import styles from "./Ways.module.css";

/**
 * In each entry `spent` is a pair, title first and description second, which take the place of
 * `name` and `note` once today's quota is used up.
 */
const ways = {
  cast: {
    picture: "drift-open-bottle",
    name: "drift.postEntry",
    note: "drift.postEntryDesc",
    quota: "drift.quotaPost",
    spent: ["drift.postLimitTitle", "drift.postLimitDesc"],
  },
  fish: {
    picture: "drift-net",
    name: "drift.rodFree",
    note: "drift.rodFreeDesc",
    quota: "drift.rodQuota",
    spent: ["drift.pickLimitTitle", "drift.pickLimitDesc"],
  },
} as const satisfies Record<string, Record<string, string | readonly TextKey[]>>;

/** The two things to do at the sea, as far as neither is being done. */
export function Ways({ drift: { state, today, openWriter, fish } }: { drift: Drift }) {
  const isAshore = state.net.phase === "ashore";
  // Both buttons would be hidden in this case, and an empty leaf would remain.
  if (state.writing && !isAshore) return null;
  const { data } = today;
  // Stands in when today's data has come without this quota, so the line reads 0 of 0. Before the
  // data comes, `quotaOf` gives undefined and a skeleton is shown instead. A missing quota does
  // not count as spent, since that needs `remaining` to be exactly 0.
  const none = { used: 0, limit: 0, remaining: 0 };
  // In fog they are still asked for.
  const quotaOf = (quota?: DriftQuota) => data && (quota ?? none);
  return (
    <Leaf className={styles.ways}>
      {!state.writing && (
        <Way
          way="cast"
          quota={quotaOf(data?.post)}
          spent={data?.post?.remaining === 0}
          onClick={openWriter}
        />
      )}
      {isAshore && (
        <Way way="fish" quota={quotaOf(data?.pick)} spent={data?.pick?.remaining === 0} onClick={fish} />
      )}
    </Leaf>
  );
}

interface WayProps {
  way: keyof typeof ways;
  /**
   * Undefined means that the numbers are still awaited.
   */
  quota?: DriftQuota;
  /** For today. */
  spent: boolean;
  onClick(): void;
}

function Way({ way, quota, spent, onClick }: WayProps) {
  const { t } = useTranslation();
  // Renamed because the props already use `quota` and `spent` for the numbers and the flag; these
  // are the text keys.
  const { picture, name, note, quota: line, spent: words } = ways[way];
  return (
    <button
      type="button"
      className={styles.way}
      data-spent={spent || undefined}
      // A bottle may be written today and cast tomorrow.
      disabled={spent && way === "fish"}
      onClick={onClick}
    >
      <Picture src={`static/images/assets/objects/${picture}.svg`} alt="" className={styles.picture} />
      <span className={styles.words}>
        <span className={styles.name}>{t(spent ? words[0] : name)}</span>
        <span className={styles.note}>{t(spent ? words[1] : note)}</span>
        {!spent && (
          <span className={styles.quota}>
            {quota ? t(line, { used: quota.used, limit: quota.limit }) : <Skeleton lines={1} />}
          </span>
        )}
      </span>
    </button>
  );
}
