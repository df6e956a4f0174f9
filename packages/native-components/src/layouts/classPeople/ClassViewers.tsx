import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "../../components/button";
import { PersonRow } from "../../components/personRow";
import { generateKeyExtractor } from "../../graphql";
import { useToday } from "../../hooks/useToday";
import { bottomPadding } from "../../utilities/safeArea";
import type { ClassViewer } from "./ClassPeople.operations";
import { styles } from "./ClassPeople.styles";
import { getViewsText } from "./ClassPeople.utils";

type ClassViewersProps = {
  hasMore: boolean;
  showMore: () => void;
  viewers: readonly ClassViewer[];
};

export const ClassViewers = ({ hasMore, showMore, viewers }: ClassViewersProps) => {
  const today = useToday();
  return (
    <FlatList
      contentContainerStyle={{ paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) }}
      data={viewers}
      keyExtractor={generateKeyExtractor()}
      ListFooterComponent={
        hasMore ? (
          <View style={styles.more}>
            <Button onPress={showMore}>Show More</Button>
          </View>
        ) : undefined
      }
      renderItem={({ item }) => (
        <PersonRow details={getViewsText(item, today)} id={item.id} user={item.user} />
      )}
    />
  );
};
