import { graphql } from "../../graphql";

const fragments = {
  instructor: graphql(`
    fragment InstructorSubscriptionSettings on Instructor { id instructorProducts { id price } }
  `),
};

export const userQuery = graphql(
  `
  query InstructorSubscriptionSettings_user($input: UserInput!) {
    user(input: $input) { id instructor { hasValidPayoutAccount ...InstructorSubscriptionSettings } }
  }
`,
  [fragments.instructor],
);

export const createProductMutation = graphql(
  `
  mutation InstructorSubscriptionSettings_createInstructorProduct($input: CreateInstructorProductInput!) {
    createInstructorProduct(input: $input) { ...InstructorSubscriptionSettings }
  }
`,
  [fragments.instructor],
);

export const updateProductMutation = graphql(
  `
  mutation InstructorSubscriptionSettings_updateInstructorProductPrice(
    $input: UpdateInstructorProductPriceInput!
  ) {
    updateInstructorProductPrice(input: $input) { ...InstructorSubscriptionSettings }
  }
`,
  [fragments.instructor],
);
