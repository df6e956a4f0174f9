/*
 * Renders a saved card as a radio button, with the selection circle and last digits on the left
 * and the expiry text and brand logo on the right. The parent owns the selection, and a press just
 * calls `onPress`. The two expiry props are collected into one object for the helpers, which
 * decide whether the row is disabled and what date it shows.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { assets } from "../../assets";
import { useThemeStyles } from "../../hooks/useTheme";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { CardBrand } from "./CardBrand";
import { stylesheets } from "./CreditCardItem.styles";
import { getExpiryText, isCardExpired } from "./CreditCardItem.utils";

type CreditCardItemProps = {
  cardBrand: string | null;
  cardExpirationMonth: number | null;
  cardExpirationYear: number | null;
  cardLast4: string | null;
  isSelected: boolean;
  onPress: () => void;
};

/** A saved card that the user can select. Wrap the list of cards in an element with the role "radiogroup". */
export const CreditCardItem = ({
  cardBrand,
  cardLast4,
  isSelected,
  onPress,
  ...expiry
}: CreditCardItemProps) => {
  const themed = useThemeStyles(stylesheets);
  // Compares with the current time on each render, so a mounted row turns expired at its next
  // render, not at the moment the month ends. `Date` counts months from zero, so month 9 of 2040
  // gives October 1, 2040, the first moment at which that card is expired. If the month or year is
  // null, the card stays selectable and its expiry text is empty.
  const isExpired = isCardExpired(expiry);
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isExpired}
      onPress={onPress}
      style={themed(["row", isSelected && "rowSelected", isExpired && "rowExpired"])}
    >
      <View style={stylesheets.main.half}>
        <View style={[stylesheets.main.circle, isSelected && stylesheets.main.circleSelected]}>
          {isSelected && <Picture color={colors.white[900]} height={10} source={assets.tick} width={10} />}
        </View>
        <Text style={stylesheets.main.number}>{`Card ending in ${cardLast4 ?? ""}`}</Text>
      </View>
      <View style={stylesheets.main.half}>
        <Text style={stylesheets.main.expiry}>{getExpiryText(expiry)}</Text>
        <CardBrand name={cardBrand} />
      </View>
    </Touchable>
  );
};
