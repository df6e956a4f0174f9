import { alert } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { useState } from "react";
import { useSendMutation } from "../../../graphql";
import { useMemberQuery } from "../../../hooks/member";
import { useBackHandler } from "../../../hooks/useBackHandler";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import { sendAndVerify } from "../../../utilities/unconfirmedRequests";
import { addGroupDependentMutation, userQuery } from "../MySubscriptions.operations";
import { AddMember } from "./AddMember";
import { hasGroupMember, showAddMemberError } from "./AddMember.utils";

export const AddMemberDataLayer = ({ onClose }: { onClose: () => void }) => {
  const [typedEmail, setEmail] = useState("");
  const email = typedEmail.trim();
  const isMounted = useIsMounted();
  useBackHandler(true, onClose);
  const { refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const [addGroupDependent] = useSendMutation(addGroupDependentMutation);
  const [onAdd, isAdding] = useExclusiveAction(async () => {
    const { error } = await sendAndVerify({
      isApplied: (manager) => hasGroupMember(manager, email),
      refetch,
      send: () => addGroupDependent({ input: { dependentEmail: email } }),
    });
    if (error) return showAddMemberError(error);
    alert("User successfully added", `We’ve added the user ${email} to your group plan.`);
    // Doesn't close the page if the manager has already left it. They may have opened it again, and be
    // typing.
    if (isMounted.current) onClose();
  });
  return (
    <AddMember
      email={typedEmail}
      isAdding={isAdding}
      onAdd={() => void onAdd()}
      onClose={onClose}
      setEmail={setEmail}
    />
  );
};
