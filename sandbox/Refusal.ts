/** Throw it in a handler to answer with an error. The apps read the status from the body. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message);
  }
}
