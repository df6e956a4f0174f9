/*
 * Renders the instructors as a list with filters above it. Everything about paging passes straight
 * through to `FilteredList`; only the rows are renamed to `data`, and the distance goes to its
 * filter.
 */
import { View } from "react-native";
import { FilteredList } from "../../components/filteredList";
import { InstructorCard, type InstructorCardInstructor } from "../../components/instructorCard";
import { CLEARED_FILTERS, DistanceFilter, ListFilters } from "../../components/listFilters";
import { ScreenFrame } from "../../components/screenFrame";
import type { PagedFeed } from "../../hooks/usePagedFeed";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { ROW_HEIGHT, stylesheets } from "./Instructors.styles";

/**
 * The feed's props and the filter's value arrive flat, so `distance` is taken out before the rest
 * is spread.
 */
type InstructorsProps = PagedFeed<InstructorCardInstructor> & {
  distance: number | null | undefined;
};

export const Instructors = ({ distance, rows, ...listProps }: InstructorsProps) => {
  const themed = useThemeStyles(stylesheets);
  const rowStyle = themed("row");
  // `rowHeight` has to equal the height set in the row's style, so both use `ROW_HEIGHT`. The
  // placeholder is one `SCREEN_PADDING` shorter, the same amount as the row's top padding.
  return (
    <ScreenFrame backupRouteName="Explore" title="Instructors">
      <FilteredList
        {...listProps}
        clearedFilters={CLEARED_FILTERS}
        data={rows}
        filters={
          <View style={stylesheets.main.filters}>
            <ListFilters>
              <DistanceFilter distance={distance} />
            </ListFilters>
          </View>
        }
        placeholderHeight={ROW_HEIGHT - SCREEN_PADDING}
        renderItem={({ item }) => <InstructorCard {...item} mode="vertical" style={rowStyle} />}
        rowHeight={ROW_HEIGHT}
      />
    </ScreenFrame>
  );
};
