import dayjs from "dayjs";
import { ScrollView, View } from "react-native";
import { useBottomInsetStyle } from "../../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../../hooks/useTheme";
import { Button } from "../../button";
import { CloseButton } from "../../closeButton";
import type { FriendPerson } from "../../friend";
import { Icon } from "../../icon";
import { ScreenFrame } from "../../screenFrame";
import { SelectedContacts } from "../../selectedContacts";
import { Text } from "../../text";
import { Touchable } from "../../touchable";
import { COMMENT_PLACEHOLDER } from "../comments/Comments";
import { getVisibilityText } from "../privacy/Privacy";
import type { StepProps } from "../steps";
import { Activity } from "./activity";
import { stylesheets } from "./Landing.styles";
import { Mood } from "./mood";
import { CheckinPhotoPicker } from "./photo";
import { Section, SectionTitle } from "./Section";

type LandingProps = StepProps & {
  isPrivate: boolean;
  isPublishing: boolean;
  /** Whether a photo is still being sent. The visit can't be published before the photo is saved. */
  isUploading: boolean;
  onAddUser: (user: FriendPerson) => void;
  onChangePhoto: (photo: string | null) => Promise<void>;
  onClose: () => void;
  onRemoveUser: (user: FriendPerson) => void;
  onSave: () => void;
  /** The other attendees of the class who aren't tagged yet. */
  untaggedAttendees: readonly FriendPerson[];
  tagged: readonly FriendPerson[];
};

const { main } = stylesheets;

export const Landing = ({
  isPrivate,
  isPublishing,
  isUploading,
  onAddUser,
  onChangePhoto,
  onClose,
  onRemoveUser,
  onSave,
  untaggedAttendees,
  setScreen,
  tagged,
  visit,
}: LandingProps) => {
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  return (
    <ScreenFrame left={<CloseButton disabled={isPublishing} onPress={onClose} />} title="Activity Details">
      <ScrollView style={main.body}>
        <Section>
          <Mood visit={visit} />
        </Section>
        <Section>
          {visit.class ? (
            <>
              <SectionTitle title="YOU ATTENDED" />
              <View style={main.sectionContent}>
                <Text style={main.className}>{visit.class.name}</Text>
                {visit.class.startTime !== null && (
                  <Text style={main.classTime}>
                    {dayjs.unix(visit.class.startTime).format("h:mma [on] dddd")}
                  </Text>
                )}
              </View>
            </>
          ) : (
            <Activity onOtherActivity={() => setScreen("ACTIVITY_PICKER")} visit={visit} />
          )}
        </Section>
        <Section>
          <Touchable onPress={() => setScreen("COMMENTS")}>
            <SectionTitle title="COMMENTS" />
            <View style={main.sectionContent}>
              <Text style={[main.commentsText, !visit.comment && main.commentsPlaceholder]}>
                {visit.comment || COMMENT_PLACEHOLDER}
              </Text>
            </View>
          </Touchable>
        </Section>
        <Section>
          <SectionTitle title="WHO DID YOU GO WITH" />
          <SelectedContacts
            onAdd={() => setScreen("TAGGED_FRIENDS")}
            onRemove={onRemoveUser}
            selectedContacts={tagged}
            showAdd
          />
          {untaggedAttendees.length > 0 && (
            <>
              <SectionTitle style={main.attendeesSectionTitle} title="CHECKED IN ON QUORVALE" />
              <SelectedContacts isAddMode onRemove={onAddUser} selectedContacts={untaggedAttendees} />
            </>
          )}
        </Section>
        <Section>
          <SectionTitle title="ADD PHOTO TO YOUR VISIT" />
          <View style={main.sectionContent}>
            <CheckinPhotoPicker
              checkinPhoto={visit.photos?.[0]}
              isUploading={isUploading}
              onChange={onChangePhoto}
            />
          </View>
        </Section>
        <Section>
          <Touchable onPress={() => setScreen("PRIVACY")} style={[main.sectionContent, main.visibleSection]}>
            <Text style={main.visibleText}>{getVisibilityText(isPrivate)}</Text>
            <Icon name="chevronRight" />
          </Touchable>
        </Section>
      </ScrollView>
      <View style={themed("saveSection", bottomInsetStyle)}>
        <View style={main.saveSectionInner}>
          <Button
            color="pink"
            disabled={isPublishing || isUploading}
            isFullWidth
            onPress={onSave}
            size="large"
          >
            Save Activity
          </Button>
        </View>
      </View>
    </ScreenFrame>
  );
};
