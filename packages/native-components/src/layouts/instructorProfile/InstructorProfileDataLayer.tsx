import { skipToken, useQuery } from "@apollo/client/react";
import { LoadError } from "../../components/loadError";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isNotFound } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { InstructorProfile } from "./InstructorProfile";
import { instructorByUrlSlugQuery, instructorQuery } from "./InstructorProfile.operations";
import { Skeleton } from "./Skeleton";

export const InstructorProfileDataLayer = ({ route }: ScreenProps<"InstructorProfile">) => {
  const { id, urlSlug } = route.params ?? {};
  const byId = useQuery(instructorQuery, id == null ? skipToken : { variables: { input: { id } } });
  const byUrlSlug = useQuery(
    instructorByUrlSlugQuery,
    urlSlug == null ? skipToken : { variables: { input: { urlSlug } } },
  );
  // Looks for the instructor by id first, then by `urlSlug`. A link may contain both.
  const instructor = byId.data?.instructor ?? (byId.loading ? null : byUrlSlug.data?.instructorByUrlSlug);
  if (instructor) return <InstructorProfile {...instructor} />;
  if (byId.loading || byUrlSlug.loading) return <Skeleton />;
  const hasFailed = [byId, byUrlSlug].some(({ error }) => error && !isNotFound(error));
  return hasFailed ? (
    <ScreenFrame backupRouteName="Explore">
      <LoadError />
    </ScreenFrame>
  ) : (
    <NotFound />
  );
};
