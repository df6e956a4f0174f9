import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";

type PersonNavigation = { showProfile?: () => void; writeMessage?: () => void };

/**
 * Returns handlers that open the chat with a person, and the profile of that person as instructors see it. Without an id, there
 * are no handlers.
 */
export const usePersonNavigation = (id: number | null | undefined): PersonNavigation => {
  const navigation = useNavigation();
  if (id == null) return {};
  return {
    showProfile: generateGoToRoute({ navigation, params: { id }, routeName: "InstructorUserProfile" }),
    writeMessage: generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" }),
  };
};
