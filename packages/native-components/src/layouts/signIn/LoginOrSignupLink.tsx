import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";

type LoginOrSignupLinkProps = { linkText: string; onPress: () => void; question: string };

/** The link from the login to the sign-up, or from the sign-up to the login. */
export const LoginOrSignupLink = ({ linkText, onPress, question }: LoginOrSignupLinkProps) => (
  <Touchable onPress={onPress} style={styles.link}>
    <Text style={styles.text}>{question}</Text>
    <Text style={styles.text}>{linkText}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { alignSelf: "center", marginTop: 16, padding: 8 },
  text: { color: colors.blue[600], fontSize: 14, lineHeight: 20, textAlign: "center" },
});
