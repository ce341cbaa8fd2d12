import { getFullName } from "#/domain/getFullName";
import type { OnsiteContact } from "#/domain/records/booking";

/** A contact as the forms list it. */
export type OnsiteContactOption = OnsiteContact & {
  /** Tells the options apart. */
  value: string;
  name: string;
  /** Its section in the list. */
  type: "ON-SITE CONTACTS" | "LOCATION CONTACTS";
};

/**
 * Whom the Pros at a location can ask for. Users of the business who are no on-site contacts yet come
 * last; they become one with the first shift that names them.
 */
export function generateOnsiteContactDataSource(
  contacts: readonly OnsiteContact[],
  myUserId?: number | null,
): OnsiteContactOption[] {
  const options = contacts.flatMap((contact): OnsiteContactOption[] => {
    const { id, userId, firstName, lastName } = contact;
    if (firstName === null || lastName === null) return [];
    const isMe = Boolean(userId) && userId === myUserId;
    return [
      {
        ...contact,
        value: [id && `id-${id}`, userId && `userId-${userId}`].filter(Boolean).join(";"),
        name: `${getFullName(contact)}${isMe ? " (you)" : ""}`,
        type: id === null ? "LOCATION CONTACTS" : "ON-SITE CONTACTS",
      },
    ];
  });
  return [...options.filter(({ id }) => id !== null), ...options.filter(({ id }) => id === null)];
}

type ContactKey = Partial<Pick<OnsiteContact, "id" | "userId">>;

/** The same person in a fresh list, where they may have become an on-site contact. */
export const findContact = (options: readonly OnsiteContactOption[], { id, userId }: ContactKey) =>
  (id ? options.find((one) => one.id === id) : undefined) ??
  (userId ? options.find((one) => one.userId === userId) : undefined);

/** Anne-Marie is ANNE MARIE. */
export function getInviteLabel(firstName: string | null | undefined) {
  const words = (firstName ?? "").replace(/(\p{Ll})(\p{Lu})/gu, "$1 $2").split(/[^\p{L}\p{N}]+/u);
  return `INVITE ${words.filter(Boolean).join(" ").toUpperCase()} TO KELVO`;
}
