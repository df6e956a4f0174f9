import { withTheme } from "../../hooks/withTheme";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { Icon } from "../icon";
import { Touchable } from "../touchable";
import { stylesheets } from "./AddButton.styles";

type AddButtonProps = {
  /** What is added. */
  "aria-label": string;
  iconSize?: number;
  onPress: () => void;
  theme?: Theme;
};

const AddButtonView = ({ "aria-label": label, iconSize, onPress, theme }: AddButtonProps) => (
  <Touchable
    aria-label={label}
    hitSlop={2}
    onPress={onPress}
    style={getThemeStyles({ styleKeys: "button", stylesheets, theme })}
  >
    <Icon
      color={getThemeColor({ key: "screens.mySchedule.addBtnIcon", theme })}
      height={iconSize}
      name="plus"
      width={iconSize}
    />
  </Touchable>
);

/** Stands at the top of a list that grows by hand. */
export const AddButton = withTheme(AddButtonView);
