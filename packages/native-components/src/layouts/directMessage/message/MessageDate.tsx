import { Text } from "../../../components/text";
import { useToday } from "../../../hooks/useToday";
import { getMessageTime } from "../../../utilities/times";
import { stylesheets } from "./DirectMessage.styles";

export const MessageDate = ({ createdTime }: { createdTime: number }) => (
  <Text size="finePrint" style={stylesheets.main.date}>
    {getMessageTime(createdTime, useToday())}
  </Text>
);
