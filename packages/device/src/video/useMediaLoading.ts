import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import type { VideoProps } from "./types";

const RETRY_DELAY_MS = 5000;

/**
 * Tracks the loading of a video, and retries after errors. A seek that comes while the media is still loading is delayed until it
 * has loaded.
 *
 * The player has to call `handleLoaded` once the media's metadata has loaded, `handleReady` once the first picture can be shown,
 * and `handleError` when loading or playback fails, for example without a network. Each time `attempt` changes, the player has to
 * load the same media again.
 */
export const useMediaLoading = (
  { onLoad, onLoadStart, ref, uri }: VideoProps,
  seek: (seconds: number) => void,
) => {
  const [attempt, setAttempt] = useState(0);
  const loadedUri = useRef<string | null>(null);
  const pendingSeek = useRef<number | null>(null);
  const retryTimeout = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reportLoadStart = useEffectEvent(() => onLoadStart?.());
  useEffect(() => {
    loadedUri.current = null;
    pendingSeek.current = null;
    reportLoadStart();
    return () => clearTimeout(retryTimeout.current);
  }, [uri]);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (loadedUri.current === uri) seek(seconds);
      else pendingSeek.current = seconds;
    },
  }));
  return {
    attempt,
    handleLoaded: () => {
      // After an error, an iPhone's player may also reload the media by itself. Then the retry isn't needed.
      clearTimeout(retryTimeout.current);
      loadedUri.current = uri;
      if (pendingSeek.current !== null) seek(pendingSeek.current);
      pendingSeek.current = null;
    },
    handleReady: () => {
      if (loadedUri.current === uri) onLoad?.();
    },
    /** `seconds` is the position at which to continue, or null for a live stream, which continues live. */
    handleError: (seconds: number | null) => {
      if (loadedUri.current === uri) pendingSeek.current = seconds;
      loadedUri.current = null;
      onLoadStart?.();
      clearTimeout(retryTimeout.current);
      retryTimeout.current = setTimeout(() => setAttempt((last) => last + 1), RETRY_DELAY_MS);
    },
  };
};
