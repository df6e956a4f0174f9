import { useAuthorizedUserId } from "../../hooks/member";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";

const ActivityDetails = loadable(() =>
  import("./ActivityDetailsDataLayer").then((m) => m.ActivityDetailsDataLayer),
);

const ignoreError = () => {};

/**
 * Asks members to publish a visit some time after they were at a venue. The modal can open on top of any
 * screen, because it is mounted next to the navigator. Its code isn't loaded with the first screen.
 */
export const ActivityDetailsLoader = () =>
  useAuthorizedUserId() != null && (
    <ErrorBoundary onError={ignoreError} screenName="ActivityDetails">
      <ActivityDetails />
    </ErrorBoundary>
  );
