import { colors } from "@quorvale/colors";
import { Text } from "../../components/text";

const errorStyle = { color: colors.red[500] };

/** Ends the label of what a profile can't do without. It is red while that is missing. */
export const RequiredAsterisk = ({ isError = false }: { isError?: boolean }) =>
  isError ? <Text style={errorStyle}>*</Text> : "*";
