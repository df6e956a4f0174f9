import { useThemeStyles } from "../../hooks/useTheme";
import { generateSetParams, type Navigation } from "../../utilities/navigation";
import { Button } from "../button";
import { icons } from "../icon/icons";
import { stylesheets } from "./ToggleFilter.styles";

export type ToggleFilterProps = {
  /** Runs what turns the chip on, or says why it can't be. */
  guard?: (turnOn: () => void) => void;
  /** The route parameter that the chip switches. */
  paramsKey: string;
  title: string;
  /** Whether there is more to choose: the chip then ends in a chevron. */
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
