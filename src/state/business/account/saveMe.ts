import { carryOut, whether } from "../../carryOut";
import { holds } from "../../merge";
import { type OrgUserBody, SignInActions } from "./signIn";

/** Saves what the signed-in user changes about themselves. */
export const saveMe = (changes: Partial<OrgUserBody>) =>
  carryOut(
    SignInActions.updateMe(changes),
    whether(SignInActions.getMe(), ({ entities, result }) =>
      holds(entities.orgUser?.[result], changes),
    ),
  );

/** The same for what they are called in their business. */
export const saveMyTitle = (organizationId: number, title: string) =>
  carryOut(
    SignInActions.updateMeOrgUser(organizationId, { title }),
    whether(SignInActions.getMe(), ({ entities }) =>
      holds(entities.organizations?.[organizationId]?.OrganizationUser, { title }),
    ),
  );
