import { useNavigation } from "@react-navigation/native";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute } from "../../utilities/navigation";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./ActivityFilter.styles";

/** A button that opens the screen on which members choose their favorite activities. */
export const AddQuickPick = () => {
  const themed = useThemeStyles(stylesheets);
  const navigation = useNavigation();
  return (
    <Touchable
      aria-label="Add Quick Picks"
      onPress={generateGoToRoute({ navigation, routeName: "ManageQuickPicks" })}
      style={themed(["tile", "tileAdd"])}
    >
      <Text style={stylesheets.main.plus}>+</Text>
      <Text style={themed("name")}>Add Quick Picks</Text>
    </Touchable>
  );
};
