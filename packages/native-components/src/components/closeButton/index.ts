/*
 * Puts `HEIGHT` on the component for layouts that depend on it.
 */
import { CloseButton as CloseButtonView } from "./CloseButton";
import { HEIGHT } from "./CloseButton.styles";

export const CloseButton = Object.assign(CloseButtonView, { HEIGHT });
