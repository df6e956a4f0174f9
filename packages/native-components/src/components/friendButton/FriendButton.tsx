import { assets } from "../../assets";
import { useTheme } from "../../hooks/useTheme";
import { getAccessibilityLabel } from "../../utilities/texts";
import { THEMES } from "../../utilities/theme";
import { Button } from "../button";
import type { Color } from "../button/Button.utils";
import { icons } from "../icon/icons";
import type { FriendshipStatus } from "./FriendButton.utils";

type FriendButtonProps = {
  addFriendColor?: Color | null;
  friendship: FriendshipStatus;
  isDisabled?: boolean;
  /** The other person's name. */
  name?: string | null;
  onPress: () => void;
};

/** The image and label for each state of a friendship. Buttons with an image are also filled with a color. */
const CONTENTS = {
  friends: { image: assets.tick, label: "Friends" },
  invite: { image: null, label: "Invite" },
  none: { image: null, label: "Add Friend" },
  received: { image: icons.clock, label: "Request Received" },
  sent: { image: icons.clock, label: "Request Sent" },
} as const satisfies Record<FriendshipStatus, object>;

export const FriendButton = ({
  addFriendColor,
  friendship,
  isDisabled,
  name,
  onPress,
}: FriendButtonProps) => {
  const theme = useTheme();
  const { image, label } = CONTENTS[friendship];
  const filledColor = theme === THEMES.light ? "blue" : "white";
  const emptyColor = friendship === "none" ? addFriendColor : null;
  return (
    <Button
      aria-label={getAccessibilityLabel(label, name)}
      color={image ? filledColor : emptyColor}
      disabled={isDisabled}
      onPress={onPress}
      prependImage={image}
    >
      {label}
    </Button>
  );
};
