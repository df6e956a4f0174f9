import { withTheme } from "../../hooks/withTheme";
import { getThemeColor, type Theme } from "../../utilities/theme";
import { CreditCardInput } from "./CreditCardInput";

const GuestsField = withTheme(({ theme }: { theme?: Theme }) => (
  <CreditCardInput
    changeSelection={() => {}}
    inputContainerStyle={{ backgroundColor: getThemeColor({ key: "text0", theme }), borderRadius: 8 }}
    placeholderColor={getThemeColor({ key: "text50", theme })}
  />
));

export const states = {
  "a new card": <CreditCardInput changeSelection={() => {}} />,
  "a new card among a guest's fields": <GuestsField />,
};
