import { Skeleton } from "#/components/Skeleton";

/** As high as the word that will stand there. */
export const natalPlace = (
  <>
    <hr />
    <Skeleton lines={5} />
  </>
);
