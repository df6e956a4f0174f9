import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useThemeStyles } from "../../../hooks/useTheme";
import type { Dependent } from "../MySubscriptions.operations";
import { stylesheets } from "./Members.styles";

type GroupMemberItemProps = Dependent & {
  isOwner: boolean;
  isRemoving: boolean;
  onRemove: () => void;
};

const { email: emailStyle, faded, remove, texts } = stylesheets.main;

export const GroupMemberItem = ({
  email,
  firstname,
  isOwner,
  isRemoving,
  lastname,
  onRemove,
}: GroupMemberItemProps) => {
  const themed = useThemeStyles(stylesheets);
  const name = getFullname({ user: { firstname, lastname } });
  return (
    <View style={themed("row")}>
      <View style={texts}>
        <Text numberOfLines={1} size="body1">
          {name}
        </Text>
        <Text numberOfLines={1} size="footnote" style={emailStyle}>
          {email}
        </Text>
      </View>
      {isOwner ? (
        <Text size="body2" style={faded}>
          Owner
        </Text>
      ) : (
        <Touchable aria-label={`Remove ${name}`} hitSlop={14} isSending={isRemoving} onPress={onRemove}>
          <Text size="body2" style={remove}>
            Remove
          </Text>
        </Touchable>
      )}
    </View>
  );
};
