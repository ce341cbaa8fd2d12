/*
 * Builds what the screens show of a reference from stored records. generateReference passes the
 * job, the role table and `now` on to jobLabel and puts the label into the view it returns, while
 * the text message is built apart from both.
 */
import type { ExternalRole } from "#/domain/records/types";
import type { UserReference, WorkHistoryItem } from "#/domain/records/user";
import { storedMonth, writeMonth } from "#/domain/time/months";

type Job = Pick<WorkHistoryItem, "name" | "position" | "startedAt" | "endedAt">;

/** "Chef @ Nopa", with its months on a second line. */
export function jobLabel(
  { name, position, startedAt, endedAt }: Job,
  externalRoles: Record<string, ExternalRole>,
  now = new Date(),
) {
  const from = startedAt ? storedMonth(startedAt) : "";
  // A job without an end runs until the month of `now`, so on 15 March 2024 its label ends in "Mar
  // 2024".
  const to = endedAt ? storedMonth(endedAt) : writeMonth(now);
  // A missing position looks up key 0, and a role that the table lacks leaves the part before "@"
  // empty.
  return `${externalRoles[position ?? 0]?.name ?? ""} @ ${name}\n (${from} - ${to})`;
}

/** A reference as the forms show it, with the job that it speaks of. */
export function generateReference(
  workHistoryItem: Job,
  reference: UserReference,
  externalRoles: Record<string, ExternalRole>,
  now = new Date(),
) {
  const job = jobLabel(workHistoryItem, externalRoles, now);
  // In `role` the id is that of the work history item, not of a role.
  return {
    id: reference.id,
    name: reference.name,
    createdAt: reference.created_at ?? reference.createdAt,
    phoneNumber: reference.phone,
    relationship: reference.isSupervisor ? "Supervisor" : "Coworker",
    role: { value: job, name: job, id: reference.workHistoryId },
    isGood: reference.isGood,
    surveyResponse: reference.surveyResponse,
    surveyReceived: reference.surveyReceived,
    verificationUrl: reference.verificationUrl ?? "",
  };
}

export type ReferenceView = ReturnType<typeof generateReference>;

/** The text message that asks somebody to be a reference. */
export const getReferralCopy = ({
  name,
  verificationUrl,
}: Partial<Pick<UserReference, "name" | "verificationUrl">>) =>
  `Hey ${name ?? ""}, can you be a reference on my Kelvo resume? Your feedback will help my profile stand out to employers. Thank you! ${verificationUrl ?? ""}`;
