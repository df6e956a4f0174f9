import { useEffect } from "react";
import { loadable } from "../../utilities/components";
import { preloadWhenIdle } from "../../utilities/preloading";
import { ErrorBoundary } from "../errorBoundary";
import type { CheckinProps } from "./CheckinDataLayer";
import { showCheckinError } from "./showCheckinError";

const Checkin = loadable(() => import("./CheckinDataLayer").then((m) => m.CheckinDataLayer));

/**
 * The modal in which members check in at a venue. Without a `gymId`, it finds the nearest venue or lets the
 * member choose one. Each opening starts a new check-in. The code of the steps loads separately, because this
 * component is part of the first screen.
 */
export const CheckinLoader = ({ isOpen, ...props }: CheckinProps & { isOpen: boolean }) => {
  useEffect(() => preloadWhenIdle(Checkin.preload), []);
  if (!isOpen) return null;
  const onError = () => {
    props.onClose();
    showCheckinError();
  };
  return (
    <ErrorBoundary onError={onError} screenName="Checkin">
      <Checkin {...props} />
    </ErrorBoundary>
  );
};
