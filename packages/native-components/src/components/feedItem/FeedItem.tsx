import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { getAccessibilityLabel } from "../../utilities/texts";
import { Icon } from "../icon";
import { PressArea } from "../pressArea";
import { Touchable } from "../touchable";
import { ActionBar } from "./actionBar";
import { CheckinFeedItem } from "./CheckinFeedItem";
import type { FeedEntry } from "./FeedItem.fragments";
import { stylesheets } from "./FeedItem.styles";
import { ShareFeedItem } from "./ShareFeedItem";

type FeedItemProps = {
  isDetailsScreen: boolean;
  isReporting: boolean;
  item: FeedEntry;
  onAddComment: () => void;
  onOpenOptions: () => void;
  /** Absent if a press on the entry does nothing. */
  onPress?: () => void;
};

export const FeedItem = ({
  isDetailsScreen,
  isReporting,
  item,
  onAddComment,
  onOpenOptions,
  onPress,
}: FeedItemProps) => {
  const themed = useThemeStyles(stylesheets);
  const { checkin, createdTime, share } = item;
  const owner = checkin?.user ?? share?.sharer;
  const ownerName = getFullname(owner);
  return (
    <View style={!isDetailsScreen && themed("entryInList")}>
      {share ? (
        <ShareFeedItem {...share} createdTime={createdTime} />
      ) : (
        checkin && <CheckinFeedItem {...checkin} onPress={onPress} />
      )}
      <PressArea onPress={onPress}>
        <ActionBar
          {...item}
          isDetailsScreen={isDetailsScreen}
          onAddComment={onAddComment}
          ownerId={owner?.id}
          ownerName={ownerName}
        />
      </PressArea>
      <Touchable
        aria-label={getAccessibilityLabel("Options", ownerName)}
        hitSlop={10}
        isSending={isReporting}
        onPress={onOpenOptions}
        style={stylesheets.main.options}
      >
        <Icon name="dots" />
      </Touchable>
    </View>
  );
};
