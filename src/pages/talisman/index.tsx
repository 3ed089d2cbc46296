import { TextButton } from "#/components/Button";
import { Card, Rows } from "#/components/Card";
import { Column } from "#/components/Column";
import { Lacking } from "#/components/Lacking";
import { Leaf } from "#/components/Leaf";
import { NavBar } from "#/components/NavBar";
import { SectionTitle } from "#/components/SectionTitle";
import { WhenLoaded } from "#/components/WhenLoaded";
import { useTranslation } from "#/locales";
import { Earlier } from "./Earlier";
import { ForOther } from "./ForOther";
import { Head } from "./Head";
import { NoTalisman } from "./NoTalisman";
import { drawn } from "./rules";
import { TalismanSheet } from "./TalismanSheet";
import styles from "./talisman.module.css";
import { useTalisman } from "./useTalisman";

/** The paper of the day, written for one chart, and papers for others. */
export default function TalismanPage() {
  const { t } = useTranslation();
  const talisman = useTalisman();
  const { loaded, fresh, share, theme } = talisman;
  return (
    <>
      <NavBar title={t("navBar.titles.talisman")} />
      <Column>
        <Head talisman={talisman} />
        <WhenLoaded loaded={loaded} waiting={t("talisman.loadingPage")}>
          {(data) => {
            const own = drawn(data.own);
            const other = drawn(data.other);
            // Another theme has been chosen than that of the paper below.
            const asksAnew = own?.template && theme && theme !== own.template.pattern_type;
            const earlier = data.history?.items ?? [];
            return (
              <>
                <Lacking loads={[loaded]} />
                <div className={styles.title}>
                  <SectionTitle
                    side={
                      asksAnew ? (
                        <TextButton leads onClick={talisman.redraw}>
                          {t("talisman.redrawConfirmBtn")}
                        </TextButton>
                      ) : (
                        t("talisman.sectionTodayTip")
                      )
                    }
                  >
                    {t("talisman.sectionTodayTitle")}
                  </SectionTitle>
                </div>
                {own?.template ? (
                  <Leaf frame={own.template.primary_color}>
                    <TalismanSheet
                      record={own}
                      title={t("talisman.cardTitleToday")}
                      fresh={fresh === own.id}
                      onShare={share}
                    />
                  </Leaf>
                ) : (
                  <NoTalisman talisman={talisman} />
                )}
                <Card>
                  <ForOther record={other} talisman={talisman} />
                </Card>
                {earlier.length > 0 && (
                  <Rows
                    title={t("talisman.sectionHistoryTitle")}
                    side={t("talisman.sectionHistoryTip", { count: earlier.length })}
                  >
                    {earlier.map((record) => (
                      <Earlier key={record.id} record={record} onShare={share} />
                    ))}
                  </Rows>
                )}
              </>
            );
          }}
        </WhenLoaded>
        <p className={styles.foot}>
          {t("talisman.footerTip1")}
          <br />
          {t("talisman.footerTip2")}
        </p>
      </Column>
    </>
  );
}
