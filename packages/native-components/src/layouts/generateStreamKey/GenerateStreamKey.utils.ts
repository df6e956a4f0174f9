import { colors, hexToRgba } from "@quorvale/colors";
import { THEMES, type Theme } from "../../utilities/theme";
import { canEnterStudio, isStudioOpenNow } from "../instructorEventProfile/InstructorEventProfile.utils";
import type { StreamedClass } from "./GenerateStreamKey.operations";

/**
 * Returns whether a stream key can be created now. Days before the class, it is too early. On some servers,
 * creating a key starts the stream, and a stream that has ended can't be started again.
 */
export const canCreateStreamKey = (
  classInstance: Pick<
    StreamedClass,
    "format" | "isCancelled" | "liveStreamEndTime" | "startTime" | "streamKey"
  >,
  hasThirdPartyIngestAccess: boolean,
): boolean =>
  hasThirdPartyIngestAccess &&
  classInstance.streamKey == null &&
  !classInstance.isCancelled &&
  canEnterStudio({ format: classInstance.format, isOpen: isStudioOpenNow(classInstance) }).canGenerateKey;

export const getStatusText = ({
  isLiveNow,
  muxLiveStreamStatus,
}: Pick<StreamedClass, "isLiveNow" | "muxLiveStreamStatus">) => {
  if (!muxLiveStreamStatus) return "Live stream not started";
  if (muxLiveStreamStatus === "ACTIVE") return "Connected";
  if (muxLiveStreamStatus === "CONNECTED") return "Connecting...";
  return isLiveNow ? "Disconnected" : "Live stream ended";
};

const statusColors: { [Text in ReturnType<typeof getStatusText>]?: string } = {
  Connected: colors.green[600],
  "Connecting...": colors.gold[900],
  Disconnected: colors.red[500],
};

export const getStatusTextBackground = ({
  statusText,
  theme,
}: {
  statusText: ReturnType<typeof getStatusText>;
  theme?: Theme;
}): string => {
  const hex = statusColors[statusText];
  return hex
    ? hexToRgba({ hex, opacity: theme === THEMES.dark ? 0.25 : 0.8 })
    : hexToRgba({ hex: colors.black[900], opacity: 0.25 });
};
