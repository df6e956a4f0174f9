import { useNavigation } from "@react-navigation/native";
import { useSelector } from "react-redux";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { MODES, type RootState } from "../../reduxStore";
import { generateGoToRoute } from "../../utilities/navigation";
import { ContactImage } from "../contactImage";

export const userQuery = graphql(`
  query userQuery($input: UserInput!) {
    user(input: $input) { id firstname lastname photo }
  }
`);

/** The photo of the signed-in user. A press opens the settings. */
export const ProfileButtonDataLayer = () => {
  const appMode = useSelector(({ user }: RootState) => user.appMode);
  const navigation = useNavigation();
  const { data } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const routeName = appMode === MODES.instructor ? "InstructorSettings" : "Settings";
  return <ContactImage onPress={generateGoToRoute({ navigation, routeName })} user={data?.user} />;
};
