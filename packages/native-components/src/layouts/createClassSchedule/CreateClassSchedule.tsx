import { ScrollView, View } from "react-native";
import { IconRow } from "../../components/iconRow";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { Touchable } from "../../components/touchable";
import { withTheme } from "../../hooks/withTheme";
import type { RouteName, RouteParams } from "../../routes";
import { generateBack, generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import {
  CapacityRow,
  CLASS_FORMAT,
  ClassDateTimeRow,
  ClassDurationRow,
  type ClassPlace,
  FormatRow,
  PlaceRow,
  SkillLevelRow,
  TemplatePhoto,
  TextRow,
  VisibilityRow,
} from "../classForm";
import type { Template } from "./CreateClassSchedule.operations";
import { stylesheets } from "./CreateClassSchedule.styles";
import { type Choices, getRepeatText, type TypedValues } from "./CreateClassSchedule.utils";
import { PriceRow } from "./PriceRow";

type CreateClassScheduleProps = {
  canSave: boolean;
  choices: Choices;
  navigation: Navigation;
  onChange: (change: Partial<TypedValues>) => void;
  onSave: () => void;
  place?: ClassPlace | null;
  template?: Template | null;
  theme?: Theme;
  values: TypedValues;
};

const { main } = stylesheets;

const CreateClassScheduleView = ({
  canSave,
  choices,
  navigation,
  onChange,
  onSave,
  place,
  template,
  theme,
  values,
}: CreateClassScheduleProps) => {
  const { capacity, format, hasLimitedCapacity, isRecurring, isVideoPublic, repeatRules } = choices;
  const { skillLevel, startTime } = choices;
  const open = <Name extends RouteName>(routeName: Name, params?: RouteParams[Name]) =>
    generateGoToRoute({ navigation, params, routeName });
  return (
    <ScreenFrame
      left="Cancel"
      onPressLeft={generateBack({ backupRouteName: "InstructorSchedule", navigation })}
      right={
        canSave && (
          <TextButton color="BLUE" onPress={onSave}>
            Save
          </TextButton>
        )
      }
      title="Create Event"
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={main.content}
        keyboardShouldPersistTaps="handled"
      >
        <Touchable
          onPress={open("CreateClassSchedulePickDetail")}
          style={getThemeStyles({ styleKeys: "template", stylesheets, theme })}
        >
          {template ? (
            <>
              <TemplatePhoto classDetail={template} />
              <Text style={main.templateName}>{template.name}</Text>
            </>
          ) : (
            <Text style={main.missing}>Choose Class</Text>
          )}
        </Touchable>
        <FormatRow format={format} onPress={open("CreateClassScheduleLive", { format })} />
        <ClassDateTimeRow />
        <ClassDurationRow />
        {format === CLASS_FORMAT.inPerson && (
          <>
            <PlaceRow
              onPress={open("CreateClassScheduleLocation", { googlePlaceId: place?.id, isEditing: false })}
              place={place}
            />
            <TextRow
              name="directions"
              onChange={(directions) => onChange({ directions })}
              value={values.directions}
            />
            <CapacityRow
              capacity={capacity}
              hasLimitedCapacity={hasLimitedCapacity}
              onPress={open("CreateClassScheduleCapacity", { capacity, hasLimitedCapacity })}
            />
            <PriceRow onChange={(price) => onChange({ price })} price={values.price} />
          </>
        )}
        {isRecurring ? (
          <IconRow icon="text" onPress={open("CreateClassScheduleRecurring", { repeatRules, startTime })}>
            <Text>{getRepeatText(repeatRules)}</Text>
          </IconRow>
        ) : (
          <VisibilityRow
            isVideoPublic={isVideoPublic}
            onPress={open("InstructorEventPublicSettings", { isVideoPublic })}
          />
        )}
        {template && (
          <>
            <View style={getThemeStyles({ styleKeys: "separator", stylesheets, theme })} />
            <TextRow
              name="description"
              onChange={(description) => onChange({ description })}
              value={values.description}
            />
            <TextRow
              name="equipmentNeeded"
              onChange={(equipmentNeeded) => onChange({ equipmentNeeded })}
              value={values.equipmentNeeded}
            />
            <SkillLevelRow
              onPress={open("CreateClassScheduleSkillLevel", { skillLevel })}
              skillLevel={skillLevel}
            />
          </>
        )}
      </ScrollView>
    </ScreenFrame>
  );
};

/** The form on which an instructor schedules one class, or a weekly series, from a template. */
export const CreateClassSchedule = withTheme(CreateClassScheduleView);
