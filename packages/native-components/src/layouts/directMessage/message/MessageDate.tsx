import { Text } from "../../../components/text";
import { useToday } from "../../../hooks/useToday";
import { formatMessageTime } from "../../../utilities/times";
import { stylesheets } from "./DirectMessage.styles";

export const MessageDate = ({ createdTime }: { createdTime: number }) => (
  <Text size="finePrint" style={stylesheets.main.date}>
    {formatMessageTime(createdTime, useToday())}
  </Text>
);
