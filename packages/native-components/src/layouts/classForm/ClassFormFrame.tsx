import { KeyboardForm } from "@quorvale/device";
import type { ReactNode } from "react";
import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { TextButton } from "../../components/textButton";

type ClassFormFrameProps = {
  canSave: boolean;
  children: ReactNode;
  /** Whether the stored values couldn't be loaded. */
  hasFailed?: boolean;
  isLoading?: boolean;
  /** Disables "Cancel" and all fields while the form is being saved. */
  isSaving: boolean;
  onCancel: () => void;
  onSave: () => void;
  title: string;
};

// Lets the user scroll the last fields up to the middle of the screen.
const content = { paddingBottom: 180 };

/** The frame of the class forms: a header with "Cancel" and "Save" above scrollable rows. */
export const ClassFormFrame = ({
  canSave,
  children,
  hasFailed = false,
  isLoading = false,
  isSaving,
  onCancel,
  onSave,
  title,
}: ClassFormFrameProps) => (
  <ScreenFrame
    left="Cancel"
    leftIsDisabled={isSaving}
    onPressLeft={onCancel}
    right={
      canSave && (
        <TextButton color="BLUE" onPress={onSave}>
          Save
        </TextButton>
      )
    }
    title={title}
  >
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      <KeyboardForm contentContainerStyle={content}>
        {/*
          Without `collapsable={false}`, phones would create the native view only when saving starts. That would move the fields
          to another native parent, which closes the keyboard.
        */}
        <View aria-hidden={isSaving} collapsable={false} pointerEvents={isSaving ? "none" : "auto"}>
          {children}
        </View>
      </KeyboardForm>
    </AsyncContent>
  </ScreenFrame>
);
