import type { ErrorLike } from "@apollo/client";
import { graphql, useSendMutation } from "../../../graphql";
import { useLastPress } from "../../../hooks/useLastPress";
import type { Visit } from "../ActivityDetails.operations";

const updateCheckinActivitiesMutation = graphql(`
  mutation updateCheckinActivities($input: UpdateCheckinActivitiesInput!) {
    updateCheckinActivities(input: $input) { id activities { id icon name } }
  }
`);

export const NONE = 0;

/** What the member did there, by its id. */
export const useChosenActivity = ({ activities, id }: Visit, onRefused?: (error: ErrorLike) => void) => {
  const [update] = useSendMutation(updateCheckinActivitiesMutation);
  return useLastPress({
    key: `Checkin:${id}.activities`,
    onSettled: (_, error) => error && onRefused?.(error),
    send: (activityId) => update({ input: { activityIds: activityId === NONE ? [] : [activityId], id } }),
    value: activities?.[0]?.id ?? NONE,
  });
};
