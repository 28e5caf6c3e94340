import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { Hono } from 'hono';

const library = join(dirname(require.resolve('chart.js')), 'chart.umd.min.js');

/** An empty chart that the app draws into. */
export const chartPage = new Hono().get('/', async (c) =>
  c.html(`<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height: 100%; margin: 0; overflow: hidden }</style>
<canvas id="chart"></canvas>
<script>${await readFile(library, 'utf8')}</script>`),
);
