import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LoadFailure } from "../../components/loadFailure";
import { ScreenFrame } from "../../components/screenFrame";
import { generateKeyExtractor } from "../../graphql";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { bottomPadding } from "../../utilities/safeArea";
import { InstructorSubscriptionItem } from "./InstructorSubscriptionItem";
import type { Subscriptions } from "./ManageSubscriptions.operations";
import { stylesheets } from "./ManageSubscriptions.styles";

type ManageSubscriptionsProps = {
  /** They couldn't be loaded. */
  hasFailed: boolean;
  navigation: Navigation;
  subscriptions: Subscriptions;
};

export const ManageSubscriptions = ({ hasFailed, navigation, subscriptions }: ManageSubscriptionsProps) => {
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  return (
    <ScreenFrame backupRouteName="Settings" title="My Subscriptions">
      <View style={themed("list")}>
        {hasFailed ? (
          <LoadFailure />
        ) : (
          <FlatList
            contentContainerStyle={{ paddingBottom: bottomPadding({ insets }) }}
            data={subscriptions}
            keyExtractor={generateKeyExtractor()}
            renderItem={({ item }) => <InstructorSubscriptionItem {...item} navigation={navigation} />}
            showsVerticalScrollIndicator={false}
          />
        )}
      </View>
    </ScreenFrame>
  );
};
