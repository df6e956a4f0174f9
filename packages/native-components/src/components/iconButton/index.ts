import { Icon } from "../icon";
import { IconButton as IconButtonView } from "./IconButton";
import { HEIGHT } from "./IconButton.styles";
import { TYPES } from "./IconButton.utils";

/** A round button that holds one icon, for headers and rows. */
export const IconButton = Object.assign(IconButtonView, { HEIGHT, NAMES: Icon.NAMES, TYPES });
