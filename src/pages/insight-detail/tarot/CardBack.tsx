import { Picture } from "#/components/Picture";

const backPicture = "static/images/assets/objects/tarot-back.svg";

export const CardBack = ({ className }: { className?: string }) => (
  <Picture src={backPicture} alt="" className={className} />
);
