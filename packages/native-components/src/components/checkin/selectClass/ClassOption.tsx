import { View } from "react-native";
import { assets } from "../../../assets";
import { useTheme, useThemeStyles } from "../../../hooks/useTheme";
import { getThemeColor } from "../../../utilities/theme";
import { Picture } from "../../picture";
import { Text } from "../../text";
import { Touchable } from "../../touchable";
import { stylesheets } from "./SelectClass.styles";

type ClassOptionProps = {
  detail: string | null;
  isSelected: boolean;
  name: string | null;
  onPress: () => void;
};

export const ClassOption = ({ detail, isSelected, name, onPress }: ClassOptionProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable accessibilityRole="radio" aria-checked={isSelected} onPress={onPress} style={themed("option")}>
      <View style={themed(["ring", isSelected && "ringSelected"])}>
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
};
