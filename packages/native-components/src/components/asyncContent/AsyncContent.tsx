import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { LoadError } from "../loadError";
import { LoadingIndicator } from "../loadingIndicator";

type AsyncContentProps = {
  /** Rendered once the data has loaded: the rows of a list, for example, or a message that there are none. */
  children: ReactNode;
  hasFailed: boolean;
  /** Whether the data is still loading. Forms leave this out, because they show their fields while the data loads. */
  isLoading?: boolean;
  /** Whether the error message has to fit into a small space. */
  isSmall?: boolean;
  /** Shown while the data loads, instead of the usual loading indicator. */
  placeholder?: ReactNode;
  /** Style of the error message. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Shows a loading indicator until there is data, and then the children. If loading fails, shows an error that lets the user try
 * again. `useRetainedData` returns the values for `hasFailed` and `isLoading`.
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
