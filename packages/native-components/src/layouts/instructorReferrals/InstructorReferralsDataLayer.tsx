import { settings } from "@quorvale/device";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import { generateCopy } from "../../utilities/device";
import { InstructorReferrals } from "./InstructorReferrals";

export const userQuery = graphql(`
  query InstructorReferrals_userQuery($input: UserInput!) {
    user(input: $input) { id instructor { id urlSlug } }
  }
`);

/**
 * Lets instructors invite other instructors with a sign-up link. The link contains the `urlSlug` of the
 * instructor who shares it.
 */
export const InstructorReferralsDataLayer = () => {
  const { data, loading } = useMemberQuery(userQuery);
  const { retained, hasFailed } = useRetainedData(data?.user, { loading });
  const urlSlug = retained?.instructor?.urlSlug;
  return (
    <InstructorReferrals
      hasFailed={hasFailed}
      onCopy={
        urlSlug
          ? generateCopy({ value: `${settings.INSTRUCTOR_SIGNUP_URL}/?instructorSignupUrlSlug=${urlSlug}` })
          : undefined
      }
    />
  );
};
