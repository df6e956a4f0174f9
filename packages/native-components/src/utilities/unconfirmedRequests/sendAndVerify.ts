import type { ErrorLike } from "@apollo/client";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";
import { isDeviceOffline } from "./isDeviceOffline";
import { withTimeout } from "./withTimeout";

type Outcome = { error?: ErrorLike };

/** How long to wait for the record, in milliseconds. The longer wait is worth it, because the request may have cost something. */
const MAX_WAIT_MS = 10_000;

/**
 * Sends a request that the server won't carry out twice, such as a booking, a plan or a deletion. If it fails, `refetch`
 * gets the record that it should have changed, and `isApplied` tells whether the request succeeded after all. This also
 * happens after the server has rejected the request, because an earlier request without a response may have made the
 * change. The error is an `OutcomeUnknownError` if nobody can tell.
 */
export const sendAndVerify = async <Data extends object>({
  isApplied,
  refetch,
  send,
}: {
  isApplied: (record: NonNullable<Data[keyof Data]>) => boolean;
  refetch: () => Promise<{ data?: Data; error?: ErrorLike }>;
  send: () => Promise<Outcome>;
}): Promise<Outcome> => {
  const wasOffline = isDeviceOffline();
  const { error } = await send();
  if (!error) return {};
  if (error instanceof SilentError) return { error };
  // Leaving the screen cancels the refetch. Even then, users have to learn that their request may have failed.
  const latest = await withTimeout(refetch(), MAX_WAIT_MS);
  const [record] = Object.values(latest?.data ?? {}) as (Data[keyof Data] | undefined)[];
  const isRecordKnown = !latest?.error && record != null;
  if (isRecordKnown && isApplied(record)) return {};
  // A request that was sent without a network connection can't have succeeded.
  return {
    error: isRecordKnown || isRejected(error) || (await wasOffline) ? error : new OutcomeUnknownError(),
  };
};
