import type { Position } from "@quorvale/device";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { usePermissions } from "../../hooks/usePermissions";
import { type RootState, reduxStore } from "../../reduxStore";
import { getInitialGeolocation, watchGeolocation } from "./GeoLocation.utils";

const permissions = ["location"] as const;

/** Keeps the store's position that of the phone. */
export const GeoLocation = () => {
  const dispatch = useDispatch();
  const isPositionUnknown = useSelector(({ user }: RootState) => user.latitude == null);
  const [statuses] = usePermissions({ permissions });
  const setGeolocation = (position: Position) => {
    dispatch(reduxStore.user.actions.setGeolocation(position));
  };
  // Before the permission a watch brings nothing.
  useEffect(watchGeolocation({ setGeolocation }), [statuses.location]);
  // A phone that stands still tells a new watch nothing, and a sign-out forgets where it is.
  useEffect(getInitialGeolocation({ setGeolocation }), [statuses.location, isPositionUnknown]);
  return null;
};
