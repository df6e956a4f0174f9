import { useEffect, useState } from "react";

const getSecondsSince = (time: number | null | undefined) =>
  time == null ? null : Math.max(Math.floor(Date.now() / 1000 - time), 0);

/** Returns the full seconds since a time in Unix seconds, updated every second. Returns null without a time. */
export const useSecondsSince = (time: number | null | undefined): number | null => {
  const [seconds, setSeconds] = useState(() => getSecondsSince(time));
  useEffect(() => {
    const update = () => setSeconds(getSecondsSince(time));
    update();
    if (time == null) return;
    const timer = setInterval(update, 1000);
    return () => clearInterval(timer);
  }, [time]);
  return seconds;
};
