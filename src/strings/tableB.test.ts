/*
 * Checks the English and Spanish tables where a text depends on its arguments: a count picks
 * singular or plural, and the type of a reward picks the wording of the referral terms. Both
 * tables are imported directly, so the results don't hang on any choice of language.
 */
import { english } from "./tableB.en";
import { spanish } from "./tableB.es";

// Zero and fractions count as plural: 0 and 1.5 both give "hrs", while a call without a count
// gives "hr".
test.each([
  [english.hr(), "hr"],
  [english.hr(0), "hrs"],
  [english.hr(1.5), "hrs"],
  [english.other(1), "other"],
  [english.other(4), "others"],
  [spanish.other(1), "persona más"],
  [spanish.other(4), "personas más"],
  [english.contacts_work_history(1)[1], "1 connection"],
  [english.contacts_work_history(3)[1], "3 connections"],
  [spanish.contacts_work_history(1)[1], "1 conexion"],
  [spanish.contacts_work_history(3)[1], "3 conexiones"],
  [english.contacts_connections_results(0), "You've already got 0 contacts on Kelvo!"],
  [english.contacts_connections_results(1), "You've already got 1 contact on Kelvo!"],
  [spanish.contacts_connections_results(0), "¡Ya tienes 0 contactos en Kelvo!"],
  [spanish.contacts_connections_results(1), "¡Ya tienes 1 contacto en Kelvo!"],
])("a count takes its form: %s", (text, expected) => {
  expect(text).toBe(expected);
});

test.each([
  [english.pro_app_restaurant_referral_terms, "free_gig", "$50 Kelvo credit", "receive $100,"],
  [english.pro_app_restaurant_referral_terms, "amazon", "$50 Amazon gift card", "receive $100,"],
  [english.book_app_restaurant_referral_terms, "amazon", "$50 Kelvo credit", "$100 Amazon gift"],
  [spanish.pro_app_restaurant_referral_terms, "amazon", "Amazon de $50", "recibirás $100."],
])(
  "the referral terms promise each side its own reward (%#)",
  (terms, type, referral, referrer) => {
    // The amounts differ so that a mix-up shows: 50 has to turn up in the first fragment and 100
    // in the second.
    const text = terms(50, 100, type);
    expect(text).toContain(referral);
    expect(text).toContain(referrer);
  },
);
