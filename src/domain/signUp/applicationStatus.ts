import { ArchiveStatus } from "#/domain/constants/signUp";
import type { UserReference, Worker } from "#/domain/records/user";
import { at, HOUR, type Instant } from "#/domain/time/instant";
import { inZone } from "#/domain/time/inZone";

/** Absent or 0 while an application is open. */
export type ArchiveReason = { archive_status?: number | null; created_at?: string | null };

/** Where an application stands. */
export function applicationStatus(
  { approved, archivedId }: Worker,
  { archive_status: status }: ArchiveReason,
) {
  if (approved) return "approved";
  if (!archivedId || !status) return "inReview";
  return status === ArchiveStatus.Waitlist ? "waitlisted" : "returned";
}

/** Somebody who was asked without saying in which part counts as both. */
export const areReferencesReady = (references: readonly UserReference[]) =>
  references.some(({ isSupervisor }) => isSupervisor ?? true) ||
  references.filter(({ isCoworker }) => isCoworker ?? true).length >= 2;

/** How long a reference has to answer, and a reminder to work. */
const ANSWER_TAKES = 24 * HOUR;

/** Whether the last one who was asked lets the application wait. */
export function isReferenceNotComeBack(references: readonly UserReference[], now: Date) {
  const waiting = references.filter(({ surveyReceived }) => !surveyReceived);
  if (waiting.length === 0 || references.length - waiting.length >= 2) return false;
  const asked = waiting.map(({ created_at, createdAt }) => at(created_at ?? createdAt));
  // The 25th hour has to be over.
  return now.getTime() - Math.max(...asked) >= ANSWER_TAKES + HOUR;
}

type Notice =
  keyof typeof ArchiveStatus | "ApplicationReady" | "SurveysOverdue" | "TooFewReferences";

/** What the worker is told about their application, if anything. */
export function applicationNotice(
  { archive_status: status, created_at }: ArchiveReason,
  references: readonly UserReference[],
  now: Date,
): Notice | null {
  if (references.length === 0) return null;
  if (status === ArchiveStatus.ApplicationPaused && created_at && isOver(created_at, now))
    return "ApplicationReady";
  const names = Object.keys(ArchiveStatus) as (keyof typeof ArchiveStatus)[];
  const returned = names.find((name) => ArchiveStatus[name] === status);
  if (returned) return returned;
  if (isReferenceNotComeBack(references, now)) return "SurveysOverdue";
  return areReferencesReady(references) ? null : "TooFewReferences";
}

const isOver = (pausedAt: Instant, now: Date) =>
  now.getTime() > inZone(pausedAt).add(3, "months").valueOf();

/** When a reminder was sent to which reference. */
export type ReminderLog = Record<`reference${number}`, { time: string } | undefined>;

export const wasReminded = (log: ReminderLog, referenceId: number, now: Date) =>
  now.getTime() - at(log[`reference${referenceId}`]?.time) < ANSWER_TAKES;
