/** A phone draws the rows of a list as they come into sight. */
export {};
