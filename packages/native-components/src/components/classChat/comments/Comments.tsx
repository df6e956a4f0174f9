import { KeyboardSpacer } from "@quorvale/device";
import { View } from "react-native";
import { assets } from "../../../assets";
import { Picture } from "../../picture";
import { Text } from "../../text";
import { Touchable } from "../../touchable";
import { ChatField } from "../ChatField";
import { ChatList } from "../ChatList";
import type { JoinedUser } from "../ClassChat.utils";
import { Moods } from "../Moods";
import type { ClassChat } from "../useClassChat";
import { styles } from "./Comments.styles";
import { KeyboardDismissArea } from "./KeyboardDismissArea";

export type CommentsBaseProps = {
  /** Whether to show the text field, the moods and the tip button. */
  canComment?: boolean;
  /** Whether to darken the video behind the entries. The gradient also covers the player's controls. */
  hasGradient?: boolean;
  /** Whether to leave room for the player's controls, so that the chat can be used while they are visible. */
  isBetweenControls?: boolean;
  isTransparent?: boolean;
  /** If set, all touches go to the views behind the chat. */
  pointerEvents?: "none";
  rightAligned?: boolean;
};

type CommentsProps = CommentsBaseProps &
  Pick<ClassChat, "field" | "isTyping" | "list" | "moods" | "onPressMood"> & {
    insets: { left: number; right: number };
    joinedUsers?: readonly JoinedUser[];
    onTip: (() => void) | null;
    /** Called when the user touches an area without controls. */
    onTouch: () => void;
  };

const WHITE = "#FFFFFF";

export const Comments = ({
  canComment = true,
  field,
  hasGradient = true,
  insets,
  isBetweenControls = false,
  isTyping,
  isTransparent = false,
  joinedUsers,
  list,
  moods,
  onPressMood,
  onTip,
  onTouch,
  pointerEvents,
  rightAligned = true,
}: CommentsProps) => {
  const hasEntries = list.latestSecond >= 0 || !!joinedUsers?.length;
  const touchProps = { isTyping, onTouch };
  // If the whole chat ignores touches, the inner frame must ignore them as well. Otherwise its buttons could
  // still be pressed in a browser.
  const frameStyle = pointerEvents === "none" ? styles.untouched : styles.frame;
  return (
    <View
      style={[
        styles.overlay,
        rightAligned && styles.overlayRight,
        isTransparent && styles.transparent,
        isBetweenControls ? styles.frame : { pointerEvents: pointerEvents ?? "auto" },
      ]}
    >
      {hasEntries && hasGradient && <View style={rightAligned ? styles.gradientRight : styles.gradient} />}
      {!isBetweenControls && <KeyboardDismissArea {...touchProps} style={styles.background} />}
      {/* `collapsable={false}` keeps the keyboard open. Phones could otherwise remove this view from the
          layout, and the text field would lose focus. */}
      <View
        collapsable={false}
        style={[
          styles.content,
          frameStyle,
          isBetweenControls && styles.betweenControls,
          { marginLeft: insets.left, marginRight: insets.right },
        ]}
      >
        <View style={[styles.content, frameStyle]}>
          {hasEntries && (
            <KeyboardDismissArea
              {...touchProps}
              style={[
                styles.column,
                rightAligned && styles.columnRight,
                isBetweenControls && styles.columnBetweenControls,
              ]}
            >
              <ChatList
                {...list}
                joinedUsers={joinedUsers}
                rightAligned={rightAligned}
                style={styles.list}
                touchProps={touchProps}
              />
            </KeyboardDismissArea>
          )}
        </View>
        {canComment && (
          <View collapsable={false} style={[styles.bar, frameStyle]}>
            {!isTyping && onTip && (
              <Touchable hitSlop={1} onPress={onTip} style={styles.tip}>
                <Picture color={WHITE} height={14} source={assets.tip} width={14} />
                <Text size="body1" style={styles.tipText}>
                  Send Tip
                </Text>
              </Touchable>
            )}
            {!isTyping && (
              <Moods
                contentContainerStyle={styles.moods}
                moods={moods}
                onPress={onPressMood}
                style={styles.moodsArea}
              />
            )}
            <ChatField {...field} color={WHITE} style={isTyping ? styles.fieldWhileTyping : styles.field} />
          </View>
        )}
        <KeyboardSpacer />
      </View>
    </View>
  );
};
