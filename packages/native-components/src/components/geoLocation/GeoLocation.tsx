import type { Position } from "@quorvale/device";
import { useOnForeground } from "@quorvale/hooks";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { usePermissions } from "../../hooks/usePermissions";
import { type RootState, reduxStore } from "../../reduxStore";
import { readGeolocation, watchGeolocation } from "./GeoLocation.utils";

const permissions = ["location"] as const;

/** Requirements for the position after a return to the app. By default, it may be several minutes old. */
const requirementsAfterReturn = { maxAge: 30_000 };

/** Keeps the position in the Redux store up to date with the phone's position. */
export const GeoLocation = () => {
  const dispatch = useDispatch();
  const isPositionUnknown = useSelector(({ user }: RootState) => user.latitude == null);
  const [statuses] = usePermissions({ permissions });
  const setGeolocation = (position: Position) => {
    dispatch(reduxStore.user.actions.setGeolocation(position));
  };
  // Restarts tracking when the location permission changes. Tracking that started without the permission
  // never reports a position.
  useEffect(watchGeolocation({ setGeolocation }), [statuses.location]);
  // Requests the current position, because tracking reports nothing until the phone moves. Signing out clears
  // the position, so it is requested again after that.
  useEffect(readGeolocation({ setGeolocation }), [statuses.location, isPositionUnknown]);
  // Once an iPhone hasn't moved for some 15 minutes, tracking may report nothing until the app starts again.
  // Without the permission, a browser would prompt for it at every return.
  useOnForeground(
    readGeolocation({ requirements: requirementsAfterReturn, setGeolocation }),
    statuses.location === "granted",
  );
  return null;
};
