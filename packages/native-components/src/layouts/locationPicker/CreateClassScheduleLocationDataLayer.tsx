import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { graphql } from "../../graphql";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { generateBack, returnWithParams } from "../../utilities/navigation";
import { getClassFormRoute, InPersonRows } from "../classForm";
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
  navigation,
  route,
}: ScreenProps<"CreateClassScheduleLocation">) => {
  const { googlePlaceId, ...pickerParams } = route.params ?? {};
  const [search, setSearch] = useState("");
  const { latitude: lat, longitude: long } = useGeoLocation();
  const { data, loading } = useQuery(
    placesQuery,
    search ? { variables: { input: { lat, long, search } } } : skipToken,
  );
  const places = useRetainedData(data?.googlePlaces, { filters: search, loading });
  const formRoute = getClassFormRoute(pickerParams, { googlePlaceId });
  return (
    <CreateClassScheduleLocation
      onBack={generateBack({
        backupParams: formRoute.params,
        backupRouteName: formRoute.routeName,
        navigation,
      })}
      onChangeSearch={setSearch}
      onSelect={(placeId) =>
        returnWithParams({
          navigation,
          ...getClassFormRoute(pickerParams, { googlePlaceId: placeId }),
        })
      }
      places={places}
      search={search}
    />
  );
};
