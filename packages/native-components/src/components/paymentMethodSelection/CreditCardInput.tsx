import { CardField } from "@quorvale/device";
import { use, useEffect } from "react";
import { View } from "react-native";
import { PaymentMethodSelectionContext } from "../../context/paymentMethodSelection";
import { withTheme } from "../../hooks/withTheme";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { brandText } from "../text";
import { stylesheets } from "./PaymentMethodSelection.styles";

const ERROR_COLOR = "#eb1c26";

const CreditCardInputView = ({ theme }: { theme?: Theme }) => {
  const { paymentSelectionRef, setNewCardIsValid } = use(PaymentMethodSelectionContext);
  // Each showing begins with an empty field, which reports nothing until something is typed.
  useEffect(() => setNewCardIsValid(false), []);
  return (
    <View style={getThemeStyles({ styleKeys: "cardField", stylesheets, theme })}>
      <CardField
        onChange={({ valid }) => setNewCardIsValid(valid)}
        placeholder="Card Number"
        placeholderColor={getThemeColor({ key: "components.search.placeholder", theme })}
        ref={paymentSelectionRef}
        textErrorColor={ERROR_COLOR}
        textStyle={{
          color: getThemeColor({ key: "text", theme }),
          fontFamily: brandText.fontFamily,
          fontSize: 14,
          letterSpacing: -0.6,
          lineHeight: 17,
        }}
      />
    </View>
  );
};

/** The card processor's field for a new card. The pay button reaches it through the context. */
export const CreditCardInput = withTheme(CreditCardInputView);
