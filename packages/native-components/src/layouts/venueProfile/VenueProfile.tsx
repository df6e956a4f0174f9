/*
 * Lays out the loaded venue page as one scrolling feed, with the sections as its header and the
 * check-in panel beside it. Sections with a fragment receive the whole venue by spreading it, text
 * sections get a single string, and the others get only the venue id. The page holds no state of
 * its own.
 */
import { View } from "react-native";
import { Feed } from "../../components/feed";
import { useThemeStyles } from "../../hooks/useTheme";
import { isWeb } from "../../utilities/platform";
import { Amenities } from "./Amenities";
import { Covid } from "./Covid";
import { CheckinActivities } from "./checkinActivities";
import { CheckinSection } from "./checkinSection";
import { HappeningSoon } from "./happeningSoon";
import { Header } from "./header";
import { ImageSlider } from "./imageSlider";
import { KeyInfo } from "./KeyInfo";
import { LeaveReview } from "./LeaveReview";
import { Location } from "./Location";
import { Moods } from "./moods";
import { ReviewsSection } from "./ReviewsSection";
import { Section } from "./Section";
import type { VenueProfileGym } from "./VenueProfile.operations";
import { stylesheets } from "./VenueProfile.styles";
import { VenueTextSection } from "./VenueTextSection";
import { Visitors } from "./visitors";

/**
 * The parent owns the check-in state. The page passes the flag to the photo slider and to the
 * check-in panel, but only the panel gets the two callbacks that change it.
 */
type VenueProfileProps = {
  closeCheckin: () => void;
  gym: VenueProfileGym;
  isCheckinOpen: boolean;
  openCheckin: () => void;
};

export const VenueProfile = ({ closeCheckin, gym, isCheckinOpen, openCheckin }: VenueProfileProps) => {
  const themed = useThemeStyles(stylesheets);
  // Only the fields that are passed on one by one are taken out here. The sections read the rest
  // from the spread.
  const { checkinInstructions, description, id, knowBeforeYouGo } = gym;
  // The sections are in the header of the feed because a second scroll view around it would
  // compete for the same gesture. Their order here is their order on the page, and the empty
  // section at the end only draws its border between the venue's details and the feed. The
  // check-in panel is outside the feed, so it doesn't scroll away with the content, and browsers
  // don't get it.
  return (
    <View style={themed("page")}>
      <Feed
        contentContainerStyle={stylesheets.main.column}
        gymId={id}
        header={() => (
          <>
            <ImageSlider {...gym} isCheckinOpen={isCheckinOpen} />
            <Header {...gym} />
            <KeyInfo {...gym} />
            <Covid {...gym} />
            <LeaveReview {...gym} />
            <VenueTextSection description={description} title="Description" />
            <HappeningSoon gymId={id} />
            <CheckinActivities {...gym} />
            <Visitors gymId={id} />
            <VenueTextSection description={checkinInstructions} title="Check in instructions" />
            <Amenities {...gym} />
            <VenueTextSection description={knowBeforeYouGo} title="Know before you go" />
            <ReviewsSection {...gym} />
            <Moods gymId={id} />
            <Location {...gym} />
            <Section />
          </>
        )}
        showAddFriends={false}
      />
      {!isWeb && (
        <CheckinSection
          {...gym}
          closeCheckin={closeCheckin}
          isCheckinOpen={isCheckinOpen}
          openCheckin={openCheckin}
        />
      )}
    </View>
  );
};
