import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { ListItem } from "../../components/listItem";
import { useTheme } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import { generateGoToRoute } from "../../utilities/navigation";
import { getThemeStyles } from "../../utilities/theme";
import type { ClassViewer } from "./ClassPeople.operations";
import { stylesheets } from "./ClassPeople.styles";
import { getViewsText } from "./ClassPeople.utils";

/** Somebody who has watched the class. */
export const Viewer = ({ id, user, views }: ClassViewer) => {
  const theme = useTheme();
  const navigation = useNavigation();
  return (
    <View style={getThemeStyles({ styleKeys: "viewer", stylesheets, theme })}>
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
