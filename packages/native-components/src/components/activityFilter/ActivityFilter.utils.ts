import { generateSetParams, type Navigation } from "../../utilities/navigation";

export type Activity = {
  readonly id: number;
  readonly icon: string | null;
  readonly isQuickPick: boolean | null;
  readonly name: string | null;
};

/**
 * Returns the activities that the filter offers. Members see their quick picks (favorite activities) and the selected activity,
 * while guests see all activities.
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

/** Makes a press handler that filters the list by the activity, or removes the filter if the activity is already selected. */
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
