import { FlatList, View } from "react-native";
import { Button } from "../../components/button";
import { InfoScreen } from "../../components/infoScreen";
import { LoadFailure } from "../../components/loadFailure";
import { LoadingBox } from "../../components/loadingBox";
import { ScreenFrame } from "../../components/screenFrame";
import { generateKeyExtractor } from "../../graphql/generateKeyExtractor";
import { generateSetParams, type Navigation } from "../../utilities/navigation";
import { ClassRow } from "./ClassRow";
import { ROW_HEIGHT, styles } from "./Events.styles";
import { CLEARED_FILTERS, type EventsParams } from "./Events.utils";
import { Filters } from "./Filters";
import type { ClassFeed } from "./useClassFeed";

type EventsProps = ClassFeed & { navigation: Navigation; params: EventsParams };

const PLACEHOLDERS = ["1", "2", "3", "4", "5", "6"];

const keyExtractor = generateKeyExtractor();

const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
});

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
  const clearFilters = generateSetParams({ navigation, params: CLEARED_FILTERS });
  return (
    <ScreenFrame
      backupRouteName="Explore"
      navigation={navigation}
      title={isOnDemand ? "On-Demand Classes" : "Classes"}
    >
      <FlatList
        contentContainerStyle={styles.content}
        data={classes}
        getItemLayout={getItemLayout}
        keyExtractor={keyExtractor}
        ListEmptyComponent={
          isLoading ? (
            <View aria-busy aria-label="Loading">
              {PLACEHOLDERS.map((key) => (
                <LoadingBox key={key} style={[styles.card, styles.placeholder]} />
              ))}
            </View>
          ) : hasFailed ? (
            <LoadFailure style={styles.empty} />
          ) : (
            <InfoScreen
              button={
                <Button onPress={clearFilters} size="medium">
                  Clear Filters
                </Button>
              }
              description="Try adjusting the filters!"
              style={styles.empty}
              title="No results"
            />
          )
        }
        ListFooterComponent={
          hasMore ? (
            <View style={styles.showMore}>
              <Button onPress={showMore}>Show More</Button>
            </View>
          ) : undefined
        }
        ListHeaderComponent={<Filters params={params} />}
        maxToRenderPerBatch={2}
        renderItem={({ item }) => (
          <ClassRow foundClass={item} navigation={navigation} showVideoThumbnail={isOnDemand} />
        )}
        updateCellsBatchingPeriod={16}
        windowSize={5}
      />
    </ScreenFrame>
  );
};
