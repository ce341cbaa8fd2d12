/**
 * Renders nothing in tests, so neither `onLoad` nor `onFail` is called.
 */
export const WebDocument = () => null;
