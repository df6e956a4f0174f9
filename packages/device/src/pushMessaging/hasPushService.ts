import { getApps } from "@react-native-firebase/app";

/**
 * Returns whether this build has a push service. Without the service's configuration file, any use of the
 * service throws an error.
 */
export const hasPushService = (): boolean => getApps().length > 0;
