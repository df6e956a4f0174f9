import { getSimulatedStatus } from "../permissions/simulated";
import { getSimulatedPhone } from "../simulator";
import type { Phone } from "../simulator/phone";
import { startOnPhone } from "../simulator/startOnPhone";
import type { LocationService } from "./types";

const getLocatedPhone = async (call: string, input?: unknown): Promise<Phone> => {
  const phone = await getSimulatedPhone("Location");
  phone.record("location", call, input);
  if (getSimulatedStatus(phone, "location") !== "granted") throw new Error("Location permission not granted");
  return phone;
};

export const simulatedLocation: LocationService = {
  watchPosition: (onPosition, { isPrecise = false } = {}) =>
    startOnPhone(getLocatedPhone("watchPosition", { isPrecise }), (phone) => {
      onPosition(phone.answers.position);
      return phone.follow("position", onPosition);
    }),
  getPosition: async (need) => (await getLocatedPhone("getPosition", need)).answers.position,
};
