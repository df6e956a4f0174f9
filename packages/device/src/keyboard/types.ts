import type { ComponentType, ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

/**
 * An empty view as high as the keyboard. At the bottom of a screen, it keeps the content above the keyboard.
 * At the end of a list, it lets the user scroll the last rows above the keyboard.
 */
export type KeyboardSpacerComponent = ComponentType;

/** A scrollable form that makes room for the keyboard and keeps the focused field in sight. */
export type KeyboardFormComponent = ComponentType<
  ScrollViewProps & {
    /** Shown below the fields. Doesn't scroll with them. */
    footer?: ReactNode;
  }
>;
