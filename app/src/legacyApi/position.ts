import { getCurrentPosition } from "../location";
import { facadeState } from "./facadeState";

export const getPosition = getCurrentPosition;

/** For lists that are worth having without distances, too. */
export const getOptionalPosition = () => getPosition().catch(() => ({ latitude: null, longitude: null }));

export const removePosition = (): void => facadeState.stopWatch?.();

export const getDistance = (): number | undefined => facadeState.distanceFilter;
