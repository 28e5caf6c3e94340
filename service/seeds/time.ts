const hour = 3_600_000;

export const hoursAgo = (hours: number) => new Date(Date.now() - hours * hour).toISOString();

export const daysAgo = (days: number) => new Date(Date.now() - days * 24 * hour);

/** The birthday of somebody who is that old today, and for months to come. */
export const bornYearsAgo = (years: number) =>
  daysAgo(years * 365.25 + 60)
    .toISOString()
    .slice(0, 10);
