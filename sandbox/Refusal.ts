/** What a handler throws to answer with an error: the apps read the status from the body. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message);
  }
}
