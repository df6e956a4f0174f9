import { useFocusEffect } from "@react-navigation/native";
import dayjs from "dayjs";
import { useState } from "react";
import { useRefetchCount } from "../graphql/refetchSignal";
import { useToday } from "./useToday";

const getCurrentMinute = (): number => dayjs().startOf("minute").unix();

const createReferenceTime = (resetKey: string) => ({ resetKey, time: getCurrentMinute() });

/**
 * Returns the time that a screen's queries use as the current time, in Unix seconds. It is rounded down to
 * the minute.
 *
 * This time stays the same while the clock advances. If it changed every minute, a new query would start each
 * time, and the list would be empty until the response arrives. The time is only updated when the screen gets
 * the focus, all active queries are refetched, a new day begins, `filters` changes, or `refresh` is called.
 */
export const useReferenceTime = (filters = ""): { refresh: () => void; time: number } => {
  const refetchCount = useRefetchCount();
  const resetKey = `${refetchCount} ${useToday()} ${filters}`;
  const [reference, setReference] = useState(() => createReferenceTime(resetKey));
  const refresh = () =>
    setReference((current) => {
      const time = getCurrentMinute();
      return current.time === time ? current : { ...current, time };
    });
  useFocusEffect(refresh);
  if (reference.resetKey === resetKey) return { refresh, time: reference.time };
  // Returns the new time at once, because the queries of this render already need it.
  const newReference = createReferenceTime(resetKey);
  setReference(newReference);
  return { refresh, time: newReference.time };
};
