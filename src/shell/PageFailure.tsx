import { Component, type ReactNode } from "react";
import { ErrorState } from "#/components/ErrorState";
import { NavBar } from "#/components/NavBar";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { isTab } from "#/platform/routes";
import { appName } from "./language";
import styles from "./pageFailure.module.css";

interface PageFailureProps {
  text: "common.networkError" | "common.pageBroken";
  retry(): void;
}

/** In place of a page whose code could not be loaded or that broke while it was drawn. */
export function PageFailure({ text, retry }: PageFailureProps) {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <div className={styles.page}>
      {!isTab(page.route) && <NavBar title={appName()} />}
      <main className={styles.middle}>
        <ErrorState title={t(text)} onRetry={retry} />
      </main>
    </div>
  );
}

/** Keeps a fault in one page from taking the whole app off the screen. */
export class PageGuard extends Component<{ children: ReactNode }, { broken: boolean }> {
  override state = { broken: false };
  static getDerivedStateFromError = () => ({ broken: true });
  override render() {
    if (!this.state.broken) return this.props.children;
    return <PageFailure text="common.pageBroken" retry={() => this.setState({ broken: false })} />;
  }
}
