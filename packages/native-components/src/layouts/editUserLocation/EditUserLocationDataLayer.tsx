/*
 * Runs the city search and saves the city that the member presses. The stored location becomes the
 * first search text of the edit form, each change of that text gives the city query new variables,
 * and a press calls the form's save with the chosen city.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { getCityDistanceText } from "../../utilities/places";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { EditUserLocation } from "./EditUserLocation";
import {
  type City,
  citiesQuery,
  type Member,
  updateLocationMutation,
  userQuery,
} from "./EditUserLocation.operations";

const empty = { search: "" };

export const EditUserLocationDataLayer = ({ navigation }: ScreenProps<"EditUserLocation">) => {
  const userResult = useMemberQuery(userQuery);
  const { retained: user, isLoading } = useRetainedData(userResult.data?.user, {
    loading: userResult.loading,
  });
  const [updateLocation] = useSendMutation(updateLocationMutation);
  const { change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "Settings",
    empty,
    navigation,
    // The form's own values are ignored, because the search text isn't what gets saved. The city
    // arrives as the argument that the pressed row gives to save.
    send: (_, { city, lat, long, state }: City) =>
      sendAndVerify({
        // Coordinates are left out of the comparison, as the member query doesn't select them.
        isApplied: ({ location }: Member) => location?.city === city && location.state === state,
        refetch: userResult.refetch,
        send: () => updateLocation({ input: { city, lat, long, state } }),
      }),
    stored: user && { search: getCityDistanceText(user.location) },
    showError: (error) => showErrorAlert(error, "Your location wasn’t saved"),
  });
  const { search } = values;
  // The first search uses the member's stored city, so wait until it is loaded.
  const isWaiting = isLoading && !search;
  // With skipToken no request is sent. Once loading ends, an empty search is sent as it is, so a
  // member without a stored city still gets a query.
  const { data, loading } = useQuery(
    citiesQuery,
    isWaiting ? skipToken : { variables: { input: { search } } },
  );
  // A skipped query reports that it isn't loading, so isWaiting is added. Without it the list
  // would look finished before the first search had started.
  const cities = useRetainedData(data?.citiesWithoutGyms, { filters: search, loading: loading || isWaiting });
  return (
    <EditUserLocation
      cities={cities}
      isSaving={isSaving}
      onBack={goBack}
      onChangeSearch={(text) => change({ search: text })}
      onSelect={save}
      search={search}
    />
  );
};
