import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { getAccessibilityLabel } from "../../utilities/texts";
import { Button } from "../button";
import { useChangeFriendship } from "../friendButton";
import type { ItemProps } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import { pictures } from "./pictures";
import { Title } from "./Title";

const STATUS_TEXTS = { ACCEPTED: "Accepted", DECLINED: "Declined" };

/**
 * A notification about a friend request. It has buttons while the request is pending, and shows the member's
 * decision afterwards.
 */
export const FriendRequest = ({ payload, ...baseProps }: ItemProps<"friendRequest">) => {
  const { sender, status } = payload;
  const name = getFullname(sender);
  const { accept, decline, isChanging } = useChangeFriendship({
    user: sender && { ...sender, friendRequest: payload },
  });
  return (
    <Title {...baseProps} description="sent you a friend request" icon={pictures.friend} user={sender}>
      {status === "PENDING" && (
        <View style={stylesheets.main.buttons}>
          <Button
            aria-label={getAccessibilityLabel("Decline", name)}
            disabled={isChanging}
            onPress={() => void decline()}
          >
            Decline
          </Button>
          <Button
            aria-label={getAccessibilityLabel("Accept Request", name)}
            color="pink"
            disabled={isChanging}
            onPress={() => void accept()}
          >
            Accept Request
          </Button>
        </View>
      )}
      {(status === "ACCEPTED" || status === "DECLINED") && (
        <View style={stylesheets.main.buttons}>
          <Button color="blue" disabled>
            {STATUS_TEXTS[status]}
          </Button>
        </View>
      )}
    </Title>
  );
};
