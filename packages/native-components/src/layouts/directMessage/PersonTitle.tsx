import { getFullname } from "@quorvale/core";
import dayjs from "dayjs";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { Text } from "../../components/text";
import type { OtherUser } from "./DirectMessage.operations";
import { stylesheets } from "./DirectMessage.styles";

type PersonTitleProps = {
  /**
   * When the user subscribed to the signed-in instructor, in Unix seconds. Null if they aren't a subscriber.
   */
  subscribedTime: number | null;
  user: Partial<OtherUser>;
};

const { main } = stylesheets;

/** The title of a thread: the other user's photo and name. */
export const PersonTitle = ({ subscribedTime, user }: PersonTitleProps) => (
  <View style={main.person}>
    <ContactImage user={user} />
    <View style={main.personTexts}>
      <Text numberOfLines={1} role="heading" size="body1">
        {getFullname(user)}
      </Text>
      {subscribedTime !== null && (
        <Text numberOfLines={2} size="finePrint" style={main.subscribed}>
          {`Subscriber since ${dayjs.unix(subscribedTime).format("MMM DD, YYYY")}`}
        </Text>
      )}
    </View>
  </View>
);
