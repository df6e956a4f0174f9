import { useFocusEffect } from "@react-navigation/native";
import dayjs from "dayjs";
import { useState } from "react";
import { useRefetchCount } from "../graphql/refetchSignal";
import { useToday } from "./useToday";

const getCurrentMinute = (): number => dayjs().startOf("minute").unix();

const createReference = (resetKey: string) => ({ resetKey, time: getCurrentMinute() });

/**
 * Returns the time from which a screen's queries start: the full minute, in Unix seconds. If it were read with every render, each
 * minute would start another query with an empty list. So it only changes when the screen gets the focus, when all active queries
 * are refetched, on a new day, when the `filters` of the queries change, and by `refresh`.
 */
export const useReferenceTime = (filters = ""): { refresh: () => void; time: number } => {
  const refetchCount = useRefetchCount();
  const resetKey = `${refetchCount} ${useToday()} ${filters}`;
  const [reference, setReference] = useState(() => createReference(resetKey));
  const refresh = () =>
    setReference((current) => {
      const time = getCurrentMinute();
      return current.time === time ? current : { ...current, time };
    });
  useFocusEffect(refresh);
  if (reference.resetKey === resetKey) return { refresh, time: reference.time };
  // The query already needs the new time in this render.
  const newReference = createReference(resetKey);
  setReference(newReference);
  return { refresh, time: newReference.time };
};
