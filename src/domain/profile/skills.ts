import type { Skill } from "#/domain/records/types";
import type { UserSkill } from "#/domain/records/user";
import { strings } from "#/strings/tableB";

/** A skill as it is shown. Without an id it is the member's own words. */
export type ShownSkill = { id: number | null; name: string };

type SkillTypes = Record<string, Skill>;

const isSame = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();

const shown = ({ value, code, name }: Skill): ShownSkill => ({
  id: value,
  name: strings.ofCode(code) ?? name,
});

/** What the servers know the skill by. */
export const keyOf = ({ id, name }: ShownSkill) => id ?? name;

/** A skill of which neither the name nor the member's words are known is left out. */
export const skillsOf = (
  userSkills: readonly UserSkill[] | null | undefined,
  types: SkillTypes,
): ShownSkill[] =>
  (userSkills ?? []).flatMap(({ skillId, otherSkill }) => {
    const type = types[skillId ?? ""];
    if (type) return shown(type);
    return otherSkill ? { id: skillId ?? null, name: otherSkill } : [];
  });

const MOST_PROPOSALS = 3;

/** What a search offers: known skills that begin so, and whether the text would be a new one. */
export function proposeSkills(text: string, types: SkillTypes, held: readonly ShownSkill[]) {
  const query = text.trim().toUpperCase();
  const known = Object.values(types)
    .sort((one, other) => one.value - other.value)
    .map(shown);
  const isHeld = (name: string) => held.some((skill) => isSame(skill.name, name));
  return {
    known: query
      ? known
          .filter(({ name }) => name.toUpperCase().startsWith(query) && !isHeld(name))
          .slice(0, MOST_PROPOSALS)
      : [],
    isNew: query.length > 2 && !isHeld(query) && !known.some(({ name }) => isSame(name, query)),
  };
}

/** Skills between commas. What spells a known one is that one. */
export const readSkills = (text: string, types: SkillTypes): ShownSkill[] =>
  text
    .split(",")
    .map((piece) => piece.trim().replace(/\s+/g, " "))
    .filter((piece) => piece !== "")
    .map((piece) => {
      const type = Object.values(types).find(
        (one) => isSame(one.name, piece) || isSame(shown(one).name, piece),
      );
      return type ? shown(type) : { id: null, name: piece.toUpperCase() };
    });

/** Adds what isn't there yet. */
export const addSkills = (held: readonly ShownSkill[], added: readonly ShownSkill[]) => [
  ...new Map([...held, ...added].map((skill) => [keyOf(skill), skill])).values(),
];
