import { Suspense } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";

const ActivityDetails = loadable(() =>
  import("./ActivityDetailsDataLayer").then((m) => m.ActivityDetailsDataLayer),
);

const ignoreError = () => {};

/**
 * Some time after a visit a window opens over whatever the app shows, in which the member completes and publishes it. It
 * stands beside the navigator, and the first screen loads none of its code.
 */
export const ActivityDetailsLoader = () =>
  useAuthorizedUserId() != null && (
    <ErrorBoundary onError={ignoreError} screenName="ActivityDetails">
      <Suspense>
        <ActivityDetails />
      </Suspense>
    </ErrorBoundary>
  );
