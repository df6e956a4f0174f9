import { Alert } from "../../components/alert";
import { IconRow } from "../../components/iconRow";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { ClassFormFrame, DescriptionRows, PhotoAndNameRow } from "../classForm";
import { stylesheets } from "./ClassForm.styles";
import { getMissingFieldsText, MISSING_FIELDS_TITLE } from "./ClassForm.utils";
import { FileInput } from "./FileInput";
import type { PickerParams } from "./getTemplateFormRoute";

/**
 * The values that the instructor edits in the form itself, not in a picker. `photo` is the URL of a stored
 * photo, or a new photo in Base64.
 */
type TemplateValues = {
  description: string;
  equipmentNeeded: string;
  name: string;
  photo: string;
};

export const EMPTY_TEMPLATE: TemplateValues = { description: "", equipmentNeeded: "", name: "", photo: "" };

type ClassFormProps = {
  /** Name of the selected activity. */
  activity?: string | null;
  /** Whether the current values of the template couldn't be loaded. */
  hasFailed?: boolean;
  /** Labels of the required fields that are still empty. */
  invalidFields?: readonly string[];
  isLoading?: boolean;
  isSaving: boolean;
  navigation: Navigation;
  onCancel: () => void;
  onChange: (change: Partial<TemplateValues>) => void;
  onClearInvalidFields?: () => void;
  onSave: () => void;
  pageTitle?: string;
  /** The parameters that tell a picker screen which form to return to. */
  pickerParams: PickerParams;
  skillLevel?: string | null;
  values: TemplateValues;
};

const { main } = stylesheets;

/** The form for a class template. Instructors schedule their classes from such templates. */
export const ClassForm = ({
  activity,
  hasFailed = false,
  invalidFields = [],
  isLoading = false,
  isSaving,
  navigation,
  onCancel,
  onChange,
  onClearInvalidFields,
  onSave,
  pageTitle = "Create Class",
  pickerParams,
  skillLevel,
  values,
}: ClassFormProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <>
      <ClassFormFrame
        canSave={!hasFailed && !isLoading && !isSaving}
        hasFailed={hasFailed}
        isLoading={isLoading}
        isSaving={isSaving}
        onCancel={onCancel}
        onSave={onSave}
        title={pageTitle}
      >
        <PhotoAndNameRow>
          <FileInput photo={values.photo} setPhoto={({ input }) => onChange({ photo: input.photo })} />
          <TextInput
            aria-label="Class title"
            maxLength={40}
            onChangeText={(name) => onChange({ name })}
            placeholder="Add class title..."
            style={main.name}
            value={values.name}
          />
        </PhotoAndNameRow>
        <IconRow
          icon="run"
          onPress={generateGoToRoute({
            navigation,
            params: pickerParams,
            routeName: "CreateClassActivity",
          })}
        >
          <Text style={!activity && themed("placeholder")}>{activity ?? "Activity Type"}</Text>
        </IconRow>
        <DescriptionRows
          description={values.description}
          equipmentNeeded={values.equipmentNeeded}
          onChange={onChange}
          onPressSkillLevel={generateGoToRoute({
            navigation,
            params: { ...pickerParams, skillLevel },
            routeName: "CreateClassSkillLevel",
          })}
          skillLevel={skillLevel}
        />
      </ClassFormFrame>
      <Alert
        messageText={getMissingFieldsText(invalidFields)}
        onCloseAlert={onClearInvalidFields}
        onPressOK={onClearInvalidFields}
        titleText={MISSING_FIELDS_TITLE}
        visible={invalidFields.length > 0}
      />
    </>
  );
};
