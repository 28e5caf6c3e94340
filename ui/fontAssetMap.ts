/** Font files to register at start-up: none, but on iOS. Android has them built in, and a browser asks for its own. */
export const fontAssetMap: Record<string, number> = {};
