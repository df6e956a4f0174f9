import { Text } from "../text";
import { COLORS, ICON_TYPES, TextButton as TextButtonView } from "./TextButton";

/** A light action: a label without a frame. */
export const TextButton = Object.assign(TextButtonView, { COLORS, ICON_TYPES, SIZES: Text.SIZES });
