import { Text } from "../text";
import { stylesheets } from "./NotificationItem.styles";

/** Shows a person's text in quotation marks, or nothing if it is empty. */
export const Quote = ({ text }: { text: string | null }) =>
  text ? (
    <Text size="body2" style={stylesheets.main.quote}>
      {`“${text}”`}
    </Text>
  ) : null;
