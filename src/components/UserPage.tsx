import type { ReactNode } from "react";
import type { Loaded } from "#/app/useLoaded";
import { ErrorState } from "./ErrorState";
import { NavBar } from "./NavBar";
import { PageLoading } from "./PageLoading";
import { SignedOut } from "./SignedOut";

interface UserPageProps<Data> {
  /** Of the title bar; tabs have none. */
  title?: string;
  loaded: Pick<Loaded<Data>, "data" | "state" | "load">;
  /** Says what is on its way, in place of "loading". */
  waiting?: string;
  /** Stands in the place of what is on its way. */
  skeleton?: ReactNode;
  /** Says what could not be loaded. */
  failed?: string;
  retry?: string;
  children(data: Data): ReactNode;
}

/** The frame of a page that shows what the backend knows: until that is here, the page says why. */
export function UserPage<Data>({ title, loaded, ...parts }: UserPageProps<Data>) {
  return (
    <>
      {title !== undefined && <NavBar title={title} />}
      <Body loaded={loaded} {...parts} />
    </>
  );
}

function Body<Data>({ loaded, waiting, skeleton, failed, retry, children }: UserPageProps<Data>) {
  if (loaded.state === "signedOut") return <SignedOut />;
  if (loaded.data !== undefined) return children(loaded.data);
  if (loaded.state === "failed") return <ErrorState title={failed} retryText={retry} onRetry={loaded.load} />;
  return skeleton ?? <PageLoading text={waiting} />;
}
