import { Suspense } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";

const ActivityDetails = loadable(() =>
  import("./ActivityDetailsDataLayer").then((m) => m.ActivityDetailsDataLayer),
);

const ignoreError = () => {};

/**
 * Opens a modal some time after a member has visited a venue, on top of any screen. The member completes and publishes the visit
 * there. The modal is mounted next to the navigator, and its code is loaded separately from that of the first screen.
 */
export const ActivityDetailsLoader = () =>
  useAuthorizedUserId() != null && (
    <ErrorBoundary onError={ignoreError} screenName="ActivityDetails">
      <Suspense>
        <ActivityDetails />
      </Suspense>
    </ErrorBoundary>
  );
