import { Skeleton } from "#/components/Skeleton";

/** A part of the leaf that is still coming, about as high as it will be. */
export const Waiting = ({ lines }: { lines: number }) => (
  <>
    <hr />
    <Skeleton lines={lines} />
  </>
);
