import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { parseRecord } from "../../utilities/records";
import type { Party } from "./Checkin.types";

/** A check-in whose answer never came: nobody knows yet whether it cost a visit. */
export type LostCheckin = Party & { readonly knownIds: readonly number[]; readonly time: number };

/** Whoever comes back later than this, in milliseconds, begins another visit. */
const LENGTH_OF_A_VISIT = 3_600_000;

/** What the phone remembers of a member at a venue. It outlasts the app, which many restart when no answer comes. */
export const getLostCheckinStorage = ({ gymId, userId }: { gymId: number; userId: number | null }) => {
  const key = `@Checkin:lost:${userId}:${gymId}`;
  return {
    forget: (): Promise<void> => AsyncStorage.removeItem(key).catch(crashReports.report),
    read: async (): Promise<LostCheckin | undefined> => {
      const text = await AsyncStorage.getItem(key).catch(() => null);
      const lost = parseRecord(text) as LostCheckin | undefined;
      return lost && Date.now() - lost.time < LENGTH_OF_A_VISIT ? lost : undefined;
    },
    remember: (lost: LostCheckin): Promise<void> =>
      AsyncStorage.setItem(key, JSON.stringify(lost)).catch(crashReports.report),
  };
};
