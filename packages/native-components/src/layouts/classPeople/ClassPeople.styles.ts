import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({ more: { alignItems: "center", padding: SCREEN_PADDING } });
