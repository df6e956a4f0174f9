import { settings } from "@quorvale/device";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Banner } from "../../components/banner";
import { Button } from "../../components/button";
import { icons } from "../../components/icon/icons";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { TabBar } from "../../components/tabBar";
import { Text } from "../../components/text";
import { useDelayedTrue } from "../../hooks/useDelayedTrue";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateOpenURL } from "../../utilities/device";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { Followers, type useLatestFollowers } from "./Followers";
import { stylesheets } from "./InstructorDashboard.styles";
import { RecentClasses } from "./RecentClasses";
import { Reviews } from "./Reviews";
import { Subscribers } from "./Subscribers";
import { AudiencePlaceholder, SectionContent } from "./section";
import { Tips } from "./Tips";

/**
 * How long the screen waits for the banners and followers at its top, in milliseconds. Then it shows the
 * rest.
 */
const TIMEOUT_MS = 3000;

type BannersProps = {
  hasValidPayoutAccount: boolean;
  isApproved: boolean;
  isMissingInfo: boolean;
  navigation: Navigation;
};

/** Banners that tell instructors what they still have to do before members can find and pay them. */
const Banners = ({ hasValidPayoutAccount, isApproved, isMissingInfo, navigation }: BannersProps) => (
  <>
    {isMissingInfo && (
      <Banner
        message="Your instructor profile is incomplete. Tap here to finish setup."
        onPress={generateGoToRoute({ navigation, routeName: "InstructorEditProfile" })}
      />
    )}
    {!isApproved && (
      <Banner
        message="Your instructor profile has not yet been approved. Your profile and classes will be undiscoverable. Questions? Tap here to contact our team."
        onPress={generateOpenURL({ url: settings.STAFF_MEETING_URL })}
      />
    )}
    {!hasValidPayoutAccount && (
      <Banner
        message="Your payout account has not been setup. Tap here to start getting paid."
        onPress={generateGoToRoute({ navigation, routeName: "CreatePayoutAccount" })}
      />
    )}
  </>
);

type InstructorDashboardProps = BannersProps & {
  copyUrlToClipboard: () => void;
  followers: ReturnType<typeof useLatestFollowers>;
  hasFailed: boolean;
  /** Whether the instructor has no public page to link to. */
  hasNoLink: boolean;
  isLoading: boolean;
};

export const InstructorDashboard = ({
  copyUrlToClipboard,
  followers,
  hasFailed,
  hasNoLink,
  isLoading,
  ...bannersProps
}: InstructorDashboardProps) => {
  const themed = useThemeStyles(stylesheets);
  const { navigation } = bannersProps;
  // Hides the content until the banners and followers at its top have loaded. Otherwise, everything below
  // would move when they appear.
  const [isContentHidden, setIsContentHidden] = useState(true);
  const isTopLoading = isLoading || followers.isLoading;
  const hasTimedOut = useDelayedTrue(isTopLoading, TIMEOUT_MS);
  if (isContentHidden && (!isTopLoading || hasTimedOut)) setIsContentHidden(false);
  return (
    <ScreenFrame left={<ProfileButton />}>
      <ScrollView contentContainerStyle={stylesheets.main.content}>
        <View style={themed("share")}>
          <Text style={stylesheets.main.shareText}>Share a unique link to your studio</Text>
          <Button
            color="blue"
            disabled={hasNoLink}
            onPress={copyUrlToClipboard}
            prependImage={icons.link}
            size="small"
          >
            Copy Link
          </Button>
        </View>
        {isContentHidden && <AudiencePlaceholder isFirst name="Followers" />}
        <View style={isContentHidden && stylesheets.main.hidden}>
          {!isLoading && (
            <SectionContent hasFailed={hasFailed}>
              <Banners {...bannersProps} />
            </SectionContent>
          )}
          <Followers {...followers} navigation={navigation} />
          <Tips navigation={navigation} />
          <Subscribers navigation={navigation} />
          <Reviews navigation={navigation} />
          <RecentClasses navigation={navigation} />
        </View>
      </ScrollView>
      <TabBar currentRoute="InstructorDashboard" />
    </ScreenFrame>
  );
};
