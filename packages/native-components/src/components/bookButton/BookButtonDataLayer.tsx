import type { StyleProp, ViewStyle } from "react-native";
import type { Size } from "../button/Button.utils";
import type { BookButtonClass } from "./BookButton.fragments";

export type BookButtonProps = BookButtonClass & {
  containerStyle?: StyleProp<ViewStyle>;
  /** Draws an icon above its caption in place of the plain button. */
  isActionButton?: boolean | null;
  shouldShowIcon?: boolean | null;
  size?: Size | null;
};

export const BookButtonDataLayer = (_props: BookButtonProps) => null;
