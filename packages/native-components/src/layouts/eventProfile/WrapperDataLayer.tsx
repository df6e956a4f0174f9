import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useState } from "react";
import { LoadFailure } from "../../components/loadFailure";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isNotFound } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useKeptAnswer } from "../../hooks/useKeptAnswer";
import type { ScreenProps } from "../../routes";
import {
  classQuery,
  instructorSubscriptionsQuery,
  liveStreamStatusUpdatedSubscription,
} from "./EventProfile.operations";
import { getHasAccessToStream, getIsUploading } from "./EventProfile.utils";
import { EventProfileDataLayer } from "./EventProfileDataLayer";
import { Skeleton } from "./skeleton";

type WrapperProps = ScreenProps<"EventProfile"> & {
  /** For a window with room for columns beside the page. */
  shouldAllowWideScreen?: boolean;
};

export const WrapperDataLayer = ({
  getGeoLocation,
  navigation,
  route,
  shouldAllowWideScreen,
}: WrapperProps) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  // Distances stay as they are while the person walks about with the page open.
  const [position] = useState(getGeoLocation);
  const { latitude: lat, longitude: long } = position;

  const result = useQuery(classQuery, id == null ? skipToken : { variables: { input: { id, lat, long } } });
  const { data, error, loading, refetch } = useKeptAnswer(result, `${id}`);
  const { data: userData, loading: isUserLoading } = useMemberQuery(instructorSubscriptionsQuery);
  useSubscription(
    liveStreamStatusUpdatedSubscription,
    id == null
      ? skipToken
      : { context: { catchUp: refetch }, ignoreResults: true, variables: { input: { classId: id } } },
  );

  const classInstance = data?.class;
  const isRecording = classInstance?.liveStreamEndTime != null;
  // Whoever came for the live stream keeps it after its end. What the cache held may be older than that end.
  const [cameForRecording, setCameForRecording] = useState<boolean | null>(null);
  if (cameForRecording === null && classInstance && !loading) setCameForRecording(isRecording);

  if (!loading && !classInstance && error && !isNotFound(error)) {
    return (
      <ScreenFrame backupRouteName="Explore" navigation={navigation}>
        <LoadFailure />
      </ScreenFrame>
    );
  }
  if (classInstance ? getIsUploading(classInstance) : !loading) return <NotFound />;
  const isPlayingVODStream = cameForRecording ?? isRecording;
  // A recording is offered for sale only to those who are known not to subscribe.
  if (!classInstance || (isPlayingVODStream && isUserLoading && !userData)) return <Skeleton />;
  return (
    <EventProfileDataLayer
      classInstance={classInstance}
      getGeoLocation={getGeoLocation}
      hasAccessToStream={getHasAccessToStream({
        authorizedUserId,
        classInstance,
        instructorSubscriptions: userData?.user?.instructorSubscriptions,
        isPlayingVODStream,
      })}
      isPlayingVODStream={isPlayingVODStream}
      isUpToDate={cameForRecording !== null}
      shouldAllowWideScreen={shouldAllowWideScreen}
    />
  );
};
