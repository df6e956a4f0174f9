import type { StackScreenProps } from "@react-navigation/stack";
import type { RouteName, RouteParams } from "./routes";

/** Returns the last known position. Both values are null as long as the position is unknown. */
export type GetGeoLocation = () => { latitude: number | null; longitude: number | null };

/** The props of every screen. */
export type ScreenProps<Name extends RouteName = RouteName> = StackScreenProps<RouteParams, Name> & {
  /**
   * Returns the current position. The screen doesn't re-render when the position changes. If it has to, use
   * `useGeoLocation` instead.
   */
  getGeoLocation: GetGeoLocation;
  /** The app's version. */
  version: string;
};
