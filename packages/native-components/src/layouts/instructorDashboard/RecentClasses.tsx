import { skipToken, useQuery } from "@apollo/client/react";
import { ClassInstanceCard } from "../../components/classInstanceCard";
import { graphql } from "../../graphql";
import { useCachedData } from "../../hooks/useCachedData";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { isClassOver } from "../../utilities/times";
import { useRecentClassesInput } from "../instructorRecentClasses";
import { stylesheets } from "./InstructorDashboard.styles";
import { PREVIEW_COUNT, Section, SectionContent, SectionLink } from "./section";

export const recentClassesQuery = graphql(
  `
  query InstructorDashboard_classesFeed($input: ClassesFeedInput!) {
    classesFeed(input: $input) {
      classes { id status ...ClassInstanceCard }
      total
    }
  }
`,
  [ClassInstanceCard.fragments.class],
);

/** Shows the signed-in instructor's latest classes. Renders nothing if there are none. */
export const RecentClasses = ({ navigation }: { navigation: Navigation }) => {
  const themed = useThemeStyles(stylesheets);
  const input = useRecentClassesInput();
  const result = useQuery(
    recentClassesQuery,
    input ? { variables: { input: { ...input, first: PREVIEW_COUNT } } } : skipToken,
  );
  const { retained, ...state } = useCachedData(result, ({ classesFeed }) => classesFeed);
  const total = retained?.total ?? 0;
  const classes = retained?.classes
    ?.slice(0, PREVIEW_COUNT)
    .filter((classInstance) => isClassOver(classInstance));
  if (!state.hasFailed && !classes?.length) return null;
  return (
    <Section title="Recent Classes">
      <SectionContent hasFailed={state.hasFailed}>
        {classes?.map((classInstance) => (
          <ClassInstanceCard
            {...classInstance}
            key={classInstance.id}
            navigation={navigation}
            style={themed("row")}
          />
        ))}
      </SectionContent>
      {total > PREVIEW_COUNT && (
        <SectionLink
          isCentered
          label={`View All ${total} Recent Classes`}
          navigation={navigation}
          routeName="InstructorRecentClasses"
        />
      )}
    </Section>
  );
};
