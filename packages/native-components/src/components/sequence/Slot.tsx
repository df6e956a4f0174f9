import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { SettleContext } from "./useSettled";

/** How long the parts below wait for one that has no answer. */
const PATIENCE = 10_000;

const styles = StyleSheet.create({ hidden: { display: "none" } });

type SlotProps = { children: ReactNode; isShown: boolean; name: string; onSettle: (name: string) => void };

/** The place of one part. */
export const Slot = ({ children, isShown, name, onSettle }: SlotProps) => {
  const settle = () => onSettle(name);
  useEffect(() => {
    const patience = setTimeout(settle, PATIENCE);
    return () => clearTimeout(patience);
  }, [settle]);
  return (
    <View style={!isShown && styles.hidden}>
      <SettleContext value={settle}>{children}</SettleContext>
    </View>
  );
};
