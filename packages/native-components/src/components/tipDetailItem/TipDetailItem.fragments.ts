import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  tip: graphql(`
    fragment TipDetailItem on Tip {
      id
      amount
      class { id name }
      comment
      user { id firstname lastname photo }
    }
  `),
};

export type TipDetailItemTip = ResultOf<typeof fragments.tip>;
