import type { ClassStreamClass } from "./ClassStream.fragments";

/**
 * The parts of a recording play one after another, as one playlist. People see its seconds, from the start of the first
 * part on; the player knows only those of the part that is loaded.
 */
export type Videos = readonly Pick<NonNullable<ClassStreamClass["videos"]>[number], "duration">[];

type PlaylistPosition = {
  videoAssetIndex: number;
  /** Where the player still has to go in that part. */
  secondsToSkipInAsset: number | null;
};

export type PlaylistState = PlaylistPosition & {
  /** The second of the playlist that is on screen. */
  totalPlaybackTime: number;
};

export type PlaylistAction =
  /** To a second of the playlist. */
  | { type: "GO_TO"; seconds: number }
  /** On by some seconds, or back. */
  | { type: "SKIP"; seconds: number }
  /** To the beginning of a part. */
  | { type: "GO_TO_PART"; index: number }
  /** The player is on its way to the second that was wanted. */
  | { type: "RESET_SECONDS_TO_SKIP_IN_ASSET" }
  /** The player has got to a second of the loaded part. */
  | { type: "UPDATE_PROGRESS"; seconds: number };

export const initialState: PlaylistState = {
  secondsToSkipInAsset: null,
  totalPlaybackTime: 0,
  videoAssetIndex: 0,
};

/** Where each part begins in the playlist, and where the last one ends. */
export const getVideoAssetStartTimes = (videos: Videos): number[] => {
  const startTimes = [0];
  for (const { duration } of videos) startTimes.push((startTimes.at(-1) ?? 0) + (duration ?? 0));
  return startTimes;
};

export const getTotalDuration = (videos: Videos): number => getVideoAssetStartTimes(videos).at(-1) ?? 0;

const getTotalPlaybackTime = (index: number, seconds: number, videos: Videos): number =>
  Math.floor((getVideoAssetStartTimes(videos)[index] ?? 0) + seconds);

/** The place of a second of the playlist. What lies beyond the end is one second before it. */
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
      // The player reports several times a second; only a new second draws anything.
      return totalPlaybackTime === state.totalPlaybackTime ? state : { ...state, totalPlaybackTime };
    }
  }
};
