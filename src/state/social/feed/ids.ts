/** The ids of both lists in their order, each once. */
export const union = (ids: string[] = [], more: string[] = []) => [...new Set([...ids, ...more])];

export const without = (ids: string[] = [], id: string) => ids.filter((one) => one !== id);
