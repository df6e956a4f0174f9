import { skipToken, useQuery } from "@apollo/client/react";
import { location, type Position, permissions } from "@quorvale/device";
import { useEffect, useEffectEvent, useState } from "react";
import { useDispatch } from "react-redux";
import { graphql } from "../../../graphql";
import { reduxStore } from "../../../reduxStore";
import { MAX_PLACES, sortByDistance } from "../../../utilities/places";
import type { StepProps } from "../Checkin.types";
import { FindClosestVenue } from "./FindClosestVenue";

const closestGymQuery = graphql(`
  query manualCheckinGymsQuery($input: GymsFeedInput!) {
    gymsFeed(input: $input) { gyms { id allowFreeCheckins distance } }
  }
`);

/** Members within this distance of a venue, in miles, are regarded as being there. */
const MAX_MILES_AT_VENUE = 0.2;

/**
 * The maximum error of the position, in meters, for selecting a venue. If the member only shares an
 * approximate position, it can be kilometers off, and thus at another venue.
 */
const MAX_POSITION_ERROR = 500;

/** Options for a position that is accurate enough to tell neighboring venues apart. */
const POSITION_OPTIONS = { maxAge: 30_000, requiredAccuracy: 100 };

type FindClosestVenueDataLayerProps = StepProps & {
  requestLocationPermission: () => Promise<unknown>;
  selectGym: (id: number) => void;
};

export const FindClosestVenueDataLayer = ({
  requestLocationPermission,
  onClose,
  selectGym,
  setScreen,
}: FindClosestVenueDataLayerProps) => {
  const dispatch = useDispatch();
  /**
   * The phone's position. Undefined while the phone determines it, and null if it is unavailable or too
   * inaccurate.
   */
  const [position, setPosition] = useState<Position | null>();
  // Ask the phone for its current position. The stored one may be from the last time the app was used.
  const findPosition = useEffectEvent(async () => {
    if ((await permissions.check("location")) !== "granted") await requestLocationPermission();
    return location.getPosition(POSITION_OPTIONS);
  });
  useEffect(() => {
    findPosition().then(
      (found) => {
        setPosition(found.accuracy <= MAX_POSITION_ERROR ? found : null);
        dispatch(reduxStore.user.actions.setGeolocation(found));
      },
      () => setPosition(null),
    );
  }, [dispatch]);
  const { data, error, loading } = useQuery(
    closestGymQuery,
    position
      ? {
          // Don't use the cache. Its distances may have been measured from another place.
          fetchPolicy: "no-cache",
          variables: {
            input: {
              first: MAX_PLACES,
              isOpen: true,
              lat: position.latitude,
              long: position.longitude,
              withinDistance: 1,
            },
          },
        }
      : skipToken,
  );
  const { distance = null, id } = sortByDistance(data?.gymsFeed?.gyms ?? [])[0] ?? {};
  const gymId = !loading && distance !== null && distance < MAX_MILES_AT_VENUE ? id : undefined;
  const goToNextStep = useEffectEvent((id: number) => {
    selectGym(id);
    setScreen("CHECK_ACCOUNT");
  });
  useEffect(() => {
    if (gymId !== undefined) goToNextStep(gymId);
  }, [gymId]);
  return (
    <FindClosestVenue
      hasFailed={Boolean(error) && !data}
      isLoading={position === undefined || loading || gymId !== undefined}
      onClose={onClose}
      setScreen={setScreen}
    />
  );
};
