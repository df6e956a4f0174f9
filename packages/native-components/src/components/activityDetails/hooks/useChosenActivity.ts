/*
 * Treats the visit's list of activities as a single choice. A new id goes through the optimistic
 * value to `send`, which wraps it in a list for the server and recognizes it in a visit by
 * comparing ids.
 */
import type { ErrorLike } from "@apollo/client";
import { graphql, useSendMutation } from "../../../graphql";
import { useOptimisticValue } from "../../../hooks/useOptimisticValue";
import type { Visit } from "../ActivityDetails.operations";
import { useSendVisitChange } from "./useSendVisitChange";

const updateCheckinActivitiesMutation = graphql(`
  mutation updateCheckinActivities($input: UpdateCheckinActivitiesInput!) {
    updateCheckinActivities(input: $input) { id activities { id icon name } }
  }
`);

/**
 * Stands for an empty list, so the chosen value is a number in every case.
 */
export const NO_ACTIVITY = 0;

/**
 * Only the first activity counts; a missing visit or list gives `NO_ACTIVITY`.
 */
const getActivityId = (visit?: Pick<Visit, "activities">): number =>
  visit?.activities?.[0]?.id ?? NO_ACTIVITY;

/**
 * Returns the id of the visit's activity, with a function that changes it and one that waits for the change
 * to be saved.
 */
export const useChosenActivity = ({ activities, id }: Visit, onRejected?: (error: ErrorLike) => void) => {
  const sendChange = useSendVisitChange(id);
  const [update] = useSendMutation(updateCheckinActivitiesMutation);
  return useOptimisticValue({
    key: `Checkin:${id}.activities`,
    onSettled: (_, error) => error && onRejected?.(error),
    // Id 3 is sent as a list holding 3, and `NO_ACTIVITY` as an empty list, which clears the
    // choice.
    send: (activityId) =>
      sendChange(
        () => update({ input: { activityIds: activityId === NO_ACTIVITY ? [] : [activityId], id } }),
        (visit) => getActivityId(visit) === activityId,
      ),
    value: getActivityId({ activities }),
  });
};
