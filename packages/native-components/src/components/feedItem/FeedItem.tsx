import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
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
  item: FeedEntry;
  onAddComment: () => void;
  onOpenOptions: () => void;
  /** Absent where a press on the entry does nothing. */
  onPress?: () => void;
  theme?: Theme;
};

const FeedItemView = ({
  isDetailsScreen,
  item,
  onAddComment,
  onOpenOptions,
  onPress,
  theme,
}: FeedItemProps) => {
  const { checkin, createdTime, share } = item;
  return (
    <View style={!isDetailsScreen && getThemeStyles({ styleKeys: "entryInList", stylesheets, theme })}>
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
          ownerId={(checkin?.user ?? share?.sharer)?.id}
        />
      </PressArea>
      <Touchable aria-label="Options" hitSlop={10} onPress={onOpenOptions} style={stylesheets.main.options}>
        <Icon name="dots" />
      </Touchable>
    </View>
  );
};

export const FeedItem = withTheme(FeedItemView);
