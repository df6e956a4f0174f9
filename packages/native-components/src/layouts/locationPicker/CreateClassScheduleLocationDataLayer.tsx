import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { graphql } from "../../graphql";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import type { ScreenProps } from "../../routes";
import { generateNavigate } from "../../utilities/navigation";
import { InPersonRows } from "../classForm";
import { CreateClassScheduleLocation } from "./CreateClassScheduleLocation";

const placesQuery = graphql(
  `
  query CreateClassScheduleLocation_googlePlaces($input: GooglePlacesInput!) {
    googlePlaces(input: $input) { id ...ClassPlace }
  }
`,
  [InPersonRows.fragments.place],
);

export const CreateClassScheduleLocationDataLayer = ({
  getGeoLocation,
  navigation,
  route,
}: ScreenProps<"CreateClassScheduleLocation">) => {
  const [search, setSearch] = useState("");
  const { latitude: lat, longitude: long } = useGeoLocation({ getGeoLocation });
  const { data } = useQuery(
    placesQuery,
    search ? { variables: { input: { lat, long, search } } } : skipToken,
  );
  return (
    <CreateClassScheduleLocation
      googlePlaceId={route.params?.googlePlaceId}
      navigation={navigation}
      onChangeSearch={setSearch}
      onSelect={(googlePlaceId) =>
        generateNavigate({
          navigation,
          params: { googlePlaceId },
          routeName: route.params?.isEditing ? "UpdateClassSchedule" : "CreateClassSchedule",
        })()
      }
      placeResults={(search && data?.googlePlaces) || []}
      search={search}
    />
  );
};
