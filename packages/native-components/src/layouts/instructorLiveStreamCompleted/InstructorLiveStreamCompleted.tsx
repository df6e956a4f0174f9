import type { ReactElement } from "react";
import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ClassInstanceCard } from "../../components/classInstanceCard";
import { InfoScreen } from "../../components/infoScreen";
import { OutlinedButton } from "../../components/outlinedButton";
import { PagedList } from "../../components/pagedList";
import { ReviewStars } from "../../components/reviewStars";
import { Separator } from "../../components/separator";
import { Tabs } from "../../components/tabs";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { PagedFeed } from "../../hooks/usePagedFeed";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import type { CompletedClass } from "./InstructorLiveStreamCompleted.operations";
import { stylesheets } from "./InstructorLiveStreamCompleted.styles";
import { getEmptyListTexts, getTabs, type TabIndex } from "./InstructorLiveStreamCompleted.utils";

type InstructorLiveStreamCompletedProps = {
  classInstance: CompletedClass;
  /** The list of the selected tab. Its rows are React elements, each with a `key`. */
  list: PagedFeed<ReactElement>;
  navigation: Navigation;
  setTabIndex: (tabIndex: TabIndex) => void;
  tabIndex: TabIndex;
};

const { main } = stylesheets;

export const InstructorLiveStreamCompleted = ({
  classInstance,
  list: { hasFailed, isLoading, rows, showMore, total },
  navigation,
  setTabIndex,
  tabIndex,
}: InstructorLiveStreamCompletedProps) => {
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  const { format, id } = classInstance;
  const rating = classInstance.rating ?? 0;
  return (
    <PagedList
      contentContainerStyle={[main.content, bottomInsetStyle]}
      data={rows}
      ItemSeparatorComponent={Separator}
      keyExtractor={({ key }) => String(key)}
      ListEmptyComponent={
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <InfoScreen {...getEmptyListTexts({ format, tabIndex })} />
        </AsyncContent>
      }
      hasMore={showMore !== null}
      onFetchMore={showMore ?? undefined}
      ListHeaderComponent={
        <>
          <ClassInstanceCard {...classInstance} navigation={navigation} />
          <View style={main.message}>
            <OutlinedButton
              icon="message"
              iconType="LEADING"
              onPress={generateGoToRoute({ navigation, params: { id }, routeName: "ClassDirectMessage" })}
              size="CONDENSED"
            >
              Send message
            </OutlinedButton>
          </View>
          <View style={themed("tabs")}>
            <Tabs index={tabIndex} onChange={setTabIndex} tabs={getTabs(classInstance)} />
          </View>
          {tabIndex === "REVIEWS" && rows.length > 0 && (
            <View style={themed("rating")}>
              <Text size="subtitle1">{`${rating} stars`}</Text>
              <Text size="body1">{`${total ?? 0} reviews`}</Text>
              <ReviewStars rating={rating} size={32} />
            </View>
          )}
        </>
      }
      renderItem={({ item }) => item}
    />
  );
};
