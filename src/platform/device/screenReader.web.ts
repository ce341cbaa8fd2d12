/** Browsers find out by the roles. */
export const say = (_text: string) => {};

export const leadInto = (_view: object) => {};
