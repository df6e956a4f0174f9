import { FlatList, View } from "react-native";
import { LoadError } from "../../components/loadError";
import { ScreenFrame } from "../../components/screenFrame";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { InstructorSubscriptionItem } from "./InstructorSubscriptionItem";
import type { Subscriptions } from "./ManageSubscriptions.operations";
import { stylesheets } from "./ManageSubscriptions.styles";

type ManageSubscriptionsProps = {
  /** Whether the subscriptions couldn't be loaded. */
  hasFailed: boolean;
  navigation: Navigation;
  subscriptions: Subscriptions;
};

export const ManageSubscriptions = ({ hasFailed, navigation, subscriptions }: ManageSubscriptionsProps) => {
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  return (
    <ScreenFrame backupRouteName="Settings" title="My Subscriptions">
      <View style={themed("list")}>
        {hasFailed ? (
          <LoadError />
        ) : (
          <FlatList
            contentContainerStyle={bottomInsetStyle}
            data={subscriptions}
            renderItem={({ item }) => <InstructorSubscriptionItem {...item} navigation={navigation} />}
            showsVerticalScrollIndicator={false}
          />
        )}
      </View>
    </ScreenFrame>
  );
};
