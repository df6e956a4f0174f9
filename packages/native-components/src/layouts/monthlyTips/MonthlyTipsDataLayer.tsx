import { MonthlyList, useSelectedMonthInput } from "../../components/monthlyList";
import { graphql } from "../../graphql";
import { usePagedFeed } from "../../hooks/usePagedFeed";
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

/** The tips that the signed-in instructor received in the selected month. */
export const MonthlyTipsDataLayer = () => {
  const input = useSelectedMonthInput();
  const feed = usePagedFeed(tipsFeedQuery, {
    filters: String(input.timeRange.start),
    getFeed: ({ tipsFeed }) => tipsFeed,
    getRows: ({ tips }) => tips,
    variables: { input },
  });
  return (
    <MonthlyList
      {...feed}
      emptyText="No tips in selected month"
      initialNumToRender={isWeb ? 5000 : undefined}
      renderItem={({ item }) => <TipItem {...item} />}
      title="Tips"
    />
  );
};
