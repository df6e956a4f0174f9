import { FlatList, StyleSheet } from "react-native";
import { FirstAnswer } from "../../components/firstAnswer";
import { ScreenFrame } from "../../components/screenFrame";
import { generateKeyExtractor } from "../../graphql";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import type { Navigation } from "../../utilities/navigation";
import { ActivityDataLayer } from "./ActivityDataLayer";
import type { Activities } from "./ManageQuickPicks.operations";

type ManageQuickPicksProps = {
  activities: LastAnswer<Activities>;
  bottomPadding: number;
  navigation: Navigation;
};

const styles = StyleSheet.create({
  list: { alignItems: "center", paddingTop: 16 },
  row: { justifyContent: "center" },
});

const keyExtractor = generateKeyExtractor();

export const ManageQuickPicks = ({
  activities: { answer, hasFailed, isLoading },
  bottomPadding,
  navigation,
}: ManageQuickPicksProps) => (
  <ScreenFrame navigation={navigation} title="Favorites">
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      <FlatList
        columnWrapperStyle={styles.row}
        contentContainerStyle={[styles.list, { paddingBottom: bottomPadding }]}
        data={answer}
        keyExtractor={keyExtractor}
        numColumns={3}
        renderItem={({ item }) => <ActivityDataLayer {...item} />}
        showsVerticalScrollIndicator={false}
      />
    </FirstAnswer>
  </ScreenFrame>
);
