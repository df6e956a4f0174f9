import { graphql, type ResultOf } from "../../graphql";

/** The fields that `getMissingInfo` checks. */
export const fragments = {
  user: graphql(`
    fragment MissingInfo on User {
      id
      firstname
      instructor { id activities { id } bio urlSlug }
      lastname
      location { id }
      photo
    }
  `),
};

type User = Partial<ResultOf<typeof fragments.user>>;

const labels = {
  firstname: "First Name",
  lastname: "Last Name",
  photo: "Photo",
  bio: "Bio",
  userLocation: "My City",
  activities: "Activities",
  profileLink: "Profile Link",
} as const;

type MissingInfo = { readonly [Name in keyof typeof labels]?: string };

/**
 * Returns the labels of the fields that are missing in an instructor's profile. The result is empty if there
 * is no user.
 */
export const getMissingInfo = ({ user }: { user?: User | null }): MissingInfo => {
  if (!user) return {};
  const { firstname, instructor, lastname, location, photo } = user;
  const isFilledIn: Record<keyof typeof labels, boolean> = {
    firstname: firstname != null,
    lastname: lastname != null,
    photo: photo != null,
    bio: !!instructor?.bio?.trim(),
    userLocation: location != null,
    activities: !!instructor?.activities?.length,
    profileLink: !!instructor?.urlSlug,
  };
  return Object.fromEntries(
    Object.entries(labels).filter(([name]) => !isFilledIn[name as keyof typeof labels]),
  );
};

/** Returns whether fields are missing in an instructor's profile, or null if there is no user. */
export const hasMissingInfo = ({ user }: { user?: User | null }): boolean | null =>
  user ? Object.keys(getMissingInfo({ user })).length > 0 : null;
