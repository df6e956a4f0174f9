import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { PersonRow } from "../personRow";
import type { ClassViewerItemUser } from "./ClassViewerItem.fragments";

type ClassViewerItemProps = {
  /** The person's own id: the lists of people at a class name their entries by it. */
  id: number;
  user: ClassViewerItemUser | null;
};

export const ClassViewerItem = ({ id, user }: ClassViewerItemProps) => {
  const navigation = useNavigation();
  return (
    <PersonRow
      onPress={generateGoToRoute({ navigation, params: { id }, routeName: "InstructorUserProfile" })}
      onPressMessage={generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" })}
      user={user}
    />
  );
};
