import { useNavigation } from "@react-navigation/native";
import { useTheme } from "../../hooks/useTheme";
import { generateGoToRoute } from "../../utilities/navigation";
import { getThemeStyles } from "../../utilities/theme";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./ActivityFilter.styles";

/** Leads to the choice of the activities that stand beside it. */
export const AddQuickPick = () => {
  const theme = useTheme();
  const navigation = useNavigation();
  return (
    <Touchable
      aria-label="Add Quick Picks"
      onPress={generateGoToRoute({ navigation, routeName: "ManageQuickPicks" })}
      style={getThemeStyles({ styleKeys: ["tile", "tileAdd"], stylesheets, theme })}
    >
      <Text style={stylesheets.main.plus}>+</Text>
      <Text style={getThemeStyles({ styleKeys: "name", stylesheets, theme })}>Add Quick Picks</Text>
    </Touchable>
  );
};
