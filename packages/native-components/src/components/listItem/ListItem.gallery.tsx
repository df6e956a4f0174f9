/*
 * Sample list items for a gallery, each under a key that describes its state. Together they
 * combine the optional parts of `ListItem`, such as avatar, icons, end text, value and children,
 * with short and overlong texts. The callbacks do nothing, and the data is fixed, so the samples
 * look the same each time.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { Avatar } from "../avatar";
import { Icon } from "../icon";
import { IconButton } from "../iconButton";
import { RatingText } from "../ratingText";
import { Text } from "../text";
import { ListItem } from ".";

/**
 * Shared by the rows, avatars and buttons that need a handler.
 */
const onPress = () => {};
const anna = { firstname: "Anna", lastname: "Berg" };
/**
 * Fills the primary text, the secondary text and, twice in a row, the quote of the review.
 */
const longText = "A text that is much too long for one line, with room for nothing else in this row";

export const isFullWidth = true;

/**
 * In "long texts", both texts compete for width with the end text, the value and the button. The
 * two samples with `allowOverflow` have children that need more height than a plain row. "compact"
 * passes the number 0 as its value, which a check for truthiness would confuse with no value.
 */
export const states = {
  message: (
    <ListItem
      avatar={<Avatar user={anna} />}
      hasSecondaryText
      leftIcon="circle"
      leftIconProps={{ color: colors.pink[600], height: 10, style: { marginRight: 6 }, width: 10 }}
      metaText="2 days ago"
      onPress={onPress}
      primaryText="Anna Berg"
      secondaryText="See you at the morning class"
    />
  ),
  "long texts": (
    <ListItem
      avatar={<Avatar user={anna} />}
      hasSecondaryText
      iconButton={<IconButton aria-label="Message" icon="messageOutlined" onPress={onPress} />}
      onPress={onPress}
      primaryText={longText}
      primaryTextEnd=" • K7WQ2"
      secondaryText={longText}
      value="$1,200"
    />
  ),
  "grows with its content": (
    <ListItem
      allowOverflow
      avatar={<Avatar user={anna} />}
      hasSecondaryText
      primaryText="Anna Berg"
      secondaryText={longText}
    >
      <RatingText rating={5} ratingTotal={3} size="small" />
    </ListItem>
  ),
  "a review": (
    <ListItem
      allowOverflow
      avatar={<Avatar onPress={onPress} size={40} user={anna} />}
      iconButton={
        <IconButton aria-label="Message" icon="messageOutlined" onPress={onPress} type="OUTLINED" />
      }
      primaryText="Anna Berg"
    >
      <View style={{ flexDirection: "row" }}>
        {["first", "second", "third"].map((star) => (
          <Icon color={colors.yellow[600]} height={14} key={star} name="star" width={14} />
        ))}
      </View>
      <Text size="body2" style={{ color: colors.gray[500] }}>{`“${longText}. ${longText}.”`}</Text>
    </ListItem>
  ),
  compact: (
    <ListItem
      leftIcon="calendar"
      leftIconProps={{ style: { marginRight: 16 } }}
      onPress={onPress}
      primaryText="My Schedule"
      rightIcon="chevronRight"
      size={ListItem.SIZES.compact}
      value={0}
    />
  ),
};
