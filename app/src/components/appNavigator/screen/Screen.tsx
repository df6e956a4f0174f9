import { ErrorBoundary } from "@quorvale/native-components/src/components/errorBoundary";
import { LeaveReviewModalProvider } from "@quorvale/native-components/src/context/leaveReviewModal";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { Suspense } from "react";
import { Placeholder } from "./placeholder";
import { getComponent } from "./Screen.utils";

/** Whatever route is shown, it is drawn in here. One broken screen leaves the others alone. */
export const Screen = ({ isGuest, ...props }: ScreenProps & { isGuest: boolean }) => {
  const Component = getComponent({ isGuest, route: props.route });
  return (
    <ErrorBoundary screenName={props.route.name}>
      <LeaveReviewModalProvider>
        <Suspense fallback={<Placeholder />}>
          <Component {...props} />
        </Suspense>
      </LeaveReviewModalProvider>
    </ErrorBoundary>
  );
};
