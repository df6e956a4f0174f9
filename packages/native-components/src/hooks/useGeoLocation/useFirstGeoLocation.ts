import { permissions } from "@quorvale/device";
import { useEffect, useState } from "react";
import type { GetGeoLocation } from "../../routes";
import { useGeoLocation } from "./useGeoLocation";
import type { Position } from "./useGeoLocation.utils";

/** How long a screen's first lists wait for the position, in milliseconds. */
const PATIENCE = 200;
const INTERVAL = 10;

type Options = { getGeoLocation: GetGeoLocation; onEnd: (position: Position) => void };

/** Looks for a position until there is one, nobody may know it or too much time has passed. */
const awaitPosition = ({ getGeoLocation, onEnd }: Options): (() => void) => {
  const end = () => {
    clearInterval(search);
    clearTimeout(patience);
    onEnd(getGeoLocation());
  };
  const search = setInterval(() => {
    if (getGeoLocation().latitude != null) end();
  }, INTERVAL);
  const patience = setTimeout(end, PATIENCE);
  permissions.check("location").then((status) => {
    if (status !== "granted") end();
  }, end);
  return () => {
    clearInterval(search);
    clearTimeout(patience);
  };
};

/**
 * The position like `useGeoLocation`, for a screen that the app may start with: `isLocating` tells its lists to wait for
 * a moment, as they would otherwise be asked for twice, without and with the position.
 */
export const useFirstGeoLocation = ({
  getGeoLocation,
}: Pick<Options, "getGeoLocation">): Position & { isLocating: boolean } => {
  const location = useGeoLocation({ getGeoLocation });
  const [first, setFirst] = useState(location.latitude == null ? undefined : location);
  useEffect(() => {
    if (!first) return awaitPosition({ getGeoLocation, onEnd: setFirst });
  }, []);
  const position = location.latitude == null ? (first ?? location) : location;
  return { ...position, isLocating: !first };
};
