import { useApolloClient } from "@apollo/client/react";
import { alert } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { useState } from "react";
import { useSendMutation } from "../../../graphql";
import { useOnePress } from "../../../hooks/useOnePress";
import { addGroupDependentMutation } from "../MySubscriptions.operations";
import { AddMember } from "./AddMember";
import { handleError } from "./AddMember.utils";

export const AddMemberDataLayer = ({ onClose }: { onClose: () => void }) => {
  const client = useApolloClient();
  const [email, setEmail] = useState("");
  const isMounted = useIsMounted();
  const [addGroupDependent] = useSendMutation(addGroupDependentMutation);
  const [onAdd, isAdding] = useOnePress(async () => {
    const { error } = await addGroupDependent({ input: { dependentEmail: email } });
    if (error) {
      handleError(error);
      // Only the answer may have been lost.
      await client.refetchQueries({ include: ["MySubscriptions_userQuery"] });
      return;
    }
    alert("User successfully added", `We’ve added the user ${email} to your group plan.`);
    // Whoever has left meanwhile may be typing the next address.
    if (isMounted.current) onClose();
  });
  return (
    <AddMember
      email={email}
      isAdding={isAdding}
      onAdd={() => void onAdd()}
      onClose={onClose}
      setEmail={setEmail}
    />
  );
};
