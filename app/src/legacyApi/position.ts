import { getCurrentPosition } from "../location";
import { facadeState } from "./facadeState";

export const getPosition = getCurrentPosition;

/** Returns the phone's position, or nulls if it isn't known. Use this for lists that are also useful without distances. */
export const getOptionalPosition = () => getPosition().catch(() => ({ latitude: null, longitude: null }));

export const removePosition = (): void => facadeState.stopWatch?.();

export const getDistance = (): number | undefined => facadeState.distanceFilter;
