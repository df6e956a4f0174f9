import type { ErrorLike } from "@apollo/client";
import { equal } from "@wry/equality";
import { graphql, useSendMutation } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useOptimisticValue } from "../../../hooks/useOptimisticValue";
import type { Visit } from "../ActivityDetails.operations";
import { useSendVisitChange } from "./useSendVisitChange";

const updateCheckinTaggedUsersMutation = graphql(`
  mutation UpdateCheckinTaggedUsers($input: UpdateCheckinTaggedUsersInput!) {
    updateCheckinTaggedUsers(input: $input) { id taggedUsers { id firstname lastname photo } }
  }
`);

/**
 * Manages the people who are tagged in the visit. Call `setTagged` with the complete list, not only with the
 * new people.
 */
export const useTaggedUsers = (visit: Visit, onRejected?: (error: ErrorLike) => void) => {
  const { id } = visit;
  const memberId = useAuthorizedUserId();
  const taggedUsers = visit.taggedUsers ?? [];
  const attendees = (visit.class?.attendees ?? []).filter((user) => user.id !== memberId);
  const sendChange = useSendVisitChange(id);
  const [update] = useSendMutation(updateCheckinTaggedUsersMutation);
  const [optimisticIds, setUserIds, waitForSave] = useOptimisticValue<readonly number[]>({
    key: `Checkin:${id}.taggedUsers`,
    onSettled: (_, error) => error && onRejected?.(error),
    send: (ids) =>
      sendChange(
        () => update({ input: { id, userIds: [...ids] } }),
        (latest) =>
          latest?.taggedUsers != null &&
          equal(new Set(latest.taggedUsers.map((user) => user.id)), new Set(ids)),
      ),
    value: taggedUsers.map((user) => user.id),
  });
  const userIds = optimisticIds ?? [];
  const knownUsers = [...taggedUsers, ...attendees];
  return {
    untaggedAttendees: attendees.filter((user) => !userIds.includes(user.id)),
    setTagged: (users: readonly { id: number }[]) => setUserIds(users.map((user) => user.id)),
    tagged: userIds.flatMap((userId) => knownUsers.find((user) => user.id === userId) ?? []),
    waitForSave,
  };
};
