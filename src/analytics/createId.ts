const group = () =>
  Math.floor(Math.random() * 0x10000)
    .toString(16)
    .padStart(4, "0");

/** Names a device whose user isn't known. */
export const createId = () =>
  `${group()}${group()}-${group()}-${group()}-${group()}-${group()}${group()}${group()}`;
