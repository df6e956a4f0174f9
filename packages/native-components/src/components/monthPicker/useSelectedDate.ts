import { type RouteProp, useRoute } from "@react-navigation/native";
import { useToday } from "../../hooks/useToday";
import type { RouteParams } from "../../routes";
import { getSelectedDate } from "./MonthPicker.utils";

/** An instant of the month that the screen around it shows, in Unix seconds. Without a choice it is the current month. */
export const useSelectedDate = (): number => {
  const { params } = useRoute<RouteProp<RouteParams, "InstructorReviews" | "MonthlyTips">>();
  return getSelectedDate(params?.selectedDate, useToday());
};
