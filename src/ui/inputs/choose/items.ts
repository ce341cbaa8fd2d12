import { matchesLetters } from "#/domain/matchesWords";

/** What can be chosen. Other fields come back with the chosen item. */
export type ChooseWidgetItem = {
  name: string;
  value?: unknown;
  id?: unknown;
  /** The section under which it stands. */
  type?: string;
  phone?: string | null;
};

/** An item is known by its value or id. By its name only without either: two places can share one. */
export type Choice = { value?: unknown; id?: unknown; name?: string };

const isGiven = (part: unknown) => part !== undefined && part !== null && part !== "";

export function isChoice(choice: Choice, item: Choice) {
  if (item === choice) return true;
  const key = (["value", "id"] as const).find((each) => isGiven(choice[each])) ?? "name";
  return isGiven(choice[key]) && item[key] === choice[key];
}

type Options = { searchText: string; orderByName: boolean; showSectionHeader: boolean };

export type Section<Item> = { title: string; data: Item[] };

/** The rows in the order in which they are listed. Sections stand in the order of their first rows. */
export function getSections<Item extends ChooseWidgetItem>(
  items: readonly Item[],
  { searchText, orderByName, showSectionHeader }: Options,
): Section<Item>[] {
  const rows = items.filter(({ name }) => matchesLetters(name, searchText));
  if (orderByName) rows.sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)));
  if (!showSectionHeader) return [{ title: "", data: rows }];
  const sections = new Map<string, Item[]>();
  for (const row of rows) {
    const title = row.type ?? "";
    const section = sections.get(title);
    if (section) section.push(row);
    else sections.set(title, [row]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}
