import { useNavigation } from "@react-navigation/native";
import { ContactImage } from "../../../components/contactImage";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { generateGoToRoute } from "../../../utilities/navigation";
import type { VenueVisitor } from "./Visitors.operations";
import { styles } from "./Visitors.styles";

/** A member who has visited the venue. A press opens their profile. */
export const Visitor = (visitor: VenueVisitor) => (
  <Touchable
    accessibilityRole="link"
    onPress={generateGoToRoute({
      navigation: useNavigation(),
      params: { userId: visitor.id },
      routeName: "UserProfile",
    })}
    style={styles.visitor}
  >
    <ContactImage size="medium" user={visitor} />
    <Text numberOfLines={1} style={styles.name}>
      {visitor.firstname}
    </Text>
  </Touchable>
);
