import { KeyboardForm } from "@quorvale/device";
import type { ReactNode } from "react";
import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { TextButton } from "../../components/textButton";

type ClassFormFrameProps = {
  canSave: boolean;
  children: ReactNode;
  /** Whether the current values of the class or template couldn't be loaded. */
  hasFailed?: boolean;
  isLoading?: boolean;
  /** Whether the form is being saved. Meanwhile, "Cancel" and all fields are disabled. */
  isSaving: boolean;
  onCancel: () => void;
  onSave: () => void;
  title: string;
};

// Space below the form, so that the user can scroll the last fields up to the middle of the screen.
const content = { paddingBottom: 180 };

/** The frame that all class forms share: a header with "Cancel" and "Save" above scrollable rows. */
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
        {/* `collapsable={false}` keeps the keyboard open when saving starts. Without it, React Native would
            create this native view only then, and move the fields into it. */}
        <View aria-hidden={isSaving} collapsable={false} pointerEvents={isSaving ? "none" : "auto"}>
          {children}
        </View>
      </KeyboardForm>
    </AsyncContent>
  </ScreenFrame>
);
