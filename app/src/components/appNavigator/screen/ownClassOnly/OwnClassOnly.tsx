import { useQuery } from "@apollo/client/react";
import { graphql, networkOnly } from "@quorvale/native-components/src/graphql";
import { useAuthorizedUserId } from "@quorvale/native-components/src/hooks/member";
import { useRetainedData } from "@quorvale/native-components/src/hooks/useRetainedData";
import type { PropsWithChildren } from "react";
import { NotFound } from "../Screen.utils";

const classQuery = graphql(`
  query OwnClass_class($input: ClassInput!) {
    class(input: $input) { id instructor2 { id } }
  }
`);

/**
 * Shows a page only to the instructor of the class. Other users see "Page not found" once the class has
 * loaded.
 */
export const OwnClassOnly = ({ children, classId }: PropsWithChildren<{ classId: number }>) => {
  const authorizedUserId = useAuthorizedUserId();
  const { data, loading } = useQuery(classQuery, {
    ...networkOnly,
    variables: { input: { id: classId } },
  });
  const { retained: instructor } = useRetainedData(data?.class?.instructor2, {
    filters: String(classId),
    loading,
  });
  // An instructor has the same id as their user account.
  return instructor && instructor.id !== authorizedUserId ? <NotFound /> : children;
};
