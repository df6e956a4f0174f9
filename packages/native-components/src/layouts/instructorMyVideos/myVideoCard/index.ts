import { MyVideoCard as MyVideoCardView } from "./MyVideoCard";
import { fragments } from "./MyVideoCard.fragments";

/** A past class with its recording. */
export const MyVideoCard = Object.assign(MyVideoCardView, { fragments });
