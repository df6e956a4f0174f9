import { Suspense } from "react";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";
import type { CheckinProps } from "./CheckinDataLayer";
import { showCheckinError } from "./showCheckinError";

const Checkin = loadable(() => import("./CheckinDataLayer").then((m) => m.CheckinDataLayer));

/**
 * The modal in which members check in, at the venue with the id `gymId` if there is one. Otherwise the modal finds the nearest
 * venue or lets the member choose. Each opening starts over. The code loads with the first opening, because the tab bar of the
 * first screen includes this component.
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
