import { generateSetParams, type Navigation } from "../../utilities/navigation";

export type Activity = {
  readonly id: number;
  readonly icon: string | null;
  readonly isQuickPick: boolean | null;
  readonly name: string | null;
};

/** Returns the activities to choose from. Members see their quick picks and the selected activity, guests see all activities. */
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

/** Filters by the activity, or removes the filter if the activity is already selected. */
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
