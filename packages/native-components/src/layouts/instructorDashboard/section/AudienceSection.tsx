/*
 * Lays out a dashboard section that previews a list of people. While the data loads, a placeholder
 * of fixed height takes the section's place. After that, the caller's rows appear under the
 * heading, or a text if the total is zero, and a link to the full list follows if the total
 * exceeds the preview.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { LoadingBox } from "../../../components/loadingBox";
import { Text } from "../../../components/text";
import type { Navigation } from "../../../utilities/navigation";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { Section, SectionFrame, SectionLink } from "./Section";
import { SectionContent } from "./SectionContent";

/**
 * Each name is also a key of `PLACEHOLDER_HEIGHTS` and the end of a route name, such as
 * `InstructorFollowers`, so a new name needs both.
 */
type AudienceName = "Followers" | "Subscribers";

type AudienceSectionProps = {
  children: ReactNode;
  hasFailed: boolean;
  isFirst?: boolean;
  isLoading: boolean;
  name: AudienceName;
  navigation: Navigation;
  subtitle?: string;
  title: string;
  /**
   * The size of the whole list, not of the preview. With 3 there is no link, and with 4 the link
   * says "View All 4 Followers".
   */
  total: number;
};

/** The maximum number of rows in a section of the dashboard. */
export const PREVIEW_COUNT = 3;

/**
 * The heights of full sections, with `PREVIEW_COUNT` rows and a link. The placeholder is just as high, so
 * that the content below doesn't move when the rows appear.
 */
const PLACEHOLDER_HEIGHTS = { Followers: 347, Subscribers: 306 };

const styles = StyleSheet.create({
  empty: { fontSize: 18, opacity: 0.5, padding: 24, textAlign: "center" },
  placeholder: { gap: 8, padding: SCREEN_PADDING },
});

type AudiencePlaceholderProps = { isFirst?: boolean; name: AudienceName };

/**
 * Uses the same frame as the loaded section, so `isFirst` must match for the top border to stay
 * the same.
 */
export const AudiencePlaceholder = ({ isFirst, name }: AudiencePlaceholderProps) => (
  <SectionFrame isFirst={isFirst}>
    <View style={[styles.placeholder, { height: PLACEHOLDER_HEIGHTS[name] }]}>
      <LoadingBox style={{ height: 28, width: 181 }} />
      <LoadingBox style={{ height: 16, width: 210 }} />
      <LoadingBox style={{ height: 16, width: 180 }} />
    </View>
  </SectionFrame>
);

export const AudienceSection = ({
  children,
  hasFailed,
  isLoading,
  name,
  navigation,
  total,
  ...heading
}: AudienceSectionProps) => {
  // Loading is checked before anything else, so neither an error nor the text for an empty list
  // can show until it ends.
  if (isLoading) return <AudiencePlaceholder isFirst={heading.isFirst} name={name} />;
  return (
    <Section {...heading}>
      <SectionContent hasFailed={hasFailed}>
        {total > 0 ? children : <Text style={styles.empty}>{`No ${name} Yet...`}</Text>}
      </SectionContent>
      {total > PREVIEW_COUNT && (
        <SectionLink
          isCentered
          label={`View All ${total} ${name}`}
          navigation={navigation}
          routeName={`Instructor${name}`}
        />
      )}
    </Section>
  );
};
