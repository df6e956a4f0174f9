import { isIos } from "../../utilities/platform";

/**
 * Whether to remove covered steps from the native view hierarchy. On Android, this would crash the app,
 * because the steps are in a modal.
 */
export const shouldDetachInactiveSteps = isIos;
