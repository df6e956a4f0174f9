import { colors } from "@quorvale/colors";
import { Text } from "../../components/text";

const errorStyle = { color: colors.red[500] };

/** The asterisk after the label of a required field. It is red while the field is empty. */
export const RequiredAsterisk = ({ isError = false }: { isError?: boolean }) =>
  isError ? <Text style={errorStyle}>*</Text> : "*";
