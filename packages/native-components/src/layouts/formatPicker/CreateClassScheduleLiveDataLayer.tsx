import { useIsOpen } from "@quorvale/hooks";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { generateReturnWithParams } from "../../utilities/navigation";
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
  const [isAlertOpen, alert] = useIsOpen(false);
  const { accessFlags } = useAccessFlags();
  const { data, refetch } = useMemberQuery(instructorQuery, { fetchPolicy: "cache-first" });
  const select = (format: string) =>
    generateReturnWithParams({ navigation, ...getClassFormRoute(route.params ?? {}, { format }) })();
  const hasValidPayoutAccount = data?.instructor?.hasValidPayoutAccount ?? false;
  const [selectInPerson] = useExclusiveAction(async () => {
    if (hasValidPayoutAccount) return select(CLASS_FORMAT.inPerson);
    // The answer may be missing, or older than the account.
    const { data: latest, error } = await refetch();
    // Whoever has gone back since keeps the format.
    if (!navigation.isFocused()) return;
    if (!latest?.instructor) showErrorAlert(error);
    else if (latest.instructor.hasValidPayoutAccount) select(CLASS_FORMAT.inPerson);
    else alert.setOpen();
  });
  return (
    <CreateClassScheduleLive
      canAccessInPerson={accessFlags.includes("IN_PERSON")}
      form={getClassFormRoute(route.params ?? {})}
      format={route.params?.format}
      hasValidPayoutAccount={hasValidPayoutAccount}
      isAlertOpen={isAlertOpen}
      onCloseAlert={alert.setClosed}
      onSelectInPerson={() => void selectInPerson()}
      onSelectOnline={() => select(CLASS_FORMAT.liveStream)}
    />
  );
};
