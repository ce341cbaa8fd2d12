/*
 * Defines the empty business form, derives the form's type from it, and turns a filled form into a
 * request body by adding the title to what bodyOf makes of it.
 */
import { bodyOf, emptyPlace } from "#/shared/places/form/placeForm";
import type { OrganizationBody } from "#/state/business/account/organization";

/** `title` is the user's own. */
export const emptyBusiness = { ...emptyPlace, title: "" };

export type Business = typeof emptyBusiness;

export const businessBodyOf = (business: Business): OrganizationBody & { title: string } => ({
  ...bodyOf(business),
  title: business.title,
});
