import {
  type ConnectionType,
  type Orientation,
  PERMISSIONS,
  type Permission,
  type PermissionStatus,
  RtmpIngestModule,
} from "@quorvale/device";
import type { JoinedUser } from "@quorvale/native-components/src/components/classChat/ClassChat.utils";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import { streamServerUrl } from "@quorvale/native-components/src/utilities/urls";
import type { StudioClass } from "./InstructorEventStudio.operations";

const { ANDROID, IOS } = PERMISSIONS;

export const studioPermissions = isIos
  ? ([IOS.CAMERA, IOS.MICROPHONE] as const)
  : ([
      ANDROID.CAMERA,
      ANDROID.READ_EXTERNAL_STORAGE,
      ANDROID.RECORD_AUDIO,
      ANDROID.WRITE_EXTERNAL_STORAGE,
    ] as const);

/**
 * Returns what the broadcast needs access to, as text for an alert. Older Android phones also need a
 * permission for files.
 */
export const getRequiredAccessText = ({
  photos,
  storage,
}: Partial<Record<Permission, PermissionStatus>>): string =>
  [photos, storage].some((status) => status === "denied" || status === "blocked")
    ? "camera, microphone, and files"
    : "camera and microphone";

/**
 * The orientation to which the studio locks the screen. On Android, the video keeps the rotation that the
 * screen had when the stream started. If the screen then turned with the phone, viewers would see the class
 * upside down.
 */
export const SCREEN_LOCK = isIos ? "LANDSCAPE" : "LANDSCAPE-RIGHT";

const { Back, Front } = RtmpIngestModule.values.CAMERA_DIRECTION_ARGUMENT;

export const flipCamera = (direction: number): number => (direction === Back ? Front : Back);

/**
 * Returns the orientation of the published video, which is always landscape. If the phone is upright, this is
 * landscape left.
 */
export const getIngestOrientation = (deviceOrientation: Orientation | "LANDSCAPE"): number => {
  const { LandscapeLeft, LandscapeRight } = RtmpIngestModule.values.VIDEO_ORIENTATION_ARGUMENT;
  return deviceOrientation === "LANDSCAPE-RIGHT" ? LandscapeRight : LandscapeLeft;
};

/** Returns the URL to which the phone sends its video, or null if the class has no stream key yet. */
export const getStreamUrl = (streamKey: string | null | undefined): string | null =>
  streamKey ? `${streamServerUrl}${streamKey}` : null;

/**
 * Returns all viewers who have joined the stream so far, including those who have left. The first to join
 * come first.
 */
export const getJoinedUsers = (
  {
    liveStreamCurrentViewers,
    liveStreamStartTime,
  }: Pick<StudioClass, "liveStreamCurrentViewers" | "liveStreamStartTime">,
  joinedUsers: readonly JoinedUser[],
): readonly JoinedUser[] => {
  const knownIds = new Set(joinedUsers.map(({ id }) => id));
  const nowInSeconds = Math.floor(Date.now() / 1000);
  const elapsedSeconds = Math.max(nowInSeconds - (liveStreamStartTime ?? nowInSeconds), 0);
  const newUsers = (liveStreamCurrentViewers ?? []).filter(({ id }) => !knownIds.has(id));
  return newUsers.length
    ? [...joinedUsers, ...newUsers.map((user) => ({ ...user, elapsedSeconds }))]
    : joinedUsers;
};

type Prompt = { button: string; message: string; title: string };

/** Returns the prompt that the instructor has to confirm before going live. */
export const getGoLivePrompt = (connectionType: ConnectionType | null): Prompt =>
  connectionType === "wifi"
    ? {
        button: "Go Live",
        message: "Once the Live Stream starts you will not be able to pause",
        title: "Go Live Now?",
      }
    : {
        button: "Continue",
        message:
          "You and your viewers will likely experience connectivity issues. We recommend connecting to a wifi network before beginning your stream. Do you want to start your stream anyway?",
        title: "You’re not connected to wifi",
      };
