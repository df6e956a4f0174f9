import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";

type PersonNavigation = { showProfile?: () => void; writeMessage?: () => void };

/** Where a row leads an instructor: to the person, and to the messages with them. Without a person it leads nowhere. */
export const usePersonNavigation = (id: number | null | undefined): PersonNavigation => {
  const navigation = useNavigation();
  if (id == null) return {};
  return {
    showProfile: generateGoToRoute({ navigation, params: { id }, routeName: "InstructorUserProfile" }),
    writeMessage: generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" }),
  };
};
