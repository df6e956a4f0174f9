import { colors } from "@quorvale/colors";

/** The colors that buttons refer to by name. They are the same in both themes. */
export const NAMED_COLORS = {
  BLACK: colors.black[600],
  BLUE: colors.blue[900],
  GRAY: colors.black[300],
  GREEN: colors.green[600],
  PINK: colors.pink[600],
  RED: colors.red[500],
  YELLOW: colors.yellow[600],
} as const;
