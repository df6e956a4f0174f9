import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { LoadError } from "../loadError";
import { LoadingIndicator } from "../loadingIndicator";

type AsyncContentProps = {
  /** Shown once the data has loaded, for example the rows of a list. */
  children: ReactNode;
  hasFailed: boolean;
  /** Whether the data is still loading. Forms omit this, because they show their fields at once. */
  isLoading?: boolean;
  /** Whether the error message has to fit into a small space. */
  isSmall?: boolean;
  /** Shown while the data loads, instead of the usual loading indicator. */
  placeholder?: ReactNode;
  /** Style of the error message. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Shows a loading indicator, and then the children. If loading fails, shows an error and lets the user try
 * again. `useRetainedData` returns `hasFailed` and `isLoading`.
 */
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
