import { StyleSheet, View } from "react-native";
import { ActionButton } from "../../../components/actionButton";
import { getAccessibilityLabel, getBadgeLabel } from "../../../utilities/texts";

type ActionBarProps = {
  messagesCount: number;
  /** The instructor's first name. */
  name?: string | null;
  onMessage: () => void;
  /** Null if the instructor isn't on Instagram. */
  onOpenInstagram: (() => void) | null;
  onShare: () => void;
  /** Null if the instructor can't receive tips. */
  onTip: (() => void) | null;
};

const styles = StyleSheet.create({
  bar: { flexDirection: "row", gap: 8, justifyContent: "center", marginTop: 16 },
});

export const ActionBar = ({
  messagesCount,
  name,
  onMessage,
  onOpenInstagram,
  onShare,
  onTip,
}: ActionBarProps) => (
  <View style={styles.bar}>
    <ActionButton
      aria-label={getBadgeLabel("Message", messagesCount)}
      icon="messageOutlined"
      notificationCount={messagesCount}
      onPress={onMessage}
    >
      Message
    </ActionButton>
    {onTip && (
      <ActionButton icon="dollarSign" onPress={onTip}>
        Send Tip
      </ActionButton>
    )}
    {onOpenInstagram && (
      <ActionButton icon="instagram" onPress={onOpenInstagram}>
        Instagram
      </ActionButton>
    )}
    <ActionButton aria-label={getAccessibilityLabel("Share", name)} icon="share" onPress={onShare}>
      Share
    </ActionButton>
  </View>
);
