import { permissions } from "@quorvale/device";
import { useEffect, useEffectEvent, useState } from "react";
import type { GetGeoLocation } from "../../routes";
import { useHeldPosition } from "./useGeoLocation";
import type { Position } from "./useGeoLocation.utils";

/** How long a screen's first lists wait for the position, in milliseconds. */
const PATIENCE = 200;
const INTERVAL = 10;

type Options = { getGeoLocation: GetGeoLocation; onEnd: () => void };

/** Waits until there is a position, nobody may know it or too much time has passed. */
const awaitPosition = ({ getGeoLocation, onEnd }: Options): (() => void) => {
  const end = () => {
    stop();
    onEnd();
  };
  const search = setInterval(() => {
    if (getGeoLocation().latitude != null) end();
  }, INTERVAL);
  const patience = setTimeout(end, PATIENCE);
  const stop = () => {
    clearInterval(search);
    clearTimeout(patience);
  };
  permissions.check("location").then((status) => {
    if (status !== "granted") end();
  }, end);
  return stop;
};

/**
 * The position like `useGeoLocation`, for a screen that the app may start with: `isLocating` tells its lists to wait for
 * a moment, as they would otherwise be asked for twice, without and with the position.
 */
export const useFirstGeoLocation = ({
  getGeoLocation,
}: Pick<Options, "getGeoLocation">): Position & { isLocating: boolean } => {
  const [position, look] = useHeldPosition({ getGeoLocation });
  const [isLocating, setIsLocating] = useState(position.latitude == null);
  const onEnd = () => {
    look();
    setIsLocating(false);
  };
  const locate = useEffectEvent(() => (isLocating ? awaitPosition({ getGeoLocation, onEnd }) : undefined));
  useEffect(() => locate(), []);
  return { ...position, isLocating };
};
