export type Report = { at: string; kind: "track" | "screen"; name: string; properties: object };

/** What the reporting services were sent, or would have been: without their keys they are silent. */
export const reports: Report[] = [];

export function report(kind: Report["kind"], name: string, properties: object) {
  reports.push({ at: new Date().toISOString(), kind, name, properties });
}
