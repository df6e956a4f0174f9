import type { ErrorLike } from "@apollo/client";
import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { isRejected } from "../../graphql";
import { parseRecord } from "../records";

const KEY_PREFIX = "@Lost:";

/**
 * How long a request is remembered, in milliseconds. After that, the app assumes that the user wants to send
 * something new.
 */
const MAX_AGE_MS = 3_600_000;

type RequestStatus = {
  /**
   * Whether the app is still waiting for the response. Always false if the app was closed after sending the
   * request.
   */
  isPending: boolean;
  /** When the request was sent, in milliseconds since the Unix epoch. */
  time: number;
};

/**
 * The requests that were sent since the app was opened. They are also in the phone's storage, unless it is
 * full.
 */
const latestRequests = new Map<string, { isPending: boolean; text: string }>();

const parseUnexpiredRequest = (text?: string | null, enteredTime = Number.POSITIVE_INFINITY) => {
  const sent = parseRecord(text);
  if (typeof sent?.time !== "number") return undefined;
  // `Math.abs` also excludes requests from the future, which exist if the phone's clock was set back.
  // Otherwise, they would be remembered for too long.
  const isRecent = Math.abs(Date.now() - sent.time) < MAX_AGE_MS;
  return isRecent || sent.time >= enteredTime ? sent : undefined;
};

const removeExpiredRequests = async (): Promise<void> => {
  const storageKeys = (await AsyncStorage.getAllKeys()).filter((name) => name.startsWith(KEY_PREFIX));
  const stored = await AsyncStorage.multiGet(storageKeys);
  await AsyncStorage.multiRemove(
    stored.filter(([, text]) => !parseUnexpiredRequest(text)).map(([name]) => name),
  );
};

let cleanup: Promise<void> | undefined;

/**
 * Removes expired requests from the phone's storage. This only happens once, before the app stores its first
 * request. Later, it could remove a new request that has just replaced an expired one.
 */
const removeExpiredRequestsOnce = (): Promise<void> =>
  (cleanup ??= removeExpiredRequests().catch(crashReports.report));

/**
 * Returns functions that store a request until its response arrives. Use them for requests that the server
 * would carry out twice. The request is still stored after a restart, because many users restart the app when
 * no response comes. `key` names the user, the action and its target.
 */
export const createUnconfirmedRequestStore = <Request extends object>(key: string) => {
  const storageKey = KEY_PREFIX + key;
  const clear = (): Promise<void> => {
    latestRequests.delete(storageKey);
    return AsyncStorage.removeItem(storageKey).catch(crashReports.report);
  };
  return {
    clear,
    /**
     * Returns the last request if its outcome is still unknown. Requests expire after an hour. But those that
     * were sent after `enteredTime` don't expire, because their screen is still open.
     */
    read: async (enteredTime?: number): Promise<(Request & RequestStatus) | undefined> => {
      const { isPending = false, text } = latestRequests.get(storageKey) ?? {};
      const stored = text ?? (await AsyncStorage.getItem(storageKey).catch(() => null));
      const sent = parseUnexpiredRequest(stored, enteredTime);
      return sent && ({ ...sent, isPending } as Request & RequestStatus);
    },
    send: async <Outcome extends { error?: ErrorLike }>(
      request: Request,
      send: () => Promise<Outcome>,
    ): Promise<Outcome> => {
      const sent = { isPending: true, text: JSON.stringify({ ...request, time: Date.now() }) };
      latestRequests.set(storageKey, sent);
      await removeExpiredRequestsOnce();
      await AsyncStorage.setItem(storageKey, sent.text).catch(crashReports.report);
      const outcome = await send().finally(() => {
        sent.isPending = false;
      });
      const isConfirmed = !outcome.error || isRejected(outcome.error);
      // A newer request may have been stored under the same key in the meantime.
      if (isConfirmed && latestRequests.get(storageKey) === sent) await clear();
      return outcome;
    },
  };
};

export type UnconfirmedRequestStore<Request extends object> = ReturnType<
  typeof createUnconfirmedRequestStore<Request>
>;
