const hour = 3_600_000;

export const hoursAgo = (hours: number) => new Date(Date.now() - hours * hour).toISOString();

export const daysAgo = (days: number) => new Date(Date.now() - days * 24 * hour);
