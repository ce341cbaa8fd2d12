import type { User } from "./user";

/** A member as the lists of the network bring them. */
export type Member = Pick<User, "id" | "firstName" | "lastName"> &
  Partial<User> & {
    title?: string | null;
    /** The business that the member books for. */
    organization?: { id: number; name?: string | null } | null;
  };

/** A request to connect. */
export type ConnectionInvitation = {
  id: number;
  fromUserId: number;
  fromUser?: Member | null;
  toUserId?: number | null;
  /** Empty until the receiver ignores it. */
  ignoredAt?: string | null;
  sharedConnectionCount?: number | null;
};

export type ConnectionSuggestion = {
  userId: number;
  user: Member;
  reason?: "REFERRING_USER" | "CONTACT" | (string & {}) | null;
  /** Where both have worked. */
  commonBusiness?: string | null;
  overlappingYears?: number | null;
  sharedConnectionCount?: number | null;
};

export type ConnectionStatus = {
  isConnected: boolean;
  hasInvitationSent: boolean;
  hasInvitationReceived: boolean;
};

/** An entry of the address book, as it is uploaded: the phone first, then the emails. */
export type ContactUploadRecord = {
  firstName: string;
  lastName: string;
  meta: { company?: string | null; jobTitle?: string | null };
  data: { type: "phone" | "email"; category: string; value: string }[];
};
