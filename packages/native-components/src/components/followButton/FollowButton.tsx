import { getAccessibilityLabel } from "../../utilities/texts";
import { ContainedButton } from "../containedButton";
import { OutlinedButton } from "../outlinedButton";
import type { PillButtonProps } from "../pillButton";

export type FollowButtonBaseProps = Pick<PillButtonProps, "isFullWidth" | "size">;

type FollowButtonProps = FollowButtonBaseProps & {
  isFavorite: boolean;
  /** The instructor's name. */
  name?: string | null;
  onPress: () => void;
};

export const FollowButton = ({ isFavorite, name, ...props }: FollowButtonProps) =>
  isFavorite ? (
    <ContainedButton
      {...props}
      aria-label={getAccessibilityLabel("Following", name)}
      color="GRAY"
      icon="heart"
      iconType={ContainedButton.ICON_TYPES.leading}
    >
      Following
    </ContainedButton>
  ) : (
    <OutlinedButton
      {...props}
      aria-label={getAccessibilityLabel("Follow", name)}
      icon="heartOutlined"
      iconType={OutlinedButton.ICON_TYPES.leading}
    >
      Follow
    </OutlinedButton>
  );
