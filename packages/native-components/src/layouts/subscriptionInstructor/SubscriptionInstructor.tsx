/*
 * Shows the picker in which a member searches for the instructor who referred them. The search
 * text is owned by the parent: typing goes up through `setSearch`, and the new text comes back
 * with the matching instructors. An empty search shows an explanation, and any other text shows
 * the loading, failed or finished results. A press on a card leaves the picker with that
 * instructor, while "Cancel" goes back without one.
 */
import { KeyboardSpacer } from "@quorvale/device";
import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AsyncContent } from "../../components/asyncContent";
import { InfoScreen } from "../../components/infoScreen";
import { Search } from "../../components/search";
import { TextButton } from "../../components/textButton";
import type { RetainedData } from "../../hooks/useRetainedData";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateBack, type Navigation } from "../../utilities/navigation";
import { bottomPadding, topPadding } from "../../utilities/safeArea";
import type { FoundInstructor } from "./SubscriptionInstructor.operations";
import { stylesheets } from "./SubscriptionInstructor.styles";
import { SubscriptionInstructorCard } from "./SubscriptionInstructorCard";

type SubscriptionInstructorProps = Pick<RetainedData<unknown>, "hasFailed" | "isLoading"> & {
  /**
   * May still be empty while the first results load, so `isLoading` and `hasFailed` tell that case
   * apart from a search without matches.
   */
  instructors: readonly FoundInstructor[];
  navigation: Navigation;
  /**
   * The plan that the member is buying. "Cancel" opens its page if there is no previous screen, for example
   * after a reload.
   */
  planName?: string;
  search: string;
  setSearch: (search: string) => void;
};

/**
 * Taps are persisted as "handled" so that a press on a card counts while the keyboard is open;
 * otherwise the first press would only close the keyboard. The list sets no `keyExtractor`, so
 * `FlatList` uses each instructor's `id` as the key, and the query has to keep selecting it.
 */
export const SubscriptionInstructor = ({
  hasFailed,
  instructors,
  isLoading,
  navigation,
  planName,
  search,
  setSearch,
}: SubscriptionInstructorProps) => {
  const themed = useThemeStyles(stylesheets);
  // The insets are applied twice: at the top to the whole screen, and at the bottom to the list's
  // content, so that rows can scroll through the bottom area.
  const insets = useSafeAreaInsets();
  return (
    <View style={themed("screen", { paddingTop: topPadding({ insets }) })}>
      <View style={themed("header")}>
        <TextButton
          color="BLUE"
          onPress={generateBack({ backupParams: { planName }, backupRouteName: "Subscription", navigation })}
          size="body2"
        >
          Cancel
        </TextButton>
        <Search
          onChangeSearch={setSearch}
          returnKeyType="done"
          search={search}
          shouldAutoFocus
          style={stylesheets.main.search}
        />
      </View>
      <View style={themed("content")}>
        {search ? (
          <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
            <FlatList
              contentContainerStyle={[stylesheets.main.list, { paddingBottom: bottomPadding({ insets }) }]}
              data={instructors}
              keyboardShouldPersistTaps="handled"
              ListFooterComponent={KeyboardSpacer}
              renderItem={({ item }) => (
                <SubscriptionInstructorCard {...item} navigation={navigation} planName={planName} />
              )}
              showsVerticalScrollIndicator={false}
            />
          </AsyncContent>
        ) : (
          <InfoScreen
            description="Tell us if an instructor brought you to Quorvale and we'll make sure they get compensated for your subscription"
            style={stylesheets.main.info}
            title="Did an instructor refer you to Quorvale?"
          />
        )}
      </View>
    </View>
  );
};
