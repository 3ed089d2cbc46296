import type { ReactNode } from "react";
import type { Loaded } from "#/app/useLoaded";
import { ErrorState } from "./ErrorState";
import { PageLoading } from "./PageLoading";
import { SignedOut, type SignedOutProps } from "./SignedOut";

export interface WhenLoadedProps<Data> {
  loaded: Pick<Loaded<Data>, "data" | "state" | "load">;
  /** Says what is on its way, in place of "loading". */
  waiting?: string;
  /** Stands in the place of what is on its way. */
  skeleton?: ReactNode;
  /** Says what could not be loaded. */
  failed?: string;
  retry?: string;
  /** What stands there without a user, where the common words don't do. */
  signedOut?: SignedOutProps;
  children(data: Data): ReactNode;
}

/** A part of a page that shows what the backend knows: until that is here, it says why. */
export function WhenLoaded<Data>({
  loaded,
  waiting,
  skeleton,
  failed,
  retry,
  signedOut,
  children,
}: WhenLoadedProps<Data>) {
  if (loaded.state === "signedOut") return <SignedOut {...signedOut} />;
  if (loaded.data !== undefined) return children(loaded.data);
  if (loaded.state === "failed") return <ErrorState title={failed} retryText={retry} onRetry={loaded.load} />;
  return skeleton ?? <PageLoading text={waiting} />;
}
