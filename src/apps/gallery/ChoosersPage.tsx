/*
 * Opens a `ChooseWidget` over several lists: one with a repeated name, one with sections and an
 * action button, one very long, and one that arrives late. Each sample keeps its own open flag,
 * choice and count of reports, so the samples don't affect each other. A button opens the widget,
 * and its close callback brings back the chosen item or nothing.
 */
import { type ComponentProps, useState } from "react";
import { nothingToAsk } from "#/state/api/call";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import type { ChooseWidgetItem } from "#/ui/inputs/choose/items";
import { NewSerachBar } from "#/ui/inputs/NewSerachBar";
import { BodyText2 } from "#/ui/typography/Typography";
import { Samples } from "./Samples";

/**
 * Any prop of the widget may be preset by a sample, but `values` is required, since
 * `ChooserSample` reads its first choice from there.
 */
type Chooser = Partial<ComponentProps<typeof ChooseWidget<ChooseWidgetItem>>> & {
  values: ChooseWidgetItem[];
};

/**
 * Ids run from 1 to 5. "The Blue Door" stands there twice, as 1 and 3, so only the id tells the
 * two apart; the lower-case "bar forty" shows how the ordering treats case.
 */
const locations = ["The Blue Door", "Ana's Kitchen", "The Blue Door", "bar forty", "Zest"].map(
  (name, index) => ({ id: index + 1, name }),
);

/**
 * The two "On-site contacts" are not neighbours, so grouping by `type` can't rely on the order of
 * the list.
 */
const contacts = [
  { id: 1, type: "On-site contacts", name: "Dana Reyes", phone: "(212) 555-0101" },
  { id: 2, type: "Location contacts", name: "Ben Okafor", phone: "(212) 555-0102" },
  {
    id: 3,
    type: "On-site contacts",
    name: "Maximiliana Featherstonehaugh",
    phone: "(212) 555-0103",
  },
];

/**
 * Ids start at 0 and names at 1. The type groups by hundreds: index 250 gives 250 - 50 + 1, so
 * "Workplaces from 201", which makes 50 groups.
 */
const many = Array.from({ length: 5000 }, (_, index) => ({
  id: index,
  name: `Workplace ${index + 1}`,
  type: `Workplaces from ${index - (index % 100) + 1}`,
}));

/**
 * The key serves as button text, widget title and React key.
 */
const samples: Record<string, Chooser> = {
  Locations: { values: locations, orderByName: true, showSearchBar: true },
  Contacts: {
    values: contacts,
    showPhone: true,
    showSectionHeader: true,
    showsActionButton: true,
    actionButtonType: "secondary",
    actionButtonTitle: "ENTER DIFFERENT CONTACT",
  },
  "5,000 workplaces": { values: many, showSearchBar: true, showSectionHeader: true },
};

function ChooserSample({ name, sample }: { name: string; sample: Chooser }) {
  const [isOpen, setIsOpen] = useState(false);
  // Starts with the third item. An empty list gives `undefined`, and since the initial value
  // counts only on the first render, items that arrive later don't select anything.
  const [chosen, setChosen] = useState<ChooseWidgetItem | undefined>(sample.values.at(2));
  const [reports, setReports] = useState(0);
  return (
    <>
      <KelvoButton type="bordered" onPress={() => setIsOpen(true)}>
        {name}
      </KelvoButton>
      <BodyText2>{`${chosen?.name} (${chosen?.id}), reported ${reports} times`}</BodyText2>
      <ChooseWidget
        title={name}
        value={chosen}
        {...sample}
        visible={isOpen}
        onActionButtonSubmit={() => setIsOpen(false)}
        onRequestClose={(item) => {
          // Closing without an item keeps the earlier choice, yet still counts as a report. The
          // action button closes without either.
          if (item) setChosen(item);
          setReports(reports + 1);
          setIsOpen(false);
        }}
      />
    </>
  );
}

/** Its first load brings nothing. */
function LoadingSample() {
  // Counts finished loads: after the first it is 1 and the list is still empty, after the second
  // it is 2 and `locations` appear.
  const [loads, setLoads] = useState(0);
  return (
    <ChooserSample
      name="Loads at the second opening"
      sample={{
        values: loads > 1 ? locations : [],
        async fetch() {
          await new Promise((done) => setTimeout(done, 500));
          // Uses the updater form because half a second has passed since the call, and the `loads`
          // seen by this closure may be old by then.
          setLoads((count) => count + 1);
          return nothingToAsk;
        },
      }}
    />
  );
}

export function ChoosersPage() {
  const [text, setText] = useState("");
  return (
    <Samples>
      <NewSerachBar text={text} onChangeText={setText} />
      {Object.entries(samples).map(([name, sample]) => (
        <ChooserSample key={name} name={name} sample={sample} />
      ))}
      <LoadingSample />
    </Samples>
  );
}
