import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "../../components/button";
import { generateKeyExtractor } from "../../graphql";
import { bottomPadding } from "../../utilities/safeArea";
import type { ClassViewer } from "./ClassPeople.operations";
import { stylesheets } from "./ClassPeople.styles";
import { Viewer } from "./Viewer";

type ClassViewersProps = {
  hasMore: boolean;
  showMore: () => void;
  viewers: readonly ClassViewer[];
};

export const ClassViewers = ({ hasMore, showMore, viewers }: ClassViewersProps) => (
  <FlatList
    contentContainerStyle={{ paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) }}
    data={viewers}
    keyExtractor={generateKeyExtractor()}
    ListFooterComponent={
      hasMore ? (
        <View style={stylesheets.main.more}>
          <Button onPress={showMore}>Show More</Button>
        </View>
      ) : undefined
    }
    renderItem={({ item }) => <Viewer {...item} />}
  />
);
