import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { ListItem } from "../../../components/listItem";
import { withTheme } from "../../../hooks/withTheme";
import { generateGoToRoute } from "../../../utilities/navigation";
import { getTownText } from "../../../utilities/places";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import type { FoundInstructor } from "./SearchResults.operations";
import { styles, stylesheets } from "./SearchResults.styles";

const InstructorRowView = ({ theme, urlSlug, user }: FoundInstructor & { theme?: Theme }) => {
  const navigation = useNavigation();
  const params = { urlSlug: urlSlug ?? undefined };
  return (
    <View style={getThemeStyles({ styleKeys: "row", stylesheets, theme })}>
      <ListItem
        avatar={<ContactImage user={user} />}
        hasSecondaryText
        onPress={generateGoToRoute({ navigation, params, routeName: "InstructorProfile" })}
        primaryText={getFullname({ user })}
        secondaryText={["Instructor", getTownText(user?.location ?? {})].filter(Boolean).join(" • ")}
        secondaryTextStyle={styles.town}
      />
    </View>
  );
};

export const InstructorRow = withTheme(InstructorRowView);
