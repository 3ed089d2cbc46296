/*
 * Shows the collection of rare signs in two pools and lets a collected one be exchanged for
 * points. One loaded answer supplies both the slots and the counts; Gallery sorts the slots into
 * pools, and Kept draws a collected one with the button that leads back to exchange. After a
 * successful exchange the collection is loaded again, which brings slots and counts up to date
 * together.
 */
import { divinationApi } from "#/app/api/divination";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import { TextButton } from "#/components/Button";
import { EmptyState } from "#/components/EmptyState";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import { WhenLoaded } from "#/components/WhenLoaded";
import type { SignGallery } from "#/contract/divination";
import { points } from "#/contract/rewards";
import { useTranslation } from "#/locales";
import { confirm } from "#/platform/feedback";
import styles from "./Gallery.module.css";
import { slotTitle } from "./rules";

type Slot = SignGallery["slots"][number];

/** A place for every rare stick: drawn ones lie in theirs, and can be given back for points. */
export function Gallery() {
  const { t } = useTranslation();
  const gallery = useLoaded(() => divinationApi.collection());
  const [send, sending] = useSend();

  // Asks for confirmation, then sends, and reloads only if the request went through; a refusal or
  // failure leaves the gallery as it is. The points named in the question depend on the rarity: 天
  // has its own figure, and any other value gets that of 妙.
  async function exchange({ poem_id, title, rarity }: Slot) {
    const yes = await confirm({
      title: t("signWall.gallery.exchangeTitle"),
      content: t("signWall.gallery.exchangeBody", {
        title,
        points: points.rareSignReturned[rarity === "天" ? "天" : "妙"],
      }),
      confirmText: t("signWall.gallery.exchangeConfirm"),
      cancelText: t("signWall.gallery.exchangeCancel"),
    });
    if (!yes) return;
    const sent = await send(() => divinationApi.exchangeRarityCard(poem_id), {
      done: t("signWall.gallery.exchangeSuccess"),
      failed: t("signWall.gallery.exchangeFailed"),
    });
    // The slot isn't altered locally, since the counts above the pools come from the same answer
    // and would no longer agree with it.
    if (sent) await gallery.load();
  }

  return (
    <WhenLoaded
      loaded={gallery}
      waiting={t("signWall.gallery.loading")}
      failed={t("signWall.gallery.loadFailed")}
    >
      {({ slots, stats }) => {
        // Each heading counts its own pool, while the line at the top adds the two: 2 of 5 and 3
        // of 10 appear there as 5 of 15.
        const heavenly = t("signWall.gallery.poolSr", {
          collected: stats.sr_collected,
          total: stats.sr_total,
        });
        const wondrous = t("signWall.gallery.poolR", { collected: stats.r_collected, total: stats.r_total });
        // The second filter takes whatever isn't "sr", so no slot is lost if its pool has another
        // value. A pool without slots is left out below together with its heading.
        const pools = [
          [heavenly, slots.filter(({ pool }) => pool === "sr")],
          [wondrous, slots.filter(({ pool }) => pool !== "sr")],
        ] as const;
        // Tests all slots rather than one pool, so the empty state appears only when neither
        // section would.
        if (!slots.length) return <EmptyState mark="空" text={t("signWall.gallery.empty")} />;
        return (
          <>
            <div className={styles.stats}>
              <p>
                {t("signWall.gallery.stats", {
                  collected: stats.sr_collected + stats.r_collected,
                  total: stats.sr_total + stats.r_total,
                })}
              </p>
              <p>
                {t("signWall.gallery.discovered", {
                  discovered: stats.discovered,
                  catalog: stats.catalog_total,
                })}
              </p>
            </div>
            {pools.map(
              ([title, pool]) =>
                pool.length > 0 && (
                  <section key={title}>
                    <SectionTitle>{title}</SectionTitle>
                    <ul className={styles.slots}>
                      {pool.map((slot) => (
                        <li key={slot.poem_id}>
                          {slot.collected ? (
                            <Kept slot={slot} sending={sending} onExchange={() => exchange(slot)} />
                          ) : (
                            <p className={styles.locked}>
                              <span aria-hidden="true">✦</span>
                              {t("signWall.gallery.slotLocked")}
                            </p>
                          )}
                        </li>
                      ))}
                    </ul>
                  </section>
                ),
            )}
          </>
        );
      }}
    </WhenLoaded>
  );
}

interface KeptProps {
  slot: Slot;
  /**
   * True during an exchange of any card, not just this one: the gallery has a single sender, so
   * all the buttons are disabled together.
   */
  sending: boolean;
  onExchange(): void;
}

/**
 * Draws a collected sign. Only 天 gets the heavenly look, the red seal and its own rarity name;
 * every other rarity falls to the second variant in all three places, so the tests must stay
 * alike.
 */
function Kept({ slot, sending, onExchange }: KeptProps) {
  const { t } = useTranslation();
  // Either part may be empty, and its element is then left out.
  const { number, luck } = slotTitle(slot);
  return (
    <article className={styles.kept} data-rarity={slot.rarity === "天" ? "heavenly" : "wondrous"}>
      <Seal look={slot.rarity === "天" ? "red" : "redLine"}>
        {t(slot.rarity === "天" ? "divination.raritySrName" : "divination.rarityRareName")}
      </Seal>
      {number && <p className={styles.number}>{number}</p>}
      {luck && <h3 className={styles.title}>{luck}</h3>}
      <p className={styles.line}>{t("signWall.poemWrap", { line: slot.poem_line })}</p>
      <p className={styles.brand}>{t("me.cardBrand")}</p>
      <TextButton disabled={sending} onClick={onExchange}>
        {t("signWall.gallery.exchangeConfirm")}
      </TextButton>
    </article>
  );
}
