import type { ErrorLike } from "@apollo/client";
import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { isRefused } from "../../graphql";
import { parseRecord } from "../records";

/** Whoever presses again later than this, in milliseconds, means something new. */
const MEMORY = 3_600_000;

export type Storage = Pick<typeof AsyncStorage, "getItem" | "removeItem" | "setItem">;

/** Remembers as long as somebody holds it. */
export const createShortStorage = (): Storage => {
  const texts = new Map<string, string>();
  return {
    getItem: async (key) => texts.get(key) ?? null,
    removeItem: async (key) => void texts.delete(key),
    setItem: async (key, text) => void texts.set(key, text),
  };
};

/**
 * Remembers what was sent until its answer comes, for a server that would do it twice. By default the memory outlasts the
 * app, which many restart when no answer comes.
 */
export const createLostRequest = <Request extends object>(key: string, storage: Storage = AsyncStorage) => {
  const forget = (): Promise<void> => storage.removeItem(key).catch(crashReports.report);
  return {
    forget,
    /** What was sent last, if nobody knows yet whether it was done. */
    read: async (): Promise<Request | undefined> => {
      const text = await storage.getItem(key).catch(() => null);
      const lost = parseRecord(text) as (Request & { time: number }) | undefined;
      return lost && Date.now() - lost.time < MEMORY ? lost : undefined;
    },
    send: async <Outcome extends { error?: ErrorLike }>(
      request: Request,
      send: () => Promise<Outcome>,
    ): Promise<Outcome> => {
      const text = JSON.stringify({ ...request, time: Date.now() });
      await storage.setItem(key, text).catch(crashReports.report);
      const outcome = await send();
      if (!outcome.error || isRefused(outcome.error)) await forget();
      return outcome;
    },
  };
};
