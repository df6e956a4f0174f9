import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useToday } from "../../hooks/useToday";
import type { RouteParams } from "../../routes";
import { DayPicker } from "./DayPicker";
import { getSelectedDay } from "./DayPicker.utils";

/** Chooses one of the next seven days for the list of the screen around it, whose parameters it writes. */
export const DayPickerDataLayer = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events" | "VenueSchedule">>();
  const today = useToday();
  const selectedDate = getSelectedDay(params?.selectedDate, today);
  return <DayPicker navigation={navigation} selectedDate={selectedDate} today={today} />;
};
