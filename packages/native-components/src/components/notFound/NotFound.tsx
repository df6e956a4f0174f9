import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { assets } from "../../assets";
import { generateReset } from "../../utilities/navigation";
import { topPadding } from "../../utilities/safeArea";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { Button } from "../button";
import { Picture } from "../picture";
import { Text } from "../text";
import { stylesheets } from "./NotFound.styles";

export const NotFoundView = ({ theme }: { theme?: Theme }) => {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  return (
    <View
      style={getThemeStyles({
        styleKeys: "screen",
        stylesheets,
        theme,
        custom: { marginTop: topPadding({ insets }) },
      })}
    >
      <Picture
        color={getThemeColor({ key: "text", theme })}
        height={160}
        source={assets.bigfoot}
        width={160}
      />
      <Text role="heading" size="subtitle1" style={stylesheets.main.title}>
        Page not found
      </Text>
      <Text style={stylesheets.main.text}>
        Bigfoot, the Loch Ness Monster, this page... They're out there somewhere.
      </Text>
      <Button color="pink" onPress={generateReset({ navigation, routeName: "Explore" })} size="medium">
        Click here to go somewhere better
      </Button>
    </View>
  );
};
