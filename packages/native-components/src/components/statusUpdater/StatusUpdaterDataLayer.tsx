import dayjs from "dayjs";
import { useEffect, useEffectEvent, useState } from "react";
import { useStore } from "react-redux";
import { graphql, useSendMutation, type VariablesOf } from "../../graphql";
import { type RootState, reduxStore } from "../../reduxStore";
import type { StatusUpdaterClass } from "./StatusUpdater.fragments";
import { getViewerStatus } from "./StatusUpdater.utils";

const setVideoViewStatusMutation = graphql(`
  mutation EventProfile_setVideoViewStatus($input: SetVideoViewStatusInput!) {
    setVideoViewStatus(input: $input) {
      anonymousUserId
      class {
        id
        endTime
        liveStreamCurrentViewersTotal
        liveStreamViewersTotal
        liveStreamWaitersTotal
        startTime
      }
    }
  }
`);

type Report = Pick<VariablesOf<typeof setVideoViewStatusMutation>["input"], "status" | "videoId">;

const REPORT_INTERVAL_MS = 7500;

type StatusUpdaterDataLayerProps = StatusUpdaterClass & {
  isAfterScheduledStartTime: boolean;
  setIsAfterScheduledStartTime: (isAfter: boolean) => void;
  userViewedStream: boolean;
};

/**
 * Regularly reports to the server whether the user is waiting for a class or watching it. Also tells the page
 * whether the scheduled start time has passed.
 */
export const StatusUpdaterDataLayer = ({
  isAfterScheduledStartTime,
  setIsAfterScheduledStartTime,
  userViewedStream,
  ...classInstance
}: StatusUpdaterDataLayerProps) => {
  const { id, isLiveStream, liveStreamStartTime, startTime, videos } = classInstance;
  const store = useStore<RootState>();
  const [mountTime] = useState(() => dayjs().unix());
  const [setVideoViewStatus] = useSendMutation(setVideoViewStatusMutation);

  const getAnonymousUserId = () => store.getState().user.anonymousUserId;
  const reportStatus = async (values: Report) => {
    const input = { anonymousUserId: getAnonymousUserId(), classId: id, ...values };
    const { record } = await setVideoViewStatus({ input });
    const anonymousUserId = record?.anonymousUserId;
    // The server recognizes a guest by this id, so only the first one is stored.
    if (anonymousUserId && !getAnonymousUserId())
      store.dispatch(reduxStore.user.actions.setAnonymousUserId({ anonymousUserId }));
  };
  const updateStatus = useEffectEvent(() => {
    const now = dayjs().unix();
    // `isAfterScheduledStartTime` can become false again when the class is moved to a later time.
    const isAfter = startTime != null && now > startTime;
    if (isAfter !== isAfterScheduledStartTime) setIsAfterScheduledStartTime(isAfter);
    const status = userViewedStream && getViewerStatus(classInstance, { mountTime, now });
    if (status) void reportStatus({ status, videoId: videos?.[0]?.id });
  });
  const reportLeaving = useEffectEvent(() => {
    if (isLiveStream) void reportStatus({ status: "LEFT" });
  });
  // Reports at once when the user starts to wait or to watch. They then see themselves among the viewers
  // without delay.
  useEffect(() => updateStatus(), [liveStreamStartTime, userViewedStream]);
  // Don't restart this interval when the broadcast begins. The reports of all viewers would arrive at the
  // same moment.
  useEffect(() => {
    const timer = setInterval(updateStatus, REPORT_INTERVAL_MS);
    return () => {
      clearInterval(timer);
      reportLeaving();
    };
  }, []);
  return null;
};
