/*
 * Fixed wording for the dialog that confirms a newly added payment method.
 */
import type { News } from "#/ui/dialogs/options";

export const methodAdded: News = {
  title: "Confirmed",
  subTitle: "Payment method successfully added!",
  negativeText: "CLOSE",
};
