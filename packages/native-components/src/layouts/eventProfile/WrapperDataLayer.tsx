import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useState } from "react";
import { LoadError } from "../../components/loadError";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isNotFound } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useCachedData } from "../../hooks/useCachedData";
import type { ScreenProps } from "../../routes";
import { hasClassPage } from "../../utilities/classes";
import {
  classQuery,
  type EventProfileClass,
  instructorSubscriptionsQuery,
  liveStreamStatusUpdatedSubscription,
} from "./EventProfile.operations";
import { getHasAccessToStream, isVideoProcessing } from "./EventProfile.utils";
import { EventProfileDataLayer } from "./EventProfileDataLayer";
import { Skeleton } from "./Skeleton";

type WrapperProps = ScreenProps<"EventProfile"> & {
  /** Whether the window has room for columns beside the page. */
  shouldAllowWideScreen?: boolean;
};

export const WrapperDataLayer = ({ getGeoLocation, route, shouldAllowWideScreen }: WrapperProps) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  // The position where the page was opened. It stays the same, so that distances don't change while the user
  // walks around.
  const [position] = useState(getGeoLocation);
  const { latitude: lat, longitude: long } = position;

  const result = useQuery(classQuery, id == null ? skipToken : { variables: { input: { id, lat, long } } });
  const { error, loading, refetch } = result;
  // Retain the whole response, not only its class. Otherwise, a class that no longer exists would stay on the
  // page.
  const { retained } = useCachedData(result, (data) => data, `${id}`);
  const { data: userData, loading: isUserLoading } = useMemberQuery(instructorSubscriptionsQuery);
  useSubscription(
    liveStreamStatusUpdatedSubscription,
    id == null
      ? skipToken
      : { context: { catchUp: refetch }, ignoreResults: true, variables: { input: { classId: id } } },
  );

  const classInstance = retained?.class;
  // The class in the server's first response. It decides whether the page shows a live stream, a recording or
  // "not found". So the page doesn't switch when the stream ends, or when the instructor deletes the class
  // here.
  const [firstResponse, setFirstResponse] = useState<EventProfileClass | null>(null);
  if (firstResponse === null && classInstance && !loading) setFirstResponse(classInstance);
  const initialClass = firstResponse ?? classInstance;

  if (!loading && !classInstance && error && !isNotFound(error)) {
    return (
      <ScreenFrame backupRouteName="Explore">
        <LoadError />
      </ScreenFrame>
    );
  }
  if (classInstance ? isVideoProcessing(classInstance) : !loading) return <NotFound />;
  if (initialClass && !hasClassPage(initialClass)) return <NotFound />;
  const isPlayingVODStream = initialClass?.liveStreamEndTime != null;
  // Wait for the member's subscriptions before showing a recording. Otherwise, subscribers would see an offer
  // to subscribe.
  if (!classInstance || (isPlayingVODStream && isUserLoading && !userData)) return <Skeleton />;
  return (
    <EventProfileDataLayer
      classInstance={classInstance}
      hasAccessToStream={getHasAccessToStream({
        authorizedUserId,
        classInstance,
        instructorSubscriptions: userData?.user?.instructorSubscriptions,
        isPlayingVODStream,
      })}
      isPlayingVODStream={isPlayingVODStream}
      isUpToDate={firstResponse !== null}
      shouldAllowWideScreen={shouldAllowWideScreen}
    />
  );
};
