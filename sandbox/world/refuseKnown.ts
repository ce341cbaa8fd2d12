import { Refusal } from "../Refusal";

type Contact = { email: string; phone?: string | null };

/** Two people can't share an email address or a phone. */
export function refuseKnown(people: Contact[], contact: Contact) {
  for (const field of ["email", "phone"] as const) {
    if (contact[field] && people.some((one) => one[field] === contact[field])) {
      throw new Refusal(400, `${field} must be unique`);
    }
  }
}
