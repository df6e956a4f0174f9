import { useIsOpen } from "@quorvale/hooks";
import { ScrollView, View } from "react-native";
import { ActivityFilter } from "../../components/activityFilter";
import { DayPicker } from "../../components/dayPicker";
import { DistanceModal } from "../../components/distanceModal";
import { ToggleFilter } from "../../components/toggleFilter";
import { styles } from "./Events.styles";
import { type EventsParams, getDistanceTitle, getFormatTitle, getTimeTitle } from "./Events.utils";
import { FormatModal } from "./formatModal";
import { TimeModal } from "./timeModal";

/** Everything that narrows the list below it. Each filter writes the screen's parameters itself. */
export const Filters = ({ params }: { params: EventsParams }) => {
  const [isDistanceModalOpen, distanceModal] = useIsOpen(false);
  const [isFormatModalOpen, formatModal] = useIsOpen(false);
  const [isTimeModalOpen, timeModal] = useIsOpen(false);
  return (
    <View style={styles.filters}>
      {!params.isActivityHidden && <ActivityFilter />}
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.chipRow}
      >
        <ToggleFilter hideUnauthed paramsKey="isFavorite" title="Favorites" />
        {!params.isFormatHidden && (
          <ToggleFilter
            hasOptions
            onPressOptions={formatModal.setOpen}
            paramsKey="isFormatOn"
            title={getFormatTitle(params.format)}
          />
        )}
        {!params.isDistanceHidden && (
          <ToggleFilter
            hasOptions
            onPressOptions={distanceModal.setOpen}
            paramsKey="isDistanceOn"
            title={getDistanceTitle(params.distance)}
          />
        )}
        {!params.isTimeHidden && (
          <ToggleFilter
            hasOptions
            onPressOptions={timeModal.setOpen}
            paramsKey="isTimeOn"
            title={getTimeTitle(params)}
          />
        )}
        {!params.isOpenGymHidden && <ToggleFilter paramsKey="isOpenGym" title="Open Gym" />}
      </ScrollView>
      {!params.isDateHidden && <DayPicker />}
      <DistanceModal isVisible={isDistanceModalOpen} onHide={distanceModal.setClosed} />
      <FormatModal isVisible={isFormatModalOpen} onHide={formatModal.setClosed} />
      <TimeModal isVisible={isTimeModalOpen} onHide={timeModal.setClosed} />
    </View>
  );
};
