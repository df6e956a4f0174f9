import { Text } from "../../components/text";
import { stylesheets } from "./MySubscriptions.styles";

const { destructive, notice } = stylesheets.main;

/** Tells members when their plan ends, after they have cancelled it. */
export const CancellationNotice = ({ date }: { date: string | null }) => (
  <Text size="body2" style={[notice, destructive]}>
    {`You have opted to cancel your subscription. Starting ${date ?? "with the next billing date"}, your access to Quorvale classes will be removed. After that date, you will be able to start a new subscription to Quorvale at any time. We hope you’ll be back!`}
  </Text>
);
