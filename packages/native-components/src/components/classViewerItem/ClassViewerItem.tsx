import { PersonRow, usePersonNavigation } from "../personRow";
import type { ClassViewerItemUser } from "./ClassViewerItem.fragments";

type ClassViewerItemProps = {
  /** The person's own id: the lists of people at a class name their entries by it. */
  id: number;
  user: ClassViewerItemUser | null;
};

export const ClassViewerItem = ({ id, user }: ClassViewerItemProps) => {
  const { showProfile, writeMessage } = usePersonNavigation(id);
  return <PersonRow onPress={showProfile} onPressMessage={writeMessage} user={user} />;
};
