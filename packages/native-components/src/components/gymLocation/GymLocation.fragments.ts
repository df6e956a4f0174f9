/*
 * Keeps the field list as a plain string, so that GymLocationDataLayer can put it straight into
 * its query.
 */
import { graphql } from "../../graphql";

export const partial = { gym: "id address city distance latitude longitude name state" } as const;

export const fragments = { gym: graphql(`fragment GymLocation on Gym2 { ${partial.gym} }`) };
