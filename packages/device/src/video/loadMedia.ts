import type Hls from "hls.js";

/**
 * Whether the browser's own HLS player is good enough. Safari's is. Chrome has one, too, but it can't play everything. Safari is
 * the browser that has `ManagedMediaSource` or, on older iPhones, no `MediaSource` at all.
 */
const hasReliableHlsPlayer = "ManagedMediaSource" in globalThis || !("MediaSource" in globalThis);

/** Loads the media into the video element until the returned function is called. */
export const loadMedia = (video: HTMLVideoElement, uri: string): (() => void) => {
  const isHls = new URL(uri, location.href).pathname.endsWith(".m3u8");
  if (!isHls || hasReliableHlsPlayer) {
    video.src = uri;
    return () => {
      video.removeAttribute("src");
      video.load();
    };
  }
  let player: Hls | undefined;
  let isActive = true;
  // Reports an error of hls.js through the event that the browser's own player would fire.
  const reportError = () => {
    if (isActive) video.dispatchEvent(new Event("error"));
  };
  import("hls.js").then(({ default: HlsPlayer }) => {
    if (!isActive) return;
    // Gives a live class an infinite duration, by which `BrowserVideo` identifies it even after an error.
    player = new HlsPlayer({ liveDurationInfinity: true });
    player.on(HlsPlayer.Events.ERROR, (_, { fatal }) => {
      if (fatal) reportError();
    });
    player.loadSource(uri);
    player.attachMedia(video);
  }, reportError);
  return () => {
    isActive = false;
    player?.destroy();
  };
};
