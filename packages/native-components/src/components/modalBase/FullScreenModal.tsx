import { FullScreenModal as DeviceModal, type FullScreenModalProps } from "@quorvale/device";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";

/**
 * A modal that fills the screen. On phones, a modal that belongs to a page doesn't open while another page covers that page. A
 * modal that isn't part of a page can always open.
 */
export const FullScreenModal = (props: FullScreenModalProps) => (
  <DeviceModal {...props} isPageOnTop={useIsPageOnTop()} />
);
