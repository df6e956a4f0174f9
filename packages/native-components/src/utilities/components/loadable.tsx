import { type ComponentType, use } from "react";

/** A component whose code loads when it is first drawn, or before that when `preload` is called. */
export type Loadable<Props> = ComponentType<Props> & { preload: () => void };

const SECONDS_UNTIL_NEXT_TRY = 1;

export const loadable = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): Loadable<Props> => {
  let loading: Promise<ComponentType<Props>> | undefined;
  let Loaded: ComponentType<Props> | undefined;

  const start = () => {
    if (loading) return loading;
    loading = load();
    loading.then(
      (Component) => {
        Loaded = Component;
      },
      // The failure stays long enough for the error boundary to show it; the next drawing then tries again.
      () => {
        setTimeout(() => {
          loading = undefined;
        }, SECONDS_UNTIL_NEXT_TRY * 1000);
      },
    );
    return loading;
  };

  // Code that is already there is drawn at once, without a moment of the placeholder.
  // biome-ignore lint/correctness/noComponentHookFactories: it runs once for each screen, when its module loads.
  const LoadableComponent = (props: Props) => {
    const Component = Loaded ?? use(start());
    return <Component {...props} />;
  };
  return Object.assign(LoadableComponent, { preload: () => void start() });
};
