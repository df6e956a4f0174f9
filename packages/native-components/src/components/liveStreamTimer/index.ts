export { LiveStreamTimer } from "./LiveStreamTimer";
export { getViewersTotal } from "./LiveStreamTimer.utils";
