import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { TextInput } from "../../components/textInput";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { stylesheets } from "./InstructorSubscriptionSettings.styles";

type PriceFormProps = { hasProduct: boolean; onChangePrice: (text: string) => void; price: string };

type InstructorSubscriptionSettingsProps = PriceFormProps & {
  hasFailed: boolean;
  hasValidPayoutAccount: boolean;
  isLoading: boolean;
  isSaving: boolean;
  navigation: Navigation;
  onSave: () => void;
};

const { main } = stylesheets;

const LABEL = "Monthly Subscription Price";

const PriceForm = ({ hasProduct, onChangePrice, price }: PriceFormProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <>
      <View style={main.row}>
        <Text style={main.label}>{LABEL}</Text>
        <TextInput
          aria-label={LABEL}
          autoFocus
          inputMode="decimal"
          maxLength={10}
          onChangeText={onChangePrice}
          style={themed("price")}
          value={price}
        />
      </View>
      {hasProduct && (
        <Text size="footnote">
          Your subscription price is set. Updating your subscription price will change the price for your
          current subscribers on their next billing date.{"  "}We highly recommend communicating any price
          changes to your community before updating your price.{"  "}You cannot change your price more than
          once every 24 hours.
        </Text>
      )}
    </>
  );
};

/** Shown instead of the price if the instructor has no valid payout account yet. */
const NoPayoutAccount = ({ navigation }: { navigation: Navigation }) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={main.notice}>
      <Text>Ready to set your subscription price?</Text>
      <Touchable onPress={generateGoToRoute({ navigation, routeName: "CreatePayoutAccount" })}>
        <Text style={themed("link")}>You’ll need to setup your payout account first!</Text>
      </Touchable>
    </View>
  );
};

export const InstructorSubscriptionSettings = ({
  hasFailed,
  hasValidPayoutAccount,
  isLoading,
  isSaving,
  navigation,
  onSave,
  ...formProps
}: InstructorSubscriptionSettingsProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame
      backupRouteName="InstructorSettings"
      right={
        hasValidPayoutAccount &&
        !isSaving && (
          <TextButton color="BLUE" onPress={onSave}>
            Save
          </TextButton>
        )
      }
      title="Subscription Settings"
    >
      <View style={themed("content")}>
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          {hasValidPayoutAccount ? <PriceForm {...formProps} /> : <NoPayoutAccount navigation={navigation} />}
        </AsyncContent>
      </View>
    </ScreenFrame>
  );
};
