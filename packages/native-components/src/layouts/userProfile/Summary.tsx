/*
 * Builds the head of a profile: photo, name, quick picks, facts, counts and a last row that
 * depends on the viewer. On their own profile, members get controls for uploading a photo,
 * managing quick picks and finding friends. On other profiles, the same places hold a plain photo,
 * plain text and the bar of mutual friends. Data comes in through the user prop, and presses lead
 * to other screens.
 */
import { formatCount, getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import dayjs from "dayjs";
import { View } from "react-native";
import { Button } from "../../components/button";
import { ContactImage } from "../../components/contactImage";
import { Icon } from "../../components/icon";
import type { IconName } from "../../components/icon/Icon.utils";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { UploadUserPhoto } from "../../components/uploadUserPhoto";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import { getThemeColor } from "../../utilities/theme";
import { MutualFriendsBar } from "./MutualFriendsBar";
import type { ProfileUser } from "./UserProfile.operations";
import { stylesheets } from "./UserProfile.styles";

type SummaryProps = { isAuthedUser: boolean; user: ProfileUser };

/**
 * These styles don't depend on the theme, so they can be read once here. Those that do are
 * requested through themed inside the component.
 */
const { main } = stylesheets;

/** The top of the profile, which everyone can see even if the profile is private. */
export const Summary = ({ isAuthedUser, user }: SummaryProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const navigation = useNavigation();
  // The friends may be null, which is why the count uses optional chaining and the bar gets an
  // empty list instead.
  const { friends, id, registeredTime, totalCheckins } = user;
  // Names are joined into one text, such as "A, B". Null and an empty list both give an empty
  // string, which selects the prompt on the member's own profile and hides the line on others.
  const quickPicks = (user.quickPicks ?? []).map(({ name }) => name).join(", ");
  const location = getCityDistanceText(user.location);
  // A render helper rather than a component: it is called directly, so it uses the theme from this
  // render and needs no hooks of its own.
  const renderFact = (icon: IconName, text: string) => (
    <View style={main.fact}>
      <Icon
        color={getThemeColor({ key: "screens.userProfile.joinedIcon", theme })}
        height={16}
        name={icon}
        width={16}
      />
      <Text style={main.text}>{text}</Text>
    </View>
  );
  // Texts are turned into booleans with !! before &&, because React Native doesn't accept a bare
  // string, even an empty one, as a child of a View. The registration time is compared with null
  // instead, so 0 would still count as a date; dayjs.unix expects it in seconds.
  return (
    <View style={themed("summary")}>
      <View style={main.person}>
        {isAuthedUser ? (
          <UploadUserPhoto
            firstname={user.firstname}
            lastname={user.lastname}
            photo={user.photo}
            size="large"
          />
        ) : (
          <ContactImage size="large" user={user} />
        )}
        <Text role="heading" style={main.name}>
          {getFullname(user)}
        </Text>
      </View>
      {isAuthedUser ? (
        <Touchable
          hitSlop={12}
          onPress={generateGoToRoute({ navigation, routeName: "ManageQuickPicks" })}
          style={main.action}
        >
          <Text style={quickPicks ? main.text : themed("link", main.text)}>
            {quickPicks || "Setup Quick Picks here"}
          </Text>
        </Touchable>
      ) : (
        !!quickPicks && <Text style={main.text}>{quickPicks}</Text>
      )}
      <View style={main.facts}>
        {registeredTime != null &&
          renderFact("calendar", `Joined ${dayjs.unix(registeredTime).format("D MMM YYYY")}`)}
        {!!location && renderFact("mapMarker", location)}
      </View>
      <View style={main.facts}>
        <Touchable
          accessibilityRole="link"
          hitSlop={12}
          onPress={generateGoToRoute({
            navigation,
            params: { friendId: id },
            routeName: "FriendsOfFriend",
          })}
        >
          <Text style={main.text}>{formatCount(friends?.length, "Friend")}</Text>
        </Touchable>
        <Text style={main.text}>{formatCount(totalCheckins, "Check In")}</Text>
      </View>
      {isAuthedUser ? (
        <View style={main.action}>
          <Button color="pink" onPress={generateGoToRoute({ navigation, routeName: "AddFriends" })}>
            Find Friends
          </Button>
        </View>
      ) : (
        <MutualFriendsBar friends={friends ?? []} userId={id} />
      )}
    </View>
  );
};
