import { useIsOpen } from "@quorvale/hooks";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { generateNavigate } from "../../utilities/navigation";
import { CLASS_FORMAT } from "../classForm";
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
    generateNavigate({ navigation, params: { format }, routeName: "CreateClassSchedule" })();
  const [selectInPerson] = useOnePress(async () => {
    // An account isn't missing because the answer is.
    const { data: known, error } = data?.instructor ? { data, error: undefined } : await refetch();
    if (!known?.instructor) tellFailure(error);
    else if (known.instructor.hasValidPayoutAccount) select(CLASS_FORMAT.inPerson);
    else alert.setOpen();
  });
  return (
    <CreateClassScheduleLive
      canAccessInPerson={accessFlags.includes("IN_PERSON")}
      format={route.params?.format}
      hasValidPayoutAccount={data?.instructor?.hasValidPayoutAccount ?? false}
      isAlertOpen={isAlertOpen}
      navigation={navigation}
      onCloseAlert={alert.setClosed}
      onSelectInPerson={() => void selectInPerson()}
      onSelectOnline={() => select(CLASS_FORMAT.liveStream)}
    />
  );
};
