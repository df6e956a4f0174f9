import { Accuracy, getCurrentPositionAsync, watchPositionAsync } from "expo-location";
import type { LocationService } from "./types";

export type { LocationService, Position } from "./types";

export const location: LocationService = {
  watchPosition: (onPosition, options) => {
    const accuracy = options?.isPrecise ? Accuracy.High : Accuracy.Balanced;
    const watch = watchPositionAsync({ accuracy }, ({ coords }) =>
      onPosition({ latitude: coords.latitude, longitude: coords.longitude }),
    );
    // Without permission there is no watch; whoever needs a position asks for the permission first.
    watch.catch(() => undefined);
    return () => {
      watch.then(
        (subscription) => subscription.remove(),
        () => undefined,
      );
    };
  },
  getPosition: async () => {
    const { coords } = await getCurrentPositionAsync();
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};
