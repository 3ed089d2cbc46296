import { AlmanacCard } from "./AlmanacCard";
import { Recharge } from "./Recharge";
import { SunSignCard } from "./SunSignCard";
import type { Daily } from "./useDaily";

/** What most people scroll down to, with long tables of lines behind it. */
export default function Below({ daily }: { daily: Daily }) {
  return (
    <>
      <AlmanacCard daily={daily} />
      <SunSignCard sign={daily.user?.zodiac} />
      <Recharge daily={daily} />
    </>
  );
}
