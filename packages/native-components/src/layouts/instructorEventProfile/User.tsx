import { getFullname } from "@quorvale/core";
import { ContactImage } from "../../components/contactImage";
import { ListItem } from "../../components/listItem";
import { getClassBookingCode } from "../../utilities/codes";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import type { Person } from "./InstructorEventProfile.operations";

type UserProps = {
  classId: number;
  /** With the code that they show at the door, which is only for the class's instructor. */
  hasBookingCode: boolean;
  item: Person;
  navigation: Navigation;
};

/** Somebody at the class. */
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
