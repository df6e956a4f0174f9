import { PersonRow, usePersonNavigation } from "../personRow";
import type { ClassViewerItemUser } from "./ClassViewerItem.fragments";

type ClassViewerItemProps = {
  /** The user's id. The API's lists of viewers and bookings use it as the id of their entries. */
  id: number;
  user: ClassViewerItemUser | null;
};

export const ClassViewerItem = ({ id, user }: ClassViewerItemProps) => {
  const { showProfile, writeMessage } = usePersonNavigation(id);
  return <PersonRow onPress={showProfile} onPressMessage={writeMessage} user={user} />;
};
