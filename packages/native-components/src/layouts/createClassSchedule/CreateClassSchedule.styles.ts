/*
 * Lays out the template and price rows. In browsers, `minWidth: 0` lets a long template name
 * shrink.
 */
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  missing: { opacity: 0.5 },
  price: { minHeight: 32, textAlign: "right" },
  priceLabel: { alignItems: "center", flex: 1, flexDirection: "row", justifyContent: "space-between" },
  priceLine: { alignItems: "center", flexDirection: "row" },
  templateName: { flex: 1, fontSize: 16, minWidth: 0 },
});
