import type { ErrorLike } from "@apollo/client";
import { AnswerLost, isRefused, SilentFailure } from "../../graphql";
import { getIsOffline } from "./getIsOffline";
import { waitBriefly } from "./waitBriefly";

type Outcome = { error?: ErrorLike };

/** How long a press waits for the record, in milliseconds: what cost something is worth a longer wait. */
const LONGEST_WAIT = 10_000;

/**
 * Sends what the server won't do twice, such as a booking, a plan or a deletion. Where the answer was lost, the record that was
 * to change tells whether it was done. So it does after a refusal: the press before may have done it, without an answer. The
 * error is an `AnswerLost` when nobody could tell.
 */
export const sendAndCheck = async <Data extends object>({
  getIsDone,
  refetch,
  send,
}: {
  getIsDone: (record: NonNullable<Data[keyof Data]>) => boolean;
  refetch: () => Promise<{ data?: Data; error?: ErrorLike }>;
  send: () => Promise<Outcome>;
}): Promise<Outcome> => {
  const wasOffline = getIsOffline();
  const { error } = await send();
  if (!error) return {};
  if (error instanceof SilentFailure) return { error };
  // Whoever leaves the screen breaks the question off. They still have to hear that it may not have been done.
  const latest = await waitBriefly(refetch(), LONGEST_WAIT);
  const [record] = Object.values(latest?.data ?? {}) as (Data[keyof Data] | undefined)[];
  const isKnown = !latest?.error && record != null;
  if (isKnown && getIsDone(record)) return {};
  // What can't leave the phone can't have been done.
  return { error: isKnown || isRefused(error) || (await wasOffline) ? error : new AnswerLost() };
};
