import { ErrorBoundary } from "@quorvale/native-components/src/components/errorBoundary";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { Suspense } from "react";
import { Placeholder } from "./placeholder";
import { getComponent } from "./Screen.utils";

/** Whatever route is shown, it is drawn in here. One broken screen leaves the others alone. */
export const Screen = (props: ScreenProps) => {
  const Component = getComponent(props);
  return (
    <ErrorBoundary screenName={props.route.name}>
      {/* TODO: the class reviews' modal and its provider, around the screen. */}
      <Suspense fallback={<Placeholder />}>
        <Component {...props} />
      </Suspense>
    </ErrorBoundary>
  );
};
