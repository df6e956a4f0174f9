import { useFocusEffect } from "@react-navigation/native";
import dayjs from "dayjs";
import { useState } from "react";
import { useRefetchCount } from "../graphql/refetchSignal";
import { useToday } from "./useToday";

const getCurrentMinute = (): number => dayjs().startOf("minute").unix();

const createReference = (resetKey: string) => ({ resetKey, time: getCurrentMinute() });

/**
 * The minute, in Unix seconds, from which a screen's queries count. Were it taken at every drawing, each minute would be
 * another query with an empty list. It moves on when the screen comes to the front, whenever all that is on screen is asked for
 * again, on a new day, when the `filters` of the queries change, and with `refresh`.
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
  // The query of this very drawing has to have it already.
  const newReference = createReference(resetKey);
  setReference(newReference);
  return { refresh, time: newReference.time };
};
