import type { Location } from "#/domain/records/organization";

type Place = Partial<Pick<Location, "addressLines" | "city" | "state">>;

/** Street, city and state, as far as they are known. */
export function writeAddress({ addressLines, city, state }: Place, afterStreet = ", "): string {
  const town = [city, state].filter(Boolean).join(", ");
  return [addressLines?.line_1, town].filter(Boolean).join(afterStreet);
}
