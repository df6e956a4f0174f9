import { PhoneWindow as AppWindow, type PhoneWindowProps } from "@quorvale/device";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";

/** Fills the phone. One that is drawn on a page comes and goes with it; the others stand above all pages. */
export const PhoneWindow = (props: PhoneWindowProps) => (
  <AppWindow {...props} isPageOnTop={useIsPageOnTop()} />
);
