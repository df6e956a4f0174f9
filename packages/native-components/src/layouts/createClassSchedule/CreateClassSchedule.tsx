/*
 * Renders the scheduling form without keeping state of its own. `choices` come from route
 * parameters and are changed on the picker screens that the rows open, while `values` are typed
 * here and reported through `onChange`. The format decides whether the place, capacity and price
 * rows appear, and `isRecurring` whether repeat rules or the visibility can be set.
 */
import { IconRow } from "../../components/iconRow";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import type { RouteName, RouteParams } from "../../routes";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import {
  CLASS_FORMAT,
  ClassDateTimeRow,
  ClassDurationRow,
  ClassFormFrame,
  type ClassPlace,
  DescriptionRows,
  FormatRow,
  InPersonRows,
  PhotoAndNameRow,
  SectionDivider,
  TemplatePhoto,
  VisibilityRow,
} from "../classForm";
import type { Template } from "./CreateClassSchedule.operations";
import { styles } from "./CreateClassSchedule.styles";
import { type Choices, type FormTexts, getRepeatRulesText } from "./CreateClassSchedule.utils";
import { PriceRow } from "./PriceRow";

type CreateClassScheduleProps = {
  /**
   * False while saving and while the selected template loads. Missing values don't turn it off,
   * because an alert names them after the press.
   */
  canSave: boolean;
  choices: Choices;
  isSaving: boolean;
  /** Whether a template is selected but not loaded yet. */
  isTemplateLoading: boolean;
  navigation: Navigation;
  onCancel: () => void;
  /**
   * Takes only the texts that changed, so an edited price is reported as `{ price }`.
   */
  onChange: (change: Partial<FormTexts>) => void;
  onSave: () => void;
  /**
   * Loaded by the id in `choices`, so it can be missing for a moment although a place is already
   * chosen.
   */
  place?: ClassPlace | null;
  /**
   * Missing if none is selected, while it loads, or if loading failed. `isTemplateLoading` singles
   * out the second case.
   */
  template?: Template | null;
  values: FormTexts;
};

/** The form that instructors use to schedule a single class or a weekly series from a template. */
export const CreateClassSchedule = ({
  canSave,
  choices,
  isSaving,
  isTemplateLoading,
  navigation,
  onCancel,
  onChange,
  onSave,
  place,
  template,
  values,
}: CreateClassScheduleProps) => {
  // These can include values whose rows are hidden, such as a capacity for an online class.
  // `getClassInput` leaves those out when the class is saved.
  const { capacity, format, hasLimitedCapacity, isRecurring, isVideoPublic, repeatRules } = choices;
  const { skillLevel, startTime } = choices;
  // `Name` ties the parameters to the route, so those of another screen don't compile.
  // `isRecurring` is passed to the pickers that both kinds of classes can open. The repeat rules
  // and visibility rows each belong to one kind and don't pass it.
  const generateOpenRoute = <Name extends RouteName>(routeName: Name, params?: RouteParams[Name]) =>
    generateGoToRoute({ navigation, params, routeName });
  // While a template loads, its row stays without a name instead of asking for a choice that was
  // already made. The description rows wait for the template, because its texts replace those on
  // the form when it arrives, and anything typed earlier would be lost.
  return (
    <ClassFormFrame
      canSave={canSave}
      isSaving={isSaving}
      onCancel={onCancel}
      onSave={onSave}
      title="Create Event"
    >
      <Touchable
        // Screen readers need this label, because the row has no text while the template loads.
        aria-label={template?.name || "Choose Class"}
        onPress={generateOpenRoute("CreateClassSchedulePickDetail", { isRecurring })}
      >
        <PhotoAndNameRow>
          {template || isTemplateLoading ? (
            <>
              <TemplatePhoto classDetail={template} />
              <Text style={styles.templateName}>{template?.name}</Text>
            </>
          ) : (
            <Text style={styles.missing}>Choose Class</Text>
          )}
        </PhotoAndNameRow>
      </Touchable>
      <FormatRow
        format={format}
        onPress={generateOpenRoute("CreateClassScheduleLive", { format, isRecurring })}
      />
      <ClassDateTimeRow />
      <ClassDurationRow />
      {format === CLASS_FORMAT.inPerson && (
        <>
          <InPersonRows
            capacity={capacity}
            directions={values.directions}
            hasLimitedCapacity={hasLimitedCapacity}
            onChange={onChange}
            onPressCapacity={generateOpenRoute("CreateClassScheduleCapacity", {
              capacity,
              hasLimitedCapacity,
              isRecurring,
            })}
            onPressPlace={generateOpenRoute("CreateClassScheduleLocation", {
              googlePlaceId: place?.id,
              isRecurring,
            })}
            place={place}
          />
          <PriceRow onChange={(price) => onChange({ price })} price={values.price} />
        </>
      )}
      {isRecurring ? (
        <IconRow
          icon="text"
          onPress={generateOpenRoute("CreateClassScheduleRecurring", { repeatRules, startTime })}
        >
          <Text>{getRepeatRulesText(repeatRules)}</Text>
        </IconRow>
      ) : (
        <VisibilityRow
          isVideoPublic={isVideoPublic}
          onPress={generateOpenRoute("InstructorEventPublicSettings", { isVideoPublic })}
        />
      )}
      {template && (
        <>
          <SectionDivider />
          <DescriptionRows
            description={values.description}
            equipmentNeeded={values.equipmentNeeded}
            onChange={onChange}
            onPressSkillLevel={generateOpenRoute("CreateClassScheduleSkillLevel", {
              isRecurring,
              skillLevel,
            })}
            skillLevel={skillLevel}
          />
        </>
      )}
    </ClassFormFrame>
  );
};
