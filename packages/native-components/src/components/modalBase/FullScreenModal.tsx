import { FullScreenModal as DeviceModal, type FullScreenModalProps } from "@quorvale/device";
import { ScreenTitleContext } from "../../context/screenTitle";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";

/** A modal that fills the screen. On phones, it doesn't open while another page covers its own page. */
export const FullScreenModal = ({ children, ...props }: FullScreenModalProps) => (
  <DeviceModal {...props} isPageOnTop={useIsPageOnTop()}>
    {/* The headings of a modal aren't the title of the screen below. */}
    <ScreenTitleContext value={null}>{children}</ScreenTitleContext>
  </DeviceModal>
);
