import { type PropsWithChildren, useEffect, useState } from "react";
import { KeyboardEvents } from "react-native-keyboard-controller";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";

const useIsKeyboardOpen = (): boolean => {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const open = () => setIsOpen(true);
    const close = () => setIsOpen(false);
    const subscriptions = [
      KeyboardEvents.addListener("keyboardWillShow", open),
      KeyboardEvents.addListener("keyboardWillHide", close),
      // When a window takes the keyboard away, the phone tells only afterwards.
      KeyboardEvents.addListener("keyboardDidShow", open),
      KeyboardEvents.addListener("keyboardDidHide", close),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isOpen;
};

/** While the keyboard is open, it covers the phone's own bar: what stands above it needs no room for that one. */
export const KeyboardInsetsProvider = ({ children }: PropsWithChildren) => {
  const insets = useSafeAreaInsets();
  const isOpen = useIsKeyboardOpen();
  return (
    <SafeAreaInsetsContext value={isOpen ? { ...insets, bottom: 0 } : insets}>
      {children}
    </SafeAreaInsetsContext>
  );
};
