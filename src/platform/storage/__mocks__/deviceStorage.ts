const kept = new Map<string, string>();

export const read = async (key: string) => kept.get(key) ?? null;
export const write = async (key: string, value: string) => void kept.set(key, value);
export const remove = async (key: string) => void kept.delete(key);
export const clear = async () => kept.clear();
