import { FlatList, type FlatListProps, StyleSheet, View } from "react-native";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { SCREEN_PADDING } from "../../utilities/platform";
import { Button } from "../button";

type PagedListProps<Row> = FlatListProps<Row> & { hasMore?: boolean; onFetchMore?: () => void };

const styles = StyleSheet.create({ more: { alignItems: "center", padding: SCREEN_PADDING } });

/** A list that loads another page with each press on "Show More". */
export const PagedList = <Row extends object>({ hasMore, onFetchMore, ...list }: PagedListProps<Row>) => (
  <FlatList
    contentContainerStyle={useBottomInsetStyle()}
    ListFooterComponent={
      hasMore ? (
        <View style={styles.more}>
          <Button onPress={onFetchMore}>Show More</Button>
        </View>
      ) : undefined
    }
    showsVerticalScrollIndicator={false}
    {...list}
  />
);
