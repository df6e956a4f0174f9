import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useWidth } from "@quorvale/hooks";
import { useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LoadFailure } from "../../components/loadFailure";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import type { ScreenProps } from "../../routes";
import { BREAKPOINTS } from "../../utilities/platform";
import { bottomPadding } from "../../utilities/safeArea";
import { EventProfile } from "./EventProfile";
import {
  classQuery,
  instructorSubscriptionsQuery,
  liveStreamStatusUpdatedSubscription,
} from "./EventProfile.operations";
import { getHasAccessToStream, getIsUploading } from "./EventProfile.utils";
import { Skeleton } from "./skeleton";

export const EventProfileDataLayer = ({ getGeoLocation, navigation, route }: ScreenProps<"EventProfile">) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  const { breakpoint } = useWidth({ breakpoints: BREAKPOINTS });
  const insets = useSafeAreaInsets();
  // Distances stay as they are while the person walks about with the page open.
  const [position] = useState(getGeoLocation);
  const { latitude: lat, longitude: long } = position;

  const { data, error, loading } = useQuery(
    classQuery,
    id == null ? skipToken : { variables: { input: { id, lat, long } } },
  );
  const { data: userData, loading: isUserLoading } = useMemberQuery(instructorSubscriptionsQuery);
  useSubscription(
    liveStreamStatusUpdatedSubscription,
    id == null ? skipToken : { ignoreResults: true, variables: { input: { classId: id } } },
  );

  const classInstance = data?.class;
  const isRecording = classInstance?.liveStreamEndTime != null;
  // Whoever came for the live stream keeps it after its end. What the cache held may be older than that end.
  const [cameForRecording, setCameForRecording] = useState<boolean | null>(null);
  if (cameForRecording === null && classInstance && !loading) setCameForRecording(isRecording);

  // Only the server knows that there is no such class.
  if (!loading && !classInstance && error && !CombinedGraphQLErrors.is(error)) {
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
    <EventProfile
      bottomPadding={bottomPadding({ insets })}
      classInstance={classInstance}
      getGeoLocation={() => position}
      hasAccessToStream={getHasAccessToStream({
        authorizedUserId,
        classInstance,
        instructorSubscriptions: userData?.user?.instructorSubscriptions,
        isPlayingVODStream,
      })}
      hasBookBar={breakpoint === "MOBILE"}
    />
  );
};
