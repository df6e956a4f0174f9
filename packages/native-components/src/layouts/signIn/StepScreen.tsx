/*
 * Lays out a step of the login or sign-up: heading, subtitle and then the step's own content, all
 * in one keyboard form. The steps pass their field and button as `children`.
 */
import { KeyboardForm } from "@quorvale/device";
import type { ReactNode } from "react";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { styles } from "./StepScreen.styles";

type StepScreenProps = {
  /** The content below the title and subtitle. */
  children: ReactNode;
  subtitle: string;
  title: string;
};

export const StepScreen = ({ children, subtitle, title }: StepScreenProps) => {
  // Comes after `styles.content` in the style array, so it wins where both set the same key.
  const bottomInsetStyle = useBottomInsetStyle();
  return (
    <ScreenFrame backupRouteName="Explore">
      <KeyboardForm contentContainerStyle={[styles.content, bottomInsetStyle]}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        {children}
      </KeyboardForm>
    </ScreenFrame>
  );
};
