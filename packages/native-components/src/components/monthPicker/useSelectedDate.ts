import { type RouteProp, useRoute } from "@react-navigation/native";
import { useToday } from "../../hooks/useToday";
import type { RouteParams } from "../../routes";
import { getValidSelectedDate } from "./MonthPicker.utils";

/**
 * Returns a time within the month that is selected on the current screen, in Unix seconds. The default is the
 * current month.
 */
export const useSelectedDate = (): number => {
  const { params } = useRoute<RouteProp<RouteParams, "InstructorReviews" | "MonthlyTips">>();
  return getValidSelectedDate(params?.selectedDate, useToday());
};
