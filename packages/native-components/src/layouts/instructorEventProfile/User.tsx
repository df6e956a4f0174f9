import { getFullname } from "@quorvale/core";
import { ContactImage } from "../../components/contactImage";
import { ListItem } from "../../components/listItem";
import { getClassBookingCode } from "../../utilities/codes";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import type { Person } from "./InstructorEventProfile.operations";

type UserProps = {
  classId: number;
  /**
   * Whether to show the code that the member presents at the door. Only the instructor of the class sees it.
   */
  hasBookingCode: boolean;
  item: Person;
  navigation: Navigation;
};

/** A member who attends the class, has booked it, or is waiting for it to start. */
export const User = ({ classId, hasBookingCode, item, navigation }: UserProps) => (
  <ListItem
    avatar={<ContactImage user={item} />}
    hasSecondaryText={item.location != null}
    onPress={generateGoToRoute({ navigation, params: { id: item.id }, routeName: "InstructorUserProfile" })}
    primaryText={getFullname(item)}
    primaryTextEnd={hasBookingCode ? ` • ${getClassBookingCode({ classId, userId: item.id })}` : null}
    secondaryText={getCityDistanceText(item.location)}
  />
);
