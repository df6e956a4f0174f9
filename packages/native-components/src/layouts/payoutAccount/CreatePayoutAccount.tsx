import { GRAPHQL_ENUMS } from "@quorvale/core";
import { View } from "react-native";
import { RadioRow } from "../../components/radioRow";
import { PayoutPage } from "./PayoutPage";

const { canada, unitedStates } = GRAPHQL_ENUMS.PAYOUT_ACCOUNT_COUNTRY_CODES;

export type CountryCode = typeof canada | typeof unitedStates;

const countries = [
  { code: unitedStates, name: "United States" },
  { code: canada, name: "Canada" },
] as const;

type CreatePayoutAccountProps = {
  countryCode: CountryCode;
  isLoading: boolean;
  onSubmit: () => void;
  setCountryCode: (countryCode: CountryCode) => void;
};

export const CreatePayoutAccount = ({
  countryCode,
  isLoading,
  onSubmit,
  setCountryCode,
}: CreatePayoutAccountProps) => (
  <PayoutPage
    body="Connect a payout method to start receiving payments from Quorvale. Make sure you have your debit card or bank account information ready."
    buttonText="Begin Setup"
    isDisabled={isLoading}
    onPress={onSubmit}
    title="Setup Payout Account"
  >
    <View aria-label="Country" role="radiogroup">
      {countries.map(({ code, name }) => (
        <RadioRow
          isSelected={code === countryCode}
          key={code}
          label={name}
          onPress={() => setCountryCode(code)}
        />
      ))}
    </View>
  </PayoutPage>
);
