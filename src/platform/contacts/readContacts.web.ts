import { isAllowed } from "../simulator/simulator.web";
import type { AddressBook } from "./contact";

/** The sandbox's page fills the address book. */
export async function readContacts(): Promise<AddressBook> {
  return (await isAllowed("contacts")) ? (await fetch("/control/contacts")).json() : "refused";
}
