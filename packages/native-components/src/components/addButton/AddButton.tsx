import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Icon } from "../icon";
import { Touchable } from "../touchable";
import { stylesheets } from "./AddButton.styles";

type AddButtonProps = {
  /** The button's name for screen readers, such as "Add member". */
  "aria-label": string;
  iconSize?: number;
  onPress: () => void;
};

/** A plus button that adds an entry to a list. */
export const AddButton = ({ "aria-label": label, iconSize, onPress }: AddButtonProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable aria-label={label} hitSlop={2} onPress={onPress} style={themed("button")}>
      <Icon
        color={getThemeColor({ key: "screens.mySchedule.addBtnIcon", theme })}
        height={iconSize}
        name="plus"
        width={iconSize}
      />
    </Touchable>
  );
};
