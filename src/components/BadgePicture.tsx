import { useEffect, useState } from "react";
import { getBadgeEmoji } from "#/app/rewards/badges";
import { Pictograph } from "./pictographs";

interface BadgePictureProps {
  code: string;
  /** Not earned yet: pressed into paper, without its colours. */
  locked?: boolean;
}

/** A badge as wide as the element around it; its pictograph stands in until all pictures have come. */
export function BadgePicture({ code, locked = false }: BadgePictureProps) {
  const [image, setImage] = useState<string>();
  useEffect(() => {
    import("#/app/rewards/badgeImages").then(
      ({ getBadgeImage }) => setImage(getBadgeImage(code, !locked)),
      () => {},
    );
  }, [code, locked]);
  if (!image) return <Pictograph>{getBadgeEmoji(code)}</Pictograph>;
  return (
    <img src={image} alt="" width="100%" style={locked ? { opacity: "var(--pressed-opacity)" } : undefined} />
  );
}
