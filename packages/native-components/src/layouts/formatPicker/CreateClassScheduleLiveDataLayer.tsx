import { useIsOpen } from "@quorvale/hooks";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { returnWithParams } from "../../utilities/navigation";
import { CLASS_FORMAT, getClassFormRoute } from "../classForm";
import { CreateClassScheduleLive } from "./CreateClassScheduleLive";

const instructorQuery = graphql(`
  query CreateClassScheduleLive_instructor($input: InstructorInput!) {
    instructor(input: $input) { id hasValidPayoutAccount }
  }
`);

export const CreateClassScheduleLiveDataLayer = ({
  navigation,
  route,
}: ScreenProps<"CreateClassScheduleLive">) => {
  const [isAlertOpen, payoutAlert] = useIsOpen(false);
  const { accessFlags } = useAccessFlags();
  const { data, refetch } = useMemberQuery(instructorQuery, { fetchPolicy: "cache-first" });
  const selectFormat = (format: string) =>
    returnWithParams({ navigation, ...getClassFormRoute(route.params ?? {}, { format }) });
  const hasValidPayoutAccount = data?.instructor?.hasValidPayoutAccount ?? false;
  const [selectInPerson] = useExclusiveAction(async () => {
    if (hasValidPayoutAccount) return selectFormat(CLASS_FORMAT.inPerson);
    // Refetch, because the instructor may have set up the payout account in the meantime.
    const { data: latest, error } = await refetch();
    // Don't change the format if the instructor has already left the screen.
    if (!navigation.isFocused()) return;
    if (!latest?.instructor) showErrorAlert(error);
    else if (latest.instructor.hasValidPayoutAccount) selectFormat(CLASS_FORMAT.inPerson);
    else payoutAlert.setOpen();
  });
  return (
    <CreateClassScheduleLive
      canAccessInPerson={accessFlags.includes("IN_PERSON")}
      formRoute={getClassFormRoute(route.params ?? {})}
      format={route.params?.format}
      hasValidPayoutAccount={hasValidPayoutAccount}
      isAlertOpen={isAlertOpen}
      onCloseAlert={payoutAlert.setClosed}
      onSelectInPerson={() => void selectInPerson()}
      onSelectOnline={() => selectFormat(CLASS_FORMAT.liveStream)}
    />
  );
};
