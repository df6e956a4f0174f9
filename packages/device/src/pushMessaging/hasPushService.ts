import { getApps } from "@react-native-firebase/app";

/**
 * Returns whether this build has a push service. A build without the service's configuration file has none, and using the service
 * there would throw an error.
 */
export const hasPushService = (): boolean => getApps().length > 0;
