import * as marked from "./isMobile";

type Job = { workHistoryId?: number; positionId?: number | null };

/** For a family of events whose names begin alike. */
export function withPrefix(prefix: string) {
  const track = (event: string, properties?: Record<string, unknown>) =>
    marked.track(prefix + event, properties);
  return {
    screen: (name: string, properties?: Record<string, unknown>) =>
      marked.screen(prefix + name, properties),
    track,
    /** What the editor of one's jobs reports, wherever it was opened. */
    roleEvents: {
      experienceRoleAdded: ({ workHistoryId, positionId }: Job) =>
        track("Experience Role Added", { workHistoryId, positionId }),
      experienceRoleDeleted: ({ workHistoryId }: Job) =>
        track("Experience Role Deleted", { workHistoryId }),
      experienceRoleUpdated: ({ workHistoryId, positionId }: Job) =>
        track("Experience Role Updated", { workHistoryId, positionId }),
    },
  };
}
