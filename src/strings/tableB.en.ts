export const english = {
  language: "en-US",
};
