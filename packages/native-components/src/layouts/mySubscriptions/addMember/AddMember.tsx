import { StyleSheet, View } from "react-native";
import { Field } from "../../../components/field";
import { ScreenFrame } from "../../../components/screenFrame";
import { Text } from "../../../components/text";
import { TextButton } from "../../../components/textButton";
import { SCREEN_PADDING } from "../../../utilities/platform";

type AddMemberProps = {
  email: string;
  isAdding: boolean;
  onAdd: () => void;
  onClose: () => void;
  setEmail: (email: string) => void;
};

const styles = StyleSheet.create({
  content: { padding: SCREEN_PADDING },
  description: { lineHeight: 20, marginBottom: 16, opacity: 0.6 },
});

export const AddMember = ({ email, isAdding, onAdd, onClose, setEmail }: AddMemberProps) => (
  <ScreenFrame
    onPressBack={onClose}
    right={
      <TextButton color="BLUE" isDisabled={isAdding} onPress={onAdd}>
        Add
      </TextButton>
    }
    title="Add Group Member"
  >
    <View style={styles.content}>
      <Text size="body2" style={styles.description}>
        Enter the email of the Quorvale user you want to add to your group plan. User must have a registered
        Quorvale email.
      </Text>
      <Field
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        autoFocus
        keyboardType="email-address"
        label="Email"
        onChange={setEmail}
        onSubmitEditing={onAdd}
        value={email}
      />
    </View>
  </ScreenFrame>
);
