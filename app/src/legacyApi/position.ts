import { getCurrentPosition } from "../location";
import { facadeState } from "./facadeState";

export const getPosition = getCurrentPosition;

/**
 * Returns the phone's position, or null values if it is unknown. Use this where a position helps, but isn't
 * required.
 */
export const getOptionalPosition = () => getPosition().catch(() => ({ latitude: null, longitude: null }));

export const removePosition = (): void => facadeState.stopWatch?.();

export const getDistance = (): number | undefined => facadeState.distanceFilter;
