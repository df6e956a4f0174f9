/*
 * Invites a member who hasn't connected Facebook to do so, with a short text above the connect
 * button.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "../../../components/text";
import { FbConnectBtn } from "./fbConnectBtn";

/**
 * `top` shifts the block down by 35% of its parent's height.
 */
const styles = StyleSheet.create({
  prompt: { alignItems: "center", top: "35%" },
  text: { marginBottom: 24, opacity: 0.8, textAlign: "center", width: 190 },
});

export const FacebookPrompt = () => (
  <View style={styles.prompt}>
    <Text style={styles.text}>Find friends on Quorvale by connecting your Facebook account</Text>
    <FbConnectBtn />
  </View>
);
