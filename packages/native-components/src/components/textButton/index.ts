import { Text } from "../text";
import { COLORS, ICON_TYPES, TextButton as TextButtonView } from "./TextButton";
import { HEIGHT } from "./TextButton.styles";

/** A lightweight button: a label without a visible frame. */
export const TextButton = Object.assign(TextButtonView, { COLORS, HEIGHT, ICON_TYPES, SIZES: Text.SIZES });
