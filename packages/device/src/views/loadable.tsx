import { type ComponentType, use } from "react";

/** A component whose code loads when it is first drawn, or before that when `preload` is called. */
export type Loadable<Props> = ComponentType<Props> & {
  /** Settles once the code is there or couldn't be loaded. */
  preload: () => Promise<void>;
};

const TIME_TO_SHOW_FAILURE = 1000;

export const loadable = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): Loadable<Props> => {
  let loading: { code: Promise<ComponentType<Props>>; settled: Promise<void> } | undefined;

  const start = () => {
    if (loading) return loading;
    const code = load();
    const settled = code.then(
      (Component) => {
        // By this mark React draws it at once, without a moment of the placeholder.
        Object.assign(code, { status: "fulfilled", value: Component });
      },
      // The failure stays long enough for the error boundary to show it; the next drawing then tries again.
      () => {
        setTimeout(() => {
          loading = undefined;
        }, TIME_TO_SHOW_FAILURE);
      },
    );
    loading = { code, settled };
    return loading;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: it runs once for each screen, when its module loads.
  const LoadableComponent = (props: Props) => {
    const Component = use(start().code);
    return <Component {...props} />;
  };
  return Object.assign(LoadableComponent, { preload: () => start().settled });
};
