import dayjs from 'dayjs';
import type { HealthForecastData } from '@/api/rails/healthForecast';
import type { ColorToken } from '@/ui/theme';

export type SchoolFeverData = NonNullable<HealthForecastData['school_data']>;

/** "2026-01-05" is a day of the user's calendar, not of Greenwich's. */
const monthAndDay = (date: string) => dayjs(date).format('MM/DD');

interface Trend {
  text: string;
  color: ColorToken;
}

/** The latest share of pupils with a fever, and its change since the day before, if there is one. */
export function latestShare({ daily_temperature_average: days }: SchoolFeverData) {
  // The card is drawn only where there is a day.
  const last = days.at(-1)!;
  const before = days.at(-2);
  return {
    day: monthAndDay(last.temperature_date),
    share: last.percentage,
    trend: before && trendOf(Math.round((Number(last.percentage) - Number(before.percentage)) * 100) / 100),
  };
}

function trendOf(change: number): Trend {
  if (Number.isNaN(change)) return { text: '', color: 'red' };
  if (change === 0) return { text: '0％', color: 'blue' };
  return change < 0 ? { text: `↓ ${change}％`, color: 'green' } : { text: `↑ ${change}％`, color: 'yellow' };
}

const red = '#EB5757';
const ticks = { color: '#BDBDBD', font: { size: 9 } };

/** Draws the days into the chart page. What the server sends goes in as data, never as code. */
export function chartScript({ daily_temperature_average: days }: SchoolFeverData): string {
  const isEnd = (index: number) => index === 0 || index === days.length - 1;
  const chart = {
    type: 'line',
    data: {
      labels: days.map(({ temperature_date }, index) => (isEnd(index) ? monthAndDay(temperature_date) : '')),
      datasets: [
        {
          order: 1,
          label: '発熱者割合',
          // Not a finite number: a gap in the line
          data: days.map(({ percentage }) => Number(percentage)),
          borderColor: red,
          borderWidth: 2.5,
          borderJoinStyle: 'bevel',
          tension: 0,
          fill: true,
          backgroundColor: 'transparent',
          pointStyle: 'circle',
          pointRadius: 2,
          pointBackgroundColor: red,
          pointBorderColor: '#fff',
          pointBorderWidth: 1,
        },
      ],
    },
    options: {
      responsive: true,
      maintainAspectRatio: false,
      plugins: { legend: { display: false } },
      scales: {
        x: { grid: { display: false }, ticks: { ...ticks, maxRotation: 0, autoSkip: false } },
        y: { border: { display: false }, ticks },
      },
    },
  };
  return `new Chart(document.getElementById('chart').getContext('2d'), ${JSON.stringify(chart)})`;
}
