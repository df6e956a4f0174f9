/*
 * Shows an error message with a button that calls `onRestart`. It holds no error state, so it
 * stays visible until its parent renders something else.
 */
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Button } from "../button";
import { Text } from "../text";
import { stylesheets } from "./ErrorFallback.styles";

/**
 * Without `onRestart`, the button still appears but has no handler.
 */
type Props = { onRestart?: () => void };

export const ErrorFallback = ({ onRestart }: Props) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed("screen")}>
      <View style={stylesheets.main.content}>
        <Text style={stylesheets.main.text}>Uh oh! Looks like something went wrong.</Text>
        <Button color="pink" containerStyle={stylesheets.main.button} onPress={onRestart} size="large">
          Refresh screen
        </Button>
      </View>
    </View>
  );
};
