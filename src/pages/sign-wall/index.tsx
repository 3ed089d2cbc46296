import { useState } from "react";
import { Button } from "#/components/Button";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { GuideTip } from "#/components/GuideTip";
import { MoreRows } from "#/components/MoreRows";
import { Tabs } from "#/components/Tabs";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Gallery } from "./Gallery";
import { SignCalendar } from "./SignCalendar";
import { SignCards } from "./SignCards";
import { Streak } from "./Streak";
import { useSignWall } from "./useSignWall";

/** Every sign of the days on which somebody has checked in, and the rare sticks they have drawn. */
export default function SignWall() {
  const { t } = useTranslation();
  const page = usePage();
  const wall = useSignWall();
  const [tab, setTab] = useState<"wall" | "gallery">("wall");
  const { signs, focused } = wall;

  return (
    <UserPage
      title={t("navBar.titles.signWall")}
      loaded={signs}
      waiting={t("signWall.loading")}
      failed={t("signWall.loadFailed")}
      signedOut={{ mark: "📿", text: t("signWall.loginRequired"), action: t("signWall.goLogin") }}
    >
      {(items) => (
        <Column>
          <Tabs<"wall" | "gallery">
            label={t("navBar.titles.signWall")}
            value={tab}
            onChoose={setTab}
            tabs={[
              { key: "wall", label: t("signWall.gallery.tabWall") },
              { key: "gallery", label: t("signWall.gallery.tabGallery") },
            ]}
          />
          <GuideTip feature="sign_wall" text={t("guide.signWall")} visible={tab === "wall"} />
          <GuideTip feature="sign_wall_rarity" text={t("guide.signWallRarity")} visible={tab === "gallery"} />
          {tab === "gallery" ? (
            <Gallery />
          ) : items.length ? (
            <>
              <Streak days={wall.streak} answer={signs.answer} />
              <SignCalendar onChoose={wall.focus} onRepaired={wall.reload} />
              <SignCards items={items} focused={focused} />
              <MoreRows list={signs} end={t("signWall.noMore")} />
            </>
          ) : (
            <EmptyState mark="空" title={t("signWall.emptyTitle")} text={t("signWall.emptyHint")}>
              <Button small onClick={() => page.open("pages/daily/index")}>
                {t("signWall.goSign")}
              </Button>
            </EmptyState>
          )}
        </Column>
      )}
    </UserPage>
  );
}
