import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { ListItem } from "../../components/listItem";
import { useThemeStyles } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import { generateGoToRoute } from "../../utilities/navigation";
import type { ClassViewer } from "./ClassPeople.operations";
import { stylesheets } from "./ClassPeople.styles";
import { getViewsText } from "./ClassPeople.utils";

export const Viewer = ({ id, user, views }: ClassViewer) => {
  const themed = useThemeStyles(stylesheets);
  const navigation = useNavigation();
  return (
    <View style={themed("viewer")}>
      <ListItem
        allowOverflow
        avatar={<ContactImage user={user} />}
        hasSecondaryText
        onPress={generateGoToRoute({ navigation, params: { userId: id }, routeName: "UserProfile" })}
        primaryText={getFullname({ user })}
        secondaryText={getViewsText({ views }, useToday())}
      />
    </View>
  );
};
