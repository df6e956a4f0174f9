import type { ComponentType } from "react";
import { View } from "react-native";
import { loadable } from "./loadable";
import type { StyledProps } from "./Notice";
import { RetryNotice } from "./RetryNotice";

export type { StyledProps } from "./Notice";

/** Component that is shown if a view's code can't be loaded. Its `onRetry` loads the code again. */
export type Fallback<Props> = ComponentType<Props & { onRetry: () => void }>;

const EmptyBox = ({ style }: StyledProps) => <View style={style} />;

/**
 * Creates a view whose code loads when it is first rendered. Until then, an empty box of the same size is
 * shown. If the code can't be loaded, the view renders `Fallback`, which offers to try again by default. The
 * rest of the screen still works.
 */
export const createLazyView = <Props extends StyledProps>(
  load: () => Promise<ComponentType<Props>>,
  Fallback: Fallback<Props> = RetryNotice,
) => loadable(load, EmptyBox, Fallback);
