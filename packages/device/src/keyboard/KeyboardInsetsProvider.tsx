import { createContext, type PropsWithChildren, useEffect, useState } from "react";
import { KeyboardEvents } from "react-native-keyboard-controller";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";

/** Whether the phone's keyboard is open. */
export const IsKeyboardOpenContext = createContext(false);

const useIsKeyboardOpen = (): boolean => {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const open = () => setIsOpen(true);
    const close = () => setIsOpen(false);
    const subscriptions = [
      KeyboardEvents.addListener("keyboardWillShow", open),
      KeyboardEvents.addListener("keyboardWillHide", close),
      // If a modal closes the keyboard, the phone only sends the "keyboardDid…" events.
      KeyboardEvents.addListener("keyboardDidShow", open),
      KeyboardEvents.addListener("keyboardDidHide", close),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isOpen;
};

/**
 * Sets the bottom inset to 0 while the keyboard is open, because the keyboard then covers the system's
 * navigation bar.
 */
export const KeyboardInsetsProvider = ({ children }: PropsWithChildren) => {
  const insets = useSafeAreaInsets();
  const isOpen = useIsKeyboardOpen();
  return (
    <IsKeyboardOpenContext value={isOpen}>
      <SafeAreaInsetsContext value={isOpen ? { ...insets, bottom: 0 } : insets}>
        {children}
      </SafeAreaInsetsContext>
    </IsKeyboardOpenContext>
  );
};
