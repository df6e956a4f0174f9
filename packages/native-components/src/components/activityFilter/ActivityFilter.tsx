import { FlatList } from "react-native";
import type { Navigation } from "../../utilities/navigation";
import { stylesheets } from "./ActivityFilter.styles";
import type { Activity } from "./ActivityFilter.utils";
import { AddQuickPick } from "./AddQuickPick";
import { QuickPick } from "./QuickPick";

type ActivityFilterProps = {
  navigation: Navigation;
  quickPicks: readonly Activity[];
  selectedQuickPickName?: string | null;
  /** Whether the row starts with a button to add favorite activities. */
  showAdd: boolean;
};

export const ActivityFilter = ({
  navigation,
  quickPicks,
  selectedQuickPickName,
  showAdd,
}: ActivityFilterProps) => (
  <FlatList
    contentContainerStyle={stylesheets.main.row}
    data={quickPicks}
    horizontal
    ListHeaderComponent={showAdd ? <AddQuickPick /> : undefined}
    renderItem={({ item }) => (
      <QuickPick {...item} navigation={navigation} selectedQuickPickName={selectedQuickPickName} />
    )}
    scrollsToTop={false}
    showsHorizontalScrollIndicator={false}
    style={stylesheets.main.list}
  />
);
