import { useBusinessState } from "#/state/hooks";

type PricingKind = "regular" | "onDemand" | "holiday";

const kinds: Record<string, PricingKind> = {
  SAME_DAY: "onDemand",
  NEXT_DAY: "onDemand",
  HOLIDAY_SCHEDULED: "holiday",
};

/** Why a price is what it is, by its pricing type. */
export function usePricingKind() {
  const types = useBusinessState(({ typeEntities }) => typeEntities.pricingType);
  return (type: number): PricingKind => kinds[types[type]?.code ?? ""] ?? "regular";
}
