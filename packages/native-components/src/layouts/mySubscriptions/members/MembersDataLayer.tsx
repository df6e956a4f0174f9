import { useApolloClient } from "@apollo/client/react";
import { alert } from "@quorvale/device";
import { useSendMutation } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useOnePress } from "../../../hooks/useOnePress";
import { tellFailure } from "../../../utilities/failures";
import { type Dependent, removeGroupDependentMutation } from "../MySubscriptions.operations";
import { Members } from "./Members";
import { sortMembers } from "./Members.utils";

type MembersDataLayerProps = {
  dependents: readonly Dependent[];
  /** The seats of the group. */
  legacyPlanSize: number;
  onAdd: () => void;
  onClose: () => void;
};

export const MembersDataLayer = ({ dependents, legacyPlanSize, onAdd, onClose }: MembersDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const client = useApolloClient();
  const [removeGroupDependent] = useSendMutation(removeGroupDependentMutation);
  const [remove, isRemoving] = useOnePress(async (dependentId: number) => {
    const { error } = await removeGroupDependent({ input: { dependentId } });
    if (!error) return;
    tellFailure(error, "Oops!!", "Something went wrong");
    // Only the answer may have been lost.
    await client.refetchQueries({ include: ["MySubscriptions_userQuery"] });
  });
  const confirmRemoval = (dependentId: number) =>
    alert(
      "Remove user",
      "This user will no longer be able to Check In to Quorvale venues",
      [
        { style: "cancel", text: "Nevermind" },
        { onPress: () => void remove(dependentId), style: "destructive", text: "Remove" },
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
