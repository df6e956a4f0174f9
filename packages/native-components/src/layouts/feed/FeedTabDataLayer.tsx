import { useState } from "react";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import type { ScreenProps } from "../../routes";
import { FeedTab } from "./FeedTab";
import type { TabName } from "./FeedTab.utils";

const userQuery = graphql(`
  query Feed_user($input: UserInput!) {
    user(input: $input) { id subscription { id } }
  }
`);

export const FeedTabDataLayer = ({ navigation }: ScreenProps<"Feed">) => {
  const [tab, setTab] = useState<TabName>("friends");
  const { data } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  return (
    <FeedTab
      hasNoPlan={data?.user?.subscription === null}
      navigation={navigation}
      onChangeTab={setTab}
      tab={tab}
    />
  );
};
