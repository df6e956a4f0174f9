import { useApolloClient, useQuery } from "@apollo/client/react";
import { networkOnly, useSendMutation } from "../../graphql";
import { useOptimisticValue } from "../../hooks/useOptimisticValue";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { returnWithParams } from "../../utilities/navigation";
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
 * Returns whether everyone can see the class. In a new series, `isVideoPublic` is null and the classes are
 * public.
 */
const isClassPublic = ({ isVideoPublic }: VisibleClass): boolean => isVideoPublic ?? true;

/** Lets the instructor change the visibility of an existing class. Each change is sent immediately. */
const ClassVisibility = ({ id }: { id: number }) => {
  const client = useApolloClient();
  const variables = { input: { id } };
  const { data } = useQuery(classQuery, { variables });
  const [markAsPublic] = useSendMutation(markAsPublicMutation);
  const [markAsPrivate] = useSendMutation(markAsPrivateMutation);
  // The tick shows the server's value instead of the pending one. Otherwise, instructors could believe too
  // early that their class is unlisted.
  const [, setIsVideoPublic] = useOptimisticValue<boolean>({
    key: `Class:${id}.isVideoPublic`,
    onSettled: (_, error) => error && showErrorAlert(error, "Your event’s visibility wasn’t saved"),
    send: (isPublic) =>
      sendAndVerify({
        isApplied: (latest: VisibleClass) => isClassPublic(latest) === isPublic,
        // `client.query` also works after the instructor has left the screen.
        refetch: () => client.query({ ...networkOnly, query: classQuery, variables }),
        send: () => (isPublic ? markAsPublic : markAsPrivate)({ input: { id } }),
      }),
  });
  return (
    <InstructorEventPublicSettings
      id={id}
      isVideoPublic={data?.class && isClassPublic(data.class)}
      onChange={setIsVideoPublic}
    />
  );
};

/**
 * Lets the instructor choose who can find a class and its videos. Without a class `id`, passes the choice to
 * the form that creates the class.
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
        returnWithParams({ navigation, ...getClassFormRoute({}, { isVideoPublic: isPublic }) })
      }
    />
  );
};
