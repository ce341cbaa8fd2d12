import { useState } from "react";

/** What was typed, and until then what is known: a late answer takes no text away. */
export function useForm<Form extends object>(known: Form) {
  const [typed, setTyped] = useState<Partial<Form>>({});
  const change = (changes: Partial<Form>) => setTyped((last) => ({ ...last, ...changes }));
  return [{ ...known, ...typed }, change] as const;
}
