import type { Location } from "#/domain/records/organization";
import { writeAddress } from "./writeAddress";

type Place = Pick<Location, "id" | "name" | "addressLines" | "city">;

/** Street and city of a location whose name another one has too. Empty where the name is enough. */
export function tellApart({ id, name, addressLines, city }: Place, all: readonly Place[]): string {
  const hasTwin = all.some((other) => other.id !== id && other.name === name);
  return hasTwin ? writeAddress({ addressLines, city }) : "";
}
