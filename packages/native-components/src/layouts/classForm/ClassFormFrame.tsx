import { KeyboardForm } from "@quorvale/device";
import type { ReactNode } from "react";
import { FirstAnswer } from "../../components/firstAnswer";
import { ScreenFrame } from "../../components/screenFrame";
import { TextButton } from "../../components/textButton";
import type { RouteName } from "../../routes";
import { generateBack, type Navigation } from "../../utilities/navigation";

type ClassFormFrameProps = {
  /** Where "Cancel" leads when this is the only screen. */
  backupRouteName?: RouteName;
  canSave: boolean;
  children: ReactNode;
  /** The stored values couldn't be loaded. */
  hasFailed?: boolean;
  isLoading?: boolean;
  navigation: Navigation;
  onSave: () => void;
  title: string;
};

// Room to scroll the last fields up to the middle of the screen.
const content = { paddingBottom: 180 };

/** The screen of a form about a class, whose rows scroll below "Cancel" and "Save". */
export const ClassFormFrame = ({
  backupRouteName = "InstructorSchedule",
  canSave,
  children,
  hasFailed = false,
  isLoading = false,
  navigation,
  onSave,
  title,
}: ClassFormFrameProps) => (
  <ScreenFrame
    left="Cancel"
    onPressLeft={generateBack({ backupRouteName, navigation })}
    right={
      canSave && (
        <TextButton color="BLUE" onPress={onSave}>
          Save
        </TextButton>
      )
    }
    title={title}
  >
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      <KeyboardForm contentContainerStyle={content}>{children}</KeyboardForm>
    </FirstAnswer>
  </ScreenFrame>
);
