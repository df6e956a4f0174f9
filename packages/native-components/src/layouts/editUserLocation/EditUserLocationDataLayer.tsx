import { skipToken, useQuery } from "@apollo/client/react";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditor } from "../../hooks/useEditor";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { getTownText } from "../../utilities/places";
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
  const member = useMemberQuery(userQuery);
  const { answer: user, isLoading } = useLastAnswer(member.data?.user, { loading: member.loading });
  const [updateLocation] = useSendMutation(updateLocationMutation);
  const { change, goBack, isSaving, save, values } = useEditor({
    backupRouteName: "Settings",
    empty,
    navigation,
    send: (_, { city, lat, long, state }: City) =>
      sendAndCheck({
        getIsDone: ({ location }: Member) => location?.city === city && location.state === state,
        refetch: member.refetch,
        send: () => updateLocation({ input: { city, lat, long, state } }),
      }),
    stored: user && { search: getTownText(user.location) },
    tellRefusal: (error) => tellFailure(error, "Your location wasn’t saved"),
  });
  const { search } = values;
  // The first search is for where the member lives.
  const isWaiting = isLoading && !search;
  const { data, loading } = useQuery(
    citiesQuery,
    isWaiting ? skipToken : { variables: { input: { search } } },
  );
  const cities = useLastAnswer(data?.citiesWithoutGyms, { filters: search, loading: loading || isWaiting });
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
