import { GymItem as GymItemView } from "./GymItem";
import { fragments } from "./GymItem.fragments";

export type { GymItemGym } from "./GymItem.fragments";

/** A venue as a row of a list. */
export const GymItem = Object.assign(GymItemView, { fragments });
