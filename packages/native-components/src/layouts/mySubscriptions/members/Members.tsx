import { FlatList } from "react-native";
import { AddButton } from "../../../components/addButton";
import { ScreenFrame } from "../../../components/screenFrame";
import { useBottomInsetStyle } from "../../../hooks/useBottomInsetStyle";
import type { Dependent } from "../MySubscriptions.operations";
import { GroupMemberItem } from "./GroupMemberItem";

type MembersProps = {
  authorizedUserId: number | null;
  /** Whether a member is being removed. Only one member can be removed at a time. */
  isRemoving: boolean;
  members: readonly Dependent[];
  /** Undefined if the plan has no free seats. */
  onAdd?: () => void;
  onClose: () => void;
  onRemove: (id: number) => void;
};

export const Members = ({
  authorizedUserId,
  isRemoving,
  members,
  onAdd,
  onClose,
  onRemove,
}: MembersProps) => (
  <ScreenFrame
    onPressBack={onClose}
    right={onAdd && <AddButton aria-label="Add member" iconSize={18} onPress={onAdd} />}
    title="Manage Members"
  >
    <FlatList
      contentContainerStyle={useBottomInsetStyle()}
      data={members}
      renderItem={({ item }) => (
        <GroupMemberItem
          {...item}
          isOwner={item.id === authorizedUserId}
          isRemoving={isRemoving}
          onRemove={() => onRemove(item.id)}
        />
      )}
      showsVerticalScrollIndicator={false}
    />
  </ScreenFrame>
);
