import { getSimulatedPhone } from "../simulator";
import type { LocationService, Position } from "./types";

export type { LocationService, Position } from "./types";

const locate = async (call: string): Promise<Position> => {
  const phone = await getSimulatedPhone("Location");
  phone.record("location", call);
  if ((phone.answers.permissions.location ?? "granted") !== "granted") {
    throw new Error("Location permission not granted");
  }
  return phone.answers.position;
};

export const location: LocationService = {
  watchPosition: (onPosition) => {
    let isWatching = true;
    locate("watchPosition").then(
      (position) => isWatching && onPosition(position),
      () => undefined,
    );
    return () => {
      isWatching = false;
    };
  },
  getPosition: () => locate("getPosition"),
};
