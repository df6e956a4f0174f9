import { isIos } from "../../utilities/platform";

/**
 * Whether covered steps are detached from the native view hierarchy. Android only supports this in the app's main window:
 * in a modal, the app would crash.
 */
export const shouldDetachInactiveSteps = isIos;
