import type { ClassStreamClass } from "./ClassStream.fragments";

/**
 * The parts of a recording, which are played one after another. Users see the time since the start of the
 * first part. The player only knows the time within the current part.
 */
export type Videos = readonly Pick<NonNullable<ClassStreamClass["videos"]>[number], "duration">[];

type PlaylistPosition = {
  videoAssetIndex: number;
  /**
   * The position to which the player still has to jump, in seconds from the start of the part. Null if there
   * is none.
   */
  secondsToSkipInAsset: number | null;
};

export type PlaylistState = PlaylistPosition & {
  /** Seconds since the start of the first part. */
  totalPlaybackTime: number;
};

export type PlaylistAction =
  /** Jumps to a position, in seconds since the start of the first part. */
  | { type: "GO_TO"; seconds: number }
  /** Jumps forward by some seconds, or back if they are negative. */
  | { type: "SKIP"; seconds: number }
  /** Jumps to the start of a part. */
  | { type: "GO_TO_PART"; index: number }
  /** Sent after the player has been told to jump to `secondsToSkipInAsset`. */
  | { type: "RESET_SECONDS_TO_SKIP_IN_ASSET" }
  /** Sent while the player plays, with the position within the loaded part. */
  | { type: "UPDATE_PROGRESS"; seconds: number };

export const initialState: PlaylistState = {
  secondsToSkipInAsset: null,
  totalPlaybackTime: 0,
  videoAssetIndex: 0,
};

/** Returns the start time of each part in seconds, followed by the end of the last part. */
export const getVideoAssetStartTimes = (videos: Videos): number[] => {
  const startTimes = [0];
  for (const { duration } of videos) startTimes.push((startTimes.at(-1) ?? 0) + (duration ?? 0));
  return startTimes;
};

export const getTotalDuration = (videos: Videos): number => getVideoAssetStartTimes(videos).at(-1) ?? 0;

const getTotalPlaybackTime = (partIndex: number, secondsInPart: number, videos: Videos): number =>
  Math.floor((getVideoAssetStartTimes(videos)[partIndex] ?? 0) + secondsInPart);

/**
 * Returns the part that contains the given second of the recording, and the position within that part. If the
 * recording is shorter, returns the position one second before its end.
 */
export const getPlaylistPosition = (seconds: number, videos: Videos): PlaylistPosition => {
  const startTimes = getVideoAssetStartTimes(videos);
  const targetSeconds = Math.max(seconds, 0);
  const foundIndex = videos.findIndex((_, index) => targetSeconds < (startTimes[index + 1] ?? 0));
  const videoAssetIndex = foundIndex < 0 ? Math.max(videos.length - 1, 0) : foundIndex;
  const duration = videos[videoAssetIndex]?.duration ?? 0;
  const secondsToSkipInAsset =
    foundIndex < 0 ? Math.max(duration - 1, 0) : targetSeconds - (startTimes[videoAssetIndex] ?? 0);
  return { secondsToSkipInAsset, videoAssetIndex };
};

export const playbackReducer = (
  state: PlaylistState,
  action: PlaylistAction,
  videos: Videos,
): PlaylistState => {
  const goTo = (position: PlaylistPosition): PlaylistState => ({
    ...position,
    totalPlaybackTime: getTotalPlaybackTime(
      position.videoAssetIndex,
      position.secondsToSkipInAsset ?? 0,
      videos,
    ),
  });
  switch (action.type) {
    case "GO_TO":
      return goTo(getPlaylistPosition(action.seconds, videos));
    case "SKIP":
      return goTo(getPlaylistPosition(state.totalPlaybackTime + action.seconds, videos));
    case "GO_TO_PART":
      return goTo({ secondsToSkipInAsset: null, videoAssetIndex: action.index });
    case "RESET_SECONDS_TO_SKIP_IN_ASSET":
      return { ...state, secondsToSkipInAsset: null };
    case "UPDATE_PROGRESS": {
      const totalPlaybackTime = getTotalPlaybackTime(state.videoAssetIndex, action.seconds, videos);
      // Return the same state until a new second begins, which avoids renders. The player reports its
      // progress several times a second.
      return totalPlaybackTime === state.totalPlaybackTime ? state : { ...state, totalPlaybackTime };
    }
  }
};
