import { alert, location } from "@quorvale/device";
import { useEffect, useRef, useState } from "react";
import { LegacyApi } from "../../../legacyApi";
import { findPlaceId, getPlace, rejectAfterTimeout } from "../googlePlaces";

type Home = { city?: string; state?: string };

const findCurrentPlaceId = async (): Promise<string> => findPlaceId(await location.getPosition());

const showHomeError = () => alert("Woops!  Something went wrong.  Try again.");

/** The person's home, once the server has stored it. Of several places the last one chosen counts. */
export const useHome = () => {
  const [home, setHome] = useState<Home>({});
  const [isLoading, setIsLoading] = useState(false);
  const lastRequest = useRef<object>(null);
  /** One place is stored after the other, or the server might keep the wrong one. */
  const pendingSave = useRef<Promise<unknown>>(Promise.resolve());
  useEffect(
    () => () => {
      lastRequest.current = null;
    },
    [],
  );

  const findAndSaveHome = async (getPlaceId: () => Promise<string>, onError: () => void) => {
    const request = {};
    lastRequest.current = request;
    const isLatestRequest = () => lastRequest.current === request;

    setIsLoading(true);
    // The time limit ends before anything is stored: what was told as a failure never comes true later.
    const place = await rejectAfterTimeout(getPlaceId().then(getPlace)).catch((error: unknown) => {
      console.warn(`The home could not be found: ${error}`);
    });
    if (place) {
      pendingSave.current = pendingSave.current.then(
        () => isLatestRequest() && LegacyApi.getInstance().setUserLocation(place),
      );
    }
    const isSaved = place !== undefined && (await pendingSave.current) !== false;
    if (!isLatestRequest()) return;
    setIsLoading(false);
    if (!place) onError();
    else if (isSaved) setHome({ city: place.city.long_name, state: place.state.short_name });
    else alert("Your location wasn’t saved", "Please try again.");
  };

  return {
    home,
    isLoading,
    /** Takes the place where the phone is. */
    findHome: (onError = showHomeError) => findAndSaveHome(findCurrentPlaceId, onError),
    setHome: (placeId: string) => findAndSaveHome(async () => placeId, showHomeError),
  };
};
