/*
 * Draws a person as a circle and derives the sizes of the initials and the icon from the diameter.
 */
import { colors } from "@quorvale/colors";
import { Icon, type IconName } from "../icon";
import { PersonCircle, type PersonProps } from "../personCircle";

type AvatarProps = PersonProps & {
  /** Shown for people who have neither a photo nor a name. */
  icon?: IconName | null;
  /** The diameter. */
  size?: number | null;
};

export const Avatar = ({ icon, size: givenSize, ...person }: AvatarProps) => {
  const size = givenSize ?? 48;
  // At the default diameter of 48, the icon is 48 / 2 + 4 = 28 wide and high, and the initials
  // have a font size of 48 / 3 + 2 = 18.
  const iconSize = size / 2 + 4;
  return (
    <PersonCircle
      {...person}
      color={colors.pink[600]}
      initialsStyle={{ fontSize: size / 3 + 2, lineHeight: size }}
      size={size}
    >
      <Icon
        color={colors.white[900]}
        height={iconSize}
        name={icon ?? Icon.NAMES.accountOutlined}
        width={iconSize}
      />
    </PersonCircle>
  );
};
