import { FullScreenModal as DeviceModal, type FullScreenModalProps } from "@quorvale/device";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";

/** A modal that fills the screen. On phones, it doesn't open while another page covers its own page. */
export const FullScreenModal = (props: FullScreenModalProps) => (
  <DeviceModal {...props} isPageOnTop={useIsPageOnTop()} />
);
