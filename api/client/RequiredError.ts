export class RequiredError extends Error {
  override name = 'RequiredError';

  constructor(
    readonly field: string,
    message: string,
  ) {
    super(message);
  }
}
