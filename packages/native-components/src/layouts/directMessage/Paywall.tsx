/*
 * Explains how the member can get access to the chat, and offers the matching buttons. The
 * instructor's message settings decide both the text and the buttons, so the two must be derived
 * from the same flags. Without settings, or with both flags off, only a short notice remains.
 */
import { View } from "react-native";
import { FollowButton } from "../../components/followButton";
import { SubscribeButton } from "../../components/subscribeButton";
import { Text } from "../../components/text";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import type { OtherUser } from "./DirectMessage.operations";

const stylesheets = createStylesheets({
  template: { panel: { borderTopColor: "border" } },
  main: {
    buttons: { flexDirection: "row", flexWrap: "wrap", gap: 16, justifyContent: "center", marginTop: 24 },
    panel: {
      alignItems: "center",
      borderTopWidth: 1,
      paddingBottom: 42,
      paddingHorizontal: SCREEN_PADDING,
      paddingTop: 28,
    },
    text: { marginTop: 7, opacity: 0.6, textAlign: "center" },
  },
});

type PaywallProps = {
  /** The id of the instructor, which is also the id of their user account. */
  instructorId: number;
  /**
   * Each field may be missing, because the parent also passes a placeholder for a user who doesn't
   * exist.
   */
  user: Pick<Partial<OtherUser>, "firstname" | "instructor">;
};

const { main } = stylesheets;

/** Replaces the message field if the instructor doesn't accept messages from this member. */
export const Paywall = ({ instructorId, user }: PaywallProps) => {
  const themed = useThemeStyles(stylesheets);
  const settings = user.instructor?.directMessageSettings;
  // A flag that is off leaves a falsy entry, which the filter below removes. With both flags on
  // and the first name "Ada", the text reads "Follow or Subscribe to Ada to chat". With only
  // followers included, it reads "Follow Ada to chat".
  const actions = [settings?.includeFollowers && "Follow", settings?.includeSubscribers && "Subscribe to"];
  const actionsText = actions.filter(Boolean).join(" or ");
  return (
    <View style={themed("panel")}>
      <Text role="heading" size="subtitle1">
        {actionsText ? "Want to chat?" : "Oops!"}
      </Text>
      <Text size="body1" style={main.text}>
        {actionsText
          ? `${actionsText} ${user.firstname || "this instructor"} to chat`
          : "This instructor has not enabled chat for you"}
      </Text>
      {actionsText && (
        <View style={main.buttons}>
          {settings?.includeFollowers && <FollowButton id={instructorId} accessibleName={user.firstname} />}
          {settings?.includeSubscribers && (
            <SubscribeButton includePrice={false} instructorId={instructorId} />
          )}
        </View>
      )}
    </View>
  );
};
