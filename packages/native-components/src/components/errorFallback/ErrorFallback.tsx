import { View } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { Button } from "../button";
import { Text } from "../text";
import { stylesheets } from "./ErrorFallback.styles";

type Props = { onRestart?: () => void };

export const ErrorFallback = ({ onRestart }: Props) => {
  const theme = useTheme();
  return (
    <View style={getThemeStyles({ styleKeys: "screen", stylesheets, theme })}>
      <View style={stylesheets.main.content}>
        <Text style={stylesheets.main.text}>Uh oh! Looks like something went wrong.</Text>
        <Button color="pink" containerStyle={stylesheets.main.button} onPress={onRestart} size="large">
          Refresh screen
        </Button>
      </View>
    </View>
  );
};
