import type { ErrorLike } from "@apollo/client";
import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { isRefused } from "../../graphql";
import { parseRecord } from "../records";

/** Whoever presses again later than this, in milliseconds, means something new. */
const MEMORY = 3_600_000;

/**
 * Remembers what was sent until its answer comes, for a server that would do it twice. The memory outlasts the app,
 * which many restart when no answer comes.
 */
export const createLostRequest = <Request extends object>(key: string) => {
  const forget = (): Promise<void> => AsyncStorage.removeItem(key).catch(crashReports.report);
  return {
    forget,
    /** What was sent last, if nobody knows yet whether it was done. */
    read: async (): Promise<Request | undefined> => {
      const text = await AsyncStorage.getItem(key).catch(() => null);
      const lost = parseRecord(text) as (Request & { time: number }) | undefined;
      return lost && Date.now() - lost.time < MEMORY ? lost : undefined;
    },
    send: async <Outcome extends { error?: ErrorLike }>(
      request: Request,
      send: () => Promise<Outcome>,
    ): Promise<Outcome> => {
      const text = JSON.stringify({ ...request, time: Date.now() });
      await AsyncStorage.setItem(key, text).catch(crashReports.report);
      const outcome = await send();
      if (!outcome.error || isRefused(outcome.error)) await forget();
      return outcome;
    },
  };
};

export type LostRequest<Request extends object> = ReturnType<typeof createLostRequest<Request>>;
