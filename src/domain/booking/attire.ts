import { CUSTOM_ATTIRE_NAME, CUSTOM_ATTIRE_VALUE } from "#/domain/constants/booking";
import type { Attire } from "#/domain/records/booking";

/** What the Pros have to wear. */
export type AttireChoice = {
  /** Null for no preference, `CUSTOM_ATTIRE_VALUE` for a text that was typed here. */
  id: number | null;
  name: string;
  description: string | null;
  /** The text of a custom attire, whether typed here or kept from before. */
  customAttire: string;
};

export const noAttire: AttireChoice = { id: null, name: "", description: "", customAttire: "" };

export const typeAttire = (text: string): AttireChoice => ({
  id: CUSTOM_ATTIRE_VALUE,
  name: CUSTOM_ATTIRE_NAME,
  description: text,
  customAttire: text,
});

type Worn = Omit<Attire, "id"> & { id: number | null };

export const chooseAttire = ({ id, name, description }: Worn): AttireChoice => ({
  id,
  name,
  description,
  customAttire: name === CUSTOM_ATTIRE_NAME ? (description ?? "") : "",
});

export const isCustomAttire = ({ name }: Pick<Attire, "name">) => name === CUSTOM_ATTIRE_NAME;

export const isAttireComplete = ({ id, customAttire }: AttireChoice) =>
  id !== CUSTOM_ATTIRE_VALUE || customAttire.trim() !== "";

/** Whether it can be chosen for this role at this location, which has none for some roles. */
export const isAttireOffered = ({ id }: AttireChoice, attires: readonly Attire[]) =>
  id === null ||
  (id === CUSTOM_ATTIRE_VALUE && attires.length > 0) ||
  attires.some((one) => one.id === id);
