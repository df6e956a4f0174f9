import { useOnReturn } from "@quorvale/hooks";
import { useFocusEffect } from "@react-navigation/native";
import dayjs from "dayjs";
import { useState } from "react";
import { useToday } from "../useToday";

const getMinute = (): number => dayjs().startOf("minute").unix();

const take = (occasion: string) => ({ occasion, time: getMinute() });

/**
 * The minute, in Unix seconds, from which a screen's queries count. Were it taken at every drawing, each minute would be
 * another query with an empty list. It moves on when the screen or the app comes to the front, on a new day, when the
 * `filters` of the queries change, and with `refresh`.
 */
export const useReferenceTime = (filters = ""): { refresh: () => void; time: number } => {
  const occasion = `${useToday()} ${filters}`;
  const [taken, setTaken] = useState(() => take(occasion));
  const refresh = () =>
    setTaken((last) => {
      const time = getMinute();
      return last.time === time ? last : { ...last, time };
    });
  useFocusEffect(refresh);
  useOnReturn(refresh);
  if (taken.occasion === occasion) return { refresh, time: taken.time };
  // The query of this very drawing has to have it already.
  const next = take(occasion);
  setTaken(next);
  return { refresh, time: next.time };
};
