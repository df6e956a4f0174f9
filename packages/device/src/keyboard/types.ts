import type { ComponentType, ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

/**
 * As high as the keyboard. At the foot of a page it keeps what stands above it in sight, at the end of a list it lets the
 * last rows scroll there.
 */
export type KeyboardSpacerComponent = ComponentType;

/** Fields that scroll, with room for the keyboard below them. The one that is typed in stays in sight. */
export type KeyboardFormComponent = ComponentType<
  ScrollViewProps & {
    /** Stands below the fields and doesn't scroll with them. */
    footer?: ReactNode;
  }
>;
