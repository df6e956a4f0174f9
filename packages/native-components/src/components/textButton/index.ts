import { Text } from "../text";
import { COLORS, ICON_TYPES, TextButton as TextButtonView } from "./TextButton";
import { HEIGHT } from "./TextButton.styles";

/** A light action: a label without a frame. */
export const TextButton = Object.assign(TextButtonView, { COLORS, HEIGHT, ICON_TYPES, SIZES: Text.SIZES });
