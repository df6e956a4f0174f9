/*
 * Attaches the allowed colors and icon names to the component, so callers need one import.
 */
import { Icon } from "../icon";
import { COLORS } from "./ActionButton.utils";
import { ActionButtonDataLayer } from "./ActionButtonDataLayer";

export const ActionButton = Object.assign(ActionButtonDataLayer, { COLORS, ICON_NAMES: Icon.NAMES });
