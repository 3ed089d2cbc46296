import { useEffect, useState } from "react";
import { getBadgeEmoji } from "#/app/rewards/badges";
import { Pictograph } from "./pictographs";

/** A badge as wide as the element around it; its pictograph stands in until all pictures have come. */
export function BadgePicture({ code }: { code: string }) {
  const [image, setImage] = useState<string>();
  useEffect(() => {
    import("#/app/rewards/badgeImages").then(
      ({ getBadgeImage }) => setImage(getBadgeImage(code)),
      () => {},
    );
  }, [code]);
  if (!image) return <Pictograph>{getBadgeEmoji(code)}</Pictograph>;
  return <img src={image} alt="" width="100%" />;
}
