import dayjs from "dayjs";
import { useEffect, useEffectEvent, useState } from "react";
import { useStore } from "react-redux";
import { graphql, useSendMutation, type VariablesOf } from "../../graphql";
import { type RootState, reduxStore } from "../../reduxStore";
import type { StatusUpdaterClass } from "./StatusUpdater.fragments";
import { getViewStatus } from "./StatusUpdater.utils";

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

/** Tells the server again and again who waits for a class or watches it, and the page that its time has come. */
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
    // The first one stays: by it the server knows a guest again.
    if (anonymousUserId && !getAnonymousUserId())
      store.dispatch(reduxStore.user.actions.setAnonymousUserId({ anonymousUserId }));
  };
  const updateStatus = useEffectEvent(() => {
    const now = dayjs().unix();
    // The class may have been moved to a later time.
    const isAfter = startTime != null && now > startTime;
    if (isAfter !== isAfterScheduledStartTime) setIsAfterScheduledStartTime(isAfter);
    const status = userViewedStream && getViewStatus(classInstance, { mountTime, now });
    if (status) void reportStatus({ status, videoId: videos?.[0]?.id });
  });
  const reportLeaving = useEffectEvent(() => {
    if (isLiveStream) void reportStatus({ status: "LEFT" });
  });
  // Whoever begins to wait or to watch is counted at once, and finds themselves among the viewers.
  useEffect(() => updateStatus(), [liveStreamStartTime, userViewedStream]);
  // Each page goes on in its own time. Begun anew with the broadcast, the reports of all viewers would come together.
  useEffect(() => {
    const timer = setInterval(updateStatus, REPORT_INTERVAL_MS);
    return () => {
      clearInterval(timer);
      reportLeaving();
    };
  }, []);
  return null;
};
