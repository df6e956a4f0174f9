import { type ComponentType, Suspense } from "react";
import { View } from "react-native";
import { loadable } from "./loadable";
import type { StyledProps } from "./Notice";
import { RetryNotice } from "./RetryNotice";

export type { StyledProps } from "./Notice";

/** Component that is shown if a view's code can't be loaded. Its `onRetry` loads the code again. */
export type Fallback<Props> = ComponentType<Props & { onRetry: () => void }>;

/**
 * Creates a view whose code loads when it is first rendered. Until then, an empty box of the same size is
 * shown. If the code can't be loaded, the view renders `fallback`, which offers to try again by default. The
 * rest of the screen still works.
 */
export const createLazyView = <Props extends StyledProps>(
  load: () => Promise<ComponentType<Props>>,
  fallback: Fallback<Props> = RetryNotice,
) => {
  const LoadedView = loadable(load, fallback);
  return (props: Props) => (
    <Suspense fallback={<View style={props.style} />}>
      <LoadedView {...props} />
    </Suspense>
  );
};
