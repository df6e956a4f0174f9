import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useState } from "react";
import { LoadError } from "../../components/loadError";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isNotFound } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useCachedData } from "../../hooks/useCachedData";
import type { ScreenProps } from "../../routes";
import {
  classQuery,
  type EventProfileClass,
  instructorSubscriptionsQuery,
  liveStreamStatusUpdatedSubscription,
} from "./EventProfile.operations";
import { getHasAccessToStream, isClassDeleted, isVideoProcessing } from "./EventProfile.utils";
import { EventProfileDataLayer } from "./EventProfileDataLayer";
import { Skeleton } from "./Skeleton";

type WrapperProps = ScreenProps<"EventProfile"> & {
  /** For a window with room for columns beside the page. */
  shouldAllowWideScreen?: boolean;
};

export const WrapperDataLayer = ({ getGeoLocation, route, shouldAllowWideScreen }: WrapperProps) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  // Distances stay as they are while the person walks about with the page open.
  const [position] = useState(getGeoLocation);
  const { latitude: lat, longitude: long } = position;

  const result = useQuery(classQuery, id == null ? skipToken : { variables: { input: { id, lat, long } } });
  const { error, loading, refetch } = result;
  // All of it: a class that is gone is gone from its page as well.
  const { retained } = useCachedData(result, (data) => data, `${id}`);
  const { data: userData, loading: isUserLoading } = useMemberQuery(instructorSubscriptionsQuery);
  useSubscription(
    liveStreamStatusUpdatedSubscription,
    id == null
      ? skipToken
      : { context: { catchUp: refetch }, ignoreResults: true, variables: { input: { classId: id } } },
  );

  const classInstance = retained?.class;
  // The server's first answer settles what the page is: a live stream stays one after its end, and a class that is deleted
  // here doesn't turn into "not found" before the page closes.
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
  if (initialClass && isClassDeleted(initialClass)) return <NotFound />;
  const isPlayingVODStream = initialClass?.liveStreamEndTime != null;
  // A recording is offered for sale only to those who are known not to subscribe.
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
