import type { ErrorLike } from "@apollo/client";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";
import { isDeviceOffline } from "./isDeviceOffline";
import { withTimeout } from "./withTimeout";

type Outcome = { error?: ErrorLike };

/**
 * How long to wait for the refetched record, in milliseconds. The wait is long, because the request may have
 * cost something.
 */
const MAX_WAIT_MS = 10_000;

/**
 * Sends a request that has the same result when it is sent twice, such as an edit, a booking or a deletion. If
 * the request fails, `refetch` loads the record that it should have changed. `isApplied` then says whether the
 * change was made after all.
 *
 * This also happens if the server has rejected the request. An earlier request may have made the change,
 * although its response was lost. If the outcome can't be found out, the error is an `OutcomeUnknownError`.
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
  // `withTimeout` ignores the error if the user leaves the screen during the refetch. They still have to
  // learn that their request may have failed.
  const latest = await withTimeout(refetch(), MAX_WAIT_MS);
  const [record] = Object.values(latest?.data ?? {}) as (Data[keyof Data] | undefined)[];
  const isRecordKnown = !latest?.error && record != null;
  if (isRecordKnown && isApplied(record)) return {};
  // If the phone was offline when the request was sent, the request can't have succeeded.
  return {
    error: isRecordKnown || isRejected(error) || (await wasOffline) ? error : new OutcomeUnknownError(),
  };
};
