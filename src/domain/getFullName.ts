type Named = { firstName?: string | null; lastName?: string | null };

/** As every screen shows it. Some people have only one of the two. */
export const getFullName = (person: Named | null | undefined) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(" ");
