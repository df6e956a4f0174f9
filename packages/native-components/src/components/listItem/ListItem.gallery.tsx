import { colors } from "@quorvale/colors";
import { Avatar } from "../avatar";
import { IconButton } from "../iconButton";
import { RatingText } from "../ratingText";
import { ListItem } from ".";

const onPress = () => {};
const anna = { firstname: "Anna", lastname: "Berg" };
const longText = "A text that is much too long for one line, with room for nothing else in this row";

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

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
