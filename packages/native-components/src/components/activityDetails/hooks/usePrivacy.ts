/*
 * Keeps a visit's privacy as an optimistic value and sends each change with the mutation that the
 * caller passes in. The key contains the visit's id, so different visits don't share a value.
 */
import type { ErrorLike } from "@apollo/client";
import { graphql, useSendMutation } from "../../../graphql";
import { useOptimisticValue } from "../../../hooks/useOptimisticValue";
import type { Visit } from "../ActivityDetails.operations";
import { useSendVisitChange } from "./useSendVisitChange";

export const updateCheckinPrivacyMutation = graphql(`
  mutation updateCheckinPrivacy($input: UpdateCheckinPrivacyInput!) {
    updateCheckinPrivacy(input: $input) { id isPrivate }
  }
`);

/**
 * Returns whether the visit is private, with a function that changes this and one that waits for the change
 * to be saved.
 */
export const usePrivacy = (
  { id, isPrivate }: Visit,
  mutation: typeof updateCheckinPrivacyMutation,
  onRejected?: (error: ErrorLike) => void,
) => {
  const sendChange = useSendVisitChange(id);
  const [update] = useSendMutation(mutation);
  const [shown, setIsPrivate, waitForSave] = useOptimisticValue<boolean>({
    key: `Checkin:${id}.isPrivate`,
    // Called for failures only; a successful save passes no error and is ignored here.
    onSettled: (_, error) => error && onRejected?.(error),
    // The second function compares with the value being sent, so a missing visit matches neither
    // true nor false.
    send: (shouldBePrivate) =>
      sendChange(
        () => update({ input: { id, isPrivate: shouldBePrivate } }),
        (visit) => visit?.isPrivate === shouldBePrivate,
      ),
    value: isPrivate,
  });
  // An unknown privacy is shown as not private.
  return [shown ?? false, setIsPrivate, waitForSave] as const;
};
