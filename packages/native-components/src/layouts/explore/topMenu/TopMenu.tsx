import { View } from "react-native";
import { Button } from "../../../components/button";
import { Icon } from "../../../components/icon";
import { Text } from "../../../components/text";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { stylesheets } from "./TopMenu.styles";

/** Invites a guest to sign in. */
const TopMenuView = ({ signIn, theme }: { signIn: () => void; theme?: Theme }) => (
  <View style={getThemeStyles({ styleKeys: "bar", stylesheets, theme })}>
    <View style={stylesheets.main.brand}>
      <Icon name="logo" />
      <Text style={stylesheets.main.name}>Quorvale</Text>
    </View>
    <Button color="pink" onPress={signIn}>
      Sign In
    </Button>
  </View>
);

export const TopMenu = withTheme(TopMenuView);
