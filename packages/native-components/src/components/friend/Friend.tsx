import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { CheckMark } from "../checkMark";
import { ContactImage } from "../contactImage";
import { FriendButton, type FriendshipUpdate } from "../friendButton";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./Friend.styles";
import type { PeopleListEntry } from "./Friend.types";
import { getSubText } from "./Friend.utils";

/**
 * The purpose of a list of people. Rows have check marks for "multi-select", and friend buttons for the other
 * two.
 */
export type FriendMode = "add-friends" | "multi-select" | "single-select";

type FriendProps = PeopleListEntry & {
  /**
   * Whether the app is still checking if this person has an account. The row has no button during that time.
   */
  isIdentifying?: boolean;
  isLastListItem?: boolean;
  isSelected?: boolean;
  mode?: FriendMode;
  onSelect?: () => void;
  onUpdate?: (update: FriendshipUpdate) => void;
};

export const Friend = ({
  isIdentifying = false,
  isLastListItem = false,
  isSelected = false,
  mode = "add-friends",
  onSelect,
  onUpdate,
  ...entry
}: FriendProps) => {
  const themed = useThemeStyles(stylesheets);
  const { firstname, phoneNumber, user } = entry;
  const isMultiSelect = mode === "multi-select";
  const subText = getSubText(entry);
  return (
    <View style={themed(["row", isLastListItem && "rowLast"])}>
      <Touchable
        {...(isMultiSelect
          ? { accessibilityRole: "checkbox", "aria-checked": isSelected }
          : { activeOpacity: 1 })}
        disabled={!onSelect}
        onPress={onSelect}
        style={stylesheets.main.body}
      >
        <ContactImage
          firstname={firstname}
          lastname={entry.lastname}
          photo={entry.photo}
          size="medium"
          user={user}
        />
        <View style={stylesheets.main.texts}>
          <Text numberOfLines={1} style={stylesheets.main.name}>
            {getFullname(entry)}
          </Text>
          {subText && (
            <Text numberOfLines={2} style={stylesheets.main.details}>
              {subText}
            </Text>
          )}
        </View>
        {isMultiSelect && <CheckMark isChecked={isSelected} />}
      </Touchable>
      {/* Keep the button outside the row's touchable area. Screen readers can't find a button inside another
          one. */}
      {!isMultiSelect && !isIdentifying && (
        <FriendButton firstname={firstname} onPress={onUpdate} phoneNumber={phoneNumber} user={user} />
      )}
    </View>
  );
};
