/*
 * Adapts the general labeled row to profile fields by building its label from the title and an
 * optional asterisk.
 */
import type { ReactNode } from "react";
import { LabeledRow } from "../../components/labeledRow";
import { Text } from "../../components/text";
import { styles } from "./InstructorProfile.styles";
import { RequiredAsterisk } from "./RequiredAsterisk";

type FieldRowProps = {
  children: ReactNode;
  /**
   * Only colors the asterisk, so it has no effect if `isRequired` is false.
   */
  isMissing?: boolean;
  isRequired?: boolean;
  /**
   * Left out by the profile link row, which handles presses in an area around the row.
   */
  onPress?: () => void;
  title: string;
};

/** A row for one field of the instructor's public profile. */
export const FieldRow = ({ children, isMissing, isRequired = true, onPress, title }: FieldRowProps) => (
  <LabeledRow
    label={
      <Text style={styles.fieldTitle}>
        {title}
        {isRequired && <RequiredAsterisk isError={isMissing} />}
      </Text>
    }
    onPress={onPress}
  >
    {children}
  </LabeledRow>
);
