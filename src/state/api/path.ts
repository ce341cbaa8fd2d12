/**
 * An endpoint with values in it:
 *
 *     path`me/shifts/${shiftId}/confirm`
 *
 * A value may come from a link or a push, so each one is encoded and stays where it stands.
 */
export const path = (texts: TemplateStringsArray, ...values: (number | string)[]) =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent));
