/*
 * Shows the shared back of the cards, marked as decoration.
 */
import { Picture } from "#/components/Picture";

const backPicture = "static/images/assets/objects/tarot-back.svg";

export const CardBack = () => <Picture src={backPicture} alt="" />;
