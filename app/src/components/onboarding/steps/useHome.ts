import { alert, location } from "@quorvale/device";
import { useEffect, useRef, useState } from "react";
import { LegacyApi } from "../../../legacyApi";
import { findNearestPlaceId, getPlaceDetails, rejectAfterTimeout } from "../googlePlaces";

type Home = { city?: string; state?: string };

const findCurrentPlaceId = async (): Promise<string> => findNearestPlaceId(await location.getPosition());

const showHomeError = () => alert("Woops!  Something went wrong.  Try again.");

/**
 * Finds and saves the user's home. `home` changes once the server has saved it. If the user selects several
 * places, the last one counts.
 */
export const useHome = () => {
  const [home, setHome] = useState<Home>({});
  const [isLoading, setIsLoading] = useState(false);
  const lastRequest = useRef<object>(null);
  /**
   * The last request that saves a home. The next one waits for it, so that the server handles them in the
   * right order.
   */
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
    // Only the search has a timeout. With a timeout for saving, the user could see an error although the home
    // is saved later.
    const place = await rejectAfterTimeout(getPlaceId().then(getPlaceDetails)).catch((error: unknown) => {
      console.warn(`The user's home could not be found: ${error}`);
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
    /** Sets the home to the phone's current position. */
    findHome: (onError = showHomeError) => findAndSaveHome(findCurrentPlaceId, onError),
    setHome: (placeId: string) => findAndSaveHome(async () => placeId, showHomeError),
  };
};
