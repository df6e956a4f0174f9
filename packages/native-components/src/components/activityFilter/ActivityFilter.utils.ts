import { generateSetParams, type Navigation } from "../../utilities/navigation";

export type Activity = {
  readonly id: number;
  readonly icon: string | null;
  readonly isQuickPick: boolean | null;
  readonly name: string | null;
};

/**
 * Returns the activities that the filter offers. Guests see all activities. Members only see their favorites
 * and the selected one.
 */
export const getShownActivities = ({
  activities,
  activityId,
  authorizedUserId,
}: {
  activities: readonly Activity[] | null | undefined;
  activityId: number | null | undefined;
  authorizedUserId: number | null;
}): readonly Activity[] =>
  (activities ?? []).filter(
    ({ id, isQuickPick }) => authorizedUserId == null || isQuickPick || id === activityId,
  );

/** Makes a press handler that filters the list by this activity. A second press removes the filter. */
export const generateHandlePress = ({
  id,
  name,
  navigation,
  selectedQuickPickName,
}: Pick<Activity, "id" | "name"> & { navigation: Navigation; selectedQuickPickName?: string | null }) =>
  generateSetParams({
    navigation,
    params:
      name === selectedQuickPickName
        ? { activity: undefined, activityId: undefined }
        : { activity: name, activityId: id },
  });
