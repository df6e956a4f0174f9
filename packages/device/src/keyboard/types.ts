import type { ComponentType, ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

/**
 * An empty view as high as the keyboard. At the bottom of a screen, it keeps the content above the keyboard.
 * At the end of a list, it lets the user scroll the last rows above the keyboard.
 */
export type KeyboardSpacerComponent = ComponentType;

/**
 * Returns whether the user is typing into a field. Pass whether that field has the focus. On Android, the focus
 * isn't enough, because the field keeps it when the user closes the keyboard with the back button.
 */
export type UseIsTyping = (isFocused: boolean) => boolean;

/** A scrollable form that makes room for the keyboard and keeps the focused field in sight. */
export type KeyboardFormComponent = ComponentType<
  ScrollViewProps & {
    /** Shown below the fields. Doesn't scroll with them. */
    footer?: ReactNode;
  }
>;
