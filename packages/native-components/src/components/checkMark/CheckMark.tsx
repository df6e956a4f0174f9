import { View } from "react-native";
import { assets } from "../../assets";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture } from "../picture";
import { stylesheets } from "./CheckMark.styles";

/** The round check mark in a row that selects a person. The row handles the presses. */
export const CheckMark = ({ isChecked }: { isChecked: boolean }) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed(["mark", isChecked && "markTicked"])}>
      {isChecked && (
        <Picture
          color={getThemeColor({ key: "components.contact.selectBtnIcon", theme })}
          height={13}
          source={assets.tick}
          width={13}
        />
      )}
    </View>
  );
};
