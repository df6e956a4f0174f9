import { getFullname } from "@quorvale/core";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useDeepLinking } from "../../hooks/useDeepLinking";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showCopiedAlert } from "../../utilities/device";
import { DEEP_LINK_ROUTES } from "../../utilities/platform";
import { getInstructorPageUrl } from "../../utilities/urls";
import { useLatestFollowers } from "./Followers";
import { InstructorDashboard } from "./InstructorDashboard";
import { fragments, hasMissingInfo } from "./missingInfo";

export const userQuery = graphql(
  `
  query InstructorDashboard_userQuery($input: UserInput!) {
    user(input: $input) {
      id
      instructor { id hasValidPayoutAccount isApproved }
      ...MissingInfo
    }
  }
`,
  [fragments.user],
);

/** The start screen of instructors, with their audience and the results of the current month. */
export const InstructorDashboardDataLayer = ({ navigation }: ScreenProps<"InstructorDashboard">) => {
  const { data, loading } = useMemberQuery(userQuery);
  const followers = useLatestFollowers();
  const { retained: user, hasFailed, isLoading } = useRetainedData(data?.user, { loading });
  const { hasValidPayoutAccount, id, isApproved, urlSlug } = user?.instructor ?? {};
  const { copyUrlToClipboard } = useDeepLinking({
    description: "Open link to view details",
    // Without a `urlSlug`, the instructor has no public page to link to.
    id: urlSlug ? id : null,
    onCopiedToClipboard: () => showCopiedAlert("Copied to clipboard"),
    payload: { instructorId: id },
    route: DEEP_LINK_ROUTES.instructorProfile,
    title: getFullname({ user }),
    webUrl: getInstructorPageUrl(urlSlug),
  });
  return (
    <InstructorDashboard
      copyUrlToClipboard={copyUrlToClipboard}
      followers={followers}
      hasFailed={hasFailed}
      hasNoLink={!isLoading && !urlSlug}
      hasValidPayoutAccount={hasValidPayoutAccount ?? false}
      isApproved={isApproved ?? true}
      isLoading={isLoading}
      isMissingInfo={hasMissingInfo({ user }) ?? false}
      navigation={navigation}
    />
  );
};
