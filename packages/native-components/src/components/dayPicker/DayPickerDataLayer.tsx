import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useToday } from "../../hooks/useToday";
import type { RouteParams } from "../../routes";
import { DayPicker } from "./DayPicker";
import { getSelectedDay } from "./DayPicker.utils";

/**
 * Lets the user filter the list on this screen by one of seven days, starting with today. The selected day is
 * stored in the route parameters.
 */
export const DayPickerDataLayer = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events" | "VenueSchedule">>();
  const today = useToday();
  const selectedDate = getSelectedDay(params?.selectedDate, today);
  return <DayPicker navigation={navigation} selectedDate={selectedDate} today={today} />;
};
