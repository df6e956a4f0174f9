import { alert } from "@quorvale/device";
import { useState } from "react";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useUnconfirmedCancellation } from "../../hooks/useUnconfirmedCancellation";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { resetTo } from "../../utilities/navigation";
import { isPlanCancelled } from "../../utilities/plans";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { AddMember } from "./addMember";
import { Legacy } from "./Legacy";
import { MySubscriptions } from "./MySubscriptions";
import { cancelMutation, userQuery } from "./MySubscriptions.operations";
import { type Cancellation, getPlanDetails } from "./MySubscriptions.utils";
import { Members } from "./members";

type MySubscriptionsDataLayerProps = ScreenProps<"MySubscriptions"> & { loadUser?: () => Promise<void> };

/** The pages for the manager of a group plan, which the API calls a legacy plan. */
type LegacyMode = "PLAN" | "MEMBERS" | "ADD_MEMBER";

export const MySubscriptionsDataLayer = ({ loadUser, navigation }: MySubscriptionsDataLayerProps) => {
  const [legacyMode, setLegacyMode] = useState<LegacyMode>("PLAN");
  const { accessFlags } = useAccessFlags();
  const { data, loading, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const { retained: user, ...state } = useRetainedData(data?.user, { loading });
  const [cancelSubscription] = useSendMutation(cancelMutation);
  const unconfirmedCancellation = useUnconfirmedCancellation();

  const returnToExplore = async () => {
    await loadUser?.();
    // Doesn't navigate if the member has already left this screen.
    if (navigation.isFocused()) resetTo({ navigation, routeName: "Explore" });
  };
  const [onCancel, isCancelling] = useExclusiveAction(async (input: Cancellation) => {
    const { error } = await unconfirmedCancellation.send(user?.subscription, () =>
      sendAndVerify({
        isApplied: isPlanCancelled,
        refetch,
        send: () => cancelSubscription({ input }),
      }),
    );
    if (error) {
      showErrorAlert(error, "There was an error while trying to cancel your subscription.", "");
      return;
    }
    alert(
      "Done",
      "Subscription cancelled successfully.",
      [{ onPress: () => void returnToExplore(), text: "Okay" }],
      { cancelable: false },
    );
  });

  if (!user) {
    return (
      <ScreenFrame backupRouteName="Settings" title="Manage Subscription">
        <AsyncContent {...state}>{null}</AsyncContent>
      </ScreenFrame>
    );
  }
  const plan = getPlanDetails(user);
  const { dependents, legacyPlanSize } = user;
  const pageProps = { ...plan, isCancelling, onCancel };
  if (!plan.isOwner) {
    return (
      <MySubscriptions
        {...pageProps}
        navigation={navigation}
        shouldHideVirtualPlan={accessFlags.includes("HIDE_VIRTUAL_PLAN")}
      />
    );
  }
  if (legacyMode === "MEMBERS") {
    return (
      <Members
        dependents={dependents ?? []}
        legacyPlanSize={legacyPlanSize ?? 0}
        onAdd={() => setLegacyMode("ADD_MEMBER")}
        onClose={() => setLegacyMode("PLAN")}
      />
    );
  }
  if (legacyMode === "ADD_MEMBER") {
    return <AddMember onClose={() => setLegacyMode("MEMBERS")} />;
  }
  return (
    <Legacy
      {...pageProps}
      legacyPlanSize={legacyPlanSize ?? 0}
      onManageMembers={() => setLegacyMode("MEMBERS")}
    />
  );
};
