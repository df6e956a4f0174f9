import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";
import { reloadPage } from "./reloadPage";

/** A component whose code loads when it is first rendered, or earlier if `preload` is called. */
export type Loadable<Props> = FunctionComponent<Props> & {
  /** Resolves to whether the code could be loaded. */
  preload: () => Promise<boolean>;
};

type Result<Props> = { Component: ComponentType<Props> } | { error: unknown };
type State<Props> = Result<Props> | { loading: Promise<Result<Props>> };

let isRetrying = false;

/**
 * Renders failed content again, after the user has pressed a button to try again. If the content's code still
 * can't be loaded, the whole page is reloaded. It may be older than the files on the server.
 */
export const retryRender = (render: () => void): void => {
  isRetrying = true;
  render();
  // Reset `isRetrying` after React has rendered the content. After a press, React renders before any timer
  // runs.
  setTimeout(() => {
    isRetrying = false;
  });
};

/**
 * Creates a component whose code loads separately. `Placeholder` is rendered while the code loads, and
 * `Fallback` if it can't be loaded. Without a `Fallback`, the surrounding error boundary handles the error.
 *
 * This doesn't use `Suspense`, because React shows the fallback of a `Suspense` for at least 300 ms.
 */
export const loadable = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder?: ComponentType<Props>,
  Fallback?: ComponentType<Props & { onRetry: () => void }>,
): Loadable<Props> => {
  let state: State<Props> | undefined;

  const startLoading = (): State<Props> => {
    if (state) return state;
    const isRetry = isRetrying;
    const loading = load().then(
      (Component) => {
        state = { Component };
        return state;
      },
      (error: unknown) => {
        // The component loads its code again when it next mounts.
        state = undefined;
        if (isRetry) void reloadPage();
        return { error };
      },
    );
    state = { loading };
    return state;
  };

  const LoadableComponent = (props: Props) => {
    const [current, setCurrent] = useState(startLoading);
    useEffect(() => {
      if ("loading" in current) void current.loading.then(setCurrent);
    }, [current]);

    if ("Component" in current) return <current.Component {...props} />;
    if ("loading" in current) return Placeholder ? <Placeholder {...props} /> : null;
    if (!Fallback) throw current.error;
    return <Fallback {...props} onRetry={() => retryRender(() => setCurrent(startLoading()))} />;
  };

  const preload = async () => {
    const current = startLoading();
    const result = "loading" in current ? await current.loading : current;
    return "Component" in result;
  };
  return Object.assign(LoadableComponent, { preload });
};
