/*
 * Looks up the default name and description of an attire in one table, whose texts are read from
 * `strings` once, when the module loads.
 */
import { strings } from "#/strings/tableB";

/** By id: the attires that a business can choose without writing a text of its own. */
const attires: Record<number | string, { name: string; description: string }> = {
  1: { name: strings.black_boh, description: strings.black_boh_des },
  2: { name: strings.white_boh, description: strings.white_boh_des },
  3: { name: strings.black_bistro, description: strings.black_bistro_des },
  4: { name: strings.white_bistro, description: strings.white_bistro_des },
  5: { name: strings.formal, description: strings.formal_des },
  6: { name: strings.casual, description: strings.casual_des },
  7: { name: strings.black_bistro_formal, description: strings.black_bistro_formal_des },
  custom: { name: strings.custom, description: "" },
};

type AttireId = number | "custom" | null | undefined;

/**
 * An id without an entry, such as 8, makes `?.` yield undefined, and `??` then supplies the
 * fallback; 3 gives `strings.black_bistro`.
 */
export const attireNameDefault = (id: AttireId) => attires[id ?? ""]?.name ?? "";

export const attireDescriptionDefault = (id: AttireId) => attires[id ?? ""]?.description ?? "";
