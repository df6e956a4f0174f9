import { useQuery } from "@apollo/client/react";
import { useSendMutation } from "../../graphql";
import { useLastPress } from "../../hooks/useLastPress";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { generateHandBack, type Navigation } from "../../utilities/navigation";
import { getClassForm } from "../classForm";
import { InstructorEventPublicSettings } from "./InstructorEventPublicSettings";
import {
  classQuery,
  markAsPrivateMutation,
  markAsPublicMutation,
} from "./InstructorEventPublicSettings.operations";

/** Of a class that exists: a choice is sent at once. */
const ClassVisibility = ({ id, navigation }: { id: number; navigation: Navigation }) => {
  const { data } = useQuery(classQuery, { variables: { input: { id } } });
  const [markAsPublic] = useSendMutation(markAsPublicMutation);
  const [markAsPrivate] = useSendMutation(markAsPrivateMutation);
  const [isVideoPublic, setIsVideoPublic] = useLastPress({
    key: `Class:${id}.isVideoPublic`,
    onSettled: (_, error) => error && tellFailure(error),
    send: (isPublic: boolean) => (isPublic ? markAsPublic : markAsPrivate)({ input: { id } }),
    // The classes of a series have none, and everybody sees them.
    value: data?.class && (data.class.isVideoPublic ?? true),
  });
  return (
    <InstructorEventPublicSettings
      id={id}
      isVideoPublic={isVideoPublic}
      navigation={navigation}
      onChange={setIsVideoPublic}
    />
  );
};

/** Who finds a class and its videos. For a class that is being scheduled the choice goes back to its form. */
export const InstructorEventPublicSettingsDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorEventPublicSettings">) => {
  const { id, isVideoPublic = true } = route.params ?? {};
  if (id != null) return <ClassVisibility id={id} navigation={navigation} />;
  return (
    <InstructorEventPublicSettings
      isVideoPublic={isVideoPublic}
      navigation={navigation}
      onChange={(isPublic) =>
        generateHandBack({ navigation, ...getClassForm({}, { isVideoPublic: isPublic }) })()
      }
    />
  );
};
