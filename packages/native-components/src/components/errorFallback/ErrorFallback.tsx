import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./ErrorFallback.styles";

type Props = { onRestart?: () => void; theme?: Theme };

const ErrorFallbackView = ({ onRestart, theme }: Props) => (
  <View style={getThemeStyles({ styleKeys: "screen", stylesheets, theme })}>
    <View style={stylesheets.main.content}>
      <Text style={stylesheets.main.text}>Uh oh! Looks like something went wrong.</Text>
      <Touchable onPress={onRestart} style={stylesheets.main.button}>
        <Text style={stylesheets.main.buttonText}>Refresh screen</Text>
      </Touchable>
    </View>
  </View>
);

export const ErrorFallback = withTheme(ErrorFallbackView);
