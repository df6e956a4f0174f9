import { getApps } from "@react-native-firebase/app";

/** A build without the service's own file has no such service, and asking for it throws. */
export const hasPushService = (): boolean => getApps().length > 0;
