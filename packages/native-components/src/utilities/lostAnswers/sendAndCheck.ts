import type { ErrorLike } from "@apollo/client";
import { isRefused } from "../../graphql";

type Outcome = { error?: ErrorLike };

/**
 * Sends what the server won't do twice, such as a booking, a plan or a deletion. Where the answer was lost, the record that was
 * to change tells whether it was done.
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
  const { error } = await send();
  if (!error) return {};
  // Whoever leaves the screen breaks the question off. They still have to hear that it may not have been done.
  const asking = refetch().catch(() => undefined);
  // The record may have been changed elsewhere: the screen shows how it stands by now.
  if (isRefused(error)) return { error };
  const latest = await asking;
  const [record] = Object.values(latest?.data ?? {}) as (Data[keyof Data] | undefined)[];
  return !latest?.error && record != null && getIsDone(record) ? {} : { error };
};
