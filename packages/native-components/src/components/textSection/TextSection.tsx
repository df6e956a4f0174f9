import { type StyleProp, View, type ViewStyle } from "react-native";
import { ExpandableText } from "../expandableText";
import { LoadingBox } from "../loadingBox";
import { Text } from "../text";
import { styles } from "./TextSection.styles";

const LOADING_LINE_WIDTHS = [306, 256, 286];

type TextSectionProps = {
  title?: string | null;
  /** Without a description, the whole section is hidden. */
  description?: string | null;
  isLoading?: boolean | null;
  containerStyle?: StyleProp<ViewStyle>;
};

export const TextSection = ({ containerStyle, description, isLoading, title }: TextSectionProps) => {
  if (isLoading) {
    return (
      <View style={styles.container}>
        <LoadingBox style={styles.loadingTitle} />
        {LOADING_LINE_WIDTHS.map((width) => (
          <LoadingBox key={width} style={[styles.loadingLine, { width }]} />
        ))}
        <LoadingBox style={styles.loadingButton} />
      </View>
    );
  }
  if (!description?.trim()) return null;
  return (
    <View style={[styles.container, containerStyle]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ExpandableText style={styles.description}>{description}</ExpandableText>
    </View>
  );
};
