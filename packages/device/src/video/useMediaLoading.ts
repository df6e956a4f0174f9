import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import type { VideoProps } from "./types";

/** In milliseconds. */
const RETRY_DELAY_MS = 5000;

/**
 * Reports when an address starts to load, and keeps a wish to seek until the media that it is meant for is there.
 * The body says when its media is known, when it can be seen, and when it was lost, as without a network. With each new
 * `attempt` it loads the same media again.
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
      // An iPhone's player also loads again by itself.
      clearTimeout(retryTimeout.current);
      loadedUri.current = uri;
      if (pendingSeek.current !== null) seek(pendingSeek.current);
      pendingSeek.current = null;
    },
    handleReady: () => {
      if (loadedUri.current === uri) onLoad?.();
    },
    /** Takes the second at which to go on; null for a live stream, which has gone on by itself. */
    handleError: (seconds: number | null) => {
      if (loadedUri.current === uri) pendingSeek.current = seconds;
      loadedUri.current = null;
      onLoadStart?.();
      clearTimeout(retryTimeout.current);
      retryTimeout.current = setTimeout(() => setAttempt((last) => last + 1), RETRY_DELAY_MS);
    },
  };
};
