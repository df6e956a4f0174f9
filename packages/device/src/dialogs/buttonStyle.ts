/** Text color of destructive buttons, for the system's light and dark theme. */
export const DESTRUCTIVE_COLOR = "light-dark(#d70015, #ff6961)";

export const buttonStyle = {
  background: "none",
  border: 0,
  color: "light-dark(#0a60ff, #5c9dff)",
  cursor: "pointer",
  font: "inherit",
  minHeight: 44,
};
