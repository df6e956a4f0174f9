/*
 * Renders the class search as a filterable list. The feed's rows become the list's data, and the
 * rest of the feed passes through to `FilteredList` unchanged.
 */
import { ClassCard } from "../../components/classCard";
import { FilteredList } from "../../components/filteredList";
import { ScreenFrame } from "../../components/screenFrame";
import type { PagedFeed } from "../../hooks/usePagedFeed";
import type { Navigation } from "../../utilities/navigation";
import { ClassRow } from "./ClassRow";
import type { FoundClass } from "./Events.operations";
import { ROW_HEIGHT } from "./Events.styles";
import { CLEARED_FILTERS, type EventsParams } from "./Events.utils";
import { Filters } from "./Filters";

type EventsProps = PagedFeed<FoundClass> & { navigation: Navigation; params: EventsParams };

export const Events = ({ navigation, params, rows, ...listProps }: EventsProps) => {
  // Ignores `isFormatOn`, just as `getClassesInput` does for "onDemand". The title and thumbnails
  // therefore still fit the recordings that the query finds after the user has turned off the
  // format filter.
  const isOnDemand = params.format === "onDemand";
  return (
    <ScreenFrame backupRouteName="Explore" title={isOnDemand ? "On-Demand Classes" : "Classes"}>
      <FilteredList
        {...listProps}
        clearedFilters={CLEARED_FILTERS}
        data={rows}
        filters={<Filters params={params} />}
        placeholderHeight={ClassCard.HEIGHT}
        renderItem={({ item }) => (
          <ClassRow foundClass={item} navigation={navigation} showVideoThumbnail={isOnDemand} />
        )}
        rowHeight={ROW_HEIGHT}
      />
    </ScreenFrame>
  );
};
