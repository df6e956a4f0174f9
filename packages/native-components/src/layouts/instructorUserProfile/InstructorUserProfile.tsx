/*
 * Lays out the profile of one member: the person at the top, the dates below, then two tabs with
 * the tips and the reviews. It holds no state; the data layer owns the selected tab and all three
 * results. A failure to load the member replaces the whole page, whereas a failed feed shows only
 * inside its own tab.
 */
import { View } from "react-native";
import { ClassReviewDetailItem } from "../../components/classReviewDetailItem";
import { LoadError } from "../../components/loadError";
import { ScreenFrame } from "../../components/screenFrame";
import { Tabs } from "../../components/tabs";
import { TipDetailItem } from "../../components/tipDetailItem";
import type { RetainedData } from "../../hooks/useRetainedData";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { FeedbackList } from "./FeedbackList";
import type { StatsUser, TopUser } from "./InstructorUserProfile.fragments";
import type { Reviews, Tips } from "./InstructorUserProfile.operations";
import { stylesheets } from "./InstructorUserProfile.styles";
import { Stats } from "./Stats";
import { Top } from "./Top";

/**
 * Has to match the `index` values in `TABS`.
 */
export type TabIndex = "REVIEWS" | "TIPS";

type InstructorUserProfileProps = {
  /**
   * Given apart from `user`, because it is needed before the member has loaded.
   */
  id: number;
  navigation: Navigation;
  reviews: RetainedData<Reviews>;
  setTabIndex: (tabIndex: TabIndex) => void;
  tabIndex: TabIndex;
  tips: RetainedData<Tips>;
  /**
   * While `retained` is undefined without a failure, `Top` and `Stats` draw their placeholders.
   */
  user: RetainedData<StatsUser & TopUser>;
};

/**
 * `as const` keeps the indexes as literal types; as plain strings they wouldn't fit `TabIndex`.
 */
const TABS = [
  { index: "TIPS", title: "Tips" },
  { index: "REVIEWS", title: "Reviews" },
] as const;

export const InstructorUserProfile = ({
  id,
  navigation,
  reviews,
  setTabIndex,
  tabIndex,
  tips,
  user: { retained: user, hasFailed },
}: InstructorUserProfileProps) => {
  const themed = useThemeStyles(stylesheets);
  // Only the selected tab's list is rendered. `hideDMButton` is set on the rows since `Top`
  // already has a button to message this member.
  return (
    <ScreenFrame backupRouteName="InstructorSubscribers">
      {hasFailed ? (
        <LoadError />
      ) : (
        <>
          <Top id={id} navigation={navigation} user={user} />
          <Stats user={user} />
          <Tabs index={tabIndex} onChange={setTabIndex} tabs={TABS} />
          <View style={themed("list")}>
            {tabIndex === "REVIEWS" ? (
              <FeedbackList
                renderItem={({ item }) => <ClassReviewDetailItem {...item} hideDMButton />}
                rows={reviews}
              />
            ) : (
              <FeedbackList renderItem={({ item }) => <TipDetailItem {...item} hideDMButton />} rows={tips} />
            )}
          </View>
        </>
      )}
    </ScreenFrame>
  );
};
