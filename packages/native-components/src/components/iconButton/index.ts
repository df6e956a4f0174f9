import { Icon } from "../icon";
import { IconButton as IconButtonView } from "./IconButton";
import { TYPES } from "./IconButton.utils";

/** A round button that holds one icon, for headers and rows. */
export const IconButton = Object.assign(IconButtonView, { NAMES: Icon.NAMES, TYPES });
