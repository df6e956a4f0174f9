import { graphql } from "../../graphql";

export const fragments = {
  user: graphql(`fragment UploadUserPhoto on User { id firstname lastname photo }`),
};
