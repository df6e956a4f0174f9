import { KeyboardSpacer } from "@quorvale/device";
import { SectionList, View } from "react-native";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import { Friend, type FriendMode, type PeopleListEntry } from "../friend";
import type { FriendshipUpdate } from "../friendButton";
import { SectionHeader } from "../sectionHeader";
import { AddAllButton } from "./AddAllButton";
import { stylesheets } from "./Friends.styles";
import { getItemLayout, getSections } from "./Friends.utils";

type FriendsProps = Parameters<typeof getSections>[0] & {
  mode?: FriendMode;
  /** Called with the person whose row was pressed, whether the row is selected or not. */
  onSelectFriend?: (entry: PeopleListEntry) => void;
  /** Called after a friendship has changed. */
  onUpdate?: (update: FriendshipUpdate) => void;
  selectedUserIds?: readonly number[];
  /** Whether the section of members has a button that sends all of them a friend request. */
  showAddAllFriendsButton?: boolean;
};

const getPersonKey = ({ phoneNumber, user }: PeopleListEntry): string => String(user?.id ?? phoneNumber);

/**
 * A list of people, each with a friend button or a checkbox: `<Friends onQuorvale={users.map((user) => ({
 * user }))} onSelectFriend={({ user }) => …} />`.
 */
export const Friends = ({
  mode,
  onSelectFriend,
  onUpdate,
  selectedUserIds,
  showAddAllFriendsButton = false,
  ...people
}: FriendsProps) => {
  const themed = useThemeStyles(stylesheets);
  const sections = getSections(people);
  return (
    <SectionList
      contentContainerStyle={useBottomInsetStyle()}
      extraData={selectedUserIds}
      getItemLayout={getItemLayout}
      initialNumToRender={15}
      keyboardShouldPersistTaps="handled"
      keyExtractor={getPersonKey}
      ListFooterComponent={KeyboardSpacer}
      renderItem={({ index, item, section }) => (
        <Friend
          {...item}
          isLastListItem={index === section.data.length - 1}
          isSelected={item.user != null && selectedUserIds?.includes(item.user.id)}
          mode={mode}
          onSelect={onSelectFriend && (() => onSelectFriend(item))}
          onUpdate={onUpdate}
        />
      )}
      renderSectionHeader={({ section }) =>
        section.title ? (
          <View style={themed("header")}>
            <SectionHeader section={section} style={stylesheets.main.title} />
            {showAddAllFriendsButton && section.areMembers && section.data.length > 1 && (
              <AddAllButton entries={section.data} onUpdate={onUpdate} />
            )}
          </View>
        ) : null
      }
      sections={sections}
      style={stylesheets.main.list}
      windowSize={5}
    />
  );
};
