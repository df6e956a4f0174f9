import type Hls from "hls.js";

/** Chrome plays HLS itself, too, but not everything. Safari does: it manages its `MediaSource`, or has none on older iPhones. */
const hasReliableHlsPlayer = "ManagedMediaSource" in globalThis || !("MediaSource" in globalThis);

/** Gives the element its media until the returned function is called. */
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
  // Where the browser itself plays, the element tells.
  const reportError = () => {
    if (isActive) video.dispatchEvent(new Event("error"));
  };
  import("hls.js").then(({ default: HlsPlayer }) => {
    if (!isActive) return;
    // A live class is known by its duration, also once it is lost.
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
