import { getApps } from "@react-native-firebase/app";

/**
 * Returns whether this build has a push service. Without the service's configuration file it has none, and calling the service
 * throws.
 */
export const hasPushService = (): boolean => getApps().length > 0;
