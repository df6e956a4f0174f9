import { isIos } from "../../utilities/platform";

/** Whether covered steps leave the screen. On Android they could only from the app's own window, and the app would crash. */
export const shouldDetachInactiveSteps = isIos;
