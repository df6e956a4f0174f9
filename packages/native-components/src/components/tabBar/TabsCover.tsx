import { useIsWindowOpen } from "@quorvale/device";
import { useAftermath } from "../../hooks/useAftermath";
import { Overlay } from "../overlay";

/** What ends a window stands at its foot, where the tabs are: whoever taps it twice doesn't mean them. */
export const TabsCover = () => useAftermath(useIsWindowOpen()) && <Overlay />;
