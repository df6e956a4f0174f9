import { type ComponentType, type FunctionComponent, use, useState } from "react";
import { reloadPage } from "./reloadPage";

/** A component whose code loads when it is first rendered, or earlier if `preload` is called. */
export type Loadable<Props> = FunctionComponent<Props> & {
  /** Resolves once the code has loaded or couldn't be loaded. */
  preload: () => Promise<void>;
};

type Loading<Props> = { code: Promise<ComponentType<Props>>; hasFailed: boolean; settled: Promise<void> };

const ERROR_DISPLAY_MS = 1000;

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
 * Creates a component whose code loads separately. If the code can't be loaded, `Fallback` is rendered.
 * Without a `Fallback`, the surrounding error boundary handles the error.
 */
export const loadable = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Fallback?: ComponentType<Props & { onRetry: () => void }>,
): Loadable<Props> => {
  let loading: Loading<Props> | undefined;

  const startLoading = () => {
    if (loading) return loading;
    const isRetry = isRetrying;
    const code = load();
    const current: Loading<Props> = {
      code,
      hasFailed: false,
      settled: code.then(
        (Component) => {
          // This status lets React render the component immediately, without showing the placeholder first.
          Object.assign(code, { status: "fulfilled", value: Component });
        },
        // Keep the error for a moment, so that it can be shown. After that, the component loads its code
        // again when it next mounts.
        () => {
          current.hasFailed = true;
          if (isRetry) void reloadPage();
          setTimeout(() => {
            if (loading === current) loading = undefined;
          }, ERROR_DISPLAY_MS);
        },
      ),
    };
    loading = current;
    return current;
  };

  const LoadableComponent = (props: Props) => {
    const [{ code, hasFailed }, setLoading] = useState(startLoading);
    const retry = () =>
      retryRender(() => {
        loading = undefined;
        setLoading(startLoading());
      });
    if (Fallback && hasFailed) return <Fallback {...props} onRetry={retry} />;
    const Component = use(code);
    return <Component {...props} />;
  };
  return Object.assign(LoadableComponent, { preload: () => startLoading().settled });
};
