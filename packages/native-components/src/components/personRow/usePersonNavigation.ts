import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";

type PersonNavigation = { showProfile?: () => void; writeMessage?: () => void };

/**
 * Returns handlers that open the chat with a person, and their profile as instructors see it. Returns no
 * handlers without an id.
 */
export const usePersonNavigation = (id: number | null | undefined): PersonNavigation => {
  const navigation = useNavigation();
  if (id == null) return {};
  return {
    showProfile: generateGoToRoute({ navigation, params: { id }, routeName: "InstructorUserProfile" }),
    writeMessage: generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" }),
  };
};
