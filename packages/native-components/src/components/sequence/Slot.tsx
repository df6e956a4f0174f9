import { type ReactNode, startTransition, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SettleContext } from "./useSettled";

/** How long the parts below wait for one that has no answer. */
const PATIENCE = 10_000;

const styles = StyleSheet.create({ hidden: { display: "none" } });

type SlotProps = {
  children: ReactNode;
  /** Whether the parts above leave it its turn. */
  hasTurn: boolean;
  name: string;
  /** The parts below need not wait for this one any longer. */
  onPass: (name: string) => void;
  placeholder: ReactNode;
};

/** The place of one part. Until the part has settled, its placeholder keeps it. */
export const Slot = ({ children, hasTurn, name, onPass, placeholder }: SlotProps) => {
  const [isSettled, setIsSettled] = useState(false);
  // What was shown stays, also when another part joins above it.
  const [isShown, setIsShown] = useState(false);
  if (hasTurn && isSettled && !isShown) setIsShown(true);
  const pass = () => onPass(name);
  const settle = () => {
    startTransition(() => setIsSettled(true));
    pass();
  };
  useEffect(() => {
    const patience = setTimeout(pass, PATIENCE);
    return () => clearTimeout(patience);
  }, [pass]);
  return (
    <>
      <View style={!isShown && styles.hidden}>
        <SettleContext value={settle}>{children}</SettleContext>
      </View>
      {!isShown && placeholder}
    </>
  );
};
