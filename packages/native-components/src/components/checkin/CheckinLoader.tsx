import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";
import type { CheckinProps } from "./CheckinDataLayer";
import { showCheckinError } from "./showCheckinError";

const Checkin = loadable(() => import("./CheckinDataLayer").then((m) => m.CheckinDataLayer));

export const preloadCheckin = Checkin.preload;

/**
 * The modal in which members check in at a venue. Without a `gymId`, it finds the nearest venue or lets the
 * member choose one. Each opening starts a new check-in. The code of the steps is only loaded then, because
 * this component is part of the first screen.
 */
export const CheckinLoader = ({ isOpen, ...props }: CheckinProps & { isOpen: boolean }) => {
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
