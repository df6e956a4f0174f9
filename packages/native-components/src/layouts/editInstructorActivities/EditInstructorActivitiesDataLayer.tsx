/*
 * Connects the activity picker to the server. The stored activities of the instructor seed an edit
 * form, presses on tiles change the form's ids, and saving sends the whole list through
 * sendAndVerify. Two separate queries feed the screen, and it counts as loading or failed as soon
 * as either one does.
 */
import { useQuery } from "@apollo/client/react";
import { alert } from "@quorvale/device";
import { equal } from "@wry/equality";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { EditInstructorActivities } from "./EditInstructorActivities";
import {
  activitiesQuery,
  type Member,
  updateActivitiesMutation,
  userQuery,
} from "./EditInstructorActivities.operations";

/**
 * A member without an instructor or without activities gives an empty list instead of an error.
 */
const getActivityIds = ({ instructor }: Member): number[] =>
  (instructor?.activities ?? []).map(({ id }) => id);

const empty: { activityIds: readonly number[] } = { activityIds: [] };

/** Lets instructors choose the activities that they teach. */
export const EditInstructorActivitiesDataLayer = ({
  navigation,
}: ScreenProps<"EditInstructorActivities">) => {
  const userResult = useMemberQuery(userQuery);
  const user = useRetainedData(userResult.data?.user, { loading: userResult.loading });
  const { data, loading } = useQuery(activitiesQuery);
  const activities = useRetainedData(data?.activities, { loading });
  const instructor = user.retained?.instructor;
  const [updateActivities] = useSendMutation(updateActivitiesMutation);
  const { change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "InstructorEditProfile",
    empty,
    navigation,
    // The ids are renamed because the outer activityIds holds the values of the current render,
    // while these are the ones being sent.
    send: ({ activityIds: ids }) =>
      sendAndVerify({
        // Sets are compared because order has no meaning here: stored ids 3, 1 match sent ids 1,
        // 3.
        isApplied: (latestUser: Member) => equal(new Set(getActivityIds(latestUser)), new Set(ids)),
        refetch: userResult.refetch,
        // The spread makes a mutable copy of the readonly form value.
        send: () => updateActivities({ input: { activityIds: [...ids] } }),
      }),
    stored: user.retained?.instructor && { activityIds: getActivityIds(user.retained) },
  });
  const { activityIds } = values;
  // Toggles one id and builds a new array either way. With 1 and 2 chosen, pressing 2 leaves 1,
  // and pressing 5 gives 1, 2, 5.
  const onSelect = (id: number) =>
    change({
      activityIds: activityIds.includes(id)
        ? activityIds.filter((chosenId) => chosenId !== id)
        : [...activityIds, id],
    });
  // An empty choice is stopped here with an alert, before the form's save runs. The Save button
  // itself stays enabled in that case.
  const onSave = () => {
    if (activityIds.length > 0) save();
    else alert("Please select at least 1 activity");
  };
  return (
    <EditInstructorActivities
      activities={activities.retained}
      activityIds={activityIds}
      canSave={!!instructor && !isSaving}
      hasFailed={user.hasFailed || activities.hasFailed}
      isLoading={user.isLoading || activities.isLoading}
      onBack={goBack}
      onSave={onSave}
      onSelect={onSelect}
    />
  );
};
