import { runWhenIdle } from "@quorvale/native-components/src/utilities/idle";
import { type ComponentType, useEffect, useState } from "react";

/**
 * Mounts background services after the first screen has rendered. They mount one at a time while the app is
 * idle, so that scrolling doesn't stutter.
 */
export const AfterFirstRender = ({ services }: { services: readonly ComponentType[] }) => {
  const [mountedCount, setMountedCount] = useState(0);
  const isComplete = mountedCount >= services.length;
  useEffect(
    () => (isComplete ? undefined : runWhenIdle(() => setMountedCount(mountedCount + 1))),
    [mountedCount, isComplete],
  );
  return services.slice(0, mountedCount).map((Service, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the services never change their order.
    <Service key={index} />
  ));
};
