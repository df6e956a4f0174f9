import { FullScreenModal as DeviceModal, type FullScreenModalProps } from "@quorvale/device";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";

/** Fills the phone. One that is drawn on a page comes and goes with it; the others stand above all pages. */
export const FullScreenModal = (props: FullScreenModalProps) => (
  <DeviceModal {...props} isPageOnTop={useIsPageOnTop()} />
);
