import { LoadingSign } from "#/components/PageLoading";
import { Tally, TallyHalf } from "#/components/Tally";
import styles from "./Waiting.module.css";

/** The reader's half is there; the other one is on its way. */
export const Waiting = () => (
  <div className={styles.waiting} role="status" lang="zh">
    <Tally>
      <TallyHalf half="own" />
      <TallyHalf half="missing" className={styles.missing}>
        <LoadingSign text="正在合盘..." />
      </TallyHalf>
    </Tally>
  </div>
);
