import { withTheme } from "../../hooks/withTheme";
import { generateSetParams, type Navigation } from "../../utilities/navigation";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Button } from "../button";
import { icons } from "../icon/icons";
import { stylesheets } from "./ToggleFilter.styles";

export type ToggleFilterProps = {
  /** The route parameter that the chip switches. */
  paramsKey: string;
  title: string;
  /** Whether there is more to choose: the chip then ends in a chevron. */
  hasOptions?: boolean | null;
  onPressOptions?: () => void;
};

const ToggleFilterView = ({
  hasOptions,
  isOn,
  navigation,
  onPressOptions,
  paramsKey,
  theme,
  title,
}: ToggleFilterProps & { isOn: boolean; navigation: Navigation; theme?: Theme }) => (
  <Button
    appendImage={hasOptions ? icons.chevronDown : null}
    aria-selected={isOn}
    color={isOn ? "blue" : "transparent"}
    imageContainerStyle={getThemeStyles({
      styleKeys: ["divider", isOn && "dividerOn"],
      stylesheets,
      theme,
    })}
    imageLabel={`${title}: options`}
    onPress={generateSetParams({ navigation, params: { [paramsKey]: isOn ? undefined : true } })}
    onPressImage={onPressOptions}
  >
    {title}
  </Button>
);

export const ToggleFilter = withTheme(ToggleFilterView);
