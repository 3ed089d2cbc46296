import { Component, type ReactNode } from "react";
import { useTranslation } from "#/locales";
import styles from "./PageFailure.module.css";

/** In place of a page whose code could not be loaded or that broke while it was drawn. */
export function PageFailure({
  text,
  retry,
}: {
  text: "common.networkError" | "common.pageBroken";
  retry(): void;
}) {
  const { t } = useTranslation();
  return (
    <div className={styles.failure} role="alert">
      <span className={styles.sign} aria-hidden="true">
        ⚠
      </span>
      <p>{t(text)}</p>
      <button type="button" className={styles.retry} onClick={retry}>
        {t("common.retry")}
      </button>
    </div>
  );
}

/** Keeps a fault in one page from taking the whole app off the screen. */
export class PageGuard extends Component<{ children: ReactNode }, { broken: boolean }> {
  override state = { broken: false };
  static getDerivedStateFromError = () => ({ broken: true });
  override render() {
    return this.state.broken ? (
      <PageFailure text="common.pageBroken" retry={() => this.setState({ broken: false })} />
    ) : (
      this.props.children
    );
  }
}
