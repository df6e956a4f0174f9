import { graphql, type ResultOf } from "../../graphql";

export const activitiesQuery = graphql(`
  query ManageQuickPicks_activities {
    activities { id icon isQuickPick name }
  }
`);

export const addMutation = graphql(`
  mutation ManageQuickPicks_addActivityToQuickPicks($activityId: Int!) {
    addActivityToQuickPicks(activityId: $activityId) { id icon isQuickPick name }
  }
`);

export const removeMutation = graphql(`
  mutation ManageQuickPicks_removeActivityFromQuickPicks($activityId: Int!) {
    removeActivityFromQuickPicks(activityId: $activityId) { id icon isQuickPick name }
  }
`);

export type Activities = NonNullable<ResultOf<typeof activitiesQuery>["activities"]>;
