/*
 * Explains in a headline and a sentence which Pros get the offer. The type picks a pair of texts
 * from a table, and a type without an entry falls back to the pair for all Pros.
 */
import { Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { SHIFT_EXCLUSIVITY_TYPE } from "#/domain/constants/shifts";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";
import { Section } from "./Section";

const { MY_FAVORITES_ONLY, MY_FAVORITES_AND_PAST_PROS_ONLY } = SHIFT_EXCLUSIVITY_TYPE;

const toAll = ["All Pros - Favorites First", strings.favorites_first_description];

/**
 * The declared type promises an entry for each number, but there are just these two, so a reader
 * needs a fallback.
 */
const readers: Record<number, string[]> = {
  [MY_FAVORITES_ONLY]: ["Favorites Only", strings.favorites_only_description],
  [MY_FAVORITES_AND_PAST_PROS_ONLY]: [
    "Past Pros Only",
    strings.favorites_and_past_pros_description,
  ],
};

/** Who can take the shift. */
export function Exclusivity({ type }: { type?: number | null }) {
  // A missing type is looked up as 0.
  const [headline, text] = readers[type ?? 0] ?? toAll;
  return (
    <Section title="Who you're sending the offer(s) to">
      <Text style={{ fontFamily: "ProximaNova-Semibold", fontSize: 16, color: colors.basil }}>
        {headline}
      </Text>
      <BodyText2>{text}</BodyText2>
    </Section>
  );
}
