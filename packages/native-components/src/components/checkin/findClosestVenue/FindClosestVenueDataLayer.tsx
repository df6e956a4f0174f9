import { skipToken, useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent } from "react";
import { graphql } from "../../../graphql";
import { useFirstGeoLocation } from "../../../hooks/useGeoLocation";
import type { StepProps } from "../Checkin.types";
import { FindClosestVenue } from "./FindClosestVenue";

const closestGymQuery = graphql(`
  query manualCheckinGymsQuery($input: GymsFeedInput!) {
    gymsFeed(input: $input) { gyms { id allowFreeCheckins distance } }
  }
`);

/** Whoever is nearer than this, in miles, is at the venue. */
const REACH = 0.2;

type FindClosestVenueDataLayerProps = StepProps & {
  selectGym: (id: number) => void;
};

export const FindClosestVenueDataLayer = ({
  onClose,
  selectGym,
  setScreen,
}: FindClosestVenueDataLayerProps) => {
  const { isLocating, latitude: lat, longitude: long } = useFirstGeoLocation();
  const { data, error, loading } = useQuery(
    closestGymQuery,
    lat === null
      ? skipToken
      : // The cache has one distance for each venue, perhaps from another place.
        { fetchPolicy: "no-cache", variables: { input: { first: 1, lat, long } } },
  );
  const { distance = null, id } = data?.gymsFeed?.gyms?.[0] ?? {};
  const gymId = !loading && distance !== null && distance < REACH ? id : undefined;
  const goOn = useEffectEvent((id: number) => {
    selectGym(id);
    setScreen("CHECK_ACCOUNT");
  });
  useEffect(() => {
    if (gymId !== undefined) goOn(gymId);
  }, [gymId]);
  return (
    <FindClosestVenue
      hasFailed={Boolean(error) && !data}
      isLoading={isLocating || loading || gymId !== undefined}
      onClose={onClose}
      setScreen={setScreen}
    />
  );
};
