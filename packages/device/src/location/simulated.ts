import { getSimulatedStatus } from "../permissions/simulated";
import { getSimulatedPhone } from "../simulator";
import type { Phone } from "../simulator/phone";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
import type { LocationService } from "./types";

const getLocatedPhone = async (call: string, input?: unknown): Promise<Phone> => {
  const phone = await getSimulatedPhone("Location");
  phone.record("location", call, input);
  if (getSimulatedStatus(phone, "location") !== "granted") throw new Error("Location permission not granted");
  return phone;
};

export const simulatedLocation: LocationService = {
  watchPosition: (onPosition, { isPrecise = false } = {}) =>
    subscribeWhenLoaded(getLocatedPhone("watchPosition", { isPrecise }), (phone) => {
      onPosition(phone.state.position);
      return phone.follow("position", onPosition);
    }),
  getPosition: async (need) => (await getLocatedPhone("getPosition", need)).state.position,
};
