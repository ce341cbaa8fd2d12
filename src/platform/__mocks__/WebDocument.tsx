export const WebDocument = () => null;
