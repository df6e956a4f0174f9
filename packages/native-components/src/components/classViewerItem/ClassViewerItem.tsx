import { PersonRow, usePersonNavigation } from "../personRow";
import type { ClassViewerItemUser } from "./ClassViewerItem.fragments";

type ClassViewerItemProps = {
  /** The user's id. In the lists of viewers and bookings, the API gives each entry the same id as its user. */
  id: number;
  user: ClassViewerItemUser | null;
};

export const ClassViewerItem = ({ id, user }: ClassViewerItemProps) => {
  const { showProfile, writeMessage } = usePersonNavigation(id);
  return <PersonRow onPress={showProfile} onPressMessage={writeMessage} user={user} />;
};
