/*
 * Checks how skills are resolved, searched, split from typed text and added, all against one small
 * table of known types.
 */
import { addSkills, proposeSkills, readSkills, skillsOf } from "./skills";

const types = {
  4: { value: 4, code: "GRILL", name: "Grill" },
  3: { value: 3, code: "SAUTE", name: "Saute" },
  5: { value: 5, code: "SAUCES", name: "Sauces" },
  7: { value: 7, code: "SUSHI", name: "Sushi" },
  8: { value: 8, code: "NEWER", name: "Sous vide" },
};
const grill = { id: 4, name: "Grill" };

test("a skill without any name is left out, and one with both has the known name", () => {
  // Id 99 is not in the table and has no words with it, so nothing is left to show.
  const skills = [{ skillId: 4, otherSkill: "FIRE" }, { skillId: 99 }, { otherSkill: "FLAMBÉ" }];
  expect(skillsOf(skills, types)).toEqual([grill, { id: null, name: "FLAMBÉ" }]);
});

// Four names begin with "s", and the limit of three drops Sous vide, the highest value. Grill is
// held, so "gri" proposes nothing, yet it counts as new because no name equals it.
test.each([
  ["s", ["Saute", "Sauces", "Sushi"], false],
  ["sau", ["Saute", "Sauces"], true],
  ["gri", [], true],
  ["sushi", ["Sushi"], false],
  ["Flambé ", [], false],
  ["", [], false],
])("a search for %j", (text, known, isNew) => {
  const held = [grill, { id: null, name: "FLAMBÉ" }];
  const found = proposeSkills(text, types, held);
  expect(found.known.map(({ name }) => name)).toEqual(known);
  expect(found.isNew).toBe(isNew);
});

test("what stands between commas is added once, and what is known as what it is", () => {
  const typed = readSkills(" flambé,, sous  VIDE, flambé ,grill,", types);
  expect(addSkills([grill], typed)).toEqual([
    grill,
    { id: null, name: "FLAMBÉ" },
    { id: 8, name: "Sous vide" },
  ]);
});
