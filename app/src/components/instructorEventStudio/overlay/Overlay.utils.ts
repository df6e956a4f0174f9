import { LOADING_STATES_ENUM, type StreamLoadingState } from "../streamIngest";

type LoadingMessage = Pick<StreamLoadingState, "errorCode"> & {
  isLoadingEndStream: boolean;
  isLoadingStartStream: boolean;
};

const { backgrounded, disconnect, muxIdle, reconnecting, starting, stopping, unknown } = LOADING_STATES_ENUM;

const messages = {
  [backgrounded]: "Stream reconnecting...",
  [disconnect]: "Disconnected - please check your internet connection...",
  [muxIdle]: null,
  [reconnecting]: "Stream reconnecting...",
  [starting]: "Starting stream...",
  [stopping]: "Stream reconnecting...",
  [unknown]: "Stream Error. Please attempt reconnection.",
};

/** What the studio waits for; null where "Loading..." says enough. */
export const getLoadingMessage = ({
  errorCode,
  isLoadingEndStream,
  isLoadingStartStream,
}: LoadingMessage): string | null => {
  if (isLoadingStartStream) return messages[starting];
  if (isLoadingEndStream) return "Ending stream...";
  return errorCode && messages[errorCode];
};

const retried: readonly StreamLoadingState["errorCode"][] = [backgrounded, reconnecting, stopping, unknown];

/** Whether a new start may bring the stream back. Nobody else makes one after a reconnection that failed. */
export const getCanRetry = ({ errorCode }: Pick<StreamLoadingState, "errorCode">): boolean =>
  retried.includes(errorCode);

type StudioFace = "CONTROLS" | "LOADING" | "TURN_PHONE";

export const getFace = ({
  deviceOrientation,
  isLive,
  isLoading,
}: {
  deviceOrientation: string;
  isLive: boolean;
  isLoading: boolean;
}): StudioFace => {
  if (isLoading) return "LOADING";
  return isLive || deviceOrientation.includes("LANDSCAPE") ? "CONTROLS" : "TURN_PHONE";
};
