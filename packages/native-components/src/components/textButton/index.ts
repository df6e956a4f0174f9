import { withTheme } from "../../hooks/withTheme";
import { Text } from "../text";
import { COLORS, ICON_TYPES, TextButtonView } from "./TextButton";

/** A light action: a label without a frame. */
export const TextButton = Object.assign(withTheme(TextButtonView), { COLORS, ICON_TYPES, SIZES: Text.SIZES });
