import { View } from "react-native";
import { Feed } from "../../components/feed";
import { useThemeStyles } from "../../hooks/useTheme";
import { isWeb } from "../../utilities/platform";
import { Amenities } from "./amenities";
import { CheckinActivities } from "./checkinActivities";
import { CheckinSection } from "./checkinSection";
import { Covid } from "./covid";
import { HappeningSoon } from "./happeningSoon";
import { Header } from "./header";
import { ImageSlider } from "./imageSlider";
import { KeyInfo } from "./keyInfo";
import { LeaveReview } from "./leaveReview";
import { Location } from "./location";
import { Moods } from "./moods";
import { ReviewsSection } from "./reviewsSection";
import { Section } from "./section";
import { TextSection } from "./textSection";
import type { VenueProfileGym } from "./VenueProfile.operations";
import { stylesheets } from "./VenueProfile.styles";
import { Visitors } from "./visitors";

type VenueProfileProps = {
  closeCheckin: () => void;
  gym: VenueProfileGym;
  isCheckinOpen: boolean;
  openCheckin: () => void;
};

export const VenueProfile = ({ closeCheckin, gym, isCheckinOpen, openCheckin }: VenueProfileProps) => {
  const themed = useThemeStyles(stylesheets);
  const { checkinInstructions, description, id, knowBeforeYouGo } = gym;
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
            <TextSection description={description} title="Description" />
            <HappeningSoon gymId={id} />
            <CheckinActivities {...gym} />
            <Visitors gymId={id} />
            <TextSection description={checkinInstructions} title="Check in instructions" />
            <Amenities {...gym} />
            <TextSection description={knowBeforeYouGo} title="Know before you go" />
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
