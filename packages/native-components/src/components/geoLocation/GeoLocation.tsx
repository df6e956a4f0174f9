import type { Position } from "@quorvale/device";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { usePermissions } from "../../hooks/usePermissions";
import { type RootState, reduxStore } from "../../reduxStore";
import { getInitialGeolocation, watchGeolocation } from "./GeoLocation.utils";

const permissions = ["location"] as const;

/** Keeps the position in the Redux store up to date with the phone's position. */
export const GeoLocation = () => {
  const dispatch = useDispatch();
  const isPositionUnknown = useSelector(({ user }: RootState) => user.latitude == null);
  const [statuses] = usePermissions({ permissions });
  const setGeolocation = (position: Position) => {
    dispatch(reduxStore.user.actions.setGeolocation(position));
  };
  // A watch that starts without the permission never reports a position, so it starts again when the permission changes.
  useEffect(watchGeolocation({ setGeolocation }), [statuses.location]);
  // A new watch reports nothing until the phone moves, and signing out clears the position. In both cases, the current position
  // has to be requested.
  useEffect(getInitialGeolocation({ setGeolocation }), [statuses.location, isPositionUnknown]);
  return null;
};
