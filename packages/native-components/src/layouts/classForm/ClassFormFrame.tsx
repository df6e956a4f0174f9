import { KeyboardForm } from "@quorvale/device";
import type { ReactNode } from "react";
import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { TextButton } from "../../components/textButton";

type ClassFormFrameProps = {
  canSave: boolean;
  children: ReactNode;
  /** The stored values couldn't be loaded. */
  hasFailed?: boolean;
  isLoading?: boolean;
  /** What is on its way can't be cancelled, nor changed. */
  isSaving: boolean;
  onCancel: () => void;
  onSave: () => void;
  title: string;
};

// Room to scroll the last fields up to the middle of the screen.
const content = { paddingBottom: 180 };

/** The screen of a form about a class, whose rows scroll below "Cancel" and "Save". */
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
        {/* Were it `collapsable`, phones would move its fields to another view then, and close the keyboard. */}
        <View aria-hidden={isSaving} collapsable={false} pointerEvents={isSaving ? "none" : "auto"}>
          {children}
        </View>
      </KeyboardForm>
    </AsyncContent>
  </ScreenFrame>
);
