import { useFocusEffect } from "@react-navigation/native";
import dayjs from "dayjs";
import { useState } from "react";
import { useRefetchCount } from "../graphql/refetchSignal";
import { useToday } from "./useToday";

const getCurrentMinute = (): number => dayjs().startOf("minute").unix();

const take = (occasion: string) => ({ occasion, time: getCurrentMinute() });

/**
 * The minute, in Unix seconds, from which a screen's queries count. Were it taken at every drawing, each minute would be
 * another query with an empty list. It moves on when the screen comes to the front, whenever all that is on screen is asked for
 * again, on a new day, when the `filters` of the queries change, and with `refresh`.
 */
export const useReferenceTime = (filters = ""): { refresh: () => void; time: number } => {
  const renewal = useRefetchCount();
  const occasion = `${renewal} ${useToday()} ${filters}`;
  const [taken, setTaken] = useState(() => take(occasion));
  const refresh = () =>
    setTaken((last) => {
      const time = getCurrentMinute();
      return last.time === time ? last : { ...last, time };
    });
  useFocusEffect(refresh);
  if (taken.occasion === occasion) return { refresh, time: taken.time };
  // The query of this very drawing has to have it already.
  const next = take(occasion);
  setTaken(next);
  return { refresh, time: next.time };
};
