import { PhoneWindow as AppWindow, type PhoneWindowProps } from "@quorvale/device";
import { NavigationContext, useIsFocused } from "@react-navigation/native";
import { use } from "react";

const PageWindow = (props: PhoneWindowProps) => <AppWindow {...props} isPageOnTop={useIsFocused()} />;

/** Fills the phone. One that is drawn on a page comes and goes with it; the others stand above all pages. */
export const PhoneWindow = (props: PhoneWindowProps) =>
  use(NavigationContext) ? <PageWindow {...props} /> : <AppWindow {...props} />;
