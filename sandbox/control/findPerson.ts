import { Refusal } from "../Refusal";
import type { World } from "../world/world";

/** Who can sign in to one of the apps with this address. */
export function findPerson({ workers, orgUsers }: World, email: unknown) {
  const person = [...workers, ...orgUsers].find((one) => one.email === email);
  if (!person) throw new Refusal(404, `Nobody here is called ${email}.`);
  return person;
}
