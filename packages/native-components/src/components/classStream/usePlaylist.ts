import type { VideoHandle } from "@quorvale/device";
import { useEffect, useReducer, useRef } from "react";
import {
  initialState,
  type PlaylistAction,
  type PlaylistState,
  playbackReducer,
  type Videos,
} from "./playlist";

/** Where a recording is played, and the way to other places of it. The player takes the reference. */
export const usePlaylist = (videos: Videos) => {
  const videoRef = useRef<VideoHandle>(null);
  const [state, dispatch] = useReducer(
    (current: PlaylistState, action: PlaylistAction) => playbackReducer(current, action, videos),
    initialState,
  );
  const { secondsToSkipInAsset } = state;
  useEffect(() => {
    if (secondsToSkipInAsset === null || !videoRef.current) return;
    // The player keeps it in mind until the part has loaded.
    videoRef.current.seek(secondsToSkipInAsset);
    dispatch({ type: "RESET_SECONDS_TO_SKIP_IN_ASSET" });
  }, [secondsToSkipInAsset]);
  return { ...state, dispatch, videoRef };
};
