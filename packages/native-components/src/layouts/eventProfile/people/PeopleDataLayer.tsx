/*
 * Adds navigation to `People`; all other props pass through unchanged.
 */
import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../../utilities/navigation";
import { People, type PeopleProps } from "./People";

export const PeopleDataLayer = (props: Omit<PeopleProps, "generateGoToPerson">) => {
  const navigation = useNavigation();
  // Runs for each shown person during rendering, so it must return a handler and not navigate
  // itself.
  const generateGoToPerson = (userId: number) =>
    generateGoToRoute({ navigation, params: { userId }, routeName: "UserProfile" });
  return <People {...props} generateGoToPerson={generateGoToPerson} />;
};
