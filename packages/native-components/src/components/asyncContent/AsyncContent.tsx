import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { LoadError } from "../loadError";
import { LoadingIndicator } from "../loadingIndicator";

type AsyncContentProps = {
  /** What the answer brought: rows, or a text that there are none. */
  children: ReactNode;
  hasFailed: boolean;
  /** A form shows its fields already. */
  isLoading?: boolean;
  /** Whether only a small place is left for telling of a failure. */
  isSmall?: boolean;
  /** Stands there while the answer is under way, in place of the usual indicator. */
  placeholder?: ReactNode;
  /** Of the text that tells of a failure. */
  style?: StyleProp<ViewStyle>;
};

/** Draws its children once `useRetainedData` has something for them. A first answer that never came can be asked for again. */
export const AsyncContent = ({
  children,
  hasFailed,
  isLoading = false,
  isSmall,
  placeholder,
  style,
}: AsyncContentProps) => {
  if (isLoading) return placeholder ?? <LoadingIndicator />;
  return hasFailed ? <LoadError isSmall={isSmall} style={style} /> : children;
};
