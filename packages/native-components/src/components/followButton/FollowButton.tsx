import { ContainedButton } from "../containedButton";
import { OutlinedButton } from "../outlinedButton";
import type { PillButtonProps } from "../pillButton";

export type FollowButtonLook = Pick<PillButtonProps, "isFullWidth" | "size">;

type FollowButtonProps = FollowButtonLook & {
  isFavorite: boolean;
  onPress: () => void;
};

export const FollowButton = ({ isFavorite, ...props }: FollowButtonProps) =>
  isFavorite ? (
    <ContainedButton
      {...props}
      color={ContainedButton.COLORS.gray}
      icon="heart"
      iconType={ContainedButton.ICON_TYPES.leading}
    >
      Following
    </ContainedButton>
  ) : (
    <OutlinedButton {...props} icon="heartOutlined" iconType={OutlinedButton.ICON_TYPES.leading}>
      Follow
    </OutlinedButton>
  );
