/*
 * Shows who the member is and offers a button to message them. The parts that depend on the member
 * have a placeholder each, so the layout is there from the start, and the button works during
 * loading because it needs only the id.
 */
import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { IconButton } from "../../components/iconButton";
import { LoadingBox } from "../../components/loadingBox";
import { Text } from "../../components/text";
import { ScreenTitle } from "../../context/screenTitle";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import type { TopUser } from "./InstructorUserProfile.fragments";
import { stylesheets } from "./InstructorUserProfile.styles";

type TopProps = {
  /** The member's id, which is known before `user` has loaded. */
  id: number;
  navigation: Navigation;
  user: TopUser | undefined;
};

/**
 * These styles don't depend on the theme, so they can be read outside a component.
 */
const { main } = stylesheets;

/**
 * Rendered only with a loaded member, so it needs no checks for a missing one.
 */
const MemberDetails = ({ user }: { user: TopUser }) => {
  // May be empty. The `!!` below turns it into a boolean, because React Native can't render a bare
  // empty string inside a `View`.
  const location = getCityDistanceText(user.location);
  return (
    <>
      <ContactImage size="large" user={user} />
      <View role="heading" style={main.names}>
        <Text style={main.name}>{user.firstname}</Text>
        <Text style={main.name}>{user.lastname}</Text>
        {!!location && <Text style={main.faded}>{location}</Text>}
      </View>
    </>
  );
};

/**
 * Mirrors `MemberDetails`: a round box for the photo, then three bars for the first name, last
 * name and city. Keep the two in step, or the page will jump when the member arrives.
 */
const placeholder = (
  <>
    <LoadingBox style={main.loadingPhoto} />
    <View style={main.names}>
      <LoadingBox style={{ height: 24, width: 80 }} />
      <LoadingBox style={{ height: 24, width: 120 }} />
      <LoadingBox style={{ height: 16, width: 100 }} />
    </View>
  </>
);

/**
 * The top of the page, with the member's photo, name, city and favorite activities, and a button to message
 * them.
 */
export const Top = ({ id, navigation, user }: TopProps) => {
  const themed = useThemeStyles(stylesheets);
  // `getFullname` also runs while `user` is undefined. Activities are joined with commas, so a
  // member without any gets an empty line.
  return (
    <View style={themed("block")}>
      <ScreenTitle title={getFullname(user)} />
      <View style={main.person}>
        {user ? <MemberDetails user={user} /> : placeholder}
        <IconButton
          aria-label="Message"
          icon="messageOutlined"
          onPress={generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" })}
          type="OUTLINED"
        />
      </View>
      {user ? (
        <Text>{user.quickPicks?.map(({ name }) => name).join(", ")}</Text>
      ) : (
        <LoadingBox style={main.loadingPicks} />
      )}
    </View>
  );
};
