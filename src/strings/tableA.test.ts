/*
 * Checks the texts that depend on a number of gigs, in both languages, for one gig and for three.
 * `textsFor` joins the pieces into whole sentences, so that a missing space or a plural that
 * doesn't fit its neighbours shows up. It gets the tables directly and not through `lookUp`, so
 * the language of the device plays no part.
 */
import { english } from "./tableA.en";
import { spanish } from "./tableA.es";

/** What a Pro reads about so many gigs, put together as the screens do it. */
const textsFor = (table: typeof english | typeof spanish, count: number) => [
  table.accept_gigs(count),
  table.gigs_not_confirmed(count),
  table.some_gigs_not_confirmed(count),
  `${table.more_gigs_at_location(count, "Barista")} Nopa:`,
  table.additional_avaliable_gigs_at_location_1 +
    table.additional_avaliable_gigs_at_location_2(count, "Barista") +
    table.additional_avaliable_gigs_at_location_3(count),
  `${table.gig_not_confirmed_body_2(count)}Barista${table.gig_not_confirmed_body_3(count)}Nopa${table.gig_not_confirmed_body_4}`,
];

test("texts about one gig and about several", () => {
  // The expected texts stand in the order in which `textsFor` returns them. A new text has to be
  // added at the same place in all four lists.
  expect(textsFor(english, 1)).toEqual([
    "ACCEPT GIG",
    "UH OH, YOUR GIG COULDN'T BE CONFIRMED",
    "UH OH, THIS GIG COULDN'T BE CONFIRMED",
    "Another Barista gig at Nopa:",
    "This location has 1 similar Barista gig open. Interested in exploring this one?",
    "Another pro nabbed the same Barista gig at Nopa before you accepted.",
  ]);
  expect(textsFor(english, 3)).toEqual([
    "ACCEPT ALL 3 GIGS",
    "UH OH, YOUR GIGS COULDN'T BE CONFIRMED",
    "UH OH, THESE GIGS COULDN'T BE CONFIRMED",
    "More Barista gigs at Nopa:",
    "This location has 3 similar Barista gigs open. Interested in exploring those?",
    "Another pro nabbed the following Barista gigs at Nopa before you accepted.",
  ]);
  expect(textsFor(spanish, 1)).toEqual([
    "ACCEPTAR CHAMBA",
    "OH OH, SU CHAMBA NO FUE CONFIRMADA",
    "OH OH, ESTA CHAMBA NO PUDO SER CONFIRMADA",
    "Otra chamba de Barista en Nopa:",
    "Esta ubicación tiene 1 chamba adicional disponible de Barista. ¿Estás interesado en explorar ésta?",
    "Otro Kelvo Pro tomó la misma Barista chamba en Nopa antes de que aceptaras.",
  ]);
  // Spanish changes more words with the number than English does: "SU CHAMBA NO FUE CONFIRMADA"
  // becomes "SUS CHAMBAS NO FUERON CONFIRMADAS".
  expect(textsFor(spanish, 3)).toEqual([
    "ACCEPTAR TODOS 3 CHAMBAS",
    "OH OH, SUS CHAMBAS NO FUERON CONFIRMADAS",
    "OH OH, ESTAS CHAMBAS NO PUDIERON SER CONFIRMADAS",
    "Otras chambas de Barista en Nopa:",
    "Esta ubicación tiene 3 chambas adicionales disponibles de Barista. ¿Estás interesado en explorar esas?",
    "Otro Kelvo Pro tomó las siguentes Barista chambas en Nopa antes de que aceptaras.",
  ]);
});
