import { useEffect, useState } from "react";

const getSecondsSince = (time: number | null | undefined) =>
  time == null ? null : Math.max(Math.floor(Date.now() / 1000 - time), 0);

/**
 * Returns how many full seconds have passed since `time`, which is in Unix seconds. The result is updated
 * every second. Returns null if there is no `time`.
 */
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
