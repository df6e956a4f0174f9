import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AsyncContent } from "../../components/asyncContent";
import { getViewersTotal } from "../../components/liveStreamTimer";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isConfirmedMissing, useSendMutation, useServerQuery } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useErrorAlert } from "../../hooks/useErrorAlert";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import type { ScreenProps } from "../../routes";
import { createChangeCheck, sendAndVerify, useSendOnce } from "../../utilities/unconfirmedRequests";
import { isStudioOpenNow } from "../instructorEventProfile/InstructorEventProfile.utils";
import { GenerateStreamKey } from "./GenerateStreamKey";
import {
  classQuery,
  createLiveStreamMutation,
  endLiveStreamMutation,
  liveStreamStatusUpdatedSubscription,
  type StreamedClass,
} from "./GenerateStreamKey.operations";
import { canCreateStreamKey } from "./GenerateStreamKey.utils";

const POLL_INTERVAL_MS = 7500;

/** Lets instructors broadcast a class with their own streaming software. */
export const GenerateStreamKeyDataLayer = ({ route }: ScreenProps<"GenerateStreamKey">) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  const isFocused = useIsFocused();
  const { accessFlags } = useAccessFlags();
  const hasAccess = accessFlags.includes("THIRD_PARTY_INGEST");
  const { data, error, loading, refetch } = useQuery(
    classQuery,
    id == null ? skipToken : { pollInterval: isFocused ? POLL_INTERVAL_MS : 0, variables: { input: { id } } },
  );
  useSubscription(
    liveStreamStatusUpdatedSubscription,
    id == null ? skipToken : { variables: { input: { classId: id } } },
  );
  const { retained: classInstance, ...state } = useRetainedData(data?.class, {
    filters: String(id),
    loading,
  });
  const isOwn = authorizedUserId != null && classInstance?.instructor2?.id === authorizedUserId;
  const canCreateKey = useTimeDependentValue(() => isOwn && canCreateStreamKey(classInstance, hasAccess));
  const isTooEarly = useTimeDependentValue(
    () => classInstance?.liveStreamEndTime === null && !isStudioOpenNow(classInstance),
  );

  const [createLiveStream] = useSendMutation(createLiveStreamMutation);
  const [endLiveStream] = useSendMutation(endLiveStreamMutation);
  const queryServer = useServerQuery();
  const createOnce = useSendOnce({
    outcomeCheck: createChangeCheck(
      async (classId: number) => (await queryServer(classQuery, { input: { id: classId } }))?.class,
      ({ streamKey }) => streamKey !== null,
      classInstance,
    ),
    // Shown if the user reopens this screen before the server has responded to the first request. The default
    // prompt speaks of an attempt by the user, but this screen requests the key by itself.
    getResendPrompt: () => [
      "Your stream key may be on its way",
      "Generating another one may replace it.",
      "Generate Another",
    ],
    key: `LiveStream:${id}`,
    send: (classId) => createLiveStream({ input: { classId } }),
  });
  const showError = useErrorAlert();
  const showStreamError = (streamError: Parameters<typeof showError>[0]) =>
    showError(streamError, "Uh oh!", "Something went wrong. Please try again.");
  // The class for which this screen has already requested a key. The effect below runs after every poll.
  // Without this ref, it would repeat a rejected request each time.
  const requestedClassId = useRef<number>(undefined);
  const [hasKeyError, setHasKeyError] = useState(false);
  const createStreamKey = async (classId: number) => {
    setHasKeyError(false);
    const { error: streamError } = await createOnce(classId);
    if (!streamError) return;
    setHasKeyError(true);
    showStreamError(streamError);
  };
  const shouldCreateKey = canCreateKey && !loading;
  const createFirstStreamKey = useEffectEvent(createStreamKey);
  useEffect(() => {
    if (!shouldCreateKey || id == null || requestedClassId.current === id) return;
    requestedClassId.current = id;
    void createFirstStreamKey(id);
  }, [id, shouldCreateKey]);

  const [endStream, isEnding] = useExclusiveAction(async (classId: number) => {
    const { error: streamError } = await sendAndVerify({
      isApplied: ({ liveStreamEndTime }: StreamedClass) => liveStreamEndTime !== null,
      refetch,
      send: () => endLiveStream({ input: { classId } }),
    });
    if (streamError) showStreamError(streamError);
  });

  const isUnknown = state.hasFailed && isConfirmedMissing(error);
  if (id == null || isUnknown) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ id }} backupRouteName="InstructorEventProfile" title="Third-party Streaming">
      <AsyncContent {...state}>
        {classInstance && (
          <GenerateStreamKey
            {...classInstance}
            endLiveStream={() => void endStream(id)}
            isEnding={isEnding}
            isTooEarly={isTooEarly}
            onRetry={hasKeyError && canCreateKey ? () => void createStreamKey(id) : null}
            viewersTotal={getViewersTotal(classInstance)}
          />
        )}
      </AsyncContent>
    </ScreenFrame>
  );
};
