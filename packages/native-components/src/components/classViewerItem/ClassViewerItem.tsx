import { PersonRow, usePersonNavigation } from "../personRow";
import type { ClassViewerItemUser } from "./ClassViewerItem.fragments";

type ClassViewerItemProps = {
  /** The user's id. In the API's lists of viewers and bookings, each entry has the id of its user. */
  id: number;
  user: ClassViewerItemUser | null;
};

export const ClassViewerItem = ({ id, user }: ClassViewerItemProps) => {
  const { showProfile, writeMessage } = usePersonNavigation(id);
  return <PersonRow onPress={showProfile} onPressMessage={writeMessage} user={user} />;
};
