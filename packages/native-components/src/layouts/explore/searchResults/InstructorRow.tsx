import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { ListItem } from "../../../components/listItem";
import { useTheme } from "../../../hooks/useTheme";
import { generateGoToRoute } from "../../../utilities/navigation";
import { getTownText } from "../../../utilities/places";
import { getThemeStyles } from "../../../utilities/theme";
import type { FoundInstructor } from "./SearchResults.operations";
import { styles, stylesheets } from "./SearchResults.styles";

export const InstructorRow = ({ urlSlug, user }: FoundInstructor) => {
  const theme = useTheme();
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
