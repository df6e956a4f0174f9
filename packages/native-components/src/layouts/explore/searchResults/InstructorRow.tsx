import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { ListItem } from "../../../components/listItem";
import { useThemeStyles } from "../../../hooks/useTheme";
import { generateGoToRoute } from "../../../utilities/navigation";
import { getCityDistanceText } from "../../../utilities/places";
import type { FoundInstructor } from "./SearchResults.operations";
import { styles, stylesheets } from "./SearchResults.styles";

export const InstructorRow = ({ urlSlug, user }: FoundInstructor) => {
  const themed = useThemeStyles(stylesheets);
  const navigation = useNavigation();
  const params = { urlSlug: urlSlug ?? undefined };
  return (
    <View style={themed("row")}>
      <ListItem
        avatar={<ContactImage user={user} />}
        hasSecondaryText
        onPress={generateGoToRoute({ navigation, params, routeName: "InstructorProfile" })}
        primaryText={getFullname({ user })}
        secondaryText={["Instructor", getCityDistanceText(user?.location ?? {})].filter(Boolean).join(" • ")}
        secondaryTextStyle={styles.town}
      />
    </View>
  );
};
