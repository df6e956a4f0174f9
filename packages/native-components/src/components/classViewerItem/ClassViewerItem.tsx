import { PersonRow, usePersonNavigation } from "../personRow";
import type { ClassViewerItemUser } from "./ClassViewerItem.fragments";

type ClassViewerItemProps = {
  /** The id of the entry, which is the same as the user's id. */
  id: number;
  user: ClassViewerItemUser | null;
};

export const ClassViewerItem = ({ id, user }: ClassViewerItemProps) => {
  const { showProfile, writeMessage } = usePersonNavigation(id);
  return <PersonRow onPress={showProfile} onPressMessage={writeMessage} user={user} />;
};
