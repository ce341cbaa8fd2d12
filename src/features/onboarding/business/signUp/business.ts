import { formatE164, isValidNumber } from "#/domain/phone/phone";
import type { OrganizationBody } from "#/state/business/account/organization";

export const emptyBusiness = {
  name: "",
  title: "",
  category: "",
  address: "",
  city: "",
  state: "",
  zipCode: "",
  phone: "",
  placeId: "",
};

/** What is asked about a business. `title` is the user's own, `address` the line of the street. */
export type Business = typeof emptyBusiness;

export const isComplete = ({ name, category, address, city, state, zipCode, phone }: Business) =>
  [name, category, address, city].every((text) => text !== "") &&
  state.length === 2 &&
  zipCode.length === 5 &&
  isValidNumber(phone);

/** As the server wants it. */
export function bodyOf(business: Business): OrganizationBody & { title: string } {
  const { name, title, category, address, city, state, zipCode, phone, placeId } = business;
  const kind = category.toLowerCase();
  return {
    name,
    title,
    address: `${address}, ${city}, ${state} ${zipCode}`,
    addressLines: { line_1: address },
    city,
    state,
    zipCode,
    phone: formatE164(phone),
    placeId,
    catering: kind === "catering",
    commissary: kind === "commissary",
  };
}
