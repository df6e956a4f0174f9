import { getFullname } from "@quorvale/core";
import { type ComponentRef, useEffect, useRef, useState } from "react";
import { Animated, ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { ContactImage } from "../contactImage";
import type { FriendPerson } from "../friend";
import { Icon } from "../icon";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { OPEN_HEIGHT, stylesheets } from "./SelectedContacts.styles";

type SelectedContactsProps = {
  /** Whether the row shows people who can be added. By default, it shows people who can be removed. */
  isAddMode?: boolean;
  onAdd?: () => void;
  /** Called with the person whom the user presses. In add mode, this is the person to add. */
  onRemove: (person: FriendPerson) => void;
  selectedContacts: readonly FriendPerson[];
  /** Whether to show an "Add people" button in front of the people. */
  showAdd?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row of selected people. It slides open for the first person and closes after the last one is removed. */
export const SelectedContacts = ({
  isAddMode = false,
  onAdd,
  onRemove,
  selectedContacts,
  showAdd = false,
  style,
}: SelectedContactsProps) => {
  const themed = useThemeStyles(stylesheets);
  const [height] = useState(() => new Animated.Value(0));
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const count = selectedContacts.length;
  const previousCount = useRef(count);
  const isOpen = showAdd || count > 0;

  useEffect(() => {
    Animated.timing(height, {
      duration: 250,
      toValue: isOpen ? OPEN_HEIGHT : 0,
      useNativeDriver: false,
    }).start();
  }, [height, isOpen]);

  useEffect(() => {
    const hasGrown = count > previousCount.current;
    previousCount.current = count;
    if (!hasGrown) return;
    const timer = setTimeout(() => list.current?.scrollToEnd({ animated: true }));
    return () => clearTimeout(timer);
  }, [count]);

  return (
    <Animated.View style={[stylesheets.main.container, style, { height }]}>
      <ScrollView
        contentContainerStyle={stylesheets.main.content}
        horizontal
        keyboardShouldPersistTaps="handled"
        ref={list}
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
      >
        {showAdd && (
          <Touchable aria-label="Add people" onPress={onAdd} style={themed("add")}>
            <Icon name="accountPlusOutlined" />
          </Touchable>
        )}
        {selectedContacts.map((person) => (
          <Touchable
            activeOpacity={0.9}
            aria-label={`${isAddMode ? "Add" : "Remove"} ${getFullname(person)}`}
            key={person.id}
            onPress={() => onRemove(person)}
            style={stylesheets.main.entry}
          >
            <ContactImage size="large" user={person} />
            <Text numberOfLines={1} style={stylesheets.main.name}>
              {getFullname(person)}
            </Text>
            <View style={themed("badge")}>
              <Icon height={12} name={isAddMode ? "plus" : "close"} width={12} />
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </Animated.View>
  );
};
