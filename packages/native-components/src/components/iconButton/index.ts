import { withTheme } from "../../hooks/withTheme";
import { Icon } from "../icon";
import { IconButtonView } from "./IconButton";
import { TYPES } from "./IconButton.utils";

/** A round button that holds one icon, for headers and rows. */
export const IconButton = Object.assign(withTheme(IconButtonView), { NAMES: Icon.NAMES, TYPES });
