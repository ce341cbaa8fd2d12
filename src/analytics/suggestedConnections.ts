/*
 * Turns connection suggestions into parallel lists for the reports: index 2 in each list speaks of
 * the same suggestion, and null fills a gap so that the lists stay equally long.
 */
import type { ConnectionSuggestion } from "#/domain/records/network";

type Why = Pick<ConnectionSuggestion, "reason" | "commonBusiness">;

/**
 * A referral wins over a common business; otherwise a common business replaces the given reason.
 * Without either, the given reason stays, or null.
 */
export const reasonOf = ({ reason, commonBusiness }: Why) =>
  reason === "REFERRED_USER" || !commonBusiness ? (reason ?? null) : "SIMILAR_WORK_HISTORY";

/** Who is suggested to the user and why: one entry of each list for each suggestion. */
export const describeSuggestions = (
  performedByUserId: number | null,
  suggestions: readonly ConnectionSuggestion[],
) => ({
  performedByUserId,
  suggestionsUsers: suggestions.map(({ user }) => user?.id ?? null),
  suggestionsReasons: suggestions.map(reasonOf),
  suggestionsCommonBusiness: suggestions.map((one) => one.commonBusiness ?? null),
  suggestionsOverlappingYears: suggestions.map((one) => one.overlappingYears ?? null),
});

export type SuggestedConnectionsData = ReturnType<typeof describeSuggestions>;
