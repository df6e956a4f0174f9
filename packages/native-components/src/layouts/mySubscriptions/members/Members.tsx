import { FlatList } from "react-native";
import { Icon } from "../../../components/icon";
import { ScreenFrame } from "../../../components/screenFrame";
import { Touchable } from "../../../components/touchable";
import { generateKeyExtractor } from "../../../graphql";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeColor, getThemeStyles, type Theme } from "../../../utilities/theme";
import type { Dependent } from "../MySubscriptions.operations";
import { GroupMemberItem } from "./GroupMemberItem";
import { stylesheets } from "./Members.styles";

type MembersProps = {
  authorizedUserId: number | null;
  /** One member leaves at a time. */
  isRemoving: boolean;
  members: readonly Dependent[];
  /** Absent when all seats are taken. */
  onAdd?: () => void;
  onClose: () => void;
  onRemove: (id: number) => void;
  theme?: Theme;
};

const MembersView = ({
  authorizedUserId,
  isRemoving,
  members,
  onAdd,
  onClose,
  onRemove,
  theme,
}: MembersProps) => (
  <ScreenFrame
    onPressBack={onClose}
    right={
      onAdd && (
        <Touchable
          aria-label="Add member"
          hitSlop={2}
          onPress={onAdd}
          style={getThemeStyles({ styleKeys: "add", stylesheets, theme })}
        >
          <Icon
            color={getThemeColor({ key: "screens.mySchedule.addBtnIcon", theme })}
            height={18}
            name="plus"
            width={18}
          />
        </Touchable>
      )
    }
    title="Manage Members"
  >
    <FlatList
      data={members}
      keyExtractor={generateKeyExtractor()}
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

export const Members = withTheme(MembersView);
