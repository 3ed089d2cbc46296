import { NavBar } from "./NavBar";
import { WhenLoaded, type WhenLoadedProps } from "./WhenLoaded";

interface UserPageProps<Data> extends WhenLoadedProps<Data> {
  /** Of the title bar; tabs have none. */
  title?: string;
}

/** The frame of a page that has nothing to show without its data. */
export function UserPage<Data>({ title, ...parts }: UserPageProps<Data>) {
  return (
    <>
      {title !== undefined && <NavBar title={title} />}
      <WhenLoaded {...parts} />
    </>
  );
}
