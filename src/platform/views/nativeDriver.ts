/** Phones run simple animations beside the app's own code, so that they never stutter. */
export const useNativeDriver = true;
