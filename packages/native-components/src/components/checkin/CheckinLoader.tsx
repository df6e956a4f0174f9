import { Suspense } from "react";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";
import type { CheckinProps } from "./CheckinDataLayer";
import { showCheckinError } from "./showCheckinError";

const Checkin = loadable(() => import("./CheckinDataLayer").then((m) => m.CheckinDataLayer));

/**
 * The modal in which members check in at a venue. If the caller doesn't pass the venue as `gymId`, the modal finds the nearest
 * one or lets the member choose. The check-in starts from the beginning each time the modal opens. The modal's code is loaded
 * when it first opens, as this component is part of the tab bar and so of the first screen.
 */
export const CheckinLoader = ({ isOpen, ...props }: CheckinProps & { isOpen: boolean }) => {
  if (!isOpen) return null;
  const onError = () => {
    props.onClose();
    showCheckinError();
  };
  return (
    <ErrorBoundary onError={onError} screenName="Checkin">
      <Suspense>
        <Checkin {...props} />
      </Suspense>
    </ErrorBoundary>
  );
};
