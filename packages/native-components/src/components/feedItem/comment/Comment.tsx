/*
 * Draws a comment with its author's picture, name, age and text. Whether the texts can be pressed
 * depends on `onPress`: with it they are in a `Touchable`, and without it in a `PressArea`. The
 * picture stands outside both, so it keeps its own link.
 */
import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";
import { PersonPictureLink } from "../../personLink";
import { PressArea } from "../../pressArea";
import { Text } from "../../text";
import { Touchable } from "../../touchable";
import type { FeedComment } from "../FeedItem.fragments";
import { stylesheets } from "./Comment.styles";
import { formatTime } from "./Comment.utils";

type CommentProps = FeedComment & {
  isDetailsScreen: boolean;
  /**
   * Whether a deletion is under way. It only has an effect together with `onPress`, because
   * `PressArea` doesn't receive it.
   */
  isRemoving: boolean;
  /** Absent if the signed-in member can't delete the comment. */
  onPress?: () => void;
};

export const Comment = ({
  comment,
  createdTime,
  isDetailsScreen,
  isRemoving,
  onPress,
  user,
}: CommentProps) => {
  const themed = useThemeStyles(stylesheets);
  // The age grows while the comment is on screen, so the hook gets a function that it can call
  // again, not a finished text. Without a time, the space after the name stays empty.
  const time = useTimeDependentValue(() => (createdTime == null ? null : formatTime({ createdTime })));
  // Shared by both branches below, so a comment looks the same whether or not it can be deleted.
  const texts = (
    <>
      <Text>
        {`${getFullname(user)} `}
        <Text style={stylesheets.main.time}>{time}</Text>
      </Text>
      <Text style={stylesheets.main.text}>{comment}</Text>
    </>
  );
  return (
    <View style={[stylesheets.main.row, !isDetailsScreen && themed("rowInList")]}>
      <PersonPictureLink user={user} />
      {onPress ? (
        <Touchable isSending={isRemoving} onPress={onPress} style={stylesheets.main.texts}>
          {texts}
        </Touchable>
      ) : (
        <PressArea blocksPresses={!isDetailsScreen} style={stylesheets.main.texts}>
          {texts}
        </PressArea>
      )}
    </View>
  );
};
