import { useThemeStyles } from "../../hooks/useTheme";
import { generateSetParams, type Navigation } from "../../utilities/navigation";
import { Button } from "../button";
import { icons } from "../icon/icons";
import { stylesheets } from "./ToggleFilter.styles";

export type ToggleFilterProps = {
  /**
   * Decides whether the filter can be switched on. Either calls `turnOn`, or tells the user why it isn't
   * possible.
   */
  guard?: (turnOn: () => void) => void;
  /** The name of the route parameter that the filter switches on and off. */
  paramsKey: string;
  title: string;
  /** Whether the filter has options. A chevron at the end of the chip opens them. */
  hasOptions?: boolean | null;
  onPressOptions?: () => void;
};

export const ToggleFilter = ({
  hasOptions,
  isOn,
  navigation,
  onPressOptions,
  paramsKey,
  guard,
  title,
}: ToggleFilterProps & { isOn: boolean; navigation: Navigation }) => {
  const themed = useThemeStyles(stylesheets);
  const toggle = generateSetParams({ navigation, params: { [paramsKey]: isOn ? undefined : true } });
  return (
    <Button
      appendImage={hasOptions ? icons.chevronDown : null}
      aria-selected={isOn}
      color={isOn ? "blue" : "transparent"}
      imageContainerStyle={themed(["divider", isOn && "dividerOn"])}
      imageLabel={`${title}: options`}
      onPress={() => (isOn || !guard ? toggle() : guard(toggle))}
      onPressImage={onPressOptions}
    >
      {title}
    </Button>
  );
};
