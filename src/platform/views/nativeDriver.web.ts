/**
 * Browsers have no native driver, so animations run in JavaScript here.
 */
export const useNativeDriver = false;
