import { View } from "react-native";
import { assets } from "../../assets";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor, getThemeStyles } from "../../utilities/theme";
import { Picture } from "../picture";
import { stylesheets } from "./TickMark.styles";

/** The round mark of a person who can be chosen. The row around it is the control. */
export const TickMark = ({ isTicked }: { isTicked: boolean }) => {
  const theme = useTheme();
  return (
    <View style={getThemeStyles({ styleKeys: ["mark", isTicked && "markTicked"], stylesheets, theme })}>
      {isTicked && (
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
