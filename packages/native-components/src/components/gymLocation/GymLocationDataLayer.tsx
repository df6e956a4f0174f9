/*
 * Loads a venue by id, together with the user's position, and hands it to GymLocation. The query
 * result passes through `useCachedData`, and what that retains decides between the content, an
 * error message and nothing.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { graphql, isConfirmedMissing } from "../../graphql";
import { useCachedData } from "../../hooks/useCachedData";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { LoadError } from "../loadError";
import { GymLocation } from "./GymLocation";
import { partial } from "./GymLocation.fragments";

const gymLocationQuery = graphql(`
  query gymLocationQuery($id: Int!, $lat: Float, $long: Float) {
    gym(id: $id, lat: $lat, long: $long) { ${partial.gym} }
  }
`);

/**
 * The id may be missing, for example while a page still loads the data that contains it.
 */
type GymLocationDataLayerProps = { gymId?: number | null };

export const GymLocationDataLayer = ({ gymId }: GymLocationDataLayerProps) => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  // Hooks have to run on each render, so a missing id skips the request with `skipToken` instead
  // of returning early. An id of 0 would still be queried.
  const result = useQuery(
    gymLocationQuery,
    gymId == null ? skipToken : { variables: { id: gymId, lat, long } },
  );
  const { retained: gym, hasFailed } = useCachedData(result, (data) => data.gym, `${gymId}`);
  // A gym that is confirmed missing is no load error: it falls through to the next line, which
  // renders nothing if no gym is retained.
  if (hasFailed && !isConfirmedMissing(result.error)) return <LoadError isSmall />;
  return gym ? <GymLocation gym={gym} /> : null;
};
