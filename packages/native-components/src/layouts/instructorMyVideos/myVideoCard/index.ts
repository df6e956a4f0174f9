import { MyVideoCard as MyVideoCardView } from "./MyVideoCard";
import { fragments } from "./MyVideoCard.fragments";

/** A class that is over, with its recording. */
export const MyVideoCard = Object.assign(MyVideoCardView, { fragments });
