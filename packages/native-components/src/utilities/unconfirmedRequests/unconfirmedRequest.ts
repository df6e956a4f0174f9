import type { ErrorLike } from "@apollo/client";
import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { isRejected } from "../../graphql";
import { parseRecord } from "../records";

const KEY_PREFIX = "@Lost:";

/** Whoever opens the screen again later than this, in milliseconds, means something new. */
const MAX_AGE_MS = 3_600_000;

type RequestStatus = {
  /** Still waits for its answer. What was sent before the app was closed doesn't. */
  isPending: boolean;
  /** In milliseconds. */
  time: number;
};

/** What was sent since the app was opened. The phone's storage, which remembers it for longer, may be full. */
const latestRequests = new Map<string, { isPending: boolean; text: string }>();

const parseSentRequest = (text?: string | null, enteredTime = Number.POSITIVE_INFINITY) => {
  const sent = parseRecord(text);
  if (typeof sent?.time !== "number") return undefined;
  // A clock that was set back would keep it for long.
  const isRecent = Math.abs(Date.now() - sent.time) < MAX_AGE_MS;
  return isRecent || sent.time >= enteredTime ? sent : undefined;
};

const removeExpired = async (): Promise<void> => {
  const storageKeys = (await AsyncStorage.getAllKeys()).filter((name) => name.startsWith(KEY_PREFIX));
  const stored = await AsyncStorage.multiGet(storageKeys);
  await AsyncStorage.multiRemove(stored.filter(([, text]) => !parseSentRequest(text)).map(([name]) => name));
};

let cleanup: Promise<void> | undefined;

/** Once while the app is open, and before anything is written: later it could remove what has just taken an old one's place. */
const removeExpiredOnce = (): Promise<void> => (cleanup ??= removeExpired().catch(crashReports.report));

/**
 * Remembers what was sent until its answer comes, for a server that would do it twice. The memory outlasts the app,
 * which many restart when no answer comes. `key` says who sends what, and what it is for.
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
     * What was sent last, if nobody knows yet whether it was done. What was sent since `enteredTime` is remembered for as long as
     * the screen that sent it is open.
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
      // The same may have been sent once more meanwhile.
      if (isConfirmed && latestRequests.get(storageKey) === sent) await clear();
      return outcome;
    },
  };
};

export type UnconfirmedRequest<Request extends object> = ReturnType<typeof createUnconfirmedRequest<Request>>;
