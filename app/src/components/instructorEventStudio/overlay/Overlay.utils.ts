import { SCREEN_LOCK } from "../InstructorEventStudio.utils";
import { LOADING_STATES_ENUM, type StreamLoadingState } from "../streamIngest";

type LoadingMessage = Pick<StreamLoadingState, "errorCode" | "restart"> & {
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

/** Returns the text next to the loading indicator, or null for its default text, "Loading...". */
export const getLoadingMessage = ({
  errorCode,
  isLoadingEndStream,
  isLoadingStartStream,
  restart,
}: LoadingMessage): string | null => {
  if (isLoadingStartStream) return messages[starting];
  if (isLoadingEndStream) return "Ending stream...";
  // The phone has stopped sending the stream. Show the message that asks the instructor to restart it.
  if (errorCode === muxIdle && restart === "OFFERED") return messages[unknown];
  return errorCode && messages[errorCode];
};

type StudioView = "CONTROLS" | "LOADING" | "TURN_PHONE" | "TURN_UPSIDE_DOWN";

export const getStudioView = ({
  deviceOrientation,
  isLive,
  isLoading,
}: {
  deviceOrientation: string;
  isLive: boolean;
  isLoading: boolean;
}): StudioView => {
  if (isLoading) return "LOADING";
  // "LANDSCAPE", an iPhone's lock, allows both landscape orientations.
  if (isLive || deviceOrientation.startsWith(SCREEN_LOCK)) return "CONTROLS";
  return deviceOrientation === "PORTRAIT" ? "TURN_PHONE" : "TURN_UPSIDE_DOWN";
};
