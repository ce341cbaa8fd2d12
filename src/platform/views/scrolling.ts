export const scrollsSmoothly = true;
export const tellsDrags = true;
