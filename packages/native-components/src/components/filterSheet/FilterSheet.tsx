import type { ReactNode } from "react";
import { View } from "react-native";
import { BottomSheet } from "../bottomSheet";
import { CloseButton } from "../closeButton";
import { Text } from "../text";
import { styles } from "./FilterSheet.styles";

type FilterSheetProps = { children: ReactNode; isVisible: boolean; onHide: () => void; title: string };

/** A bottom sheet in which the user sets one filter of the list behind it. */
export const FilterSheet = ({ children, isVisible, onHide, title }: FilterSheetProps) => (
  <BottomSheet isVisible={isVisible} onHide={onHide} title={title}>
    <View style={styles.top}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <CloseButton onPress={onHide} style={styles.closeButton} />
    </View>
    {children}
  </BottomSheet>
);
