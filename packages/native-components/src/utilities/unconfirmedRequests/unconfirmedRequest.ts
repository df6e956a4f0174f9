import type { ErrorLike } from "@apollo/client";
import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { isRejected } from "../../graphql";
import { parseRecord } from "../records";

const KEY_PREFIX = "@Lost:";

/** Milliseconds after which a request is forgotten. A user who reopens the screen later wants to send something new. */
const MAX_AGE_MS = 3_600_000;

type RequestStatus = {
  /** Whether the response may still arrive. False for requests that were sent before the app was closed. */
  isPending: boolean;
  /** When the request was sent, in milliseconds. */
  time: number;
};

/** The requests since the app was opened. The phone's storage keeps them for longer, but it may be full. */
const latestRequests = new Map<string, { isPending: boolean; text: string }>();

const parseSentRequest = (text?: string | null, enteredTime = Number.POSITIVE_INFINITY) => {
  const sent = parseRecord(text);
  if (typeof sent?.time !== "number") return undefined;
  // `Math.abs` removes requests from the future, which a clock that was set back would otherwise keep for a long time.
  const isRecent = Math.abs(Date.now() - sent.time) < MAX_AGE_MS;
  return isRecent || sent.time >= enteredTime ? sent : undefined;
};

const removeExpired = async (): Promise<void> => {
  const storageKeys = (await AsyncStorage.getAllKeys()).filter((name) => name.startsWith(KEY_PREFIX));
  const stored = await AsyncStorage.multiGet(storageKeys);
  await AsyncStorage.multiRemove(stored.filter(([, text]) => !parseSentRequest(text)).map(([name]) => name));
};

let cleanup: Promise<void> | undefined;

/**
 * Removes expired requests, but only once after the app was opened and before anything is written. Later, it could delete a
 * new request that has just replaced an expired one.
 */
const removeExpiredOnce = (): Promise<void> => (cleanup ??= removeExpired().catch(crashReports.report));

/**
 * Stores a request until its response arrives, for requests that the server would carry out twice. The storage outlasts the
 * app, because many users restart it when no response comes. `key` names the user, the action and its target.
 */
export const createUnconfirmedRequest = <Request extends object>(key: string) => {
  const storageKey = KEY_PREFIX + key;
  const clear = (): Promise<void> => {
    latestRequests.delete(storageKey);
    return AsyncStorage.removeItem(storageKey).catch(crashReports.report);
  };
  return {
    clear,
    /**
     * Returns the last request if its outcome is still unknown. Requests since
     * `enteredTime` don't expire while the screen that sent them is open.
     */
    read: async (enteredTime?: number): Promise<(Request & RequestStatus) | undefined> => {
      const { isPending = false, text } = latestRequests.get(storageKey) ?? {};
      const stored = text ?? (await AsyncStorage.getItem(storageKey).catch(() => null));
      const sent = parseSentRequest(stored, enteredTime);
      return sent && ({ ...sent, isPending } as Request & RequestStatus);
    },
    send: async <Outcome extends { error?: ErrorLike }>(
      request: Request,
      send: () => Promise<Outcome>,
    ): Promise<Outcome> => {
      const sent = { isPending: true, text: JSON.stringify({ ...request, time: Date.now() }) };
      latestRequests.set(storageKey, sent);
      await removeExpiredOnce();
      await AsyncStorage.setItem(storageKey, sent.text).catch(crashReports.report);
      const outcome = await send().finally(() => {
        sent.isPending = false;
      });
      const isConfirmed = !outcome.error || isRejected(outcome.error);
      // The same request may have been sent again in the meantime.
      if (isConfirmed && latestRequests.get(storageKey) === sent) await clear();
      return outcome;
    },
  };
};

export type UnconfirmedRequest<Request extends object> = ReturnType<typeof createUnconfirmedRequest<Request>>;
