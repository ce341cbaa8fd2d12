import { type Business, emptyBusiness } from "./business";

let draft = { email: "", business: emptyBusiness };

/**
 * What was typed about the business, for who steps back to their account and returns. It belongs to
 * that account: the next person on this phone starts with an empty form.
 */
export const businessDraft = {
  of: (email: string) => (draft.email === email ? draft.business : emptyBusiness),

  keep(email: string, business: Business) {
    draft = { email, business };
  },

  /** The account has another address now. */
  move(from: string, to: string) {
    if (draft.email === from) draft.email = to;
  },
};
