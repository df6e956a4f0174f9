import { colors } from "@quorvale/colors";
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { PersonRow } from "../personRow";
import { Text } from "../text";
import type { TipDetailItemTip } from "./TipDetailItem.fragments";

type TipDetailItemProps = Pick<TipDetailItemTip, "amount" | "comment" | "user"> &
  Pick<ComponentProps<typeof PersonRow>, "onPressAvatar" | "onPressMessage">;

const styles = StyleSheet.create({
  amount: { color: colors.blue[900], marginTop: 4 },
  comment: { color: colors.gray[500], marginTop: 4 },
});

export const TipDetailItem = ({ amount, comment, ...rowProps }: TipDetailItemProps) => (
  <PersonRow {...rowProps}>
    <Text size="body2" style={styles.amount}>{`$${(amount ?? 0).toFixed(2)}`}</Text>
    {!!comment && <Text size="body2" style={styles.comment}>{`“${comment}”`}</Text>}
  </PersonRow>
);
