import { useApolloClient } from "@apollo/client/react";
import { alert, useActionSheet } from "@quorvale/device";
import { useNavigation } from "@react-navigation/native";
import { networkOnly } from "../../graphql";
import { getMutationOutcome } from "../../graphql/useSendMutation";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useLoginGate } from "../../hooks/useLoginGate";
import { showErrorAlert } from "../../utilities/errors";
import { generateGoToRoute } from "../../utilities/navigation";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { FeedItem } from "./FeedItem";
import type { FeedEntry } from "./FeedItem.fragments";
import { entryQuery, type LatestEntry, reportMutation } from "./FeedItem.operations";

type FeedItemDataLayerProps = {
  /**
   * Whether the entry is on its own details screen. It then shows all comments, and a press doesn't open that
   * screen.
   */
  isDetailsScreen?: boolean;
  item: FeedEntry;
  /**
   * Called by the "Comment" button. By default, the button opens the details screen and focuses the comment
   * field.
   */
  onAddComment?: () => void;
};

const REPORT_OPTIONS = {
  cancelButtonIndex: 1,
  destructiveButtonIndex: 0,
  options: ["Report this Post", "Cancel"],
};

export const FeedItemDataLayer = ({
  isDetailsScreen = false,
  item,
  onAddComment,
}: FeedItemDataLayerProps) => {
  // Use the client's `mutate` function instead of mutation hooks. A feed has many entries, and each would
  // need several hooks.
  const client = useApolloClient();
  const navigation = useNavigation();
  const requireLogin = useLoginGate();
  const { showActionSheetWithOptions } = useActionSheet();
  const { id } = item;
  const generateShowDetails = (openAddComment?: true) =>
    generateGoToRoute({
      navigation,
      params: { id, ...(openAddComment && { openAddComment }) },
      routeName: "FeedDetails",
    });
  const [report, isReporting] = useExclusiveAction(async () => {
    const variables = { input: { id } };
    const { error } = await sendAndVerify({
      isApplied: ({ isReported }: LatestEntry) => isReported ?? false,
      refetch: () => client.query({ ...networkOnly, query: entryQuery, variables }),
      send: async () => getMutationOutcome(await client.mutate({ mutation: reportMutation, variables })),
    });
    if (error) showErrorAlert(error);
  });
  const confirmReport = () =>
    alert(
      "",
      "Would you like to report this post?",
      [
        { style: "destructive", text: "No" },
        { onPress: () => void report(), text: "Yes" },
      ],
      { cancelable: false },
    );
  const openOptions = () =>
    showActionSheetWithOptions(REPORT_OPTIONS, (index) => {
      if (index === REPORT_OPTIONS.destructiveButtonIndex) confirmReport();
    });
  return (
    <FeedItem
      isDetailsScreen={isDetailsScreen}
      isReporting={isReporting}
      item={item}
      onAddComment={onAddComment ?? generateShowDetails(true)}
      onOpenOptions={() => requireLogin(openOptions)}
      onPress={isDetailsScreen ? undefined : generateShowDetails()}
    />
  );
};
