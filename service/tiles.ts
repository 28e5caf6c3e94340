import { Hono } from 'hono';

const tile = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
<rect width="256" height="256" fill="#f3f1ec"/>
<rect x="150" y="34" width="84" height="62" rx="8" fill="#d3e8c8"/>
<g stroke="#fff"><path stroke-width="14" d="M0 0H256M0 0V256M0 256H256M256 0V256"/><path stroke-width="6" d="M0 128H256M118 0V256M118 190H256"/></g>
</svg>`;

/** The pictures of the browser's map: streets that meet at every edge, the same everywhere. */
export const tiles = new Hono().get('/tiles/*', (c) =>
  c.body(tile, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' }),
);
