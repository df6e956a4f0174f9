import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { ListItem } from "../../components/listItem";
import { useToday } from "../../hooks/useToday";
import { withTheme } from "../../hooks/withTheme";
import { generateGoToRoute } from "../../utilities/navigation";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import type { ClassViewer } from "./ClassPeople.operations";
import { stylesheets } from "./ClassPeople.styles";
import { getViewsText } from "./ClassPeople.utils";

const ViewerView = ({ id, theme, user, views }: ClassViewer & { theme?: Theme }) => {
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

/** Somebody who has watched the class. */
export const Viewer = withTheme(ViewerView);
