/*
 * Gathers what the offer needs. The access flags decide whether it sells a subscription or a plan
 * and which screen "View Plans" opens, and the member query tells whether the free trial is used
 * up.
 */
import { useNavigation } from "@react-navigation/native";
import { graphql } from "../../../../graphql";
import { useMemberQuery } from "../../../../hooks/member";
import { useAccessFlags } from "../../../../hooks/useAccessFlags";
import { generateGoToRoute } from "../../../../utilities/navigation";
import type { TopClass } from "../Top.fragments";
import { Offer } from "./Offer";

const userQuery = graphql(`
  query Offer_user($input: UserInput!) {
    user(input: $input) { id hasTrialedPreviously }
  }
`);

export const OfferDataLayer = ({ instructor2 }: Pick<TopClass, "instructor2">) => {
  const { accessFlags, isLoading } = useAccessFlags();
  // "cache-first" asks the server only if the Apollo cache can't answer. As long as the result has
  // no user, the trial counts as offered.
  const { data } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const navigation = useNavigation();
  const viewPlans = accessFlags.includes("HIDE_VIRTUAL_PLAN")
    ? generateGoToRoute({ navigation, routeName: "TesvaraVenuePass" })
    : generateGoToRoute({
        navigation,
        params: { instructorId: instructor2?.id },
        routeName: "Subscriptions",
      });
  return (
    <Offer
      hasInstructorSubscriptions={accessFlags.includes("INSTRUCTOR_SUBSCRIPTIONS")}
      instructor2={instructor2}
      isLoading={isLoading}
      isTrialOffered={!data?.user?.hasTrialedPreviously}
      viewPlans={viewPlans}
    />
  );
};
