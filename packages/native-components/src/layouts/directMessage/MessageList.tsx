import { View } from "react-native";
import { Button } from "../../components/button";
import { Text } from "../../components/text";
import { ThreadList } from "../../components/threadList";
import type { DirectMessageRecord } from "./DirectMessage.operations";
import { stylesheets } from "./DirectMessage.styles";
import { Message } from "./Message";

type MessageListProps = {
  authorizedUserId: number | null;
  /** Shown below the newest message. */
  bannerText: string | null;
  /** Newest first. */
  directMessages: readonly DirectMessageRecord[];
  hasMore: boolean;
  onFetchMore: () => void;
};

const { main } = stylesheets;

type MessageRowProps = Pick<MessageListProps, "authorizedUserId" | "directMessages"> & {
  index: number;
  item: DirectMessageRecord;
};

/**
 * Keep each row a component of its own. The list re-renders all rows whenever it scrolls, and the React
 * Compiler then skips those whose message hasn't changed.
 */
const MessageRow = ({ authorizedUserId, directMessages, index, item }: MessageRowProps) => (
  <Message {...item} authorizedUserId={authorizedUserId} index={index} messages={directMessages} />
);

/** Lists the messages of a thread, with the newest at the bottom. */
export const MessageList = ({
  authorizedUserId,
  bannerText,
  directMessages,
  hasMore,
  onFetchMore,
}: MessageListProps) => {
  const [newestMessage] = directMessages;
  return (
    <ThreadList
      contentContainerStyle={main.content}
      data={directMessages}
      ListFooterComponent={
        hasMore ? (
          <View style={main.showMore}>
            <Button onPress={onFetchMore}>Show More</Button>
          </View>
        ) : undefined
      }
      ListHeaderComponent={
        bannerText ? (
          <Text size="finePrint" style={main.banner}>
            {bannerText}
          </Text>
        ) : undefined
      }
      maxToRenderPerBatch={2}
      newestOwnId={newestMessage?.sender?.id === authorizedUserId ? newestMessage?.id : undefined}
      renderItem={({ index, item }) => (
        <MessageRow
          authorizedUserId={authorizedUserId}
          directMessages={directMessages}
          index={index}
          item={item}
        />
      )}
      updateCellsBatchingPeriod={16}
    />
  );
};
