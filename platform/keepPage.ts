/** A browser asks before it closes or reloads the page, until the function that this gives is called. */
export const keepPage = (): (() => void) => () => {};
