import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";

type PersonNavigation = { showProfile?: () => void; writeMessage?: () => void };

/**
 * Returns handlers that open a person's profile, as instructors see it, and the chat with that person. If the id is missing,
 * returns no handlers.
 */
export const usePersonNavigation = (id: number | null | undefined): PersonNavigation => {
  const navigation = useNavigation();
  if (id == null) return {};
  return {
    showProfile: generateGoToRoute({ navigation, params: { id }, routeName: "InstructorUserProfile" }),
    writeMessage: generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" }),
  };
};
