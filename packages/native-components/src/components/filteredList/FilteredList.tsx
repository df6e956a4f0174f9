import { useNavigation } from "@react-navigation/native";
import type { ReactElement } from "react";
import { FlatList, type ListRenderItem, View } from "react-native";
import { generateSetParams } from "../../utilities/navigation";
import { AsyncContent } from "../asyncContent";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";
import { LoadingBox } from "../loadingBox";
import { styles } from "./FilteredList.styles";

type FilteredListProps<Row> = {
  /** The route parameters that the "Clear Filters" button sets. */
  clearedFilters: object;
  data: readonly Row[];
  /** The filters above the rows. They scroll with the list. */
  filters: ReactElement;
  hasFailed: boolean;
  isLoading: boolean;
  placeholderHeight: number;
  renderItem: ListRenderItem<Row>;
  /** The height of every row. The list uses it instead of measuring the rows. */
  rowHeight: number;
  /** Loads more rows. Absent or null once all rows have loaded. */
  showMore?: (() => void) | null;
};

const PLACEHOLDERS = ["1", "2", "3", "4", "5", "6"];

/** A list with filters above it. If no row matches them, it offers to clear the filters. */
export const FilteredList = <Row extends { readonly id: number }>({
  clearedFilters,
  data,
  filters,
  hasFailed,
  isLoading,
  placeholderHeight,
  renderItem,
  rowHeight,
  showMore,
}: FilteredListProps<Row>) => {
  const navigation = useNavigation();
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={data}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: rowHeight * index })}
      ListEmptyComponent={
        <AsyncContent
          hasFailed={hasFailed}
          isLoading={isLoading}
          placeholder={
            <View aria-busy aria-label="Loading" role="group">
              {PLACEHOLDERS.map((key) => (
                <LoadingBox key={key} style={[styles.placeholder, { height: placeholderHeight }]} />
              ))}
            </View>
          }
          style={styles.empty}
        >
          <InfoScreen
            button={
              <Button
                onPress={generateSetParams({ navigation, params: clearedFilters })}
                textStyle={styles.clear}
              >
                Clear Filters
              </Button>
            }
            description="Try adjusting the filters!"
            style={styles.empty}
            title="No results"
          />
        </AsyncContent>
      }
      ListFooterComponent={
        showMore ? (
          <View style={styles.showMore}>
            <Button onPress={showMore}>Show More</Button>
          </View>
        ) : undefined
      }
      ListHeaderComponent={filters}
      maxToRenderPerBatch={2}
      renderItem={renderItem}
      showsVerticalScrollIndicator={false}
      updateCellsBatchingPeriod={16}
      windowSize={5}
    />
  );
};
