import { useApolloClient, useQuery } from "@apollo/client/react";
import { networkOnly, useSendMutation } from "../../graphql";
import { useOptimisticValue } from "../../hooks/useOptimisticValue";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { generateReturnWithParams } from "../../utilities/navigation";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { getClassFormRoute } from "../classForm";
import { InstructorEventPublicSettings } from "./InstructorEventPublicSettings";
import {
  classQuery,
  markAsPrivateMutation,
  markAsPublicMutation,
  type VisibleClass,
} from "./InstructorEventPublicSettings.operations";

/**
 * Returns whether everyone can see the class. `isVideoPublic` is null for the classes of a new series, which are visible to
 * everyone.
 */
const isClassPublic = ({ isVideoPublic }: VisibleClass): boolean => isVideoPublic ?? true;

/** Lets the instructor change the visibility of an existing class. Each change is sent immediately. */
const ClassVisibility = ({ id }: { id: number }) => {
  const client = useApolloClient();
  const variables = { input: { id } };
  const { data } = useQuery(classQuery, { variables });
  const [markAsPublic] = useSendMutation(markAsPublicMutation);
  const [markAsPrivate] = useSendMutation(markAsPrivateMutation);
  const [isVideoPublic, setIsVideoPublic] = useOptimisticValue({
    key: `Class:${id}.isVideoPublic`,
    onSettled: (_, error) => error && showErrorAlert(error, "Your event’s visibility wasn’t saved"),
    send: (isPublic: boolean) =>
      sendAndVerify({
        isApplied: (latest: VisibleClass) => isClassPublic(latest) === isPublic,
        // Uses `client.query`, because it works even if the instructor has left the screen in the meantime.
        refetch: () => client.query({ ...networkOnly, query: classQuery, variables }),
        send: () => (isPublic ? markAsPublic : markAsPrivate)({ input: { id } }),
      }),
    value: data?.class && isClassPublic(data.class),
  });
  return <InstructorEventPublicSettings id={id} isVideoPublic={isVideoPublic} onChange={setIsVideoPublic} />;
};

/**
 * Lets the instructor choose who can find a class and its videos. If the class doesn't exist yet, the choice is returned to the
 * form that creates it.
 */
export const InstructorEventPublicSettingsDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorEventPublicSettings">) => {
  const { id, isVideoPublic = true } = route.params ?? {};
  if (id != null) return <ClassVisibility id={id} />;
  return (
    <InstructorEventPublicSettings
      isVideoPublic={isVideoPublic}
      onChange={(isPublic) =>
        generateReturnWithParams({ navigation, ...getClassFormRoute({}, { isVideoPublic: isPublic }) })()
      }
    />
  );
};
