/*
 * Renders the filter toggles, the day picker and the two modals. The route parameters control
 * everything but the modals: the `is...Hidden` ones remove single filters, and the others supply
 * the titles. A toggle's `paramsKey` names the parameter that switches it, while its options
 * button opens the modal for the value.
 */
import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { DayPicker } from "../../components/dayPicker";
import { DistanceFilter, ListFilters } from "../../components/listFilters";
import { ToggleFilter } from "../../components/toggleFilter";
import { styles } from "./Events.styles";
import { type EventsParams, getFormatTitle, getTimeTitle } from "./Events.utils";
import { FormatModal } from "./formatModal";
import { TimeModal } from "./timeModal";

/** The filters above the list of classes. Each filter stores its value in the route parameters. */
export const Filters = ({ params }: { params: EventsParams }) => {
  // Only the open state of the modals is kept here. The titles show the stored values even if a
  // filter is off: hours from 7 to 20 read "7am - 8pm" whether or not `isTimeOn` is set.
  const [isFormatModalOpen, formatModal] = useIsOpen(false);
  const [isTimeModalOpen, timeModal] = useIsOpen(false);
  return (
    <View style={styles.filters}>
      <ListFilters isActivityHidden={params.isActivityHidden}>
        {!params.isFormatHidden && (
          <ToggleFilter<"Events">
            hasOptions
            onPressOptions={formatModal.setOpen}
            paramsKey="isFormatOn"
            title={getFormatTitle(params.format)}
          />
        )}
        {!params.isDistanceHidden && <DistanceFilter distance={params.distance} />}
        {!params.isTimeHidden && (
          <ToggleFilter<"Events">
            hasOptions
            onPressOptions={timeModal.setOpen}
            paramsKey="isTimeOn"
            title={getTimeTitle(params)}
          />
        )}
        {!params.isOpenGymHidden && <ToggleFilter<"Events"> paramsKey="isOpenGym" title="Open Gym" />}
      </ListFilters>
      {!params.isDateHidden && <DayPicker />}
      <FormatModal isVisible={isFormatModalOpen} onHide={formatModal.setClosed} />
      <TimeModal isVisible={isTimeModalOpen} onHide={timeModal.setClosed} />
    </View>
  );
};
