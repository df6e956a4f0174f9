import { colors } from "@quorvale/colors";
import { KeyboardSpacer } from "@quorvale/device";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { assets } from "../../../assets";
import { useTheme, useThemeStyles } from "../../../hooks/useTheme";
import { getThemeColor, THEMES } from "../../../utilities/theme";
import { CloseButton } from "../../closeButton";
import { Picture } from "../../picture";
import { Text } from "../../text";
import { Touchable } from "../../touchable";
import { ChatField } from "../ChatField";
import { ChatList } from "../ChatList";
import { Moods } from "../Moods";
import type { ClassChat } from "../useClassChat";
import { stylesheets } from "./PortraitComments.styles";

type PortraitCommentsProps = Pick<ClassChat, "field" | "isTyping" | "list" | "moods" | "onPressMood"> & {
  containerStyle?: StyleProp<ViewStyle>;
  insets: { bottom: number };
  name: string | null | undefined;
  onClose?: () => void;
  /** Null if the instructor can't receive tips. */
  onTip: (() => void) | null;
  shouldAllowWideScreen?: boolean;
  /** How many people are watching or have watched, as text. */
  views: string | null;
};

const BAR_BOTTOM = 20;
const WHITE = "#FFFFFF";
const { main } = stylesheets;

export const PortraitComments = ({
  containerStyle,
  field,
  insets,
  isTyping,
  list,
  moods,
  name,
  onClose,
  onPressMood,
  onTip,
  shouldAllowWideScreen: isWide = false,
  views,
}: PortraitCommentsProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const controlStyle = isWide && themed("controlOnPage");
  const tipColor = theme === THEMES.dark ? WHITE : colors.blue[900];
  return (
    <View style={themed(["container", isWide && "containerOnPage"], containerStyle)}>
      {!isWide && !isTyping && (
        <View style={main.title}>
          <View style={main.titleTexts}>
            <Text numberOfLines={1} role="heading" style={main.name}>
              {name}
            </Text>
            <Text numberOfLines={1} style={main.views}>
              {views}
            </Text>
          </View>
          <CloseButton iconStyle={main.closeIcon} onPress={onClose} style={main.close} />
        </View>
      )}
      <ChatList {...list} shouldAllowWideScreen={isWide} style={main.list} />
      {!isTyping && (
        <Moods
          buttonStyle={isWide ? controlStyle : main.mood}
          contentContainerStyle={main.moods}
          moods={moods}
          onPress={onPressMood}
          style={main.moodsArea}
        />
      )}
      <View
        style={[
          main.bar,
          // This padding must not depend on the text field's focus. In a browser, pressing a button takes
          // focus away from the field. If the button moved at that moment, the press would be lost.
          { paddingBottom: Math.max(BAR_BOTTOM, insets.bottom) },
        ]}
      >
        {onTip && (
          <Touchable
            aria-label="Send Tip"
            hitSlop={1}
            onPress={onTip}
            style={[main.tip, { borderColor: tipColor }]}
          >
            <Picture color={tipColor} height={14} source={assets.tip} width={14} />
          </Touchable>
        )}
        <ChatField
          {...field}
          color={isWide ? getThemeColor({ key: "text", theme }) : WHITE}
          placeholderColor={
            isWide ? getThemeColor({ key: "components.search.placeholder", theme }) : undefined
          }
          style={[main.field, controlStyle]}
        />
      </View>
      <KeyboardSpacer />
    </View>
  );
};
