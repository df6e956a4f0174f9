import { getSimulatedPermissionStatus } from "../permissions/simulated";
import { getSimulatedPhone } from "../simulator";
import type { Phone } from "../simulator/phone";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
import type { LocationService } from "./types";

const recordCallAndRequirePermission = async (call: string, input?: unknown): Promise<Phone> => {
  const phone = await getSimulatedPhone("Location");
  phone.record("location", call, input);
  if (getSimulatedPermissionStatus(phone, "location") !== "granted")
    throw new Error("Location permission not granted");
  return phone;
};

export const simulatedLocation: LocationService = {
  watchPosition: (onPosition, { isPrecise = false } = {}) =>
    subscribeWhenLoaded(recordCallAndRequirePermission("watchPosition", { isPrecise }), (phone) => {
      onPosition(phone.state.position);
      return phone.subscribe("position", onPosition);
    }),
  getPosition: async (requirements) => {
    const { state } = await recordCallAndRequirePermission("getPosition", requirements);
    return { ...state.position, accuracy: state.positionAccuracy };
  },
};
