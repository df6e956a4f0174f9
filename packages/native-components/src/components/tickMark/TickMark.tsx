import { View } from "react-native";
import { assets } from "../../assets";
import { withTheme } from "../../hooks/withTheme";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { Picture } from "../picture";
import { stylesheets } from "./TickMark.styles";

const TickMarkView = ({ isTicked, theme }: { isTicked: boolean; theme?: Theme }) => (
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

/** The round mark of a person who can be chosen. The row around it is the control. */
export const TickMark = withTheme(TickMarkView);
