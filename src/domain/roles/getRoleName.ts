import type { Shift } from "#/domain/records/shift";
import { strings } from "#/strings/tableA";

/** In the language of the user, as far as the app knows the role. */
export const getRoleName = ({ roleCode, roleName }: Pick<Shift, "roleCode" | "roleName">) =>
  strings.ofCode(roleCode) ?? roleName ?? undefined;
