import type { Response } from "express";
import type { WorkHistoryItem } from "#/domain/records/user";
import { Refusal } from "../Refusal";
import type { Client } from "../world/records/servers";
import type { World } from "../world/world";
import { sessionOf } from "./sessions";

/** What Pros and the users of a business have in common. */
type Person = {
  id: number;
  phone?: string | null;
  photoUrl?: string | null;
  workHistory?: WorkHistoryItem[] | null;
};

/** Who has this email address in one of the apps. */
export function findByEmail({ workers, orgUsers }: World, client: Client, email: unknown) {
  const people = client === "work-app" ? workers : orgUsers;
  return people.find((one) => one.email === String(email).toLowerCase());
}

/** The signed-in user of either app. */
export function personOf({ workers, orgUsers }: World, response: Response): Person {
  const { userId } = sessionOf(response);
  const person = [...workers, ...orgUsers].find(({ id }) => id === userId);
  if (!person) throw new Refusal(404, "There is no such user.");
  return person;
}
