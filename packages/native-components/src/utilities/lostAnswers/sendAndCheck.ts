import type { ErrorLike } from "@apollo/client";
import { AnswerLost, isRefused, SilentFailure } from "../../graphql";
import { getIsOffline } from "./getIsOffline";

type Outcome = { error?: ErrorLike };

/**
 * Sends what the server won't do twice, such as a booking, a plan or a deletion. Where the answer was lost, the record that was
 * to change tells whether it was done. The error is an `AnswerLost` when nobody could tell.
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
  // Whoever leaves the screen breaks the question off. They still have to hear that it may not have been done.
  const asking = refetch().catch(() => undefined);
  // The record may have been changed elsewhere: the screen shows how it stands by now.
  if (isRefused(error) || error instanceof SilentFailure) return { error };
  const latest = await asking;
  const [record] = Object.values(latest?.data ?? {}) as (Data[keyof Data] | undefined)[];
  if (!latest?.error && record != null) return getIsDone(record) ? {} : { error };
  // What can't leave the phone can't have been done.
  return { error: (await wasOffline) ? error : new AnswerLost() };
};
