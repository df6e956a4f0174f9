/*
 * Defines the operations for showing, changing and cancelling a scheduled class. The class query
 * includes fragments that belong to the class card and the place rows, so those components decide
 * which fields they need. The update, the cancellation of one class and the live stream
 * subscription return ids with the changed fields, which lets a normalized cache refresh the
 * loaded class.
 */
import { ClassDetailCard } from "../../components/classDetailCard";
import { graphql, type ResultOf, type VariablesOf } from "../../graphql";
import { InPersonRows } from "../classForm";

/**
 * Each fragment that is spread in the query also has to be in the array at the end.
 */
export const classQuery = graphql(
  `
  query UpdateClassSchedule_class($input: ClassInput!) {
    class(input: $input) {
      id
      classDetail { id ...ClassDetailCard }
      description
      directions
      dropInProduct { id primaryPrice { id unitAmount } }
      endTime
      equipmentNeeded
      format
      googlePlace { ...ClassPlace }
      hasLimitedCapacity
      isCancelled
      isVideoPublic
      liveStreamEndTime
      liveStreamStartTime
      name
      repeatRule { id day time }
      scheduledAttendees { id }
      skillLevel
      startTime
      totalCapacity
      usedCapacity
    }
  }
`,
  [ClassDetailCard.fragments.classDetail, InPersonRows.fragments.place],
);
/**
 * The query can return null for the class, so that case has to be handled before this type
 * applies.
 */
export type ScheduledClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

/** Updates the cached class when its live stream starts or ends. The form reads the class from the cache. */
export const liveStreamStatusUpdatedSubscription = graphql(`
  subscription UpdateClassSchedule_liveStreamStatusUpdated($input: LiveStreamStatusUpdatedInput!) {
    liveStreamStatusUpdated(input: $input) { id liveStreamEndTime liveStreamStartTime }
  }
`);

/**
 * Loads a place by its id alone, without a class. It uses the same fragment as the class query, so
 * `InPersonRows` can show a place from either source.
 */
export const googlePlaceQuery = graphql(
  `
  query UpdateClassSchedule_googlePlace($input: GooglePlaceInput!) {
    googlePlace(input: $input) { id ...ClassPlace }
  }
`,
  [InPersonRows.fragments.place],
);

/**
 * The place comes back with only its id. Its other fields have to be in the cache already, or come
 * from another query.
 */
export const updateClassMutation = graphql(`
  mutation UpdateClassSchedule_updateClass($input: UpdateClassInput!) {
    updateClass(input: $input) {
      id
      description
      directions
      endTime
      equipmentNeeded
      googlePlace { id }
      hasLimitedCapacity
      name
      skillLevel
      startTime
      totalCapacity
    }
  }
`);

/**
 * Derived from the mutation's variables, so it follows the input that the server accepts.
 */
export type ClassChange = VariablesOf<typeof updateClassMutation>["input"];

/**
 * `isCancelled` is selected so that the cached class can change without a refetch.
 */
export const cancelClassMutation = graphql(`
  mutation ClassInstanceCard_cancelClass($input: CancelClassInput!) {
    cancelClass(input: $input) { id isCancelled }
  }
`);

/**
 * Only an id comes back, so this response alone doesn't mark any cached class as cancelled.
 */
export const cancelClassRepeatRuleMutation = graphql(`
  mutation ClassInstanceCard_cancelClassRepeatRule($input: CancelClassRepeatRuleInput!) {
    cancelClassRepeatRule(input: $input) { id }
  }
`);
