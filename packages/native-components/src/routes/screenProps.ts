import type { StackScreenProps } from "@react-navigation/stack";
import type { RouteName, RouteParams } from "./routes";

/** Returns the last known position. Both values are null until there is one. */
export type GetGeoLocation = () => { latitude: number | null; longitude: number | null };

/** The props of every screen. */
export type ScreenProps<Name extends RouteName = RouteName> = StackScreenProps<RouteParams, Name> & {
  /** Returns the current position without subscribing to changes. Use `useGeoLocation` to follow it. */
  getGeoLocation: GetGeoLocation;
  /** The app's version. */
  version: string;
};
