import dayjs from "dayjs";
import { Fragment } from "react";
import { Image, type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { THEMES } from "../../utilities/theme";
import { Icon } from "../icon";
import { PressArea } from "../pressArea";
import { Text } from "../text";
import { OptionalTouchable, Touchable } from "../touchable";
import { VisuallyHidden } from "../visuallyHidden";
import type { ClassInstanceCardClass } from "./ClassInstanceCard.fragments";
import { stylesheets } from "./ClassInstanceCard.styles";
import { getAttendanceText, getClassPictureUrl } from "./ClassInstanceCard.utils";
import { ShareButton } from "./ShareButton";

export type ClassInstanceCardProps = ClassInstanceCardClass & {
  includeShareButton?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Whether to cut off the name after one line. */
  truncateTitle?: boolean;
};

type ClassInstanceCardViewProps = ClassInstanceCardProps & {
  /** Links below the details of the class. */
  links: readonly { label: string; onPress: () => void }[];
  /** If this is missing, the card can't be pressed. */
  onPress?: () => void;
};

const { main } = stylesheets;

export const ClassInstanceCard = ({
  includeShareButton = false,
  links,
  onPress,
  style,
  truncateTitle = true,
  ...classInstance
}: ClassInstanceCardViewProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const { format, isCancelled, name, repeatRule, startTime } = classInstance;
  const isInPerson = format === "IN_PERSON";
  const uri = getClassPictureUrl(classInstance);
  const cancelledOpacity = theme === THEMES.dark ? 0.3 : 0.5;
  return (
    <PressArea onPress={onPress} style={[main.row, style]}>
      <View style={[main.picture, isCancelled && { opacity: cancelledOpacity }]}>
        {uri && <Image source={{ uri }} style={main.picture} />}
        {!isInPerson && (
          <View style={themed("tag")}>
            <Icon height={14} name="virtual" width={14} />
            <Text style={main.tagText}>ONLINE</Text>
          </View>
        )}
      </View>
      <View style={main.body}>
        <View style={main.column}>
          <OptionalTouchable onPress={onPress} style={main.texts}>
            <Text
              numberOfLines={truncateTitle ? 1 : undefined}
              style={[main.name, isCancelled && main.struck]}
            >
              {name}
            </Text>
            <View style={main.timeRow}>
              {startTime != null && (
                <Text style={[main.time, isCancelled && main.struck]}>
                  {`${dayjs.unix(startTime).format("ddd MMM D [at] h:mma")}\u00A0`}
                </Text>
              )}
              {repeatRule && (
                <>
                  <Icon height={12} name="repeat" width={12} />
                  <VisuallyHidden text="Repeats" />
                </>
              )}
            </View>
            {isCancelled ? (
              <Text style={main.cancelled}>Class cancelled</Text>
            ) : (
              <Text style={main.detail}>{isInPerson ? "In-person" : "Online"}</Text>
            )}
            <Text style={main.detail}>{getAttendanceText(classInstance)}</Text>
          </OptionalTouchable>
          {links.length > 0 && (
            <View style={main.links}>
              {links.map(({ label, onPress: onPressLink }, index) => (
                <Fragment key={label}>
                  {index > 0 && <View style={themed("dot")} />}
                  <Touchable hitSlop={10} onPress={onPressLink}>
                    <Text style={main.link}>{label}</Text>
                  </Touchable>
                </Fragment>
              ))}
            </View>
          )}
        </View>
        {includeShareButton && <ShareButton {...classInstance} />}
      </View>
    </PressArea>
  );
};
