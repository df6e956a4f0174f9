import { skipToken, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { type RouteProp, useIsFocused, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { useRetainedData } from "../../../hooks/useRetainedData";
import type { RouteParams } from "../../../routes";
import { ExploreMap } from "./ExploreMap";
import { gymsQuery } from "./ExploreMap.operations";

type ExploreMapDataLayerProps = { closeMap: () => void };

export const ExploreMapDataLayer = ({ closeMap }: ExploreMapDataLayerProps) => {
  // The position at which the map was opened. The map doesn't follow the user.
  const [{ latitude, longitude }] = useState(useGeoLocation());
  const [isFilterOpen, filterPanel] = useIsOpen(false);
  const [gymId, setGymId] = useState<number | null>(null);
  const { params } = useRoute<RouteProp<RouteParams, "Explore">>();
  const activityId = params?.activityId ?? undefined;
  const isLocated = latitude != null && longitude != null;
  const { data, loading } = useQuery(
    gymsQuery,
    isLocated
      ? {
          variables: {
            input: {
              activityIds: activityId === undefined ? undefined : [activityId],
              isOpen: true,
              lat: latitude,
              long: longitude,
            },
          },
        }
      : skipToken,
  );
  const { retained, hasFailed } = useRetainedData(data?.gymsFeed, { filters: `${activityId}`, loading });

  // Close the map if the user's position is unknown. Hiding it isn't enough: it would still count as open, so
  // the map button would do nothing.
  const close = useEffectEvent(closeMap);
  useEffect(() => {
    if (!isLocated) close();
  }, [isLocated]);
  // Hide the map while another screen is open, for example after the user has opened a link. On iPhones, the
  // map would cover that screen.
  const isFocused = useIsFocused();
  if (!isLocated || !isFocused) return null;

  const gyms = retained?.gyms ?? [];
  const selectedGymId = gyms.some(({ id }) => id === gymId) ? gymId : null;
  return (
    <ExploreMap
      closeFilter={filterPanel.setClosed}
      closeMap={closeMap}
      filtersCount={activityId === undefined ? 0 : 1}
      gyms={gyms}
      hasFailed={hasFailed}
      isFilterOpen={isFilterOpen}
      openFilter={() => {
        filterPanel.setOpen();
        setGymId(null);
      }}
      position={{ latitude, longitude }}
      selectedGymId={selectedGymId}
      selectGym={(id) => setGymId(id === selectedGymId ? null : id)}
    />
  );
};
