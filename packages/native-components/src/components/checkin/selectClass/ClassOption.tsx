import { View } from "react-native";
import { assets } from "../../../assets";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeColor, getThemeStyles, type Theme } from "../../../utilities/theme";
import { Picture } from "../../picture";
import { Text } from "../../text";
import { Touchable } from "../../touchable";
import { stylesheets } from "./SelectClass.styles";

type ClassOptionProps = {
  detail: string | null;
  isSelected: boolean;
  name: string | null;
  onPress: () => void;
  theme?: Theme;
};

const ClassOptionView = ({ detail, isSelected, name, onPress, theme }: ClassOptionProps) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={getThemeStyles({ styleKeys: "option", stylesheets, theme })}
  >
    <View style={getThemeStyles({ styleKeys: ["ring", isSelected && "ringSelected"], stylesheets, theme })}>
      {isSelected && (
        <Picture
          color={getThemeColor({ key: "components.checkin.selectedClassBtnIcon", theme })}
          height={13}
          source={assets.tick}
          width={13}
        />
      )}
    </View>
    <View style={stylesheets.main.optionTexts}>
      <Text style={stylesheets.main.optionName}>{name}</Text>
      {detail && <Text style={stylesheets.main.optionDetail}>{detail}</Text>}
    </View>
  </Touchable>
);

export const ClassOption = withTheme(ClassOptionView);
