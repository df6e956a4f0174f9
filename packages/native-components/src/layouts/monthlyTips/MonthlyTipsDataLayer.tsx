import { useQuery } from "@apollo/client/react";
import { MonthlyList, useMonthInput } from "../../components/monthlyList";
import { generateFetchMore, graphql } from "../../graphql";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { isWeb } from "../../utilities/platform";
import { fragments, TipItem } from "./TipItem";

export const tipsFeedQuery = graphql(
  `
  query tipsFeed($input: TipsFeedInput!) {
    tipsFeed(input: $input) {
      tips { id ...TipItem }
      total
    }
  }
`,
  [fragments.tip],
);

/** What members tipped the signed-in instructor in one month. */
export const MonthlyTipsDataLayer = ({ navigation }: ScreenProps<"MonthlyTips">) => {
  const variables = useMonthInput();
  const { data, fetchMore, loading } = useQuery(tipsFeedQuery, { variables: { input: variables } });
  const { answer, ...state } = useLastAnswer(data?.tipsFeed, {
    filters: String(variables.timeRange.start),
    loading,
  });
  const tips = answer?.tips ?? [];
  const hasMore = tips.length < (answer?.total ?? 0);
  return (
    <MonthlyList
      {...state}
      data={tips}
      emptyText="No tips in selected month"
      hasMore={hasMore}
      initialNumToRender={isWeb ? 5000 : undefined}
      navigation={navigation}
      onFetchMore={generateFetchMore({ array: tips, fetchMore, hasMore, isLoading: loading, variables })}
      renderItem={({ item }) => <TipItem {...item} />}
      title="Tips"
    />
  );
};
