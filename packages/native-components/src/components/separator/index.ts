/*
 * Attaches the line's height to the component, so that importers can read `Separator.HEIGHT`.
 */
import { Separator as SeparatorView } from "./Separator";
import { HEIGHT } from "./Separator.styles";

export const Separator = Object.assign(SeparatorView, { HEIGHT });
