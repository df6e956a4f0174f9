import type { StackScreenProps } from "@react-navigation/stack";
import type { RouteName, RouteParams } from "./routes";

/** The position last known; null before the first one. */
export type GetGeoLocation = () => { latitude: number | null; longitude: number | null };

/** What every screen receives. */
export type ScreenProps<Name extends RouteName = RouteName> = StackScreenProps<RouteParams, Name> & {
  /** For one look at the position. `useGeoLocation` follows it. */
  getGeoLocation: GetGeoLocation;
  /** The app's version. */
  version: string;
};
