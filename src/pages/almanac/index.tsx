import { useState } from "react";
import { Rows } from "#/components/Card";
import { Column } from "#/components/Column";
import { ListRow } from "#/components/ListRow";
import { NavBar } from "#/components/NavBar";
import { Pictograph } from "#/components/pictographs";
import { Skeleton } from "#/components/Skeleton";
import { WhenLoaded } from "#/components/WhenLoaded";
import { useTranslation } from "#/locales";
import styles from "./almanac.module.css";
import { DayFinder } from "./DayFinder";
import { DayLeaf } from "./DayLeaf";
import { Hours } from "./Hours";
import { MonthCard } from "./MonthCard";
import { useAlmanac } from "./useAlmanac";

/** The traditional almanac: a month, and all that is said of its chosen day. */
export default function Almanac() {
  const { t } = useTranslation();
  const almanac = useAlmanac();
  const [finder, setFinder] = useState<"open" | "closed">();
  const { day, date } = almanac;

  return (
    <>
      <NavBar title={t("navBar.titles.almanac")} />
      <Column>
        <MonthCard almanac={almanac} />
        <Rows>
          <ListRow
            icon={<Pictograph>🎯</Pictograph>}
            title={t("almanac.pickDayEntry")}
            onClick={() => setFinder("open")}
          />
        </Rows>
        <WhenLoaded
          loaded={day}
          skeleton={
            <div className={styles.coming}>
              <Skeleton lines={4} />
            </div>
          }
        >
          {(found) => (
            <div key={date} className={styles.day}>
              <DayLeaf day={found} />
              <Hours hours={found.hours} />
            </div>
          )}
        </WhenLoaded>
      </Column>
      {finder && (
        <DayFinder
          open={finder === "open"}
          onClose={() => setFinder("closed")}
          onChoose={(date) => {
            setFinder("closed");
            almanac.goTo(date);
          }}
        />
      )}
    </>
  );
}
