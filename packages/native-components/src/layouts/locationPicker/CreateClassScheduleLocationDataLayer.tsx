import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { graphql } from "../../graphql";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import type { ScreenProps } from "../../routes";
import { generateBack, generateHandBack } from "../../utilities/navigation";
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
  const { googlePlaceId, id, isEditing } = route.params ?? {};
  const [search, setSearch] = useState("");
  const { latitude: lat, longitude: long } = useGeoLocation({ getGeoLocation });
  const { data } = useQuery(
    placesQuery,
    search ? { variables: { input: { lat, long, search } } } : skipToken,
  );
  // After a reload the form isn't open, and has to be told which class it is about.
  const getForm = (placeId: string | null | undefined) =>
    isEditing
      ? ({ params: { googlePlaceId: placeId, id }, routeName: "UpdateClassSchedule" } as const)
      : ({ params: { googlePlaceId: placeId }, routeName: "CreateClassSchedule" } as const);
  const { params: backupParams, routeName: backupRouteName } = getForm(googlePlaceId);
  return (
    <CreateClassScheduleLocation
      onBack={generateBack({ backupParams, backupRouteName, navigation })}
      onChangeSearch={setSearch}
      onSelect={(placeId) => generateHandBack({ navigation, ...getForm(placeId) })()}
      placeResults={(search && data?.googlePlaces) || []}
      search={search}
    />
  );
};
