import type { ErrorLike } from "@apollo/client";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";
import { isDeviceOffline } from "./isDeviceOffline";
import { withTimeout } from "./withTimeout";

type Outcome = { error?: ErrorLike };

/** How long a press waits for the record, in milliseconds: what cost something is worth a longer wait. */
const MAX_WAIT_MS = 10_000;

/**
 * Sends what the server won't do twice, such as a booking, a plan or a deletion. Where the answer was lost, the record that was
 * to change tells whether it was done. So it does after a refusal: the press before may have done it, without an answer. The
 * error is an `OutcomeUnknownError` when nobody could tell.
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
  // Whoever leaves the screen breaks the question off. They still have to hear that it may not have been done.
  const latest = await withTimeout(refetch(), MAX_WAIT_MS);
  const [record] = Object.values(latest?.data ?? {}) as (Data[keyof Data] | undefined)[];
  const isRecordKnown = !latest?.error && record != null;
  if (isRecordKnown && isApplied(record)) return {};
  // What can't leave the phone can't have been done.
  return {
    error: isRecordKnown || isRejected(error) || (await wasOffline) ? error : new OutcomeUnknownError(),
  };
};
