/** As on a phone, the dialogs are as light or dark as the system. */
export const DESTRUCTIVE_COLOR = "light-dark(#d70015, #ff6961)";

export const buttonStyle = {
  background: "none",
  border: 0,
  color: "light-dark(#0a60ff, #5c9dff)",
  cursor: "pointer",
  font: "inherit",
  minHeight: 44,
};
