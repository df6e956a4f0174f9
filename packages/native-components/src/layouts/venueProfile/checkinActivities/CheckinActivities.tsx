/*
 * Renders the check-in chart from a list that must already be sorted with the most check-ins
 * first. The first item's count sets the scale of the bars, and the collapsed view keeps the first
 * items, so both would be wrong for an unsorted list. A link switches between the collapsed and
 * the full list. A load error appears inside the section, below the title with the total.
 */
import { shortNumber } from "@quorvale/core";
import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { LoadError } from "../../../components/loadError";
import { Section } from "../Section";
import { SectionLink } from "../SectionLink";
import { Activity } from "./Activity";
import type { VenueActivity } from "./CheckinActivities.operations";
import { stylesheets } from "./CheckinActivities.styles";

type CheckinActivitiesProps = {
  activities: readonly VenueActivity[];
  /**
   * Doesn't rule out activities: the error is shown above whatever rows there are.
   */
  hasFailed: boolean;
  totalCheckins: number | null;
};

const MAX_COLLAPSED = 4;
const { main } = stylesheets;

/** A chart of the activities for which members have checked in at the venue. */
export const CheckinActivities = ({ activities, hasFailed, totalCheckins }: CheckinActivitiesProps) => {
  const [isExpanded, { toggle }] = useIsOpen(false);
  // Of six activities, four are shown until the link is pressed. With four or fewer the slice
  // already holds them all, and the link is left out.
  const shownActivities = isExpanded ? activities : activities.slice(0, MAX_COLLAPSED);
  return (
    <Section style={main.section} title={`${shortNumber(totalCheckins)} check ins`} titleStyle={main.title}>
      {hasFailed && <LoadError isSmall />}
      {shownActivities.length > 0 && (
        <View style={main.rows}>
          {shownActivities.map((activity) => (
            <Activity
              {...activity}
              key={activity.id}
              maxTotalCheckins={activities[0]?.totalCheckins ?? null}
            />
          ))}
        </View>
      )}
      {activities.length > MAX_COLLAPSED && (
        <SectionLink
          isExpanded={isExpanded}
          onPress={toggle}
          style={main.link}
          text={`See ${isExpanded ? "Fewer" : "More"} Activities`}
        />
      )}
    </Section>
  );
};
