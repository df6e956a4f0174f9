/*
 * Lays out the settings screen: a profile card on top, then the sections that the caller passes
 * in. The component holds no state of its own. Each section's title goes to a section header and
 * each of its rows to a settings item, which calls the row's own handler when pressed.
 */
import { getFullname } from "@quorvale/core";
import { SectionList, View } from "react-native";
import { ScreenTitle } from "../../context/screenTitle";
import { generateKeyExtractor } from "../../graphql";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { RouteName } from "../../routes";
import { ContactImage } from "../contactImage";
import { ScreenFrame } from "../screenFrame";
import { SectionHeader } from "../sectionHeader";
import { Separator } from "../separator";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { ForwardArrow } from "./ForwardArrow";
import { SettingsItem } from "./SettingsItem";
import { stylesheets } from "./SettingsMenu.styles";
import type { SettingsSection } from "./SettingsMenu.utils";

/**
 * Leaves out the sections, which the component adds to its own props. A wrapper can thus take
 * these props from its caller and build the sections itself.
 */
export type SettingsMenuProps = {
  backupRouteName: RouteName;
  onPressProfile: () => void;
  /** The second line of the profile card, which says whose profile it opens. */
  profileText: string;
  /**
   * May be null or missing. The card is drawn in that case too, and the image and the name helper
   * receive the value as it is.
   */
  user?: {
    readonly firstname: string | null;
    readonly lastname: string | null;
    readonly photo: string | null;
  } | null;
};

/** More rows than any menu has, so that all of them are rendered at once. */
const ROW_COUNT = 40;

/**
 * Created once, outside the component, so that the list gets the same function on every render.
 */
const keyExtractor = generateKeyExtractor({ key: "title" });

export const SettingsMenu = ({
  backupRouteName,
  onPressProfile,
  profileText,
  sections,
  user,
}: SettingsMenuProps & { sections: readonly SettingsSection[] }) => {
  const bottomInsetStyle = useBottomInsetStyle();
  // The profile card is the list's header and not a view above it, so it scrolls away together
  // with the rows. The bottom inset is applied to the scrolled content for the same reason: the
  // space comes after the last row.
  return (
    <ScreenFrame backupRouteName={backupRouteName}>
      <ScreenTitle title="Settings" />
      <SectionList
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <Touchable onPress={onPressProfile} style={stylesheets.main.card}>
            <ContactImage user={user} />
            <View style={stylesheets.main.cardTexts}>
              <Text style={stylesheets.main.text}>{getFullname(user)}</Text>
              <Text style={stylesheets.main.hint}>{profileText}</Text>
            </View>
            <ForwardArrow />
          </Touchable>
        }
        contentContainerStyle={bottomInsetStyle}
        initialNumToRender={ROW_COUNT}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => <SettingsItem item={item} />}
        renderSectionHeader={({ section }) => <SectionHeader section={section} />}
        sections={sections}
      />
    </ScreenFrame>
  );
};
