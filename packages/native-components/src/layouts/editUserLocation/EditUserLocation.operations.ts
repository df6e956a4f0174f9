/*
 * Holds the queries for a member's stored location and for cities that match a search, and the
 * mutation that saves a city. The mutation returns the same location fields as the member query.
 */
import { graphql, type ResultOf } from "../../graphql";

export const userQuery = graphql(`
  query EditUserLocation_userQuery($input: UserInput!) {
    user(input: $input) { id location { id city state } }
  }
`);

/**
 * The cities come without an id, so code that needs to identify one has to combine its fields.
 */
export const citiesQuery = graphql(`
  query EditUserLocation_citiesWithoutGyms($input: QueryCitiesWithoutGymsInput!) {
    citiesWithoutGyms(input: $input) { city lat long state }
  }
`);

export const updateLocationMutation = graphql(`
  mutation EditUserLocation_updateUserLocation($input: UpdateUserLocationInput!) {
    updateUserLocation(input: $input) { id location { id city state } }
  }
`);

export type Cities = NonNullable<ResultOf<typeof citiesQuery>["citiesWithoutGyms"]>;
export type City = Cities[number];
export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;
