import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Picture, type PictureSource } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./TabBar.styles";

type CheckinTabProps = { label: string; onPress: () => void; picture: PictureSource; theme?: Theme };

const CheckinTabView = ({ label, onPress, picture, theme }: CheckinTabProps) => (
  <Touchable
    accessibilityRole="tab"
    onPress={onPress}
    style={[stylesheets.main.tab, stylesheets.main.checkinTab]}
  >
    <View style={stylesheets.main.checkinRing}>
      <View style={stylesheets.main.checkinDisc}>
        <Picture color={colors.white[900]} height={14} source={picture} width={14} />
      </View>
    </View>
    <Text
      numberOfLines={1}
      style={getThemeStyles({ styleKeys: ["text", "checkinText"], stylesheets, theme })}
    >
      {label}
    </Text>
  </Touchable>
);

export const CheckinTab = withTheme(CheckinTabView);
