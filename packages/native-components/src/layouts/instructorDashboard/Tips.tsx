import { useQuery } from "@apollo/client/react";
import { graphql } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useToday } from "../../hooks/useToday";
import type { Navigation } from "../../utilities/navigation";
import { getMonthRange } from "../../utilities/times";
import { Section, SectionContent, SectionLink } from "./section";

export const tipsFeedQuery = graphql(`
  query tipsFeed($input: TipsFeedInput!) {
    tipsFeed(input: $input) { amountTotal }
  }
`);

/** Shows the total of the tips that the signed-in instructor has received this month. */
export const Tips = ({ navigation }: { navigation: Navigation }) => {
  const timeRange = getMonthRange(useToday());
  const { data, error, loading } = useQuery(tipsFeedQuery, { variables: { input: { timeRange } } });
  // The server may return no total if there were no tips this month.
  const fallbackTotal = data && !error && !loading ? 0 : undefined;
  const { retained: total, hasFailed } = useRetainedData(data?.tipsFeed?.amountTotal ?? fallbackTotal, {
    filters: String(timeRange.start),
    loading,
  });
  return (
    <Section subtitle="This month" title="Tips" value={total === undefined ? null : `$${total.toFixed(2)}`}>
      <SectionContent hasFailed={hasFailed} />
      <SectionLink label="View Tips >" navigation={navigation} routeName="MonthlyTips" />
    </Section>
  );
};
