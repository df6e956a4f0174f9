/*
 * Renders the form for a scheduled class and picks its rows by phase and format. Typed texts go to
 * the parent through `onChange` and come back in `values`. The capacity, place and skill level are
 * chosen on other screens, which get the current choice as route parameters. The format and the
 * price can't be edited here: their rows have a lock and open a dialog through `onOpen`.
 */
import { View } from "react-native";
import { Icon } from "../../components/icon";
import { IconRow } from "../../components/iconRow";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { TextInput } from "../../components/textInput";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import type { RouteName, RouteParams } from "../../routes";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { formatDropInPrice } from "../../utilities/prices";
import { getThemeColor } from "../../utilities/theme";
import {
  CLASS_FORMAT,
  ClassDateTimeRow,
  ClassDurationRow,
  type ClassPlace,
  DescriptionRows,
  FormatRow,
  formatRepeatRule,
  InPersonRows,
  LabeledValue,
  PhotoAndNameRow,
  SectionDivider,
  TemplatePhoto,
  VisibilityRow,
} from "../classForm";
import type { ScheduledClass } from "./UpdateClassSchedule.operations";
import { stylesheets } from "./UpdateClassSchedule.styles";
import type { Choices, Dialog, FormTexts, Phase } from "./UpdateClassSchedule.utils";

type UpdateClassScheduleProps = {
  /**
   * The form shows these values for the capacity and the skill level, not the ones in
   * `classInstance`.
   */
  choices: Choices;
  classInstance: ScheduledClass;
  navigation: Navigation;
  /**
   * Gets only the changed fields, such as `{ name }`, so the parent has to merge them into the
   * rest.
   */
  onChange: (change: Partial<FormTexts>) => void;
  onOpen: (dialog: Dialog) => void;
  phase: Phase;
  place?: ClassPlace | null;
  values: FormTexts;
};

/**
 * These styles don't depend on the theme, so they are read once. The color of the price does, so
 * it goes through `themed`.
 */
const { main } = stylesheets;

export const UpdateClassSchedule = ({
  choices: { capacity, hasLimitedCapacity, skillLevel },
  classInstance,
  navigation,
  onChange,
  onOpen,
  phase,
  place,
  values,
}: UpdateClassScheduleProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const { classDetail, format, id, isCancelled, isVideoPublic, repeatRule } = classInstance;
  const isPast = phase === "PAST";
  // A missing format doesn't count as in person, which hides the place and price rows. The format
  // row shows such a class as a live stream.
  const isInPerson = format === CLASS_FORMAT.inPerson;
  // The type parameter ties `params` to the route, so parameters of another route are a type
  // error. The result is a press handler, and nothing opens until it is called.
  const generateOpenRoute = <Name extends RouteName>(routeName: Name, params: RouteParams[Name]) =>
    generateGoToRoute({ navigation, params, routeName });
  // The same element is used in the format row and the price row.
  const lockIcon = (
    <Icon
      color={getThemeColor({ key: "screens.updateClassSchedule.lockIcon", theme })}
      height={18}
      name="lock"
      width={18}
    />
  );
  // The date and the duration can only be edited while the class is "PLANNED". In a phase that is
  // neither "PLANNED" nor "PAST", the other rows for upcoming classes remain, including the one
  // for the place. The price row has no check for the phase, so a past class in person still shows
  // it. If `isVideoPublic` is null, the visibility row treats the video as public, and a missing
  // `usedCapacity` is passed on as 0. The cancel button needs a class that is neither past nor
  // cancelled already.
  return (
    <>
      <PhotoAndNameRow>
        <TemplatePhoto classDetail={classDetail} />
        <TextInput
          aria-label="Class title"
          multiline
          onChangeText={(name) => onChange({ name })}
          placeholder="Class title"
          style={main.name}
          value={values.name}
        />
      </PhotoAndNameRow>
      {!isPast && (
        <FormatRow
          end={lockIcon}
          format={format ?? CLASS_FORMAT.liveStream}
          onPress={() => onOpen("lockedType")}
        />
      )}
      {phase === "PLANNED" && (
        <>
          <ClassDateTimeRow />
          <ClassDurationRow />
        </>
      )}
      {!isPast && isInPerson && (
        <InPersonRows
          capacity={capacity}
          directions={values.directions}
          hasLimitedCapacity={hasLimitedCapacity}
          onChange={onChange}
          onPressCapacity={generateOpenRoute("UpdateClassScheduleCapacity", {
            capacity,
            hasLimitedCapacity,
            id,
            usedCapacity: classInstance.usedCapacity ?? 0,
          })}
          onPressPlace={generateOpenRoute("CreateClassScheduleLocation", {
            googlePlaceId: place?.id,
            id,
          })}
          place={place}
        />
      )}
      {!isPast && repeatRule && (
        <IconRow icon="repeat">
          <Text>{`Repeats on ${formatRepeatRule(repeatRule)}`}</Text>
        </IconRow>
      )}
      {isInPerson && (
        <IconRow end={lockIcon} icon="dollarSign" onPress={() => onOpen("lockedPrice")}>
          <LabeledValue label="Price">
            <Text style={themed("price")}>{formatDropInPrice(classInstance)}</Text>
          </LabeledValue>
        </IconRow>
      )}
      <VisibilityRow
        isVideoPublic={isVideoPublic ?? true}
        onPress={generateOpenRoute("InstructorEventPublicSettings", { id })}
      />
      {!isPast && <SectionDivider />}
      <DescriptionRows
        description={values.description}
        equipmentNeeded={values.equipmentNeeded}
        onChange={onChange}
        onPressSkillLevel={generateOpenRoute("UpdateClassScheduleSkillLevel", { id, skillLevel })}
        skillLevel={skillLevel}
      />
      {!isPast && !isCancelled && (
        <View style={main.cancel}>
          <TextButton color="RED" onPress={() => onOpen("cancelOptions")}>
            Cancel Class
          </TextButton>
        </View>
      )}
    </>
  );
};
