import { type ComponentType, useEffect, useState } from "react";
import { runWhenIdle } from "./idle";

/**
 * Mounts services that draw nothing once the first screen is there, each as the app has a moment: all together would hold up
 * whoever scrolls by then.
 */
export const AfterFirstRender = ({ services }: { services: readonly ComponentType[] }) => {
  const [mountedCount, setMountedCount] = useState(0);
  const isComplete = mountedCount >= services.length;
  useEffect(
    () => (isComplete ? undefined : runWhenIdle(() => setMountedCount(mountedCount + 1))),
    [mountedCount, isComplete],
  );
  return services.slice(0, mountedCount).map((Service, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the services stay where they are.
    <Service key={index} />
  ));
};
