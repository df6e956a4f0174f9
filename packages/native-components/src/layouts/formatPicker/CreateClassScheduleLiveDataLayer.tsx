import { useIsOpen } from "@quorvale/hooks";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import type { ScreenProps } from "../../routes";
import { generateNavigate } from "../../utilities/navigation";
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
  const { data } = useMemberQuery(instructorQuery, { fetchPolicy: "cache-first" });
  return (
    <CreateClassScheduleLive
      canAccessInPerson={accessFlags.includes("IN_PERSON")}
      format={route.params?.format}
      hasValidPayoutAccount={data?.instructor?.hasValidPayoutAccount ?? false}
      isAlertOpen={isAlertOpen}
      navigation={navigation}
      onCloseAlert={alert.setClosed}
      onOpenAlert={alert.setOpen}
      onSelect={(format) =>
        generateNavigate({ navigation, params: { format }, routeName: "CreateClassSchedule" })()
      }
    />
  );
};
