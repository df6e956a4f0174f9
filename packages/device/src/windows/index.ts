import { platform } from "../platform";
import { Frame } from "./frames";
import { IphoneWindow } from "./IphoneWindow";

export { isWindowOpen, useIsWindowOpen, useWindowPlace } from "./inSight";
export { untilWindowsClosed } from "./turns";
export type { PhoneWindowProps } from "./types";

/** What every window of the app is built on: the back button asks the one on top, in a browser as on a phone. */
export const PhoneWindow = platform === "ios" ? IphoneWindow : Frame;
