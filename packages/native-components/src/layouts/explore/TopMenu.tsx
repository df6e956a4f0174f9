/*
 * Draws the bar with the logo, the name and a sign-in button. It doesn't check whether the user is
 * signed in: `Explore` leaves the bar out when it has no `signIn` function.
 */
import { View } from "react-native";
import { Button } from "../../components/button";
import { Icon } from "../../components/icon";
import { Text } from "../../components/text";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * Only the border color comes from the theme. `space-between` pushes the brand and the button to
 * opposite edges, inside the screen padding.
 */
const stylesheets = createStylesheets({
  template: { bar: { borderBottomColor: "border" } },
  main: {
    bar: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      height: 65,
      justifyContent: "space-between",
      paddingHorizontal: SCREEN_PADDING,
    },
    brand: { alignItems: "center", flexDirection: "row", gap: 6, height: 24, width: 120 },
    name: { fontSize: 20 },
  },
});

/** The bar at the top of the Explore screen that lets guests sign in. */
export const TopMenu = ({ signIn }: { signIn: () => void }) => {
  // Needed for the bar alone, whose border depends on the theme. The brand uses its fixed styles
  // directly.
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
