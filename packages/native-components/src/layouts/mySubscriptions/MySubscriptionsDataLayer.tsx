import { alert } from "@quorvale/device";
import { useState } from "react";
import { FirstAnswer } from "../../components/firstAnswer";
import { ScreenFrame } from "../../components/screenFrame";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useLostCancellation } from "../../hooks/useLostCancellation";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { generateReset } from "../../utilities/navigation";
import { getIsCancelled } from "../../utilities/plans";
import { AddMember } from "./addMember";
import { Legacy } from "./legacy";
import { MySubscriptions } from "./MySubscriptions";
import { cancelMutation, userQuery } from "./MySubscriptions.operations";
import { type Cancellation, getPlanValues } from "./MySubscriptions.utils";
import { Members } from "./members";

type MySubscriptionsDataLayerProps = ScreenProps<"MySubscriptions"> & { loadUser?: () => Promise<void> };

/** The pages of whoever manages a group plan. */
type LegacyMode = "PLAN" | "MEMBERS" | "ADD_MEMBER";

export const MySubscriptionsDataLayer = ({ loadUser, navigation }: MySubscriptionsDataLayerProps) => {
  const [legacyMode, setLegacyMode] = useState<LegacyMode>("PLAN");
  const { accessFlags } = useAccessFlags();
  const { data, loading, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const { answer: user, ...state } = useLastAnswer(data?.user, { loading });
  const [cancelSubscription] = useSendMutation(cancelMutation);
  const lostCancellation = useLostCancellation();

  const handleOkay = async () => {
    await loadUser?.();
    // Whoever has left meanwhile stays where they are.
    if (navigation.isFocused()) generateReset({ navigation, routeName: "Explore" })();
  };
  const [onCancel, isCancelling] = useOnePress(async (input: Cancellation) => {
    const { error } = await lostCancellation.send(user?.subscription, () =>
      sendAndCheck({
        getIsDone: getIsCancelled,
        refetch,
        send: () => cancelSubscription({ input }),
      }),
    );
    if (error) {
      tellFailure(error, "There was an error while trying to cancel your subscription.", "");
      return;
    }
    alert(
      "Done",
      "Subscription cancelled successfully.",
      [{ onPress: () => void handleOkay(), text: "Okay" }],
      { cancelable: false },
    );
  });

  if (!user) {
    return (
      <ScreenFrame backupRouteName="Settings" title="Manage Subscription">
        <FirstAnswer {...state}>{null}</FirstAnswer>
      </ScreenFrame>
    );
  }
  const plan = getPlanValues(user);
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
      manageMembers={() => setLegacyMode("MEMBERS")}
    />
  );
};
