import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { graphql } from "../../../graphql";
import { NEARBY_MILES, useGeoLocation } from "../../../hooks/useGeoLocation";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { sortByDistance } from "../../../utilities/places";
import { GymItem } from "../../gymItem";
import type { ClassChoice, StepProps } from "../Checkin.types";
import { SelectVenue } from "./SelectVenue";

const gymsQuery = graphql(
  `
    query manualCheckinGymsQuery($input: GymsFeedInput!) {
      gymsFeed(input: $input) { gyms { ...GymItem } }
    }
  `,
  [GymItem.fragments.gym],
);

type SelectVenueDataLayerProps = Pick<StepProps, "setScreen"> & {
  selectClass: (choice: ClassChoice | null) => void;
  selectedGymId: number | null;
  selectGym: (id: number) => void;
};

export const SelectVenueDataLayer = ({
  selectClass,
  selectedGymId,
  selectGym,
  setScreen,
}: SelectVenueDataLayerProps) => {
  // The phone may still be determining its position. The list is updated once the position is known.
  const { latitude: lat, longitude: long } = useGeoLocation(NEARBY_MILES);
  const [searchText, setSearchText] = useState("");
  const search = searchText.trim() ? searchText : undefined;
  const { data, loading } = useQuery(gymsQuery, {
    variables: { input: { isOpen: true, lat, long, search } },
  });
  const { retained: gyms = [], ...state } = useRetainedData(data?.gymsFeed?.gyms, {
    filters: search,
    loading,
  });
  return (
    <SelectVenue
      {...state}
      gyms={sortByDistance(gyms)}
      onBack={() => setScreen(selectedGymId === null ? "FIND_CLOSEST_VENUE" : "FIND_MY_CLASS")}
      onSelect={(gymId) => {
        selectClass(null);
        selectGym(gymId);
        setScreen("CHECK_ACCOUNT");
      }}
      searchText={searchText}
      setSearchText={setSearchText}
    />
  );
};
