import { LiveStreamTimer } from ".";

const anHourAgo = Math.floor(Date.now() / 1000) - 3600;

export const states = {
  "before and during a broadcast": (
    <>
      <LiveStreamTimer />
      <LiveStreamTimer liveStreamStartTime={anHourAgo} viewersTotal={24} />
    </>
  ),
};
