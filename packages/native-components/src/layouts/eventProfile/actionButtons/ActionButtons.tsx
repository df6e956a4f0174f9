import { StyleSheet } from "react-native";
import { Confirm } from "../../../components/confirm";
import { SettingsItem } from "../../../components/settingsMenu";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { withTheme } from "../../../hooks/withTheme";
import type { Theme } from "../../../utilities/theme";
import { Section } from "../section";

type ActionButtonsProps = {
  askToDelete: () => void;
  onCloseConfirm?: () => void;
  onDelete: () => void;
  /** None once there is nothing left to change. */
  onEdit: (() => void) | null;
  shouldConfirmDelete: boolean;
  theme?: Theme;
};

const styles = StyleSheet.create({
  delete: { alignSelf: "center", marginTop: 8, padding: 12 },
  deleteText: { color: "#EB3A3F" },
});

const ActionButtonsView = ({
  askToDelete,
  onCloseConfirm,
  onDelete,
  onEdit,
  shouldConfirmDelete,
  theme,
}: ActionButtonsProps) => (
  <>
    {onEdit && (
      <Section>
        <SettingsItem
          item={{ onPress: onEdit, showArrow: true, title: "Edit Event Details" }}
          theme={theme}
        />
      </Section>
    )}
    <Section>
      <Touchable onPress={askToDelete} style={styles.delete}>
        <Text style={styles.deleteText}>Delete this Class</Text>
      </Touchable>
    </Section>
    <Confirm
      buttonDirection={Confirm.BUTTON_DIRECTIONS.row}
      messageText="Deleting this class cannot be undone and will remove it from your available on-demand classes."
      onCancel={onCloseConfirm}
      onCloseConfirm={onCloseConfirm}
      onConfirm={onDelete}
      titleText="Are you sure?"
      visible={shouldConfirmDelete}
    />
  </>
);

export const ActionButtons = withTheme(ActionButtonsView);
