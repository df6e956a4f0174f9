/*
 * Lays out a section with a heading row above whatever children it gets. The row holds the title,
 * the badge and a "View More" button, which a flexible space pushes to the right edge. A missing
 * title stands for the loading state, which is why the placeholder renders this component without
 * one.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { LoadingBox } from "../loadingBox";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./Rail.styles";

type RailProps = {
  /** The cards. */
  children?: ReactNode;
  /** Shown right after the title. */
  badge?: ReactNode;
  /**
   * Without it, the button is left out.
   */
  onPressViewMore?: () => void;
  /** Undefined while the rail is loading. */
  title?: string;
};

/**
 * Only undefined counts as loading: an empty string renders an empty heading instead of the box.
 */
export const Rail = ({ badge, children, onPressViewMore, title }: RailProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed("section")}>
      <View style={stylesheets.main.heading}>
        {title === undefined ? (
          <LoadingBox style={stylesheets.main.loadingTitle} />
        ) : (
          <Text numberOfLines={1} role="heading" style={stylesheets.main.title}>
            {title}
          </Text>
        )}
        {badge}
        <View style={stylesheets.main.space} />
        {onPressViewMore && (
          <Touchable aria-label={`View More: ${title}`} hitSlop={13} onPress={onPressViewMore}>
            <Text style={themed("viewMore")}>View More</Text>
          </Touchable>
        )}
      </View>
      {children}
    </View>
  );
};
