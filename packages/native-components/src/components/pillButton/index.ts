export { ButtonContent } from "./ButtonContent";
export { ICON_TYPES, PillButton, type PillButtonProps, SIZES } from "./PillButton";
export { CONDENSED_HEIGHT, HEIGHT } from "./PillButton.styles";
