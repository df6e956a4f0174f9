import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(`
    fragment ActionButtons on Class {
      id
      endTime
      format
      instructor2 { id }
      isCancelled
      liveStreamEndTime
      liveStreamStartTime
      usedCapacity
    }
  `),
};

export const deleteClassMutation = graphql(`
  mutation EventProfile_ActionButtons_deleteClass($input: DeleteClassInput!) {
    deleteClass(input: $input) { id isActive }
  }
`);

/** If the response to the deletion is lost, this query shows whether the class was deleted. */
export const deletedClassQuery = graphql(`
  query EventProfile_ActionButtons_class($input: ClassInput!) {
    class(input: $input) { id isActive }
  }
`);

export type ActionButtonsClass = ResultOf<typeof fragments.class>;
