/*
 * Builds the header's actions for a loaded venue. The favorite state and its toggle come from
 * useFavoriteGym, and the schedule button goes to the schedule route with the venue's ID.
 */
import { useNavigation } from "@react-navigation/native";
import { useFavoriteGym } from "../../../hooks/useFavoriteGym";
import { generateGoToRoute } from "../../../utilities/navigation";
import { Header } from "./Header";
import type { HeaderGym } from "./Header.fragments";

export const HeaderDataLayer = ({ id, isFavorite }: HeaderGym) => {
  const navigation = useNavigation();
  const goToSchedule = generateGoToRoute({ navigation, params: { id }, routeName: "VenueSchedule" });
  return <Header actions={{ ...useFavoriteGym({ id, isFavorite }), goToSchedule }} />;
};
