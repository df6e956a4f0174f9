import { graphql } from "../../graphql";

/** What a query has to select for the widget. */
export const partial = { gym: "id address city distance latitude longitude name state" } as const;

export const fragments = { gym: graphql(`fragment GymLocation on Gym2 { ${partial.gym} }`) };
