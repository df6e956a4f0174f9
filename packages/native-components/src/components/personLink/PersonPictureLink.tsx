import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { ContactImage } from "../contactImage";

type PersonPictureLinkProps = {
  user: {
    readonly firstname: string | null;
    readonly id: number;
    readonly lastname: string | null;
    readonly photo: string | null;
  } | null;
};

/** A person's picture. A press opens their profile, unless there is no `user`. */
export const PersonPictureLink = ({ user }: PersonPictureLinkProps) => {
  const navigation = useNavigation();
  const showProfile =
    user && generateGoToRoute({ navigation, params: { userId: user.id }, routeName: "UserProfile" });
  return <ContactImage onPress={showProfile ?? undefined} user={user} />;
};
