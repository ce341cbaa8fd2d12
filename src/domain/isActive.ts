type Withdrawable = { active?: boolean | number | null };

/** Whether a record still counts: the withdrawn ones stay in their lists. The servers write true or 1. */
export const isActive = (record: Withdrawable | null | undefined) => Boolean(record?.active);
