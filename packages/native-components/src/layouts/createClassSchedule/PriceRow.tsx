/*
 * Shows the price of an in-person class as an editable amount. The parent owns the text: typing
 * passes through `sanitizeAmount`, and leaving the field formats it, so that "12.5" becomes
 * "12.50".
 */
import { useRef } from "react";
import { type TextInputInstance, View } from "react-native";
import { IconRow } from "../../components/iconRow";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { Touchable } from "../../components/touchable";
import { generateFocus } from "../../utilities/handlers";
import { isWeb } from "../../utilities/platform";
import { sanitizeAmount } from "../../utilities/prices";
import { styles } from "./CreateClassSchedule.styles";
import { formatTypedPrice } from "./CreateClassSchedule.utils";

type PriceRowProps = { onChange: (price: string) => void; price: string };

/** Returns a width that just fits the price, so that the "$" appears right before it. */
const getInputWidth = (price: string): number => 8 * (price.length + 1);

export const PriceRow = ({ onChange, price }: PriceRowProps) => {
  const inputRef = useRef<TextInputInstance>(null);
  // On phones the "$" is a separate label, and the input grows with the text: "12.50" has five
  // characters and gets a width of 48. In browsers the "$" is part of the input's own text, so
  // `onChangeText` receives it too, and it must not end up in `price`.
  return (
    <IconRow icon="dollarSign">
      <View style={styles.priceLine}>
        <Touchable
          focusable={false}
          hitSlop={{ bottom: 12, left: 52, top: 12 }}
          onPress={() => generateFocus(inputRef)()}
          style={styles.priceLabel}
        >
          <Text>Price</Text>
          {!isWeb && <Text>$</Text>}
        </Touchable>
        <TextInput
          aria-label="Price"
          inputMode="decimal"
          maxLength={10}
          onBlur={() => onChange(formatTypedPrice(price))}
          onChangeText={(text) => onChange(sanitizeAmount(text))}
          setRef={inputRef}
          style={[styles.price, { width: isWeb ? 100 : getInputWidth(price) }]}
          value={isWeb ? `$ ${price}` : price}
        />
      </View>
    </IconRow>
  );
};
