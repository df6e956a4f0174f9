import type { RetainedData } from "../../../hooks/useRetainedData";
import { AsyncContent } from "../../asyncContent";
import { type FriendPerson, Friends } from "../../friends";
import { ScreenFrame } from "../../screenFrame";
import { Search } from "../../search";
import { SelectedContacts } from "../../selectedContacts";

type TaggedFriendsProps = {
  friends: RetainedData<readonly FriendPerson[]>;
  isSaving: boolean;
  onBack: () => void;
  onChangeSearch: (search: string) => void;
  onSelectUser: (user: FriendPerson) => void;
  search: string;
  taggedFriends: readonly FriendPerson[];
};

export const TaggedFriends = ({
  friends: { retained, hasFailed, isLoading },
  isSaving,
  onBack,
  onChangeSearch,
  onSelectUser,
  search,
  taggedFriends,
}: TaggedFriendsProps) => (
  <ScreenFrame
    onPressBack={onBack}
    onPressRight={onBack}
    right="DONE"
    rightIsDisabled={isSaving}
    title="Tag Friends"
  >
    <Search onChangeSearch={onChangeSearch} search={search} />
    <SelectedContacts onRemove={onSelectUser} selectedContacts={taggedFriends} />
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      <Friends
        mode="multi-select"
        onQuorvale={(retained ?? []).map((user) => ({ user }))}
        onSelectFriend={({ user }) => user && onSelectUser(user)}
        selectedUserIds={taggedFriends.map(({ id }) => id)}
        shouldSort
        showHeaders={false}
      />
    </AsyncContent>
  </ScreenFrame>
);
