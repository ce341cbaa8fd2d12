import { useState } from "react";

/**
 * What was typed, and until then what is known: a late answer takes no text away. The last function puts what
 * was typed over the record as it is by now, for what is sent.
 */
export function useForm<Form extends object>(known: Form) {
  const [typed, setTyped] = useState<Partial<Form>>({});
  const change = (changes: Partial<Form>) => setTyped((last) => ({ ...last, ...changes }));
  const over = (record: Form): Form => ({ ...record, ...typed });
  return [over(known), change, over] as const;
}
