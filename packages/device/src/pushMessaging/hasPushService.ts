import { getApps } from "@react-native-firebase/app";

/**
 * Returns whether this build has a push service. A build without the service's configuration file has none, and any call of the
 * service would throw an error.
 */
export const hasPushService = (): boolean => getApps().length > 0;
