/*
 * Lets the member choose who checks in: themselves, people from their group plan, or both. The
 * query supplies the rows, while the selection lives in the parent and so survives a change of
 * step. "DONE" combines both parts of the selection into a `Party` and sends it.
 */
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import { AsyncContent } from "../asyncContent";
import { type FriendPerson, Friends } from "../friends";
import type { Party, StepProps } from "./Checkin.types";
import { StepFrame } from "./StepFrame";

const userQuery = graphql(`
  query userQuery($input: UserInput!) {
    user(input: $input) {
      id
      dependents { id firstname lastname photo }
      firstname
      lastname
      photo
    }
  }
`);

type SelectDependentsDataLayerProps = Pick<StepProps, "onClose"> & {
  checkinIsLoading: boolean;
  onCheckin: (party: Party) => void;
  /**
   * True if the member has unticked their own row.
   */
  onlyDependents: boolean;
  selectDependents: (person: FriendPerson) => void;
  selectedDependents: readonly FriendPerson[];
  setOnlyDependents: (onlyDependents: boolean) => void;
};

export const SelectDependentsDataLayer = ({
  checkinIsLoading,
  onCheckin,
  onClose,
  onlyDependents,
  selectDependents,
  selectedDependents,
  setOnlyDependents,
}: SelectDependentsDataLayerProps) => {
  const { data, loading } = useMemberQuery(userQuery);
  const { retained: member, ...state } = useRetainedData(data?.user, { loading });
  // These ids leave out the member, who is tracked by `onlyDependents` instead.
  const dependentIds = selectedDependents.map(({ id }) => id);
  return (
    <StepFrame
      checkinIsLoading={checkinIsLoading}
      onClose={onClose}
      onPressRight={() => onCheckin({ dependents: selectedDependents, onlyDependents })}
      right="DONE"
      rightIsDisabled={checkinIsLoading}
      title="Choose People"
    >
      <AsyncContent {...state}>
        {member && (
          <Friends
            mode="multi-select"
            onQuorvale={[member, ...(member.dependents ?? [])].map((user) => ({ user }))}
            onSelectFriend={({ user }) => {
              // The member's own row toggles the flag, and the other rows toggle an entry in
              // `selectedDependents`. For example, if member 1 and dependent 3 are ticked, the
              // list gets the ids `[1, 3]`. A press on the member's row sets `onlyDependents` to
              // true and leaves `[3]`.
              if (user?.id === member.id) setOnlyDependents(!onlyDependents);
              else if (user) selectDependents(user);
            }}
            selectedUserIds={onlyDependents ? dependentIds : [member.id, ...dependentIds]}
            shouldSort
            showHeaders={false}
          />
        )}
      </AsyncContent>
    </StepFrame>
  );
};
