import { generateSetParams, type Navigation } from "../../utilities/navigation";

export type Activity = {
  readonly id: number;
  readonly icon: string | null;
  readonly isQuickPick: boolean | null;
  readonly name: string | null;
};

/** Members choose from their quick picks and what is selected already, guests from everything. */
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

/** A press on the selected activity takes the filter off again. */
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
