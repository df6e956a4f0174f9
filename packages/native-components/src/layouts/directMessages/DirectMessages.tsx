import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { PagedList } from "../../components/pagedList";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { Separator } from "../../components/separator";
import { TabBar } from "../../components/tabBar";
import { Text } from "../../components/text";
import { useThemeStyles } from "../../hooks/useTheme";
import type { ScreenProps } from "../../routes";
import { DirectMessageSummaryItem } from "./DirectMessageSummaryItem";
import type { Conversation } from "./DirectMessages.operations";
import { stylesheets } from "./DirectMessages.styles";

type DirectMessagesProps = Pick<ScreenProps<"DirectMessages">, "navigation"> & {
  authorizedUserId: number | null;
  /** Sorted by their latest message, newest first. */
  conversations: readonly Conversation[];
  hasFailed: boolean;
  hasMore: boolean;
  isLoading: boolean;
  onFetchMore: () => void;
};

const { main } = stylesheets;

/** Lists the member's conversations. */
export const DirectMessages = ({
  authorizedUserId,
  conversations,
  hasFailed,
  hasMore,
  isLoading,
  navigation,
  onFetchMore,
}: DirectMessagesProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame left={<ProfileButton />} title="Messages">
      <View style={themed("list")}>
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <PagedList
            contentContainerStyle={main.content}
            data={conversations}
            ItemSeparatorComponent={Separator}
            ListEmptyComponent={
              <View style={main.empty}>
                <Text size="title3">No messages yet</Text>
              </View>
            }
            hasMore={hasMore}
            onFetchMore={onFetchMore}
            renderItem={({ item }) => (
              <DirectMessageSummaryItem
                authorizedUserId={authorizedUserId}
                latestMessage={item.latestMessage}
                navigation={navigation}
              />
            )}
          />
        </AsyncContent>
      </View>
      <TabBar currentRoute="DirectMessages" />
    </ScreenFrame>
  );
};
