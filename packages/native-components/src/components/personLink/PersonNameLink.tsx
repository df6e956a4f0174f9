import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { Text } from "../text";

type PersonNameLinkProps = {
  user: { readonly firstname: string | null; readonly id: number; readonly lastname: string | null };
};

/** A person's name within a sentence. A press opens their profile. */
export const PersonNameLink = ({ user }: PersonNameLinkProps) => (
  <Text
    onPress={generateGoToRoute({
      navigation: useNavigation(),
      params: { userId: user.id },
      routeName: "UserProfile",
    })}
  >
    {getFullname(user)}
  </Text>
);
