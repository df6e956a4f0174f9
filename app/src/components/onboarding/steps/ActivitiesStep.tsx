/*
 * Lets the user pick favorite activities, starting from those already stored on the server. The
 * activities and the favorites come from the legacy API and are needed for the step to work, while
 * the icons come from a separate GraphQL query and may be missing. Taps change `pickedIds` in the
 * answers of the sign-up, so the selection survives when the user leaves the step and returns.
 * "Next" sends the selection and moves on only after it has been saved.
 */
import { useQuery } from "@apollo/client/react";
import { colors } from "@quorvale/colors";
import { alert, analyticsClient } from "@quorvale/device";
import { activitiesQuery } from "@quorvale/native-components/src/components/activityPicker";
import { Picture } from "@quorvale/native-components/src/components/picture";
import { Text } from "@quorvale/native-components/src/components/text";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import { ONBOARDING_SCREENS } from "@quorvale/native-components/src/constants";
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { LegacyApi } from "../../../legacyApi";
import type { Activity } from "../../../restClient";
import { useActionWhileMounted, WizardButton, WizardStep } from "../../wizard";
import { type StepProps, useSaveProgress } from "../Onboarding.utils";

const ORANGE = "#F79F4D";

const styles = StyleSheet.create({
  name: { color: colors.white[900], fontSize: 12, textAlign: "center" },
  namePicked: { color: ORANGE },
  tile: {
    alignItems: "center",
    backgroundColor: "rgba(255, 255, 255, 0.15)",
    borderRadius: 20,
    gap: 10,
    height: 100,
    justifyContent: "center",
    width: 90,
  },
  tilePicked: { backgroundColor: colors.white[900] },
  tiles: { columnGap: 5, flexDirection: "row", flexWrap: "wrap", justifyContent: "center", rowGap: 10 },
});

type ActivityOptions = { activities: readonly Activity[]; favoriteIds: readonly number[] };

/**
 * Loads all activities and the user's favorites. Rejects if either request fails. With an empty list instead,
 * the "Next" button would overwrite the stored favorites.
 */
const loadActivityOptions = async (): Promise<ActivityOptions> => {
  const api = LegacyApi.getInstance();
  const [activities, favorites] = await Promise.all([api.getActivities(), api.getPreferencesFav()]);
  // An empty list of activities counts as a failure, but an empty list of favorites doesn't,
  // because a user may have none yet.
  if (activities.length === 0 || !favorites) throw new Error("The activities could not be loaded");
  return {
    activities: [...activities].sort((first, second) => (first.name < second.name ? -1 : 1)),
    favoriteIds: favorites.map(({ id }) => id),
  };
};

/**
 * Returns the follow-up instead of running it: `next` after a success, or an alert after a
 * failure. `useActionWhileMounted` receives this function, so a late response doesn't move the
 * sign-up by itself.
 */
const saveFavorites = async (
  pickedActivities: readonly Activity[],
  next: StepProps["next"],
): Promise<() => void> => {
  try {
    await LegacyApi.getInstance().postPreferences(pickedActivities.map(({ id }) => id));
    const activities = pickedActivities.map(({ name }) => name).join(", ");
    // Tracked after the request, so that a failed attempt isn't counted as submitted.
    analyticsClient.track("favorites_submitted", { activities });
    return next;
  } catch {
    return () => alert("Error", "Your favorites weren’t saved. Please try again.");
  }
};

export const ActivitiesStep = ({ answers, back, next, updateAnswers }: StepProps) => {
  useSaveProgress(ONBOARDING_SCREENS.FAV_ACT);
  // Undefined while loading, and "missing" after a failure, which shows the "Try Again" button.
  const [options, setOptions] = useState<ActivityOptions | "missing">();
  const loadOptions = () => {
    // Brings the spinner back and removes the button when the user tries again.
    setOptions(undefined);
    loadActivityOptions().then(setOptions, () => setOptions("missing"));
  };
  useEffect(loadOptions, []);
  const { data } = useQuery(activitiesQuery);

  // While loading and after a failure both lists are empty. That disables "Next", so nothing can
  // be saved before the stored favorites are known.
  const { activities, favoriteIds } =
    options && options !== "missing" ? options : { activities: [], favoriteIds: [] };
  // The stored favorites count only until the first tap. With favorites 4 and 7, a tap on 7 stores
  // [4] in the answers, and a tap on 4 then stores an empty list. That list is kept, because `??`
  // falls back only for a missing value.
  const pickedIds = answers.pickedIds ?? favoriteIds;
  const [send, isBusy] = useActionWhileMounted(() =>
    saveFavorites(
      activities.filter(({ id }) => pickedIds.includes(id)),
      next,
    ),
  );
  return (
    <WizardStep
      back={back}
      isBusy={isBusy}
      isNextDisabled={activities.length === 0}
      next={send}
      skip={next}
      title="Pick your favorite activities:"
    >
      {!options && <ActivityIndicator accessibilityLabel="Loading" color={colors.white[900]} size="large" />}
      {options === "missing" && <WizardButton label="Try Again" onPress={loadOptions} />}
      <View style={styles.tiles}>
        {activities.map(({ id, name }) => {
          const isPicked = pickedIds.includes(id);
          // Undefined until the query has loaded, or if it has no such activity. The tile then
          // shows only the name.
          const icon = data?.activities?.find((activity) => activity.id === id)?.icon;
          const onPress = () =>
            updateAnswers({
              pickedIds: isPicked ? pickedIds.filter((pickedId) => pickedId !== id) : [...pickedIds, id],
            });
          return (
            <Touchable
              accessibilityRole="checkbox"
              aria-checked={isPicked}
              key={id}
              onPress={onPress}
              style={[styles.tile, isPicked && styles.tilePicked]}
            >
              {icon && (
                <Picture
                  color={isPicked ? ORANGE : colors.white[900]}
                  height={45}
                  source={{ uri: icon }}
                  width={35}
                />
              )}
              <Text numberOfLines={2} style={[styles.name, isPicked && styles.namePicked]}>
                {name}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </WizardStep>
  );
};
