/*
 * Derives the button width from the screen's breakpoint, so that `KeyInfo` itself doesn't depend
 * on the screen size.
 */
import { useWidth } from "@quorvale/hooks";
import { BREAKPOINTS } from "../../../utilities/platform";
import { KeyInfo } from "./KeyInfo";
import type { KeyInfoInstructor } from "./KeyInfo.fragments";

export const KeyInfoDataLayer = (instructor: KeyInfoInstructor) => {
  const { breakpoint } = useWidth({ breakpoints: BREAKPOINTS });
  return <KeyInfo hasWideButtons={breakpoint === "MOBILE"} instructor={instructor} />;
};
