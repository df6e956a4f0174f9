import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useToday } from "../../hooks/useToday";
import type { RouteParams } from "../../routes";
import { DayPicker } from "./DayPicker";
import { getSelectedDay } from "./DayPicker.utils";

/**
 * Lets the user select one of seven days, starting with today. The day is saved in the route parameters of the current screen,
 * whose list it filters.
 */
export const DayPickerDataLayer = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events" | "VenueSchedule">>();
  const today = useToday();
  const selectedDate = getSelectedDay(params?.selectedDate, today);
  return <DayPicker navigation={navigation} selectedDate={selectedDate} today={today} />;
};
