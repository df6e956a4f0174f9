import { type ComponentType, type FunctionComponent, use, useState } from "react";
import { reloadPage } from "./reloadPage";

/** A component whose code loads when it is first drawn, or before that when `preload` is called. */
export type Loadable<Props> = FunctionComponent<Props> & {
  /** Settles once the code is there or couldn't be loaded. */
  preload: () => Promise<void>;
};

type Loading<Props> = { code: Promise<ComponentType<Props>>; hasFailed: boolean; settled: Promise<void> };

const ERROR_DISPLAY_MS = 1000;

let isRetrying = false;

/**
 * For a press that draws anew what has failed. A browser's page may be older than the server's files: when code can't be
 * loaded even then, the page is renewed.
 */
export const retryRender = (render: () => void): void => {
  isRetrying = true;
  render();
  // React draws what a press has changed before any timer runs.
  setTimeout(() => {
    isRetrying = false;
  });
};

/** `Fallback` is drawn for code that couldn't be loaded. Without one the error boundary around it has to help. */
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
          // By this mark React draws it at once, without a moment of the placeholder.
          Object.assign(code, { status: "fulfilled", value: Component });
        },
        // The failure stays long enough to be shown; the next drawing then tries again.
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
