import { useApolloClient, useQuery } from "@apollo/client/react";
import { useIsAnyModalOpen } from "@quorvale/device";
import { Suspense, useEffect, useState } from "react";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";
import { newCheckinSubscription, unpublishedVisitsQueryOptions } from "./ActivityDetails.operations";
import { getDueVisitId } from "./ActivityDetails.utils";

const ActivityDetails = loadable(() => import("./ActivityDetails").then((m) => m.ActivityDetails));

/**
 * Opens the "Activity Details" modal some time after a visit to a venue. If the modal fails to render, the app skips the visit
 * for now instead of showing an error.
 */
export const ActivityDetailsDataLayer = () => {
  const client = useApolloClient();
  const [openId, setOpenId] = useState<number | null>(null);
  const [postponedIds, setPostponedIds] = useState<readonly number[]>([]);
  const [errorCount, setErrorCount] = useState(0);
  const { query, variables } = unpublishedVisitsQueryOptions;
  const { data, loading, refetch } = useQuery(query, { variables });
  useEffect(() => {
    const subscription = client
      .subscribe({ query: newCheckinSubscription })
      .subscribe(({ data: event }) => event?.newCheckin && void refetch());
    return () => subscription.unsubscribe();
  }, [client, refetch]);

  // While the list of visits is refetched, the visit that the member is editing stays on screen.
  const { retained = [] } = useRetainedData(data?.checkinsFeed?.checkins, { loading });
  const visits = retained.filter(
    ({ id, isPublished }) => isPublished === false && !postponedIds.includes(id),
  );
  const isAnyModalOpen = useIsAnyModalOpen();
  // The modal opens by itself, so it waits until the user has closed all other modals.
  const canOpen = openId !== null || !isAnyModalOpen;
  const dueId = useTimeDependentValue(() => (canOpen ? getDueVisitId({ openId, visits }) : null));
  if (dueId !== openId) setOpenId(dueId);
  const visit = visits.find(({ id }) => id === dueId);
  if (!visit) return null;
  const postpone = () => setPostponedIds((ids) => [...ids, visit.id]);
  const onError = () => {
    postpone();
    setErrorCount((total) => total + 1);
  };
  return (
    // After an error, a new key mounts a new boundary, so that the app tries to load the modal's code again for the next visit.
    <ErrorBoundary key={errorCount} onError={onError} screenName="ActivityDetails">
      <Suspense>
        <ActivityDetails onPostpone={postpone} visit={visit} />
      </Suspense>
    </ErrorBoundary>
  );
};
