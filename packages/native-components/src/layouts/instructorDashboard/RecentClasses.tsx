import { skipToken, useQuery } from "@apollo/client/react";
import { ClassInstanceCard } from "../../components/classInstanceCard";
import { graphql } from "../../graphql";
import { useKeptAnswer } from "../../hooks/useKeptAnswer";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { getIsOver } from "../../utilities/times";
import { useRecentClassesInput } from "../instructorRecentClasses";
import { stylesheets } from "./InstructorDashboard.styles";
import { Section, SectionAnswer, SectionLink, SHOWN } from "./section";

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

/** What the signed-in instructor gave last. Without any it takes no room. */
export const RecentClasses = ({ navigation }: { navigation: Navigation }) => {
  const themed = useThemeStyles(stylesheets);
  const input = useRecentClassesInput();
  const result = useQuery(
    recentClassesQuery,
    input ? { variables: { input: { ...input, first: SHOWN } } } : skipToken,
  );
  const { answer, ...state } = useKeptAnswer(result, ({ classesFeed }) => classesFeed);
  const total = answer?.total ?? 0;
  const classes = answer?.classes?.slice(0, SHOWN).filter((one) => getIsOver(one));
  if (!state.hasFailed && !classes?.length) return null;
  return (
    <Section title="Recent Classes">
      <SectionAnswer hasFailed={state.hasFailed}>
        {classes?.map((classInstance) => (
          <ClassInstanceCard
            {...classInstance}
            key={classInstance.id}
            navigation={navigation}
            style={themed("row")}
          />
        ))}
      </SectionAnswer>
      {total > SHOWN && (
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
