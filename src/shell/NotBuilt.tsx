/*
 * Shows a notice where a page's content would be, with the page's name in a bar or, on a tab, in a
 * heading. On the home page, guests also get a button that leads to the login page.
 */
import { useState } from "react";
import { isSignedIn } from "#/app/session/session";
import { Button } from "#/components/Button";
import { EmptyState } from "#/components/EmptyState";
import { NavBar } from "#/components/NavBar";
import { useTranslation } from "#/locales";
import { usePage, useShown } from "#/platform/page";
import { isTab } from "#/platform/routes";
import styles from "./placeholder.module.css";
import { routes } from "./routes";

/** Stands in for a page until it is built. */
export default function NotBuilt() {
  const { t } = useTranslation();
  const page = usePage();
  const [guest, setGuest] = useState(() => !isSignedIn());
  // The state is set only at the first draw, so it is asked again whenever the page is shown;
  // otherwise the button would still be there after a login.
  useShown(() => setGuest(!isSignedIn()));
  const key = page.route && routes[page.route].notBuilt;
  const name = key ? t(key) : "";
  return (
    <div className={styles.page}>
      {!isTab(page.route) && <NavBar title={name} />}
      <main className={styles.middle}>
        {isTab(page.route) && <h1 className={styles.name}>{name}</h1>}
        <EmptyState mark="📜" text={t("common.notBuilt")}>
          {guest && page.route === "pages/home/index" && (
            <Button small onClick={() => page.open("pages/login/index")}>
              {t("common.login")}
            </Button>
          )}
        </EmptyState>
      </main>
    </div>
  );
}
