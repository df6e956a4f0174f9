import { useApolloClient, useQuery } from "@apollo/client/react";
import { useIsAnyModalOpen } from "@quorvale/device";
import { useEffect, useState } from "react";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";
import { newCheckinSubscription, unpublishedVisitsQueryOptions } from "./ActivityDetails.operations";
import { getDueVisitId } from "./ActivityDetails.utils";

const ActivityDetails = loadable(() => import("./ActivityDetails").then((m) => m.ActivityDetails));

/**
 * Opens the "Activity Details" modal some time after a visit to a venue. If the modal fails to render, the
 * visit is skipped for now.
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

  // Keep the open visit on screen while the list of visits is refetched.
  const { retained = [] } = useRetainedData(data?.checkinsFeed?.checkins, { loading });
  const visits = retained.filter(
    ({ id, isPublished }) => isPublished === false && !postponedIds.includes(id),
  );
  const isAnyModalOpen = useIsAnyModalOpen();
  // This modal opens by itself, so it has to wait until all other modals are closed.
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
    // Each error changes the key, which resets the boundary. The next visit then tries to load the modal
    // again.
    <ErrorBoundary key={errorCount} onError={onError} screenName="ActivityDetails">
      <ActivityDetails onPostpone={postpone} visit={visit} />
    </ErrorBoundary>
  );
};
