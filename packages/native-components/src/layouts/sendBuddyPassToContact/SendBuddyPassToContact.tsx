import { KeyboardSpacer } from "@quorvale/device";
import { SectionList, View } from "react-native";
import { buddyIcon } from "../../assets/buddyPasses";
import { Button } from "../../components/button";
import { NoResults } from "../../components/infoScreen";
import { NoContactsAccess } from "../../components/noContactsAccess";
import { Picture } from "../../components/picture";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import { SectionHeader } from "../../components/sectionHeader";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import { type ContactEntry, getContactSections } from "../../utilities/contacts";
import { Contact } from "./contact";
import { stylesheets } from "./SendBuddyPassToContact.styles";

type SendBuddyPassToContactProps = {
  countRemaining: number | undefined;
  /** Null until the contacts have loaded. */
  entries: readonly ContactEntry[] | null;
  /** Whether the app isn't allowed to read the contacts. */
  hasNoAccess: boolean;
  onBack: () => void;
  onSelect: (phoneNumber: string) => void;
  /** Null until a contact is selected, and while a pass is being sent. */
  onSend: (() => void) | null;
  search: string;
  selectedPhoneNumber: string | null;
  setSearch: (search: string) => void;
};

const { count, list, search: searchStyle } = stylesheets.main;

export const SendBuddyPassToContact = ({
  countRemaining,
  entries,
  hasNoAccess,
  onBack,
  onSelect,
  onSend,
  search,
  selectedPhoneNumber,
  setSearch,
}: SendBuddyPassToContactProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame
      left="CANCEL"
      onPressLeft={onBack}
      title={
        <View
          aria-label={countRemaining === undefined ? undefined : `${countRemaining} left`}
          style={themed("pill")}
        >
          <Picture height={21} source={buddyIcon} width={21} />
          {countRemaining !== undefined && <Text style={count}>{countRemaining}</Text>}
        </View>
      }
    >
      {hasNoAccess ? (
        <NoContactsAccess purpose="send a buddy pass" />
      ) : (
        <>
          <Search onChangeSearch={setSearch} search={search} style={searchStyle} />
          <SectionList
            extraData={selectedPhoneNumber}
            // Starts with few rows, because each one sends a query for its phone number.
            initialNumToRender={2}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ phoneNumber }) => phoneNumber}
            ListEmptyComponent={entries ? <NoResults /> : undefined}
            renderItem={({ item }) => (
              <Contact {...item} isSelected={item.phoneNumber === selectedPhoneNumber} onSelect={onSelect} />
            )}
            renderSectionHeader={({ section }) => <SectionHeader section={section} />}
            sections={getContactSections(entries ?? [])}
            showsVerticalScrollIndicator={false}
            style={list}
          />
        </>
      )}
      <View style={themed("bar", useBottomInsetStyle())}>
        <Button color="pink" disabled={!onSend} onPress={onSend ?? undefined} size="large">
          Send 1 Buddy Pass
        </Button>
      </View>
      <KeyboardSpacer />
    </ScreenFrame>
  );
};
