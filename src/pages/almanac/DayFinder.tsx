import { useState } from "react";
import { almanacApi } from "#/app/api/almanac";
import { useToday } from "#/app/dayChange";
import { useLoaded } from "#/app/useLoaded";
import { BottomSheet } from "#/components/BottomSheet";
import { Button, TextButton } from "#/components/Button";
import { EmptyState } from "#/components/EmptyState";
import { WhenLoaded } from "#/components/WhenLoaded";
import type { Day } from "#/contract/common";
import { useTranslation } from "#/locales";
import styles from "./DayFinder.module.css";
import { FoundDay } from "./FoundDay";
import { searchWindow } from "./rules";

interface DayFinderProps {
  open: boolean;
  onClose(): void;
  onChoose(date: Day): void;
}

/** Finds the best days for an event among the next sixty. */
export function DayFinder({ open, onClose, onChoose }: DayFinderProps) {
  const { t } = useTranslation();
  const [event, setEvent] = useState("");
  const today = useToday({ toast: false });
  const options = { guests: true, once: true };
  const events = useLoaded(() => almanacApi.events(), options);
  const found = useLoaded(async () => (event ? almanacApi.auspicious(event, searchWindow()) : []), {
    ...options,
    of: event && `${event} ${today}`,
  });

  return (
    <BottomSheet open={open} onClose={onClose} title={t("almanac.pickTitle")}>
      {event ? (
        <>
          <TextButton onClick={() => setEvent("")}>{t("almanac.pickBack")}</TextButton>
          <WhenLoaded loaded={found} waiting={t("almanac.pickLoading")}>
            {(days) =>
              days.length ? (
                <ul className={styles.days}>
                  {days.map((day) => (
                    <li key={day.date}>
                      <FoundDay
                        day={day}
                        onChoose={() => {
                          setEvent("");
                          onChoose(day.date);
                        }}
                      />
                    </li>
                  ))}
                </ul>
              ) : (
                <EmptyState mark="空" text={t("almanac.pickNotFound")} />
              )
            }
          </WhenLoaded>
        </>
      ) : (
        <WhenLoaded loaded={events}>
          {({ events }) => (
            <div className={styles.events}>
              {events.map(({ key, label }) => (
                <Button key={key} look="secondary" onClick={() => setEvent(key)}>
                  {label}
                </Button>
              ))}
            </div>
          )}
        </WhenLoaded>
      )}
    </BottomSheet>
  );
}
