/*
 * Loads the venue named by the route's gymId and picks what the screen shows: the profile, a
 * skeleton, a not-found page or a load error. The query waits for the location lookup to end, and
 * its result goes through a cache keyed by gymId. The open state of the check-in lives here, above
 * the profile, which receives it together with its setters.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { LoadError } from "../../components/loadError";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isConfirmedMissing } from "../../graphql";
import { useCachedData } from "../../hooks/useCachedData";
import { useGeoLocationWithTimeout } from "../../hooks/useGeoLocation";
import type { ScreenProps } from "../../routes";
import { Skeleton } from "./Skeleton";
import { VenueProfile } from "./VenueProfile";
import { gymQuery } from "./VenueProfile.operations";

export const VenueProfileDataLayer = ({ route }: ScreenProps<"VenueProfile">) => {
  const gymId = route.params?.gymId;
  const { isLocating, latitude: lat, longitude: long } = useGeoLocationWithTimeout();
  const [isCheckinOpen, checkin] = useIsOpen(false);
  // Without an ID there is nothing to load. While the location is pending the query is held back
  // too, so that it isn't sent once without coordinates and again with them.
  const result = useQuery(
    gymQuery,
    gymId == null || isLocating
      ? skipToken
      : { variables: { id: gymId, lat, long, reviewsInput: { first: 1 } } },
  );
  // Keeps the page and an open check-in on screen while the venue is refetched.
  const { retained: gym } = useCachedData(result, (data) => data.gym, `${gymId}`);
  // Checked before the loading and error states, so that a refetch or its failure doesn't replace
  // a venue that can still be shown.
  if (gym) {
    return (
      <VenueProfile
        closeCheckin={checkin.setClosed}
        gym={gym}
        isCheckinOpen={isCheckinOpen}
        openCheckin={checkin.setOpen}
      />
    );
  }
  if (result.loading || isLocating) return <Skeleton />;
  if (isConfirmedMissing(result.error)) return <NotFound />;
  return (
    <ScreenFrame backupRouteName="Explore">
      <LoadError />
    </ScreenFrame>
  );
};
