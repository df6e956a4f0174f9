import type { VideoHandle } from "@quorvale/device";
import { useEffect, useReducer, useRef } from "react";
import {
  initialState,
  type PlaylistAction,
  type PlaylistState,
  playbackReducer,
  type Videos,
} from "./playlist";

/** Returns the playback position of a recording, `dispatch` to change it, and a ref to pass to the player. */
export const usePlaylist = (videos: Videos) => {
  const videoRef = useRef<VideoHandle>(null);
  const [state, dispatch] = useReducer(
    (current: PlaylistState, action: PlaylistAction) => playbackReducer(current, action, videos),
    initialState,
  );
  const { secondsToSkipInAsset } = state;
  useEffect(() => {
    if (secondsToSkipInAsset === null || !videoRef.current) return;
    // If the part is still loading, the player remembers the position and starts there.
    videoRef.current.seek(secondsToSkipInAsset);
    dispatch({ type: "RESET_SECONDS_TO_SKIP_IN_ASSET" });
  }, [secondsToSkipInAsset]);
  return { ...state, dispatch, videoRef };
};
