/*
 * Lays out the instructor's page of a class: a scrolling list of people under the class card, and
 * a footer with the ways to broadcast. The data layer supplies the data and the state that depends
 * on the time, while the helpers in the utils file turn these into list sections and studio
 * access. The footer stays below the list instead of scrolling with it, and disappears once the
 * live stream has ended.
 */
import { SectionList, View } from "react-native";
import { ActionButton } from "../../components/actionButton";
import { ClassInstanceCard } from "../../components/classInstanceCard";
import { ContainedButton } from "../../components/containedButton";
import { OutlinedButton } from "../../components/outlinedButton";
import { SectionHeader } from "../../components/sectionHeader";
import { Text } from "../../components/text";
import { useThemeStyles } from "../../hooks/useTheme";
import { hasClassPage } from "../../utilities/classes";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import type { ManagedClass, Person } from "./InstructorEventProfile.operations";
import { stylesheets } from "./InstructorEventProfile.styles";
import { canEnterStudio, getSections, STREAM_KEY_TOO_EARLY } from "./InstructorEventProfile.utils";
import { User } from "./User";

type InstructorEventProfileProps = {
  /**
   * Goes to the footer if there is one, and otherwise to the end of the list, so that it is
   * applied exactly once at the bottom of the screen.
   */
  bottomPadding: number;
  classInstance: ManagedClass;
  copyUrlToClipboard: () => void;
  /**
   * Passed unchanged to each person's row.
   */
  hasBookingCodes: boolean;
  /**
   * Shows the stream key button, except for in-person classes. Whether the button is enabled
   * depends on `studioAccess`.
   */
  hasThirdPartyIngestAccess: boolean;
  /**
   * The result of `isStudioOpenNow`. It only reflects the time, as `canEnterStudio` adds the
   * limits of the format and the platform.
   */
  isStudioOpen: boolean;
  navigation: Navigation;
  /**
   * Like `waiters`, this comes from a second query and is undefined until that responds.
   * `getSections` then leaves out the group, so the page can already show the attendees.
   */
  scheduledAttendees?: readonly Person[] | null;
  waiters?: readonly Person[] | null;
};

/**
 * `attendees` is split off because only the list needs it. The rest of the class is spread into
 * the card's props.
 */
export const InstructorEventProfile = ({
  bottomPadding,
  classInstance: { attendees, ...classInstance },
  copyUrlToClipboard,
  hasBookingCodes,
  hasThirdPartyIngestAccess,
  isStudioOpen,
  navigation,
  scheduledAttendees,
  waiters,
}: InstructorEventProfileProps) => {
  const themed = useThemeStyles(stylesheets);
  const { format, id, liveStreamEndTime } = classInstance;
  // All routes opened from this component take just the ID of the class.
  const params = { id };
  // The loose comparison treats undefined like null, so the footer is shown until there is an end
  // time.
  const hasFooter = liveStreamEndTime == null;
  // The two permissions can differ. On the web, an open virtual class allows a stream key, but the
  // studio button is disabled and reads "Studio is not available". In the mobile app, a class that
  // isn't open yet disables both, but the button reads "Enter Studio" because `willBeAble` is
  // true.
  const studioAccess = canEnterStudio({ format, isOpen: isStudioOpen });
  return (
    <>
      <SectionList
        contentContainerStyle={hasFooter ? null : { paddingBottom: bottomPadding }}
        ListHeaderComponent={
          <>
            <ClassInstanceCard {...classInstance} navigation={navigation} truncateTitle={false} />
            <View style={themed("actions")}>
              <ActionButton
                icon="messageOutlined"
                onPress={generateGoToRoute({ navigation, params, routeName: "ClassDirectMessage" })}
              >
                Message
              </ActionButton>
              <ActionButton
                icon="link"
                isDisabled={!hasClassPage(classInstance)}
                onPress={copyUrlToClipboard}
              >
                Copy Link
              </ActionButton>
            </View>
          </>
        }
        renderItem={({ item }) => (
          <User classId={id} hasBookingCode={hasBookingCodes} item={item} navigation={navigation} />
        )}
        renderSectionHeader={({ section }) => <SectionHeader section={section} />}
        sections={getSections({ attendees, scheduledAttendees, waiters })}
        style={stylesheets.main.list}
      />
      {hasFooter && (
        <View style={themed("footer", { paddingBottom: bottomPadding })}>
          {hasThirdPartyIngestAccess && format !== "IN_PERSON" && (
            <>
              <OutlinedButton
                isDisabled={!studioAccess.canGenerateKey}
                onPress={generateGoToRoute({ navigation, params, routeName: "GenerateStreamKey" })}
              >
                Generate Stream Key
              </OutlinedButton>
              {!studioAccess.canGenerateKey && (
                <Text size="finePrint" style={stylesheets.main.message}>
                  {STREAM_KEY_TOO_EARLY}
                </Text>
              )}
            </>
          )}
          <ContainedButton
            isDisabled={!studioAccess.canEnter}
            onPress={generateGoToRoute({ navigation, params, routeName: "InstructorEventStudio" })}
          >
            {studioAccess.willBeAble ? "Enter Studio" : "Studio is not available"}
          </ContainedButton>
          {!studioAccess.canEnter && (
            <Text size="finePrint" style={stylesheets.main.message}>
              {studioAccess.message}
            </Text>
          )}
        </View>
      )}
    </>
  );
};
