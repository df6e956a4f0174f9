import { alert } from "@quorvale/device";
import { useSendMutation } from "../../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../../hooks/member";
import { useBackHandler } from "../../../hooks/useBackHandler";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../../utilities/errors";
import { sendAndVerify } from "../../../utilities/unconfirmedRequests";
import {
  type Dependent,
  type Member,
  removeGroupDependentMutation,
  userQuery,
} from "../MySubscriptions.operations";
import { Members } from "./Members";
import { sortMembers } from "./Members.utils";

type MembersDataLayerProps = {
  dependents: readonly Dependent[];
  /** The number of seats in the group plan. */
  legacyPlanSize: number;
  onAdd: () => void;
  onClose: () => void;
};

export const MembersDataLayer = ({ dependents, legacyPlanSize, onAdd, onClose }: MembersDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  useBackHandler(true, onClose);
  const { refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const [removeGroupDependent] = useSendMutation(removeGroupDependentMutation);
  const [removeMember, isRemoving] = useExclusiveAction(async (dependentId: number) => {
    const { error } = await sendAndVerify({
      isApplied: (manager: Member) => manager.dependents?.every(({ id }) => id !== dependentId) ?? false,
      refetch,
      send: () => removeGroupDependent({ input: { dependentId } }),
    });
    if (error) showErrorAlert(error, "Oops!!", "Something went wrong");
  });
  const confirmRemoval = (dependentId: number) =>
    alert(
      "Remove user",
      "This user will no longer be able to Check In to Quorvale venues",
      [
        { style: "cancel", text: "Nevermind" },
        { onPress: () => void removeMember(dependentId), style: "destructive", text: "Remove" },
      ],
      { cancelable: true },
    );
  return (
    <Members
      authorizedUserId={authorizedUserId}
      isRemoving={isRemoving}
      members={sortMembers({ authorizedUserId, dependents })}
      onAdd={dependents.length < legacyPlanSize ? onAdd : undefined}
      onClose={onClose}
      onRemove={confirmRemoval}
    />
  );
};
