import { ClassCard } from "../../components/classCard";
import { FilteredList } from "../../components/filteredList";
import { ScreenFrame } from "../../components/screenFrame";
import type { Navigation } from "../../utilities/navigation";
import { ClassRow } from "./ClassRow";
import { ROW_HEIGHT } from "./Events.styles";
import { CLEARED_FILTERS, type EventsParams } from "./Events.utils";
import { Filters } from "./Filters";
import type { ClassFeed } from "./useClassFeed";

type EventsProps = ClassFeed & { navigation: Navigation; params: EventsParams };

export const Events = ({
  classes,
  hasFailed,
  hasMore,
  isLoading,
  navigation,
  params,
  showMore,
}: EventsProps) => {
  const isOnDemand = params.format === "onDemand";
  return (
    <ScreenFrame
      backupRouteName="Explore"
      navigation={navigation}
      title={isOnDemand ? "On-Demand Classes" : "Classes"}
    >
      <FilteredList
        clearedFilters={CLEARED_FILTERS}
        data={classes}
        filters={<Filters params={params} />}
        hasFailed={hasFailed}
        isLoading={isLoading}
        placeholderHeight={ClassCard.HEIGHT}
        renderItem={({ item }) => (
          <ClassRow foundClass={item} navigation={navigation} showVideoThumbnail={isOnDemand} />
        )}
        rowHeight={ROW_HEIGHT}
        showMore={hasMore ? showMore : null}
      />
    </ScreenFrame>
  );
};
