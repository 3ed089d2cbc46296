import { type ReactNode, useEffect, useState } from "react";

interface RealmPictureProps {
  realm: string;
  /** Stands there until the picture has come. */
  children?: ReactNode;
}

/** The plaque of a realm, as wide as its style sheet says. All twelve load with the first one that shows. */
export function RealmPicture({ realm, children }: RealmPictureProps) {
  const [image, setImage] = useState<string>();
  useEffect(() => {
    import("#/app/rewards/realmImages").then(
      ({ getLevelImage }) => setImage(getLevelImage(realm)),
      () => {},
    );
  }, [realm]);
  return image ? <img src={image} alt="" /> : children;
}
