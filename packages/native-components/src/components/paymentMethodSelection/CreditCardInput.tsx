import { CardField, type CardFieldHandle, type CardFieldProps } from "@quorvale/device";
import { type Ref, useEffect, useEffectEvent, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PaymentMethodSelectionState } from "../../context/paymentMethodSelection/PaymentMethodSelectionContext";
import { useIsPageOnTop } from "../../hooks/useIsPageOnTop";
import { usePendingWork } from "../../hooks/usePendingWork";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { cardFieldFont } from "../../utilities/fonts";
import { getThemeColor } from "../../utilities/theme";
import { stylesheets } from "./PaymentMethodSelection.styles";

const ERROR_COLOR = "#eb1c26";

/** Styles that make the card field look like the other fields of its screen. */
export type CardFieldStyleProps = {
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: CardFieldProps["textStyle"];
  placeholderColor?: string;
  textErrorColor?: string;
};

type CreditCardInputProps = CardFieldStyleProps & {
  changeSelection: (changes: Partial<PaymentMethodSelectionState>) => void;
  ref?: Ref<CardFieldHandle>;
};

/** The payment service's own field for entering a new card. */
export const CreditCardInput = ({
  changeSelection,
  inputContainerStyle,
  inputStyle,
  placeholderColor,
  ref,
  textErrorColor = ERROR_COLOR,
}: CreditCardInputProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const isPageOnTop = useIsPageOnTop();
  const [hasBeenOnTop, setHasBeenOnTop] = useState(isPageOnTop);
  if (isPageOnTop && !hasBeenOnTop) setHasBeenOnTop(true);
  usePendingWork(true);
  const resetNewCard = useEffectEvent(() => changeSelection({ newCard: null, newCardIsValid: false }));
  // Clears the previous card. The card field is empty when it mounts, but doesn't report this.
  useEffect(() => resetNewCard(), []);
  return (
    <View style={themed("cardField", inputContainerStyle)}>
      {/* Phones support only one card field at a time. On a covered page, this one would replace the card
          field of the page on top. */}
      {hasBeenOnTop && (
        <CardField
          onChange={({ isEmpty, valid }) =>
            // Typing selects the new card. Otherwise, a stored card would be selected once the stored cards
            // have loaded.
            changeSelection({
              newCard: null,
              newCardIsValid: valid,
              ...(!isEmpty && { shouldUseNewPaymentMethod: true }),
            })
          }
          placeholder="Card Number"
          placeholderColor={
            placeholderColor ?? getThemeColor({ key: "components.search.placeholder", theme })
          }
          ref={ref}
          textErrorColor={textErrorColor}
          textStyle={{
            color: getThemeColor({ key: "text", theme }),
            fontFamily: cardFieldFont,
            fontSize: 14,
            letterSpacing: -0.6,
            lineHeight: 17,
            ...inputStyle,
          }}
        />
      )}
    </View>
  );
};
