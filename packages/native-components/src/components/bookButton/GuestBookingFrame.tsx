import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTheme } from "../../hooks/useTheme";
import { bottomPadding, topPadding } from "../../utilities/safeArea";
import { getThemeColor } from "../../utilities/theme";
import { Header } from "../header";
import { IconButton } from "../iconButton";

type GuestBookingFrameProps = {
  children: ReactNode;
  /** Whether a request is in flight. The guest can't close the modal during that time. */
  isBusy: boolean;
  onClose: () => void;
  right?: ReactNode;
};

const styles = StyleSheet.create({ frame: { flex: 1 } });

/** The layout of both booking steps for guests, with a close button. */
export const GuestBookingFrame = ({ children, isBusy, onClose, right }: GuestBookingFrameProps) => {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  return (
    <View
      style={[styles.frame, { paddingBottom: bottomPadding({ insets }), paddingTop: topPadding({ insets }) }]}
    >
      <Header
        backgroundColor={getThemeColor({ key: "header", theme })}
        left={
          <IconButton aria-label="Close" icon="close" isDisabled={isBusy} onPress={onClose} type="OUTLINED" />
        }
        right={right}
      />
      {children}
    </View>
  );
};
