import { Suspense } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";

const ActivityDetails = loadable(() =>
  import("./ActivityDetailsDataLayer").then((m) => m.ActivityDetailsDataLayer),
);

const ignoreError = () => {};

/**
 * Opens a modal on top of any screen some time after a member has visited a venue. There, the member adds details to the visit
 * and publishes it. The modal is mounted next to the navigator, and its code is loaded separately from that of the first screen.
 */
export const ActivityDetailsLoader = () =>
  useAuthorizedUserId() != null && (
    <ErrorBoundary onError={ignoreError} screenName="ActivityDetails">
      <Suspense>
        <ActivityDetails />
      </Suspense>
    </ErrorBoundary>
  );
