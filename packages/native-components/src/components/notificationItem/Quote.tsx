import { Text } from "../text";
import { stylesheets } from "./NotificationItem.styles";

/** What somebody wrote, if anything. */
export const Quote = ({ text }: { text: string | null }) =>
  text ? (
    <Text size="body2" style={stylesheets.main.quote}>
      {`“${text}”`}
    </Text>
  ) : null;
