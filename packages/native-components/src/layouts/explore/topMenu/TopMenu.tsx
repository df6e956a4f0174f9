import { View } from "react-native";
import { Button } from "../../../components/button";
import { Icon } from "../../../components/icon";
import { Text } from "../../../components/text";
import { useThemeStyles } from "../../../hooks/useTheme";
import { stylesheets } from "./TopMenu.styles";

/** Invites a guest to sign in. */
export const TopMenu = ({ signIn }: { signIn: () => void }) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed("bar")}>
      <View style={stylesheets.main.brand}>
        <Icon name="logo" />
        <Text style={stylesheets.main.name}>Quorvale</Text>
      </View>
      <Button color="pink" onPress={signIn}>
        Sign In
      </Button>
    </View>
  );
};
