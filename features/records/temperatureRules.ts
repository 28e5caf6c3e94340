/** The colour by the exact value, of which the text shows tenths. */
export function temperatureBand(temperature: number) {
  if (!temperature) return 'gray3';
  if (temperature <= 37) return 'green';
  return temperature <= 37.5 ? 'yellow' : 'red';
}

export const temperatureText = (temperature: number) =>
  temperature ? (Math.round(temperature * 10) / 10).toFixed(1) : '-';

const NAME_LENGTH = 6;

export function shortName(name?: string | null) {
  const letters = [...(name ?? '')];
  return letters.length > NAME_LENGTH ? `${letters.slice(0, NAME_LENGTH).join('')}...` : name;
}
