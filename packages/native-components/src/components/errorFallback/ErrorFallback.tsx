import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Button } from "../button";
import { Text } from "../text";
import { stylesheets } from "./ErrorFallback.styles";

type Props = { onRestart?: () => void; theme?: Theme };

const ErrorFallbackView = ({ onRestart, theme }: Props) => (
  <View style={getThemeStyles({ styleKeys: "screen", stylesheets, theme })}>
    <View style={stylesheets.main.content}>
      <Text style={stylesheets.main.text}>Uh oh! Looks like something went wrong.</Text>
      <Button color="pink" containerStyle={stylesheets.main.button} onPress={onRestart} size="large">
        Refresh screen
      </Button>
    </View>
  </View>
);

export const ErrorFallback = withTheme(ErrorFallbackView);
