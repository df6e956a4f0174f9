import { alert, location } from "@quorvale/device";
import { useEffect, useRef, useState } from "react";
import { LegacyApi } from "../../../legacyApi";
import { findPlaceId, getPlace, waitForPlace } from "../googlePlaces";

type Home = { city?: string; state?: string };

const findOwnPlaceId = async (): Promise<string> => findPlaceId(await location.getPosition());

const tellFailure = () => alert("Woops!  Something went wrong.  Try again.");

/** The person's home, once the server has stored it. Of several places the last one chosen counts. */
export const useHome = () => {
  const [home, setHome] = useState<Home>({});
  const [isLoading, setIsLoading] = useState(false);
  const lastRequest = useRef<object>(null);
  /** One place is stored after the other, or the server might keep the wrong one. */
  const storing = useRef<Promise<unknown>>(Promise.resolve());
  useEffect(
    () => () => {
      lastRequest.current = null;
    },
    [],
  );

  const choose = async (findId: () => Promise<string>, onFailure: () => void) => {
    const request = {};
    lastRequest.current = request;
    const isLast = () => lastRequest.current === request;
    const store = async () => {
      const place = await getPlace(await findId());
      storing.current = storing.current.then(
        () => isLast() && LegacyApi.getInstance().setUserLocation(place),
      );
      const isStored = (await storing.current) !== false;
      return { city: place.city.long_name, isStored, state: place.state.short_name };
    };

    setIsLoading(true);
    const outcome = await waitForPlace(store()).catch((error: unknown) => {
      console.warn(`The home could not be found: ${error}`);
    });
    if (!isLast()) return;
    setIsLoading(false);
    if (!outcome) onFailure();
    else if (outcome.isStored) setHome(outcome);
    else alert("Your location wasn’t saved", "Please try again.");
  };

  return {
    home,
    isLoading,
    /** Takes the place where the phone is. */
    findHome: (onFailure = tellFailure) => choose(findOwnPlaceId, onFailure),
    setHome: (placeId: string) => choose(async () => placeId, tellFailure),
  };
};
