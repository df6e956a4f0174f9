import { Suspense } from "react";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from "../errorBoundary";
import type { CheckinProps } from "./CheckinDataLayer";
import { showCheckinError } from "./showCheckinError";

const Checkin = loadable(() => import("./CheckinDataLayer").then((m) => m.CheckinDataLayer));

/**
 * The window in which a member checks in at a venue: at the one of `gymId`, or else at the nearest one or one that the
 * member chooses. Each opening starts anew. Its code loads when it first opens, as the first screen has it in its tabs.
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
