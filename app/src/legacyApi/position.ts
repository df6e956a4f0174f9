import { getCurrentPosition } from "../location";
import { held } from "./held";

export const getPosition = getCurrentPosition;

/** For lists that are worth having without distances, too. */
export const findPosition = () => getPosition().catch(() => ({ latitude: null, longitude: null }));

export const removePosition = (): void => held.stopWatch?.();

export const getDistance = (): number | undefined => held.distanceFilter;
